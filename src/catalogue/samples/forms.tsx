import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { DismissKeyboardView } from '#/ui/common/forms/DismissKeyboardView';
import { TextInputField, type TextInputFieldProps } from '#/ui/common/forms/TextInputField';

function Typed({ value: first, ...props }: TextInputFieldProps) {
  const [text, setText] = useState(first);
  return <TextInputField {...props} value={text} onChangeText={setText} />;
}

export const textInputFieldSamples: Samples = {
  States: () => (
    <DismissKeyboardView style={{ padding: 16 }}>
      <Typed label="Name" placeholder="Name" />
      <Typed label="Email address" value="sangeetha@" hasError inputMode="email" />
      <Typed label="City of departure" value="Thiruvananthapuram" secondaryText="Get location" />
      <Typed placeholder="Without a label" />
    </DismissKeyboardView>
  ),
};
