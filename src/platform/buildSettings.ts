/**
 * Everything that is decided when the app is built, and nowhere else. The bundler writes the values of the
 * `EXPO_PUBLIC_…` variables into the code, so each must be named in full.
 *
 * Without any variable the app runs against the sandbox. Names that end in `Url` are bases and end with "/".
 * The defaults of keys and phone numbers have the right form and reach nobody.
 */

const environment = process.env.EXPO_PUBLIC_ENVIRONMENT || 'local';
const usesSandbox = !['staging', 'production', 'test'].includes(environment);
const sandboxOrigin = withFinalSlash(process.env.EXPO_PUBLIC_SANDBOX_ORIGIN || 'http://localhost:4100/');

function withFinalSlash(address: string) {
  return address.endsWith('/') ? address : `${address}/`;
}

function baseUrl(remote: string, sandboxPath = '') {
  return usesSandbox ? sandboxOrigin + sandboxPath : withFinalSlash(remote);
}

const imageCdnUrl = baseUrl(process.env.EXPO_PUBLIC_IMAGE_CDN_URL || 'https://images.quilmora.example/');
const mediaHost = process.env.EXPO_PUBLIC_MEDIA_HOST || 'media.quilmora.example';

export const buildSettings = {
  environment,
  sandboxOrigin,

  // The company's own servers
  productUrl: baseUrl(process.env.EXPO_PUBLIC_PRODUCT_URL || 'https://www.quilmora.example/'),
  campaignApiUrl: baseUrl(
    process.env.EXPO_PUBLIC_CAMPAIGN_API_URL || 'https://campaigns.quilmora.example/api/',
    'api/',
  ),
  staticFilesUrl: baseUrl(process.env.EXPO_PUBLIC_STATIC_FILES_URL || 'https://static.quilmora.example/'),
  sisterBrandFilesUrl: baseUrl(
    process.env.EXPO_PUBLIC_SISTER_BRAND_FILES_URL || 'https://sister-brand.storage.example/',
  ),
  chatServerUrl: baseUrl(process.env.EXPO_PUBLIC_CHAT_SERVER_URL || 'https://chat.quilmora.example/'),

  // Links that users share
  sharedLinksUrl: baseUrl(process.env.EXPO_PUBLIC_SHARED_LINKS_URL || 'https://www.quilmora.example/'),
  shortLinksUrl: baseUrl(
    process.env.EXPO_PUBLIC_SHORT_LINKS_URL || 'https://links.quilmora.example/',
    'device/links/',
  ),

  // Pictures
  imageCdnUrl,
  testimonialCdnUrl: baseUrl(
    process.env.EXPO_PUBLIC_TESTIMONIAL_CDN_URL || 'https://testimonials.quilmora.example/',
  ),
  mediaUrl: baseUrl(`https://${mediaHost}/`, 'images/'),
  /** Pictures on these hosts are fetched through the image CDN instead. */
  pictureHosts: {
    media: mediaHost,
    testimonials: process.env.EXPO_PUBLIC_TESTIMONIAL_HOST || 'testimonials.storage.example',
    storage: process.env.EXPO_PUBLIC_STORAGE_HOST || 'storage.example',
    bucket: process.env.EXPO_PUBLIC_BUCKET_HOST || 'marevo-new.storage.example',
  },
  emiPartnerLogo: process.env.EXPO_PUBLIC_EMI_PARTNER_LOGO || `${imageCdnUrl}images/misc/emi-partner.png`,
  supportTeamPicture:
    process.env.EXPO_PUBLIC_SUPPORT_TEAM_PICTURE || `${imageCdnUrl}images/misc/support-team.png`,
  tripDetailsBanner:
    process.env.EXPO_PUBLIC_TRIP_DETAILS_BANNER || `${imageCdnUrl}images/misc/beach-banner.jpg`,

  // Outside services
  /** Stands in for push, links, live chat and measurements; empty when there is none. */
  deviceServicesUrl: usesSandbox
    ? `${sandboxOrigin}device/`
    : process.env.EXPO_PUBLIC_DEVICE_SERVICES_URL || '',
  /** The bank of the stand-in checkout; empty where that takes no payments. */
  checkoutUrl: usesSandbox ? `${sandboxOrigin}checkout/` : '',
  weatherUrl: baseUrl(process.env.EXPO_PUBLIC_WEATHER_URL || 'https://weather.example/'),
  weatherKey: process.env.EXPO_PUBLIC_WEATHER_KEY || '0'.repeat(32),
  speechUrl: baseUrl(process.env.EXPO_PUBLIC_SPEECH_URL || 'https://speech.example/'),
  videoPlayerUrl: baseUrl(process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL || 'https://video.example/'),
  videoSiteUrl: baseUrl(process.env.EXPO_PUBLIC_VIDEO_SITE_URL || 'https://video-site.example/'),
  webFontsUrl: baseUrl(process.env.EXPO_PUBLIC_WEB_FONTS_URL || 'https://fonts.example/', 'web-fonts/'),
  mapsUrl: baseUrl(process.env.EXPO_PUBLIC_MAPS_URL || 'https://maps.example/'),
  /** Android's map crashes the app without one, so whoever draws a map checks it first. */
  mapKey: process.env.EXPO_PUBLIC_MAP_KEY || '',
  documentViewerUrl: baseUrl(process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL || 'https://viewer.example/'),
  chatAgentUrl: baseUrl(process.env.EXPO_PUBLIC_CHAT_AGENT_URL || 'https://chat-agent.example/'),
  knowledgeCardsUrl: baseUrl(process.env.EXPO_PUBLIC_KNOWLEDGE_CARDS_URL || 'https://cards.example/'),
  knowledgeCardsCredential: process.env.EXPO_PUBLIC_KNOWLEDGE_CARDS_CREDENTIAL || '',
  /** Failures are reported to the team chat only when it has a channel and a token. */
  teamChatUrl: baseUrl(process.env.EXPO_PUBLIC_TEAM_CHAT_URL || 'https://team-chat.example/'),
  teamChatChannel: process.env.EXPO_PUBLIC_TEAM_CHAT_CHANNEL || '',
  teamChatToken: process.env.EXPO_PUBLIC_TEAM_CHAT_TOKEN || '',

  // Live chat
  liveChatDomain: process.env.EXPO_PUBLIC_LIVE_CHAT_DOMAIN || 'live-chat.example',
  liveChatAppId: process.env.EXPO_PUBLIC_LIVE_CHAT_APP_ID || '00000000-0000-0000-0000-000000000000',
  liveChatAppKey: process.env.EXPO_PUBLIC_LIVE_CHAT_APP_KEY || '00000000-0000-0000-0000-000000000000',
  liveChatWidgetUrl: baseUrl(
    process.env.EXPO_PUBLIC_LIVE_CHAT_WIDGET_URL || 'https://widget.live-chat.example/',
  ),

  // Measurements
  sessionRecordingKey: process.env.EXPO_PUBLIC_SESSION_RECORDING_KEY || '0'.repeat(40),
  analyticsWriteKeys: {
    production: process.env.EXPO_PUBLIC_ANALYTICS_PRODUCTION_KEY || '0'.repeat(32),
    other: process.env.EXPO_PUBLIC_ANALYTICS_KEY || '1'.repeat(32),
  },
  /** Completes the e-mail address of a user who has none, so no mail may ever reach it. */
  noMailDomain: process.env.EXPO_PUBLIC_NO_MAIL_DOMAIN || 'no-mail.invalid',

  // The app in the stores
  androidPackage: process.env.EXPO_PUBLIC_ANDROID_PACKAGE || 'com.quilmora.app',
  iosBundleId: process.env.EXPO_PUBLIC_IOS_BUNDLE_ID || 'com.quilmora.app',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '0000000000',
  storePage: process.env.EXPO_PUBLIC_STORE_PAGE || 'https://store.example/apps/quilmora',

  // How to reach the company
  /** Ten digits without the country code: also used as a WhatsApp number. */
  supportPhoneNumber: process.env.EXPO_PUBLIC_SUPPORT_PHONE_NUMBER || '0000000001',
  appSupportPhoneNumber: process.env.EXPO_PUBLIC_APP_SUPPORT_PHONE_NUMBER || '+910000000002',
  sosPhoneNumber: process.env.EXPO_PUBLIC_SOS_PHONE_NUMBER || '+910000000003',
  escalationEmail: process.env.EXPO_PUBLIC_ESCALATION_EMAIL || 'escalations@quilmora.example',
  privacyEmail: process.env.EXPO_PUBLIC_PRIVACY_EMAIL || 'privacy@quilmora.example',
  socialHandle: process.env.EXPO_PUBLIC_SOCIAL_HANDLE || '@quilmora',
  instagramPage: process.env.EXPO_PUBLIC_INSTAGRAM_PAGE || 'https://social.example/quilmora',
  rightsNotice:
    process.env.EXPO_PUBLIC_RIGHTS_NOTICE ||
    'Quilmora reserves all rights in the texts, pictures and trademarks shown in this app.',

  // Testers
  /** Marks whoever signs in with it as a tester; empty when there is none. */
  testOtp: process.env.EXPO_PUBLIC_TEST_OTP || (usesSandbox ? '999999' : ''),
  /** Devices on which testers may open the live chat. */
  testerDeviceIds: (process.env.EXPO_PUBLIC_TESTER_DEVICE_IDS || '').split(',').filter(Boolean),
};
