/*
 * Finds, downloads and opens the one PDF with a trip's vouchers, and keeps the state that its
 * button shows. An effect looks for a kept file first and then asks whether its address is still
 * the current one. A download gets the address, saves the file under a fixed name and notes
 * address and path in the itineraries store; that note is what the effect's second check goes by.
 * Opening a kept file tries to update it beforehand.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useReducer, useState } from 'react';

import { fetchVouchersAddress } from '#/features/vouchers/requests';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { CONSTANT_downloadVoucherText } from '#/foundation/constants/uiTexts';
import { checkIfFileExists } from '#/foundation/files/checkIfFileExists';
import { downloadFile } from '#/foundation/files/downloadFile';
import { openFile } from '#/foundation/files/openFile';
import { updateFile } from '#/foundation/files/updateFile';
import { logError } from '#/foundation/logging/logError';
import { useReturn } from '#/foundation/navigation/useReturn';
import { toastBottom } from '#/foundation/utils/toasts';
import { presentDownload } from '#/platform/files/files';
import { rootStore } from '#/stores/rootStore';

import { voucherFileName } from './voucherFileName';

/** The PDF that holds all vouchers of the selected trip. */
export function useTripVouchers(itineraryId: string) {
  const navigation = useNavigation();
  const fileName = voucherFileName(itineraryId);
  const [isDownloadLoading, setIsDownloadLoading] = useState(false);
  const [progress, setProgress] = useState(0);
  const [isFileDownloaded, setIsFileDownloaded] = useState(false);
  // The count serves only as a dependency: each change runs the effect below again.
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useReturn(countReturn);

  useEffect(() => {
    // After the cleanup, late answers are dropped, so a slow lookup for a former trip cannot
    // change what is shown for the present one.
    let isCurrent = true;
    const show = (isDownloaded: boolean) => isCurrent && setIsFileDownloaded(isDownloaded);
    if (itineraryId) void findFile(itineraryId, show);
    return () => {
      isCurrent = false;
    };
  }, [itineraryId, returns]);

  // The catch is for a failed search for the address, since download deals with its own errors.
  // The loading state lasts until the file has been presented, as download is awaited as a whole.
  async function downloadAllVouchers() {
    const { event, click } = analyticsEvents.Bookings;
    recordEvent(event, { click: click.downloadAllVouchers });
    setProgress(0);
    setIsDownloadLoading(true);
    try {
      const address = await findAddress(itineraryId);
      // No address is not an error but a booking still under way, so it gives an information
      // message.
      if (address) await download(address);
      else rootStore.infoStore.setInfo(CONSTANT_downloadVoucherText.almostThere);
    } catch {
      const { error, offline } = CONSTANT_downloadVoucherText;
      rootStore.infoStore.setError(rootStore.appState.isConnected ? error : offline);
    } finally {
      setIsDownloadLoading(false);
    }
  }

  async function keepFile(address: string) {
    const { data: path } = await downloadFile(address, fileName, setProgress);
    // Noted only after the download has succeeded, so a failed one leaves no entry for its
    // address.
    rootStore.itineraries.updateVoucherDownloadMap(address, path);
  }

  // Two separate try blocks tell a failed download from a file that could not be shown. After the
  // first kind there is nothing to present, hence the return.
  async function download(address: string) {
    try {
      await keepFile(address);
    } catch (error) {
      logError('Failed to download final voucher', { error });
      toastBottom('Unable to download');
      return;
    }
    // Whoever has left the screen is not interrupted. The file is kept all the same, and the next
    // run of the effect finds it.
    if (!navigation.isFocused()) return;
    try {
      await presentDownload(fileName);
      setIsFileDownloaded(true);
    } catch (error) {
      logError(error);
      toastBottom('Unable to open file');
    }
  }

  async function openVoucher() {
    setProgress(0);
    setIsDownloadLoading(true);
    // A failed update is logged and goes no further, so the loading state ends and opening the
    // file is still tried, for example without a network.
    await updateFile(fileName, async () => {
      const address = await findAddress(itineraryId);
      if (address) await keepFile(address);
    }).catch(logError);
    setIsDownloadLoading(false);
    if (!navigation.isFocused()) return;
    await openFile(fileName).catch(() => toastBottom('Unable to open file'));
  }

  return {
    isDownloadLoading,
    /** From 0 to 1. */
    progress,
    isFileDownloaded,
    downloadAllVouchers: () => void downloadAllVouchers(),
    openVoucher: () => void openVoucher(),
  };
}

/**
 * Looks for a file from an earlier download. It can be opened at once, and for good unless the back end has another
 * by now: where there is hardly a network, nobody has to wait for its answer.
 */
async function findFile(itineraryId: string, show: (isDownloaded: boolean) => void): Promise<void> {
  try {
    const isKept = await checkIfFileExists(voucherFileName(itineraryId));
    // Reported before the network is asked, so the button can offer the kept file right away.
    show(isKept);
    if (!isKept) return;
  } catch (error) {
    logError('Failed to check if downloaded voucher exists', { error });
    return;
  }
  // Null stands for a failed request and leaves the button as it is. Undefined is a real answer,
  // namely that there is no PDF at present, and goes on to the check below.
  const address = await findAddress(itineraryId).catch(() => null);
  if (address === null) return;
  // Without an address, or with one that has not been noted, the button goes back to offering a
  // download.
  show(Boolean(address && rootStore.itineraries.getDownloadedVoucherByUrl(address)));
}

/** Resolves to the address of the PDF, or to nothing while something is still being booked. */
async function findAddress(itineraryId: string): Promise<string | undefined> {
  // A missing or empty cruise address falls through to the request.
  return findCruiseVoucher() || fetchVouchersAddress(itineraryId);
}

/** A trip that is a cruise and nothing else has no other voucher. */
function findCruiseVoucher(): string | undefined {
  const { customCostings, flights, hotels, transfers, activities, trains, ferries, rentals } =
    rootStore.itineraries;
  const others = [flights, hotels, transfers, activities, trains, ferries, rentals];
  const [costing] = customCostings;
  // A single hotel beside the cruise is enough to make this false, and the address is then
  // requested.
  const isAlone = customCostings.length === 1 && others.every(({ length }) => length === 0);
  return isAlone && costing?.cruise ? costing.cruiseCosting?.bookingDetail?.bookingVoucher : undefined;
}
