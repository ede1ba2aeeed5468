/*
 * Shows the button in its variants, states, icon positions and with a long text. Only the busy
 * button keeps state; the others are drawn from fixed props or from the theme.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { button } from '#/ui/theme/button';

function BusyButton() {
  const [isBusy, setIsBusy] = useState(false);
  return (
    <Button
      text="Pay now"
      loading={isBusy}
      onPress={() => {
        // Nothing is really paid: the button shows its loading state for 2000 ms and then returns
        // to normal, ready for another press.
        setIsBusy(true);
        setTimeout(() => setIsBusy(false), 2000);
      }}
    />
  );
}

export const buttonSamples: Samples = {
  // The variants are read from the theme's keys, so a variant added there appears here by itself,
  // labelled with its key.
  Variants: () => (
    <Column alignItems="flex-start" gap={12} padding={16} backgroundColor="grey006">
      {Object.keys(button).map((variant) => (
        <Button key={variant} variant={variant} text={variant} />
      ))}
    </Column>
  ),
  States: () => (
    <Row gap={12} padding={16}>
      <Button text="Disabled" disabled />
      <BusyButton />
    </Row>
  ),
  Icons: () => (
    <Row gap={12} padding={16}>
      <Button text="Add" icon="Plus" />
      <Button variant="outline" text="Next" icon="ChevronRight" iconPosition="right" />
    </Row>
  ),
  'Long text': () => (
    <Column padding={16}>
      <Button text="Continue with the flights of this itinerary and the rest" />
    </Column>
  ),
};
