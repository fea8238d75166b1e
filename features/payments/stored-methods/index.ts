export { reportStoredMethodsPage } from "./analytics";
export { StoredMethods } from "./list/StoredMethods";
export { reloadStoredMethods } from "./storedMethods";
