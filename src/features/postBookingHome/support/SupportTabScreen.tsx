import { PostBookingHeader } from '#/features/shared/bookedTrip/PostBookingHeader';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { chatLauncher } from '#/foundation/chat/chatLauncher';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { SCREEN_NOTIFICATION_FAQ, SCREEN_VIDEO_FEEDS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { showAlert } from '#/foundation/utils/showAlert';
import { Picture } from '#/platform/media/Picture';
import { isStaycation } from '#/stores/bookedTrip/isStaycation';
import { rootStore } from '#/stores/rootStore';
import { getDeviceBasedHeight } from '#/ui/common/utils/getDeviceBasedHeight';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_faqFontIcon, CONSTANT_supportIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_supportBanner } from '#/ui/tokens/images';

import { SupportTab } from './SupportTab';
import { TelevisionIcon } from './TelevisionIcon';

/** The tab that lists ways to get help: the chat, the FAQs and videos. */
export function SupportTabScreen({ navigation }: ScreenProps) {
  const openFaqs = () =>
    navigation.navigate(SCREEN_NOTIFICATION_FAQ, {
      isDomestic: isStaycation(rootStore.itineraries.selectedItinerary),
    });
  const openVideos = () =>
    navigation.navigate(SCREEN_VIDEO_FEEDS, { itineraryId: rootStore.itineraries.selectedItineraryId });

  return (
    <Screen
      header={<PostBookingHeader navigation={navigation} />}
      edges={['top']}
      backgroundColor="neutral009"
    >
      <Picture
        source={CONSTANT_supportBanner}
        contentFit="contain"
        accessibilityLabel=""
        style={{
          width: '100%',
          height: getDeviceBasedHeight(270),
          // Lets the picture shrink on small phones.
          flexShrink: 1,
          backgroundColor: theme.colors.green011,
        }}
      />
      <Column flexGrow={1} gap={16} padding={16}>
        <Row flexGrow={1}>
          <SupportTab
            title="Live chat"
            subTitle="Send us a message and we’ll reply shortly"
            iconElement={<SupportGlyph name={CONSTANT_supportIcon} />}
            onPress={openChat}
          />
        </Row>
        <Row flexGrow={1} gap={8}>
          <SupportTab
            title="FAQs"
            subTitle="Explore list of common questions"
            iconElement={<SupportGlyph name={CONSTANT_faqFontIcon} />}
            onPress={openFaqs}
          />
          <SupportTab
            title="Videos"
            subTitle="Walkthroughs and live demo videos"
            iconElement={<TelevisionIcon />}
            onPress={openVideos}
          />
        </Row>
      </Column>
    </Screen>
  );
}

const SupportGlyph = ({ name }: { name: string }) => (
  <FontIcon name={name} size={20} color={theme.colors.green010} />
);

function openChat() {
  if (!rootStore.chatDetailsStore.isChatActive) return showAlert('Try again later');
  const { event, click } = analyticsEvents.Chat;
  recordEvent(event, { click: click.openChat });
  chatLauncher();
}
