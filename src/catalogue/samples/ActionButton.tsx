/*
 * Shows the action button with its colours, icon positions and states, most of them built on one
 * shared set of props. The record of samples passes through padded before it is exported, so a
 * sample added here gets the same treatment.
 */
import type { Samples } from '#/catalogue/stories';
import { showAlert } from '#/foundation/utils/showAlert';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Column } from '#/ui/primitives/Column';
import { CONSTANT_firstColor, CONSTANT_secondColor } from '#/ui/tokens/colors';
import { CONSTANT_busIcon } from '#/ui/tokens/glyphNames';

import { padded } from './frames';

const text = 'View voucher';
/**
 * The const assertion keeps 'white' a literal type instead of widening it to string when the
 * object is spread into a button.
 */
const white = { text, textColor: 'white' } as const;

/**
 * The bordered sample sets its own text colour instead of spreading white, as its background is
 * transparent.
 */
export const actionButtonSamples: Samples = padded({
  'Simple button renders correctly': () => <ActionButton {...white} />,
  'Simple button with click action': () => (
    <ActionButton {...white} action={() => showAlert('', 'clicked')} />
  ),
  'Simple button transparent background with border': () => (
    <ActionButton text={text} textColor={CONSTANT_firstColor} color="transparent" hasBorder />
  ),
  'Simple button button with left icon': () => (
    <ActionButton {...white} icon={CONSTANT_busIcon} iconSize={14} />
  ),
  'Simple button button with right icon': () => (
    <ActionButton {...white} icon={CONSTANT_busIcon} iconSize={14} rightIcon />
  ),
  'Simple button with underlay color': () => <ActionButton {...white} underlayColor={CONSTANT_secondColor} />,
  'Disabled, in a light box, long': () => (
    <Column gap={12}>
      <ActionButton {...white} disabled />
      <ActionButton {...white} lightBoxMode />
      <ActionButton text="Download all the vouchers of this trip" textColor="white" />
    </Column>
  ),
});
