import { observer } from 'mobx-react-lite';

import { StoryBatchModal } from '#/shell/stories/StoryBatchModal';
import { WelcomeStoriesModal } from '#/shell/stories/WelcomeStoriesModal';
import type { InfoDialogState } from '#/stores/InfoStore';
import { rootStore } from '#/stores/rootStore';
import { CONSTANT_errorBoxIllus, CONSTANT_infoBoxIllus, CONSTANT_successBoxIllus } from '#/ui/tokens/images';

import { ForceUpdateModal } from './ForceUpdateModal';
import { InfoCardModal } from './InfoCardModal';
import { InfoDialogs } from './InfoDialogs';
import { LoginIndentModal } from './LoginIndentModal';

/** Everything that can open above any screen, the topmost last. Stores say what is open. */
export const GlobalOverlayHost = observer(function GlobalOverlayHost() {
  const { appOverlayStore: overlays, infoStore } = rootStore;
  const { info, error, success, resetInfo, resetError, resetSuccess } = infoStore;

  return (
    <>
      <ForceUpdateModal />
      <InfoDialogs icon={CONSTANT_infoBoxIllus} {...info} onClose={closing(info, resetInfo)} />
      <InfoDialogs icon={CONSTANT_errorBoxIllus} {...error} onClose={closing(error, resetError)} />
      <InfoDialogs icon={CONSTANT_successBoxIllus} {...success} onClose={closing(success, resetSuccess)} />
      <LoginIndentModal
        open={overlays.isLoginIndentModalOpen}
        message={overlays.loginIndentContent}
        params={overlays.loginIndentParams}
        screen={overlays.loginIndentScreen}
        onClose={overlays.onLoginIndentModalClose}
      />
      <WelcomeStoriesModal
        openType={overlays.welcomeStoriesModalOpenType}
        onClose={overlays.onWelcomeStoriesModalClose}
      />
      <StoryBatchModal batchId={overlays.storyBatchId} onClose={overlays.onCloseStoryModal} />
      <InfoCardModal
        {...overlays.infoCardModal.modalData}
        isVisible={overlays.infoCardModal.isVisible}
        onClose={overlays.closeInfoCardModal}
      />
    </>
  );
});

function closing({ action }: InfoDialogState, reset: () => void) {
  return () => {
    action?.();
    reset();
  };
}
