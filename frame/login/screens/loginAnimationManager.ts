export declare const loginAnimationManager: {
  headerText: string;
  subHeaderText: string;
  skinAnimationUrl: string;
  init(): Promise<void>;
};
