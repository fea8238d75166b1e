export { banOverrides } from "./banOverrides";
export { ctnOverrides } from "./ctnOverrides";
