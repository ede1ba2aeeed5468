import { sampleId } from '#sandbox/world/sampleId';

import {
  bangkokAndKrabi,
  islandDays,
  weekInRome,
  krabiByBoat,
  lakesAndPeaks,
  longWeekendInDubai,
  parisForTwo,
  parisToRome,
  stayInDubai,
  weekendInGoa,
} from './plans';
import type { Trip } from './Trip';

const trip = (
  name: string,
  rooms: string[][],
  about: Pick<Trip, 'plan' | 'startsIn'> & Partial<Trip>,
): Trip => ({
  itineraryId: sampleId(name),
  rooms,
  bookedDaysAgo: 45,
  instalments: [30, 40, 30],
  paidInstalments: 3,
  ...about,
});

/** Everybody's trips, in the order of their lists. */
export const createBookedTrips = (): Record<string, Trip[]> => {
  const meeraAndVikram = [['meera', 'vikram']];
  return {
    meera: [
      trip('meera-europe', meeraAndVikram, {
        plan: parisToRome(),
        startsIn: -2,
        isBilledByOffice: true,
        doneTasks: ['Exchange money', 'Switch on roaming', 'Check in online', 'Pack your bags'],
        voucherStates: {
          activity_7_12001: 'SKIPPED',
          activity_7_12002: 'PENDING',
          drop_12_3: 'PENDING',
        },
      }),
      trip('meera-bangkok', [['meera', 'vikram', 'ishaan']], {
        plan: bangkokAndKrabi({ guests: [{ adultCount: 2, childAges: [7] }], tripType: 'FAMILY' }),
        startsIn: 20,
        bookedDaysAgo: 12,
        isBilledByOffice: true,
        introductions: { seenPostBookingIntro: false },
        paidInstalments: 2,
      }),
      trip('meera-alps', [['meera', 'leela']], {
        plan: lakesAndPeaks({ tripType: 'FRIENDS' }),
        startsIn: 29,
        bookedDaysAgo: 30,
        introductions: { seenOpsIntro: false },
        hasStartedVisas: true,
        visaSteps: { 4: 'EMBASSY', 2: 'WINDOW' },
        visaPapers: ['passport', 'photos'],
      }),
      trip('meera-maldives', meeraAndVikram, {
        plan: islandDays(),
        startsIn: 13,
        visaSteps: { 1: 'GRANTED' },
        feedbacks: ['SALES_OWNER'],
        instalments: [50, 50],
        paidInstalments: 2,
      }),
      trip('meera-goa', meeraAndVikram, {
        plan: weekendInGoa(),
        startsIn: 6,
        bookedDaysAgo: 9,
        instalments: [100],
        paidInstalments: 1,
      }),
      trip('meera-dubai', meeraAndVikram, {
        plan: stayInDubai(),
        startsIn: 9,
        bookedDaysAgo: 4,
        instalments: [100],
        paidInstalments: 1,
      }),
      trip('meera-some-day', meeraAndVikram, {
        plan: krabiByBoat({ title: 'Krabi, some day' }),
        startsIn: 90,
        paidInstalments: 1,
        openDate: true,
        feedbacks: [],
        revisedItineraryKey: `itineraries/${sampleId('meera-some-day')}/krabi-revised.pdf`,
      }),
      trip('meera-italy', meeraAndVikram, {
        plan: weekInRome(),
        startsIn: -12,
        bookedDaysAgo: 80,
        feedbacks: ['SALES_OWNER', 'POST_BOOKING_SUPPORT'],
      }),
      trip('meera-krabi', meeraAndVikram, {
        plan: krabiByBoat(),
        startsIn: -66,
        bookedDaysAgo: 120,
        orderId: 'CRED-77120',
        instalments: [100],
        paidInstalments: 1,
      }),
      trip('meera-paris', meeraAndVikram, {
        plan: parisForTwo(),
        startsIn: 35,
        isCancelled: true,
        refundRequest: {
          title: 'CANCELLATION',
          description: 'A wedding in the family falls on the same days.',
          status: 'Refund on its way',
        },
        refundAccount: {
          accNumber: '000123456789',
          accName: 'Meera Nair',
          ifscCode: 'HARB0000456',
          accountType: 'SAVINGS',
        },
        paidInstalments: 1,
      }),
    ],
    kabir: [
      trip('kabir-alps', [['kabir', 'sana']], {
        plan: lakesAndPeaks(),
        startsIn: 21,
        bookedDaysAgo: 20,
        paidInstalments: 2,
      }),
    ],
    nisha: [trip('nisha-bangkok', [['nisha', 'joel']], { plan: bangkokAndKrabi(), startsIn: -1 })],
    rohan: [
      trip('rohan-dubai', [['rohan', 'priya']], {
        plan: longWeekendInDubai(),
        startsIn: -30,
        bookedDaysAgo: 70,
      }),
      trip('rohan-paris', [['rohan', 'priya']], {
        plan: parisForTwo(),
        startsIn: 40,
        isCancelled: true,
        paidInstalments: 1,
      }),
    ],
    tara: [
      trip('tara-maldives', [['tara', 'neil']], {
        plan: islandDays(),
        startsIn: 12,
        instalments: [50, 50],
        // The second half is overdue.
        paidInstalments: 1,
      }),
    ],
    dev: [
      trip('dev-goa', [['dev', 'asha']], {
        plan: weekendInGoa(),
        startsIn: 6,
        instalments: [100],
        paidInstalments: 1,
      }),
    ],
    isha: [
      trip('isha-dubai', [['isha']], {
        plan: stayInDubai({ guests: [{ adultCount: 1, childAges: [] }], tripType: 'SOLO' }),
        startsIn: 9,
        bookedDaysAgo: 4,
        instalments: [100],
        paidInstalments: 1,
      }),
    ],
  };
};
