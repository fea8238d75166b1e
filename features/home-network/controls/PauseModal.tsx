/*
 * Draws a bottom sheet with a title, a description, one pressable card for each duration label and
 * a disclaimer. It holds no choice and no visibility of its own: a press hands the card's position
 * to the caller, and so does closing leave the next step to the caller's handler. The content is a
 * component apart from the sheet, and both are exported.
 */
import { type PageLoad, useReportedWindow } from "@quarvel/core/analytics";
import { PauseModalTestIds as ids } from "@quarvel/features/home-network/cards";
import { Modal } from "@quarvel/ui/design-system/modal";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useColors,
  useIsDarkMode,
} from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

interface PauseModalProps {
  pauseDurationDrawerVisible: boolean;
  pauseModalTitle?: string;
  onPauseDrawerClose: () => void;
  modalDesc?: string;
  /**
   * The order counts, as a press reports only a position in this list. Without a list the sheet
   * has no cards.
   */
  durationValues?: string[];
  /** With the position of the chosen label. */
  onDurationSelect: (index: number) => void;
  disclaimerText?: string;
  pageLoad?: PageLoad;
}

export function PauseModal({ pauseDurationDrawerVisible: isVisible, pageLoad, ...sheet }: PauseModalProps) {
  // The hook runs on each render, but gets nothing while the sheet is closed, so that mounting a
  // hidden sheet does not hand over its page load.
  useReportedWindow(isVisible ? pageLoad : undefined);

  // It scrolls, since five choices in large text are taller than a phone.
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      headerText={sheet.pauseModalTitle}
      headerTestId={ids.Title}
      onCloseModal={sheet.onPauseDrawerClose}
    >
      <PauseModalContent
        description={sheet.modalDesc}
        pauseDuration={sheet.durationValues}
        onDurationSelect={sheet.onDurationSelect}
        disclaimerText={sheet.disclaimerText}
      />
    </Modal>
  );
}

interface PauseModalContentProps {
  description?: string;
  pauseDuration?: string[];
  onDurationSelect: (index: number) => void;
  disclaimerText?: string;
}

/**
 * Each card's key joins label and position, so two equal labels still have different keys, such as
 * "A-0" and "A-2". The disclaimer is cut off after three lines.
 */
export function PauseModalContent({
  description,
  pauseDuration = [],
  onDurationSelect,
  disclaimerText,
}: PauseModalContentProps) {
  const styles = useStyles();
  return (
    <View style={styles.body}>
      <Text
        styleName="bodyBaseRegular"
        text={description}
        testID={ids.Description}
        customStyle={styles.description}
      />
      <View style={styles.choices}>
        {pauseDuration.map((label, index) => (
          <SelectableDurationCard
            key={`${label}-${index}`}
            label={label}
            onSelect={() => onDurationSelect(index)}
          />
        ))}
      </View>
      <Text
        styleName="bodyXsRegular"
        text={disclaimerText}
        numberOfLines={3}
        customStyle={styles.disclaimer}
      />
    </View>
  );
}

/**
 * The label is part of the test id, so the id changes with the server's wording and with the
 * language.
 */
function SelectableDurationCard({ label, onSelect }: { label: string; onSelect: () => void }) {
  const styles = useStyles();
  // The colour's name depends on the dark mode at each render, so it is chosen here and laid over
  // the shared styles. Both hooks run every time; only the name passed between them differs.
  const backgroundColor = useColors(useIsDarkMode() ? "uiContainersNested" : "uiContainersNestedGray");
  // Later styles win over earlier ones, so the pressed opacity comes last. For a card that is not
  // pressed the entry is `false`, which React Native skips.
  return (
    <PressableSurface
      testID={`${ids.DurationSelectionBtn}-${label}`}
      onPress={onSelect}
      style={(pressed) => [styles.choice, { backgroundColor }, pressed && styles.pressed]}
    >
      <Text styleName="bodyBaseMedium" text={label} customStyle={styles.label} />
    </PressableSurface>
  );
}

/**
 * Made by a hook, not a plain style sheet, because the text colours come from the theme's
 * `colors`.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  body: { gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space.md },
  description: { color: colors.textBody },
  choices: { gap: Space.xs },
  choice: { padding: Space.md, borderRadius: BorderRadius._16 },
  pressed: { opacity: Opacity._80 },
  label: { textAlign: "center", color: colors.uiButtonsPrimaryBg },
  disclaimer: { textAlign: "center", color: colors.textBodySubtle },
}));
