/*
 * Holds the Spanish texts in the shape of the English ones. The compiler refuses a missing or
 * extra key, but it does not check the name placeholders inside the strings.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  networkHardware: {
    status: { online: "En línea", offline: "Sin conexión" },
    restarting: "Reiniciando",
    controls: "Controles",
    restart: "Reiniciar el extensor",
    restartHint: "Ayuda cuando el Wi-Fi cercano va lento",
    restartingHint: "Esto tarda unos minutos",
    isBack: "{{name}} vuelve a estar en línea",
    isAway: "{{name}} sigue sin conexión",
    checkPower: "Revisa que esté enchufado y vuelve a intentarlo.",
    notRestarted: "No pudimos reiniciar {{name}}",
    tryLater: "Inténtalo de nuevo en un momento.",
  },
};
