/*
 * Lists the transfer combos of one room and sends the one that the user selects. The combos, the
 * trip's total and the keys of the room come from the route params, while the change goes through
 * the resort's shared actions. The screen closes only after the back end has accepted the change;
 * if that fails, it stays open for another attempt.
 */
import { FlatList } from 'react-native';

import { useMaldivesContext } from '#/features/resorts/state/resortFlow';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { formatPrice } from '#/foundation/utils/formatPrice';
import type { HotelAddOn } from '#/stores/records/Hotel';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Header } from '#/ui/common/headers/Header';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { TransferOptionCard } from './TransferOptionCard';

export function MaldivesTransferChangeScreen({ navigation, route }: ScreenProps<'MaldivesTransferChange'>) {
  // Without a selected transfer there is no current cost, so 0 makes each combo count with its
  // full price.
  const { transfers, transferDetails, totalCost, displayCurrency, currentTransferCost = 0 } = route.params;
  const { itineraryId, hotelCostingKey, roomIndex } = route.params;
  const [, { updateHotelAddons }] = useMaldivesContext();

  // A rejected update skips the two steps after it, which keeps the screen open. The action has
  // shown its toast by then.
  const [select, isUpdating] = useSubmit(async (addOn: HotelAddOn) => {
    await updateHotelAddons({ itineraryId, hotelCostingKey, roomIndex, selectedAddOns: [addOn] });
    // The user may have opened another page during the request. Going back before this screen has
    // the focus again would close that page instead.
    await untilFocused(navigation);
    navigation.goBack();
  });

  return (
    <Screen header={<Header title="Change transfers" />} backgroundColor="screenBgColor">
      <FlatList
        data={transfers}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={{ gap: 24, padding: 16, paddingBottom: 48 }}
        renderItem={({ item: addOn, index }) => (
          <WidgetBoundary data={addOn}>
            <Column gap={12}>
              <Text
                role="heading"
                variant="heading"
                color="textPrimary"
              >{`Transfer Combo #${index + 1}`}</Text>
              <TransferOptionCard
                transferOptions={addOn.transferOptions}
                transferDetails={transferDetails}
                selected={addOn.selected}
              >
                {!addOn.selected && (
                  <Row
                    alignItems="center"
                    justifyContent="space-between"
                    gap={12}
                    padding={16}
                    borderTopWidth={1}
                    borderColor="divider"
                  >
                    <NewTotal
                      totalCost={totalCost}
                      difference={addOn.publishedAddOnCost - currentTransferCost}
                      currency={displayCurrency}
                    />
                    <Button
                      variant="outline"
                      text="Select"
                      aria-label={`Select transfer combo ${index + 1}`}
                      onPress={() => void select(addOn)}
                    />
                  </Row>
                )}
              </TransferOptionCard>
            </Column>
          </WidgetBoundary>
        )}
      />
      <FullScreenLoader isVisible={isUpdating} nativeLoader />
    </Screen>
  );
}

/**
 * Shows what the whole trip would cost with a combo. With a total of 100,000, a current transfer
 * of 5,000 and a combo of 48,000, the difference is 43,000: the total reads 143,000 with "Higher
 * by" 43,000. A combo of 2,000 gives -3,000, so 97,000 and "Lesser by" 3,000.
 */
function NewTotal({
  totalCost,
  difference,
  currency,
}: {
  totalCost: number;
  difference: number;
  currency: string;
}) {
  // An equal price needs no new total. Returning here also means that a difference below is either
  // higher or lower, never 0.
  if (difference === 0)
    return (
      <Text variant="smallStrong" color="primary004">
        SAME PRICE
      </Text>
    );
  // Decides the wording, the colours and the arrow. The left arrow turned by 90 degrees points up,
  // the top arrow turned by 180 degrees points down.
  const isHigher = difference > 0;
  const color = isHigher ? 'red018' : 'primary004';
  return (
    <Column alignItems="flex-start" gap={4}>
      <Text variant="caption" color="textMuted">
        TOTAL TRIP COST
      </Text>
      <Text variant="heading" color="textPrimary">
        {formatPrice(totalCost + difference, currency)}
      </Text>
      <Pill
        icon={
          <Box style={{ transform: [{ rotate: isHigher ? '90deg' : '180deg' }] }}>
            <Icon name={isHigher ? 'ArrowLeft' : 'ArrowTop'} width={10} fill={color} />
          </Box>
        }
        text={`${isHigher ? 'Higher' : 'Lesser'} by ${formatPrice(Math.abs(difference), currency)}`}
        textProps={{ variant: 'captionStrong', color }}
        backgroundColor={isHigher ? 'red001' : 'primary001'}
      />
    </Column>
  );
}
