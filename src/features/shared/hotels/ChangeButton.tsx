/*
 * Draws a bordered button that names what can be changed and, at its right edge, how many
 * alternatives there are. The caller supplies the icon, the text and what a press does.
 */
import type { ReactNode } from 'react';

import { countOf } from '#/foundation/utils/countOf';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

interface ChangeButtonProps {
  icon: ReactNode;
  text: string;
  /** The number of alternatives. Without any, there is no button. */
  count: number;
  onPress: () => void;
}

/** Leads from a room or a transfer to its alternatives. */
export function ChangeButton({ icon, text, count, onPress }: ChangeButtonProps) {
  // Leaving the button out here spares callers the check: they can pass a count of 0, and no empty
  // space or dead button remains.
  if (count < 1) return null;
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={8}
      height={48}
      paddingHorizontal={16}
      borderWidth={1}
      borderColor="green006"
      borderRadius={8}
      backgroundColor="surface"
      onPress={onPress}
    >
      {icon}
      <Text variant="bodyStrong" color="green006">
        {text}
      </Text>
      <Icon name="ChevronRight" width={10} fill="green006" />
      <Text variant="small" marginLeft="auto" color="textMuted">
        {`+${countOf(count, 'option')}`}
      </Text>
    </Touchable>
  );
}
