export { TryQuarvelTipsCardV2 as default } from "../newer/TryQuarvelTipsCardV2";
