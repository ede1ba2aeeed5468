/*
 * Loads the trip's languages and the phrases together, and the pinned phrases apart from them. A
 * tap in a list or a choice in the footer's bar goes through `translate` to the phrases store, and
 * TranslationCard reads the outcome from that same store, so no translation is handed down as a
 * prop. The speech state is held here because two children need it: the loading line while a voice
 * loads, the card while it speaks. The language modal gets the same `load` as the lists.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { DismissKeyboardView } from '#/ui/common/forms/DismissKeyboardView';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { PagedTabs } from '#/ui/common/tabs/PagedTabs';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { CustomPhraseBar } from './CustomPhraseBar';
import { LanguageSelectorModal } from './LanguageSelectorModal';
import { PhraseList } from './PhraseList';
import { TranslationCard } from './TranslationCard';
import { useSpeech } from './useSpeech';

/** Everyday phrases, translated into the languages of the selected trip and spoken aloud. */
export const PhraseBookScreen = withParentScreenBack(
  observer(function PhraseBookScreen({ navigation }: ScreenProps<'PhraseBook'>) {
    const { phrasesStore: store, itineraries } = rootStore;
    const { selectedItineraryId } = itineraries;
    const { selectedLanguage } = store;
    const [isChoosingLanguage, setIsChoosingLanguage] = useState(false);
    const speech = useSpeech();

    // The two requests count as one load: if either rejects, the whole load does. Another selected
    // trip runs both again, since the languages are asked for by itinerary id.
    const load = useLoad(
      () => Promise.all([store.getLanguages(selectedItineraryId), store.getAllPhrases()]),
      [selectedItineraryId],
    );
    // `void` drops the promise, because React would take a value returned from an effect for its
    // cleanup function.
    useEffect(() => void store.getPinnedPhrases(), [store]);

    // The language is the one of the current render. The observer renders again when another is
    // selected, so the lists and the bar then get a `translate` with the new language.
    const translate = (phrase: string) => void store.selectPhrase(phrase, selectedLanguage.language);
    // The key is separate from the title so that a category named `pinned` gets the key `category
    // pinned` and can't collide with the page of pinned phrases.
    const toPage = (key: string, title: string, phrases: readonly string[]) => ({
      key,
      title,
      content: <PhraseList phrases={phrases} selectPhrase={translate} />,
    });

    return (
      <Screen
        avoidKeyboard
        header={renderStackHeader({ headerText: 'Common Phrases', leftAction: () => navigation.goBack() })}
        footer={
          <CustomPhraseBar
            selectedLanguage={selectedLanguage}
            selectPhrase={translate}
            openLanguageSelector={() => setIsChoosingLanguage(true)}
          />
        }
      >
        <LoadingLine isVisible={store.isLoading || speech.state === 'loading'} />
        <DismissKeyboardView>
          <TranslationCard
            isSpeaking={speech.state === 'speaking'}
            onSpeak={() => speech.toggle(store.translatedPhrase, selectedLanguage)}
          />
        </DismissKeyboardView>
        <Loaded
          load={{ ...load, data: Object.entries(store.phrases), hasFailed: store.phraseBookError }}
          loading={null}
          empty={null}
        >
          {(categories) => (
            <PagedTabs
              initialPage={1}
              pages={[
                toPage('pinned', 'pinned', store.pinnedPhrases),
                ...categories.map(([name, phrases]) => toPage(`category ${name}`, name, phrases)),
              ]}
            />
          )}
        </Loaded>
        <LanguageSelectorModal
          languages={store.languages}
          load={load}
          isVisible={isChoosingLanguage}
          selectLanguage={store.selectLanguage}
          cancel={() => setIsChoosingLanguage(false)}
        />
      </Screen>
    );
  }),
);
