/** The percentage, from 75 to 85, at which an upload's progress waits for the server and blinks. */
export const DEFAULT_LOADING_NUMBER = 75 + Math.floor(Math.random() * 11);
