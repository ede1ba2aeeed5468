/*
 * Introduces a listing with its name, its banner text and a strip of two travel facts, each of
 * which may be missing from the campaign. The card leaves out what it lacks, and disappears when
 * it would have no heading and no text.
 */
import { StyleSheet } from 'react-native';

import type { CampaignDetails } from '#/features/listings/Listing';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_PackageBg } from '#/ui/tokens/images';

export function ListingIntro({ campaign }: { campaign: CampaignDetails }) {
  const { name, bannerText, idealDuration, bestTimeToVisit } = campaign;
  // The facts alone don't bring up the card: a campaign with just a duration and a best time shows
  // nothing.
  if (!name && !bannerText) return null;
  return (
    <Box
      margin={16}
      marginBottom={8}
      borderWidth={1}
      borderRadius={12}
      borderColor="outline"
      overflow="hidden"
    >
      <Column gap={8} padding={16}>
        <Text role="heading" variant="semiBold" fontSize={22} lineHeight={28} color="textPrimary">
          {name}
        </Text>
        {bannerText ? (
          <Text variant="body" color="textSecondary">
            {bannerText}
          </Text>
        ) : null}
      </Column>
      {idealDuration && bestTimeToVisit ? (
        <Row alignItems="center" gap={12} height={100} paddingHorizontal={16}>
          <SmartImage source={CONSTANT_PackageBg} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <Fact label="Ideal duration" value={idealDuration} />
          <Fact label="Best Time" value={bestTimeToVisit} />
        </Row>
      ) : null}
    </Box>
  );
}

/**
 * One half of the strip: the equal flex gives both facts the same width, and a long value wraps
 * beside its icon instead of pushing it out. The strip's image comes before the facts in the tree,
 * so it is painted behind them.
 */
function Fact({ label, value }: { label: string; value: string }) {
  return (
    <Column flex={1} gap={8}>
      <Text variant="captionStrong" textTransform="uppercase" color="textSecondary">
        {label}
      </Text>
      <Row alignItems="center" gap={6}>
        <Icon name="Luggage" width={16} fill="primary004" />
        <Text variant="semiBold" flexShrink={1} color="textPrimary">
          {value}
        </Text>
      </Row>
    </Column>
  );
}
