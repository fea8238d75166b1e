import { useAppSelector } from "@quarvel/core/store";
import { Arriving } from "@quarvel/features/speed-test/motion";
import { selectSpeedTestHistoryLabels } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { StyleSheet } from "react-native";
import { DIAL_SIZE } from "./Gauge";
import { RunningTitle } from "./RunningTitle";

/** Stands in place of title and dial. After the final failure it asks the customer to come back later. */
export function RunFailure({ isFinal, onTryAgain }: { isFinal: boolean; onTryAgain: () => void }) {
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  return (
    <>
      <RunningTitle
        header={isFinal ? labels.somethingsWrongOnOurEndLabel : labels.errorTryAgain}
        description={isFinal ? labels.errorCheckBackInFewLabel : labels.didntGoAsPlannedLabel}
      />
      <Arriving style={styles.block}>
        <MyQuarvelPictograms.ConnectionLost size={Space._7Xl} />
        <Button label={text("speedTest.tryAgain")} onPress={onTryAgain} />
      </Arriving>
    </>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: DIAL_SIZE, alignItems: "center", justifyContent: "center", gap: Space.xl },
});
