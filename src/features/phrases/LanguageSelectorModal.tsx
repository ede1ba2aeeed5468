import { OptionListModal } from '#/features/shared/tools/OptionListModal';
import type { PhraseLanguage } from '#/stores/records/Phrases';

import { recordPhraseClick } from './recordPhraseClick';

interface LanguageSelectorModalProps {
  languages: readonly PhraseLanguage[];
  isVisible: boolean;
  selectLanguage: (language: PhraseLanguage) => void;
  cancel: () => void;
}

export function LanguageSelectorModal({
  languages,
  isVisible,
  selectLanguage,
  cancel,
}: LanguageSelectorModalProps) {
  return (
    <OptionListModal
      title="Select Language"
      isVisible={isVisible}
      // Until the languages have loaded, the store lists a blank one.
      options={languages.filter(({ language }) => language)}
      textOf={({ languageName, languageCode }) => `${languageName ?? ''} (${languageCode})`}
      onSelect={(language) => {
        recordPhraseClick('selectLanguage');
        selectLanguage(language);
      }}
      onClose={cancel}
    />
  );
}
