import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    phoneCall: {
      impossible: "This device can't make calls",
      number: "Call {number} from another phone.",
      close: "Close",
    },
  },
  es: {
    phoneCall: {
      impossible: "Este dispositivo no puede hacer llamadas",
      number: "Llama al {number} desde otro teléfono.",
      close: "Cerrar",
    },
  },
});
