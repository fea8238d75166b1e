export type {
  ActionRecord,
  CollectionNode,
  ComponentNode,
  ConditionNode,
  Expression,
  HookRecord,
  LayoutData,
  LayoutNode,
  ServerDrivenCard,
  SideEffectRecord,
  StoreSelector,
} from "./layoutTypes";
export { type LayoutHook, type LayoutTag, SERVER_DRIVEN_UI } from "./names";
export { layoutWithHooks, layoutWithSideEffects, numberPortInLayout } from "./referenceLayouts";
