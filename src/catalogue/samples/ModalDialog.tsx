/*
 * Shows a modal dialog that a button opens. Whether it is visible is state of the sample and not
 * of the dialog: the button sets it, and both the dialog's onClose and the Close button inside it
 * clear it.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { Button } from '#/ui/primitives/Button';
import { ModalDialog } from '#/ui/primitives/ModalDialog';
import { Text } from '#/ui/primitives/Text';

function OpenedByButton() {
  // Starts closed, so that the dialog does not cover the catalogue before the button is pressed.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button text="More amenities" margin={16} onPress={() => setIsOpen(true)} />
      <ModalDialog
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        aria-label="More amenities"
        padding={24}
        gap={16}
      >
        <Text variant="semiBold" fontSize={18}>
          More amenities
        </Text>
        <Text>Beach towels, snorkels and a boat at four every afternoon.</Text>
        <Button text="Close" onPress={() => setIsOpen(false)} />
      </ModalDialog>
    </>
  );
}

export const modalDialogSamples: Samples = { Opened: OpenedByButton };
