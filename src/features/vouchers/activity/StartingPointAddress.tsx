/*
 * Shows where an activity starts, as a selectable address beside a location glyph and a button for
 * a picture of the place. The two halves depend on one prop each, so a missing or empty string
 * leaves out that half alone. With neither of them the column is still rendered, but it is empty.
 */
import { LightboxButton } from '#/features/vouchers/frame/LightboxButton';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade2 } from '#/ui/tokens/colors';
import { CONSTANT_locationIcon } from '#/ui/tokens/glyphNames';

interface StartingPointAddressProps {
  address?: string;
  /** The address of a picture. */
  startingPointImage?: string;
}

export function StartingPointAddress({ address, startingPointImage }: StartingPointAddressProps) {
  return (
    <Column gap={8}>
      {address ? (
        <Row justifyContent="space-between" gap={16} marginTop={16}>
          <Text selectable flex={1} fontSize={17} lineHeight={24} color={CONSTANT_black1}>
            {address}
          </Text>
          <FontIcon name={CONSTANT_locationIcon} size={20} color={CONSTANT_shade2} style={{ marginTop: 2 }} />
        </Row>
      ) : null}
      {startingPointImage ? (
        <LightboxButton text="STARTING POINT PHOTO" image={startingPointImage} hasBorder={false} />
      ) : null}
    </Column>
  );
}
