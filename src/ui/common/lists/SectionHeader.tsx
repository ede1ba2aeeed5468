/*
 * Draws a section title followed by a line that fills what is left of the row. The two parts are
 * separate boxes with bottom borders of their own, which is why the part under the title can be
 * darker and thicker than the rest.
 */
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade3 } from '#/ui/tokens/colors';

export interface SectionHeaderProps {
  sectionName: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The style of the rule beside the name. */
  placeholderStyle?: StyleProp<ViewStyle>;
  /**
   * Receives the layout event of the whole row, from which a caller can read its position and
   * height.
   */
  setOnLayout?: (event: LayoutChangeEvent) => void;
}

/** An underlined title in capitals, with a thin rule to the end of the row. */
export function SectionHeader({
  sectionName,
  containerStyle,
  textStyle,
  placeholderStyle,
  setOnLayout,
}: SectionHeaderProps) {
  // The title's box may shrink when the name is long, while the second box grows into the free
  // width. The padding belongs to the text, so it sets the distance between the letters and their
  // underline.
  return (
    <Row
      minHeight={32}
      marginTop={24}
      marginBottom={16}
      backgroundColor="surface"
      style={containerStyle}
      onLayout={setOnLayout}
    >
      <Box flexShrink={1} borderBottomWidth={1} borderColor={CONSTANT_black2}>
        <Text
          role="heading"
          variant="smallStrong"
          letterSpacing={1.5}
          paddingBottom={13}
          color={CONSTANT_black2}
          style={textStyle}
        >
          {sectionName.toUpperCase()}
        </Text>
      </Box>
      <Box flex={1} borderBottomWidth={0.5} borderColor={CONSTANT_shade3} style={placeholderStyle} />
    </Row>
  );
}
