/**
 * Produces the texts, pictures, buttons and switches of the app's onboarding panels in English or
 * Spanish. The two tables share one set of keys; onboardingContent picks a table and passes its
 * pairs through small helpers, which give the panels a common shape and add what is particular to
 * each. Location and push have two panels each, one for disabled and one for enabled, and both are
 * returned, since nothing here knows the phone's state.
 */
const englishTexts = {
  close: "Skip",
  next: "Continue",
  welcome: ["Welcome to myQuarvel", "Your phones, your home internet and your bills in one calm place."],
  location: [
    "Stores and coverage near you",
    "Share your location to find the closest store and see the network around you.",
  ],
  locationOn: [
    "You're on the map",
    "You see stores and coverage around you. Change this at any time in your settings.",
  ],
  push: ["Stay up to date", "Hear about bills, outages and orders when they happen."],
  pushOn: ["We'll keep you posted", "You hear about bills, outages and orders. Choose what matters to you."],
  signIn: ["Already with us?", "Sign in once and your account is here whenever you open the app."],
  silent: ["Good to have you back", "We're signing you in. There's nothing for you to do."],
  postSignIn: ["You're all set", "Take a short tour, or go straight to your home page."],
  allowLocation: "Share location",
  notifications: ["Notifications", "Bills, outages and orders"],
  signInAction: "Sign in",
  tour: "Take a tour",
};

/**
 * Typed after the English table, so a key that is missing or misspelt does not compile. The pairs
 * count as plain string arrays, however, so a forgotten subtitle would go unnoticed.
 */
const spanishTexts: typeof englishTexts = {
  close: "Omitir",
  next: "Continuar",
  welcome: [
    "Te damos la bienvenida a myQuarvel",
    "Tus teléfonos, tu internet y tus facturas en un solo lugar.",
  ],
  location: [
    "Tiendas y cobertura cerca de ti",
    "Comparte tu ubicación para encontrar la tienda más cercana y ver la red a tu alrededor.",
  ],
  locationOn: [
    "Ya estás en el mapa",
    "Ves las tiendas y la cobertura a tu alrededor. Puedes cambiarlo en tus ajustes.",
  ],
  push: ["Entérate a tiempo", "Recibe avisos de facturas, interrupciones y pedidos."],
  pushOn: [
    "Te mantendremos al tanto",
    "Recibes avisos de facturas, interrupciones y pedidos. Elige lo que te importa.",
  ],
  signIn: [
    "¿Ya eres cliente?",
    "Inicia sesión una vez y tu cuenta estará aquí siempre que abras la aplicación.",
  ],
  silent: ["Qué bueno verte de nuevo", "Estamos iniciando tu sesión. No tienes que hacer nada."],
  postSignIn: ["Todo listo", "Haz un breve recorrido o ve directamente a tu página de inicio."],
  allowLocation: "Compartir ubicación",
  notifications: ["Notificaciones", "Facturas, interrupciones y pedidos"],
  signInAction: "Iniciar sesión",
  tour: "Hacer el recorrido",
};

/** All panels; the app leaves out those that do not fit the phone. */
export function onboardingContent(language: "en" | "es") {
  // Anything but "es" falls back to English.
  const texts = language === "es" ? spanishTexts : englishTexts;
  // Splits a pair into title and subtitle and turns a picture's name into a path: "map" becomes
  // "/content/onboarding/map.svg". The names used below must be those of the scenes in
  // pictures.ts. As more is spread last, an extra with the same key would replace a common field.
  const panel = (panelId: string, [title, subtitle]: string[], picture = "", more = {}) => ({
    panelId,
    title,
    subtitle,
    imageUrl: picture && `/content/onboarding/${picture}.svg`,
    imagePosition: "top",
    ...more,
  });
  // For panels whose button merely goes on. Those that ask for something name it on a button of
  // their own.
  const leadsOn = { cta: { title: texts.next } };
  // The single switch has the same key and words in both push panels; it starts off in the
  // disabled one and on in the enabled one.
  const toggles = (isEnabledByDefault: boolean) => [
    {
      key: "notifications",
      title: texts.notifications[0],
      subtitle: texts.notifications[1],
      isEnabledByDefault,
    },
  ];
  // The closing report keeps the English name "Skip" although the Spanish button says "Omitir", so
  // both languages count together.
  return {
    data: {
      ctaClose: {
        title: texts.close,
        analyticsImpressionClick: {
          linkName: "Skip",
          linkPosition: "Header",
          linkDestinationUrl: "/myquarvelapp/virtual/home",
          slotOrder: 1,
          componentOrder: 1,
          contentSystem: "Static",
          contentFriendlyName: "Onboarding",
          componentName: "Onboarding",
        },
      },
      panels: [
        panel("onboardingWelcomePanel", texts.welcome, "phone", {
          isTermsAndConditionsPanel: true,
          ...leadsOn,
        }),
        panel("onboardingLocationDisabledPanel", texts.location, "map", {
          cta: { title: texts.allowLocation },
        }),
        panel("onboardingLocationEnabledPanel", texts.locationOn, "map", leadsOn),
        panel("onboardingPushDisabledPanel", texts.push, "bell", { toggles: toggles(false) }),
        panel("onboardingPushEnabledPanel", texts.pushOn, "bell", { toggles: toggles(true), ...leadsOn }),
        panel("onboardingSignInPanel", texts.signIn, "ribbon", { cta: { title: texts.signInAction } }),
        panel("onboardingSilentSignInPanel", texts.silent, "ribbon"),
        panel("onboardingPostSignInPanel", texts.postSignIn, "ribbon", { cta: { title: texts.tour } }),
      ],
    },
  };
}
