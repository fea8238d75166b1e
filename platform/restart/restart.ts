import { reloadAppAsync } from "expo";

/** Starts the script side anew, as after a fresh launch. */
export function restartApp(): void {
  reloadAppAsync("restart").catch(() => {});
}
