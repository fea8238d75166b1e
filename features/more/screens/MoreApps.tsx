/*
 * Shows the list of other apps, with the remark and button text that came from the server. The
 * outer component reports the visit and keeps clear of the screen's sides; the inner one reads the
 * query and picks between error page, skeleton and list. The data comes through the store's query,
 * so a copy that is already cached shows at once.
 */
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { IADefaultErrorPage } from "@quarvel/ui/library/errors";
import { useEffect } from "react";
import { FlatList, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { reportMoreApps } from "../analytics";
import { AppItem } from "../parts/AppItem";
import { RowsSkeleton } from "../parts/placeholders";
import { useMoreTabDataQuery } from "../state";
import { moreTabTestIds } from "../testIds";
import { text } from "../texts";

export default function MoreApps() {
  // Runs on mount, so coming back into focus is not reported again.
  useEffect(reportMoreApps, []);
  return (
    <SafeAreaView edges={["left", "right"]} style={useStyles().page}>
      <Apps />
    </SafeAreaView>
  );
}

function Apps() {
  const styles = useStyles();
  const bottomPadding = useBottomPaddingStyle();
  const { data, isError, isFetching, refetch } = useMoreTabDataQuery();

  // During a retry `isFetching` is true, so the error page gives way to the skeleton, or to data
  // from earlier.
  if (isError && !isFetching) return <IADefaultErrorPage refetchData={refetch} />;
  if (!data)
    return (
      <View style={styles.rows}>
        <RowsSkeleton />
      </View>
    );
  // An empty answer reaches here as `{}`: `apps` falls back to `{}`, `list` to `[]`, and the
  // header then says that there are no apps.
  const { description, list = [], action = "" } = data.apps ?? {};
  return (
    <FlatList
      data={list}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <AppItem appItem={item} buttonText={action} />}
      contentContainerStyle={[styles.rows, bottomPadding]}
      ListHeaderComponent={
        <Text
          styleName="bodySmMedium"
          text={list.length > 0 ? description : text("more.noApps")}
          testID={moreTabTestIds.exploreLabel}
          customStyle={styles.description}
        />
      }
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  rows: { paddingHorizontal: Space.lg, paddingTop: Space.xs },
  description: { marginVertical: Space.md, color: colors.textBodySubtle },
}));
