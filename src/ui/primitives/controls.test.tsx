/*
 * Presses the controls as a user would and checks what their handlers receive, finding each by the
 * role, name and state that it exposes to assistive technology. A last test renders the icons by
 * name, to catch a name that has no drawing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button } from './Button';
import { CheckBox } from './CheckBox';
import { Icon } from './Icon';
import { amenityIcons, fontIcons, kitIcons, type IconName } from './iconNames';
import { RadioButton } from './RadioButton';

it('a button takes no press while it is busy, and says so', () => {
  const pay = jest.fn();
  const { rerender } = render(<Button text="Pay" onPress={pay} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  rerender(<Button text="Pay" onPress={pay} loading />);
  fireEvent.press(screen.getByRole('button', { name: 'Please wait...', busy: true }));
  // The one call comes from the first press; the press while loading must add none.
  expect(pay).toHaveBeenCalledTimes(1);
});

it('a check box hands over its new state, a radio button that it was chosen', () => {
  const check = jest.fn();
  const choose = jest.fn();
  render(
    <>
      <CheckBox aria-label="Breakfast" checked onChange={check} />
      <RadioButton aria-label="Ferry" onSelect={choose} />
      <CheckBox checked />
    </>,
  );
  // The box starts checked, so its handler must get `false`. The unnamed box has no handler and
  // only needs to render.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Breakfast', checked: true }));
  fireEvent.press(screen.getByRole('radio', { name: 'Ferry', checked: false }));
  expect(check).toHaveBeenCalledWith(false);
  expect(choose).toHaveBeenCalled();
});

it('has a drawing for every icon name', () => {
  const names = [...kitIcons, ...Object.keys(fontIcons), ...Object.keys(amenityIcons)] as IconName[];
  // Collects the names instead of stopping at the first, so a failure lists all that render
  // nothing.
  const missing = names.filter((name) => render(<Icon name={name} />).toJSON() === null);
  expect(missing).toEqual([]);
});
