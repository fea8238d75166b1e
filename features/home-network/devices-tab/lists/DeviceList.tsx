/*
 * Lays out a whole page of devices and chooses between skeleton, error page and list by the shared
 * load status. The caller brings the rows, the way to draw them and, if it wants, a refresh.
 * `useDevicesOf` ties the page to the home and returns the retry that the error page offers.
 */
import { ConnectedDevicesServiceStatus as Status } from "@quarvel/features/home-network/household";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { RowsSkeleton } from "@quarvel/features/home-network/sections";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { stackedRows } from "@quarvel/platform/lists";
import { Hairline } from "@quarvel/ui/design-system/card";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Notice } from "@quarvel/ui/page-pieces";
import { type FlatListProps, View } from "react-native";
import { text } from "../texts";
import { useDevicesOf, useLoadStatus } from "../useDevicesOf";
import { PullableList } from "./PullableList";

interface DeviceListProps
  extends Pick<
    FlatListProps<NetworkDevice>,
    "data" | "renderItem" | "ListHeaderComponent" | "refreshing" | "onRefresh"
  > {
  ban: string;
  whenEmpty: { title: string; description: string };
}

/** A page that lists devices of one home, which may have hundreds. */
export function DeviceList({ ban, whenEmpty, ...list }: DeviceListProps) {
  const styles = useStyles();
  const bottomPadding = useBottomPaddingStyle();
  const retry = useDevicesOf(ban);
  const status = useLoadStatus();

  function content() {
    // Without a ban there is no home to wait for, so the page goes on to the list and its empty
    // notice instead of a skeleton.
    if (ban && status === Status.LOADING) return <RowsSkeleton count={5} />;
    // This replaces rows that the caller already has. A refresh that is meant to keep them on
    // screen must therefore not leave the status at ERROR.
    if (status === Status.ERROR) return <PageError title={text("devicesTab.notLoaded")} onRetry={retry} />;
    return (
      <PullableList
        {...list}
        keyExtractor={({ macId }) => macId}
        ItemSeparatorComponent={Hairline}
        initialNumToRender={12}
        windowSize={5}
        contentContainerStyle={[styles.rows, !!list.data?.length && stackedRows, bottomPadding]}
        ListEmptyComponent={<Notice isCentred pictogram="Devices" {...whenEmpty} />}
      />
    );
  }

  return <View style={styles.page}>{content()}</View>;
}

/**
 * `flexGrow` lets the content fill the page when there are few rows or only the empty notice.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, paddingTop: Space.xs, backgroundColor: colors.uiRibbonBackgroundWhite },
  rows: { flexGrow: 1, paddingHorizontal: Space.lg },
}));
