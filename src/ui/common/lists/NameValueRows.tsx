/*
 * Lists pairs of texts in rows, the name at the start and the value pushed to the end. Both texts
 * share one set of line settings and differ in colour, alignment and the style given by the
 * caller.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade2 } from '#/ui/tokens/colors';

interface NameValue {
  name: string;
  /**
   * Passed on as it is, without a test for emptiness: a 0 is handed to the text like other values,
   * and a row whose value is null or missing keeps its name.
   */
  value?: string | number | null;
}

export interface NameValueRowsProps {
  /** Empty entries are left out. */
  sections: readonly (NameValue | null | undefined | false | '')[];
  containerStyle?: StyleProp<ViewStyle>;
  leftFontStyle?: StyleProp<TextStyle>;
  rightFontStyle?: StyleProp<TextStyle>;
  /** The style of each row. */
  textWrapperStyle?: StyleProp<ViewStyle>;
  /** Shows long values whole. Otherwise each row is one line. */
  isWrapping?: boolean;
}

/** Names on the left, their values on the right. */
export function NameValueRows({
  sections,
  containerStyle,
  leftFontStyle,
  rightFontStyle,
  textWrapperStyle,
  isWrapping = false,
}: NameValueRowsProps) {
  // This looks at the unfiltered list. One that holds nothing but empty entries still draws the
  // column with its top margin.
  if (sections.length === 0) return null;
  // An undefined `numberOfLines` sets no limit, so long texts wrap; 1 cuts them off at the end of
  // the line.
  const line = { numberOfLines: isWrapping ? undefined : 1, fontSize: 17, lineHeight: 24 };
  return (
    <Column marginTop={16} style={containerStyle}>
      {sections
        .filter((row) => !!row)
        .map(({ name, value }, index) => (
          <Row
            key={index}
            justifyContent="space-between"
            gap={16}
            paddingVertical={4}
            style={textWrapperStyle}
          >
            <Text {...line} color={CONSTANT_shade2} style={leftFontStyle}>
              {name}
            </Text>
            <Text {...line} textAlign="right" color={CONSTANT_black1} style={rightFontStyle}>
              {value}
            </Text>
          </Row>
        ))}
    </Column>
  );
}
