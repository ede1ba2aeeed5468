/*
 * Draws the pop-up game's points, its remaining seconds and its grid of icons. It keeps no state:
 * the parent passes the current grid, answers which positions are caught and handles the taps.
 */
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

import { TARGET, type Cell } from './grids';
import { LogoMark } from './LogoMark';

interface PopUpBoardProps {
  points: number;
  secondsLeft: number;
  /**
   * Tiles are 25% wide and 20% high, so 20 cells fill four columns and five rows. An empty grid
   * draws no tiles.
   */
  grid: readonly Cell[];
  isCaught: (position: number) => boolean;
  /**
   * Also called for a logo that is already caught, since its tile stays pressable, so the handler
   * has to ignore repeats.
   */
  onCatch: (position: number) => void;
}

const ICON_SIZE = 30;

export function PopUpBoard({ points, secondsLeft, grid, isCaught, onCatch }: PopUpBoardProps) {
  // The row's margin of -5 cancels the padding of 5 around the outer tiles, which lines them up
  // with the panel above. The position can serve as the key because cells do not move within a
  // grid; a new grid just changes what each place shows.
  return (
    <Column flex={1} gap={16} padding={20}>
      <LinearGradient
        colors={[theme.colors.game008, theme.colors.game007]}
        flexDirection="row"
        paddingVertical={16}
        borderRadius={16}
        overflow="hidden"
      >
        <Figure value={points} unit="points" />
        <Figure value={secondsLeft} unit="left" />
      </LinearGradient>
      <Row flex={1} flexWrap="wrap" maxHeight={480} marginHorizontal={-5}>
        {grid.map((cell, position) => (
          <Box key={position} width="25%" height="20%" padding={5}>
            {cell === TARGET ? (
              <Pressable
                {...tile}
                role="button"
                aria-label={isCaught(position) ? 'Logo, caught' : 'Logo'}
                onPress={() => onCatch(position)}
              >
                <LogoMark size={ICON_SIZE} isFilled={isCaught(position)} />
              </Pressable>
            ) : (
              <Box {...tile}>
                <Icon name={cell} width={ICON_SIZE} height={28} fill="brand" userSelect="none" />
              </Box>
            )}
          </Box>
        ))}
      </Row>
    </Column>
  );
}

/**
 * Being accessible as a whole, the pair is announced as one phrase such as "12 points" instead of
 * two loose texts.
 */
function Figure({ value, unit }: { value: number; unit: string }) {
  return (
    <Column accessible aria-label={`${value} ${unit}`} flex={1} alignItems="center">
      <Text variant="semiBold" fontSize={36} lineHeight={42} color="textInverse">
        {value}
      </Text>
      <Text variant="body" color="textInverse">
        {unit}
      </Text>
    </Column>
  );
}

/**
 * Shared by the logo's tile and the plain ones, so that the tile itself does not give the logo
 * away.
 */
const tile = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 14,
  backgroundColor: 'primary017',
} as const;
