import type { ReactElement } from "react";
import type { OverlayToast } from "./toastOverlay";

export type ToastRenderer = (toast: OverlayToast) => ReactElement;

export const addedRenderers = new Map<string, ToastRenderer>();

/** Gives a feature's toasts a look of their own, under a type name that no other room uses. */
export function registerToastRenderer(type: string, draw: ToastRenderer): void {
  addedRenderers.set(type, draw);
}
