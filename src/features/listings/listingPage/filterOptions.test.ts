/*
 * Checks the first, third and last budget for four countries, one of them written in capitals,
 * because the country code is matched regardless of case.
 */
import { getBudgetOptions } from './filterOptions';

test.each([
  ['in', 'en-IN', ['Below  ₹50,000', '₹75,000 - ₹1,00,000', 'Above  ₹2,00,000']],
  ['US', 'en-US', ['Below  $650', '$975 - $1,300', 'Above  $2,600']],
  ['gb', 'en-GB', ['Below  £500', '£750 - £1,000', 'Above  £2,000']],
  ['ae', 'en-US', ['Below  AED 2,450', 'AED 3,675 - AED 4,900', 'Above  AED 9,800']],
])('budgets in "%s" are labelled in its currency and sent in rupees', (country, language, labels) => {
  const [first, , third, , , last] = getBudgetOptions(country, language);
  // Formatted amounts may hold no-break spaces, which are made plain to match the labels above.
  expect([first, third, last].map((one) => one?.label.replace(/\u00a0/g, ' '))).toEqual(labels);
  expect(last?.value).toBe('200000_300000');
});
