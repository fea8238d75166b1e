/*
 * Lists phone models as radio choices and ends with a button to the full catalogue. It takes its
 * actions and the current product key from the models hook, and ModelList tells each row whether
 * it is chosen. A row knows nothing of the hook: its press handler is already bound to its model.
 * The catalogue button is a component of its own that gets a finished label and a handler.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import type { ModelsCardData, PhoneModel } from "../devicePage";
import { deviceModelCatalogID, deviceModelListId, deviceModelTestId, deviceModelTitleId } from "../testIds";
import { text } from "../texts";
import { ModelList } from "./ModelList";
import { useModels } from "./useModels";

/** Other phones for the same purchase. */
export function AgnosticModelsFSCard({ data }: { data: ModelsCardData }) {
  const styles = useStyles();
  const { productKey, choose, openCatalogue } = useModels(data);
  // Each handler turns the model's pkey into the productKey that choose expects, and passes no
  // index. A blank fullCatalog label gives way to the registered text because of the ||.
  return (
    <View style={styles.card}>
      <Words isTitle testID={deviceModelTitleId} styleName="uiHeadingSection" text={data.title} />
      <ModelList
        testID={deviceModelListId}
        models={data.models}
        productKey={productKey}
        renderModel={(model, isChosen, index) => (
          <Model
            {...model}
            isChosen={isChosen}
            testID={deviceModelTestId(index)}
            onPress={() => choose({ productKey: model.pkey, defaultSkuId: model.defaultSkuId })}
          />
        )}
      />
      <AgnosticDevicesFullCatalog
        text={data.fullCatalog || text("devicePage.seeAllPhones")}
        onCatalogPress={openCatalogue}
      />
    </View>
  );
}

/**
 * Extends the whole model because the list spreads it into the row; the row itself draws only the
 * name.
 */
interface ModelProps extends PhoneModel {
  isChosen: boolean;
  testID: string;
  onPress: () => void;
}

function Model({ model, isChosen, testID, onPress }: ModelProps) {
  const styles = useStyles();
  // The styles build on each other: base, then chosen, then pressed. Pressed changes opacity
  // alone, so a chosen row keeps its active colours while it is held down.
  return (
    <ChoicePressable
      kind="radio"
      isOn={isChosen}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.model, isChosen && styles.chosen, pressed && styles.pressed]}
    >
      <Words styleName="bodyBaseMedium" text={model} />
    </ChoicePressable>
  );
}

/**
 * The label is optional, while the handler must be given.
 */
interface FullCatalogProps {
  text?: string;
  onCatalogPress: () => void;
}

/**
 * Inside this component text is the prop and hides the imported lookup function of the same name.
 * That is why the caller settles the fallback label; calling text("…") in here would call the
 * prop.
 */
export function AgnosticDevicesFullCatalog({ text = "", onCatalogPress }: FullCatalogProps) {
  // Gives the label the link icon's colour from the current theme.
  const color = useColors("iconLink");
  return (
    <Button
      variant="frameless"
      showChevron
      label={text}
      testID={deviceModelCatalogID}
      textStyle={{ color }}
      style={{ alignSelf: "flex-start", marginLeft: -Space.lg, marginVertical: Space._3Xs }}
      onPress={onCatalogPress}
    />
  );
}

/**
 * The border width belongs to the base style and chosen replaces only colours, so rows keep their
 * size when the choice moves.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.sm, paddingHorizontal: Space.lg, paddingTop: Space.md },
  model: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: Space.md,
    borderRadius: BorderRadius._12,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiListBackplate,
  },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
}));
