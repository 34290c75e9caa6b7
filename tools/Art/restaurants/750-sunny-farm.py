"""The farm: three beds, a watering can, hens and their nests, coconut shakes, a cow."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn, filled
from food.event_sweets import ICING, MILK, PINK, SILVER, heart
from food.shapes import bead, hsh, leaf, scatter, specks
from food.station import lock
from food.ware import crate, within
from kitchen.parts import glass

SOIL = ('#B07850', '#7C4A2E', '#46241A')
WET = ('#8A5A3E', '#553020', '#2E1610')
PLANK = ('#F2C490', '#C88A4E', '#7E4C26')
STRAW = ('#FFF0A8', '#EEC458', '#A87A24')
CARROT = ('#FFC07A', '#FA8424', '#B84A10')
TOMATO = ('#FF9A84', '#EC3A30', '#9C1420')
PUMPKIN = ('#FFD07A', '#F5962A', '#B25A10')
GREEN = ('#B8EC7A', '#5CB644', '#267038')
FEATHER = ('#FFFFFF', '#FFF4E2', '#D8BC9C')
COMB = ('#FF8A7A', '#E62E34', '#98101E')
BEAK = ('#FFDC7A', '#F9A61E', '#B86808')
HIDE = ('#FFFFFF', '#FBF4EE', '#C8B4B4')
PATCH = ('#B88464', '#7E4E38', '#46261C')
MUZZLE = ('#FFE0DC', '#FFB8B4', '#D87C80')
SHELL = ('#C08A5C', '#7E4E30', '#42241A')
COCO = ('#FFFFFA', '#FFF8E8', '#DCCCB0')
CLOTH = ('#FFFFFF', '#FDF2EA', '#D8B8A4')
SKY = ('#C8F0FF', '#62BCE8', '#2468A4')
D = {}


# A plot: (0, 0) is where the plant stands


def plot(a, soil=SOIL):
    a.drop(2, 34, 66, 14, 0.34, 5)
    a.vol(
        rr(-68, -26, 136, 66, 20),
        PLANK,
        edge=6,
        flat=0.6,
        inner=lambda a: [a.line(f'M{x} 26v14', '#7E4C26', 3, 0.5) for x in range(-46, 60, 30)],
    )
    a.vol(rr(-66, -30, 132, 56, 19), 'trim', edge=5)
    a.hole(rr(-58, -25, 116, 45, 15), soil, edge=7)
    a.clay(blob([(-54, 2), (-40, -14), (-14, -20), (14, -18), (42, -14), (54, 2), (40, 16), (0, 19), (-40, 16)]), soil, soft=9, light=0.5)
    [a.flat(el(x, y, 4.4, 2.6), ramp(soil)[2], 0.6) for x, y in scatter(0, 0, 44, 13, 13, 5)]
    [a.line(f'M{x} {y}q16 -5 30 0', ramp(soil)[0], 2.6, 0.4) for x, y in ((-44, -6), (2, -10), (-16, 8), (16, 5))]


def sprig(a, x, y, s, c=GREEN, count=5):
    for i in range(count):
        t = -90 + (i - (count - 1) / 2) * 34
        leaf(a, x, y, s * (1.15 - abs(i - (count - 1) / 2) * 0.12), s * 0.38, t, c, shadow=False)


def feathery(a, x, y, s):
    for t in (-128, -108, -88, -68, -48):
        u, v = math.cos(math.radians(t)), math.sin(math.radians(t))
        a.line(f'M{n(x)} {n(y)}Q{n(x + u * s * 0.4)} {n(y + v * s * 0.7)} {n(x + u * s)} {n(y + v * s)}', GREEN[2], s * 0.1)
        a.line(f'M{n(x)} {n(y)}Q{n(x + u * s * 0.4)} {n(y + v * s * 0.7)} {n(x + u * s)} {n(y + v * s)}', GREEN[1], s * 0.07)
        for q in (0.5, 0.75, 1):
            bead(a, x + u * s * q, y + v * s * q, s * 0.14, s * 0.1, GREEN, t)


def carrot(a, x, y, l, turn=0, top=True):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    if top:
        feathery(a, 0, -l * 0.4, l * 0.5)
    d = f'M{n(-l * 0.2)} {n(-l * 0.34)}C{n(-l * 0.2)} {n(-l * 0.5)} {n(l * 0.2)} {n(-l * 0.5)} {n(l * 0.2)} {n(-l * 0.34)}C{n(l * 0.17)} {n(l * 0.1)} {n(l * 0.07)} {n(l * 0.46)} 0 {n(l * 0.52)}C{n(-l * 0.07)} {n(l * 0.46)} {n(-l * 0.17)} {n(l * 0.1)} {n(-l * 0.2)} {n(-l * 0.34)}Z'
    a.flat(d, SHADE, 0.3, 3, ' transform="translate(3 5)"')
    a.clay(
        d,
        CARROT,
        soft=l * 0.08,
        inside=lambda: [
            a.line(f'M{n(u * l)} {n(v * l)}h{n(l * 0.1)}', CARROT[2], l * 0.025, 0.6)
            for u, v in ((-0.18, -0.2), (0.05, -0.08), (-0.12, 0.06), (0.0, 0.2))
        ],
    )
    a.gloss(-l * 0.09, -l * 0.2, l * 0.03, l * 0.12, 4, 0.7)
    a.end()


def tomato(a, x, y, r, star=True):
    a.flat(el(x + 2, y + r * 0.8, r * 0.9, r * 0.3), SHADE, 0.34, 4)
    a.clay(
        blob(
            [
                (x - r, y),
                (x - r * 0.76, y - r * 0.66),
                (x - r * 0.2, y - r * 0.8),
                (x + r * 0.2, y - r * 0.8),
                (x + r * 0.76, y - r * 0.66),
                (x + r, y),
                (x + r * 0.72, y + r * 0.7),
                (x, y + r * 0.9),
                (x - r * 0.72, y + r * 0.7),
            ]
        ),
        TOMATO,
        soft=r * 0.3,
        light=0.7,
    )
    a.gloss(x - r * 0.42, y - r * 0.3, r * 0.2, r * 0.12, -34, 0.8)
    if star:
        [leaf(a, x, y - r * 0.72, r * 0.62, r * 0.22, t, GREEN, False, False) for t in (200, 160, 110, 60, 20, -20)]
        a.line(f'M{n(x)} {n(y - r * 0.72)}v{n(-r * 0.3)}', GREEN[2], r * 0.12)


def pumpkin(a, x, y, r):
    a.flat(el(x + 3, y + r * 0.66, r * 1.06, r * 0.3), SHADE, 0.36, 5)
    for u, w in ((-0.62, 0.5), (0.62, 0.5), (-0.32, 0.56), (0.32, 0.56), (0, 0.5)):
        a.clay(el(x + u * r, y, w * r, r * (0.78 - abs(u) * 0.12)), PUMPKIN, soft=r * 0.16, light=0.55)
    a.pipe(f'M{n(x)} {n(y - r * 0.66)}Q{n(x)} {n(y - r)} {n(x + r * 0.26)} {n(y - r * 1.1)}', GREEN, r * 0.2)
    leaf(a, x + r * 0.1, y - r * 0.7, r * 0.6, r * 0.34, 10, GREEN, shadow=False)
    a.gloss(x - r * 0.5, y - r * 0.34, r * 0.1, r * 0.2, 14, 0.7)


D.update(
    {
        'plot': drawn(plot),
        'plot-locked': drawn(
            lambda a: (
                plot(a, ('#C8B098', '#9C8068', '#64503E')),
                [
                    a.clay(el(x, y, r, r * 0.7), ('#F4F1F6', '#C8C0D2', '#847A96'), soft=4)
                    for x, y, r in ((-34, -2, 15), (36, 4, 13), (-14, 9, 9))
                ],
                lock(a, 4, -12, 0.72),
            )
        ),
        'seedling': drawn(
            lambda a: (
                a.flat(el(2, 4, 18, 7), SHADE, 0.3, 3),
                a.clay(el(0, 1, 21, 9), WET, soft=4),
                a.line('M0 0Q-2 -14 0 -24', GREEN[2], 5),
                leaf(a, 0, -20, 30, 15, -150, GREEN),
                leaf(a, 0, -22, 30, 15, -30, GREEN),
            )
        ),
        'wants-water': drawn(
            lambda a: (
                a.drop(2, 26, 24, 6, 0.3, 4),
                a.vol('M-34 -40Q-34 -56 -18 -56H18Q34 -56 34 -40V-8Q34 8 18 8H10L0 22L-10 8H-18Q-34 8 -34 -8Z', ICING, edge=4),
                a.clay('M0 -48C10 -32 18 -24 18 -13A18 17 0 0 1 -18 -13C-18 -24 -10 -32 0 -48Z', SKY, soft=6, light=0.7),
                a.gloss(-7, -12, 3, 6, 20, 0.9),
            )
        ),
        'shovel': drawn(
            lambda a: (
                a.pipe('M0 -96V-30', PLANK, 9),
                a.pipe('M-14 -98H14', PLANK, 9),
                a.clay('M-19 -36H19V-8Q16 12 0 20Q-16 12 -19 -8Z', SILVER, soft=6),
            )
        ),
        'carrots': drawn(lambda a: [carrot(a, x, y, 84, t) for x, y, t in ((-30, 8, 16), (32, 8, -16), (0, 14, 0))]),
        'carrots-raw': drawn(lambda a: feathery(a, 0, 4, 34)),
        'carrots-grill': drawn(
            lambda a: [
                (
                    feathery(a, x, y - 8, 36),
                    a.clay(
                        blob([(x - 17, y + 5), (x - 15, y - 11), (x, y - 16), (x + 15, y - 11), (x + 17, y + 5), (x, y + 12)]),
                        CARROT,
                        soft=6,
                    ),
                    a.line(f'M{x - 13} {y + 2}h8M{x + 4} {y + 5}h8', CARROT[2], 2, 0.6),
                    a.gloss(x - 5, y - 7, 4, 2.6, 0, 0.7),
                )
                for x, y in ((-33, 2), (33, 2), (0, 8))
            ]
        ),
        'tomatoes': drawn(lambda a: [tomato(a, x, y, r) for x, y, r in ((-34, 12, 32), (34, 12, 32), (0, 24, 34))]),
        'tomatoes-raw': drawn(
            lambda a: (a.line('M0 6V-34', GREEN[2], 5), sprig(a, 0, -10, 30), bead(a, -10, -12, 6, 6, GREEN), bead(a, 12, -18, 6, 6, GREEN))
        ),
        'tomatoes-grill': drawn(
            lambda a: (
                a.line('M0 10V-62', '#A8703C', 6),
                sprig(a, 0, -18, 42),
                sprig(a, 0, -42, 30),
                [tomato(a, x, y, 13, False) for x, y in ((-24, -8), (24, -12), (-12, -34), (15, -40), (0, -4))],
            )
        ),
        'pumpkins': drawn(lambda a: pumpkin(a, 0, 8, 58)),
        'pumpkins-raw': drawn(lambda a: (sprig(a, -14, 6, 26), sprig(a, 16, 8, 24), bead(a, 0, 2, 9, 8, GREEN))),
        'pumpkins-grill': drawn(lambda a: (sprig(a, -34, 8, 28), sprig(a, 36, 8, 26), pumpkin(a, 0, -6, 32))),
    }
)


# Egg and corn on the vegetables


def fried(a):
    a.clay(
        blob([(-52, -8), (-40, -26), (-14, -30), (8, -36), (36, -28), (52, -10), (44, 8), (20, 12), (2, 20), (-24, 14), (-46, 8)]),
        ('#FFFFFF', '#FFFCF6', '#DCD0C8'),
        soft=8,
        light=0.6,
    )
    a.clay(el(2, -14, 21, 15), ('#FFE27A', '#FFB01E', '#D87208'), soft=6, light=0.7)
    a.gloss(-5, -20, 6, 3, -20, 0.9)


def egg(a, x, y, r, c=('#FFF8EC', '#FBDDB8', '#C8946A')):
    a.flat(el(x + 2, y + r * 0.9, r * 0.8, r * 0.26), SHADE, 0.34, 3)
    a.clay(
        f'M{n(x)} {n(y - r * 1.3)}C{n(x + r * 0.7)} {n(y - r * 1.3)} {n(x + r)} {n(y - r * 0.2)} {n(x + r)} {n(y + r * 0.14)}A{n(r)} {n(r * 0.9)} 0 0 1 {n(x - r)} {n(y + r * 0.14)}C{n(x - r)} {n(y - r * 0.2)} {n(x - r * 0.7)} {n(y - r * 1.3)} {n(x)} {n(y - r * 1.3)}Z',
        c,
        soft=r * 0.3,
    )
    a.gloss(x - r * 0.36, y - r * 0.5, r * 0.16, r * 0.3, 16, 0.8)


D.update(
    {
        'fried-egg': drawn(lambda a: (a.group('translate(0 -14) scale(.94)'), fried(a), a.end())),
        'fried-egg-portion': drawn(lambda a: egg(a, 0, 0, 26)),
        'corn': drawn(
            lambda a: [
                bead(a, x, y, 7, 5.6, 'corn', t * 31)
                for t, (x, y) in enumerate(
                    ((-46, 12), (-34, 24), (-16, 30), (4, 32), (22, 28), (38, 20), (48, 8), (-26, 36), (12, 40), (32, 34), (-40, 2))
                )
            ]
        ),
    }
)


# Hens


def hen(a):
    """Her body; head and wing move."""
    a.drop(2, 62, 54, 12, 0.34, 5)
    for x in (-14, 14):
        a.line(f'M{x} 40V60M{x - 9} 62L{x} 58L{x + 9} 62', BEAK[2], 6)
        a.line(f'M{x} 40V59', BEAK[1], 4)
    for t, l in ((-52, 46), (-34, 50), (-16, 44)):
        a.group(f'translate(40 -6) rotate({t})')
        a.clay(rr(-6, -11, l, 21, 10), FEATHER, soft=5)
        a.end()
    a.clay('M-52 -10C-56 34 -30 50 4 50S60 30 58 -8C54 -34 30 -28 6 -22S-44 -44 -52 -10Z', FEATHER, soft=13, light=0.6)
    [a.line(f'M{x} {y}q6 7 12 0', '#D8BC9C', 2.6, 0.6) for x, y in ((-28, 20), (-10, 28), (-34, 6), (10, 34))]


def hen_head(a):
    """It turns about her neck."""
    for x, r in ((-6, 9), (4, 11), (14, 8)):
        a.clay(el(x, -51 + abs(x - 4) * 0.4, r, r), COMB, soft=3)
    a.clay('M-24 8C-32 -20 -24 -46 0 -46S30 -28 26 8Q0 22 -24 8Z', FEATHER, soft=9)
    a.clay('M-22 -24L-44 -15L-22 -8Z', BEAK, soft=3)
    a.clay(el(-20, -1, 6, 9), COMB, soft=2)
    a.flat(el(-9, -24, 5, 6.4), '#2A1C30')
    a.flat(el(-10.6, -26.4, 1.8, 2), '#FFFFFF')
    a.flat(el(2, -14, 6, 4), '#FF9A9A', 0.5, 1)


def nest(a):
    a.drop(2, 40, 56, 12, 0.34, 5)
    a.vol(basin(0, -4, 56, 42, 20, 0.6), PLANK, edge=6)
    R = hsh(7)
    for i in range(46):
        t = R.uniform(0, math.pi * 2)
        x, y = math.cos(t) * 47, -4 + math.sin(t) * 16
        u = R.uniform(-0.7, 0.7)
        a.line(f'M{n(x)} {n(y)}l{n(math.cos(t + 1.5 + u) * 22)} {n(math.sin(t + 1.5 + u) * 9)}', STRAW[i % 3], 4.4)
    a.hole(el(0, -4, 37, 11), ('#E8C060', '#B88A34', '#7A5618'), edge=5, opacity=0.5)


def trough(a):
    a.drop(2, 30, 206, 12, 0.34, 6)
    a.vol(rr(-204, -14, 408, 42, 16), PLANK, edge=7, flat=0.6)
    a.vol(rr(-206, -22, 412, 24, 11), 'trim', edge=5)
    a.hole(rr(-194, -18, 388, 15, 7), PLANK, edge=4, opacity=0.5)
    [bead(a, x, -12 + i % 2 * 4, 6, 4.4, 'corn', i * 37) for i, x in enumerate(range(-184, 186, 11))]


D.update(
    {
        'hen': drawn(hen),
        'hen-head': drawn(hen_head),
        'hen-wing': drawn(
            lambda a: (
                a.clay('M-26 -8C-18 -24 22 -24 30 -6Q34 12 16 16T-10 12T-26 -8Z', ('#FFFFFF', '#FBE6CC', '#C8A07C'), soft=7),
                [a.line(f'M{x} 6q5 6 10 0', '#C8A07C', 2.6, 0.7) for x in (-12, 2, 14)],
            )
        ),
        'nest': drawn(nest),
        'feed-trough': drawn(trough),
    }
)


# The watering can


def can(a):
    a.pipe('M-30 -34C-64 -78 30 -100 44 -38', 'trim', 10)
    a.pipe('M38 -16L78 -52', SKY, 15)
    a.vol(el(84, -58, 20, 11), 'trim', edge=4)
    [a.flat(el(84 + u, -60 + v, 2, 1.6), '#3A5A86') for u, v in ((-9, 0), (-2, -3), (6, -1), (0, 3), (10, 2))]
    a.clay(
        tub(0, -34, 44, 40, 62, 14),
        SKY,
        soft=13,
        light=0.6,
        inside=lambda: (
            a.line('M-60 12Q0 30 60 12', '#FFFFFF', 6, 0.8),
            a.flat(el(0, -4, 15, 15), '#FFD84A'),
            a.flat(el(0, -4, 7, 7), '#FFF6C0'),
        ),
    )
    a.vol(el(0, -34, 45, 13), 'trim', edge=4)
    a.hole(el(0, -34, 36, 9), SKY, edge=5)


D.update(
    {
        'watering-can': drawn(lambda a: (a.drop(2, 34, 48, 11, 0.36, 5), can(a))),
        'flying-can': drawn(can),
        'water-drops': drawn(
            lambda a: [
                a.clay(
                    f'M{x} {y - 10}Q{x + 7} {y} {x + 5} {y + 4}A6 6 0 0 1 {x - 5} {y + 4}Q{x - 7} {y} {x} {y - 10}Z', SKY, soft=2, light=0.8
                )
                for x, y in ((-18, 0), (0, -8), (18, 2), (-9, 22), (10, 24), (-20, 40), (2, 44), (21, 38))
            ]
        ),
    }
)


# Coconut shake


def half_shell(a, full=True):
    a.drop(2, 42, 44, 10, 0.34, 4)
    a.clay(
        basin(0, -16, 48, 58, 17, 0.5),
        SHELL,
        soft=11,
        inside=lambda: [a.line(f'M{x} -20q{n(-x * 0.2)} 40 {n(-x * 0.3)} 70', SHELL[0], 2, 0.35) for x in range(-40, 41, 9)],
    )
    a.clay(el(0, -16, 48, 17), COCO, soft=4)
    a.hole(el(0, -15, 40, 13), COCO, edge=5, opacity=0.4)
    if full:
        a.clay(el(0, -14, 39, 12), ('#FFFFFF', '#FFF4DA', '#E2C898'), soft=5)
        a.pipe('M12 -16L32 -78', PINK, 7)
        a.group('translate(-20 -26)')
        a.clay(el(0, 0, 13, 11), CARROT, soft=3)
        a.flat(el(0, 0, 9, 7.6), '#FFE0A0')
        a.end()
        leaf(a, -4, -22, 30, 13, -150, GREEN)
        a.flat(el(6, -13, 5, 2), '#FFFFFF', 0.9)


def palm_blender(a):
    """The shell stands at (0, 0) under the spout."""
    a.drop(3, 92, 108, 14, 0.38, 7)
    a.vol(rr(-106, 34, 212, 58, 24), ('#FFE7A0', '#F6B93A', '#B0741A'), edge=10, flat=0.5)
    a.vol(rr(-74, 56, 148, 24, 11), MILK, edge=4)
    [a.vol(el(x, 68, 7), c, edge=2) for x, c in ((-48, 'tomato'), (-26, 'leaf'), (-4, 'sea'))]
    a.vol(rr(22, 60, 44, 16, 6), 'iron', edge=3)
    a.vol(rr(64, -150, 30, 190, 13), 'trim', edge=6)
    a.vol(rr(-52, -104, 148, 32, 14), 'trim', edge=6)
    a.vol(rr(-14, -80, 28, 20, 7), SILVER, edge=4)
    tank = 'M-56 -214H56L44 -104H-44Z'
    a.flat(tank, '#EAF8FC', 0.85)
    within(
        a,
        tank,
        lambda: (
            a.clay('M-70 -180Q-20 -190 10 -180T70 -182V-100H-70Z', COCO, soft=12),
            [a.clay(el(x, y, 12, 9), COCO, soft=3) for x, y in ((-24, -182), (6, -188), (28, -178))],
        ),
    )
    glass(a, tank, 7, 0.06)
    a.shine('M-42 -196L-34 -130', 7, 0.8)
    a.vol(rr(-62, -226, 124, 18, 8), 'trim', edge=5)
    for t in (-160, -130, -90, -50, -20):
        leaf(a, 0, -226, 62, 19, t, GREEN, shadow=False)


def coco_tray(a):
    """A board with a palm leaf on it."""
    a.drop(2, 42, 152, 13, 0.34, 6)
    a.vol(rr(-154, -12, 308, 54, 26), 'trim', edge=6)
    a.vol(
        rr(-149, -20, 298, 50, 24),
        PLANK,
        edge=7,
        flat=0.6,
        inner=lambda a: [a.line(f'M-150 {y}Q0 {y + 6} 150 {y}', '#7E4C26', 2.4, 0.3) for y in (-8, 4, 16)],
    )
    leaf_ = 'M-138 6C-96 -26 70 -28 140 -2C84 30 -92 34 -138 6Z'
    a.flat(leaf_, SHADE, 0.3, 3, ' transform="translate(1 4)"')
    a.clay(
        leaf_,
        GREEN,
        soft=8,
        inside=lambda: a.line(
            'M-136 6Q0 -2 140 -2' + ''.join(f'M{x} 2q16 {s * 10} 40 {s * 24}' for x in range(-116, 110, 22) for s in (-1, 1)),
            GREEN[0],
            3,
            0.7,
        ),
    )


D.update(
    {
        'coco-shake': drawn(half_shell),
        'coco-shake-raw': drawn(lambda a: half_shell(a, False)),
        'coco-shake-grill': drawn(half_shell),
        'coco-blender': drawn(palm_blender, 620, 800),
        'coco-stream': drawn(lambda a: a.line('M0 0V46', '#FFF4DA', 10)),
        'coco-tray': drawn(coco_tray),
    }
)


# The cow


def cow(a):
    a.drop(4, 122, 176, 20, 0.38, 9)
    for x in (-96, -50, 84, 124):
        a.vol(rr(x - 17, 40, 34, 80, 13), HIDE, edge=7)
        a.vol(rr(x - 18, 98, 36, 24, 9), PATCH, edge=4)
    body = 'M-146 -16C-152 -88 -94 -104 -10 -102S150 -108 156 -20C160 52 110 78 20 78S-140 66 -146 -16Z'
    a.clay(
        body,
        HIDE,
        soft=24,
        light=0.6,
        inside=lambda: [
            a.clay(blob(p), PATCH, soft=12)
            for p in (
                [(-40, -120), (30, -120), (44, -66), (12, -34), (-34, -46)],
                [(92, -60), (170, -70), (176, 20), (124, 30), (96, -6)],
                [(-90, 20), (-50, 6), (-22, 34), (-40, 90), (-104, 80)],
            )
        ],
    )
    a.clay('M0 62Q8 96 40 96T80 62Q40 76 0 62Z', MUZZLE, soft=7)
    [a.clay(rr(x, 86, 11, 22, 5), MUZZLE, soft=3) for x in (18, 34, 50)]


def cow_head(a):
    """It nods about her neck."""
    for s in (-1, 1):
        a.clay(f'M{s * 40} -42Q{s * 84} -62 {s * 92} -36Q{s * 78} -16 {s * 42} -20Z', PATCH, soft=6)
        a.clay(f'M{s * 24} -58Q{s * 30} -92 {s * 50} -96Q{s * 52} -76 {s * 40} -52Z', ('#FFFDF0', '#F2E0BC', '#B8986A'), soft=4)
    a.clay(
        'M-52 -20C-56 -66 -30 -74 0 -74S56 -66 52 -20C50 20 38 40 0 40S-50 20 -52 -20Z',
        HIDE,
        soft=14,
        inside=lambda: a.clay(blob([(4, -90), (64, -90), (70, -10), (32, 2), (10, -30)]), PATCH, soft=8),
    )
    a.clay(el(0, 26, 50, 32), MUZZLE, soft=10)
    [a.flat(el(x, 20, 6, 8), '#B05A64', 0.8) for x in (-18, 18)]
    a.line('M-18 40Q0 52 18 40', '#B05A64', 4)
    for x in (-23, 23):
        a.flat(el(x, -22, 9, 11), '#FFFFFF')
        a.flat(el(x, -20, 7, 9.4), '#2A1C30')
        a.flat(el(x - 2.6, -24, 2.8, 3), '#FFFFFF')
    a.group('translate(34 -60)')
    [a.clay(el(math.cos(t) * 10, math.sin(t) * 10, 7.6), ICING, soft=2) for t in (i * math.pi / 3 for i in range(6))]
    a.ball(0, 0, 7, 'honey')
    a.end()


def bucket(a):
    a.drop(2, 34, 42, 10, 0.36, 4)
    a.clay('M-40 -24H40L32 32Q0 42 -32 32Z', SILVER, soft=9, inside=lambda: a.line('M-50 10Q0 22 50 10', '#8390AC', 4, 0.5))
    a.vol(el(0, -24, 41, 11), 'trim', edge=4)
    a.hole(el(0, -24, 34, 8), SILVER, edge=4)


D.update(
    {
        'cow': drawn(cow, 700, 600),
        'cow-head': drawn(cow_head),
        'cow-tail': drawn(lambda a: (a.pipe('M0 0C22 4 26 30 20 58', HIDE, 10), a.clay(el(20, 68, 11, 17), PATCH, soft=4))),
        'milk-bucket': drawn(bucket),
        'milk-in-bucket': drawn(lambda a: (a.clay(el(0, -23, 33, 7.6), MILK, soft=3), a.flat(el(-8, -24, 7, 2), '#FFFFFF'))),
        'milk-jet': drawn(lambda a: (a.line('M-8 0L-4 26', '#FFFFFF', 4.4), a.line('M8 0L4 26', '#FFFFFF', 4.4))),
    }
)

BOTTLE = 'M-17 -108H17V-84Q17 -74 28 -62Q36 -52 36 -40V12Q36 24 24 24H-24Q-36 24 -36 12V-40Q-36 -52 -28 -62Q-17 -74 -17 -84Z'
D.update(
    {
        'empty-bottle': drawn(
            lambda a: (
                a.drop(2, 24, 38, 9, 0.34, 4),
                a.vol(rr(-46, 8, 92, 26, 11), 'trim', edge=5),
                a.flat(BOTTLE, '#E4F4FA', 0.7),
                glass(a, BOTTLE, 5, 0.06),
                a.shine('M-24 -44V6', 5, 0.8),
                a.line(el(0, -108, 17, 4), '#FFFFFF', 3, 0.9),
            )
        ),
        'fresh-milk': drawn(
            lambda a: (
                within(a, BOTTLE, lambda: a.clay('M-50 -80H50V40H-50Z', MILK, soft=9)),
                glass(a, BOTTLE, 5, 0.03),
                a.clay(el(2, -14, 20, 19), SKY, soft=4),
                a.clay(heart(2, -14, 10, 1), ICING, soft=2),
                a.shine('M-25 -44V4', 5, 0.9),
                a.vol(rr(-20, -118, 40, 18, 7), COMB, edge=4),
            )
        ),
    }
)


# What the player taps


def seeds(c, draw):
    """The bag has the crop's colour, and shows it as large as it can."""

    def bag(a):
        a.drop(2, -2, 50, 11, 0.36, 5)
        a.clay(blob([(-46, -2), (-52, -40), (-42, -82), (-22, -92), (22, -92), (42, -82), (52, -40), (46, -2), (0, 3)]), c, soft=11)
        a.clay(blob([(-28, -88), (-34, -108), (-12, -102), (2, -112), (16, -102), (34, -108), (28, -88), (0, -82)]), c, soft=5)
        a.pipe('M-27 -90Q0 -82 27 -90', ('#FFF3DC', '#EBD0A4', '#B08A5A'), 7)
        a.vol(el(0, -42, 43, 38), ICING, edge=4)
        a.group('translate(0 -42) scale(1.6) translate(0 42)')
        draw(a)
        a.end()

    return drawn(bag, 520, 460)


