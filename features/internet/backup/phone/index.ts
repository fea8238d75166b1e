export { InternetBackupState } from "@quarvel/platform/internet-backup";
export { useBackupState, watchBackupState } from "./backupState";
export { openBackup, setIBStatuses, useIsEnrolled } from "./enrollment";
