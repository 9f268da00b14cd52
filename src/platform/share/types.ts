export type ShareContent = { message: string; title?: string; url?: string };

/** Opens the share sheet and tells how it ended. */
export type ShareSheet = (
  content: ShareContent,
  options?: { dialogTitle?: string; subject?: string },
) => Promise<{ shared: boolean; activityType?: string }>;
