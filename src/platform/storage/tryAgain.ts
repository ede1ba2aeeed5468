/** In milliseconds. The app's start waits for what it reads. */
const PAUSES = [50, 250];

/** A storage may fail for a moment, as when another process holds it or the phone is short of memory. */
export async function tryAgain<Result>(job: () => Promise<Result>, pauses = PAUSES): Promise<Result> {
  for (const pause of pauses) {
    try {
      return await job();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return job();
}
