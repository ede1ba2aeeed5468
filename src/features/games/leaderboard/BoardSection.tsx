/*
 * Draws one leaderboard: a heading with picture, title, end date and total winnings, and below it
 * either the winner or a table of the best players. The kind of game decides on the picture, the
 * columns and whether winnings are shown. The board comes in as a prop, while the end date and the
 * winner are looked up in the games store by the board's game id. Both components are observers,
 * so they follow changes of the games and of the signed-in user.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';

import { GapRow } from '#/features/shared/games/GapRow';
import { LeaderBoardTableHeader } from '#/features/shared/games/LeaderBoardTableHeader';
import { LeaderBoardTableRow } from '#/features/shared/games/LeaderBoardTableRow';
import { ownEntryBeyond } from '#/features/shared/games/ownEntryBeyond';
import type { Leader, Leaderboard } from '#/features/shared/games/requests';
import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_GCMDateFormat } from '#/ui/tokens/dateFormats';

import { boardKindOf, formatWinnings, winningsOf } from './boardKinds';
import { GameWinner } from './GameWinner';

/**
 * Rows at the top of the table. The user's own row may follow as one more.
 */
const SHOWN_LEADERS = 6;

/** One game's heading, and its best players or its winner. */
export const BoardSection = observer(function BoardSection({ board }: { board: Leaderboard }) {
  // The games are loaded apart from the boards. Without the game there is no date and no winner,
  // so the table is shown.
  const { gameEndDate, winnerData } = rootStore.gamesStore.games[board.gameId] ?? {};
  const { picture, hasWinnings } = boardKindOf(board.gameType);
  const end = gameEndDate ? dayjs(gameEndDate) : undefined;
  // Undefined without an end date, which counts as still running. It is worked out at render time,
  // so a game that ends while the board is on display changes with the next render.
  const hasEnded = end?.isBefore(dayjs());
  // Adds up all leaders, not just the shown ones. Nine players with '500' each make 4500 although
  // the table lists six, and a board without leaders makes 0.
  const total = (board.leaders ?? []).reduce((sum, leader) => sum + winningsOf(leader), 0);

  return (
    <Column gap={20} paddingHorizontal={16} paddingBottom={48}>
      <Column alignItems="center" gap={8}>
        <Picture source={picture} contentFit="contain" style={{ width: 100, height: 100 }} />
        <Text role="heading" variant="title" textAlign="center" color="textInverse">
          {board.title}
        </Text>
        {end && (
          <Row alignItems="center" gap={6}>
            <Icon name="Calendar" width={14} fill="primary012" />
            <Text color="primary012">{`${hasEnded ? 'Ended on' : 'Ends'} ${end.format(CONSTANT_GCMDateFormat)}`}</Text>
          </Row>
        )}
        {hasWinnings && (
          <LinearGradient
            colors={[theme.colors.primary018, theme.colors.game007]}
            flexDirection="row"
            alignItems="center"
            gap={6}
            height={28}
            paddingHorizontal={14}
            borderRadius={14}
            overflow="hidden"
          >
            <Icon name="FireFill" width={14} fill="yellow002" />
            <Text
              variant="smallStrong"
              color="textInverse"
            >{`Total winnings ₹${formatWinnings(total)}`}</Text>
          </LinearGradient>
        )}
      </Column>
      {hasEnded && winnerData ? <GameWinner {...winnerData} /> : <BoardTable board={board} />}
    </Column>
  );
});

/**
 * Lists the top rows and, if the user stands further down, a gap and the user's own row. With six
 * shown rows, a user at place 7 makes a seventh, while a user at place 6 is simply highlighted.
 */
const BoardTable = observer(function BoardTable({ board }: { board: Leaderboard }) {
  const { userId } = rootStore.userStore.userDisplayDetails;
  const { columns } = boardKindOf(board.gameType);
  const ownEntry = ownEntryBeyond(SHOWN_LEADERS, board, userId);

  // Serves as the callback of `map` too, so `key` is the index there. The own row gets 6, the
  // first number that the rows 0 to 5 leave free.
  function renderRow(leader: Leader, key: number) {
    // The row after the gap counts as the user's own whatever id it carries.
    const isOwn = leader === ownEntry || leader.userId === userId;
    // A copy, because the entry belongs to the loaded board and must keep its real name.
    const shown = isOwn ? { ...leader, userName: 'You' } : leader;
    // Each cell takes over the layout of its column. Texts are made from the copy, which is how
    // 'You' gets into the name column.
    const cells = columns.map((column) => ({ ...column, text: column.textOf(shown) }));
    return <LeaderBoardTableRow key={key} column={cells} highlightUser={isOwn} />;
  }

  return (
    <Box
      role="table"
      aria-label={board.title}
      borderRadius={12}
      borderWidth={1}
      borderColor="primary016"
      overflow="hidden"
    >
      <LeaderBoardTableHeader column={columns.map((column) => ({ ...column, text: column.heading }))} />
      {board.leaders?.slice(0, SHOWN_LEADERS).map(renderRow)}
      {ownEntry && <GapRow column={columns} />}
      {ownEntry && renderRow(ownEntry, SHOWN_LEADERS)}
    </Box>
  );
});
