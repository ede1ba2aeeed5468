/*
 * Draws a card in the shared visa outline that is tappable as a whole: a glyph on the left, then a
 * line with title, subtitle, arrow and unread dot, and an info text below. The component is
 * stateless, so what appears depends on the props alone.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

import { InfoDot } from './InfoDot';
import { visaCard } from './visaCard';

interface VisaClickableTileProps {
  title?: string;
  subTitle?: string;
  infoText?: string;
  /** A glyph name. */
  tileIcon?: string;
  titleColor?: Color;
  infoColor?: Color;
  /**
   * Adds an InfoDot labelled 'New updates'. Its automatic left margin pushes it to the far end of
   * the title line, whether or not the arrow is there.
   */
  hasUnread?: boolean;
  /** Leaves out the arrow. */
  hideAction?: boolean;
  onPress: () => void;
}

/**
 * The glyph, title and arrow share titleColor, while the subtitle and info text share infoColor.
 * Hiding the arrow leaves the tile tappable, since onPress sits on the outer Touchable.
 */
export function VisaClickableTile({
  title,
  subTitle,
  infoText,
  tileIcon,
  titleColor = CONSTANT_black1,
  infoColor = CONSTANT_black2,
  hasUnread = false,
  hideAction = false,
  onPress,
}: VisaClickableTileProps) {
  return (
    <Touchable {...visaCard} flexDirection="row" gap={12} padding={16} onPress={onPress}>
      <FontIcon name={tileIcon} size={22} color={titleColor} />
      <Column flex={1} gap={4}>
        <Row alignItems="center" gap={6}>
          <Text variant="heading" flexShrink={1} color={titleColor}>
            {title}
          </Text>
          {subTitle ? <Text color={infoColor}>{subTitle}</Text> : null}
          {!hideAction && <FontIcon name={CONSTANT_arrowRight} size={14} color={titleColor} />}
          {hasUnread ? <InfoDot accessible role="img" aria-label="New updates" marginLeft="auto" /> : null}
        </Row>
        {infoText ? (
          <Text variant="body" color={infoColor}>
            {infoText}
          </Text>
        ) : null}
      </Column>
    </Touchable>
  );
}
