import { observer } from 'mobx-react-lite';

import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Screen } from '#/ui/screen/Screen';

import { ForexForm } from './ForexForm';
import { ForexSubmittedInfo } from './ForexSubmittedInfo';

/** The form for a quote on foreign money, or the request that was made for the selected trip. */
export const ForexScreen = observer(function ForexScreen({ navigation }: ScreenProps) {
  const { forexStore, userStore, itineraries } = rootStore;
  const { opportunityId, submittedData } = forexStore;
  const { selectedItineraryId: itineraryId } = itineraries;

  const status = useLoad(() => forexStore.getForexStatus(), [itineraryId]);

  // These requests also start when the loaded status clears a forex request that was kept on the device.
  const whileOpen = { enabled: !opportunityId };
  const guide = useLoad(() => forexStore.getForexDataFromGuides(), [itineraryId], whileOpen);
  const currencies = useLoad(() => forexStore.loadForexCurrencyByItineraryId(), [itineraryId], whileOpen);
  useLoad(() => userStore.getUserDetails(), [], whileOpen);

  return (
    <Screen
      avoidKeyboard
      header={renderStackHeader({ headerText: 'Forex', leftAction: () => navigation.goBack() })}
    >
      <RefreshScrollView
        refreshing={status.isLoading}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 24 }}
      >
        {opportunityId ? (
          <ForexSubmittedInfo opportunityId={opportunityId} submittedData={submittedData} />
        ) : (
          !status.isLoading && (
            <ForexForm
              currenciesLoad={currencies}
              guide={{
                ...guide,
                data: forexStore.forexGuidesDetails,
                hasFailed: forexStore.forexGuidesError,
              }}
            />
          )
        )}
      </RefreshScrollView>
    </Screen>
  );
});
