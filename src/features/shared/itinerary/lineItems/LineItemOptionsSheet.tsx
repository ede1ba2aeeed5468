/*
 * Shows a bottom sheet of options and holds back the chosen action until the sheet reports that it
 * has closed. A press goes through `choose`, which stores the option and hides the sheet; the
 * sheet's `onClose` then leads to `finish`, which tells the parent and runs the option.
 */
import { useRef, useState } from 'react';

import { BottomSheet } from '#/ui/kit/BottomSheet';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

export interface LineItemOption {
  icon: IconSource;
  /** What to do, and with what: "Delete activity". */
  label: string;
  onPress: () => void;
}

interface LineItemOptionsSheetProps {
  /**
   * The labels serve as React keys, so they must differ within one list.
   */
  options: readonly LineItemOption[];
  onClose: () => void;
}

/** Opens when it is mounted. The chosen option runs once the sheet is gone, since it may open a modal of its own. */
export function LineItemOptionsSheet({ options, onClose }: LineItemOptionsSheetProps) {
  const [isOpen, setIsOpen] = useState(true);
  // Stays undefined when the sheet is closed without a choice, and `finish` then only calls
  // `onClose`.
  const chosen = useRef<LineItemOption>(undefined);

  function choose(option: LineItemOption) {
    chosen.current = option;
    setIsOpen(false);
  }

  function finish() {
    onClose();
    chosen.current?.onPress();
  }

  return (
    <BottomSheet visible={isOpen} height={200} closeDuration={50} onClose={finish}>
      {options.map((option, index) => {
        // The first word is set in bold: "Delete activity" splits into "Delete" and "activity".
        const [verb, ...rest] = option.label.split(' ');
        return (
          <Pressable
            key={option.label}
            flexDirection="row"
            alignItems="center"
            gap={14}
            marginHorizontal={24}
            paddingVertical={20}
            borderTopWidth={index > 0 ? 1 : 0}
            borderColor="divider"
            onPress={() => choose(option)}
          >
            {drawIcon(option.icon, { width: 20, fill: 'primary003' })}
            <Text variant="body" color="textPrimary">
              <Text variant="bodyStrong" color="primary003">
                {verb}
              </Text>
              {` ${rest.join(' ')}`}
            </Text>
          </Pressable>
        );
      })}
    </BottomSheet>
  );
}
