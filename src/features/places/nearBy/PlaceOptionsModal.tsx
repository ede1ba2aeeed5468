/*
 * Shows a titled dialog with one row for each option and a check mark on the selected one. It is
 * generic over the option type, so sort and filter options can both pass through and come back to
 * the caller with their own fields intact. A press hands the option to `onSelect` and then closes
 * the dialog. Which option is selected stays with the caller.
 */
import { StyleSheet } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { ModalDialog } from '#/ui/primitives/ModalDialog';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon } from '#/ui/tokens/glyphNames';

import type { PlaceOption } from './placeOptions';

interface PlaceOptionsModalProps<Option> {
  title: string;
  isVisible: boolean;
  /**
   * The texts serve as React keys, so no two options in one list may share a text.
   */
  options: readonly Option[];
  /**
   * Compared by identity, so it must be the very object found in `options`. A copy with equal
   * fields would leave every row unchecked.
   */
  selected: Option;
  onSelect: (option: Option) => void;
  onClose: () => void;
}

export function PlaceOptionsModal<Option extends PlaceOption>({
  title,
  isVisible,
  options,
  selected,
  onSelect,
  onClose,
}: PlaceOptionsModalProps<Option>) {
  const { width } = useWindowSize();
  return (
    <ModalDialog aria-label={title} visible={isVisible} width={width - 48} maxWidth="100%" onClose={onClose}>
      <Text role="heading" variant="title" margin={20} textAlign="center" color={CONSTANT_black1}>
        {title}
      </Text>
      {options.map((option) => (
        <PlaceOptionTile
          key={option.text}
          text={option.text}
          isSelected={option === selected}
          onPress={() => {
            // Called for the selected option too. The place search relies on that, as picking the
            // current sort again starts a new search.
            onSelect(option);
            // Follows the selection at once, without waiting for any work that `onSelect` has
            // started.
            onClose();
          }}
        />
      ))}
    </ModalDialog>
  );
}

function PlaceOptionTile({
  text,
  isSelected,
  onPress,
}: {
  text: string;
  isSelected: boolean;
  onPress: () => void;
}) {
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={8}
      height={56}
      borderTopWidth={StyleSheet.hairlineWidth}
      borderColor="outline"
      backgroundColor={isSelected ? 'brandTint' : 'surface'}
      onPress={onPress}
    >
      {isSelected && <FontIcon name={CONSTANT_checkIcon} size={16} color={CONSTANT_black1} />}
      <Text variant="body" color={isSelected ? CONSTANT_black1 : 'brand'}>
        {text}
      </Text>
    </Touchable>
  );
}
