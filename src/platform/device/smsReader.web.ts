/**
 * Always rejects, so callers meet it like a failed start on a phone.
 */
export async function onSms(): Promise<() => void> {
  throw new Error('A browser reads no messages');
}
