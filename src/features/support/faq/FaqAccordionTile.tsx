/*
 * Shows a question that unfolds its answer when it is pressed. Being open is the state of the tile
 * itself, so several tiles can be open at once, and a tile that is mounted anew starts closed.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { HtmlView } from '#/ui/common/html/HtmlView';
import { TurningArrow } from '#/ui/common/lists/TurningArrow';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_primaryLight, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

export interface FaqSection {
  title: string;
  /** The answer as HTML. */
  content: string;
}

const paragraph = {
  fontFamily: CONSTANT_primaryLight,
  fontSize: 14,
  lineHeight: 19,
  color: theme.colors.textSecondary,
};
/**
 * `as const` keeps `'underline'` a literal type; as a plain `string` it wouldn't fit a text style.
 */
const answerStyles = {
  div: paragraph,
  p: paragraph,
  li: paragraph,
  a: { fontFamily: CONSTANT_primarySemiBold, color: theme.colors.brand, textDecorationLine: 'underline' },
} as const;

export function FaqAccordionTile({ title, content }: FaqSection) {
  const [isExpanded, setIsExpanded] = useState(false);

  function toggle() {
    // Has to be called along with the state change, as it animates the next layout and no later
    // one.
    LayoutAnimation.easeInEaseOut();
    setIsExpanded(!isExpanded);
  }

  // A long title is cut to one line while closed and to five while open. The HTML is rendered only
  // while open.
  return (
    <Box backgroundColor={isExpanded ? 'brandTint' : 'surface'}>
      <Touchable
        aria-expanded={isExpanded}
        flexDirection="row"
        alignItems="center"
        gap={16}
        minHeight={64}
        paddingVertical={12}
        paddingHorizontal={24}
        onPress={toggle}
      >
        <Text variant="body" flex={1} numberOfLines={isExpanded ? 5 : 1} color="textPrimary">
          {title}
        </Text>
        <TurningArrow isUp={isExpanded} size={10} />
      </Touchable>
      {isExpanded && (
        <HtmlView
          html={content}
          styleSheet={answerStyles}
          containerStyle={{ paddingHorizontal: 24, paddingBottom: 16 }}
        />
      )}
    </Box>
  );
}
