import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import type { DataStorageLocation } from "@quarvel/frame/pages/page-builder/registry";

/** What layouts and their functions work with: records from the server and from the app. */
export type LayoutData = Record<string, unknown>;

/**
 * Texts may hold expressions over the node's data: "Hello ${customer.name}$". Where the type says so a bare expression
 * stands: "!customer.isNew".
 */
export type Expression = string;

/** A piece of a card that the server describes: a component, a repetition or a choice. */
export type LayoutNode = ComponentNode | CollectionNode | ConditionNode;

interface AnyNode {
  /** Of a card's outermost node only: stands in for the card's data. */
  data?: LayoutData;
  /** The nodes inside see this node's data. */
  passDataToChildren?: boolean;
  /** Values of the store that the node's layout data begins with. */
  selectors?: StoreSelector[];
  initialStateData?: LayoutData;
  hooks?: HookRecord[];
  sideEffects?: SideEffectRecord[];
}

export interface ComponentNode extends AnyNode {
  /** The component's name; an unknown one draws a plain container. */
  tag: string;
  /** An action list as a value makes the property an event. */
  props?: LayoutData;
  children?: LayoutNode[];
  /** Data of this node that the nodes inside see in any case, under another name if one is given. */
  childrenData?: { key: string; childKey?: string }[];
}

export interface CollectionNode extends AnyNode {
  /** Names a list in the node's data. */
  forEachItemIn: Expression;
  layout: LayoutNode;
  /** "item" when absent. */
  itemKeyName?: string;
  /** "i" when absent; counted from 0. */
  indexKeyName?: string;
}

export interface ConditionNode extends AnyNode {
  condition: Expression;
  ifTrue?: LayoutNode;
  ifFalse?: LayoutNode;
}

/** Both are dotted paths. */
export interface StoreSelector {
  path: string;
  keyName: string;
}

export interface ActionRecord {
  /** The name of a function that the card or the app gives. */
  action: string;
  args?: LayoutData;
  condition?: Expression;
  /** The later actions of the list find the result under this name. */
  keyName?: string;
}

export interface HookRecord {
  hook: string;
  args?: LayoutData;
  keyName?: string;
}

export interface SideEffectRecord {
  /** Dotted paths into the node's data; without them the actions run once. */
  dependencies?: string[];
  actions?: ActionRecord[];
}

/** A card of a page whose look and behaviour come from the server. */
export interface ServerDrivenCard extends CmsCard<LayoutData> {
  layout?: LayoutNode;
  dataStorageLocation?: DataStorageLocation;
}
