/*
 * Runs the choice of a transfer for a leg, from opening the sheet to reporting the result. `open`
 * sets the leg, whose key drives the loading of the transfers. A pick without options is recorded
 * at once, while one with options goes on to the listing screen, which calls the same `record`
 * later. The hook does not keep the chosen transfers: it takes them in and hands a changed copy to
 * `onChange`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { fetchTransferOptions } from '#/features/itineraryGame/requests';
import { scoreTransferMode } from '#/features/itineraryGame/scores';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_GAME_ITINERARY_TRANSFER_LISTING } from '#/foundation/constants/routeNames';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import type { IconName } from '#/ui/primitives/iconNames';

import { chooseTransfer, transferKeyOf, type ChosenTransfers } from './chosenTransfers';
import { Paw } from './Paw';
import type { TransferChoice, TransferLeg } from './TransferLeg';
import { isWalk } from './transferOptions';

const ICONS: Partial<Record<string, IconName>> = { CAR: 'Car', TRAIN: 'BulletTrain', FLIGHTS: 'Plane' };

/**
 * Modes outside the table get slippers if they are a walk and the paw otherwise.
 */
const iconOf = (mode: string) => ICONS[mode] ?? (isWalk(mode) ? 'Slippers' : <Paw size={20} />);

/**
 * Lets the player choose the transfer for a leg of the route. The choices for the last leg stay loaded.
 * Returns the function that opens the sheet, and the props of `TransferOptionModal`.
 */
export function useTransferSheet(chosen: ChosenTransfers, onChange: (chosen: ChosenTransfers) => void) {
  const navigation = useNavigation();
  const [leg, setLeg] = useState<TransferLeg>();
  const [visible, setVisible] = useState(false);

  const key = leg && transferKeyOf(leg);
  const { data, isLoading, hasFailed, reload } = useLoad(
    async () => leg && fetchTransferOptions(rootStore.itineraryGameStore.theme, leg.fromCityId, leg.toCityId),
    [key],
    { enabled: !!leg, onError: () => toastBottom('Oops! something went wrong') },
  );
  // `isWalk` calls a string method on the mode, so records without a text mode are left out. The
  // index in `onChoose` counts in this filtered list.
  const transfers = readRecords(data?.transfers).filter(({ mode }) => typeof mode === 'string');

  function open(next: TransferLeg) {
    // Opening the same leg again leaves the key unchanged, so without this a failed load would not
    // be repeated.
    if (transferKeyOf(next) === key && !data) void reload();
    setLeg(next);
    setVisible(true);
  }

  function onChoose(index: number | undefined) {
    // The sheet still takes presses while it slides away.
    if (!visible || !leg || !data) return;
    setVisible(false);

    // Keeps the leg and the choices of this render, also when the listing calls it after the sheet
    // has closed.
    const record = (choice?: TransferChoice) => onChange(chooseTransfer(chosen, leg, choice));
    const transfer = index === undefined ? undefined : transfers[index];
    // No index means that the player wants no transfer, so the current one is cleared.
    if (!transfer) return record();
    if (!transfer.options) {
      // With no option to pick, the mode itself serves as the selected id.
      const { mode } = transfer;
      return record({
        transfer: { ...transfer, selectedPlanningToolId: mode },
        score: scoreTransferMode(data, mode),
      });
    }

    navigation.navigate(SCREEN_GAME_ITINERARY_TRANSFER_LISTING, {
      ...leg,
      transferListingData: transfer,
      transferScores: data.transferScores,
      defaultTransferScore: data.defaultTransferScore,
      onSelect: record,
    });
  }

  const options = transfers.map(({ mode }) => ({
    label: formatEnumLabel(mode),
    icon: iconOf(mode),
    isChosen: !!key && mode === chosen.transfers[key]?.mode,
  }));

  const sheet = {
    visible,
    between: data ?? undefined,
    options,
    loading: isLoading,
    onRetry: hasFailed ? reload : undefined,
    onChoose,
    // Only hides the sheet: the leg stays set, and its loaded transfers with it.
    onClose: () => setVisible(false),
  };
  return [open, sheet] as const;
}
