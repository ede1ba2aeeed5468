/*
 * Lists questions under a heading that scrolls with them, and leaves the unfolding to
 * `FaqAccordionTile`. The screens turn their stored entries into sections with `toFaqSection`
 * before they pass them in.
 */
import { FlatList } from 'react-native';

import type { FaqEntry } from '#/stores/records/Support';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { FaqAccordionTile, type FaqSection } from './FaqAccordionTile';

interface FaqAccordionListProps {
  /**
   * When left out it counts as an empty list, and just the heading shows.
   */
  faqSections?: readonly FaqSection[];
  /** A link at the right of the heading. */
  supportCta?: string;
  /**
   * Reached through the link alone, so it has no effect without `supportCta`.
   */
  supportAction?: () => void;
}

export const toFaqSection = ({ question, answer }: FaqEntry): FaqSection => ({
  title: question,
  content: answer,
});

/** A scrolling list of questions that unfold their answers. */
export function FaqAccordionList({
  faqSections = [],
  supportCta,
  supportAction = () => {},
}: FaqAccordionListProps) {
  const heading = (
    <Row justifyContent="space-between" gap={16} paddingVertical={16} paddingHorizontal={24}>
      <Text role="heading" variant="smallStrong" color="textMuted">
        Frequently Asked Questions
      </Text>
      {supportCta ? (
        <TextLink variant="smallStrong" color="brand" textDecorationLine="underline" onPress={supportAction}>
          {supportCta}
        </TextLink>
      ) : null}
    </Row>
  );

  // The sections have no `key` or `id`, so FlatList keys the rows by index: the open state of a
  // tile belongs to its position, not to its question.
  return (
    <FlatList
      data={faqSections}
      ListHeaderComponent={heading}
      contentContainerStyle={{ gap: 2 }}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <FaqAccordionTile {...item} />
        </WidgetBoundary>
      )}
    />
  );
}
