/*
 * Draws the elements of an adaptive card, one component for each type. RenderNode picks the
 * component by the node's type, and containers come back to it through drawAll, so a card is drawn
 * recursively. Buttons and inputs keep no values of their own: they read them from the renderer's
 * context and report presses and changes to it. Pictures and videos start square and take their
 * real proportions once their size is known.
 */
import { isRecord } from "@quarvel/core/utils/pure";
import { CustomButton } from "@quarvel/features/chat/bubbles";
import { MultiLineTextInput, PickerField, SingleLineTextInput } from "@quarvel/features/chat/fields";
import {
  type CardNode,
  createDispatcher,
  type ElementProps,
  numberOf,
  textOf,
} from "@quarvel/frame/adaptive-cards";
import { VideoView } from "@quarvel/platform/video";
import { wholeAddress } from "@quarvel/ui/design-system/media";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import { useLoadable } from "@quarvel/ui/library/images/sources";
import { lazy, Suspense, useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { CardFrame, layout } from "../pieces";
import { text } from "../texts";
import { actionsOfSet, ElementsType, takesDigits, traitsOf } from "./cardRules";
import { useAdaptiveCardRendererContext } from "./rendererContext";

/**
 * Loaded when the first text block is drawn. lazy needs the module's default export, and until it
 * arrives the Suspense without a fallback shows nothing.
 */
const Markdown = lazy(() => import("./Markdown"));

const DRAWING_HEIGHT = 140;

/**
 * Anything but an array counts as empty, and entries that are not records drop out, so callers can
 * read members of what is left.
 */
const recordsOf = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);

/**
 * RenderNode is a const set further down. That works because drawAll runs only while rendering,
 * when the whole module has been evaluated.
 */
const drawAll = (elements: CardNode[] = []) =>
  elements.map((element, place) => <RenderNode key={place} data={element} />);

function AdaptiveCard({ data }: ElementProps) {
  return (
    <CardFrame testID="adaptive-card">
      {drawAll(data.body)}
      <ActionsContainer actions={data.actions} />
    </CardFrame>
  );
}

function ActionsContainer({ actions = [] }: { actions?: CardNode[] }) {
  const { showAdaptiveCardActions, dispatchAction } = useAdaptiveCardRendererContext();
  // Once the card is no longer current its buttons disappear, while its inputs stay visible but
  // locked.
  if (!showAdaptiveCardActions || actions.length === 0) return null;
  return (
    <View style={layout.stack}>
      {actions.map((action, place) => (
        <CustomButton key={place} buttonText={action.title ?? ""} onPress={() => dispatchAction(action)} />
      ))}
    </View>
  );
}

function TextBlock({ data }: ElementProps) {
  return (
    <Suspense>
      <Markdown text={data.text ?? ""} />
    </Suspense>
  );
}

/** Square until the picture tells its size. */
function useAspectRatio() {
  const [aspectRatio, setAspectRatio] = useState(1);
  // Kept in state so that the function stays the same between renders. RasterPicture's effect
  // depends on it and would otherwise measure the picture again after each render.
  const [fitTo] = useState(() => (width: number, height: number) => {
    // A size of 1600 by 900 gives about 1.78. A zero side would give a ratio of 0, Infinity or
    // NaN, so the square stays.
    if (width > 0 && height > 0) setAspectRatio(width / height);
  });
  return { style: [styles.media, { aspectRatio }], fitTo };
}

function Picture({ data: { url = "", altText } }: ElementProps) {
  const loadable = useLoadable();
  const label = textOf(altText);
  // Looks for .svg anywhere in the address, so that drawing.svg?size=2 counts too. Drawings get a
  // fixed height, as they are not measured here.
  if (url.includes(".svg")) {
    return (
      <SvgUriSupportFallback
        uri={url}
        height={DRAWING_HEIGHT}
        testID="adaptive-svg"
        accessibilityLabel={label}
      />
    );
  }
  return url && loadable(url) ? <RasterPicture uri={wholeAddress(url)} label={label} /> : null;
}

