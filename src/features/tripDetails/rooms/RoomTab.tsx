/*
 * Draws a pill that can be selected, with a small delete button on its corner while it is. Without
 * a deleteAction and a selection it also serves as a plain button, as for adding a room.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { toggleState } from '#/ui/primitives/toggleState';

interface RoomTabProps {
  text: string;
  /**
   * Turns on the filled colours and the delete button together, so a caller that must not offer
   * deletion has to leave it false.
   */
  isSelected?: boolean;
  disabled?: boolean;
  clickAction: () => void;
  /** Offered while the tab is selected. */
  deleteAction?: () => void;
}

export function RoomTab({ text, isSelected = false, disabled, clickAction, deleteAction }: RoomTabProps) {
  // The padding of 8 leaves the delete button, 22 points wide at the box's corner, to overlap the
  // pill by 14 points each way.
  return (
    <Box paddingTop={8} paddingRight={8} opacity={disabled ? 0.2 : 1}>
      <Touchable
        {...toggleState(isSelected)}
        justifyContent="center"
        height={40}
        paddingHorizontal={16}
        borderWidth={1}
        borderRadius={20}
        borderColor="brand"
        backgroundColor={isSelected ? 'brand' : 'surface'}
        disabled={disabled}
        onPress={clickAction}
      >
        <Text variant="semiBold" color={isSelected ? 'textInverse' : 'primary003'}>
          {text}
        </Text>
      </Touchable>
      {isSelected && (
        <Touchable
          aria-label={`Delete ${text}`}
          position="absolute"
          top={0}
          right={0}
          alignItems="center"
          justifyContent="center"
          width={22}
          height={22}
          borderRadius={11}
          backgroundColor="textPrimary"
          onPress={deleteAction}
        >
          <Icon name="Close" width={12} fill="textInverse" />
        </Touchable>
      )}
    </Box>
  );
}
