/*
 * Reads a network's name and password out of a card container and draws them as rows, with the
 * container's actions as buttons beneath. Pressing a button stores that action's uiData in
 * `pressed`, the one state that decides which modal is open: isEdit true opens the editor, isEdit
 * false the share modal, and closing either clears it. The name found in the rows also decides
 * whether the buttons can be pressed.
 */
import { WifiCreateEditModal } from "@quarvel/features/wifi/classic";
import { ShareWiFiModal } from "@quarvel/features/wifi/share";
import type { CardNode, ElementProps } from "@quarvel/frame/adaptive-cards";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  Space,
  useColors,
  useIsDarkMode,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { use, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { actionDataOf, type UiData } from "../document/activationResponse";
import { DEFAULT_NETWORK_ID, NetworkDetailsKeys } from "../document/wifiSuccessCard";
import { text } from "../texts";
import { ActionContext } from "./ActionContext";
import { mapStyleToButtonVariant } from "./elementSets";

/**
 * The size of the eye alone; the area that takes the press is 44 by 44, from the `eye` style.
 */
const ICON_SIZE = 20;
/**
 * Texts that count as no value: rowOf turns them into an empty string. The type unknown[] lets
 * `includes` take a text that may be undefined.
 */
const UNFILLED: unknown[] = [NetworkDetailsKeys.SSID, NetworkDetailsKeys.PASSPHRASE];

function useCSIColors() {
  const colors = useColors();
  return useIsDarkMode()
    ? { buttonColor: colors.colorBrandblue, cardColor: colors.colorGray800 }
    : { buttonColor: colors.colorBrandCobalt, cardColor: colors.colorGray200 };
}

interface WifiRow {
  label: string;
  value: string;
  isPassword: boolean;
}

/**
 * The first item of the node is taken as the label and the second as the value, so their order
 * matters. A missing one becomes an empty string. The node's id alone tells a password row from a
 * plain one.
 */
function rowOf({ id, items: [label, value] = [] }: CardNode): WifiRow {
  return {
    label: label?.text ?? "",
    value: UNFILLED.includes(value?.text) ? "" : (value?.text ?? ""),
    isPassword: id === NetworkDetailsKeys.PASSWORD,
  };
}

/** The network's name and password, with the ways to change and to share them. */
export function WifiDetails({ data: { items = [] } }: ElementProps) {
  const { ban = "", handleNetworkChange } = use(ActionContext);
  const { cardColor } = useCSIColors();
  const [pressed, setPressed] = useState<UiData>();
  // The first column of each item becomes a row and further columns are dropped. An item without
  // columns adds no row, so one that only holds actions can stand in the same list.
  const rows = items.flatMap(({ columns = [] }) => columns.slice(0, 1)).map(rowOf);
  // The first row that is not the password counts as the name. It is empty when that row is
  // missing or still unfilled, and the buttons are then disabled.
  const name = rows.find(({ isPassword }) => !isPassword)?.value ?? "";
  const close = () => setPressed(undefined);

  // The share modal stays mounted, so isEdit is compared with false itself: before a press it is
  // undefined, which must keep the modal shut. The editor is mounted only while it is open and so
  // starts afresh each time.
  return (
    <View style={[styles.card, { backgroundColor: cardColor }]}>
      {rows.map((row) => (
        <WifiData key={row.label} {...row} />
      ))}
      <ShareWifi
        actions={items.flatMap(({ actions = [] }) => actions)}
        hasNetwork={name !== ""}
        onPress={setPressed}
      />
      <ShareWiFiModal
        isVisible={pressed?.isEdit === false}
        onClose={close}
        wifiName={name}
        wifiPassword={rows.find(({ isPassword }) => isPassword)?.value ?? ""}
        wifiAuthenticationType={pressed?.authenticationType ?? "WPA"}
      />
      {pressed?.isEdit && (
        <WifiCreateEditModal
          ban={ban}
          networkId={pressed.networkId ?? DEFAULT_NETWORK_ID}
          isEdit
          onCloseModal={close}
          csiUpdateData={handleNetworkChange}
        />
      )}
    </View>
  );
}

/**
 * A secret of four characters gives four bullets, and an empty one gives an empty text.
 */
const maskText = (secret: string) => "•".repeat(secret.length);

function WifiData({ label, value, isPassword }: WifiRow) {
  const { buttonColor } = useCSIColors();
  // Each row has its own flag, and it starts out masked again whenever the row is mounted anew.
  const [isRevealed, setIsRevealed] = useState(false);
  // A plain row is never hidden, whatever the flag holds.
  const isHidden = isPassword && !isRevealed;
  // The icon shows the present state, with the crossed eye while the text is masked, whereas the
  // accessibility label names what a press will do.
  const Eye = isHidden ? MyQuarvelIcons.EyeOff : MyQuarvelIcons.Eye;

  // Masked text is held to one line, while revealed text may wrap so that a long password can be
  // read whole. The press handler sets the flag to isHidden, which for a password row is the
  // opposite of the flag, so it toggles.
  return (
    <View>
      <Text text={label} styleName="bodySmRegular" />
      <View style={styles.row}>
        <View style={styles.fill}>
          <HiddenFromReplay>
            <Text
              text={isHidden ? maskText(value) : value}
              styleName="headingXsMedium"
              numberOfLines={isHidden ? 1 : undefined}
            />
          </HiddenFromReplay>
        </View>
        {isPassword && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={text(isHidden ? "selfSetup.showPassword" : "selfSetup.hidePassword")}
            onPress={() => setIsRevealed(isHidden)}
            style={styles.eye}
          >
            <Eye size={ICON_SIZE} color={buttonColor} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

interface ShareWifiProps {
  actions: CardNode[];
  hasNetwork: boolean;
  onPress: (uiData: UiData) => void;
}

/**
 * The buttons share a row in equal parts at normal text size and are stacked with large text. Each
 * hands over the uiData of its own action, from which WifiDetails picks the modal.
 */
function ShareWifi({ actions, hasNetwork, onPress }: ShareWifiProps) {
  const isRow = !useIsTextLarge();
  return (
    <View style={[styles.buttons, isRow && styles.row]}>
      {actions.map((action) => (
        <Button
          key={action.title}
          label={action.title ?? ""}
          variant={mapStyleToButtonVariant(action.style)}
          size="small"
          disabled={!hasNetwork}
          onPress={() => onPress(actionDataOf(action).uiData)}
          style={isRow && styles.fill}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.md, marginTop: Space.xs, padding: Space.md, borderRadius: BorderRadius._16 },
  row: { flexDirection: "row", alignItems: "center" },
  fill: { flex: 1 },
  eye: { width: 44, height: 44, marginVertical: -Space.xs, alignItems: "center", justifyContent: "center" },
  buttons: { gap: Space.sm },
});
