/*
 * Draws the band above the checklist, with the count in words on the left and the same progress as
 * a ring on the right.
 */
import { CircularPercentIndicator } from '#/ui/common/loaders/CircularPercentIndicator';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

/**
 * The checklist screen spreads the result of countChecklist into these props, so the names have to
 * match its fields. The percentage is not worked out here: 6 and 12 give "6 of 12 completed",
 * while the ring shows whatever percentage is passed.
 */
interface ChecklistProgressHeaderProps {
  totalCompleted: number;
  totalItems: number;
  percentageCompleted: number;
}

export function ChecklistProgressHeader({
  totalCompleted,
  totalItems,
  percentageCompleted,
}: ChecklistProgressHeaderProps) {
  return (
    <Row alignItems="center" gap={16} height={104} paddingHorizontal={24} backgroundColor="primary007">
      <Column flex={1} gap={4}>
        <Text variant="heading" color="textInverse">
          Get ready for your vacation
        </Text>
        <Text variant="body" color="textInverse">
          {`${totalCompleted} of ${totalItems} completed`}
        </Text>
      </Column>
      <CircularPercentIndicator
        percent={percentageCompleted}
        width={80}
        height={80}
        completedColor={theme.colors.primary002}
        incompleteColor={theme.colors.neutral012}
      />
    </Row>
  );
}
