import type { en } from "./texts.en";

export const es: typeof en = {
  textField: {
    required: "Este campo es obligatorio",
    placeholder: {
      firstName: "Nombre",
      lastName: "Apellido",
      email: "Correo electrónico",
      phone: "Número de teléfono",
      addressLine1: "Dirección, línea 1",
      addressLine2: "Dirección, línea 2",
      city: "Ciudad",
      state: "Estado",
      zip: "Código postal",
      generic: "Texto",
    },
    invalid: {
      firstName: "Ingresa un nombre válido",
      lastName: "Ingresa un apellido válido",
      email: "Correo electrónico no válido",
      phone: "Número de teléfono no válido",
      addressLine1: "Dirección no válida",
      addressLine2: "Dirección no válida",
      city: "Ciudad no válida",
      state: "Estado o región no válidos",
      zip: "Código postal no válido",
    },
  },
};
