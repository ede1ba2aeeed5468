import { useState, type ReactNode } from 'react';

import { DocumentCaptureModal } from '#/features/shared/capture/DocumentCaptureModal';
import { toPendingFile, type PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';
import { FIELD_HEIGHT } from '#/features/shared/passengers/fields/fieldLook';
import { PassengerFields } from '#/features/shared/passengers/fields/PassengerFields';
import { PassengerForm } from '#/features/shared/passengers/PassengerForm';
import type { PassengerFormProps } from '#/features/shared/passengers/PassengerFormProps';
import { EMPTY_PASSENGER } from '#/features/shared/passengers/PassengerRecord';
import { readPassport } from '#/features/shared/passengers/requests';
import { hasErrors } from '#/features/shared/passengers/validators';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_OCR_FLOW_CLICK, EVENT_OCR_FLOW_SUUCESS } from '#/foundation/constants/analyticsEvents';
import { showAlert } from '#/foundation/utils/showAlert';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_SHIMMER_LOADER } from '#/ui/tokens/animations';
import { theme } from '#/ui/tokens/colors';
import { AutoFill, Document, DocumentFailure, DocumentSuccess } from '#/ui/tokens/vectorIcons';

import { nameDocument, TOO_LARGE_TEXT } from './documents';
import { fieldsOfPassport } from './fieldsOfPassport';
import { PassengerDocumentList } from './PassengerDocumentList';

interface PassportAutofillSectionProps extends PassengerFormProps {
  itineraryId: string;
  /** Somebody's details are typed, so nobody is offered to have a passport read any more. */
  isManual: boolean;
  onEnterManually: () => void;
}

const FILE_TEXT = 'Passport front';
const FIELD_ROWS = 6;

/** Has the back end read the passport's front page, and shows the form with what it found. */
export function PassportAutofillSection({
  itineraryId,
  isManual,
  onEnterManually,
  ...form
}: PassportAutofillSectionProps) {
  const { place, passenger, errors, onChange } = form;
  const [isCapturing, setIsCapturing] = useState(false);
  const [isTooLarge, setIsTooLarge] = useState(false);
  const [scan, setScan] = useState<PendingUploadFile>();

  const { isLoading: isReading } = useLoad(
    async () =>
      scan && readPassport(itineraryId, { ...scan, name: nameDocument(FILE_TEXT, scan.name, place) }),
    [scan?.id],
    {
      enabled: scan !== undefined,
      onSuccess(reading = {}) {
        onChange(fieldsOfPassport(reading));
        recordEvent(EVENT_OCR_FLOW_SUUCESS.name);
      },
      onError: () => showAlert('', 'Something went wrong, please try later'),
    },
  );

  function read(files: PendingUploadFile[]) {
    onChange({ passportFrontFile: files });
    setScan(files.at(-1));
  }

  function openCamera() {
    recordEvent(EVENT_OCR_FLOW_CLICK.name);
    setIsCapturing(true);
  }

  if (isManual && !isReading) return <PassengerForm {...form} />;
  return (
    <Column gap={12}>
      {isTooLarge ? (
        <Status icon={<DocumentFailure />} title={`Document upload failed. ${TOO_LARGE_TEXT}`} />
      ) : (
        isReading && (
          <Status
            icon={<DocumentSuccess />}
            title={`Uploading ${FILE_TEXT}...`}
            hint="image_Passportfront.jpeg, 350 KB"
          />
        )
      )}
      {isReading ? (
        Array.from({ length: FIELD_ROWS }, (_, row) => (
          <Box key={row} height={FIELD_HEIGHT} borderRadius={8} overflow="hidden">
            <Animation source={CONSTANT_SHIMMER_LOADER} resizeMode="cover" autoPlay />
          </Box>
        ))
      ) : passenger !== EMPTY_PASSENGER[passenger.type] ? (
        <>
          <PassengerFields {...form} />
          <PassengerDocumentList {...form} />
        </>
      ) : (
        <>
          <Choice
            icon={<AutoFill fill={theme.colors.primary003} />}
            title={`Upload ${FILE_TEXT}`}
            hint="Autofill your details"
            hasError={hasErrors(errors)}
            onPress={openCamera}
          />
          <Text variant="smallStrong" textAlign="center" color="textMuted">
            OR
          </Text>
          <Choice
            icon={<Document width={24} height={24} />}
            title="Enter details manually"
            hint="Click here to type"
            hasError={hasErrors(errors)}
            onPress={onEnterManually}
          />
        </>
      )}
      <DocumentCaptureModal
        visible={isCapturing}
        fileText={FILE_TEXT}
        {...place}
        setUploadErr={setIsTooLarge}
        setUploadFiles={(update) => read(update(passenger.passportFrontFile))}
        onCapture={(uri, type) =>
          read([
            ...passenger.passportFrontFile,
            toPendingFile({ uri, type, name: nameDocument(FILE_TEXT, uri) }),
          ])
        }
        onClose={() => setIsCapturing(false)}
      />
    </Column>
  );
}

interface Note {
  icon: ReactNode;
  title: string;
  hint?: string;
}

function Status(note: Note) {
  return (
    <Row role="status" {...tile} backgroundColor="surfaceMuted">
      <NoteContent {...note} />
    </Row>
  );
}

function Choice({ hasError, onPress, ...note }: Note & { hasError: boolean; onPress: () => void }) {
  return (
    <Pressable {...tile} borderWidth={1} borderColor={hasError ? 'danger' : 'outline'} onPress={onPress}>
      <NoteContent {...note} />
      <Icon name="ChevronRight" width={12} />
    </Pressable>
  );
}

function NoteContent({ icon, title, hint }: Note) {
  return (
    <>
      {icon}
      <Column flex={1}>
        <Text variant="bodyStrong" color="textPrimary">
          {title}
        </Text>
        {hint ? (
          <Text variant="small" color="textMuted">
            {hint}
          </Text>
        ) : null}
      </Column>
    </>
  );
}

const tile = { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 8 } as const;
