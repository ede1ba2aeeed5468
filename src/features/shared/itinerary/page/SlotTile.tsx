/*
 * Stacks a gradient, a large icon at a fixed place and an overview card, in this order, so that
 * the card is painted over the icon. The hidden overflow cuts the gradient to the rounded corners.
 */
import { WarmGradient } from '#/features/shared/itinerary/lineItems/WarmGradient';
import { ActivityOverviewCard, type ActivityOverviewCardProps } from '#/ui/kit/ActivityOverviewCard';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import type { IconName } from '#/ui/primitives/iconNames';

/** A card with a large icon in place of a picture. */
export function SlotTile({ icon, ...card }: ActivityOverviewCardProps & { icon: IconName }) {
  return (
    <Box borderRadius={12} overflow="hidden">
      <WarmGradient />
      <Icon name={icon} width={76} position="absolute" top={48} left={82} fill="yellow011" />
      <ActivityOverviewCard {...card} />
    </Box>
  );
}
