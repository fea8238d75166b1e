import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import {
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { BorderRadius, shadow } from "@quarvel/ui/theme";
import type { ScreeningLabels } from "./records";

interface CallActionsProps {
  labels: Pick<ScreeningLabels, "accept" | "reject">;
  isBusy: boolean;
  onAccept: () => void;
  onReject: () => void;
}

/** What can be done with a call while it lasts. */
export function CallActions({ labels, isBusy, onAccept, onReject }: CallActionsProps) {
  const styles = useStyles();
  const { textUrgent, iconInverseNeutral } = useColors();
  const { paddingBottom } = useBottomPaddingStyle();
  const isTextLarge = useIsTextLarge();
  return (
    <ScreenFooter
      style={[styles.bar, isTextLarge && styles.stacked, { paddingBottom: paddingBottom + Space.md }]}
    >
      <Button
        variant="secondary"
        label={labels.reject}
        icon={<MyQuarvelIcons.CallBlocker size={IconSize._SM} color={textUrgent} />}
        showSpinner={isBusy}
        style={[styles.button, { borderColor: textUrgent }]}
        textStyle={{ color: textUrgent }}
        onPress={onReject}
      />
      <Button
        label={labels.accept}
        icon={<MyQuarvelIcons.Phone size={IconSize._SM} color={iconInverseNeutral} />}
        disabled={isBusy}
        style={styles.button}
        onPress={onAccept}
      />
    </ScreenFooter>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    flexDirection: "row",
    gap: Space.md,
    paddingTop: Space.md,
    paddingHorizontal: Space.lg,
    borderTopLeftRadius: BorderRadius.XL,
    borderTopRightRadius: BorderRadius.XL,
    backgroundColor: colors.uiContainersNested,
    ...shadow.omni,
  },
  stacked: { flexDirection: "column-reverse" },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: "auto" },
}));
