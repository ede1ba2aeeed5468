/*
 * Draws a title, a description or both, each held to one line, and leaves out whichever is
 * missing.
 */
import type { StyleProp, TextStyle } from 'react-native';

import type { Styled } from '#/catalogue/Styled';
import { Column } from '#/ui/primitives/Column';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface ExploreSectionTitleProps extends Styled {
  title?: string;
  titleColor?: Color;
  description?: string;
  descriptionTextStyle?: StyleProp<TextStyle>;
}

export function ExploreSectionTitle({
  title,
  titleColor = CONSTANT_black1,
  description,
  descriptionTextStyle,
  containerStyle,
}: ExploreSectionTitleProps) {
  // Without this, an empty column would still take up its margins and whatever space
  // `containerStyle` asks for.
  if (!title && !description) return null;
  // An empty string counts as missing here, so it leaves neither a blank line nor the gap of 4
  // that separates the two texts.
  return (
    <Column gap={4} marginHorizontal={16} style={containerStyle}>
      {title ? (
        <Text role="heading" variant="semiBold" numberOfLines={1} color={titleColor}>
          {title}
        </Text>
      ) : null}
      {description ? (
        <Text numberOfLines={1} color={CONSTANT_black1} style={descriptionTextStyle}>
          {description}
        </Text>
      ) : null}
    </Column>
  );
}
