/*
 * Asks a traveller to turn notifications on, and moves on to the booked trip once they are
 * permitted. Two things lead to `goOn`: a press on the button, and the app becoming active again,
 * for instance after a visit to the system settings. Both check the permission anew, and differ in
 * what they do with the answer.
 */
import { useEffect } from 'react';
import { AppState, ScrollView } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { resetToPostBookingHome } from '#/foundation/navigation/resetActions';
import { getDeviceToken } from '#/foundation/push/getDeviceToken';
import { OpenAppSettings } from '#/foundation/utils/OpenAppSettings';
import { Picture } from '#/platform/media/Picture';
import { isPermitted } from '#/platform/push/push';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Entrance } from '#/ui/motion/Entrance';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_game_fail } from '#/ui/tokens/images';

import { NotificationInfo } from './NotificationInfo';

const look = { size: 14, color: theme.colors.neutral005 };

/**
 * The rows enter at 500, 900, 1300 and 1700 ms, and the button follows at 2100 ms as the next step
 * of 400. Another benefit would come in together with the button unless its delay grows too.
 */
const benefits = [
  {
    icon: <FontIcon name="pass" {...look} />,
    title: 'Vouchers',
    text: 'Updates when your travel vouchers are ready',
  },
  {
    icon: <FontIcon name="support" {...look} />,
    title: 'Live Chat Support',
    text: 'Answers to your pre-departure/on-trip queries',
  },
  {
    icon: <FontIcon name="payment" {...look} />,
    title: 'Payments',
    text: 'Timely reminders on the payments',
  },
  {
    icon: <Icon name="StarOutline" width={look.size} fill="neutral005" />,
    title: 'Expert Recommendations',
    text: 'Suggestions on Restaurants, Activites & more',
  },
];

/** Stands before a booked trip until the traveller permits notifications. */
export function ForceNotification() {
  const insets = useEdgeInsets();
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // Without `onRefused`, a return without the permission changes nothing and this screen
      // stays. Opening the settings from here would send the traveller back there each time they
      // return.
      if (state === 'active') void goOn({ onPermitted: () => getDeviceToken(resetToPostBookingHome) });
    });
    // Without this, the listener would outlive the screen and could still reset the navigation
    // later on.
    return () => subscription.remove();
  }, []);

  return (
    <ScrollView
      contentContainerStyle={{
        flexGrow: 1,
        justifyContent: 'center',
        paddingTop: insets.top + 24,
        paddingHorizontal: 24,
        paddingBottom: insets.bottom + 24,
      }}
    >
      <Column alignItems="center" gap={12} marginBottom={32}>
        <Picture source={CONSTANT_game_fail} contentFit="contain" style={{ width: 66, height: 72 }} />
        <Text role="heading" variant="semiBold" fontSize={18} lineHeight={24} textAlign="center">
          Oops! Notifications is turned OFF
        </Text>
        <Text variant="body" textAlign="center">
          Here is what you will <Text variant="semiBold">miss out</Text> if you have the notifications
          switched off
        </Text>
      </Column>
      <Column gap={12} marginBottom={32}>
        {benefits.map((benefit, index) => (
          <NotificationInfo key={benefit.title} {...benefit} delay={500 + 400 * index} />
        ))}
      </Column>
      <Entrance delay={2100} duration={400}>
        <GradientButton
          text="Turn On Notifications"
          width="85%"
          onPress={() => void goOn({ onPermitted: resetToPostBookingHome, onRefused: OpenAppSettings.open })}
        />
      </Entrance>
    </ScrollView>
  );
}

interface Answers {
  onPermitted: () => unknown;
  /**
   * Left out where a refusal should have no effect.
   */
  onRefused?: () => unknown;
}

/** Nobody is kept from their trip by a phone that can't tell. */
async function goOn({ onPermitted, onRefused }: Answers): Promise<void> {
  try {
    // The chosen callback is awaited inside the `try`, so that its failure is caught here as well
    // as one of the permission check.
    await ((await isPermitted()) ? onPermitted() : onRefused?.());
  } catch (error) {
    logError(error);
    // Any failure opens the trip, even one that came from opening the settings.
    resetToPostBookingHome();
  }
}
