/*
 * Draws the head of the wizard, with back, progress dots and close, above whatever content it is
 * given. The caller passes the steps and the name of the open page, and the frame works out which
 * dot is the current one. It keeps no state of its own and leaves all moving about to its
 * callbacks.
 */
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { WizardBullets } from "./controls";
import { text } from "./texts";

interface WizardFrameProps {
  /** The pages of each step that is counted. */
  steps?: string[][];
  page?: string;
  /**
   * Left out where there is nothing to go back to. The button then goes, but its box stays, so the
   * dots keep their place in the middle.
   */
  onBack?: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** One head over all steps, so that its dots stay while the pages pass. */
export function WizardFrame({ steps = [], page = "", onBack, onClose, children }: WizardFrameProps) {
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  // Several pages can belong to one step: with [["a"], ["b", "c"]] and page "c" this is 1, the
  // second of two dots. A page that isn't counted gives -1 and hides the dots, while 0 is a real
  // step, hence the test for >= 0 below.
  const step = steps.findIndex((pages) => pages.includes(page));
  return (
    <KeyboardAvoider style={styles.frame}>
      <View style={[styles.head, { paddingTop: top }]}>
        <View style={styles.side}>
          {onBack && (
            <HeadButton label={text("callAssistantPreferences.back")} onPress={onBack}>
              <MyQuarvelIcons.ChevronLeft size={IconSize._MD} colorKey="iconLink" />
            </HeadButton>
          )}
        </View>
        {step >= 0 && <WizardBullets steps={steps.length} currentStep={step} />}
        <View style={styles.side}>
          <HeadButton label={text("callAssistantPreferences.close")} onPress={onClose}>
            <MyQuarvelIcons.Close size={IconSize._MD} colorKey="iconLink" />
          </HeadButton>
        </View>
      </View>
      {children}
    </KeyboardAvoider>
  );
}

interface HeadButtonProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * Takes the same 44 by 44 box as its holder, so the whole corner can be pressed and not just the
 * icon.
 */
function HeadButton({ label, onPress, children }: HeadButtonProps) {
  const styles = useStyles();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.side}>
      {children}
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  frame: { flex: 1, overflow: "hidden", backgroundColor: colors.uiRibbonBackgroundWhite },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    paddingHorizontal: Space.sm,
  },
  side: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
}));
