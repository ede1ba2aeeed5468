/*
 * Checks that hiding a tab doesn't shift the places of those after it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { NavTab } from './NavTab';

it('leaves invisible tabs out, yet counts them', () => {
  const scrollToSection = jest.fn();
  const tabs = ['Rooms', 'Reviews', 'Visa'].map((name, index) => ({
    name,
    identifier: index * 10,
    visible: name !== 'Reviews',
  }));
  render(<NavTab tabs={tabs} tabScroll={2} scrollToSection={scrollToSection} />);
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  fireEvent.press(screen.getByRole('tab', { name: 'Visa', selected: true }));
  // "Visa" is third of three, so its place stays 2 although only two tabs are drawn.
  expect(scrollToSection).toHaveBeenCalledWith(20, 2);
});
