/*
 * Lays out a titled card with a description and a button, taking its texts from `data` and its
 * look from the shared stylesheet; only the button is marked as translated.
 */
import { css } from '@/styles/css';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/elements/Card';
import { Text } from '@/ui/text/Text';

type Props = { data: { title: string; desc: string } };

/** A sample card for `Swipe`. */
export function SwipeItem({ data }: Props) {
  return (
    <Card title={data.title}>
      <Text style={css.swipe.item.text}>{data.desc}</Text>
      <Button
        translated
        title="Tap me!"
        icon={{ name: 'code', type: 'material' }}
        color={css.swipe.item.button.bg}
      />
    </Card>
  );
}
