import { AppAnimationPlayer, lotties } from "@quarvel/ui/design-system/animation";
import { useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { StyleSheet, View } from "react-native";

interface CustomCloseIconProps {
  value: string;
  isFetching: boolean;
  onClear: () => void;
  closeButtonRuduLabel: string;
}

/** At the end of the search: its progress, else the way to clear it. */
export function CustomCloseIcon({ value, isFetching, onClear, closeButtonRuduLabel }: CustomCloseIconProps) {
  const source = useIsDarkMode() ? lotties.spinfinityWhite : lotties.spinfinityBlue;
  if (!value) return null;
  return (
    <View style={styles.place}>
      {isFetching ? (
        <AppAnimationPlayer
          type="lottie"
          source={source}
          autoPlay
          loop
          style={styles.spinner}
          testID="LoadingSpinnerTestId"
        />
      ) : (
        <CloseButton
          accessibilityLabel={closeButtonRuduLabel}
          onPress={onClear}
          customContainerStyle={styles.button}
        />
      )}
    </View>
  );
}

const SIDE = 44;

const styles = StyleSheet.create({
  // Over the end of the input, whatever opens below it.
  place: { position: "absolute", top: 6, right: 4, width: SIDE, height: SIDE },
  spinner: { width: 24, height: 24, margin: 10 },
  button: { width: SIDE, height: SIDE, paddingTop: 0, alignItems: "center", justifyContent: "center" },
});
