/*
 * Holds the visa state of the selected trip and carries its requests, from asking for help to
 * reporting a decision and ticking off documents. The home details fill the list of visas; its ids
 * lead to the details in visaDetails, from which stages, help texts and checklists are derived.
 * The trip's id is read from the itineraries store when a call is made. After a decision or a tick
 * the store asks the back end again, even when the request failed, because the change may have
 * arrived. Getters answer with empty values for what hasn't been loaded.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { buildPath, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getVisaDetails,
  CONSTANT_getVisaHomeInfo,
  CONSTANT_initiateVisaProcess,
  CONSTANT_updateVisaSuccessAnimationSeen,
  CONSTANT_visaChecklistDetails,
} from '#/foundation/constants/endpoints';
import { SCREEN_VISA, SCREEN_VISA_SELECTOR, SCREEN_VISA_STATUS } from '#/foundation/constants/routeNames';
import { CONSTANT_visaScreenText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { findEntry } from '#/foundation/utils/findEntry';
import { toastBottom } from '#/foundation/utils/toasts';

import { askUntilAnswered } from './machinery/askUntilAnswered';
import { defineStore, resetStore } from './machinery/defineStore';
import { inOrder } from './machinery/inOrder';
import { request } from './machinery/request';
import type {
  VisaApplicant,
  VisaDetails,
  VisaDocsMetaDetails,
  VisaDocuments,
  VisaHome,
  VisaHomeInfo,
  VisaListEntry,
} from './records/Visa';

/** The visas of the selected trip, on their way from the first paper to the stamp. */
export class VisaStore {
  /** The company helps with visas for this trip. */
  isVisaAvailable = false;
  /** The traveller has asked it to begin. */
  isVisaInitialized = false;
  /** What is shown before that. */
  homeScreenDetails: VisaHome = {};
  visaList: readonly VisaListEntry[] = [];

  /** Keyed by visa id. */
  visaDetails: Readonly<Record<string, VisaDetails>> = {};
  /**
   * One flag for all visas; it doesn't tell which of them is loading.
   */
  isVisaDetailsLoading = false;

  /** Ids of the documents that are ticked off. What is ready for one of the trip's visas is so for all. */
  selectedVisaChecklistItems: readonly string[] = [];

  constructor() {
    // visaDetails is persisted but not listed under ofTrip: its entries are keyed by visa id, so
    // those of several trips can lie side by side, and the trip's visaList tells which apply.
    defineStore(this, {
      persisted: [
        'visaDetails',
        'homeScreenDetails',
        'visaList',
        'isVisaInitialized',
        'selectedVisaChecklistItems',
        'isVisaAvailable',
      ],
      items: [
        '_visaDetails',
        '_homeScreenDetails',
        '_visaList',
        '_isVisaInitialized',
        '_selectedVisaChecklistItems',
        '_isVisaAvailable',
      ],
      sharedItem: '_homeScreenDetails',
      ofTrip: [
        'isVisaAvailable',
        'isVisaInitialized',
        'homeScreenDetails',
        'visaList',
        'selectedVisaChecklistItems',
      ],
    });
  }

  // The trip's visas

  get isSingleVisa() {
    return this.visaList.length === 1;
  }

  /** All visas are granted, and the traveller hasn't seen it celebrated. */
  get shouldDisplaySuccessAnimation() {
    return this.visaList.every(({ visaId }) => {
      // A visa whose details haven't been loaded has no stage here and so holds back the
      // celebration.
      const { visaStage, showVisaAnimation = false } = this.getVisaDetails(visaId);
      return visaStage?.toUpperCase() === 'GRANTED' && showVisaAnimation;
    });
  }

  /** Resolves to whether it has succeeded. */
  getVisaHomeScreenDetails(): Promise<boolean> {
    const path = withQuery(CONSTANT_getVisaHomeInfo, { itineraryId: this.itineraryId });
    return request(this, {
      about: 'visas',
      send: () => apiCall<VisaHomeInfo>(path, {}, 'GET'),
      // A reply without a body counts as one in which nothing is offered or begun, and empties the
      // list.
      onDone: (info = {}) => {
        const { initialized = false, visaAvailable = false, visaList = [] } = info;
        this.isVisaInitialized = initialized;
        this.isVisaAvailable = visaAvailable;
        this.visaList = initialized ? visaList : [];
        // Once the process has begun, the welcome details are left as they were last loaded.
        if (!initialized) this.homeScreenDetails = info;
      },
      // The toast appears only if there was a reply; a failure without one passes silently.
      onFailed: (reply) => reply && toastBottom(CONSTANT_visaScreenText.failedToLoadVisaData),
    });
  }

