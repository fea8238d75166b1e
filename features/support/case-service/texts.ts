/*
 * Holds the English and Spanish words for loading, unusable files and failed sends, and registers
 * them so that text finds them by a dotted key such as caseService.loading.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * The notSent keys match the label names that a page may hand to useSendWithRetry, which lays its
 * labels over these. The {megabytes} placeholder has to keep its name in both languages.
 */
const en = {
  caseService: {
    tooLargeTitle: "This file is too large",
    tooLarge: "Remove it, and choose one under {megabytes} MB.",
    unreadableTitle: "We can't read this file",
    unreadable: "Remove it, and choose another one.",
    loading: "Loading",
    notSent: {
      toastErrorHeader: "That wasn't sent",
      toastErrorMessage: "All you entered is still here.",
      toastErrorButton: "Try again",
      toastErrorFinalMessage: "Something is wrong on our end. Please try later.",
    },
    unknownTitle: "We don't know if that was sent",
    unknown: "Look at your cases before you send it again.",
  },
};

/**
 * Typed after the English object, so a key that is missing here fails to compile.
 */
const es: typeof en = {
  caseService: {
    tooLargeTitle: "Este archivo es demasiado grande",
    tooLarge: "Quítalo y elige uno de menos de {megabytes} MB.",
    unreadableTitle: "No podemos leer este archivo",
    unreadable: "Quítalo y elige otro.",
    loading: "Cargando",
    notSent: {
      toastErrorHeader: "No se envió",
      toastErrorMessage: "Todo lo que ingresaste sigue aquí.",
      toastErrorButton: "Intentar de nuevo",
      toastErrorFinalMessage: "Algo falla de nuestro lado. Inténtalo más tarde.",
    },
    unknownTitle: "No sabemos si se envió",
    unknown: "Revisa tus casos antes de enviarlo otra vez.",
  },
};

export const text = registerTexts({ en, es });
