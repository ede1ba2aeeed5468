/*
 * Puts a text input on show in five settings: plain, with a placeholder that rises, with icons, of
 * several lines, and emptied from outside. The input takes its text as a prop and reports changes,
 * so something around it has to hold that text. Typed does this for every sample but the last,
 * while TakenAway holds the text itself because a button must be able to write it too.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { Input, type InputProps } from '#/ui/kit/Input';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';

function Typed({ value: first, ...props }: InputProps) {
  // The given value only seeds the state, since useState reads its argument on the first render
  // alone. Without one the text starts as an empty string and not as undefined.
  const [text, setText] = useState(first ?? '');
  // The state's pair stands after the spread, so an onChange among the props would be replaced.
  return <Input {...props} value={text} onChange={setText} />;
}

function TakenAway() {
  // Starts filled, so that Clear has a text to take away while the field itself sees no typing.
  const [text, setText] = useState('Meera');
  return (
    <Column gap={12} padding={16}>
      <Input animated placeholder="First name" value={text} onChange={setText} />
      <Button text="Clear" onPress={() => setText('')} />
    </Column>
  );
}

export const inputSamples: Samples = {
  Plain: () => (
    <Column gap={12} padding={16}>
      <Typed placeholder="Email ID" />
      <Typed placeholder="Email ID" value="sangeetha.venkataraghavan@example.com" width="100%" />
      <Typed placeholder="Email ID" value="sangeetha@" variant="error" />
      <Typed placeholder="Email ID" value="Can’t be changed" inputProps={{ editable: false }} opacity={0.5} />
    </Column>
  ),
  'With a placeholder that rises': () => (
    <Column gap={12} padding={16}>
      <Typed animated placeholder="First name" />
      <Typed animated placeholder="First name" value="Meera" />
      <Typed animated placeholder="Age" value="200" variant="errors" />
      <Typed animated placeholder="Stays until there is a text" shiftPlaceholderOnFocus={false} />
    </Column>
  ),
  'With icons': () => (
    <Column gap={12} padding={16}>
      <Typed placeholder="Search" icon="Search" />
      <Typed animated placeholder="Date of birth" icon="Calendar" iconPosition="right" />
      <Typed
        placeholder="Mobile number"
        extraInputs={[{ position: 'left', 'aria-label': 'Country code', defaultValue: '+91', width: 32 }]}
        extraIcons={[{ position: 'right', icon: 'Telephone', fill: 'primary004' }]}
      />
    </Column>
  ),
  'Of several lines': () => <Typed placeholder="Comment" margin={16} inputProps={{ numberOfLines: 4 }} />,
  'Emptied from outside': TakenAway,
};
