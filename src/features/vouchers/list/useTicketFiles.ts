import { useState } from 'react';

import { checkIfFileExists } from '#/foundation/files/checkIfFileExists';
import { downloadFile } from '#/foundation/files/downloadFile';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import { openDocument, presentDownload } from '#/platform/files/files';
import { rootStore } from '#/stores/rootStore';

import { nameTicketFiles } from './nameTicketFiles';

/** Tickets are fetched once and then kept, for counters where there is no network. */
export function useTicketFiles() {
  const [isFetching, setIsFetching] = useState(false);

  async function fetchTicket(ticketUrl: string, fileName: string): Promise<boolean> {
    setIsFetching(true);
    try {
      await downloadFile(ticketUrl, fileName);
      return true;
    } catch (error) {
      logError(error);
      toastBottom('Unable to download');
      return false;
    } finally {
      setIsFetching(false);
    }
  }

  async function openTicket(ticketUrl: string): Promise<void> {
    const { tickets, selectedItineraryId } = rootStore.itineraries;
    const names = nameTicketFiles(tickets.map((ticket) => ticket.ticketUrl));
    const fileName = `${selectedItineraryId}/${names[ticketUrl]}`;
    const isKept = await checkIfFileExists(fileName).catch(() => undefined);
    if (isKept === undefined) return;
    if (!isKept && !(await fetchTicket(ticketUrl, fileName))) return;
    try {
      await (isKept ? openDocument : presentDownload)(fileName);
    } catch (error) {
      logError(error);
      toastBottom('Unable to open file');
    }
  }

  return { isFetching, openTicket: (ticketUrl: string) => void openTicket(ticketUrl) };
}
