/*
 * Asks the login module for a third-party authentication and notes in the store whether it brought
 * a proof. While the feature flag is off, a send ends without an error and without asking.
 * `isMissing` is worked out from the flag and the store, not from the last send.
 */
import { featureFlagsManager, useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useSend } from "@quarvel/core/sending";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { until } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { selectSafeGuardStatus, setHasAccessToken } from "./state";

/** Only who has proven that they are the customer may save locks. Going on without a proof is possible, saving not. */
export function useProof(onSettled?: () => void) {
  const dispatch = useAppDispatch();
  const { hasAccessToken } = useAppSelector(selectSafeGuardStatus);
  const isNeeded = useFeatureFlagEnabled("SVC_ENABLE_SAFEGUARD_EAP");

  const { send, isSending } = useSend(
    async () => {
      if (!featureFlagsManager.getFeatureFlag("SVC_ENABLE_SAFEGUARD_EAP")) return [undefined, true] as const;
      const [error, proof] = await until(loginModule.performThirdPartAuthentication());
      if (error) return [error, undefined];
      // An answer without a proof is noted as false, yet the send still returns no error, so the
      // customer can go on without one.
      dispatch(setHasAccessToken(!!proof));
      return [undefined, true];
    },
    { onSent: onSettled },
  );
  return { prove: send, isProving: isSending, isMissing: isNeeded && !hasAccessToken };
}
