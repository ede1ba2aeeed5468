/*
 * Draws the topics as the rows of one card. The title is also the key of a row, so no two topics
 * may share one.
 */
import { HelpCard } from './HelpCard';
import { HelpSectionTile, type HelpTopic } from './HelpSectionTile';

interface HelpSectionGroupProps {
  categoryTitle?: string;
  categories: readonly HelpTopic[];
  disableIcons?: boolean;
}

export function HelpSectionGroup({ categoryTitle, categories, disableIcons }: HelpSectionGroupProps) {
  return (
    <HelpCard title={categoryTitle}>
      {categories.map((topic) => (
        <HelpSectionTile key={topic.title} {...topic} disableIcons={disableIcons} />
      ))}
    </HelpCard>
  );
}
