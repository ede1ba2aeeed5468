/*
 * Lays a chevron button over the left or right edge of the box it is placed in; `to` settles the
 * side, the icon and the label together. The caller's box and icon props are spread after the
 * defaults, so they win over them, the position included.
 */
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Icon, type IconProps } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';

interface SliderArrowProps extends BoxProps {
  to: 'previous' | 'next';
  iconProps?: Partial<IconProps>;
  onPress: () => void;
}

/** For those who have a mouse and nothing to swipe with. */
export function SliderArrow({ to, iconProps, onPress, ...props }: SliderArrowProps) {
  return (
    <Box
      position="absolute"
      top="50%"
      {...(to === 'previous' ? { left: 10 } : { right: 10 })}
      zIndex={1}
      alignItems="center"
      justifyContent="center"
      {...props}
    >
      <Pressable aria-label={`Show ${to} picture`} onPress={onPress}>
        <Icon
          name={to === 'previous' ? 'ChevronLeft' : 'ChevronRight'}
          width={14}
          fill="neutral001"
          {...iconProps}
        />
      </Pressable>
    </Box>
  );
}
