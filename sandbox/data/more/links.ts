/*
 * Keeps the rows of the More tab in one table and hands them out by name in the language asked
 * for. A row leads either to a native flow of the app or to an address. Callers choose both the
 * rows and their order, since moreLinks returns them just as they were named.
 */
import { NativeUrl } from "@quarvel/core/types";
import type { MoreItem } from "@quarvel/features/more";
import type { Language, Localized } from "../../frame/language";

/**
 * A MoreItem before its language is chosen: title and description hold both languages, and the
 * other fields are already final.
 */
type Link = Omit<MoreItem, "title" | "description"> & { title: Localized; description?: Localized };

const flow = (nativeFlowId: string) => ({ nativeFlowId, linkDestinationUrl: `native://${nativeFlowId}` });

/**
 * Checked with "satisfies" so that the exact keys survive; moreLinks takes its permitted names
 * from them, and an unknown name fails to compile.
 */
const LINKS = {
  settings: { title: { en: "Settings", es: "Configuración" }, icon: "settings", ...flow("moreTabSettings") },
  guestOptions: {
    title: { en: "Guest options", es: "Opciones de invitado" },
    icon: "settings",
    ...flow("guestOptions"),
  },
  support: { title: { en: "Support", es: "Ayuda" }, icon: "exploreMore", url: "/support" },
  apps: {
    title: { en: "More Quarvel apps", es: "Más apps de Quarvel" },
    icon: "moreApp",
    ...flow("more-apps"),
  },
  feedback: {
    title: { en: "Give us feedback", es: "Danos tu opinión" },
    icon: "star",
    url: "/survey/app-feedback",
  },
  policies: {
    title: { en: "Policies and permissions", es: "Políticas y permisos" },
    icon: "book",
    ...flow("policiesAndPermissions"),
  },
  license: {
    title: { en: "License agreement", es: "Acuerdo de licencia" },
    icon: "book",
    ...flow("licenseAgreement"),
  },
  privacyChoices: {
    title: { en: "Your privacy choices", es: "Tus opciones de privacidad" },
    icon: "lock",
    url: "/legal/privacy-choices",
  },
  notifications: {
    title: { en: "Notification settings", es: "Configuración de notificaciones" },
    description: { en: "Choose what the app tells you", es: "Elige qué te avisa la app" },
    icon: "alert",
    ...flow("notificationSettings"),
  },
  emails: {
    title: { en: "Email and text settings", es: "Correos y mensajes de texto" },
    description: { en: "Where bills and alerts are sent", es: "A dónde enviamos facturas y alertas" },
    icon: "settings",
    url: "/acctmgmt/myprofile/overview",
  },
  permissions: {
    title: { en: "App permissions", es: "Permisos de la app" },
    description: { en: "Location, camera and notifications", es: "Ubicación, cámara y notificaciones" },
    icon: "settings",
    ...flow("systemSettings"),
  },
  privacy: {
    title: { en: "Privacy notice", es: "Aviso de privacidad" },
    icon: "book",
    url: "/legal/privacy",
  },
  terms: { title: { en: "Terms of use", es: "Términos de uso" }, icon: "book", url: "/legal/terms" },
  stores: {
    title: { en: "Find a store", es: "Encuentra una tienda" },
    icon: "exploreMore",
    url: NativeUrl.FIND_STORE,
  },
  tellira: {
    title: { en: "Manage Tellira", es: "Administrar Tellira" },
    icon: "moreApp",
    url: "/acctmgmt/tellira",
  },
} satisfies Record<string, Link>;

/** The rows of the More tab's menu and pages, by name. */
export const moreLinks = (language: Language, ...names: (keyof typeof LINKS)[]): MoreItem[] =>
  names.map((name) => {
    // The Link type is needed because some entries have no description, and their exact types
    // wouldn't let it be read. Taking both texts out first leaves the rest to be copied as it
    // stands.
    const { title, description, ...link }: Link = LINKS[name];
    // A row without a description gets the key with the value undefined.
    return { ...link, title: title[language], description: description?.[language] };
  });
