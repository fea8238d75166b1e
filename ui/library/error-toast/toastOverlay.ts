import { Live } from "@quarvel/core/config";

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
}

const DISPLAY_MS = 5000;

/** Each toast has an id of its own, so that it comes in anew. */
const shown = new Live<{ id: number; toast: OverlayToast } | undefined>(undefined);
let lastId = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

function hide(): void {
  clearTimeout(timer);
  shown.value = undefined;
}

/** The one toast that lies above all screens; a new one takes the place of the last. */
export const toastOverlay = {
  show(toast: OverlayToast): void {
    clearTimeout(timer);
    shown.value = { id: ++lastId, toast };
    if (toast.autoHide !== false) timer = setTimeout(hide, toast.visibilityTime ?? DISPLAY_MS);
  },
  hide,
  useShown: shown.useValue,
};
