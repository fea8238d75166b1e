/*
 * Replaces a block that throws while drawing with a short notice in its place. The notice also
 * raises a general toast, once for each record: the flag is kept in the record's memory and not in
 * the component, because a row that is scrolled away and back mounts anew.
 */
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { toastMessageService } from "@quarvel/ui/library/toast";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { memoryOf } from "./useRemembered";

/** What cannot be drawn from `record` costs its own block, and the conversation stays. */
export function VozidiErrorBoundary({ record, children }: { record: object; children: ReactNode }) {
  return (
    <DrawBoundary what="A block of the assistant" data={record} instead={<Fallback record={record} />}>
      {children}
    </DrawBoundary>
  );
}

function Fallback({ record }: { record: object }) {
  useEffect(() => {
    const isTold = memoryOf(record, "isFailureTold", () => false);
    if (!isTold.value) toastMessageService.getFunctions()?.showToastGeneralError();
    // Set even where no toast could be shown, so a later mount does not try again.
    isTold.value = true;
  }, [record]);

  return (
    <View testID="VozidiErrorFallback" style={styles.box}>
      <Text styleName="bodyBaseRegular" text={text("assistantBlocks.failed")} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { padding: Space.md } });
