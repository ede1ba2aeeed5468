/*
 * Draws the leaderboard as a heading row and one pressable row per leader. A user ranked past the
 * listed places gets a gap and a row of their own at the end. Loaded stands between the board and
 * the table and shows a retry when loading fails. Headings and rows are built by the same
 * function, so their columns line up.
 */
import { FlatList } from 'react-native';

import { GapRow } from '#/features/shared/games/GapRow';
import { LeaderBoardTableHeader } from '#/features/shared/games/LeaderBoardTableHeader';
import { LeaderBoardTableRow } from '#/features/shared/games/LeaderBoardTableRow';
import type { Load } from '#/foundation/api/useLoad';
import { readRecords } from '#/foundation/utils/readRecords';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { theme } from '#/ui/tokens/colors';

import { pointsOf } from './points';
import type { TournamentLeader, TournamentLeaderboard } from './Tournament';

interface TournamentTableProps {
  board: Load<TournamentLeaderboard>;
  userId?: string;
  onPress: (leader: TournamentLeader) => void;
}

/**
 * Up to this rank the user is taken to be among the leaders. Rank 100 therefore adds no row at the
 * end, while 101 does.
 */
const LISTED_RANKS = 100;

/**
 * Turns a name and its numbers into cells. The name takes twice the width of a number, so with
 * four numbers it gets 2 of 6 parts. Text and width are set after the look and can't be overridden
 * by it.
 */
const toColumns = <Look,>([name, ...points]: (string | number)[], look: Look) => [
  { ...look, text: name, flex: 2, justifyContent: 'flex-start' as const, numberOfLines: 1 },
  ...points.map((text) => ({ ...look, text, flex: 1 })),
];

const headings = toColumns(['Participants', 'Quiz', 'Explorer', 'Referral', 'Total'], {
  color: 'textInverse',
} as const);
/**
 * Sets no background, unlike the look of the others; LeaderRow passes the highlight and its
 * gradient separately.
 */
const ownLook = { variant: 'semiBold', textColor: 'blue009' } as const;
const othersLook = { backgroundColor: 'blue009' } as const;

export function TournamentTable({ board, userId, onPress }: TournamentTableProps) {
  return (
    <Column role="table" aria-label="Leaderboard" flex={1} backgroundColor="blue009">
      <LeaderBoardTableHeader column={headings} backgroundColor="blue008" />
      <Loaded load={board} failed={<LoadFailed isOnDark padding={16} onRetry={board.reload} />}>
        {({ leaders, currentUser }) => (
          <FlatList
            data={readRecords(leaders)}
            renderItem={({ item }) => (
              <WidgetBoundary data={item}>
                <LeaderRow leader={item} isUser={item.userId === userId} onPress={onPress} />
              </WidgetBoundary>
            )}
            ListEmptyComponent={
              <Text variant="body" padding={32} textAlign="center" color="textInverse">
                {' No Data'}
              </Text>
            }
            ListFooterComponent={
              currentUser && currentUser.rank > LISTED_RANKS ? (
                <>
                  <GapRow column={[{ flex: 1, ...othersLook }]} color="game011" />
                  <LeaderRow leader={currentUser} isUser onPress={onPress} />
                </>
              ) : null
            }
          />
        )}
      </Loaded>
    </Column>
  );
}

/**
 * Serves the listed leaders as well as the user's row at the end, so pressing either hands its
 * record to onPress.
 */
function LeaderRow({
  leader,
  isUser,
  onPress,
}: Pick<TournamentTableProps, 'onPress'> & { leader: TournamentLeader; isUser: boolean }) {
  const { quiz, explorer, referral } = pointsOf(leader);
  // The order must match the headings, since cells and headings are paired only by position. The
  // total is the record's own finalScore and isn't added up here.
  const texts = [isUser ? 'You' : leader.userName, quiz, explorer, referral, leader.finalScore];

  return (
    <Touchable role="rowgroup" onPress={() => onPress(leader)}>
      <LeaderBoardTableRow
        column={toColumns(texts, isUser ? ownLook : othersLook)}
        highlightUser={isUser}
        gradientColors={[theme.colors.game011, theme.colors.game012]}
      />
    </Touchable>
  );
}
