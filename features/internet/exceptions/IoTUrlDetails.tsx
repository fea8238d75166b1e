import { useSend } from "@quarvel/core/sending";
import { createIdsMap, until } from "@quarvel/core/utils/pure";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { blockIOTUrl, type IOTException, type IOTExceptionList } from "./IOTServices";
import { text } from "./texts";

const IoTUrlDetailsTestIds = createIdsMap(
  ["modal", "urlRowComponent", "deviceRowComponent", "dateAllowedRowComponent", "blockButton"],
  "IoTUrlDetails",
);

interface IoTUrlDetailsProps {
  exception: IOTException;
  labels: IOTExceptionList["details"];
  isVisible: boolean;
  onClose: () => void;
  onBlocked: () => void;
}

export function IoTUrlDetails({ exception, labels = {}, isVisible, onClose, onBlocked }: IoTUrlDetailsProps) {
  const ids = IoTUrlDetailsTestIds;
  const { send, state, isSending } = useSend(
    async () => {
      reportClick(labels.analytics?.linkClick);
      const outcome = await until(blockIOTUrl(exception.block));
      // Also when the customer has gone on to another address meanwhile.
      if (!outcome[0]) {
        onBlocked();
        showToast({ iconType: ToastIconType.SUCCESS, title: labels.blockedMessage, text: exception.address });
      }
      return outcome;
    },
    { isFinal: true, onSent: onClose },
  );

  return (
    <Sheet testID={ids.modal} headerText={labels.title} isVisible={isVisible} onCloseModal={onClose}>
      <View style={styles.sheet}>
        <Detail testID={ids.urlRowComponent} label={labels.urlLabel} value={exception.address} />
        <Detail testID={ids.deviceRowComponent} label={labels.deviceLabel} value={exception.deviceName} />
        <Detail
          testID={ids.dateAllowedRowComponent}
          label={labels.dateAllowedLabel}
          value={exception.dateAllowed}
        />
        {state === "failed" && (
          <InlineMessage showBackplate preset="urgent" message={text("iotExceptions.notBlocked")} />
        )}
        <Button
          testID={ids.blockButton}
          label={labels.blockLabel}
          showSpinner={isSending}
          onPress={() => send()}
          style={styles.block}
        />
      </View>
    </Sheet>
  );
}

const Detail = ({ label, value, testID }: { label?: string; value?: string; testID: string }) =>
  !!value && (
    <View accessible testID={testID}>
      <Words styleName="bodySmRegular" color="textBodySubtle" text={label} />
      <Words styleName="bodyBaseMedium" text={value} />
    </View>
  );

const styles = StyleSheet.create({ sheet: { gap: Space.md }, block: { marginTop: Space.xs } });
