import { theme } from '#/ui/tokens/colors';

import { activityOverviewCard } from './activityOverviewCard';
import { bottomSheet } from './bottomSheet';
import { button } from './button';
import { checkbox } from './checkbox';
import { datePicker } from './datePicker';
import { flightCard } from './flightCard';
import { input } from './input';
import { itineraryAddons } from './itineraryAddons';
import { paxConfig } from './paxConfig';
import { pill } from './pill';
import { propertyCard } from './propertyCard';
import { propertyDetailsCard } from './propertyDetailsCard';
import { radioButton } from './radioButton';
import { resortCard } from './resortCard';
import { ribbon } from './ribbon';
import { select } from './select';
import { speedboatTransfer } from './speedboatTransfer';
import { text } from './text';
import { tripSummaryLineItem } from './tripSummaryLineItem';

/**
 * The whole look of the app in one piece. A component imports its own table instead, so that the looks of a card
 * are loaded with the card.
 */
export const designTheme = {
  colors: theme.colors,
  text,
  input,
  button,
  resortCard,
  propertyCard,
  datePicker,
  bottomSheet,
  radioButton,
  checkbox,
  select,
  ribbon,
  pill,
  paxConfig,
  propertyDetailsCard,
  activityOverviewCard,
  itineraryAddons,
  speedboatTransfer,
  flightCard,
  tripSummaryLineItem,
};
