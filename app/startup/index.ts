export { Initializer } from "./Initializer";
export { splashScreenProps } from "./splashScreenProps";
