import { onSessionEnd } from "@quarvel/core/session";
import { type ToastEnd, ToastSlot } from "@quarvel/ui/library/toast-model";

export const Positions = { BOTTOM: "bottom" } as const;

export interface OverlayToast {
  /** The name of the renderer that draws it. */
  type: string;
  text1?: string;
  text2?: string;
  position?: (typeof Positions)[keyof typeof Positions];
  /** False keeps it until somebody hides it. */
  autoHide?: boolean;
  /** In milliseconds. */
  visibilityTime?: number;
  bottomOffset?: number;
  onPress?: () => void;
  /** Called once, however the toast goes; not when it goes with a customer who leaves. */
  onGone?: (reason: ToastEnd) => void;
}

const DISPLAY_MS = 5000;

const slot = new ToastSlot<OverlayToast>();
let timer: ReturnType<typeof setTimeout> | undefined;

onSessionEnd(() => slot.take());

/** The one toast that lies above all screens; a new one takes the place of the last. */
export const toastOverlay = {
  show(toast: OverlayToast): void {
    clearTimeout(timer);
    if (toast.autoHide !== false)
      timer = setTimeout(() => slot.hide("timeout"), toast.visibilityTime ?? DISPLAY_MS);
    slot.show(toast);
  },
  hide(): void {
    clearTimeout(timer);
    slot.hide("closed");
  },
  useShown: slot.useShown,
};
