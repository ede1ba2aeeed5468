/*
 * Builds catalogue samples for the filter components. Each exported record maps a sample's title
 * to a function that returns its element. The activity filters need state around them, because
 * their panel is opened through a prop and hands its result to a callback, so OpenedByButton holds
 * both. The accordion and group button samples are drawn with fixed props.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { ActivityFilters } from '#/ui/common/filters/ActivityFilters';
import { FilterAccordion } from '#/ui/common/filters/FilterAccordion';
import type { FilterOption } from '#/ui/common/filters/FilterSection';
import { GroupButton } from '#/ui/common/filters/GroupButton';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

/**
 * The label doubles as the value: named('Private') gives [{ label: 'Private', value: 'Private' }].
 * Labels within one call should therefore differ, or two options would share a value.
 */
const named = (...labels: string[]) => labels.map((label) => ({ label, value: label }));

type Choices = Record<string, string | string[]>;

/**
 * A selected value has to repeat an option's value, here the 'Evening' that named() makes from its
 * label.
 */
const filterOptions: FilterOption<Choices>[] = [
  {
    title: 'Time slot',
    key: 'time',
    options: named('Morning', 'Afternoon', 'Evening'),
    selectedValues: ['Evening'],
  },
  { title: 'Transfer', key: 'transfer', type: 'GROUP_BUTTON', options: named('Private', 'Shared', 'None') },
  {
    title: 'Star rating',
    key: 'stars',
    type: 'RADIO',
    options: [
      { label: 'Any rating', value: '' },
      { label: 'Four stars', subLabel: 'and more', value: '4' },
    ],
  },
];

/**
 * With no options given, undefined is passed on to the filters, which is the case 'Nothing to
 * filter by' shows. The text prints {} until filters are first applied.
 */
function OpenedByButton({ options }: { options?: FilterOption<Choices>[] }) {
  const [isOpen, setIsOpen] = useState(false);
  const [changes, setChanges] = useState<Partial<Choices>>({});
  return (
    <Column gap={8} padding={16}>
      <Button text="All filters" onPress={() => setIsOpen(true)} />
      <Text>{JSON.stringify(changes)}</Text>
      <ActivityFilters
        open={isOpen}
        onClose={() => setIsOpen(false)}
        filterOptions={options}
        applyFilters={(changed) => {
          // The open state lives here, so applying has to clear it just as onClose does; otherwise
          // `open` would stay true.
          setChanges(changed);
          setIsOpen(false);
        }}
      />
    </Column>
  );
}

export const activityFiltersSamples: Samples = {
  'All kinds of sections': () => <OpenedByButton options={filterOptions} />,
  'Nothing to filter by': () => <OpenedByButton />,
};

export const filterAccordionSamples: Samples = {
  States: () => (
    <Column gap={12} padding={16}>
      <FilterAccordion title="Departure from Thiruvananthapuram, the capital of Kerala" icon="Plane">
        <Text>Before six</Text>
      </FilterAccordion>
      <FilterAccordion title="Open at first" expand titleProps={{ justifyContent: 'space-between' }}>
        <Text>Before six</Text>
      </FilterAccordion>
    </Column>
  ),
};

export const groupButtonSamples: Samples = {
  States: () => (
    <Column gap={12} padding={16}>
      <GroupButton options={named('Non-stop', '1 stop', '2+ stops')} selectedValues={['1 stop']} />
      <GroupButton options={named('Private transfer', 'Shared transfer', 'Without')} />
    </Column>
  ),
};
