/*
 * Shows a hotel's rating, its number of reviews and a bar for each aspect that guests scored. The
 * three parts are independent, so a missing rating or count leaves the others in place.
 */
import { countOf } from '#/foundation/utils/countOf';
import type { Hotel } from '#/stores/records/Hotel';
import { Each } from '#/ui/common/errors/Each';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { LineBar } from './LineBar';

interface ReviewsProps extends Pick<Hotel, 'customerHappinessScores'> {
  /**
   * A rating of 0 counts as missing and shows no pill.
   */
  rating?: number;
  reviewCount?: number;
}

/**
 * Scores are out of ten, while `LineBar` takes percent: 8.64 fills 86.4% of the bar and reads 8.6.
 * Bars above 66% get the stronger colour, so a 7 has it and a 6 doesn't.
 */
export function Reviews({ rating, reviewCount, customerHappinessScores }: ReviewsProps) {
  // Two columns of 46% fit in a row, and the remaining 8% becomes the space between them.
  return (
    <Column gap={20}>
      <Row alignItems="center" gap={10}>
        {rating ? (
          <Pill
            text={rating}
            textProps={{ variant: 'bodyStrong', color: 'textInverse' }}
            paddingHorizontal={12}
            backgroundColor="primary004"
          />
        ) : null}
        {reviewCount ? (
          <Text color="textMuted">
            <Text variant="bodyStrong" color="textPrimary">
              Exceptional
            </Text>
            {` from ${countOf(reviewCount, 'review')}`}
          </Text>
        ) : null}
      </Row>
      <Row flexWrap="wrap" justifyContent="space-between" rowGap={16}>
        <Each of={customerHappinessScores}>
          {({ scoreType, score }) => (
            <Column width="46%" gap={6}>
              <LineBar lineFilledWidth={score * 10} height={4} borderRadius={8} />
              <Row justifyContent="space-between" gap={8}>
                <Text variant="small" color="textSecondary">
                  {scoreType}
                </Text>
                <Text variant="smallStrong" flexShrink={0} color="textPrimary">
                  {Math.round(score * 10) / 10}
                </Text>
              </Row>
            </Column>
          )}
        </Each>
      </Row>
    </Column>
  );
}
