import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import type { ReactNode } from "react";
import { RefreshControl, ScrollView, StyleSheet } from "react-native";

interface MyDevicesWrapperProps {
  /** The screen's name: only the list of all devices can be pulled to refresh. */
  page?: string;
  refreshing?: boolean;
  setRefresh?: () => void;
  children?: ReactNode;
}

export function MyDevicesWrapper({ page, refreshing = false, setRefresh, children }: MyDevicesWrapperProps) {
  const canRefresh = page === InternetStackScreenName.MY_DEVICES;
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, useBottomPaddingStyle()]}
      refreshControl={
        canRefresh ? <RefreshControl refreshing={refreshing} onRefresh={setRefresh} /> : undefined
      }
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
