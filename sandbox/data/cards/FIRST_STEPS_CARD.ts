/*
 * Shows a list of first steps with a checkbox each. The steps start out undone and live in the
 * app's global data, under the card's own name. The layout selects them from there, a tick writes
 * the new value back to the same place, and the text is then struck through.
 */
import type { Card } from "../../frame/pages";
import { pageCard, valueOfData } from "../layouts/layout";

/**
 * This is the root of the global path. The selector and the checkbox action both use it, and it
 * must be the name under which the card's data is stored, or ticks would go where nothing reads
 * them.
 */
const NAME = "FIRST_STEPS_CARD";

/**
 * A step is known by its position alone, so both languages must list the same steps in the same
 * order.
 */
const texts = {
  en: {
    title: "First steps",
    steps: ["Turn on AutoPay", "Name your devices", "Choose how we reach you"],
  },
  es: {
    title: "Primeros pasos",
    steps: ["Activa AutoPay", "Ponle nombre a tus dispositivos", "Elige cómo te contactamos"],
  },
};

/** A list to tick off. What is done stays done while the customer moves through the app. */
const card: Card = ({ language }) => {
  const { title, steps } = texts[language];
  // For the second step `i` is 1, so its tick goes to `FIRST_STEPS_CARD.steps.1.isDone`. The
  // selector hands the changed list to the children as `layoutData.steps`, which is why they loop
  // over that and not over the `data` sent here.
  return {
    template: "server_driven_ui",
    dataStorageLocation: "GLOBAL",
    data: { steps: steps.map((step) => ({ title: step, isDone: false })) },
    layout: {
      ...pageCard(title),
      passDataToChildren: true,
      selectors: [{ path: `${NAME}.steps`, keyName: "steps" }],
      children: [
        {
          forEachItemIn: "layoutData.steps",
          itemKeyName: "step",
          layout: {
            tag: "View",
            props: { style: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 } },
            children: [
              {
                tag: "CheckBox",
                props: {
                  value: valueOfData("step.isDone"),
                  accessibilityLabel: valueOfData("step.title"),
                  onValueChange: [
                    {
                      action: "setGlobalData",
                      args: {
                        path: `${NAME}.steps.${valueOfData("i")}.isDone`,
                        value: valueOfData("eventCallbackData"),
                      },
                    },
                  ],
                },
              },
              {
                condition: "step.isDone",
                ifTrue: {
                  tag: "TextWithStyle",
                  props: {
                    styleName: "bodyRegular",
                    text: valueOfData("step.title"),
                    customStyle: { color: "MEDIUM_EMPHASIS", textDecorationLine: "line-through" },
                  },
                },
                ifFalse: {
                  tag: "TextWithStyle",
                  props: { styleName: "bodyRegular", text: valueOfData("step.title") },
                },
              },
            ],
          },
        },
      ],
    },
  };
};

export default card;
