import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { FloatingBack } from '#/features/campaigns/FloatingBack';
import { SCREEN_TERMS_AND_CONDITION } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { LottieUri } from '#/ui/animations/LottieUri';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { Spinner } from '#/ui/screen/Spinner';
import { CONSTANT_diwaliLightAnimation } from '#/ui/tokens/animations';

import { isHuntOpen } from './hunt';
import { HuntEntryForm } from './HuntEntryForm';
import { HUNT_BACKGROUND } from './huntLook';
import { useHuntGame } from './useHuntGame';

/** The form with which a user enters the coin hunt. */
export const DiwaliCampaignFormScreen = observer(function DiwaliCampaignFormScreen({
  navigation,
  route,
}: ScreenProps<'DiwaliCampaign'>) {
  const gameId = route.params?.gameId ?? '';
  const { findAndClickGameStarted, findAndClickGameId } = rootStore.gamesStore;
  const { game, isLoading, hasFailed, reload } = useHuntGame(gameId);
  const { width } = useWindowSize();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (findAndClickGameStarted && isFocused)
      navigation.replace(SCREEN_TERMS_AND_CONDITION, { gameId: findAndClickGameId });
  }, [findAndClickGameStarted, findAndClickGameId, isFocused, navigation]);

  function renderForm() {
    if (isLoading) return <Spinner />;
    if (hasFailed) return <LoadFailed isOnDark onRetry={reload} />;
    if (isHuntOpen(game)) return <HuntEntryForm gameId={gameId} navigation={navigation} />;
    return (
      <Text role="heading" variant="title" margin={40} textAlign="center" color="textInverse">
        Oops! You missed it.
      </Text>
    );
  }

  return (
    <Screen edges={['bottom']} backgroundColor={HUNT_BACKGROUND} avoidKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled">
        <LottieUri
          uri={game?.leadGenLottieUrl}
          source={CONSTANT_diwaliLightAnimation}
          loop
          style={{ height: (336 * width) / 360 }}
        />
        {renderForm()}
      </ScrollView>
      <FloatingBack />
    </Screen>
  );
});
