/*
 * Offers the other ways to travel between two cities and passes the modes of the chosen one to the
 * caller. The rows and the choice use the same list, so the index of a row finds its modes. The
 * sheet is visible for as long as it is mounted, and onClose must unmount it.
 */
import { TransferOptionModal } from '#/features/shared/routeEditor/TransferOptionModal';
import { useSubmit } from '#/foundation/api/useSubmit';
import { readRecords } from '#/foundation/utils/readRecords';
import { FontIcon } from '#/ui/fonts/FontIcon';
import type { IconSource } from '#/ui/primitives/IconSource';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_busIcon } from '#/ui/tokens/glyphNames';

import type { TransferAlternatives } from './requests';
import { describeMode } from './workingRoute';

/**
 * A type that isn't listed gets the general "Transfer" icon.
 */
const icons: Readonly<Record<string, IconSource>> = {
  CAR: 'Car',
  TRAIN: 'BulletTrain',
  FLIGHTS: 'Plane',
  BUS: <FontIcon name={CONSTANT_busIcon} size={20} color={theme.colors.textPrimary} />,
};

interface TransferSheetProps {
  alternatives: TransferAlternatives;
  onChange: (modes: readonly string[]) => Promise<void>;
  onClose: () => void;
}

export function TransferSheet({ alternatives, onChange, onClose }: TransferSheetProps) {
  const offered = readRecords(alternatives.alternateModes);
  // Stays open and loading until the change settles. No index, or an alternative without modes,
  // just closes the sheet. A rejection from onChange would skip the closing, so the caller handles
  // its own failures.
  const [choose, isChanging] = useSubmit(async (index: number | undefined) => {
    const modes = index === undefined ? undefined : offered[index]?.modes;
    if (modes?.length) await onChange(modes);
    onClose();
  });

  return (
    <TransferOptionModal
      visible
      between={alternatives}
      options={offered.map(({ type, chosen }) => ({
        label: describeMode(type ?? ''),
        icon: icons[type] ?? 'Transfer',
        isChosen: chosen,
      }))}
      loading={isChanging}
      onChoose={(index) => void choose(index)}
      onClose={onClose}
    />
  );
}
