import { observer } from 'mobx-react-lite';

import { FloatingBack } from '#/features/campaigns/FloatingBack';
import { PicturePage } from '#/features/campaigns/PicturePage';
import { TallPicture } from '#/features/campaigns/TallPicture';
import { Widgets } from '#/features/explore/page/Widgets';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { findEntry } from '#/foundation/utils/findEntry';
import { rootStore } from '#/stores/rootStore';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Screen } from '#/ui/screen/Screen';

import { startHunt } from './hunt';
import { HUNT_BACKGROUND } from './huntLook';

/** The rules of the hunt, read before it starts or looked up while it runs. */
export const DiwaliCampaignTermsScreen = observer(function DiwaliCampaignTermsScreen({
  navigation,
  route,
}: ScreenProps<'TermsAndCondition'>) {
  const { gameId } = route.params;
  const { games, findAndClickGameStarted: isRunning } = rootStore.gamesStore;
  const { termsAndConditionImgUrl: picture, termsAndConditionImagesurl: parts } =
    findEntry(games, gameId) ?? {};

  return (
    <Screen edges={['bottom']} backgroundColor={HUNT_BACKGROUND}>
      <PicturePage>
        {(onError) => (
          <>
            {picture ? <TallPicture src={picture} height={3288} onError={onError} /> : null}
            {parts && (
              <Widgets
                widgetData={{ type: 'HIGHLIGHT_CARD', data: { data: parts } }}
                widgetIndex={0}
                screenName={route.name}
                onPictureError={onError}
              />
            )}
          </>
        )}
      </PicturePage>
      <GradientButton
        text={isRunning ? 'Continue game' : 'Play game'}
        width="90%"
        marginVertical={16}
        onPress={() => (isRunning ? navigation.goBack() : startHunt(gameId))}
      />
      <FloatingBack />
    </Screen>
  );
});
