export interface StoredUser {
  userId: string | null;
  isAutoLoginPossible: boolean;
}

export declare const loginStorage: {
  init(): void;
  guestMode: { useIsGuest: () => boolean };
  getUserId(): Promise<string | undefined>;
  getUserInfo(): StoredUser;
  saveUserInfo(user: StoredUser): Promise<void>;
  setIsNotGuest(): Promise<void>;
  increaseSuccessfulLoginsNumber(): Promise<void>;
  getSuccessfulLoginsNumber(): Promise<number>;
  saveSuccessfulLoginLastTime(time: number): Promise<void>;
  isNewSession(): Promise<boolean>;
};
