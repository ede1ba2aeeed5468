/*
 * Turns the phrase languages into options for the picker and hands the chosen one back. Whether
 * the picker is open is the parent's to decide, through `isVisible`.
 */
import type { PhraseLanguage } from '#/stores/records/Phrases';
import { OptionPickerModal } from '#/ui/common/modals/OptionPickerModal';
import type { LoadProgress } from '#/ui/screen/NotLoaded';

import { recordPhraseClick } from './recordPhraseClick';

interface LanguageSelectorModalProps {
  languages: readonly PhraseLanguage[];
  /**
   * Passed on to the picker, which can so offer another try when the languages did not load.
   */
  load: LoadProgress;
  isVisible: boolean;
  selectLanguage: (language: PhraseLanguage) => void;
  cancel: () => void;
}

export function LanguageSelectorModal({
  languages,
  load,
  isVisible,
  selectLanguage,
  cancel,
}: LanguageSelectorModalProps) {
  // Each option carries its full record beside its text, such as "Italian (it-IT)", so a choice
  // needs no lookup by name.
  const options = languages
    // Until the languages have loaded, the store lists a blank one.
    .filter(({ language }) => language)
    .map((language) => ({
      text: `${language.languageName ?? ''} (${language.languageCode})`,
      language,
    }));

  return (
    <OptionPickerModal
      title="Select Language"
      isDense
      isVisible={isVisible}
      options={options}
      load={load}
      closeModal={cancel}
      onSelectOption={({ language }) => {
        recordPhraseClick('selectLanguage');
        selectLanguage(language);
      }}
    />
  );
}
