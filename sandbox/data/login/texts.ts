/**
 * Gives the wording of the welcome animation and the passcode prompt in English and Spanish. Both
 * languages have the same keys, so a screen can pick its language once and read either group.
 */
export const loginTexts = {
  en: {
    animation: { header: "Welcome back", subHeader: "We're getting your account ready." },
    passcode: {
      title: "Enter your passcode",
      lead: "This account has a passcode for extra safety.",
      label: "Passcode",
      submit: "Continue",
      wrong: "That passcode isn't right. Please try again.",
    },
  },
  es: {
    animation: { header: "Te damos la bienvenida", subHeader: "Estamos preparando tu cuenta." },
    passcode: {
      title: "Ingresa tu código",
      lead: "Esta cuenta tiene un código para mayor seguridad.",
      label: "Código",
      submit: "Continuar",
      wrong: "Ese código no es correcto. Inténtalo de nuevo.",
    },
  },
};
