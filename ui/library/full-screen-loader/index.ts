export { FullScreenLoaderService } from "./fullScreenLoaderService";
