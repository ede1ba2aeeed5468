/*
 * Draws a pressable line with an optional icon, a text that takes the remaining width, and a
 * divider below. What isn't `text` or `icon` goes on to the `Touchable`, including `onPress`.
 */
import { Touchable, type TouchableProps } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import type { IconName } from '#/ui/primitives/iconNames';
import { Text } from '#/ui/primitives/Text';

interface OptionRowProps extends TouchableProps {
  text: string;
  icon?: IconName;
  onPress: () => void;
}

/** A row of a list from which one entry is picked. */
export function OptionRow({ text, icon, ...props }: OptionRowProps) {
  // The props are spread after the defaults, so a caller can replace the margins, padding or
  // border of a single row.
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={12}
      marginHorizontal={20}
      paddingVertical={16}
      borderBottomWidth={1}
      borderBottomColor="divider"
      {...props}
    >
      {icon && <Icon name={icon} fill="textMuted" />}
      <Text variant="body" flex={1} color="textPrimary">
        {text}
      </Text>
    </Touchable>
  );
}
