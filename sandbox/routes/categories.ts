import { type Category, categoryTree, DEPARTMENT_IDS, type Department } from '@sandbox/catalogue/categories';
import { defineArea } from '@sandbox/core/area';
import { type Call, text } from '@sandbox/core/call';
import { editorialUrl } from '@sandbox/web/media';
import type { WireCategory } from '@/api/wire/catalogue';

const EDITS = [
  {
    slug: 'quiet-luxury',
    title: text('Quiet luxury', 'Dyskretny luksus'),
    description: text('Pieces that need no logo', 'Rzeczy, które nie potrzebują logo'),
  },
  {
    slug: 'gift-edit',
    title: text('The gift edit', 'Pomysły na prezent'),
    description: text('Chosen by our stylists', 'Wybór naszych stylistów'),
  },
];

function banners(department: Department) {
  const strip = (subject: string, dark?: 1) =>
    editorialUrl(`${department}-${subject}`, { w: 1200, h: 300, dark });
  return {
    new: strip('new'),
    designers: strip('designers-accessories'),
    default: strip('categories-shoes'),
    sh: { image: strip('pre-owned'), titleProps: { color: '#17512f' } },
    sale: strip('sale', 1),
  };
}

function wireCategory(call: Call, { id, name, department, path, slugs, subcats }: Category): WireCategory {
  const level = path.length - 1;
  return {
    id,
    name: call.t(name),
    main_id: DEPARTMENT_IDS[department],
    level,
    path,
    slug: slugs[0],
    slugs,
    subcats: subcats.map((subcat) => wireCategory(call, subcat)),
    mobile_banners: level === 0 ? banners(department) : undefined,
  };
}

export const categories = defineArea({
  routes: {
    'category:get': (call) => ({
      categories: categoryTree().map((category) => wireCategory(call, category)),
    }),

    'editorialLink:get': ({ input, t }) => {
      const main = categoryTree().filter(({ id }) => id === input.number('category'));
      return {
        editorial_links: main.flatMap(({ id, department }) =>
          EDITS.map(({ slug, title, description }) => ({
            type: 'imgLink',
            title: t(title),
            description: t(description),
            image_src: editorialUrl(`${department}-${slug}`, { w: 480, h: 480 }),
            url: `ostrel://open/products/categories:${id}/custom_url_slug:${slug}`,
          })),
        ),
      };
    },
  },
});