def corn_sack(a):
    a.drop(2, -2, 74, 13, 0.38, 6)
    a.clay(
        blob([(-70, -4), (-76, -40), (-62, -78), (62, -78), (76, -40), (70, -4), (0, 4)]),
        ('#F6D8A4', '#CFA066', '#8A6234'),
        soft=14,
        inside=lambda: [a.line(f'M{x} -90V10', '#8A6234', 2, 0.2) for x in range(-70, 71, 10)],
    )
    a.clay(el(0, -76, 62, 20), ('#E2BC84', '#B88A50', '#7A5428'), soft=5)
    a.clay(blob([(-54, -76), (-32, -96), (0, -106), (32, -96), (54, -76), (0, -62)]), 'corn', soft=8)
    [bead(a, x, y, 6.4, 5, 'corn', i * 37) for i, (x, y) in enumerate(scatter(0, -82, 44, 15, 24, 4))]
    a.vol(el(0, -34, 30, 24), ICING, edge=4)
    a.group('translate(6 -26) scale(.46)')
    hen_head(a)
    a.end()


D.update(
    {
        'supply-carrots': seeds('leaf', lambda a: carrot(a, 0, -38, 40, 14)),
        'supply-tomatoes': seeds(TOMATO, lambda a: tomato(a, 0, -40, 17)),
        'supply-pumpkins': seeds(PUMPKIN, lambda a: pumpkin(a, 0, -40, 19)),
        'supply-corn': drawn(corn_sack, 520, 460),
        'supply-coco-shake': filled(
            crate,
            180,
            lambda a, x, y, rx, ry: [
                (
                    a.clay(el(x + u, y + v, 26, 23), SHELL, soft=7),
                    [a.flat(el(x + u + p, y + v - 6 + q, 3), '#2E1610') for p, q in ((-5, 0), (5, 0), (0, 7))],
                    a.gloss(x + u - 10, y + v - 10, 5, 3, -30, 0.5),
                )
                for u, v in ((-46, -8), (0, -14), (46, -8), (-24, 8), (24, 8))
            ],
        ),
        'farm-plate': drawn(
            lambda a: (
                a.flat(poly([(-84, 10), (0, -22), (84, 10), (0, 50)], 12), SHADE, 0.3, 4),
                a.vol(
                    poly([(-84, 4), (0, -26), (84, 4), (0, 44)], 12),
                    CLOTH,
                    edge=4,
                    inner=lambda a: [
                        (a.flat(f'M{u} -30l84 34l-12 6l-84 -34Z', '#F0523D', 0.5), a.flat(f'M{-u} -30l-84 34l12 6l84 -34Z', '#F0523D', 0.4))
                        for u in range(-72, 60, 28)
                    ],
                ),
                a.vol(el(0, 20, 68, 25), 'trim', edge=5),
                a.vol(
                    el(0, 16, 66, 23), PLANK, edge=5, inner=lambda a: [a.line(el(0, 16, r, r * 0.35), '#7E4C26', 2, 0.3) for r in (22, 40)]
                ),
            )
        ),
    }
)


