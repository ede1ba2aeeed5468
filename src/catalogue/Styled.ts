/*
 * Shares one optional view style prop, containerStyle, between component props.
 */
import type { StyleProp, ViewStyle } from 'react-native';

export interface Styled {
  containerStyle?: StyleProp<ViewStyle>;
}
