"""The satay stall of Bangkok: skewers, papaya salad, black sticky rice, iced tea in bags."""

import math
import sys

from clay.food import Food, around, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from event.inlay import Light
from food.bowls import view
from food.cookshop import CHINA, GREENS, bubbles, drawn, filled, flames, piece
from food.keepsakes import table_end
from food.shapes import capsule, cube, hsh, leaf, pour, prawn, rice, round_, scatter, specks
from food.siam import CHILLI, CLAY, CREAM, LEAF, RATTAN, TEAK, banana_leaf, bulbs, lime_wedge, on_stick
from food.station import lock
from food.ware import basket, bowl, crate, ground, liquid, sights, within
from kitchen.parts import glass

TURMERIC = ('#FFE27A', '#F2A526', '#A85814')
RAW_TURMERIC = ('#FFF6C8', '#FFE08A', '#D9A850')
PORK = ('#E8744A', '#A8321E', '#561212')
RAW_PORK = ('#FFD2CC', '#F58E8E', '#C05468')
BALL = ('#F2D0A4', '#C68E5C', '#7C4A2C')
RAW_BALL = ('#FFF6EA', '#F2DCC8', '#C8A08A')
PEANUT = ('#F2C88A', '#C98A4A', '#86502A')
PAPAYA = ('#F6FFE2', '#D2EEA4', '#8CB866')
BLACK_RICE = ('#9A78B8', '#54306E', '#2A1440')
TEA = ('#FFB45E', '#F07A1E', '#A8420E')
D = {}


# Skewers. The side skewers lie behind the two of the main one.


def strip(colour, char):
    """Meat threaded in waves."""

    def draw(a):
        edge = blob(
            [
                (-66, -4),
                (-54, -19),
                (-34, -13),
                (-16, -21),
                (2, -14),
                (22, -21),
                (40, -14),
                (58, -20),
                (72, -2),
                (62, 17),
                (42, 12),
                (22, 19),
                (4, 12),
                (-14, 19),
                (-34, 12),
                (-52, 17),
            ]
        )
        piece(
            a,
            edge,
            colour,
            8,
            inside=lambda: char and [a.line(f'M{x - 3} -18L{x + 5} 18', char, 5.5, 0.7, 0.8) for x in range(-46, 64, 18)],
        )
        a.shine('M-50 -7Q-30 -12 -10 -9M18 -10Q34 -11 50 -8', 3, 0.7)

    return draw


def cubes(colour, glaze):
    def draw(a):
        for x in (56, 19, -18, -55):
            edge = blob(
                [(x - 19, -12), (x - 12, -20), (x + 13, -19), (x + 19, -10), (x + 18, 13), (x + 10, 20), (x - 12, 19), (x - 19, 12)]
            )
            piece(a, edge, colour, 7, inside=lambda: glaze and specks(a, x, -2, 13, 11, 7, '#FFF0C8', 2.4, x, 0.95))
            a.gloss(x - 6, -9, 6, 3, -20, 0.6 if glaze else 0.3)

    return draw


def balls(colour, done):
    def draw(a):
        for x in (62, 26, -10, -46):
            a.cast(el(x, 0, 19), 1, 4, 3, 0.35)
            a.clay(
                el(x, 0, 19),
                colour,
                soft=7,
                inside=lambda: (
                    done
                    and (
                        a.line(f'M{x - 14} 6L{x + 4} -18M{x - 4} 14L{x + 14} -10', '#5A2A18', 4, 0.7, 0.6),
                        a.flat(el(x, 14, 18, 7), '#D8341E', 0.6, 3),
                    )
                ),
            )
            a.gloss(x - 6, -8, 5, 3)

    return draw


def prawns(raw):
    def draw(a):
        for x in (58, 8, -42):
            prawn(a, x, -1, 0.62, -22, 'prawn-raw' if raw else 'prawn')

    return draw


