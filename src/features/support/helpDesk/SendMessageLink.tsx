/*
 * Draws a link that opens the chat with the type `Other`. It passes no `ticket_id`, unlike a row
 * of `SupportTicketsSection`, which opens a ticket that exists.
 */
import { SCREEN_PELMAR_CHAT } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

/** Starts a ticket for the back office. */
export function SendMessageLink({ itineraryId }: { itineraryId?: string }) {
  // The trip may be undefined, as `HelpDeskView` also shows this link when no trip is selected.
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={6}
      onPress={() => navigateTo(SCREEN_PELMAR_CHAT, { type: 'Other', itineraryId })}
    >
      <Text variant="semiBold" color="primary003">
        Send message
      </Text>
      <FontIcon name={CONSTANT_arrowRight} size={10} color={theme.colors.primary003} />
    </Touchable>
  );
}
