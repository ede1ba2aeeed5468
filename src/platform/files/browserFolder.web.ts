import { createStore } from 'idb-keyval';

/** The files that the browser keeps for the traveller until they log out. */
export const folder = createStore('documents', 'files');
