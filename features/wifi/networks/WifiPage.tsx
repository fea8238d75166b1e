/*
 * Frame of a Wi-Fi page that chooses between its children, a skeleton and a notice. Two sources
 * decide: the state of the networks, and the labels in the store, which hold the page at loading
 * until they have come or failed. The notice takes its words from the name of the state, and its
 * button asks for the networks again and, if they are missing, for the labels too.
 */
import { getAppDispatch, useAppSelector } from "@quarvel/core/store";
import { RowsSkeleton } from "@quarvel/features/home-network/sections";
import {
  fetchSuppportLabelsData,
  selectManageWifiLabelsData,
  selectSupportLabelsData,
  selectSupportLabelsError,
} from "@quarvel/features/support/state";
import { useAppBottomTabBarHeight } from "@quarvel/frame/navigation/tab-bar";
import { Button } from "@quarvel/ui/design-system/button";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Notice } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { text } from "./texts";
import type { WifiOfHome } from "./useWifiNetworks";

interface WifiPageProps {
  wifi: WifiOfHome;
  testID?: string;
  /** Shown once the networks are there, and their words have come or failed. */
  children: ReactNode;
}

export function WifiPage({ wifi, testID, children }: WifiPageProps) {
  const styles = useStyles();
  const paddingBottom = useAppBottomTabBarHeight() + Space.lg;
  // Decides in retry whether to fetch the labels again; the two values below decide whether to go
  // on waiting.
  const hasLabels = useAppSelector(selectManageWifiLabelsData) !== undefined;
  const haveLabelsCome = useAppSelector(selectSupportLabelsData) !== undefined;
  const haveLabelsFailed = Boolean(useAppSelector(selectSupportLabelsError));
  // Networks that are ready while labels are still on their way give “loading”; ready networks
  // with failed labels give “ready”, so a failure of the words alone does not block the page.
  const state = haveLabelsCome || haveLabelsFailed ? wifi.state : "loading";

  function retry() {
    // Not awaited: the networks are reloaded at the same time, and the labels reach the page
    // through the selectors above.
    if (!hasLabels) void getAppDispatch()(fetchSuppportLabelsData());
    wifi.reload();
  }

  // The notice builds its text keys from the state, so any state besides ready and loading needs a
  // title and a text under wifiNetworks.
  return (
    <ScrollView
      testID={testID}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      {state === "ready" && children}
      {state === "loading" && <SkeletonWifiSettings />}
      {state !== "ready" && state !== "loading" && (
        <Notice
          isCentred
          pictogram="WifiOff"
          title={text(`wifiNetworks.${state}.title`)}
          description={text(`wifiNetworks.${state}.text`)}
        >
          <Button label={text("wifiNetworks.tryAgain")} onPress={retry} />
        </Notice>
      )}
    </ScrollView>
  );
}

/** A title's height, without words. */
const NON_BREAKING_SPACE = "\u00a0";

/**
 * Kept from screen readers, since the placeholder rows have nothing to say.
 */
const SkeletonWifiSettings = () => (
  <View testID="manageWifi_skeleton" aria-hidden>
    <RowsSkeleton title={NON_BREAKING_SPACE} count={3} />
    <RowsSkeleton count={1} />
  </View>
);

/**
 * Growing to the page's height gives a short notice room to be centred, while longer content still
 * scrolls.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  content: { flexGrow: 1, paddingTop: Space.xl },
}));
