/*
 * Shows the list components with awkward data: long names, zeros, missing values and null entries.
 * Most samples are plain elements over arrays kept at module level or written inline. The check
 * boxes go through Choosing, which prints whatever they last reported, so the effect of each
 * combination of props can be read on the page.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { CheckBoxes, type CheckBoxesProps } from '#/ui/common/lists/CheckBoxes';
import { CollapsibleSections } from '#/ui/common/lists/CollapsibleSections';
import { FilterBarV2 } from '#/ui/common/lists/FilterBarV2';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

/**
 * Zero and undefined are both falsy but are different cases: no children is a value worth showing,
 * while the remarks have none. The null entry stands for a row left out by a condition.
 */
export const nameValueRowsSamples: Samples = {
  'Long, zero, missing': () => (
    <NameValueRows
      containerStyle={{ marginHorizontal: 24 }}
      sections={[
        { name: 'Room', value: 'Deluxe' },
        null,
        { name: 'Children', value: 0 },
        { name: 'Confirmation number', value: 'QLM-2291-8834-7710-AAXZ' },
        { name: 'Remarks', value: undefined },
      ]}
    />
  ),
};

export const sectionHeaderSamples: Samples = {
  'Short and long': () => (
    <Column>
      <SectionHeader sectionName="Hotels" />
      <SectionHeader sectionName="What to carry with you to the embassy of Indonesia" />
    </Column>
  ),
};

/**
 * Both samples share these. The null entry and the section without a component are there to
 * exercise entries that have nothing to open.
 */
const sections = [
  { name: 'Amenities', component: <Text marginBottom={16}>Pool, spa, three restaurants</Text> },
  { name: 'Policies of the hotel and its partners on the island', component: <Text>No pets</Text> },
  null,
  { name: 'Never shown' },
];

export const collapsibleSectionsSamples: Samples = {
  'One at a time': () => (
    <CollapsibleSections sections={sections} openFirstSection containerStyle={{ margin: 16 }} />
  ),
  'Several at a time': () => (
    <CollapsibleSections sections={sections} openAllSections expandMultiple containerStyle={{ margin: 16 }} />
  ),
};

const options = [
  { label: 'Resorts', value: 'resorts', subLabel: '124', iconElement: <Icon name="Hotel" /> },
  { label: 'Hotels with a private beach and half board', value: 'beach', subLabel: '0' },
  { label: 'Villas', value: 'villas' },
];

/**
 * The props are spread after `options`, so a sample may replace them, but onSelect comes last and
 * always reports to the text below.
 */
function Choosing(props: Partial<CheckBoxesProps<string>>) {
  // Typed as unknown because one choice and several choices may be reported in different shapes.
  // JSON.stringify keeps the quotes, so the text starts as onSelect: "nothing yet".
  const [said, setSaid] = useState<unknown>('nothing yet');
  return (
    <Column padding={16}>
      <CheckBoxes options={options} {...props} onSelect={setSaid} />
      <Text color="textMuted">onSelect: {JSON.stringify(said)}</Text>
    </Column>
  );
}

/**
 * The selected values must be values of the options, such as 'beach', not their labels.
 */
export const checkBoxesSamples: Samples = {
  'Several choices': () => <Choosing selectedValues={['beach']} />,
  'One choice': () => <Choosing isMultiple={false} />,
  'With buttons': () => <Choosing selectedValues={['villas']} apply showClear />,
  'Clear only, one choice': () => <Choosing isMultiple={false} showClear />,
};

/**
 * `active` appears as zero, a count, a boolean and left out altogether, so the bar can be compared
 * for each.
 */
export const filterBarSamples: Samples = {
  'Active and coloured': () => (
    <Column gap={12}>
      <FilterBarV2
        filterOptions={[
          { icon: 'Sort', label: 'Sort', active: 0 },
          { icon: 'Filter', label: 'Filter', active: 3 },
          { icon: 'Location', label: 'Neighbourhood', backgroundColor: 'primary002', active: true },
        ]}
      />
      <FilterBarV2 filterOptions={[{ icon: 'Sort', label: 'Sort' }]} />
    </Column>
  ),
};
