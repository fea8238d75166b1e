import type { IconName } from "@quarvel/ui/icons/ds";
import { type SmartDevice, SmartDeviceState as State, SmartDeviceTraits as Trait } from "../smartHome";

type TraitState = Exclude<State, "None">;

interface Kind {
  /** The first one is highlighted. */
  states: [TraitState, TraitState];
  icon: IconName;
}

const ON_OFF: Kind = { states: [State.ON, State.OFF], icon: "LightsOn" };
const OPEN_CLOSE: Kind = { states: [State.OPEN, State.CLOSED], icon: "Car" };

/** The traits that have two states. Others, such as a lamp's colour, are not offered. */
const KINDS: Partial<Record<string, Kind>> = {
  [Trait.ON_OFF]: ON_OFF,
  [Trait.FAN_CONTROL]: { ...ON_OFF, icon: "Fan" },
  [Trait.OPEN_CLOSED]: OPEN_CLOSE,
  [Trait.OPEN_PERCENT]: OPEN_CLOSE,
  [Trait.LOCK_UNLOCK]: { states: [State.LOCKED, State.UNLOCKED], icon: "Lock" },
};

export interface Control extends Kind {
  trait: string;
  traitValue: string;
  /** Nothing when the device reports a value that is neither of the two. */
  state?: TraitState;
}

export function controlsOf({ traits = {} }: SmartDevice): Control[] {
  return Object.entries(traits).flatMap(([trait, traitValue = ""]) => {
    const kind = KINDS[trait];
    if (!kind) return [];
    return {
      ...kind,
      trait,
      traitValue,
      state: kind.states.find((state) => state === traitValue.toLowerCase()),
    };
  });
}
