/*
 * Turns the build's settings into the addresses, keys and numbers that the app uses, mostly by
 * joining a path to a base address. Plain values are fixed when the module loads; the two address
 * functions do their work at each call. Most values can be had both as a single export and through
 * `envConfig`.
 */
import { isProduction } from '#/foundation/config/environment';
import { buildSettings } from '#/platform/buildSettings';

const { productUrl, mediaUrl, analyticsWriteKeys } = buildSettings;

/**
 * Removes one slash at the end: 'a/' gives 'a', 'a//' gives 'a/', and 'a' stays as it is.
 */
const withoutFinalSlash = (url: string) => url.replace(/\/$/, '');

// The product and its API
export const CONSTANT_productUrl = productUrl;
/**
 * The path brings no slash of its own, so productUrl must end in one: 'x/' gives 'x/api/', but 'x'
 * would give 'xapi/'.
 */
export const CONSTANT_apiServerUrl = `${productUrl}api/`;

// Payment pages. The last three are parts of an address.
export const CONSTANT_startPayment = `${productUrl}ostrel/initiate-payment`;
/**
 * Success, failure and cancellation share one address, so the address alone doesn't tell how the
 * payment ended.
 */
export const CONSTANT_paymentSuccess = `${productUrl}payment/processing`;
export const CONSTANT_paymentFailure = `${productUrl}payment/processing`;
export const CONSTANT_paymentCancelled = `${productUrl}payment/processing`;
export const CONSTANT_paymentComplete = 'payment/success';
export const CONSTANT_paymentInComplete = 'payment/failure';
export const CONSTANT_paymentCancel = 'inclusions';

// Pictures and files
export const CONSTANT_cityImageBaseUrl = `${mediaUrl}city/1820xh/`;
export const CONSTANT_miscImageBaseUrl = `${mediaUrl}misc/`;
export const CONSTANT_airlineCdn = `${mediaUrl}airline_logos/`;
/**
 * Has no final slash, unlike mediaUrl's addresses: a path added to it must begin with one.
 */
export const CONSTANT_imgixBaseUrl = withoutFinalSlash(buildSettings.imageCdnUrl);
export const CONSTANT_imgixTestimonialBaseUrl = withoutFinalSlash(buildSettings.testimonialCdnUrl);
export const CONSTANT_awsJsonServer = buildSettings.staticFilesUrl;

// Chat
export const CONSTANT_chatCustomUrl = `${productUrl}app-chat/`;
export const CONSTANT_freshChatIframe = withoutFinalSlash(buildSettings.liveChatWidgetUrl);
export const CONSTANT_freshChatIframeBlankPage = 'about:blank';
/**
 * An empty path gives '' and no address. Outside production the staging page goes before the path:
 * '?name=Meera K' ends as 'index-staging.html?name=Meera%20K'. encodeURI leaves ?, = and & alone,
 * so a query keeps its form, but a text that is already encoded gets encoded again.
 */
export const CONSTANT_chatServerUrl = (path: string) =>
  path && encodeURI(`${buildSettings.chatServerUrl}${isProduction() ? '' : 'index-staging.html'}${path}`);

// Outside services
export const CONSTANT_darkSkyDomain = buildSettings.weatherUrl;
export const CONSTANT_darkSkyKey = buildSettings.weatherKey;
/**
 * Chosen once, at load, so events of other builds go under a key of their own.
 */
export const CONSTANT_segmentWriteKey = isProduction()
  ? analyticsWriteKeys.production
  : analyticsWriteKeys.other;
/**
 * encodeURIComponent keeps a text within its parameter: 'salt & pepper' becomes
 * 'salt%20%26%20pepper', where a bare & would start a new parameter.
 */
export const CONSTANT_googleTranslateTts = (text: string, language: string) =>
  `${buildSettings.speechUrl}translate_tts?ie=UTF-8&q=${encodeURIComponent(text)}` +
  `&tl=${encodeURIComponent(language)}&client=tw-ob`;

export const CONSTANT_emergencyAppSupportNumber = buildSettings.appSupportPhoneNumber;
export const CONSTANT_APPLEID = buildSettings.appStoreId;

/**
 * The sandbox test walks through these values, so each must be a string or a function of texts
 * that gives one. The image and static file servers are not among them; a test has to name those
 * exports itself.
 */
export const envConfig = {
  productUrl: CONSTANT_productUrl,
  apiServerUrl: CONSTANT_apiServerUrl,
  campaignApiDomain: buildSettings.campaignApiUrl,
  appHost: withoutFinalSlash(buildSettings.sharedLinksUrl),

  startPayment: CONSTANT_startPayment,
  paymentSuccess: CONSTANT_paymentSuccess,
  paymentFailure: CONSTANT_paymentFailure,
  paymentCancelled: CONSTANT_paymentCancelled,
  paymentComplete: CONSTANT_paymentComplete,
  paymentInComplete: CONSTANT_paymentInComplete,
  paymentCancel: CONSTANT_paymentCancel,

  cityImageBaseUrl: CONSTANT_cityImageBaseUrl,
  miscImageBaseUrl: CONSTANT_miscImageBaseUrl,
  airlineCdn: CONSTANT_airlineCdn,

  chatCustomUrl: CONSTANT_chatCustomUrl,
  chatServerUrl: CONSTANT_chatServerUrl,
  freshChatIframe: CONSTANT_freshChatIframe,
  freshChatIframeBlankPage: CONSTANT_freshChatIframeBlankPage,
  freshChatAppId: buildSettings.liveChatAppId,
  freshChatAppKey: buildSettings.liveChatAppKey,

  darkSkyDomain: CONSTANT_darkSkyDomain,
  darkSkyKey: CONSTANT_darkSkyKey,
  segmentWriteKey: CONSTANT_segmentWriteKey,
  smartlookKey: buildSettings.sessionRecordingKey,
  googleTranslateTts: CONSTANT_googleTranslateTts,
} as const;
