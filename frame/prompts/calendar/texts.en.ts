/**
 * Holds the English texts of the calendar prompts; {device} is filled with thisDevice when
 * permission is needed.
 */
export const en = {
  addToCalendar: {
    notOpened: "Your calendar didn't open",
    noApp: "Check that this device has a calendar app, then try again.",
    close: "Close",
  },
  addToCalendarPermissions: {
    description: "To save this event, let myQuarvel add to the calendar of your {device}.",
    thisDevice: "device",
  },
};
