// What a traveller does with one control. `tap` also waits until it is enabled.

import { act, fireEvent, screen } from '@testing-library/react-native';

type Words = string | RegExp;

/** Presses the first element with this text, once it is on the screen. */
export const press = async (text: Words) => fireEvent.press((await screen.findAllByText(text))[0]!);

/** Presses an element, and lets the promises settle that the press begins. */
export async function pressAndSettle(text: Words) {
  const control = await screen.findByText(text);
  await act(async () => fireEvent.press(control));
}

export const pressLabel = async (label: Words) => fireEvent.press(await screen.findByLabelText(label));

export const pressButton = async (name: Words) =>
  fireEvent.press(await screen.findByRole('button', { name }));

/** Presses a button that must be on the screen already. */
export const pressShownButton = (name: Words) => fireEvent.press(screen.getByRole('button', { name }));

export const enter = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
