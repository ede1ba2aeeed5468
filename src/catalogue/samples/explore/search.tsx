/*
 * Shows the search row in three variants, one below the other, so that they can be compared in a
 * single sample.
 */
import type { Samples } from '#/catalogue/stories';
import { SearchLineItem } from '#/features/search/SearchLineItem';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_hotelIcon } from '#/ui/tokens/glyphNames';

/**
 * Spread into each row; pressing one has no effect, as the handler just returns undefined.
 */
const row = { icon: CONSTANT_hotelIcon, onPress: () => undefined };

export const searchLineItemSamples: Samples = {
  'Plain, as a deal, and with a tag': () => (
    <Box paddingHorizontal={16}>
      <SearchLineItem {...row} text="Paris for two" />
      <SearchLineItem {...row} text="A weekend at Cavelossim Bay" isDeals />
      <SearchLineItem {...row} text="Island days" tagText="Trending" noBorder />
    </Box>
  ),
};
