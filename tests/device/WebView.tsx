import { useImperativeHandle } from 'react';
import { View } from 'react-native';

import type { WebViewProps } from '#/platform/webView/WebViewProps';

/** What this test file's app has sent to its pages, the newest last. */
export const sentToPages: ({ script: string } | { message: string })[] = [];

/** Runs no page. A test plays its part: `fireEvent(screen.getByLabelText(title), 'urlChange', url)`. */
export function WebView({ ref, title, ...props }: WebViewProps) {
  useImperativeHandle(ref, () => ({
    injectScript: (script) => void sentToPages.push({ script }),
    postMessage: (message) => void sentToPages.push({ message }),
  }));
  return <View accessibilityLabel={title} {...props} />;
}