# In the yard


def sunflowers(a):
    a.drop(2, 2, 60, 12, 0.34, 5)
    for x, y, r, t in ((-34, -150, 30, -8), (30, -184, 34, 8), (4, -110, 25, 0)):
        a.pipe(f'M{x * 0.4} -6Q{x * 0.5} {y * 0.5} {x} {y + 8}', GREEN, 8)
        leaf(a, x * 0.6, y * 0.46, 34, 17, 200 if x < 0 else -20, GREEN)
        for i in range(14):
            q = math.radians(i * 360 / 14 + t)
            a.clay(
                el(x + math.cos(q) * r * 0.78, y + math.sin(q) * r * 0.78, r * 0.3, r * 0.3),
                ('#FFF08A', '#FFC21E', '#D88608'),
                soft=r * 0.08,
            )
        a.clay(el(x, y, r * 0.56), SHELL, soft=r * 0.14)
        specks(a, x, y, r * 0.44, r * 0.44, 14, '#E8B070', 2, 3, 0.8)
    a.vol(basin(0, -36, 58, 38, 16, 0.7), PLANK, edge=6)
    a.vol(ring(0, -36, 58, 16, 5, 4), 'trim', edge=2, rule='evenodd')


D['sunflowers'] = drawn(sunflowers, 520, 700)

