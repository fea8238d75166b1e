/*
 * Draws whole cards in a browser and checks what their layouts show, remember and call. Each test
 * builds a layout, renders it through the card helper inside the store and a page, presses or
 * rerenders, and then waits for texts or for calls of spies. The store and the maps of functions
 * and components are shared by all tests here, so what one test registers is still there for the
 * next, and the spy for the default function must be cleared before its calls are counted.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { store } from "@quarvel/core/store";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import {
  type LayoutNode,
  layoutWithHooks,
  layoutWithSideEffects,
  numberPortInLayout,
  type ServerDrivenCard,
} from "@quarvel/frame/pages/server-driven-ui/format";
import { SkeletonPageProvider, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { preDefinedFunctionsMap, registerPreDefinedFunction } from "./layoutFunctions";
import { preDefinedComponentsMap } from "./preDefinedComponents";
import ServerDrivenUICardWrapper from "./ServerDrivenUICardWrapper";

/**
 * The engine looks up "default" at each call, so replacing the entry is enough. The spy then also
 * receives each action whose name neither the card nor the app knows.
 */
const onDefault = vi.fn();
preDefinedFunctionsMap.set("default", onDefault);

/**
 * Stands beside the card under the same page provider, so it makes visible what a layout writes
 * with updateContext. Until something is written it reads "Chosen: undefined".
 */
const Shared = () => <Text>{`Chosen: ${useSkeletonSelector((page) => page.chosen)}`}</Text>;

/**
 * Anything in rest overrides the name, the storage location and the layout given here, as the test
 * with the GLOBAL card does.
 */
const card = (layout: LayoutNode, rest: Partial<ServerDrivenCard> = {}) => (
  <Provider store={store}>
    <SkeletonPageProvider id="home">
      <ServerDrivenUICardWrapper name="offerCard" dataStorageLocation="LOCAL" layout={layout} {...rest} />
      <Shared />
    </SkeletonPageProvider>
  </Provider>
);
const text = (words: string): LayoutNode => ({ tag: "TextWithStyle", props: { text: words } });
/** An expression of the layout. */
const of = (expression: string) => `\${${expression}}$`;

/**
 * Publishes a new set of flags while a card may already be on screen, which is how a test sees
 * whether a hook follows a change.
 */
const setFlag = (SVC_NUMBER_PORT_IN: boolean) =>
  // biome-ignore lint/complexity/useLiteralKeys: only so is a private field open to a test
  featureFlagsManager["featureFlags"].next({ SVC_NUMBER_PORT_IN });

it("shows what a hook tells and follows it", async () => {
  setFlag(false);
  const screen = await render(card(layoutWithHooks));
  const button = screen.getByRole("button");
  await expect.element(button).toHaveTextContent("Layout with hooks false");
  // Calls made while drawing must not count, only those of the press.
  onDefault.mockClear();
  await button.click();
  await vi.waitFor(() => expect(onDefault).toHaveBeenCalledTimes(1));

  setFlag(true);
  await expect.element(button).toHaveTextContent("Layout with hooks true");
  await button.click();
  // The count stays at one: with the flag on, the same button no longer leads to the default
  // function.
  expect(onDefault).toHaveBeenCalledTimes(1);
});

it("acts by itself at first and whenever what it depends on has changed", async () => {
  onDefault.mockClear();
  const screen = await render(card(layoutWithSideEffects));
  await expect.element(screen.getByText("Layout with side effects initial")).toBeVisible();
  // The text is awaited first because effects run after drawing. Both calls happen before any
  // press; the press below then adds exactly one, so effects whose data stayed the same did not
  // run again.
  expect(onDefault).toHaveBeenCalledTimes(2);
  await screen.getByRole("button").click();
  await expect.element(screen.getByText("Layout with side effects loading")).toBeVisible();
  expect(onDefault).toHaveBeenCalledTimes(3);
});

