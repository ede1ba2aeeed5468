import { Touchable } from '#/ui/common/buttons/Touchable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { InfoPill } from './InfoPill';
import { statusPill } from './statusPill';

interface TicketSummaryRowProps {
  subject: string;
  message?: string;
  time: string;
  isClosed?: boolean;
  unReadCount?: number;
  action?: () => void;
}

export function TicketSummaryRow({
  subject,
  message,
  time,
  isClosed = false,
  unReadCount = 0,
  action,
}: TicketSummaryRowProps) {
  return (
    <Touchable
      accessibilityHint={unReadCount ? 'Unread' : undefined}
      gap={4}
      paddingVertical={12}
      paddingHorizontal={24}
      borderBottomWidth={1}
      borderColor="divider"
      backgroundColor={unReadCount ? 'green002' : 'surface'}
      onPress={action}
    >
      <Row alignItems="center" justifyContent="space-between" gap={16}>
        <Text variant="semiBold" numberOfLines={2} color="textPrimary">
          {subject}
        </Text>
        <InfoPill {...statusPill(isClosed)} />
      </Row>
      <Text numberOfLines={1} color="textSecondary">
        {message}
      </Text>
      <Text variant="caption" color="textDisabled">
        {time}
      </Text>
    </Touchable>
  );
}
