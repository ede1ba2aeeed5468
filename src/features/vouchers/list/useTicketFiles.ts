import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { downloadFile } from '#/foundation/files/downloadFile';
import { updateFile } from '#/foundation/files/updateFile';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import { openDocument, presentDownload } from '#/platform/files/files';
import { rootStore } from '#/stores/rootStore';

/** Tickets are fetched whenever they are opened, and kept for counters where there is no network. */
export function useTicketFiles() {
  const navigation = useNavigation();
  const [isFetching, setIsFetching] = useState(false);

  async function openTicket(ticketUrl: string): Promise<void> {
    const fileName = `${rootStore.itineraries.selectedItineraryId}/${nameTicket(ticketUrl)}`;
    let hadCopy;
    setIsFetching(true);
    try {
      hadCopy = await updateFile(fileName, () => downloadFile(ticketUrl, fileName));
    } catch (error) {
      logError(error);
      toastBottom('Unable to download');
      return;
    } finally {
      setIsFetching(false);
    }
    if (!navigation.isFocused()) return;
    try {
      await (hadCopy ? openDocument : presentDownload)(fileName);
    } catch (error) {
      logError(error);
      toastBottom('Unable to open file');
    }
  }

  return { isFetching, openTicket: (ticketUrl: string) => void openTicket(ticketUrl) };
}

/** A new ticket may be called as the old one was, so each has a folder of its own. The query is only a signature. */
function nameTicket(ticketUrl: string): string {
  const [address = ''] = ticketUrl.split(/[?#]/);
  const end = address.lastIndexOf('/');
  return `${address.slice(0, end).replace(/\W+/g, '-').slice(-150)}${address.slice(end)}`;
}
