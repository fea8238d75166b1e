export { acceptTerms, addCard, openVeloraAt, press, type VeloraSituation } from "./veloraSteps";
