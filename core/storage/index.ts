export type { StorableValue } from "./storage";
export { handleVersionMigration, storage } from "./storage";
export { useStoredBoolean, useStoredString } from "./useStoredValue";
