import { FlatList } from 'react-native';

import { GapRow } from '#/features/shared/games/GapRow';
import { LeaderBoardTableHeader } from '#/features/shared/games/LeaderBoardTableHeader';
import { LeaderBoardTableRow } from '#/features/shared/games/LeaderBoardTableRow';
import { ownEntryBeyond } from '#/features/shared/games/ownEntryBeyond';
import type { Leader, Leaderboard } from '#/features/shared/games/requests';
import { theme } from '#/ui/tokens/colors';

export const LISTED_HUNTERS = 100;

const OWN_ROW = [theme.colors.game009, theme.colors.game010] as const;

const columns = [
  {
    heading: 'Participants',
    field: 'userName',
    flex: 2,
    justifyContent: 'flex-start',
    numberOfLines: 1,
    backgroundColor: 'purple017',
  },
  { heading: 'Coins', field: 'score', flex: 1, backgroundColor: 'purple010' },
  { heading: 'Referrals', field: 'numberOfReferrals', flex: 1, backgroundColor: 'purple017' },
  { heading: 'Final score*', field: 'finalScore', flex: 1, backgroundColor: 'purple010' },
] as const;

const headings = columns.map((column) => ({ ...column, text: column.heading, color: 'purple016' as const }));

export function HuntTable({ board, userId }: { board: Leaderboard; userId?: string }) {
  const ownEntry = ownEntryBeyond(LISTED_HUNTERS, board, userId);
  return (
    <FlatList
      role="table"
      aria-label="Leaderboard"
      data={board.leaders?.slice(0, LISTED_HUNTERS)}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <HunterRow leader={item} isOwn={item.userId === userId} />}
      stickyHeaderIndices={[0]}
      ListHeaderComponent={<LeaderBoardTableHeader column={headings} backgroundColor="purple011" />}
      ListFooterComponent={
        ownEntry && (
          <>
            <GapRow column={columns} />
            <HunterRow leader={ownEntry} isOwn />
          </>
        )
      }
    />
  );
}

function HunterRow({ leader, isOwn }: { leader: Leader; isOwn: boolean }) {
  const shown = isOwn ? { ...leader, userName: 'You' } : leader;
  const cells = columns.map((column) => ({ ...column, text: shown[column.field] }));
  return <LeaderBoardTableRow column={cells} highlightUser={isOwn} gradientColors={OWN_ROW} />;
}
