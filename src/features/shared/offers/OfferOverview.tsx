import { ActivityIndicator } from 'react-native';

import { formatPrice } from '#/foundation/utils/formatPrice';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_offer } from '#/ui/tokens/glyphNames';

import { BankLogo } from './BankLogo';
import { bestBankDiscount } from './bestBankDiscount';
import type { BankOffer } from './Offer';

interface OfferOverviewProps {
  offers: readonly BankOffer[];
  /** The banks' offers or the coins, either of which may save more than the other. */
  isLoading: boolean;
  hasCoupons: boolean;
  total: number;
  displayCurrency: string | undefined;
  couponAppliedAmount: number;
  appliedLoyaltyCoins: number;
  coinToUse: number;
  applying: boolean;
  footerVersion: boolean;
  onPress: () => void;
}

/** One line: the discount in force, or else the best saving on offer. */
export function OfferOverview({
  offers,
  isLoading,
  hasCoupons,
  total,
  displayCurrency,
  couponAppliedAmount,
  appliedLoyaltyCoins,
  coinToUse,
  applying,
  footerVersion,
  onPress,
}: OfferOverviewProps) {
  const bankDiscount = bestBankDiscount(offers, total);
  const isInForce = Boolean(couponAppliedAmount || appliedLoyaltyCoins);
  if (!isInForce && !coinToUse && !hasCoupons && !bankDiscount) return null;

  const banksWin = !isInForce && !isLoading && bankDiscount > coinToUse;
  const action = isInForce ? 'Remove' : 'View all offers';

  function describe() {
    if (couponAppliedAmount) {
      return (
        <>
          Coupon applied!{' '}
          <StrongText>{`You saved ${formatPrice(couponAppliedAmount, displayCurrency)}`}</StrongText>
        </>
      );
    }
    if (appliedLoyaltyCoins) {
      return (
        <>
          <StrongText>{`${appliedLoyaltyCoins} coins`}</StrongText> applied
        </>
      );
    }
    if (isLoading) return footerVersion ? '' : action;
    if (banksWin) return `Get upto ${formatPrice(bankDiscount, displayCurrency)} off`;
    return coinToUse ? `Get upto ${formatPrice(coinToUse, 'INR')} off` : 'Save with a coupon';
  }

  return (
    <Pressable
      aria-busy={applying}
      flexDirection="row"
      alignItems="center"
      gap={8}
      minHeight={footerVersion ? 40 : 56}
      paddingHorizontal={16}
      borderRadius={footerVersion ? 0 : 12}
      backgroundColor={isInForce ? 'primary010' : 'neutral007'}
      onPress={onPress}
    >
      {banksWin ? (
        <Row paddingRight={LOGO_OVERLAP}>
          {offers.map(({ logoURL }, index) => (
            <Box
              key={index}
              marginRight={-LOGO_OVERLAP}
              padding={1}
              borderRadius={6}
              backgroundColor="surface"
            >
              <BankLogo url={logoURL} size={20} />
            </Box>
          ))}
        </Row>
      ) : (
        <FontIcon name={CONSTANT_offer} size={16} color={theme.colors.yellow002} />
      )}
      <Text variant="small" flex={1} color="textInverse">
        {describe()}
      </Text>
      {applying ? (
        <ActivityIndicator aria-label="Applying" color={theme.colors.textInverse} />
      ) : footerVersion ? (
        <Row alignItems="center" gap={4}>
          <StrongText>{action}</StrongText>
          <Icon name="ChevronRight" width={12} fill="textInverse" />
        </Row>
      ) : (
        <Box padding={8} borderRadius={16} backgroundColor="surface">
          <Icon name={isInForce ? 'Close' : 'ArrowRight'} aria-label={action} width={14} />
        </Box>
      )}
    </Pressable>
  );
}

const LOGO_OVERLAP = 6;

function StrongText({ children }: { children: string }) {
  return (
    <Text variant="smallStrong" color="textInverse">
      {children}
    </Text>
  );
}
