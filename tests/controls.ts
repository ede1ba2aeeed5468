// What a traveller does with the controls of a screen.

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

type Words = string | RegExp;
type Control = ReturnType<typeof screen.getByText>;

const getWords = (words: Words) => screen.queryAllByText(words)[0] ?? screen.getAllByLabelText(words)[0]!;

/** The first element with this text or, failing that, this label. */
export const findWords = (words: Words) => waitFor(() => getWords(words));

/** Presses one control after the other, each as soon as it is there and enabled, and lets settle what that begins. */
export async function press(...controls: Words[]) {
  for (const words of controls) await pressOnceEnabled(() => getWords(words));
}

/** For a button whose words also stand elsewhere on the screen. */
export const pressButton = (name: Words) =>
  pressOnceEnabled(() => screen.getAllByRole('button', { name })[0]!);

/** Presses a button that must be on the screen already. */
export const pressShownButton = (name: Words) => fireEvent.press(screen.getByRole('button', { name }));

/** Fills in the field with this label or placeholder. */
export async function enter(field: string, text: string) {
  const input = await waitFor(() => screen.queryByLabelText(field) ?? screen.getByPlaceholderText(field));
  fireEvent.changeText(input, text);
}

async function pressOnceEnabled(get: () => Control) {
  const control = await waitFor(() => {
    expect(get()).toBeEnabled();
    return get();
  });
  await act(async () => fireEvent.press(control));
}
