/*
 * Holds the Spanish texts of case creation, which texts.ts registers beside the English ones. The
 * type comes from the English object, so a key that is missing or added on one side alone fails
 * the type check.
 */
import type { en } from "./texts.en";

/**
 * Names in braces, such as {caseNumber}, are placeholders and must stay as they are, though they
 * may move within a sentence. AAAA in the date format is the Spanish form of YYYY.
 */
export const es: typeof en = {
  caseCreation: {
    cancel: "Cancelar",
    back: "Atrás",
    continue: "Continuar",
    done: "Listo",
    optional: "Opcional",
    dateFormat: "MM/DD/AAAA",
    call: "Llamar al {number}",
    notLoaded: "No podemos abrir un caso en este momento",
    stepNotLoaded: "No pudimos cargar el siguiente paso. Inténtalo de nuevo.",
    stepLost: "No podemos mostrar este paso",
    number: "Caso {caseNumber}",
    sent: "Recibimos tu caso",
    viewCase: "Ver el caso",
    seeCases: "Ver tus casos",
    newCaseTitle: "El caso {caseNumber} es nuevo",
    newCase: "Si trata de esto, responde allí para agregar lo que falte. Si no, envíalo de nuevo.",
    labels: {
      seeMorePayments: "Ver más",
      seeFewerPayments: "Ver menos",
      buttonLabel: "Enviar caso",
      descriptionLabel: "¿Algo más?",
      uploadFileLabel: "Agregar una foto o un documento",
      bankAccountLabel: "Cuenta bancaria",
      endingLabel: "terminada en",
    },
    problem: {
      required: "Completa este campo.",
      amount: "Ingresa un monto mayor que $0.00.",
      date: "Ingresa la fecha como MM/DD/AAAA.",
      futureDate: "Esta fecha es futura.",
      cardNumber: "Revisa el número de la tarjeta.",
      incomplete: "Faltan algunos dígitos.",
    },
  },
};
