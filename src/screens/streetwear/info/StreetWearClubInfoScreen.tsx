/*
 * Shows the club's regulations and video in a scrolling screen, taking the text from `content`
 * and, when that is null or undefined, from `contentHtml`.
 */
import type { ScreenProps } from '@/navigation/params/routeParams';
import { SWCRegulations } from '@/screens/streetwear/widgets/SWCRegulations';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

export function StreetWearClubInfoScreen({
  content,
  contentHtml,
  video,
}: ScreenProps<'streetwear_club_info'>) {
  return (
    <ScreenViewScroll full flex>
      <SWCRegulations html={content ?? contentHtml} video={video} />
    </ScreenViewScroll>
  );
}
