/*
 * Describes the three update screens for registration, each loading its component only when asked
 * for. Both plain routes share one component, which tells them apart by route name.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenEntry } from "@quarvel/frame/navigation/screen-registry";
import { UpgradeScreenName } from "./names";

const UpgradeScreenPage = () => import("./UpgradeScreen").then((file) => file.UpgradeScreenPage);

/**
 * Without options of its own, this one keeps the usual swipe back.
 */
export const softUpgradeScreenProps: ScreenEntry = {
  name: UpgradeScreenName.SOFT_UPGRADE,
  getComponent: UpgradeScreenPage,
};
export const forceUpgradeScreenProps: ScreenEntry = {
  name: UpgradeScreenName.FORCE_UPGRADE,
  getComponent: UpgradeScreenPage,
  // A swipe must not lead back into a version that no longer works.
  options: { gestureEnabled: false },
};
export const forceUpgradePageProps: ScreenEntry = {
  name: UpgradeScreenName.FORCE_UPGRADE_PAGE,
  getComponent: () => import("./ForceUpgradePage").then((file) => file.ForceUpgradePage),
  options: { gestureEnabled: false },
};

/**
 * UpgradeManager registers the screens and their header options from this list, so a screen left
 * out gets neither.
 */
export const upgradeScreens = [softUpgradeScreenProps, forceUpgradeScreenProps, forceUpgradePageProps];

export const forceUpgradeOptionsBuilder = (): HeaderOptions => ({
  headerShown: false,
  shouldReplaceHeader: true,
});
