import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { countChecklist } from '#/features/shared/bookedTrip/countChecklist';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';

import { ChecklistGroup } from './ChecklistGroup';
import { ChecklistProgressHeader } from './ChecklistProgressHeader';
import { PaymentOptionsSheet } from './payment/PaymentOptionsSheet';
import { usePayment } from './payment/usePayment';
import { useChecklist } from './useChecklist';

/** What the traveller still has to hand in, to pay and to do for the selected trip. */
export const CheckListScreen = observer(function CheckListScreen({ navigation }: ScreenProps) {
  const { bottom } = useEdgeInsets();
  const { checklist, reload } = useChecklist();
  const payment = usePayment(checklist, reload);

  return (
    <Box flex={1} backgroundColor="neutral001">
      <SimpleHeader title="Vacation Essentials" navigation={navigation} />
      {checklist && (
        <>
          <ChecklistProgressHeader {...countChecklist(checklist)} />
          <ScrollView contentContainerStyle={{ gap: 24, padding: 16, paddingBottom: bottom + 24 }}>
            {[false, true].map((isCompleted) => (
              <ChecklistGroup
                key={String(isCompleted)}
                checklist={checklist}
                isCompleted={isCompleted}
                navigation={navigation}
                onPay={payment.begin}
                onChanged={() => void reload()}
              />
            ))}
          </ScrollView>
          <PaymentOptionsSheet payment={payment} displayCurrency={checklist.displayCurrency} />
        </>
      )}
    </Box>
  );
});
