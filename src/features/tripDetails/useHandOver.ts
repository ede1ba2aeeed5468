import { useNavigation } from '@react-navigation/native';

/** Gives the screen's result to whoever opened it, and goes back. */
export function useHandOver<Result>(handler: ((result: Result) => void) | undefined) {
  const navigation = useNavigation();

  return function handOver(result: Result) {
    // A second tap can land while the screen slides away.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    // A link brings no handler, or a text in its place.
    if (typeof handler === 'function') handler(result);
  };
}
