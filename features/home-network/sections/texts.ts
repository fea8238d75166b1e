import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    noHomeInternet: {
      title: "No home internet yet",
      text: "When you have internet with us, you'll manage it here.",
    },
    whichHome: { account: "Account {ban}" },
  },
  es: {
    noHomeInternet: {
      title: "Aún no tienes internet en casa",
      text: "Cuando tengas internet con nosotros, lo administrarás aquí.",
    },
    whichHome: { account: "Cuenta {ban}" },
  },
});
