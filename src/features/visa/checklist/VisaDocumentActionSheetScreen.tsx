/*
 * Shows the title and body that the store holds for the route's visa. A press on the area above
 * the panel and the panel's own button both leave through one guarded function.
 */
import { observer } from 'mobx-react-lite';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import { VisaInfoModalContent } from './VisaInfoModalContent';

/** The must-knows of a visa's documents, in a sheet over the dimmed screen below it. */
export const VisaDocumentActionSheetScreen = observer(function VisaDocumentActionSheetScreen({
  navigation,
  route,
}: ScreenProps<'VisaDocumentActionSheet'>) {
  const { title, body } = rootStore.visaStore.getDocumentMustKnowsByVisaId(route.params?.visaId ?? '');
  // The screen can lose focus while it is still fading out, and a second press then does nothing.
  // Without the check that press could go back once more and close the screen below as well.
  const close = () => navigation.isFocused() && navigation.goBack();

  return (
    <Box flex={1} backgroundColor={CONSTANT_darkOverlayAlpha(0.5)}>
      <Touchable aria-label="Dismiss" flexGrow={1} minHeight={96} onPress={close} />
      <VisaInfoModalContent title={title} content={body} onClose={close} />
    </Box>
  );
});
