import { useMemo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { ErrorBoundary } from '#/ui/common/errors/ErrorBoundary';
import { CONSTANT_htmlStyleSheet } from '#/ui/tokens/layout';

import { HtmlBlocks, splitStyle, type HtmlStyleSheet } from './HtmlBlocks';
import { parseHtml } from './parseHtml';

export interface HtmlViewProps {
  html?: string | null;
  /** Styles by tag. What stands in no tag looks like a `div`. */
  styleSheet?: HtmlStyleSheet;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Draws a text that the back end has written in HTML. One that can't be drawn is left out. */
export function HtmlView({ html, styleSheet = CONSTANT_htmlStyleSheet, containerStyle }: HtmlViewProps) {
  return (
    <ErrorBoundary
      data={html}
      onError={(error, errorInfo) => logError('Invalid HTML data found', { error, errorInfo, html })}
    >
      <View style={containerStyle}>
        <Content html={html ?? ''} styleSheet={styleSheet} />
      </View>
    </ErrorBoundary>
  );
}

function Content({ html, styleSheet }: { html: string; styleSheet: HtmlStyleSheet }) {
  const nodes = useMemo(() => parseHtml(html), [html]);
  return (
    <HtmlBlocks nodes={nodes} styleSheet={styleSheet} textStyle={splitStyle(styleSheet.div).textStyle} />
  );
}
