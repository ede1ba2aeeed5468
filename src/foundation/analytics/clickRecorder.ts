import { recordEvent } from './recordEvent';

interface ClickEvents<Control extends string> {
  event: string;
  click: Record<Control, string>;
}

/** Turns a section of `analyticsEvents` into a function that records a click on one of its controls. */
export function clickRecorder<Control extends string>({ event, click }: ClickEvents<Control>) {
  return (control: Control, type?: string): void =>
    recordEvent(event, { click: click[control], ...(type && { type }) });
}
