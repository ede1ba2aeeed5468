import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { ScrollView } from 'react-native';

import { LoyaltyCoinCard } from '#/features/shared/coins/LoyaltyCoinCard';
import { ReferNowCard } from '#/features/shared/coins/ReferNowCard';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_LOGIN_BUTTON_CLICK, EVENT_LOGOUT } from '#/foundation/constants/analyticsEvents';
import { SCREEN_APP_LOGIN } from '#/foundation/constants/routeNames';
import { openUrl } from '#/foundation/links/openUrl';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { LogOutButton } from '#/shell/LogOutButton';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { HeaderBack } from '#/ui/common/headers/HeaderBack';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';

import { menuEntriesFor, type MenuEntry } from './menuEntries';

const MOST_REFERRALS = 10;

/** Leads to everything that is not on the tabs. */
export const UltimateMenuScreen = observer(function UltimateMenuScreen({ navigation }: ScreenProps) {
  const { userStore, yourBookingsStore, itineraries, deviceLocaleStore } = rootStore;
  const isLoggedIn = useIsLoggedIn();
  useFocusEffect(useCallback(loadUser, []));

  const entries = menuEntriesFor({
    isLoggedIn,
    hasBookings: yourBookingsStore.upcomingItineraries.length > 0,
    hasSelectedTrip: itineraries.selectedItineraryId !== '',
  });

  const logIn = () => {
    navigation.navigate(SCREEN_APP_LOGIN);
    recordEvent(EVENT_LOGIN_BUTTON_CLICK);
  };
  const open = ({ link }: MenuEntry) =>
    typeof link === 'string' ? navigation.navigate(link) : openUrl(link.url);

  return (
    <Screen>
      <Row alignItems="center" justifyContent="space-between" height={46} paddingHorizontal={20}>
        <HeaderBack onPress={navigation.goBack} />
        {isLoggedIn ? (
          <LogOutButton onPress={() => recordEvent(EVENT_LOGOUT)} />
        ) : (
          <Touchable onPress={logIn}>
            <Text variant="semiBold" fontSize={14} color="primary003">
              Log in
            </Text>
          </Touchable>
        )}
      </Row>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: 20, paddingTop: 8, paddingBottom: 24 }}
      >
        <Text
          role="heading"
          variant="semiBold"
          fontSize={22}
          lineHeight={28}
          color="textPrimary"
          textTransform={isLoggedIn ? 'uppercase' : 'none'}
        >
          {isLoggedIn ? userStore.userDisplayDetails.name : 'Guest User'}
        </Text>
        {deviceLocaleStore.deviceLocale === 'in' && <Coins />}
        <Column role="list" marginTop={16}>
          {entries.map((entry) => (
            <EntryRow key={entry.name} entry={entry} onPress={() => open(entry)} />
          ))}
        </Column>
      </ScrollView>
    </Screen>
  );
});

function loadUser() {
  const { userStore, loyaltyCoinsStore } = rootStore;
  void userStore.getUserDisplayDetails();
  const { userId } = userStore.userDisplayDetails;
  const { isLoaded, loyaltyCoins } = loyaltyCoinsStore;
  if (userId && !(isLoaded && loyaltyCoins.referralCode)) void loyaltyCoinsStore.getLoyaltyCoins(userId);
}

const Coins = observer(function Coins() {
  const { referralCode, numberOfReferrals } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  const { mobileNumber } = rootStore.userStore.userDisplayDetails;
  const canRefer = referralCode && mobileNumber && numberOfReferrals < MOST_REFERRALS;
  return (
    <Column gap={16}>
      <LoyaltyCoinCard onlyTotalCoin />
      {canRefer ? <ReferNowCard /> : null}
    </Column>
  );
});

function EntryRow({ entry: { name, iconName }, onPress }: { entry: MenuEntry; onPress: () => void }) {
  return (
    <Box role="listitem">
      <Touchable flexDirection="row" alignItems="center" gap={20} height={52} onPress={onPress}>
        <FontIcon name={iconName} size={20} color={theme.colors.primary003} />
        <Text fontSize={16} color="textPrimary">
          {name}
        </Text>
      </Touchable>
    </Box>
  );
}
