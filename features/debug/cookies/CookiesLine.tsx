/*
 * Shows the routing and session cookies of one request or answer side by side, each in its own
 * copyable text. Both are picked out of a single cookie string, and the session is shown
 * shortened, followed by its decoded payload.
 */
import { textStyles, useColors } from "@quarvel/ui/theme";
import { StyleSheet, Text, View } from "react-native";
import {
  decodeJwtPayload,
  getCookieValue,
  getShortCookie,
  ROUTING_COOKIE,
  SESSION_COOKIE,
} from "./cookieTexts";
import { TextToCopy } from "./TextToCopy";

interface CookiesLineProps {
  title: string;
  cookies: string;
  time: string;
}

/** The two cookies that a request brought, or its answer. */
export function CookiesLine({ title, cookies, time }: CookiesLineProps) {
  const { HIGH_EMPHASIS: color } = useColors();
  // A missing cookie becomes an empty string, which the || below turns into N/A on the screen.
  // customText still gets the bare value, without the label or the time.
  const routing = getCookieValue(cookies, ROUTING_COOKIE) ?? "";
  const session = getCookieValue(cookies, SESSION_COOKIE) ?? "";
  return (
    <View style={styles.line}>
      <Text style={[styles.text, { color }]}>{title}</Text>
      <TextToCopy customText={routing} wrapperStyle={styles.cookie}>
        {`${time}\ngtmntvap: ${routing || "N/A"}`}
      </TextToCopy>
      <Text style={[styles.text, { color }]}>|</Text>
      <TextToCopy customText={session} wrapperStyle={styles.cookie}>
        {`brenlowmgw: ${getShortCookie(session) || "N/A"}${decodeJwtPayload(session)}`}
      </TextToCopy>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 4, marginTop: 4 },
  text: textStyles.bodyXxsRegular,
  cookie: { flex: 1 },
});
