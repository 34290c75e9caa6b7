"""The café on Red Square: beef stewed in clay pots, noodles with a golden cutlet, ice cream in wafer cups, tea from the samovar."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr, tub
from food.bowls import view
from food.cookshop import LACQUER, WALNUT, bubbles, drawn, filled
from food.keepsakes import table_end
from food.moscow import BERRY, DILL, GOLD, PINE, PORCELAIN, cathedral, dill, drift, khokhloma, kremlin, snowfall, star, wall
from food.shapes import cherry, citrus, crumbs, cube, dome, leaf, mushroom, noodles, parsley, pour, roast, round_, scatter
from food.station import lock
from food.ware import basket, board, bowl, crate, embed, ground, jar, liquid, pot, within
from kitchen.parts import foot, glass

GLAZE = ('#E8A070', '#A8552E', '#5C2818')
SLIP = ('#FFF6DC', '#FBE4B4', '#D0A468')
BEEF = ('#C48658', '#854628', '#452016')
RAW_BEEF = ('#FF9C94', '#DC4650', '#8E1E38')
STEW = ('#D88A4A', '#984A22', '#582412')
NOODLE = ('#FFF6B0', '#FCDC66', '#DA9E34')
CRUMB = ('#FFE29A', '#EDA842', '#A85A1A')
RAW_CRUMB = ('#FFF2D2', '#F2D8A2', '#C29E62')
SAUCE = ('#FFFBEC', '#F8E6C2', '#CBA87E')
WAFER = ('#FFDE9C', '#EBAA56', '#A86624')
PLOMBIR = ('#FFFFFA', '#FFF6DC', '#E0CCA4')
BLUEBERRY = ('#D8C2FF', '#9A78E0', '#553A9E')
CHOCOLATE = ('#B87A54', '#6E3A26', '#381A14')
SILVER_ = ('#FFFFFF', '#D4DCE8', '#7E8AA6')
TEA = ('#FFB45A', '#D2661E', '#7A2C0C')
BRASS = ('#FFF8C4', '#FFCE48', '#D68E1C')
D = {}


# Beef in its pot


def garshok(a, meat, stew=STEW, bits=True, clay=GLAZE):
    a.drop(2, 36, 66, 13, 0.4, 5)
    body = 'M-48 -52C-78 -34 -80 14 -42 38H42C80 14 78 -34 48 -52Z'

    def slip(a):
        a.line('M-80 -16Q0 6 80 -16', SLIP[1], 6)
        a.line('M-80 14Q0 36 80 14', SLIP[1], 4, 0.9)
        for x in range(-60, 70, 20):
            a.flat(el(x, 6 - x * x / 460, 5), SLIP[1])

    a.vol(body, clay, edge=14, inner=slip, highlight=[(-46, -14, 7, 17, 18, 0.75)])
    a.vol(el(0, -53, 57, 20), clay, edge=6)
    pit = el(0, -53, 48, 14.5)
    a.hole(pit, GLAZE, edge=6)

    def fill():
        a.clay(el(0, -50, 48, 15), stew, soft=5, rim=0)

    within(a, pit, fill)
    for i, (x, y) in enumerate(((-28, -60), (4, -66), (32, -59), (-8, -52), (20, -50))):
        cube(a, x, y, 25, meat, i * 31, soft=0.3)
        a.gloss(x - 5, y - 9, 5, 2, -16, 0.7)
    if bits:
        for x, y in ((-14, -68), (22, -68), (-38, -52)):
            a.clay(el(x, y, 8, 6), ('#FFC07A', '#F7842A', '#BE4A14'), soft=2.5, rim=0)
        leaf(a, -6, -64, 32, 12, -34, ('#C4D08A', '#768E4A', '#42552C'))
        parsley(a, 34, -66, 9)
    return a


D.update(
    {
        'beef-pot': garshok(Food(), BEEF),
        'beef-pot-grill': garshok(Food(), BEEF),
        'beef-pot-raw': garshok(Food(), RAW_BEEF, ('#F0B8A0', '#C87866', '#84403A'), False, ('#FFE6CC', '#E6BC98', '#A67C60')),
        'small-potatoes': drawn(
            lambda a: (
                [
                    roast(a, x, y, 24, 19, t, 'potato', i)
                    for i, (x, y, t) in enumerate(((-74, -32, 10), (-96, -8, -20), (-70, 2, 20), (-88, 22, 0)))
                ],
                dill(a, -94, -18, 17, -16),
                dill(a, -82, 10, 15, 12),
            )
        ),
        'pickled-tomatoes': drawn(
            lambda a: [
                (
                    a.cast(el(x, y, 20, 18), 1, 5, 4, 0.34),
                    a.clay(el(x, y, 21, 19), ('#FF9A7E', '#EE3A2A', '#9A141C'), soft=8).gloss(x - 7, y - 8, 6, 3.6, -20, 0.95),
                    [leaf(a, x, y - 15, 11, 6, t, DILL, False, False) for t in (20, 90, 160, 230, 310)],
                )
                for x, y in ((74, -28), (94, -2), (70, 12), (88, 28))
            ]
        ),
    }
)


# Noodles, cutlet and mushrooms


def cutlet(a, c=CRUMB):
    pts = [(-62, -6), (-50, -34), (-14, -50), (30, -48), (64, -30), (74, -8), (54, 12), (12, 18), (-34, 14)]
    a.slab(
        pts,
        12,
        c,
        (c[1], c[2], c[2]),
        soft=14,
        inside=lambda: [
            a.flat(el(u, v, 4.6, 3.2), c[0] if i % 3 else c[2], 0.75) for i, (u, v) in enumerate(scatter(4, -16, 64, 32, 90, 4))
        ],
    )
    a.gloss(-14, -36, 20, 5, -12, 0.55)


def mushrooms(a):
    pour(
        a,
        [
            (-52, -20),
            (-24, -42),
            (18, -48),
            (52, -36),
            (64, -14),
            (58, 16),
            (46, 24),
            (38, 4),
            (16, 2),
            (8, 24),
            (-6, 28),
            (-14, 6),
            (-34, 4),
            (-44, 18),
            (-54, 6),
        ],
        SAUCE,
        soft=8,
    )
    for x, y, t in ((-22, -24, -20), (14, -32, 12), (40, -16, 34), (2, -8, -8)):
        mushroom(a, x, y, 27, t, ('#D8A878', '#A0683E', '#5E3622'))
    parsley(a, -6, -30, 9)
    parsley(a, 30, -36, 8)


D.update(
    {
        'egg-noodles': drawn(lambda a: noodles(a, 0, 2, 88, 38, 24, NOODLE, 9, 50)),
        'egg-noodles-grill': drawn(lambda a: noodles(a, 0, 0, 72, 26, 22, NOODLE, 9, 34)),
        'egg-noodles-raw': drawn(lambda a: noodles(a, 0, 2, 66, 24, 12, ('#FFFBD8', '#FFEFB0', '#D8BC70'), 7, 34)),
        'cutlet': drawn(lambda a: (a.group('translate(0 -16) scale(.94)'), cutlet(a), a.end())),
        'cutlet-grill': drawn(cutlet),
        'cutlet-raw': drawn(lambda a: cutlet(a, RAW_CRUMB)),
        'mushroom-sauce': drawn(mushrooms),
    }
)


# Ice cream


def cup(a):
    a.drop(2, 46, 34, 9, 0.36, 4)
    d = 'M-44 -18H44L30 42Q28 48 20 48H-20Q-28 48 -30 42Z'
    a.clay(d, WAFER, soft=10, inside=lambda: [a.line(f'M{x} -20l{w} 70', WAFER[2], 3, 0.6) for x in range(-90, 91, 15) for w in (26, -26)])
    a.vol(rr(-50, -30, 100, 18, 8), WAFER, edge=5)


def two_scoops(a, c, berries=False):
    cup(a)
    for x, y, r in ((-20, -40, 32), (22, -42, 32), (1, -68, 33)):
        ball = blob(round_(x, y, r, r * 0.94, 0.035, x))
        a.cast(ball, 1, 4, 3, 0.26)
        a.clay(
            ball,
            c,
            soft=12,
            inside=lambda x=x, y=y, r=r: (
                [a.line(f'M{n(x - r)} {n(y + v)}Q{x} {n(y + v + 9)} {n(x + r)} {n(y + v - 4)}', c[2], 2, 0.3, 0.8) for v in (-14, -2, 10)]
                + ([a.flat(el(x + u, y + v, 5.4), '#4A2E96', 0.85) for u, v in ((-14, 2), (9, -9), (12, 12), (-3, 16))] if berries else [])
            ),
        ).gloss(x - r * 0.34, y - r * 0.44, r * 0.26, r * 0.13, -22, 0.95)


def chocolate(a):
    pour(
        a,
        [
            (-36, -70),
            (-26, -96),
            (2, -106),
            (28, -98),
            (38, -72),
            (46, -50),
            (36, -36),
            (30, -56),
            (20, -62),
            (12, -40),
            (2, -34),
            (-6, -58),
            (-18, -60),
            (-24, -36),
            (-34, -32),
            (-42, -52),
        ],
        CHOCOLATE,
        soft=8,
    )
    crumbs(a, scatter(0, -78, 26, 15, 12, 3), [GOLD, WAFER, PLOMBIR], 4, 9)


def cherries_on(a):
    for x, y in ((-13, -106), (14, -102)):
        cherry(a, x, y, 16)
    leaf(a, 4, -132, 26, 12, -14)


ball = lambda c: drawn(
    lambda a: (
        a.cast(el(0, 0, 26, 22), 1, 4, 3, 0.3),
        a.clay(blob(round_(0, 0, 27, 23, 0.04, 3)), c, soft=9).gloss(-9, -10, 7, 3.4, -20, 0.95),
    )
)
D.update(
    {
        'vanilla-cup': drawn(lambda a: two_scoops(a, PLOMBIR)),
        'blueberry-cup': drawn(lambda a: two_scoops(a, BLUEBERRY, True)),
        'chocolate': drawn(chocolate),
        'cherries': drawn(cherries_on),
        'vanilla-cup-portion': ball(PLOMBIR),
        'blueberry-cup-portion': ball(BLUEBERRY),
    }
)


# Tea in a silver holder

GLASS = 'M-32 -116H32L30 -8Q29 -2 22 -2H-22Q-29 -2 -30 -8Z'


def holder(a):
    glass(a, GLASS, 5, 0.05)
    a.shine('M-24 -108V-66', 4, 0.9)
    a.pipe('M34 -62C68 -66 68 -14 34 -16', SILVER_, 9)
    d = 'M-37 -64H37L34 -4Q33 2 25 2H-25Q-33 2 -34 -4Z'
    a.cast(d, 1, 3, 2, 0.25)
    a.vol(
        d,
        SILVER_,
        edge=7,
        inner=lambda a: ([a.line(f'M{x} -64V4', '#9AA6BE', 2, 0.6) for x in range(-32, 34, 8)], a.flat(el(0, -30, 20, 21), '#E9EEF6')),
    )
    star(a, 0, -30, 15)
    a.vol(rr(-39, -70, 78, 10, 5), 'trim', edge=3)
    a.vol(rr(-37, -6, 74, 10, 5), 'trim', edge=3)


D.update(
    {
        'tea-glass': drawn(lambda a: (a.drop(2, -1, 36, 9, 0.34, 4), a.flat(GLASS, '#EAF6FC', 0.8))),
        'tea-glass-filling': drawn(lambda a: a.clay('M-28 -100H28L26 -10Q26 -6 20 -6H-20Q-26 -6 -26 -10Z', 'fill', soft=10, rim=0.05)),
        'tea-glass-front': drawn(holder),
        'tea-top': drawn(
            lambda a: (a.pipe('M10 -92L22 -134', 'steel', 6), a.ball(23, -136, 6, 'steel'), citrus(a, -17, -114, 20, 'lemon', 0.9, 5, 14))
        ),
    }
)


# Boxes

china = lambda fill: filled(bowl, 188, fill, c=PORCELAIN, h=0.42)
starry = lambda art: (star(art, 0, -34, 17), art)[1]
D.update(
    {
        'supply-beef-pot': drawn(
            lambda a: (
                ground(a, 190),
                a.vol(tub(0, -74, 92, 74, 72, 37, 20), 'paint', edge=11, flat=0.7, highlight=[(-70, -36, 6, 16, 4, 0.6)]),
                a.vol(ring(0, -74, 95, 38, 9, 7), 'trim', edge=4, rule='evenodd'),
                a.hole(el(0, -73, 86, 31), 'iron', edge=8),
                within(
                    a,
                    'M-120 -200H120V-73H86A86 31 0 0 1 -86 -73H-120Z',
                    lambda: [
                        (cube(a, x, y, 33, RAW_BEEF, i * 37, soft=0.3), a.gloss(x - 6, y - 12, 6, 2.4))
                        for i, (x, y) in enumerate(((-46, -82), (-6, -90), (38, -84), (-26, -66), (16, -64), (56, -68), (-60, -68)))
                    ],
                ),
                leaf(a, -18, -84, 38, 15, -24, ('#C4D08A', '#768E4A', '#42552C')),
            ),
            520,
            460,
        ),
        'stirring-spoon': drawn(lambda a: (a.pipe('M0 0L30 -112', PINE, 11), dome(a, -3, 12, 20, 20, PINE, 0.5))),
        'supply-small-potatoes': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                roast(a, x + u, y + v, 25, 20, u, 'potato', i)
                for i, (u, v) in enumerate(((-40, -8), (2, -14), (42, -6), (-18, 8), (24, 10)))
            ],
        ),
        'supply-pickled-tomatoes': filled(
            jar,
            190,
            lambda a, x, y, r, H: (
                a.flat(f'M-90 {n(y)}H90V20H-90Z', '#FFD9B8'),
                [
                    a.clay(el(u, v, 21, 20), ('#FF9A7E', '#EE3A2A', '#9A141C'), soft=8).gloss(u - 7, v - 8, 6, 3.4)
                    for u, v in ((-40, -22), (2, -20), (44, -24), (-22, -56), (22, -56), (-46, -88), (0, -92), (44, -88))
                ],
                dill(a, -30, -70, 22, -30),
            ),
        ),
        'supply-egg-noodles': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                noodles(a, x + u, y + v, 40, 17, 12, ('#FFFBD8', '#FFEFB0', '#D8BC70'), 6, 18) for u, v in ((-32, -4), (32, -2), (0, 14))
            ],
        ),
        'supply-cutlet': filled(
            board,
            196,
            lambda a, x, y, rx, ry: [
                embed(a, D['cutlet-raw'], x + u, y + v, 0.58, t) for u, v, t in ((-32, -4, -6), (34, -8, 10), (2, 16, 0))
            ],
        ),
        'supply-mushroom-sauce': filled(
            pot,
            200,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, SAUCE),
                [
                    mushroom(a, x + u, y + v, 27, t, ('#D8A878', '#A0683E', '#5E3622'))
                    for u, v, t in ((-28, 2, -20), (14, -4, 14), (34, 12, 40))
                ],
                parsley(a, x - 2, y + 12, 9),
            ),
            c='paint',
        ),
        'supply-chocolate': starry(china(lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, CHOCOLATE))),
        'supply-cherries': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: [
                cherry(a, x + u, y + v, 17) for u, v in ((-52, -2), (-18, -8), (18, -6), (52, -2), (-36, 14), (0, 12), (36, 14))
            ],
        ),
    }
)


# A tiled oven with a mouth for each pot


def pot_oven(a, locked=False):
    a.drop(2, 84, 94, 13, 0.4, 6)
    body = 'M-96 84V-66C-96 -128 -50 -142 0 -142S96 -128 96 -66V84Q96 90 88 90H-88Q-96 90 -96 84Z'

    def tiles(a):
        for row in range(6):
            for x in range(-110, 110, 38):
                a.vol(rr(x + row % 2 * 19, -142 + row * 40, 36, 38, 7), 'paint', edge=4, flat=0.9, bounce=0)
                a.flat(
                    poly(
                        [
                            (x + row % 2 * 19 + 18, -132 + row * 40),
                            (x + row % 2 * 19 + 26, -123 + row * 40),
                            (x + row % 2 * 19 + 18, -114 + row * 40),
                            (x + row % 2 * 19 + 10, -123 + row * 40),
                        ],
                        1,
                    ),
                    '#FFE6B0',
                    0.9,
                )

    a.vol(body, 'paint', edge=13, inner=tiles)
    mouth = lambda r: f'M{-r} 52V-30C{-r} {-r - 26} {r} {-r - 26} {r} -30V52Z'
    a.vol(mouth(82), 'trim', edge=7, flat=0.6)
    a.hole(mouth(72), ('#6A3A44', '#3E1C2A', '#1E0D1A'), edge=12)
    within(a, mouth(72), lambda: [a.ball(x, 48 - abs(x) % 9, 12, ('#8E7AA8', '#4E3A62', '#281A38'), 9) for x in range(-66, 70, 20)])
    a.vol(rr(-102, 50, 204, 34, 12), 'trim', edge=7)
    if locked:
        a.vol(mouth(74), 'iron', edge=9)
        a.pipe('M-30 30H30', GOLD, 9)
        lock(a, 0, -16, 1)


def embers(a):
    m = 'M-72 52V-30C-72 -98 72 -98 72 -30V52Z'
    a.flat(m, a.rad([(0, '#FFC04A', 0.95), (0.6, '#F0602A', 0.8), (1, '#8E2438', 0.1)], 0.5, 0.98, 0.9))
    within(a, m, lambda: [a.ball(x, 46 - abs(x) % 9, 12, ('#FFF0A0', '#FF9A2A', '#D8401E'), 9) for x in range(-66, 70, 20)])


D.update({'pot-oven': drawn(pot_oven), 'pot-oven-shut': drawn(lambda a: pot_oven(a, True)), 'oven-embers': drawn(embers)})


def boiler(a):
    a.drop(2, 118, 92, 13, 0.4, 6)
    [foot(a, x, 102, 30, 18) for x in (-62, 62)]
    a.vol(rr(-92, 64, 184, 48, 18), 'paint', edge=9)
    [a.ball(x, 88, 8, 'trim') for x in (-66, 66)]
    [a.pipe(f'M{s * 90} 6C{s * 116} 0 {s * 116} 34 {s * 86} 30', 'trim', 10) for s in (-1, 1)]
    a.vol(tub(0, -4, 92, 84, 82, 38, 16), 'steel', edge=12, flat=0.7, highlight=[(-74, 36, 5, 26, 2, 0.85)])
    star(a, 0, 54, 15)
    a.vol(ring(0, -4, 95, 39, 9, 7), 'trim', edge=4, rule='evenodd')
    pit = el(0, -3, 86, 32)
    a.hole(pit, 'iron', edge=9)
    within(a, pit, lambda: a.clay(el(0, 5, 84, 30), ('#F4FCFF', '#BCE2F2', '#6CA6CA'), soft=9))


def cutlet_pan(a, locked=False):
    a.drop(2, 110, 84, 12, 0.38, 6)
    [foot(a, x, 94, 28, 18) for x in (-58, 58)]
    a.vol(rr(-86, 40, 172, 64, 18), 'paint', edge=10)
    a.hole(rr(-50, 58, 100, 26, 12), 'iron', edge=7)
    [a.ball(x, 72, 7, 'trim') for x in (-70, 70)]
    a.pipe('M62 34L96 62', PINE, 14)
    a.vol(tub(0, 0, 88, 80, 28, 38, 12), 'iron', edge=8, flat=0.7)
    a.vol(ring(0, 0, 90, 39, 8, 6), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 82, 33), 'iron', edge=8)
    within(a, el(0, 1, 82, 33), lambda: a.clay(el(0, 7, 78, 27), 'oil', soft=7, rim=0.1))
    if locked:
        a.cast(el(0, -4, 82, 36), 0, 5, 4, 0.4)
        dome(a, 0, 18, 84, 46, 'steel', 0.42)
        a.ball(0, -34, 11, 'trim')
        lock(a, 0, -8, 0.86)


D.update(
    {
        'boiler': drawn(boiler),
        'cutlet-pan': drawn(cutlet_pan),
        'cutlet-pan-shut': drawn(lambda a: cutlet_pan(a, True)),
        'gas-flames': drawn(
            lambda a: [
                a.flat(f'M{x - 7} 0Q{x - 9} -12 {x} -22Q{x + 9} -12 {x + 7} 0Z', a.lin([(0, '#FFE08A'), (0.5, '#5AB8F4'), (1, '#2E62D8')]))
                for x in range(-42, 43, 14)
            ]
        ),
        'boiler-bubbles': bubbles(74, 22, ('#FFFFFF', '#E6F8FF', '#9CCFEA'), 20),
    }
)


# Plates


def plate_(a, rim=BERRY):
    a.drop(2, 44, 102, 14, 0.34, 5)
    a.vol(el(0, 13, 110, 48), 'trim', edge=5)
    a.vol(el(0, 9, 105, 44), PORCELAIN, edge=7)
    a.line(el(0, 9, 94, 38), rim[1], 5, 0.95)
    for t in range(0, 360, 36):
        star(a, math.cos(math.radians(t)) * 84, 9 + math.sin(math.radians(t)) * 33, 6, GOLD)
    a.hole(el(0, 12, 72, 26), PORCELAIN, edge=6, opacity=0.3)


def wood_plate(a):
    a.drop(2, 48, 98, 13, 0.34, 5)
    a.vol(el(0, 26, 106, 40), 'trim', edge=5)
    a.vol(el(0, 22, 101, 36), PINE, edge=8, inner=lambda a: [a.line(el(0, 22, 101 * k, 36 * k), '#B87C3C', 2.4, 0.5) for k in (0.8, 0.6)])
    for t in range(20, 380, 40):
        a.flat(el(math.cos(math.radians(t)) * 90, 22 + math.sin(math.radians(t)) * 31, 5, 3.4), BERRY[1])


def stand(a):
    a.drop(2, 62, 60, 11, 0.36, 5)
    a.vol(el(0, 54, 66, 20), 'trim', edge=5)
    a.vol(el(0, 50, 61, 17), SILVER_, edge=5)
    a.vol(rr(-40, 22, 80, 28, 12), SILVER_, edge=6)
    a.vol(el(0, 24, 44, 13), 'trim', edge=4)
    a.hole(el(0, 25, 36, 9), SILVER_, edge=4)


D.update({'star-plate': drawn(plate_), 'wood-plate': drawn(wood_plate), 'silver-stand': drawn(stand)})


# The ice cream cart


def ice_cart(c, stripe):
    def draw(a):
        a.drop(2, 96, 90, 13, 0.4, 6)
        [a.vol(el(x, 86, 17), 'iron', edge=5) or a.ball(x, 86, 7, 'trim') for x in (-58, 58)]
        a.vol(
            rr(-92, 0, 184, 86, 20),
            PORCELAIN,
            edge=10,
            inner=lambda a: [a.flat(rr(x, -4, 19, 100, 1), stripe[1]) for x in range(-92, 92, 38)],
        )
        a.vol(rr(-98, -34, 196, 52, 22), 'trim', edge=7)
        a.vol(el(0, -12, 82, 34), SILVER_, edge=5)
        pit = el(0, -11, 73, 27)
        a.hole(pit, SILVER_, edge=9)
        within(a, pit, lambda: a.clay(el(0, 4, 72, 25), c, soft=8))
        a.cast(el(0, 48, 27), 1, 4, 3, 0.3)
        a.vol(el(0, 48, 28), GOLD, edge=5)
        a.flat(poly([(-11, 50), (11, 50), (0, 68)], 2), WAFER[1])
        a.clay(el(0, 41, 13, 12), c, soft=4, rim=0)

    return drawn(draw)


D.update(
    {
        'vanilla-cart': ice_cart(PLOMBIR, ('', '#F7626A')),
        'blueberry-cart': ice_cart(BLUEBERRY, ('', '#8A6AE0')),
        'ice-scoop': drawn(
            lambda a: (
                a.pipe('M8 -6L52 -62', 'steel', 9),
                a.pipe('M40 -48L58 -70', 'tomato', 14),
                a.cast(el(0, 2, 21, 16), 1, 4, 3, 0.3),
                a.vol(el(0, 2, 22, 17), 'steel', edge=6),
            )
        ),
    }
)


# The samovar


def samovar(a):
    a.drop(4, -4, 168, 18, 0.4, 8)
    a.vol(rr(-170, -64, 340, 58, 24), 'trim', edge=8)
    a.vol(rr(-160, -68, 320, 50, 20), LACQUER, edge=7)
    [khokhloma(a, x, -26, 0.5) for x in (-104, 0, 104)]
    a.vol(rr(-46, -112, 92, 40, 10), BRASS, edge=7)
    a.vol(rr(-66, -82, 132, 20, 9), BRASS, edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 88} -262C{s * 140} -268 {s * 136} -196 {s * 92} -204', BRASS, 14)
        a.vol(rr(s * 122 - 10, -250, 20, 40, 8), BERRY, edge=4)
    body = blob([(-92, -284), (-98, -224), (-70, -150), (-38, -108), (38, -108), (70, -150), (98, -224), (92, -284), (0, -296)])
    a.cast(body, 3, 7, 6, 0.35)
    a.vol(
        body,
        BRASS,
        edge=18,
        flat=0.8,
        inner=lambda a: [a.line(f'M{x} -296Q{n(x * 1.16)} -200 {n(x * 0.36)} -104', '#C07A18', 3, 0.34, 1) for x in range(-80, 90, 20)],
        highlight=[(-56, -236, 12, 38, 8, 0.9), (52, -256, 6, 18, -8, 0.6)],
    )
    a.vol(el(0, -288, 96, 17), BRASS, edge=6)
    a.vol(rr(-56, -318, 112, 28, 12), BRASS, edge=6)
    a.vol(el(0, -318, 58, 11), BRASS, edge=4)
    pot_ = blob([(-46, -332), (-52, -362), (-32, -390), (32, -390), (52, -362), (46, -332), (0, -326)])
    a.pipe('M46 -352Q72 -356 74 -384', PORCELAIN, 13)
    a.pipe('M-46 -376C-80 -380 -78 -338 -46 -342', PORCELAIN, 9)
    a.vol(pot_, PORCELAIN, edge=11, highlight=[(-24, -368, 7, 12, 16, 0.9)])
    for x, y in ((-16, -354), (14, -360), (0, -344)):
        a.flat(el(x, y, 8), BERRY[1])
        a.flat(el(x - 2, y - 2, 3), '#FFD0C0')
    a.vol(el(0, -390, 33, 8), PORCELAIN, edge=3)
    a.ball(0, -402, 9, BERRY)


def spout(a):
    a.pipe('M0 -24V-6', BRASS, 13)
    a.pipe('M0 -12Q2 8 0 16', GOLD, 11)
    a.vol(rr(-17, -38, 34, 12, 6), GOLD, edge=3)
    a.ball(0, -42, 7, BERRY)


D.update({'samovar': drawn(samovar, 640, 900), 'samovar-tap': drawn(spout)})


# The square in the sun, and a shelf of dolls


def square(scene):
    def draw(a):
        for x, y, r in ((-230, -120, 44), (-180, -110, 34), (210, -140, 50), (262, -128, 34)):
            a.flat(el(x, y, r, r * 0.44), '#FFFFFF', 0.92, 5)
        scene(a)
        drift(a, 118, ('#FFFFFF', '#E6F0FC', '#BCD0EA'))
        for i, (x, c) in enumerate(((-250, 'tomato'), (-210, 'sea'), (-20, 'honey'), (70, 'plum'), (240, 'leaf'))):
            a.vol(rr(x - 8, 122, 16, 26, 7), c, edge=3, bounce=0)
            a.flat(el(x, 115, 8), '#FFDCC0')
            a.flat(f'M{x - 9} 113a9 10 0 0 1 18 0Z', BERRY[1] if i % 2 else '#5A3A6A')
        snowfall(a, 7, 26)

    return view(('#5AB4F0', '#AEE0FA', '#FFF4DE'), draw, ('#FF9A86', '#D83A42', '#821630'))


D['square-1'] = square(lambda a: (wall(a, 62, 44), kremlin(a, -214, 112, 0.92), cathedral(a, 70, 122, 1.04)))
D['square-2'] = square(
    lambda a: (wall(a, 62, 44), cathedral(a, -110, 122, 0.9), kremlin(a, 130, 112, 1.0), kremlin(a, 270, 112, 0.7, False))
)


def doll(a, x, y, k, c, flower):
    a.group(f'translate({x} {y}) scale({k})')
    body = blob(
        [(-40, 0), (-48, -34), (-38, -66), (-30, -92), (-20, -118), (0, -126), (20, -118), (30, -92), (38, -66), (48, -34), (40, 0), (0, 5)]
    )
    a.cast(body, 2, 5, 4, 0.34)
    a.vol(body, c, edge=12, highlight=[(-26, -52, 5, 16, 6, 0.7)])
    a.flat(el(0, -92, 20, 21), '#FFE2CC')
    a.flat('M-20 -94C-18 -114 18 -114 20 -94C10 -104 -10 -104 -20 -94Z', '#7A4A2E')
    [a.flat(el(s * 7, -91, 2.8, 3.4), '#3A2440') for s in (-1, 1)]
    [a.flat(el(s * 12, -84, 4, 3), '#FF9AA0', 0.8) for s in (-1, 1)]
    a.line('M-4 -82Q0 -79 4 -82', '#D8404A', 2.4)
    a.flat(el(0, -34, 28, 30), '#FFF6E4')
    for t in range(0, 360, 60):
        a.flat(el(math.cos(math.radians(t)) * 11, -36 + math.sin(math.radians(t)) * 11, 7.6), flower)
    a.flat(el(0, -36, 6), '#FFD24A')
    [leaf(a, s * 8, -18, 18, 9, 40 if s > 0 else 140, DILL, False, False) for s in (-1, 1)]
    a.end()


def dolls(a):
    a.vol(rr(-70, 60, 140, 16, 7), WALNUT, edge=5)
    [a.vol(poly([(s * 50 - 6, 74), (s * 50 + 6, 74), (s * 50, 98)], 3), WALNUT, edge=3) for s in (-1, 1)]
    doll(a, 10, 62, 0.56, ('#FFE08A', '#F6B22A', '#B06A10'), '#D83A7E')
    doll(a, 42, 62, 0.74, ('#8EDCF0', '#2E9AC8', '#14548A'), '#E8484E')
    doll(a, -22, 62, 1, ('#FF9A86', '#E0363C', '#8E1430'), '#E8484E')


D['dolls'] = drawn(dolls, 400, 700)

D['table-end'] = table_end('dolls -80', 'flowers 46 rose')

save_restaurant('040-red-square', D, sys.argv[1:])
