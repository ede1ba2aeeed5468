// Where something can be written, and what the back end then holds of it.
import { rootStore } from '#/stores/rootStore';
import { goTo } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { pass, taps } from './surroundings/fingers';

const { world } = sandbox;
const { journalStore, itineraries } = rootStore;

export type Writer = 'meera' | 'kabir';

export interface Place {
  /**
   * openPlace offers the place only while one of these is the selected trip.
   */
  trips: string[];
  open: () => Promise<unknown>;
  field: RegExp;
  send: RegExp;
  /** A form keeps nothing that isn't sent. */
  isForm?: boolean;
}

/**
 * The opening has already begun when it is passed in. Callers therefore wrap the whole call in a
 * function, or the screen would open while PLACES is being built.
 */
const openForm = async (opening: Promise<void>, ...controls: RegExp[]) => {
  await opening;
  await pass(1000);
  await taps(...controls);
};

const openEditor = (day: number, storyIndex?: number) => async () => {
  // Read when the place is opened, not when PLACES is built. If the page isn't loaded, nothing
  // opens. Without a storyIndex the empty activeStory stands for a new story.
  const page = journalStore.pages[day];
  const activeStory = storyIndex === undefined ? '' : page?.stories?.[storyIndex]?.storyId;
  if (page) await goTo('JournalTextEditor', { activePage: page.pageId, activeStory });
};

/**
 * Two functions deep so that the selected trip is looked up at each opening.
 */
const openBackOffice = (type: string) => () =>
  goTo('PelmarChat', { type, itineraryId: itineraries.selectedItineraryId } as never);

const STORY = /^Write a captivating/;
const MESSAGE = /^Type your message/;
const EUROPE = ['meera-europe'];
export const TRIPS_TO_WRITE_ABOUT = [...EUROPE, 'meera-bangkok', 'kabir-alps'];
const form = { trips: TRIPS_TO_WRITE_ABOUT, isForm: true };

/**
 * The keys are more than labels. They name the `open` moves and the faults, openPlace looks for
 * `cancellation`, and openingsOf looks for `new story` and for names ending in `chat`.
 */
export const PLACES: Record<string, Place> = {
  story: { trips: EUROPE, open: openEditor(0, 0), field: STORY, send: /^Done$/ },
  'new story': { trips: EUROPE, open: openEditor(7), field: STORY, send: /^Done$/ },
  reply: {
    trips: EUROPE,
    open: () =>
      goTo('TicketsConversation', { ticketId: 'ticket-1', title: 'ITINERARY', status: 'Open' } as never),
    field: MESSAGE,
    send: /^Send$/,
  },
  ticket: {
    trips: TRIPS_TO_WRITE_ABOUT,
    open: () => goTo('ContactUs', { type: 'GENERAL', subject: 'A question' } as never),
    field: MESSAGE,
    send: /^Send$/,
  },
  'journal title': {
    ...form,
    trips: EUROPE,
    // The journal's page leads there once it is loaded.
    open: async () => journalStore.journalTitle && goTo('JournalStart', { isEditing: true }),
    field: /^Description/,
    send: /^Update$/,
  },
  rating: {
    ...form,
    open: () => openForm(goTo('AgentFeedback', { fbType: 'SALES_OWNER' } as never), /^4 stars/),
    field: /^Write review/,
    send: /^Submit$/,
  },
  cancellation: {
    ...form,
    open: () => openForm(goTo('RescheduleRequest'), /^Request Type/, /^Cancellation$/),
    field: /^Remarks/,
    send: /^Submit$/,
  },
  'payment chat': {
    trips: TRIPS_TO_WRITE_ABOUT,
    open: openBackOffice('Payment Related'),
    field: MESSAGE,
    send: /^Send$/,
  },
  'open chat': { trips: EUROPE, open: openBackOffice('Other'), field: MESSAGE, send: /^Send$/ },
};

/** All screens on which a text of this place may wait to be sent. */
export function openingsOf(place: string, writer: Writer, trip: string): Place['open'][] {
  const openings = [PLACES[place]!.open];
  if (place === 'new story') {
    // A text begun as a new story may by now belong to a saved one. With two stories on that page
    // there are three openings: the empty editor, story 0 and story 1.
    const stories = journalStore.pages[7]?.stories ?? [];
    openings.push(...stories.map((_, index) => openEditor(7, index)));
  }
  if (place.endsWith('chat')) {
    // A chat opened by its type may have become a task, which is reached by its id. Tasks of both
    // chat places are listed, whichever one was asked for.
    const tasks = world.backOffice.listFor(world.people[writer], trip);
    openings.push(
      ...tasks.map(
        ({ id }) =>
          () =>
            goTo('PelmarChat', { ticket_id: id, itineraryId: trip } as never),
      ),
    );
  }
  return openings;
}

/** The words of each photo in the trip's journal. */
export function heldPhotos(writer: Writer, trip: string): string[] {
  const user = world.people[writer];
  const uploads = world.uploads.of(user, 'journal');
  const images = world.journals.find(user, trip)?.stories.flatMap((story) => story.images) ?? [];
  // Goes by the images in the stories, not by the uploads. An upload that two images refer to is
  // returned twice, which findLost reports, and one that no story uses is left out.
  return images
    .map(({ imageId }) => uploads.find(({ id }) => id === imageId))
    .filter((upload) => upload !== undefined)
    .map(({ bytes }) => new TextDecoder().decode(bytes));
}

/** What the back end knows of a person's trip, as it would tell it. */
export function heldText(writer: Writer, trip: string): string {
  const user = world.people[writer];
  const tickets = world.helpDesk
    .listFor(user, trip)
    .map(({ ticketId }) => world.helpDesk.read(user, ticketId));
  const tasks = world.backOffice.listFor(user, trip).map(({ id }) => world.backOffice.read(user, String(id)));
  // One string to search with isIn. heldPhotos is included because a photo's words are in its
  // bytes and not in the journal's own text. A trip without a journal gives null here.
  return JSON.stringify([world.journals.find(user, trip), heldPhotos(writer, trip), tickets, tasks]);
}
