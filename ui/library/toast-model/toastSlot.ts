import { Live } from "@quarvel/core/config";
import type { ToastEnd } from "./toastRecord";

/** The place for one toast: a new one replaces the last, and each is told once that it has gone. */
export class ToastSlot<Toast extends { onGone?: (reason: ToastEnd) => void }> {
  /** Each toast has an id of its own, so that it comes in anew. */
  private readonly shown = new Live<{ id: number; toast: Toast } | undefined>(undefined);
  private lastId = 0;

  readonly useShown = this.shown.useValue;

  show(toast: Toast): void {
    const last = this.shown.value;
    this.shown.value = { id: ++this.lastId, toast };
    last?.toast.onGone?.("replaced");
  }

  /** With an id, only that toast: its timer may run out just after the next one came. */
  hide(reason: ToastEnd, id = this.lastId): void {
    if (id === this.lastId) this.take()?.onGone?.(reason);
  }

  /** Empties the place without telling the toast. */
  take(): Toast | undefined {
    const toast = this.shown.value?.toast;
    this.shown.value = undefined;
    return toast;
  }
}
