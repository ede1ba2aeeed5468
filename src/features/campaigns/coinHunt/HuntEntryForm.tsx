import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { PhoneFields } from '#/features/campaigns/entry/PhoneFields';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { CampaignFormField } from '#/ui/common/forms/CampaignFormField';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';

import { ChevronButton } from './ChevronButton';
import { GiveawayCodeSheet } from './GiveawayCodeSheet';
import { useHuntEntry } from './useHuntEntry';

export const HuntEntryForm = observer(function HuntEntryForm({
  gameId,
  navigation,
}: {
  gameId: string;
  navigation: Navigation;
}) {
  const { contact, editContact, coupon, setCoupon, errors, isNewcomer, isLoading, play } = useHuntEntry(
    gameId,
    navigation,
  );
  const [isExplaining, setIsExplaining] = useState(false);
  const { mobileNumber } = rootStore.userStore.userDisplayDetails;
  // Somebody who signed in by e-mail may have no number yet.
  const isNumberFixed = useIsLoggedIn() && Boolean(mobileNumber) && contact.phoneNumber === mobileNumber;

  return (
    <Column gap={16} padding={24}>
      <TextLink
        textAlign="center"
        color="purple016"
        textDecorationLine="underline"
        onPress={() => setIsExplaining(true)}
      >
        How to get Instagram Giveaway Code?
      </TextLink>
      <CampaignFormField
        label="Instagram Giveaway Code"
        autoCapitalize="characters"
        autoCorrect={false}
        value={coupon}
        error={errors.coupon}
        onChangeText={(text) => setCoupon(text.toUpperCase())}
      />
      <Box>
        <PhoneFields
          contact={contact}
          error={errors.phoneNumber}
          disabled={isNumberFixed}
          onChange={editContact}
        />
        {isNewcomer && (
          <Unfolding>
            <CampaignFormField
              label="Name"
              autoCapitalize="words"
              autoComplete="name"
              value={contact.name}
              error={errors.name}
              onChangeText={(name) => editContact({ name })}
            />
            <CampaignFormField
              label="Email ID"
              keyboardType="email-address"
              autoCapitalize="none"
              autoComplete="email"
              value={contact.email}
              error={errors.email}
              onChangeText={(text) => editContact({ email: text.trim() })}
            />
          </Unfolding>
        )}
      </Box>
      <ChevronButton text={isLoading ? 'Loading....' : 'Play Game '} marginTop={8} onPress={play} />
      <GiveawayCodeSheet visible={isExplaining} onClose={() => setIsExplaining(false)} />
    </Column>
  );
});

/** Makes room for two fields, which then slide in from the right. */
function Unfolding({ children }: { children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  const [translateX] = useState(() => new Animated.Value(500));

  useEffect(() => {
    Animated.sequence([
      Animated.timing(height, { toValue: 138, duration: 300, useNativeDriver: false }),
      Animated.timing(translateX, { toValue: 0, duration: 800, useNativeDriver: false }),
    ]).start();
  }, [height, translateX]);

  return (
    <Animated.View style={{ height, overflow: 'hidden' }}>
      <Animated.View style={{ gap: 16, paddingTop: 16, transform: [{ translateX }] }}>
        {children}
      </Animated.View>
    </Animated.View>
  );
}
