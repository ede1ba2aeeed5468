import type { HelpDeskConversation, HelpDeskMessage } from '#/stores/records/Support';
import { Refusal } from '#sandbox/frame/reply';
import type { Clock } from '#sandbox/world/clock';
import type { Ids } from '#sandbox/world/createIds';
import { DAY_MS, MINUTE_MS } from '#sandbox/world/dates';
import type { Person } from '#sandbox/world/people';
import { sampleId } from '#sandbox/world/sampleId';
import { staff } from '#sandbox/world/staff';

interface Ticket {
  ticketId: string;
  userId: string;
  itineraryId: string;
  title: string;
  isClosed: boolean;
  lastSeen: number;
  /** Answers lie in the future while somebody is writing them. */
  messages: HelpDeskMessage[];
}

const AGENT = staff.ON_TRIP_SUPPORT;
const WRITING_MS = 20 * 1000;

/** Tickets of travellers who write to the help desk. */
export function createHelpDesk(clock: Clock, ids: Ids) {
  const tickets: Ticket[] = [];

  const add = (
    ticket: Ticket,
    message: Pick<HelpDeskMessage, 'msg' | 'msgTime' | 'userEmail' | 'userName'>,
  ) => void ticket.messages.push({ ...message, msgId: ticket.messages.length + 1 });
  const say = (ticket: Ticket, user: Pick<Person, 'email'>, msg: string, msgTime = clock.now()) =>
    add(ticket, { msg, msgTime, userEmail: user.email });
  const answer = (ticket: Ticket, msg: string, msgTime = clock.now() + WRITING_MS) =>
    add(ticket, { msg, msgTime, userEmail: AGENT.email, userName: AGENT.name });

  const visible = ({ messages }: Ticket) => messages.filter(({ msgTime }) => msgTime <= clock.now());

  const open = (user: Pick<Person, 'userId'>, itineraryId: string, title: string) => {
    const ticket: Ticket = {
      ticketId: ids.next('ticket'),
      userId: user.userId,
      itineraryId,
      title,
      isClosed: false,
      lastSeen: 0,
      messages: [],
    };
    tickets.push(ticket);
    return ticket;
  };

  const one = (user: Person, ticketId: string | undefined) => {
    const ticket = tickets.find((own) => own.ticketId === ticketId && own.userId === user.userId);
    if (!ticket) throw new Refusal('ERROR', 'There is no such ticket');
    return ticket;
  };

  const meera = { userId: 'meera', email: 'meera@example.com' };
  const seat = open(meera, sampleId('meera-europe'), 'ITINERARY');
  say(
    seat,
    meera,
    'Could we get two seats with a view on the train to Lucerne?',
    clock.now() - 5 * 60 * MINUTE_MS,
  );
  seat.lastSeen = 1;
  answer(seat, 'Done! Coach 7, on the left. The lakes start after Basel.', clock.now() - 40 * MINUTE_MS);
  const invoice = open(meera, sampleId('meera-europe'), 'PAYMENT');
  say(invoice, meera, 'Please send me the invoice.', clock.now() - 20 * DAY_MS);
  answer(invoice, 'It is in your inbox. Have a lovely trip!', clock.now() - 19 * DAY_MS);
  invoice.lastSeen = 2;
  invoice.isClosed = true;

  return {
    listFor: (user: Person, itineraryId: string | undefined): readonly HelpDeskConversation[] =>
      tickets
        .filter((ticket) => ticket.userId === user.userId && ticket.itineraryId === itineraryId)
        .map((ticket) => {
          const last = visible(ticket).at(-1);
          return {
            ticketId: ticket.ticketId,
            title: ticket.title,
            lastMsg: last?.msg,
            lastMsgTime: last?.msgTime,
            closed: ticket.isClosed,
            lastSeenMsgId: ticket.lastSeen,
            maxMsgId: last?.msgId,
          };
        }),
    /** Whoever reads a ticket has seen it. */
    read(user: Person, ticketId: string | undefined) {
      const ticket = one(user, ticketId);
      const messages = visible(ticket);
      ticket.lastSeen = messages.at(-1)?.msgId ?? 0;
      return messages;
    },
    write(user: Person, itineraryId: string, msg: string, ticketId: string, title: string) {
      const ticket = ticketId ? one(user, ticketId) : open(user, itineraryId, title);
      say(ticket, user, msg);
      ticket.isClosed = false;
      ticket.lastSeen = ticket.messages.length;
      answer(ticket, `Thank you, ${user.name.split(' ')[0]}. I am looking into it.`);
    },
  };
}
