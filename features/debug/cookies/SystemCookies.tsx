import { Button, StyleSheet, View } from "react-native";
import { decodeJwtPayload, getShortCookie } from "./cookieTexts";
import { SectionTitle } from "./SectionTitle";
import { TextToCopy } from "./TextToCopy";

interface SystemCookiesProps {
  systemGtmntvap: string;
  systemBrenlowmgw: string;
  onRefresh: () => void;
}

/** What the device itself keeps for the carrier's site. */
export const SystemCookies = ({ systemGtmntvap, systemBrenlowmgw, onRefresh }: SystemCookiesProps) => (
  <View>
    <SectionTitle text="COOKIES" />
    <View style={styles.refresh}>
      <Button title="↻" onPress={onRefresh} />
    </View>
    <View style={styles.row}>
      <TextToCopy customText={systemGtmntvap} wrapperStyle={styles.routing}>
        {`gtmntvap: ${systemGtmntvap || "N/A"}`}
      </TextToCopy>
      <TextToCopy customText={systemBrenlowmgw} wrapperStyle={styles.session}>
        {`brenlowmgw: ${getShortCookie(systemBrenlowmgw) || "N/A"} - ${decodeJwtPayload(systemBrenlowmgw)}`}
      </TextToCopy>
    </View>
  </View>
);

const styles = StyleSheet.create({
  refresh: { position: "absolute", top: 0, left: 0, width: 40 },
  row: { flexDirection: "row", marginTop: 20 },
  routing: { width: "32%" },
  session: { width: "68%" },
});
