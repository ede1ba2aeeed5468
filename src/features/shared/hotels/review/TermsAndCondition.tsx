import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import {
  CONSTANT_cancellationPolicy,
  CONSTANT_privacyPolicy,
  CONSTANT_termsAndConditions,
} from '#/foundation/constants/appConstants';
import { openUrl } from '#/foundation/links/openUrl';
import { Text } from '#/ui/primitives/Text';

export function TermsAndCondition() {
  return (
    <Text lineHeight={20} color="textSecondary">
      {'By selecting the button below, I agree to Quilmora’s '}
      <PageLink page={CONSTANT_termsAndConditions} text="Terms & Conditions," />
      <PageLink page={CONSTANT_privacyPolicy} text=" Privacy policy" />
      {' and '}
      <PageLink page={CONSTANT_cancellationPolicy} text="Cancellation and Hotel booking policy" />
    </Text>
  );
}

function PageLink({ page, text }: { page: string; text: string }) {
  return (
    <Text role="link" color="blue010" onPress={() => openUrl(CONSTANT_productUrl + page)}>
      {text}
    </Text>
  );
}
