/*
 * Shows a tournament's leaderboard, with buttons to refer a friend and to go on exploring. The
 * loaded board feeds the table; a pressed row comes back through showDays, which opens a sheet
 * with that participant's daily points. Close and Play More leave by the same route. A guest can
 * see the board too, but is asked to sign in before referring.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { NightScreen } from '#/features/itineraryGame/NightScreen';
import { fetchTournament } from '#/features/itineraryGame/requests';
import { useRefuseBack } from '#/features/itineraryGame/useRefuseBack';
import { getProdTypeFromItinerarySource } from '#/features/shared/itinerary/getProdTypeFromItinerarySource';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_GAME_ITINERARY, SCREEN_GAME_ITINERARY_LEADERBOARD } from '#/foundation/constants/routeNames';
import { shareReferral } from '#/foundation/links/shareReferral';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_itineraryGameLeaderBoardImage } from '#/ui/tokens/images';

import { HarbourBanner } from './HarbourBanner';
import { leaveToExplore } from './leaveToExplore';
import { LineItemModal } from './LineItemModal';
import type { TournamentLeader } from './Tournament';
import { TournamentTable } from './TournamentTable';

/**
 * The product type that belongs to the itinerary game, or an empty string when the lookup finds
 * none. Sharing and the login prompt both receive it.
 */
const campaign = getProdTypeFromItinerarySource(SCREEN_GAME_ITINERARY) ?? '';

/**
 * Handed to shareReferral as a function, which leaves the link to be filled in there.
 */
const invitation = (link: string) =>
  `Want to #Tambrelix? 🤩 You now have a chance to win a FREE trip to Australia. ✈\uFE0F🦘 I just did by entering a contest on the Quilmora App. 📱 Download the App and try it yourself. ${link}`;

const chevron = { icon: 'ChevronRight', iconPosition: 'right' } as const;

export const ItineraryGameLeaderboardScreen = observer(function ItineraryGameLeaderboardScreen({
  navigation,
  route,
}: ScreenProps<'ItineraryGameLeaderboardScreen'>) {
  const { tournamentId } = route.params;
  const { userId } = rootStore.userStore.userDisplayDetails;
  // The screen is given only its bottom edge, so the close button adds the top inset itself. An
  // inset of 47 places it at 55.
  const { top } = useEdgeInsets();
  // Kept when the sheet closes, because the participant is still seen while it slides away.
  const [participant, setParticipant] = useState<TournamentLeader>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  useRefuseBack();

  // A change of user loads the board again, as after signing in from the referral prompt. The
  // previous board stays in view meanwhile.
  const board = useLoad(() => fetchTournament(tournamentId, userId), [tournamentId, userId], {
    keepPreviousData: true,
  });

  // Shares at once for a known user. For a guest it opens the login prompt and ends there; the
  // share isn't taken up again here after signing in.
  const [refer] = useSubmit(async () => {
    if (userId) return shareReferral(invitation, { campaign });
    rootStore.appOverlayStore.onLoginIndentModalOpen(
      'To refer, you need to give us your details first',
      SCREEN_GAME_ITINERARY_LEADERBOARD,
      { campaign, goToPrevScreen: true },
    );
  });

  const explore = () => leaveToExplore(navigation);

  // Both updates land in the same render, so the sheet opens with the pressed participant and not
  // with the one shown before.
  function showDays(leader: TournamentLeader) {
    setParticipant(leader);
    setIsSheetOpen(true);
  }

  return (
    <NightScreen edges={['bottom']}>
      <HarbourBanner>
        <CloseButton
          position="absolute"
          top={top + 8}
          left={8}
          width={44}
          height={44}
          iconProps={{ fill: 'textInverse' }}
          onPress={explore}
        />
        <Picture
          accessibilityLabel=""
          source={CONSTANT_itineraryGameLeaderBoardImage}
          style={{ width: 110, height: 73 }}
        />
        <Text role="heading" variant="title" marginTop={8} marginBottom={12} color="textInverse">
          Leaderboard
        </Text>
      </HarbourBanner>

      <TournamentTable board={board} userId={userId} onPress={showDays} />

      <Text variant="body" marginTop={12} textAlign="center" color="textInverse">
        Refer to move up the leaderboard
      </Text>
      <TwoButtonBar
        borderTopWidth={0}
        secondary={{ variant: 'whiteOutline', text: 'Play More', ...chevron, onPress: explore }}
        primary={{ text: 'Refer Now', ...chevron, onPress: () => void refer() }}
      />
      <LineItemModal
        visible={isSheetOpen}
        userGameData={participant}
        userId={userId}
        onClose={() => setIsSheetOpen(false)}
      />
    </NightScreen>
  );
});
