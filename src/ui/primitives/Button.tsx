/*
 * Draws a pressable with an optional icon and a one-line label, styled by a variant of the button
 * table. The table's look comes first, then what it holds for the disabled and loading states,
 * then the caller's props.
 */
import { button } from '#/ui/theme/button';

import type { IconProps } from './Icon';
import { drawIcon, type IconSource } from './IconSource';
import { Pressable, type PressableProps } from './Pressable';
import { Text, type TextProps } from './Text';
import { useVariantProps, type VariantName } from './useVariantProps';

export interface ButtonProps extends PressableProps {
  variant?: VariantName<typeof button>;
  text?: string;
  textProps?: TextProps;
  icon?: IconSource;
  iconPosition?: 'left' | 'right';
  iconProps?: Partial<IconProps>;
  /** Busy with what a press has started: it says so and takes no further press. */
  loading?: boolean;
  loadingText?: string;
}

export function Button({
  variant,
  text,
  textProps,
  icon,
  iconPosition = 'left',
  iconProps,
  loading = false,
  loadingText,
  disabled = false,
  children,
  ...props
}: ButtonProps) {
  const look = useVariantProps(button, variant);
  // While loading, the caller's `loadingText` wins over the variant's, and without either the
  // usual text stays.
  const label = loading ? (loadingText ?? look.loadingText ?? text) : text;
  const labelProps = { ...look.textProps, ...textProps };
  // The icon follows the colour of the label, unless `iconProps` has a `color`. An element given
  // as `icon` is drawn as it is.
  const drawnIcon = drawIcon(icon, { width: 14, color: labelProps.color, ...iconProps });
  // `disabled` comes after the spread props, so a loading button can't be pressed.
  return (
    <Pressable
      alignItems="center"
      justifyContent="center"
      gap={6}
      maxWidth="100%"
      {...look}
      {...(disabled && look.disabledProps)}
      {...(loading && look.loadingProps)}
      {...props}
      disabled={disabled || loading}
      aria-busy={loading}
    >
      {iconPosition === 'left' && drawnIcon}
      {label ? (
        <Text numberOfLines={1} {...labelProps}>
          {label}
        </Text>
      ) : null}
      {children}
      {iconPosition === 'right' && drawnIcon}
    </Pressable>
  );
}
