/*
 * Times HTTP requests and reports them. Starting a metric notes the time and returns an object
 * that gathers attributes until `stop` sends them with the status and the elapsed milliseconds.
 */
import { createReporter } from './createReporter';

export interface HttpMetric {
  putAttribute: (name: string, value: string) => void;
  stop: (status: number, contentType: string | null) => void;
}

/**
 * Takes the calls while collection is off, so that callers needn't ask whether it is on.
 */
const NO_METRIC: HttpMetric = { putAttribute() {}, stop() {} };

const report = createReporter('http');

let isCollecting = false;

export function setCollection(isOn: boolean): void {
  isCollecting = isOn;
}

/** Measures one request from now until its answer. */
export async function startHttpMetric(url: string, method: string): Promise<HttpMetric> {
  // Decided once, at the start: a request begun while collection is on is still reported if it is
  // switched off before the answer.
  if (!isCollecting) return NO_METRIC;
  const startedAt = Date.now();
  const attributes: Record<string, string> = {};
  return {
    putAttribute(name, value) {
      attributes[name] = value;
    },
    stop(status, contentType) {
      report(`${method} ${url}`, { status, contentType, duration: Date.now() - startedAt, attributes });
    },
  };
}
