/*
 * Draws the full-screen version of the step where a phone is named by its IMEI. `useTradeInIMEI`
 * holds the number, the device found for it, the scanner's state and the requests; this page picks
 * a loader, an error or the form from that and lays it out in `TradeInPage`. Typing and scanning
 * both feed the same `id`, and the device that the hook returns opens the button to the next step.
 * The way out comes from `TradeInContext`, so a provider has to stand above.
 */
import { PageName } from "@quarvel/core/analytics";
import { BarcodeScannerSheet, DeviceIdField, ValidationBadgeFS } from "@quarvel/features/buying/device-id";
import {
  ImeiLoaderPage,
  tradeInImeiTestIds as ids,
  imeiText,
  useTradeInIMEI,
} from "@quarvel/features/trade-in/imei";
import {
  TradeInContext,
  TradeInStack,
  type TradeInStepProps,
  tradeInText,
  useTradeInPageLoad,
} from "@quarvel/features/trade-in/offers";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { useContext } from "react";
import { TradeInPage } from "./parts";

/** Names a phone by its IMEI, typed or scanned. */
export function TradeInIMEIFSPage(props: TradeInStepProps) {
  // The three hook calls here come before the early returns, as React needs them in the same order
  // on each render. A further hook has to join them up here.
  const page = useTradeInIMEI(props);
  const { labels, id, device } = page;
  // May be missing, in which case the error page leaves out the button for going on without a
  // trade-in.
  const { onDecline } = useContext(TradeInContext);
  useTradeInPageLoad(PageName.CHECK_YOUR_DEVICE_PAGE, props.routeParams.flowCode);

  // Tested before the labels, so that labels still being loaded don't bring up the error page.
  if (page.isLoading) return <ImeiLoaderPage />;
  // Keeps the frame and its `step` but has no title and no footer, since there is no form to
  // complete. Choosing from the list stays open, so a failed load doesn't end the trade-in. After
  // this return `labels` is known to be defined.
  if (!labels)
    return (
      <TradeInPage step={TradeInStack.IMEI_PAGE}>
        <PageError title={tradeInText("tradeInSteps.imeiNotLoaded")} onRetry={page.reload} />
        <Button
          variant="frameless"
          label={tradeInText("tradeInSteps.chooseFromList")}
          onPress={page.openRegularFlow}
        />
        {onDecline && (
          <Button variant="frameless" label={tradeInText("tradeInSteps.goOnWithout")} onPress={onDecline} />
        )}
      </TradeInPage>
    );
  // The button stays disabled until there is a `device`, and the badge appears on the same
  // condition, so the customer sees which phone they go on with. The scan row needs the label for
  // a missing camera permission; without that text the row is left out, and typing or the list
  // remains.
  return (
    <TradeInPage
      step={TradeInStack.IMEI_PAGE}
      title={imeiText("tradeInImei.title")}
      subtitle={imeiText("tradeInImei.hint")}
      footer={
        <Button
          testID={ids.DeviceValidationNextButton}
          label={tradeInText("tradeInSteps.next")}
          disabled={!device}
          showSpinner={page.isAsking}
          onPress={() => void page.onNextCallHyla()}
        />
      }
    >
      <DeviceIdField
        id={id}
        label={imeiText("tradeInImei.imei")}
        testID={ids.ImeiValidationInput}
        iconTestIds={ids}
        onPressToolTip={page.openHelp}
      />
      {device && (
        <ValidationBadgeFS
          validationState={ValidationState.VALID}
          title={device.name}
          subtitle={device.capacity}
        />
      )}
      <Rows>
        {labels.missingCameraPermissionText && (
          <Row
            testID={ids.ScanImeiBarcodeButton}
            icon={<MyQuarvelIcons.Camera size={IconSize._MD} colorKey="iconLink" />}
            title={labels.scanIMEI}
            onPress={() => void page.showImeiScanModal()}
          />
        )}
        <Row
          icon={<MyQuarvelIcons.InformationCircle size={IconSize._MD} colorKey="iconLink" />}
          title={imeiText("tradeInImei.whereIsIt")}
          onPress={page.openHelp}
        />
        <Row
          testID={ids.regularFlowButton}
          icon={<MyQuarvelIcons.Devices size={IconSize._MD} colorKey="iconLink" />}
          title={tradeInText("tradeInSteps.chooseFromList")}
          onPress={page.openRegularFlow}
        />
      </Rows>
      <BarcodeScannerSheet {...page.scan} onScanned={(_field, code) => id.change(code)} />
    </TradeInPage>
  );
}
