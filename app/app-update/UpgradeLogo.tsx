/*
 * Shows the logo as a square remote picture, choosing between two addresses by the phone's dark
 * mode and passing on what to draw if the picture doesn't come.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { IconSize, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";

interface UpgradeLogoProps {
  lightUrl: string;
  darkUrl: string;
  accessibilityLabel: string;
  /** Shown where the picture does not come. */
  fallback?: ReactElement;
}

export function UpgradeLogo({ lightUrl, darkUrl, accessibilityLabel, fallback }: UpgradeLogoProps) {
  return (
    <RemoteImage
      uri={useIsDarkMode() ? darkUrl : lightUrl}
      accessibilityLabel={accessibilityLabel}
      style={{ width: SIDE, height: SIDE }}
      resizeMode="contain"
      fallback={fallback}
    />
  );
}

/**
 * Read only while rendering, when the module has long been evaluated, so it may stand below the
 * component.
 */
const SIDE = IconSize._2XL;
