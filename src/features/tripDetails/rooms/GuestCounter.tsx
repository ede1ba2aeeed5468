/*
 * Draws a text between a minus and a plus button. It keeps no count of its own: the caller passes
 * the finished text, decides when each button is off, and changes the number in the two actions.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface GuestCounterProps {
  counterText: string;
  /** Names the buttons for screen readers: "Add adult". */
  guest: string;
  disableAdd: boolean;
  disableSub: boolean;
  addAction: () => void;
  subAction: () => void;
}

export function GuestCounter({
  counterText,
  guest,
  disableAdd,
  disableSub,
  addAction,
  subAction,
}: GuestCounterProps) {
  return (
    <Row alignItems="center" justifyContent="center" marginBottom={24}>
      <Touchable {...roundButton(disableSub)} aria-label={`Remove ${guest}`} onPress={subAction}>
        <Icon name="Minus" width={14} fill="primary003" />
      </Touchable>
      <Text variant="heading" width={140} textAlign="center" color="textPrimary">
        {counterText}
      </Text>
      <Touchable {...roundButton(disableAdd)} aria-label={`Add ${guest}`} onPress={addAction}>
        <Icon name="Plus" width={14} fill="primary003" />
      </Touchable>
    </Row>
  );
}

/**
 * The literal types that "as const" keeps, such as 'center', let the object be spread into the
 * props of Touchable. A radius of 22, half of the 44 points of width and height, makes the button
 * round.
 */
const roundButton = (disabled: boolean) =>
  ({
    disabled,
    opacity: disabled ? 0.5 : 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: 'brand',
  }) as const;
