export { OlderConfirmRegistration } from "./older/OlderConfirmRegistration";
export { TryQuarvelRegistrationV2 } from "./older/TryQuarvelRegistrationV2";
export { TryQuarvelConfirmRegistration } from "./TryQuarvelConfirmRegistration";
export { TryQuarvelRegistration } from "./TryQuarvelRegistration";
