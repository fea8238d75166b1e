/*
 * Sells extra data for the account's plan. An account that already has added data gets a plain
 * confirmation. Otherwise the card sends the packs together with a layout that describes the whole
 * purchase: the buttons, the request, the wait, and the texts for success and failure. That layout
 * reads its values by name when it is shown, so the names in it must match the data sent along.
 */
import type { Card } from "../../frame/pages";
import { addedGbOf, DATA_PACKS_PATH, dataPacks } from "../layouts/dataPacks";
import { pageCard, valueOfData } from "../layouts/layout";

const texts = {
  en: {
    title: "More data for all your lines",
    text: "Add a pack to this month’s plan. It is yours at once.",
    pack: "{gb} GB for {price}",
    added: "{gb} GB were added to your plan.",
    failed: "We don’t know if that worked. Try again: a pack is only added once.",
  },
  es: {
    title: "Más datos para todas tus líneas",
    text: "Agrega un paquete al plan de este mes. Es tuyo de inmediato.",
    pack: "{gb} GB por {price}",
    added: "Se agregaron {gb} GB a tu plan.",
    failed: "No sabemos si funcionó. Inténtalo de nuevo: un paquete solo se agrega una vez.",
  },
};

const paragraph = (text: string, color = "MEDIUM_EMPHASIS") => ({
  tag: "TextWithStyle",
  props: { styleName: "bodySmRegular", text, customStyle: { color } },
});

/** Sells a pack with a request of its own. */
const card: Card = (call) => {
  const text = texts[call.language];
  // An amount above zero ends the offer: on the next load the customer sees the confirmation and
  // no buttons.
  const gb = addedGbOf(call, call.account);
  const { title } = text;
  // The amount is a number when it is known here, and a reference into the response when the
  // purchase happens on the open page. `String` lets both go into the same text.
  const added = (amount: string | number) => paragraph(text.added.replace("{gb}", String(amount)), "GREEN");
  const card = { template: "server_driven_ui", dataStorageLocation: "LOCAL" };
  if (gb) return { ...card, layout: { ...pageCard(title), children: [added(gb)] } };

  // The inner `gb` is the size of one pack and hides the outer one, which is the amount already
  // added. A pack of 5 GB with price 10 gets the label "5 GB for $10".
  const packs = dataPacks.map(({ gb, price }) => ({
    gb,
    label: text.pack.replace("{gb}", String(gb)).replace("{price}", `$${price}`),
  }));
  // The buttons share one `postDataResult`, so a running request disables them all and not just
  // the pressed one. After an error they stay in place with the failure text below them, which
  // lets the customer try again; after a success the confirmation replaces them.
  return {
    ...card,
    data: { packs },
    layout: {
      ...pageCard(title),
      passDataToChildren: true,
      children: [
        {
          condition: "postDataResult.isSuccess",
          ifTrue: added(valueOfData("postDataResult.data.gb")),
          ifFalse: {
            tag: "View",
            props: { style: { gap: 12 } },
            children: [
              paragraph(text.text),
              {
                forEachItemIn: "packs",
                itemKeyName: "pack",
                layout: {
                  tag: "ButtonWithStyle",
                  props: {
                    variant: "btnDefSecondary",
                    text: valueOfData("pack.label"),
                    disabled: valueOfData("postDataResult.isLoading"),
                    onPress: [
                      {
                        action: "sendRtkPostRequest",
                        args: { url: DATA_PACKS_PATH, body: { gb: valueOfData("pack.gb") } },
                      },
                    ],
                  },
                },
              },
              { condition: "postDataResult.isError", ifTrue: paragraph(text.failed, "RED") },
            ],
          },
        },
      ],
    },
  };
};

export default card;
