/*
 * Puts a tile together from its record: pictures, names, prices, labels and icons, or a
 * placeholder while there is no product. Availability is settled first, because that one key then
 * decides the footer, the fading, the price and the cart icon. The content is built once and
 * wrapped in a link when there is both a press handler and an id.
 */
import { StyleSheet, View } from 'react-native';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { em } from '@/styles/units';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { prodNotAvailable } from './availability';
import { Icons } from './Icons';
import { Labels } from './Labels';
import { PictureStrip } from './PictureStrip';
import { TileFooter, UnavailableMark } from './TileFooter';
import { TilePlaceholder } from './TilePlaceholder';
import { TitleAndPrice } from './TitleAndPrice';
import type { ProductProps } from './types';

export function TileCard(props: ProductProps) {
  // For renderIcons and renderLabels, true means the built-in version. Another value is rendered
  // as it is, so false draws nothing and an element takes the built-in one's place.
  const { data, lay, onPress, renderIcons = true, renderLabels = false, renderPromoLabel = true } = props;
  // A record with a temp_id but no id is still awaited and gets a placeholder. A record with
  // neither is no placeholder and no product, and its card stays empty.
  const isPlaceholder = props.showPlaceholder || (!data.id && data.temp_id !== undefined);
  const isProduct = !isPlaceholder && Boolean(data.id);
  // Without markUnavailable the key stays undefined, and even a product out of stock keeps its
  // price and cart icon.
  const unavailableKey = props.markUnavailable ? prodNotAvailable(data, props.itemSoon) : undefined;

  // The mark is passed as the footer together with hidePrice, which in the one-column arrangement
  // puts it where the price would be.
  const footer = unavailableKey ? (
    <UnavailableMark textKey={unavailableKey} />
  ) : (
    <TileFooter prod={data} lay={lay} withPromo={renderPromoLabel} />
  );
  const content = isPlaceholder ? (
    <TilePlaceholder {...props} />
  ) : (
    isProduct && (
      <View style={[lay === 'horizontal' && row, unavailableKey && styles.unavailable]}>
        <PictureStrip {...props} />
        <View style={lay === 'horizontal' && styles.beside}>
          <TitleAndPrice
            prod={data}
            lay={lay}
            full={lay === 'full'}
            mini={lay === 'mini'}
            hidePrice={Boolean(unavailableKey)}
            footer={footer}
            pointerEvents="none"
          />
        </View>
        {renderLabels === true ? (
          <Labels prod={data} lay={lay} containerStyle={renderIcons ? styles.underIcons : undefined} />
        ) : (
          renderLabels
        )}
      </View>
    )
  );
  // The key remounts the icons when a recycled tile changes product, so no state held in them,
  // such as a running load, carries over to the next one.
  const icons =
    renderIcons === true ? (
      <Icons
        key={data.towar_id}
        prod={data}
        lay={lay}
        soldout={Boolean(unavailableKey)}
        iconRemove={props.iconRemove}
        isFromFavs={props.isFromFavs}
        verbose={props.verbose}
        onSuccess={props.onSuccess}
        afterSuccess={props.afterSuccess}
        ext_params={{ props: { quickPayProps: props.quickPayProps } }}
      />
    ) : (
      renderIcons
    );

  // The icons stand beside the link: inside it, a screen reader would not reach them.
  return (
    <View style={[css.prod_list.prod_inner, props.cardStyle]}>
      {onPress && data.id ? (
        <TouchableNiceBase role="link" useForeground activeOpacity={0.85} onPress={onPress}>
          {content}
        </TouchableNiceBase>
      ) : (
        content
      )}
      {isProduct && !data.isLV && icons}
    </View>
  );
}

/**
 * The fading applies to pictures and texts but not to the icons, which stand outside that view.
 * The labels move down by 3.5em to clear the icon bar when there is one.
 */
const styles = StyleSheet.create({
  unavailable: { opacity: 0.5 },
  underIcons: { top: em(3.5) },
  beside: { flex: 1, paddingLeft: em(0.5) },
});
