/*
 * Asks in a bottom sheet whether this is the user's first holiday. The sheet keeps no answer: the
 * parent opens it through the ref and receives the answer through one of two callbacks.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { InteractableActionSheet, type ActionSheetHandle } from '#/ui/common/modals/InteractableActionSheet';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_themeDarkBlue } from '#/ui/tokens/colors';

interface FirstHolidaySheetProps {
  /**
   * Handed on to the sheet as interactableRef; the parent needs it to call snapTo, as there is no
   * "visible" prop.
   */
  actionSheetRef: Ref<ActionSheetHandle>;
  positiveAction: () => void;
  negativeAction: () => void;
}

export function FirstHolidaySheet({
  actionSheetRef,
  positiveAction,
  negativeAction,
}: FirstHolidaySheetProps) {
  // The panel position follows the window, so it changes with rotation: a height of 800 gives 400.
  const { height } = useWindowSize();
  return (
    <InteractableActionSheet
      aria-label="First holiday"
      interactableRef={actionSheetRef}
      panelViewablePosition={height / 2}
    >
      <Column gap={32} padding={56}>
        <SectionTitle
          smallTitle="Let’s get started!"
          title="Is this your first holiday?"
          titleNumberOfLines={2}
        />
        <Row justifyContent="space-between" gap={8}>
          <PrimaryButton
            text="No"
            clickAction={negativeAction}
            buttonStyle={[styles.button, { backgroundColor: CONSTANT_themeDarkBlue }]}
          />
          <PrimaryButton text="Yes :)" clickAction={positiveAction} buttonStyle={styles.button} />
        </Row>
      </Column>
    </InteractableActionSheet>
  );
}

/**
 * Buttons share the row up to 116 each. A row 208 wide gives (208 - 8) / 2 = 100 each; one 288
 * wide would give 140, so both stop at 116 and the rest goes between them.
 */
const styles = StyleSheet.create({ button: { flex: 1, maxWidth: 116 } });
