import { DeviceSpeedTestModule } from "@quarvel/features/speed-test/device";
import { Arriving } from "@quarvel/features/speed-test/motion";
import { type MetricType, NO_FIGURE, toMbps } from "@quarvel/features/speed-test/names";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { DIAL_SIZE, Gauge } from "./Gauge";

const FULL_SCALE_MBPS = 1000;

interface DialProps {
  /** Nothing, or 0, while no speed is known. */
  kbps?: number;
  /** Without a speed the ring shows that one is awaited. */
  isMeasuring?: boolean;
  /** The speed is a reading that may still change, and the ring pulses. */
  isPulsing?: boolean;
  figureColor?: string;
}

export function Dial({ kbps = 0, isMeasuring = false, isPulsing = false, figureColor }: DialProps) {
  const styles = useStyles();
  const mbps = toMbps(kbps);
  return (
    <Arriving style={styles.dial}>
      <Gauge
        fraction={Math.min(mbps / FULL_SCALE_MBPS, 1)}
        isWaiting={isMeasuring && !kbps}
        isPulsing={isPulsing && kbps > 0}
      />
      <Arriving key={kbps ? "speed" : "none"}>
        <Text
          styleName="numbers4XlMedium"
          maxFontSizeMultiplier={1}
          text={kbps ? mbps.toFixed(2) : NO_FIGURE}
          customStyle={[styles.figure, kbps && figureColor ? { color: figureColor } : undefined]}
        />
      </Arriving>
      <Text styleName="bodyBaseRegular" maxFontSizeMultiplier={1.5} text="Mbps" customStyle={styles.unit} />
    </Arriving>
  );
}

/** The dial with the engine's readings. They redraw nothing around it. */
export function LiveDial({ direction, ...dial }: { direction?: MetricType } & Omit<DialProps, "kbps">) {
  const readings = {
    download: DeviceSpeedTestModule.useDownloadResults(),
    upload: DeviceSpeedTestModule.useUploadResults(),
  };
  return <Dial {...dial} kbps={direction && readings[direction]} />;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  dial: {
    width: DIAL_SIZE,
    height: DIAL_SIZE,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
  },
  figure: { color: colors.textHeading, fontVariant: ["tabular-nums"] },
  unit: { color: colors.textBodySubtle },
}));
