/*
 * Collects the overlays that features register and draws them in order of registration, leaving
 * out those for signed-in customers while nobody is signed in.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { type Load, lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import type { ComponentType } from "react";

/**
 * A plain array, not state: adding to it redraws nothing, so a late overlay appears at the next
 * render.
 */
const overlays: { Overlay: ComponentType; signedInOnly: boolean }[] = [];

export function addOverlay(load: Load<ComponentType>, { signedInOnly = false } = {}): void {
  overlays.push({ Overlay: lazyComponent(load), signedInOnly });
}

/** For the app's layout, which draws them over every screen. */
export function FeatureOverlays() {
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  // Entries are only appended, so an index stays with its overlay and can be its key.
  return overlays.map(({ Overlay, signedInOnly }, index) =>
    isSignedIn || !signedInOnly ? <Overlay key={index} /> : null,
  );
}
