import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { CollapsibleSections } from './CollapsibleSections';

const sections = ['Rooms', '', 'Meals', 'Pool'].map(
  (name) => name && { name, component: <Text>{`About ${name}`}</Text> },
);
const open = () => screen.queryAllByText(/^About/).map(({ props }) => props.children);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('opens one section at a time, or several', () => {
  render(<CollapsibleSections sections={sections} openFirstSection activeSections={[2]} />);
  expect(open()).toEqual(['About Pool']);
  press('Rooms');
  expect(open()).toEqual(['About Rooms']);
  press('Rooms');
  expect(open()).toEqual([]);

  screen.unmount();
  render(<CollapsibleSections sections={sections} openFirstSection expandMultiple />);
  press('Meals');
  expect(open()).toEqual(['About Rooms', 'About Meals']);
});
