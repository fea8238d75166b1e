/*
 * Shows a title and paragraphs in a sheet whose visibility the parent holds; onClose only asks the
 * parent to change it. Each paragraph's text is also its key, so the paragraphs of one modal have
 * to differ.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import type { EligibilityModal } from "@quarvel/features/trial/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

interface EligibilityModalProps {
  /** Its words stay until the sheet has slid away. */
  modal: EligibilityModal | undefined;
  isVisible: boolean;
  onClose: () => void;
}

/** Explains one of the things that the trial needs. */
export function TryQuarvelEligibilityModal({ modal, isVisible, onClose }: EligibilityModalProps) {
  // The modal stays set after closing, so visibility decides whether there is a window to report.
  useReportedWindow(isVisible ? modal?.analyticsPageLoad : undefined);
  return (
    <Sheet isVisible={isVisible} headerText={modal?.title} onCloseModal={onClose}>
      <View style={styles.words}>
        {modal?.paragraphs.map((paragraph) => (
          <Words key={paragraph} styleName="bodyBaseRegular" color="textBody" text={paragraph} />
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ words: { gap: Space.md } });
