import { SubSectionLayoutType } from "@quarvel/core/types";
import { type AnyComponent, GenericRegistry } from "./GenericRegistry";
import { SectionLayoutType } from "./names";

export const sectionRegistry = new GenericRegistry();
export const subSectionRegistry = new GenericRegistry();
export const cardRegistry = new GenericRegistry();

/** By page name: placeholders of pages whose screen brings none. */
export const firstPageLoaderRegistry = new GenericRegistry();
export const nextPageLoaderRegistry = new GenericRegistry();

/** Where features register what draws the pieces of a page. */
export const templateRegistry = {
  section: sectionRegistry,
  subSection: subSectionRegistry,
  card: cardRegistry,

  registerSection: (name: string, component: AnyComponent, props?: object) =>
    sectionRegistry.register(name, component, props),
  registerSubSection: (name: string, component: AnyComponent, props?: object) =>
    subSectionRegistry.register(name, component, props),
  /** The card gets the fields of its data as properties. */
  registerCard: (name: string, component: AnyComponent, props?: object, loader?: AnyComponent) =>
    cardRegistry.register(name, component, props, loader),

  /**
   * Loads the code of these cards and of the usual bands around them, so that they need no placeholder. What fails
   * here is tried again when it is drawn.
   */
  prepareCards(names: string[]) {
    const cards = names.flatMap((name) => cardRegistry.get(name) ?? []);
    const bands = [
      sectionRegistry.get(SectionLayoutType.COLOR),
      subSectionRegistry.get(SubSectionLayoutType.DEFAULT),
    ];
    const entries = cards.length > 0 ? [...cards, ...bands] : [];
    return Promise.allSettled(
      entries.map((entry) => (entry?.component as { prepare?(): Promise<void> })?.prepare?.()),
    );
  },
};
