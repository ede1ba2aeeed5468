/*
 * Builds one panel for fetching the car and one for returning it, and opens the one that matters
 * next. Both take their places, dates and times from the voucher first, and from the booking where
 * the voucher has none. Counter lays out a panel: rows of facts, then the instructions, then the
 * buttons for a picture and a call.
 */
import { formatBookedDay } from '#/features/vouchers/formatBookedDay';
import { CollapsibleHtmlText } from '#/features/vouchers/frame/CollapsibleHtmlText';
import { DAY_MS } from '#/foundation/utils/tripDays';
import { CollapsibleSections } from '#/ui/common/lists/CollapsibleSections';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { Column } from '#/ui/primitives/Column';
import { CONSTANT_commonDateFormat, CONSTANT_commonDateFormatReverse } from '#/ui/tokens/dateFormats';

import type { RentalCarItem } from './RentalCarVoucherScreen';
import { VisualDirectionsRow } from './VisualDirectionsRow';

/** Where the car is fetched and returned. The next of the two is open. */
export function PickupAndDrop({ rentalCar: { voucher = {}, ...car } }: { rentalCar: RentalCarItem }) {
  // The fallbacks also apply to empty strings, so a date that formatBookedDay can't give is
  // replaced by the booking's own text.
  const pickup = (
    <Counter
      rows={[
        { name: 'Pickup Location', value: voucher.pickupLocation || car.pickupLocation },
        {
          name: 'Pickup Date',
          value: formatBookedDay(voucher.pickupDateStr, CONSTANT_commonDateFormat) || car.pickupDate,
        },
        { name: 'Pickup Time', value: voucher.pickupTimeStr || car.pickupTime },
      ]}
      instructions={voucher.pickupInstructions}
      contact={voucher.pickupContactNumber}
      imageUrl={voucher.pickupImage}
    />
  );
  const drop = (
    <Counter
      rows={[
        { name: 'Drop Location', value: voucher.dropLocation || car.dropLocation },
        {
          name: 'Drop Date',
          value: formatBookedDay(voucher.dropDateStr, CONSTANT_commonDateFormatReverse) || car.dropDate,
        },
        { name: 'Drop Time', value: voucher.dropTimeStr || car.dropTime },
      ]}
      instructions={voucher.dropInstructions}
      contact={voucher.dropContactNumber}
      imageUrl={voucher.dropImage}
    />
  );
  // activeSections holds an index into sections, so the order of the two matters. With a pick-up
  // 30 hours ago it is 1 and the drop panel is open; with one 23 hours ago it is 0. A missing
  // pick-up time also gives 0, instead of counting as long past.
  return (
    <CollapsibleSections
      activeSections={[wasPickedUp(voucher.pickupTime) ? 1 : 0]}
      sections={[
        { name: 'Picking up', component: pickup },
        { name: 'Dropping Off', component: drop },
      ]}
    />
  );
}

/**
 * Becomes true a day after the pick-up time, so that the counter's address stays at hand until the car is
 * there.
 */
const wasPickedUp = (pickupTime = 0) => pickupTime > 0 && Date.now() - pickupTime >= DAY_MS;

interface CounterProps {
  rows: { name: string; value?: string | number }[];
  instructions?: string;
  contact?: string;
  /** A picture of the way there. */
  imageUrl?: string;
}

/**
 * An empty value, and also a 0, is passed on as NA, so its row keeps a text.
 */
function Counter({ rows, instructions, contact, imageUrl }: CounterProps) {
  return (
    <Column>
      <NameValueRows
        isWrapping
        containerStyle={{ marginTop: 0 }}
        sections={rows.map(({ name, value }) => ({ name, value: value || 'NA' }))}
      />
      <CollapsibleHtmlText title="Instructions" content={instructions} />
      <VisualDirectionsRow contact={contact} imageUrl={imageUrl} />
    </Column>
  );
}
