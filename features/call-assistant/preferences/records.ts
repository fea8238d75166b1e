import type { PageLoad } from "@quarvel/core/analytics";
import type { ButtonRecord, FormTemplate } from "@quarvel/features/call-assistant/common";

export interface Option {
  value: string;
  label: string;
}

interface Step {
  title: string;
  description: string;
  analytics?: { pageLoad?: PageLoad };
}

interface EditStep extends Step {
  voice?: {
    genderLabel: string;
    genderRadio?: Option[];
    selectedVoiceGender?: string;
    styleLabel: string;
    styleRadio?: Option[];
    selectedVoiceStyle?: string;
    exampleLabel: string;
    /** "femaleFriendly" and the like, with the address of a recording. */
    examples?: Record<string, string>;
  };
  color?: { label: string; colorRadio?: Option[]; selectedColor?: string };
  button: ButtonRecord;
}

export interface OutroStep extends Step {
  button: ButtonRecord;
}

export interface PreferencesData {
  intro: Step & { button: ButtonRecord };
  edit: EditStep;
  play: Step & { button: ButtonRecord; saveFormResponse?: FormTemplate };
  nameEntryPoint: Step & {
    /** "[[name]]" stands for the name in the greeting. */
    greeting?: string;
    changeButton: ButtonRecord;
    keepButton: ButtonRecord;
  };
  nameCustomization: Step & {
    fieldLabel: string;
    selectedName?: string;
    maxLength?: number;
    button: ButtonRecord;
    saveFormResponse?: FormTemplate;
  };
  outro: OutroStep;
  /** The back end lets the customer choose the name that callers hear. */
  hasNameStep: boolean;
}

export type SentPreferences = Partial<Omit<PreferencesData, "hasNameStep">>;

/** What is left out stays as it is. */
export interface UpdatePreferencesBody {
  voiceGender?: string;
  voiceStyle?: string;
  selectedColor?: string;
  name?: string;
}
