import { sendOrLook, useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { type FormTemplate, failureToast, reportOutcome } from "@quarvel/features/call-assistant/common";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { showToast } from "@quarvel/ui/library/toast";
import { validateData } from "./choices";
import type { PreferencesData, UpdatePreferencesBody } from "./records";
import { readPreferences, useUpdatePreferencesMutation } from "./state";
import { useWizard } from "./useCustomizationNavigationHook";

/** Nobody can tell of a choice that the answer leaves out. */
function isStored(body: UpdatePreferencesBody, data: PreferencesData): boolean | undefined {
  const stored: UpdatePreferencesBody = {
    ...validateData(data),
    name: data.nameCustomization.selectedName,
  };
  const choices = Object.entries(body).filter(([, value]) => value !== undefined);
  const storedAs = (key: string) => stored[key as keyof typeof stored];
  if (choices.every(([key, value]) => storedAs(key) === value)) return true;
  return choices.every(([key]) => storedAs(key)) ? false : undefined;
}

/** Saves a step's choices. After a failure the wizard stands where it was, with all that was chosen. */
export function useSave(template: FormTemplate | undefined, onSaved: () => void) {
  const { setName } = useWizard();
  const { goOnInFront } = useOwnPage();
  const [update] = useUpdatePreferencesMutation();

  return useSend(
    async (body: UpdatePreferencesBody): Promise<ServiceResult<unknown, unknown>> => {
      const outcome = await sendOrLook({
        name: { thing: `call assistant's ${Object.keys(body)}`, wish: body },
        send: () => until<unknown, unknown>(update(body).unwrap()),
        look: readPreferences,
        isMade: (data) => isStored(body, data),
      });
      const [failure] = outcome;
      reportOutcome(template, failure);
      // Also for whoever has gone back meanwhile.
      if (!failure && body.name) setName(body.name);
      return outcome;
    },
    { onSent: () => void goOnInFront(onSaved), tellFailure: (error) => showToast(failureToast(error)) },
  );
}
