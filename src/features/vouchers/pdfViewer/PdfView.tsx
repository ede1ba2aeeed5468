/*
 * Loads a PDF and draws its pages, with a spinner until the first address arrives. loadDocument
 * may call show twice, first with an earlier copy and then with the fresh one, which replaces it.
 * A file that may need a password goes to the phone's own viewer instead.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';

import { CONSTANT_pdfViewerErrorText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { showAlert } from '#/foundation/utils/showAlert';
import { mayNeedPassword, openLocalFile } from '#/platform/files/files';
import { PdfPages } from '#/platform/media/PdfPages';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

import { loadDocument } from './loadDocument';

interface PdfViewProps {
  uri: string;
  /** The user is back from the phone's own viewer, which shows what may need a password. */
  onViewedElsewhere: () => void;
}

/** A PDF from the web. One that was seen before can be seen without a network, too. */
export function PdfView({ uri, onViewedElsewhere }: PdfViewProps) {
  const navigation = useNavigation();
  // The version goes up with each address to draw and is the key of PdfPages. The fresh copy can
  // have the same address as the earlier one, and only a new key makes React mount the pages
  // again.
  const [{ address, version }, setShown] = useState({ address: '', version: 0 });
  const [hasFailed, setHasFailed] = useState(!uri);

  const fail = useCallback(
    (error: unknown) => {
      logError(error, { type: 'Error in Android PDF Viewer', PDFUri: uri });
      showAlert('Error', CONSTANT_pdfViewerErrorText);
      setHasFailed(true);
    },
    [uri],
  );

  const leave = useEffectEvent(onViewedElsewhere);

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const show = async (next: string) => {
      const isForViewer = await mayNeedPassword(next);
      if (isForViewer) await untilFocused(navigation);
      // Checked after both waits, since by then the screen may be closed or another call may have
      // handed the file over.
      if (!isCurrent) return;
      if (isForViewer) {
        // Set before the handover, so that a second call of show doesn't open the viewer again and
        // a late loading error raises no alert.
        isCurrent = false;
        openLocalFile({ uri: next, name: '', type: '' }).then(leave, fail);
      } else {
        setShown((shown) => ({ address: next, version: shown.version + 1 }));
      }
    };
    loadDocument(uri, show).catch((error: unknown) => isCurrent && fail(error));
    return () => {
      isCurrent = false;
    };
  }, [uri, fail, navigation]);

  if (hasFailed) return null;
  return (
    <Box flex={1} justifyContent="center">
      {address ? (
        <PdfPages key={version} address={address} onError={() => fail('The pages can’t be drawn')} />
      ) : (
        <ActivityIndicator size="large" color={CONSTANT_firstColor} />
      )}
    </Box>
  );
}
