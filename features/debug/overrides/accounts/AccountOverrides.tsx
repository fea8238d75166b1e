/*
 * Shows the BANs and the CTN used for debugging, with controls to add, remove and reset them. Two
 * hooks hold the typed text and the current values, and the sections below only draw what they are
 * given and report back through callbacks. A BAN can be one of several and may be the customer's
 * own, while there is a single CTN at most.
 */
import { ButtonRow, ToolInput, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { Opacity, Spacing } from "@quarvel/ui/theme";
import { Fragment } from "react";
import { StyleSheet, Text, View } from "react-native";
import { SmallButton } from "../SmallButton";
import { type BanItem, useBansDebug } from "./useBansDebug";
import { useCtnDebug } from "./useCtnDebug";

/** They last until the app ends. */
export function AccountOverrides() {
  // The two hooks share no state, so resetting the BANs leaves the CTN alone and the other way
  // round.
  const { banInput, setBanInput, bans, addBan, removeBan, resetBans } = useBansDebug();
  const { ctnInput, setCtnInput, ctn, addCtn, removeCtn, resetCtns } = useCtnDebug();
  return (
    <View style={styles.sections}>
      <AddBanSection banInput={banInput} onChangeBan={setBanInput} onAddBan={addBan} />
      <BanList bans={bans} onRemove={removeBan} />
      <ButtonRow title="Reset BANs" onPress={resetBans} />
      <AddCtnSection ctnInput={ctnInput} onChangeCtn={setCtnInput} onAddCtn={addCtn} />
      <CtnValue ctn={ctn} onRemove={removeCtn} />
      <ButtonRow title="Reset CTN" onPress={resetCtns} />
    </View>
  );
}

interface AddBanSectionProps {
  banInput: string;
  onChangeBan: (ban: string) => void;
  /**
   * Takes no argument because the hook already holds the typed text; the same goes for onAddCtn.
   */
  onAddBan: () => void;
}

const AddBanSection = ({ banInput, onChangeBan, onAddBan }: AddBanSectionProps) => (
  <AddRow title="Add BAN" placeholder="123456789" value={banInput} onChange={onChangeBan} onAdd={onAddBan} />
);

interface AddCtnSectionProps {
  ctnInput: string;
  onChangeCtn: (ctn: string) => void;
  onAddCtn: () => void;
}

const AddCtnSection = ({ ctnInput, onChangeCtn, onAddCtn }: AddCtnSectionProps) => (
  <AddRow title="Add CTN" placeholder="5551234567" value={ctnInput} onChange={onChangeCtn} onAdd={onAddCtn} />
);

interface AddRowProps {
  title: string;
  placeholder: string;
  value: string;
  onChange: (value: string) => void;
  onAdd: () => void;
}

/**
 * Common to both kinds of number. It does not check the text: the hook's add function decides, and
 * after a refusal the text stays in the field to be corrected.
 */
function AddRow({ title, placeholder, value, onChange, onAdd }: AddRowProps) {
  const shared = useConfigScreenStylesWithColors();
  return (
    <View style={styles.row}>
      <Text style={shared.rowSubtitle}>{title}</Text>
      <ToolInput
        accessibilityLabel={title}
        placeholder={placeholder}
        value={value}
        onChangeText={onChange}
        allowFontScaling={false}
        style={[shared.textInput, styles.field]}
      />
      <SmallButton title="Add" onPress={onAdd} />
    </View>
  );
}

/**
 * The BAN serves as the React key, so each may occur only once in the list.
 */
function BanList({ bans, onRemove }: { bans: BanItem[]; onRemove: (ban: string) => void }) {
  const { rowSubtitle, separator } = useConfigScreenStylesWithColors();
  if (bans.length === 0) return <Text style={rowSubtitle}>No BANs added</Text>;
  // The line is drawn before every row but the first, so three BANs get two separators and none at
  // the end.
  return bans.map((item, index) => (
    <Fragment key={item.ban}>
      {index > 0 && <View style={separator} />}
      <BanRow item={item} onRemove={onRemove} />
    </Fragment>
  ));
}

/**
 * One of the customer's own accounts is marked "Existing" and has no button; only added ones can
 * be removed here.
 */
function BanRow({ item: { ban, isOriginal }, onRemove }: { item: BanItem; onRemove: (ban: string) => void }) {
  const { rowSubtitle } = useConfigScreenStylesWithColors();
  return (
    <View style={styles.row}>
      <Text style={[rowSubtitle, styles.field]}>{ban}</Text>
      {isOriginal ? (
        <Text style={[rowSubtitle, styles.dimmed]}>Existing</Text>
      ) : (
        <SmallButton title="Remove" onPress={() => onRemove(ban)} />
      )}
    </View>
  );
}

/**
 * An empty text is treated like a missing CTN. The value on show is handed to onRemove, which
 * expects to be told what to remove.
 */
function CtnValue({ ctn, onRemove }: { ctn?: string; onRemove: (ctn: string) => void }) {
  const { rowSubtitle } = useConfigScreenStylesWithColors();
  if (!ctn) return <Text style={rowSubtitle}>No CTN set</Text>;
  return (
    <View style={styles.row}>
      <Text style={[rowSubtitle, styles.field]}>{ctn}</Text>
      <SmallButton title="Remove" onPress={() => onRemove(ctn)} />
    </View>
  );
}

/**
 * With flex 1 the field takes the free width of its row and pushes the button to the far edge.
 */
const styles = StyleSheet.create({
  sections: { gap: Spacing.XS },
  row: { minHeight: 45, flexDirection: "row", alignItems: "center", gap: Spacing.S },
  field: { flex: 1 },
  dimmed: { opacity: Opacity.M },
});
