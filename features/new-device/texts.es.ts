/*
 * Holds the Spanish texts, checked against the English ones: a key that exists there and is
 * missing here is a type error. {price} marks where the amount goes, so it keeps its name in each
 * language.
 */
import type { en } from "./texts.en";

/**
 * The English values are typed as plain strings, not as their exact words, which is why
 * translations fit the type.
 */
export const es: typeof en = {
  newDevice: {
    categoriesNotLoaded: "Los equipos no cargaron",
    cartNotAsked: "No funcionó",
    tryAgain: "Inténtalo de nuevo.",
    popular: "Lo más buscado",
    catalogueNotLoaded: "Los teléfonos no cargaron",
    chooseDevice: "Elige un equipo",
    noDevices: "Ahora no hay nada a la venta aquí",
    allBrands: "Todos",
    brand: "Marca",
    fromPrice: "Desde {price} al mes",
    showAsGrid: "Dos por fila",
    showAsList: "Uno por fila",
    perMonth: "al mes",
    soldOut: "Agotado",
    seeDetails: "Ver detalles",
    chooseNumber: "¿Qué número tendrá la línea?",
    sections: { color: "Color", capacity: "Almacenamiento", payment: "Pago" },
    payment: {
      installment: "Pagos mensuales",
      payInFull: "Pago único",
      trevantTitle: "¿Cambiarlo antes con Trevant?",
      addTrevant: "Agregar Trevant",
      noTrevant: "No, gracias",
      seePriceDetails: "Ver detalles del precio",
    },
  },
};
