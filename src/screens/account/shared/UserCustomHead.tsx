/*
 * Presets the list header as an upper-case section heading; the remaining props are spread last,
 * so a caller can override each preset.
 */
import { OstrelListHeader, type OstrelListHeaderProps } from '@/components/brand/lists/OstrelListHeader';
import { css } from '@/styles/css';

export function UserCustomHead({ title, ...props }: OstrelListHeaderProps & { title: string }) {
  return (
    <OstrelListHeader
      text={title}
      textProps={{ role: 'heading' }}
      fontSize={css.p1.fontSize}
      bold
      upper
      flex1={1}
      flex2={0}
      {...props}
    />
  );
}
