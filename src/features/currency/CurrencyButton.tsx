/*
 * Shows one side's currency code with an arrow, as a button that opens the picker.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_dropDownArrowIcon } from '#/ui/tokens/glyphNames';

interface CurrencyButtonProps {
  /** Tells screen readers which side of the conversion the button is for. */
  label: string;
  code: string;
  onPress: () => void;
}

/**
 * The visible text is the code alone, so two of these would sound alike. The spoken name joins
 * both props, as in "Convert to INR", and the tests find the button by it.
 */
export function CurrencyButton({ label, code, onPress }: CurrencyButtonProps) {
  return (
    <Touchable
      aria-label={`${label} ${code}`}
      flexDirection="row"
      alignItems="center"
      gap={6}
      paddingLeft={8}
      paddingRight={24}
      onPress={onPress}
    >
      <Text variant="heading" color={CONSTANT_black1}>
        {code}
      </Text>
      <FontIcon name={CONSTANT_dropDownArrowIcon} size={8} color={CONSTANT_black2} />
    </Touchable>
  );
}
