/*
 * Draws the speed tiles from kilobit figures turned into megabits, and adds the quality tiles once
 * ping or packet loss has a value.
 */
import { toMbps } from "@quarvel/features/speed-test/names";
import {
  ConnectionQualityCardsWrapper,
  ConnectionSpeedCardsWrapper,
} from "@quarvel/features/speed-test/tiles";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

interface MeasurementsProps {
  /**
   * An undefined speed skips toMbps and reaches the tiles as undefined.
   */
  downloadKbps?: number;
  uploadKbps?: number;
  /**
   * A ping of 0 still counts as known, since ?? passes over null and undefined only.
   */
  pingMs?: number;
  lossPercent?: number;
}

/** The two speeds, and the connection's quality once something of it is known. */
export const Measurements = ({ downloadKbps, uploadKbps, pingMs, lossPercent }: MeasurementsProps) => (
  <View style={styles.tiles}>
    <ConnectionSpeedCardsWrapper
      downloadValue={downloadKbps && toMbps(downloadKbps)}
      uploadValue={uploadKbps && toMbps(uploadKbps)}
    />
    {(pingMs ?? lossPercent) !== undefined && (
      <ConnectionQualityCardsWrapper pingValue={pingMs} packetLossValue={lossPercent} />
    )}
  </View>
);

const styles = StyleSheet.create({ tiles: { gap: Space.xs } });
