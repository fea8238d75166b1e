/*
 * Draws the list from which a brand, a model or a capacity is picked. The caller owns the data and
 * the choice: a press hands the entry itself back through onItemPress, and busy comes in to mark
 * the row that is waiting. An empty list gives a notice in place of the rows.
 */
import {
  getIndexedItemTextCard,
  tradeInDeviceSpecTestIds,
  tradeInText,
} from "@quarvel/features/trade-in/offers";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";

interface TradeInSpecFSProps<Entry> {
  testID: string;
  list: Entry[];
  onItemPress: (entry: Entry) => void;
  /** Under the list, for whoever does not find their phone. */
  notEligibleText?: string;
  /** The entry that is being asked about. */
  busy?: Entry;
}

/** A list of brands, models or capacities. */
export function TradeInSpecFS<Entry extends string | { name: string }>({
  testID,
  list,
  onItemPress,
  notEligibleText,
  busy,
}: TradeInSpecFSProps<Entry>) {
  if (list.length === 0)
    return (
      <Notice
        pictogram="Search"
        title={tradeInText("tradeInSteps.noPhones")}
        description={tradeInText("tradeInSteps.noPhonesHint")}
      />
    );
  return (
    <View testID={testID} style={{ gap: Space.sm }}>
      <Rows>
        {list.map((entry, index) => {
          const name = typeof entry === "string" ? entry : entry.name;
          // The name is also the React key, so names within one list must differ. The spinner's
          // row is found with ===, so an object in busy must be the one from list and not a copy
          // with the same name.
          return (
            <Row
              key={name}
              testID={getIndexedItemTextCard(index)}
              title={name}
              trailing={entry === busy && <LoadingIndicator variation="spinner" size={IconSize._MD} />}
              onPress={() => onItemPress(entry)}
            />
          );
        })}
      </Rows>
      <Words
        testID={tradeInDeviceSpecTestIds.notEligibleItemText}
        styleName="bodySmRegular"
        color="textBodySubtle"
        text={notEligibleText}
      />
    </View>
  );
}
