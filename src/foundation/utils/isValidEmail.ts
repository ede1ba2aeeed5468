/**
 * Tests a text against one pattern, put together from a local part, plain or quoted, and a domain
 * or bracketed IP address.
 */
const WORD = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LOCAL_PART = String.raw`(?:${WORD}(?:\.${WORD})*|".+")`;
const IP_ADDRESS = String.raw`\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]`;
const DOMAIN = String.raw`(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;

/**
 * Anchored at both ends, so a blank after the address already makes it invalid.
 */
const ADDRESS = new RegExp(`^${LOCAL_PART}@(?:${IP_ADDRESS}|${DOMAIN})$`);

export const isValidEmail = (text: string) => ADDRESS.test(text);
