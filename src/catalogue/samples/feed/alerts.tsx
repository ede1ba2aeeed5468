/*
 * Samples for the two alert cards. Each card has a complete base fixture, and a variant changes as
 * little of it as it can, so a difference on screen can be traced to one or two props. The older
 * props style takes a single alert, the other an array of elements.
 */
import type { Samples } from '#/catalogue/stories';
import { AlertCard } from '#/features/shared/feedWidgets/alerts/AlertCard';
import { AlertCardV2 } from '#/features/shared/feedWidgets/alerts/AlertCardV2';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_visaIcon } from '#/ui/tokens/glyphNames';

/**
 * Has all the optional parts filled in, so that the variants can take them away one by one.
 */
const visaAlert = {
  tag: 'SCHENGEN VISA',
  title: 'Your appointment is on Monday',
  message: 'Bring your passport and two photos to the centre at 10:30.',
  cta: 'VIEW CHECKLIST',
  icon: CONSTANT_visaIcon,
  link: '',
  modalData: {},
};

/**
 * Passing undefined after the spread overrides the fixture's value, which is how a variant drops a
 * part. Placed before the spread, it would have no effect.
 */
export const alertCardV2Samples: Samples = {
  'Alert Card V2': () => <AlertCardV2 {...visaAlert} />,
  'Alert Card V2 without tag': () => <AlertCardV2 {...visaAlert} tag={undefined} />,
  'Alert Card V2 without title': () => <AlertCardV2 {...visaAlert} title={undefined} />,
  'Alert Card V2 without tag and title': () => (
    <AlertCardV2 {...visaAlert} tag={undefined} title={undefined} />
  ),
  'Alert Card V2 without icon': () => <AlertCardV2 {...visaAlert} icon={undefined} />,
  'Alert Card V2 without highlighting icon': () => <AlertCardV2 {...visaAlert} highlightIcon={false} />,
  'Alert Card V2 without CTA': () => <AlertCardV2 {...visaAlert} cta={undefined} />,
  'Alert Card V2 with Visa Pattern': () => <AlertCardV2 {...visaAlert} pattern="VISA_ALERT" />,
  'Alert Card V2 with custom background color': () => (
    <AlertCardV2 {...visaAlert} backgroundColor={CONSTANT_firstColor} />
  ),
};

/**
 * The const assertion keeps type as the literal 'info' instead of widening it to string.
 */
const info = {
  type: 'info',
  title: 'Heads up!',
  message: 'Your driver waits in the lobby at 8:15 tomorrow.',
  link: '',
  modalData: {},
} as const;
/**
 * The later type replaces the one from info, so both kinds carry the same wording. Within this
 * module the name hides the global alert function.
 */
const alert = { ...info, type: 'alert' } as const;
const cta = 'Learn More';

/**
 * The stacked variants repeat one object three times, so the elements cannot be told apart by
 * content or by identity, only by position.
 */
export const alertCardSamples: Samples = {
  'Alert Card Info default': () => <AlertCard elements={[info]} />,
  'Alert Card Info dismissable': () => <AlertCard elements={[info]} canDismiss />,
  'Alert Card Info dismissable stacked': () => <AlertCard elements={[info, info, info]} canDismiss />,
  'Alert Card Info with cta': () => <AlertCard elements={[{ ...info, cta }]} />,
  'Alert Card Alert default': () => <AlertCard elements={[alert]} />,
  'Alert Card Alert dismissable': () => <AlertCard elements={[alert]} canDismiss />,
  'Alert Card Alert with cta': () => <AlertCard elements={[{ ...alert, cta }]} />,
  'Alert Card Alert dismissable stacked': () => <AlertCard elements={[alert, alert, alert]} canDismiss />,
};
