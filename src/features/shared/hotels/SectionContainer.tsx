import type { BoxProps } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text, type TextProps } from '#/ui/primitives/Text';

interface SectionContainerProps extends BoxProps {
  /** A small label above the title. */
  name?: string;
  title?: string;
  /** A text that follows the title on its line. */
  subText?: string;
  /** Props that override those of the title, such as `numberOfLines`. */
  textContainer?: TextProps;
  /** Makes the title white, for a dark background. */
  qlmExclusive?: boolean;
}

/** A white block of a hotel's page. Other props override the block's style. */
export function SectionContainer({
  name,
  title,
  subText,
  textContainer,
  qlmExclusive,
  children,
  ...props
}: SectionContainerProps) {
  return (
    <Column gap={12} marginBottom={4} padding={20} backgroundColor="surface" {...props}>
      {name ? (
        <Text variant="captionStrong" marginBottom={-8} color="yellow003">
          {name}
        </Text>
      ) : null}
      {title || subText ? (
        <Text
          role="heading"
          variant="heading"
          numberOfLines={1}
          color={qlmExclusive ? 'textInverse' : 'textPrimary'}
          {...textContainer}
        >
          {title}
          {subText ? (
            <Text variant="body" color="textMuted">
              {subText}
            </Text>
          ) : null}
        </Text>
      ) : null}
      {children}
    </Column>
  );
}
