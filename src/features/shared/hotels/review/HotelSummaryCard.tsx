import { AmenitiesSection, namedAmenities } from '#/features/shared/hotels/AmenitiesSection';
import { JoinElementList, STAR_ELEMENT_TYPE } from '#/features/shared/hotels/JoinElementList';
import type { Room } from '#/stores/records/Hotel';
import { Each } from '#/ui/common/errors/Each';
import { Divider } from '#/ui/common/layout/Divider';
import { Image } from '#/ui/kit/Image';
import { Column } from '#/ui/primitives/Column';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_hotelMediumPlaceHolder } from '#/ui/tokens/images';

interface HotelSummaryCardProps {
  resortTitle?: string;
  /** The place where the hotel is. */
  airport?: string;
  selectedRoom?: readonly Pick<Room, 'name' | 'amenitiesList'>[];
  /** The number of stars. */
  rating?: number;
  src?: string;
}

/** The hotel and the rooms that are about to be booked. */
export function HotelSummaryCard({ resortTitle, airport, selectedRoom, rating, src }: HotelSummaryCardProps) {
  return (
    <Column gap={16} margin={16} padding={16} borderRadius={12} backgroundColor="surface">
      <Row alignItems="center" gap={12}>
        <Image
          source={{ image: src || CONSTANT_hotelMediumPlaceHolder }}
          width={72}
          height={72}
          borderRadius={8}
        />
        <Column flex={1} gap={4}>
          <Text variant="subheading" color="textPrimary">
            {resortTitle}
          </Text>
          <JoinElementList list={[{ type: STAR_ELEMENT_TYPE, value: rating }, { value: airport }]} />
        </Column>
      </Row>
      <Each of={selectedRoom}>
        {({ name, amenitiesList }, index) => (
          <Column gap={12}>
            <Divider />
            <IconLabel
              icon="Bed"
              label={`Room ${index + 1} - ${name}`}
              gap={8}
              labelProps={{ variant: 'bodyStrong', color: 'textPrimary' }}
            />
            <AmenitiesSection data={namedAmenities(amenitiesList)} defaultNumofLines={4} />
          </Column>
        )}
      </Each>
    </Column>
  );
}
