/*
 * Spanish texts; typeof en turns a missing key into a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  pageBuilder: {
    releaseToRefresh: "Suelta para actualizar",
    refreshing: "Actualizando",
    notRefreshed: "No pudimos actualizar esta página",
  },
};
