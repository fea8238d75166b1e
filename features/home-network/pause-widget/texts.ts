import { registerTexts } from "@quarvel/core/i18n";

export const text = registerTexts({
  en: {
    pauseWidget: {
      pause: "Pause {{name}}",
      resume: "Resume {{name}}",
      details: "Details of {{name}}",
      previous: "Preceding item",
      next: "Following item",
      place: "{{page}} of {{pages}}",
      active: "Tap to pause the internet",
      paused: "Paused. Tap to resume",
      pausedUntil: "Paused until {{time}}",
      inDowntime: "In downtime",
    },
  },
  es: {
    pauseWidget: {
      pause: "Pausar {{name}}",
      resume: "Reanudar {{name}}",
      details: "Detalles de {{name}}",
      previous: "Elemento anterior",
      next: "Elemento siguiente",
      place: "{{page}} de {{pages}}",
      active: "Toca para pausar el internet",
      paused: "En pausa. Toca para reanudar",
      pausedUntil: "En pausa hasta {{time}}",
      inDowntime: "En descanso",
    },
  },
});
