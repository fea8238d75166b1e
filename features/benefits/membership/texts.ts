import { registerTexts } from "@quarvel/core/i18n";

/** For whoever is no member. */
export const noMembershipText = registerTexts({
  en: {
    noMembership: {
      title: "No membership yet",
      hint: "Benefits through your employer, school or profession will show here.",
    },
  },
  es: {
    noMembership: {
      title: "Aún no tienes una membresía",
      hint: "Aquí verás los beneficios de tu empresa, escuela o profesión.",
    },
  },
});
