/**
 * Holds the English photo guide for people who sell a product: an introduction, a tabbed set of
 * example shots for six product categories, a list of general rules and a page picture. The tab
 * labels live in one string and their contents in a separate object, so the two halves are tied
 * together by position alone. Within a tab, each shot pairs a short title and an instruction with
 * the illustration that shows it.
 */
export const resalePhotoTips = {
  psr_sell_item_tips_lp: {
    item1: {
      title: 'How to photograph your product',
      description:
        'Good photos speed up our review and help your product sell. Choose a category to see the shots we need.',
    },
    item2: {
      tabs: 'Boots|Low shoes|Small bag|Large bag|Glasses|Belts',
      tabs_content: {
        tab1: {
          item1: {
            title: 'Side',
            desc: 'Stand the boots in profile with their shafts upright.',
            image_url: '/media/editorial/photo-guide-boots-side.svg',
          },
          item2: {
            title: 'Front',
            desc: 'Place the pair together, toes towards the camera.',
            image_url: '/media/editorial/photo-guide-boots-front.svg',
          },
          item3: {
            title: 'Back',
            desc: 'Show both heels and the back seams.',
            image_url: '/media/editorial/photo-guide-boots-back.svg',
          },
          item4: {
            title: 'Soles',
            desc: 'Photograph both soles in full, including the heel tips.',
            image_url: '/media/editorial/photo-guide-boots-soles.svg',
          },
          item5: {
            title: 'Label',
            desc: 'Take a close-up of the logo and size marking.',
            image_url: '/media/editorial/photo-guide-boots-label.svg',
          },
        },
        tab2: {
          item1: {
            title: 'Side',
            desc: 'Show the outer side of the shoe, level with the camera.',
            image_url: '/media/editorial/photo-guide-shoes-side.svg',
          },
          item2: {
            title: 'Front',
            desc: 'Place the pair together, with any laces neatly tied.',
            image_url: '/media/editorial/photo-guide-shoes-front.svg',
          },
          item3: {
            title: 'From above',
            desc: 'Show the shape of the toes and both insoles.',
            image_url: '/media/editorial/photo-guide-shoes-top.svg',
          },
          item4: {
            title: 'Back',
            desc: 'Show the heels of both shoes side by side.',
            image_url: '/media/editorial/photo-guide-shoes-back.svg',
          },
          item5: {
            title: 'Soles',
            desc: 'Photograph both soles so that any wear is visible.',
            image_url: '/media/editorial/photo-guide-shoes-soles.svg',
          },
          item6: {
            title: 'Label',
            desc: 'Take a close-up of the logo, size and model number.',
            image_url: '/media/editorial/photo-guide-shoes-label.svg',
          },
        },
        tab3: {
          item1: {
            title: 'Front',
            desc: 'Close the bag and arrange its strap or chain neatly.',
            image_url: '/media/editorial/photo-guide-small-bag-front.svg',
          },
          item2: {
            title: 'Back',
            desc: 'Show the whole back, including any pockets.',
            image_url: '/media/editorial/photo-guide-small-bag-back.svg',
          },
          item3: {
            title: 'Side',
            desc: 'Turn the bag to show its depth.',
            image_url: '/media/editorial/photo-guide-small-bag-side.svg',
          },
          item4: {
            title: 'Base',
            desc: 'Show the base and all four corners.',
            image_url: '/media/editorial/photo-guide-small-bag-base.svg',
          },
          item5: {
            title: 'Inside',
            desc: 'Empty the bag and show its lining.',
            image_url: '/media/editorial/photo-guide-small-bag-inside.svg',
          },
          item6: {
            title: 'Label',
            desc: 'Take a close-up of the logo and serial number.',
            image_url: '/media/editorial/photo-guide-small-bag-label.svg',
          },
        },
        tab4: {
          item1: {
            title: 'Front',
            desc: 'Fill the bag so that it holds its shape, and raise the handles.',
            image_url: '/media/editorial/photo-guide-large-bag-front.svg',
          },
          item2: {
            title: 'Back',
            desc: 'Step back so that the whole bag fits in the frame.',
            image_url: '/media/editorial/photo-guide-large-bag-back.svg',
          },
          item3: {
            title: 'Side',
            desc: 'Show the depth of the bag and its strap fittings.',
            image_url: '/media/editorial/photo-guide-large-bag-side.svg',
          },
          item4: {
            title: 'Base',
            desc: 'Show the base, the corners and any protective feet.',
            image_url: '/media/editorial/photo-guide-large-bag-base.svg',
          },
          item5: {
            title: 'Inside',
            desc: 'Open the bag wide to show every compartment.',
            image_url: '/media/editorial/photo-guide-large-bag-inside.svg',
          },
          item6: {
            title: 'Label',
            desc: 'Take a close-up of the inner label and serial number.',
            image_url: '/media/editorial/photo-guide-large-bag-label.svg',
          },
        },
        tab5: {
          item1: {
            title: 'Front',
            desc: 'Clean the lenses, open the arms and avoid reflections.',
            image_url: '/media/editorial/photo-guide-glasses-front.svg',
          },
          item2: {
            title: 'Side',
            desc: 'Show the full length of the arm and its hinge.',
            image_url: '/media/editorial/photo-guide-glasses-side.svg',
          },
          item3: {
            title: 'Label',
            desc: 'Take a close-up of the markings inside the arms.',
            image_url: '/media/editorial/photo-guide-glasses-label.svg',
          },
          item4: {
            title: 'Case',
            desc: 'Show the glasses with their case and accessories.',
            image_url: '/media/editorial/photo-guide-glasses-case.svg',
          },
        },
        tab6: {
          item1: {
            title: 'Front',
            desc: 'Coil the belt loosely, with the buckle facing the camera.',
            image_url: '/media/editorial/photo-guide-belt-front.svg',
          },
          item2: {
            title: 'Full length',
            desc: 'Lay the belt flat so that all the holes are visible.',
            image_url: '/media/editorial/photo-guide-belt-length.svg',
          },
          item3: {
            title: 'Buckle',
            desc: 'Take a close-up of the buckle, including any scratches.',
            image_url: '/media/editorial/photo-guide-belt-buckle.svg',
          },
          item4: {
            title: 'Label',
            desc: 'Show the logo, size and serial number on the reverse.',
            image_url: '/media/editorial/photo-guide-belt-label.svg',
          },
        },
      },
    },
    item3: {
      title: 'General rules',
      items: [
        'Add between 4 and 8 photos.',
        'Use only your own photos of the product you are selling.',
        'Clean the product before you photograph it.',
        'Shoot in daylight, without a flash.',
        'Choose a plain, light background.',
        'Hold the camera upright and keep the product in the center.',
        'Keep people and other objects out of the frame.',
        'Do not use filters or retouching.',
        'Show the labels, logos and serial numbers.',
        'Include a close-up of every sign of wear.',
      ],
    },
    item4: { image_url: '/media/editorial/photo-guide.svg' },
  },
};
