/*
 * Shows a signed-in user their personal details, travel preferences, a privacy contact and a coin
 * widget, and a guest a request to log in. Each time the screen gains focus it asks the user store
 * for fresh details, which `PersonalDetails` observes. The travel preferences load and save on
 * their own.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { buildSettings } from '#/platform/buildSettings';
import { rootStore } from '#/stores/rootStore';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Header } from '#/ui/common/headers/Header';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_infoIcon } from '#/ui/tokens/glyphNames';

import { formatBirthday } from './formatBirthday';
import { ProfileSectionTitle } from './ProfileSectionTitle';
import { TitleTextPair } from './TitleTextPair';
import { TravelPreferences } from './TravelPreferences';

/** What the company knows about the user. */
export function TravellerProfileScreen({ navigation }: ScreenProps) {
  const isLoggedIn = useIsLoggedIn();
  // `useCallback` keeps the effect the same between renders; a new function each time would fetch
  // again on each render. `void` drops the promise, because a focus effect may return nothing but
  // a cleanup function.
  useFocusEffect(useCallback(() => void rootStore.userStore.getUserDisplayDetails(), []));

  // With taps "handled", a press on a category or a switch takes effect while the keyboard is
  // open, instead of just closing it.
  return (
    <Screen
      header={<Header title="My traveller profile" leftAction={navigation.goBack} />}
      avoidKeyboard
      backgroundColor="screenBgColor"
    >
      {isLoggedIn ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ gap: 12, paddingVertical: 12 }}
        >
          <PersonalDetails />
          <TravelPreferences />
          <PrivacyContact />
          <FindCoinWidget />
        </ScrollView>
      ) : (
        <LoginRequiredPlaceholder message="Please login to see your profile" />
      )}
    </Screen>
  );
}

/**
 * An observer of its own, so new details redraw this section without the screen around it having
 * to read them.
 */
const PersonalDetails = observer(function PersonalDetails() {
  const { name, email, mobileNumber, cityOfDeparture, dateOfBirth } = rootStore.userStore.userDisplayDetails;
  // The keys are the titles on screen, and their order is the order of display. Entries without a
  // text are left out, and a missing birthday doesn't reach `formatBirthday`.
  const details = {
    Name: name,
    Email: email,
    Phone: mobileNumber,
    'City of Departure': cityOfDeparture,
    Birthday: dateOfBirth && formatBirthday(dateOfBirth),
  };
  return (
    <Section>
      <ProfileSectionTitle title="Personal details" />
      <Column gap={20} padding={20} paddingTop={8}>
        {Object.entries(details).map(([title, text]) =>
          text ? <TitleTextPair key={title} title={title} text={text} /> : null,
        )}
      </Column>
    </Section>
  );
});

function PrivacyContact() {
  // Serves both as the visible link text and as the target of the mail link.
  const address = buildSettings.privacyEmail;
  return (
    <Section>
      <Row gap={12} padding={20}>
        <FontIcon name={CONSTANT_infoIcon} size={20} color={theme.colors.neutral005} />
        <Text fontSize={14} lineHeight={20} color="textSecondary">
          {'Write to '}
          <TextLink onPress={() => deepLinkRouter(`mailto:${address}`)}>{address}</TextLink>
          {' for any personal privacy-related data issues'}
        </Text>
      </Row>
    </Section>
  );
}

/**
 * The white space between sections comes from the scroll view's gap, not from here.
 */
const Section = ({ children }: { children: ReactNode }) => <Box backgroundColor="surface">{children}</Box>;
