import { isBlank } from "@quarvel/core/utils/pure";
import { translate } from "./texts";

/** One choice of a bottom panel. */
type BottomPanelCta = { bottomPanelCTALabel?: string; panelScreenReaderText?: string };

/** Where the choice stands in its panel, from 0. */
type PanelPosition = { index: number; total: number };

export type PanelActionProps = {
  cta: BottomPanelCta;
  isSelected?: boolean;
  onPress?: () => void;
  position: PanelPosition;
  /** Says the position in the caller's words. */
  tabPositionAccessibilityLabel?: string;
};

export function positionText({
  isSelected,
  position,
  tabPositionAccessibilityLabel,
}: PanelActionProps): string {
  if (tabPositionAccessibilityLabel) return tabPositionAccessibilityLabel;
  const { index, total } = position;
  const place = translate("bottomPanel.position", { index: index + 1, total });
  return `${isSelected ? translate("bottomPanel.selected") : ""} ${place}`;
}

export const readerText = ({
  bottomPanelCTALabel = "",
  panelScreenReaderText = "",
}: BottomPanelCta): string => (isBlank(panelScreenReaderText) ? bottomPanelCTALabel : panelScreenReaderText);
