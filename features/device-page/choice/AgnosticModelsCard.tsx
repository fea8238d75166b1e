/*
 * Lists phone models as radio choices, with a link to the full catalogue below. The models hook
 * supplies the current product key, the choose action and the catalogue action. ModelList hands
 * each model back to renderModel with its selected flag and index, and a press on a row goes up
 * through choose. The card itself keeps no state.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { ModelsCardData, PhoneModel } from "../devicePage";
import {
  deviceModelFlatListId,
  deviceModelItemId,
  deviceModelTitleId,
  getDeviceCardWrapperIdByIndex,
  getDeviceTextTestIds,
  olderCatalogID,
} from "../testIds";
import { text } from "../texts";
import { ModelList } from "./ModelList";
import { useModels } from "./useModels";

/** Other phones for the same purchase, in the older kit. */
export function AgnosticModelsCard({ data }: { data: ModelsCardData }) {
  const styles = useStyles();
  const { productKey, choose, openCatalogue } = useModels(data);
  // The link's label falls back with || and not ??, so a blank label in the data also gives way to
  // the registered text. Each model is spread into its row, so the row's prop names must match the
  // model's fields.
  return (
    <View style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        testID={deviceModelTitleId}
        styleName="headingMdBold"
        text={data.title}
        customStyle={styles.name}
      />
      <ModelList
        testID={deviceModelFlatListId}
        models={data.models}
        productKey={productKey}
        renderModel={(model, selected, index) => (
          <AgnosticModelDeviceCard {...model} selected={selected} testIndex={index} onPress={choose} />
        )}
      />
      <Touchable testID={olderCatalogID} accessibilityRole="link" onPress={openCatalogue} style={styles.link}>
        <TextWithStyle
          styleName="bodyMedium"
          text={data.fullCatalog || text("devicePage.seeAllPhones")}
          customStyle={styles.linkText}
        />
      </Touchable>
    </View>
  );
}

/**
 * Three fields are picked from the model, so the types stay in step with the page data. The rest
 * is supplied by whoever renders the row.
 */
interface AgnosticModelDeviceCardProps extends Pick<PhoneModel, "pkey" | "model" | "defaultSkuId"> {
  /**
   * Takes productKey where the model itself says pkey; the row does the renaming when pressed.
   */
  onPress: (model: { productKey: string; defaultSkuId?: string }, index: number) => void;
  selected: boolean;
  /**
   * Used for the row's test IDs and also handed to onPress as the index. It falls back to 0, so
   * several rows without it would share the same IDs.
   */
  testIndex?: number;
  customCardStyle?: StyleProp<ViewStyle>;
}

export function AgnosticModelDeviceCard({
  pkey,
  model,
  defaultSkuId,
  onPress,
  selected,
  testIndex = 0,
  customCardStyle,
}: AgnosticModelDeviceCardProps) {
  const styles = useStyles();
  // The selected style comes last, so its border and background override customCardStyle. A custom
  // colour there therefore shows only on rows that are not selected.
  return (
    <View testID={getDeviceCardWrapperIdByIndex(testIndex)}>
      <ChoicePressable
        kind="radio"
        isOn={selected}
        accessibilityLabel={model}
        testID={deviceModelItemId(testIndex)}
        onPress={() => onPress({ productKey: pkey, defaultSkuId }, testIndex)}
        style={[styles.model, customCardStyle, selected && styles.selected]}
      >
        <TextWithStyle
          testID={getDeviceTextTestIds(testIndex)}
          styleName="bodyMedium"
          text={model}
          customStyle={styles.name}
        />
      </ChoicePressable>
    </View>
  );
}

/**
 * Rows and link use a minimum height of 44, not a fixed one, so long names or enlarged text can
 * grow. The border has the same width in both states, so selecting a row changes colours without
 * shifting the layout.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.S, padding: Spacing.L },
  model: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: Spacing.M,
    borderWidth: 1.5,
    borderRadius: BorderRadius.M,
    borderColor: colors.GRAY_600,
    backgroundColor: colors.FULL_WIDTH_CARD,
  },
  selected: { borderColor: colors.BLUE, backgroundColor: colors.UTILITY_BLUE },
  name: { color: colors.HIGH_EMPHASIS, textAlign: "left" },
  link: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center" },
  linkText: { color: colors.BLUE },
}));
