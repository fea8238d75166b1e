import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { profileTitles: { create: "New profile", edit: "Edit profile" } },
  es: { profileTitles: { create: "Perfil nuevo", edit: "Editar perfil" } },
});
