/** Where customers are served whom the app does not serve. */
export const handOffContent = {
  rivevur: {
    title: "Your service is with Rivevur",
    text: "Your line runs on our network, and Rivevur looks after your account. See your bill and your plan there.",
    buttons: [{ title: "Go to Rivevur", url: "https://www.rivevur.example/account" }],
  },
  vigilon: {
    title: "Your account is with Vigilon",
    text: "First responders have an app of their own, with priority support around the clock.",
    buttons: [{ title: "Get the Vigilon app", url: "https://www.vigilon.example/app" }],
  },
};

/**
 * The type is taken from the English content, so an entry or field added there must be added here
 * before this compiles. The compiler doesn't compare the length of the button lists, though: a
 * second button added in English alone would go unnoticed. The Spanish addresses differ too, with
 * "/es" before the page.
 */
export const handOffContentSpanish: typeof handOffContent = {
  rivevur: {
    title: "Tu servicio es de Rivevur",
    text: "Tu línea usa nuestra red y Rivevur se ocupa de tu cuenta. Consulta allí tu factura y tu plan.",
    buttons: [{ title: "Ir a Rivevur", url: "https://www.rivevur.example/es/account" }],
  },
  vigilon: {
    title: "Tu cuenta es de Vigilon",
    text: "El personal de emergencias tiene su propia aplicación, con atención prioritaria a toda hora.",
    buttons: [{ title: "Obtener la app de Vigilon", url: "https://www.vigilon.example/es/app" }],
  },
};
