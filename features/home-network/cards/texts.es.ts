import type { en } from "./texts.en";

export const es: typeof en = {
  homeNetworkCards: {
    chooseHome: "Elige un hogar",
    account: "Cuenta",
    close: "Cerrar",
    trendUp: "Sube un {percent}%",
    trendDown: "Baja un {percent}%",
  },
};
