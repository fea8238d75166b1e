import { registerTexts } from "@quarvel/core/i18n";

const en = {
  wifiNetworks: {
    showPassword: "Show password",
    hidePassword: "Hide password",
    clearName: "Clear name",
    tryAgain: "Try again",
    offline: {
      title: "Your gateway is offline",
      text: "Your Wi-Fi settings will be here when it's back.",
    },
    failed: { title: "We couldn't load your Wi-Fi", text: "Check your connection and try again." },
    notSwitched: { title: "We couldn't change guest Wi-Fi", text: "Please try again." },
  },
};

const es: typeof en = {
  wifiNetworks: {
    showPassword: "Mostrar contraseña",
    hidePassword: "Ocultar contraseña",
    clearName: "Borrar nombre",
    tryAgain: "Intentar de nuevo",
    offline: {
      title: "Tu puerta de enlace está sin conexión",
      text: "Verás los ajustes de tu Wi-Fi cuando vuelva.",
    },
    failed: { title: "No pudimos cargar tu Wi-Fi", text: "Revisa tu conexión e inténtalo de nuevo." },
    notSwitched: { title: "No pudimos cambiar el Wi-Fi de invitados", text: "Inténtalo de nuevo." },
  },
};

export const text = registerTexts({ en, es });
