/*
 * Reports errors together with a context that the setters fill. Nothing is sent until
 * `enableCollection` has run, but the context can be filled before that.
 */
import { createReporter } from './createReporter';

const report = createReporter('crashes');

let isCollecting = false;

/** Sent along with every error. */
const context: Record<string, unknown> = {};

export function enableCollection(): void {
  isCollecting = true;
}

export function setUserId(userId: string | undefined): void {
  context.userId = userId;
}

export function setAttributes(attributes: object): void {
  Object.assign(context, attributes);
}

/** An error that the app has survived. */
export function recordError(error: unknown): void {
  if (!isCollecting) return;
  // Anything can be thrown, so a bare text such as "timeout" is wrapped to give it a message and a
  // stack.
  const { message, stack } = error instanceof Error ? error : new Error(String(error));
  report(message, { stack, ...context });
}
