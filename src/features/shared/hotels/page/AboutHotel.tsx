import { ReadMoreCard } from '#/features/shared/hotels/ReadMoreCard';
import { htmlToPlainText } from '#/foundation/utils/htmlToPlainText';
import { Text } from '#/ui/primitives/Text';

const labels = { more: 'Read more', less: 'Read less' };

/** The first four lines of a description in HTML, and the rest on request. */
export function AboutHotel({ description }: { description: string }) {
  const text = htmlToPlainText(description);
  return (
    <ReadMoreCard data={text} labels={labels} showViewLess>
      {(_, isCollapsed) => (
        <Text numberOfLines={isCollapsed ? 4 : undefined} lineHeight={20} color="textSecondary">
          {text}
        </Text>
      )}
    </ReadMoreCard>
  );
}
