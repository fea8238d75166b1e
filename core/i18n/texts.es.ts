/*
 * Spanish wording of the shared text groups, which `i18n.ts` passes to `createTranslator` beside
 * the English one.
 */
import type { en } from "./texts.en";

/**
 * The type comes from the English object, so a missing or misspelled key fails to compile instead
 * of showing English at run time.
 */
export const es: typeof en = {
  genericTexts: {
    closeText: "Cerrar",
    cancelText: "Cancelar",
    clearText: "Borrar",
    yesLabel: "Sí",
    noLabel: "No",
  },
  headerRightButton: { cancel: "Cancelar", save: "Guardar" },
  headerIconsAccessibilitylabel: { back: "Atrás", search: "Buscar" },
  loading: { spinner: "Cargando", pleaseWaitText: "Espera un momento" },
  errorMessage: {
    text: "Algo salió mal",
    subText: "Inténtalo de nuevo en unos minutos.",
    text4xxError: "No pudimos hacerlo",
    tryAgainLabel: "Intentar de nuevo",
  },
  errorPage: {
    errorPageTitle: "Esto no se pudo cargar",
    errorPageText: "Algo salió mal de nuestro lado. Vuelve un poco más tarde.",
  },
  generalErrorModal: { titleText: "Algo salió mal", btnText: "Aceptar" },
};
