/*
 * Draws a label with a minus button, a number and a plus button. The count lives with the parent:
 * a press reports the next count through onChange, and the number stays as it is until a new count
 * comes in. No limit is checked here, as canAdd and canRemove alone decide which button is
 * enabled.
 */
import type { ReactNode } from 'react';

import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { RoomsLook } from './RoomsLook';

interface PeopleCounterProps {
  label: ReactNode;
  /** Whom it counts where, for screen readers: "adult in room 2" */
  person: string;
  count: number;
  canAdd: boolean;
  canRemove: boolean;
  /**
   * Gets the new total, not the difference: a press on plus at 2 gives 3.
   */
  onChange: (count: number) => void;
  look: RoomsLook;
}

export function PeopleCounter({
  label,
  person,
  count,
  canAdd,
  canRemove,
  onChange,
  look,
}: PeopleCounterProps) {
  const drawButton = (name: 'Plus' | 'Minus', isEnabled: boolean) => {
    // The colour is split off because it serves both the border and the sign, and `fill` because
    // it becomes the background. Width and height stay in `size`. The empty object covers a look
    // that lacks these props.
    const { color, fill, ...size } = (isEnabled ? look.iconProps : look.disabledIconProps) ?? {};
    return (
      <Pressable
        aria-label={`${name === 'Plus' ? 'Add' : 'Remove'} ${person}`}
        alignItems="center"
        justifyContent="center"
        borderWidth={1}
        borderRadius={100}
        borderColor={color}
        backgroundColor={fill}
        {...size}
        disabled={!isEnabled}
        onPress={() => onChange(name === 'Plus' ? count + 1 : count - 1)}
      >
        <Icon name={name} width={12} fill={color} />
      </Pressable>
    );
  };
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      height={78}
      paddingHorizontal={23}
      backgroundColor="surface"
    >
      <Text {...look.configTextProps}>{label}</Text>
      <Row alignItems="center" gap={20}>
        {drawButton('Minus', canRemove)}
        <Text {...look.configTextProps} minWidth={12} textAlign="center">
          {count}
        </Text>
        {drawButton('Plus', canAdd)}
      </Row>
    </Row>
  );
}
