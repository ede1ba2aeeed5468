/*
 * Turns plain lists of things to pack into a catalogue with numbered entries, and derives from it
 * a set of marks in which nothing is packed yet. Both share the same categories and keys.
 */
import type { PackedMarks, PackingCatalogue } from '#/stores/records/Packing';

const items: Readonly<Record<string, readonly string[]>> = {
  Papers: ['Passport', 'Visa', 'Vouchers', 'Insurance', 'Driving licence', 'Copies of everything'],
  Clothes: [
    'Comfortable shoes',
    'Light jacket',
    'Socks for every day',
    'Something for the evening',
    'Swimwear',
  ],
  Health: ['Own medicine', 'Plasters', 'Sun cream', 'Something against mosquitoes'],
  Electronics: ['Phone charger', 'Plug adapter', 'Power bank', 'Headphones'],
  'Hand luggage': ['Water bottle', 'Neck pillow', 'Pen for the forms', 'A good book'],
};

/** Keys run on from 1 over all categories. */
export const packingCatalogue: PackingCatalogue = (() => {
  // Papers get 1 to 6, so Clothes start at 7. An item added in the middle moves the keys of all
  // later ones, and marks stored under the old keys would then point to other items.
  let key = 0;
  return Object.fromEntries(
    Object.entries(items).map(([category, names]) => [
      category,
      Object.fromEntries(names.map((name) => [(key += 1), { name }])),
    ]),
  );
})();

/**
 * Builds new objects on each call, so one trip's marks can change without touching another's.
 */
export const nothingPacked = (): PackedMarks =>
  Object.fromEntries(
    Object.entries(packingCatalogue).map(([category, entries]) => [
      category,
      Object.fromEntries(Object.keys(entries).map((key) => [key, 0 as const])),
    ]),
  );
