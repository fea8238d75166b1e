export { AddToCalendarCard } from "./AddToCalendarCard";
export { default as AddToCalenderButton } from "./AddToCalenderButton";
export { type LaunchReminder, remindOfLaunch, useIsReminderSaved } from "./reminder";
