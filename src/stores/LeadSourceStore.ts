import { defineStore } from './machinery/defineStore';

/** The link that opened the app, with every field that its service delivered. */
export interface ActiveDeeplink {
  readonly uri: string;
  readonly type: 'DeepLinkClick';
  readonly [field: string]: unknown;
}

/** Where the traveller came from: the last link and the last two screens. */
export class LeadSourceStore {
  activeDeeplink: ActiveDeeplink | null = null;
  screenTrack = { previous_screen: '', current_screen: '' };

  constructor() {
    defineStore(this, { outlivesLogout: true });
  }

  setActiveDeeplink(link: ActiveDeeplink) {
    this.activeDeeplink = link;
  }

  setScreenTrack(track: LeadSourceStore['screenTrack']) {
    this.screenTrack = track;
  }

  clear() {
    this.activeDeeplink = null;
  }
}
