/*
 * Keeps the names that routes, buttons, page and card are known by, and adds the three routes to
 * the navigation's own type of screens.
 */
import type { UpgradeTexts } from "./upgradeTexts";

export const UpgradeScreenName = {
  FORCE_UPGRADE: "forceUpgrade",
  SOFT_UPGRADE: "softUpgrade",
  FORCE_UPGRADE_PAGE: "forceUpgradePage",
} as const;

export const UpgradeButtons = {
  MAIN_BUTTON: "mainButton",
  SECOND_BUTTON: "secondButton",
  LINK_BUTTON: "linkButton",
} as const;

export const FORCE_UPGRADE_PAGE_NAME = "forceUpgradePage";
export const FORCE_UPGRADE_SKELETON_ID = "forceUpgrade";
export const FORCE_UPGRADE_CARD = "FORCE_UPGRADE_CARD";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /**
     * The keys must match the values in UpgradeScreenName, or navigating by those constants won't
     * type-check.
     */
    forceUpgrade: Partial<UpgradeTexts> | undefined;
    softUpgrade: Partial<UpgradeTexts> | undefined;
    forceUpgradePage: undefined;
  }
}
