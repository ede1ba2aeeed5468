/*
 * Shows the primary button with and without an action, in another colour, with icons on either
 * side, disabled, and with a text too long for one short line. All samples go through padded,
 * which wraps the whole set at once.
 */
import type { Samples } from '#/catalogue/stories';
import { showAlert } from '#/foundation/utils/showAlert';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { CONSTANT_fifteenthColor } from '#/ui/tokens/colors';

import { padded } from './frames';

/**
 * Shared by the samples that can be pressed. The disabled button gets it too, so a press that came
 * through would be seen as an alert.
 */
const clickAction = () => showAlert('Click Button');
const arrow = <Icon name="ArrowRight" fill="neutral001" />;

/**
 * The icon of Back names no position and so shows the button's default, while the one of Next asks
 * for the right.
 */
export const primaryButtonSamples: Samples = padded({
  'Primary button renders correctly': () => <PrimaryButton text="Send my request" />,
  'Primary button with click action': () => (
    <PrimaryButton text="Send my request" clickAction={clickAction} />
  ),
  'Primary button with different bg color': () => (
    <PrimaryButton
      text="Button"
      clickAction={clickAction}
      buttonStyle={{ backgroundColor: CONSTANT_fifteenthColor }}
    />
  ),
  'With an icon, disabled, long': () => (
    <Column gap={12}>
      <PrimaryButton text="Back" icon={{ element: <Icon name="ArrowLeft" fill="neutral001" /> }} />
      <PrimaryButton text="Next" icon={{ element: arrow, position: 'right' }} />
      <PrimaryButton text="Disabled" disable clickAction={clickAction} />
      <PrimaryButton text="Continue with the flights of this itinerary and choose the rest later" />
    </Column>
  ),
});
