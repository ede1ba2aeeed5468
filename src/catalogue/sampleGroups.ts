import { buttonSamples } from './samples/Button';
import { textSamples } from './samples/Text';
import type { SampleGroups } from './stories';

/** All that the catalogue shows, in this order. */
export const sampleGroups: SampleGroups = {
  Primitives: {
    Text: textSamples,
    Button: buttonSamples,
  },
};
