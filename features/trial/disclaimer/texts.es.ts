import type { en } from "./texts.en";

export const es: typeof en = {
  eulaDisclaimer: {
    disclaimerText: "Al continuar, aceptas nuestro ",
    eulaLinkText: "acuerdo de licencia",
    textBetweenLinks: " y nuestra ",
    privacyLinkText: "política de privacidad",
    privacyLinkHref: "https://www.quarvel.example/es-us/privacy",
    eulaLinkHint: "Abre el acuerdo de licencia",
    privacyLinkHint: "Abre la política de privacidad",
  },
};
