// A traveller's eyes and fingers. They need the clock of a trial.
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { ReactTestRendererJSON as Drawn } from 'react-test-renderer';

export interface Control {
  /** Its label, or else its texts. */
  words: string;
  props: Drawn['props'];
}

/** Reading the screen is slow, so it is read once after each change. */
let view: ReturnType<typeof readScreen> | undefined;

/** In slices, since the screens are drawn only when an `act` ends. */
export async function pass(ms: number): Promise<void> {
  let left = ms;
  do {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 1000)));
    left -= 1000;
  } while (left > 0);
  view = undefined;
}

const childrenOf = (node: Drawn) => node.children ?? [];
const stylesOf = ({ props }: Drawn) => [props.style].flat(9);
const isHidden = (node: Drawn) =>
  node.props['aria-hidden'] || stylesOf(node).some((style) => style?.display === 'none');

function shownNodes(nodes: readonly (Drawn | string)[], found: Drawn[] = []): Drawn[] {
  for (const node of nodes) {
    if (typeof node === 'string' || isHidden(node)) continue;
    found.push(node);
    shownNodes(childrenOf(node), found);
  }
  return found;
}

/** What a finger doesn't reach. */
function findCovered(nodes: readonly Drawn[]): Set<Drawn> {
  const isCovered = (node: Drawn) =>
    [node.props, ...stylesOf(node)].some((looks) => looks?.pointerEvents === 'none');
  return new Set(nodes.filter(isCovered).flatMap((node) => shownNodes([node])));
}

function textOf(node: Drawn | string): string {
  if (typeof node === 'string') return node;
  if (isHidden(node)) return '';
  if (node.type === 'TextInput') return node.props.value ?? '';
  const parts = childrenOf(node).map(textOf).filter(Boolean);
  return parts.join(node.type === 'Text' ? '' : ' | ');
}

function readScreen() {
  const roots = [screen.toJSON() ?? []].flat();
  const modal = shownNodes(roots).findLast(({ type, props }) => type === 'Modal' && props.visible !== false);
  const front = modal ? [modal] : roots;
  const nodes = shownNodes(front);
  const covered = findCovered(nodes);
  const controls = nodes
    .filter((node) => !covered.has(node))
    .filter(({ props }) => props.onClick ?? props.onPress ?? props.onChangeText)
    .filter(({ props }) => !props.disabled && !props.accessibilityState?.disabled && props.editable !== false)
    .map((node): Control => {
      const { props } = node;
      const label = props['aria-label'] ?? props.accessibilityLabel ?? props.placeholder;
      return { words: label ?? textOf(node), props };
    });
  return { modal, controls, text: front.map(textOf).join(' | ') };
}

/** The topmost modal, or else the screen in front: its texts, and those of its controls that are enabled. */
export const look = () => (view ??= readScreen());

export const has = (words: RegExp) => look().controls.some((control) => words.test(control.words));
export const shows = (text: string) => look().text.includes(text);

interface TapOptions {
  typed?: string;
  /** Which of several, from the end if negative. */
  index?: number;
}

/** Presses a control or types into it. False if it isn't there within a moment, or isn't enabled. */
export async function tap(words: RegExp, { typed, index = 0 }: TapOptions = {}): Promise<boolean> {
  const find = () =>
    look()
      .controls.filter((control) => words.test(control.words))
      .at(index);
  const control = find() ?? (await pass(500).then(find));
  if (!control) return false;
  const { onChangeText, onClick, onPress } = control.props;
  act(() => void (typed === undefined ? (onClick ?? onPress)({ nativeEvent: {} }) : onChangeText(typed)));
  await pass(0);
  return true;
}

/** Gives up at the first control that isn't there. */
export async function taps(...controls: (RegExp | [RegExp, index: number])[]): Promise<boolean> {
  for (const control of controls) {
    const [words, index] = Array.isArray(control) ? control : [control];
    if (!(await tap(words, { index }))) return false;
    await pass(600);
  }
  return true;
}

export async function pressBack(): Promise<void> {
  const { modal } = look();
  act(() => void (modal ? modal.props.onRequestClose?.() : DeviceEventEmitter.emit('hardwareBackPress')));
  await pass(0);
}
