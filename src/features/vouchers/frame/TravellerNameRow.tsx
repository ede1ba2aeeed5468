/*
 * Shows one traveller's name beside a user icon, on two lines at most. The name is put together
 * first, and the row is drawn only if something came of it.
 */
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade2 } from '#/ui/tokens/colors';
import { CONSTANT_userIcon } from '#/ui/tokens/glyphNames';

interface Traveller {
  readonly salutation?: string;
  readonly firstName?: string;
  readonly lastName?: string;
}

export function TravellerNameRow({ traveller }: { traveller: Traveller }) {
  const name = nameOf(traveller);
  // A traveller without any name part leaves no lone icon behind.
  if (!name) return null;
  return (
    <Row alignItems="center" gap={12} paddingVertical={6}>
      <FontIcon name={CONSTANT_userIcon} size={18} color={CONSTANT_shade2} />
      <Text fontSize={17} lineHeight={24} numberOfLines={2} color={CONSTANT_black1}>
        {name}
      </Text>
    </Row>
  );
}

function nameOf({ salutation, firstName, lastName }: Traveller): string {
  // The dot is added only to a salutation that exists. "Mr", no first name and "Rao" become "Mr.
  // Rao", without a double space.
  const parts = [salutation && `${salutation}.`, firstName, lastName];
  return toDisplayCase(parts.filter(Boolean).join(' '));
}
