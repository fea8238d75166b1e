import { useAppSelector } from "@quarvel/core/store";
import { MAX_DEVICES_PER_PROFILE_ALLOWED, MAX_PROFILES_ALLOWED } from "@quarvel/features/home-network/names";
import {
  type SupportLabels,
  selectAdvancedProfilesLabels,
  selectCommonDataLabels,
} from "@quarvel/features/support/state";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

export type ProfileLabels = NonNullable<SupportLabels["advancedProfileLabels"]>;

/** The server's texts. Without them the buttons still have their words. */
export function useProfileLabels() {
  const common = useAppSelector(selectCommonDataLabels);
  return {
    ...useAppSelector(selectAdvancedProfilesLabels),
    save: common?.save || text("profiles.save"),
    delete: common?.delete || text("profiles.delete"),
    cancel: common?.cancel || text("profiles.cancel"),
  };
}

export function showRefusal(title = text("profiles.refused"), message = ""): void {
  showToast({ title, text: message, iconType: ToastIconType.ERROR_ALERT_ICON, showCloseButton: false });
}

export const showProfileIsFull = (labels: ProfileLabels) =>
  showRefusal(labels.toastMsgNMaxDevices?.replace("[[X]]", String(MAX_DEVICES_PER_PROFILE_ALLOWED)));

export const showNoMoreProfiles = (labels: ProfileLabels = {}) =>
  showRefusal(
    labels.toastErrorCreatingProfileHeader,
    labels.toastErrorCreatingProfileMessage?.replace("{{profilemax}}", String(MAX_PROFILES_ALLOWED)),
  );
