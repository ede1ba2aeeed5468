/*
 * Drives a `Select` by presses and by new props from a parent, and checks what reaches `onChange`
 * and what the box says. `draw` returns the mock together with `change`, which renders the same
 * element again with some props replaced.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Select, type SelectProps } from './Select';

const [anna, ben, cleo, dev] = ['Anna', 'Ben', 'Cleo', 'Dev'].map((name, key) => ({ key, name }));
const options = [anna!, ben!, cleo!, dev!];
const box = (text: string) => screen.getByRole('button', { name: text });

jest.useFakeTimers();

function draw(props: SelectProps<(typeof options)[number]>) {
  const onChange = jest.fn();
  const element = (changed: object) => (
    <Select options={options} {...props} onChange={onChange} {...changed} />
  );
  const { rerender } = render(element({}));
  return { onChange, change: (changed: object) => rerender(element(changed)) };
}

it('reports each new value, chosen or from its parent, but neither the first nor an unchanged one', () => {
  const { onChange, change } = draw({ value: anna });
  fireEvent.press(box('Anna'));
  // Pressing the current option leaves the list open, so Ben can be pressed next without opening
  // it again.
  fireEvent.press(screen.getByRole('radio', { name: 'Anna', checked: true }));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('radio', { name: 'Ben' }));
  // Ben is already held, so getting him back from the parent adds no second call.
  change({ value: ben });
  change({ value: cleo });
  change({ value: undefined });
  expect(onChange.mock.calls).toEqual([[ben], [cleo], [undefined]]);
  expect(box('Age')).toBeOnTheScreen();
});

it('collects several options in the order of the presses', () => {
  const { onChange } = draw({ multiple: true, value: [cleo!, anna!], open: true });
  // The value goes from Cleo, Anna to Cleo, Anna, Ben, then Anna, Ben, then Anna, Ben, Dev, and
  // Cleo returns at the end.
  for (const name of ['Ben', 'Cleo', 'Dev', 'Cleo']) fireEvent.press(screen.getByRole('checkbox', { name }));
  expect(onChange).toHaveBeenLastCalledWith([anna, ben, dev, cleo]);
  expect(box('Anna, Ben + 2 more')).toBeOnTheScreen();
});
