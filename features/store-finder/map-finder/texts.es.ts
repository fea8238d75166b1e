/*
 * The finder's Spanish words; `typeof en` turns a missing or an extra key into a type error.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  storeMap: {
    back: "Atrás",
    locateMe: "Mostrar tiendas cerca de mí",
    close: "Cerrar los detalles de la tienda",
    showPicture: "Ampliar la foto de la tienda",
    closePicture: "Cerrar la foto",
    picture: "Foto de la tienda",
  },
  storeDetails: { map: "Mapa", call: "Llamar" },
};
