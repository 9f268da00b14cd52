/*
 * Keeps the caret in place while a card number is regrouped with spaces. The handlers work as a
 * chain: the key press is noted first, then the text change is saved and the caret placed, and
 * selection events update the remembered position. The refs carry that position and the last key
 * between events without a redraw.
 */
import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { formatCardNumber } from '@/components/forms/model/cleanText';

type CaretSettings = Pick<TextInputProps, 'selection' | 'onKeyPress' | 'onChangeText' | 'onSelectionChange'>;

const countDigits = (text: string) => text.replace(/\D/g, '').length;

/** The input settings of a card number: its caret stays by its digit while the spaces move. */
export function useCardCaret(
  value: string,
  save: (text: string, isDeleting: boolean) => void,
): CaretSettings {
  const lastKey = useRef('');
  const selectionEnd = useRef(value.length);
  // Undefined leaves the caret to the platform; a value forces its position.
  const [selection, setSelection] = useState<TextInputProps['selection']>();

  function moveCaret(position: number) {
    selectionEnd.current = position;
    setSelection({ start: position, end: position });
  }

  return {
    selection,
    onKeyPress({ nativeEvent }) {
      lastKey.current = nativeEvent.key;
    },
    onChangeText(typed) {
      // Pasting presses no key, so an earlier backspace counts only while the text shrinks.
      const isDeleting = lastKey.current === 'Backspace' && typed.length < value.length;
      // With '1234 5678' and the caret at 2, the tail is '34 5678'. Typing 9 gives '12934 5678',
      // which still ends with the tail, so the head is '129' and the caret goes to 3.
      const tail = value.slice(selectionEnd.current);
      const editsMiddle = countDigits(tail) > 0 && typed.endsWith(tail);
      save(typed, isDeleting);
      if (editsMiddle && !isDeleting) {
        moveCaret(formatCardNumber(typed.slice(0, -tail.length)).trimEnd().length);
      } else {
        // Slicing from infinity gives an empty tail, so the next change counts as an edit at the
        // end unless a selection event comes first.
        selectionEnd.current = editsMiddle ? typed.length - tail.length : Number.POSITIVE_INFINITY;
        setSelection(undefined);
      }
    },
    onSelectionChange({
      nativeEvent: {
        selection: { start, end },
      },
    }) {
      // Spaces stand at indexes 4, 9 and 14, so a caret at 5, 10 or 15 is just behind one and
      // moves back by one. Ranges and the end of the text are left alone.
      const followsSpace = start === end && start > 0 && start % 5 === 0 && start < value.length;
      if (followsSpace) return moveCaret(start - 1);
      selectionEnd.current = end;
      setSelection(undefined);
    },
  };
}
