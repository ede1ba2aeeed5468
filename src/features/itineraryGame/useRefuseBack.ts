import { useNavigation, usePreventRemove } from '@react-navigation/native';

/** Keeps the screen when the player goes back. A logout, a link or the game itself may still close it. */
export function useRefuseBack(onBack?: () => void) {
  const navigation = useNavigation();

  usePreventRemove(true, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') onBack?.();
    else navigation.dispatch(action);
  });
}
