/*
 * Lists the insurance plans for one configuration of an itinerary and adds the one the user picks.
 * The plans load by itinerary id and configuration key. Pressing a card only changes the local
 * selection. The footer button then hands the selected id to the callback from the route's
 * parameters, which makes the actual change, and the screen goes back once that callback has
 * settled.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { fetchInsuranceOptions, type InsuranceOption } from '#/features/itinerary/requests';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { toBulletList } from '#/features/shared/itinerary/lineItems/toBulletList';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { readRecords } from '#/foundation/utils/readRecords';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';
import { Button } from '#/ui/primitives/Button';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

export function InsuranceListingScreen({ navigation, route }: ScreenProps<'InsuranceListing'>) {
  const { itineraryId, configKey, selectedPlanId, cta } = route.params;
  // Starts with the plan that the itinerary already has, if any. The parameter is read only on the
  // first render, and from then on the cards decide.
  const [planId, setPlanId] = useState(selectedPlanId);
  // Loads again when either key changes, because both identify the list of plans.
  const options = useLoad(
    async () => readRecords(expectSuccess(await fetchInsuranceOptions(itineraryId, configKey)).data),
    [itineraryId, configKey],
  );
  // Using finally closes the screen after a failure as well as after a success. The promise
  // includes the wait and the step back, so the submit is not over until the screen has been told
  // to close.
  const [add, isAdding] = useSubmit((chosen: string) =>
    cta(chosen).finally(async () => {
      // The step back waits for this screen to have focus, in case another one lies over it when
      // the change settles.
      await untilFocused(navigation);
      navigation.goBack();
    }),
  );

  // The button needs both a finished load and a selection, and its handler checks the id again,
  // which also narrows the type. The selection is passed as extraData because the list's data does
  // not change with it, and FlatList would otherwise have no sign that its rows need drawing
  // again.
  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title="Add insurance" />}
      footer={
        <Button
          text="Add to trip"
          loading={isAdding}
          loadingText="Updating..."
          disabled={options.isLoading || !planId}
          alignSelf="stretch"
          height={48}
          margin={16}
          onPress={() => planId && void add(planId)}
        />
      }
    >
      <Loaded load={options} loading={<LoadingAnimation flexGrow={0} height={240} />}>
        {(list) => (
          <FlatList
            data={list}
            extraData={planId}
            keyExtractor={(option) => option.planId}
            contentContainerStyle={styles.list}
            ListFooterComponent={FindCoinWidget}
            renderItem={({ item }) => (
              <WidgetBoundary data={item}>
                <PlanCard option={item} isSelected={item.planId === planId} onSelect={setPlanId} />
              </WidgetBoundary>
            )}
          />
        )}
      </Loaded>
    </Screen>
  );
}

interface PlanCardProps {
  option: InsuranceOption;
  /**
   * Worked out by the parent from the one selected id, so two cards with different ids cannot both
   * be selected.
   */
  isSelected: boolean;
  onSelect: (planId: string) => void;
}

/**
 * Only the first entry of the plan list is shown. If the list is missing or empty, the card has no
 * name or inclusions but can still be selected, since selection goes by the option's own id.
 */
function PlanCard({ option, isSelected, onSelect }: PlanCardProps) {
  const { insuranceName = '', inclusions } = option.plansList?.[0] ?? {};
  // Used on the button and, with the plan's name added, as its accessible label. A plan called
  // Basic is announced as "Select Basic", which tells the otherwise identical buttons apart.
  const text = isSelected ? 'Selected' : 'Select';
  return (
    <ItineraryAddons
      variant="v1"
      title={insuranceName}
      contentTitle="Covered items"
      content={toBulletList(inclusions)}
      defaultNumberOfItems={3}
      backgroundColor="surface"
      actionButtons={[
        {
          variant: isSelected ? 'selected' : 'outline',
          buttonProps: {
            text,
            'aria-label': `${text} ${insuranceName}`,
            onPress: () => onSelect(option.planId),
          },
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
});
