/*
 * Shows check boxes and radio buttons that respond to touch. Each sample is a component with its
 * own state, as the controls are told whether they are checked and only report a change.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { CheckBox } from '#/ui/primitives/CheckBox';
import { RadioButton } from '#/ui/primitives/RadioButton';
import { Row } from '#/ui/primitives/Row';

/**
 * All four boxes read one state, so pressing Round also changes Square and the two below them. The
 * last box has no onChange and just mirrors the state.
 */
function TwoCheckBoxes() {
  const [isChecked, setIsChecked] = useState(true);
  return (
    <Row gap={24} padding={16}>
      <CheckBox aria-label="Round" checked={isChecked} onChange={setIsChecked} />
      <CheckBox aria-label="Square" variant="primary" checked={isChecked} onChange={setIsChecked} />
      <CheckBox aria-label="Disabled" checked={isChecked} onChange={setIsChecked} disabled />
      <CheckBox checked={isChecked} fill="#5A3ACF" />
    </Row>
  );
}

function ThreeRadioButtons() {
  // Holding one name rather than a flag per button means that choosing Ferry clears Car. The
  // initial value must match a listed name, or none starts out chosen.
  const [chosen, setChosen] = useState('Car');
  return (
    <Row role="radiogroup" aria-label="Transfer" gap={24} padding={16}>
      {['Car', 'Ferry', 'Seaplane'].map((name) => (
        <RadioButton
          key={name}
          aria-label={name}
          checked={name === chosen}
          onSelect={() => setChosen(name)}
        />
      ))}
      <RadioButton aria-label="Disabled" onSelect={() => {}} disabled />
    </Row>
  );
}

export const choiceSamples: Samples = {
  'Check boxes': TwoCheckBoxes,
  'Radio buttons': ThreeRadioButtons,
};
