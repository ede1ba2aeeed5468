interface SeenRequest {
  method: string;
  /** The path as the route files write it, such as "mobile/voucher". */
  path: string;
  query: Record<string, string>;
  body: unknown;
  /** Missing until the answer is given. */
  status?: number;
}

const KEPT = 200;
const BACKGROUND = /^(sandbox|pictures|device\/(events|reports))(\/|$)|\.(jpe?g|png|webp|ico)$/;

export function createRequestLog() {
  const requests: SeenRequest[] = [];

  return {
    requests,
    clear: () => void (requests.length = 0),
    add(request: SeenRequest) {
      if (!BACKGROUND.test(request.path)) requests.push(request);
      if (requests.length > KEPT) requests.shift();
      return request;
    },
  };
}

export type RequestLog = ReturnType<typeof createRequestLog>;
