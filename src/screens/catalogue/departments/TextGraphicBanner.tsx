import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { Loading } from '@/ui/loading/Loading';
import type { Id } from '@/utils/data/ids';
import { useTimeout } from '@/utils/react/hooks';

type Props = {
  /** Translation keys or texts. */
  title?: string;
  subtitle?: string;
  titleProps?: OstrelTextProps;
  subtitleProps?: OstrelTextProps;
  onPress?: () => unknown;
  img?: string;
  imgSize?: number;
  imgStyle?: StyleProp<ImageStyle>;
  /** On the right, the picture takes the place of the arrow. */
  imgPosition?: 'left' | 'right';
  /** Shown without a picture. */
  icon?: string;
  iconType?: IconProps['type'];
  iconSize?: number;
  /** A heart in place of the arrow. */
  favourite?: boolean;
  isInFavs?: boolean;
  id?: Id;
  /** The row waits until this has settled, however it ends. */
  onIconPress?: (id: Id) => unknown;
  containerStyle?: StyleProp<ViewStyle>;
  textWrapperStyle?: StyleProp<ViewStyle>;
};

const look = css.designers.banner;
const LINGER = 500;

/** The spinner lingers after the answer, so that a quick one does not flash. */
function useIconPress({ id, onIconPress }: Props) {
  const [phase, setPhase] = useState<'idle' | 'asked' | 'answered'>('idle');
  useTimeout(phase === 'answered', LINGER, () => setPhase('idle'));

  async function press() {
    if (id === undefined) return;
    setPhase('asked');
    try {
      await onIconPress?.(id);
    } finally {
      setPhase('answered');
    }
  }

  return { isWaiting: phase !== 'idle', press: onIconPress && press };
}

/** A grey row with a picture or an icon, two lines of text, and an arrow or a heart. */
export function TextGraphicBanner(props: Props) {
  const { title, subtitle, img, imgSize, icon, favourite, isInFavs } = props;
  const { isWaiting, press } = useIconPress(props);
  const isPictureLeft = props.imgPosition !== 'right';
  const shownTitle = getTranslatedOrNot(title ?? '');

  const sideIcon = icon && (
    <View style={styles.sideIcon}>
      {isWaiting ? (
        <Loading />
      ) : (
        <Icon name={icon} type={props.iconType} size={props.iconSize} color={palette.black} />
      )}
    </View>
  );
  const side = img ? (
    <Image
      source={{ uri: img }}
      style={[look.banner_img.image, imgSize ? square(imgSize) : null, props.imgStyle]}
    />
  ) : (
    sideIcon || null
  );

  const heart = {
    name: 'bottombar-favorites',
    color: isInFavs ? palette.red : palette.black,
    'aria-label': `${_(isInFavs ? 'actions.remove_from_favs' : 'actions.add_to_favs')}: ${shownTitle}`,
  };
  const endIcon = isWaiting ? <Loading /> : <Icon {...look.icon} {...(favourite && heart)} onPress={press} />;

  return (
    <TouchableNice role="link" style={[styles.row, props.containerStyle]} onPress={props.onPress}>
      {isPictureLeft && side}
      <View style={[styles.texts, props.textWrapperStyle]}>
        {title ? (
          <OstrelTextTranslated p1 book left {...props.titleProps}>
            {shownTitle}
          </OstrelTextTranslated>
        ) : null}
        {subtitle ? (
          <OstrelTextTranslated p3 left color={palette.dark_grey} {...props.subtitleProps}>
            {getTranslatedOrNot(subtitle)}
          </OstrelTextTranslated>
        ) : null}
      </View>
      {isPictureLeft ? <View style={styles.end}>{endIcon}</View> : side}
    </TouchableNice>
  );
}

const { container, texts } = css.common_components.text_graphic_banner;
// The padding goes to the parts, so that a picture reaches the row's edges.
const { padding, ...frame } = container;

const styles = StyleSheet.create({
  row: { ...frame, marginBottom: em(1) },
  sideIcon: { paddingLeft: padding },
  texts: { ...texts, padding },
  end: { paddingRight: padding },
});
