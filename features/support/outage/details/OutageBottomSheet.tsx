/*
 * Shows the outage's details in a bottom sheet, with a fixed header above a scrolling body. The
 * sheet has two stops, and `stop` is set from what the sheet reports through `onChange`, not from
 * the press, so the icon and label of the header's second button follow where the sheet really is.
 * That button snaps to the other stop through the ref. The body shows details, a spinner or an
 * error with a retry, depending on the `outage` that the screen passes in.
 */
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { useWindowSize } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { type BottomSheetHandle, BottomSheetView, Modal } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { Words } from "@quarvel/ui/page-pieces";
import { useMemo, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "../texts";
import type { useOutage } from "../useOutage";
import { OutageBottomSheetContent } from "./OutageBottomSheetContent";

/**
 * OutageDetailsScreen uses this as the bottom margin of its map too, so a change here moves both
 * the lowered sheet and the map's edge.
 */
export const LOWERED_HEIGHT = 100;
/**
 * These are indexes into the snap points, so they must match the order of the array in
 * useOutageSnapPoints.
 */
const [LOWERED, RAISED] = [0, 1];

function useOutageSnapPoints() {
  const { height } = useWindowSize();
  const { top } = useSafeAreaInsets();
  // A window height of 800 with a top inset of 50 gives the stops 100 and 750. The memo keeps the
  // same array until one of the two changes.
  return useMemo(() => [LOWERED_HEIGHT, height - top], [height, top]);
}

interface OutageBottomSheetProps {
  ban: string;
  outage: ReturnType<typeof useOutage>;
  hasMap: boolean;
  onClose: () => void;
}

/**
 * Without a map the second button is left out while the sheet is raised, as there is nothing to
 * uncover. Once the sheet is lowered the button is there in either case, so that the details can
 * be brought back.
 */
export function OutageBottomSheet({ ban, outage, hasMap, onClose }: OutageBottomSheetProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const [stop, setStop] = useState(RAISED);
  const { bottom } = useSafeAreaInsets();
  const isRaised = stop === RAISED;

  return (
    <Modal
      variation="bottomSheetInteractive"
      ref={sheet}
      index={RAISED}
      snapPoints={useOutageSnapPoints()}
      onChange={setStop}
    >
      <BottomSheetView style={styles.sheet}>
        <View style={styles.header}>
          <Button
            type="icon"
            variant="frameless"
            icon={MyQuarvelIcons.Close}
            accessibilityLabel={text("outage.close")}
            onPress={onClose}
          />
          <View style={styles.title}>
            <Words isTitle styleName="headingXsMedium" numberOfLines={1} text={text("outage.title")} />
          </View>
          {(hasMap || !isRaised) && (
            <Button
              type="icon"
              variant="secondary"
              icon={isRaised ? MyQuarvelIcons.Map : MyQuarvelIcons.ChevronUp}
              accessibilityLabel={text(isRaised ? "outage.showMap" : "outage.showDetails")}
              onPress={() => sheet.current?.snapToIndex(isRaised ? LOWERED : RAISED)}
            />
          )}
        </View>
        <ScrollView
          tabIndex={0}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.lg }]}
        >
          <Body ban={ban} outage={outage} />
        </ScrollView>
      </BottomSheetView>
    </Modal>
  );
}

/**
 * Data is checked first, so details already held stay on screen even while `isLoading` is true.
 * The error is what remains when there is neither data nor a load under way.
 */
function Body({ ban, outage }: Pick<OutageBottomSheetProps, "ban" | "outage">) {
  if (outage.data) return <OutageBottomSheetContent ban={ban} details={outage.data} />;
  if (outage.isLoading) return <LoadingSpinner />;
  return <PageError title={text("outage.notLoaded")} onRetry={outage.retry} />;
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space._2Xs,
    paddingLeft: Space.sm,
    paddingRight: Space.lg,
    paddingBottom: Space.sm,
  },
  title: { flex: 1 },
  content: { flexGrow: 1, gap: Space.lg, padding: Space.lg },
});
