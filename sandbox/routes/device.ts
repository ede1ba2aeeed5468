/*
 * Stands in for the services that a device talks to outside the main API: events, reports, short
 * links and the live chat. A device asks for events with a request that is held open until there
 * is one. Writing in the chat queues the answer as such an event, so the chat relies on the same
 * waiting request. Links that are opened in a browser are redirected to the app's own origin.
 */
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { DeviceEvent } from '#sandbox/world/deviceServices';
import { AGENT } from '#sandbox/world/liveChat';

/**
 * The longest that a request for events is held. With a look every 150 ms, that makes at most
 * about 166 looks before an empty list is sent.
 */
const HELD_MS = 25_000;
const LOOK_AGAIN_MS = 150;

/**
 * `unref` keeps a pending wait from holding the Node process open when everything else has
 * finished.
 */
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms).unref());

/**
 * The push message for users who have left the chat before the answer comes. The app tells it from others by
 * its `source`.
 */
const chatNotification = (body: string): DeviceEvent => {
  const notification = { title: AGENT, body };
  return { kind: 'push', payload: { notification, data: { source: 'live-chat', ...notification } } };
};

export function deviceRoutes({ web }: RouteTable) {
  web.get('device/events', async ({ world, query: { device = '', after } }) => {
    const end = Date.now() + HELD_MS;
    // The first look comes before any waiting, so events that are already there go out at once.
    // Without `after`, the device gets them from the start.
    let events = world.deviceServices.eventsAfter(device, Number(after ?? 0));
    while (!events.length && Date.now() < end) {
      await wait(LOOK_AGAIN_MS);
      events = world.deviceServices.eventsAfter(device, Number(after ?? 0));
    }
    return { events };
  });

  web.post('device/reports/:service', ({ world, params }, reports: { name: string; data: unknown }[]) => {
    reports.forEach(({ name, data }) => world.deviceServices.report(params.service, name, data));
    return {};
  });

  web.post('device/links', ({ world, origin }, { link }: { link: string }) => ({
    shortLink: `${origin}/l/${world.deviceServices.shorten(link)}`,
  }));

  // The whole link travels as one parameter, so its own `?` and `&` must be encoded: `?a=1&b=2`
  // becomes `%3Fa%3D1%26b%3D2`. Otherwise `b` would be taken for a parameter of the app.
  const openApp = (appOrigin: string, link: string) =>
    Response.redirect(`${appOrigin}?link=${encodeURIComponent(link)}`);

  web.get('l/:number', ({ world, params }) => {
    const link = world.deviceServices.longLink(Number(params.number));
    return link ? openApp(world.settings.appOrigin, link) : new Response('No such link', { status: 404 });
  });

  // A link that wasn't shortened before it was shared leads to the origin itself.
  web.get('', ({ world, url, origin, query }) =>
    Object.keys(query).length
      ? openApp(world.settings.appOrigin, url)
      : Response.redirect(`${origin}/sandbox/`),
  );

  web.get('device/chat/messages', ({ world, query: { user = '' } }) => world.liveChat.state(user));

  web.post(
    'device/chat/messages',
    ({ world, query: { user = '' } }, { text, pushToken }: { text: string; pushToken?: string }) => {
      const { answer, time } = world.liveChat.write(user, text);
      // Every device gets the chat event, so it names the user it is meant for. The push message
      // goes only to the device whose token came with the text, and both are given the same time.
      world.deviceServices.sendToAll({ kind: 'chat', payload: { user, text: answer } }, time);
      if (pushToken) world.deviceServices.send(pushToken, chatNotification(answer), time);
      return world.liveChat.state(user);
    },
  );

  web.post('device/chat/read', ({ world, query: { user = '' } }) => {
    world.liveChat.markRead(user);
    return world.liveChat.state(user);
  });
}
