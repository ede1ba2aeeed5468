import { StyleSheet } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { toggleState } from '#/ui/primitives/toggleState';

export interface DateComponentProps {
  /** Without a number the cell is an empty place. */
  num?: number;
  onPress?: () => void;
  disabled?: boolean;
  borderColor?: Color;
  bgColor?: Color;
  /** The colour of the number */
  color?: Color;
  /** A row of marked days reads as one band, round at its ends. */
  isStartDate?: boolean;
  isLastDate?: boolean;
  isBetweenDate?: boolean;
  /** The whole date, for screen readers */
  'aria-label'?: string;
  isChosen?: boolean;
}

/** A hair less than a seventh: on some phones seven sevenths come to more than the row, and the last one wraps. */
export const DAY_WIDTH = '14.28%';

/** A day in a calendar. */
export function DateComponent({
  num,
  onPress,
  disabled = false,
  borderColor = 'neutral001',
  bgColor,
  color,
  isStartDate = false,
  isLastDate = false,
  isBetweenDate = false,
  isChosen,
  'aria-label': label,
}: DateComponentProps) {
  const startRadius = isBetweenDate || isLastDate ? 0 : 12;
  const endRadius = isBetweenDate || isStartDate ? 0 : 12;
  const look = {
    alignItems: 'center',
    justifyContent: 'center',
    width: DAY_WIDTH,
    height: 44,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor,
    borderTopStartRadius: startRadius,
    borderBottomStartRadius: startRadius,
    borderTopEndRadius: endRadius,
    borderBottomEndRadius: endRadius,
    backgroundColor: bgColor,
  } as const;
  if (num === undefined) return <Box {...look} />;
  return (
    <Touchable
      {...look}
      {...toggleState(isChosen)}
      aria-label={label}
      activeOpacity={0.9}
      opacity={disabled ? 0.5 : 1}
      disabled={disabled}
      onPress={onPress}
    >
      <Text variant="bodyStrong" color={color}>
        {num}
      </Text>
    </Touchable>
  );
}
