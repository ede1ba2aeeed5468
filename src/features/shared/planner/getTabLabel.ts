/*
 * Turns the wizard's answers into the short text of a tab, looked up by the tab's title.
 */
import dayjs from 'dayjs';

import type { PdgSelectedValue } from '#/stores/records/TripPlanner';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';

import { summarizeNames } from './summarizeNames';

/**
 * Each part may be missing, since the answers come in one by one.
 */
export interface PdgAnswers {
  selectedValue: Partial<
    Pick<PdgSelectedValue, 'preferredMonth' | 'minDays' | 'maxDays' | 'allCityKeys' | 'cities'>
  >;
  regionName?: string;
  departureDate?: string;
  departureCity?: string;
  pax?: string;
  activityText?: string;
}

/** The answer that a tab shows in place of its title; empty while there is none. */
export function getTabLabel(title: string, answers: PdgAnswers): string {
  const { preferredMonth = '', minDays, maxDays, allCityKeys = [], cities = {} } = answers.selectedValue;
  // Brings its own leading space, so that a date on the 14th adds " 14" to the month and no date
  // adds nothing.
  const day = answers.departureDate ? ` ${dayjs(answers.departureDate).date()}` : '';
  const labels: Record<string, string | undefined> = {
    Destination: answers.regionName,
    Month: formatEnumLabel(preferredMonth) + day,
    'Departure City': answers.departureCity,
    Duration: maxDays ? `${minDays}-${maxDays} days` : '',
    Travellers: answers.pax,
    Activities: answers.activityText,
    Cities: summarizeNames(
      allCityKeys.map((key) => cities[key]?.name),
      { separator: ', ', one: 'city', many: 'cities' },
    ),
  };
  // The titles must match the keys above exactly; an unknown title gives an empty label, just like
  // a missing answer.
  return labels[title] ?? '';
}
