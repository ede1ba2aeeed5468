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
import { Overlay } from './Overlay';

/** Everything that can open above any screen, the topmost last. Stores say what is open. */
export const GlobalOverlayHost = observer(function GlobalOverlayHost() {
  const { appOverlayStore: overlays, infoStore } = rootStore;
  const { info, error, success, resetInfo, resetError, resetSuccess } = infoStore;

  return (
    <>
      <ForceUpdateModal />
      <Overlay isOpen={info.isVisible}>
        {() => <InfoDialogs icon={CONSTANT_infoBoxIllus} {...info} onClose={closing(info, resetInfo)} />}
      </Overlay>
      <Overlay isOpen={error.isVisible}>
        {() => <InfoDialogs icon={CONSTANT_errorBoxIllus} {...error} onClose={closing(error, resetError)} />}
      </Overlay>
      <Overlay isOpen={success.isVisible}>
        {() => (
          <InfoDialogs
            icon={CONSTANT_successBoxIllus}
            {...success}
            onClose={closing(success, resetSuccess)}
          />
        )}
      </Overlay>
      <Overlay isOpen={overlays.isLoginIndentModalOpen}>
        {() => (
          <LoginIndentModal
            open={overlays.isLoginIndentModalOpen}
            message={overlays.loginIndentContent}
            params={overlays.loginIndentParams}
            screen={overlays.loginIndentScreen}
            onClose={overlays.onLoginIndentModalClose}
          />
        )}
      </Overlay>
      <Overlay isOpen={overlays.welcomeStoriesModalOpenType !== ''}>
        {() => (
          <WelcomeStoriesModal
            openType={overlays.welcomeStoriesModalOpenType}
            onClose={overlays.onWelcomeStoriesModalClose}
          />
        )}
      </Overlay>
      <Overlay isOpen={overlays.storyBatchId !== ''}>
        {() => <StoryBatchModal batchId={overlays.storyBatchId} onClose={overlays.onCloseStoryModal} />}
      </Overlay>
      <Overlay isOpen={overlays.infoCardModal.isVisible}>
        {() => (
          <InfoCardModal
            {...overlays.infoCardModal.modalData}
            isVisible={overlays.infoCardModal.isVisible}
            onClose={overlays.closeInfoCardModal}
          />
        )}
      </Overlay>
    </>
  );
});

function closing({ action }: InfoDialogState, reset: () => void) {
  return () => {
    action?.();
    reset();
  };
}
