import type { en } from "./texts.en";

export const es: typeof en = {
  storedMethods: {
    pageTitle: "Formas de pago",
    addPaymentMethodLink: "Agregar una forma de pago",
    notLoaded: "No pudimos cargar tus formas de pago",
    emptyTitle: "Aún no tienes formas de pago",
    emptyText: "Agrega una tarjeta o una cuenta bancaria para pagar más rápido.",
    methodGone: "Esta forma de pago ya no está guardada",
    editLabel: "Editar",
    deleteLabel: "Eliminar",
    optionsLabel: "Opciones",
    expiresLabel: "Vence ",
    editPaymentMethodExpiredLabel: "Vencida",
    editPaymentMethodExpiresSoonLabel: "Vence pronto",

    editPaymentMethodDeleteMethodToastMessage: "Forma de pago eliminada",
    undoLabel: "Deshacer",
    tryAgainLabel: "Reintentar",
    errorToastTitle: "Algo salió mal",
    warningDeleteToastMessage: "Es posible que siga guardada.",
    errorToastMessageDelete: "No pudimos eliminar tu forma de pago. Vuelve más tarde.",

    cardNumberLabel: "Número de tarjeta",
    expiresFieldLabel: "Fecha de vencimiento",
    expiresHint: "MM/AAAA",
    securityCodeLabel: "Código de seguridad",
    securityCodeHelpLabel: "¿Dónde está mi código de seguridad?",
    zipCodeLabel: "Código postal de facturación",
    nicknameLabel: "Apodo",
    bankAccountNumberLabel: "Número de cuenta",
    routingNumberLabel: "Número de ruta",
    addToAutopayLabel: "Usar esta forma de pago para AutoPay",
    keepOnFileLabel: "Dejar esta tarjeta registrada",
    storePaymentMethodLegalText: "Al guardar, aceptas los [[términos y condiciones]].",
    termsAndConditionsModalText: "Términos y condiciones",
    termsAndConditionsGotItModalText: "Entendido",
    editPaymentMethodSaveHeaderLabel: "Guardar",
    editPaymentMethodCancelHeaderLabel: "Cancelar",
    editPaymentMethodDeleteMethodBtn: "Eliminar forma de pago",

    invalidFormToastTitle: "Revisa los campos marcados",
    validationTextRequired: "Este campo es obligatorio",
    invalidDateText: "Ingresa el mes y el año como MM/AAAA",
    editPaymentMethodExpiredCardEyebrow: "Esta tarjeta está vencida",
    invalidSecurityCodeText: "Ingresa los 3 o 4 dígitos de tu tarjeta",
    invalidZipCodeText: "Ingresa un código postal válido",
    paymentNicknameCharacterLimitText: "Usa 32 caracteres o menos",
    invalidPaymentNicknameText: "Usa solo letras sin acento, números y espacios",
    invalidPaymentNicknameExistsText: "Otra forma de pago tiene este apodo",

    successToastTitle: "¡Listo!",
    successToastMessageUpdate: "Guardamos tus cambios.",
    errorToastMessageUpdate:
      "No pudimos actualizar tu forma de pago. Revisa los datos y vuelve a intentarlo.",
    warningToastTitle: "No pudimos confirmar tus cambios",
    warningToastMessagePeriod: "Vuelve a intentarlo en unos minutos.",

    toasts: {
      paymentMethodDeletedToastZidarudu: { title: "Forma de pago eliminada", ctaTitle: "Deshacer" },
      weCouldntDeleteYourPaymentMethodToastZidarudu: {
        title: "No pudimos eliminar tu forma de pago",
        ctaTitle: "Reintentar",
      },
      havingTroubleDeletingPaymentNowToastZidarudu: { title: "No podemos eliminarla ahora" },
      paymentMethodUpdatedToastZidarudu: { title: "Forma de pago actualizada" },
      somethingWentWrongCantUpdatePaymentToastZidarudu: { title: "No podemos actualizar esta forma de pago" },
      somethingWentWrongTryAgainInAFewMinToastZidarudu: {
        title: "No pudimos confirmar tus cambios. Inténtalo más tarde.",
      },
    },
  },
};
