/*
 * Lays a gradient behind a text and any children inside a `Touchable`. The gradient comes first
 * and fills the button absolutely, so the content is painted over it, and the hidden overflow cuts
 * it to the rounded corners.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Text } from '#/ui/primitives/Text';

import { Touchable, type TouchableProps } from './Touchable';

export interface GradientButtonProps extends TouchableProps {
  text?: string;
}

/** The green call to action. Children follow its text; other props are those of `Touchable`. */
export function GradientButton({ text, disabled = false, children, ...props }: GradientButtonProps) {
  // Props of the caller come after the defaults and can replace them, the dimmed opacity included.
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      justifyContent="center"
      height={48}
      paddingHorizontal={24}
      borderRadius={8}
      overflow="hidden"
      opacity={disabled ? 0.8 : 1}
      {...props}
      disabled={disabled}
    >
      <LinearGradient
        colors={['#00C684', '#009E6A']}
        start={{ x: 0.85, y: 1 }}
        end={{ x: 0, y: 0.35 }}
        style={StyleSheet.absoluteFill}
      />
      {text ? (
        <Text variant="semiBold" color="textInverse" numberOfLines={1}>
          {text}
        </Text>
      ) : null}
      {children}
    </Touchable>
  );
}
