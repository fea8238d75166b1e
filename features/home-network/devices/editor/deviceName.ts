/*
 * Checks a device name for length first and for characters second, and returns the text for the
 * first check that fails.
 */
import {
  ALLOWED_SPECIAL_CHARS,
  hasOnlyNameCharacters,
  refusedCharactersText,
} from "@quarvel/features/home-network/controls";
import { MAX_DEVICE_NAME_LENGTH, MIN_DEVICE_NAME_LENGTH } from "@quarvel/features/home-network/names";
import { text } from "../texts";

/** What is wrong with a name; nothing when it may be saved. */
export function getDeviceNameValidationMessage(trimmedName: string): string | undefined {
  // Both bounds are themselves allowed. `length` counts UTF-16 units, so one emoji can count as
  // two or more.
  const { length } = trimmedName;
  if (length < MIN_DEVICE_NAME_LENGTH || length > MAX_DEVICE_NAME_LENGTH)
    return text("homeDevices.editor.nameLength");
  if (hasOnlyNameCharacters(trimmedName)) return undefined;
  // Two sentences joined by a space: which characters were refused, then which special ones are
  // allowed.
  return [
    text("homeDevices.editor.refusedCharacters", { characters: refusedCharactersText(trimmedName) }),
    text("homeDevices.editor.nameCharacters", { characters: ALLOWED_SPECIAL_CHARS }),
  ].join(" ");
}
