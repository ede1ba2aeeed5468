/*
 * Declares the parameters of the voucher screens and the PDF viewer, and lists how each screen is
 * loaded. The items' types are imported as types only, so these tables pull in no screen code by
 * themselves; that happens when load is called. The two tables differ in ofTrip: vouchers belong
 * to a trip, a PDF needn't.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

import type { ActivityItem } from './activity/ActivityVoucherScreen';
import type { FlightItem } from './flight/FlightVoucherScreen';
import type { HotelItem } from './hotel/HotelVoucherScreen';
import type { RentalCarItem } from './rentalCar/RentalCarVoucherScreen';
import type { TransferItem } from './transfer/TransferVoucherScreen';

interface OfTrip {
  /** The trip has no dates yet. */
  openDate?: boolean;
}

/**
 * Adds to the app's RouteParams by declaration merging, which keeps the types beside the feature.
 * The parameters may be undefined as a whole, so screens have to read them with route.params?. and
 * a fallback.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    Bookings: undefined;
    FlightVoucher: { flight?: FlightItem } | undefined;
    TransferVoucher: { transfer?: TransferItem } | undefined;
    ActivityVoucher: (OfTrip & { activity?: ActivityItem }) | undefined;
    HotelVoucher:
      | (OfTrip & {
          hotel?: HotelItem;
          /** The id of the order, for trips paid through a partner. */
          orderId?: string;
        })
      | undefined;
    RentalCarVoucher: { rentalCar?: RentalCarItem } | undefined;
    PDFViewerScreen: { pdfUri?: string } | undefined;
  }
}

/**
 * The names under openToPushes repeat the parameter names declared above and have to be changed
 * along with them.
 */
export const voucherRoutes: FeatureRoutes = {
  ofTrip: true,
  modal: {
    FlightVoucher: {
      load: async () => (await import('./flight/FlightVoucherScreen')).FlightVoucherScreen,
      openToPushes: ['flight'],
    },
    TransferVoucher: {
      load: async () => (await import('./transfer/TransferVoucherScreen')).TransferVoucherScreen,
      openToPushes: ['transfer'],
    },
    ActivityVoucher: {
      load: async () => (await import('./activity/ActivityVoucherScreen')).ActivityVoucherScreen,
      openToPushes: ['activity', 'openDate'],
    },
    HotelVoucher: {
      load: async () => (await import('./hotel/HotelVoucherScreen')).HotelVoucherScreen,
      openToPushes: ['hotel', 'openDate', 'orderId'],
    },
    RentalCarVoucher: {
      load: async () => (await import('./rentalCar/RentalCarVoucherScreen')).RentalCarVoucherScreen,
      openToPushes: ['rentalCar'],
    },
  },
};

/** A file has an address of its own, and may be about a trip that isn't booked yet. */
export const pdfRoutes: FeatureRoutes = {
  ofTrip: false,
  modal: {
    PDFViewerScreen: {
      load: async () => (await import('./pdfViewer/PDFViewerScreen')).PDFViewerScreen,
      openToLinks: ['pdfUri'],
      linkedDocument: 'pdfUri',
      openToPushes: ['pdfUri'],
    },
  },
};
