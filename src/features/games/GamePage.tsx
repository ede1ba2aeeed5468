import type { GameConfig } from '#/stores/records/Game';
import { BOTTOM_BUTTON_CONTAINER_HEIGHT, BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { HtmlView } from '#/ui/common/html/HtmlView';
import { IphoneXBottomSpacer } from '#/ui/common/layout/IphoneXBottomSpacer';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Image } from '#/ui/kit/Image';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

interface GamePageProps {
  config: GameConfig;
  onProceed: () => void;
}

/** A game's banner and terms. */
export function GamePage({ config: { imageUrl, termsAndCondition }, onProceed }: GamePageProps) {
  return (
    <>
      <RefreshScrollView>
        {imageUrl ? <Image source={{ image: imageUrl }} height={240} /> : null}
        <Box padding={20} paddingBottom={BOTTOM_BUTTON_CONTAINER_HEIGHT + 20}>
          {termsAndCondition ? <HtmlView html={termsAndCondition} styleSheet={termsStyles} /> : null}
        </Box>
        <IphoneXBottomSpacer />
      </RefreshScrollView>
      <BottomButtonBar disableLeftButton rightButtonName="Proceed" rightButtonAction={onProceed} />
    </>
  );
}

const plain = {
  fontFamily: CONSTANT_primaryRegular,
  fontSize: 15,
  lineHeight: 22,
  color: theme.colors.textPrimary,
};

const termsStyles = {
  p: plain,
  div: plain,
  li: { ...plain, lineHeight: 24 },
  a: { fontFamily: CONSTANT_primarySemiBold, color: theme.colors.brand },
};
