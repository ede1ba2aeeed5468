/*
 * Shows a title and HTML, cut to a fixed height with a fade and a link when they are too tall. The
 * content is first drawn in full, its layout reports the height, and only then is it decided
 * whether to cut. The link flips the expanded state, which changes the outer box but not the
 * measured view inside it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { TextLink } from '#/ui/common/buttons/TextLink';
import { HtmlView } from '#/ui/common/html/HtmlView';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_whiteAlpha } from '#/ui/tokens/colors';

export interface CollapsibleHtmlTextProps {
  /** With or without tags. */
  content?: string;
  title?: string;
  expandText?: string;
  collapseText?: string;
}

/**
 * The limit covers title and text together. A height of 192 is still shown whole; 193 is cut.
 */
const COLLAPSED_HEIGHT = 192;

/** A text of any length, of which at first only the beginning is shown. */
export function CollapsibleHtmlText({
  content,
  title,
  expandText = 'Read more...',
  collapseText = 'Hide...',
}: CollapsibleHtmlTextProps) {
  // Stays 0 until the first layout, so nothing is cut before it is measured. The measured view
  // must not shrink within the cut box, or it would report 192 and no longer count as long.
  const [height, setHeight] = useState(0);
  const [isExpanded, setIsExpanded] = useState(false);
  // Stands after the hooks, which must run in the same order on every draw.
  if (!content) return null;

  const isLong = height > COLLAPSED_HEIGHT;
  const isCut = isLong && !isExpanded;
  const toggle = () => {
    // Must come before the state change, as it animates the layout that follows next.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  };

  return (
    <Column gap={8} marginTop={24}>
      <Box height={isCut ? COLLAPSED_HEIGHT : undefined} overflow="hidden">
        <View style={{ flexShrink: 0 }} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {title ? (
            <Text
              role="heading"
              variant="semiBold"
              marginBottom={8}
              fontSize={17}
              lineHeight={24}
              color={CONSTANT_black2}
            >
              {title}
            </Text>
          ) : null}
          <HtmlView html={content} />
        </View>
        {isCut && (
          <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
            <LinearGradient
              colors={[0, 0, 0.3, 0.9].map(CONSTANT_whiteAlpha) as [string, string]}
              locations={[0.25, 0.5, 0.8, 1]}
              style={{ flex: 1 }}
            />
          </View>
        )}
      </Box>
      {isLong && (
        <TextLink variant="semiBold" fontSize={15} lineHeight={20} textDecorationLine="none" onPress={toggle}>
          {isExpanded ? collapseText : expandText}
        </TextLink>
      )}
    </Column>
  );
}
