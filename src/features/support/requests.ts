import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_retrieveJson, CONSTANT_sendTicketMessage } from '#/foundation/constants/endpoints';
import type { FaqDocument } from '#/stores/records/Support';

export interface TicketMessage {
  itineraryId: string;
  msg: string;
  /** Empty for a new ticket, which needs a type and a title. */
  ticketId: string;
  ticketType?: string;
  title?: string;
}

export const sendTicketMessage = (message: TicketMessage) =>
  apiCall(CONSTANT_sendTicketMessage, message).then(expectSuccess);

export const fetchFaq = (jsonFile: string) =>
  apiCall<FaqDocument>(withQuery(CONSTANT_retrieveJson, { jsonFile }), {}, 'GET').then(requireData);
