import { getAppDispatch } from "@quarvel/core/store";
import { setHasVisitedSpamBlockSettings } from "./deviceDetails";
import { MsdbStorage } from "./MsdbStorage";

/** Whoever has closed the alert, or has opened the settings that it tells of, need not read it again. */
export function noteSpamSettingsVisited(): void {
  getAppDispatch()(setHasVisitedSpamBlockSettings(true));
  void MsdbStorage.setSpamSettingsVisited(true);
}

export async function readSpamSettingsVisited(): Promise<void> {
  getAppDispatch()(setHasVisitedSpamBlockSettings(await MsdbStorage.getSpamSettingsVisited()));
}
