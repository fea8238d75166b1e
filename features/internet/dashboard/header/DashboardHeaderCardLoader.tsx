import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { StyleSheet, View } from "react-native";

export const DashboardHeaderCardLoader = () => (
  <View style={styles.box}>
    <LoadingSpinner />
  </View>
);

const styles = StyleSheet.create({ box: { width: "100%", minHeight: 422 } });
