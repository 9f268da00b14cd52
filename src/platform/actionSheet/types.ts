export type ActionSheetEntries = {
  options: string[];
  cancelButtonIndex: number;
  destructiveButtonIndex?: number;
};

/** The system's sheet of choices. Only iOS has one. */
export type ActionSheet = {
  show(entries: ActionSheetEntries, onChoose: (index: number) => void): void;
};
