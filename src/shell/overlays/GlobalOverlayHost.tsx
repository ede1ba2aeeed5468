/*
 * Mounts everything that can lie above the screens and connects it to the stores. Each
 * store-driven dialog sits in an Overlay, which begins to draw it at its first opening and then
 * keeps it mounted for its closing animation. Closing runs the other way: the dialog calls a store
 * method, the store's flag changes, and this observer draws again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { FloatingTimerIndicator } from '#/features/campaigns/coinHunt/clock/FloatingTimerIndicator';
import { FeedbackFooter } from '#/features/feedback/prompt/FeedbackFooter';
import { GameScoreBubble } from '#/features/itineraryGame/GameScoreBubble';
import { watchOutbox } from '#/features/shared/games/outbox';
import { StoryBatchModal } from '#/shell/stories/StoryBatchModal';
import { WelcomeStoriesModal } from '#/shell/stories/WelcomeStoriesModal';
import type { InfoDialogState } from '#/stores/InfoStore';
import { rootStore } from '#/stores/rootStore';
import { CONSTANT_errorBoxIllus, CONSTANT_infoBoxIllus, CONSTANT_successBoxIllus } from '#/ui/tokens/images';

import { ForceUpdateModal } from './ForceUpdateModal';
import { InfoCardOverlay } from './InfoCardOverlay';
import { InfoDialogs } from './InfoDialogs';
import { LoginIndentModal } from './LoginIndentModal';
import { Overlay } from './Overlay';

/** Everything that can open above any screen, the topmost last. Stores say what is open. */
export const GlobalOverlayHost = observer(function GlobalOverlayHost() {
  // The observer follows what is read during its own render, such as the `isOpen` values. The
  // functions given to Overlay run later, in Overlay's render, so a value read only there does not
  // redraw the host.
  const { appOverlayStore: overlays, infoStore } = rootStore;
  // The resets are taken off the store and later called bare, so they must work without `this`.
  const { info, error, success, resetInfo, resetError, resetSuccess } = infoStore;

  // What watchOutbox returns goes to React as the effect's cleanup, so the watch lasts as long as
  // the host is mounted.
  useEffect(() => watchOutbox(), []);

  return (
    <>
      <FeedbackFooter />
      <GameScoreBubble />
      <FloatingTimerIndicator />
      <ForceUpdateModal />
      <InfoOverlay icon={CONSTANT_infoBoxIllus} dialog={info} reset={resetInfo} />
      <InfoOverlay icon={CONSTANT_errorBoxIllus} dialog={error} reset={resetError} />
      <InfoOverlay icon={CONSTANT_successBoxIllus} dialog={success} reset={resetSuccess} />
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
      <InfoCardOverlay />
    </>
  );
});

interface InfoOverlayProps {
  icon: number;
  dialog: InfoDialogState;
  reset: () => void;
}

/**
 * One component serves the info, error and success dialogs, which differ in default picture and
 * reset. `icon` stands before the spread, so an `icon` key in the dialog's state replaces the
 * default.
 */
function InfoOverlay({ icon, dialog, reset }: InfoOverlayProps) {
  // Every way of closing comes through here, the button as well as the modal's own closing. The
  // action runs first, while the dialog's state is still in place.
  const close = () => {
    dialog.action?.();
    reset();
  };
  return (
    <Overlay isOpen={dialog.isVisible}>
      {() => <InfoDialogs icon={icon} {...dialog} onClose={close} />}
    </Overlay>
  );
}
