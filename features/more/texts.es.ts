/*
 * Holds the Spanish texts of the feature.
 */
import type { en } from "./texts.en";

/**
 * `typeof en` makes the compiler refuse a missing or extra key, so both languages change together.
 */
export const es: typeof en = {
  more: {
    signIn: "Iniciar sesión",
    signOut: "Cerrar sesión",
    privacyChoices:
      "Administra tus opciones de privacidad, incluida la exclusión de la Ley de Privacidad del Consumidor de California (CCPA)",
    noApps: "Por ahora no hay otras apps para este teléfono.",
    appNotOpened: "No pudimos abrir esa app",
    appNotOpenedAdvice: "Búscala en tu tienda de apps.",
  },
};
