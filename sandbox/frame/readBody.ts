import type { HonoRequest } from 'hono';

/** JSON as its value, a form (multipart too) as FormData, anything else as its bytes. */
export async function readBody(request: HonoRequest): Promise<unknown> {
  if (request.method === 'GET' || request.method === 'HEAD') return undefined;
  const type = request.header('Content-Type') ?? '';
  if (type.includes('json')) return request.json();
  if (type.includes('form')) return request.formData();
  return request.arrayBuffer();
}
