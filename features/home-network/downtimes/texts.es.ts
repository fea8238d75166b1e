import type { en } from "./texts.en";

export const es: typeof en = {
  downtimes: {
    everyDay: "Todos los días",
    weekdays: "Entre semana",
    weekends: "Fines de semana",
    setTime: "Elegir hora",
    clockAtHome: "Estas horas siguen el reloj de tu hogar.",
    clockOfZone: "Zona horaria: {{zone}}",
    clock: "las {{time}}",
    clockAtOne: "la {{time}}",
    days: {
      Sun: "Domingo",
      Mon: "Lunes",
      Tue: "Martes",
      Wed: "Miércoles",
      Thu: "Jueves",
      Fri: "Viernes",
      Sat: "Sábado",
    },
    shortDays: { Sun: "Dom", Mon: "Lun", Tue: "Mar", Wed: "Mié", Thu: "Jue", Fri: "Vie", Sat: "Sáb" },
  },
};
