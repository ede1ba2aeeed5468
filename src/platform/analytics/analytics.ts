import { createReporter } from './createReporter';

const report = createReporter('analytics');

/** On by default, so that the first events of a start aren't lost. */
let isCollecting = true;

export function setCollection(isOn: boolean): void {
  isCollecting = isOn;
}

export function setUser(id: string, properties: object): void {
  if (isCollecting) report('user', { id, ...properties });
}

export function logEvent(name: string, attributes: object): void {
  if (isCollecting) report(name, attributes);
}

export function logScreenView(screenName: string): void {
  if (isCollecting) report('screen_view', { screen_name: screenName });
}
