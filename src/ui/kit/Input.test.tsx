/*
 * Checks when the placeholder of an animated input is raised, and that focus and text outlast a
 * change of variant. `draw` returns a function that lays changed props over the first ones.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { Input, type InputProps } from './Input';

// The label becomes a plain element, so that its `isRaised` can be read without waiting for an
// animation.
jest.mock('./input/FloatingLabel', () => ({ FloatingLabel: 'FloatingLabel' }));
const isRaised = () => screen.UNSAFE_getByType('FloatingLabel' as never).props.isRaised;
const field = () => screen.getByLabelText('Name');

function draw(props: InputProps) {
  const element = (changed: InputProps) => <Input animated placeholder="Name" {...props} {...changed} />;
  const { rerender } = render(element({}));
  return (changed: InputProps) => rerender(element(changed));
}

it('keeps its placeholder raised when the text is taken away, until the focus leaves it', () => {
  const change = draw({ value: 'Meera' });
  // The text goes while the field isn't focused. That alone mustn't lower the placeholder; the
  // blur does.
  change({ value: '' });
  expect(isRaised()).toBe(true);
  fireEvent(field(), 'focus');
  fireEvent(field(), 'blur');
  expect(isRaised()).toBe(false);
});

it.each([
  ['on focus', {}, true],
  ['only with a text, when told so', { shiftPlaceholderOnFocus: false }, false],
])('raises the placeholder %s', (_, props, raisesOnFocus) => {
  const onChange = jest.fn();
  const change = draw({ value: '', onChange, ...props });
  fireEvent(field(), 'focus');
  // `value` remains empty here, as the parent hasn't passed the typed text back yet. With
  // `shiftPlaceholderOnFocus` off, the placeholder therefore rises only at the change below.
  fireEvent.changeText(field(), 'M');
  expect(isRaised()).toBe(raisesOnFocus);
  expect(onChange).toHaveBeenCalledWith('M');
  change({ value: 'M' });
  expect(isRaised()).toBe(true);
});

it('keeps focus and text when the variant changes, and can be focused from outside', () => {
  const ref = createRef<TextInput>();
  const onFocus = jest.fn();
  const change = draw({ ref, value: 'M', inputProps: { onFocus }, focusProps: { borderColor: 'green' } });
  fireEvent(field(), 'focus');
  // A field that was mounted anew would lose the focus, and with it the green border.
  change({ variant: 'error' });
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ borderColor: 'green' });
  expect(ref.current).toHaveProperty('blur');
});