it("draws nodes inside of properties and tells the app's function what was chosen", async () => {
  const onChosen = vi.fn();
  // A name can be registered only once, and a second attempt is logged and ignored. Tests in this
  // file therefore need names of their own.
  registerPreDefinedFunction("onNumberPortInSelectionChanged", onChosen);
  const props = { title: "Your number", keepNumber: "Keep my number", newNumber: "Get a new one" };
  const screen = await render(card(numberPortInLayout, { data: { props } }));
  await expect.element(screen.getByText("Your number")).toBeVisible();
  await screen.getByText("Get a new one").click();
  // Indexes start at zero, so the second choice is told as 1.
  expect(onChosen).toHaveBeenCalledWith({ selectedIndex: 1 });
});

// The inner View shuts out the data around it and gets "lines" only under the name "all". If
// "lines" still came through, its condition would hold and "leak" would be drawn.
it("repeats, chooses and hands data inside", async () => {
  const layout: LayoutNode = {
    tag: "View",
    passDataToChildren: true,
    children: [
      {
        forEachItemIn: "lines",
        itemKeyName: "line",
        layout: {
          condition: "line.isPaused",
          ifTrue: text(`${of("i")}: ${of("line.name")} is paused`),
          ifFalse: text(`${of("i")}: ${of("line.name")} has ${of("line.usedGb")} GB`),
        },
      },
      { forEachItemIn: "offers", layout: text("An offer") },
      { condition: "offers", ifTrue: text("Offers") },
      { tag: "NewContainer", children: [text("In a container that this version does not know")] },
      {
        tag: "View",
        passDataToChildren: false,
        childrenData: [{ key: "lines", childKey: "all" }],
        children: [{ condition: "lines", ifTrue: text("leak"), ifFalse: text(`First: ${of("all.0.name")}`) }],
      },
    ],
  };
  // Jane has no isPaused, which reads as no and leads to the ifFalse text; Theo takes the ifTrue
  // one. There are no "offers" at all, so neither the repetition nor the condition over them draws
  // anything.
  const lines = [
    { name: "Jane", usedGb: 4 },
    { name: "Theo", isPaused: true },
  ];
  const { container } = await render(card(layout, { data: { lines } }));
  // The query returns elements in document order, so this checks the order of the texts too. The
  // unknown container's child is expected, and the last entry comes from Shared, not from the
  // layout.
  expect([...container.querySelectorAll("[dir]")].map(({ textContent }) => textContent)).toEqual([
    "0: Jane has 4 GB",
    "1: Theo is paused",
    "In a container that this version does not know",
    "First: Jane",
    "Chosen: undefined",
  ]);
});

it("runs actions in order, each with what came of those before, and tells the page's other cards", async () => {
  registerPreDefinedFunction("findPlan", async ({ gb }: { gb: number }) => ({ name: `Plan ${gb}` }));
  // It calls back first and throws afterwards, so one action shows both that its callback runs and
  // that its failure is kept as the result named "order".
  registerPreDefinedFunction("orderPlan", ({ onDone }: { onDone: (order: object) => void }) => {
    onDone({ id: 7 });
    throw new Error("too late");
  });
  // With gb 20, findPlan leaves "Plan 20" under "plan", so the action with "!plan" is skipped and
  // orderPlan runs. Its callback still sees the plan and adds the id 7 from eventCallbackData. The
  // thrown error becomes "order", whose message setLayoutData stores as "problem", and that change
  // sets off the side effect.
  const layout: LayoutNode = {
    tag: "ButtonWithStyle",
    props: {
      text: "Choose",
      onPress: [
        { action: "findPlan", keyName: "plan", args: { gb: of("gb") } },
        { action: "updateContext", condition: "!plan", args: { chosen: "nothing" } },
        {
          action: "orderPlan",
          condition: "plan.name",
          keyName: "order",
          args: {
            onDone: [
              {
                action: "updateContext",
                args: { chosen: `${of("plan.name")} ${of("eventCallbackData.id")}` },
              },
            ],
          },
        },
        { action: "setLayoutData", args: { problem: of("order.message") } },
      ],
    },
    sideEffects: [
      {
        dependencies: ["layoutData.problem"],
        actions: [{ action: "default", args: { problem: of("layoutData.problem") } }],
      },
    ],
  };
  const screen = await render(card(layout, { data: { gb: 20 } }));
  await screen.getByRole("button").click();
  await expect.element(screen.getByText("Chosen: Plan 20 7")).toBeVisible();
  // The side effect stays quiet while "problem" has no value, so its call comes only after the
  // whole chain has ended.
  await vi.waitFor(() => expect(onDefault).toHaveBeenLastCalledWith({ problem: "too late" }));
});

