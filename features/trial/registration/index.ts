export { TryQuarvelConfirmRegistration } from "./TryQuarvelConfirmRegistration";
export { TryQuarvelRegistration } from "./TryQuarvelRegistration";
