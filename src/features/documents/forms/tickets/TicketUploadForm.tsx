/*
 * Gathers ticket files and the airlines of both directions, then sends them together. Stored files
 * come from the re-upload hook and pending ones from local state; both are listed as rows, but
 * they open in different ways. While stored files exist, the airlines, the adding of files and the
 * deleting are locked, and a link asks for the reason to replace them. The promise of the upload
 * goes to the parent, which decides what follows.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { DocumentForm } from '#/features/documents/forms/DocumentForm';
import type { DocumentFormProps } from '#/features/documents/forms/DocumentFormProps';
import { OTHER_REASONS, ReUploadReasonSheet } from '#/features/documents/forms/ReUploadReasonSheet';
import { useReUpload } from '#/features/documents/forms/useReUpload';
import type { PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';
import { useSubmit } from '#/foundation/api/useSubmit';
import { openFileByKey } from '#/foundation/files/openFileByKey';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import { openLocalFile } from '#/platform/files/files';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { AirlineFields } from './AirlineFields';
import { sendTickets, type Airlines } from './sendTickets';
import { TicketFileRow } from './TicketFileRow';
import { UploadSourceOptions } from './UploadSourceOptions';

/**
 * The shared constant has to be among these for the sheet to offer its text box.
 */
const RE_UPLOAD_REASONS = ['Flight Timing Changed', OTHER_REASONS, 'Change in airline', 'Trip rescheduled'];

/**
 * Each text also serves as its React key, so no two may be the same.
 */
const DISCLAIMERS = [
  'Kindly share the correct flight tickets of all the travellers, as these are directly shared to our partners to arrange your transfers.',
  'If you are staying at a resort with seaplane transfer, ensure your flight reaches Male before 3 PM to avail the transfer to the resort.',
  'Keep an eye out on your flight bookings as there could be last minute cancellations or schedule changes. Do re-upload the documents in such cases and we will update our partners instantly.',
];

/** The trip's flight tickets and their airlines, for the partners who arrange the transfers. */
export function TicketUploadForm({ title, data, onSend }: DocumentFormProps) {
  const navigation = useNavigation();
  // Starts from the airlines saved with the item, read on the first render only. An empty string
  // stands for not chosen and holds back the upload button.
  const [airlines, setAirlines] = useState<Airlines>({
    onwardAirlines: data.onwardAirlines ?? '',
    returnAirlines: data.returnAirlines ?? '',
  });
  const [pendingFiles, setPendingFiles] = useState<PendingUploadFile[]>([]);
  // Set by openFileByKey through the setter it is given, and shown as a full-screen loader.
  const [isFetching, setIsFetching] = useState(false);
  const { storedFiles, askForReason, reasonSheet } = useReUpload(data);

  // The unfinished upload itself is passed to onSend, so the parent can go on following it.
  const [upload, isUploading] = useSubmit(() => onSend(sendTickets(pendingFiles, airlines)));

  // Matches by id rather than name, so another file with the same name stays.
  const deletePendingFile = (id: string) =>
    setPendingFiles((files) => files.filter((file) => file.id !== id));
  // Covers two cases: tickets that are already stored, and an upload that is still running.
  const isLocked = storedFiles.length > 0 || isUploading;
  const hasFiles = pendingFiles.length > 0;
  // Stricter than hasFiles. With one file and only the onward airline chosen, the button stays
  // hidden, yet going back still counts the file as something to lose.
  const canSend = Boolean(airlines.onwardAirlines && airlines.returnAirlines) && hasFiles;

  return (
    <DocumentForm
      title={title}
      buttonText="Upload"
      hasFiles={hasFiles}
      canSend={canSend}
      isSending={isUploading}
      onSend={upload}
    >
      <Title text="Airlines" />
      <AirlineFields chosen={airlines} onChange={setAirlines} disabled={isLocked} />

      <Title text="Upload Files" />
      {storedFiles.map(({ uploadId, name, url = '' }, index) => (
        <TicketFileRow
          key={uploadId ?? index}
          fileName={name}
          onOpen={() => void openFileByKey(url, navigation, setIsFetching)}
        />
      ))}
      {pendingFiles.map((file) => (
        <TicketFileRow
          key={file.id}
          fileName={file.name}
          onOpen={() => openPendingFile(file)}
          onDelete={isLocked ? undefined : () => deletePendingFile(file.id)}
        />
      ))}
      <UploadSourceOptions setPendingFiles={setPendingFiles} disabled={isLocked} />
      {storedFiles.length > 0 && (
        <TextLink variant="semiBold" alignSelf="flex-start" color="primary003" onPress={askForReason}>
          Re-upload tickets
        </TextLink>
      )}

      <Title text="Disclaimers" />
      {DISCLAIMERS.map((disclaimer) => (
        <Row key={disclaimer} gap={8}>
          <Text color="textSecondary">•</Text>
          <Text flex={1} color="textSecondary">
            {disclaimer}
          </Text>
        </Row>
      ))}
      <FullScreenLoader isVisible={isFetching} />
      <ReUploadReasonSheet {...reasonSheet} reasons={RE_UPLOAD_REASONS} />
    </DocumentForm>
  );
}

function Title({ text }: { text: string }) {
  return (
    <Text role="heading" variant="subheading" marginTop={8} color="textPrimary">
      {text}
    </Text>
  );
}

/**
 * For files that are still on the phone, while stored ones are opened by their key. A failure is
 * caught here because the row doesn't wait for the result: it is logged and shown as a toast.
 */
function openPendingFile(file: PendingUploadFile) {
  openLocalFile(file).catch((error: unknown) => {
    logError(error);
    toastBottom('Unable to open file');
  });
}
