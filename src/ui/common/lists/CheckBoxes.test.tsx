/*
 * Checks what `CheckBoxes` reports to its caller and when its own selection gives way to the
 * caller's. The tests share one mock, which is emptied before each of them, and read the reported
 * selections from its calls.
 */
import { render, screen } from '@testing-library/react-native';

import { press } from '#tests/controls';

import { CheckBoxes, type CheckBoxesProps } from './CheckBoxes';

// Lists draw on in the background.
jest.useFakeTimers();

const options = [
  { label: 'Resorts', value: 'resorts' },
  { label: 'Villas', value: 'villas' },
];

const onSelect = jest.fn();
const list = (props: Partial<CheckBoxesProps<string>> = {}) => (
  <CheckBoxes options={options} onSelect={onSelect} {...props} />
);
/**
 * Leaves out the second argument, the option pressed.
 */
const selections = () => onSelect.mock.calls.map(([selection]) => selection);
const checked = () => screen.queryAllByRole('checkbox', { checked: true }).length;

beforeEach(() => onSelect.mockClear());

it('reports all choices of check boxes, and the one choice of radio buttons', async () => {
  render(list());
  await press('Resorts', 'Villas', 'Resorts');
  expect(selections()).toEqual([['resorts'], ['resorts', 'villas'], ['villas']]);

  onSelect.mockClear();
  // Drawing anew gives the radio buttons a fresh state; a mere rerender would keep "Villas"
  // selected.
  screen.unmount();
  render(list({ isMultiple: false }));
  await press('Resorts', 'Villas', 'Villas');
  // The second press on "Villas" takes the choice back, which is reported as ''.
  expect(selections()).toEqual(['resorts', 'villas', '']);
});

it('reports a choice only when it is applied, but clears it at once', async () => {
  render(list({ isMultiple: false, apply: true, showClear: true }));
  expect(screen.queryByText('Clear filter')).toBeNull();
  await press('Resorts', 'Villas', 'Apply', 'Clear filter');
  // The presses on the options report nothing. "Apply" gives a list even for a single choice.
  expect(selections()).toEqual([['villas'], []]);
  expect(screen.queryByText('Clear filter')).toBeNull();
});

it('takes over the selection of its caller, unless that is empty', async () => {
  render(list({ selectedValues: ['villas'] }));
  await press('Resorts');
  // A new array with equal content doesn't count as a change, so the "Resorts" ticked by hand
  // stays.
  screen.rerender(list({ selectedValues: ['villas'] }));
  expect(checked()).toBe(2);
  screen.rerender(list({ selectedValues: [] }));
  expect(checked()).toBe(2);
  screen.rerender(list({ selectedValues: ['resorts'] }));
  expect(checked()).toBe(1);
});