// Neither root has a tag, so neither is drawn by Component. What they remember, ask and do must
// therefore come from the code that serves all kinds of node.
it.each<{ kind: string; root: LayoutNode }>([
  {
    kind: "choice",
    root: {
      condition: "layoutData.isReady && colors",
      ifTrue: text(`${of("layoutData.lines.0")} in colour`),
    },
  },
  {
    kind: "repetition",
    root: {
      forEachItemIn: "layoutData.lines",
      layout: { condition: "layoutData.isReady && colors", ifTrue: text(`${of("item")} in colour`) },
    },
  },
])("lets a $kind remember, ask and act like a component", async ({ root }) => {
  // The text needs three things at once: "colors" from the hook, "isReady" from the side effect,
  // and "lines" from the card's data, read through layoutData.
  const layout = {
    ...root,
    hooks: [{ hook: "useColors", keyName: "colors", args: {} }],
    sideEffects: [{ actions: [{ action: "setLayoutData", args: { isReady: true } }] }],
  };
  const screen = await render(card(layout, { data: { lines: ["Jane"] } }));
  await expect.element(screen.getByText("Jane in colour")).toBeVisible();
});

it("chooses and acts by what its hooks tell from the first", async () => {
  setFlag(true);
  const dismissed = vi.fn();
  // The branch for "no" carries a side effect, so drawing it even for a moment would leave a trace
  // in the spy.
  const layout: LayoutNode = {
    condition: "canBringNumber",
    hooks: [
      {
        hook: "useFeatureFlagEnabled",
        keyName: "canBringNumber",
        args: { flagName: "SVC_NUMBER_PORT_IN" },
      },
    ],
    ifTrue: text("Bring your number"),
    ifFalse: { tag: "View", sideEffects: [{ actions: [{ action: "setDismissibleCard" }] }] },
  };
  const screen = await render(card(layout, { setDismissibleCard: dismissed }));
  await expect.element(screen.getByText("Bring your number")).toBeVisible();
  // Seeing the right text is not enough: this proves that the other branch was not mounted before
  // the hook had told its value.
  expect(dismissed).not.toHaveBeenCalled();
});

it("shows another card's data that come later", async () => {
  // The selector copies "name" of the card "plans" into this node's layoutData as "chosen". At the
  // first drawing no such card exists yet.
  const reader = { ...text(of("layoutData.chosen")), selectors: [{ path: "plans.name", keyName: "chosen" }] };
  const screen = await render(card(reader));
  const plans = { name: "plans", dataStorageLocation: "GLOBAL", data: { name: "Unlimited" } } as const;
  // This is a second, separate tree. The two cards share only the store, so the text can reach the
  // reader by no other way.
  await render(card(text("Plans"), plans));
  await expect.element(screen.getByText("Unlimited")).toBeVisible();
});

it("survives a press for which the server has no actions", async () => {
  // An empty list does not count as an event, so it makes no callback. As the name begins with
  // "on", the component gets undefined instead of the list, which it would try to call.
  const area = { tag: "TouchableOpacity", props: { onPress: [] }, children: [text("Nothing to do")] };
  const screen = await render(card(area));
  // An error thrown in a press handler reaches the window and not the awaited click, so it is
  // caught here. preventDefault keeps it from being reported elsewhere as well.
  const failed = vi.fn((event: ErrorEvent) => event.preventDefault());
  window.addEventListener("error", failed);
  await screen.getByText("Nothing to do").click();
  window.removeEventListener("error", failed);
  expect(failed).not.toHaveBeenCalled();
});

