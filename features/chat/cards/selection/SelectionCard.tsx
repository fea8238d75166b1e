/*
 * Shows a list of choices in the chat and sends the customer's pick as a message. Choices are
 * known by their index in the list, and the ticked indexes, the sent flag and the fold state live
 * together in the card's memory. A press either sends at once or changes the ticks, depending on
 * the list's type, and both ways end in the same send function. Once something is sent, or the
 * card is no longer the current one, the choices are disabled and the buttons below them
 * disappear.
 */
import { appConfig } from "@quarvel/core/config";
import { ChipButtonsV2, CustomButton } from "@quarvel/features/chat/bubbles";
import { optionButtonClickHandler, useCardMemory } from "@quarvel/features/chat/conversation";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { DISABLED_USECASES, DisabledState } from "@quarvel/features/dialog";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { CardProps } from "../CardPlace";
import type { Choice } from "../contents";
import { ChatText, Icon, Link, layout } from "../pieces";
import { text } from "../texts";
import { ChoiceCard } from "./ChoiceCard";
import { serviceIconPath, slotsOf, submitValueOf, wordsOf } from "./choices";

/**
 * Chosen by the place's generation. The older list of disabled use cases is empty, so there no use
 * case can disable a card.
 */
const SELECTION_TRAITS = {
  V2: { showsDevices: true, isTinted: false, disabledUseCases: DISABLED_USECASES },
  older: { showsDevices: false, isTinted: true, disabledUseCases: [] as readonly string[] },
};

/**
 * Folding starts above this number: three choices appear without a toggle, while of four the first
 * three appear with a link for the rest.
 */
const SHOWN_WHILE_FOLDED = 3;

/** An option list sends its first choice at once; a multi list sends what is ticked with its button. */
export function SelectionCard({ content, place }: CardProps<"SelectionCard">) {
  // The content's own choicelist wins; list.values is read only when choicelist is undefined, and
  // an empty array stands in when both are missing.
  const { type, list, choicelist = list?.values ?? [], mappings, button } = content;
  const traits = SELECTION_TRAITS[place.generation];
  const [memory, remember] = useCardMemory(place.memoryId, {
    chosen: [] as number[],
    isSent: false,
    isUnfolded: false,
  });
  // Two presses can come before the next drawing.
  const isSent = useRef(memory.isSent);
  const isMulti = type === "multiList";
  // For these use cases the choices can be seen but not pressed, even while the card is open.
  const isOnShow = traits.disabledUseCases.includes(mappings?.usecase ?? "");
  const isOpen = place.isCurrent && !memory.isSent;
  const folds = choicelist.length > SHOWN_WHILE_FOLDED;

  const send = (chosen: number[]) => {
    if (isSent.current) return;
    // Set before anything is sent, because memory in this closure keeps its old isSent until the
    // card is drawn again.
    isSent.current = true;
    remember({ ...memory, chosen, isSent: true });
    // Filtering the list puts the picks in list order, whatever the order of ticking: chosen [2,
    // 0] sends choice 0 and then choice 2.
    const choices = choicelist.filter((_, index) => chosen.includes(index));
    const values = choices.map((choice) => submitValueOf(choice, mappings));
    // The text and the form data come from the same filtered array, so words and values stay in
    // step. A multi list sends an array even for one tick, an option list a single value.
    void optionButtonClickHandler({
      text: choices.map((choice) => wordsOf(choice, mappings)).join(", "),
      formData: isMulti ? { selectedValues: values } : { selectedValue: values[0] },
    });
  };

  const optionListSubmit = (index: number) => {
    if (!isMulti) return send([index]);
    // Pressing a ticked choice removes it, and pressing another adds it at the end: [0, 2] becomes
    // [0] after a press on 2, and [0, 2, 1] after a press on 1.
    const others = memory.chosen.filter((ticked) => ticked !== index);
    remember({ ...memory, chosen: memory.chosen.includes(index) ? others : [...others, index] });
  };

  // The slice begins at 0, so a shown choice has the same index as in the full list. Ticks on
  // choices that are folded away again are kept and still sent.
  return (
    <View style={layout.stack}>
      {choicelist
        .slice(0, folds && !memory.isUnfolded ? SHOWN_WHILE_FOLDED : undefined)
        .map((choice, index) => {
          const { title, lines, amount } = slotsOf(choice, mappings);
          const isLarge = traits.showsDevices && mappings?.usecase === DisabledState.UPGRADEFLOW;
          return (
            <ChoiceCard
              key={index}
              kind={isMulti ? "checkbox" : "radio"}
              isOn={memory.chosen.includes(index)}
              hasMark={isMulti}
              isTinted={traits.isTinted}
              disabled={isOnShow || !isOpen}
              style={isLarge && styles.showcase}
              onPress={() => optionListSubmit(index)}
            >
              {traits.showsDevices ? (
                <ChoicePicture choice={choice} isLarge={isLarge} />
              ) : (
                <ImageOrSvg sourceUrl={choice.imageUrl} width={28} height={28} resizeMode="contain" />
              )}
              <View style={!isLarge && layout.fills}>
                <ChatText text={title} styleName="headingXsBold" />
                {lines.map((line, row) => (
                  <ChatText key={row} text={line} tone="textcolor" />
                ))}
                <ChatText text={amount} styleName="subtitleSmBold" />
                {traits.showsDevices && choice.colors && <ColorDots colors={choice.colors} />}
              </View>
            </ChoiceCard>
          );
        })}
      {folds && (
        <View style={styles.toggle}>
          <Link
            label={text(memory.isUnfolded ? "chatCards.showLess" : "chatCards.showMore")}
            styleName="subtitleSmBold"
            onPress={() => remember({ ...memory, isUnfolded: !memory.isUnfolded })}
          />
        </View>
      )}
      {isOpen && isMulti && (
        <CustomButton
          isMain
          buttonText={button?.values[0]?.labels || text("chatCards.continue")}
          disabled={memory.chosen.length === 0}
          onPress={() => send(memory.chosen)}
        />
      )}
      {isOpen && !isMulti && button && <ChipButtonsV2 values={button.values} />}
    </View>
  );
}

