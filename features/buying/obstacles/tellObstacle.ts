import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";

/** A press on a button that can't go on yet says what is missing. */
export const tellObstacle = (title: string | undefined, body?: string): void =>
  showToast({ title, text: body, iconType: ToastIconType.ERROR_ALERT_ICON, showCloseButton: false });

/** What keeps any phone from being sold, whatever it is for. */
export const tellPhoneObstacle = (obstacle: "noPrice" | "soldOut"): void =>
  tellObstacle(text(`buyingObstacles.${obstacle}`), text(`buyingObstacles.${obstacle}Text`));
