import { navigateBack } from '#/foundation/navigation/navigationService';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Icon, type IconProps } from '#/ui/primitives/Icon';

export interface HeaderBackProps extends Partial<IconProps> {
  /** Goes back one screen unless given. */
  onPress?: () => void;
  iconWrapperProps?: BoxProps;
}

/** The arrow of a header. Other props are the arrow's. */
export function HeaderBack({ onPress = navigateBack, iconWrapperProps, ...props }: HeaderBackProps) {
  return (
    <Touchable aria-label="Back" onPress={onPress}>
      <Box justifyContent="center" width={32} height={32} marginLeft={-2} {...iconWrapperProps}>
        <Icon name="ArrowLeft" width={20} fill="neutral008" {...props} />
      </Box>
    </Touchable>
  );
}
