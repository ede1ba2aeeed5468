import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_feedbackInfo, CONSTANT_feedbackUserState } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { FeedbackType, OwnerFeedback, TripOwner } from './records/TripOwner';

type GivenFeedback = readonly { readonly feedbackType: FeedbackType }[];

const ownerPath = (itineraryId: string, type: FeedbackType) =>
  withQuery(CONSTANT_feedbackInfo, { itineraryId, type });

/** Those of the travel team whom the traveller is asked to rate. */
export class SoFeedbackStore {
  // Whoever was loaded last for the selected trip
  ownerId = '';
  ownerName = '';
  /** Address of a picture. */
  ownerImage = '';
  ownerDescription = '';
  ownerQualities: object = {};

  /** All of them, by the paths of their requests: two can be rated at the same time, on screens above each other. */
  owners: Readonly<Record<string, TripOwner>> = {};

  constructor() {
    defineStore(this, {
      persisted: ['ownerId', 'ownerName', 'ownerQualities', 'ownerDescription', 'ownerImage', 'owners'],
      items: ['_ownerId', '_ownerName', '_ownerQualities', '_ownerDescription'],
      ofTrip: ['ownerId', 'ownerName', 'ownerQualities', 'ownerDescription', 'ownerImage'],
    });
  }

  /** Completes with whether the details have come. */
  loadSODetails(itineraryId: string, type: FeedbackType | '' = ''): Promise<boolean> {
    const path = ownerPath(itineraryId, type || 'SALES_OWNER');
    return request(this, {
      about: path,
      send: () => apiCall<TripOwner>(path, {}, 'GET'),
      onDone: (owner = {}) => {
        const { ownerId = '', name = '', imageUrl = '', text = '', qualities = {} } = owner;
        this.ownerId = ownerId;
        this.ownerName = name;
        this.ownerImage = imageUrl;
        this.ownerDescription = text;
        this.ownerQualities = qualities;
        this.owners = { ...this.owners, [path]: owner };
      },
    });
  }

  /** Who is rated for this, once their details have come. */
  ownerOf(itineraryId: string, type: FeedbackType): TripOwner | undefined {
    return this.owners[ownerPath(itineraryId, type)];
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
