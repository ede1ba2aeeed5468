/*
 * Shows the gallery opened by its own pictures or by an outside button, and with one picture or
 * none.
 */
import { useState } from 'react';

import { samplePictures } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { Gallery } from '#/ui/common/gallery/Gallery';
import { Button } from '#/ui/primitives/Button';

/**
 * The trigger is hidden, so the button is the way in. The gallery gets the state's setter as well,
 * which lets it report its closing; otherwise isOpen would stay true.
 */
function OpenedByItsOwner() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button text="Water sports" margin={16} onPress={() => setIsOpen(true)} />
      <Gallery
        images={samplePictures('activity', 3)}
        title="Water sports"
        hideTriggerPoint
        visible={isOpen}
        setModalVisible={setIsOpen}
      />
    </>
  );
}

export const gallerySamples: Samples = {
  'Opened by its pictures': () => (
    <Gallery images={samplePictures('hotel', 12)} title="Komaneka at Bisma" width="100%" height={212} />
  ),
  'Opened by its owner': OpenedByItsOwner,
  'One picture': () => <Gallery images={samplePictures('island', 1)} width="100%" height={160} />,
  'No picture': () => <Gallery width="100%" height={60} />,
};
