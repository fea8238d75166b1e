/*
 * Holds the dialog's words in English and Spanish and registers both for lookup. The English
 * object sets the shape: the Spanish one is typed after it, and the list of worded fields is taken
 * from its keys. A key added under `fields` therefore joins that list by itself, and the type
 * check asks for its Spanish words.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Without `as const` the values are plain strings, which lets the Spanish object hold other words
 * under the same keys.
 */
const en = {
  dialog: {
    ok: "OK",
    notDownloaded: "Error downloading bill",
    inDownloads: "Your bill is in your phone's Downloads. No app here can show a PDF.",
    needsStorage: "You need to give storage permission to download the file",
    applePayWhole: "Apple Pay pays the whole {{amount}}",
    fields: {
      amount: "Amount",
      BillingZIP: "Billing ZIP code",
      zipCode: "ZIP code",
      CTN: "Phone number",
      phoneNumber: "Phone number",
      orderNumber: "Order number",
      routingNumber: "Routing number",
      bankAccountNumber: "Account number",
      bankingNumber: "Account number",
      creditCardNumber: "Card number",
      expirationDate: "Expiration date (MM/YY)",
      securityCode: "Security code",
      textBox: "Your answer",
      choice: "Your choice",
    },
  },
};

/**
 * The type makes a missing or misspelt key a compile error. It can't check placeholders:
 * `{{amount}}` has to stand in both languages by hand.
 */
const es: typeof en = {
  dialog: {
    ok: "Aceptar",
    notDownloaded: "Error al descargar la factura",
    inDownloads:
      "Tu factura está en las Descargas de tu teléfono. Aquí no hay ninguna aplicación que muestre un PDF.",
    needsStorage: "Debes dar permiso de almacenamiento para descargar el archivo",
    applePayWhole: "Apple Pay paga los {{amount}} completos",
    fields: {
      amount: "Monto",
      BillingZIP: "Código postal de facturación",
      zipCode: "Código postal",
      CTN: "Número de teléfono",
      phoneNumber: "Número de teléfono",
      orderNumber: "Número de pedido",
      routingNumber: "Número de ruta",
      bankAccountNumber: "Número de cuenta",
      bankingNumber: "Número de cuenta",
      creditCardNumber: "Número de tarjeta",
      expirationDate: "Fecha de vencimiento (MM/AA)",
      securityCode: "Código de seguridad",
      textBox: "Tu respuesta",
      choice: "Tu elección",
    },
  },
};

export const text = registerTexts({ en, es });

/** The fields of forms that have words of their own, by key or type. */
export const WORDED_FIELDS = Object.keys(en.dialog.fields) as (keyof typeof en.dialog.fields)[];
