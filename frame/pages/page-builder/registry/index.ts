export {
  ActionRegistry,
  type CardActionContext,
  type PageEvent,
  type PageRequest,
} from "./ActionRegistry";
export { type AnyComponent, GenericRegistry, type RegistryEntry } from "./GenericRegistry";
export { ActionOptionType, CardActionType, DataStorageLocation, SectionLayoutType } from "./names";
export {
  cardRegistry,
  firstPageLoaderRegistry,
  nextPageLoaderRegistry,
  sectionRegistry,
  subSectionRegistry,
  templateRegistry,
} from "./templateRegistry";
