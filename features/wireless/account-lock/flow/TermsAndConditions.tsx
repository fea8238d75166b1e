/*
 * Shows the terms as rendered HTML under their title. They are part of the lock status, so the
 * step reads them from the same query as the confirm step and needs no route params. Without terms
 * it offers a retry instead.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { useGetWirelessAccountLockStatusQuery } from "../state";
import { BackButton, StepNotLoaded, StepTitle } from "./stepParts";
import { wirelessAccountLockTestIds as testIds } from "./testIds";
import { WirelessAccountLockBaseScreen } from "./WirelessAccountLockBaseScreen";

export function TermsAndConditions({ navigation }: ScreenProps<"WalTermsAndConditions">) {
  // The confirm step links here only once the status holds terms with content, so the answer is
  // normally at hand already.
  const { data, refetch } = useGetWirelessAccountLockStatusQuery();
  return (
    <WirelessAccountLockBaseScreen
      step="terms"
      testID={testIds.TermsAndConditionsScreen}
      footer={<BackButton onPress={() => navigation.goBack()} />}
    >
      {data?.terms ? (
        <>
          <StepTitle title={data.terms.title} />
          <HtmlRenderContent htmlText={data.terms.content} />
        </>
      ) : (
        <StepNotLoaded onRetry={refetch} />
      )}
    </WirelessAccountLockBaseScreen>
  );
}
