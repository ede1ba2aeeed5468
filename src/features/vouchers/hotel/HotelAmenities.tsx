/*
 * Lists a hotel's amenities with their icons inside a collapsible section. The list is built first
 * and handed over as the section's content, with a general disclaimer after the last amenity.
 */
import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import type { CostedHotel } from '#/stores/records/Hotel';
import { CollapsibleSections } from '#/ui/common/lists/CollapsibleSections';
import { AmenityIcon } from '#/ui/fonts/AmenityIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';

/**
 * Taken from the hotel record, so that a change of its type shows up here.
 */
type Amenities = CostedHotel['amenityDisplayList'];

export function HotelAmenities({ amenities }: { amenities: Amenities }) {
  // Only a missing list hides the section. An empty one still draws it, with the disclaimer alone.
  if (!amenities) return null;
  const list = (
    <Column gap={12} paddingBottom={24}>
      {amenities.map(({ iconUrl, amenityName }, index) => (
        <Row key={index} alignItems="center" gap={12}>
          <Box alignItems="center" width={20}>
            <AmenityIcon name={iconUrl} size={18} color={CONSTANT_black2} />
          </Box>
          <Text flex={1} variant="body" color={CONSTANT_black1}>
            {amenityName}
          </Text>
        </Row>
      ))}
      <AlertBox alertText={CONSTANT_voucherText.hotelAmenitiesDisclaimer} />
    </Column>
  );
  // The component takes several sections; here it gets a single one.
  return <CollapsibleSections sections={[{ name: 'Hotel Amenities', component: list }]} />;
}
