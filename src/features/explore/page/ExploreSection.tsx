/*
 * Draws a heading with an optional link beside it and, below, an optional row of cards that
 * scrolls sideways. The two parts are independent: a section may have a heading without cards or
 * cards without a heading.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type TextStyle } from 'react-native';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface ExploreSectionProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** The text of the link. An empty text hides the title, too. */
  rightText?: string;
  link?: string;
  modalData?: object;
  /** Cards below the title, side by side. */
  children?: ReactNode;
}

/** The heading of a part of a page. */
export function ExploreSection({
  title,
  titleStyle,
  rightText = 'See all',
  link,
  modalData,
  children,
}: ExploreSectionProps) {
  // A title without `link` stands alone, without "See all". With an empty `rightText` the whole
  // heading goes, link included, while the cards remain.
  return (
    <>
      {title && rightText ? (
        <Row alignItems="center" justifyContent="space-between" gap={16} paddingHorizontal={16}>
          <Text role="heading" variant="heading" color={CONSTANT_black1} style={titleStyle}>
            {title}
          </Text>
          {link ? (
            <Touchable
              role="link"
              flexDirection="row"
              alignItems="center"
              gap={4}
              onPress={() => deepLinkRouter(link, modalData)}
            >
              <Text fontSize={14} color="primary004">
                {rightText}
              </Text>
              <Icon name="ChevronRight" width={12} fill="primary004" />
            </Touchable>
          ) : null}
        </Row>
      ) : null}
      {children ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inset}>
          {children}
        </ScrollView>
      ) : null}
    </>
  );
}

/**
 * Belongs to the scrolled content and not to the scroll view, so the first card starts 16 from the
 * edge but cards can still move up to the edge of the screen.
 */
const inset = { paddingHorizontal: 16 };
