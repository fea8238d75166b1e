export const en = {
  addToCalendarPermissions: {
    description: "To save this event, let myQuarvel add to the calendar of your {device}.",
    thisDevice: "device",
  },
};
