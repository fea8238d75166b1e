/*
 * Shows the two failures as warning toasts, looking their words up at each call rather than when
 * the module loads.
 */
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

const say = (title: string, advice?: string) =>
  showToast({ title, text: advice, iconType: ToastIconType.WARNING });

export const notOpened = () => say(text("otherApps.notOpened"));
export const notShared = () => say(text("otherApps.notShared"), text("otherApps.needsSpace"));
