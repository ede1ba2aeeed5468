import type { Clock } from './clock';

/** What a vendor's service hands to the app while it runs. */
export type DeviceEvent =
  | { kind: 'push'; payload: { notification: { title: string; body: string }; data: Record<string, string> } }
  | { kind: 'dynamicLink'; payload: { url: string } }
  | { kind: 'attributionLink'; payload: { uri: string; params: Record<string, unknown> } }
  | { kind: 'chat'; payload: { user: string; text: string } };

interface QueuedEvent {
  event: DeviceEvent;
  dueAt: number;
  /** Given when the event is first handed out. */
  id?: number;
}

const KEPT_REPORTS = 100;

/** Stands in for push messages, links, crash reports and measurements. */
export function createDeviceServices(clock: Clock) {
  const queues = new Map<string, QueuedEvent[]>();
  const reports: { service: string; name: string; data: unknown; time: number }[] = [];
  const links: string[] = [];
  // Ids go on rising over restarts, so that an app which stays open misses nothing.
  let lastId = Date.now();

  const send = (device: string, event: DeviceEvent, dueAt = clock.now()) =>
    void queues.set(device, [...(queues.get(device) ?? []), { event, dueAt }]);

  return {
    /** Devices on which an app listens, or did. */
    devices: () => [...queues.keys()],
    send,
    sendToAll: (event: DeviceEvent, dueAt?: number) =>
      [...queues.keys()].forEach((device) => send(device, event, dueAt)),

    /** Everything after the last event that the device has seen. What it has seen is forgotten. */
    eventsAfter(device: string, lastSeen: number) {
      const unseen = (queues.get(device) ?? []).filter(({ id }) => id === undefined || id > lastSeen);
      queues.set(device, unseen);
      return unseen
        .filter(({ dueAt }) => dueAt <= clock.now())
        .map((queued) => ({ id: (queued.id ??= ++lastId), ...queued.event }));
    },

    reports,
    report(service: string, name: string, data: unknown) {
      reports.push({ service, name, data, time: clock.now() });
      if (reports.length > KEPT_REPORTS) reports.shift();
    },

    /** The number under which `longLink` finds the link again. */
    shorten: (link: string) => links.push(link),
    longLink: (number: number) => links[number - 1],
  };
}
