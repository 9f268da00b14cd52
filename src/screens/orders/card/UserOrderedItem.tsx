import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Json } from '@/components/dev/viewers';
import { isDevMode } from '@/runtime/devMode';
import { frame } from '@/styles/fragments';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { Card } from './Card';
import { UserOrderedItemComponent, type UserOrderedItemProps } from './UserOrderedItemComponent';

const BrokenOrder = ({ order }: Pick<UserOrderedItemProps, 'order'>) =>
  isDevMode() && (
    <Card style={styles.broken}>
      <OstrelTextTranslated h3 marked>{`Something went wrong. (#${order.id})`}</OstrelTextTranslated>
      <Json val={order} />
    </Card>
  );

/** An order's card. One that cannot be drawn is left out, so that it does not take the whole list with it. */
export const UserOrderedItem = memo((props: UserOrderedItemProps) => (
  <FailureBoundary fallback={<BrokenOrder order={props.order} />}>
    <UserOrderedItemComponent {...props} />
  </FailureBoundary>
));

const styles = StyleSheet.create({ broken: { ...frame('red'), backgroundColor: 'pink' } });
