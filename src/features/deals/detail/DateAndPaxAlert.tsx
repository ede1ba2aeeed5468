/*
 * Shows a sheet with one message and one button, both chosen from two comparisons made by the
 * parent. The parent opens the sheet through the ref it passes in, and the sheet minimizes itself
 * through the same ref. When travellers and nights both match, the date is the remaining obstacle
 * and the button leads to onChangeDate; otherwise it opens the chat.
 */
import type { RefObject } from 'react';

import { getNightText } from '#/features/shared/hotels/stayTexts';
import { chatLauncher } from '#/foundation/chat/chatLauncher';
import { useWindowSize } from '#/platform/display/window';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import {
  InteractableActionSheet,
  ISnapPointsEnum,
  type ActionSheetHandle,
} from '#/ui/common/modals/InteractableActionSheet';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

interface DateAndPaxAlertProps {
  /**
   * Owned by the parent, which snaps the sheet open. While it is null, closing does nothing.
   */
  actionSheetRef: RefObject<ActionSheetHandle | null>;
  isPaxEqual: boolean;
  isNumberOfNightEqual: boolean;
  /** The nights of the deal. `paxText` describes the deal's travellers. */
  nights: number;
  paxText: string;
  onChangeDate: () => void;
}

/** The height that the longest message and its button need on a small phone. */
const LEAST_HEIGHT = 260;

/**
 * Tells why a deal doesn't fit what the user has searched for. The user can change the date; all else needs
 * an agent.
 */
export function DateAndPaxAlert({
  actionSheetRef,
  isPaxEqual,
  isNumberOfNightEqual,
  nights,
  paxText,
  onChangeDate,
}: DateAndPaxAlertProps) {
  const { height } = useWindowSize();
  const { bottom } = useEdgeInsets();
  // Keeps at least LEAST_HEIGHT plus the bottom inset between this position and the lower edge of
  // the window. With a height of 640 and an inset of 20, the limits are 435.2 and 360, so 360 is
  // used; with a height of 1000 they are 680 and 720, so 680 is used.
  const top = Math.min(height * 0.68, height - bottom - LEAST_HEIGHT);
  const isOnlyTheDate = isPaxEqual && isNumberOfNightEqual;
  const close = () => actionSheetRef.current?.snapTo({ index: ISnapPointsEnum.minimized });

  function proceed() {
    close();
    if (isOnlyTheDate) onChangeDate();
    else chatLauncher();
  }

  // If both travellers and nights differ, the message names the travellers. The nights are named
  // when the travellers match, as in a deal for the same two adults but another length of stay.
  return (
    <InteractableActionSheet
      aria-label="Not your dates or travellers"
      interactableRef={actionSheetRef}
      panelViewablePosition={top}
      maxHeight={top}
    >
      <Column alignItems="center" gap={16} paddingHorizontal={16}>
        <CloseButton alignSelf="flex-start" iconProps={{ width: 18 }} onPress={close} />
        <Text
          variant="body"
          width={isPaxEqual || isNumberOfNightEqual ? '65%' : '90%'}
          textAlign="center"
          color="textPrimary"
        >
          {isOnlyTheDate
            ? 'Please note that this deal is not available for the dates that you have previously selected.'
            : `This exclusive deal price is for ${isPaxEqual ? getNightText(nights) : paxText.toLowerCase()} only.`}
        </Text>
        <Button
          text={isOnlyTheDate ? 'Choose a different date' : 'Please chat with us for customized options'}
          textProps={{ numberOfLines: 2, textAlign: 'center' }}
          alignSelf="stretch"
          height={48}
          paddingHorizontal={8}
          onPress={proceed}
        />
      </Column>
    </InteractableActionSheet>
  );
}
