import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ComponentType } from 'react';
import { BackHandler } from 'react-native';

import { navigateTo } from '#/foundation/navigation/navigationService';

interface OpenScreen {
  navigation: { goBack: () => void };
  route: { params?: { parentScreen?: string } };
}

/** Goes back, and on to the route that the screen was opened with as its `parentScreen`. For the header's arrow. */
export function goBackToParentScreen({ navigation, route }: OpenScreen): void {
  navigation.goBack();
  if (route.params?.parentScreen) navigateTo(route.params.parentScreen);
}

/** Makes the phone's back button do the same in a screen. */
export function withParentScreenBack<Props extends object>(Screen: ComponentType<Props>) {
  return function ScreenWithParent(props: Props & OpenScreen) {
    const { navigation, route } = props;

    useFocusEffect(
      useCallback(() => {
        const listener = BackHandler.addEventListener('hardwareBackPress', () => {
          if (!route.params?.parentScreen) return false;
          goBackToParentScreen({ navigation, route });
          return true;
        });
        return () => listener.remove();
      }, [navigation, route]),
    );

    return <Screen {...props} />;
  };
}
