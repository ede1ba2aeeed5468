import { decodeText } from './decodeText';

/** The parameters between the first "?" and a second one. A later parameter replaces its namesake. */
export function parseQuery(url: string): Record<string, string> {
  const query = url.split('?')[1] ?? '';
  const parameters = query.split('&').filter(Boolean);
  return Object.fromEntries(
    parameters.map((parameter) => {
      const [name = '', value = ''] = parameter.split('=');
      return [name, decodeText(value)];
    }),
  );
}
