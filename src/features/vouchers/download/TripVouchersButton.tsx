/*
 * Shows one of three buttons for the PDF of a trip: a running download, a file to view, or a
 * download to start. The state and the actions come from useTripVouchers, and this component holds
 * none of its own.
 */
import { OutlinedButton } from '#/features/vouchers/frame/OutlinedButton';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_firstColorAlpha } from '#/ui/tokens/colors';
import { CONSTANT_downloadIcon, CONSTANT_openFileIcon } from '#/ui/tokens/glyphNames';

import { useTripVouchers } from './useTripVouchers';

/** Fetches all vouchers as one PDF, and opens it from then on. */
export function TripVouchersButton({ itineraryId }: { itineraryId: string }) {
  const vouchers = useTripVouchers(itineraryId);
  // Checked first, because the flag is also set while a kept file is brought up to date before it
  // opens. The button gets no action meanwhile, so a press cannot start a second run.
  if (vouchers.isDownloadLoading) {
    // A progress of 0.256 fills 25.6% of the width and is announced as 26.
    return (
      <Box marginTop={24} borderRadius={4} overflow="hidden">
        <Box
          role="progressbar"
          aria-valuenow={Math.round(vouchers.progress * 100)}
          position="absolute"
          top={0}
          bottom={0}
          left={0}
          width={`${vouchers.progress * 100}%`}
          backgroundColor={CONSTANT_firstColorAlpha(0.2)}
        />
        <OutlinedButton text="Downloading..." />
      </Box>
    );
  }
  return vouchers.isFileDownloaded ? (
    <OutlinedButton
      text="View voucher"
      icon={CONSTANT_openFileIcon}
      iconSize={20}
      containerStyle={{ marginTop: 24 }}
      action={vouchers.openVoucher}
    />
  ) : (
    <OutlinedButton
      text="Download all vouchers"
      icon={CONSTANT_downloadIcon}
      iconSize={20}
      containerStyle={{ marginTop: 24 }}
      action={vouchers.downloadAllVouchers}
    />
  );
}
