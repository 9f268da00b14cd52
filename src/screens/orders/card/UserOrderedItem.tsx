import { Component, memo } from 'react';
import { StyleSheet } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Json } from '@/components/dev/viewers';
import { isDevMode } from '@/runtime/devMode';
import { frame } from '@/styles/fragments';
import { Card } from './Card';
import { UserOrderedItemComponent, type UserOrderedItemProps } from './UserOrderedItemComponent';

class UserOrderedItemErrorBoundary extends Component<UserOrderedItemProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override render() {
    if (!this.state.failed) return <UserOrderedItemComponent {...this.props} />;
    if (!isDevMode()) return null;
    const { order } = this.props;
    return (
      <Card style={styles.broken}>
        <OstrelTextTranslated h3 marked>{`Something went wrong. (#${order.id})`}</OstrelTextTranslated>
        <Json val={order} />
      </Card>
    );
  }
}

/** An order's card. One that cannot be drawn is left out, so that it does not take the whole list with it. */
export const UserOrderedItem = memo(UserOrderedItemErrorBoundary);

const styles = StyleSheet.create({ broken: { ...frame('red'), backgroundColor: 'pink' } });
