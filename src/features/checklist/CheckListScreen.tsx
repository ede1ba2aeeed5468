/*
 * Shows the selected trip's checklist with its progress, the open items above the completed ones,
 * and the sheet for paying an instalment. One load feeds all of it. A row that changes something,
 * or a payment, asks for a reload, and the new data then moves items between the groups and
 * updates the count.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { countChecklist } from '#/features/shared/bookedTrip/countChecklist';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { ChecklistGroup } from './ChecklistGroup';
import { ChecklistProgressHeader } from './ChecklistProgressHeader';
import { PaymentOptionsSheet } from './payment/PaymentOptionsSheet';
import { usePayment } from './payment/usePayment';
import { useChecklist } from './useChecklist';

/** What the traveller still has to hand in, to pay and to do for the selected trip. */
export const CheckListScreen = observer(function CheckListScreen({ navigation }: ScreenProps) {
  // The store is read within the observer's render, since MobX tracks only what is read there;
  // moved outside, a newly selected trip would not render the screen again.
  const load = useChecklist(rootStore.itineraries.selectedItineraryId);
  // Called before the data has arrived, because hooks have to run on every render and so cannot
  // move into the callback of Loaded. The hook therefore has to cope with a checklist that is not
  // there yet.
  const payment = usePayment(load.data, load.reload);

  return (
    <Screen header={<SimpleHeader title="Vacation Essentials" navigation={navigation} />}>
      <Loaded load={load}>
        {(checklist) => (
          <>
            <ChecklistProgressHeader {...countChecklist(checklist)} />
            <ScrollView contentContainerStyle={{ gap: 24, padding: 16, paddingBottom: 24 }}>
              {[false, true].map((isCompleted) => (
                <ChecklistGroup
                  key={String(isCompleted)}
                  checklist={checklist}
                  isCompleted={isCompleted}
                  navigation={navigation}
                  onPay={payment.begin}
                  onChanged={load.reload}
                />
              ))}
            </ScrollView>
            <PaymentOptionsSheet payment={payment} displayCurrency={checklist.displayCurrency} />
          </>
        )}
      </Loaded>
    </Screen>
  );
});
