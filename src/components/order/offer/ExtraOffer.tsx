/*
 * Loads the partner offer of one order and shows it as a panel with a code and a link. The outer
 * component fetches and holds the offer, and mounts the panel once there is a code. A tap on the
 * code copies it, a long press shares it, and the lower button opens the partner's page; failures
 * of sharing and opening end in a toast.
 */
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PostOrderOffer } from '@/api/records/order';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Markdown } from '@/components/brand/markup/Markdown';
import { hasTranslation, translateDynamic } from '@/i18n/translate';
import { opener } from '@/platform/opener/opener';
import { share } from '@/platform/share/share';
import { copyWithToast } from '@/runtime/copyWithToast';
import { toast } from '@/runtime/toast';
import { useAppDispatch } from '@/store/hooks';
import { orderActions } from '@/store/order/actions';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';
import type { Id } from '@/utils/data/ids';
import { isWebAddress } from '@/utils/web/origin';

/**
 * Being async, it turns the throw into a rejection, so a refused address and a failed opening
 * reach the same handler in the caller.
 */
async function openUrl(url: string) {
  // The check comes before the opener, so a url that fails it is never handed to the platform.
  if (!isWebAddress(url)) throw 'alerts.general_error';
  await opener.open(url);
}

const showFailure = (failure: unknown) => toast(failure, 'long');

/**
 * The texts hang on the offer's own prefix: a prefix `a` reads `a.desc`, `a.btn` and, if such a
 * text exists, `a.footer`. The type makes `code` required, so the caller must have checked it.
 */
function Offer({
  code,
  discount,
  date_formatted,
  url,
  translations_prefix: prefix,
}: PostOrderOffer & { code: string }) {
  return (
    <View style={[css.order.extra_offer.container, styles.panel]}>
      <Markdown p3 center linkify={false}>
        {translateDynamic(`${prefix}.desc`, [discount, date_formatted])}
      </Markdown>
      <OstrelButton
        fullWidth
        translated
        variant="white"
        upper={false}
        title={code}
        icon={{ ...icons.get('copy'), size: icos.smaller, color: palette.dark }}
        iconRight
        activeOpacity={0.25}
        onPress={() => copyWithToast(code)}
        onLongPress={() => share({ message: code }).catch(showFailure)}
      />
      {hasTranslation(`${prefix}.footer`) && (
        <Markdown center>{translateDynamic(`${prefix}.footer`)}</Markdown>
      )}
      <OstrelButton
        fullWidth
        title={`${prefix}.btn`}
        icon={{ ...icons.get('btn.external-link'), size: icos.normal, color: css.button.txt.color }}
        iconRight
        onPress={() => openUrl(url).catch(showFailure)}
      />
    </View>
  );
}

/** A partner's discount code for a paid order. Without a code it takes no room. */
export function ExtraOffer({ order_id }: { order_id: Id }) {
  const dispatch = useAppDispatch();
  const [offer, setOffer] = useState<PostOrderOffer>();

  useEffect(() => {
    // A failed request is swallowed on purpose of the layout: the offer is an extra, and the
    // order's screen goes on without a message.
    dispatch(orderActions.getExtraOffer(order_id, true)).then(setOffer, noop);
  }, [dispatch, order_id]);

  // Passing `code` again after the spread gives the panel the narrowed, non-empty type.
  return offer?.code ? <Offer {...offer} code={offer.code} /> : null;
}

const styles = StyleSheet.create({ panel: { paddingTop: em(1.33), gap: em(1) } });
