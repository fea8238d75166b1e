/*
 * Renders the message for a failed run: a title above a pictogram and a button that hands the
 * retry back to the caller. Its labels and the gateway's restart state are read from the store, so
 * the wording changes with them while it is on screen. It keeps no state of its own.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectIsGatewayRebooting } from "@quarvel/features/home-network/restart";
import { Arriving } from "@quarvel/features/speed-test/motion";
import { selectSpeedTestHistoryLabels } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { StyleSheet } from "react-native";
import { DIAL_SIZE } from "./Gauge";
import { RunningTitle } from "./RunningTitle";

interface RunFailureProps {
  isFinal: boolean;
  /**
   * Offered after a final failure as well, since the button is drawn either way.
   */
  onTryAgain: () => void;
  /** Of the home whose gateway was to be tested. */
  ban?: string;
}

/** Stands in place of title and dial. After the final failure it asks the customer to come back later. */
export function RunFailure({ isFinal, onTryAgain, ban = "" }: RunFailureProps) {
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  const isRestarting = useAppSelector(selectIsGatewayRebooting(ban));
  // A restarting gateway replaces this advice, final or not, while the header goes by isFinal
  // alone.
  const advice = isFinal ? labels.errorCheckBackInFewLabel : labels.didntGoAsPlannedLabel;
  return (
    <>
      <RunningTitle
        header={isFinal ? labels.somethingsWrongOnOurEndLabel : labels.errorTryAgain}
        description={isRestarting ? text("speedTest.card.restarting") : advice}
      />
      <Arriving style={styles.block}>
        <MyQuarvelPictograms.ConnectionLost size={Space._7Xl} />
        <Button label={text("speedTest.tryAgain")} onPress={onTryAgain} />
      </Arriving>
    </>
  );
}

/**
 * At least as tall as the dial, so that what lies below does not move up when the two are
 * exchanged; larger text can still stretch it.
 */
const styles = StyleSheet.create({
  block: { minHeight: DIAL_SIZE, alignItems: "center", justifyContent: "center", gap: Space.xl },
});
