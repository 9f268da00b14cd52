import { useLayoutEffect } from 'react';
import { useComponentId } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ProductReference } from '@/navigation/params/product';
import { getDefaultCartButtons } from '@/navigation/setup/buttons';
import { switchHeader, updateTopBar } from '@/navigation/setup/topBar';

/** "over" lies on the scrolled page, so that nothing jumps when it comes; "above" takes room of its own. */
export type TopBarMode = 'hidden' | 'over' | 'above';

export function useTopBar(mode: TopBarMode, { designer, title, main_cat_id }: ProductReference) {
  const componentId = useComponentId();
  const [designerId, text] = [designer?.id, designer?.name];

  useLayoutEffect(() => {
    if (!componentId) return;
    if (mode === 'hidden') {
      switchHeader(false, componentId);
      return;
    }
    const onPress = designerId ? () => NavigationService.designerShow(designerId, main_cat_id) : undefined;
    updateTopBar(componentId, {
      visible: true,
      drawBehind: mode === 'over',
      title: { component: { name: 'component.title', props: { text, subtitle: title, onPress } } },
      rightButtons: getDefaultCartButtons(),
    });
  }, [componentId, mode, designerId, text, title, main_cat_id]);
}
