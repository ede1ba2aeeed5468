/*
 * Renders one pressable search result: a thumbnail, up to two lines of text and, when given, a
 * deal flare and a tag. The text may shrink, so a long one wraps instead of pushing the flare and
 * tag out of the row.
 */
import type { ReactNode } from 'react';

import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_dealsFlare } from '#/ui/tokens/animations';

import { SearchThumbnail } from './SearchThumbnail';
import { Tag } from './Tag';

interface SearchLineItemProps {
  text: ReactNode;
  image?: string;
  /** A glyph, shown when there is no image. */
  icon?: string;
  /**
   * An empty text shows no tag. The check below yields null for it, since React Native can't
   * render a bare string outside a Text.
   */
  tagText?: string;
  isDeals?: boolean;
  noBorder?: boolean;
  onPress: () => void;
}

export function SearchLineItem(props: SearchLineItemProps) {
  const { text, image, icon, tagText, isDeals, noBorder, onPress } = props;
  return (
    <Touchable
      role="link"
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={12}
      borderBottomWidth={noBorder ? 0 : 1}
      borderColor="divider"
      onPress={onPress}
    >
      <SearchThumbnail image={image} icon={icon} size={40} />
      <Text variant="body" flexShrink={1} numberOfLines={2} color="textPrimary">
        {text}
      </Text>
      {isDeals && (
        <Box role="img" aria-label="Deal" width={12} height={25} marginVertical={6}>
          <Animation source={CONSTANT_dealsFlare} autoPlay loop />
        </Box>
      )}
      {tagText ? <Tag text={tagText} containStyle={atEnd} /> : null}
    </Touchable>
  );
}

/**
 * The automatic margin takes up the row's free space and moves the tag to the far edge. The
 * constant is read only on render, so it may stand below the component.
 */
const atEnd = { marginLeft: 'auto' } as const;
