/*
 * Draws a bot's form in its frame, alone or as one of several tabs. SingleForm gets the form's
 * state from useBotForm and leaves fields and buttons to FormElement. MultiForm picks one record
 * and draws it as a SingleForm whose memory id belongs to that tab.
 */
import { forgetCardMemory, useCardMemory } from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { CardProps } from "../CardPlace";
import { CardFrame, ChatText, Icon, layout } from "../pieces";
import { FormElement } from "./FormElement";
import { generateTabLabel, isListField } from "./formRules";
import { type BotFormOptions, useBotForm } from "./useBotForm";

interface SingleFormProps extends CardProps<"SingleForm">, BotFormOptions {
  tabs?: ReactNode;
}

export function SingleForm({ content, place, tabs, ...options }: SingleFormProps) {
  const form = useBotForm(content, place, options);
  const header = content.values?.header;
  // This return has to stay below the hook, which must run on each render. An answered form
  // without payment is kept only for its list fields, which still show the choice; FormElement
  // draws no typed input after the answer, so the frame would be empty.
  if (form.isAnswered && !form.isPaid && !form.fields.some(isListField)) return null;
  return (
    <CardFrame>
      {header && (
        <View style={layout.stack}>
          <View style={layout.line}>
            <ChatText
              role="heading"
              text={header.text}
              styleName="headingSmBold"
              customStyle={layout.fills}
            />
            <Icon url={header.imageUrl} width={100} height={15} />
          </View>
          <ChatText text={header.description} tone="textcolor" />
        </View>
      )}
      {tabs}
      <FormElement key={place.memoryId} record={content} form={form} place={place} />
    </CardFrame>
  );
}

/** Each tab keeps what was typed in it, until one of them is answered. */
export function MultiForm({ content: { values: forms }, place }: CardProps<"MultiForm">) {
  const { colors } = useThemeContext();
  const [chosen, choose] = useCardMemory(place.memoryId, 0);
  // For a card "m1" the tabs remember under "m1:0" and "m1:1", and the number of the chosen tab
  // under "m1" itself, so none overwrites another.
  const memoryIdOf = (tab: number) => `${place.memoryId}:${tab}`;
  const form = forms[chosen];
  // Covers an empty list of forms and a remembered tab that the list does not reach.
  if (!form) return null;

  const forgetOthers = () => {
    // The chosen tab is spared, because the answered form is still drawn under its memory id.
    for (const tab of forms.keys()) if (tab !== chosen) forgetCardMemory(memoryIdOf(tab));
  };
  const tabs = (
    <View role="tablist" style={styles.tabs}>
      {forms.map((each, tab) => (
        <ChoicePressable
          key={tab}
          kind="tab"
          isOn={tab === chosen}
          disabled={!place.isCurrent}
          onPress={() => choose(tab)}
          style={[
            styles.tab,
            { borderColor: tab === chosen ? colors.buttonBorderColor : colors.borderColor },
          ]}
        >
          <ChatText
            text={generateTabLabel(each) ?? String(tab + 1)}
            tone={tab === chosen ? "linkTextColor" : "textcolor"}
            styleName="bodySmMedium"
            customStyle={styles.tabLabel}
          />
        </ChoicePressable>
      ))}
    </View>
  );
  // The memory id changes with the tab, while sendingId is the whole card's id whichever tab is
  // open.
  return (
    <SingleForm
      content={form}
      place={{ ...place, memoryId: memoryIdOf(chosen) }}
      tabs={tabs}
      onAnswered={forgetOthers}
      sendingId={place.memoryId}
    />
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: "row", marginBottom: Space._2Xs },
  tab: { flex: 1, minHeight: 44, justifyContent: "center", borderBottomWidth: 2 },
  tabLabel: { textAlign: "center" },
});
