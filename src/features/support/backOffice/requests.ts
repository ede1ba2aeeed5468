/*
 * Wraps the calls to the ticket endpoints, from listing and creating tickets to replying and
 * closing them. Every input travels in the path or the query string, so the request object is
 * empty wherever one is passed. Functions that need something from the reply unwrap it and return
 * just that part, while replying and closing only check for success and resolve to nothing.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import { encodeSegment, withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_pelmarListTickets as TICKETS } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

export type TicketId = number | string;

export interface PelmarTicket {
  id: number;
  /** The first message of the ticket. */
  title: string;
  sub_type_id: number;
  status_id: number;
  customer_have_new_message?: boolean;
}

export interface TicketSubType {
  id: number;
  description: string;
}

export interface TicketConversation {
  title: string;
  created_at: string;
  updated_at: string;
  status_id: number;
  reply?: readonly { reply: string; created_at: string; user_type: string }[];
}

/** Every other `status_id` is open. */
export const CLOSED = 2;
/** The `user_type` of the traveller. */
export const CUSTOMER = 'customer';

/**
 * The id is encoded because a string could hold characters, such as a slash, that would change the
 * path. For the id 7 and the action "close" the path ends in "/7/close".
 */
const ticketPath = (ticketId: TicketId, action: string) => `${TICKETS}/${encodeSegment(ticketId)}/${action}`;

export async function fetchTickets(itineraryId: string) {
  const path = withQuery(TICKETS, { vacation_id: itineraryId });
  const reply = await apiCall<{ plove_tasks?: PelmarTicket[] }>(path, {}, 'GET');
  // A reply without data or without the list counts as "no tickets", so callers can loop over the
  // result without a check.
  return expectSuccess(reply).data?.plove_tasks ?? [];
}

export async function fetchSubTypes() {
  const reply = await apiCall<{ task_sub_types: TicketSubType[] }>(`${TICKETS}/subtypes`, {}, 'GET');
  const subTypes = readRecords(requireData(reply).task_sub_types);
  // Unlike an empty ticket list, an empty list here is an error, so a caller that gets a result
  // can rely on at least one sub-type.
  if (subTypes.length === 0) throw new Error('The reply holds no sub-types');
  return subTypes;
}

/** Resolves to the new ticket's id. */
export async function createTicket(title: string, itineraryId: string, subTypeId: number) {
  const path = withQuery(TICKETS, { title, vacation_id: itineraryId, sub_type_id: subTypeId });
  return requireData(await apiCall<{ plove_task: { id: number } }>(path, {}, 'PUT')).plove_task.id;
}

export async function replyTicket(reply: string, ticketId: TicketId) {
  // No method is named here, so the default of apiCall applies.
  expectSuccess(await apiCall(withQuery(ticketPath(ticketId, 'reply'), { reply, user_type: CUSTOMER })));
}

export async function getTicketConversations(ticketId: TicketId) {
  const path = withQuery(ticketPath(ticketId, 'conversations'), { user_type: CUSTOMER });
  return requireData(await apiCall<{ conversation: TicketConversation }>(path, {}, 'GET')).conversation;
}

export async function closeTicket(ticketId: TicketId) {
  expectSuccess(await apiCall(withQuery(ticketPath(ticketId, 'close'), { status_id: CLOSED }), {}, 'PATCH'));
}
