import type { LinkClick } from "@quarvel/core/analytics";
import { PersonalAssistantPreferencesNavigatorScreens as Step } from "@quarvel/features/call-assistant/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { createContext, useContext, useState } from "react";
import { type Choices, validateData } from "./choices";
import type { PreferencesData } from "./records";

/** The steps that the dots count, with their pages: the name takes two. */
export const countedSteps = ({ hasNameStep }: PreferencesData): string[][] => [
  [Step.EDIT],
  [Step.PLAY],
  ...(hasNameStep ? [[Step.NAME_ENTRY_POINT, Step.NAME_CUSTOMIZATION]] : []),
  [Step.CONTACT_LIST],
];

/** What the wizard remembers while it is open, and its way out. */
export function useCustomizationNavigationHook(data: PreferencesData, close: () => void) {
  const [choices, setChoices] = useState<Choices>(() => validateData(data));
  const [name, setName] = useState(data.nameCustomization.selectedName ?? "");
  const [typedName, typeName] = useState(name);
  return {
    data,
    choices,
    choose: (choice: Choices) => setChoices((before) => ({ ...before, ...choice })),
    /** As callers hear it. */
    name,
    setName,
    /** As it is to be, once it is saved. */
    typedName,
    typeName,
    /** Ends the wizard, and reports what ended it. */
    skipFlow(linkClick?: LinkClick) {
      reportClick(linkClick);
      close();
    },
  };
}

type Wizard = ReturnType<typeof useCustomizationNavigationHook>;

const WizardContext = createContext<Wizard | undefined>(undefined);

export const WizardProvider = WizardContext;

export function useWizard(): Wizard {
  const wizard = useContext(WizardContext);
  if (!wizard) throw new Error("A step of the preferences stands outside of the wizard");
  return wizard;
}
