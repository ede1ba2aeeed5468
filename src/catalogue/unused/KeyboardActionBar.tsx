import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactElement } from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IphoneXBottomSpacer } from '#/ui/common/layout/IphoneXBottomSpacer';

export interface KeyboardActionBarProps {
  /** The surrounding screen's. The bar follows the keyboard only while that screen has the focus. */
  navigation: Pick<NavigationProp<ParamListBase>, 'isFocused'>;
  children: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  /** The colour behind the system's own bar */
  xSensorPlaceholderColor?: string;
  onKeyBoardStateChange?: (state: 'visible' | 'hidden') => void;
}

/** A bar at the bottom of a screen that rides on the keyboard. */
export function KeyboardActionBar({
  navigation,
  children,
  containerStyle,
  xSensorPlaceholderColor = 'white',
  onKeyBoardStateChange,
}: KeyboardActionBarProps) {
  const bar = useRef<View>(null);
  const [lift, setLift] = useState<number>();

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
        if (!navigation.isFocused()) return;
        // Some phones make room for the keyboard themselves.
        bar.current?.measureInWindow((_x, top, _width, height) =>
          setLift((lifted = 0) => Math.max(0, top + height + lifted - endCoordinates.screenY)),
        );
        onKeyBoardStateChange?.('visible');
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        if (!navigation.isFocused()) return;
        setLift(undefined);
        onKeyBoardStateChange?.('hidden');
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [navigation, onKeyBoardStateChange]);

  return (
    <View ref={bar} collapsable={false} style={[styles.bar, containerStyle, { marginBottom: lift }]}>
      {children}
      {lift === undefined && (
        <IphoneXBottomSpacer containerStyle={{ backgroundColor: xSensorPlaceholderColor }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(0, 0, 0, 0.3)' },
});
