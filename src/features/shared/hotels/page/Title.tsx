import { EarnCoinsBadge } from '#/features/shared/hotels/coins/EarnCoinsBadge';
import { JoinElementList, type RatingElement } from '#/features/shared/hotels/JoinElementList';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';

interface TitleProps {
  name?: string;
  dotListElement?: readonly RatingElement[];
  /** The coins that a booking earns. Without them the title doesn't mention coins. */
  loyaltyCoins?: LoyaltyCoinsBalance;
  highDemand?: boolean;
  isDomestic?: boolean;
  /** Makes the title white, for the dark background that `SectionedPage` gives exclusive hotels. */
  qlmExclusive?: boolean;
}

export function Title({
  name,
  dotListElement,
  loyaltyCoins,
  highDemand,
  isDomestic,
  qlmExclusive,
}: TitleProps) {
  return (
    <SectionContainer
      title={name}
      qlmExclusive={qlmExclusive}
      textContainer={{ variant: 'title' }}
      gap={8}
      marginBottom={0}
      paddingBottom={12}
      backgroundColor={qlmExclusive ? 'transparent' : 'surface'}
    >
      <JoinElementList list={dotListElement} variant={qlmExclusive ? 'neutral001' : undefined} />
      {loyaltyCoins || highDemand ? (
        <Row flexWrap="wrap" alignItems="center" gap={8} marginTop={4}>
          {loyaltyCoins && (
            <EarnCoinsBadge isDomestic={isDomestic} loyaltyCoins={loyaltyCoins} shortText={highDemand} />
          )}
          {highDemand ? (
            <Pill
              icon="FireFill"
              iconProps={{ fill: 'textInverse' }}
              text="High Demand"
              textProps={{ variant: 'smallStrong', color: 'textInverse' }}
              paddingVertical={6}
              backgroundColor="danger"
            />
          ) : null}
        </Row>
      ) : null}
    </SectionContainer>
  );
}
