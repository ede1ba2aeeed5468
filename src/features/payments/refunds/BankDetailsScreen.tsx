import { observer } from 'mobx-react-lite';

import { fetchBankDetails } from '#/features/payments/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_EDIT_BANK_DETAILS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { Button } from '#/ui/primitives/Button';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { LabelValueRow } from './LabelValueRow';
import { lowerRest } from './lowerRest';
import { RefundPage } from './RefundPage';

/** The account into which the selected trip's refunds are paid. */
export const BankDetailsScreen = observer(function BankDetailsScreen({
  navigation,
  route: { params: justSaved },
}: ScreenProps<'BankDetailsScreen'>) {
  const itineraryId = rootStore.itineraries.selectedItineraryId;
  const load = useLoad(() => fetchBankDetails(itineraryId), [itineraryId]);
  const details = justSaved?.ifscCode ? justSaved : load.data;
  const edit = () => navigation.navigate(SCREEN_EDIT_BANK_DETAILS, details);

  return (
    <Screen header={<Header title="Bank details" rightButtonAction={details?.ifscCode ? edit : undefined} />}>
      <Loaded load={{ ...load, data: details }}>
        {({ accNumber, accName, ifscCode, accountType, remarks }) => (
          <RefundPage>
            <LabelValueRow label="Account number" value={accNumber} />
            <LabelValueRow label="Account name" value={accName} />
            <LabelValueRow label="IFSC code" value={ifscCode} />
            <LabelValueRow label="Account type" value={accountType && lowerRest(accountType)} />
            <LabelValueRow label="Remarks" value={remarks} />
            {!ifscCode && (
              <Button text="Add bank details" width="100%" height={48} marginTop={8} onPress={edit} />
            )}
          </RefundPage>
        )}
      </Loaded>
    </Screen>
  );
});
