import { capitalize } from "@quarvel/core/utils/pure";
import type { Option, PreferencesData } from "./records";

export interface Choices {
  voiceGender?: string;
  voiceStyle?: string;
  selectedColor?: string;
}

/** The option's own spelling of a stored value; one that is no longer offered is no choice. */
function offered(options: Option[] | undefined, stored: string | undefined): string | undefined {
  if (!stored) return undefined;
  return options?.find(({ value }) => value?.toUpperCase() === stored.toUpperCase())?.value;
}

export function validateData(data: Partial<Pick<PreferencesData, "edit">> | undefined): Choices {
  const { voice, color } = data?.edit ?? {};
  return {
    voiceGender: offered(voice?.genderRadio, voice?.selectedVoiceGender),
    voiceStyle: offered(voice?.styleRadio, voice?.selectedVoiceStyle),
    selectedColor: offered(color?.colorRadio, color?.selectedColor),
  };
}

/** The address of the recording for a voice: "femaleFriendly" is its name in the table. */
export function buildVoiceExample(
  gender: string | undefined,
  style: string | undefined,
  examples: Record<string, string> | undefined,
): string | undefined {
  if (!gender || !style) return undefined;
  return examples?.[gender.toLowerCase() + capitalize(style.toLowerCase())];
}
