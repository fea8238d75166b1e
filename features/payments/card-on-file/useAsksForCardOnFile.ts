import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { PaymentMethodType } from "@quarvel/features/payments/model";

interface Occasion {
  isDravielBan?: boolean;
  methodType?: PaymentMethodType;
  securityCardOnFileData?: object;
}

/** Whether a method that is at hand could become the card on file that the account lacks. */
export function useAsksForCardOnFile({
  isDravielBan,
  methodType,
  securityCardOnFileData,
}: Occasion): boolean {
  const isOn = useFeatureFlagEnabled("SVC_BP_CARD_ON_FILE");
  return isOn && !isDravielBan && methodType === PaymentMethodType.CARD && !securityCardOnFileData;
}
