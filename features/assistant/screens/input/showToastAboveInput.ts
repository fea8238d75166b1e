import { showToast, type ToastRecord } from "@quarvel/ui/library/toast";

/** From the page's bottom to the field's top. */
const INPUT_HEIGHT = 88;

/** The customer goes on typing while it shows. */
export const showToastAboveInput = (toast: ToastRecord) =>
  showToast({ toastPosition: INPUT_HEIGHT, ...toast });
