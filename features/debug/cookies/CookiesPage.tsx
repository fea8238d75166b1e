/*
 * Floats a button over the app that opens into a panel with the system's cookies and the recorded
 * calls. Whether the panel is open and whether the full text is shown are both kept here, because
 * together they decide how much of the screen the overlay takes.
 */
import type { NetworkCall } from "@quarvel/core/environment";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { Button, ScrollView, View } from "react-native";
import { NetworkCookies } from "./NetworkCookies";
import { SystemCookies } from "./SystemCookies";

interface CookiesPageProps {
  networkCallCookies?: NetworkCall[];
  systemGtmntvap: string;
  systemBrenlowmgw: string;
  onRefresh: () => void;
}

export function CookiesPage({ networkCallCookies, ...systemCookies }: CookiesPageProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // Kept above NetworkCookies, which unmounts when the panel closes, so the choice is still there
  // when it opens again.
  const [showAll, setShowAll] = useState(false);
  // With box-none the container itself takes no touches, so the screen beneath stays usable around
  // the button and the panel.
  return (
    <View pointerEvents="box-none" style={[styles.place, isOpen && showAll && styles.toTheBottom]}>
      {!isOpen && (
        <View style={styles.open}>
          <Button title="Show Cookies Overlay" onPress={() => setIsOpen(true)} />
        </View>
      )}
      {isOpen && (
        <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
          <SystemCookies {...systemCookies} />
          {networkCallCookies && (
            <NetworkCookies data={networkCallCookies} showAll={showAll} setShowAll={setShowAll} />
          )}
          <View style={styles.close}>
            <Button title="-" onPress={() => setIsOpen(false)} />
          </View>
        </ScrollView>
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  place: { position: "absolute", top: 30, left: 0, right: 0, maxHeight: "90%" },
  toTheBottom: { bottom: 0, maxHeight: "100%" },
  open: { alignSelf: "center" },
  panel: { backgroundColor: colors.FLOATING_CARD, borderWidth: 1, borderColor: colors.OUTLINE },
  content: { padding: Spacing.XS, gap: Spacing.XS },
  close: { position: "absolute", top: 0, right: 0, width: 40 },
}));
