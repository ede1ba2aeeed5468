/*
 * Serves what the app asks for around its start and its notifications: locale, versions, device
 * tokens, pushes and the content of pages. Tokens are kept on the user, while opened notifications
 * and pushes go to the world's services. Some routes only acknowledge the request and store
 * nothing.
 */
import { ORIGIN } from '#sandbox/frame/origin';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { pages } from '#sandbox/world/pages';

interface BulkNotification {
  mobileNumbers: string[];
  pushNotification: {
    title: string;
    body: string;
    timeToSend: number;
    data: { link: string; additionalData?: unknown };
  };
}

export function appStateRoutes({ api, web }: RouteTable) {
  web.get('locale', ({ world: { settings } }) => {
    const locale = { locale: settings.market, 'locale-code': `en-${settings.market.toUpperCase()}` };
    // The locale is given twice, inside the reply of `success` and at its top level, so it can be
    // read from either place. A market of "in" gives the code "en-IN".
    return { ...success(locale), ...locale };
  });

  api.get('mobile/appversion', () =>
    success({
      androidVersion: '1.0.0',
      iosVersion: '1.0.0',
      androidUrl: `${ORIGIN}/about-us`,
      iosUrl: `${ORIGIN}/about-us`,
    }),
  );

  api.post('mobile/deviceinfo', () => success());

  api.put('mobile/devicetoken', ({ user }, { deviceToken }: { deviceToken: string }) => {
    user.deviceTokens.add(deviceToken);
    return success();
  });

  api.delete('mobile/devicetoken', ({ user }, { deviceToken }: { deviceToken: string }) => {
    user.deviceTokens.delete(deviceToken);
    return success();
  });

  api.patch('pushnotifications/clicked', ({ user, world, query }) => {
    world.notifications.markOpened(user, query.notificationIdentifier);
    return success();
  });

  api.post(
    'data/notifications/bulk',
    ({ user, world, headers }, { mobileNumbers, pushNotification }: BulkNotification) => {
      const { title, body, timeToSend, data } = pushNotification;
      const device = headers.get('deviceId');
      // The push goes to the device that made the request, and only if the user's own number is in
      // the list. Other numbers in it get nothing.
      if (!device || !mobileNumbers.includes(user.mobileNumber)) return { status: 'ERROR' };
      // Sent as JSON text within the payload. Without additionalData the key is dropped and the
      // text is "{}".
      const modalData = JSON.stringify({ additionalData: data.additionalData });
      const payload = { notification: { title, body }, data: { link: data.link, modalData } };
      world.deviceServices.send(device, { kind: 'push', payload }, timeToSend);
      return success();
    },
  );

  api.post('lead-intel/event', () => success());

  api.get('data/page', ({ user, world, query: { pageName = '' } }) => {
    const page = pages[pageName];
    if (!page) return Response.json({ message: `The sandbox has no page "${pageName}"` }, { status: 501 });
    // The page is built for this user at each request. It is spread after `_id`, so an `_id` of
    // its own would win.
    return success([{ _id: pageName, ...page(user, world) }]);
  });
}
