/*
 * Shows a return code as grouped text with its validity, a button for the QR code and another for
 * the nearest points. The QR button opens a modal that repeats the code in a larger drawing, after
 * raiseBrightness has done its part. The points button hands the address and the name of its
 * country, looked up in the store, to navToMap.
 */
import { StyleSheet, View } from 'react-native';
import type { UserAddress } from '@/api/records/account';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openModal } from '@/components/modals/modalApi';
import { config } from '@/config/config';
import { getPHPLikeFormattedDate } from '@/i18n/dateFormats';
import { _ } from '@/i18n/translate';
import { CardButton } from '@/screens/orders/card/Card';
import { OrderDetail } from '@/screens/orders/card/OrderDetail';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { SvgIcon } from '@/styles/icons/SvgIcon';
import { palette } from '@/styles/palette';
import { em, icos, vw } from '@/styles/units';
import { sameId } from '@/utils/data/ids';
import { Logger } from '@/utils/log/logger';
import { diffFrom } from '@/utils/time/dates';
import { QrCode } from './QrCode';
import { groupedCode, navToMap, raiseBrightness } from './returnCode';

type Props = { code: string; expiringDate: string; address: UserAddress };

const TEXTS = 'order.details.returned.inpost';
const look = css.order.details.inpost.qr;

/**
 * Grouping is for reading only; the QR code is made from the code as it came.
 */
const LargeCode = ({ code }: { code: string }) => (
  <OstrelTextTranslated fs24 book>
    {groupedCode(code)}
  </OstrelTextTranslated>
);

async function openQRModal(code: string) {
  // The await runs while the arguments are being built, so the modal opens only after
  // raiseBrightness has resolved, and its result becomes `onDismiss`. If it rejects, no modal
  // opens and the error goes to the caller's catch.
  openModal(`${TEXTS}.qr_code`, undefined, {
    onDismiss: await raiseBrightness(),
    titleTextProps: { uppercase: false, style: styles.title },
    // QrCode draws no margin of its own, so the padded white view around it supplies the one that
    // scanners need. The code is half as wide as the window.
    renderContent: () => (
      <View style={[look.large.container, styles.sheet]}>
        <View style={[look.large.subcontainer, styles.quietZone]}>
          <QrCode value={code} size={vw(50)} aria-label={_(`${TEXTS}.qr_code`)} />
        </View>
        <LargeCode code={code} />
      </View>
    ),
  });
}

function Validity({ until }: { until: string }) {
  // Taken anew at each render. Exactly 0 ms left already counts as expired.
  const { ms, days } = diffFrom(until);
  const date = getPHPLikeFormattedDate(until, config.app.formats.datetime);
  // A valid code shows its date and the days left. An expired one shows only the notice, in the
  // error colour and without a date.
  return (
    <OrderDetail
      label={`${TEXTS}.code_validity.title`}
      value={ms > 0 ? `${date} ${_(`${TEXTS}.code_validity.subtitle`, [days])}` : _(`${TEXTS}.code_expired`)}
      textProps={ms > 0 ? undefined : { color: palette.error }}
    />
  );
}

/** The code with which a parcel locker takes the return. */
export function ReturnCodeBlock({ code, expiringDate, address }: Props) {
  // Undefined when no country in the store has the address's id; navToMap is then called without a
  // name.
  const country = useAppSelector(({ main }) =>
    main.countries.find(({ country_id }) => sameId(country_id, address.country_id)),
  );

  // The press handler does not wait for openQRModal, so a rejection is caught and logged there
  // instead of being left unhandled.
  return (
    <>
      <OrderDetail
        label={`${TEXTS}.code`}
        value={
          <View style={[look.container, styles.code]}>
            <LargeCode code={code} />
            <TouchableNice
              aria-label={_(`${TEXTS}.qr_code`)}
              style={look.icon}
              onPress={() => openQRModal(code).catch(Logger.error)}
            >
              <SvgIcon name="qr_code" size={icos.big} />
            </TouchableNice>
          </View>
        }
      />
      <Validity until={expiringDate} />
      <OstrelText p3 bold left mt1>{`${TEXTS}.goto.title`}</OstrelText>
      <OstrelText p3 left>{`${TEXTS}.goto.subtitle`}</OstrelText>
      <CardButton title={`${TEXTS}.nearest_points`} onPress={() => navToMap(address, country?.name)} />
    </>
  );
}

/**
 * `quietZone` uses the same fixed white as the background inside QrCode, so margin and code form
 * one surface.
 */
const styles = StyleSheet.create({
  code: { marginTop: 0 },
  title: { textAlign: 'center' },
  sheet: { gap: em(1.5) },
  quietZone: { padding: em(2), backgroundColor: '#fff' },
});
