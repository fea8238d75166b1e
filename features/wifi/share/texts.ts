/*
 * Registers the English and Spanish words of the share sheet and exports the function that looks
 * them up.
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = {
  wifiShare: {
    title: "Share Wi-Fi",
    scan: "Scan this code with a phone's camera to join.",
    code: "QR code for {{name}}",
    send: "Send name and password",
  },
};

/**
 * Typed as the English table, so a missing key fails the type check.
 */
const es: typeof en = {
  wifiShare: {
    title: "Compartir Wi-Fi",
    scan: "Escanea este código con la cámara de un teléfono para conectarte.",
    code: "Código QR de {{name}}",
    send: "Enviar nombre y contraseña",
  },
};

export const text = registerTexts({ en, es });
