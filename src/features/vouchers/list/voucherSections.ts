/*
 * Gathers the booked items of the selected trip into the sections of the voucher accordion. Each
 * kind is read from the stores by a function of its own, and its items become rows that carry
 * callbacks for describing and opening them. Most kinds share `toRows`, which treats items added
 * by hand apart from regular bookings; passes, visas, insurance, other costings and tickets build
 * their rows themselves. Sections that end up without rows are dropped at the end.
 */
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import * as appConstants from '#/foundation/constants/appConstants';
import * as routes from '#/foundation/constants/routeNames';
import { CONSTANT_insuranceComingSoonText } from '#/foundation/constants/uiTexts';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { openUrl } from '#/foundation/links/openUrl';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { formatTripDay } from '#/foundation/utils/tripDays';
import type { BookedCustomCosting } from '#/stores/bookedTrip/bookedItems';
import { describeInsurance, type TicketDetail } from '#/stores/bookedTrip/tickets';
import { readEach } from '#/stores/machinery/readEach';
import type { CustomCosting } from '#/stores/records/Itinerary';
import type { Voucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { CONSTANT_commonDateFormat } from '#/ui/tokens/dateFormats';
import * as glyphs from '#/ui/tokens/glyphNames';
import {
  CONSTANT_insuranceThumbnailIllus,
  CONSTANT_passThumbPlaceholderIllus,
  CONSTANT_visaThumbnailIllus,
} from '#/ui/tokens/images';

import * as describe from './describeItems';
import type { RowContent } from './describeItems';

/** A booked item. What it shows is only read when it is drawn, so that a damaged record harms its own row alone. */
export interface SectionRow {
  /**
   * The source object of the row, which the accordion hands to the error boundary around it.
   */
  record: object;
  /** The booking isn't confirmed yet. */
  isProcessing?: boolean;
  /** There is no more to the voucher than its own title. */
  isDataSkipped?: boolean;
  voucherTitle?: string;
  /** The title is a day, and the trip has no dates yet. */
  hideTitle?: boolean;
  /**
   * Has to stay a function: calling it while the rows are built would let one failing record
   * disturb its whole section.
   */
  describe: () => RowContent;
  /** Opens the item's voucher. Missing when there is nothing more to see. */
  open?: () => void;
  /** What the item includes. A press on the row shows it. */
  inclusions?: readonly string[];
}

export interface VoucherAccordionSection {
  /** The section's name, which is also its key. */
  type: string;
  /** A glyph of the app's icon font. */
  icon: string;
  /**
   * Sent with the analytics events for opening the section and pressing its rows.
   */
  eventType: string;
  /**
   * An empty list removes the section, whatever its `count` says.
   */
  rows: SectionRow[];
  /** How many items the section has, where that isn't the number of its rows. */
  count?: number;
}

interface SectionActions {
  navigation: Navigation;
  openTicket: (ticketUrl: string) => void;
}

const { type: eventTypes } = analyticsEvents.Bookings;

/** Everything that is booked in the selected trip, by kind. Kinds without an item are left out. */
export function voucherSections({ navigation, openTicket }: SectionActions): VoucherAccordionSection[] {
  const trip = rootStore.itineraries;
  // The order here is the order on screen. The entries are functions, so that no section is read
  // before `readEach` gets to it.
  const sections: (() => VoucherAccordionSection)[] = [
    () => ({
      type: 'Flights',
      icon: glyphs.CONSTANT_aeroplaneIcon,
      eventType: eventTypes.flights,
      rows: toRows(trip.flights, describe.describeFlight, {
        voucherType: appConstants.CONSTANT_flightVoucherType,
        screen: routes.SCREEN_FLIGHT_VOUCHER,
        param: 'flight',
      }),
    }),
    () => ({
      type: 'Hotels',
      icon: glyphs.CONSTANT_hotelIcon,
      eventType: eventTypes.hotels,
      rows: toRows(trip.hotels, describe.describeHotel, {
        voucherType: appConstants.CONSTANT_hotelVoucherType,
        screen: routes.SCREEN_HOTEL_VOUCHER,
        param: 'hotel',
      }),
    }),
    () => ({
      type: 'Transfers',
      icon: glyphs.CONSTANT_transferIcon,
      eventType: eventTypes.transfers,
      rows: toRows(trip.transfers, describe.describeTransfer, {
        voucherType: appConstants.CONSTANT_transferVoucherType,
        ...transferScreen,
      }),
    }),
    () => ({
      type: 'Passes',
      icon: glyphs.CONSTANT_passIcon,
      eventType: eventTypes.passes,
      rows: trip.passes.map((pass) => ({
        record: pass,
        hideTitle: hasOpenDate(),
        // Passes have no `open`: a press just shows or hides their inclusions.
        describe: () => describe.describePass(pass),
        inclusions: pass.inclusions?.otherInclusions,
      })),
    }),
    () => ({
      type: 'Activities',
      icon: glyphs.CONSTANT_activityIcon,
      eventType: eventTypes.activities,
      rows: toRows(trip.activities, describe.describeActivity, {
        voucherType: appConstants.CONSTANT_activityVoucherType,
        screen: routes.SCREEN_ACTIVITY_VOUCHER,
        param: 'activity',
      }),
    }),
    () => ({
      type: 'Trains',
      icon: glyphs.CONSTANT_trainIcon,
      eventType: eventTypes.trains,
      rows: toRows(trip.trains, describe.describeTrain, {
        voucherType: appConstants.CONSTANT_trainVoucherType,
        ...transferScreen,
      }),
    }),
    () => ({
      type: 'Ferries',
      icon: glyphs.CONSTANT_ferryIcon,
      eventType: eventTypes.ferries,
      rows: toRows(trip.ferries, describe.describeFerry, {
        voucherType: appConstants.CONSTANT_ferryVoucherType,
        ...transferScreen,
      }),
    }),
    () => ({
      type: 'Rental Cars',
      icon: glyphs.CONSTANT_carIcon,
      eventType: eventTypes.rentalCars,
      rows: toRows(trip.rentals, describe.describeRentalCar, {
        voucherType: appConstants.CONSTANT_rentalCarVoucherType,
        screen: routes.SCREEN_RENTAL_CAR_VOUCHER,
        param: 'rentalCar',
      }),
    }),
    () => visaSection(navigation),
    () => ({
      type: 'Insurance',
      icon: glyphs.CONSTANT_insuranceIcon,
      eventType: eventTypes.insurance,
      rows: insuranceRows(),
    }),
    () => ({
      type: 'Others',
      icon: glyphs.CONSTANT_customBlockCardIcon,
      eventType: eventTypes.customVouchers,
      rows: trip.customCostings.filter((costing) => costing && !costing.entity).map(toOtherRow),
    }),
    () => ({
      type: 'Tickets',
      icon: glyphs.CONSTANT_customBlockCardIcon,
      eventType: eventTypes.tickets,
      rows: trip.tickets.map((ticket) => ({
        record: ticket,
        describe: () => describeTicket(ticket),
        // Goes back to the opener that the accordion supplied, so the accordion can show its
        // loader while the file is fetched.
        open: () => openTicket(ticket.ticketUrl),
      })),
    }),
  ];
  // The filter comes after the reading because a section's rows aren't known before. A trip with
  // two hotels and nothing else gives one section, Hotels.
  return readEach(sections, (read) => read()).filter(({ rows }) => rows.length > 0);
}

/**
 * Undefined while there is no itinerary, in which case the titles of the rows aren't hidden.
 */
const hasOpenDate = () => rootStore.itineraries.selectedItinerary.itinerary?.openDate;

/**
 * Transfers, trains and ferries share one voucher screen and differ in their `voucherType`.
 */
const transferScreen = { screen: routes.SCREEN_TRANSFER_VOUCHER, param: 'transfer' };

/** What all lists of booked items have in common. */
interface BookedEntry {
  readonly voucher: Partial<Voucher>;
  readonly configKey?: string;
  /**
   * A free item isn't marked as processing, even if its voucher isn't booked.
   */
  readonly free?: boolean;
  /** Activities have their `configKey` here. */
  readonly costing?: { readonly configKey: string };
}

/**
 * Two ways to a voucher: regular bookings are opened by `voucherType`, those added by hand by
 * `screen` and `param`.
 */
interface VoucherScreen {
  voucherType: string;
  screen: string;
  /** The name of the route parameter that holds the item. */
  param: string;
}

/**
 * Makes one row per entry, in the same order. `Item` is what the describing function expects; the
 * casts below assert it, so a list has to be paired with the function for its own kind.
 */
function toRows<Item extends object>(
  entries: readonly (BookedEntry | BookedCustomCosting)[],
  describeItem: (item: Item, voucher: object) => RowContent,
  { voucherType, screen, param }: VoucherScreen,
): SectionRow[] {
  return entries.map((entry) => {
    const { voucher } = entry;
    const row = {
      record: entry,
      isDataSkipped: voucher.skipVoucher,
      voucherTitle: voucher.title,
      hideTitle: hasOpenDate(),
    };
    // Only entries added by hand have this key, and it decides how the row is described and
    // opened.
    if ('entityCosting' in entry) {
      const { entityCosting, title } = entry;
      // The agent's title counts more than what the item calls itself.
      const item = { ...entityCosting, name: '', text: title, title } as unknown as Item;
      // The screen gets the item itself under its parameter's name, such as `{ hotel: {
      // ...entityCosting, voucher } }`. The emptied name and the replaced titles of `item` serve
      // the row and aren't passed on.
      const params = { [param]: { ...entityCosting, voucher } };
      return {
        ...row,
        // The emptied name matters for hotels: `describeHotel` prefers the name and would
        // otherwise not reach the agent's title.
        describe: () => describeItem(item, voucher),
        open: () => deepLinkRouter(routes.SCREEN_MODAL_STACK, { screen, params }),
      };
    }
    const { configKey, costing, free } = entry as BookedEntry;
    // The key on the entry wins; activities reach theirs through `costing`.
    const costingIdentifier = configKey ?? costing?.configKey;
    // Processing needs all three: the voucher isn't booked, the item isn't free, and the trip is
    // being booked. Once the trip is no longer being booked the mark goes, booked or not.
    return {
      ...row,
      isProcessing: !voucher.booked && !free && rootStore.itineraries.isBeingBooked,
      describe: () => describeItem(entry as Item, voucher),
      // No item travels along here, just the voucher type and the key that identifies the costing.
      open: () => deepLinkRouter('', {}, { voucherType, costingIdentifier }),
    };
  });
}

/** One row for all visas. */
function visaSection(navigation: Navigation): VoucherAccordionSection {
  const { visa } = rootStore.itineraries;
  const { isVisaAvailable, visaList, visaOpener } = rootStore.visaStore;
  const describeVisas = (): RowContent => {
    // Three visas give 'Multiple visas' with the first title and '& 2 more'. A single visa shows
    // its own text and title, and an empty list invites the user to start.
    const [first, ...others] = visaList;
    const texts = first
      ? others.length > 0
        ? { title: 'Multiple visas', content: `${first.title} & ${others.length} more` }
        : { title: first.visaStr, content: first.title }
      : { title: 'Visa Processing', content: 'Let’s initiate your visa!' };
    return { sectionImage: CONSTANT_visaThumbnailIllus, ...texts };
  };
  // `count` is set because the single row would otherwise make the badge show 1. Whether there is
  // a row depends on `visa`, while its texts come from `visaList`, so the first can be filled
  // while the second is still empty.
  return {
    type: 'Visa',
    icon: glyphs.CONSTANT_visaIcon,
    eventType: eventTypes.visa,
    count: visa.length,
    rows:
      isVisaAvailable && visa.length > 0
        ? [{ record: visaList, describe: describeVisas, open: () => visaOpener(navigation) }]
        : [],
  };
}

function insuranceRows(): SectionRow[] {
  const { insurance, countries } = rootStore.itineraries;
  // Without rows the section is left out, so insurance that isn't required doesn't appear.
  if (!insurance.required) return [];
  const { voucherUrl } = insurance.voucher ?? {};
  const describeRow = (): RowContent => {
    // The name of the first listed plan is preferred; `plan` steps in when there is no list, no
    // entry or no name.
    const plan = insurance.plansList?.[0]?.insuranceName ?? insurance.plan;
    return {
      sectionImage: CONSTANT_insuranceThumbnailIllus,
      title: countries.map(({ name }) => name).join(', '),
      content: describeInsurance(plan, rootStore.passportDetailsStore.passengerCount),
    };
  };
  // The row can be pressed before the document exists, and then shows a notice that it is still to
  // come.
  const open = () => {
    if (voucherUrl) openUrl(voucherUrl);
    else rootStore.infoStore.setInfo(CONSTANT_insuranceComingSoonText);
  };
  // An insurance counts as done once its voucher has an address; there is no `booked` flag in this
  // check.
  const isProcessing = !voucherUrl && rootStore.itineraries.isBeingBooked;
  return [{ record: insurance, isProcessing, describe: describeRow, open }];
}

/**
 * Takes costings without an `entity`, as the caller has filtered out the rest along with empty
 * entries. Just cruises can have a voucher to open; for others the address is falsy and `open`
 * stays undefined.
 */
function toOtherRow(costing: CustomCosting): SectionRow {
  const voucherUrl = costing.cruise && costing.cruiseCosting?.bookingDetail?.bookingVoucher;
  return {
    record: costing,
    // No title is given, as these rows show no day.
    describe: () => ({ sectionImage: CONSTANT_passThumbPlaceholderIllus, content: costing.title }),
    open: voucherUrl ? () => deepLinkRouter(voucherUrl) : undefined,
  };
}

/**
 * The title is the insurance text if there is one, then the formatted date, then the date as
 * written. A `dateInMs` of 0 counts as missing and leads to `dateString`. The default image serves
 * as the main picture when the ticket has none.
 */
const describeTicket = (ticket: TicketDetail): RowContent => ({
  sectionImage: ticket.image ? { uri: ticket.image } : ticket.defaultImage,
  defaultSource: ticket.defaultImage,
  isImageContain: ticket.imageResizeMode === 'contain',
  title:
    ticket.insurance ??
    (ticket.dateInMs ? formatTripDay(ticket.dateInMs, CONSTANT_commonDateFormat) : ticket.dateString),
  content: ticket.title,
});
