/*
 * Turns the keyboard's show and hide events into state that renders the component again. It is
 * false until the first event.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Always false in a browser, which doesn't tell. */
export function useIsKeyboardVisible(): boolean {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsVisible(false)),
    ];
    // Otherwise the listeners would outlive the component.
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isVisible;
}
