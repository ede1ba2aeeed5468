/*
 * Checks which sections are open by the texts on screen, first with one open at a time, then with
 * several.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { pressShownButton } from '#tests/controls';

import { CollapsibleSections } from './CollapsibleSections';

/**
 * The empty name stays an empty entry, so "Pool" has index 2, not 3.
 */
const sections = ['Rooms', '', 'Meals', 'Pool'].map(
  (name) => name && { name, component: <Text>{`About ${name}`}</Text> },
);
/**
 * Closed content isn't rendered, so finding a text means its section is open.
 */
const open = () => screen.queryAllByText(/^About/).map(({ props }) => props.children);

it('opens one section at a time, or several', () => {
  // `activeSections` outranks `openFirstSection`.
  render(<CollapsibleSections sections={sections} openFirstSection activeSections={[2]} />);
  expect(open()).toEqual(['About Pool']);
  pressShownButton('Rooms');
  expect(open()).toEqual(['About Rooms']);
  pressShownButton('Rooms');
  expect(open()).toEqual([]);

  // A fresh mount is needed, because the open sections are chosen at mount.
  screen.unmount();
  render(<CollapsibleSections sections={sections} openFirstSection expandMultiple />);
  pressShownButton('Meals');
  expect(open()).toEqual(['About Rooms', 'About Meals']);
});
