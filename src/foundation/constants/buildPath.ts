export type Value = string | number | boolean | null | undefined;

/** The names a path leaves open: ":visaId" as a segment, "<id>" and "asset_key" in a query. */
type Placeholder<Path extends string> = Path extends `${infer Segment}/${infer Rest}`
  ? Placeholder<Segment> | Placeholder<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : Path extends `${string}<${infer Name}>`
      ? Name
      : Path extends `${string}asset_key`
        ? 'asset_key'
        : never;

const encode = (value: Value) => encodeURIComponent(value ?? '');

/** Encodes a value that becomes part of a path; an absent one becomes empty. */
export function encodeSegment(value: Value) {
  if (value === '.' || value === '..') throw new Error(`"${value}" in a path would lead to another path`);
  return encode(value);
}

/** Fills the placeholders of a path: `buildPath('mobile/visa/:visaId', { visaId })`. */
export function buildPath<Path extends string>(path: Path, values: Record<Placeholder<Path>, Value>) {
  const byName: Record<string, Value> = values;
  return path.replace(/:([^/?]+)|<(\w+)>|asset_key/g, (placeholder, segment?: string, id?: string) =>
    encodeSegment(byName[segment ?? id ?? placeholder]),
  );
}

/** A path with encoded values: pathOf`faq/deals/${dealId}?includeGenericFaq=true`. */
export function pathOf(texts: TemplateStringsArray, ...values: Value[]) {
  return texts.reduce((path, text, index) => {
    const value = values[index - 1];
    return path + (path.includes('?') ? encode(value) : encodeSegment(value)) + text;
  });
}

/** Adds query parameters to a path. A key without a value is sent empty; leave it out to send nothing. */
export function withQuery(path: string, params: Record<string, Value>) {
  const query = Object.entries(params)
    .map(([name, value]) => `${encode(name)}=${encode(value)}`)
    .join('&');
  if (!query) return path;
  return `${path}${path.includes('?') ? '&' : '?'}${query}`;
}
