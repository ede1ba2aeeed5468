import { Each } from '#/ui/common/errors/Each';

import { BankLogo } from './BankLogo';
import type { BankOffer, OfferListProps } from './Offer';
import { OfferGroup } from './OfferGroup';
import { OfferRow } from './OfferRow';

export function BankOfferList({ offers, buttonText, disabled, onPress }: OfferListProps<BankOffer>) {
  if (offers.length === 0) return null;
  return (
    <OfferGroup title="Bank offers">
      <Each of={offers}>
        {({ couponCode, logoURL, beforeApplyText, description }) => (
          <OfferRow
            logo={<BankLogo url={logoURL} size={36} />}
            title={beforeApplyText}
            description={description}
            couponCode={couponCode}
            buttonText={buttonText(couponCode)}
            disabled={disabled}
            onPress={() => onPress(couponCode)}
          />
        )}
      </Each>
    </OfferGroup>
  );
}
