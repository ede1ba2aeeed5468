import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** In the browser only a page given as `html` runs it. */
  injectScript: (script: string) => void;
  /** Reaches the page as a "message" event on its `window`. */
  postMessage: (message: string) => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** On a phone `baseUrl` is the origin of the `html`. */
  source: { uri: string } | { html: string; baseUrl?: string };
  /** What a screen reader calls the page. */
  title: string;
  /** Runs when the page has loaded. In the browser only a page given as `html` runs it. */
  scriptOnLoad?: string;
  showsLoadingIndicator?: boolean;
  /** Lets the page play video without a tap, also in full screen. */
  playsVideo?: boolean;
  /** A text that the page sent with `window.ReactNativeWebView.postMessage`, or to its parent frame. */
  onMessage?: (message: string) => void;
  /** Never called in the browser, which hides the URL of a foreign frame. */
  onUrlChange?: (url: string) => void;
  onLoad?: () => void;
  /** The page could not be reached, or came with an HTTP error. Never called in the browser. */
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}
