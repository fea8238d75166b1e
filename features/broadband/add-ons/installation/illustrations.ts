/*
 * Builds the addresses of the installation illustrations from the configured asset host, a shared
 * path and a file name.
 */
import { appConfig } from "@quarvel/core/config";
import { ILLUSTRATIONS_PATH } from "@quarvel/features/broadband/names";
import { isDarkMode } from "@quarvel/ui/theme";

const illustrationUrl = (file: string) => `${appConfig.assetHostUrl}${ILLUSTRATIONS_PATH}/${file}`;

/**
 * The default reads the theme at the moment of the call. A component should pass the value of its
 * own hook, so that it follows a change of theme.
 */
export const getSelfInstallImageUrl = (isDark = isDarkMode()) =>
  illustrationUrl(isDark ? "unused_equipment_dark.svg" : "unused_equipment_light.svg");

export const getTechInstallImageUrl = () => illustrationUrl("tech_install.svg");
