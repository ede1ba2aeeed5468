/*
 * Draws a notice card over a gradient: a top row with an icon and a tilted stamp, then a title,
 * the error text and a button. Just the error is required; an icon, stamp or title that is missing
 * or empty is left out. The remaining box props are spread last onto the column, so a caller can
 * override its gap, padding or corners.
 */
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { WarmGradient } from './WarmGradient';

interface InclusionLineItemSoldOutProps extends Omit<BoxProps, 'children'> {
  title?: string;
  error: string;
  icon?: IconSource;
  /** The text of the stamp. */
  type?: string;
  /**
   * Has no effect without `cta`, which alone decides whether the button is drawn.
   */
  ctaText?: string;
  /**
   * Called without arguments, so the press event doesn't reach it.
   */
  cta?: () => void;
}

/** Shown in place of an item that has no price. */
export function InclusionLineItemSoldOut({
  title,
  error,
  icon,
  type,
  ctaText,
  cta,
  ...props
}: InclusionLineItemSoldOutProps) {
  // The gradient comes first so that the rest is painted over it, and the hidden overflow cuts it
  // to the rounded corners.
  return (
    <Column gap={4} padding={20} borderRadius={12} overflow="hidden" {...props}>
      <WarmGradient />
      <Row alignItems="center" marginBottom={12}>
        {icon ? (
          <Box padding={12} borderRadius={8} backgroundColor="yellow010">
            {drawIcon(icon, { width: 20, fill: 'yellow013' })}
          </Box>
        ) : null}
        {type ? (
          <Box
            marginLeft="auto"
            paddingVertical={6}
            borderTopWidth={2}
            borderBottomWidth={2}
            borderColor="yellow25"
            opacity={0.6}
            transform={[{ rotate: '-14deg' }]}
          >
            <Text variant="semiBold" letterSpacing={0.5} color="yellow25">
              {type}
            </Text>
          </Box>
        ) : null}
      </Row>
      {title ? (
        <Text variant="heading" color="red010">
          {title}
        </Text>
      ) : null}
      <Text color="red010">{error}</Text>
      {cta && (
        <Button
          text={ctaText}
          icon="ChevronRight"
          iconPosition="right"
          iconProps={{ width: 12 }}
          alignSelf="flex-start"
          height={36}
          marginTop={12}
          paddingHorizontal={14}
          backgroundColor="red010"
          onPress={() => cta()}
        />
      )}
    </Column>
  );
}
