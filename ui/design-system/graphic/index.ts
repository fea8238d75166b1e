export { Graphic, type GraphicProps } from "./Graphic";
export { GraphicShape } from "./graphicShape";
