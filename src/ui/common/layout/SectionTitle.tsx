/*
 * Stacks a small title, a title and a description, with the same gap between those that are drawn.
 * The title is drawn in any case, while the other two leave no gap behind when they are missing or
 * empty.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

export interface SectionTitleProps {
  /** Stands above the title in small capitals. */
  smallTitle?: string;
  title: string;
  description?: string;
  /**
   * One line by default, after which a longer title is cut off. The description has a fixed limit
   * of three lines.
   */
  titleNumberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  smallTitleTextStyle?: StyleProp<TextStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
}

/** Heads a page of the sign-in or of the first questions. */
export function SectionTitle({
  smallTitle,
  title,
  description,
  titleNumberOfLines = 1,
  containerStyle,
  smallTitleTextStyle,
  titleTextStyle,
  descriptionTextStyle,
}: SectionTitleProps) {
  // The style props come after the settings of each text, and are meant for changing a single
  // page's look.
  return (
    <Column gap={8} style={containerStyle}>
      {smallTitle ? (
        <Text
          variant="captionStrong"
          letterSpacing={1}
          textTransform="uppercase"
          color="primary003"
          style={smallTitleTextStyle}
        >
          {smallTitle}
        </Text>
      ) : null}
      <Text
        role="heading"
        variant="semiBold"
        fontSize={22}
        lineHeight={28}
        numberOfLines={titleNumberOfLines}
        color="textPrimary"
        style={titleTextStyle}
      >
        {title}
      </Text>
      {description ? (
        <Text variant="body" numberOfLines={3} color="textSecondary" style={descriptionTextStyle}>
          {description}
        </Text>
      ) : null}
    </Column>
  );
}
