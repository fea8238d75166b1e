/*
 * Registers header titles in English and Spanish for managing, creating and editing groups.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { deviceGroupTitles: { manage: "Device groups", create: "New group", edit: "Edit group" } },
  es: { deviceGroupTitles: { manage: "Grupos", create: "Nuevo grupo", edit: "Editar grupo" } },
});