LAWN = ('#DFF7B6', '#A9DD80', '#62AE56')
HAY = ('#FFF2BC', '#F6D884', '#CFA04A')
FENCE = ('#FFFFFF', '#FFF8EC', '#D8C4B4')


def tufts(a, spots, c, tall=22, w=5):
    """Blades in threes: one line for all of them."""
    a.line(
        ''.join(
            f'M{n(x - 4)} {n(y)}q-2 {n(-tall * 0.5)} -9 {n(-tall * 0.7)}M{n(x)} {n(y)}v{n(-tall)}M{n(x + 4)} {n(y)}q2 {n(-tall * 0.5)} 9 {n(-tall * 0.66)}'
            for x, y in spots
        ),
        c,
        w,
    )


def ground_(a, w, h, c, seed):
    """A patch of ground whose edge is overgrown."""
    R = hsh(seed)
    d = rr(-w / 2, -h / 2, w, h, 74)
    a.flat(d, SHADE, 0.3, 8, ' transform="translate(2 9)"')
    edge = [
        (x, y)
        for q in range(int(w / 17))
        for x, y in ((-w / 2 + 40 + q * (w - 80) / (w / 17), h / 2 + 2), (-w / 2 + 40 + q * (w - 80) / (w / 17), -h / 2 + 6))
    ]
    edge = [(x + R.uniform(-4, 4), y + R.uniform(-4, 5)) for x, y in edge]
    tufts(a, edge, c[2], 20, 6)
    a.clay(
        d,
        c,
        soft=22,
        shade=0.5,
        light=0.6,
        inside=lambda: [
            a.flat(el(R.uniform(-0.45, 0.45) * w, R.uniform(-0.45, 0.45) * h, R.uniform(50, 110), R.uniform(18, 34)), c[0], 0.34, 9)
            for _ in range(12)
        ],
    )
    tufts(a, [(x, y + 4) for x, y in edge if y > -h / 2 + 20], c[1], 17, 5)
    inner = [(R.uniform(-0.45, 0.45) * w, R.uniform(-0.43, 0.46) * h) for _ in range(int(w * h / 7000))]
    tufts(a, inner, c[2], 13, 3.4)
    tufts(a, [(x - 1, y - 1) for x, y in inner], c[0], 12, 2)


