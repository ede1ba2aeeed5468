import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useEdgeInsets } from './useEdgeInsets';

/** Keeps what stands at the bottom clear of the system's navigation bar, on any phone. */
export function IphoneXBottomSpacer({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { bottom } = useEdgeInsets();
  return bottom > 0 ? <View style={[{ width: '100%', height: bottom }, containerStyle]} /> : null;
}
