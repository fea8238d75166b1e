import { logger } from "@quarvel/core/logger";
import type { ComponentType } from "react";

// biome-ignore lint/suspicious/noExplicitAny: what a component takes is between the server and its feature
export type AnyComponent = ComponentType<any>;

export interface RegistryEntry {
  component: AnyComponent;
  /** Given to the component wherever it stands. */
  props?: object;
  /** Stands in the component's place while it loads. */
  loader?: AnyComponent;
}

/** Components by the names that the server calls them. The first of a name stays. */
export class GenericRegistry {
  private readonly entries = new Map<string, RegistryEntry>();
  private readonly bound = new Map<string, ComponentType>();

  register(name: string, component: AnyComponent, props?: object, loader?: AnyComponent): void {
    if (this.entries.has(name)) {
      logger.error(`[Registry] Duplicate registration attempt: '${name}' is already registered.`);
      return;
    }
    this.entries.set(name, { component, props, loader });
  }

  get(name: string): RegistryEntry | undefined {
    return this.entries.get(name);
  }

  /** The component with its registered properties; always the same one, so that it keeps its state. */
  getComponent(name: string): ComponentType | undefined {
    const entry = this.entries.get(name);
    if (!entry || this.bound.has(name)) return this.bound.get(name);
    const { component: Component, props } = entry;
    const BoundComponent = () => <Component {...props} />;
    this.bound.set(name, BoundComponent);
    return BoundComponent;
  }

  getAll(): Record<string, RegistryEntry> {
    return Object.fromEntries(this.entries);
  }
}
