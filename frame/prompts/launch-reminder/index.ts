export { AddToCalendarCard } from "./AddToCalendarCard";
export { default as AddToCalenderButton } from "./AddToCalenderButton";
export { isReminderSaved, type LaunchReminder, remindOfLaunch, useIsReminderSaved } from "./reminder";
