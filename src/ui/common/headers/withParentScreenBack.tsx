import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ComponentType } from 'react';

import { navigateByName } from '#/foundation/navigation/navigationService';
import { onBackButton } from '#/platform/display/backButton';

interface OpenScreen {
  navigation: { goBack: () => void };
  route: { params?: { parentScreen?: string } };
}

/** Goes back, and on to the route that the screen was opened with as its `parentScreen`. For the header's arrow. */
export function goBackToParentScreen({ navigation, route }: OpenScreen): void {
  navigation.goBack();
  if (route.params?.parentScreen) navigateByName(route.params.parentScreen, {}, { pop: true });
}

/** Makes the phone's back button do the same in a screen. */
export function withParentScreenBack<Props extends object>(Screen: ComponentType<Props>) {
  return function ScreenWithParent(props: Props & OpenScreen) {
    const { navigation, route } = props;

    useFocusEffect(
      useCallback(() => {
        return onBackButton(() => {
          if (!route.params?.parentScreen) return false;
          goBackToParentScreen({ navigation, route });
          return true;
        });
      }, [navigation, route]),
    );

    return <Screen {...props} />;
  };
}
