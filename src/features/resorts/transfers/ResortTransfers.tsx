/*
 * Shows the chosen transfers of the rooms in a costed stay, with a button that leads to the
 * alternatives. The costing key, the trip's total and the currency come from the shared resort
 * state and travel on as route params, together with the room's transfers and its index.
 */
import { useNavigation } from '@react-navigation/native';

import type { ResortRecord } from '#/features/resorts/requests';
import { useMaldivesContext } from '#/features/resorts/state/resortFlow';
import { SCREEN_MALDIVES_TRANSFER_CHANGE } from '#/foundation/constants/routeNames';
import { readRecords } from '#/foundation/utils/readRecords';
import type { HotelAddOn, Room } from '#/stores/records/Hotel';
import { Each } from '#/ui/common/errors/Each';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { ChangeTransferButton } from './ChangeTransferButton';
import { TransferOptionCard } from './TransferOptionCard';

/** The transfers of each room that has some. */
export function ResortTransfers({ resort, rooms }: { resort: ResortRecord; rooms: readonly Room[] }) {
  const navigation = useNavigation();
  const [{ itineraryDetail, displayCurrency, isLoading, couponApplying }] = useMaldivesContext();
  const { transferDetails, airportCounterRemarks } = resort;
  const hotelCostingKey = itineraryDetail?.allHotelCostingRefs?.[0];
  // Before costing there is no key under which a change could be sent, and a resort without
  // transfer details has nothing to show here.
  if (!transferDetails || !hotelCostingKey) return null;
  const { itineraryId, totalCost } = itineraryDetail.itinerary;

  const changeTransfers = (transfers: readonly HotelAddOn[], roomIndex: number) => {
    // While the itinerary is loading or a coupon is being applied, the total may be about to
    // change, and the next screen would calculate with the old one.
    if (isLoading || couponApplying) return;
    navigation.navigate(SCREEN_MALDIVES_TRANSFER_CHANGE, {
      transfers,
      itineraryId,
      hotelCostingKey,
      roomIndex,
      transferDetails,
      totalCost: Number(totalCost) || 0,
      displayCurrency,
      currentTransferCost: transfers.find(({ selected }) => selected)?.publishedAddOnCost,
    });
  };

  return (
    <Each of={rooms}>
      {({ transferOptions, hotelAddOns }, index) => {
        // Skipped here and not filtered out beforehand, so that the index still counts all rooms.
        // If only the second room has transfers, it keeps index 1 and the title "Room #2".
        if (!transferOptions) return null;
        // Add-ons of other categories are neither offered on the next screen nor counted on the
        // button.
        const transfers = readRecords(hotelAddOns).filter(({ category }) => category === 'TRANSPORT');
        return (
          <Column gap={12} padding={16}>
            <Text
              role="heading"
              variant="heading"
              color="textPrimary"
            >{`Transfer for Room #${index + 1}`}</Text>
            <TransferOptionCard
              transferOptions={transferOptions}
              transferDetails={transferDetails}
              counterRemark={airportCounterRemarks}
            />
            <ChangeTransferButton
              count={transfers.filter(({ selected }) => !selected).length}
              onPress={() => changeTransfers(transfers, index)}
            />
          </Column>
        );
      }}
    </Each>
  );
}
