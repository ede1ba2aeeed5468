import type { Browser, Page } from '@playwright/test';

interface TraceEvent<Details> {
  tid: number;
  /** The processor time that the event took, in microseconds. Other programs don't count. */
  tdur?: number;
  args: Details;
}

/** The events of one category that the browser traces while something happens in the page. */
export async function traceOf<Details>(page: Page, category: string, happen: () => Promise<unknown>) {
  const browser = page.context().browser() as Browser;
  await browser.startTracing(page, { categories: [category] });
  await happen();
  const trace = JSON.parse(String(await browser.stopTracing())) as { traceEvents: TraceEvent<Details>[] };
  return trace.traceEvents;
}
