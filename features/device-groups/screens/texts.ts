import { registerTexts } from "@quarvel/core/i18n";

// The screens' other words come with the groups.
export const text = registerTexts({
  en: {
    deviceGroups: {
      create: "Create Device Group",
      notLoaded: "We couldn’t load your device groups",
      gone: "This group no longer exists.",
      unknownType: "Unknown",
    },
  },
  es: {
    deviceGroups: {
      create: "Crear grupo de dispositivos",
      notLoaded: "No pudimos cargar tus grupos de dispositivos",
      gone: "Este grupo ya no existe.",
      unknownType: "Desconocido",
    },
  },
});
