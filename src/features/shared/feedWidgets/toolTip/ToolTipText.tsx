/*
 * Title, text and quote stand below each other, each left out when it is missing or empty.
 * `ToolTip` chooses the side, and the column's gap appears only between parts that are rendered.
 */
import { StyleSheet } from 'react-native';

import type { ToolTipData } from '#/stores/records/TripFeedWidget';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1 } from '#/ui/tokens/colors';
import { CONSTANT_quotationMarkImage } from '#/ui/tokens/images';

/**
 * All three texts are optional, so any mix of them is valid, but the side must be given.
 */
interface ToolTipTextProps extends Partial<Pick<ToolTipData, 'title' | 'text' | 'quote'>> {
  textAlign: 'left' | 'right';
}

/**
 * `alignItems` moves the blocks to their side, while `textAlign` moves the lines within a block; a
 * text that wraps needs both. The text is cut after five lines and the quote after two, but the
 * title may run on.
 */
export function ToolTipText({ title, text, quote, textAlign }: ToolTipTextProps) {
  return (
    <Column gap={8} alignItems={textAlign === 'right' ? 'flex-end' : 'flex-start'}>
      {title ? (
        <Text
          role="heading"
          variant="semiBold"
          fontSize={20}
          lineHeight={22}
          textAlign={textAlign}
          color={CONSTANT_black1}
        >
          {title}
        </Text>
      ) : null}
      {text ? (
        <Text fontSize={15} lineHeight={18} numberOfLines={5} textAlign={textAlign} color={CONSTANT_shade1}>
          {text}
        </Text>
      ) : null}
      {quote ? (
        <Row gap={8}>
          <SmartImage source={CONSTANT_quotationMarkImage} style={styles.quotationMark} />
          <Text
            fontSize={17}
            lineHeight={22}
            fontStyle="italic"
            numberOfLines={2}
            textAlign={textAlign}
            color={CONSTANT_shade1}
          >
            {quote}
          </Text>
        </Row>
      ) : null}
    </Column>
  );
}

/**
 * Only the mark has a fixed size; the quote beside it sets its own.
 */
const styles = StyleSheet.create({ quotationMark: { width: 20, height: 20 } });
