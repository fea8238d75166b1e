/*
 * Lays out the app's settings as a page tree, with one section and one card per group, in the
 * caller's language. It serves guests and customers alike: a setting that requires signing in is
 * left out for a guest, and a group left with nothing to show goes with it. The groups table holds
 * both languages, and the page function picks one and numbers the sections after filtering.
 */
import type { TreePage } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

interface Setting {
  id: string;
  iconType: string;
  /**
   * Both languages are required, because the page reads the title by language without a fallback.
   */
  title: Record<"en" | "es", string>;
  url: string;
  /**
   * Left out means open to guests; the page then answers an explicit false.
   */
  requiresAuth?: boolean;
}

interface Group {
  /**
   * Names the card for a group. Rely on this rather than on the section's id, which is only a
   * position: the feedback group is section 2 for a customer but section 1 for a guest.
   */
  cardName: string;
  title: Record<"en" | "es", string>;
  settings: Setting[];
}

/**
 * The order here is the order on the page. The two settings under account preferences both require
 * signing in, so a guest loses that whole group and sees two sections instead of three. To hide a
 * new setting from guests, set requiresAuth on it; the group needs no mark of its own.
 */
const groups: Group[] = [
  {
    cardName: "APPLICATION_SETTINGS_ACCOUNT_PREFERENCES_CARD",
    title: { en: "Account preferences", es: "Preferencias de la cuenta" },
    settings: [
      {
        id: "profile",
        iconType: "PersonCheck",
        title: { en: "Sign-in and profile", es: "Inicio de sesión y perfil" },
        url: "/acctmgmt/passthrough/settings",
        requiresAuth: true,
      },
      {
        id: "notifications",
        iconType: "Bell",
        title: { en: "Notifications", es: "Notificaciones" },
        url: "native://notificationSettings",
        requiresAuth: true,
      },
    ],
  },
  {
    cardName: "APPLICATION_SETTINGS_FEEDBACK_CARD",
    title: { en: "Feedback", es: "Comentarios" },
    settings: [
      {
        id: "feedback",
        iconType: "VozidiChat",
        title: { en: "Tell us what you think", es: "Dinos lo que piensas" },
        url: "/survey/app-feedback",
      },
    ],
  },
  {
    cardName: "APPLICATION_SETTINGS_POLICIES_AND_PERMISSIONS_CARD",
    title: { en: "Policies and permissions", es: "Políticas y permisos" },
    settings: [
      {
        id: "privacy",
        iconType: "CheckShieldSM",
        title: { en: "Privacy notice", es: "Aviso de privacidad" },
        url: "/legal/privacy",
      },
      {
        id: "terms",
        iconType: "Document",
        title: { en: "Terms of use", es: "Términos de uso" },
        url: "/legal/terms",
      },
    ],
  },
];

/** The settings of the app, a card for each group of them. */
const page: TreePage = forGuests(({ language, customer }) => ({
  sections: groups
    .filter(({ settings }) => customer || settings.some(({ requiresAuth }) => !requiresAuth))
    .map(({ cardName, title, settings }, index) => ({
      id: index + 1,
      subSections: [
        {
          id: 1,
          title: title[language],
          cards: [
            {
              id: 1,
              name: cardName,
              data: {
                items: settings
                  .filter(({ requiresAuth }) => customer || !requiresAuth)
                  .map(({ id, iconType, title, url, requiresAuth = false }) => ({
                    id,
                    iconType,
                    title: title[language],
                    requiresAuth,
                    cta: { url },
                    ctaAnalytics: { linkPosition: "Body" },
                  })),
              },
            },
          ],
        },
      ],
    })),
  analytics: {
    pageLoad: {
      friendlyPageName: "Account settings",
      locationUrl: "/myquarvelapp/virtual/accountSettings",
      pageFunction: "Account Management",
      lineOfBusiness: "Crossproduct",
      flowCode: "NA",
    },
  },
}));

export default page;
