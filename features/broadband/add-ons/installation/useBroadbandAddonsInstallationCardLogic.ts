/*
 * Turns the props of an installation card into what both designs draw, and decides which picture
 * is shown and whether. The card passes its picture's load errors to the returned action, which
 * sets state here and so renders the card again.
 */
import { InstallationMode } from "@quarvel/features/broadband/names";
import { useIsDarkMode } from "@quarvel/ui/theme";
import { useState } from "react";
import { getSelfInstallImageUrl, getTechInstallImageUrl } from "./illustrations";

export interface BroadbandAddonsInstallationCardProps {
  installationMode?: InstallationMode;
  /** The newer design has none. */
  title?: string;
  description?: string;
  disclaimer?: string;
  /** In place of the app's own illustration. */
  imageUrl?: string;
}

/** For both designs. An illustration that does not load leaves no gap. */
export function useBroadbandAddonsInstallationCardLogic(record: BroadbandAddonsInstallationCardProps) {
  const { installationMode = InstallationMode.SELF, title, description, disclaimer } = record;
  const isDark = useIsDarkMode();
  // Holds the address that failed, not a mere flag. If a.svg fails and the theme or a prop then
  // leads to b.svg, the two differ and the new picture is tried.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  const illustration =
    installationMode === InstallationMode.TECH ? getTechInstallImageUrl() : getSelfInstallImageUrl(isDark);
  // An empty string falls back to the illustration too, which ?? would not do. A given address
  // that fails to load does not: the picture is then hidden.
  const imageUrl = record.imageUrl || illustration;
  return {
    state: {
      installationState: {
        installationMode,
        title,
        description,
        disclaimer,
        imageUrl,
        shouldShowImage: imageUrl !== brokenUrl,
      },
    },
    actions: { onImageLoadError: () => setBrokenUrl(imageUrl) },
  };
}

/**
 * Derived from the hook's result, so a field added there reaches the check below by itself.
 */
type InstallationState = ReturnType<
  typeof useBroadbandAddonsInstallationCardLogic
>["state"]["installationState"];

export const isTechInstallationState = ({ installationMode }: InstallationState) =>
  installationMode === InstallationMode.TECH;
