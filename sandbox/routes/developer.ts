/*
 * Serves a page of controls, its style sheet and the routes that work on the sandbox behind it.
 * The state route gathers what the page can show, and the others change the shared world or call
 * the functions handed in as controls. Since they act on the running sandbox, a change made here
 * holds for the app's next requests too.
 */
import { readFile } from 'node:fs/promises';

import type { NextAnswer } from '#sandbox/frame/nextAnswers';
import type { RequestLog } from '#sandbox/frame/requestLog';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { Settings } from '#sandbox/world/createWorld';
import type { DeviceEvent } from '#sandbox/world/deviceServices';
import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';
import { sampleId } from '#sandbox/world/sampleId';

/**
 * The file is read anew for each request, so an edit to the page or its styles shows on the next
 * load without a restart.
 */
const readNeighbour = (file: string) => readFile(`${__dirname}/${file}`, 'utf8');

interface Controls {
  requests: RequestLog['requests'];
  nextAnswer: (path: string, answer: NextAnswer) => void;
  reset: () => void;
}

/** The page from which a developer, or a browser test, steers the sandbox. */
export function developerRoutes({ web }: RouteTable, { requests, nextAnswer, reset }: Controls) {
  // The slash at the end matters: relative addresses in a page at `/sandbox/` resolve below it,
  // but from `/sandbox` they would resolve against the root.
  web.get('sandbox', ({ origin }) => Response.redirect(`${origin}/sandbox/`));

  web.get('sandbox/', async () => {
    const template = await readNeighbour('developer.html');
    // Each name in double braces becomes the sample ID of that name. Only lower-case letters and
    // hyphens match, so a placeholder with a digit or a capital stays in the page as it is.
    const page = template.replace(/\{\{([a-z-]+)\}\}/g, (_, name: string) => sampleId(name));
    return new Response(page, { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
  });

  web.get(
    'sandbox/style.css',
    async () =>
      new Response(await readNeighbour('developer.css'), { headers: { 'Content-Type': 'text/css' } }),
  );

  // Guests are left out, and whoever has no mobile number is listed with the email address
  // instead. Requests are cut down to four fields, so their bodies don't reach the page.
  web.get('sandbox/state', ({ world }) => ({
    oneTimePassword: ONE_TIME_PASSWORD,
    settings: world.settings,
    devices: world.deviceServices.devices(),
    people: world.people.everybody
      .filter((person) => !person.isGuest)
      .map((person) => ({
        name: person.name,
        signsInWith: person.mobileNumber || person.email,
        trips: world.trips.of(person).map(({ plan, startsIn, isCancelled }) => ({
          title: plan.title,
          startsIn,
          isCancelled,
        })),
      })),
    requests: requests.map(({ method, path, query, status }) => ({ method, path, query, status })),
    reports: world.deviceServices.reports,
  }));

  web.post('sandbox/events', ({ world }, { device, event }: { device?: string; event: DeviceEvent }) => {
    // Without a device, or with an empty one, the event goes to all of them.
    if (device) world.deviceServices.send(device, event);
    else world.deviceServices.sendToAll(event);
    return {};
  });

  web.post('sandbox/next-answer', (_, { path, answer }: { path: string; answer: NextAnswer }) => {
    nextAnswer(path, answer);
    return {};
  });

  web.patch('sandbox/settings', ({ world }, changes: Partial<Settings>) => {
    // The settings are changed in place, so whoever holds the object sees the new values, and
    // those not named in the request stay as they were.
    Object.assign(world.settings, changes);
    return {};
  });

  web.post('sandbox/reset', () => {
    reset();
    return {};
  });
}
