import { observer } from 'mobx-react-lite';

import { fetchRefundRequests } from '#/features/payments/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_RESCHEDULE_REQUEST } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { Button } from '#/ui/primitives/Button';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { EscalationNote } from './EscalationNote';
import { LabelValueRow } from './LabelValueRow';
import { lowerRest } from './lowerRest';
import { RefundPage } from './RefundPage';
import { toastTryLater } from './toastTryLater';

/** The request to cancel or move the selected trip. There is at most one. */
export const RescheduleStatusScreen = observer(function RescheduleStatusScreen({ navigation }: ScreenProps) {
  const itineraryId = rootStore.itineraries.selectedItineraryId;
  const load = useLoad(() => fetchRefundRequests(itineraryId), [itineraryId], {
    onError: toastTryLater,
  });

  return (
    <Screen header={<Header title="Cancellation/Reschedule Status" />}>
      <Loaded load={load}>
        {([request]) => (
          <RefundPage>
            <LabelValueRow label="Request type" value={lowerRest(request?.title ?? '')} />
            <LabelValueRow label="Remarks" value={request?.description} />
            <LabelValueRow label="Status" value={request?.status} />
            <EscalationNote />
            {!request && (
              <Button
                text="Raise Request"
                width="90%"
                height={48}
                marginTop={8}
                onPress={() => navigation.replace(SCREEN_RESCHEDULE_REQUEST)}
              />
            )}
          </RefundPage>
        )}
      </Loaded>
    </Screen>
  );
});
