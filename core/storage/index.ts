export { handleVersionMigration, storage } from "./storage";
export { useStoredBoolean, useStoredString } from "./useStoredValue";
