/*
 * Declares the screens of the itinerary game twice: as types, with the parameters each one takes,
 * and as the table that says how to load them. The types are merged into the app's `RouteParams`,
 * so code that navigates is checked against them. The table imports each screen inside its `load`
 * function, which keeps the screens' code out of this module's own imports. The names in both
 * places have to agree, and a parameter listed in `openToLinks` should also be declared in the
 * types.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { Activity } from '#/stores/records/Activity';
import type { Room } from '#/stores/records/Hotel';
import type { GameHotel, GameTransfer, Scores } from '#/stores/records/ItineraryGame';

import type { TransferScores } from './GameOptions';
import type { TransferChoice, TransferLeg } from './transfers/TransferLeg';

/**
 * Shared by the activity listing and the activity detail, so both point at a slot in the same way.
 */
interface SlotParams {
  cityId: number;
  /** Day within the city and slot, such as "2_Noon". */
  activitySlotKey: string;
  /** The id of the activity that is in the slot. */
  planningToolId?: number;
}

/**
 * Adds to the existing interface by declaration merging; it does not replace the parameters that
 * other features declare there.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /**
     * The parameters may be left out altogether. Values in a link are text, so whoever reads the
     * dates or `scoreConstant` has to cope with both a number and a string.
     */
    ItineraryGamePdg:
      | {
          gameId?: string;
          tournamentId?: string;
          theme?: string;
          gameStartDate?: number | string;
          gameEndDate?: number | string;
          scoreConstant?: number | string;
          /** The step to return to. */
          screen?: 'ItineraryGamePdgMonth';
        }
      | undefined;
    ItineraryGamePdgMonth: undefined;
    ItineraryGamePdgDuration: undefined;
    ItineraryGamePdgCity: undefined;

    ItineraryGame: undefined;
    ItineraryGameEditRoute: undefined;
    ItineraryGameHotelListing: { cityId: number };
    /**
     * Takes the whole hotel and not an id, so the screen has its data without looking it up.
     */
    ItineraryGameHotelDetail: {
      hotelData: GameHotel;
      cityId: number;
      /** The hotel was opened from the listing, and can be chosen. */
      isAlternateFlow?: boolean;
      hotelRoomScore?: Scores;
      defaultHotelScore?: number;
    };
    ItineraryGameRoomList: {
      rooms: readonly Room[];
      title: string;
      selectedRoom: Room;
      /**
       * A function cannot be put in a link or in saved state, so this screen has to be opened from
       * running code that supplies the callback.
       */
      onSelect: (room: Room) => void;
    };
    ItineraryGameActivityListing: SlotParams;
    ItineraryGameActivityDetail: SlotParams & {
      activityData: Activity;
      /** The activity was opened from the listing, and can be chosen. */
      isAlternateFlow?: boolean;
      activityScore?: number;
    };
    /**
     * Carries the score tables along with the leg, because the listing scores the picked option
     * itself before it calls `onSelect`.
     */
    ItineraryGameTransferListing: TransferLeg &
      TransferScores & { transferListingData: GameTransfer; onSelect: (choice: TransferChoice) => void };

    ItineraryGameEndScreen: {
      score: number;
      tournamentId?: string;
      durationInMilliSec: number;
      kangarooCollectedNumber?: number;
      quizEndScreen?: boolean;
    };
    ItineraryGameLeaderboardScreen: { tournamentId?: string };
    QuizGame: { gameId?: string; tournamentId?: string } | undefined;
  }
}

/**
 * Turns off the swipe that goes back. It has no effect on the Android back button, which a screen
 * must handle by itself.
 */
const noBackGesture = { gestureEnabled: false };

export const itineraryGameRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    ItineraryGamePdg: {
      // The screens are named exports, so each `load` awaits the module and picks the component
      // from it. A module is evaluated at its first import and reused after that.
      load: async () => (await import('./wizard/ItineraryGamePdgScreen')).ItineraryGamePdgScreen,
      closes: [
        'ItineraryGamePdg',
        'ItineraryGame',
        'ItineraryGameEditRoute',
        'ItineraryGameHotelListing',
        'ItineraryGameHotelDetail',
        'ItineraryGameRoomList',
        'ItineraryGameActivityListing',
        'ItineraryGameActivityDetail',
        'ItineraryGameTransferListing',
      ],
      openToLinks: ['gameId', 'tournamentId', 'theme', 'gameStartDate', 'gameEndDate', 'scoreConstant'],
    },
    ItineraryGame: {
      load: async () => (await import('./plan/ItineraryGameScreen')).ItineraryGameScreen,
      options: noBackGesture,
    },
    ItineraryGameEditRoute: {
      load: async () => (await import('./route/ItineraryGameEditRouteScreen')).ItineraryGameEditRouteScreen,
    },
    ItineraryGameHotelListing: {
      load: async () =>
        (await import('./hotels/ItineraryGameHotelListingScreen')).ItineraryGameHotelListingScreen,
    },
    ItineraryGameHotelDetail: {
      load: async () =>
        (await import('./hotels/ItineraryGameHotelDetailScreen')).ItineraryGameHotelDetailScreen,
    },
    ItineraryGameRoomList: {
      load: async () => (await import('./hotels/ItineraryGameRoomListScreen')).ItineraryGameRoomListScreen,
    },
    ItineraryGameActivityListing: {
      load: async () =>
        (await import('./activities/ItineraryGameActivityListingScreen')).ItineraryGameActivityListingScreen,
    },
    ItineraryGameActivityDetail: {
      load: async () =>
        (await import('./activities/ItineraryGameActivityDetailScreen')).ItineraryGameActivityDetailScreen,
    },
    ItineraryGameTransferListing: {
      load: async () =>
        (await import('./transfers/ItineraryGameTransferListingScreen')).ItineraryGameTransferListingScreen,
    },
    ItineraryGameEndScreen: {
      load: async () => (await import('./result/ItineraryGameEndScreen')).ItineraryGameEndScreen,
      options: noBackGesture,
    },
    ItineraryGameLeaderboardScreen: {
      load: async () =>
        (await import('./result/ItineraryGameLeaderboardScreen')).ItineraryGameLeaderboardScreen,
      options: noBackGesture,
      openToLinks: ['tournamentId'],
    },
    QuizGame: {
      load: async () => (await import('./quiz/ItineraryGameQuizScreen')).ItineraryGameQuizScreen,
      openToLinks: ['gameId', 'tournamentId'],
    },
  },
};
