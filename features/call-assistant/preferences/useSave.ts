import type { LinkClick } from "@quarvel/core/analytics";
import { mayHaveArrived } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { failureToast, reportOutcome } from "@quarvel/features/call-assistant/common";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { showToast } from "@quarvel/ui/library/toast";
import { validateData } from "./choices";
import type { UpdatePreferencesBody } from "./records";
import { useLazyGetPreferencesDataQuery, useUpdatePreferencesMutation } from "./state";
import { useWizard } from "./useCustomizationNavigationHook";

type FormTemplate = LinkClick & { eventCode?: string };

/** Saves a step's choices. After a failure the wizard stands where it was, with all that was chosen. */
export function useSave(template: FormTemplate | undefined, onSaved: () => void) {
  const { setName } = useWizard();
  const { goOnInFront } = useOwnPage();
  const [update] = useUpdatePreferencesMutation();
  const [read] = useLazyGetPreferencesDataQuery();

  /** After a lost answer the stored preferences tell. */
  async function isStored(body: UpdatePreferencesBody): Promise<boolean> {
    const [, data] = await until(read().unwrap());
    const stored: UpdatePreferencesBody = {
      ...validateData(data),
      name: data?.nameCustomization?.selectedName,
    };
    return Object.entries(body).every(([key, value]) => stored[key as keyof typeof stored] === value);
  }

  return useSend(
    async (body: UpdatePreferencesBody): Promise<ServiceResult<unknown, unknown>> => {
      const [error, answer] = await until<unknown, unknown>(update(body).unwrap());
      const failure = error && mayHaveArrived(error) && (await isStored(body)) ? undefined : error;
      reportOutcome(template, failure);
      if (failure) return [failure, undefined];
      // Also for who has gone back meanwhile.
      if (body.name) setName(body.name);
      return [undefined, answer];
    },
    { onSent: () => void goOnInFront(onSaved), onFailed: (error) => showToast(failureToast(error)) },
  );
}
