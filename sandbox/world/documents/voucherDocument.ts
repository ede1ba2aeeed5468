import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { RoomGuest, Voucher, VoucherDocument } from '#/stores/records/Voucher';
import { toLongDay } from '#sandbox/world/dates';
import type { Traveller } from '#sandbox/world/travellers';

import type { Document } from './Document';

interface Section {
  reference: string;
  section: Document['sections'][number];
}

type Rows = Document['sections'][number]['rows'];

const withoutTags = (html = '') =>
  html
    .replace(/<\/li>/g, ', ')
    .replace(/<[^>]+>/g, '')
    .replace(/, $/, '');

const fullName = ({ salutation, firstName, lastName }: RoomGuest) =>
  `${salutation}. ${firstName} ${lastName}`;

/** "Sat, 26 Dec, 03:00 pm", of a day as a number or as "2026-12-26" */
const dayAndTime = (day: number | string = 0, clock = '') =>
  `${toLongDay(new Date(day).getTime())}, ${clock}`;

/** A section for each voucher that there is. */
function toSections(details: ItineraryDetail, vouchers: VoucherDocument): readonly Section[] {
  const sections = <Kind extends Voucher>(
    kind: readonly Kind[] | undefined,
    describe: (voucher: Kind) => Rows,
  ) =>
    (kind ?? [])
      .filter(({ booked }) => booked)
      .map((voucher): Section => ({
        reference: voucher.identifier,
        section: {
          title: voucher.title,
          rows: [['Booking reference', voucher.bookingId ?? ''], ...describe(voucher)],
        },
      }));

  return [
    ...sections(vouchers.flightVouchers, ({ identifier, pnr }) => {
      const flight = details.flightCostings?.costingById[identifier];
      const legs = Object.values(flight?.trips ?? {}).flatMap(({ routes }) => routes);
      return [
        ['PNR', pnr ?? ''],
        ...legs.map(
          (leg) =>
            [
              `${leg.carrierCode} ${leg.flightNumber}`,
              `${leg.departureCity} ${leg.departureTime.slice(0, 5)} - ${leg.arrivalCity} ${leg.arrivalTime.slice(0, 5)}, ${toLongDay(Date.parse(leg.departureDate))}`,
            ] as const,
        ),
      ];
    }),
    ...sections(vouchers.hotelVouchers, (voucher) => {
      const hotel = details.hotelCostings?.costingById[voucher.identifier];
      return [
        ['Address', voucher.hotelAddress1 ?? ''],
        ['Check-in', dayAndTime(voucher.checkInDate, voucher.checkInTime)],
        ['Check-out', dayAndTime(voucher.checkOutDate, voucher.checkOutTime)],
        ...(voucher.rooms ?? []).map(({ leadPassenger, otherPassengers }, index) => {
          const names = [leadPassenger, ...otherPassengers].map(fullName).join(', ');
          return [hotel?.roomsInHotel[index]?.name ?? 'Room', names] as const;
        }),
      ];
    }),
    ...sections(
      vouchers.activityVouchers,
      ({ activityTime, departureTimeStr, activityAddress, inclusions }) => [
        ['When', dayAndTime(activityTime, departureTimeStr)],
        ['Where', activityAddress ?? ''],
        ['Included', withoutTags(inclusions)],
      ],
    ),
    ...sections(
      [
        ...(vouchers.trainVouchers ?? []),
        ...(vouchers.ferryVouchers ?? []),
        ...(vouchers.transferVouchers ?? []),
      ],
      ({ pickupTime, pickupTimeStr, from, to, pickupInstructions }) => [
        ['When', dayAndTime(pickupTime, pickupTimeStr)],
        ['From', from ?? ''],
        ['To', to ?? ''],
        ['Please note', withoutTags(pickupInstructions)],
      ],
    ),
    ...sections(vouchers.rentalCarVouchers, (car) => [
      ['Car', car.vehicleName ?? ''],
      ['Pick-up', `${car.pickupLocation}, ${dayAndTime(car.pickupDateStr, car.pickupTimeStr)}`],
      ['Drop-off', `${car.dropLocation}, ${dayAndTime(car.dropDateStr, car.dropTimeStr)}`],
      ['Insurance', car.insuranceType ?? ''],
    ]),
    ...sections(vouchers.customCostingVouchers, () => []),
    ...sections(vouchers.insuranceVoucher && [vouchers.insuranceVoucher], () => {
      const [insurance] = Object.values(details.insuranceCosting?.costingById ?? {});
      return [
        ['Valid in', insurance?.countries?.join(', ') ?? ''],
        ['Covers', insurance?.plansList?.[0]?.inclusions.join(', ') ?? ''],
      ];
    }),
  ];
}

/** The paper for one booked item, or for all of them. */
export function voucherDocument(
  details: ItineraryDetail,
  vouchers: VoucherDocument,
  party: readonly (readonly Traveller[])[],
  isWanted: (reference: string) => boolean,
): Document {
  const travellers = party.flat();
  return {
    title: details.itinerary.title,
    subtitle: `Voucher for ${travellers.map(fullName).join(', ')}`,
    sections: [
      ...toSections(details, vouchers)
        .filter(({ reference }) => isWanted(reference))
        .map(({ section }) => section),
      {
        title: 'Need help?',
        rows: [],
        text: 'Write to us in the app at any hour. We wish you a wonderful journey!',
      },
    ],
  };
}
