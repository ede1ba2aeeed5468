import type { LinkTarget } from '#/foundation/links/deepLinkRouter';

/** What a tap on a card opens. */
export interface Link {
  /** A route, one of the router's special names, or an address. */
  readonly link?: string;
  /** Parameters of the route. */
  readonly modalData?: object;
  /** Followed when there is no `link`. */
  readonly deepLink?: LinkTarget;
}

export interface RemoteImage {
  readonly uri: string;
}
