import { ScrollView } from 'react-native';

import type { ForexGuide } from '#/stores/records/Forex';
import { ModalHeaderBar } from '#/ui/common/headers/ModalHeaderBar';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Loaded, type LoadedProps } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { ForexGuideSection } from './ForexGuideSection';

export interface ForexGuidesModalProps {
  guide: LoadedProps<ForexGuide>['load'];
  isVisible: boolean;
  onClose: () => void;
}

const TITLE = 'Forex Info';

export function ForexGuidesModal({ guide, isVisible, onClose }: ForexGuidesModalProps) {
  return (
    <FullScreenModal aria-label={TITLE} visible={isVisible} onClose={onClose}>
      <Screen>
        <ModalHeaderBar title={TITLE} leftButtonAction={onClose} />
        <Loaded load={guide} isEmpty={(sections) => Object.keys(sections).length === 0}>
          {(sections) => (
            <ScrollView contentContainerStyle={{ paddingHorizontal: 24 }}>
              {Object.entries(sections).map(([title, points]) => (
                <ForexGuideSection key={title} title={title} data={points} />
              ))}
            </ScrollView>
          )}
        </Loaded>
      </Screen>
    </FullScreenModal>
  );
}