def saucer(a, x, y, sauce, bits):
    a.drop(x + 2, y + 12, 28, 8, 0.35, 3)
    a.vol(basin(x, y, 28, 18, 12, 0.6), CHINA, edge=4)
    a.vol(el(x, y, 28, 12), CHINA, edge=2)
    a.clay(el(x, y, 24, 9), sauce, soft=4)
    specks(a, x, y, 18, 6, 8, bits, 2)
    return a


def two(draw, sauce=None):
    a = Food()
    on_stick(a, -4, [(8, draw)])
    on_stick(a, 28, [(2, draw)])
    return saucer(a, 80, 32, *sauce) if sauce else a


def on_fire(draw, pair=True):
    a = Food()
    for y in (-27, 27) if pair else (0,):
        on_stick(a, y, [], left=-98, right=96, tilt=4)
        a.group(f'translate(-4 {y}) scale({1.26 if pair else 1.32})')
        draw(a)
        a.end()
    return a


peanut_sauce, green_sauce = (('#F6C07A', '#C9803A', '#7E4418'), '#8A4A1E'), (('#D6F08A', '#7CB83A', '#3E7426'), '#E33A2A')
SKEWERS = {
    'chicken-satay': (strip(TURMERIC, '#7A3A10'), strip(RAW_TURMERIC, None), peanut_sauce),
    'pork-satay': (cubes(PORK, True), cubes(RAW_PORK, False), green_sauce),
    'meatballs': (balls(BALL, True), balls(RAW_BALL, False), None),
    'prawn-skewer': (prawns(False), prawns(True), None),
}
for name, (done, raw, sauce) in SKEWERS.items():
    D[name] = two(done, sauce) if sauce else on_stick(Food(), -32 if name == 'meatballs' else -64, [(4, done)])
    D[name + '-grill'], D[name + '-raw'] = on_fire(done, bool(sauce)), on_fire(raw, bool(sauce))
    D[name + '-portion'] = on_stick(Food(), 0, [(4, done)], tilt=4)
    D['supply-' + name] = filled(
        crate,
        188,
        lambda a, x, y, rx, ry, raw=raw: [
            (a.group(f'translate({x} {n(y + v)}) scale(.8)'), on_stick(a, 0, [(4, raw)], tilt=3), a.end()) for v in (-26, 0, 26)
        ],
    )


# Papaya salad, pounded in its mortar


def papaya_strands(a, x, y, rx, ry, count, seed=1):
    piece(a, blob(round_(x, y, rx, ry, 0.1, seed)), PAPAYA)
    chance = hsh(seed)
    for i, (u, v) in enumerate(scatter(x, y - 4, rx * 0.88, ry * 0.86, count, seed)):
        a.group(f'translate({n(u)} {n(v)}) rotate({chance.randint(-60, 60)})')
        a.pipe('M-20 3Q0 -9 20 4', 'carrot' if i % 6 == 5 else PAPAYA, 5.4)
        a.end()
    return a


