/*
 * Builds the words shown for a resort's transfers from two tables keyed by transfer kind: short
 * names, joined into one label, and sentence templates, filled with the resort's name and the
 * minutes. Both tables must cover each kind to compile, while the lookups still fall back to an
 * empty string when a value outside them arrives at run time.
 */
import type { ResortTransferKind } from '#/stores/records/Hotel';

const TRANSFER_NAME: Record<ResortTransferKind, string> = {
  SPEEDBOAT: 'Speedboat',
  SEAPLANE: 'Sea plane',
  INTERNAL_FLIGHT: 'Internal flight',
};

/**
 * The minutes go into the sentence unformatted, so a ready text such as "30-40" works as well as a
 * number.
 */
const TRANSFER_TEXT: Record<ResortTransferKind, (resort: string, minutes: number | string) => string> = {
  SPEEDBOAT: (resort, minutes) =>
    `Take the speedboat to reach ${resort} in style within ${minutes} mins. Experience the thrill as you ridge through the sparkling Maldivian waves.`,
  SEAPLANE: (resort, minutes) =>
    `A seaplane to land you at ${resort} within ${minutes} mins as you fly over the waters. Enjoy the views and make every second count by taking in the captivating views offered from the top.`,
  INTERNAL_FLIGHT: (resort, minutes) =>
    `${resort} is very far from MLE airport. Once you land, you will take a domestic flight to your resort's speedboat  dock.From there, you'll take a speedboat as you ripple through the water and reach your resort finally in ${minutes} mins.`,
};

/** A text such as "Speedboat + Sea plane". */
export const getTransferText = (kinds: readonly ResortTransferKind[] = []) =>
  kinds.map((kind) => TRANSFER_NAME[kind] ?? '').join(' + ');

/** Empty for a kind that the app doesn't know. */
export const getTransferDesc = (kind?: ResortTransferKind, resortName = '', minutes: number | string = '') =>
  (kind && TRANSFER_TEXT[kind]?.(resortName, minutes)) ?? '';
