import type { en } from "./texts.en";

export const es: typeof en = {
  benefitsHub: {
    title: "Beneficios",
    button: "Tus beneficios",
    close: "Cerrar",
    loadingContext: "Buscando tus beneficios…",
    notLoaded: "No podemos cargar tus beneficios ahora",
    noMember: "Aún no tienes una membresía",
    noMemberHint: "Aquí verás los beneficios de tu empresa, escuela o profesión.",
    managedByEmployer: "Tu empresa administra esta cuenta y sus beneficios.",
    wireless: "Wireless",
  },
};
