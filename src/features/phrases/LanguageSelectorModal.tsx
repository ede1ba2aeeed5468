import { OptionListModal } from '#/features/shared/tools/OptionListModal';
import type { PhraseLanguage } from '#/stores/records/Phrases';
import type { LoadProgress } from '#/ui/screen/NotLoaded';

import { recordPhraseClick } from './recordPhraseClick';

interface LanguageSelectorModalProps {
  languages: readonly PhraseLanguage[];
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
  return (
    <OptionListModal
      title="Select Language"
      isVisible={isVisible}
      // Until the languages have loaded, the store lists a blank one.
      options={languages.filter(({ language }) => language)}
      load={load}
      textOf={({ languageName, languageCode }) => `${languageName ?? ''} (${languageCode})`}
      onSelect={(language) => {
        recordPhraseClick('selectLanguage');
        selectLanguage(language);
      }}
      onClose={cancel}
    />
  );
}
