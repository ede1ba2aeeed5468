import { pluralize } from '#/features/shared/itinerary/pluralize';

export const describeTrainStops = (count: number | undefined) =>
  count ? `${count} ${pluralize({ keyword: 'Stop', count })}` : 'Direct';
