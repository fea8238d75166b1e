/*
 * Reads the plan and extras chosen on a page from its shared state and adds up the extras' price.
 */
import type {
  FiberAddonsPageState,
  SelectedFiberAddon,
  SelectedFiberItems,
} from "@quarvel/features/fiber/names";
import type { PageState } from "@quarvel/frame/pages/skeleton-page/context";

type Addons = SelectedFiberItems["addons"];

/**
 * One shared object for pages without a choice, so it must not be changed in place.
 */
const NOTHING: SelectedFiberItems = { plan: { id: "", monthlyPrice: 0 }, addons: {} };

export const selectedItemsOf = (shared: PageState): SelectedFiberItems =>
  (shared as Partial<FiberAddonsPageState>).selectedItems ?? NOTHING;

/**
 * An extra that was taken back may leave its key with `undefined`; those are dropped here.
 */
export const chosenAddons = (addons: Addons): SelectedFiberAddon[] =>
  Object.values(addons).filter((addon) => !!addon);

/** What the chosen extras cost each month. One that another brings along costs nothing. */
export const priceOfAddons = (addons: Addons): number =>
  chosenAddons(addons).reduce(
    (sum, { monthlyPrice, includedWith }) => sum + (includedWith && addons[includedWith] ? 0 : monthlyPrice),
    0,
  );
