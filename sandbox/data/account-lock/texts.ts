/*
 * Holds the wording about the account lock in English and Spanish, and hands it out by language.
 * The English object sets the shape, the Spanish one is checked against its type, and the table at
 * the end joins the two. Nothing here is computed: whoever reads a text must fill in its
 * placeholder and treat the one passage of HTML as markup. A change of wording therefore mostly
 * means editing the same key twice, once for each language.
 */
import type { Language } from "../../frame/language";

/**
 * Left without `as const`, so that its type says `string` and not the exact English words, which
 * no translation could match. In `top`, each pair holds the heading first and the sentence second,
 * and `{ban}` stands in the sentence as plain text: no template fills it in here. The keys of
 * `covers` are the names of the drawings in `icons.ts`, so renaming one there means renaming it
 * here. `agreement.linkTitle` repeats a part of `agreement.title` letter for letter; change both
 * together. `terms.content` is HTML, unlike its neighbours, so a bare `<` or `&` in it would be
 * read as markup.
 */
const en = {
  intro: "Keep your wireless account in your hands",
  stops: {
    title: "What the lock stops",
    body: "While it's on, nobody can:",
    points: [
      "Move a number to another carrier",
      "Swap a SIM or an eSIM",
      "Buy a device or add a line",
      "Change billing or contact details",
    ],
  },
  keeps: { title: "What keeps working", body: "Calls, texts, data and paying your bill." },
  yours: { title: "You're in control", body: "Unlock here whenever you need to make a change. It's free." },
  top: {
    locked: ["Your account is locked", "Nobody can move the numbers on account {ban} or buy on it."],
    unlocked: ["Your account is unlocked", "Lock account {ban} to keep its numbers safe from fraud."],
    unavailable: [
      "The lock isn't available here",
      "To protect account {ban}, call 611 or visit a store with your ID.",
    ],
    byProof: "To change that, open Mobile security, then Account lock, and confirm it's you.",
  },
  why: "Why lock it?",
  reasons: [
    { title: "Stop number theft", subTitle: "Your numbers can't be moved to another carrier." },
    {
      title: "Guard your sign-in codes",
      subTitle: "Nobody can put your number on their SIM to get your texts.",
    },
    { title: "Block purchases in your name", subTitle: "No devices or new lines can be charged to you." },
  ],
  covers: {
    "person-check": {
      title: "Authorized users",
      subTitle: "Nobody can be added to your account or given more rights.",
    },
    bill: {
      title: "Billing details",
      subTitle: "Your billing address stays as it is. You can still pay your bill.",
    },
    "address-book": {
      title: "Contact details",
      subTitle: "Your email and phone can't be changed. Check your profile before you lock.",
    },
    "mobile-security": {
      title: "Upgrades and SIM changes",
      subTitle: "Unlock before you get a new phone, and lock again afterwards.",
    },
  },
  profileLink: "Check your profile",
  devices: "Lines on this account",
  agreement: {
    title: "By swiping, you agree to the terms and conditions",
    linkTitle: "terms and conditions",
  },
  terms: {
    title: "Account lock terms",
    content:
      "<p>The lock covers every line on the account and takes effect at once. It is free.</p><p>While it is on, we refuse number transfers, SIM and eSIM changes, device purchases, new lines, and changes to billing details, contact details and authorized users: online, by phone and in stores.</p><p>Orders and transfers that began before you locked the account may still be completed.</p><p>Only the account holder can turn the lock on or off. If you lose your phone, call 611 or bring your ID to a store.</p><p>The lock lowers the risk of fraud but cannot rule it out. Keep your password and passcode to yourself.</p>",
  },
  labels: {
    toastError400Title: "We can't change the lock",
    toastError400Subtitle: "Nothing has changed. Call 611 and we'll help.",
    toastError500Title: "Something went wrong on our side",
    toastError500Subtitle: "Nothing has changed. Try again in a moment.",
  },
};

/**
 * The annotation makes the compiler refuse a key that is absent or misspelled here. It doesn't see
 * everything: lists are typed as arrays of any length, so `reasons` with two entries in place of
 * three would still compile, and so would a sentence that has lost its `{ban}`. Compare those by
 * hand with the English. Here, too, `linkTitle` must stay a literal part of the title: "términos y
 * condiciones" ends "Al deslizar, aceptas los términos y condiciones". The toast texts say in both
 * languages that nothing has changed, so they fit only a failure that left the lock as it was.
 */
