import { CONSTANT_apiServerUrl, CONSTANT_productUrl, envConfig } from '#/foundation/config/envConfig';
import { CONSTANT_errorLoggerEvents } from '#/foundation/constants/appConstants';
import { hideSecrets, hideSecretsInText } from '#/foundation/logging/hideSecrets';
import { logBreadCrumb } from '#/foundation/logging/logBreadCrumb';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { onLogoutAbandoned, onSessionForgotten } from '#/foundation/session/logout';
import { readSession } from '#/foundation/session/sessionCredential';
import { startHttpMetric } from '#/platform/analytics/httpMetrics';
import { getAppVersion, getUniqueId } from '#/platform/device/deviceFacts';
import type { LocalFile } from '#/platform/files/LocalFile';
import { uploadFile } from '#/platform/files/uploadFile';

import type { ApiResponse } from './ApiResponse';
import { forgetAnswers, readJson } from './readJson';

const { categories, levels } = CONSTANT_errorLoggerEvents;

const TIMEOUT = 60_000;
const TIMED_OUT = 'Request timed out!';
const LONGEST_ATTRIBUTE = 100;
const OWN_HOSTS = [CONSTANT_apiServerUrl, CONSTANT_productUrl, envConfig.campaignApiDomain].map(hostOf);

onSessionForgotten(forgetAnswers);

export interface RequestOptions {
  /** The URL to use instead of the main API's. */
  baseUrl?: string;
  /** A token to send instead of the stored one. */
  authorization?: string;
  extraHeaders?: Record<string, string>;
  abortHandle?: AbortController;
  /** Called before the request rejects because no answer of any kind came, as without a network. */
  onNoConnection?: () => void;
}

interface Request extends RequestOptions {
  path: string;
  method: string;
  content: BodyInit | undefined;
  /** Sent in place of `content`, straight from the disk. */
  file?: LocalFile;
  /** The body's fields as measurements and logs may name them. */
  fields: object;
  rejectOnTimeout?: boolean;
}

/** Whether the traveller has been told of an expiry that isn't over yet. */
export interface ExpiryNotice {
  isShown: boolean;
}

interface ClientKind {
  ownHeaders: Record<string, string>;
  expireSession: (notice: ExpiryNotice) => void;
}

/**
 * A road to the back end: every request carries the device's headers and the stored token, is measured, and is
 * logged when it fails. A 401 to a stored session ends it.
 */
export function createClient({ ownHeaders, expireSession }: ClientKind) {
  const notice: ExpiryNotice = { isShown: false };
  onLogoutAbandoned(() => {
    notice.isShown = false;
  });

  return async function send<Data>(request: Request): Promise<ApiResponse<Data>> {
    const url = `${request.baseUrl || CONSTANT_apiServerUrl}${request.path}`;
    const loggedUrl = hideSecretsInText(url);
    const isOwn = OWN_HOSTS.includes(hostOf(url));
    const session = isOwn ? await readSession() : null;
    const headers = await buildHeaders();
    const metric = await startHttpMetric(loggedUrl, request.method);
    measureFields(metric.putAttribute, request.fields);

    const { method, content, file } = request;
    const init = { headers, signal: request.abortHandle?.signal };
    const sent = file
      ? uploadFile(url, file, init)
      : fetch(url, { ...init, method, body: method === 'GET' ? undefined : content });
    const answer = sent.then(readAnswer, (error: unknown) => {
      request.onNoConnection?.();
      throw error;
    });
    return request.rejectOnTimeout === false ? answer : withTimeout(answer);

    async function buildHeaders(): Promise<Record<string, string>> {
      const token = request.authorization || session?.password;
      return {
        ...ownHeaders,
        ...(isOwn && (await deviceHeaders())),
        ...request.extraHeaders,
        ...(token && { Authorization: token }),
      };
    }

    async function readAnswer(response: Response): Promise<ApiResponse<Data>> {
      metric.stop(response.status, response.headers.get('Content-Type'));
      if (response.status === 401 && session) {
        const current = await readSession();
        // A late answer to a session that is gone must not end the one that followed it.
        if (current?.password === headers.Authorization) expireSession(notice);
        return finish({ status: 'EXPIRED' });
      }
      notice.isShown = false;
      if (response.status === 200) {
        const reply = (await readJson(response)) as ApiResponse<Data>;
        // Some back ends write it in lower case, and a few replies are a bare value.
        if (typeof reply?.status === 'string') reply.status = reply.status.toUpperCase();
        return finish(reply);
      }
      if (response.status === 204) return finish({ status: 'SUCCESS' });
      throw failure(response.status, { status: response.status });
    }

    function finish(result: ApiResponse<Data>): ApiResponse<Data> {
      logBreadCrumb({
        message: loggedUrl,
        category: categories.networkRequest,
        level: levels.info,
        data: () =>
          hideSecrets({
            ...headers,
            requestURL: url,
            requestBody: request.fields,
            response: result,
          }) as object,
      });
      return result;
    }

    function failure(status: number | string, details: object = {}): Error {
      const error = new Error(JSON.stringify({ status, url: loggedUrl }));
      logError(error, { type: 'apiCall', url: loggedUrl, body: request.fields, ...details, ...headers });
      return error;
    }

    /** The request itself goes on: whatever its answer means for the session still counts. */
    async function withTimeout(answered: Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> {
      let timer: ReturnType<typeof setTimeout> | undefined;
      const timeout = new Promise<never>((_, reject) => {
        timer = setTimeout(() => reject(failure(TIMED_OUT)), TIMEOUT);
      });
      try {
        return await Promise.race([answered, timeout]);
      } finally {
        clearTimeout(timer);
      }
    }
  };
}

/** Whether a request was rejected because its answer took too long. */
export const isTimeout = (error: unknown) => error instanceof Error && error.message.includes(TIMED_OUT);

async function deviceHeaders(): Promise<Record<string, string>> {
  return {
    isMobile: 'true',
    deviceId: (await getUniqueId()) || '',
    appVersion: getAppVersion(),
    locale: storeRegistry.deviceLocaleStore.deviceLocale,
  };
}

/** The monitor takes only so much: the first attribute that it refuses is the last one offered. */
function measureFields(putAttribute: (name: string, value: string) => void, fields: object): void {
  try {
    for (const [name, value] of Object.entries(hideSecrets(fields) as object)) {
      putAttribute(name, JSON.stringify(value).slice(0, LONGEST_ATTRIBUTE));
    }
  } catch {
    // The request matters more than its measurement.
  }
}

function hostOf(url: string): string | undefined {
  return /^https?:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase();
}
