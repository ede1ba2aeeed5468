/*
 * Compares two notifications for sorting, the later time first.
 */
import type { NotificationRecord } from '#/stores/records/Notification';

/**
 * With -1 in `whenToSentLamda`, the creation time counts.
 */
const timeOf = ({ whenToSentLamda, creationTime }: NotificationRecord) =>
  whenToSentLamda === -1 ? creationTime : whenToSentLamda;

export const newestFirst = (a: NotificationRecord, b: NotificationRecord) => timeOf(b) - timeOf(a);