const es: typeof en = {
  intro: "Mantén tu cuenta móvil en tus manos",
  stops: {
    title: "Lo que impide el bloqueo",
    body: "Mientras esté activo, nadie puede:",
    points: [
      "Transferir un número a otra compañía",
      "Cambiar una SIM o una eSIM",
      "Comprar un equipo o agregar una línea",
      "Cambiar los datos de facturación o de contacto",
    ],
  },
  keeps: { title: "Lo que sigue funcionando", body: "Llamadas, mensajes, datos y el pago de tu factura." },
  yours: {
    title: "Tú tienes el control",
    body: "Desbloquéala aquí cuando necesites hacer un cambio. Es gratis.",
  },
  top: {
    locked: [
      "Tu cuenta está bloqueada",
      "Nadie puede transferir los números de la cuenta {ban} ni comprar con ella.",
    ],
    unlocked: [
      "Tu cuenta no está bloqueada",
      "Bloquea la cuenta {ban} para proteger sus números del fraude.",
    ],
    unavailable: [
      "El bloqueo no está disponible aquí",
      "Para proteger la cuenta {ban}, llama al 611 o visita una tienda con tu identificación.",
    ],
    byProof: "Para cambiarlo, abre Seguridad móvil, luego Bloqueo de cuenta, y confirma que eres tú.",
  },
  why: "¿Por qué bloquearla?",
  reasons: [
    { title: "Evita el robo de números", subTitle: "Tus números no se pueden transferir a otra compañía." },
    {
      title: "Protege tus códigos de acceso",
      subTitle: "Nadie puede poner tu número en su SIM para recibir tus mensajes.",
    },
    { title: "Impide compras a tu nombre", subTitle: "No se te pueden cobrar equipos ni líneas nuevas." },
  ],
  covers: {
    "person-check": {
      title: "Usuarios autorizados",
      subTitle: "No se puede agregar a nadie a tu cuenta ni darle más permisos.",
    },
    bill: {
      title: "Datos de facturación",
      subTitle: "Tu dirección de facturación no cambia. Puedes seguir pagando tu factura.",
    },
    "address-book": {
      title: "Datos de contacto",
      subTitle: "Tu correo y tu teléfono no se pueden cambiar. Revisa tu perfil antes de bloquear.",
    },
    "mobile-security": {
      title: "Cambios de equipo y de SIM",
      subTitle: "Desbloquéala antes de cambiar de teléfono y vuelve a bloquearla después.",
    },
  },
  profileLink: "Revisa tu perfil",
  devices: "Líneas de esta cuenta",
  agreement: {
    title: "Al deslizar, aceptas los términos y condiciones",
    linkTitle: "términos y condiciones",
  },
  terms: {
    title: "Términos del bloqueo",
    content:
      "<p>El bloqueo cubre todas las líneas de la cuenta y se aplica de inmediato. Es gratis.</p><p>Mientras esté activo, rechazamos transferencias de números, cambios de SIM y eSIM, compras de equipos, líneas nuevas y cambios en los datos de facturación, de contacto y de usuarios autorizados: en línea, por teléfono y en tiendas.</p><p>Los pedidos y las transferencias iniciados antes del bloqueo aún pueden completarse.</p><p>Solo el titular puede activar o desactivar el bloqueo. Si pierdes tu teléfono, llama al 611 o lleva tu identificación a una tienda.</p><p>El bloqueo reduce el riesgo de fraude, pero no lo elimina. No compartas tu contraseña ni tu código.</p>",
  },
  labels: {
    toastError400Title: "No podemos cambiar el bloqueo",
    toastError400Subtitle: "Nada ha cambiado. Llama al 611 y te ayudaremos.",
    toastError500Title: "Algo falló de nuestro lado",
    toastError500Subtitle: "Nada ha cambiado. Inténtalo de nuevo en un momento.",
  },
};

/**
 * `Record` asks for an entry for each member of `Language`, so a lookup by language needs no
 * fallback. Both entries share the English type, and code that reads a text needn't know which
 * language it got.
 */
export const lockTexts: Record<Language, typeof en> = { en, es };
