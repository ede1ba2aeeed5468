import type { Link } from '#/stores/records/Link';

/** For screen readers: the back end sends no words with a picture card, so it is named after where it leads. */
export function nameOfLink({ link, modalData }: Link): string {
  const { pageTitle, title = pageTitle, slug } = (modalData ?? {}) as Record<string, unknown>;
  if (typeof title === 'string' && title) return title;
  if (typeof slug === 'string' && slug) return slug.replace(/[-/]+/g, ' ').trim();
  if (!link || !/^\w+$/.test(link)) return 'Offer';
  return link.replace(/(Screen|Page)$/, '').replace(/([a-z])([A-Z])/g, '$1 $2');
}
