/*
 * Keeps what travellers upload and hands out the addresses at which the files can be opened. An
 * upload goes into the world's store under a passenger, an itinerary or the user's own files, and
 * answers with a key or a plain success. A later request then ties that key to a traveller or a
 * trip. Only a key that belongs to the user is turned into an address.
 */
import type { TicketFilesUpdate } from '#/features/documents/requests';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { fromDmy, toDashedDmy } from '#sandbox/world/dates';
import { fileAddress } from '#sandbox/world/files';
import type { Traveller } from '#sandbox/world/travellers';

interface PassengerDocuments {
  itineraryId: string;
  passengerDocuments: Record<string, Traveller['documents']>;
}

/**
 * A form can hold plain text under the same name, and such parts are dropped, so what is left can
 * be stored as a file.
 */
const filesIn = (form: FormData) => form.getAll('file').filter((part) => typeof part !== 'string');

const nothingSent = { status: 'ERROR', message: 'There was no file in it.' };

/**
 * Takes the place of a passenger's or an itinerary's ID in the store. Keeping and listing must use
 * the same value, or the files wouldn't be found again.
 */
const OWN_FILES = 'own files';

/** Papers of travellers, flight tickets and whatever else a user keeps with us. */
export function documentRoutes({ api }: RouteTable) {
  api.get('mobile/:itineraryId/passport/details', ({ user, world, params: { itineraryId } }) => {
    const party = world.trips.partyOf(user, world.trips.one(user, itineraryId)).flat();
    // The party comes in groups and is flattened, so the first person of the first group is the
    // lead passenger. An empty party leaves the lead undefined and the other list empty.
    const [leadPassengerDetail, ...otherPassengerDetailList] = party.map(
      ({ salutation, firstName, lastName, passportNumber, birthDay, passportExpirationDate }) => ({
        salutation,
        firstName,
        lastName,
        passportNumber,
        birthDay: birthDay.replaceAll('/', ' '),
        passportExpirationDate: passportExpirationDate.replaceAll('/', ' '),
      }),
    );
    return success({ leadPassengerDetail, otherPassengerDetailList });
  });

  api.post('assets/v1/:userId/:passengerId', async ({ user, world, params }, form: FormData) => {
    const uploads = await Promise.all(
      filesIn(form).map((file) => world.uploads.keep(user, params.passengerId, file)),
    );
    // All files of the form are stored, but the reply holds the key of the first one only.
    return uploads[0] ? success(uploads[0].key) : nothingSent;
  });

  api.put('booking/passenger-documents', ({ user, world }, { passengerDocuments }: PassengerDocuments) => {
    for (const [passengerId, documents] of Object.entries(passengerDocuments)) {
      const traveller = world.travellers.one(user, passengerId);
      if (!traveller) return { status: 'ERROR', message: 'Nobody of that name travels with you.' };
      // A new document takes the place of an old one only if both type and subtype agree. Sending
      // A/1 to a traveller who has A/1 and A/2 leaves the old A/2 and the new A/1.
      const isReplaced = (old: Traveller['documents'][number]) =>
        documents.some(({ type, subType }) => type === old.type && subType === old.subType);
      traveller.documents = [...traveller.documents.filter((old) => !isReplaced(old)), ...documents];
    }
    return success();
  });

  // Every passport is read as that of an adult whose papers are still missing.
  api.post('assets/v1/ocr/:itineraryId/PP', ({ user, world, params: { itineraryId } }, form: FormData) => {
    if (!filesIn(form).length) return nothingSent;
    const known = world.travellers.of(user).filter(({ salutation }) => ['Mr', 'Ms'].includes(salutation));
    // The first adult without documents is taken, or else the first adult. With no adult at all,
    // the reply falls back to the user's name and fixed details.
    const shown = known.find(({ documents }) => !documents.length) ?? known[0];
    // The dates fall back with `||` because an empty date can't be read as one, while an empty
    // passport number is passed on as it is.
    return success({
      [`passport-${itineraryId}`]: {
        names: shown?.firstName ?? user.name.split(' ')[0],
        surname: shown?.lastName ?? user.name.split(' ')[1],
        number: shown?.passportNumber ?? 'Z4100000',
        expiration_date: toDashedDmy(fromDmy(shown?.passportExpirationDate || '12/May/2033')),
        date_of_birth: toDashedDmy(fromDmy(shown?.birthDay || '12/May/1990')),
      },
    });
  });

  api.post(
    'assets/v1/:userId/itinerary/:itineraryId',
    async ({ user, world, params: { itineraryId } }, form: FormData) => {
      const [file] = filesIn(form);
      return file ? success((await world.uploads.keep(user, itineraryId, file)).key) : nothingSent;
    },
  );

  api.put(
    'assets/ticket/v1',
    ({ user, world }, { itineraryId, onwardAirlines, returnAirlines, tickets }: TicketFilesUpdate) => {
      // The parts of the key carry the details: `a/b/c.pdf` gives the upload ID `b` and the name
      // `c.pdf`.
      const files = tickets.map(({ urlKey }) => ({
        uploadId: urlKey.split('/')[1],
        name: urlKey.split('/').pop() ?? '',
        url: urlKey,
      }));
      // The new set replaces the old one whole, so the request must name every ticket that is to
      // stay.
      world.trips.one(user, itineraryId).tickets = { onwardAirlines, returnAirlines, files };
      return success();
    },
  );

  api.get('assets/url', ({ user, world, query: { key = '' } }) => {
    // A key can belong to the user in three ways: as an upload, as a traveller's document or as
    // the revised itinerary of a trip. A new kind of file that is kept elsewhere needs its own
    // test here.
    const isOwn =
      world.uploads.byKey(key)?.userId === user.userId ||
      world.travellers.of(user).some(({ documents }) => documents.some(({ urlKey }) => urlKey === key)) ||
      world.trips.of(user).some(({ revisedItineraryKey }) => revisedItineraryKey === key);
    return isOwn ? success(fileAddress(key)) : { status: 'ERROR', message: 'There is no such file.' };
  });

  // The user ID in the address isn't read. The list is that of the user who asks.
  api.get('data/assets/app/:userId', ({ user, world }) =>
    success(
      world.uploads.of(user, OWN_FILES).map(({ id, key, uploadedAt }) => ({
        id,
        fileKey: key,
        fileUrl: fileAddress(key),
        uploadedAt,
      })),
    ),
  );

  api.put('data/assets/app', async ({ user, world }, form: FormData) => {
    const [file] = filesIn(form);
    if (!file) return nothingSent;
    await world.uploads.keep(user, OWN_FILES, file);
    return success();
  });

  api.delete('data/assets/app/:fileId', ({ user, world, params: { fileId } }) => {
    world.uploads.remove(user, fileId);
    return success();
  });
}
