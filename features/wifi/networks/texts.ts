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
    unsure:
      "We can't tell yet whether your changes were saved. If your devices have lost the Wi-Fi, join it with the new name and password.",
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
    unsure:
      "Aún no sabemos si se guardaron tus cambios. Si tus dispositivos perdieron el Wi-Fi, conéctalos con el nombre y la contraseña nuevos.",
    notSwitched: { title: "No pudimos cambiar el Wi-Fi de invitados", text: "Inténtalo de nuevo." },
  },
};

export const text = registerTexts({ en, es });
