import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

import { FaqCategoryIcons } from './FaqCategoryIcons';

/** Keeps its place also for a category that has no icon. */
export function CategoryIcon({ categoryId = 0 }: { categoryId?: number }) {
  const glyph = FaqCategoryIcons[categoryId];
  return (
    <Box width={20}>{glyph ? <FontIcon name={glyph} size={20} color={theme.colors.textMuted} /> : null}</Box>
  );
}
