/*
 * Makes up the reviews of a product from two short lists, and answers with them page by page, as
 * an average or as a count for each number of stars. Nothing is stored or drawn at random: each
 * call builds the reviews again from the product's place in the catalogue and the review's own
 * index. That is why the average, the counts and the pages agree with each other without any
 * shared state.
 */
import { refuse } from '../service';
import { productLines } from './products';

const people = [
  ['Mei Ling', 'Tan'],
  ['Arif', null],
  ['Sofia', 'Lim'],
  ['Thanh', 'Nguyen'],
  ['Ken', 'Watanabe'],
  ['Priya', 'Nair'],
  ['Chloe', 'Wong'],
] as const;

const words: readonly (readonly [stars: number, text: string])[] = [
  [5, 'Does exactly what it promises. My dentist noticed the difference at the next check-up.'],
  [4, 'Very happy with it. One star less because the box was a little dented.'],
  [
    5,
    'Bought one for myself and came back for my whole family. I was not sure at first whether it ' +
      'would be worth the money, but three months in it has become the one thing that I never ' +
      'travel without, and even the children use theirs without being reminded.',
  ],
  [3, 'Good, though it took me a week to get used to it.'],
  [5, 'So easy to keep up with my aligners now. I carry it everywhere.'],
  [4, 'Nice quality for the price, and it arrived within two days.'],
  [2, 'Works, but I had expected it to be bigger.'],
  [5, 'Love the colour, love the feeling after using it!'],
  [1, 'Mine stopped working after a month. Customer care did replace it.'],
];

/** The same reviews for a product each time; some products have many, some none yet. */
const reviewsOf = (pageId: string) => {
  // The one check of the id: the average, the star counts and the review page all come through
  // here, so an unknown product gets a 404 from each of them.
  const line = productLines.find(({ id }) => id === pageId) ?? refuse(404, 'No such page');
  const place = productLines.indexOf(line);
  const count = line.category === 'GWP' ? 0 : [27, 4, 13, 8, 0, 19][place % 6];
  return Array.from({ length: count ?? 0 }, (_, index) => {
    // Steps of 2 through nine texts meet all nine before one returns, since 2 and 9 share no
    // factor; with a tenth text half of them would drop out. At place 0 the order is 0, 2, 4, 6,
    // 8, 1, 3, 5, 7.
    const [rating, review] = words[(index * 2 + place) % words.length] ?? [5, ''];
    const [first_name, last_name] = people[(index + place) % people.length] ?? ['Sam', null];
    // The index runs from the newest to the oldest, so the first page has the latest reviews.
    // `{backend}` has no dollar sign and stays in the address as text.
    return {
      product_review_id: `${pageId}-${index + 1}`,
      reviewer: { first_name, last_name, verified_buyer: index % 4 !== 3 },
      images:
        index % 5 === 0
          ? [
              {
                id: `${pageId}-${index + 1}-1`,
                image: `{backend}/pictures/products/${pageId}/BLUE/tile-2.png`,
              },
            ]
          : [],
      product: index % 6 === 5 ? null : { name: line.name[0] },
      rating,
      review,
      timeago: index === 0 ? 'yesterday' : `${index + 1} weeks ago`,
    };
  });
};

export const averageOf = (pageId: string) => {
  const ratings = reviewsOf(pageId).map(({ rating }) => rating);
  const sum = ratings.reduce<number>((total, rating) => total + rating, 0);
  // Rounded to one decimal: the toothbrush has 102 stars in 27 reviews, 3.78, which gives 3.8.
  // Without the check for none, 0 / 0 would give NaN.
  return {
    average: ratings.length > 0 ? Math.round((sum / ratings.length) * 10) / 10 : 0,
    count: ratings.length,
  };
};

/** How many reviews gave each number of stars. */
export const ratingCounts = (pageId: string) => {
  const reviews = reviewsOf(pageId);
  return Object.fromEntries(
    [1, 2, 3, 4, 5].map((stars) => [
      stars,
      reviews.filter(({ rating }) => rating === stars).length,
    ]),
  );
};

export const reviewPage = (query: URLSearchParams) => {
  const numberOf = (name: string, otherwise: number) => {
    // Only an absent parameter takes the default. An empty one becomes 0 and is refused, as are
    // 1.5 and -1.
    const value = Number(query.get(name) ?? otherwise);
    return Number.isInteger(value) && value > 0 ? value : refuse(400, `${name} is not a number`);
  };
  const pageId = query.get('pageId') ?? refuse(400, 'pageId is missing');
  const [perPage, page] = [numberOf('per_page', 10), numberOf('page', 1)];
  const [lowest, highest] = [numberOf('minRating', 1), numberOf('maxRating', 5)];
  const found = reviewsOf(pageId).filter(({ rating }) => rating >= lowest && rating <= highest);
  const bundles = productLines.filter(({ contents }) => contents?.includes(pageId));
  // `stats` covers all reviews of the product, while `total` and `last_page` count those within
  // the asked range of stars. With 27 found and 10 a page there are 3 pages, and the third takes
  // 20 to 30 and gets 7. A page past the end is empty, not an error, and `last_page` is 1 even
  // when nothing is found.
  return {
    stats: averageOf(pageId),
    reviews: {
      current_page: page,
      data: found.slice((page - 1) * perPage, page * perPage),
      last_page: Math.max(1, Math.ceil(found.length / perPage)),
      total: found.length,
    },
    bundleSkuRatings: Object.fromEntries(bundles.map(({ id }) => [id, { stats: averageOf(id) }])),
  };
};
