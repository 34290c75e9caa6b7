"""The sushi belt: dishes ride past the guests; nigiri, noodle soup, steamed egg, green tea."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, can, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import CEDAR, CHINA, GREENS, LACQUER, VERMILION, WALNUT, bubbles, drawn, filled, flames, piece, wooden_lid
from food.keepsakes import table_end
from food.lagoon import BRASS, heap
from food.shapes import bead, grains, leaf, noodles, prawn, rice, ring_, round_, scatter, specks
from food.ware import basket, bowl, crate, liquid, within
from kitchen.parts import glass

INDIGO = ('#8FA6F0', '#3F5CB8', '#22307A')
CELADON = ('#E6FAE8', '#A8E0C0', '#4EA488')
STEEL = ('#FFFFFF', '#DCE7F6', '#A9BADA')
SLATE = ('#7C88AC', '#47527A', '#262C4C')
BAMBOO = ('#EEF2B0', '#BFD070', '#7E9440')
SUNNY = ('#FFF3B8', '#FFD75C', '#DC9A26')
GINGER = ('#FFE6EA', '#FFAABE', '#DC6C90')
TEMPURA = ('#FFEDB0', '#F4BC52', '#B87420')
UDON = ('#FFFDF2', '#FBEBC8', '#D2AE78')
BROTH = ('#F6C478', '#D58A38', '#8E4E1C')
TEA = ('#DDF58A', '#8FCB3C', '#3F8F3A')
TWO = ((-37, -6), (37, -4))
D = {}


# Nigiri: two fingers of rice, what lies on them, what lies on that


def finger(a, x, y, c='rice-white', k=1):
    a.group(f'translate({n(x)} {n(y)}) rotate(-14) scale({k})')
    d = blob([(-33, 2), (-30, -20), (-8, -29), (14, -28), (32, -18), (34, 4), (18, 15), (-18, 15)])
    a.flat(d, SHADE, 0.3, 4, ' transform="translate(2 6)"')
    a.clay(d, c, soft=9, inside=lambda: grains(a, scatter(0, -8, 32, 20, 34, int(x)), c, s=6))
    a.end()


def draped(a, x, y, c, inside, thick=8):
    a.group(f'translate({n(x)} {n(y)}) rotate(-14)')
    d = blob([(-43, 2), (-38, -20), (-12, -34), (16, -34), (38, -22), (45, 0), (32, 4), (0, -9), (-28, 6)])
    a.flat(d, SHADE, 0.34, 3, ' transform="translate(1 5)"')
    a.clay(d, ramp(c), soft=thick, light=0.8, inside=lambda: inside(a))
    a.shine('M-26 -18Q-8 -28 14 -27', 4, 0.75)
    a.end()


def marbled(light):
    return lambda a: [a.line(f'M{u} 10Q{u + 16} -14 {u + 6} -40', light, 5.4, 0.95, 0.5) for u in (-38, -20, -2, 16, 32)]


def both(one):
    return drawn(lambda a: [one(a, x, y) for x, y in TWO])


def shrimp(a, x, y):
    draped(
        a,
        x,
        y,
        ('#FFFFFF', '#FFF0E4', '#F2B49A'),
        lambda a: [a.line(f'M{u} 12Q{u + 12} -16 {u + 2} -40', '#FF5A4C', 7, 0.95, 0.5) for u in (-30, -6, 18)],
    )
    a.group(f'translate({n(x + 42)} {n(y - 14)}) rotate(-14)')
    for t in (-34, 12):
        leaf(a, 0, 0, 30, 14, t, ('#FF9A6A', '#F0512E', '#A8281C'), vein=False)
    a.end()


def roe(a, x, y):
    [bead(a, u, v, 6.4, 6.4, ('#FFC070', '#FF6A22', '#C62E10')) for u, v in scatter(x, y - 34, 20, 10, 15, int(x))]


def ginger(a, x=-4, y=36, k=1):
    leaf(a, x - 34 * k, y + 4, 62 * k, 30 * k, -8, 'herb')
    for u, v, t in ((-16, 0, -22), (16, 0, 22), (0, -9, 0), (0, 6, 10)):
        a.group(f'translate({n(x + u * k)} {n(y + v * k)}) rotate({t}) scale({k})')
        piece(a, blob(round_(0, 0, 21, 12, 0.14, u)), GINGER, 4)
        a.line('M-13 2Q0 -9 13 2', '#FFFFFF', 2, 0.7)
        a.end()


def salmon(a, x, y):
    draped(a, x, y, ('#FFC48C', '#FF8636', '#DE5212'), marbled('#FFF8EC'))


def tuna(a, x, y):
    draped(a, x, y, ('#F26A82', '#C01E42', '#74082A'), lambda a: a.gloss(14, -20, 18, 6, -10, 0.5))


D.update(
    {
        'nigiri-rice': both(finger),
        'nigiri-rice-portion': drawn(lambda a: finger(a, 0, 8, k=0.94)),
        'salmon-slices': both(salmon),
        'tuna-slices': both(tuna),
        'shrimp-tails': both(shrimp),
        'salmon-roe': both(roe),
        'pink-ginger': drawn(ginger),
        'nigiri-rice-grill': drawn(lambda a: rice(a, 0, 10, 76, 46)),
        'nigiri-rice-raw': drawn(lambda a: rice(a, 0, 10, 74, 20, ('#F4EEDC', '#DCD0B0', '#A8987A'))),
    }
)


# Noodle soup


def udon(a, broth=True):
    if broth:
        a.flat(el(0, 2, 68, 22), BROTH[1])
        a.clay(el(0, 2, 68, 22), BROTH, soft=5, rim=0)
    noodles(a, 0, -2, 58, 20, 24, UDON, 9, 34, 4)
    a.gloss(-24, -24, 14, 4, -16, 0.7)


def tempura(a, x, y, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    leaf(a, 44, 2, 26, 14, -26, ('#FF9A6A', '#F0512E', '#A8281C'), vein=False)
    leaf(a, 44, 4, 26, 14, 20, ('#FF9A6A', '#F0512E', '#A8281C'), vein=False)
    d = bumpy_(-48, 46, 17)
    a.flat(d, SHADE, 0.34, 4, ' transform="translate(2 6)"')
    a.clay(
        d,
        TEMPURA,
        soft=8,
        inside=lambda: (specks(a, 0, 0, 46, 15, 44, '#FFF6D0', 4, 2, 0.9), specks(a, 2, 3, 46, 15, 26, '#B8701E', 3, 5, 0.5)),
    )
    a.end()


def bumpy_(x0, x1, r):
    top = [(x0 + (x1 - x0) * i / 8, -r * (0.75 + 0.4 * (i % 2)) * (1 - abs(i / 4 - 1) ** 4 * 0.6)) for i in range(9)]
    return blob(top + [(u, -v * 0.95) for u, v in reversed(top)])


def naruto(a, x, y):
    piece(
        a,
        blob([(x + math.cos(i * math.pi / 11) * (25 - i % 2 * 5), y + math.sin(i * math.pi / 11) * (21 - i % 2 * 4)) for i in range(22)]),
        CHINA,
        4,
    )
    a.line('M' + 'L'.join(f'{n(x + math.cos(t / 4) * t * 0.3)} {n(y + math.sin(t / 4) * t * 0.26)}' for t in range(50)), '#FF4F96', 5)


def onions(a, x, y, rx, ry, m, k=1):
    [ring_(a, u, v, 7 * k, 5 * k, GREENS) for u, v in scatter(x, y, rx, ry, m, 5)]


D.update(
    {
        'udon': drawn(udon),
        'udon-grill': drawn(lambda a: noodles(a, 0, 6, 68, 25, 22, UDON, 9, 40, 4)),
        'udon-raw': drawn(lambda a: noodles(a, 0, 8, 58, 22, 12, ('#FFF8E0', '#EED8A4', '#B8965A'), 7, 30, 4)),
        'tempura-prawns': drawn(lambda a: (tempura(a, -16, -34, -22), tempura(a, -4, -10, -22))),
        'fish-cakes': drawn(lambda a: (naruto(a, 34, -42), naruto(a, 48, -20), onions(a, -34, 2, 20, 6, 6))),
    }
)


# Steamed egg in its cup


def custard(a, k=1):
    a.clay(el(0, 0, 55 * k, 21 * k), ('#FFF9C8', '#FFE27A', '#E0A638'), soft=8, rim=0.05)
    a.gloss(-18 * k, -8 * k, 18 * k, 5 * k, -6, 0.85)


def cups(a, c):
    for x, y in ((-40, -12), (40, -12), (0, 14)):
        a.vol(can(x, y, 30, 20, 12, 24), CHINA, edge=4)
        a.line(f'M{x - 24} {y + 20}Q{x} {y + 30} {x + 24} {y + 20}', INDIGO[1], 3, 0.7)
        a.clay(el(x, y, 26, 10), c, soft=4, rim=0)


def shiitake(a, x, y, r):
    piece(
        a,
        el(x, y, r, r * 0.74),
        ('#C49068', '#8A5838', '#54301E'),
        5,
        inside=lambda: [
            a.line(
                f'M{n(x + math.cos(t) * r * 0.7)} {n(y + math.sin(t) * r * 0.5)}L{n(x - math.cos(t) * r * 0.7)} {n(y - math.sin(t) * r * 0.5)}',
                '#FFF0D8',
                4,
            )
            for t in (0.5, 1.55, 2.6)
        ],
    )


def blossom(a, x, y, r):
    piece(
        a,
        blob(
            [
                (x + math.cos(i * math.pi / 5) * r * (1, 0.62)[i % 2], y + math.sin(i * math.pi / 5) * r * 0.8 * (1, 0.62)[i % 2])
                for i in range(10)
            ]
        ),
        'carrot',
        3,
    )
    a.flat(el(x, y, r * 0.2), '#FFE0A0')


D.update(
    {
        'steamed-egg': drawn(custard),
        'steamed-egg-grill': drawn(lambda a: cups(a, SUNNY)),
        'steamed-egg-raw': drawn(lambda a: cups(a, ('#FFFFFF', '#FAF4E4', '#C4B8A4'))),
        'little-prawns': drawn(
            lambda a: (prawn(a, -22, -10, 0.62), leaf(a, -2, -16, 26, 12, -60, 'herb'), leaf(a, -4, -12, 26, 12, -20, 'herb'))
        ),
        'shiitake': drawn(lambda a: (shiitake(a, 20, -9, 17), blossom(a, 6, 7, 12), blossom(a, 34, 5, 11))),
    }
)


# Ware; it rides on the belt with its dish


def sushi_plate(a):
    a.drop(3, 44, 100, 12, 0.36, 5)
    a.vol(rr(-78, 24, 34, 22, 6), SLATE, edge=4)
    a.vol(rr(44, 24, 34, 22, 6), SLATE, edge=4)
    d = rr(-112, -30, 224, 70, 26)
    a.vol(rr(-112, -22, 224, 70, 26), 'trim', edge=5)
    a.vol(d, LACQUER, edge=7)
    a.hole(rr(-102, -24, 204, 56, 20), CELADON, edge=6, opacity=0.3)
    a.line(rr(-97, -19, 194, 46, 16), SUNNY[1], 2.6, 0.8)
    for x in (-84, 84):
        a.line(el(x, 4, 9, 7), SUNNY[1], 2.4, 0.8)


def soup_bowl(a):
    a.drop(2, 58, 52, 10, 0.34, 5)
    a.vol(el(0, 52, 38, 10), 'trim', edge=4)
    d = basin(0, 0, 82, 54, 28, 0.44)
    a.vol(d, INDIGO, edge=9, highlight=[(-56, 26, 5, 12, -24, 0.6)])
    within(a, d, lambda: [a.line(el(x, 52 + x % 7, r), '#FFFFFF', 3, 0.75) for x in range(-72, 90, 36) for r in (20, 13, 6)])
    a.vol(ring(0, 0, 83, 29, 7, 5), CHINA, edge=3, rule='evenodd')
    a.hole(el(0, 1, 75, 23), CHINA, edge=6, opacity=0.4)


def egg_cup(a):
    a.drop(2, 66, 50, 9, 0.34, 5)
    a.vol(el(0, 62, 50, 14), 'trim', edge=4)
    d = can(0, 0, 62, 58, 23, 48)
    a.vol(d, CHINA, edge=8)
    within(a, d, lambda: [blossom_(a, x, y) for x, y in ((-34, 34), (0, 48), (34, 32))])
    a.vol(ring(0, 0, 63, 24, 6, 4), INDIGO, edge=3, rule='evenodd')
    a.hole(el(0, 1, 56, 19), CHINA, edge=5, opacity=0.4)


def blossom_(a, x, y):
    [a.flat(el(x + math.cos(t) * 8, y + math.sin(t) * 8, 6), '#FF8FB0', 0.9) for t in (0, 1.26, 2.51, 3.77, 5.03)]
    a.flat(el(x, y, 4), '#FFE27A')


def with_ware(ware, food, k, lift=0):
    return drawn(
        lambda a: (
            a.group(f'translate(0 {lift}) scale({k})'),
            ware(a),
            a.end(),
            a.group(f'translate(0 {lift}) scale({k})'),
            food(a),
            a.end(),
        )
    )


D.update(
    {
        'sushi-plate': drawn(sushi_plate),
        'soup-bowl': drawn(soup_bowl),
        'egg-cup': drawn(egg_cup),
        'udon-bubble': with_ware(soup_bowl, udon, 1, 0),
        'steamed-egg-bubble': with_ware(egg_cup, custard, 1, 0),
    }
)


# Machines


def stove(a, c):
    """A round clay hearth; its fire burns at (0, 146)."""
    a.drop(3, 148, 116, 15, 0.4, 7)
    a.vol(tub(0, 66, 112, 102, 62, 30, 22), c, edge=14, flat=0.7, highlight=[(-84, 96, 5, 22, 3, 0.6)])
    within(
        a,
        tub(0, 66, 112, 102, 62, 30, 22),
        lambda: [a.flat(el(x, 114 + (1 - (x / 100) ** 2) * 16, 5), '#FFFFFF', 0.7) for x in (-88, -66, 66, 88)],
    )
    a.vol(ring(0, 64, 114, 32, 12, 9), 'trim', edge=5, rule='evenodd')
    a.vol('M-54 152V114C-54 80 54 80 54 114V152Z', (SUNNY[0], SUNNY[1], '#B4701C'), edge=5)
    a.hole('M-44 152V116C-44 92 44 92 44 116V152Z', ('#7A4A44', '#46262E', '#22121C'), edge=8)


def rice_kettle(a):
    stove(a, INDIGO)
    a.vol(tub(0, -2, 92, 74, 70, 38, 30), SLATE, edge=12, flat=0.6, highlight=[(-62, 34, 6, 18, 4, 0.6)])
    a.vol(el(0, 24, 108, 34), SLATE, edge=6)
    a.vol(can(0, -6, 94, 22, 38), SLATE, edge=7)
    a.vol(ring(0, -6, 95, 39, 8, 6), 'steel', edge=3, rule='evenodd')
    a.hole(el(0, -5, 87, 33), 'iron', edge=9)


def noodle_pot(a):
    stove(a, VERMILION)
    [a.pipe(f'M{s * 92} 24C{s * 124} 16 {s * 124} 58 {s * 88} 50', 'trim', 10) for s in (-1, 1)]
    a.vol(tub(0, -4, 98, 88, 78, 42, 28), 'steel', edge=12, flat=0.6, highlight=[(-68, 44, 6, 20, 4, 0.7)])
    a.vol(ring(0, -4, 100, 43, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -3, 92, 37), 'steel', edge=9)
    within(a, el(0, -3, 91, 36), lambda: liquid(a, 0, 0, 90, 34, ('#C4EAF6', '#82C2E2', '#4A8ABC')))


def steamer(a):
    stove(a, ('#9CE8D0', '#40B098', '#1E6A68'))
    a.vol(el(0, 58, 104, 26), SLATE, edge=6)
    for y in (30, 2):
        a.vol(can(0, y - 8, 98, 30, 36), CEDAR, edge=7)
        [a.line(f'M{x} {n(y + 14 + math.sqrt(max(0, 1 - (x / 98) ** 2)) * 30)}v-20', CEDAR[2], 2, 0.4) for x in range(-84, 90, 21)]
        a.line(f'M-97 {y + 8}Q0 {y + 58} 97 {y + 8}', BAMBOO[0], 4, 0.7)
    a.vol(ring(0, -6, 99, 37, 9, 7), CEDAR, edge=4, rule='evenodd')
    a.hole(el(0, -5, 90, 30), ('#E8C88C', '#B88A4C', '#7A5426'), edge=8)
    within(a, el(0, -5, 89, 29), lambda: [a.line(f'M{x} -50V40', BAMBOO[1], 5, 0.6) for x in range(-84, 90, 16)])


def rice_tub(a):
    a.drop(2, 62, 92, 13, 0.36, 6)
    a.vol(can(0, 0, 104, 50, 38, 96), CEDAR, edge=8)
    [a.line(f'M{x} {n(10 + math.sqrt(max(0, 1 - (x / 104) ** 2)) * 34)}v44', CEDAR[2], 2.4, 0.4) for x in range(-90, 96, 20)]
    a.line('M-101 28Q0 82 101 28', SUNNY[1], 7, 0.95)
    a.line('M-101 26Q0 80 101 26', '#FFFFFF', 2, 0.6)
    a.vol(ring(0, 0, 105, 39, 10, 8), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 95, 31), CEDAR, edge=8, opacity=0.5)


def bell(a):
    a.drop(2, 26, 50, 10, 0.36, 5)
    a.vol(el(0, 18, 56, 18), 'trim', edge=5)
    a.vol(rr(-50, 2, 100, 16, 6), VERMILION, edge=5)


def bell_top(a):
    a.clay('M-44 8C-44 -48 44 -48 44 8Q0 24 -44 8Z', SUNNY, soft=12, light=0.85)
    a.gloss(-18, -20, 10, 7, -34, 0.95)
    a.ball(0, -38, 9, VERMILION)


def tea_bar(a):
    a.drop(4, -4, 186, 18, 0.4, 9)
    a.vol(rr(-186, -58, 372, 56, 16), WALNUT, edge=8)
    a.vol(rr(-194, -74, 388, 24, 9), 'trim', edge=6)
    [a.line(f'M{x} -50V-12', WALNUT[2], 3, 0.5) for x in range(-170, 180, 30)]
    for x in (-182, 154):
        a.vol(rr(x, -300, 28, 230, 8), WALNUT, edge=6)
    a.hole(rr(-154, -286, 308, 214, 8), ('#FFF8E4', '#F4E0B4', '#C8A468'), edge=10, opacity=0.45)
    [a.line(f'M{x} -286V-74', CEDAR[2], 2.6, 0.35) for x in range(-120, 150, 40)]
    a.line('M-154 -180H154', CEDAR[2], 2.6, 0.35)
    d = 'M-216 -290Q-196 -356 -150 -372H150Q196 -356 216 -290Z'
    a.cast(d, 2, 6, 5, 0.3)
    a.vol(d, INDIGO, edge=11)
    within(a, d, lambda: [a.line(f'M{x} -376L{x * 1.38} -286', INDIGO[2], 5, 0.45) for x in range(-170, 180, 34)])
    a.vol(rr(-164, -386, 328, 22, 10), 'trim', edge=5)
    for x in (-108, 0, 108):
        a.vol(rr(x - 17, -290, 34, 26, 7), VERMILION, edge=5)
        a.vol(poly([(x - 11, -266), (x + 11, -266), (x + 6, -246), (x - 6, -246)], 3), BRASS, edge=4)
    for x in (-60, 60):
        a.line(f'M{x} -370V-404', WALNUT[1], 4)
        a.clay(
            blob(round_(x, -428, 30, 27, 0)),
            VERMILION,
            soft=10,
            light=0.9,
            inside=lambda: [a.line(f'M{x - 34} {y}H{x + 34}', '#FFE0A0', 2.4, 0.55) for y in (-444, -434, -424, -414)],
        )
        a.vol(rr(x - 14, -460, 28, 8, 3), WALNUT, edge=2)
        a.vol(rr(x - 14, -404, 28, 8, 3), WALNUT, edge=2)


CUP = 'M-36 -88H36L31 -8Q30 0 20 0H-20Q-30 0 -31 -8Z'
D.update(
    {
        'rice-kettle': drawn(rice_kettle),
        'noodle-pot': drawn(noodle_pot),
        'egg-steamer': drawn(steamer),
        'rice-tub': drawn(rice_tub),
        'bell': drawn(bell),
        'bell-top': drawn(bell_top),
        'tea-bar': drawn(tea_bar, 700, 940),
        'kettle-lid': drawn(lambda a: wooden_lid(a, 92, 38, -4)),
        'steamer-lid': drawn(
            lambda a: (
                a.clay(
                    'M-98 -6C-92 -62 92 -62 98 -6A98 34 0 0 1 -98 -6Z',
                    CEDAR,
                    soft=14,
                    inside=lambda: [a.line(f'M-100 {y}Q0 {y + 44} 100 {y}', CEDAR[2], 2.6, 0.45) for y in range(-70, 20, 13)],
                ),
                a.pipe('M-20 -52Q0 -76 20 -52', 'trim', 9),
            )
        ),
        'stove-fire': flames(34, 30),
        'noodle-bubbles': bubbles(80, 30, ('#F4FCFF', '#BCE4F4', '#6CB0D4')),
        'tea-cup': drawn(
            lambda a: (
                a.drop(2, -1, 36, 8, 0.32, 4),
                a.flat(CUP, '#F0FAEE', 0.72),
                glass(a, CUP, 6, 0.16),
                a.line('M-36 -88Q0 -80 36 -88', '#FFFFFF', 4, 0.9),
            )
        ),
        'tea-cup-filling': drawn(lambda a: a.clay('M-33 -76H33L29 -6Q28 -3 20 -3H-20Q-28 -3 -29 -6Z', 'fill', soft=8)),
        'tea-cup-front': drawn(
            lambda a: (
                [a.line(el(x, -22, r), '#FFFFFF', 2.6, 0.75) for x in (-18, 0, 18) for r in (9, 4)],
                a.shine('M-26 -72L-22 -18', 5, 0.7),
            )
        ),
        'tea-leaf': drawn(lambda a: (leaf(a, -2, -78, 34, 14, -24, 'herb'), leaf(a, 0, -76, 28, 12, -150, 'lime'))),
    }
)


# The belt. Slats repeat every 60 units.


def slats(a, m):
    a.flat(rr(0, -34, m * 60 + 14, 68, 0), '#6C7CA8')
    for x in range(0, m * 60, 60):
        d = f'M{x} -32H{x + 53}Q{x + 69} 0 {x + 53} 32H{x}Q{x + 16} 0 {x} -32Z'
        a.vol(d, STEEL, edge=6, flat=0.8)
        a.line(f'M{x + 9} -23H{x + 46}', '#FFFFFF', 4, 0.9)


def rail(a):
    for y, h in ((-45, 14), (30, 18)):
        a.vol(rr(-250, y, 500, h, 0), VERMILION, edge=5)
        a.line(f'M-250 {y + 4}H250', '#FFD2B8', 2.6, 0.75)
    a.flat(rr(-250, 43, 500, 4, 0), SUNNY[1])
    a.flat(rr(-250, 48, 500, 8, 0), SHADE, 0.24, 2)


def shelf(a):
    """What the lower belt stands on."""
    a.flat(rr(-250, 62, 500, 20, 0), SHADE, 0.3, 5)
    front = rr(-250, 44, 500, 30, 0)
    a.vol(front, WALNUT, edge=6)
    for x in range(-225, 250, 50):
        a.vol(rr(x - 17, 50, 34, 16, 5), CEDAR, edge=3)


def end(a):
    a.drop(2, 76, 56, 9, 0.3, 5)
    a.vol(rr(-52, -48, 66, 124, 26), VERMILION, edge=8)
    a.vol(el(-16, 0, 20, 23), SUNNY, edge=6)
    a.line('M-26 0Q-16 -13 -6 0', '#FFFFFF', 4, 0.9)
    a.ball(-16, 4, 5, VERMILION)


def curtain(a, x, y, w, h, k):
    m = 3
    for i in range(m):
        u = x + i * w / m
        d = f'M{n(u + 1)} {y}H{n(u + w / m - 1)}L{n(u + w / m + 1)} {y + h}Q{n(u + w / m / 2)} {y + h + 7} {n(u - 1)} {y + h}Z'
        a.cast(d, 0, 4, 3, 0.3)
        a.clay(d, VERMILION if k else INDIGO, soft=7)
    a.line(el(x + w / 2, y + h * 0.54, h * 0.25), '#FFFFFF', 5, 0.95)
    a.line(f'M{n(x + w / 2 - h * 0.14)} {n(y + h * 0.58)}q{n(h * 0.14)} {n(-h * 0.22)} {n(h * 0.28)} 0', '#FFFFFF', 4, 0.95)


def gate(a, lanes):
    """A little house that the belt runs through; its upper lane is at 0."""
    low = 50 + 95 * (lanes - 1)
    a.drop(2, low + 4, 92, 12, 0.34, 6)
    for x in (-76, 56):
        a.vol(rr(x, -78, 22, low + 78, 7), VERMILION, edge=5)
        a.vol(rr(x - 3, low - 10, 28, 14, 5), SLATE, edge=4)
    for i in range(lanes):
        a.flat(rr(-58, -56 + i * 95, 118, 96, 4), '#2A2040', 0.92)
        curtain(a, -58, -62 + i * 95, 118, 58, i)
        a.vol(rr(-70, -70 + i * 95, 142, 14, 6), WALNUT, edge=4)
    d = 'M-92 -70Q-84 -94 -70 -114H70Q84 -94 92 -70Q0 -86 -92 -70Z'
    a.cast(d, 1, 6, 4, 0.35)
    a.vol(d, INDIGO, edge=8)
    within(a, d, lambda: [a.line(f'M{x} -118L{n(x * 1.3)} -68', INDIGO[2], 4, 0.45) for x in range(-60, 70, 20)])
    a.vol(rr(-78, -124, 156, 15, 7), 'trim', edge=4)


D.update(
    {
        'belt-slats': drawn(lambda a: slats(a, 8), 1100, 300),
        'belt-slats-short': drawn(lambda a: slats(a, 5), 1100, 300),
        'belt-rail': drawn(rail, 600, 300),
        'belt-shelf': drawn(shelf, 600, 300),
        'belt-end': drawn(end),
        'belt-gate': drawn(lambda a: gate(a, 2)),
        'belt-gate-right': drawn(lambda a: gate(a, 1)),
        'belt-tray': drawn(
            lambda a: (
                a.drop(1, 22, 56, 8, 0.34, 4),
                a.vol(el(0, 14, 66, 18), CEDAR, edge=5),
                a.hole(el(0, 11, 57, 13), CEDAR, edge=4, opacity=0.4),
            )
        ),
    }
)


# Boxes


def tray(fill, width=146):
    def draw(a):
        a.drop(2, -2, width / 2, 10, 0.36, 5)
        a.vol(rr(-width / 2, -124, width, 122, 14), LACQUER, edge=7)
        a.hole(rr(-width / 2 + 8, -116, width - 16, 84, 9), CELADON, edge=7, opacity=0.4)
        fill(a)
        a.vol(rr(-32, -22, 64, 9, 4), 'trim', edge=2)

    return drawn(draw)


def four(one):
    return lambda a: [(a.group(f'translate({x} {y}) scale(.8)'), one(a, 0, 12), a.end()) for y in (-88, -52) for x in (-31, 31)]


D.update(
    {
        'supply-salmon-slices': tray(four(salmon)),
        'supply-tuna-slices': tray(four(tuna)),
        'supply-shrimp-tails': tray(four(shrimp)),
        'supply-salmon-roe': filled(
            bowl,
            142,
            lambda a, x, y, rx, ry: heap(
                a, x, y + 5, rx * 0.8, ry * 0.7, 50, lambda u, v, i: bead(a, u, v, 7.5, 7.5, ('#FFC070', '#FF6A22', '#C62E10'))
            ),
            c=INDIGO,
            h=0.42,
        ),
        'supply-pink-ginger': filled(
            bowl,
            142,
            lambda a, x, y, rx, ry: [
                (
                    a.group(f'translate({n(u)} {n(v - 6)}) rotate({i * 47 % 90 - 45})'),
                    piece(a, blob(round_(0, 0, 23, 13, 0.14, i)), GINGER, 4),
                    a.line('M-13 2Q0 -9 13 2', '#FFFFFF', 2, 0.7),
                    a.end(),
                )
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.66, ry * 0.6, 12, 3))
            ],
            c=INDIGO,
            h=0.42,
        ),
        'supply-udon': filled(
            crate,
            158,
            lambda a, x, y, rx, ry: [
                noodles(a, x + u, y + v, 25, 12, 14, UDON, 6, 16, i) for i, (u, v) in enumerate(((-30, -8), (30, -8), (0, 6)))
            ],
        ),
        'supply-tempura-prawns': filled(
            crate,
            158,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({x + u} {y + v}) scale(.66)'), tempura(a, 0, 0, -16), a.end())
                for u, v in ((-22, -16), (24, -12), (-16, 4), (26, 8))
            ],
        ),
        'supply-fish-cakes': filled(
            bowl,
            146,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({n(u)} {n(v - 4)}) scale(.84)'), naruto(a, 0, 0), a.end())
                for u, v in scatter(x, y, rx * 0.62, ry * 0.56, 7, 3)
            ],
            c=INDIGO,
            h=0.42,
        ),
        'supply-steamed-egg': filled(
            basket,
            150,
            lambda a, x, y, rx, ry: [
                (
                    a.clay(blob(round_(u, v - 10, 19, 24, 0)), ('#FFF6E8', '#F6D8B4', '#C89A6C'), soft=8),
                    a.gloss(u - 6, v - 20, 5, 4, -30, 0.8),
                )
                for u, v in scatter(x, y + 4, rx * 0.66, ry * 0.6, 9, 3)
            ],
        ),
        'supply-little-prawns': filled(
            bowl,
            142,
            lambda a, x, y, rx, ry: [
                prawn(a, u, v - 4, 0.5, i * 50 % 80 - 40) for i, (u, v) in enumerate(scatter(x, y, rx * 0.62, ry * 0.6, 9, 3))
            ],
            c=INDIGO,
            h=0.42,
        ),
        'supply-shiitake': filled(
            basket, 146, lambda a, x, y, rx, ry: [shiitake(a, u, v - 8, 19) for u, v in scatter(x, y + 4, rx * 0.66, ry * 0.6, 9, 3)]
        ),
    }
)
D['table-end'] = table_end('cat -100', 'fan 36')

save_restaurant('738-sushi-belt', D, sys.argv[1:])
