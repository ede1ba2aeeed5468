import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { CommentBox } from './CommentBox';
import type { DayAnswerProps } from './DayAnswer';
import { Thumbs } from './Thumbs';

interface DayReviewCardProps extends DayAnswerProps {
  date: string;
  cityName?: string;
}

/** Asks about the day as a whole. */
export function DayReviewCard({ date, cityName, ...props }: DayReviewCardProps) {
  const { answer, marksMissing, onChange } = props;
  return (
    <>
      <Column
        alignItems="center"
        justifyContent="center"
        gap={6}
        minHeight={130}
        borderWidth={1}
        borderRadius={12}
        borderColor={marksMissing && answer.isLiked === undefined ? 'danger' : 'green018'}
        backgroundColor="green014"
      >
        <Text color="textSecondary">{[date, cityName].filter(Boolean).join(' • ')}</Text>
        <Text role="heading" variant="title" color="textPrimary">
          {'How was your day? '}
        </Text>
        <Thumbs
          subject="the day"
          isLiked={answer.isLiked}
          onChange={(isLiked) => onChange({ ...answer, isLiked })}
        />
      </Column>
      <CommentBox {...props} aria-label="Comment on the day" height={100} />
    </>
  );
}
