/*
 * Lists the options of a line item in a bottom sheet, each with an icon and a label whose first
 * word stands out. A press does not run the option at once: `useChoiceSheet` keeps it, hides the
 * sheet, and runs it after `onClose` has been called.
 */
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

import { useChoiceSheet } from './useChoiceSheet';

export interface LineItemOption {
  /**
   * The label is also the React key of its row, so no two options of one sheet may share it.
   */
  icon: IconSource;
  /** A verb and what it is about, such as "Delete activity". */
  label: string;
  onPress: () => void;
}

interface LineItemOptionsSheetProps {
  options: readonly LineItemOption[];
  onClose: () => void;
}

export function LineItemOptionsSheet({ options, onClose }: LineItemOptionsSheetProps) {
  const [sheet, closeWith] = useChoiceSheet(onClose);
  return (
    <BottomSheet {...sheet} aria-label="Options" height={200} closeDuration={50}>
      {options.map((option, index) => {
        // Only the first space matters for the styling: "Delete activity" becomes a strong
        // "Delete" followed by " activity".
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
            onPress={() => closeWith(option.onPress)}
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
