/*
 * Loads a page of links by the `load` it is given and shows it as rows with an optional remark.
 * `ListPage` holds the attempt number, and `Attempt` does the loading and picks between skeleton,
 * error page and list. A retry raises the number, which mounts a new `Attempt` and so loads
 * afresh. The page load is reported to analytics from the data the server sent.
 */
import { AnalyticsManager, useReportPageOnFocus } from "@quarvel/core/analytics";
import { useMinimumLoadingTime } from "@quarvel/core/utils/hooks";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { IADefaultErrorPage } from "@quarvel/ui/library/errors";
import { useState } from "react";
import { FlatList, View } from "react-native";
import type { MoreListPage } from "../moreData";
import { MoreTabSettingsItem } from "../parts/MoreTabSettingsItem";
import { RowsSkeleton } from "../parts/placeholders";

interface ListPageProps {
  load: () => Promise<MoreListPage | null>;
  listTestID: string;
  rowTestID: string;
  minimumLoadingMs?: number;
}

/** A page of links that the server gives anew at each visit. */
export function ListPage(page: ListPageProps) {
  // Used as the `key` below: going from 0 to 1 makes React discard the failed `Attempt` with its
  // state, so the loading hook begins again.
  const [attempt, setAttempt] = useState(0);
  return (
    <View style={useStyles().page}>
      <Attempt key={attempt} {...page} onRetry={() => setAttempt(attempt + 1)} />
    </View>
  );
}

function Attempt({
  load,
  listTestID,
  rowTestID,
  minimumLoadingMs = 0,
  onRetry,
}: ListPageProps & { onRetry: () => void }) {
  const styles = useStyles();
  const bottomPadding = useBottomPaddingStyle();
  // `load` should answer null on failure instead of rejecting, as no error is read from the hook
  // here.
  const { isLoading, data } = useMinimumLoadingTime({ asyncAction: load, delay: minimumLoadingMs });
  const pageLoad = data?.pageLoad;
  // Before the data comes, `pageLoad` is undefined and nothing is sent; the dependency renews the
  // callback once it arrives.
  useReportPageOnFocus(() => pageLoad && AnalyticsManager.sendRNPageLoad(pageLoad), [pageLoad]);

  if (isLoading)
    return (
      <View style={styles.rows}>
        <RowsSkeleton />
      </View>
    );
  // Checked after `isLoading`, so that a page still on its way is not taken for a failed one.
  if (!data) return <IADefaultErrorPage refetchData={onRetry} />;
  // Titles are the keys, so they must differ within a page. A page without `moreTabItems` still
  // shows its note. The row at index 0 gets a test id ending in `_0` and no line above it.
  return (
    <FlatList
      testID={listTestID}
      accessible={false}
      showsVerticalScrollIndicator={false}
      contentInsetAdjustmentBehavior="automatic"
      contentContainerStyle={[styles.rows, bottomPadding]}
      data={data.moreTabItems}
      keyExtractor={({ title }) => String(title)}
      renderItem={({ item, index }) => (
        <MoreTabSettingsItem {...item} isFirst={index === 0} testID={`${rowTestID}_${index}`} />
      )}
      ListFooterComponent={data.note ? <Note note={data.note} /> : null}
    />
  );
}

function Note({ note }: { note: string }) {
  const styles = useStyles();
  return (
    <View style={styles.note}>
      <MyQuarvelIcons.InformationCircle size={IconSize._MD} colorKey="iconLink" testID="inforamtionIcon" />
      <Text styleName="bodySmRegular" text={note} customStyle={styles.noteText} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  rows: { paddingHorizontal: Space.lg, paddingTop: Space.xs },
  note: { flexDirection: "row", gap: Space.sm, marginVertical: Space.md },
  noteText: { flex: 1, color: colors.textBodySubtle },
}));
