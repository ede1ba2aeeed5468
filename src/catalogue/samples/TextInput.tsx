/*
 * Shows the bare text input, empty and in a box. Neither passes a value, so the field keeps its
 * own text; defaultValue only fills it at the start.
 */
import type { Samples } from '#/catalogue/stories';
import { TextInput } from '#/ui/primitives/TextInput';

export const textInputSamples: Samples = {
  Empty: () => <TextInput placeholder="Search" margin={16} height={44} />,
  'In a box': () => (
    <TextInput
      aria-label="Name"
      defaultValue="Sangeetha Venkataraghavan"
      height={44}
      margin={16}
      paddingHorizontal={12}
      borderRadius={8}
      backgroundColor="neutral001"
      fontSize={17}
    />
  ),
};
