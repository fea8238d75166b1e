import { getCTAButton, useOpener } from "@quarvel/features/bills/links";
import { openOneClickPayment } from "@quarvel/features/payments/openers";
import { loginModule } from "@quarvel/frame/login/module";
import { NATIVE_FLOW_ID } from "@quarvel/frame/navigation/native-flow";
import { HandoffType } from "@quarvel/frame/navigation/url-handler";
import { InternetServiceDefaultCard } from "./InternetServiceDefaultCard";
import type { InternetService } from "./internetService";

const SERVICE_NAME = "Internet";

/** A service that stands still for an unpaid bill, with the row that pays it. */
export default function InternetServiceSuspendedCard(service: InternetService) {
  const { open, isOpening } = useOpener(() => {
    const account = service.id || (loginModule.getCredentials()?.ctn ?? "");
    return openOneClickPayment(account, undefined, undefined, SERVICE_NAME);
  });
  const payment = getCTAButton({
    ctaButton: { title: "", nativeFlowId: NATIVE_FLOW_ID.oneClickPayment, handoffType: HandoffType.BRENLOW },
    accountNumber: service.id,
    serviceName: SERVICE_NAME,
    openNativeScreen: open,
  });
  return (
    <InternetServiceDefaultCard
      ctas={[service.cta && { ...service.cta, onPress: payment?.onPress, showSpinner: isOpening }]}
      {...service}
    />
  );
}
