/*
 * Shows bottom sheets that start closed and open with a button. OpenedByButton owns the open state
 * and passes the sheet's other props through, so each sample states only what differs: height,
 * content or ways of closing.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { Samples } from '#/catalogue/stories';
import { BottomSheet, type BottomSheetProps } from '#/ui/kit/BottomSheet';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

/**
 * visible and onClose come after the spread, so props from a sample can't override the state kept
 * here. Without children the sheet gets a default text, whose Proceed button closes it through the
 * same state.
 */
function OpenedByButton({ children, ...props }: Partial<BottomSheetProps>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button text="Open" margin={16} onPress={() => setIsOpen(true)} />
      <BottomSheet {...props} visible={isOpen} onClose={() => setIsOpen(false)}>
        {children ?? (
          <Column gap={16} padding={16}>
            <Text variant="semiBold" fontSize={18}>
              Change in landing date
            </Text>
            <Text>We’ll have to check the resort and other prices again for the new dates.</Text>
            <Button text="Proceed" onPress={() => setIsOpen(false)} />
          </Column>
        )}
      </BottomSheet>
    </>
  );
}

/**
 * The names are unique, so they also serve as keys. Forty rows with 16 of padding above and below
 * need at least 1280, well over the sheet's height of 500, so the list has to scroll.
 */
const islands = Array.from({ length: 40 }, (_, index) => `Island ${index + 1}`);

/**
 * The last sample turns off dragging, clicking away and the back press. It relies on the default
 * content, as Proceed is then what closes the sheet.
 */
export const bottomSheetSamples: Samples = {
  Plain: () => <OpenedByButton />,
  'With a long list': () => (
    <OpenedByButton height={500}>
      <ScrollView>
        {islands.map((name) => (
          <Text key={name} padding={16}>
            {name}
          </Text>
        ))}
      </ScrollView>
    </OpenedByButton>
  ),
  'With a field': () => (
    <OpenedByButton height={250} animationType="slide" dragFromTopOnly backgroundColor="neutral009">
      <TextInput placeholder="Promo code" margin={16} height={44} />
    </OpenedByButton>
  ),
  'Closed by its button only': () => (
    <OpenedByButton closeOnDragDown={false} closeOnClickAway={false} closeOnBackPress={false} />
  ),
};
