/**
 * Holds the wording for membership benefits in English and Spanish, as two objects of one shape
 * behind a single export. The English object sets that shape and the Spanish one is typed from it,
 * so a key found in only one of them fails to compile. Some strings carry markup for bold text and
 * raised footnote numbers, and escaping them would show the tags to the reader. The perks refer to
 * the terms by those numbers alone: nothing in the code links a perk to its footnote, so whoever
 * renumbers one must renumber the other in both languages.
 */
const en = {
  kindrel: {
    title: "Kindrel Program",
    sponsor: "Through Harborview Health",
    perks: [
      "$10 off each phone line every month<sup>1</sup>",
      "No activation or upgrade fees<sup>2</sup>",
      "25% off eligible accessories",
    ],
  },
  appreciation: {
    title: "Quarvel Appreciation",
    sponsor: "For teachers and their families",
    perks: [
      "25% off unlimited plans every month<sup>1</sup>",
      "No activation or upgrade fees<sup>2</sup>",
      "20% off fiber at home",
    ],
  },
  thanks: {
    genericSubHeader: "Thank you for all you do",
    teacherSubHeader: "Thank you for teaching",
    healthcareSubHeader: "Thank you for caring",
    militarySubHeader: "Thank you for serving",
  },
  yourBenefits: "Your benefits",
  memberSince: { title: "Member since", value: "March 2022" },
  perksTitle: "Membership perks",
  appliedTo: "Benefits applied to",
  wireless: "Wireless",
  account: "Account",
  termsTitle: "Terms and conditions",
  seeTerms: "See terms and conditions",
  gotIt: "Got it",
  terms: [
    "<sup>1</sup>For eligible unlimited plans. The discount starts within two bills and lasts while you’re a member.",
    "<sup>2</sup>Fees are returned as a bill credit within three bills.",
    "We may ask you to confirm your eligibility once a year. Benefits <b>can’t be combined</b> with other plan discounts.",
  ],
  /** Title, description and button. */
  statuses: {
    success: [
      "You’re verified",
      "Your benefits are on your bill. There’s nothing to do.",
      "Shop member deals",
    ],
    pending: [
      "We’re checking your eligibility",
      "This takes up to two business days. We’ll email you.",
      "See your request",
    ],
    docUpload: [
      "We need a document",
      "Upload a recent pay stub or a work ID to get your benefits.",
      "Upload a document",
    ],
    expired: [
      "Your verification expired",
      "Confirm that you’re still eligible to get your benefits back.",
      "Verify again",
    ],
    cancel: [
      "Your verification was canceled",
      "You can start again whenever you’re ready.",
      "Start verification",
    ],
    error: ["We couldn’t verify you", "Check your details and try again.", "Try again"],
  },
};

/**
 * The type checks the keys but not the length of a list, since each list in the English object is
 * inferred as an array of strings. A status with two strings instead of three would still compile,
 * so its order has to be kept by hand: the third string of "cancel" is the button, "Iniciar
 * verificación" here and "Start verification" in English. Amounts and dates are written out in
 * both objects as well, such as "March 2022" and "marzo de 2022", and have to be changed in both.
 */
const es: typeof en = {
  kindrel: {
    title: "Programa Kindrel",
    sponsor: "A través de Harborview Health",
    perks: [
      "$10 menos al mes por cada línea de teléfono<sup>1</sup>",
      "Sin cargos de activación ni de renovación<sup>2</sup>",
      "25% menos en accesorios elegibles",
    ],
  },
  appreciation: {
    title: "Quarvel Appreciation",
    sponsor: "Para docentes y sus familias",
    perks: [
      "25% menos al mes en planes ilimitados<sup>1</sup>",
      "Sin cargos de activación ni de renovación<sup>2</sup>",
      "20% menos en fibra para el hogar",
    ],
  },
  thanks: {
    genericSubHeader: "Gracias por todo lo que haces",
    teacherSubHeader: "Gracias por enseñar",
    healthcareSubHeader: "Gracias por cuidarnos",
    militarySubHeader: "Gracias por tu servicio",
  },
  yourBenefits: "Tus beneficios",
  memberSince: { title: "Miembro desde", value: "marzo de 2022" },
  perksTitle: "Ventajas de tu membresía",
  appliedTo: "Beneficios aplicados a",
  wireless: "Móvil",
  account: "Cuenta",
  termsTitle: "Términos y condiciones",
  seeTerms: "Ver términos y condiciones",
  gotIt: "Entendido",
  terms: [
    "<sup>1</sup>Para planes ilimitados elegibles. El descuento empieza en una o dos facturas y dura mientras seas miembro.",
    "<sup>2</sup>Los cargos se devuelven como crédito en un plazo de tres facturas.",
    "Podemos pedirte que confirmes tu elegibilidad una vez al año. Los beneficios <b>no se combinan</b> con otros descuentos.",
  ],
  statuses: {
    success: ["Verificación completa", "Tus beneficios ya están en tu factura.", "Ver ofertas para miembros"],
    pending: [
      "Estamos revisando tu elegibilidad",
      "Tarda hasta dos días hábiles. Te enviaremos un email.",
      "Ver tu solicitud",
    ],
    docUpload: [
      "Necesitamos un documento",
      "Sube un recibo de sueldo reciente o tu identificación laboral.",
      "Subir un documento",
    ],
    expired: [
      "Tu verificación venció",
      "Confirma que sigues siendo elegible para recuperar tus beneficios.",
      "Verificar de nuevo",
    ],
    cancel: ["Se canceló tu verificación", "Puedes empezar de nuevo cuando quieras.", "Iniciar verificación"],
    error: ["No pudimos verificarte", "Revisa tus datos e inténtalo de nuevo.", "Intentar de nuevo"],
  },
};

/**
 * The keys are language codes, so a text is found by indexing with the language. Both entries have
 * the same type, which spares a reader any check for a key that one language lacks.
 */
export const benefitsTexts = { en, es };
