/*
 * Turns a template name into a skeleton or a spinner. Names in `LOADERS` give the spinner; the
 * others are looked up in `TEMPLATES`, whose entries supply rows and heights for `PlaceHolder`.
 * The caller's own props are laid over these, so a named layout can be adjusted in place.
 */
import { em, img_ratio, vw } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { SessionStorage } from '@/utils/data/sessionStorage';
import { PlaceHolder, type PlaceholderTemplate } from './PlaceHolder';

/**
 * Functions, so that session storage is read at each render: the last row of `prod_show` has two
 * blocks while `can_use_quick_pay` is set, otherwise one.
 */
const TEMPLATES = {
  short_list: () => ({ tpl: Array<string>(5).fill('---|x|-'), h: em(4.5), border: true }),
  designer_head: () => ({ tpl: ['0', '-|x', '000|00'], h: [vw(60), em(4.5), vw(100)] }),
  designer_head_mini: () => ({ tpl: ['0', '-|x', '000|000|00'], h: [vw(60), em(4.5), vw(70)] }),
  prods_mini: () => ({ tpl: ['--|x|--', '000|000|00', '===|===|=='], h: [em(3), vw(50), em(6)] }),
  radio_with_img: () => ({ tpl: 'o|-----|xx|oo', h: em(3) }),
  prod_show: () => ({
    tpl: ['0', '==|x|-', SessionStorage.get('can_use_quick_pay') ? '0|0' : '0'],
    h: [vw(88) * img_ratio, em(6), em(6.5)],
  }),
} satisfies Record<string, () => PlaceholderTemplate>;

/** These have no layout to hint at, and show a spinner. */
const LOADERS = ['az_list', 'text_content', 'webview', 'streetwear', 'landing', 'order_return'] as const;

export type PlaceholderName = keyof typeof TEMPLATES | (typeof LOADERS)[number];

export type OstrelPlaceHolderProps = Partial<PlaceholderTemplate> & { fromTemplate?: PlaceholderName };

/**
 * Own keys only, so an inherited name such as `toString` does not pass for a template.
 */
const isTemplate = (name = ''): name is keyof typeof TEMPLATES => Object.hasOwn(TEMPLATES, name);

/** A skeleton in the brand's look: a named one, or the caller's own `tpl` and `h`. */
export function OstrelPlaceHolder({ fromTemplate, ...props }: OstrelPlaceHolderProps) {
  if (LOADERS.some((name) => name === fromTemplate)) return <FSLoading />;
  // With no template and no `tpl` or `h` from the caller, the empty lists give a skeleton without
  // rows.
  const template = isTemplate(fromTemplate) ? TEMPLATES[fromTemplate]() : { tpl: [], h: [] };
  // Later props win: `border: true` of `short_list` beats the default, the caller beats the
  // template, and nobody can switch `edgy` off.
  return <PlaceHolder animation="fade" alpha={0.25} border={false} {...template} {...props} edgy />;
}
