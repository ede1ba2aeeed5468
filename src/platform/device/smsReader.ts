import { requireNativeModule } from 'expo';

/** The native module in modules/sms-reader. */
interface SmsReader {
  /** A message without a text means that the reader has given up. */
  addListener: (
    event: 'onMessage',
    tell: (message: { text?: string | null }) => void,
  ) => { remove: () => void };
  start: () => Promise<void>;
  stop: () => void;
}

/**
 * Tells the text of messages that are meant for this app, until the returned function is called. After five minutes
 * without one it gives up. It fails on phones without Google's services.
 */
export async function onSms(tell: (text: string) => void, onGivenUp: () => void): Promise<() => void> {
  const reader = requireNativeModule<SmsReader>('SmsReader');
  const subscription = reader.addListener('onMessage', ({ text }) => (text ? tell(text) : onGivenUp()));
  const stop = () => {
    subscription.remove();
    reader.stop();
  };
  await reader.start().catch((error: unknown) => {
    stop();
    throw error;
  });
  return stop;
}
