/*
 * Connects the info card to the store that holds its content and its visibility.
 */
import { observer } from 'mobx-react-lite';

import { rootStore } from '#/stores/rootStore';

import { InfoCardModal } from './InfoCardModal';
import { Overlay } from './Overlay';

export const InfoCardOverlay = observer(function InfoCardOverlay() {
  const { infoCardModal, closeInfoCardModal } = rootStore.appOverlayStore;
  const { isVisible, modalData } = infoCardModal;
  // The two props follow the spread so that equally named keys in the link's data cannot replace
  // them.
  return (
    <Overlay isOpen={isVisible}>
      {() => <InfoCardModal {...modalData} isVisible={isVisible} onClose={closeInfoCardModal} />}
    </Overlay>
  );
});
