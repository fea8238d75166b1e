import type { ToastRecord, ToastSlot } from "@quarvel/ui/library/toast-model";

/** The root layout's place, then those of the open modals. */
const slots: ToastSlot<ToastRecord>[] = [];
const shownFromAnywhere = new WeakSet<ToastRecord>();

/** How a feature shows a toast, from anywhere: over the modal that is open, else over the page. */
export function showToast(toast: ToastRecord): void {
  shownFromAnywhere.add(toast);
  if (toast.show === false) for (const slot of slots) slot.hide("closed");
  else slots.at(-1)?.show(toast);
}

/** For providers; the answer takes the place back. "Saved" must outlast the modal that closes on saving. */
export function offerSlot(slot: ToastSlot<ToastRecord>, isRoot: boolean): () => void {
  slots.splice(isRoot ? 0 : slots.length, 0, slot);
  return () => {
    slots.splice(slots.indexOf(slot), 1);
    const toast = slot.take();
    if (toast && shownFromAnywhere.has(toast)) showToast(toast);
    else toast?.onGone?.("closed");
  };
}
