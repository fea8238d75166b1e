/*
 * Builds the Spanish wording of the trial's pages, from the invitation to start through
 * eligibility, registration and the eSIM steps to success or failure. The result is plain data
 * made anew at every call, and the length of the trial is its one input. trialContents picks
 * between this and the English wording, then passes the result to withReports, which adds the
 * analytics fields, so none are written here. Some strings are more than words: ids tie items to
 * their modals, double square brackets mark places in a text, and the order of the tutorial's
 * steps decides how they are reported.
 */
import type { TrialFeed } from "@quarvel/features/trial/names";

/**
 * With days = 14 the title reads "Prueba nuestra red por 14 días" and the legal text ends "a los
 * 14 días"; a test expects exactly these two mentions. Each modalId must equal a key under modals,
 * and withReports also uses it as the reported link name, so it is not a word to translate. In the
 * legal text the brackets enclose the link's words: for older pages trialContents turns
 * "[[términos de la prueba]]" into "{{l1}}" and lists the words apart. That needs one bracketed
 * pair on a single line. The brackets around trialNumber in shareMyNumberText are not touched
 * there.
 */
export const es = (days: number): TrialFeed => ({
  commonLabels: { close: "Cerrar", back: "Atrás" },
  startTrialPage: {
    title: `Prueba nuestra red por ${days} días`,
    subtitle: "En el teléfono que tienes, junto a tu número y tu operador.",
    facts: [
      {
        icon: "Smartphone",
        title: "Una segunda línea por eSIM",
        subtitle: "Junto a tu número y tu operador",
      },
      { icon: "HighMeter", title: "Datos, llamadas y mensajes", subtitle: "Todo en nuestra red" },
      {
        icon: "Calendar",
        title: "Termina por sí sola",
        subtitle: "Sin tarjeta, sin contrato y nada que cancelar",
      },
    ],
    continueCta: { label: "Comienza tu prueba" },
  },
  checkEligibilityLoaderPage: { title: "Revisando tu teléfono", subtitle: "Tarda solo un momento." },
  checkEligibilityPage: {
    title: "Tu teléfono está listo",
    subtitle: "Esto es lo demás que necesita la prueba.",
    items: [
      {
        icon: "Smartphone",
        title: "Un teléfono con eSIM",
        subtitle: "El tuyo la admite y tiene lugar para otra línea.",
        linkText: "¿Qué teléfonos sirven?",
        modalId: "eligiblePhonesForTryQuarvelTrial",
      },
      {
        icon: "Handshake",
        title: "Ser nuevo en nuestra red móvil",
        subtitle: "Una prueba por persona. Puedes tener internet en casa con nosotros.",
        linkText: "¿Qué me lo impediría?",
        modalId: "makeMeIneligibleModal",
      },
      {
        icon: "Person",
        title: "Algunos datos tuyos",
        subtitle: "Tu nombre, dirección, correo y teléfono.",
        linkText: "¿Para qué los necesitan?",
        modalId: "whyDoNeedProfileModal",
      },
      {
        icon: "MobileTower",
        title: "Dos redes en un teléfono",
        subtitle: "Tu número sigue sonando durante la prueba.",
        linkText: "¿Cómo funciona?",
        modalId: "howTrialWorkMyPhoneModal",
      },
    ],
    modals: {
      eligiblePhonesForTryQuarvelTrial: {
        title: "Teléfonos que sirven",
        paragraphs: [
          "Cualquier teléfono desbloqueado que admita una eSIM. La mayoría de los fabricados desde 2019 la admite.",
          "Un teléfono está desbloqueado cuando acepta tarjetas SIM de cualquier operador. El tuyo puede decirte si es así.",
        ],
      },
      makeMeIneligibleModal: {
        title: "Qué te lo impediría",
        paragraphs: [
          "Una línea móvil con nosotros o una prueba en los últimos meses.",
          "Un teléfono bloqueado por su operador o una casa adonde nuestra red aún no llega.",
        ],
      },
      whyDoNeedProfileModal: {
        title: "Para qué necesitamos tus datos",
        paragraphs: [
          "Todo número de teléfono es de alguien: creamos la línea de prueba a tu nombre.",
          "Con la dirección vemos si nuestra red llega a tu casa.",
        ],
      },
      howTrialWorkMyPhoneModal: {
        title: "Dos redes en un teléfono",
        paragraphs: [
          "La eSIM es una segunda línea. Las llamadas y los mensajes a tu número llegan como siempre.",
          "En los ajustes del teléfono eliges qué línea usan tus datos, y puedes cambiarla cuando quieras.",
        ],
      },
    },
    continueCta: { label: "Continuar" },
  },
  ineligiblePage: {
    title: "Este teléfono no admite una eSIM",
    subtitle: "La prueba la necesita. Puedes comenzarla en cualquier teléfono que la admita.",
    continueCta: { label: "Cerrar" },
  },
  registrationPage: {
    title: "¿Para quién es la prueba?",
    formConfig: {
      sections: [
        {
          sectionId: "contactInfo",
          title: "Datos de contacto",
          fields: [
            { fieldId: "firstName", label: "Nombre", type: "firstName", isHalf: true },
            { fieldId: "lastName", label: "Apellido", type: "lastName", isHalf: true },
            { fieldId: "phoneNumber", label: "Número de teléfono", type: "phone" },
            { fieldId: "emailAddress", label: "Correo electrónico", type: "email" },
          ],
        },
        {
          sectionId: "address",
          title: "Dirección de tu casa",
          subtitle: "Revisamos si nuestra red llega hasta allí.",
          fields: [
            { fieldId: "addressLine1", label: "Dirección", type: "addressLine1" },
            {
              fieldId: "addressLine2",
              label: "Unidad (opcional)",
              type: "addressLine2",
              isOptional: true,
            },
            { fieldId: "city", label: "Ciudad", type: "city" },
            { fieldId: "state", label: "Estado", type: "state", isHalf: true },
            { fieldId: "zip", label: "Código postal", type: "zip", isHalf: true },
          ],
        },
      ],
    },
    continueCta: { label: "Continuar" },
  },
  confirmRegistrationPage: {
    title: "¿Está todo bien?",
    contactTitle: "Datos de contacto",
    addressTitle: "Dirección de tu casa",
    legal: {
      text: `Al confirmar, aceptas los [[términos de la prueba]]. Termina por sí sola a los ${days} días.`,
      linkUrl: "/es-us/legal/network-trial",
    },
    continueCta: { label: "Confirmar" },
    backCta: { label: "Cambiar" },
  },
  tutorial: {
    title: "Instala tu eSIM",
    intro: {
      title: "Gracias, estamos creando tu línea",
      subtitle: "Mientras tanto, mira cómo llega la eSIM a tu teléfono.",
      continueCta: { label: "Ver cómo" },
    },
    steps: [
      {
        title: "Quédate en la red Wi-Fi",
        subtitle: "Tu teléfono descarga la eSIM. Mantenlo conectado hasta que aparezca la nueva línea.",
        continueCta: { label: "Siguiente" },
      },
      {
        title: "Deja que el teléfono agregue la línea",
        subtitle: "Te pregunta si quieres agregar un plan de Quarvel. Di que sí a cada pregunta.",
        continueCta: { label: "Siguiente" },
      },
      {
        title: "Elige Quarvel para los datos",
        subtitle: "Conserva tu línea para las llamadas y deja que los datos usen la nueva.",
        continueCta: { label: "Instalar la eSIM" },
      },
    ],
    pause: {
      title: "Falta un paso",
      subtitle: "Ya te registraste. Instala la eSIM para usar tu prueba.",
      continueCta: { label: "Instalar la eSIM" },
      backCta: { label: "Ver los pasos otra vez" },
    },
  },
  eSimActivationLoaderPage: {
    title: "Instalando tu eSIM",
    subtitle: "Deja la aplicación abierta. Es posible que tu teléfono te pida confirmar.",
  },
  eSimDownloadErrorPage: {
    image: "ExclamationTriangle",
    title: "Tu prueba no pudo comenzar",
    tryAgainLabel: "Intentar de nuevo",
    tryAgainLaterLabel:
      "Es posible que nuestra red aún no llegue a esta dirección. Cierra esta página y empieza de nuevo para revisarla o cambiarla: guardamos lo que escribiste.",
  },
  successPage: {
    title: "Estás en nuestra red",
    subtitle: "Tu prueba ha comenzado.",
    trialNumberData: {
      title: "Tu número de prueba",
      shareMyNumber: "Compartir mi número",
      shareMyNumberText: "Estoy probando Quarvel. También puedes llamarme al [[trialNumber]].",
      shareScreenTitle: "Comparte tu número de prueba",
      shareScreenSubTitle: "Avisa cómo pueden llamarte",
    },
    continueCta: { label: "Ir a tu prueba" },
  },
});
