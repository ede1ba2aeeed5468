/*
 * Reaches the chat agent in two steps. `fetchBotAccess` gets a token and a project id, and
 * `detectIntent` sends a text to the agent with them, in the session whose id the caller has
 * added. The messages of the reply are in the shape that `readAgentReply` takes.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { outsideCall } from '#/foundation/api/outsideCall';
import { requireData } from '#/foundation/api/requireData';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_botAccessToken } from '#/foundation/constants/endpoints';
import { buildSettings } from '#/platform/buildSettings';

import type { RichItem } from './RichItem';

interface BotAccess {
  tokenData: string;
  projectId: string;
}

export interface BotSession extends BotAccess {
  sessionId: string;
}

export interface AgentMessage {
  text?: { text?: readonly string[] };
  payload?: { richContent?: readonly (readonly RichItem[])[] };
}

/**
 * Both fields are optional, since a refusal also resolves: look at `error` before taking missing
 * messages for an empty answer.
 */
export interface AgentReply {
  error?: { status?: string };
  queryResult?: { fulfillmentMessages?: readonly AgentMessage[] };
}

export const fetchBotAccess = () => apiCall<BotAccess>(CONSTANT_botAccessToken, {}, 'GET').then(requireData);

/** A refusal, such as of an expired token, resolves to a reply with an `error`. */
export function detectIntent(
  { tokenData, projectId, sessionId }: BotSession,
  text: string,
  signal: AbortSignal,
) {
  // The ids are encoded one by one, so that the slashes and the `:detectIntent` suffix stay as
  // they are written here.
  const path = `v2/projects/${encodeSegment(projectId)}/agent/sessions/${encodeSegment(sessionId)}:detectIntent`;
  return outsideCall<AgentReply>(
    buildSettings.chatAgentUrl + path,
    {
      method: 'POST',
      headers: { authorization: `Bearer ${tokenData}`, 'content-type': 'application/json' },
      body: JSON.stringify({ queryInput: { text: { text, languageCode: 'en-US' } } }),
      signal,
    },
    { readsAnyStatus: true },
  );
}
