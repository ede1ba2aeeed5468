/*
 * Turns sign-ins, user attributes, events and screens into named reports for one reporter. There
 * is no switch here: each call is handed on at once.
 */
import { createReporter } from './createReporter';

const report = createReporter('marketing');

export function login(userId: string): void {
  report('login', { userId });
}

export function logout(): void {
  report('logout');
}

export function setUserAttribute(name: string, value: unknown): void {
  // The name becomes the key: "city" and "Pune" are sent as { city: "Pune" }.
  report('attribute', { [name]: value });
}

export function trackEvent(name: string, attributes: object): void {
  report(name, attributes);
}

export function trackScreen(name: string, data: object): void {
  report('screen', { name, ...data });
}
