/*
 * Pins a dozen constants to the exact strings they hold, blanks, plurals, case and apostrophes
 * included. Each row pairs an imported constant with its literal spelling, and one shared test
 * body compares the two. Tidying a value in its own file therefore fails here first.
 */
import { analyticsEvents, CONSTANT_drawerEvents, EVENT_APP_NAME_EMAIL_ENTERED } from './analyticsEvents';
import { CONSTANT_rentalCarTransferMode, CONSTANT_rentalCarVoucherType } from './appConstants';
import { SCREEN_FEEDBACK_SUCCESS, SCREEN_REQUEST_CALLBACK_OTP, SCREEN_REWARDS_EARNED } from './routeNames';
import { CONSTANT_chatOfflineAction, CONSTANT_feedbackPromptText, CONSTANT_helpDeskText } from './uiTexts';

// These look like mistakes, but other systems or screens count on them.
test.each([
  [SCREEN_REQUEST_CALLBACK_OTP, ' RequestCallbackOtp'],
  [SCREEN_REWARDS_EARNED, 'StoryScreen'],
  [SCREEN_FEEDBACK_SUCCESS, 'FeedbackSuccessState'],
  [EVENT_APP_NAME_EMAIL_ENTERED.name, 'App_Name_Email_entered '],
  [CONSTANT_drawerEvents.click.storyBook, 'storyBook'],
  [analyticsEvents.Bookings.type.customVouchers, 'customVouchers'],
  [analyticsEvents.Bookings.type.rentalCars, 'rental_cars'],
  [CONSTANT_rentalCarVoucherType, 'RENTAL_CAR'],
  [CONSTANT_rentalCarTransferMode, 'RENTALCAR'],
  [CONSTANT_chatOfflineAction, ' in case of an emergency'],
  [CONSTANT_helpDeskText.faqNotFoundText, 'Couldn\u2019t find what you are looking for?'],
  [CONSTANT_feedbackPromptText.returnConfirmationPostiveInfo, 'We\u0027re glad you had a good time'],
])('"%s"', (value, spelling) => {
  // toBe compares whole strings, so ' RequestCallbackOtp' without its first blank fails, as does
  // U+2019 in place of U+0027.
  expect(value).toBe(spelling);
});
