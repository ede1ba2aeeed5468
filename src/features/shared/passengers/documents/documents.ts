import { splitFileName } from '#/features/shared/capture/splitFileName';
import type { PassengerPlace } from '#/features/shared/passengers/PassengerFormProps';

export const PASSENGER_DOCUMENTS = [
  { field: 'passportFrontFile', fileText: 'Passport front', type: 'PASSPORT', subType: 'FRONT' },
  { field: 'passportBackFile', fileText: 'Passport back', type: 'PASSPORT', subType: 'BACK' },
  { field: 'pancardFrontFile', fileText: 'PAN card front', type: 'PANCARD', subType: 'FRONT' },
] as const;

export const TOO_LARGE_TEXT = 'File to be less than 10 MB';

/**
 * A name such as "image_Passportfront_P1_R2.jpg", with the extension of `original`. Without a place the
 * numbers are left out.
 */
export function nameDocument(fileText: string, original: string, place?: PassengerPlace): string {
  const owner = place ? `_P${place.passengerIndex + 1}_R${place.roomIndex + 1}` : '';
  return `image_${fileText.replace(/\s/g, '')}${owner}.${splitFileName(original).extension}`;
}
