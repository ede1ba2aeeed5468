/*
 * Turns a number of stops into a label, with "Direct" for both 0 and an unknown count.
 */
import { countOf } from '#/foundation/utils/countOf';

export const describeTrainStops = (count: number | undefined) => (count ? countOf(count, 'Stop') : 'Direct');
