/*
 * Draws an offer as one touchable surface: a picture with a discount badge and tags laid over it,
 * and below it a bordered column with the title, the travel period and the terms. `DiscountBadge`
 * and `Tag` are the pieces on the picture. The texts are written into the markup, and only the
 * press and the container's style come from outside.
 */
import type { Styled } from '#/catalogue/Styled';
import { CONSTANT_imgixBaseUrl } from '#/foundation/config/envConfig';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1, CONSTANT_shade4 } from '#/ui/tokens/colors';
import { CONSTANT_transferIcon } from '#/ui/tokens/glyphNames';

const HIGHLIGHT = '#1FC0E5';
/**
 * Made once for the module, so each render hands over the same object.
 */
const picture = { uri: `${CONSTANT_imgixBaseUrl}/images/city/2400xh/rome.jpg` };

/** The mock-up of an offer. Its content is fixed. */
export function DealCard({ action, containerStyle }: Styled & { action?: () => void }) {
  // The picture's height follows the window: a width of 375 gives 375 × 0.72 × 89 / 135 = 178. The
  // card's own margins aren't taken off first.
  const { width } = useWindowSize();
  // The badge and the tags are children of the picture and placed absolutely, so their offsets
  // count from its edges. `overflow="hidden"` is what cuts the picture to the rounded top corners.
  // The column below has no top border because it meets the picture there.
  return (
    <Touchable
      margin={16}
      borderTopLeftRadius={8}
      borderTopRightRadius={8}
      overflow="hidden"
      activeOpacity={0.8}
      style={containerStyle}
      onPress={action}
    >
      <SmartImage source={picture} fallbackSource={picture} style={{ height: (width * 0.72 * 89) / 135 }}>
        <DiscountBadge />
        <Row position="absolute" left={12} bottom={12} gap={4}>
          <Tag text="New zealand" />
          <Tag text="Car rental" />
          <Tag text="early bird offer" isHighlighted />
        </Row>
      </SmartImage>
      <Column
        gap={12}
        padding={16}
        borderWidth={1}
        borderTopWidth={0}
        borderColor="divider"
        backgroundColor="surface"
      >
        <Text variant="subheading" color={CONSTANT_black1}>
          Early Booker Special 2020/21
        </Text>
        <Row alignItems="center" gap={8}>
          <FontIcon name={CONSTANT_transferIcon} size={16} color={CONSTANT_shade1} />
          <Text variant="small" color={CONSTANT_shade1}>
            Travel Period: <Text color={CONSTANT_black1}>01 Apr 20 - 31 Mar 21</Text>
          </Text>
        </Row>
        <Row alignItems="center" justifyContent="space-between">
          <Text variant="caption" width={152} numberOfLines={2} color={CONSTANT_shade1}>
            For bookings made 120 days prior to pick up date.
          </Text>
          <Column gap={4} width={88}>
            <Box borderRadius={2} backgroundColor={CONSTANT_shade4}>
              <Box width={64} height={4} borderRadius={2} backgroundColor="brand" />
            </Box>
            <Text variant="caption" color={CONSTANT_shade1}>
              64% claimed
            </Text>
          </Column>
        </Row>
      </Column>
    </Touchable>
  );
}

/**
 * A circle, since the radius of 27 is half of the side of 54; the three have to change together.
 * The percent sign is nested in the number's text, which keeps both on one line.
 */
function DiscountBadge() {
  return (
    <Column
      position="absolute"
      top={12}
      right={12}
      alignItems="center"
      justifyContent="center"
      width={54}
      height={54}
      borderRadius={27}
      backgroundColor="surface"
    >
      <Text variant="heading" color={CONSTANT_black1}>
        30<Text fontSize={11}>%</Text>
      </Text>
      <Text variant="semiBold" fontSize={10} lineHeight={12} color={CONSTANT_black1}>
        OFF
      </Text>
    </Column>
  );
}

/**
 * Shows its text in capitals, so `Car rental` becomes `CAR RENTAL`. The highlight switches the
 * fill and the text colour together, as each text colour belongs to one of the fills.
 */
function Tag({ text, isHighlighted = false }: { text: string; isHighlighted?: boolean }) {
  return (
    <Box paddingHorizontal={6} borderRadius={9} backgroundColor={isHighlighted ? HIGHLIGHT : 'surface'}>
      <Text variant="semiBold" fontSize={9} color={isHighlighted ? 'textInverse' : CONSTANT_black1}>
        {text.toUpperCase()}
      </Text>
    </Box>
  );
}
