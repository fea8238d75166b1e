import type { ComponentType } from "react";
import type { CardNode } from "./document";

export interface ElementProps {
  data: CardNode;
  /** Its place in the list that holds it. */
  index?: number;
}

type ElementTable = Record<string, ComponentType<ElementProps>>;

/** A component that draws an element by its type's entry in the table, and every other type by the fallback. */
export function createDispatcher(table: ElementTable, Fallback: ComponentType<ElementProps>) {
  // The server names the type: "constructor" must find nothing.
  const components = new Map(Object.entries(table));
  return function Element(props: ElementProps) {
    const Component = components.get(props.data.type) ?? Fallback;
    return <Component {...props} />;
  };
}
