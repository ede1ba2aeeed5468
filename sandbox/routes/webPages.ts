import type { RouteTable } from '#sandbox/frame/routeTable';

const page = (title: string, ...paragraphs: string[]) => {
  const body = paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('');
  const style =
    'body{font:17px/1.5 system-ui,sans-serif;margin:0 auto;max-width:640px;padding:32px 24px;color:#333}h1{color:#00a878}';
  const head = `<meta name="viewport" content="width=device-width"><title>${title}</title><style>${style}</style>`;
  return `<!doctype html><html lang="en"><head>${head}</head><body><h1>${title}</h1>${body}</body></html>`;
};

/** Pages of the company's site that the app opens in a browser. */
const pages: Readonly<Record<string, string>> = {
  'about-us': page('About us', 'We plan holidays that fit, and stay on the line until you are home again.'),
  careers: page('Careers', 'We look for people who would rather be on the way. Write to us!'),
  'terms-and-conditions': page(
    'Terms and conditions',
    'You book, we arrange. What the price includes stands in your plan.',
    'Names must be written as in the passport.',
  ),
  'privacy-policy': page(
    'Privacy policy',
    'We keep what your trip needs, and nothing else.',
    'Ask us at any time what we know about you.',
  ),
  'cancellation-policy': page(
    'Cancellation policy',
    'More than 30 days before the departure: the first instalment is kept.',
    'Later: what hotels and airlines do not give back.',
  ),
  'web-check-in': page(
    'Online check-in',
    'Enter your PNR and your surname at the airline to choose a seat.',
    'It opens 48 hours before the flight.',
  ),
};

export function webPageRoutes({ web }: RouteTable) {
  for (const [path, html] of Object.entries(pages)) {
    web.get(path, () => new Response(html, { headers: { 'Content-Type': 'text/html; charset=utf-8' } }));
  }
}
