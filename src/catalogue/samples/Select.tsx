/*
 * Shows a select for one option and for several. The single ones hold no state here and differ in
 * their starting value and error mark, while Several keeps the chosen options and writes their
 * names beside the select, so each change can be read at once.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { Select } from '#/ui/kit/Select';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * Keys run from 0 to 7, and only those above 3 get a region: Flores, at 4, is the first. The
 * others have undefined, so options with and without a second line stand in one list.
 */
const islands = ['Bali', 'Lombok', 'Gili Trawangan', 'Nusa Penida', 'Flores', 'Komodo', 'Sumba', 'Java'].map(
  (name, key) => ({ key, name, region: key > 3 ? 'East' : undefined }),
);
const rows = {
  optionProps: { padding: 20, textProps: { fontSize: 15 } },
  activeProps: { backgroundColor: '#E5F9F3' },
} as const;

function Several({ multiple }: { multiple: true | 'drawer' }) {
  // The slice holds the very objects of the options, so the first three match them by reference as
  // well as by key.
  const [chosen, setChosen] = useState<readonly (typeof islands)[number][]>(islands.slice(0, 3));
  return (
    <Row alignItems="center" gap={12}>
      <Select
        options={islands}
        multiple={multiple}
        showIcon
        value={chosen}
        onChange={setChosen}
        mobileProps={{ ...rows, optionSubName: 'region' }}
        aria-label="Islands"
      />
      <Text>{chosen.map(({ name }) => name).join(', ')}</Text>
    </Row>
  );
}

/**
 * The second select starts at islands[2], which is Gili Trawangan; the first and third start with
 * no value.
 */
export const selectSamples: Samples = {
  One: () => (
    <Row gap={12} padding={16}>
      <Select options={islands} mobileProps={rows} />
      <Select options={islands} mobileProps={rows} value={islands[2]} />
      <Select options={islands} mobileProps={rows} hasError />
    </Row>
  ),
  Several: () => (
    <Column gap={12} padding={16}>
      <Several multiple />
      <Several multiple="drawer" />
    </Column>
  ),
};