  /** Asks the company to begin. Completes with the trip's visas; there are none when it can't. */
  async initiateVisa(): Promise<readonly VisaListEntry[]> {
    const { itineraryId } = this;
    // request completes with just a boolean, so the list is carried out through this variable. On
    // failure it stays empty, while the store's own list is untouched.
    let visaList: readonly VisaListEntry[] = [];
    await request(this, {
      send: () => apiCall<Pick<VisaHomeInfo, 'visaList'>>(CONSTANT_initiateVisaProcess, { itineraryId }),
      onDone: (answer) => {
        visaList = answer?.visaList ?? [];
        this.visaList = visaList;
        // This brings isVisaInitialized up to date. It isn't awaited, so the flag may still be
        // false when the caller gets the visas.
        void this.getVisaHomeScreenDetails();
      },
    });
    return visaList;
  }

  updateUserHasSeenSuccessAnimation() {
    // Nothing changes in the store: shouldDisplaySuccessAnimation keeps its value until the visas'
    // details are loaded again.
    return request(this, {
      send: () => apiCall(CONSTANT_updateVisaSuccessAnimationSeen, { showAnimation: false }, 'PATCH'),
    });
  }

  /** Opens the screen that fits how far the visas are. */
  visaOpener(navigation: Pick<Navigation, 'navigate'>) {
    // With help offered and begun, one visa opens its status directly, while two, or none, lead to
    // the selector.
    const [first] = this.visaList;
    if (!this.isVisaAvailable || !this.isVisaInitialized) navigation.navigate(SCREEN_VISA);
    else if (first && this.isSingleVisa) navigation.navigate(SCREEN_VISA_STATUS, { visaId: first.visaId });
    else navigation.navigate(SCREEN_VISA_SELECTOR);
  }

  // One visa. Its requests complete with whether they have succeeded.

  loadAllVisaDetails() {
    // The requests are started together, and neither their end nor their success is reported.
    this.visaList.forEach(({ visaId }) => void this.loadVisaDetails(visaId));
  }

  loadVisaDetails(visaId: string): Promise<boolean> {
    const { visaType } = this.visaList.find((visa) => visa.visaId === visaId) ?? {};
    // Copies the record and replaces one entry, so other visas keep their details. An empty reply
    // leaves what is already known. Late replies go through it too: being filed under the visa's
    // own id, they can't end up with another visa.
    const keep = (details?: VisaDetails) => {
      if (details) this.visaDetails = { ...this.visaDetails, [visaId]: details };
    };
    return request(this, {
      about: `visa ${visaId}`,
      loading: 'isVisaDetailsLoading',
      send: () =>
        apiCall<VisaDetails>(withQuery(buildPath(CONSTANT_getVisaDetails, { visaId }), { visaType })),
      onDone: keep,
      onLate: keep,
    });
  }

  /** `url` belongs to the action that the visa's stage offers. */
  visaGranted(visaId: string, url: string) {
    // APPROVED is the word for the decision sent; the stage that the store later looks for is
    // GRANTED.
    return this.report('APPROVED', visaId, url);
  }

  visaRejected(visaId: string, url: string) {
    return this.report('REJECTED', visaId, url);
  }

  /**
   * Unlike documentsOf, this logs nothing for an unknown visa, so it can be asked before the
   * details have come.
   */
  getVisaDetails(visaId: string): Partial<VisaDetails> {
    return findEntry(this.visaDetails, visaId) ?? {};
  }

  isVisaHelpDataAvailable(visaId: string) {
    return this.getHelpSectionsByVisaId(visaId).length > 0;
  }

  getHelpSectionsByVisaId(visaId: string) {
    return this.getVisaDetails(visaId).visaHelpData ?? [];
  }

  // Its documents

  getMaritalStatusesByVisaId(visaId: string) {
    return this.documentsOf(visaId).maritialStatusMap ?? [];
  }

