import type { CoachMarkStep } from "@quarvel/features/home/coach-marks";
import type { Language } from "../../frame/language";

type Words = [title: string, description: string];

const tab = (place: number) => ({ tab: place, tabCount: 5 });

const STEPS: ({ target: CoachMarkStep["target"] } & Record<Language, Words>)[] = [
  {
    target: tab(1),
    en: ["All your services", "Your lines and your internet, with their plans and devices."],
    es: ["Todos tus servicios", "Tus líneas y tu internet, con sus planes y dispositivos."],
  },
  {
    target: tab(2),
    en: ["You’re in control", "See what is connected, and pause it when it’s time for a break."],
    es: ["Tú tienes el control", "Mira qué está conectado y páusalo cuando toque descansar."],
  },
  {
    target: tab(4),
    en: ["Ask us anything", "Get an answer at any hour, or reach a person."],
    es: ["Pregúntanos lo que sea", "Obtén una respuesta a cualquier hora o habla con una persona."],
  },
  {
    target: { headerButton: "messageCenter" },
    en: ["Your messages", "A dot on the bell means that there is news for you."],
    es: ["Tus mensajes", "Un punto en la campana indica que tienes novedades."],
  },
  {
    target: { headerButton: "profile" },
    en: ["Bills and settings", "Pay, see past bills and change your settings in your account."],
    es: ["Facturas y ajustes", "Paga, consulta facturas anteriores y cambia tus ajustes en tu cuenta."],
  },
];

export const walkthroughSteps = (language: Language): CoachMarkStep[] =>
  STEPS.map(({ target, [language]: [title, description] }) => ({ target, title, description }));
