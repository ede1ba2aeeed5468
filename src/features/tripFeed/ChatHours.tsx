import { observer } from 'mobx-react-lite';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { CONSTANT_chatOfflineAction, CONSTANT_chatOfflineMessage } from '#/foundation/constants/uiTexts';
import { openDialer } from '#/foundation/utils/openDialer';
import { rootStore } from '#/stores/rootStore';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

/** Says when nobody answers in the chat, and whom to call instead. */
export const ChatHours = observer(function ChatHours() {
  const { isOffHours, currentTime, offlineContact } = rootStore.chatDetailsStore;
  if (!isOffHours) return null;

  function call() {
    const { event, click } = analyticsEvents.TripFeed;
    recordEvent(event, { click: click.chatOfflineContact });
    openDialer(offlineContact);
  }

  return (
    <Box role="status" paddingVertical={8} paddingHorizontal={24} backgroundColor="neutral008">
      <Text textAlign="center" color="neutral001">
        {CONSTANT_chatOfflineMessage.replace(':time', currentTime)}
      </Text>
      <Text textAlign="center" color="neutral001">
        <TextLink variant="semiBold" onPress={call}>
          Call us
        </TextLink>
        {CONSTANT_chatOfflineAction}
      </Text>
    </Box>
  );
});
