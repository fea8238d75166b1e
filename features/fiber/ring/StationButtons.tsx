/*
 * Lays a dot and a label along the ring for each station, both at the same angle but at different
 * radii. The dot is the button for assistive technology and the keyboard; the label is a second
 * place to press, hidden from both. Either one reports the station's number, counted from 1.
 * Covered and selected are separate because a newly chosen station is coloured at once, while its
 * dot goes only when the thumb has arrived.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { Fragment, memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import {
  fiberPdpRingPickerSliderRadius,
  fiberPdpRingPickerSliderWidth,
  getStationRadian,
  pointAt,
} from "./geometry";

export interface RingStation {
  /** Beside the ring: "500". */
  label: string;
  /**
   * Read out for the dot, and by the picker as the thumb's value when this station is chosen.
   */
  accessibilityLabel: string;
}

interface StationButtonsProps {
  stations: RingStation[];
  /** Of the station that the thumb covers, from 1; 0 while it is between two. */
  covered: number;
  /** Of the station that is chosen. */
  selected: number;
  stationColor: string;
  /**
   * Should keep its identity between drawings, as should stations: the picker redraws with each
   * movement of the thumb, and memo skips this part only if no prop has changed.
   */
  onStationPressed: (station: number) => void;
}

const TOUCH_SIZE = 44;
/**
 * 0.45 * 24 = 10.8, well inside the ring's stroke; the area to press stays at TOUCH_SIZE.
 */
const DOT_SIZE = 0.45 * fiberPdpRingPickerSliderWidth;
/** From the middle of the ring's stroke to that of the words. */
const LABEL_DISTANCE = 40;
const LABEL_SIZE = { width: 64, height: TOUCH_SIZE };

/** The plans on the ring. The one under the thumb needs no button. */
export const StationButtons = memo(function StationButtons(props: StationButtonsProps) {
  const { stations, covered, selected, stationColor, onStationPressed } = props;
  const { textActive, textBodySubtle } = useColors();
  return stations.map(({ label, accessibilityLabel }, index) => {
    const station = index + 1;
    const radian = getStationRadian(station, stations.length);
    const place = pointAt(radian);
    // The first of two stations stands at the top: its dot is centred at about (140, 20) and its
    // label, at radius 160, at (140, -20), which is outside the ring's square of 280.
    const labelPlace = pointAt(radian, fiberPdpRingPickerSliderRadius + LABEL_DISTANCE);
    return (
      <Fragment key={station}>
        {station !== covered && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={accessibilityLabel}
            testID="StationButtonTestId"
            onPress={() => onStationPressed(station)}
            style={[styles.station, { left: place.x - TOUCH_SIZE / 2, top: place.y - TOUCH_SIZE / 2 }]}
          >
            <View style={[styles.dot, { backgroundColor: stationColor }]} />
          </Pressable>
        )}
        <Pressable
          aria-hidden
          tabIndex={-1}
          disabled={station === covered}
          onPress={() => onStationPressed(station)}
          style={[
            styles.label,
            { left: labelPlace.x - LABEL_SIZE.width / 2, top: labelPlace.y - LABEL_SIZE.height / 2 },
          ]}
        >
          <Text
            styleName="bodyXsRegular"
            text={label}
            allowFontScaling={false}
            customStyle={{ color: station === selected ? textActive : textBodySubtle }}
          />
        </Pressable>
      </Fragment>
    );
  });
});

const styles = StyleSheet.create({
  station: {
    position: "absolute",
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: TOUCH_SIZE / 2,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
  label: { position: "absolute", alignItems: "center", justifyContent: "center", ...LABEL_SIZE },
});
