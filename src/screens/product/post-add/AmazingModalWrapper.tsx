import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { ModalHeader } from '@/components/modals/kit/ModalHeader';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { css } from '@/styles/css';
import { em, icos, vh } from '@/styles/units';

type Props = { title: string; onDismiss: () => void };

function AmazingModalHeader({ title, onDismiss }: Props) {
  return (
    <ModalHeader
      onDismiss={onDismiss}
      title={
        <View style={styles.title}>
          <Icon icon="order.payment_status.success" size={icos.normal} />
          <OstrelText role="heading" p1 book left numberOfLines={1} style={styles.text}>
            {title}
          </OstrelText>
        </View>
      }
    />
  );
}

export function AmazingModalWrapper({ children, ...header }: PropsWithChildren<Props>) {
  return (
    <ModalWrapper animated={false} style={[css.amazing.wrapper, styles.card]}>
      <AmazingModalHeader {...header} />
      {children}
    </ModalWrapper>
  );
}

const styles = StyleSheet.create({
  card: { maxHeight: vh(90), gap: em(1) },
  title: { ...css.amazing.title_inner, gap: em(0.75), flexShrink: 1 },
  text: { flexShrink: 1 },
});
