import type { GCMParams } from '#/features/shared/costingWizard/GCMParams';
import type { GCMState } from '#/features/shared/costingWizard/GCMState';
import { toGuestRooms, toPaxRooms } from '#/features/shared/costingWizard/paxRooms';
import { getStayPeriodStep } from '#/features/shared/costingWizard/stepDefaults';

import { getCheckOutDate, toStayConfig, type StayConfig } from './StayConfig';

/** Where each of the chosen rooms stood among those before, from 0. A new one has no such place. */
export type FormerPlaces = readonly (number | undefined)[];

/** The wizard that asks for other dates and rooms. Leaving it is up to `onChosen`. */
export function toStayWizardParams(
  current: StayConfig,
  onChosen: (wanted: StayConfig, formerPlaces: FormerPlaces) => void,
): GCMParams {
  const { departureDate: start, hotelGuestRoomConfigurations } = current;

  function cta({ departureDate: period, paxConfig }: GCMState) {
    if (!period || typeof period === 'string') return;
    onChosen(
      toStayConfig(period.start, period.end, toGuestRooms(paxConfig)),
      (paxConfig ?? []).map(({ formerPlace }) => formerPlace),
    );
  }

  return {
    initialState: {
      departureDate: start ? { start, end: getCheckOutDate(current) } : null,
      paxConfig: toPaxRooms(hotelGuestRoomConfigurations).map((room, formerPlace) => ({
        ...room,
        formerPlace,
      })),
    },
    dateScreenParams: getStayPeriodStep(),
    paxScreenParams: { editRoomCount: true, cta },
  };
}
