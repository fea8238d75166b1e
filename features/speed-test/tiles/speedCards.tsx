/*
 * Builds the three pairs of tiles that show a speed test: download with upload, ping with packet
 * loss, and a pair for speeds already put into words. The first two pass raw numbers through the
 * figure helpers, which settle rounding, unit and placeholder, and spread the result into a Tile.
 * The third skips those helpers and takes its labels, figures and unit from the caller.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import type { ShownSpeed } from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import type { StyleProp, ViewStyle } from "react-native";
import { lossFigure, pingFigure, speedFigure } from "./figures";
import { Tile, TilePair } from "./Tile";

interface ConnectionSpeedCardsWrapperProps {
  /** Megabits a second; nothing while it is awaited. */
  downloadValue?: number;
  uploadValue?: number;
}

/**
 * A value still undefined shows the placeholder with "Mbps", so the pair keeps its place on the
 * page while the test runs.
 */
export const ConnectionSpeedCardsWrapper = ({
  downloadValue,
  uploadValue,
}: ConnectionSpeedCardsWrapperProps) => (
  <TilePair>
    <Tile label={text("speedTest.download")} icon="ArrowDown" {...speedFigure(downloadValue)} />
    <Tile label={text("speedTest.upload")} icon="ArrowUp" {...speedFigure(uploadValue)} />
  </TilePair>
);

interface ConnectionQualityCardsWrapperProps {
  /** Milliseconds. */
  pingValue?: number | string;
  /** Percent. */
  packetLossValue?: number;
}

/**
 * Ping may be text as well as a number, since pingFigure parses it; packet loss has to be a number
 * to be shown.
 */
export const ConnectionQualityCardsWrapper = ({
  pingValue,
  packetLossValue,
}: ConnectionQualityCardsWrapperProps) => (
  <TilePair>
    <Tile isSmall label={text("speedTest.ping")} {...pingFigure(pingValue)} />
    <Tile isSmall label={text("speedTest.packetLoss")} {...lossFigure(packetLossValue)} />
  </TilePair>
);

export const NetworkSpeedCardsTestIds = createIdsMap(["container"], "NetworkSpeedCards");

interface NetworkSpeedCardsProps {
  download?: Partial<ShownSpeed>;
  upload?: Partial<ShownSpeed>;
  /**
   * One unit serves both tiles, so both speeds must be formatted in the same one.
   */
  units?: string;
  small?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  customNetworkCardStyle?: StyleProp<ViewStyle>;
}

/** The same pair for speeds that come with their own words. */
export function NetworkSpeedCards({
  download,
  upload,
  units = "",
  small = false,
  customContainerStyle,
  customNetworkCardStyle,
}: NetworkSpeedCardsProps) {
  // The defaults let a whole speed, or either part of it, be missing: the tile is still drawn,
  // with empty text. The object carries no icon, so spreading it after the arrow leaves the arrow
  // in place.
  const tile = ({ label = "", speedFormatted = "" }: Partial<ShownSpeed> = {}) => ({
    label,
    value: speedFormatted,
    unit: units,
    isSmall: small,
    style: customNetworkCardStyle,
  });
  return (
    <TilePair testID={NetworkSpeedCardsTestIds.container} style={customContainerStyle}>
      <Tile icon="ArrowDown" {...tile(download)} />
      <Tile icon="ArrowUp" {...tile(upload)} />
    </TilePair>
  );
}
