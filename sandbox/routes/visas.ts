import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Refusal, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import { toDayAndMonth } from '#sandbox/world/dates';
import type { Person } from '#sandbox/world/people';
import { picture } from '#sandbox/world/picture';
import type { Trip } from '#sandbox/world/trips/Trip';
import { isOnArrival, toListEntry, toVisaDetails, visasOf } from '#sandbox/world/visas/composeVisas';

interface Ticks {
  visaId: string;
  mstatus: string;
  empType: string;
  selected: string[];
}

interface Decision {
  visaId: string;
  visaStatus: 'APPROVED' | 'REJECTED';
}

/** How many days before the trip the visa process begins by itself. */
const STARTS_BEFORE = 15;

const isStarted = ({ hasStartedVisas, startsIn }: Trip) => hasStartedVisas || startsIn <= STARTS_BEFORE;

function findVisa({ trips }: World, user: Person, visaId: string | undefined) {
  for (const trip of trips.of(user)) {
    const visa = visasOf(trip, trips.detailsOf(trip)).find((one) => one.visaId === visaId);
    if (visa) return { trip, visa };
  }
  throw new Refusal('ERROR', 'There is no such visa');
}

function tick(trip: Trip, { mstatus, empType, selected }: Ticks, isReady: boolean) {
  const others = (trip.visaPapers ?? []).filter((id) => !selected.includes(id));
  trip.visaPapers = isReady ? [...others, ...selected] : others;
  trip.visaApplicant = { selectedMaritialStatus: mstatus, selectedEmploymentType: empType };
  return success();
}

function welcomeTo(visas: ReturnType<typeof visasOf>, { cancelled, domestic }: ItineraryDetail['itinerary']) {
  if (cancelled) return 'This trip is cancelled, and needs no visa any more.';
  if (!visas.length && domestic) return 'Nothing to apply for on this trip. Ask us if you are not sure.';
  // Who has booked only a hotel may need a visa all the same.
  if (!visas.length) return 'No visa is booked with this trip. Ask us whether you need one.';
  if (visas.every(isOnArrival)) return 'Your visa waits for you at the airport. See what to bring.';
  return 'Your visa is a matter of papers. We go through them with you, one by one.';
}

export function visaRoutes({ api }: RouteTable) {
  const visasFor = ({ trips }: World, trip: Trip) =>
    trip.isCancelled ? [] : visasOf(trip, trips.detailsOf(trip));

  api.get('mobile/visa/screen/info/home', ({ user, world, query }) => {
    const trip = world.trips.one(user, query.itineraryId);
    const visas = visasFor(world, trip);
    const visaList = visas.map(toListEntry);
    const visaAvailable = visas.length > 0;
    if (visaAvailable && isStarted(trip)) return success({ initialized: true, visaAvailable, visaList });
    return success({
      initialized: false,
      visaAvailable,
      title: user.name.split(' ')[0],
      body: welcomeTo(visas, world.trips.detailsOf(trip).itinerary),
      coverImage: { uri: picture('city', 'visa-centre') },
      departureDate: toDayAndMonth(world.clock.day(trip.startsIn)),
      totalPax: trip.rooms.flat().length,
    });
  });

  api.post('mobile/visa/initialize', ({ user, world }, { itineraryId }: { itineraryId: string }) => {
    const trip = world.trips.one(user, itineraryId);
    trip.hasStartedVisas = true;
    return success({ visaList: visasFor(world, trip).map(toListEntry) });
  });

  api.post('mobile/visa/:visaId', ({ user, world, params: { visaId } }) => {
    const { trip, visa } = findVisa(world, user, visaId);
    return success(toVisaDetails(trip, visa, world.clock));
  });

  api.get('mobile/visa/checklist', ({ user, world, query }) =>
    success({ selected: findVisa(world, user, query.visaId).trip.visaPapers ?? [] }),
  );

  api.post('mobile/visa/checklist', ({ user, world }, ticks: Ticks) =>
    tick(findVisa(world, user, ticks.visaId).trip, ticks, true),
  );

  api.delete('mobile/visa/checklist', ({ user, world }, ticks: Ticks) =>
    tick(findVisa(world, user, ticks.visaId).trip, ticks, false),
  );

  api.patch('mobile/visa', ({ user, world }) => {
    world.trips.of(user).forEach((trip) => void (trip.hasNewVisa = false));
    return success({});
  });

  // Called by the buttons "Granted" and "Rejected".
  api.post('mobile/visa/decisions', ({ user, world }, { visaId, visaStatus }: Decision) => {
    const { trip, visa } = findVisa(world, user, visaId);
    const isGranted = visaStatus === 'APPROVED';
    trip.visaSteps = { ...trip.visaSteps, [visa.countryId]: isGranted ? 'GRANTED' : 'REJECTED' };
    trip.hasNewVisa = isGranted;
    return success();
  });

  api.post('mobile/sendVisaDocs', ({ user, world, query }) => {
    world.trips.one(user, query.itineraryId);
    return success();
  });
}
