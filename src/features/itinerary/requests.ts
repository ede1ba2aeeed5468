/*
 * Holds the itinerary feature's requests. Insurance options and the magic link go through apiCall,
 * while the knowledge card has a base address and headers of its own and goes through outsideCall.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { outsideCall } from '#/foundation/api/outsideCall';
import { buildPath } from '#/foundation/constants/buildPath';
import {
  CONSTANT_insuranceModification,
  CONSTANT_itineraryMagicLink,
} from '#/foundation/constants/endpoints';
import { buildSettings } from '#/platform/buildSettings';
import type { InsurancePlan } from '#/stores/records/Itinerary';

export interface InsuranceOption {
  readonly planId: string;
  /** The first entry describes the plan. */
  readonly plansList?: readonly InsurancePlan[];
}

/**
 * Both keys are part of the path, so the body stays empty and the method is given as GET.
 */
export const fetchInsuranceOptions = (itineraryId: string, configKey: string) =>
  apiCall<readonly InsuranceOption[]>(
    buildPath(CONSTANT_insuranceModification, { itineraryId, configKey }),
    {},
    'GET',
  );

/** An article of the knowledge-card service. Its `content` is HTML. */
export function fetchKnowledgeCard(id: string) {
  // The credential follows "Basic" unchanged, so the settings must hold it already encoded. When
  // it is not set, the spread adds nothing and the request goes out without an Authorization
  // header.
  const { knowledgeCardsUrl, knowledgeCardsCredential: credential } = buildSettings;
  return outsideCall<{ content?: string }>(
    knowledgeCardsUrl + buildPath('api/v1/cards/:id/extended', { id }),
    {
      headers: {
        'Content-Type': 'application/json',
        ...(credential && { Authorization: `Basic ${credential}` }),
      },
    },
  );
}

export const createMagicLink = (itineraryId: string) =>
  apiCall<{ magicUrl: string }>(CONSTANT_itineraryMagicLink, { itineraryId });
