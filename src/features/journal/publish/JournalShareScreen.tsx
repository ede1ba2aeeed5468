/*
 * Offers the link of the journal for copying and sharing, laid over an illustration. Both the link
 * and the picture are read from the journal store while rendering, so the observer follows changes
 * to them. Copying is handled here, with a toast for either outcome, while the share buttons hand
 * over to `shareJournal`, which builds the message and records the click.
 */
import { observer } from 'mobx-react-lite';

import { IconDisc } from '#/features/journal/IconDisc';
import { shareJournal, shareLabels } from '#/features/journal/shareJournal';
import { logError } from '#/foundation/logging/logError';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { toastCenter } from '#/foundation/utils/toasts';
import { copyText } from '#/platform/device/clipboard';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import {
  CONSTANT_black1,
  CONSTANT_facebookThemeColor,
  CONSTANT_seventhColor,
  CONSTANT_twitterThemeColor,
  CONSTANT_whiteAlpha as white,
} from '#/ui/tokens/colors';
import {
  CONSTANT_facebookFilledIcon,
  CONSTANT_shareFilledIcon,
  CONSTANT_twitterFilledIcon,
} from '#/ui/tokens/glyphNames';
import { CONSTANT_elevationTwo } from '#/ui/tokens/layout';

/**
 * The order here is the order on screen. `as const` keeps each target a literal type. As plain
 * strings the targets could neither index `shareLabels` nor be passed to `shareJournal`.
 */
const SHARE_BUTTONS = [
  { target: 'facebook', icon: CONSTANT_facebookFilledIcon, color: CONSTANT_facebookThemeColor },
  { target: 'twitter', icon: CONSTANT_twitterFilledIcon, color: CONSTANT_twitterThemeColor },
  { target: 'common', icon: CONSTANT_shareFilledIcon, color: CONSTANT_seventhColor },
] as const;

/**
 * Reports the outcome itself and handles a failed copy, so the button can drop the promise with
 * `void`.
 */
async function copyUrl(url: string) {
  try {
    // Awaited so that a rejection lands in the catch below and the success toast appears only once
    // the copy is done.
    await copyText(url);
    toastCenter('Text copied to clipboard');
  } catch (error) {
    // The user gets a general message, and the error itself goes to the log.
    toastCenter('Something went wrong...');
    logError('Failed to copy string to clipboard', { error });
  }
}

/**
 * Shares the whole journal: no story is passed to `shareJournal`, so the message takes the
 * journal's title and the link is the plain journal URL.
 */
export const JournalShareScreen = observer(function JournalShareScreen({ navigation }: ScreenProps) {
  // Has to be read inside the component. Read at module level, the values would be fixed at import
  // and the observer couldn't track them.
  const { journalUrl, shareIllustration } = rootStore.journalStore;
  // The white veil goes from 0.9 at the top to 0.8 at 70% of its height and then fades to nothing,
  // which keeps the dark heading readable and lets the illustration show without a hard edge. The
  // large bottom padding gives the fade room below the buttons. The link is cut to one line on
  // screen, but `copyUrl` gets it in full.
  return (
    <Screen
      edges={['top']}
      header={renderStackHeader({ headerText: 'Share Journal', leftAction: () => navigation.goBack() })}
    >
      <SmartImage source={{ uri: shareIllustration }} style={{ flex: 1 }}>
        <LinearGradient
          colors={[white(0.9), white(0.8), white(0)]}
          locations={[0, 0.7, 1]}
          alignItems="center"
          gap={24}
          paddingHorizontal={24}
          paddingTop={40}
          paddingBottom={96}
        >
          <Text role="heading" variant="semiBold" fontSize={24} textAlign="center" color={CONSTANT_black1}>
            The gateway to your world
          </Text>
          <Box
            alignSelf="stretch"
            padding={16}
            borderRadius={4}
            backgroundColor="surface"
            {...CONSTANT_elevationTwo}
          >
            <Text variant="body" numberOfLines={1} color="textSecondary">
              {journalUrl}
            </Text>
          </Box>
          <Button text="Copy to Clipboard" onPress={() => void copyUrl(journalUrl)} />
          <Row gap={24}>
            {SHARE_BUTTONS.map(({ target, icon, color }) => (
              <Touchable
                key={target}
                aria-label={shareLabels[target]}
                onPress={() => shareJournal('shareScreenShare', target)}
              >
                <IconDisc icon={icon} size={24} color={color} />
              </Touchable>
            ))}
          </Row>
        </LinearGradient>
      </SmartImage>
    </Screen>
  );
});
