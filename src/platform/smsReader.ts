/** What the reader says in place of a message when none has come for five minutes. */
const GIVEN_UP = 'Timeout Error.';

/**
 * Tells the text of messages that are meant for this app, until the returned function is called. It fails on phones
 * without Google's services.
 */
export async function onSms(tell: (text: string) => void, onGivenUp: () => void): Promise<() => void> {
  const { startOtpListener } = await import('react-native-otp-verify');
  const subscription = await startOtpListener((text) => (text === GIVEN_UP ? onGivenUp() : tell(text)));
  return () => subscription.remove();
}
