/*
 * Holds the words of the Wi-Fi pages in English and Spanish and registers both when the module is
 * first imported. The form and the guest switch look up single texts through the exported
 * function, while labels.ts imports the module for its effect and reads the whole labels branch.
 * Both languages share one tree of keys under wifiNetworks, so a key is added, renamed or removed
 * in both.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * The shape of this object is the pattern for the other language. Some keys are tied to values
 * elsewhere: useGuestSwitch puts notSwitched or switchUnknown into a key and then asks for its
 * title and text, so a search for the full key doesn't find that use. The keys of halfSaved are
 * the two values that savedHalf of NotSaved can have, ssid and passphrase. The lengths named in
 * the labels, 1 to 32 and 8 to 32, repeat the limits in formRules.ts and have to change with them.
 */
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
    notShown: {
      title: "Your gateway doesn't show its Wi-Fi here",
      text: "If you have a router of your own, change it there.",
    },
    failed: { title: "We couldn't load your Wi-Fi", text: "Check your connection and try again." },
    unsure:
      "We can't tell yet whether your changes were saved. If your devices have lost the Wi-Fi, join it with the new name and password.",
    halfSaved: {
      ssid: "Only the new name was saved: your devices have to join the network again under it.",
      passphrase: "Only the new password was saved: your devices have to join the network again with it.",
    },
    nameOfHome: "Your home Wi-Fi has this name. Choose another.",
    nameOfGuests: "Your guest Wi-Fi has this name. Choose another.",
    passwordSaved: "Your new Wi-Fi password is saved",
    phonesAreNew: {
      title: "Your phones may come back as new devices",
      text: "Check your groups, pauses and blocks.",
    },
    notSwitched: { title: "We couldn't change guest Wi-Fi", text: "Please try again." },
    switchUnknown: {
      title: "We don't know yet if guest Wi-Fi was changed",
      text: "Your gateway doesn't answer. Take a look in a moment.",
    },
    labels: {
      cancelButtonLabel: "Cancel",
      saveButtonLabel: "Save",
      wifiActionErrorText: "We couldn't save your changes. Please try again.",
      wifiEditButtonLabel: "Edit",
      wifiShareButtonLabel: "Share",
      wifiShareMessage: "Join my Wi-Fi.\nName: [[name]]\nPassword: [[password]]",
      wifiNetworkLabel: "[[frequency]] network",
      manageWifiZidarudu: {
        guestNetworkSectionTitle: "Guest Wi-Fi",
        guestNetworkOffMessage: "Guest Wi-Fi is off. Turn it on to see and share its password.",
        noNetworkCardHeading: "Set up guest Wi-Fi",
        setupGuestWifiTitle: "Set up guest Wi-Fi",
        editSettingsTitle: "Edit Wi-Fi",
        nameLabel: "Wi-Fi name",
        passwordLabel: "Wi-Fi password",
        editButton: "Edit",
        doneButton: "Done",
        shareButton: "Share",
        setupSuccessfulTitle: "Your Wi-Fi is ready",
        emptyString: "Required",
        userNameCharacterRange: "Use 1 to 32 characters.",
        passwordCharacterRange: "Must be 8-32 characters.",
        spacesValidation: "No spaces allowed.",
        specialCharacterValidation: "Use only letters, digits and common symbols, no spaces.",
      },
    },
  },
};

/**
 * The type makes the compiler demand the same keys as in English, but it can't see inside the
 * strings. The marks in double brackets must therefore be kept by hand, spelled as in English:
 * getWifiLabel looks for [[frequency]] literally, so "Red de [[frequency]]" with "5GHz" becomes
 * "Red de 5GHz", while a translated mark would be shown as it stands. The text on special
 * characters names accents and ñ because the allowed letters are A to Z only: "contraseña" is long
 * enough and has no blank, yet it is refused for its ñ.
 */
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
    notShown: {
      title: "Tu puerta de enlace no muestra su Wi-Fi aquí",
      text: "Si tienes un router propio, cámbialo allí.",
    },
    failed: { title: "No pudimos cargar tu Wi-Fi", text: "Revisa tu conexión e inténtalo de nuevo." },
    unsure:
      "Aún no sabemos si se guardaron tus cambios. Si tus dispositivos perdieron el Wi-Fi, conéctalos con el nombre y la contraseña nuevos.",
    halfSaved: {
      ssid: "Solo se guardó el nombre nuevo: tus dispositivos deben volver a conectarse con él.",
      passphrase: "Solo se guardó la contraseña nueva: tus dispositivos deben volver a conectarse con ella.",
    },
    nameOfHome: "Tu Wi-Fi del hogar tiene este nombre. Elige otro.",
    nameOfGuests: "Tu Wi-Fi de invitados tiene este nombre. Elige otro.",
    passwordSaved: "Tu nueva contraseña de Wi-Fi está guardada",
    phonesAreNew: {
      title: "Tus teléfonos pueden volver como dispositivos nuevos",
      text: "Revisa tus grupos, pausas y bloqueos.",
    },
    notSwitched: { title: "No pudimos cambiar el Wi-Fi de invitados", text: "Inténtalo de nuevo." },
    switchUnknown: {
      title: "Aún no sabemos si cambió el Wi-Fi de invitados",
      text: "Tu puerta de enlace no responde. Compruébalo en un momento.",
    },
    labels: {
      cancelButtonLabel: "Cancelar",
      saveButtonLabel: "Guardar",
      wifiActionErrorText: "No pudimos guardar tus cambios. Inténtalo de nuevo.",
      wifiEditButtonLabel: "Editar",
      wifiShareButtonLabel: "Compartir",
      wifiShareMessage: "Conéctate a mi Wi-Fi.\nNombre: [[name]]\nContraseña: [[password]]",
      wifiNetworkLabel: "Red de [[frequency]]",
      manageWifiZidarudu: {
        guestNetworkSectionTitle: "Wi-Fi de invitados",
        guestNetworkOffMessage:
          "El Wi-Fi de invitados está apagado. Actívalo para ver y compartir su contraseña.",
        noNetworkCardHeading: "Configurar Wi-Fi de invitados",
        setupGuestWifiTitle: "Configurar Wi-Fi de invitados",
        editSettingsTitle: "Editar Wi-Fi",
        nameLabel: "Nombre del Wi-Fi",
        passwordLabel: "Contraseña del Wi-Fi",
        editButton: "Editar",
        doneButton: "Listo",
        shareButton: "Compartir",
        setupSuccessfulTitle: "Tu Wi-Fi está listo",
        emptyString: "Obligatorio",
        userNameCharacterRange: "Usa de 1 a 32 caracteres.",
        passwordCharacterRange: "Debe tener de 8 a 32 caracteres.",
        spacesValidation: "No se permiten espacios.",
        specialCharacterValidation:
          "Usa solo letras (sin acentos ni ñ), números y símbolos comunes, sin espacios.",
      },
    },
  },
};

/**
 * Keys are dotted paths from the root, such as "wifiNetworks.passwordSaved". The registration is a
 * side effect of loading this module, so code that reads these texts by another way, as labels.ts
 * does, still has to import it first.
 */
export const text = registerTexts({ en, es });
