/*
 * Supplies the English and Spanish wording for creating a profile and for the messages shown when
 * that fails or a device isn't ready for it. Both languages carry the same keys, and the object
 * holds plain text with no logic.
 */
import type { LabelSet } from "../support/labelSet";

/**
 * `satisfies` checks the object against the label type and still keeps its own inferred type. A
 * new key belongs in both `en` and `es`, or one language goes without its text.
 */
export default {
  en: {
    createNewProfile: "Create a new profile",
    noDevicesYet: "No devices yet",
    suspendedDevice: "Suspended",
    toastHeaderSomethingWrong: "Something went wrong",
    toastHeaderWontWork: "That won't work",
    toastErrorCreatingProfileHeader: "We couldn't create the profile",
    toastErrorCreatingProfileMessage: "Give it a moment, then try again.",
    toastMsgReconnectDevice: "Unblock this device first.",
    toastMsgUnpauseDevice: "Resume this device first.",
    toastMsgReactivateDevice: "Reactivate this line first.",
  },
  es: {
    createNewProfile: "Crear un perfil nuevo",
    noDevicesYet: "Aún no hay dispositivos",
    suspendedDevice: "Suspendido",
    toastHeaderSomethingWrong: "Algo salió mal",
    toastHeaderWontWork: "Eso no es posible",
    toastErrorCreatingProfileHeader: "No pudimos crear el perfil",
    toastErrorCreatingProfileMessage: "Espera un momento y vuelve a intentarlo.",
    toastMsgReconnectDevice: "Primero desbloquea este dispositivo.",
    toastMsgUnpauseDevice: "Primero reanuda este dispositivo.",
    toastMsgReactivateDevice: "Primero reactiva esta línea.",
  },
} satisfies LabelSet<"advancedProfileLabels">;
