import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { FloatingBack } from '#/features/campaigns/FloatingBack';
import { showInAppReview } from '#/features/shared/appReview/inAppReview';
import { fetchLeaderboards } from '#/features/shared/games/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_DIWALI_CAMPAIGN_GAME_LANDING } from '#/foundation/constants/routeNames';
import { shareReferral } from '#/foundation/links/shareReferral';
import { logError } from '#/foundation/logging/logError';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { Each } from '#/ui/common/errors/Each';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_defaultPlaceImage, CONSTANT_diwaliCampaignLeaderBoardImage } from '#/ui/tokens/images';

import { ChevronButton } from './ChevronButton';
import { startHunt } from './hunt';
import { HUNT_BACKGROUND } from './huntLook';
import { HuntTable, LISTED_HUNTERS } from './HuntTable';
import { useHuntGame } from './useHuntGame';

const invitation = (link: string) =>
  `I have entered the 🪔 Brisandor 💥 on the Quilmora App and I am close to winning a  FREE TRIP to Maldives, Dubai or Bali ✈️\n\nNow is your turn, download Quilmora App \n\n ${link}`;

export const DiwaliCampaignLeaderboardScreen = observer(function DiwaliCampaignLeaderboardScreen({
  navigation,
  route,
}: ScreenProps<'DiwaliCampaignLeaderboard'>) {
  const gameId = route.params?.gameId ?? '';
  const { userId } = rootStore.userStore.userDisplayDetails;
  const { findAndClickGameCoupon, findAndClickScreenVisited } = rootStore.gamesStore;
  const { game } = useHuntGame(gameId);
  const boards = useLoad(
    (abortHandle) => fetchLeaderboards({ gameIds: [gameId], userId, limit: LISTED_HUNTERS }, abortHandle),
    [gameId, userId],
  );
  const [refer] = useSubmit(() => shareReferral(invitation));

  useEffect(() => {
    if (rootStore.gamesStore.findAndClickGameCoupon) showInAppReview(10, 0).catch(logError);
  }, []);

  const openForm = () => navigation.navigate(SCREEN_DIWALI_CAMPAIGN_GAME_LANDING, { gameId });

  return (
    <Screen edges={['bottom']} backgroundColor={HUNT_BACKGROUND}>
      <Box accessible role="heading" aria-label="Leaderboard">
        <Banner src={game?.leaderBoardImgUrl} />
      </Box>
      <Box flex={1}>
        <Loaded load={boards} failed={<LoadFailed isOnDark onRetry={boards.reload} />}>
          {(list) => <Each of={list}>{(board) => <HuntTable board={board} userId={userId} />}</Each>}
        </Loaded>
      </Box>
      <Column gap={8} padding={16}>
        <Text variant="caption" textAlign="center" color="purple016">
          *Final score = Coins collected x (Referrals + 1)
        </Text>
        <Text variant="bodyStrong" textAlign="center" color="textInverse">
          Refer to move up the leaderboard
        </Text>
        <Row gap={12} marginTop={8}>
          <ChevronButton
            variant="whiteOutline"
            text={findAndClickScreenVisited.length > 0 ? 'Play Again  ' : 'Play Now  '}
            flex={1}
            paddingHorizontal={8}
            onPress={() => (findAndClickGameCoupon && userId ? startHunt(gameId) : openForm())}
          />
          <ChevronButton
            text="Refer Now"
            flex={1}
            paddingHorizontal={8}
            onPress={() => (userId ? void refer() : openForm())}
          />
        </Row>
      </Column>
      <FloatingBack />
    </Screen>
  );
});

function Banner({ src }: { src?: string }) {
  const { width } = useWindowSize();
  const size = { width, height: Math.round((210 * width) / 360) };
  if (!src) return <Picture source={CONSTANT_diwaliCampaignLeaderBoardImage} style={size} />;

  const imgFactor = `h=${size.height}&crop=fit`;
  return (
    <ProgressiveImage
      source={{ uri: getImgixUrl({ src, imgFactor }) }}
      thumbnailSource={{ uri: getImgixUrl({ src, imgFactor, DPR: 0.001 }) }}
      fallbackSource={{ uri: CONSTANT_defaultPlaceImage }}
      containerStyle={size}
    />
  );
}
