import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    lineControls: {
      pause: "Pause data",
      resume: "Resume data",
      pausedUntil: "Paused until {{time}}",
      status: {
        Active: "Active",
        Paused: "Paused",
        ScheduledPause: "In downtime",
        Blocked: "Blocked",
        Suspended: "Suspended",
      },
    },
  },
  es: {
    lineControls: {
      pause: "Pausar los datos",
      resume: "Reanudar los datos",
      pausedUntil: "En pausa hasta {{time}}",
      status: {
        Active: "Activa",
        Paused: "En pausa",
        ScheduledPause: "En descanso",
        Blocked: "Bloqueada",
        Suspended: "Suspendida",
      },
    },
  },
});
