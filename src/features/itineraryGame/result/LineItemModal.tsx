/*
 * Shows one participant's quiz and explorer points for each day in a bottom sheet, with the
 * referral points in a bar underneath. The days come from dailyPointsOf and are filled up with
 * rows of dashes when there are few. Until a participant has been chosen, the sheet has no table.
 */
import { FlatList } from 'react-native';

import { LeaderBoardTableHeader } from '#/features/shared/games/LeaderBoardTableHeader';
import { LeaderBoardTableRow } from '#/features/shared/games/LeaderBoardTableRow';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import { dailyPointsOf, pointsOf } from './points';
import type { TournamentLeader } from './Tournament';

interface LineItemModalProps {
  visible: boolean;
  userGameData?: TournamentLeader;
  userId?: string;
  onClose: () => void;
}

/**
 * A lower limit only: more days than this all get a row.
 */
const FEWEST_DAYS = 4;

const headings = ['', 'Quiz', 'Explorer'].map((text) => ({
  text,
  flex: 2,
  fontSize: 15,
  color: 'textMuted' as const,
}));

/** One participant's points, day by day. */
export function LineItemModal({ visible, userGameData: leader, userId, onClose }: LineItemModalProps) {
  return (
    <BottomSheet visible={visible} height={441} closeOnDragDown={false} dragFromTopOnly onClose={onClose}>
      <BottomSheetHeader title={leader?.userId === userId ? 'You' : leader?.userName} onClose={onClose} />
      {leader && <DailyPoints leader={leader} />}
    </BottomSheet>
  );
}

function DailyPoints({ leader }: { leader: TournamentLeader }) {
  const played = dailyPointsOf(leader);
  // With 2 days played, days 3 and 4 show dashes. With 6 played there are 6 rows and no filler.
  const rows = Array.from({ length: Math.max(played.length, FEWEST_DAYS) }, (_, index) => {
    const { quiz, explorer } = played[index] ?? { quiz: '--', explorer: '--' };
    // The stripes start over at the first filler row. After 3 played days the numbers run 0, 1, 2,
    // 0, so days 3 and 4 share a colour.
    const stripe = index < played.length ? index : index - played.length;
    const look = {
      flex: 2,
      textColor: 'textPrimary',
      backgroundColor: stripe % 2 ? 'neutral001' : 'neutral002',
    } as const;
    return [`Day ${index + 1}`, quiz, explorer].map((text) => ({ ...look, text }));
  });

  // The list header has index 0, which keeps the headings in view while the days scroll. The
  // referral bar lies outside the list and stays put.
  return (
    <>
      <FlatList
        role="table"
        aria-label="Points by day"
        data={rows}
        renderItem={({ item }) => <LeaderBoardTableRow column={item} />}
        stickyHeaderIndices={[0]}
        ListHeaderComponent={
          <LeaderBoardTableHeader column={headings} height={62} backgroundColor="surface" />
        }
      />
      <Box alignItems="center" justifyContent="center" height={62} backgroundColor="blue007">
        <Text
          variant="bodyStrong"
          color="textInverse"
        >{`Referral points: ${pointsOf(leader).referral}`}</Text>
      </Box>
    </>
  );
}
