/*
 * Names the assistant's pictures, sounds and video by URL, and reads their content when one is
 * asked for. mediaUrl and iconUrl write the addresses into page data; mediaFile takes the last
 * part of such an address and finds the file again through the same tables.
 */
import { readFileSync } from "node:fs";
import type { GuestCall } from "../../frame/routes";

export const CALL_ASSISTANT_PATH = "/content/call-assistant";

/** Made by tools/callAssistantMedia.mjs. */
const FILES: Record<string, string> = {
  "screening.mp4": "video/mp4",
  "first.jpg": "image/jpeg",
  "last.jpg": "image/jpeg",
  "femaleFormal.mp3": "audio/mpeg",
  "femaleFriendly.mp3": "audio/mpeg",
  "maleFormal.mp3": "audio/mpeg",
  "maleFriendly.mp3": "audio/mpeg",
};

/**
 * The keys appear in URLs, the values are glyph names of the icon package: “calls.svg” is served
 * from phone-call.svg.
 */
const ICONS = {
  calls: "phone-call",
  list: "list-bullets",
  topics: "prohibit",
  preferences: "sliders-horizontal",
  pause: "pause-circle",
  play: "play-circle",
  off: "power",
  search: "magnifying-glass",
  caller: "user-circle",
  warning: "warning-circle",
  offline: "wifi-slash",
  assistant: "user-sound",
  shield: "shield-check",
  transcript: "chat-text",
  takeover: "phone-transfer",
};
type Icon = keyof typeof ICONS;

type At = Pick<GuestCall, "site">;

export const mediaUrl = ({ site }: At, file: string) => `${site}${CALL_ASSISTANT_PATH}/${file}`;
export const iconUrl = (call: At, icon: Icon) => mediaUrl(call, `${icon}.svg`);

interface MediaFile {
  type: string;
  content: Buffer;
}

export function mediaFile(name: string): MediaFile | undefined {
  const icon = name.replace(/\.svg$/, "");
  // Own keys alone count, so a name such as “constructor” finds no glyph.
  if (Object.hasOwn(ICONS, icon)) {
    const glyph = import.meta.resolve(`@phosphor-icons/core/regular/${ICONS[icon as Icon]}.svg`);
    return { type: "image/svg+xml", content: readFileSync(new URL(glyph)) };
  }
  if (!Object.hasOwn(FILES, name)) return undefined;
  return { type: FILES[name]!, content: readFileSync(new URL(`./media/${name}`, import.meta.url)) };
}