def fence(a, w, y, tall=92):
    a.drop(0, y + 2, w / 2, 9, 0.3, 5)
    for v in (0.36, 0.72):
        a.vol(rr(-w / 2 + 6, y - tall * v - 7, w - 12, 15, 6), FENCE, edge=3)
    for i in range(round(w / 46)):
        x = -w / 2 + (i + 0.5) * w / round(w / 46)
        a.vol(
            poly([(x - 13, y), (x - 13, y - tall + 12), (x, y - tall - 4), (x + 13, y - tall + 12), (x + 13, y)], 5),
            FENCE,
            edge=4,
            flat=0.6,
        )


def daisies(a, spots):
    for x, y in spots:
        [a.flat(el(x + math.cos(t) * 6.4, y + math.sin(t) * 5, 4.6, 4), '#FFFFFF') for t in (i * math.pi / 3 for i in range(6))]
        a.flat(el(x, y, 4, 3.4), '#FFC21E')


def hen_yard(a):
    ground_(a, 478, 580, HAY, 5)
    R = hsh(3)
    for c in STRAW:
        a.line(
            ''.join(
                f'M{n(R.uniform(-0.44, 0.44) * 478)} {n(R.uniform(-0.42, 0.44) * 580)}l{n(R.uniform(-26, 26))} {n(R.uniform(-9, 9))}'
                for _ in range(44)
            ),
            c,
            4,
        )
    fence(a, 430, -232)


