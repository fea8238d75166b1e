import { PlayButton } from "@quarvel/features/call-assistant/figure";
import {
  audioPlayerTestIDs,
  editTestID,
  inputColorTestIDs,
  wizardBulletTestIDs,
} from "@quarvel/features/call-assistant/names";
import { type VideoHandle, VideoView } from "@quarvel/platform/video";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Spacing, shadow, useColors } from "@quarvel/ui/theme";
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Option } from "./records";

interface AudioPlayerProps {
  uri: string;
  isPlaying: boolean;
  toggleIsPlaying: () => void;
}

/** Plays an example of the voice. It is heard, never seen. */
export function AudioPlayer({ uri, isPlaying, toggleIsPlaying }: AudioPlayerProps) {
  const recording = useRef<VideoHandle>(null);
  function end() {
    // A phone's player stays at the end, and would not play again.
    recording.current?.seek(0);
    toggleIsPlaying();
  }
  return (
    <View testID={editTestID.audioPlayer}>
      <PlayButton isPlaying={isPlaying} toggleIsPlaying={toggleIsPlaying} />
      <VideoView
        ref={recording}
        source={{ uri }}
        isPaused={!isPlaying}
        onEnd={end}
        testID={audioPlayerTestIDs.video}
        style={styles.unseen}
      />
    </View>
  );
}

interface InputRadioProps {
  options: Option[];
  value?: string;
  setValue: (value: string) => void;
  accessibilityLabel?: string;
}

/** One out of a row of segments. */
export function InputRadio({ options, value, setValue, accessibilityLabel }: InputRadioProps) {
  const { BLUE, FLOATING_CARD, MEDIUM_EMPHASIS, OUTLINE } = useColors();
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={[styles.segments, { borderColor: OUTLINE }]}
    >
      {options.map((option) => {
        const isOn = option.value === value;
        return (
          <ChoicePressable
            key={option.value}
            kind="radio"
            isOn={isOn}
            onPress={() => setValue(option.value)}
            style={[styles.segment, isOn && [styles.chosenSegment, { backgroundColor: FLOATING_CARD }]]}
          >
            <TextWithStyle
              text={option.label}
              styleName="bodySmMedium"
              customStyle={{ color: isOn ? BLUE : MEDIUM_EMPHASIS, textAlign: "center" }}
            />
          </ChoicePressable>
        );
      })}
    </View>
  );
}

interface InputColorProps {
  colors: { value: string; color: string; label?: string }[];
  value?: string;
  setValue: (value: string) => void;
}

/** One out of a row of colours. */
export function InputColor({ colors, value, setValue }: InputColorProps) {
  const { BLUE } = useColors();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="radiogroup"
      contentContainerStyle={styles.colors}
    >
      {colors.map(({ value: own, color, label }) => (
        <ChoicePressable
          key={color}
          kind="radio"
          isOn={own === value}
          accessibilityLabel={label}
          testID={`${inputColorTestIDs.button}_${own}`}
          onPress={() => setValue(own)}
        >
          <View
            testID={inputColorTestIDs.item}
            style={[styles.ring, { borderColor: own === value ? BLUE : "transparent" }]}
          >
            <View testID={inputColorTestIDs.color} style={[styles.color, { backgroundColor: color }]} />
          </View>
        </ChoicePressable>
      ))}
    </ScrollView>
  );
}

/** A dot for each step, the current one in blue. */
export function WizardBullets({ steps, currentStep }: { steps: number; currentStep: number }) {
  const { BLUE, GRAY_300 } = useColors();
  return (
    <View aria-hidden testID={wizardBulletTestIDs.main} style={styles.bullets}>
      {Array.from({ length: steps }, (_, step) => (
        <View key={step} testID={wizardBulletTestIDs.bullet} style={styles.bullet}>
          <View
            testID={wizardBulletTestIDs.bulletCircle}
            style={[styles.dot, { backgroundColor: step === currentStep ? BLUE : GRAY_300 }]}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { position: "absolute", width: 1, height: 1, opacity: 0 },
  segments: {
    flexDirection: "row",
    padding: Spacing["2XS"],
    borderWidth: 1,
    borderRadius: BorderRadius["5XL"],
  },
  segment: {
    flex: 1,
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: Spacing.XS,
    borderRadius: BorderRadius["5XL"],
  },
  chosenSegment: shadow.sm,
  colors: { flexGrow: 1, justifyContent: "center", gap: Spacing.XS, paddingVertical: Spacing["2XS"] },
  ring: { padding: Spacing["3XS"], borderWidth: 2, borderRadius: 24 },
  color: { width: 40, height: 40, borderRadius: 20 },
  bullets: { flexDirection: "row", justifyContent: "center" },
  bullet: { padding: Spacing["2XS"] },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
