/*
 * Turns a package record into the props of an ItineraryCard for use in a vertical list, with an
 * error boundary around each card.
 */
import { memo } from 'react';

import type { PackageCard } from '#/stores/records/PackageCard';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { buildInclusions } from '#/ui/common/utils/buildInclusions';
import { Box } from '#/ui/primitives/Box';

import { ItineraryCard } from './ItineraryCard';
import { itineraryPicture } from './sizedPicture';

interface PackageListCardProps {
  item: PackageCard;
  /** The card's position in the list. The first pictures are loaded first. */
  index: number;
  displayCurrency?: string;
  /**
   * Gets the whole record back. `memo` compares props by identity, so a function made anew at each
   * render of the list would redraw every card.
   */
  onPress: (item: PackageCard) => void;
}

/** A package in a list that fills the screen's width. */
export const PackageListCard = memo(function PackageListCard(props: PackageListCardProps) {
  return (
    <WidgetBoundary data={props.item}>
      <Card {...props} />
    </WidgetBoundary>
  );
});

/**
 * Separate from PackageListCard so that the record is read inside the boundary: an error thrown by
 * `buildInclusions` here is raised below WidgetBoundary. Indexes 0 to 3 load their pictures with
 * high priority, later ones with normal.
 */
function Card({ item, index, displayCurrency = 'INR', onPress }: PackageListCardProps) {
  return (
    <Box marginTop={16} marginHorizontal={16}>
      <ItineraryCard
        {...itineraryPicture(item.image)}
        imageLoadingPriority={index < 4 ? 'high' : 'normal'}
        title={item.title}
        tripType={item.tripType}
        cities={item.cityHotelStay}
        inclusionList={buildInclusions(item)}
        itineraryCost={item.itineraryCost}
        displayCurrency={displayCurrency}
        campaignItineraryId={item.campaignItineraryId}
        action={() => onPress(item)}
      />
    </Box>
  );
}
