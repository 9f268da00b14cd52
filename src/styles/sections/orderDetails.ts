/*
 * Styles the details of an order, chiefly its timeline, along with returned items and the newer
 * order list. A timeline item is made of two rows, one with the date, node and title and one with
 * the content below. Their columns line up only because both rows repeat the same widths and flex
 * shares.
 */
import {
  bottomLine,
  centered,
  centeredRow,
  circle,
  frame,
  noMarginH,
  row,
  spreadRow,
} from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';

/**
 * Sets both the circle's diameter and the width of the column under it, so the connecting line
 * stays centred below the node.
 */
const NODE_SIZE = em(1.5);

/**
 * With em(1) at 10, the node column is 15 plus 7.5 of padding on each side, 30 in all; the content
 * row reaches the same 30 with margins instead. The title and the content both take flex 5, so
 * they too must change together. `flexShrink: 1` lets a long title wrap, as React Native views do
 * not shrink by default.
 */
const timelineItem = {
  date_container: {
    flex: 2,
    flexDirection: 'column',
    height: em(4.5),
    paddingTop: em(1.15),
    alignItems: 'flex-end',
  },
  line: {
    container: { paddingHorizontal: em(0.75), ...centered },
    first: { flex: 1, width: 2, backgroundColor: palette.inactive },
    second: { ...circle(NODE_SIZE), ...frame(palette.inactive, 2), backgroundColor: colors.bg },
  },
  title: {
    container: { flex: 5, ...centeredRow, justifyContent: 'flex-start' },
    component: { flexShrink: 1 },
  },
  content: {
    first: {
      container: { width: NODE_SIZE, marginHorizontal: em(0.75), paddingHorizontal: 1, alignItems: 'center' },
      content: { flex: 1, width: 1, ...frame(palette.dark) },
    },
    second: { flex: 5, ...row },
  },
} as const;

export const orderDetails = {
  inpost: {
    qr: {
      container: { ...spreadRow, marginTop: em(0.75) },
      icon: { ...frame(palette.light), padding: em(0.75) },
      large: {
        container: { paddingVertical: em(2), ...centered },
        subcontainer: { padding: em(1), ...frame(palette.light) },
      },
    },
  },
  status_header: { container: { ...spreadRow, height: em(6) } },
  timeline: { item: timelineItem },
  returned: {
    line: { ...spreadRow, ...bottomLine(palette.ultra_light2), paddingVertical: em(0.75) },
    container: {
      backgroundColor: palette.white,
      padding: em(1),
      marginHorizontal: em(1),
      marginBottom: em(1),
    },
    item: { overflow: 'hidden', ...paddings(0), ...noMarginH, maxWidth: '100%' },
  },
} as const;

/**
 * The icon's padding is a plain 7, so unlike the em sizes it does not pass through the scaling
 * helper.
 */
export const new_orders = {
  search: { backgroundColor: palette.white },
  head: { backgroundColor: 'transparent' },
  inpost: { delivery_number: { ...spreadRow, marginTop: em(1) } },
  details: { icon: { ...frame(palette.light3), padding: 7 } },
} as const;
