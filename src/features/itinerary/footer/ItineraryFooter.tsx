/*
 * Draws the bar at the foot of an itinerary, whose main button changes its meaning with the state
 * of the costing. The costing state comes from the itinerary context, while the id, price and
 * nights come from the record. One submit handler stands behind the main button in both its
 * wordings, and also behind the help button when the itinerary has no id. It takes one step for
 * each press, so a user may press several times on the way from an uncosted trip to booking.
 */
import { useState } from 'react';

import type { ItineraryParams } from '#/features/itinerary/ItineraryParams';
import { describeTrip } from '#/features/itinerary/page/describeTrip';
import { useSalesOwner } from '#/features/itinerary/useSalesOwner';
import { EmailVerificationSheet } from '#/features/shared/emailVerification/EmailVerificationSheet';
import { useRecostAfterLogin } from '#/features/shared/itinerary/costing/useRecostAfterLogin';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { isItineraryCosted, isLatestCost } from '#/features/shared/itinerary/state/ItineraryState';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useSubmit } from '#/foundation/api/useSubmit';
import { EVENT_ITINERARY_REQUEST_CHANGE } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY_REQUEST_CHANGE } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { CostingFailedStrip } from './CostingFailedStrip';
import { ItineraryOffers } from './ItineraryOffers';
import { useProceedToBook } from './useProceedToBook';

interface ItineraryFooterProps extends Pick<ItineraryParams, 'slug' | 'itinerarySource'> {
  record: ItineraryDetail;
  /** Asks for the dates and travellers of a package, and costs it. */
  onCost: () => void;
  /** Called when a package gets its price after a costing that had failed. */
  onFirstPrice: () => void;
  /** Asks for other dates and travellers. */
  onPressPax: () => void;
}

/** Offers, help, the price, and the button that leads on from where the itinerary stands. */
export function ItineraryFooter({
  record,
  slug,
  itinerarySource = '',
  onCost,
  onFirstPrice,
  onPressPax,
}: ItineraryFooterProps) {
  const [state, { recostIfStale }] = useItineraryContext();
  // A package has no id until it is costed for the user, so code below tests the id before relying
  // on it.
  const { itineraryId = '', totalCost, specialTitle, nights } = record.itinerary;
  const salesOwner = useSalesOwner(itineraryId);
  const proceedToBook = useProceedToBook(record);
  const recost = useRecostAfterLogin();
  // Closing the sheet only hides it. Booking does not resume from here, so the user presses the
  // button again.
  const [isEmailSheetOpen, setIsEmailSheetOpen] = useState(false);
  // Both conditions have to hold. A latest cost that may be outdated counts as not latest, which
  // hides the price and the offers and turns the button into "View latest price".
  const isLatest = isLatestCost(state) && !state.mayBeOutdated;

  // The order of the checks matters, because the first match ends the press. A trip that was not
  // costed asks for its dates, but after a failed costing it passes on to the later checks and can
  // be costed again. The email is looked at only once the price is current, and booking is reached
  // only when an email is present. The first-price callback goes along only if the record has no
  // id.
  const [proceed] = useSubmit(async () => {
    if (!isItineraryCosted(state) && !state.hasCostingFailed) onCost();
    else if (state.mayBeOutdated) await recostIfStale();
    else if (!isLatest) await recost(itineraryId ? undefined : onFirstPrice);
    else if (!rootStore.userStore.userDisplayDetails.email) setIsEmailSheetOpen(true);
    else proceedToBook();
  });

  function getHelp() {
    const sectionName = getProdTypeFromItinerarySource(itinerarySource);
    // The same attributes go to analytics and to the request screen, so a change here reaches
    // both.
    const eventAttributes = { title: specialTitle, sectionName, price: totalCost, nights, itineraryId };
    recordEvent(EVENT_ITINERARY_REQUEST_CHANGE.name, eventAttributes);
    // The event above is recorded even when this branch is taken. Without an id there is no
    // itinerary to request a change for, so the press acts like the main button.
    if (!itineraryId) return void proceed();
    // The sales owner is spread first, so the id, slug and attributes below win over fields of the
    // same name.
    navigateTo(SCREEN_ITINERARY_REQUEST_CHANGE, {
      ...salesOwner,
      itineraryId,
      slug,
      eventAttributes,
    });
  }

  // With no nights this text is empty, and the line above the price then stays blank, travellers
  // included.
  const { nightText } = describeTrip(record);
  const travellers = getPaxConfigText(state.costingConfig.hotelGuestRoomConfigurations, {
    compact: true,
  }).trim();

  // A total of 0 is still shown as a price, since the price is tested by its type, yet it hides
  // the offers and disables "Proceed to book". While the cost is not the latest, the button stays
  // enabled whatever the total is.
  return (
    <Box borderTopWidth={1} borderColor="divider">
      {state.hasCostingFailed && <CostingFailedStrip onPress={onPressPax} />}
      {isLatest && totalCost ? <ItineraryOffers header={record.itinerary} onPressPax={onPressPax} /> : null}
      <Row alignItems="center" gap={8} paddingHorizontal={16} paddingVertical={12}>
        <Button variant="outline" text="Get help" {...button} onPress={getHelp} />
        {isLatest && (
          <Pressable flexGrow={1} flexShrink={1} alignItems="center" gap={2} onPress={() => onPressPax()}>
            <Text variant="small" textDecorationLine="underline" color="textSecondary">
              {nightText && `${travellers} - ${nightText}`}
            </Text>
            {typeof totalCost === 'number' && (
              <Text variant="heading" numberOfLines={1} color="textPrimary">
                {getGlobalPrice({ amount: totalCost, currency: state.displayCurrency })}
              </Text>
            )}
          </Pressable>
        )}
        <Button
          text={isLatest ? 'Proceed to book' : 'View latest price'}
          {...button}
          disabled={isLatest && !totalCost}
          onPress={() => void proceed()}
        />
      </Row>
      <EmailVerificationSheet visible={isEmailSheetOpen} onClose={() => setIsEmailSheetOpen(false)} />
    </Box>
  );
}

/**
 * Shared by both buttons so that they grow alike. It may stand below the component because it is
 * read only when the component renders.
 */
const button = { flexGrow: 1, height: 48, paddingHorizontal: 4, textProps: { fontSize: 14 } };
