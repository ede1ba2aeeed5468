import { appendEntry, fetchPageRecord } from '#/features/campaigns/entry/requests';
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import {
  CONSTANT_checkGiveawayCode,
  CONSTANT_TRIGGER_BULK_NOTIFCATION,
} from '#/foundation/constants/endpoints';
import { SCREEN_DIWALI_CAMPAIGN_LEADERBOARD } from '#/foundation/constants/routeNames';

const ENTRY_PAGE = 'app_diwali_campaign_find_coin';

interface FindCoinUserDetail {
  /** With its calling code. */
  phoneNumber: string;
  email: string;
  timeInMilliSec: number;
  /** The giveaway code. */
  coupon: string;
  gameId: string;
}

export const fetchEntryPage = () => fetchPageRecord(ENTRY_PAGE);

export const enterHunt = (recordId: string | undefined, entry: FindCoinUserDetail) =>
  appendEntry(ENTRY_PAGE, recordId, entry);

export async function isGiveawayCode(gameId: string, coupon: string): Promise<boolean> {
  const { data } = await apiCall<boolean>(CONSTANT_checkGiveawayCode, { gameId, coupon }).then(expectSuccess);
  return data === true;
}

export function sendScoreMessage(mobileNumber: string, gameId: string, score: number) {
  return apiCall(CONSTANT_TRIGGER_BULK_NOTIFCATION, {
    mobileNumbers: [mobileNumber],
    pushNotification: {
      body: 'Play again and start referring your friends to increase your chances of moving up the leaderboard.',
      title: `Woohooo! You’ve scored ${score} points in the #Brisandor`,
      timeToSend: Date.now(),
      data: { link: SCREEN_DIWALI_CAMPAIGN_LEADERBOARD, additionalData: { gameId } },
    },
  });
}
