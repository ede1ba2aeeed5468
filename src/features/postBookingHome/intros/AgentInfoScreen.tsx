import { ActivityIndicator, ScrollView } from 'react-native';

import { postBookingRoute } from '#/features/shared/homeRouting/postBookingRoute';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { showAlert } from '#/foundation/utils/showAlert';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Entrance } from '#/ui/motion/Entrance';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_agentIntroBgPattern, CONSTANT_AgentTeam } from '#/ui/tokens/images';

import { AgentInfoSection } from './AgentInfoSection';
import { AgentPocCards } from './AgentPocCards';

const FIRST_CARD = 1900;
const CARD_TIME = 400;

/** Introduces the people who look after a booked trip, once. */
export function AgentInfoScreen({ navigation, route }: ScreenProps<'AgentInfo'>) {
  const pocCardData = route.params?.pocCardData ?? [];
  const { height } = useWindowSize();
  const { bottom } = useEdgeInsets();

  const [openTrip, isOpening] = useSubmit(async () => {
    const { itineraries, userFlowTransitionStore } = rootStore;
    const { selectedItineraryId } = itineraries;
    if (await userFlowTransitionStore.userSeenOPSIntro(selectedItineraryId)) {
      await postBookingRoute(selectedItineraryId, navigation);
    } else {
      showAlert('Error!', 'Unable to load data from our server');
    }
  });

  return (
    <Box flex={1} justifyContent="center" gap={24} backgroundColor="surface">
      <Picture
        source={CONSTANT_agentIntroBgPattern()}
        contentFit="contain"
        accessibilityLabel=""
        style={{ position: 'absolute', top: 0, left: 0, width: 205, height: 108 }}
      />
      <Entrance duration={400} delay={50}>
        <AgentInfoSection agentImage={CONSTANT_AgentTeam()} agentDescription="Customer Experience Team" />
      </Entrance>
      <Entrance duration={400} delay={1450}>
        <Text
          role="heading"
          paddingHorizontal={32}
          fontSize={17}
          lineHeight={22}
          textAlign="center"
          color="textPrimary"
        >
          Hello, We’ll be helping you with all of these
        </Text>
      </Entrance>
      <Box height={height * 0.4}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingHorizontal: 32, paddingBottom: 120 }}
        >
          <AgentPocCards
            pocCardData={pocCardData}
            animation="fromRight"
            delay={FIRST_CARD}
            duration={CARD_TIME}
            successiveDelay={CARD_TIME}
          />
        </ScrollView>
      </Box>
      <Entrance
        duration={400}
        delay={FIRST_CARD + CARD_TIME * pocCardData.length}
        style={{ position: 'absolute', right: 32, bottom: bottom + 24, left: 32 }}
      >
        <PrimaryButton
          text="View your trip details"
          icon={isOpening ? { element: <ActivityIndicator color={theme.colors.textInverse} /> } : undefined}
          clickAction={() => void openTrip()}
        />
      </Entrance>
    </Box>
  );
}
