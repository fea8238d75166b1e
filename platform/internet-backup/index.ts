export { internetBackup } from "./internetBackup";
export { InternetBackupState } from "./types";
