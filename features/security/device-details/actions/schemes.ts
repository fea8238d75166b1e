import { settings } from "@quarvel/core/config";

/** The makers' apps. */
export const MsdbApplicationsSchemes = {
  VEXLON: settings.vexlonAppScheme,
  DOMIVO: "domivo://home",
} as const;
