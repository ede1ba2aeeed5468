/*
 * Lets the traveller edit a working copy of an itinerary's route. Edits to cities and nights only
 * replace that copy and go to the back end together on Save, whereas a transfer change is sent at
 * once and applies to the saved route. The outer component fixes the saved route and refuses
 * unusable params; the inner one holds the copy, the place being filled and the transfer being
 * changed. When either request succeeds, finish() leaves the screen without asking about unsaved
 * edits.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { AddCity } from '#/features/shared/routeEditor/AddCity';
import { EditCity } from '#/features/shared/routeEditor/EditCity';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { EVENT_CITY_ROUTES_EDITED } from '#/foundation/constants/analyticsEvents';
import { logError } from '#/foundation/logging/logError';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { toastBottom } from '#/foundation/utils/toasts';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Header } from '#/ui/common/headers/Header';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { Screen } from '#/ui/screen/Screen';

import { CityPicker } from './CityPicker';
import { fetchRemovableCities, fetchTransferAlternatives, type TransferAlternatives } from './requests';
import { TransferSheet } from './TransferSheet';
import { askToDiscard, useLeaveQuestion } from './useLeaveQuestion';
import {
  airportOf,
  describePlace,
  describeWayOn,
  findChangeableTransfer,
  putCity,
  removeCity,
  setNights,
  toRoute,
  type Place,
  type Route,
  type Stop,
  type Transfer,
} from './workingRoute';

const header = <Header title="Edit route" />;

export function EditRouteScreen({ route: { params } }: ScreenProps<'EditRoute'>) {
  // Read once on mount, so the route that edits are compared with stays the same when the params
  // change later.
  const [savedRoute] = useState(() => toRoute(params?.cities));
  // A link can name this screen, but it can't bring the itinerary's actions.
  const canSave = [params?.editTrip, params?.updateInterCityTransfer].every(
    (action) => typeof action === 'function',
  );

  if (canSave && savedRoute.length > 0) return <RouteEditor {...params} savedRoute={savedRoute} />;
  return (
    <Screen header={header}>
      <EmptyState text="Open an itinerary to edit its route" />
    </Screen>
  );
}

function RouteEditor({
  savedRoute,
  regionCode,
  interests,
  itineraryId,
  editTrip,
  updateInterCityTransfer,
}: RouteParams['EditRoute'] & { savedRoute: Route }) {
  const [route, setRoute] = useState(savedRoute);
  const [place, setPlace] = useState<Place>();
  // Set together with its alternatives, so the sheet mounts only after they have loaded.
  const [openTransfer, setOpenTransfer] = useState<Transfer & { alternatives: TransferAlternatives }>();

  // In route order, because the save sends cities and nights as two lists matched by position.
  const cityIds = route.map(({ cityId }) => cityId);
  // Compared by value: a night added and taken off again leaves nothing to save.
  const hasEdits = !isDeepEqual(route, savedRoute);
  const finish = useLeaveQuestion(hasEdits);
  // Asked again for each new route, as the request carries the cities that remain. Until the first
  // answer no city can be deleted; after that, the previous answer keeps the buttons usable while
  // the next one loads.
  const { data: removable } = useLoad(() => fetchRemovableCities(cityIds), [route], {
    keepPreviousData: true,
  });

  const [save, isSaving] = useSubmit(async () => {
    // The event is recorded between the start of the request and its outcome, so refused saves are
    // counted as well. A rejection then skips finish(), which keeps the edits on the screen.
    const saving = editTrip({ itineraryId, cities: cityIds, nights: route.map(({ nights }) => nights) });
    recordEvent(EVENT_CITY_ROUTES_EDITED.name, {
      updatedCities: summarize(route),
      existingCities: summarize(savedRoute),
    });
    await saving;
    await finish();
  });

  // A failure is reported here and leaves openTransfer unset, so no sheet opens and the link can
  // be pressed again.
  const [askForModes, isAskingForModes] = useSubmit(async (transfer: Transfer) => {
    try {
      const { fromCityId, toCityId, mode } = transfer;
      const alternatives = await fetchTransferAlternatives(fromCityId, toCityId, mode);
      setOpenTransfer({ ...transfer, alternatives });
    } catch (error) {
      reportFailure(error);
    }
  });

  // Wraps the dialog's two buttons in a promise, so the request waits for the answer. Failures are
  // caught here and don't reach the sheet, which therefore closes in either case.
  async function changeTransfer({ fromCityId, toCityId, savedIndex }: Transfer, modes: readonly string[]) {
    // The back end changes the saved route, which then takes the place of the edited one.
    const mayDropEdits =
      !hasEdits ||
      (await new Promise<boolean>((resolve) =>
        askToDiscard(
          () => resolve(true),
          () => resolve(false),
        ),
      ));
    // Returning normally closes the sheet and leaves the edits as they were.
    if (!mayDropEdits) return;
    try {
      // A city's key ends in its position, counted from 1.
      const keys = { fromCityId: `${fromCityId}_${savedIndex}`, toCityId: `${toCityId}_${savedIndex + 1}` };
      // savedIndex is the arrival city's position counted from 0, which equals the departure
      // city's counted from 1. With cities 11 and 12 and a savedIndex of 2, the keys are "11_2"
      // and "12_3".
      await updateInterCityTransfer({ itineraryId, modes, ...keys });
      await finish();
    } catch (error) {
      reportFailure(error);
    }
  }

  // Each row pairs a city with the way on from it. A city added here lands at index + 1, while the
  // list's header adds at 0, so the two together reach each gap in the route.
  function renderStop({ item: { cityId, cityName, nights }, index }: { item: Stop; index: number }) {
    const transfer = findChangeableTransfer(route, index);
    return (
      <>
        <EditCity
          cityName={cityName}
          night={nights}
          disableDelete={route.length === 1 || !removable?.includes(cityId)}
          onDelete={() => setRoute(removeCity(route, index))}
          onReplace={() => setPlace({ index, isReplacing: true })}
          onNightCountChange={(count) => setRoute(setNights(route, index, count))}
        />
        <AddCity
          text={describeWayOn(route, index)}
          linkText={transfer && 'Change transfer'}
          place={`after ${cityName}`}
          addTransfer={() => transfer && void askForModes(transfer)}
          onAddCity={() => setPlace({ index: index + 1, isReplacing: false })}
        />
      </>
    );
  }

  return (
    <Screen
      header={header}
      backgroundColor="screenBgColor"
      footer={
        hasEdits && (
          <GradientButton
            text="Save"
            width="90%"
            height={52}
            marginVertical={12}
            onPress={() => void save()}
          />
        )
      }
    >
      <LoadingLine isVisible={isAskingForModes} />
      <FlatList
        data={route}
        renderItem={renderStop}
        ListHeaderComponent={
          <AddCity
            text={`Arrival at ${airportOf(route[0])}`}
            place="at the start"
            onAddCity={() => setPlace({ index: 0, isReplacing: false })}
          />
        }
      />
      <CityPicker
        question={place && { ...describePlace(route, place), region: regionCode, interests }}
        onPick={(city) => {
          // The place is used before it is cleared; clearing it removes the question, which closes
          // the picker.
          if (place) setRoute(putCity(route, place, city));
          setPlace(undefined);
        }}
        onClose={() => setPlace(undefined)}
      />
      {openTransfer && (
        <TransferSheet
          alternatives={openTransfer.alternatives}
          onChange={(modes) => changeTransfer(openTransfer, modes)}
          onClose={() => setOpenTransfer(undefined)}
        />
      )}
      <FullScreenLoader isVisible={isSaving} nativeLoader />
    </Screen>
  );
}

/**
 * Serves the transfer requests only. A failed save isn't reported here because editTrip has
 * already told the traveller.
 */
function reportFailure(error: unknown) {
  logError(error);
  toastBottom('Something went wrong');
}

const summarize = (route: Route) => route.map(({ nights, cityName }) => ({ nights, cityName }));
