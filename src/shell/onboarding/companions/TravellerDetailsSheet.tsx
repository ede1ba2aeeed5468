import type { Ref } from 'react';
import { ScrollView } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { CheckBoxItem } from '#/ui/common/lists/CheckBoxItem';
import { InteractableActionSheet, type ActionSheetHandle } from '#/ui/common/modals/InteractableActionSheet';
import { Column } from '#/ui/primitives/Column';

interface Traveller {
  id: string;
  text: string;
  isSelected: boolean;
}

interface TravellerDetailsSheetProps {
  actionSheetRef?: Ref<ActionSheetHandle>;
  checkboxData?: readonly Traveller[];
  onChange?: (id: string) => void;
  onNext?: () => void;
}

export function TravellerDetailsSheet({
  actionSheetRef,
  checkboxData = [],
  onChange,
  onNext,
}: TravellerDetailsSheetProps) {
  const { height } = useWindowSize();
  return (
    <InteractableActionSheet
      aria-label="Traveller details"
      interactableRef={actionSheetRef}
      panelViewablePosition={height * 0.1}
    >
      <Column gap={24} paddingHorizontal={32} paddingVertical={56}>
        <SectionTitle
          smallTitle="TRAVELLER(S) DETAILS"
          title="Can you tell us a bit more about your squad?"
          titleNumberOfLines={2}
        />
        <ScrollView style={{ height: height * 0.35, flexGrow: 0 }}>
          {checkboxData.map(({ id, text, isSelected }) => (
            <CheckBoxItem key={id} text={text} isChecked={isSelected} action={() => onChange?.(id)} />
          ))}
        </ScrollView>
        {checkboxData.some(({ isSelected }) => isSelected) && (
          <PrimaryButton text="Done" clickAction={onNext} />
        )}
      </Column>
    </InteractableActionSheet>
  );
}
