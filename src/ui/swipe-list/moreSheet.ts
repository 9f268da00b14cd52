import { getTranslatedOrNot } from '@/i18n/translate';
import { actionSheet } from '@/platform/actionSheet/actionSheet';

export type MoreSheet = {
  /** The actions' texts as given, then the translated cancel text. */
  options: string[];
  cancel_index: number;
  onPress: (position: number) => void;
};

/** The system sheet of iOS. On Android a row with a "more" button needs a presentation of its own. */
export function showMoreSheet({ options, cancel_index, onPress }: MoreSheet) {
  actionSheet.show(
    { options: options.map((text) => getTranslatedOrNot(text)), cancelButtonIndex: cancel_index },
    onPress,
  );
}