def tomato_half(a, x, y, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    piece(a, el(0, 0, 23, 19), CHILLI, 5)
    a.clay(el(0, -2, 18, 14), ('#FFB09A', '#FF6A52', '#D93A34'), soft=4, rim=0)
    specks(a, 0, -2, 12, 9, 9, '#FFE9A8', 2.2)
    a.end()


def beans(a):
    for x0, y0, x1, y1 in ((-96, 4, -34, -28), (-88, 20, -20, -8), (-70, 34, -6, 14)):
        capsule(a, x0, y0, x1, y1, 11, GREENS, 5)
    for at in ((-62, 16, 10), (-18, 26, -14), (24, 30, 8)):
        tomato_half(a, *at)
    return a


def peanuts(a):
    lime_wedge(a, 72, -10, 27, -24)
    for i, (x, y) in enumerate(((8, -44), (30, -36), (-12, -36), (16, -22), (40, -18), (-4, -54), (28, -54))):
        a.cast(el(x, y, 11, 8), 1, 3, 2, 0.35)
        a.clay(el(x, y, 11, 8), PEANUT, soft=4)
        a.line(f'M{x - 6} {y + 1}h12', '#8E5A2C', 1.6, 0.7)
    return a


D.update({'papaya': papaya_strands(Food(), 0, -18, 84, 42, 70), 'tomatoes-beans': beans(Food()), 'peanuts': peanuts(Food())})


def mortar():
    a = Food()
    a.drop(2, -4, 84, 14, 0.4, 6)
    a.vol(tub(0, -104, 88, 58, 104, 34, 30), CLAY, edge=14, flat=0.6, highlight=[(-62, -60, 7, 26, 8, 0.5)])
    band = 'M-100 -72Q0 -22 100 -72V-44Q0 6 -100 -44Z'
    within(a, tub(0, -104, 88, 58, 104, 34, 30), lambda: a.vol(band, 'trim', edge=5))
    a.vol(el(0, -104, 92, 37), 'trim', edge=5)
    a.hole(el(0, -102, 78, 29), CLAY, edge=10)
    within(a, 'M-78 -190H78V-102A78 29 0 0 1 -78 -102Z', lambda: papaya_strands(a, 0, -100, 68, 26, 34, 3))
    return a


def pestle():
    a = Food()
    a.pipe('M0 0V-104', TEAK, 21)
    a.vol(rr(-17, -34, 34, 40, 15), TEAK, edge=6)
    return a.ball(0, -108, 15, TEAK)


def papayas():
    a = Food()
    ground(a, 170)
    for x, y, turn in ((-40, -46, -16), (36, -50, 12), (2, -24, -4)):
        a.group(f'translate({x} {y}) rotate({turn})')
        edge = blob([(-62, 2), (-44, -24), (0, -32), (44, -20), (64, 2), (44, 22), (0, 30), (-44, 22)])
        a.cast(edge, 2, 6, 4, 0.38)
        a.clay(edge, ('#C8EE8A', '#5FA83E', '#26602E'), soft=16, inside=lambda: a.flat(el(34, 8, 30, 12), '#F2B83A', 0.45, 8))
        a.gloss(-18, -16, 18, 5, -8)
        a.pipe('M-62 2H-74', TEAK, 8)
        a.end()
    return a


def tomato_bowl(a, x, y, rx, ry):
    for i in range(5):
        capsule(a, x - 50 + i * 9, y + 6, x - 22 + i * 10, y - 42, 11, GREENS, 3)
    for u, v in ((16, -16), (44, -8), (26, 6), (-4, 6), (50, 10)):
        a.cast(el(x + u, y + v, 18), 1, 4, 3, 0.35)
        a.clay(el(x + u, y + v, 18), CHILLI, soft=6).gloss(x + u - 6, y + v - 7, 5, 3)


def peanut_bowl(a, x, y, rx, ry):
    for i, (u, v) in enumerate(scatter(x - 4, y - 6, rx * 0.84, ry * 0.8, 40, 4)):
        a.clay(el(u, v, 11, 8), PEANUT, soft=4)
    lime_wedge(a, x + 36, y - 16, 26, -14)


D.update(
    {
        'supply-papaya': mortar(),
        'pestle': pestle(),
        'papayas': papayas(),
        'supply-tomatoes-beans': filled(bowl, 186, tomato_bowl, c=RATTAN, h=0.42),
        'supply-peanuts': filled(bowl, 186, peanut_bowl, c='paint', h=0.42),
    }
)


# Black sticky rice with mango and coconut milk


def sticky_rice():
    a = Food()
    banana_leaf(a, 0, 12, 190, 62, -3)
    rice(a, 26, 14, 66, 66, BLACK_RICE, 0.42, 2, 110)
    return a


def mango_fan():
    a = Food()
    for i, (x, y) in enumerate(((-62, -26), (-50, -14), (-38, -2), (-24, 10), (-8, 20))):
        edge = around(x, y, [(-44, 0), (-30, -16), (0, -21), (30, -14), (44, 2), (28, 10), (0, 13), (-28, 10)], 0.8, -28)
        a.slab(edge, 9, 'mango', soft=6)
        a.gloss(x - 8, y - 8, 15, 3, -30, 0.6)
    return a


def milk_pour():
    a = Food()
    pour(
        a,
        [
            (-18, -26),
            (-8, -48),
            (20, -58),
            (46, -52),
            (66, -32),
            (78, -10),
            (72, 10),
            (60, 0),
            (52, -14),
            (42, 2),
            (36, 16),
            (26, 4),
            (18, -16),
            (6, -6),
            (-4, 4),
            (-14, -8),
        ],
        CREAM,
        soft=7,
    )
    specks(a, 28, -38, 26, 12, 12, '#E0A03A', 3)
    return a


D.update(
    {
        'black-rice': sticky_rice(),
        'mango': mango_fan(),
        'coconut-milk': milk_pour(),
        'coconut-milk-raw': drawn(lambda a: liquid(a, 0, 0, 74, 30, ('#FFFFFF', '#F2F6F4', '#C8D2D4'))),
        'coconut-milk-grill': drawn(
            lambda a: (liquid(a, 0, 0, 76, 31, CREAM), [leaf(a, x, y, 42, 15, turn, LEAF) for x, y, turn in ((-34, 8, -20), (2, -2, 20))])
        ),
    }
)


def rice_basket(a, x, y, rx, ry):
    rice(a, x, y + ry * 0.7, rx * 0.86, 44, BLACK_RICE, 0.42, 2, 90)


def mangoes(a, x, y, rx, ry):
    for u, v, turn in ((-40, -12, -20), (38, -14, 24), (0, 8, 4)):
        a.group(f'translate({n(x + u)} {n(y + v)}) rotate({turn})')
        edge = blob([(-40, 4), (-24, -22), (8, -26), (38, -8), (36, 14), (8, 24), (-24, 20)])
        a.cast(edge, 2, 5, 4, 0.35)
        a.clay(edge, 'mango', soft=14, inside=lambda: a.flat(el(24, -10, 24, 16), '#F0502E', 0.5, 9)).gloss(-14, -12, 11, 5)
        leaf(a, -36, -2, 22, 9, 200, LEAF)
        a.end()


D.update({'supply-black-rice': filled(basket, 190, rice_basket), 'supply-mango': filled(crate, 188, mangoes)})


def milk_pot(locked=False):
    a = Food()
    a.drop(2, 126, 112, 14, 0.36, 7)
    a.vol(tub(0, 66, 92, 74, 56, 22, 14), CLAY, edge=10, flat=0.7)
    a.hole(rr(-44, 92, 88, 26, 12), 'iron', edge=7)
    for x in (-64, 64):
        a.flat(el(x, 100, 7), '#5A2418', 0.6)
    for side in (-1, 1):
        a.pipe(f'M{side * 98} 14C{side * 134} 4 {side * 134} 50 {side * 96} 44', 'trim', 11)
    a.vol(tub(0, 0, 106, 80, 82, 44, 26), 'trim', edge=12, flat=0.7, highlight=[(-76, 40, 7, 20, 6, 0.7)])
    a.vol(ring(0, 0, 108, 46, 9, 7), 'paint', edge=4, rule='evenodd')
    a.hole(el(0, 1, 100, 40), 'steel', edge=9)
    return a


D.update({'milk-pot': milk_pot(), 'pot-fire': flames(36, 24), 'pot-bubbles': bubbles(70, 24, CREAM, 16)})


# The charcoal trough, with room for four skewers

PIT = -68, 126  # top and height


def trough(half=430):
    a = Food(1100, 520)
    a.drop(3, 128, half, 14, 0.36, 8)
    for x in (70 - half, 0, half - 70):
        a.vol(rr(x - 18, 92, 36, 36, 8), 'iron', edge=6)
    a.vol(
        rr(2 - half, 40, half * 2 - 4, 70, 18),
        'paint',
        edge=10,
        inner=lambda a: [a.flat(poly([(x, 106), (x + 16, 78), (x + 32, 106)], 4), '#FFE9A8', 0.9) for x in range(10 - half, half - 20, 42)],
    )
    rim = rr(-half, PIT[0] - 13, half * 2, PIT[1] + 26, 24)
    a.cast(rim, 0, 4, 4, 0.35)
    a.vol(rim, 'trim', edge=9, flat=0.4)
    pit = rr(16 - half, PIT[0], half * 2 - 32, PIT[1], 16)
    a.hole(pit, 'iron', edge=12)
    within(a, pit, lambda: coals(a, ('#7E6E96', '#4A3C66', '#281E42'), 5))
    return a


def coals(a, colour, seed, share=1):
    chance = hsh(seed)
    for row in range(6):
        for x in range(-416, 430, 32):
            if chance.random() <= share:
                cube(
                    a,
                    x + row % 2 * 16 + chance.uniform(-4, 4),
                    PIT[0] + 8 + row * 23 + chance.uniform(-3, 3),
                    chance.uniform(23, 30),
                    colour,
                    chance.uniform(0, 90),
                    soft=0.3,
                )


def embers():
    a = Food(1100, 520)
    pit = rr(-414, PIT[0], 828, PIT[1], 16)
    within(
        a,
        pit,
        lambda: (
            a.flat(pit, a.lin([(0, '#8E2438', 0.2), (0.5, '#FF7A2E', 0.85), (1, '#FFC24A', 0.6)], 0, 0, 0, 1)),
            coals(a, ('#FFD26A', '#FF7A2A', '#C22E22'), 8, 0.62),
        ),
    )
    return a


def trough_place(covered=False):
    """Between two rails, on which the sticks rest."""
    a = Food()
    if covered:
        tile = rr(-94, -70, 188, 132, 18)
        a.cast(tile, 2, 6, 5, 0.45)
        a.vol(tile, CLAY, edge=12, flat=0.6, inner=lambda a: [a.line(f'M{x} -74V66', '#6E3326', 3, 0.35, 0.8) for x in (-46, 0, 46)])
        lock(a, 0, -4, 1)
        return a
    for x in (-101, 101):
        a.line(f'M{x + 3} -68V62', '#1E1434', 9, 0.4, 2)
        a.pipe(f'M{x} -74V66', ('#F2ECFA', '#A8A0BE', '#544A70'), 9)
    return a


def fan():
    """Palm fan that keeps the coals alive; held at (0, 0)."""
    a = Food()
    a.pipe('M0 0V-44', RATTAN, 12)
    disc_ = blob([(-50, -80), (-34, -122), (0, -134), (34, -122), (50, -80), (30, -48), (-30, -48)])
    a.cast(disc_, 2, 5, 4, 0.35)
    return a.clay(
        disc_,
        RATTAN,
        soft=8,
        inside=lambda: [
            a.line(f'M0 -46L{n(math.cos(math.radians(t)) * 100)} {n(-46 + math.sin(math.radians(t)) * 100)}', '#9C6A30', 2.6, 0.6)
            for t in range(-170, 0, 17)
        ],
    )


def tray():
    a = Food()
    a.drop(2, 52, 94, 12, 0.36, 6)
    a.vol(
        rr(-94, -14, 188, 70, 20),
        RATTAN,
        edge=8,
        flat=0.7,
        inner=lambda a: [
            a.vol(rr(x, y, 20, 13, 4), RATTAN, edge=2, flat=0.9, bounce=0) for y in (10, 25, 40) for x in range(-104 + y % 2 * 11, 100, 22)
        ],
    )
    a.vol(rr(-98, -54, 196, 88, 22), 'trim', edge=6, flat=0.5)
    a.hole(rr(-89, -46, 178, 72, 16), RATTAN, edge=8, opacity=0.4)
    banana_leaf(a, 0, -9, 168, 62)
    sign = rr(-40, 30, 80, 36, 13)
    a.cast(sign, 1, 3, 3, 0.4)
    return a.vol(sign, 'paper', edge=4)


def leaf_plate(w=232, h=104):
    a = Food()
    a.drop(2, h * 0.42, w * 0.46, 14, 0.34, 5)
    a.vol(rr(-w / 2, -h * 0.42, w, h, 34), 'trim', edge=6)
    a.vol(rr(-w / 2 + 6, -h * 0.42, w - 12, h - 8, 30), TEAK, edge=7, flat=0.7)
    return banana_leaf(a, 0, h * 0.06, w * 0.86, h * 0.72)


def round_plate(colour, pattern):
    a = Food()
    a.drop(2, 36, 88, 16, 0.34, 5)
    a.vol(el(0, 12, 96, 44), 'trim', edge=5)
    a.vol(el(0, 8, 91, 40), colour, edge=6)
    for t in range(0, 360, 30):
        a.flat(el(math.cos(math.radians(t)) * 79, 8 + math.sin(math.radians(t)) * 33, 6, 4), pattern, 0.9)
    return a.hole(el(0, 9, 66, 26), colour, edge=5, opacity=0.3)


D.update(
    {
        'trough': trough(),
        'trough-short': trough(150),
        'embers': embers(),
        'trough-place': trough_place(),
        'trough-shut': trough_place(True),
        'fan': fan(),
        'skewer-tray': tray(),
        'leaf-plate': leaf_plate(),
        'salad-plate': round_plate(('#FFFFFF', '#E8F4FA', '#9CB8D2'), '#3E8FD0'),
        'rice-plate': round_plate(('#FFFBEA', '#FFE9B0', '#D8AC62'), '#E5463A'),
    }
)


# Iced tea in bags, with a straw and a rubber band

BAG = 'M-13 -104Q-16 -92 -24 -84Q-44 -64 -42 -26Q-41 0 -28 0H28Q41 0 42 -26Q44 -64 24 -84Q16 -92 13 -104Z'


def tea_top():
    a = Food()
    a.pipe('M2 -74L14 -148', CHILLI, 11)
    for x, y, turn in ((-18, -58, 20), (14, -54, 50), (-2, -40, 8)):
        cube(a, x, y, 22, ('#FFFFFF', '#FFE8CE', '#F2B880'), turn)
    neck = blob([(-24, -134), (-10, -124), (10, -126), (26, -138), (14, -108), (-13, -108)])
    a.flat(neck, '#E6F6FC', 0.75)
    a.line(neck, '#FFFFFF', 3, 0.8)
    return a.vol(rr(-17, -113, 34, 12, 5), 'leaf', edge=3)


def tea_cart():
    a = Food(620, 800)
    a.drop(3, -4, 160, 18, 0.36, 8)
    a.vol(rr(-166, -66, 332, 62, 22), 'trim', edge=8)
    a.hole(rr(-152, -58, 304, 36, 14), 'steel', edge=6, opacity=0.3)
    a.vol(rr(-142, -262, 284, 206, 20), 'paint', edge=12)
    a.hole(rr(-108, -214, 216, 152, 18), TEAK, edge=12)
    for x in range(-130, 131, 52):
        a.flat(el(x, -240, 12), '#FFE9A8', 0.95)
    a.vol(rr(-158, -282, 316, 30, 12), 'trim', edge=7)
    # Two steaming pots and the cloth filter between them
    for x in (-84, 84):
        a.vol(tub(x, -352, 58, 50, 74, 18, 16), 'steel', edge=10, flat=0.7)
        a.vol(el(x, -352, 58, 18), 'trim', edge=4)
        a.clay(el(x, -350, 49, 13), TEA, soft=5)
    return a


def tea_sock():
    a = Food()
    bag = 'M-24 -70H24L13 6Q0 20 -13 6Z'
    a.cast(bag, 2, 4, 3, 0.3)
    a.clay(bag, ('#FFE3B8', '#DB9850', '#8C4E22'), soft=9, inside=lambda: a.flat(rr(-30, -30, 60, 60, 5), '#9C4A18', 0.45, 8))
    a.pipe(el(0, -70, 25, 8), 'steel', 6)
    return a.pipe('M25 -70H74', TEAK, 10)


D.update(
    {
        'tea-cart': tea_cart(),
        'tea-sock': tea_sock(),
        'tea-top': tea_top(),
        'tea-bag': drawn(lambda a: a.drop(2, -1, 34, 8, 0.34, 4).flat(BAG, '#E8F6FC', 0.7)),
        'tea-bag-filling': drawn(
            lambda a: a.clay(
                'M-34 -72H34Q40 -50 38 -26Q37 -4 26 -4H-26Q-37 -4 -38 -26Q-40 -50 -34 -72Z',
                'fill',
                soft=11,
                rim=0.05,
                inside=lambda: a.flat(el(0, -72, 42, 22), '#FFF3DC', 0.85, 8),
            )
        ),
        'tea-bag-front': drawn(lambda a: (glass(a, BAG, 5, 0.04), a.shine('M-31 -56Q-34 -36 -31 -18', 4.4, 0.85))),
    }
)


# The street outside, at dusk


def tuk_tuk(a, x, y, body, size=1):
    a.group(f'translate({x} {y}) scale({size})')
    a.flat(el(0, 3, 130, 10), '#2A1648', 0.45, 6)
    for u in (-78, 74):
        a.ball(u, -20, 25, 'iron')
        a.ball(u, -20, 12, 'steel')
    a.vol(
        blob([(-122, -34), (-112, -74), (-60, -84), (-30, -66), (40, -66), (112, -70), (118, -34), (60, -22), (-90, -22)], 0.3),
        body,
        edge=9,
    )
    for u in (-58, 20, 104):
        a.pipe(f'M{u} -70V-138', 'steel', 6)
    a.vol(
        blob([(-86, -140), (-60, -164), (90, -164), (124, -140), (114, -130), (-78, -130)], 0.3), ('#FFE77A', '#F6B81E', '#B06A12'), edge=7
    )
    a.vol(rr(28, -98, 70, 34, 10), CHILLI, edge=5)
    a.ball(-108, -56, 12, 'honey')
    a.flat(el(-128, -56, 26, 12), '#FFF0A0', 0.35, 7)
    a.line('M-40 -50H104', '#FFE9A8', 5, 0.9)
    a.end()


DUSK = Light(tint='#E8C0E8', haze='#A04A9C', far=0.06, lamps=True)
FAR_DUSK = Light(tint='#D8A8E0', haze='#B8549C', far=0.4, lamps=True)


def street(far, near, ride):
    def draw(a):
        a.flat(el(150, 20, 120), '#FFE0A0', 0.6, 34)
        sights(a, *far, light=FAR_DUSK)
        a.flat(rr(-340, 128, 680, 80, 2), a.lin([(0, '#A8689C'), (1, '#5A3A84')], 0, 0, 0, 1))
        sights(a, *near, light=DUSK)
        for x in (-250, -60, 130, 290):
            a.flat(el(x, 156, 74, 12), '#FFD08A', 0.5, 8)
        tuk_tuk(a, *ride)
        a.group('translate(0 -184)')
        bulbs(a, 700, 40, ('#FFE07A', '#FF9A5A', '#8FF0C8'))
        a.end()

    return view(('#4A3A9C', '#D0609A', '#FFB46A'), draw, TEAK)


D['street-1'] = street(
    (('landmark/bangkok', 170, 136, 250), ('map/house-tower-2', 20, 134, 100), ('map/house-tower-1', 300, 134, 100)),
    (
        ('map/shop-awning-1', -252, 142, 180),
        ('map/shop-corner-1', -84, 142, 160),
        ('map/tree-palm', 48, 146, 130),
        ('map/cart-1', 262, 160, 120),
    ),
    (60, 180, ('#7ADCF5', '#2E8FD6', '#1A4A96'), 0.74),
)
D['street-2'] = street(
    (('map/house-tower-3', -290, 134, 100), ('landmark/bangkok', -150, 136, 230), ('map/house-tower-1', 10, 134, 96)),
    (
        ('map/shop-awning-3', 250, 142, 180),
        ('map/shop-corner-2', 86, 142, 160),
        ('map/tree-palm', -292, 150, 150),
        ('map/cart-2', -200, 160, 116),
    ),
    (-30, 180, ('#FF9AB4', '#E83A72', '#961C56'), 0.74),
)

D['table-end'] = table_end('elephant -54', 'flowers 76 honey')

save_restaurant('030-satay', D, sys.argv[1:])
