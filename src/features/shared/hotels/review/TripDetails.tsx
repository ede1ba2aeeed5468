import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import type { GuestRoom } from '#/stores/records/Hotel';
import { Touchable, type TouchableProps } from '#/ui/common/buttons/Touchable';
import { Divider } from '#/ui/common/layout/Divider';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface TripDetailsProps {
  /** A date such as "12 Mar". */
  checkIn: string;
  checkOut: string;
  nightText: string;
  hotelGuestRoomConfiguration?: readonly GuestRoom[];
  /** Each of these functions adds an "Edit" button: `onEdit` beside the title, the others in their rows. */
  onEdit?: () => void;
  onEditDates?: () => void;
  onEditTravellers?: () => void;
}

export function TripDetails({
  checkIn,
  checkOut,
  nightText,
  hotelGuestRoomConfiguration,
  onEdit,
  onEditDates,
  onEditTravellers,
}: TripDetailsProps) {
  const travellers = getPaxConfigText(hotelGuestRoomConfiguration);
  return (
    <SectionContainer title="Trip details">
      {onEdit && (
        <EditLink aria-label="Edit trip details" position="absolute" top={22} right={20} onPress={onEdit} />
      )}
      <Detail label="Dates" text={`${checkIn} - ${checkOut}, ${nightText}`} onEdit={onEditDates} />
      <Divider />
      <Detail
        label={travellers.includes('Adults') ? 'Travellers' : 'Traveller'}
        text={travellers}
        onEdit={onEditTravellers}
      />
    </SectionContainer>
  );
}

function Detail({ label, text, onEdit }: { label: string; text: string; onEdit?: () => void }) {
  return (
    <Row alignItems="center" justifyContent="space-between" gap={12}>
      <Text variant="body" color="textPrimary">
        <Text variant="bodyStrong">{`${label}: `}</Text>
        {text}
      </Text>
      {onEdit && <EditLink aria-label={`Edit ${label.toLowerCase()}`} onPress={onEdit} />}
    </Row>
  );
}

function EditLink(props: TouchableProps) {
  return (
    <Touchable flexDirection="row" alignItems="center" gap={4} {...props}>
      <Text variant="semiBold" color="primary003">
        Edit
      </Text>
      <Icon name="ArrowRight" width={12} fill="primary003" />
    </Touchable>
  );
}
