import type { LinkClick } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { until } from "@quarvel/core/utils/pure";
import { failureToast, reportOutcome } from "@quarvel/features/call-assistant/common";
import { showToast } from "@quarvel/ui/library/toast";
import type { UpdatePreferencesBody } from "./records";
import { useUpdatePreferencesMutation } from "./state";

type FormTemplate = LinkClick & { eventCode?: string };

/** Saves a step's choices. After a failure the wizard stands where it was, with all that was chosen. */
export function useSave(template: FormTemplate | undefined, onSaved: () => void) {
  const [update] = useUpdatePreferencesMutation();
  return useSend(
    async (body: UpdatePreferencesBody) => {
      const outcome = await until<unknown, unknown>(update(body).unwrap());
      reportOutcome(template, outcome[0]);
      return outcome;
    },
    { onSent: onSaved, onFailed: (error) => showToast(failureToast(error)) },
  );
}
