import { AddToCalendarCard } from "@quarvel/frame/prompts/launch-reminder";
import type { ComingSoon } from "./comingSoon";

interface ComingSoonCardProps {
  comingSoon: ComingSoon;
  deviceName?: string;
}

/** The same on a phone's page, before anybody has pressed. */
export const ComingSoonCard = ({ comingSoon, deviceName }: ComingSoonCardProps) => (
  <AddToCalendarCard
    title={comingSoon.toastMessageTitle}
    description={comingSoon.toastMessageBody}
    reminder={comingSoon.addToCalendar}
    deviceName={deviceName}
  />
);
