/*
 * Lays out categories as pills in a row that scrolls sideways. The parent holds the choice and
 * passes it back in. A category's text serves as its key and its identity, so texts must be unique
 * within the list.
 */
import { ScrollView } from 'react-native';

import type { Styled } from '#/catalogue/Styled';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { Box } from '#/ui/primitives/Box';

import { SearchCategoryPill } from './SearchCategoryPill';

export interface SearchCategory {
  /** As the back end names it, "LAID_BACK". */
  text: string;
  emoji?: string;
}

interface SearchCategoryPillsProps extends Styled {
  categories?: readonly SearchCategory[];
  /**
   * Matched by text, so an equal copy of a category is also shown as selected. Without it no pill
   * is.
   */
  selectedCategory?: SearchCategory;
  /**
   * Gets the category object from the list, with its raw text rather than the formatted label on
   * the pill.
   */
  selectCategory?: (category: SearchCategory) => void;
}

export function SearchCategoryPills({
  categories = [],
  selectedCategory,
  selectCategory,
  containerStyle,
}: SearchCategoryPillsProps) {
  return (
    <Box marginLeft={16} paddingVertical={16} style={containerStyle}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {categories.map((category) => (
          <SearchCategoryPill
            key={category.text}
            emoji={category.emoji}
            text={formatEnumLabel(category.text)}
            isSelected={category.text === selectedCategory?.text}
            action={() => selectCategory?.(category)}
          />
        ))}
      </ScrollView>
    </Box>
  );
}
