/*
 * Pins down that a URL's path alone decides the outcome, and which outcome wins when several would
 * match.
 */
import { outcomeOfUrl } from './paymentOutcome';

// Failure is tested before success, so a path that holds both has failed. A 404 must be a whole
// segment of the path, which rules out "a404b" and the port.
it.each([
  ['https://shop.example/payment/success?id=7', 'success'],
  ['https://shop.example/payment/success?cancel_url=/payment/failure#404', 'success'],
  ['https://shop.example/payment/failure', 'failure'],
  ['https://shop.example/payment/success/payment/failure', 'failure'],
  ['https://bank.example/order/cancelled', 'failure'],
  ['https://shop.example/itinerary/7/inclusions', 'failure'],
  ['https://shop.example/404', 'missingPage'],
  ['https://shop.example/payment/processing', undefined],
  ['https://bank.example/order/a404b', undefined],
  ['https://bank.example/pay?next=https://shop.example/payment/success', undefined],
  ['https://cancel.example:404', undefined],
  ['data:text/html,<script>var fields = {"next": "/payment/success"}</script>', undefined],
  ['about:blank', undefined],
])('%s means: %s', (url, outcome) => {
  expect(outcomeOfUrl(url)).toBe(outcome);
});
