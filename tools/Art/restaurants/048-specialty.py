"""The beach house of Mexico: split fish over embers, pozole, stuffed chillies, horchata."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, bbox, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import CEDAR, CHINA, WALNUT, drawn, filled, flames, hung, piece
from food.keepsakes import table_end
from food.mexico import COBALT, HEAP, TERRACOTTA, cazuela, half_avocado, toasted
from food.shapes import bead, capsule, crescent_slice, cube, fish, frill, hsh, leaf, pour, round_, scatter, specks
from food.station import lock
from food.ware import basket, chest, crate, embed, liquid, within
from kitchen.parts import foot, glass, knob

FLESH = ('#FFFDF4', '#FBE3D4', '#D8A89C')
ROASTED = ('#FFE09A', '#E8A04A', '#93511F')
SKIN = ('#E8F2FA', '#93AEC8', '#4A6690')
CRISP = ('#E0A05A', '#9A5A2A', '#4E2814')
ADOBO = ('#FF7A4E', '#D8301A', '#82120E')
HERBS = ('#B8E85A', '#5FAE2C', '#2A6A1E')
ONION = ('#FFC4E8', '#F25CB2', '#A82A74')
HOMINY = ('#FFFEF6', '#FBEFD2', '#CDB284')
CHILLI_BROTH = ('#FF8A5A', '#DB3A1C', '#8A1A10')
POBLANO = ('#7CC85A', '#2E7F36', '#14451F')
CHAR_GREEN = ('#9BCB62', '#4A8434', '#1E3F1C')
POMEGRANATE = ('#FF6A86', '#D0143E', '#7A0826')
ENAMEL = 'paint'
D = {}


# The fish lies split open along its back, its two halves above and below the spine.

FISH = [
    (-94, -7),
    (-88, -28),
    (-64, -38),
    (-28, -44),
    (12, -41),
    (46, -26),
    (64, -11),
    (104, -31),
    (95, -4),
    (104, 23),
    (64, 7),
    (46, 20),
    (12, 35),
    (-28, 38),
    (-64, 32),
    (-88, 21),
]


def inner(k):
    return [(-2 + (x + 2) * k, -3 + (y + 3) * k) for x, y in FISH]


def split_fish(a, flesh=FLESH, skin=SKIN, marks=False):
    a.slab(FISH, 9, skin, soft=7)

    def bones():
        a.line('M-84 -4Q0 -6 70 -3', flesh[2], 5, 0.8, 0.8)
        for i, x in enumerate(range(-58, 52, 15)):
            for side in (-1, 1):
                a.line(f'M{x} -4q{9} {side * 13} {3} {side * (30 - abs(x) * 0.16)}', flesh[2], 2.6, 0.6, 0.8)
        if marks:
            [a.line(f'M{x} -48L{x + 26} 44', '#5E2A10', 7, 0.62, 1) for x in range(-92, 70, 26)]

    a.clay(blob(inner(0.88)), flesh, soft=8, inside=bones)
    for side in (-1, 1):
        a.flat(el(-76, -4 + side * 17, 5, 4), '#2A2036')
        a.flat(el(-77.4, -5.6 + side * 17, 1.7, 1.4), '#FFFFFF')
    for side in (-1, 1):
        a.line(f'M76 -4L96 {-4 + side * 18}', skin[2], 2.4, 0.7)
    return a


def two_sauces(a):
    upper = blob([(-62, -8), (-60, -27), (-28, -35), (10, -33), (40, -21), (54, -8), (0, -9)], 0.6)
    lower = blob([(-62, 1), (0, 3), (54, 1), (40, 14), (10, 27), (-28, 30), (-60, 24)], 0.6)
    for half, colour, seed, speck in ((upper, ADOBO, 3, '#FFC26A'), (lower, HERBS, 5, '#1F5A1A')):
        a.cast(half, 1, 2, 2, 0.3)
        x0, y0, x1, y1 = bbox(half)
        a.clay(half, colour, soft=6, inside=lambda: specks(a, (x0 + x1) / 2, (y0 + y1) / 2, 52, 13, 26, speck, 2, seed, 0.8)).gloss(
            -34, y0 + 9, 14, 3, -6, 0.75
        )


def brush():
    a = Food()
    a.group('rotate(28)')
    a.pipe('M0 -34V-120', CEDAR, 12)
    a.vol(rr(-15, -38, 30, 18, 5), 'trim', edge=4)
    a.clay(blob([(-15, -22), (15, -22), (17, 8), (0, 16), (-17, 8)]), ('#FFE9BE', '#E8B86A', '#A8742E'), soft=5)
    a.clay(blob([(-17, 2), (17, 2), (12, 17), (0, 20), (-12, 17)]), ADOBO, soft=4)
    return a.end()


def wish(draw):
    a = Food()
    a.cast(el(0, 0, 46), 1, 5, 4, 0.35)
    a.vol(el(0, 0, 46), 'honey', edge=5)
    a.vol(el(0, 0, 38), 'paper', edge=3)
    draw(a)
    return a


def sauce_bowl(a, x, y, rx, ry):
    for side, colour in ((-1, ADOBO), (1, HERBS)):
        half = poly([(x + side * math.sin(t * 0.2618) * rx, y - math.cos(t * 0.2618) * ry) for t in range(13)], 2)
        a.clay(half, colour, soft=6, rim=0)
        specks(a, x + side * rx * 0.45, y, rx * 0.3, ry * 0.6, 9, '#FFC26A' if side < 0 else '#1F5A1A', 2.6, opacity=0.8)


# Embers in half a steel drum


def drum(shut=False):
    a = Food(560, 560)
    a.drop(2, 150, 96, 12, 0.36, 6)
    for side in (-1, 1):
        a.vol(poly([(side * 72, 104), (side * 88, 104), (side * 96, 154), (side * 82, 154)], 4), 'iron', edge=4)
    a.vol(
        'M-104 -8H104V70Q104 122 60 122H-60Q-104 122 -104 70Z',
        ENAMEL,
        edge=13,
        inner=lambda a: [a.flat(poly([(x, 76), (x + 17, 92), (x, 108), (x - 17, 92)], 3), '#FFFFFF', 0.9) for x in (-60, -20, 20, 60)],
    )
    a.vol(rr(-108, -72, 216, 138, 34), 'trim', edge=8)
    a.hole(rr(-97, -62, 194, 116, 26), 'iron', edge=12)
    if shut:
        lid = rr(-104, -74, 208, 132, 40)
        a.cast(lid, 2, 6, 5, 0.4)
        a.vol(lid, 'steel', edge=15, flat=0.6)
        a.vol(rr(-40, -26, 80, 20, 9), 'iron', edge=5)
        lock(a, 0, 12, 0.9)
        return a

    def fire():
        coal_bed(a, ('#8B7DAE', '#56497A', '#2F2450'))
        grate(a)

    within(a, rr(-97, -62, 194, 116, 26), fire)
    return a


def coal_bed(a, colour):
    chance = hsh('coals')
    for row in range(4):
        for i in range(7):
            r = 15 + chance.random() * 5
            a.ball(-90 + i * 30 + row % 2 * 14, -50 + row * 29, r, colour, r * 0.76)


def grate(a):
    for y in (-44, -17, 10, 37):
        a.line(f'M-100 {y + 2}H100', '#2B2145', 7, 0.4, 2)
        a.pipe(f'M-100 {y}H100', ('#E8E2F4', '#A79DC0', '#5A4F78'), 5)


def drum_glow():
    a = Food()

    def fire():
        a.flat(rr(-97, -62, 194, 116, 26), '#B8341E', 0.9)
        coal_bed(a, ('#FFE07A', '#FF8A30', '#C83A20'))
        grate(a)

    within(a, rr(-97, -62, 194, 116, 26), fire)
    return a


def tongs(turns):
    """A board that tells how often a fish is turned, and the tongs that do it."""
    a = Food()
    a.drop(2, -2, 50, 9, 0.34, 5)
    a.pipe('M0 0V-60', WALNUT, 14)
    a.vol(rr(-58, -152, 116, 104, 18), 'trim', edge=6)
    a.vol(rr(-51, -145, 102, 90, 14), CEDAR, edge=6)
    for i in range(turns):
        x = (i - (turns - 1) / 2) * 30
        a.group(f'translate({x} -114) scale(.52)')
        for half in (0, 180):
            a.group(f'rotate({half})')
            a.line('M-22 -4A22 22 0 0 1 14 -17', '#B8341E', 9)
            a.flat(poly([(5, -8), (29, -4), (22, -29)], 4), '#B8341E')
            a.end()
        a.end()
    a.group('translate(0 -78) rotate(90)')
    for side in (-1, 1):
        a.pipe(f'M0 {side * 3}Q-10 {side * 11} -34 {side * 7}M0 {side * 3}L36 {side * 8}', 'steel', 6)
    a.ball(0, 0, 5, 'iron')
    return a.end()


def fish_plate():
    a = Food()
    a.drop(2, 38, 108, 16, 0.34, 5)
    a.vol(el(0, 4, 118, 50), 'trim', edge=5)
    a.vol(el(0, 0, 116, 47), CHINA, edge=6)
    for i in range(24):
        t = i * math.pi / 12
        a.group(f'translate({n(math.cos(t) * 103)} {n(math.sin(t) * 40)}) rotate({n(math.degrees(t))})')
        a.flat('M-6 -5Q6 0 -6 5Q-2 0 -6 -5Z', COBALT[1])
        a.end()
    return a.hole(el(0, 0, 91, 33), ('#DCEBFF', '#B4D0F4', '#7FA4DA'), edge=6, opacity=0.25)


# What lies with the fish


def onion_loop(a, x, y, r, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    a.line(f'M{-r} 3A{r} {r * 0.7} 0 1 1 {r * 0.6} {r * 0.5 + 2}', SHADE, 8, 0.3, 2)
    a.pipe(f'M{-r} 0A{r} {r * 0.7} 0 1 1 {r * 0.6} {r * 0.5}', ONION, 8)
    a.end()


def avocado_fan(a):
    for i in range(5):
        crescent_slice(a, 58 + i * 9, 24 - i * 11, 30, -30 + i * 9)


def tortilla_stack(a):
    for x, y, t in ((-62, -52, -14), (-34, -62, 4)):
        a.group(f'translate({x} {y}) rotate({t})')
        piece(
            a,
            'M-46 18Q-42 -34 2 -38Q44 -34 46 18Q0 28 -46 18Z',
            ('#FFF2A8', '#FAD25A', '#C48E2E'),
            8,
            inside=lambda: toasted(a, 0, -8, 36, 20, 9),
        )
        a.end()


D.update(
    {
        'split-fish-raw': split_fish(Food()),
        'split-fish': split_fish(Food(), ROASTED, CRISP, True),
        'two-sauces': drawn(two_sauces),
        'sauce-brush': brush(),
        'wants-sauce': wish(lambda a: a.group('translate(-6 24) scale(.44)') and embed(a, brush()) and a.end()),
        'embers': drum(),
        'embers-shut': drum(True),
        'embers-glow': drum_glow(),
        'tongs-1': tongs(3),
        'tongs-2': tongs(2),
        'tongs-3': tongs(1),
        'fish-plate': fish_plate(),
        'pink-onions': drawn(
            lambda a: [
                onion_loop(a, x, y, r, t)
                for x, y, r, t in ((-36, -22, 17, 10), (-6, -28, 19, 70), (24, -20, 16, -30), (-20, -4, 18, 150), (12, -4, 17, 200))
            ]
        ),
        'avocado': drawn(avocado_fan),
        'corn-tortillas': drawn(tortilla_stack),
    }
)


# Pozole


def speckled(a, x, y, rx, ry):
    specks(a, x, y, rx, ry, int(rx * ry / 46), '#FFFFFF', 2.4, 4, 0.85)


def enamel_bowl(a):
    """Its rim lies at (0, -22), half width 78."""
    a.drop(2, 42, 52, 10, 0.4, 5)
    a.vol(basin(0, -22, 82, 64, 33, 0.5), COBALT, edge=11, inner=lambda a: speckled(a, 0, 14, 78, 34))
    a.vol(el(0, -22, 83, 34), 'trim', edge=4)
    return a.hole(el(0, -22, 74, 27), CHINA, edge=6, opacity=0.3)


def kernels(a, x, y, rx, ry, count, colour=HOMINY):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, 4)):
        a.flat(el(u + 1, v + 3, 8, 5), SHADE, 0.25, 1.4)
        bead(a, u, v, 8.4, 6.4, colour, i * 40, 0.5)


def pozole(a):
    enamel_bowl(a)
    liquid(a, 0, -22, 73, 26, CHILLI_BROTH, swirl=False)
    kernels(a, 0, -18, 60, 18, 20)


def pork(a, x, y, s, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({s})')
    piece(
        a,
        blob([(-22, -8), (-8, -17), (15, -13), (23, 2), (12, 14), (-14, 13)]),
        ('#F0986A', '#B04A2A', '#5E1E14'),
        6,
        inside=lambda: [a.line(f'M{-18 + i * 10} -14q5 12 0 28', '#FFC49A', 2, 0.5, 0.6) for i in range(4)],
    )
    a.end()


def lettuce(a):
    a.clay(blob(round_(-34, -40, 34, 18, 0.12, 5)), ('#E4F8A8', '#A4D85A', '#5E9A34'), soft=5)
    for i, (x, y) in enumerate(scatter(-34, -46, 32, 17, 26)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 53 % 160 - 80})')
        a.pipe('M-13 3Q0 -9 13 3', ('#F2FFC8', '#B6E46A', '#6AAA3A'), 5)
        a.end()


def radish(a, x, y, r=17):
    a.cast(el(x, y, r, r * 0.8), 1, 4, 2, 0.35)
    a.clay(el(x, y, r, r * 0.82), ('#FF8AA8', '#E8285E', '#96103A'), soft=3)
    a.clay(el(x, y - 1, r * 0.8, r * 0.64), ('#FFFFFF', '#FFF4F8', '#F0C8D6'), soft=3, rim=0)
    a.line(f'M{n(x - r * 0.4)} {n(y)}H{n(x + r * 0.4)}M{n(x)} {n(y - r * 0.3)}V{n(y + r * 0.3)}', '#F0B4C8', 1.6, 0.8)


def tostada(a, x, y, r, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    piece(
        a,
        blob(round_(0, 0, r, r * 0.94, 0.02)),
        ('#FFE27A', '#F5B02E', '#B8701A'),
        8,
        inside=lambda: (
            specks(a, 0, 0, r * 0.8, r * 0.8, 22, '#A85A14', 2.4, opacity=0.5),
            a.line(el(0, 0, r * 0.78, r * 0.72), '#FFF0B0', 3, 0.5, 1),
        ),
    )
    a.end()


def pot(shut=False):
    """Its mouth lies at (0, 0)."""
    a = Food(520, 560)
    a.drop(2, 132, 82, 11, 0.36, 6)
    a.vol(rr(-80, 104, 160, 32, 12), 'iron', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 80} 22C{side * 104} 16 {side * 104} 48 {side * 80} 46', 'trim', 9)
    a.vol(tub(0, 0, 82, 78, 88, 33, 26), ENAMEL, edge=12, flat=0.6, inner=lambda a: speckled(a, 0, 52, 80, 50))
    a.vol(ring(0, 0, 84, 34, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 76, 28), CHINA, edge=8)
    if shut:
        a.cast(el(0, 0, 82, 33), 1, 4, 3, 0.4)
        a.vol(el(0, -2, 84, 34), 'steel', edge=5)
        a.clay(blob([(-78, -4), (-52, -30), (0, -42), (52, -30), (78, -4), (44, 22), (-44, 22)]), 'steel', soft=13)
        lock(a, 0, -20, 0.9)
    return a


def broth(colour, more):
    return drawn(lambda a: (liquid(a, 0, 0, 75, 28, colour, swirl=False), more(a)))


D.update(
    {
        'hominy': drawn(pozole),
        'hominy-raw': broth(('#FFFFF2', '#F8EAC0', '#D0B27A'), lambda a: kernels(a, 0, 4, 58, 17, 14)),
        'hominy-grill': broth(('#FFF8DC', '#F4D896', '#C8984E'), lambda a: kernels(a, 0, 4, 62, 18, 22)),
        'chilli-pork': drawn(lambda a: [pork(a, x, y, 0.9, t) for x, y, t in ((22, -38, 20), (38, -22, -30), (8, -20, 60))]),
        'chilli-pork-grill': broth(
            CHILLI_BROTH,
            lambda a: (kernels(a, 0, 4, 62, 18, 14), [pork(a, x, y, 0.9, t) for x, y, t in ((-30, 0, 10), (28, -4, -30), (2, 12, 50))]),
        ),
        'chilli-pork-raw': broth(
            ('#FFC08A', '#F0764A', '#B03A1E'),
            lambda a: (kernels(a, 0, 4, 62, 18, 12), [pork(a, x, y, 0.9, t) for x, y, t in ((-30, 0, 10), (28, -4, -30))]),
        ),
        'lettuce': drawn(lettuce),
        'radishes': drawn(lambda a: [radish(a, x, y, r) for x, y, r in ((-24, 0, 23), (18, 4, 23), (-2, -22, 21))]),
        'tostadas': drawn(lambda a: (tostada(a, 52, -62, 38, 12), tostada(a, 22, -72, 38, -8))),
        'wants-pork': wish(lambda a: (pork(a, 0, 4, 1.1), capsule(a, -16, -18, 18, -14, 12, 'chilli', 5, 5))),
        'pozole-pot': pot(),
        'pozole-pot-shut': pot(True),
        'pot-fire': flames(54, 26),
        'pozole-place': drawn(lambda a: embed(a, enamel_bowl(Food()), 0, 0, 0.9)),
    }
)


# Stuffed chillies in a white sauce with pomegranate: the colours of the flag

CHILLI = [(-92, -14), (-70, -38), (-30, -48), (20, -44), (62, -28), (98, -2), (60, 16), (16, 28), (-34, 28), (-74, 14)]


def stuffed(a, colour=CHAR_GREEN, charred=True):
    a.drop(0, 24, 88, 16, 0.34, 6)
    body = blob(CHILLI)
    a.cast(body, 1, 4, 3, 0.3)
    a.clay(
        body,
        colour,
        soft=18,
        inside=lambda: (
            [a.flat(el(x, y, 17, 7), '#22301A', 0.75, 3) for x, y in ((-52, -8), (-10, 10), (34, -18), (60, 2))] if charred else None
        ),
    )
    a.gloss(-42, -30, 22, 5, -8, 0.65)
    a.gloss(24, -30, 14, 4, 14, 0.5)
    slit = blob([(-54, -14), (-10, -26), (44, -14), (8, -2), (-30, 0)])
    a.hole(slit, colour, edge=5)
    a.clay(blob([(-48, -14), (-10, -24), (38, -14), (6, -5), (-28, -3)]), ('#D88A5A', '#9A4A2A', '#521E14'), soft=4, rim=0)
    for i, (x, y) in enumerate(scatter(-6, -14, 36, 7, 15)):
        bead(a, x, y, 5, 4, ('walnut', 'yolk', POMEGRANATE, 'walnut')[i % 4], i * 40, 0.4)
    a.pipe('M-88 -16Q-108 -28 -104 -46', ('#C8DC8A', '#7E9A44', '#46601E'), 13)
    return a


def walnut_sauce(a):
    pour(
        a,
        [
            (-60, -30),
            (-26, -52),
            (16, -50),
            (50, -34),
            (66, -14),
            (56, 6),
            (46, 2),
            (40, 18),
            (26, 26),
            (16, 10),
            (4, 12),
            (-4, 32),
            (-20, 34),
            (-26, 14),
            (-40, 8),
            (-50, 18),
            (-62, 8),
            (-66, -12),
        ],
        ('#FFFFFF', '#FDF6EA', '#D8C6B4'),
        soft=9,
    )
    for i, (x, y) in enumerate(scatter(0, -20, 46, 19, 19, 6)):
        a.flat(el(x + 1, y + 3, 5, 3), SHADE, 0.3, 1)
        bead(a, x, y, 5.6, 5, POMEGRANATE, i * 30, 0.8)
    for x, y, t in ((-30, -36, -30), (34, -30, 20), (6, -10, 100)):
        leaf(a, x, y, 22, 11, t)


def tile_oven():
    """Its mouth lies at (0, 0)."""
    a = Food(640, 640)
    a.drop(2, 122, 140, 14, 0.36, 7)
    for side in (-1, 1):
        foot(a, side * 100, 100, 46, 24)

    def tiles(a):
        for row in range(6):
            for i in range(7):
                x, y = -140 + i * 42, -128 + row * 42
                a.flat(rr(x + 1.5, y + 1.5, 39, 39, 5), '#FFFFFF', 0.95)
                if (i + row) % 2:
                    [
                        a.flat(el(x + 21 + math.cos(t) * 9, y + 21 + math.sin(t) * 9, 6.5), COBALT[1], 0.85)
                        for t in (0.785, 2.356, 3.927, 5.498)
                    ]
                    a.flat(el(x + 21, y + 21, 4.5), '#FFC21E')
                else:
                    a.flat(poly([(x + 21, y + 6), (x + 36, y + 21), (x + 21, y + 36), (x + 6, y + 21)], 4), '#FF9A4E', 0.8)

    a.box(-136, -136, 272, 246, 34, CHINA, 26)
    a.vol(rr(-136, -100, 272, 210, 24), CHINA, edge=10, inner=tiles)
    a.vol(rr(-140, -112, 280, 24, 10), ENAMEL, edge=6)
    a.vol(rr(-114, -62, 228, 128, 34), 'trim', edge=8)
    a.hole(OVEN, 'iron', edge=14)
    a.flat(rr(-96, 40, 192, 8, 4), '#8E84AE', 0.8)
    for x in (-84, 0, 84):
        knob(a, x, 88, 12)
    return a


OVEN = rr(-100, -50, 200, 104, 24)


def oven_glow():
    a = Food()
    a.flat(OVEN, '#FF7A2E', 0.75, 3)
    a.flat(el(0, 36, 84, 28), '#FFD35A', 0.8, 12)
    return a


def oven_door():
    a = Food()
    a.cast(OVEN, 1, 4, 4, 0.4)
    a.vol(OVEN, ENAMEL, edge=9)
    a.hole(rr(-66, -30, 132, 46, 14), 'glow', edge=5, opacity=0.3)
    a.shine('M-50 -22L-58 6', 5, 0.6)
    return a.pipe('M-44 36H44', 'trim', 11)


def leaf_dish():
    a = Food()
    a.drop(2, 34, 88, 13, 0.34, 5)
    a.vol(el(0, 4, 100, 42), 'trim', edge=4)
    a.vol(el(0, 0, 98, 39), ('#FFB08A', '#F2683E', '#A83620'), edge=6)
    for i in range(18):
        t = i * math.pi / 9
        a.flat(el(math.cos(t) * 86, math.sin(t) * 32, 4, 2.8), '#FFF3D0')
    return a.hole(el(0, 0, 74, 26), CHINA, edge=5, opacity=0.22)


D.update(
    {
        'stuffed-chilli': drawn(stuffed),
        'stuffed-chilli-raw': drawn(lambda a: stuffed(a, ('#D8F88E', '#8CD44C', '#42882A'), False)),
        'walnut-sauce': drawn(walnut_sauce),
        'tile-oven': tile_oven(),
        'tile-oven-glow': oven_glow(),
        'tile-oven-door': oven_door(),
        'leaf-dish': leaf_dish(),
    }
)


# Horchata; (0, 0) is the foot of tumbler and jar.

TUMBLER = 'M-43 -104H43L36 -12Q35 0 24 0H-24Q-35 0 -36 -12Z'


def tumbler():
    a = Food()
    a.drop(2, -1, 40, 8, 0.34, 4)
    return a.flat(TUMBLER, '#DDF3FB', 0.85)


def tumbler_filling():
    a = Food()
    a.clay('M-38 -92H38L32 -18Q31 -8 22 -8H-22Q-31 -8 -32 -18Z', 'fill', soft=10, rim=0.05)
    for x, y in ((-14, -78), (15, -72)):
        a.group('', 0.6)
        cube(a, x, y, 22, 'ice', x * 3)
        a.end()
    return a


def tumbler_front():
    a = Food()
    glass(a, TUMBLER, 6, 0.06)
    a.pipe(el(0, -104, 42, 8), ('#FFB08A', '#F2683E', '#A83620'), 7)
    for x in (-24, 0, 24):
        a.flat(poly([(x, -50), (x + 9, -38), (x, -26), (x - 9, -38)], 2), '#F2683E', 0.75)
    return a.shine('M-31 -88L-26 -20', 4, 0.8)


def cinnamon(a):
    for x0, x1 in ((6, 34), (-4, 22)):
        a.pipe(f'M{x0} -88L{x1} -158', ('#E0A06A', '#A8602E', '#5E2E14'), 11)
        a.flat(el(x1, -159, 4.4, 3), '#4E2410')
    specks(a, -14, -98, 17, 4, 12, '#A8602E', 1.8, opacity=0.9)


def water_jar():
    """A clay jar on a tiled stand."""
    a = Food(560, 900)
    a.drop(3, -2, 168, 16, 0.36, 7)

    def tiles(a):
        for i in range(7):
            for row in range(3):
                x, y = -154 + i * 44, -204 + row * 50
                a.flat(rr(x + 2, y + 2, 40, 46, 5), ('#FFFFFF', '#BFE0FF')[(i + row) % 2], 0.95)
                a.flat(el(x + 22, y + 25, 8), COBALT[1] if (i + row) % 2 else '#FF9A4E', 0.85)

    a.vol(rr(-154, -206, 308, 186, 14), CHINA, edge=8, inner=tiles)
    a.flat(el(0, -190, 148, 24), SHADE, 0.4, 10)
    a.vol(rr(-166, -38, 332, 38, 14), ENAMEL, edge=8)
    a.vol(rr(-162, -56, 324, 30, 12), 'trim', edge=6)
    jar = blob(
        [
            (-58, -452),
            (-70, -430),
            (-128, -386),
            (-152, -322),
            (-132, -254),
            (-84, -220),
            (84, -220),
            (132, -254),
            (152, -322),
            (128, -386),
            (70, -430),
            (58, -452),
        ],
        0.6,
    )

    def birds(a):
        a.line('M-170 -262Q0 -222 170 -262', '#FFF3D8', 6)
        a.line('M-170 -384Q0 -350 170 -384', '#FFF3D8', 6)
        for side in (-1, 1):
            a.group(f'translate({side * 56} -312) scale({side} 1)')
            a.flat(blob([(-40, 4), (-16, -16), (14, -14), (32, -26), (44, -18), (34, -8), (20, 14), (-10, 18)]), '#FFF3D8')
            a.flat(poly([(42, -20), (56, -15), (42, -12)], 2), '#FFC21E')
            a.flat(el(34, -18, 2.6), '#5E2414')
            a.line('M-18 0Q0 10 12 -4', TERRACOTTA[1], 4)
            a.end()
        a.flat(el(0, -336, 8), '#FFC21E')
        [a.flat(el(math.cos(t * 1.257) * 14, -336 + math.sin(t * 1.257) * 14, 8), '#FFF3D8') for t in range(5)]

    a.cast(jar, 3, 6, 6, 0.35)
    a.vol(jar, TERRACOTTA, edge=20, flat=0.6, inner=birds)
    a.vol(rr(-72, -470, 144, 26, 12), 'trim', edge=5)
    a.vol(rr(-64, -488, 128, 24, 11), WALNUT, edge=5)
    a.ball(0, -494, 13, WALNUT)
    a.pipe('M40 -480L78 -548', CEDAR, 9)
    a.vol(rr(-162, -232, 324, 36, 14), ENAMEL, edge=7)
    for x in (-98, 0, 98):
        a.vol(rr(x - 9, -204, 18, 26, 6), 'trim', edge=4)
        a.ball(x, -208, 14, 'trim')
    return a


D.update(
    {
        'tumbler': tumbler(),
        'tumbler-filling': tumbler_filling(),
        'tumbler-front': tumbler_front(),
        'cinnamon': drawn(cinnamon),
        'water-jar': water_jar(),
        'jar-tap': Food().pipe('M0 0V-20', 'steel', 8).ball(0, -26, 11, 'tomato'),
    }
)


# What the player taps


def whole(a, x, y, rx, ry):
    [fish(a, x + u * rx, y + v * ry, 112, t, ('#FFC4B4', '#F2705E', '#A8303A')) for u, v, t in ((-0.1, -0.5, 6), (0.1, 0.25, -6))]


D.update(
    {
        'supply-split-fish': filled(chest, 152, whole),
        'supply-two-sauces': cazuela(146, sauce_bowl, CHINA),
        'supply-pink-onions': cazuela(
            146,
            lambda a, x, y, rx, ry: [
                onion_loop(a, u, v, 15, i * 67) for i, (u, v) in enumerate(scatter(x, y - 6, rx * 0.76, ry * 0.9, 13))
            ],
            CHINA,
        ),
        'supply-avocado': filled(
            crate,
            144,
            lambda a, x, y, rx, ry: [half_avocado(a, x + u, y + v, t) for u, v, t in ((-34, -24, -18), (34, -24, 18), (0, -10, 0))],
        ),
        'supply-corn-tortillas': filled(
            basket, 138, lambda a, x, y, rx, ry: [tostada(a, x + u, y + v, 33, 0) for u, v in ((-24, -16), (24, -16), (0, -2))]
        ),
        'supply-chilli-pork': cazuela(
            136,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ADOBO, swirl=False),
                [pork(a, x + u, y + v, 1, t) for u, v, t in ((-26, -8, 10), (24, -10, -30), (0, 4, 50))],
            ),
            'paint',
        ),
        'supply-hominy': cazuela(136, lambda a, x, y, rx, ry: kernels(a, x, y - 6, rx * 0.86, ry * 1.1, 44), 'paint'),
        'supply-lettuce': filled(
            crate,
            132,
            lambda a, x, y, rx, ry: [
                frill(a, x + u, y + v, 32, 24, 'lime', i + 3) for i, (u, v) in enumerate(((-26, -12), (28, -14), (0, 0)))
            ],
        ),
        'supply-radishes': cazuela(
            136, lambda a, x, y, rx, ry: [radish(a, x + u * rx, y + v * ry, 17) for u, v in HEAP + ((-0.3, 0.3), (0.34, 0.4))], 'paint'
        ),
        'supply-tostadas': filled(
            basket,
            130,
            lambda a, x, y, rx, ry: [
                tostada(a, x + u, y + v, 30, t) for u, v, t in ((-22, -24, -10), (0, -28, 0), (22, -24, 10), (-10, -6, 0), (12, -4, 0))
            ],
        ),
        'supply-stuffed-chilli': filled(
            crate,
            176,
            lambda a, x, y, rx, ry: [
                embed(
                    a,
                    drawn(
                        lambda b: (
                            b.clay(blob(CHILLI), POBLANO, soft=18),
                            b.gloss(-30, -30, 26, 6, -6, 0.6),
                            b.pipe('M-88 -16Q-108 -28 -104 -46', ('#C8DC8A', '#7E9A44', '#46601E'), 13),
                        )
                    ),
                    x + u,
                    y + v,
                    0.56,
                    t,
                )
                for u, v, t in ((-24, -24, 8), (24, -16, -6), (-4, 0, 3))
            ],
        ),
        'supply-walnut-sauce': cazuela(
            166,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#FFFFFF', '#FDF6EA', '#D8C6B4')),
                [bead(a, u, v, 6.4, 5.6, POMEGRANATE) for u, v in scatter(x + 8, y, rx * 0.5, ry * 0.6, 13)],
            ),
            COBALT,
        ),
    }
)


# The room: painted wooden fish on a cord


def wooden_fish(a, i, x):
    if abs(x) > 300:
        return  # behind the lamps
    body, fin, dot = (
        (('#FF8AB8', '#F0307E', '#9A1450'), 'honey', '#FFFFFF')
        if i % 4 == 0
        else (('#8EF0DE', '#22B8A6', '#0E746A'), 'rose', '#FFE45A')
        if i % 4 == 1
        else (('#FFE47A', '#FFB01E', '#C0700E'), 'plum', '#E8307E')
        if i % 4 == 2
        else (('#C8A8FF', '#7E4ADA', '#44208E'), 'mint-cream', '#FFC21E')
    )
    a.line('M0 0V22', '#B98A5A', 3)
    a.vol(poly([(34, 46), (60, 24), (56, 48), (60, 74)], 8), fin, edge=4)
    a.vol(poly([(-8, 26), (20, 14), (22, 34)], 6), fin, edge=3)
    a.vol(blob([(-50, 50), (-30, 28), (4, 24), (36, 44), (36, 52), (4, 74), (-30, 70)]), body, edge=8)
    for u in range(-12, 30, 12):
        a.flat(el(u, 40, 3.6), dot)
        a.flat(el(u + 4, 58, 3.6), dot)
    a.line('M-20 32Q-10 50 -20 68', dot, 3.4)
    a.flat(el(-34, 44, 7), '#FFFFFF')
    a.flat(el(-35, 44, 3.8), '#2A2036')


def shells():
    a = Food()
    a.drop(2, 0, 52, 9, 0.34, 5)
    for x, y, s, colour in ((-26, -4, 1, ('#FFE4D8', '#F8A890', '#C8604E')), (26, 0, 0.8, ('#FFF6DC', '#F6D08A', '#C0903E'))):
        a.group(f'translate({x} {y}) scale({s})')
        a.clay(
            blob([(-34, -22), (-24, -46), (0, -54), (24, -46), (34, -22), (14, 0), (-14, 0)]),
            colour,
            soft=8,
            inside=lambda: [a.line(f'M0 2L{u} -56', colour[2], 3, 0.6) for u in (-44, -22, 0, 22, 44)],
        )
        a.end()
    return a


D['wooden-fish'], D['shells'] = hung(wooden_fish, 134, ('#FFF0C8', '#E8C890', '#A8844A')), shells()

D['table-end'] = table_end('globe -84 mexico', 'cactus 36')

save_restaurant('048-specialty', D, sys.argv[1:])
