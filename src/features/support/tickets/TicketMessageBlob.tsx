import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

interface TicketMessageBlobProps {
  isAdmin: boolean;
  name: string;
  message: string;
  time: string;
}

export function TicketMessageBlob({ isAdmin, name, message, time }: TicketMessageBlobProps) {
  return (
    <Column gap={6} paddingVertical={12} paddingHorizontal={24}>
      <Text variant="smallStrong" color={isAdmin ? 'brand' : 'textMuted'}>
        {name}
      </Text>
      <Text selectable fontSize={16} lineHeight={20} color="textPrimary">
        {message}
      </Text>
      <Text variant="caption" color="textDisabled">
        {time}
      </Text>
    </Column>
  );
}
