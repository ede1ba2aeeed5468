import { AppState } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { joinTexts, writeItems, type StoredText } from '#/platform/storage/storage';

import { pick, recordOf, storedName } from './storeRecord';
import { keptFields } from './trips';

export type Values = Record<string, unknown>;

/** What the device keeps of a store, by field. */
export function valuesOf(store: object): Values {
  const { persisted } = recordOf(store);
  return pick({ ...pick(store, persisted), ...keptFields(store) }, persisted);
}

/** In milliseconds. Each further pause is twice as long. */
export const PAUSE_AFTER_FAILURE = 1000;

/** Half a frame, in milliseconds. */
const LONGEST_STANDSTILL = 8;

/** Whose last change the device doesn't have yet. */
const unsaved = new Set<object>();
let saving: Promise<void> = Promise.resolve();
let isWriteDue = false;
let nextTry: ReturnType<typeof setTimeout> | undefined;
let pause = PAUSE_AFTER_FAILURE;

/** Writes a store's set under all its items, together with those of the stores that change until its turn comes. */
export function save(store: object): void {
  unsaved.add(store);
  pause = PAUSE_AFTER_FAILURE;
  writeSoon();
}

/** Completes when all that has changed so far is on the device, or was refused and waits for the next try. */
export function whenSaved(): Promise<void> {
  return saving;
}

function writeSoon(): void {
  if (isWriteDue || unsaved.size === 0) return;
  isWriteDue = true;
  saving = saving.then(writeUnsaved).catch(logError);
}

// Timers stand still in the background, where the phone may end the app.
AppState.addEventListener('change', writeSoon);

async function writeUnsaved(): Promise<void> {
  const stores = [...unsaved];
  const { userStore } = storeRegistry;
  isWriteDue = false;
  unsaved.clear();
  clearTimeout(nextTry);
  await prepareTexts(stores);
  try {
    await writeSets(stores.filter((store) => store !== userStore));
    // The user goes last: as long as one is stored, the next start finishes a logout that was cut off here.
    await writeSets(stores.filter((store) => store === userStore));
  } catch (error) {
    logError(error);
    stores.forEach((store) => unsaved.add(store));
    nextTry = setTimeout(writeSoon, pause);
    pause *= 2;
  }
}

function writeSets(stores: object[]): Promise<void> {
  return writeItems(
    stores.flatMap((store) => {
      const text = toSetText(store);
      return recordOf(store).items.map((item): [string, StoredText] => [item, text]);
    }),
  );
}

/** Turns what is new into text piece by piece, since the screen stands still meanwhile. */
async function prepareTexts(stores: object[]): Promise<void> {
  let lastPause = performance.now();
  for (const piece of stores.flatMap((store) => Object.values(valuesOf(store))).flat()) {
    toJson(piece);
    if (performance.now() - lastPause < LONGEST_STANDSTILL) continue;
    await new Promise((resolve) => setTimeout(resolve));
    lastPause = performance.now();
  }
}

function toSetText(store: object): StoredText {
  const members = Object.entries(valuesOf(store)).filter(([, value]) => value !== undefined);
  const texts = members.map(([field, value]) => [`"${storedName(field)}":`, toJson(value)]);
  return joinTexts(['{', ...withCommas(texts), '}']);
}

const texts = new WeakMap<object, StoredText>();

/** Data are replaced, never changed in place, so a text is good for as long as the data live. */
function toJson(value: unknown): StoredText {
  if (value === null || typeof value !== 'object') return JSON.stringify(value) ?? 'null';
  let text = texts.get(value);
  if (text === undefined) {
    text = Array.isArray(value)
      ? joinTexts(['[', ...withCommas(Array.from(value, (entry) => [toJson(entry)])), ']'])
      : joinTexts([JSON.stringify(value)]);
    texts.set(value, text);
  }
  return text;
}

const withCommas = (members: StoredText[][]) => members.flatMap((member) => [',', ...member]).slice(1);
