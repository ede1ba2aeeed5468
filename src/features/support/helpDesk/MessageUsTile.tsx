/*
 * Draws a line of text above a "Message Us" button. Where the button leads is up to the caller:
 * `FaqScreen` opens the chat, `SupportCenterScreen` the contact screen.
 */
import { CONSTANT_helpDeskText } from '#/foundation/constants/uiTexts';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

interface MessageUsTileProps {
  /**
   * When left out, a shared text of the help desk stands in, as it does on both of those screens.
   */
  contactText?: string;
  contactAction: () => void;
}

/** The footer of a screen. */
export function MessageUsTile({
  contactText = CONSTANT_helpDeskText.faqNotFoundText,
  contactAction,
}: MessageUsTileProps) {
  return (
    <Column
      alignItems="center"
      gap={12}
      padding={16}
      borderTopWidth={1}
      borderColor="divider"
      backgroundColor="surface"
    >
      <Text variant="body" textAlign="center" color="textSecondary">
        {contactText}
      </Text>
      <ActionButton
        text="Message Us"
        textColor={theme.colors.textInverse}
        icon={CONSTANT_arrowRight}
        iconSize={12}
        rightIcon
        action={contactAction}
      />
    </Column>
  );
}
