/*
 * Turns the flags of a package into a fixed order of ticked texts. The visa entry is always
 * present, so the result is never empty.
 */
import { CONSTANT_onArrivalVisaType } from '#/foundation/constants/appConstants';

interface PackageContents {
  flightsIncluded?: boolean | null;
  hotelsIncluded?: boolean | null;
  activities?: readonly unknown[] | null;
  transferIncluded?: boolean | null;
  visaType?: string | null;
}

interface Inclusion {
  text: string;
  /** Ticked off as included. */
  type: true;
}

/** What a package card ticks off. */
export function buildInclusions({
  flightsIncluded,
  hotelsIncluded,
  activities,
  transferIncluded,
  visaType,
}: PackageContents): Inclusion[] {
  // Absent parts leave false, null, undefined or 0 here; an empty activities list gives 0, which
  // the string filter below drops.
  const texts = [
    flightsIncluded && 'Flights included',
    hotelsIncluded && 'Hotels',
    flightsIncluded && 'Flights',
    activities?.length && 'Activities',
    transferIncluded && 'Transfers',
    visaType === CONSTANT_onArrivalVisaType ? 'Visa on arrival' : 'Visa fees',
  ];
  return texts.filter((text) => typeof text === 'string').map((text) => ({ text, type: true }));
}
