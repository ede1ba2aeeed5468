import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

import type { WebViewProps } from './WebViewProps';

/** Without "allow-same-origin": the page can reach neither the app's storage nor its document. */
const PERMISSIONS = 'allow-scripts allow-forms allow-modals allow-popups';

/**
 * Gives a page what it finds on a phone, and runs the scripts that the app sends. What a script posts a form to opens in
 * a frame of its own: the browser's back button would otherwise go back to the form, which would be posted again.
 */
const BRIDGE = `<script>
  window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(String(message), '*') };
  addEventListener('message', (event) => {
    if (event.source !== parent || typeof event.data?.script !== 'string') return;
    event.stopImmediatePropagation();
    (0, eval)(event.data.script);
  });
  const { submit } = HTMLFormElement.prototype;
  HTMLFormElement.prototype.submit = function () {
    const frame = document.createElement('iframe');
    frame.title = frame.name = this.target = 'answer';
    frame.style = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0';
    document.body.append(frame);
    submit.call(this);
  };
</script>`;

export function WebView({
  ref,
  source,
  title,
  scriptOnLoad,
  showsLoadingIndicator = false,
  playsVideo = false,
  onMessage,
  onLoad,
  style,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [hasLoaded, setHasLoaded] = useState(false);

  // A frame without an origin can't be addressed by one.
  const send = (message: unknown) => frame.current?.contentWindow?.postMessage(message, '*');
  const injectScript = (script: string) => {
    if ('html' in source) send({ script });
  };
  useImperativeHandle(ref, () => ({ injectScript, postMessage: send }));

  const receive = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  function finishLoading() {
    setHasLoaded(true);
    if (scriptOnLoad) injectScript(scriptOnLoad);
    onLoad?.();
  }

  return (
    <View style={[styles.container, style]}>
      <iframe
        ref={frame}
        title={title}
        sandbox={PERMISSIONS}
        allow={playsVideo ? 'autoplay *; fullscreen *' : undefined}
        {...('html' in source ? { srcDoc: BRIDGE + source.html } : { src: source.uri })}
        onLoad={finishLoading}
        style={frameStyle}
      />
      {showsLoadingIndicator && !hasLoaded && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const frameStyle = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const;

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
});
