/*
 * Draws a bar with the contact's photo, name and optional tag, and a button that opens the chat.
 * The contact comes in as a prop and is only displayed; nothing of it is passed on to the chat.
 */
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { chatLauncher } from '#/foundation/chat/chatLauncher';
import type { VisaContact } from '#/stores/records/Visa';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_fifteenthColor, CONSTANT_fourteenthColor } from '#/ui/tokens/colors';

/** Who looks after the visa, and the way to the chat. */
export function VisaCompanionInfo({ contact: { image, name, tag } }: { contact: VisaContact }) {
  // The click is recorded first, so it is sent on its way before the chat launcher takes over.
  function openChat() {
    recordVisaClick('callAccountOwnerBar');
    chatLauncher();
  }

  // A radius of 33 on a 66 by 66 image makes the photo a circle. Its accessibility label is empty
  // because the name stands beside it as text. Without a tag the pill is left out altogether, so
  // no empty badge remains.
  return (
    <Row
      alignItems="center"
      gap={12}
      paddingHorizontal={16}
      paddingVertical={12}
      borderTopWidth={1}
      borderColor="divider"
    >
      <SmartImage source={image} accessibilityLabel="" style={{ width: 66, height: 66, borderRadius: 33 }} />
      <Column flex={1} alignItems="flex-start" gap={2}>
        <Text variant="caption" color="textMuted">
          Your Visa Companion
        </Text>
        <Text variant="subheading" color={CONSTANT_black1}>
          {name}
        </Text>
        {tag ? (
          <Pill
            text={tag}
            textProps={{ fontSize: 12, color: CONSTANT_fifteenthColor }}
            paddingVertical={2}
            backgroundColor={CONSTANT_fourteenthColor}
          />
        ) : null}
      </Column>
      <Button text="Message us" paddingHorizontal={12} onPress={openChat} />
    </Row>
  );
}
