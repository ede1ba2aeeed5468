/*
 * Checks the ordinals around twenty, where single words give way to compounds.
 */
import { installmentTitle } from './installmentTitle';

test.each([
  [1, 'First'],
  [19, 'Nineteenth'],
  [20, 'Twentieth'],
  [21, 'Twenty-First'],
])('instalment %i is the %s', (number, word) => {
  expect(installmentTitle(number)).toBe(`${word} Installment`);
});
