/*
 * Shows a list of radio buttons with nine destinations to choose from, wrapped by padded. No
 * choice is passed in or read back here.
 */
import type { Samples } from '#/catalogue/stories';
import { RadioButtonList } from '#/catalogue/unused/RadioButtonList';

import { padded } from './frames';

const destinations = [
  'All Destinations',
  'Australia',
  'Austria',
  'Bali',
  'Cambodia',
  'Dubai',
  'Europe',
  'France',
  'Germany',
];

export const radioButtonListSamples: Samples = padded({
  'Custon Radio Button': () => <RadioButtonList options={destinations} />,
});
