import { PageName } from "@quarvel/core/analytics";
import { BarcodeScannerSheet, DeviceIdField, ValidationBadgeFS } from "@quarvel/features/buying/device-id";
import { ImeiLoaderPage, tradeInImeiTestIds as ids, useTradeInIMEI } from "@quarvel/features/trade-in/imei";
import {
  TradeInContext,
  TradeInStack,
  type TradeInStepProps,
  tradeInText,
  useTradeInPageLoad,
} from "@quarvel/features/trade-in/offers";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ValidationState } from "@quarvel/ui/library/inputs/form";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { TradeInPage } from "./parts";

/** Names a phone by its IMEI, typed or scanned. */
export function TradeInIMEIFSPage(props: TradeInStepProps) {
  const page = useTradeInIMEI(props);
  const { labels, id, device } = page;
  const { onDecline } = useContext(TradeInContext);
  useTradeInPageLoad(PageName.CHECK_YOUR_DEVICE_PAGE, props.routeParams.flowCode);

  if (page.isLoading) return <ImeiLoaderPage />;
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
  return (
    <TradeInPage
      step={TradeInStack.IMEI_PAGE}
      title={labels.title}
      subtitle={labels.subtitle}
      footer={
        <Button
          testID={ids.DeviceValidationNextButton}
          label={labels.next}
          disabled={!device}
          showSpinner={page.isAsking}
          onPress={() => void page.onNextCallHyla()}
        />
      }
    >
      <DeviceIdField
        id={id}
        label={labels.imeiLabel}
        testID={ids.ImeiValidationInput}
        onPressToolTip={page.openHelp}
      />
      {device && (
        <ValidationBadgeFS
          validationState={ValidationState.VALID}
          title={device.name}
          subtitle={device.capacity}
        />
      )}
      <View style={styles.links}>
        <Button
          variant="frameless"
          testID={ids.ScanImeiBarcodeButton}
          icon={<MyQuarvelIcons.Camera size={IconSize._MD} colorKey="iconLink" />}
          label={labels.scanIMEI}
          onPress={() => void page.showImeiScanModal()}
        />
        <Button
          variant="frameless"
          testID={ids.regularFlowButton}
          label={labels.regularFlow}
          onPress={page.openRegularFlow}
        />
        <Button variant="frameless" label={labels.imeiHelpTitle} onPress={page.openHelp} />
      </View>
      <BarcodeScannerSheet {...page.scan} onScanned={(_field, code) => id.change(code)} />
    </TradeInPage>
  );
}

const styles = StyleSheet.create({ links: { alignItems: "flex-start", gap: Space.xs } });
