import { memo } from 'react';
import { ComponentIdContext } from '@/platform/navigator/componentId';
import { componentOf } from '@/platform/navigator/model/registry';

type Props = { id: string; name: string; props: object | undefined };

/** A registered component. It draws again for new props only, never for a change of options. */
export const Hosted = memo(function Hosted({ id, name, props }: Props) {
  const Component = componentOf(name);
  return (
    <ComponentIdContext value={id}>
      <Component {...props} componentId={id} />
    </ComponentIdContext>
  );
});
