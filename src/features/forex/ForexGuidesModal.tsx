import { ScrollView } from 'react-native';

import { TitledModal } from '#/features/shared/tools/TitledModal';
import type { ForexGuide } from '#/stores/records/Forex';
import { Loaded, type LoadedProps } from '#/ui/screen/Loaded';

import { ForexGuideSection } from './ForexGuideSection';

export interface ForexGuidesModalProps {
  guide: LoadedProps<ForexGuide>['load'];
  isVisible: boolean;
  onClose: () => void;
}

export function ForexGuidesModal({ guide, ...modal }: ForexGuidesModalProps) {
  return (
    <TitledModal {...modal} title="Forex Info">
      <Loaded load={guide} isEmpty={(sections) => Object.keys(sections).length === 0}>
        {(sections) => (
          <ScrollView contentContainerStyle={{ paddingHorizontal: 24 }}>
            {Object.entries(sections).map(([title, points]) => (
              <ForexGuideSection key={title} title={title} data={points} />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </TitledModal>
  );
}
