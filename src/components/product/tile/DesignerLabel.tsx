/*
 * Draws a runway label followed by a link that opens the designer's page. The name is passed
 * either as plain text or inside a styled text element, depending on `textProps`. Other link props
 * go straight to the link.
 */
import type { TextProps } from 'react-native';
import type { IdName } from '@/api/wire/common';
import { OstrelLink, type OstrelLinkProps } from '@/components/brand/buttons/OstrelLink';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import type { Id } from '@/utils/data/ids';
import { RunwayLabel } from './RunwayLabel';
import type { ProductLayout } from './types';

export type DesignerLabelProps = OstrelLinkProps & {
  /**
   * Both fields may be missing: without an id, the default press does nothing.
   */
  designer?: Partial<IdName>;
  catId?: Id;
  runway?: string | null;
  lay?: ProductLayout;
  titleProps?: TextProps;
  /** Makes the title a brand text with these options. */
  textProps?: OstrelTextProps;
};

/** The designer's name, as a link to the designer's products. */
export function DesignerLabel({ designer, catId, runway, lay, textProps, ...link }: DesignerLabelProps) {
  // No designer means no runway label either, even if `runway` is set.
  if (!designer) return null;
  const { id, name } = designer;
  // The caller's props are spread last, so an `onPress` or `title` among them replaces the default
  // here.
  return (
    <>
      <RunwayLabel label={runway} lay={lay} />
      <OstrelLink
        upper
        noPad
        translated
        role="link"
        title={
          textProps ? (
            <OstrelTextTranslated upper {...textProps}>
              {name}
            </OstrelTextTranslated>
          ) : (
            name
          )
        }
        onPress={() => id && NavigationService.designerShow(id, catId)}
        {...link}
      />
    </>
  );
}
