/*
 * Lays out an alert: the title, a scrollable message with its extra content, then the buttons. A
 * bottom layout stacks its buttons from the start; any other stays transparent until the probe has
 * measured the titles and set the layout. What a press does, and which button is waiting, comes
 * from the buttons hook, which gets the same props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Markdown } from '@/components/brand/markup/Markdown';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { isBottomLayout } from '@/components/modals/layouts';
import { modalStyles } from '@/components/modals/modalStyles';
import { NavigationService } from '@/navigation/NavigationService';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { ActionsProbe, AlertActions, type ButtonLayout } from './AlertActions';
import { ModalGradient } from './ModalGradient';
import type { AlertViewProps } from './types';
import { useAlertButtons } from './useAlertButtons';

const asCodeBlock = (data: object) => ['```json', JSON.stringify(data, null, 2), '```'].join('\n');

function Message({
  msg,
  asMarkdown,
  translated,
  isBottom,
  onDismiss,
}: AlertViewProps & { isBottom: boolean }) {
  // Just these three count as no message, so 0 and `false` are still shown as text.
  if (msg === undefined || msg === null || msg === '') return null;
  // Objects, arrays included, take this way even without `asMarkdown`; `String` would turn a plain
  // one into `[object Object]`.
  if (typeof msg === 'object') return <Markdown>{asCodeBlock(msg)}</Markdown>;
  if (asMarkdown) return <Markdown>{String(msg)}</Markdown>;
  // The page opens under the alert, which would cover it.
  const openLink = (type: string, target: string) => {
    onDismiss();
    NavigationService.openCustomLink(type, target);
  };
  return (
    <OstrelText
      p1={isBottom}
      p5={!isBottom}
      spacing={isBottom ? 0 : -0.5}
      translated={translated}
      onPress={openLink}
    >
      {String(msg)}
    </OstrelText>
  );
}

export function AlertView(props: AlertViewProps) {
  const { title, markDown, children, modalLayout, translated = true } = props;
  const isBottom = isBottomLayout(modalLayout);
  const css = modalStyles.get(modalLayout).alert;
  const { buttons, waiting, press } = useAlertButtons(props);
  // Undefined means not measured yet. The probe is mounted just for that time, so its answer
  // stands as long as this alert does.
  const [lay, setLay] = useState<ButtonLayout | undefined>(isBottom ? 'stack' : undefined);
  const stacked = lay === 'stack';

  // Transparency keeps the alert in the layout, where the probe gets its real width. Leaving the
  // alert out would give nothing to measure, and drawing it openly could show a row that then
  // turns into a stack.
  return (
    <View style={[css.wrapper, !lay && { opacity: 0 }]}>
      {title ? (
        <OstrelText
          role="heading"
          h1
          spacing={isBottom ? undefined : -0.5}
          translated={translated}
          style={css.title}
        >
          {title}
        </OstrelText>
      ) : null}
      <View style={[css.desc, stacked && css.desc_stacked, !title && css.desc_untitled]}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={css.desc_content}
        >
          <Message {...props} translated={translated} isBottom={isBottom} />
          {markDown ? <Markdown>{markDown}</Markdown> : null}

          {children}
        </ScrollView>
        <ModalGradient css={css} />
        <ModalGradient css={css} bottom />
      </View>
      <AlertActions css={css} buttons={buttons} stacked={stacked} waiting={waiting} onPress={press} />
      {!lay && <ActionsProbe css={css} buttons={buttons} onMeasured={setLay} />}
    </View>
  );
}
