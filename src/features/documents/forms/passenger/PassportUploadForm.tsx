/*
 * Collects the two passport pages, each with its own file list, and sends them as one submission.
 * A single table of pages drives both the tiles and the upload, so a page's subtype, caption and
 * files stay together. Stored files are matched to their tile by subtype, and replacing one goes
 * through the reason sheet.
 */
import { useState } from 'react';

import { DocumentForm } from '#/features/documents/forms/DocumentForm';
import type { DocumentFormProps } from '#/features/documents/forms/DocumentFormProps';
import { OTHER_REASONS, ReUploadReasonSheet } from '#/features/documents/forms/ReUploadReasonSheet';
import { useReUpload } from '#/features/documents/forms/useReUpload';
import type { PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';
import { useSubmit } from '#/foundation/api/useSubmit';

import { DocumentUploadTile } from './DocumentUploadTile';
import { PassengerCard } from './PassengerCard';
import { sendPassengerDocuments } from './sendPassengerDocuments';

/**
 * Shown in this order. The shared constant must be used as it is, since the sheet compares against
 * it to open the text box.
 */
const RE_UPLOAD_REASONS = ['Renewed Passport', OTHER_REASONS, 'Passport Damaged'];

/** The front and the back page of a passenger's passport. Of each, the file that was chosen last is sent. */
export function PassportUploadForm({ title, data, onSend }: DocumentFormProps) {
  const [frontFiles, setFrontFiles] = useState<PendingUploadFile[]>([]);
  const [backFiles, setBackFiles] = useState<PendingUploadFile[]>([]);
  const { storedFiles, askForReason, reasonSheet } = useReUpload(data);

  // The const assertion keeps FRONT and BACK as literal types, which the upload's subType is
  // checked against.
  const pages = [
    { subType: 'FRONT', fileText: 'Passport front', files: frontFiles, setUploadFile: setFrontFiles },
    { subType: 'BACK', fileText: 'Passport back', files: backFiles, setUploadFile: setBackFiles },
  ] as const;

  const [upload, isUploading] = useSubmit(() => {
    // Taking the last element as a list leaves an unfilled page with an empty list, which the
    // sender skips, so one page can be sent alone.
    const sides = pages.map(({ subType, files }) => ({ subType, files: files.slice(-1) }));
    return onSend(sendPassengerDocuments({ type: 'PASSPORT', passengerId: data.passengerId, sides }));
  });

  return (
    <DocumentForm
      title={title}
      buttonText="Upload"
      hasFiles={pages.some(({ files }) => files.length > 0)}
      isSending={isUploading}
      onSend={upload}
    >
      <PassengerCard item={data} label="Passport Number" number={data.passportNumber} />
      {pages.map(({ subType, ...page }) => (
        <DocumentUploadTile
          key={subType}
          {...page}
          fileName={storedFiles.find((file) => file.subType === subType)?.name}
          onReUpload={askForReason}
          disabled={isUploading}
        />
      ))}
      <ReUploadReasonSheet {...reasonSheet} reasons={RE_UPLOAD_REASONS} />
    </DocumentForm>
  );
}
