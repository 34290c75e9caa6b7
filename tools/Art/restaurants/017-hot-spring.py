"""The inn at the hot spring: sukiyaki, snow crab, eggs from the spring, cold milk."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.outlines import blob, el, poly, puff, rr, tub
from clay.ramps import SHADE
from food.bowls import (
    CHINA,
    DARK_WOOD,
    GREENS,
    SILVER,
    clipped,
    dish_bowl,
    drawn,
    flames,
    froth,
    pile,
    ring_of_onion,
    shut,
    stamped,
    supply,
    view,
)
from food.shapes import bead, block, can2, capsule, citrus, frill, leaf, noodles, round_, scatter, specks, wave
from food.ware import basket, board, bowl, chest, crate, embed, liquid
from kitchen.parts import foot, glass, streak

LACQUER = ('#6A5270', '#3A2844', '#1E142A')
VERMILION = ('#FF8E6A', '#E8482E', '#A0201E')
BEEF = ('#DDA070', '#A2603A', '#5E2E1C')
RAW_BEEF = ('#FFB0B0', '#F0606E', '#B42E48')
SAUCE = ('#E0A050', '#A05E22', '#5E3010')
CRAB = ('#FF9E6A', '#F0502A', '#A82418')
RAW_CRAB = ('#B4B8D8', '#7480AC', '#444C7C')
WHITE = ('#FFFFFF', '#FFFCF4', '#D2C8C8')
YOLK = ('#FFD24A', '#FF8A0E', '#D0540A')
HARD_YOLK = ('#FFFAC0', '#FFE66A', '#DEB838')
BROWN_EGG = ('#FFE2BE', '#EBB47E', '#B47848')
ROCK = ('#D2CCDC', '#9690AC', '#5C567A')
WATER = ('#D8FCF8', '#7EDCDC', '#3AA0BC')
HINOKI = ('#FFF0CC', '#F2D29A', '#BE925A')
BLOSSOM = ('#FFF0F4', '#FFB8D0', '#E87EA6')
CHAR = ('#6E5660', '#42303E', '#241828')
D = {}


# Sukiyaki


def beef(colour, fat):
    a = Food()
    for x, y, turn in ((-12, -16, -10), (14, -2, 8), (-8, 12, -4)):
        wave(a, x, y, 92, 27, colour, (fat,) * 3, turn, 4)
    return a


def sukiyaki(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, SAUCE, swirl=False)
    noodles(a, x + 34, y + 10, 36, 16, 6, WHITE, 5, 16)
    embed(a, D['sukiyaki-grill'], x - 10, y + 2, 0.96)


def blossom(a, x, y, r, colour=BLOSSOM):
    for i in range(5):
        t = math.radians(i * 72 - 90)
        bead(a, x + math.cos(t) * r * 0.56, y + math.sin(t) * r * 0.56, r * 0.46, r * 0.46, colour, highlight=0)
    bead(a, x, y, r * 0.22, r * 0.22, 'honey', highlight=0)


def tofu(a, x, y):
    block(a, x, y, 42, 20, WHITE, None, 20)
    a.line(f'M{x - 10} {y - 26}l14 10M{x} {y - 28}l12 8', '#C98A45', 3.4, 0.7, 0.6)


def shiitake(a, x, y):
    a.cast(el(x, y, 24, 18), 1, 5, 3, 0.4)
    a.clay(el(x, y + 3, 29, 22), HINOKI, soft=4)
    a.clay(el(x, y - 1, 26, 19), ('#84564A', '#4E2C2A', '#2C1820'), soft=7)
    a.line(f'M{x - 12} {y - 8}l24 13M{x + 12} {y - 8}l-24 13M{x} {y - 12}v21', '#FFF3DC', 4)


def greens(a, x, y):
    for u, v, turn in ((-16, -4, -40), (18, -4, 30), (0, -18, -90)):
        frill(a, x + u, y + v, 29, 17, GREENS, turn, 7, turn)


def hot_pot():
    a = Food()
    a.drop(2, 120, 88, 12, 0.36, 6)
    a.vol(tub(0, 40, 84, 76, 52, 30, 16), ('#FFF3DC', '#EBD2A8', '#B4946A'), edge=11, flat=0.7)
    a.hole(rr(-44, 80, 88, 30, 13), 'iron', edge=6)
    for x in (-62, 62):
        blossom(a, x, 84, 11, 'paint')
    for side in (-1, 1):
        a.pipe(el(side * 96, 8, 10, 14), 'trim', 8)
    a.vol(can2(0, -4, 92, 46, 28), LACQUER, edge=9)
    a.vol(el(0, -4, 94, 47), 'trim', edge=4)
    a.hole(el(0, -4, 86, 40), LACQUER, edge=7)
    return clipped(a, el(0, -4, 86, 40), lambda: liquid(a, 0, -3, 83, 37, ('#FFD68A', '#E0A04A', '#9A5E22')))


gold_flowers = lambda a: [blossom(a, x, y, 10, 'honey') for x, y in ((-50, 26), (-20, 38), (46, 28))]
D['sukiyaki-grill'], D['sukiyaki-raw'], D['sukiyaki-burnt'] = beef(BEEF, '#F5D2A4'), beef(RAW_BEEF, '#FFF1EC'), beef(CHAR, '#6E5660')
D['lacquer-bowl'], D['sukiyaki'] = (
    dish_bowl(96, LACQUER, VERMILION, pattern=gold_flowers),
    dish_bowl(96, LACQUER, VERMILION, sukiyaki, gold_flowers),
)
D['grilled-tofu'] = drawn(lambda a: (tofu(a, -44, -40), tofu(a, -62, -14)))
D['shiitake'] = drawn(lambda a: (shiitake(a, 52, -60), shiitake(a, 62, -28)))
D['greens'] = drawn(greens, 0, -58)
D.update({'hot-pot': hot_pot(), 'hot-pot-flame': flames(20, 26), 'hot-pot-boil': froth(72, 30, ('#FFFFFF', '#FFE2A8', '#C9862E'), 20)})
D['hot-pot-shut'] = shut(D['hot-pot'], el(0, -8, 92, 48), HINOKI)
D['supply-sukiyaki'] = supply(board, 166, lambda a, x, y, rx, ry: embed(a, D['sukiyaki-raw'], x, y - 2, 1.08))
D['supply-grilled-tofu'] = supply(chest, 158, pile(lambda a, x, y: tofu(a, x, y + 6), 6), ice=False)
D['supply-shiitake'] = supply(basket, 152, pile(shiitake, 6, 14))
D['supply-greens'] = supply(crate, 156, lambda a, x, y, rx, ry: [greens(a, x + u, y + v) for u, v in ((-26, -4), (26, -4), (0, 12))])


# Crab


def claw(a, x, y, side, colour):
    a.group(f'translate({x} {y}) scale({side} 1) rotate(-16)')
    a.clay('M-16 12C-28 -10 -16 -36 -2 -42L0 -14L14 -36C26 -20 22 8 8 16Q-6 22 -16 12Z', colour, soft=7).gloss(-11, -8, 3, 8, 10)
    a.end()


def crab(colour):
    a = Food()
    a.drop(2, 16, 66, 14, 0.3, 5)
    for side in (-1, 1):
        for i in range(3):
            a.pipe(f'M{side * 34} {-6 + i * 8}L{side * (72 - i * 5)} {-16 + i * 15}L{side * (88 - i * 12)} {6 + i * 14}', colour, 10)
        a.pipe(f'M{side * 28} -20L{side * 52} -36', colour, 12)
        claw(a, side * 54, -44, side, colour)
    a.clay(
        blob([(-48, -10), (-30, -34), (0, -38), (30, -34), (48, -10), (30, 16), (0, 22), (-30, 16)]),
        colour,
        soft=12,
        inside=lambda: specks(a, 0, -4, 34, 16, 12, colour[0], 3, opacity=0.8),
    ).gloss(-18, -22, 12, 4)
    for x in (-11, 11):
        bead(a, x, -38, 6, 7, WHITE, highlight=0)
        bead(a, x, -39, 3.2, 3.6, LACQUER)
    return a


def crab_legs():
    a = Food()
    leaf(a, -80, 16, 164, 50, -14, GREENS)
    for x, turn in ((-28, -26), (28, 26), (0, 0)):
        a.group(f'translate({x * 0.6} 18) rotate({turn})')
        capsule(a, 0, -34, 0, -88, 23, WHITE, w2=17)
        a.line('M4 -46V-86', '#FF7E62', 7, 0.8, 1.4)
        capsule(a, 0, 0, 0, -42, 27, CRAB)
        a.end()
    claw(a, -46, 4, -1, CRAB)
    return a.clay(blob([(-28, 14), (-16, -6), (20, -6), (34, 14), (18, 30), (-14, 30)]), CRAB, soft=8).gloss(-8, 4, 8, 3)


def crab_pot():
    a = Food()
    a.drop(2, 128, 118, 13, 0.36, 6)

    def staves(a):
        for x in range(-100, 101, 25):
            a.line(f'M{x} 0L{x * 0.92} 140', HINOKI[2], 2.6, 0.7)

    a.vol(tub(0, -4, 124, 112, 84, 54, 24), HINOKI, edge=12, flat=0.7, inner=staves)
    for y, r in ((26, 121), (56, 116)):
        a.pipe(f'M{-r} {y}A{r} 52 0 0 0 {r} {y}', 'trim', 9)
    a.vol(el(0, -4, 126, 56), HINOKI, edge=5)
    a.hole(el(0, -4, 113, 46), HINOKI, edge=8)
    return clipped(a, el(0, -4, 113, 46), lambda: liquid(a, 0, -2, 110, 43, WATER))


def carving_table():
    a = Food()
    a.drop(2, -4, 124, 13, 0.36, 6)
    for x in (-104, 64):
        a.vol(rr(x, -44, 40, 44, 9), 'paint', edge=6)
    a.vol(rr(-132, -150, 264, 126, 20), 'trim', edge=8)
    a.vol(
        rr(-132, -160, 264, 112, 20),
        HINOKI,
        edge=6,
        flat=0.3,
        inner=lambda a: [a.line(f'M-132 {y}Q0 {y + 10} 132 {y - 4}', HINOKI[2], 2, 0.35) for y in range(-146, -50, 22)],
    )
    for x in (-136, 112):
        a.vol(rr(x, -162, 24, 116, 9), 'trim', edge=5)
    return a


def cleaver():
    a = Food()
    a.vol('M-8 -8H-104Q-100 26 -60 30H-8Z', SILVER, edge=4, flat=0.9).line('M-96 12Q-86 24 -60 25H-10', '#FFFFFF', 4)
    return a.vol(rr(-10, -10, 56, 20, 8), 'paint', edge=4)


def platter():
    a = Food()
    a.drop(2, 40, 80, 11, 0.34, 5)
    a.vol(puff(-86, -34, 172, 82, 22, 2), ('#8FB8E8', '#4670B4', '#263E78'), edge=6)
    return a.hole(puff(-76, -28, 152, 64, 16, 2), ('#DCEBFA', '#A4C2E8', '#6A8CC4'), edge=6, opacity=0.3)


yuzu = lambda a, x, y: citrus(a, x, y, 29, 'lemon', 0.86, 4)
D.update(
    {
        'snow-crab': crab_legs(),
        'snow-crab-grill': crab(CRAB),
        'snow-crab-raw': crab(RAW_CRAB),
        'snow-crab-burnt': crab(CHAR),
        'crab-pot': crab_pot(),
        'crab-pot-boil': froth(96, 34, WHITE, 24),
        'carving-table': carving_table(),
        'cleaver': cleaver(),
        'platter': platter(),
        'yuzu': drawn(lambda a: (leaf(a, 56, -6, 40, 16, -50), yuzu(a, 54, 6))),
    }
)
D['supply-snow-crab'] = supply(chest, 210, lambda a, x, y, rx, ry: embed(a, D['snow-crab-raw'], x, y - 2, 0.92))
D['supply-yuzu'] = supply(
    bowl,
    160,
    lambda a, x, y, rx, ry: (
        [a.ball(x + u, y - 12, 28, 'lemon') for u in (-28, 28)],
        leaf(a, x + 24, y - 38, 34, 14, -30),
        yuzu(a, x, y + 4),
    ),
    c=HINOKI,
    h=0.42,
)


# Eggs: a soft one lies whole in its broth, a jammy one is halved, a hard one is sliced


def egg(a, x, y, r=24, colour=BROWN_EGG):
    a.cast(el(x, y, r), 1, 5, 3, 0.35)
    a.clay(
        blob(
            [
                (x, y - r * 1.3),
                (x + r * 0.8, y - r * 0.6),
                (x + r, y + r * 0.3),
                (x, y + r),
                (x - r, y + r * 0.3),
                (x - r * 0.8, y - r * 0.6),
            ],
            0.62,
        ),
        colour,
        soft=r * 0.4,
    ).gloss(x - r * 0.36, y - r * 0.56, r * 0.24, r * 0.14, -50)


def soft_egg(a):
    a.clay(el(0, -20, 68, 30), SAUCE, soft=7)
    a.clay(blob(round_(0, -28, 50, 28, 0.12, 3)), WHITE, soft=10)
    bead(a, 0, -40, 25, 22, YOLK)
    a.pipe('M8 -26Q22 -12 12 -6', YOLK, 11)


def jammy_egg(a):
    for x, turn in ((-31, -16), (31, 16)):
        a.group(f'translate({x} -34) rotate({turn})')
        egg(a, 0, 2, 33, BEEF)
        a.clay(el(0, -2, 27, 35), WHITE, soft=5, shade=0.4)
        bead(a, 0, 2, 18, 21, ('#FFA83A', '#F0600A', '#C43E08'))
        a.end()


def hard_egg(a):
    for x, y in ((-42, -36), (-14, -40), (14, -36), (40, -28)):
        a.cast(el(x, y, 25, 30), -3, 3, 3, 0.4)
        a.clay(el(x, y, 26, 31), WHITE, soft=4)
        bead(a, x, y, 16, 19, HARD_YOLK, highlight=0)


def pool(full=True):
    a = Food()
    a.drop(2, 72, 82, 13, 0.36, 6)

    def rocks(angles):
        for t in sorted(angles, key=lambda t: math.sin(math.radians(t))):
            x, y = math.cos(math.radians(t)) * 70, math.sin(math.radians(t)) * 48 + 8
            stone = blob(round_(x, y, 23, 20, 0.12, t, 7))
            a.cast(stone, 1, 4, 3, 0.4)
            a.clay(stone, ROCK, soft=7)

    rocks(range(195, 360, 30))
    a.hole(el(0, 8, 68, 42), WATER, edge=9, opacity=0.3)
    a.line(el(0, 10, 46, 25), '#FFFFFF', 3, 0.6)
    rocks(range(15, 180, 30))
    a.vol(rr(-26, 52, 52, 24, 9), 'trim', edge=4)
    blossom(a, 0, 64, 11)
    return a


def bubble():
    a = Food()
    shape = el(0, 0, 62)
    a.cast(shape, 1, 5, 5, 0.35)
    a.flat('M-14 54L0 80L14 54Z', '#FFFFFF')
    return a.vol(shape, CHINA, edge=5)


EGGS = {
    'soft-egg': (soft_egg, ('#B8F2DC', '#52C4A4', '#24806E')),
    'jammy-egg': (jammy_egg, VERMILION),
    'hard-egg': (hard_egg, ('#9AA8F0', '#5460C4', '#2E347E')),
}
for name, (draw, colour) in EGGS.items():
    D[name] = dish_bowl(80, colour, colour)
    draw(D[name])
D['egg-bowl'] = dish_bowl(78, CHINA)
D['whole-egg'] = drawn(egg, 0, 0, 46)
D['egg-in-net'] = drawn(
    lambda a: (
        egg(a, 0, -2, 28),
        a.line('M-26 -12L14 22M-16 -28L26 8M26 -12L-14 22M16 -28L-26 8', '#C4402E', 2.6, 0.9),
        a.line(el(0, 20, 34, 10), '#FFFFFF', 4, 0.7),
    )
)
D['scallion'] = drawn(lambda a: [ring_of_onion(a, x, y, 9) for x, y in ((-6, -72), (14, -64), (-24, -60), (-34, -8), (-10, 0), (36, -4))])
D.update(
    {
        'pool': pool(),
        'pool-boil': froth(46, 22, WHITE, 12),
        'egg-bubble': bubble(),
        'pool-shut': shut(pool(), el(0, 4, 70, 46), HINOKI, (0, 0)),
    }
)
D['supply-soft-egg'] = supply(basket, 174, pile(lambda a, x, y: egg(a, x, y - 6, 21), 7))
D['supply-scallion'] = supply(
    bowl,
    152,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, GREENS, swirl=False), pile(ring_of_onion, 30)(a, x, y, rx, ry)),
    c=CHINA,
    h=0.42,
)


# Milk

BOTTLE = 'M-20 -128H20V-108Q36 -92 36 -72V-12Q36 0 22 0H-22Q-36 0 -36 -12V-72Q-36 -92 -20 -108Z'


def milk_bottle(full):
    a = Food()
    a.drop(2, -1, 38, 8, 0.34, 4)
    a.flat(BOTTLE, '#C8E4F4', 0.85)
    if full:
        a.clay(BOTTLE, WHITE, soft=10, inside=lambda: a.flat(rr(-40, -68, 80, 44, 2), '#4A8CE0'))
        blossom(a, 0, -46, 17, WHITE)
        a.vol(rr(-25, -138, 50, 22, 8), VERMILION, edge=4)
    glass(a, BOTTLE, 4, 0.04)
    return a.shine('M-27 -76V-18', 4, 0.7)


COOLER = rr(-112, -262, 224, 190, 18)


def cooler():
    a = Food(560, 760)
    a.drop(2, -4, 140, 15, 0.36, 7)
    foot(a, -92, -18)
    foot(a, 92, -18)
    a.box(-140, -346, 280, 336, 22, ('#D8F2FF', '#8CC8F0', '#4A86C4'), r=30, edge=13)
    a.hole(COOLER, ('#E4F6FF', '#9CCCEC', '#4E86BC'), edge=14)
    a.vol(rr(-110, -92, 220, 14, 6), SILVER, edge=3)
    for turn in (0, 60, 120):
        a.group(f'translate(0 -164) rotate({turn})')
        a.line('M0 -50V50M-13 -42L0 -29L13 -42M-13 42L0 29L13 42', '#FFFFFF', 7, 0.85)
        a.end()
    for x in range(-96, 100, 24):
        a.vol(poly([(x - 12, -262), (x + 12, -262), (x, -236 + x * 5 % 17)], 3), 'ice', edge=2)
    a.vol(
        rr(-96, -322, 192, 46, 18),
        WHITE,
        edge=5,
        inner=lambda a: [
            a.flat(blob(round_(x, y, 20, 13, 0.25, x, 7)), '#3A2844') for x, y in ((-66, -312), (-22, -286), (24, -314), (72, -292))
        ],
    )
    for x in range(-90, 30, 20):
        a.flat(rr(x, -56, 9, 30, 4), SHADE, 0.35)
    a.ball(80, -42, 16, 'leaf')
    return a


def door(is_open):
    a = Food(560, 760)
    pane = poly([(112, -262), (160, -280), (160, -50), (112, -72)], 8) if is_open else COOLER
    glass(a, pane, 7, 0.3, highlight=[] if is_open else [streak(-60, -260, 22, 186), streak(-24, -260, 9, 186)])
    a.pipe(pane, 'trim', 12)
    return a.pipe('M158 -190V-140' if is_open else 'M-94 -196V-140', WHITE, 12)


D.update(
    {
        'cold-milk': milk_bottle(True),
        'empty-bottle': milk_bottle(False),
        'cooler': cooler(),
        'door-open': door(True),
        'door-shut': door(False),
    }
)
D['chilling'] = stamped(*[(D['cold-milk'], x, 0, 0.92) for x in (-70, 0, 70)])
D['milk-crate'] = drawn(
    lambda a: (
        a.drop(2, 30, 168, 12, 0.34, 6).vol(rr(-176, -44, 352, 76, 18), HINOKI, edge=8).hole(rr(-164, -36, 328, 52, 12), HINOKI, edge=7)
    )
)


# The room looks out on the baths


def baths(has_mountain):
    def draw(a):
        if has_mountain:
            peak = 'M-300 110Q-110 20 -46 -112H46Q110 20 300 110Z'
            a.clay(
                peak,
                ('#B4C4F5', '#8494DC', '#6068B4'),
                soft=14,
                rim=0,
                inside=lambda: a.flat('M-120 -30L-56 -50L-34 -20L0 -52L30 -18L54 -52L120 -30V-130H-120Z', '#FFFFFF'),
            )
        for x in range(-330, 340, 110):
            a.flat(el(x, 110, 96, 50 + x * 7 % 36), '#78BC9C')
        a.flat(rr(-340, 104, 680, 100, 4), a.lin([(0, WATER[1]), (1, WATER[0])], 0, 0, 0, 1))
        for x in range(-320, 340, 58):
            bead(a, x, 104 + x * 3 % 9, 34, 17 + x * 5 % 8, ROCK, highlight=0.3)
        for x in (-200, -20, 170):
            a.line(f'M{x} 160q-24 -30 0 -56t0 -56', '#FFFFFF', 22, 0.6, 8)
        for side in (-1, 1):
            reach = 130 if has_mountain else 280
            a.pipe(f'M{side * 340} -60Q{side * 280} -120 {side * (340 - reach)} -128', DARK_WOOD, 11)
            for x, y in scatter(side * (330 - reach / 2), -108, reach * 0.6, 62, reach // 10):
                blossom(a, x, y, 19)

    return view(('#B8DCFA', '#FFE4EC', '#FFF3DC'), draw, HINOKI)


D['baths'], D['mountain'] = baths(False), baths(True)

save_restaurant('017-hot-spring', D, sys.argv[1:])
