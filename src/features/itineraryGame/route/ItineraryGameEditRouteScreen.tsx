/*
 * Lets the player change the cities, nights and transfers of the current play on a working copy of
 * its route. Edits go through the functions of `gameRoute`, which return a new route for the local
 * state, and an effect hands the store the score that this route would give. The city modal and
 * the transfer sheet feed their choices into the same state. The plans, cities and transfers in
 * the store stay as they are until Save writes them and leaves the screen.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';

import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { legsOf, transferKeyOf } from '#/features/itineraryGame/transfers/chosenTransfers';
import { useTransferSheet } from '#/features/itineraryGame/transfers/useTransferSheet';
import { AddCity } from '#/features/shared/routeEditor/AddCity';
import { CityModal } from '#/features/shared/routeEditor/CityModal';
import { EditCity } from '#/features/shared/routeEditor/EditCity';
import { TransferOptionModal } from '#/features/shared/routeEditor/TransferOptionModal';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { rootStore } from '#/stores/rootStore';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Header } from '#/ui/common/headers/Header';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { Screen } from '#/ui/screen/Screen';

import {
  applyRoute,
  idOf,
  putCity,
  removeCity,
  routeOf,
  setNights,
  type CityPlace,
  type GameRoute,
} from './gameRoute';

export const ItineraryGameEditRouteScreen = observer(function ItineraryGameEditRouteScreen({
  navigation,
}: ScreenProps) {
  const game = rootStore.itineraryGameStore;
  const [route, setRoute] = useState(() => routeOf(game));
  // Doubles as the open state of the city modal: it is visible while a place is set.
  const [place, setPlace] = useState<CityPlace>();
  const [openTransfers, transferSheet] = useTransferSheet(route.chosen, (chosen) =>
    setRoute({ ...route, chosen }),
  );

  // Each change of the route first clears the previous preview score and then sets the new one.
  // Leaving the screen runs the same cleanup, so no preview outlives the editor.
  useEffect(() => {
    game.updateEditRouteScore(applyRoute(game, route).score);
    return () => game.updateEditRouteScore(null);
  }, [game, route]);

  const legs = legsOf(route);

  function save() {
    // A second press while the screen is closing would save again and go back one screen too far.
    if (!navigation.isFocused()) return;
    saveRoute(route);
    navigation.goBack();
  }

  // There is one leg fewer than cities: with three cities, indexes 0 and 1 have a leg, and index
  // 2, the last city, gets the return journey without a link.
  function describeWayOn(index: number) {
    const leg = legs[index];
    if (!leg) return { text: 'Return Journey' };

    const transfer = route.chosen.transfers[transferKeyOf(leg)];
    return {
      text: transfer && `Travel by ${formatEnumLabel(transfer.mode)}`,
      linkText: transfer ? 'Change' : 'Add transfer',
      addTransfer: () => openTransfers(leg),
    };
  }

  function renderCity({ item: cityId, index }: { item: number; index: number }) {
    const { name = '', idealNights = 1 } = route.cities[cityId] ?? {};
    return (
      <>
        <EditCity
          cityName={name}
          night={idealNights}
          disableDelete={route.allCityKeys.length === 1}
          onDelete={() => setRoute(removeCity(route, cityId))}
          onReplace={() => setPlace({ cityId, addAction: false })}
          onNightCountChange={(nights) => setRoute(setNights(route, cityId, nights))}
        />
        <AddCity
          {...describeWayOn(index)}
          place={`after ${name}`}
          onAddCity={() => setPlace({ cityId, addAction: true })}
        />
      </>
    );
  }

  return (
    <Screen
      header={<Header title="Edit route" />}
      backgroundColor="screenBgColor"
      footer={
        !isDeepEqual(route, routeOf(game)) && (
          <GradientButton text="Save" width="90%" height={52} marginVertical={12} onPress={save} />
        )
      }
    >
      <FlatList
        data={route.allCityKeys}
        keyExtractor={String}
        renderItem={renderCity}
        contentContainerStyle={{ paddingTop: 16 }}
        ListFooterComponent={<ItineraryGameFindCard />}
        ListFooterComponentStyle={{ marginTop: 16 }}
      />
      <CityModal
        visible={!!place}
        data={game.regionCities.cityDetails.filter((city) => !route.allCityKeys.includes(idOf(city)))}
        nameOf={({ name }) => name ?? ''}
        onPress={(city) => {
          // A press that arrives after the modal was closed finds no place and changes nothing.
          if (place) setRoute(putCity(route, place, city));
          setPlace(undefined);
        }}
        onClose={() => setPlace(undefined)}
      />
      <TransferOptionModal {...transferSheet} />
    </Screen>
  );
});

function saveRoute(route: GameRoute) {
  const game = rootStore.itineraryGameStore;
  // Worked out before the first write, because `applyRoute` reads the plans and scores that the
  // action below replaces.
  const { plans, score } = applyRoute(game, route);

  // One action, so that observers react once to the finished route and not to new plans beside old
  // scores.
  runInAction(() => {
    game.updateDayWiseActivity(plans);
    for (const part of ['cities', 'transfers', 'activities', 'hotels'] as const)
      game.updateScore(part, score[part]);
    game.updateSelectedValues({ cities: route.cities, allCityKeys: route.allCityKeys });
    game.updateItineraryTransfers(route.chosen.transfers);
  });
}
