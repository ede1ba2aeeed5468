import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import { openFromPage } from './openFromPage';
import type { WebViewProps } from './WebViewProps';

/** The library would hand other addresses to the system, which can't read them all and opens this app's own links. */
const EVERY_ADDRESS = ['*'];

function shouldLoad({ url }: { url: string }) {
  const isPage = /^(https?|about):/i.test(url);
  if (!isPage) openFromPage(url);
  return isPage;
}

/** Shows a web page that fills its parent. */
export function WebView({
  ref,
  source,
  title,
  scriptOnLoad,
  showsLoadingIndicator = false,
  playsVideo = false,
  onMessage,
  onUrlChange,
  onLoad,
  onError,
  style,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const refusedUrl = useRef<string>(undefined);

  useImperativeHandle(ref, () => {
    const injectScript = (script: string) => view.current?.injectJavaScript(script);
    return {
      injectScript,
      // The library's own postMessage sends the event to `document` on Android and to `window` on iOS.
      postMessage: (message) =>
        injectScript(
          `window.dispatchEvent(new MessageEvent('message', ${JSON.stringify({ data: message })}));`,
        ),
    };
  }, []);

  return (
    <NativeWebView
      ref={view}
      source={source}
      accessibilityLabel={title}
      injectedJavaScript={scriptOnLoad}
      startInLoadingState={showsLoadingIndicator}
      allowsFullscreenVideo={playsVideo}
      mediaPlaybackRequiresUserAction={!playsVideo}
      originWhitelist={EVERY_ADDRESS}
      onShouldStartLoadWithRequest={shouldLoad}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={({ url }) => onUrlChange?.(url)}
      onLoad={({ nativeEvent: { url } }) => {
        // The page that a server sends with an error loads like any other.
        if (url !== refusedUrl.current) onLoad?.();
        refusedUrl.current = undefined;
      }}
      onError={() => onError?.()}
      onHttpError={({ nativeEvent: { url } }) => {
        refusedUrl.current = url;
        onError?.();
      }}
      containerStyle={style}
    />
  );
}
