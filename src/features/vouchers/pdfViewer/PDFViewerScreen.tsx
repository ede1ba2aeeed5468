/*
 * Draws a screen with a header and a PDF below it. The address comes from the route's parameters
 * and goes both to PdfView, which loads and draws the document, and to the download button, which
 * opens it outside this screen. PdfView closes the screen through the same goBack as the close
 * button.
 */
import { withQuery } from '#/foundation/constants/buildPath';
import { openUrl } from '#/foundation/links/openUrl';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_closeIcon, CONSTANT_downloadIcon } from '#/ui/tokens/glyphNames';

import { PdfView } from './PdfView';

/** Shows a document from the web inside the app. */
export function PDFViewerScreen({ navigation, route }: ScreenProps<'PDFViewerScreen'>) {
  // A missing parameter becomes an empty address, with which PdfView starts out as failed: it
  // loads nothing and leaves the space under the header blank.
  const pdfUri = route.params?.pdfUri ?? '';
  const openInBrowser = () => openUrl(withQuery(pdfUri, { customTab: 'false' }));
  return (
    <Screen
      header={
        <SimpleHeader
          title="Voucher"
          navigation={navigation}
          LeftButton={<HeaderButton icon={CONSTANT_closeIcon} label="Close" action={navigation.goBack} />}
          RightButton={<HeaderButton icon={CONSTANT_downloadIcon} label="Download" action={openInBrowser} />}
        />
      }
    >
      <PdfView uri={pdfUri} onViewedElsewhere={navigation.goBack} />
    </Screen>
  );
}

interface HeaderButtonProps {
  icon: string;
  label: string;
  action: () => void;
}

function HeaderButton({ icon, label, action }: HeaderButtonProps) {
  return (
    <Touchable
      aria-label={label}
      justifyContent="center"
      height="100%"
      paddingHorizontal={16}
      onPress={() => action()}
    >
      <FontIcon name={icon} size={24} color={CONSTANT_black2} />
    </Touchable>
  );
}
