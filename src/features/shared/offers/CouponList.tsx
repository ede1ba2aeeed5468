import { StyleSheet } from 'react-native';

import { Each } from '#/ui/common/errors/Each';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { CONSTANT_wordmarkIcon } from '#/ui/tokens/images';

import type { GenericCoupon, OfferListProps } from './Offer';
import { OfferGroup } from './OfferGroup';
import { OfferRow } from './OfferRow';

export function CouponList({ offers, buttonText, disabled, onPress }: OfferListProps<GenericCoupon>) {
  if (offers.length === 0) return null;
  return (
    <OfferGroup title="Coupons">
      <Each of={offers}>
        {({ couponCode, shortDescription, longDescription }) => (
          <OfferRow
            logo={<SmartImage source={CONSTANT_wordmarkIcon} resizeMode="contain" style={styles.logo} />}
            title={shortDescription}
            description={longDescription}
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

const styles = StyleSheet.create({ logo: { width: 36, height: 36 } });
