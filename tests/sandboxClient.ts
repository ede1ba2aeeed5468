/*
 * Sends requests to the sandbox's app in process, each with one person's token. All of them go
 * through ask, which returns the parsed reply even if it tells of a failure; get builds on it,
 * throws on failure and unwraps the data. The other calls chain get: a package is copied for the
 * user, and the copy is then costed.
 */
import type { CampaignPackage, CostingConfig, ItineraryDetail } from '#/stores/records/Itinerary';
import type { Sandbox } from '#sandbox/createSandbox';
import { toDmy } from '#sandbox/world/dates';
import type { Person } from '#sandbox/world/people';

/** Calls the sandbox's routes as one user, for the tests of the sandbox itself. */
export function sandboxClient({ app, world }: Sandbox, { token }: Pick<Person, 'token'>) {
  // A GET request may not have a body, so the default {} is dropped there.
  const ask = async (method: string, path: string, body: object = {}) => {
    const answer = await app.request(`http://localhost/api/${path}`, {
      method,
      headers: { Authorization: token, 'Content-Type': 'application/json' },
      body: method === 'GET' ? undefined : JSON.stringify(body),
    });
    return answer.json();
  };

  /** Fails unless the reply is a success. */
  const get = async <Data = ItineraryDetail>(...request: Parameters<typeof ask>): Promise<Data> => {
    const reply = await ask(...request);
    if (reply.status !== 'SUCCESS') throw new Error(`${request[1]}: ${reply.message}`);
    return reply.data;
  };

  const details = (itineraryId: string) => get('GET', `itinerary/${itineraryId}/details`);

  /** Asks for the price of an itinerary, and resolves to the status that each poll told. */
  const cost = async (itineraryId: string, startsIn = 45, config: Partial<CostingConfig> = {}) => {
    await get('POST', `itinerary/${itineraryId}/calculateCost`, {
      costingConfig: {
        departureDate: toDmy(world.clock.day(startsIn)),
        departureAirport: 'BOM',
        hotelGuestRoomConfigurations: [{ adultCount: 2 }],
        ...config,
      },
    });
    const said: string[] = [];
    // Keeps the final status too: two waits give RUNNING twice and then the outcome. A failed
    // request ends the loop by throwing.
    do said.push(await get<string>('GET', `itinerary/${itineraryId}/checkCostingStatus`));
    while (said.at(-1) === 'RUNNING');
    return said;
  };

  const copy = async (slug: string) => {
    const { campaignItineraryId } = await get<CampaignPackage>('POST', 'packages', { key: slug });
    return get<string>('POST', `itinerary/campaign/${campaignItineraryId}/assignUser`);
  };

  // Left out, startsIn and config fall back to the defaults of cost, so the trip starts in 45
  // days.
  const costedCopy = async (slug: string, startsIn?: number, config?: Partial<CostingConfig>) => {
    const itineraryId = await copy(slug);
    await cost(itineraryId, startsIn, config);
    return itineraryId;
  };

  return { ask, get, details, cost, copy, costedCopy };
}

export const totalOf = ({ itinerary }: ItineraryDetail) => itinerary.totalCost ?? 0;
