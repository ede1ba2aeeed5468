/*
 * Blocks the app with a dialog when the installed version is below the minimum that the server
 * names. The version facts are loaded once on mounting, isOlderVersion compares them with the
 * installed version, and the outcome decides between nothing and the dialog. The dialog's main
 * button opens the store page, and the support line depends on the chat store, which is why this
 * is an observer.
 */
import { observer } from 'mobx-react-lite';

import { useLoad } from '#/foundation/api/useLoad';
import { CONSTANT_emergencyAppSupportNumber } from '#/foundation/config/envConfig';
import { openUrl } from '#/foundation/links/openUrl';
import { openDialer } from '#/foundation/utils/openDialer';
import { getAppVersion } from '#/platform/device/deviceFacts';
import { rootStore } from '#/stores/rootStore';
import { ForceUpdateModalContent } from '#/ui/common/layout/ForceUpdateModalContent';
import { ModalDialog } from '#/ui/primitives/ModalDialog';

import { isOlderVersion } from './isOlderVersion';
import { fetchAppVersionInfo } from './requests';

const TITLE = 'Your app is outdated';

/**
 * Given to the dialog as its close handler. `visible` is constant as well, so a request to close
 * changes nothing.
 */
const stay = () => undefined;

/** Stops an app that is too old for the back end. There is no way past it but the update. */
export const ForceUpdateModal = observer(function ForceUpdateModal() {
  // Without data both values are missing, and isOlderVersion answers false for a missing minimum.
  // The app therefore stays usable while the answer is outstanding.
  const { androidVersion, androidUrl = '' } = useLoad(fetchAppVersionInfo, []).data ?? {};
  if (!isOlderVersion(getAppVersion(), androidVersion)) return null;
  return (
    <ModalDialog visible aria-label={TITLE} maxWidth="100%" onClose={stay}>
      <ForceUpdateModalContent
        title={TITLE}
        description="We’ve made some changes to enhance your app experience. Please update to continue using the app."
        buttonText="Update now"
        buttonClickAction={() => openUrl(androidUrl)}
        enableSupport={rootStore.chatDetailsStore.isChatActive}
        bottomText="Having problems in updating the app?"
        linkText="Call us"
        linkClickAction={() => void openDialer(CONSTANT_emergencyAppSupportNumber)}
      />
    </ModalDialog>
  );
});
