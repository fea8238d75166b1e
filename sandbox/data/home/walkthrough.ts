/*
 * Holds the texts of the app's walkthrough in both languages and gives them out as steps in the
 * one asked for.
 */
import type { WalkthroughContent } from "@quarvel/features/home/flagship";
import type { Language } from "../../frame/language";

type Words = [title: string, description: string];

/**
 * The order here is the order of the steps. The Record type makes the compiler refuse a step that
 * lacks a language.
 */
const STEPS: Record<Language, Words>[] = [
  {
    en: ["All your services", "Your lines and your internet, with their plans and devices."],
    es: ["Todos tus servicios", "Tus líneas y tu internet, con sus planes y dispositivos."],
  },
  {
    en: ["You’re in control", "See what is connected, and pause it when it’s time for a break."],
    es: ["Tú tienes el control", "Mira qué está conectado y páusalo cuando toque descansar."],
  },
  {
    en: ["Ask us anything", "Get an answer at any hour, or reach a person."],
    es: ["Pregúntanos lo que sea", "Obtén una respuesta a cualquier hora o habla con una persona."],
  },
  {
    en: ["Your messages", "A dot on the bell means that there is news for you."],
    es: ["Tus mensajes", "Un punto en la campana indica que tienes novedades."],
  },
  {
    en: ["Bills and settings", "Pay, see past bills and change your settings in your account."],
    es: ["Facturas y ajustes", "Paga, consulta facturas anteriores y cambia tus ajustes en tu cuenta."],
  },
];

/**
 * The computed key picks the pair of one language, which is then taken apart by position: "es"
 * makes "Tus mensajes" the title of the fourth step.
 */
export const walkthroughSteps = (language: Language): WalkthroughContent["steps"] =>
  STEPS.map(({ [language]: [title, description] }) => ({ title, description }));
