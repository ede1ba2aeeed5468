/*
 * Samples for the tool tip, from a bare title and text up to several options with a picture. The
 * fixtures build on each other by spreading, so a change to the title or text at the bottom of the
 * chain reaches nearly all the samples.
 */
import type { Samples } from '#/catalogue/stories';
import { ToolTip } from '#/features/shared/feedWidgets/toolTip/ToolTip';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_infoBoxIllus } from '#/ui/tokens/images';

const title = 'Did you know?';
const text = 'Most museums in Paris are free on the first Sunday of the month.';
const option = { title: 'Shall we book one?', link: '' };
/**
 * Adds a colour to the same option, so the two differ in nothing else.
 */
const greenOption = { ...option, color: CONSTANT_firstColor } as const;
const tip = { title, text };
/**
 * The picture's side is not set here; one variant adds imageFirst for that.
 */
const illustrated = { ...tip, image: CONSTANT_infoBoxIllus };
/**
 * Two options that carry a date as text beside the title, listed ahead of the closing option.
 */
const flights = [
  { title: 'Chennai to Paris', text: '12 Mar', link: '' },
  { title: 'Rome to Chennai', text: '21 Mar', link: '' },
];

/**
 * The long quote is the sentence repeated six times with spaces between, enough to test wrapping.
 * Where an option is spread and then given a title, the later title wins.
 */
export const toolTipSamples: Samples = {
  'Tool Tip default': () => <ToolTip {...tip} />,
  'Tool Tip with text quote': () => <ToolTip title={title} quote={text} />,
  'Tool Tip with text quote and cta': () => (
    <ToolTip
      title={title}
      quote={Array(6).fill(text).join(' ')}
      options={[{ title: 'Read more', link: '' }]}
    />
  ),
  'Tool Tip with action cta default': () => <ToolTip {...tip} options={[option]} />,
  'Tool Tip with action cta multiple lines': () => (
    <ToolTip {...tip} options={[{ ...option, text: 'click here!' }]} />
  ),
  'Tool Tip with action cta custom color': () => <ToolTip {...tip} options={[greenOption]} />,
  'Tool Tip with icon left': () => <ToolTip {...illustrated} imageFirst options={[greenOption]} />,
  'Tool Tip with icon right': () => <ToolTip {...illustrated} options={[greenOption]} />,
  'Tool Tip with multiple action cta': () => (
    <ToolTip {...illustrated} options={[...flights, { ...greenOption, title: 'Yep, all done!' }]} />
  ),
};
