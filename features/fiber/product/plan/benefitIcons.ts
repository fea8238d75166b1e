/*
 * Turns the server's icon ids into names from the icon set, with one table for each look.
 */
import type { MyQuarvelIcons } from "@quarvel/ui/icons/ds";

/**
 * Ties the tables to icons that exist, so a misspelt name does not compile.
 */
type IconName = keyof typeof MyQuarvelIcons;

/** The server has words of its own for each generation. */
const classicIcons: Record<string, IconName | undefined> = {
  MULTIPLE_DEVICES_ICON: "Devices",
  MULTIPLE_DEVICES_AT_ONCE_ICON: "Telepresence",
  GAMING_ICON: "GameController",
  BINGE_STREAMING_ICON: "PlayCircle",
  HD_STREAMING_ICON: "Tv",
  MULTIPLE_USERS_ICON: "PersonGroup",
  CONNECTED_HOME_ICON: "TotalHome",
  HOME_WORKPLACE_TECH_ICON: "Tag",
  CONSISTENT_CONNECTIVITY_ICON: "Wifi",
  SHARING_ICON: "CloudUpload",
  IMMERSIVE_ICON: "Accessibility",
  CUTTING_EDGE_TECH_ICON: "Fiber",
  APPS_ICON: "Apps",
};

const icons: Record<string, IconName | undefined> = {
  PLAY_CIRCLE: "PlayCircle",
  APPS: "Apps",
  TELEPRESENCE: "Telepresence",
  DEVICES: "Devices",
  GAME_CONTROLLER: "GameController",
  PERSON_GROUP: "PersonGroup",
  TV: "Tv",
  MORE_WAYS_TO_WATCH: "MoreWaysToWatch",
  TOTAL_HOME: "TotalHome",
  EXTERNAL_SPEAKER: "ExternalSpeaker",
  WIFI: "Wifi",
  CLOUD_UPLOAD: "CloudUpload",
  ACCESSIBILITY: "Accessibility",
  FIBER: "Fiber",
};

/**
 * The brackets make the fallback apply to the lookup in either table. HD_STREAMING_ICON gives "Tv"
 * in the classic look and "Check" in the newer one, and with TV it is the other way round.
 */
export const benefitIcon = (iconId: string, isClassic: boolean): IconName =>
  (isClassic ? classicIcons : icons)[iconId] ?? "Check";
