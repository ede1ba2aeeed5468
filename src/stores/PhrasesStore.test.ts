/*
 * Checks languages, translations and pins of the phrase store against sandboxed answers, with
 * "goa" as the selected trip. Sandbox and store are both reset before each test, so the counts of
 * requests start at zero. Several tests rest on those counts, as they prove that a translation was
 * remembered or that a change was not worth sending.
 */
import { waitFor } from '@testing-library/react-native';

import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { shownDialogs } from '#tests/device/dialog';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { rootStore } from './rootStore';

const { phrasesStore: store } = rootStore;
const success = (data: unknown) => ({ status: 'SUCCESS', data });

beforeAll(async () => {
  standInStores({ ...rootStore, itineraries: { selectedItineraryId: 'goa' } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  store.reset();
});

it('offers each language of the trip once, the first of them selected', async () => {
  expect(store.languages).toEqual([{ language: '', languageCode: '' }]);
  const [fr, it, de] = ['fr', 'it', 'de'].map((language) => ({ language, languageCode: language }));
  // Covers a missing default, a null among the codes and an object in place of a list. Read city
  // by city this gives fr, it, de, fr, it, and without repeats fr, it, de.
  const cities = [
    { defaultCode: fr, languageCodes: [it] },
    { defaultCode: null, languageCodes: [null, de, fr] },
    { defaultCode: it, languageCodes: {} },
  ];
  sandbox.nextAnswer('mobile/getLanguageOfCity', success(cities));
  await store.getLanguages('goa');

  expect(store.languages).toEqual([fr, it, de]);
  expect(store.selectedLanguage).toEqual(fr);
  store.selectLanguage(store.languages[2]!);
  expect(store.selectedLanguage).toEqual(de);
});

it('translates a phrase once into each language', async () => {
  sandbox.nextAnswer('mobile/translate', 'fail');
  await store.selectPhrase('Thank you', 'fr');
  expect(store).toMatchObject({
    translatingError: true,
    translatedPhrase: '',
  });

  sandbox.nextAnswer('mobile/translate', success('Merci'));
  await store.selectPhrase('Thank you', 'fr');
  // English is the language of the phrases themselves, so this shows the phrase and sends nothing.
  await store.selectPhrase('Thank you', 'en');
  expect(store.translatedPhrase).toBe('Thank you');
  await store.selectPhrase('Thank you', 'fr');
  expect(store).toMatchObject({ translatingError: false, translatedPhrase: 'Merci' });
  // One request failed and one brought "Merci". The last selection found that translation in the
  // store.
  expect(sandbox.requests).toHaveLength(2);
});

it('asks for the translation of a phrase that every object has a property for', async () => {
  // A plain lookup of "constructor" would find the inherited function and take it for a known
  // translation.
  sandbox.nextAnswer('mobile/translate', success('constructeur'));
  await store.selectPhrase('constructor', 'fr');
  expect(store.translatedPhrase).toBe('constructeur');
});

it('shows the phrase that was selected last, not the one that was translated last', async () => {
  const release = sandbox.holdAnswer('mobile/translate');
  // Left pending while its answer is held back, so that the next selection overtakes it.
  const first = store.selectPhrase('Good morning', 'fr');
  await store.selectPhrase('Thank you', 'en');
  release();
  await first;
  expect(store.translatedPhrase).toBe('Thank you');

  // The late translation was not shown but was kept, so selecting the phrase again needs no second
  // request.
  await store.selectPhrase('Good morning', 'fr');
  expect(sandbox.requests).toHaveLength(1);
});

// A reply that refuses and a call that fails lead to different messages, but both restore the
// list.
it.each([
  ['pin', { status: 'ERROR' }, 'Unable to Pin the phrase...'],
  ['pin', 'fail', 'Unable to pin.. Internal Server Error!'],
  ['unpin', { status: 'ERROR' }, 'Unable to unpin the phrase...'],
  ['unpin', 'fail', 'Unable to remove pin.. Internal Server Error!'],
] as const)('takes back a %s that the back end answers with %j', async (change, answer, message) => {
  store._pinnedPhrases = ['one', 'two', 'three'];
  sandbox.nextAnswer('mobile/pinnedPhrase', answer);
  const sent = change === 'pin' ? store.pinPhrase('four') : store.unPinPhrase('two');
  // Read before the reply: the open change already counts, so three pins show as four or two.
  expect(store.pinnedPhrases).toHaveLength(change === 'pin' ? 4 : 2);

  await sent;
  expect(store.pinnedPhrases).toEqual(['one', 'two', 'three']);
  await new Promise((resolve) => setTimeout(resolve, 320));
  expect(shownDialogs.at(-1)).toMatchObject({ title: 'Error', message });
});

it('shows a pin as the back end holds it when the answer to it was lost', async () => {
  sandbox.nextAnswer('mobile/pinnedPhrase', 'lost');
  await store.pinPhrase('four');
  // Pinning doesn't wait for the reload that follows a lost answer, so the list has to be polled.
  await waitFor(() => expect(store.pinnedPhrases).toContain('four'));
});

it('sends nothing for a phrase that is pinned already, or not at all', async () => {
  store._pinnedPhrases = ['one'];
  await store.pinPhrase('one');
  await store.unPinPhrase('two');
  expect(sandbox.requests).toEqual([]);
});
