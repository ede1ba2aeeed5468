/** The copy that public/index.html shows while the app loads, so that the app takes over without a flicker. */
export const splashPicture = { uri: '/splash.png' };
