/*
 * Shows a still picture of a search screen: the category row, a thin dividing line and three equal
 * results. Its text is fixed, and a container style is all it takes.
 */
import type { Styled } from '#/catalogue/Styled';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1, CONSTANT_shade3, CONSTANT_shade5dot5 } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

import { SearchCategoryPills } from './SearchCategoryPills';

export function SearchScreenMock({ containerStyle }: Styled) {
  // The category row gets no categories, so it draws no pills but keeps its padding of 16 above
  // and below.
  return (
    <Box style={containerStyle}>
      <SearchCategoryPills />
      <Box height={1} marginBottom={8} backgroundColor={CONSTANT_shade3} />
      <Result />
      <Result />
      <Result />
    </Box>
  );
}

/**
 * The border belongs to the inner row, so the line starts to the right of the heart instead of
 * running under it. The text takes the free width and wraps, and its right margin of 48 keeps it
 * away from the arrow.
 */
function Result() {
  return (
    <Row alignItems="center" gap={12} marginHorizontal={16}>
      <Text variant="body">❤️</Text>
      <Row
        flex={1}
        alignItems="center"
        paddingVertical={16}
        borderBottomWidth={1}
        borderBottomColor={CONSTANT_shade5dot5}
      >
        <Text variant="body" flex={1} marginRight={48} color={CONSTANT_black1}>
          An epic 16 night Europe itinerary to rekindle the wonder in your eyes
        </Text>
        <FontIcon name={CONSTANT_arrowRight} size={14} color={CONSTANT_shade1} />
      </Row>
    </Row>
  );
}
