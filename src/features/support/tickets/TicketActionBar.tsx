import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Row } from '#/ui/primitives/Row';
import { theme } from '#/ui/tokens/colors';

interface TicketActionBarProps {
  cancelAction: () => void;
  sendAction: () => void;
  /** Stands in place of the Send button while the message is under way. */
  sendingText?: string;
  disabledSendButton?: boolean;
}

const { brand, surface, textInverse } = theme.colors;
const button = { width: '40%' } as const;

/** The footer of a screen. */
export function TicketActionBar({
  cancelAction,
  sendAction,
  sendingText,
  disabledSendButton,
}: TicketActionBarProps) {
  return (
    <Row
      alignItems="center"
      justifyContent="space-evenly"
      height={56}
      borderTopWidth={1}
      borderColor="divider"
    >
      <ActionButton
        text="Cancel"
        hasBorder
        textColor={brand}
        color={surface}
        containerStyle={button}
        action={cancelAction}
      />
      {sendingText ? (
        <ActionButton
          text={sendingText}
          lightBoxMode
          textColor={brand}
          color={surface}
          containerStyle={button}
        />
      ) : (
        <ActionButton
          text="Send"
          textColor={textInverse}
          containerStyle={button}
          disabled={disabledSendButton}
          action={sendAction}
        />
      )}
    </Row>
  );
}
