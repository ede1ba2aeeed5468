/** The URLs that a story keeps when it is edited: relative ones, and those whose scheme runs no script. */
export const LINK_URL = /^(https?:|mailto:|tel:|[^:]+$)/i;
export const PICTURE_URL = /^(https?:|data:image\/|[^:]+$)/i;
