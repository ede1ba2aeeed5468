import { RadioButtonList } from '#/catalogue/RadioButtonList';
import type { Samples } from '#/catalogue/stories';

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

export const radioButtonListSamples: Samples = {
  'Custon Radio Button': () => <RadioButtonList options={destinations} />,
};
