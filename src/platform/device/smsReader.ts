import { requireNativeModule } from 'expo';

/** The native module in modules/sms-reader. */
interface SmsReader {
  addListener: (event: 'onMessage', tell: (message: { text: string }) => void) => { remove: () => void };
  start: () => Promise<void>;
  stop: () => void;
}

/**
 * Tells the text of messages that are meant for this app, until the returned function is called. It fails on phones
 * without Google's services.
 */
export async function onSms(tell: (text: string) => void): Promise<() => void> {
  const reader = requireNativeModule<SmsReader>('SmsReader');
  const subscription = reader.addListener('onMessage', ({ text }) => tell(text));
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
