import { picture } from '#sandbox/world/picture';

import { activities } from './activities';
import { cityById } from './cities';

/** A picture of the city for each number: first its landmark, then what else there is to see. */
export function cityView(cityId: number, number: number) {
  const sights = activities.filter((activity) => activity.cityId === cityId && activity.photo !== 'food');
  const views = [cityById(cityId).pictures[0], ...sights.map(({ photo, slug }) => picture(photo, slug))];
  return views[number % views.length];
}
