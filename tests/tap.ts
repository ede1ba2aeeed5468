import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

/** The first element with this text or, failing that, this label. */
export const findWords = (words: string | RegExp) =>
  waitFor(() => screen.queryAllByText(words)[0] ?? screen.getAllByLabelText(words)[0]!);

/** Presses one control after the other, each as soon as it is there and enabled. */
export async function tap(...controls: (string | RegExp)[]) {
  for (const words of controls) {
    await waitFor(async () => expect(await findWords(words)).toBeEnabled());
    const control = await findWords(words);
    await act(async () => fireEvent.press(control));
  }
}
