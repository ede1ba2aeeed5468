/*
 * Shows a number of nights between a minus and a plus button. The count belongs to the parent; the
 * two limits here only decide which button is disabled.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * Reaching the minimum disables minus, so a city can't be brought down to no nights with this
 * control.
 */
const FEWEST_NIGHTS = 1;
const MOST_NIGHTS = 5;

interface NightCounterProps {
  count: number;
  /** Names the buttons for screen readers. */
  cityName: string;
  onDecrease: () => void;
  onIncrease: () => void;
}

/**
 * The limits are compared with <= and >=, so a count that starts outside them can still move back:
 * at 7, plus is disabled and minus works.
 */
export function NightCounter({ count, cityName, onDecrease, onIncrease }: NightCounterProps) {
  return (
    <Row alignItems="center">
      <Step
        sign="Minus"
        label={`One night less in ${cityName}`}
        disabled={count <= FEWEST_NIGHTS}
        onPress={onDecrease}
      />
      <Text variant="heading" minWidth={36} textAlign="center" color="textPrimary">
        {count}
      </Text>
      <Step
        sign="Plus"
        label={`One night more in ${cityName}`}
        disabled={count >= MOST_NIGHTS}
        onPress={onIncrease}
      />
    </Row>
  );
}

interface StepProps {
  sign: 'Minus' | 'Plus';
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Disabling stops the press and also fades the sign.
 */
function Step({ sign, label, disabled, onPress }: StepProps) {
  return (
    <Touchable
      aria-label={label}
      alignItems="center"
      justifyContent="center"
      width={32}
      height={32}
      borderRadius={8}
      backgroundColor="brandTint"
      disabled={disabled}
      onPress={onPress}
    >
      <Icon name={sign} width={12} fill="primary004" opacity={disabled ? 0.4 : 1} />
    </Touchable>
  );
}
