/*
 * Shows one packing item as a checkbox and passes a press on to the store. The component keeps no
 * state and isn't an observer: a changed tick reaches it through the `row` prop when the list
 * renders again.
 */
import { rootStore } from '#/stores/rootStore';
import type { PackingRow } from '#/stores/tripTools/packingList';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_firstColor, CONSTANT_shade2 } from '#/ui/tokens/colors';
import { CONSTANT_checkBoxCheckedIcon, CONSTANT_checkBoxIcon } from '#/ui/tokens/glyphNames';

import { recordPackingClick } from './recordPackingClick';

interface PackingItemRowProps {
  row: PackingRow;
  /**
   * Separate from `isComplete`, because a ticked item is struck through on one tab and plain on
   * the other.
   */
  isStruck: boolean;
}

export function PackingItemRow({ row: { item, isComplete, type, key }, isStruck }: PackingItemRowProps) {
  const toggle = () => {
    // `isComplete` is the state before the press, so a ticked row records "unselectItem".
    recordPackingClick(isComplete ? 'unselectItem' : 'selectItem');
    // The result isn't awaited, so dealing with a failed save is left to the store.
    void rootStore.packingChecklistStore.toggleCheckList(type, key);
  };

  return (
    <Touchable
      role="checkbox"
      aria-checked={isComplete}
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={12}
      paddingHorizontal={24}
      onPress={toggle}
    >
      <FontIcon
        name={isComplete ? CONSTANT_checkBoxCheckedIcon : CONSTANT_checkBoxIcon}
        size={16}
        color={isComplete ? CONSTANT_firstColor : CONSTANT_shade2}
      />
      <Text
        variant="body"
        flex={1}
        selectable={false}
        color={isStruck ? 'textDisabled' : CONSTANT_black2}
        textDecorationLine={isStruck ? 'line-through' : 'none'}
      >
        {item}
      </Text>
    </Touchable>
  );
}
