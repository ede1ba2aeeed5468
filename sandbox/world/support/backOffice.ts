import type { PelmarTicket, TicketConversation } from '#/features/support/backOffice/requests';
import { Refusal } from '#sandbox/frame/reply';
import type { Clock } from '#sandbox/world/clock';
import type { Ids } from '#sandbox/world/createIds';
import { DAY_MS } from '#sandbox/world/dates';
import type { Person } from '#sandbox/world/people';
import { sampleId } from '#sandbox/world/sampleId';

interface Task {
  id: number;
  userId: string;
  itineraryId: string;
  title: string;
  subTypeId: number;
  isClosed: boolean;
  createdAt: number;
  updatedAt: number;
  replies: { reply: string; time: number; isFromUser: boolean }[];
  /** How many replies the user has read. */
  seen: number;
}

export const taskTypes = ['Visa', 'Payment', 'Voucher', 'Itinerary modification', 'App', 'Others'].map(
  (description, index) => ({ id: index + 1, description }),
);

const CLOSED = 2;
const OPEN = 1;
const WORKING_MS = 30 * 1000;

const toIso = (time: number) => new Date(time).toISOString();

/** What travellers ask the back office to do. */
export function createBackOffice(clock: Clock, ids: Ids) {
  const tasks: Task[] = [];

  const open = (
    user: Pick<Person, 'userId'>,
    itineraryId: string,
    title: string,
    subTypeId: number,
    time = clock.now(),
  ) => {
    const task: Task = {
      id: 4100 + ids.nextNumber('task'),
      userId: user.userId,
      itineraryId,
      title,
      subTypeId,
      isClosed: false,
      createdAt: time,
      updatedAt: time,
      replies: [],
      seen: 0,
    };
    tasks.push(task);
    return task;
  };

  const reply = (task: Task, text: string, isFromUser: boolean, time = clock.now()) => {
    task.replies.push({ reply: text, time, isFromUser });
    task.updatedAt = time;
  };

  const visible = ({ replies }: Task) =>
    replies.filter(({ time }) => time <= clock.now()).sort((a, b) => a.time - b.time);

  const one = (user: Person, id: string) => {
    const task = tasks.find((own) => own.id === Number(id) && own.userId === user.userId);
    if (!task) throw new Refusal('ERROR', 'There is no such ticket');
    return task;
  };

  const meera = { userId: 'meera' };
  const dinner = open(
    meera,
    sampleId('meera-europe'),
    'A birthday cake for the 5th day, please',
    4,
    clock.now() - 2 * DAY_MS,
  );
  reply(dinner, 'With pleasure! Chocolate or lemon?', false, clock.now() - DAY_MS);
  const name = open(
    meera,
    sampleId('meera-europe'),
    'My second name is missing on the ticket',
    3,
    clock.now() - 30 * DAY_MS,
  );
  reply(name, 'The airline has corrected it.', false, clock.now() - 29 * DAY_MS);
  name.seen = 1;
  name.isClosed = true;

  return {
    listFor: (user: Person, itineraryId: string | undefined): PelmarTicket[] =>
      tasks
        .filter((task) => task.userId === user.userId && task.itineraryId === itineraryId)
        .map((task) => ({
          id: task.id,
          title: task.title,
          sub_type_id: task.subTypeId,
          status_id: task.isClosed ? CLOSED : OPEN,
          customer_have_new_message: visible(task).length > task.seen,
        })),
    open(...details: Parameters<typeof open>) {
      const task = open(...details);
      reply(task, 'Thank you. We are on it.', false, clock.now() + WORKING_MS);
      return task.id;
    },
    reply(user: Person, id: string, text: string) {
      const task = one(user, id);
      reply(task, text, true);
      task.seen = visible(task).length;
      reply(task, 'Noted. We will let you know.', false, clock.now() + WORKING_MS);
    },
    /** Whoever reads a conversation has seen it. */
    read(user: Person, id: string): TicketConversation {
      const task = one(user, id);
      const replies = visible(task);
      task.seen = replies.length;
      return {
        title: task.title,
        created_at: toIso(task.createdAt),
        updated_at: toIso(task.updatedAt),
        status_id: task.isClosed ? CLOSED : OPEN,
        reply: replies.map(({ reply: text, time, isFromUser }) => ({
          reply: text,
          created_at: toIso(time),
          user_type: isFromUser ? 'customer' : 'support',
        })),
      };
    },
    close(user: Person, id: string) {
      const task = one(user, id);
      task.isClosed = true;
      task.updatedAt = clock.now();
    },
  };
}
