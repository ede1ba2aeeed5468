import type { GCMParams } from '#/features/shared/costingWizard/GCMParams';
import type { GCMState } from '#/features/shared/costingWizard/GCMState';
import { toGuestRooms, toPaxRooms } from '#/features/shared/costingWizard/paxRooms';
import { getStayPeriodStep } from '#/features/shared/costingWizard/stepDefaults';

import { getCheckOutDate, toStayConfig, type StayConfig } from './StayConfig';

/** The wizard that asks for other dates and rooms. Leaving it is up to `onChosen`. */
export function toStayWizardParams(current: StayConfig, onChosen: (wanted: StayConfig) => void): GCMParams {
  const { departureDate: start, hotelGuestRoomConfigurations } = current;

  function cta({ departureDate: period, paxConfig }: GCMState) {
    if (!period || typeof period === 'string') return;
    onChosen(toStayConfig(period.start, period.end, toGuestRooms(paxConfig)));
  }

  return {
    initialState: {
      departureDate: start ? { start, end: getCheckOutDate(current) } : null,
      paxConfig: toPaxRooms(hotelGuestRoomConfigurations),
    },
    dateScreenParams: getStayPeriodStep(),
    paxScreenParams: { editRoomCount: true, cta },
  };
}
