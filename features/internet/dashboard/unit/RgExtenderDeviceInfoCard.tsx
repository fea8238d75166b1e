/*
 * Draws a card for one device: its title, a location row, a row for each detail and a row that
 * opens the advanced details in a sheet. The only state is whether that sheet is open. The
 * location row needs a label or a value, and the advanced row needs a label; without that label
 * nothing here opens the sheet.
 */
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Row, Rows, Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { DeviceInfoData, LabelledValue } from "../cardData";

/**
 * Gives no rows when the list is left out. The label doubles as the React key, so labels must
 * differ within one list.
 */
const detailRows = (details: LabelledValue[] = []) =>
  details.map(({ label, value }) => <Row key={label} title={label} description={value} />);

export function RgExtenderDeviceInfoCard({ title, location = {}, details, advanced = {} }: DeviceInfoData) {
  const [showsAdvanced, setShowsAdvanced] = useState(false);
  return (
    <View style={styles.card}>
      <Words isTitle styleName="headingSmBold" text={title} />
      <Rows>
        {!!(location.label || location.value) && (
          <Row
            icon={<MyQuarvelIcons.TotalHome size={IconSize._MD} />}
            title={location.label}
            description={location.value}
            trailing={<Words styleName="bodySmMedium" color="textLink" text={location.editLabel} />}
          />
        )}
        {detailRows(details)}
        {!!advanced.label && <Row title={advanced.label} onPress={() => setShowsAdvanced(true)} />}
      </Rows>
      <Sheet
        headerText={advanced.label}
        isVisible={showsAdvanced}
        onCloseModal={() => setShowsAdvanced(false)}
      >
        {detailRows(advanced.details)}
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: Space.sm, padding: Space.lg, paddingBottom: Space.sm } });
