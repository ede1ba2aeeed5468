import type { BrowserContext } from '@playwright/test';

import type { Credential } from '#/platform/storage/credentials';
import type { Sandbox } from '#sandbox/createSandbox';
import { toJson } from '#sandbox/frame/origin';
import type { Person } from '#sandbox/world/people';

import { SANDBOX_ADDRESS } from './sandboxServer';

/** An item of the device's storage as the app leaves it: a set of values under the name of the first. */
const keptItem = (values: object) => ({
  key: Object.keys(values)[0],
  value: toJson(values, new URL(SANDBOX_ADDRESS).origin),
});

interface Memory {
  person: Person;
  sandbox: Sandbox;
  appAddress: string;
  /** Sets of values of further stores. */
  sets?: object[];
}

/** Leaves the browser as someone does who has signed in before: it remembers them and their trips. */
export async function rememberUser(
  browser: BrowserContext,
  { person, sandbox, appAddress, sets = [] }: Memory,
) {
  const credential: Credential = { username: 'jwt', password: person.token };
  const { UNCOMPLETED, COMPLETED, CANCELLED } = sandbox.world.trips.listFor(person);
  const bookings = {
    _upcomingItineraries: UNCOMPLETED,
    _completedItineraries: COMPLETED,
    _cancelledItineraries: CANCELLED,
  };
  const records = [bookings, { _welcomeState: person.welcomeState }, ...sets].map(keptItem);
  const storage = {
    name: 'keyval-store',
    version: 1,
    stores: [{ name: 'keyval', autoIncrement: false, records, indexes: [] }],
  };
  const session = { name: 'session', value: JSON.stringify(credential) };
  const { origin } = new URL(appAddress);
  const state = { origin, localStorage: [session], indexedDB: [storage] };
  await browser.setStorageState({ cookies: [], origins: [state] });
}
