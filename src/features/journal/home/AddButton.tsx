import { IconDisc } from '#/features/journal/IconDisc';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { CONSTANT_addIcon } from '#/ui/tokens/glyphNames';

export const ADD_BUTTON_SIZE = 54;

export function AddButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable aria-label="Add a story" onPress={onPress}>
      <IconDisc icon={CONSTANT_addIcon} size={ADD_BUTTON_SIZE} />
    </Touchable>
  );
}
