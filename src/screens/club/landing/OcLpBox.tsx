/*
 * Lays out one step of the explanation: its number, heading and text, then two figures with an
 * arrow between them. The number alone selects the heading and the text, while the caller chooses
 * the left icon and the captions; the right icon is fixed. Two slots take further content, one
 * above the figures and one below them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { WhiteBox } from '@/components/brand/cards/WhiteBox';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import type { TranslationKey } from '@/i18n/tables/translations';
import { css } from '@/styles/css';
import type { IconKey } from '@/styles/icons/icons';
import { colors, palette } from '@/styles/palette';

/**
 * The title is shown as it is, which suits composed text such as a price. The description is a key
 * that gets translated.
 */
type Caption = { title: string; desc: TranslationKey };

type Props = {
  /**
   * Part of the translation keys: 3 leads to oc_lp.info3.title and oc_lp.info3.desc. A further
   * number needs both texts in the tables.
   */
  num: 1 | 2 | 3 | 4 | 5;
  /**
   * Written without the prefix, which is added on rendering: shoe becomes oc_lp.shoe.
   */
  icon: 'user-add' | 'user' | 'shopping-bag' | 'shoe' | 't-shirt';
  beforeIcons?: ReactNode;
  footer?: ReactNode;
  iconLeftText?: Caption;
  iconRightText?: Caption;
};

const look = css.ostrel_club.landing;

function Figure({ icon, caption }: { icon: IconKey; caption?: Caption }) {
  return (
    <View style={look.figure}>
      <Icon icon={icon} color={colors.dark} />
      {caption && (
        <View style={look.caption}>
          <OstrelTextTranslated p4 book>
            {caption.title}
          </OstrelTextTranslated>
          <OstrelText p4>{caption.desc}</OstrelText>
        </View>
      )}
    </View>
  );
}

/** One numbered step of how the club works. */
export function OcLpBox({ num, icon, beforeIcons, footer, iconLeftText, iconRightText }: Props) {
  return (
    <WhiteBox style={look.box}>
      <OstrelTextTranslated fs19 book>{`${num}.`}</OstrelTextTranslated>
      <OstrelText h1 book role="heading">{`oc_lp.info${num}.title`}</OstrelText>
      <OstrelText p2>{`oc_lp.info${num}.desc`}</OstrelText>
      {beforeIcons}
      <View style={look.figures}>
        <Figure icon={`oc_lp.${icon}`} caption={iconLeftText} />
        <Icon icon="oc_lp.arrow" color={palette.light} />
        <Figure icon="oc_lp.logo" caption={iconRightText} />
      </View>
      {footer}
    </WhiteBox>
  );
}
