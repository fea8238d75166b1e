import type { en } from "./texts.en";

export const es: typeof en = {
  addToCalendarPermissions: {
    description: "Para guardar este evento, permite que myQuarvel use el calendario de tu {device}.",
    thisDevice: "dispositivo",
  },
};
