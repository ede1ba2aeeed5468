import { useState } from 'react';

import { fetchRefundRequests, raiseRefundRequest, type RefundRequest } from '#/features/payments/requests';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_RESCHEDULE_STATUS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { Screen } from '#/ui/screen/Screen';

import { EscalationNote } from './EscalationNote';
import { RefundField } from './RefundField';
import { RefundPage } from './RefundPage';
import { RequestReceived } from './RequestReceived';
import { toastTryLater } from './toastTryLater';

const REQUEST_TYPES = ['Cancellation', 'Reschedule'].map((type) => ({ label: type, value: type }));

/** For comparing requests: the back end may change a text's capitals and blanks. */
const wordsOf = ({ title, description }: RefundRequest) =>
  `${title} ${description}`.toLowerCase().split(/\s+/).join(' ').trim();

export function RescheduleRequestScreen({ navigation }: ScreenProps) {
  const [request, setRequest] = useState<RefundRequest>({ title: '', description: '' });
  const [showsErrors, setShowsErrors] = useState(false);
  const [isReceived, setIsReceived] = useState(false);
  const [hasOther, setHasOther] = useState(false);
  const { title, description } = request;
  const hasRemarks = description.trim() !== '';
  const lacksRemarks = showsErrors && !hasRemarks;

  const [submit, isSubmitting] = useSubmit(async () => {
    if (!title || !hasRemarks) {
      setShowsErrors(true);
      return announceInvalidFields();
    }
    const itineraryId = rootStore.itineraries.selectedItineraryId;
    try {
      await raiseRefundRequest(itineraryId, request);
      setIsReceived(true);
    } catch (error) {
      // The request may have arrived and only its answer been lost. A second one would be refused.
      const raised = await fetchRefundRequests(itineraryId).catch(() => []);
      if (!raised.some((one) => wordsOf(one) === wordsOf(request))) {
        setHasOther(raised.length > 0);
        if (raised.length === 0) toastTryLater();
        throw error;
      }
      await untilFocused(navigation);
      navigation.replace(SCREEN_RESCHEDULE_STATUS);
    }
  });

  const wouldLose = !isReceived && (title !== '' || hasRemarks);
  const goBack = useConfirmedBack(wouldLose, 'journalTitleCreation', navigation);

  function edit(change: Partial<RefundRequest>) {
    setRequest((before) => ({ ...before, ...change }));
    setShowsErrors(false);
  }

  if (isReceived) {
    return <RequestReceived type={title} onDone={() => navigation.replace(SCREEN_RESCHEDULE_STATUS)} />;
  }

  return (
    <Screen avoidKeyboard header={<Header title="Cancellation/Reschedule Request" leftAction={goBack} />}>
      <RefundPage>
        <RefundField
          label="Request Type"
          options={REQUEST_TYPES}
          value={title}
          error={showsErrors && !title}
          onChangeText={(chosen) => edit({ title: chosen })}
        />
        <TextInput
          multiline
          placeholder="Remarks"
          aria-invalid={lacksRemarks}
          value={description}
          height={100}
          paddingHorizontal={16}
          paddingVertical={12}
          borderWidth={1}
          borderRadius={8}
          borderColor={lacksRemarks ? 'danger' : 'outline'}
          textAlignVertical="top"
          fontSize={description ? 15 : 12}
          color="textPrimary"
          onChangeText={(typed) => edit({ description: typed })}
        />
        {hasOther && (
          <Column role="alert" gap={8} padding={12} borderRadius={8} backgroundColor="brandTint">
            <Text color="textPrimary">
              There is already a request for this trip, so this one was not sent.
            </Text>
            <EscalationNote />
          </Column>
        )}
        <Button
          text="Submit"
          width="100%"
          height={48}
          loading={isSubmitting}
          loadingText="Loading..."
          onPress={() => void submit()}
        />
      </RefundPage>
      <FullScreenLoader isVisible={isSubmitting} nativeLoader />
    </Screen>
  );
}
