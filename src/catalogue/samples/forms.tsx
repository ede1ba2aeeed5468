/*
 * Shows the text input field in its main forms and a view that dismisses the keyboard. The field
 * is controlled, so Typed keeps the text for it and the samples need to give just a first value.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { showAlert } from '#/foundation/utils/showAlert';
import { DismissKeyboardView } from '#/ui/common/forms/DismissKeyboardView';
import { TextInputField, type TextInputFieldProps } from '#/ui/common/forms/TextInputField';
import { TextInput } from '#/ui/primitives/TextInput';

import { padded } from './frames';

/**
 * `value` is read just once, as the first state, so a later change of that prop has no effect. The
 * own value and onChangeText come after the spread and so win over a caller's. Without a value, as
 * in 'Without a label', the text is undefined until something is typed.
 */
function Typed({ value: first, ...props }: TextInputFieldProps) {
  const [text, setText] = useState(first);
  return <TextInputField {...props} value={text} onChangeText={setText} />;
}

export const dismissKeyboardSamples: Samples = {
  'Dismiss Keyboard View': () => (
    <DismissKeyboardView style={{ flex: 1, padding: 16 }}>
      <TextInput
        placeholder="Tap anywhere on screen to hide keyboard..."
        placeholderTextColor="black"
        color="black"
        height={44}
      />
    </DismissKeyboardView>
  ),
};

export const textInputFieldSamples: Samples = padded({
  'Text Input Field': () => <Typed label="NAME" value="Meera Iyer" placeholder="Name" />,
  'Text Input Field With Secondary Text': () => (
    <Typed
      label="CITY OF DEPARTURE"
      value="Chennai"
      placeholder="City of Departure"
      secondaryText="GET LOCATION"
      secondaryTextAction={() => showAlert('Click GET LOCATION')}
    />
  ),
  'With an error': () => <Typed label="Email address" value="sangeetha@" hasError inputMode="email" />,
  'Without a label': () => <Typed placeholder="Name" />,
});
