import { comparer } from 'mobx';

/** For plain data: lists, records, dates and what they hold. */
export const isDeepEqual: (one: unknown, other: unknown) => boolean = comparer.structural;
