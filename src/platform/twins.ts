/** The browser half has all that the phone half exports, and takes and returns the same. */
type Twin<Phone, Browser extends Phone> = Browser;

/**
 * The rest of the app is only checked against the phone halves, so this is where a browser half that has fallen
 * behind shows. The linter asks for a pair that is missing.
 */
export type Twins = [
  Twin<typeof import('./app/appReview'), typeof import('./app/appReview.web')>,
  Twin<typeof import('./app/appUpdate'), typeof import('./app/appUpdate.web')>,
  Twin<typeof import('./camera/cameraPermissions'), typeof import('./camera/cameraPermissions.web')>,
  Twin<typeof import('./camera/CameraPreview'), typeof import('./camera/CameraPreview.web')>,
  Twin<typeof import('./camera/saveToGallery'), typeof import('./camera/saveToGallery.web')>,
  Twin<typeof import('./device/connectivity'), typeof import('./device/connectivity.web')>,
  Twin<typeof import('./device/deviceFacts'), typeof import('./device/deviceFacts.web')>,
  Twin<typeof import('./device/randomBytes'), typeof import('./device/randomBytes.web')>,
  Twin<typeof import('./device/smsReader'), typeof import('./device/smsReader.web')>,
  Twin<typeof import('./display/AppFrame'), typeof import('./display/AppFrame.web')>,
  Twin<typeof import('./display/backButton'), typeof import('./display/backButton.web')>,
  Twin<typeof import('./display/clickAfterDrag'), typeof import('./display/clickAfterDrag.web')>,
  Twin<typeof import('./display/keyboard'), typeof import('./display/keyboard.web')>,
  Twin<typeof import('./display/nativeAnimation'), typeof import('./display/nativeAnimation.web')>,
  Twin<typeof import('./display/PullToRefresh'), typeof import('./display/PullToRefresh.web')>,
  Twin<typeof import('./display/scrolledContent'), typeof import('./display/scrolledContent.web')>,
  Twin<typeof import('./display/splashPicture'), typeof import('./display/splashPicture.web')>,
  Twin<typeof import('./display/window'), typeof import('./display/window.web')>,
  Twin<typeof import('./files/filePart'), typeof import('./files/filePart.web')>,
  Twin<typeof import('./files/files'), typeof import('./files/files.web')>,
  Twin<typeof import('./files/fileSize'), typeof import('./files/fileSize.web')>,
  Twin<typeof import('./files/readPhoto'), typeof import('./files/readPhoto.web')>,
  Twin<typeof import('./files/storagePermission'), typeof import('./files/storagePermission.web')>,
  Twin<typeof import('./links/inAppBrowser'), typeof import('./links/inAppBrowser.web')>,
  Twin<typeof import('./links/sharing'), typeof import('./links/sharing.web')>,
  Twin<typeof import('./links/systemLinks'), typeof import('./links/systemLinks.web')>,
  Twin<typeof import('./map/MapView'), typeof import('./map/MapView.web')>,
  Twin<typeof import('./media/AnimationPlayer'), typeof import('./media/AnimationPlayer.web')>,
  Twin<typeof import('./media/loadFont'), typeof import('./media/loadFont.web')>,
  Twin<typeof import('./media/PdfPages'), typeof import('./media/PdfPages.web')>,
  Twin<typeof import('./media/Picture'), typeof import('./media/Picture.web')>,
  Twin<typeof import('./media/pictureCache'), typeof import('./media/pictureCache.web')>,
  Twin<typeof import('./media/VideoPlayer'), typeof import('./media/VideoPlayer.web')>,
  Twin<typeof import('./notices/dialog'), typeof import('./notices/dialog.web')>,
  Twin<typeof import('./notices/DialogHost'), typeof import('./notices/DialogHost.web')>,
  Twin<typeof import('./notices/toast'), typeof import('./notices/toast.web')>,
  Twin<typeof import('./push/push'), typeof import('./push/push.web')>,
  Twin<typeof import('./storage/credentials'), typeof import('./storage/credentials.web')>,
  Twin<typeof import('./storage/storage'), typeof import('./storage/storage.web')>,
  Twin<typeof import('./webView/WebView'), typeof import('./webView/WebView.web')>,
];
