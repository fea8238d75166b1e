export { SlimCard, type SlimCardProps } from "./SlimCard";