  getEmploymentTypesByVisaId(visaId: string) {
    return this.documentsOf(visaId).employmentTypeMap ?? [];
  }

  getDocumentMustKnowsByVisaId(visaId: string) {
    const { title = '', body = '' } = this.documentsOf(visaId).visaDocsFooter ?? {};
    return { title, body };
  }

  getChecklistItemsBySelectedOptions({
    visaId,
    maritalStatus,
    employmentType,
  }: VisaApplicant): VisaDocuments {
    // Employment comes first in the key: EMPLOYED and SINGLE give "EMPLOYED###SINGLE". Swapping
    // the two would find nothing.
    return this.documentsOf(visaId).docsCheckList?.[`${employmentType}###${maritalStatus}`] ?? {};
  }

  loadVisaChecklistStatus(visaId: string): Promise<boolean> {
    return request(this, {
      about: `documents ${visaId}`,
      send: () =>
        apiCall<{ selected?: string[] }>(withQuery(CONSTANT_visaChecklistDetails, { visaId }), {}, 'GET'),
      onDone: (checklist) => {
        // The reply replaces the whole list, whichever visa was asked about, since the ticks are
        // common to the trip. A reply without a list leaves them alone.
        if (checklist?.selected) this.selectedVisaChecklistItems = checklist.selected;
      },
    });
  }

  /**
   * isTicked is the state before the change: true removes the tick with DELETE, false sets it with
   * POST. With ["a"] held, "b" and false give ["a", "b"]; "b" and true then give ["a"] again.
   */
  toggleVisaChecklistItem(
    { visaId, maritalStatus, employmentType }: VisaApplicant,
    itemId: string,
    isTicked: boolean,
  ): Promise<boolean> {
    // Only the document that changes is sent, not the full list of ticks.
    const body = { visaId, mstatus: maritalStatus, empType: employmentType, selected: [itemId] };
    const reload = () => void askUntilAnswered('visa documents', () => this.loadVisaChecklistStatus(visaId));
    return request(this, {
      // The key names the document and not the visa, so changes to one document share it even when
      // made from different visas.
      send: () =>
        inOrder(`visa document ${itemId}`, (options) =>
          apiCall(CONSTANT_visaChecklistDetails, body, isTicked ? 'DELETE' : 'POST', options),
        ),
      onDone: () => {
        // The id is taken out in both cases, so ticking a document that is already in the list
        // doesn't enter it twice.
        const others = this.selectedVisaChecklistItems.filter((id) => id !== itemId);
        this.selectedVisaChecklistItems = isTicked ? others : [...others, itemId];
        reload();
      },
      // The change may have arrived and only its answer been lost.
      onFailed: reload,
    });
  }

  reset() {
    resetStore(this);
  }

  private get itineraryId() {
    return storeRegistry.itineraries.selectedItineraryId;
  }

  private async report(visaStatus: 'APPROVED' | 'REJECTED', visaId: string, url: string): Promise<boolean> {
    // Read once before sending, so the decision names the trip that was selected at the time of
    // the call.
    const { itineraryId } = this;
    // Already resolved, so that there is something to await before either callback has replaced
    // it. After a failure the reload is started but not awaited, and the caller learns of the
    // failure without waiting for it.
    let reloading = Promise.resolve();
    const reload = () => {
      reloading = askUntilAnswered(`visa ${visaId}`, () => this.loadVisaDetails(visaId));
    };
    const isReported = await request(this, {
      send: () => apiCall(url, { visaStatus, visaId, itineraryId }),
      onDone: reload,
      // The decision may have arrived and only its answer been lost.
      onFailed: reload,
    });
    // Until then the visa's stage would ask for the decision again.
    if (isReported) await reloading;
    return isReported;
  }

  /**
   * An unknown visa is logged, yet yields an empty object, so the getters above fall back to their
   * empty lists and texts. A known visa that merely lacks document details isn't logged.
   */
  private documentsOf(visaId: string): VisaDocsMetaDetails {
    const details = findEntry(this.visaDetails, visaId);
    if (!details) logError(`Nothing is known of the visa ${visaId}`);
    return details?.visaDocsMetaDetails ?? {};
  }
}
