import { joinKnown } from './joinKnown';

/** "Tue, 5 Mar", or what is known of it. */
export const describeDay = (dayOfWeek?: string, day?: number | string, month?: string) =>
  joinKnown([dayOfWeek, joinKnown([day, month])], ', ');
