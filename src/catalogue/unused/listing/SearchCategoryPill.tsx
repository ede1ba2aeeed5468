/*
 * Draws one pressable pill whose border, fill and text colour all follow `isSelected`. It keeps no
 * state: a press only calls `action`, and the pill changes when the parent passes a new
 * `isSelected`.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';
import { toggleState } from '#/ui/primitives/toggleState';

interface SearchCategoryPillProps {
  emoji?: string;
  text?: string;
  isSelected: boolean;
  action?: () => void;
}

export function SearchCategoryPill({ emoji, text = '', isSelected, action }: SearchCategoryPillProps) {
  // The space is added only with an emoji, so a missing or empty one leaves the text alone,
  // without a gap before it.
  return (
    <Touchable
      {...toggleState(isSelected)}
      alignItems="center"
      minWidth={50}
      marginRight={8}
      padding={8}
      borderWidth={1}
      borderRadius={8}
      borderColor={isSelected ? 'brand' : 'outline'}
      backgroundColor={isSelected ? 'brand' : undefined}
      activeOpacity={0.8}
      onPress={action}
    >
      <Text color={isSelected ? 'textInverse' : 'textMuted'}>{emoji ? `${emoji} ${text}` : text}</Text>
    </Touchable>
  );
}
