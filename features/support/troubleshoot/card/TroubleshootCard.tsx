import {
  type CardField,
  type CardNode,
  createDispatcher,
  type ElementProps,
  hasInputs,
  matchesPattern,
  numberOf,
  recordOf,
  useCardForm,
} from "@quarvel/frame/adaptive-cards";
import { Spacing } from "@quarvel/ui/theme";
import { ScrollView, StyleSheet, View } from "react-native";
import { ActionContainer } from "./ActionContainer";
import { ActionContext } from "./ActionContext";
import { CardIcon, CardImage, ErrorComponent, InputText, TextBlock } from "./elements";
import { type ActionSubmitType, ElementTypeMap as Type } from "./vocabulary";

// The nesting is strict: containers and action sets at the top, and no container in a container.

const ContainerMap = { [Type.Container]: Container, [Type.ActionSet]: ActionContainer };

const CustomCardMap = {
  [Type.TextBlock]: TextBlock,
  [Type.Image]: CardImage,
  [Type.Icon]: CardIcon,
  [Type.ActionSet]: ActionContainer,
  [Type.InputText]: InputText,
};

const TopElement = createDispatcher(ContainerMap, ErrorComponent);
const InnerElement = createDispatcher(CustomCardMap, ErrorComponent);

const keyOf = ({ type }: CardNode, index: number) => `${index}-${type}`;
const isValid = ({ value, regex }: CardField) => matchesPattern(value, regex);

interface TroubleshootCardProps {
  card: CardNode;
  /** `again` repeats the press, with what the inputs hold by then. */
  onAction: (data: unknown, again: () => void) => void;
}

export function TroubleshootCard({ card, onAction }: TroubleshootCardProps) {
  const form = useCardForm(isValid);

  function handleAction(action: CardNode, kind: ActionSubmitType) {
    const { data, url } = action;
    const again = () => handleAction(action, kind);
    const fields = recordOf(data);
    if (!fields) return onAction(data, again);
    const values = kind === "formData" && hasInputs(card) ? form.submit() : {};
    if (values) onAction({ url, ...fields, ...values }, again);
  }

  return (
    <ActionContext value={{ form, handleAction }}>
      <ScrollView contentContainerStyle={styles.card} keyboardShouldPersistTaps="handled">
        {card.body?.map((element, index) => (
          <TopElement key={keyOf(element, index)} data={element} />
        ))}
      </ScrollView>
    </ActionContext>
  );
}

const MARGIN = Spacing.XS + Spacing["2XS"];

function Container({ data }: ElementProps) {
  const margins = {
    marginTop: numberOf(data.marginTop) ?? MARGIN,
    marginBottom: numberOf(data.marginBottom) ?? MARGIN,
    marginLeft: numberOf(data.marginLeft),
    marginRight: numberOf(data.marginRight),
  };
  return (
    <View style={[styles.container, margins]}>
      {data.items?.map((item, index) => (
        <InnerElement key={keyOf(item, index)} data={item} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.XS, paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  container: { gap: Spacing.M },
});