function RasterPicture({ uri, label }: { uri: string; label?: string }) {
  const { style, fitTo } = useAspectRatio();
  useEffect(() => {
    // The style needs a ratio, which has to be asked for apart from the drawing. If that fails,
    // the picture stays square.
    Image.getSize(uri, fitTo, () => {});
  }, [uri, fitTo]);
  return (
    <Image
      testID="adaptive-image"
      source={{ uri }}
      accessibilityLabel={label}
      resizeMode="contain"
      style={style}
    />
  );
}

function Media({ data }: ElementProps) {
  const { style, fitTo } = useAspectRatio();
  const loadable = useLoadable();
  // Only the first record among the sources is tried. Without one, or if it is not loadable, the
  // element draws nothing.
  const url = loadable(textOf(recordsOf(data.sources)[0]?.url));
  // The poster is optional: one that cannot be loaded is left out and the video is still drawn.
  const poster = loadable(textOf(data.poster));
  if (!url) return null;
  return (
    <VideoView
      source={{ uri: wholeAddress(url) }}
      poster={poster ? { uri: wholeAddress(poster) } : undefined}
      isPaused
      hasControls
      accessibilityLabel={textOf(data.altText)}
      onSize={fitTo}
      style={style}
    />
  );
}

/**
 * Joins an input to the renderer's state and builds the props that text fields and pickers share.
 */
function useInput(input: CardNode) {
  const { fieldOf, showAdaptiveCardActions: isOpen } = useAdaptiveCardRendererContext();
  const { value, hasError, change } = fieldOf(input);
  // A required input labelled Name gets the title "Name *"; without a label the hint is used. The
  // error falls back with ||, so an empty errorMessage also gives the general text.
  const field = {
    title: `${input.label ?? textOf(input.hint) ?? ""}${input.isRequired ? " *" : ""}`,
    placeholder: textOf(input.placeholder),
    value,
    errorText: hasError ? input.errorMessage || text("chatCards.checkField") : undefined,
    changeHandler: change,
  };
  return { field, isOpen };
}

function InputText({ data }: ElementProps) {
  const { field, isOpen } = useInput(data);
  // as const keeps keyboardType a union of its two literals instead of a plain string.
  const input = {
    ...field,
    editable: isOpen,
    maxLength: numberOf(data.maxLength),
    keyboardType: takesDigits(data) ? "number-pad" : "default",
  } as const;
  // The traits, such as the ZIP code's cleaning, go to the single-line field alone.
  return (
    <View style={styles.input}>
      {data.isMultiline ? (
        <MultiLineTextInput {...input} />
      ) : (
        <SingleLineTextInput {...input} {...traitsOf(data)} />
      )}
    </View>
  );
}

function InputChoiceSet({ data }: ElementProps) {
  const { field, isOpen } = useInput(data);
  // A choice without a readable title or value stays in the list with an empty string in its
  // place.
  const options = recordsOf(data.choices).map(({ title, value }) => ({
    label: textOf(title) ?? "",
    value: textOf(value) ?? "",
  }));
  return (
    <View style={styles.input}>
      <PickerField {...field} disabled={!isOpen} options={options} />
    </View>
  );
}

/**
 * The function at the end draws nothing for types that have no entry. inputsOf looks for inputs
 * only inside AdaptiveCard and Container, so a new element that holds inputs must be added there
 * too, or they would be drawn but neither checked nor sent.
 */
export const RenderNode = createDispatcher(
  {
    [ElementsType.AdaptiveCard]: AdaptiveCard,
    [ElementsType.Container]: ({ data }) => <View style={layout.stack}>{drawAll(data.items)}</View>,
    [ElementsType.ActionSet]: ({ data }) => (
      <ActionsContainer actions={actionsOfSet(data, text("chatCards.selectTime"))} />
    ),
    [ElementsType.TextBlock]: TextBlock,
    [ElementsType.Image]: Picture,
    [ElementsType.Media]: Media,
    [ElementsType.InputText]: InputText,
    [ElementsType.InputChoiceSet]: InputChoiceSet,
  },
  () => null,
);

/**
 * overflow hidden clips the media to the rounded corners.
 */
const styles = StyleSheet.create({
  media: { width: "100%", overflow: "hidden", borderRadius: BorderRadius._12 },
  // The card's own gap stands in for most of the room that a field keeps below it.
  input: { marginBottom: -Space.sm },
});
