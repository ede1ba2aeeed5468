/*
 * Shows an address under a small heading with a location icon. The text is selectable, so that it
 * can be copied into another app.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_locationIcon } from '#/ui/tokens/glyphNames';

export function AddressSection({ address }: { address?: string }) {
  // A missing or empty address takes the heading away too, so no title stands over nothing.
  if (!address) return null;
  return (
    <Column gap={8} marginTop={24}>
      <Row alignItems="center" gap={8}>
        <FontIcon name={CONSTANT_locationIcon} size={16} color={CONSTANT_black2} />
        <Text variant="smallStrong" letterSpacing={1} color={CONSTANT_black2}>
          ADDRESS
        </Text>
      </Row>
      <Text selectable fontSize={17} lineHeight={24} color={CONSTANT_black1}>
        {address}
      </Text>
    </Column>
  );
}
