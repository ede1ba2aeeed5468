import { readRecords } from '#/foundation/utils/readRecords';
import type { RoomInclusions } from '#/ui/kit/propertyDetailsCard/RoomOffer';

import type { RoomOption } from './RoomOptions';

/** The three facts under a room's name. */
export function getRoomFacts({ roomSize, bedTypes }: RoomOption, sleeps?: number) {
  return {
    area: roomSize ? `${roomSize}sq. ft` : '',
    bed: bedTypes?.[0],
    people: sleeps ? `Sleeps ${sleeps}` : '',
  };
}

export function getMealType(mealCode?: string): string {
  if (!mealCode) return '';
  if (mealCode === 'AI') return 'All Inclusive';
  return mealCode === 'FB' ? 'Full Board' : 'Half Board';
}

/**
 * Sorts the inclusions by the kinds that their titles name. A title may name several kinds, and the last
 * inclusion of a kind counts.
 */
export function getRoomInclusions({
  refundable,
  breakfastText,
  extraInclusions,
}: RoomOption): RoomInclusions {
  const ofKind = (kind: string) => {
    const entry = readRecords(extraInclusions).findLast(({ title }) => title?.toLowerCase().includes(kind));
    return entry ? { title: entry.title, data: entry.text } : null;
  };
  const special = ofKind('special');
  return {
    defaultInclusions: { refundable, meals: breakfastText },
    specialInclusions: special?.data ?? null,
    specialInclusionsTitle: special?.title ?? null,
    honeymoonInclusion: ofKind('honeymoon'),
    standardInclusion: ofKind('standard'),
  };
}
