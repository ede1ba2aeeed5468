import { outsideCall } from '#/foundation/api/outsideCall';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';

interface LocaleReply {
  status: string;
  data?: { locale?: string; 'locale-code'?: string };
}

/** The market and the language that the company's site would choose for this visitor. */
export const fetchLocale = () => outsideCall<LocaleReply>(`${CONSTANT_productUrl}locale`);
