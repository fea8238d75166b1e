/*
 * Holds the Spanish texts of the login screens under the same keys as the English ones. Only the
 * type of the English texts is imported, so this module doesn't load them when it runs.
 */
import type { en } from "./texts.en";

/**
 * The type makes a missing or misspelt key a compile error. It sees each text as a plain string,
 * however, so the compiler won't notice a lost {{code}} or {{phone}}: these must be kept exactly
 * as in English, or the value has no place to go.
 */
export const es: typeof en = {
  loginLoader: { header: "Te damos la bienvenida", subText: "Estamos preparando tu cuenta." },
  signIn: {
    title: "Te damos la bienvenida a myQuarvel",
    subtitle: "Teléfonos, internet y facturas en un solo lugar",
    signIn: "Iniciar sesión",
    signUp: "Hazte cliente",
    dashboard: "Ir a tu prueba",
    tryQuarvel: "Prueba Quarvel",
    licence: "Acuerdo de licencia de usuario final",
    disclaimer:
      "Algunas funciones requieren servicio de Quarvel. Pueden aplicarse tarifas de mensajes y datos.",
    closeDebugMenu: "Cerrar el menú de depuración",
  },
  loginMessage: {
    close: "Cerrar",
    signIn: "Iniciar sesión",
    usePassword: "Usar tu contraseña",
    code: "Código de error: {{code}}",
    callUs: "Si esto sigue pasando, llámanos al {{phone}} y danos este código.",
    checkClock: "Si esto sigue pasando, revisa la fecha y la hora de tu teléfono.",
    loginFailed: {
      title: "No pudimos iniciar tu sesión",
      text: "Algo falló de nuestro lado. Inténtalo de nuevo en un momento.",
    },
    offline: { title: "No tienes conexión", text: "Conéctate a internet y luego inicia sesión." },
    unreachable: {
      title: "No podemos conectar con Quarvel en este momento",
      text: "Intenta iniciar sesión de nuevo en un momento.",
    },
    sessionExpired: {
      title: "Cerramos tu sesión",
      text: "Para proteger tu cuenta, cerramos la sesión después de un tiempo. Inicia sesión de nuevo para continuar.",
    },
    redButton: {
      title: "Ya casi llegas",
      text: "Esta parte de la aplicación aún no está disponible. Cierra la sesión para volver al inicio.",
      end: "Cerrar sesión",
    },
  },
};