D.update(
    {
        'kitchen-garden': drawn(
            lambda a: (
                ground_(a, 712, 592, LAWN, 2),
                fence(a, 660, -246),
                daisies(a, ((-330, 250), (-300, 268), (318, 262), (330, 150), (-336, 150), (326, 4))),
            ),
            900,
            1100,
        ),
        'hen-yard': drawn(hen_yard, 700, 1100),
        'meadow': drawn(
            lambda a: (
                ground_(a, 590, 560, LAWN, 8),
                fence(a, 540, -222),
                daisies(a, ((-250, 40), (-226, 62), (244, 60), (-252, 232), (256, 216), (236, 240), (0, 92))),
            ),
            800,
            1100,
        ),
    }
)


def coop(a):
    """The hen house, shut until there are hens."""
    a.drop(3, 46, 214, 16, 0.38, 8)
    a.vol(
        rr(-206, -70, 412, 116, 16),
        ('#FF9A84', '#E2553E', '#98261E'),
        edge=9,
        flat=0.5,
        inner=lambda a: [a.line(f'M{x} -80V50', '#98261E', 3, 0.4) for x in range(-180, 190, 30)],
    )
    for x in (-130, 0, 130):
        a.vol(f'M{x - 40} 44V-6A40 38 0 0 1 {x + 40} -6V44Z', FENCE, edge=4)
        a.hole(f'M{x - 31} 42V-4A31 30 0 0 1 {x + 31} -4V42Z', ('#A8705A', '#6A3A2C', '#34181A'), edge=7)
        a.line(f'M{x - 31} 26H{x + 31}', '#EEC458', 7, 0.9)
    a.flat(poly([(-196, -66), (196, -66), (206, -48), (-206, -48)], 5), SHADE, 0.3, 5)
    a.vol(
        poly([(-232, -62), (-176, -138), (176, -138), (232, -62)], 16),
        PLANK,
        edge=9,
        flat=0.6,
        inner=lambda a: [a.line(f'M-240 {y}H240', '#7E4C26', 3.4, 0.45) for y in (-118, -98, -78)],
    )
    a.vol(rr(-186, -146, 372, 17, 8), 'trim', edge=5)
    lock(a, 0, -92, 1.1)


D['coop'] = drawn(coop, 700, 560)

if __name__ == '__main__':
    save_restaurant('750-sunny-farm', D, sys.argv[1:])