it("orders once for two presses, and has the card asked anew when it comes back", async () => {
  // A response's body can be read only once, so each call gets a new one.
  const sent = vi.spyOn(globalThis, "fetch").mockImplementation(async () => Response.json({ gb: 5 }));
  const order = { action: "sendRtkPostRequest", args: { url: "/packs", body: { gb: 5 } } };
  const layout: LayoutNode = {
    tag: "View",
    passDataToChildren: true,
    children: [
      { tag: "ButtonWithStyle", props: { text: "Order", onPress: [order] } },
      text(`${of("postDataResult.data.gb")} GB ordered`),
    ],
  };
  const screen = await render(card(layout));
  const button = screen.getByRole("button").element() as HTMLElement;
  // Both clicks come in one go, with no await between them, so the second arrives while the first
  // request is still under way. Their requests have the same JSON text, which is the key by which
  // sendOnce tells them apart.
  button.click();
  button.click();
  await expect.element(screen.getByText("5 GB ordered")).toBeVisible();
  expect(sent).toHaveBeenCalledTimes(1);
  // An age exists only because the finished request noted a change.
  expect(realTimeUpdateService.longestAge()).toBeDefined();
  sent.mockRestore();
});

it("begins anew with another layout, but not with other data alone", async () => {
  // The card's data win over the initial state, so "unset" becomes "ready", while "step" keeps its
  // initial 1.
  const layout = { tag: "ButtonWithStyle", initialStateData: { status: "unset", step: 1 } };
  const withText = { ...layout, props: { text: `${of("layoutData.status")} ${of("layoutData.step")}` } };
  const screen = await render(card(withText, { data: { status: "ready" } }));
  await expect.element(screen.getByText("ready 1")).toBeVisible();
  await screen.rerender(card(withText, { data: { status: "done" } }));
  await expect.element(screen.getByText("ready 1")).toBeVisible();
  // The copy has the same content but is another object, and that alone counts as another layout:
  // the state is built again and takes "done". The rerender before it passed the same object and
  // kept "ready".
  await screen.rerender(card({ ...withText }, { data: { status: "done" } }));
  await expect.element(screen.getByText("done 1")).toBeVisible();
});

it("hands on a text where Android would close the app over a number", async () => {
  // This component prints what it is handed, so the check sees the properties after the engine has
  // worked them out.
  preDefinedComponentsMap.set("Properties", (props) => <Text>{JSON.stringify(props)}</Text>);
  const props = { text: of("left"), accessibilityLabel: 5, testID: 7, numberOfLines: 2 };
  const screen = await render(card({ tag: "Properties", props } as never, { data: { left: 12 } }));
  // The expression gives the number 12, yet text, label and test id arrive as texts. numberOfLines
  // stays a number, so not everything is converted.
  const told = { text: "12", accessibilityLabel: "5", testID: "7", numberOfLines: 2 };
  await expect.element(screen.getByText(JSON.stringify(told))).toBeVisible();
});

it("leaves out a node that cannot be drawn, and nothing else", async () => {
  // A word stands where a style belongs, and the child shows that what is inside a failed node
  // goes with it.
  const broken = { tag: "InView", props: { style: "BLUE" }, children: [text("Lost")] } as LayoutNode;
  const unreadable = "A text instead of a node" as unknown as LayoutNode;
  const screen = await render(card({ tag: "View", children: [broken, unreadable, text("Still here")] }));
  await expect.element(screen.getByText("Still here")).toBeVisible();
  // Checked only after the sibling is visible, since before the first drawing "Lost" would be
  // absent anyway.
  await expect.element(screen.getByText("Lost")).not.toBeInTheDocument();
});
