/*
 * Lists the options of one transfer and reports the picked one to the screen that opened the
 * listing. The route parameters bring the transfer, its leg, the score tables and the callback, so
 * nothing is fetched or stored here. Choosing builds a copy of the transfer with the option's id
 * and its score, passes it to `onSelect` and goes back.
 */
import { FlatList } from 'react-native';

import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { scoreTransferOption } from '#/features/itineraryGame/scores';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countOf } from '#/foundation/utils/countOf';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Header } from '#/ui/common/headers/Header';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { TransferOptionCard } from './TransferOptionCard';
import { optionsOf, type TransferOption } from './transferOptions';

/** The cars, trains or flights to choose from for one leg of the route. */
export function ItineraryGameTransferListingScreen({
  navigation,
  route: { params },
}: ScreenProps<'ItineraryGameTransferListing'>) {
  const { transferListingData: transfer, fromCity, toCity, onSelect } = params;

  const options = optionsOf(transfer);
  // The mode of flights is a plural, so the singular word is given to go with the count.
  const keyword = transfer.mode === 'FLIGHTS' ? 'flight' : formatEnumLabel(transfer.mode);
  // The transfer's own pickup and drop come first; an empty one falls back to that of the leg.
  const leg = { ...params, pickup: transfer.pickup || params.pickup, drop: transfer.drop || params.drop };

  function choose(option: TransferOption) {
    // After the first press the screen loses focus, so a quick second press neither chooses again
    // nor goes back twice.
    if (!navigation.isFocused()) return;
    const { planningToolId } = option;
    // Only a train passes its type on. A car or flight without a score of its own gets the SHARED
    // default.
    onSelect({
      transfer: { ...transfer, selectedPlanningToolId: planningToolId },
      score: scoreTransferOption(params, planningToolId, option.mode === 'TRAIN' ? option.type : undefined),
    });
    navigation.goBack();
  }

  return (
    <Screen backgroundColor="screenBgColor" header={<Header title={countOf(options.length, keyword)} />}>
      <FlatList
        data={options}
        contentContainerStyle={{ gap: 16, padding: 16 }}
        ListHeaderComponent={
          <Text role="heading" variant="heading" color="textPrimary">
            {leg.fromCityId === leg.toCityId
              ? `${fromCity} - Intra city transfer`
              : `${fromCity} to ${toCity}`}
          </Text>
        }
        ListFooterComponent={<ItineraryGameFindCard />}
        renderItem={({ item }) => (
          <WidgetBoundary data={transfer}>
            <TransferOptionCard
              option={item}
              leg={leg}
              duration={transfer.duration}
              onPress={() => choose(item)}
            />
          </WidgetBoundary>
        )}
      />
    </Screen>
  );
}
