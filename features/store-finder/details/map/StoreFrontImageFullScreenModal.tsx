/*
 * Shows the shop front image in a modal window over a scrim, with the close band on top. The
 * parent owns the visibility: the band and the window's own close request both call onClose, and
 * the window stays until showFullScreenModal turns false.
 */
import { useWindowSize } from "@quarvel/platform/appearance";
import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { storeFrontImageFullScreenModalTestIds as ids } from "../testIds";
import { CloseFullScreenImageButton } from "./CloseFullScreenImageButton";

/**
 * Width over height, so the frame is three to two whatever the shape of the picture itself.
 */
const PICTURE_RATIO = 1.5;

interface StoreFrontImageFullScreenModalProps {
  imageUrl: string;
  onClose: () => void;
  showFullScreenModal: boolean;
  closeButtonRuduLabel?: string;
}

export function StoreFrontImageFullScreenModal({
  imageUrl,
  onClose,
  showFullScreenModal,
  closeButtonRuduLabel,
}: StoreFrontImageFullScreenModalProps) {
  const { SCRIM } = useColors();
  // Leaves Spacing.L free on each side. If that were 24, a window 390 wide would give a picture
  // 342 wide and 342 / 1.5 = 228 high.
  const width = useWindowSize().width - 2 * Spacing.L;
  return (
    <ModalWindow isVisible={showFullScreenModal} onRequestClose={onClose} animationType="fade">
      <View testID={ids.container} style={[styles.window, { backgroundColor: SCRIM }]}>
        <View style={styles.picture}>
          <ImageOrSvg testId={ids.image} sourceUrl={imageUrl} width={width} height={width / PICTURE_RATIO} />
        </View>
        <CloseFullScreenImageButton onClose={onClose} closeButtonRuduLabel={closeButtonRuduLabel} />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: "center", justifyContent: "center" },
  picture: { overflow: "hidden", borderRadius: Spacing.XS },
});
