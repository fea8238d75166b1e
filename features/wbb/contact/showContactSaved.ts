import type { MissingInfoSuccessToastMsgs } from "@quarvel/features/wbb/names";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

export const showContactSaved = (saved: MissingInfoSuccessToastMsgs) =>
  showToast({ title: text(`wbbContactSaved.${saved}`), text: "", iconType: ToastIconType.SUCCESS });
