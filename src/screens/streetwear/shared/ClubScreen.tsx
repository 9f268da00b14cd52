import type { ReactNode } from 'react';
import { View } from 'react-native';
import { API_ERRORS } from '@/api/client/errors';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { css } from '@/styles/css';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenView } from '@/ui/screen/ScreenView';
import type { ClubPage } from './useClubPage';

type Props<Data> = {
  page: ClubPage<Data>;
  /** What the screen is about. While it is empty the placeholder stays. */
  listOf: (data: Data) => readonly unknown[] | undefined;
  children: (data: Data) => ReactNode;
  /** Stands below the content, and below the placeholder too. */
  footer?: ReactNode;
};

/** The frame of every screen of the club: the error view, the placeholder, or the content. */
export function ClubScreen<Data>({ page: { data, failed, retry }, listOf, children, footer }: Props<Data>) {
  function content() {
    if (failed) return <WholeScreenError error={API_ERRORS.serverError} onPressRetry={retry} />;
    return data && listOf(data)?.length ? children(data) : <OstrelPlaceHolder fromTemplate="streetwear" />;
  }
  return (
    <ScreenView full>
      <View style={css.flex1}>{content()}</View>
      {!failed && footer}
    </ScreenView>
  );
}
