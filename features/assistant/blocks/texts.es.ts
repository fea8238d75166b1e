/*
 * Holds the Spanish words of the assistant blocks in one constant shaped like the English texts.
 */
import type { en } from "./texts.en";

/**
 * The annotation makes a missing or extra key a type error, so a key has to be added to or taken
 * from both languages together. The English texts are imported as a type and add nothing at run
 * time.
 */
export const es: typeof en = {
  assistantBlocks: {
    failed: "Algo salió mal. Inténtalo de nuevo.",
    continue: "Continuar",
    cancel: "Cancelar",
    accept: "Aceptar",
    close: "Cerrar",
    details: "Ver detalles",
    signIn: "Iniciar sesión",
    showAll: "Mostrar todo",
    showMore: "Mostrar más",
    showLess: "Mostrar menos",
    required: "Campo obligatorio",
    invalid: "Valor no válido",
    formRefused: "Revisa los campos marcados arriba.",
    formSent: "Enviaste este formulario.",
    formClosed: "Este formulario ya no está abierto.",
    payWithApplePay: "Pagar con Apple Pay",
    notPaid: "Tu pago no se envió. Inténtalo de nuevo.",
    chooseDay: "Elige un día",
    loading: "Cargando",
    notLoaded: "No podemos cargar esto en este momento",
    billNotLoaded: "No podemos obtener el PDF de tu factura en este momento",
    tryAgain: "Intentar de nuevo",
    drawer: { label: "Panel inferior", hint: "Este es el panel inferior que contiene información." },
  },
};
