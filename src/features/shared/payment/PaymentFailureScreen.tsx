/*
 * Tells the traveller that a booking or a payment has failed, announces the title too, and leaves
 * by itself after three seconds. The countdown runs only while the screen has focus. It ends in
 * the caller's `backAction`, or in a plain step back where none was given.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { announce } from '#/platform/notices/announce';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

import { Mascot } from './Mascot';

const SHOWN_FOR = 3000;
const { red001, surface } = theme.colors;

const BOOKING_FAILED = {
  title: 'Booking was unsuccessful!',
  text: 'Hang tight, we are taking you to the booking review screen',
};
const PAYMENT_FAILED = {
  title: 'Payment was unsuccessful!',
  text: 'Hang tight, we are taking you back to your payments',
};

export function PaymentFailureScreen({ navigation, route }: ScreenProps<'PaymentFailure'>) {
  // Missing params count as a new booking, so the text then speaks of the booking review.
  const { title, text } = route.params?.isForBookedTrip ? PAYMENT_FAILED : BOOKING_FAILED;
  useEffect(() => announce(title), [title]);
  // Reads the latest params when the timer fires, so the effect below needn't depend on them and a
  // re-render doesn't restart the countdown.
  const leave = useEffectEvent(() => (route.params?.backAction ?? navigation.goBack)());
  const isFocused = useIsFocused();
  useEffect(() => {
    // Beneath a link's page it waits, since its way back would close that, too.
    if (!isFocused) return;
    const timer = setTimeout(() => leave(), SHOWN_FOR);
    // Losing focus or unmounting cancels the timer, and a regained focus starts the full 3000 ms
    // anew.
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <LinearGradient
      colors={[red001, surface]}
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap={12}
      padding={40}
    >
      <Mascot />
      <Text role="heading" variant="title" textAlign="center" color="textPrimary">
        {title}
      </Text>
      <Text variant="body" textAlign="center" color="textSecondary">
        {text}
      </Text>
    </LinearGradient>
  );
}
