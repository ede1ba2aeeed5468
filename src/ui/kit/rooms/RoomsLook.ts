import type { ScrollViewProps } from 'react-native';

import type { SelectProps } from '#/ui/kit/Select';
import type { BoxProps } from '#/ui/primitives/Box';
import type { ButtonProps } from '#/ui/primitives/Button';
import type { IconProps } from '#/ui/primitives/Icon';
import type { PressableProps } from '#/ui/primitives/Pressable';
import type { Color, ViewStyleProps } from '#/ui/primitives/StyleProps';
import type { TextProps } from '#/ui/primitives/Text';

import type { AgeOption } from './rooms';

export interface SignLook {
  width?: number;
  height?: number;
  color?: Color;
  /** The colour behind the sign */
  fill?: Color;
}

/** How the parts of the rooms editor look. */
export interface RoomsLook {
  /** The row with the title, which is hidden unless this says otherwise */
  contentWrapper?: BoxProps;
  titleProps?: TextProps;
  closeIconProps?: Partial<IconProps>;
  /** The area that scrolls */
  configContainerProps?: ViewStyleProps & Pick<ScrollViewProps, 'contentContainerStyle'>;
  /** The heading of a room, with its number and its people */
  configTitleContainer?: BoxProps;
  configTitleTextProps?: TextProps;
  configSubTitleProps?: TextProps;
  deleteIconWrapperProps?: PressableProps;
  deleteIconProps?: Partial<IconProps>;
  /** "Adults", "Children" and "Age" */
  configTextProps?: TextProps;
  /** Plus and minus */
  iconProps?: SignLook;
  disabledIconProps?: SignLook;
  childAgeSelectProps?: Partial<SelectProps<AgeOption>>;
  errorContainerProps?: BoxProps;
  errorTextProps?: TextProps;
  addRoomProps?: PressableProps;
  addRoomIconProps?: Partial<IconProps>;
  addRoomTextProps?: TextProps;
  footerProps?: BoxProps;
  ctaProps?: Partial<ButtonProps>;
}

const builtIn: RoomsLook = {
  contentWrapper: { display: 'none' },
  titleProps: { variant: 'semiBold', fontSize: 17, color: '#333333' },
  closeIconProps: { width: 18, fill: 'black' },
  configContainerProps: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  configTitleContainer: { height: 54, alignItems: 'center', backgroundColor: 'primary001' },
  configSubTitleProps: { variant: 'semiBold', fontSize: 15, color: '#00774F' },
  deleteIconWrapperProps: { width: 36, height: 36, borderRadius: 18, backgroundColor: 'neutral001' },
  deleteIconProps: { width: 14, fill: 'grey' },
  configTextProps: { fontSize: 17, color: '#333333' },
  iconProps: { width: 24, height: 24, color: 'black' },
  disabledIconProps: { width: 24, height: 24, color: 'grey' },
  addRoomProps: { alignSelf: 'center' },
  addRoomIconProps: { width: 18, fill: '#00B277' },
  addRoomTextProps: { fontSize: 15 },
  footerProps: { backgroundColor: 'white' },
  ctaProps: { height: 48 },
};

/** The parts listed below are merged with the built-in ones. A caller's other parts replace them. */
export function mergeLook(look: RoomsLook): RoomsLook {
  return {
    ...builtIn,
    ...look,
    titleProps: { ...builtIn.titleProps, ...look.titleProps },
    closeIconProps: { ...builtIn.closeIconProps, ...look.closeIconProps },
    iconProps: { ...builtIn.iconProps, ...look.iconProps },
    configTextProps: { ...builtIn.configTextProps, ...look.configTextProps },
    configContainerProps: { ...builtIn.configContainerProps, ...look.configContainerProps },
    ctaProps: { ...builtIn.ctaProps, ...look.ctaProps },
  };
}
