/** How far a download is. */
export interface UpdateProgress {
  /** 0 to 1; absent while unknown. */
  share?: number;
  downloadedBytes: number;
  totalBytes: number;
  downloadedFiles: number;
  totalFiles: number;
}

/** What the driver tells of an update. */
export interface HotUpdateOptions {
  onVersionInfo(): void;
  onNeedToUpdate(event: unknown, size: number): void;
  onNoNeedToUpdate(): void;
  onUpdateProgress(progress: UpdateProgress): void;
  onUpdateFailed(): void;
  onUpdateSucceed(): void;
}

/** The part of a native app that replaces the game's files by newer ones. */
export interface HotUpdateDriver {
  /** Remembers whom to tell, and checks for an update. */
  init(options: HotUpdateOptions): void;
  checkUpdate(): void;
  /** Starts the download. */
  hotUpdate(): void;
  /** Forgets what an earlier download has left. */
  clearHotUpdateStorage(): void;
  /** False on a mobile network, and without any. */
  isOnLocalNetwork(): boolean;
  endGame(): void;
}
