import { useState } from 'react';

import { DocumentForm } from '#/features/documents/forms/DocumentForm';
import type { DocumentFormProps } from '#/features/documents/forms/DocumentFormProps';
import { ReUploadReasonSheet } from '#/features/documents/forms/ReUploadReasonSheet';
import { useReUpload } from '#/features/documents/forms/useReUpload';
import type { PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';
import { useSubmit } from '#/foundation/api/useSubmit';

import { DocumentUploadTile } from './DocumentUploadTile';
import { PassengerCard } from './PassengerCard';
import { sendPassengerDocuments } from './sendPassengerDocuments';

/** The front of a passenger's PAN card. All photos that were taken of it go into one upload. */
export function PanCardUploadForm({ title, data, onSend }: DocumentFormProps) {
  const [files, setFiles] = useState<PendingUploadFile[]>([]);
  const { storedFiles, askForReason, reasonSheet } = useReUpload(data);
  const storedNames = storedFiles.length > 0 ? storedFiles.map(({ name }) => name) : [undefined];

  const [save, isSaving] = useSubmit(() => {
    // The back end returns a single key for all photos, that of the first, so the latest photo goes first.
    const sides = [{ subType: 'FRONT', files: [...files].reverse() }] as const;
    return onSend(sendPassengerDocuments({ type: 'PANCARD', passengerId: data.passengerId, sides }));
  });

  return (
    <DocumentForm
      title={title}
      buttonText="Save"
      hasFiles={files.length > 0}
      isSending={isSaving}
      onSend={save}
    >
      <PassengerCard item={data} label="PAN ID" number={data.pancardNumber} />
      {storedNames.map((fileName, index) => (
        <DocumentUploadTile
          key={index}
          fileText="Pancard front"
          files={files}
          setUploadFile={setFiles}
          fileName={fileName}
          onReUpload={askForReason}
          disabled={isSaving}
        />
      ))}
      <ReUploadReasonSheet {...reasonSheet} />
    </DocumentForm>
  );
}
