/*
 * Checks the texts that are built by functions: the invitation, the payment count and the journal
 * messages. The cases sit where the wording branches or a default steps in.
 */
import { envConfig } from '#/foundation/config/envConfig';

import {
  CONSTANT_journalFailureMessages,
  CONSTANT_journalShareMessages,
  CONSTANT_paymentText,
  CONSTANT_referralText,
} from './uiTexts';

// An empty link counts as no link, so the invitation ends with the configured host.
test('an invitation names the app’s own address when there is no link', () => {
  expect(CONSTANT_referralText('MEERA', 'https://l.example/1')).toMatch(
    / code - MEERA\. Download the app here at https:\/\/l\.example\/1$/,
  );
  expect(CONSTANT_referralText('MEERA', '')).toMatch(new RegExp(` at ${envConfig.appHost}$`));
});

// The plural starts at 2; 0 shares the singular form.
test.each([
  [0, 'You have 0 scheduled payment'],
  [1, 'You have 1 scheduled payment'],
  [2, 'You have 2 scheduled payments'],
])('%i instalments', (count, text) => {
  expect(CONSTANT_paymentText.noOfInstallmentsText(count)).toBe(text);
});

// The "storage" ending shows that the test platform is not iOS.
test('journal texts', () => {
  expect(CONSTANT_journalShareMessages.commonMessage()).toBe('Check out my journal - ""');
  expect(CONSTANT_journalShareMessages.twitterMessage('Bali')).toBe(
    'Check out my journal - "Bali" @quilmora #travelstories #quilmora #zelvorune',
  );
  expect(CONSTANT_journalFailureMessages.userDeniedImagePermission()).toMatch(/ to your storage\.$/);
});
