import { readStoredTrial } from "@quarvel/features/trial/state";

export const TryQuarvelModule = {
  async init() {
    await readStoredTrial();
  },
};

export default TryQuarvelModule;
