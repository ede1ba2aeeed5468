/*
 * Picks and moves photos in the upload queue without changing the given list; entries are matched
 * by identity, not content.
 */
import type { ImageUploadQueueEntry } from '#/stores/records/Journal';

type Queue = readonly ImageUploadQueueEntry[];

/** The first of those that have been refused least often. */
export function nextOf(queue: Queue): ImageUploadQueueEntry | undefined {
  // Infinity for an empty queue, so nothing is found.
  const leastFailures = Math.min(...queue.map(({ failureCount }) => failureCount));
  return queue.find(({ failureCount }) => failureCount === leastFailures);
}

/**
 * Without a replacement, the entry is removed.
 */
export const replaced = (queue: Queue, entry: ImageUploadQueueEntry, ...replacement: Queue): Queue =>
  queue.flatMap((queued) => (queued === entry ? replacement : [queued]));

export const movedToEnd = (queue: Queue, entry: ImageUploadQueueEntry): Queue => [
  ...queue.filter((queued) => queued !== entry),
  ...queue.filter((queued) => queued === entry),
];
