type PageFunction =
  | 'toggleBlockType'
  | 'toggleInlineStyle'
  | 'setDefaultValue'
  | 'setEditorPlaceholder'
  | 'setEditorStyleSheet'
  | 'focusTextEditor'
  | 'blurTextEditor';

export type CallPage = (name: PageFunction, argument?: string) => void;

export interface PageMessage {
  /** The type of the block that the cursor is in. */
  blockType?: string;
  /** The inline styles at the cursor, separated by commas. */
  styles?: string;
  /** The whole content as HTML. */
  editorState?: string;
  isMounted?: boolean;
  /** The traveller has begun to write. A browser doesn't tell of its keyboard, so this stands for it. */
  isFocused?: boolean;
}

/** The script that calls a function of the page. */
export function toPageCall(name: PageFunction, argument?: string): string {
  // JSON leaves these two line breaks as they are, and older engines end a string literal at them.
  const literal =
    argument === undefined
      ? ''
      : JSON.stringify(argument).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');
  return `window.${name}(${literal}); true;`;
}

export function readPageMessage(text: string): PageMessage | undefined {
  try {
    return (JSON.parse(text) as PageMessage | null) ?? undefined;
  } catch {
    return undefined;
  }
}
