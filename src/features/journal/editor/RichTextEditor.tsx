/*
 * Shows the editor page and keeps the app in step with it. Calls go to the page as injected
 * scripts, and receive handles what comes back: the formats at the cursor, the content and the
 * focus. The page's functions exist once it has sent isMounted, so the stored text, placeholder
 * and styles wait for that message.
 */
import { useImperativeHandle, useRef, useState } from 'react';

import { WebView } from '#/platform/webView/WebView';
import type { WebViewHandle } from '#/platform/webView/WebViewProps';

import { BODY_PLACEHOLDER, type BodyEditorProps } from './BodyEditor';
import { createEditorPage, editorStyleSheet, EMPTY_CONTENT } from './editorPage';
import { readPageMessage, toPageCall, type CallPage } from './editorProtocol';
import { hasMarkup, readPlainText, toHtml } from './formattedText';
import { TextEditorToolbar } from './TextEditorToolbar';

/** The editor page in a web view, with the toolbar that formats its text. */
export function RichTextEditor({ ref, storedText, isEditing, onChange, onEditingChange }: BodyEditorProps) {
  const page = useRef<WebViewHandle>(null);
  // Built once, since each call of createEditorPage gives a different page.
  const [source] = useState(() => ({ html: createEditorPage() }));
  const [blockType, setBlockType] = useState('');
  const [styles, setStyles] = useState('');
  /**
   * The content that the page reports first: the stored text in the page's own markup. It counts as
   * unchanged.
   */
  const untouchedState = useRef(storedText ? undefined : EMPTY_CONTENT);
  const editorState = useRef<string>(undefined);

  const call: CallPage = (name, argument) => page.current?.injectScript(toPageCall(name, argument));

  // The page doesn't report that it lost the focus, so the end of editing is announced here.
  function blur() {
    call('blurTextEditor');
    onEditingChange(false);
  }

  function retrieveRichText() {
    const { current } = editorState;
    if (current === undefined || current === untouchedState.current) return storedText;
    return current === EMPTY_CONTENT ? '' : current;
  }

  useImperativeHandle(ref, () => ({ focus: () => call('focusTextEditor'), blur }));

  function receive(text: string) {
    const message = readPageMessage(text);
    if (!message) return;
    // A message without styles means that none is active, while one without a block type leaves
    // the last one standing.
    setStyles(message.styles ?? '');
    if (message.blockType) setBlockType(message.blockType);
    if (message.editorState) {
      // Must be set before the next two steps, which read it. Without the line breaks,
      // "<p>new</p>" and the same text with a trailing break compare as equal.
      editorState.current = message.editorState.replace(/[\r\n]/g, '');
      untouchedState.current ??= editorState.current;
      onChange(retrieveRichText());
    }
    if (message.isFocused) onEditingChange(true);
    if (message.isMounted) {
      // If the page mounts again after an edit, it gets the content last reported, not the stored
      // text.
      const body = retrieveRichText();
      if (body) call('setDefaultValue', hasMarkup(body) ? body : toHtml(readPlainText(body)));
      call('setEditorPlaceholder', BODY_PLACEHOLDER);
      call('setEditorStyleSheet', editorStyleSheet);
    }
  }

  return (
    <>
      <WebView ref={page} title="Story" source={source} onMessage={receive} />
      {isEditing && (
        <TextEditorToolbar active={[blockType, ...styles.split(',')]} call={call} onHide={blur} />
      )}
    </>
  );
}
