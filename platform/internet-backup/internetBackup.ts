/*
 * Passes internet backup calls to an optional native module and turns its promise and events into
 * the callbacks of the InternetBackup contract. Without the module, a permission request reports
 * an error and the other calls do nothing.
 */
import { requireOptionalNativeModule } from "expo";
import { type InternetBackup, toBackupState } from "./types";

interface BackupModule extends Omit<InternetBackup, "requestPermissions" | "onState"> {
  requestPermissions(): Promise<{ granted: boolean; error?: string }>;
  addListener(name: "onBackupState", listener: (event: { state: string }) => void): { remove(): void };
}

const native = requireOptionalNativeModule<BackupModule>("InternetBackupModule");

export const internetBackup: InternetBackup = {
  requestPermissions(done) {
    // Here done runs before requestPermissions returns; with the module it runs later, once the
    // promise settles.
    if (!native) return done(new Error("This build has no internet backup"), false);
    native.requestPermissions().then(
      ({ error, granted }) => done(error, granted),
      (error) => done(error, false),
    );
  },
  startPolling: () => native?.startPolling(),
  stopPolling: () => native?.stopPolling(),
  onState(listener) {
    const subscription = native?.addListener("onBackupState", ({ state }) => listener(toBackupState(state)));
    return () => subscription?.remove();
  },
  enableBackup: () => native?.enableBackup(),
  disableBackup: () => native?.disableBackup(),
  setApprovedGateways: (gateways) => native?.setApprovedGateways(gateways),
};