/**
 * Without a picture, an icon for the kind of service takes its place, so the card keeps something
 * at its start.
 */
function ChoicePicture({ choice: { imageUrl, service }, isLarge }: { choice: Choice; isLarge: boolean }) {
  if (!imageUrl)
    return <Icon url={appConfig.assetHostUrl + serviceIconPath(service)} width={40} height={30} />;
  // A large picture fills the card's width at a height of 240. Otherwise an address ending in .svg
  // gets a 60 by 60 square and any other a taller 60 by 80 box.
  const size = isLarge
    ? { width: "100%" as const, height: 240 }
    : { width: 60, height: imageUrl.endsWith(".svg") ? 60 : 80 };
  return <ImageOrSvg {...size} sourceUrl={imageUrl} resizeMode="contain" testId="choicelist-image" />;
}

/**
 * The dots are a single image to a screen reader, labelled with the joined names, such as "Black,
 * Blue". Names also serve as keys, so they must differ within one choice.
 */
function ColorDots({ colors }: { colors: NonNullable<Choice["colors"]> }) {
  const { borderColor } = useThemeContext().colors;
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={colors.map(({ name }) => name).join(", ")}
      style={styles.dots}
    >
      {colors.map(({ name, hex }) => (
        <View key={name} style={[styles.dot, { borderColor, backgroundColor: hex }]} />
      ))}
    </View>
  );
}

/**
 * The showcase style turns the choice's row into a column, which puts the picture above the words.
 */
const styles = StyleSheet.create({
  showcase: { flexDirection: "column", alignItems: "stretch" },
  toggle: { alignSelf: "center", paddingVertical: Space.xs },
  dots: { flexDirection: "row", flexWrap: "wrap", gap: Space._2Xs, marginTop: Space.xs },
  dot: { width: 28, height: 28, borderWidth: 1, borderRadius: BorderRadius.full },
});
