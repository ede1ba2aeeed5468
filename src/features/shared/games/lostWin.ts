import { SCREEN_PRETRIP_HOME_TABS } from '#/foundation/constants/routeNames';

/** What a winner is told whose prize, or whose entry into a draw, the back end has not confirmed. */
export const lostWin = {
  title: 'Your win got lost on the way',
  subText: 'If it doesn’t turn up soon, please tell our support team.',
  link: SCREEN_PRETRIP_HOME_TABS,
};
