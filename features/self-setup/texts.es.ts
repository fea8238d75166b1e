/*
 * Holds the Spanish wording of the setup, in the same shape as the English. Only the type of the
 * English texts is imported, and it vanishes when built, so this module doesn't load them.
 */
import type { en } from "./texts.en";

/**
 * The annotation makes a missing or misspelt key a compile error, so a key added to the English
 * needs its Spanish here too. The nesting is part of the key: useSetupLabel asks for
 * selfSetup.mainTitle, so moving mainTitle into a group would break that lookup.
 */
export const es: typeof en = {
  selfSetup: {
    mainTitle: "Instala tu equipo",
    cancelCta: "Cancelar",
    confirmLeave: "¿Seguro que quieres salir?",
    exitRestartWarning: "Si sales ahora, tendrás que empezar de nuevo.",
    continueSetup: "Continuar la instalación",
    exitSetup: "Salir de la instalación",
    troubleScanning: "Tenemos problemas para medir la señal. Asegúrate de estar en tu red Wi-Fi",
    loading: "Cargando el siguiente paso",
    video: "Un video de este paso",
    showPassword: "Mostrar la contraseña",
    hidePassword: "Ocultar la contraseña",
    tryAgain: "Intentar de nuevo",
    failed: {
      load: "No pudimos cargar el siguiente paso.",
      post: "No pudimos enviar tu respuesta.",
      networks: "No pudimos leer los datos de tu Wi-Fi.",
    },
    camera: {
      back: "Cerrar la cámara",
      picture: "Imagen de la cámara",
      takePhoto: "Tomar foto",
      startVideo: "Empezar a grabar",
      stopVideo: "Dejar de grabar",
      recording: "Grabando. Toca de nuevo para terminar.",
      captureFailed: "No funcionó. Inténtalo de nuevo.",
      refusedTitle: "Permite el uso de la cámara",
      refused: "Este paso necesita una imagen de tu equipo. Permite la cámara en tus ajustes o regresa.",
      missingTitle: "La cámara no se inició",
      missing: "Cierra otras apps que la usen e inténtalo de nuevo, o regresa.",
      openSettings: "Abrir ajustes",
      goBack: "Regresar",
    },
  },
};
