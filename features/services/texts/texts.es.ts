import type { en } from "./texts.en";

export const es: typeof en = {
  services: {
    title: "Servicios",
    notLoaded: "No podemos cargar tus servicios en este momento",
    connectedCar: "Auto conectado",
  },
  servicesTabEmptyPage: {
    title: "Aún no hay servicios",
    subtitle: "Tus líneas y tu internet aparecerán aquí en cuanto estén activos.",
  },
};
