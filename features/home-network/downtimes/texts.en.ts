export const en = {
  downtimes: {
    everyDay: "Every day",
    weekdays: "Weekdays",
    weekends: "Weekends",
    setTime: "Set time",
    clockAtHome: "These times follow the clock at your home.",
    clockOfZone: "Time zone: {{zone}}",
    clock: "{{time}}",
    clockAtOne: "{{time}}",
    days: {
      Sun: "Sunday",
      Mon: "Monday",
      Tue: "Tuesday",
      Wed: "Wednesday",
      Thu: "Thursday",
      Fri: "Friday",
      Sat: "Saturday",
    },
    shortDays: { Sun: "Sun", Mon: "Mon", Tue: "Tue", Wed: "Wed", Thu: "Thu", Fri: "Fri", Sat: "Sat" },
  },
};
