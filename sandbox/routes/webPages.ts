import { htmlPage, sendHtml } from '#sandbox/frame/htmlPage';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { blogPosts } from '#sandbox/world/explore/blogPosts';
import { packages } from '#sandbox/world/packages/packages';

/** Pages of the company's site that the app opens in a browser. */
const pages: Readonly<Record<string, string>> = {
  'about-us': htmlPage(
    'About us',
    'We plan holidays that fit, and stay on the line until you are home again.',
  ),
  careers: htmlPage('Careers', 'We look for people who would rather be on the way. Write to us!'),
  'terms-and-conditions': htmlPage(
    'Terms and conditions',
    'You book, we arrange. What the price includes stands in your plan.',
    'Names must be written as in the passport.',
  ),
  'privacy-policy': htmlPage(
    'Privacy policy',
    'We keep what your trip needs, and nothing else.',
    'Ask us at any time what we know about you.',
  ),
  'cancellation-policy': htmlPage(
    'Cancellation policy',
    'More than 30 days before the departure: the first instalment is kept.',
    'Later: what hotels and airlines do not give back.',
  ),
  'web-check-in': htmlPage(
    'Online check-in',
    'Enter your PNR and your surname at the airline to choose a seat.',
    'It opens 48 hours before the flight.',
  ),
};

const toBlogLink = ({ slug, title }: (typeof blogPosts)[number]) => `<a href="/blog/${slug}">${title}</a>`;

export function webPageRoutes({ web }: RouteTable) {
  for (const [path, html] of Object.entries(pages)) {
    web.get(path, () => sendHtml(html));
  }
  web.get('blog', () => sendHtml(htmlPage('Our blog', ...blogPosts.map(toBlogLink))));
  for (const { slug, title, paragraphs } of blogPosts) {
    web.get(`blog/${slug}`, () => sendHtml(htmlPage(title, ...paragraphs)));
  }
  for (const { slug, plan } of packages) {
    web.get(slug, () =>
      sendHtml(htmlPage(plan.title, 'Open this holiday in the app to see its days and its price.')),
    );
  }
}
