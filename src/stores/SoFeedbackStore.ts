import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_feedbackInfo, CONSTANT_feedbackUserState } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { FeedbackType, OwnerFeedback, TripOwner } from './records/TripOwner';

type GivenFeedback = readonly { readonly feedbackType: FeedbackType }[];

const ownerPath = (itineraryId: string, type: FeedbackType) =>
  withQuery(CONSTANT_feedbackInfo, { itineraryId, type });

/** The one of the travel team whom the traveller is asked to rate for the selected trip. */
export class SoFeedbackStore {
  ownerId = '';
  ownerName = '';
  /** Address of a picture. */
  ownerImage = '';
  ownerDescription = '';
  ownerQualities: object = {};
  /** The request that brought these details. Empty when they are from an earlier launch. */
  loadedOwner = '';

  /** The request for these details that was sent last. */
  wantedOwner = '';

  constructor() {
    defineStore(this, {
      persisted: ['ownerId', 'ownerName', 'ownerQualities', 'ownerDescription', 'ownerImage'],
      items: ['_ownerId', '_ownerName', '_ownerQualities', '_ownerDescription'],
      ofTrip: [
        'loadedOwner',
        'wantedOwner',
        'ownerId',
        'ownerName',
        'ownerQualities',
        'ownerDescription',
        'ownerImage',
      ],
    });
  }

  /** Completes with whether the details have come. */
  loadSODetails(itineraryId: string, type: FeedbackType | '' = ''): Promise<boolean> {
    const path = ownerPath(itineraryId, type || 'SALES_OWNER');
    this.wantedOwner = path;
    return request(this, {
      send: () => apiCall<TripOwner>(path, {}, 'GET'),
      isStillWanted: () => this.wantedOwner === path,
      onDone: (owner = {}) => {
        const { ownerId = '', name = '', imageUrl = '', text = '', qualities = {} } = owner;
        this.loadedOwner = path;
        this.ownerId = ownerId;
        this.ownerName = name;
        this.ownerImage = imageUrl;
        this.ownerDescription = text;
        this.ownerQualities = qualities;
      },
    });
  }

  holdsOwner(itineraryId: string, type: FeedbackType): boolean {
    return this.loadedOwner === ownerPath(itineraryId, type);
  }

  /** Completes with the feedback that was given so far; with none when the back end doesn't tell. */
  async loadUserFeedBack(itineraryId: string): Promise<GivenFeedback> {
    const path = withQuery(CONSTANT_feedbackUserState, { itineraryId });
    let given: GivenFeedback = [];
    await request(this, {
      send: () => apiCall<{ feedbacks?: GivenFeedback }>(path, {}, 'GET'),
      onDone: (state) => {
        given = state?.feedbacks ?? [];
      },
    });
    return given;
  }

  /** Completes with whether the back end has taken the rating. */
  saveSODetail(itineraryId: string, feedback: OwnerFeedback): Promise<boolean> {
    return request(this, {
      send: () => apiCall(withQuery(CONSTANT_feedbackInfo, { itineraryId }), feedback),
    });
  }

  reset() {
    resetStore(this);
  }
}
