// The native side of the renderer: React Native creates, clones and appends nodes here and hands over a finished tree.

import { CLOSING_IN_MS } from '../modules/device.ts';
import { systemBars } from '../modules/keyboard.ts';

export interface HostNode {
  tag: number;
  viewName: string;
  props: Record<string, unknown>;
  children: HostNode[];
  /** React's own handle: events are sent to it. */
  instance: unknown;
}

type EventHandler = (instance: unknown, eventType: string, payload: unknown) => void;

export const screenBox = { x: 0, y: 0, width: 390, height: 844 };
const { width, height } = screenBox;
const textHeight = 14;

/** How many views of a kind a node holds, itself among them. */
function counterOf(viewName: string) {
  const counts = new WeakMap<HostNode, number>();
  return function countIn(node: HostNode): number {
    const known = counts.get(node);
    if (known !== undefined) return known;
    const own = node.viewName === viewName ? 1 : 0;
    const count = node.children.reduce((sum, child) => sum + countIn(child), own);
    counts.set(node, count);
    return count;
  };
}
const countTexts = counterOf('RCTRawText');
const countScreens = counterOf('RNSScreen');

/** Nothing is laid out. A view is as high as its texts need, so that lists draw several rows and not all of them. */
function boxOf(node: HostNode) {
  if (typeof node.props?.height === 'number') return { ...screenBox, height: node.props.height };
  if (!node.props || /ScrollView|SafeArea|Screen/.test(node.viewName)) return screenBox;
  return { ...screenBox, height: Math.min(height, Math.max(20, countTexts(node) * textHeight)) };
}
const sidesOf = (node: HostNode) => [0, 0, width, boxOf(node).height] as const;

const measurements = {
  measure: (node: HostNode, callback: (...box: number[]) => void) => callback(...sidesOf(node), 0, 0),
  measureInWindow: (node: HostNode, callback: (...box: number[]) => void) => callback(...sidesOf(node)),
  measureLayout: (node: HostNode, _relative: HostNode, _onFail: () => void, onSuccess: (...box: number[]) => void) =>
    onSuccess(...sidesOf(node)),
  getBoundingClientRect: sidesOf,
  getRelativeLayoutMetrics: sidesOf,
};

/** The platform's side of the element references that components hold. */
export const elementModule = {
  ...measurements,
  compareDocumentPosition: () => 0,
  getChildNodes: () => [],
  getParentNode: () => null,
  isConnected: () => true,
  getBorderWidth: () => [0, 0, 0, 0],
  getInnerSize: () => [width, height],
  getScrollPosition: () => [0, 0],
  getScrollSize: () => [width, height],
  getOffset: () => [null, 0, 0],
  getTagName: (node: HostNode) => node.viewName,
  getTextContent: (node: HostNode) => textOf(node),
  hasPointerCapture: () => false,
  setPointerCapture: () => undefined,
  releasePointerCapture: () => undefined,
  setNativeProps: () => undefined,
  linkRootNode: () => null,
};

export class FabricHost {
  /** By the tag of their root: each window has its own. */
  private readonly trees = new Map<number, HostNode[]>();
  private handleEvent: EventHandler | undefined;
  private listeners = new Set<() => void>();
  private seenNodes = new WeakSet<HostNode>();
  private measuredTags = new Set<number>();
  private screenCount = 0;
  private closedAt = -Infinity;

  get tree(): HostNode[] {
    return [...this.trees.values()].flat();
  }

  /** Nobody sees or presses what stood there, however long the script takes to end it. */
  removeWindow(rootTag: number) {
    this.trees.delete(rootTag);
  }

  onCommit(listener: () => void) {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** Lists, sheets and the safe area draw nothing until they have heard how large they are. */
  private reportSizes(nodes = this.tree) {
    for (const node of nodes) {
      // What a commit leaves alone stays the same object, with all that it holds.
      if (this.seenNodes.has(node)) continue;
      this.seenNodes.add(node);
      this.reportSize(node);
      this.reportSizes(node.children);
    }
  }

  /** A screen that the app has closed stays drawn for a moment, and takes the presses. */
  async waitForClosing() {
    const timeLeft = this.closedAt + CLOSING_IN_MS - performance.now();
    if (timeLeft > 0) await new Promise((resolve) => setTimeout(resolve, timeLeft));
  }

  private reportSize(node: HostNode) {
    const isProvider = node.viewName === 'RNCSafeAreaProvider';
    if (this.measuredTags.has(node.tag) || !(isProvider || node.props.onLayout)) return;
    this.measuredTags.add(node.tag);
    const insets = { ...systemBars, left: 0, right: 0 };
    if (isProvider) this.send(node, 'topInsetsChange', { insets, frame: screenBox });
    else this.send(node, 'topLayout', { layout: boxOf(node) });
  }

  send(node: HostNode, eventType: string, payload: Record<string, unknown> = {}) {
    this.handleEvent?.(node.instance, eventType, { target: node.tag, ...payload });
  }

  readonly nativeFabricUIManager = {
    createNode: (
      tag: number,
      viewName: string,
      _rootTag: number,
      props: Record<string, unknown> | null,
      instance: unknown,
    ): HostNode => ({ tag, viewName, props: props ?? {}, instance, children: [] }),
    cloneNode: (node: HostNode): HostNode => ({ ...node, children: [...node.children] }),
    cloneNodeWithNewChildren: (node: HostNode, children: HostNode[] = []): HostNode => ({
      ...node,
      children: [...children],
    }),
    cloneNodeWithNewProps: (node: HostNode, props: object): HostNode => ({
      ...node,
      props: { ...node.props, ...props },
      children: [...node.children],
    }),
    // The third argument is new; older renderers give the properties in its place.
    cloneNodeWithNewChildrenAndProps: (node: HostNode, first: object, second?: object): HostNode => ({
      ...node,
      props: { ...node.props, ...(second ?? first) },
      children: Array.isArray(first) ? [...(first as HostNode[])] : [],
    }),
    createChildSet: (): HostNode[] => [],
    appendChild: (parent: HostNode, child: HostNode) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: HostNode[], child: HostNode) => void set.push(child),
    completeRoot: (rootTag: number, set: HostNode[]) => {
      this.trees.set(rootTag, set);
      const screenCount = set.reduce((sum, node) => sum + countScreens(node), 0);
      if (screenCount < this.screenCount) this.closedAt = performance.now();
      this.screenCount = screenCount;
      // React Native is still inside its commit here; the platform reports sizes afterwards, too.
      queueMicrotask(() => this.reportSizes());
      for (const listener of this.listeners) listener();
    },
    registerEventHandler: (handler: EventHandler) => void (this.handleEvent = handler),
    ...measurements,
    compareDocumentPosition: () => 0,
    findShadowNodeByTag_DEPRECATED: () => null,
    findNodeAtPoint: () => undefined,
    configureNextLayoutAnimation: () => undefined,
    sendAccessibilityEvent: () => undefined,
    setNativeProps: () => undefined,
    dispatchCommand: () => undefined,
    setIsJSResponder: () => undefined,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
}

export function* walkTree(nodes: HostNode[]): Generator<HostNode> {
  for (const node of nodes) {
    yield node;
    yield* walkTree(node.children);
  }
}

/** The text of a node and of all that it holds, as a reader sees it. */
export function textOf(node: HostNode): string {
  if (node.viewName === 'RCTRawText') return String(node.props.text ?? '');
  return node.children.map(textOf).join('');
}
