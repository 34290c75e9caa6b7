"""The terrace on the Ganges: thali, matar paneer, bhel puri in paper, sugar cane juice."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from event.inlay import Light
from food.cookshop import RED, bubbles, drawn, filled, flames, piece, tumbler
from food.delhi import (
    BRASS,
    CLAY,
    LEAF,
    MARIGOLD,
    ROSE,
    SAFFRON,
    STEEL,
    TEAK,
    TURMERIC,
    arcade,
    arch,
    coriander,
    dome_on,
    garland,
    katori,
    marigold,
)
from food.shapes import bead, citrus, cube, disc, leaf, parsley, rice, round_, scatter
from food.station import lock
from food.ware import basket, board, bowl, embed, ground, jar, sights, within

INDIGO = ('#B8B0FF', '#5F4FD8', '#2C1F86')
COPPER_ = ('#FFC49A', '#E0804A', '#96442A')
KORMA = ('#FFF3C8', '#F4CF7E', '#C08A38')
BHARTA = ('#C88AA8', '#8A3E6A', '#4A1A3E')
DAL = ('#FFE884', '#F7B81E', '#C07A0E')
GRAVY = ('#FFA860', '#E8601C', '#9A2E0E')
PANEER = ('#FFFFFF', '#FFF6DE', '#E0BC86')
PEA = ('#C8F58A', '#5FBE3A', '#26762A')
PUFF = ('#FFF6DC', '#F8DC9E', '#CC9A52')
GOLD_RICE = ('#FFF3A0', '#FFCE3E', '#D88A14')
NEWS = ('#FFFDF5', '#F2E6CE', '#C8AE8A')
JUICE = ('#F0F8A0', '#C6DA4A', '#7E9A22')
DAWN = ('#FFB88A', '#F0708A', '#7A3A9A')
D = {}


# Thali: little bowls around a mound of rice


def korma(x, y, rx, ry):
    return lambda a: [bead(a, u, v, 6, 5, PEA if i % 3 else 'carrot') for i, (u, v) in enumerate(scatter(x, y, rx * 0.8, ry * 0.66, 9, 3))]


def bowl_of(kind, a, x, y, r):
    colour = {'korma': KORMA, 'bharta': BHARTA, 'dal': DAL}[kind]
    katori(a, x, y, r, colour, STEEL)
    if kind == 'korma':
        for i, (u, v) in enumerate(scatter(x, y + 1, r * 0.62, r * 0.26, 10, 3)):
            bead(a, u, v, r * 0.15, r * 0.13, PEA if i % 3 else 'carrot')
        a.line(f'M{n(x - r * 0.5)} {n(y)}Q{n(x)} {n(y - r * 0.24)} {n(x + r * 0.5)} {n(y)}', '#FFFFFF', r * 0.08, 0.9)
    elif kind == 'bharta':
        for u, v in scatter(x, y + 1, r * 0.6, r * 0.26, 13, 4):
            a.flat(el(u, v, r * 0.1, r * 0.07), '#D88AB0', 0.7)
        bead(a, x - r * 0.2, y - r * 0.04, r * 0.14, r * 0.11, RED)
        bead(a, x + r * 0.26, y + r * 0.06, r * 0.13, r * 0.1, RED)
        parsley(a, x + r * 0.04, y - r * 0.1, r * 0.26, 2, LEAF)
    else:
        a.line(f'M{n(x - r * 0.5)} {n(y + 2)}Q{n(x - r * 0.1)} {n(y - r * 0.24)} {n(x + r * 0.5)} {n(y + 1)}', '#E8541E', r * 0.1, 0.9)
        a.group(f'translate({n(x + r * 0.1)} {n(y - r * 0.02)}) rotate(-16)')
        a.pipe(f'M{n(-r * 0.34)} 0L{n(r * 0.3)} 0', RED, r * 0.13)
        a.end()
        parsley(a, x - r * 0.26, y + r * 0.06, r * 0.22, 3, LEAF)


def pot_of(colour, kind):
    """The same dish as it simmers in its pot."""
    a = Food()
    a.clay(el(0, 2, 82, 34), colour, soft=9)
    for i, (x, y) in enumerate(scatter(0, 3, 64, 23, 18, 5)):
        if kind == 'korma':
            bead(a, x, y, 8, 7, PEA if i % 3 else 'carrot')
        elif kind == 'bharta':
            a.flat(el(x, y, 8, 5), ('#D88AB0', '#5E1E4A')[i % 2], 0.7)
            i % 5 or bead(a, x, y, 8, 7, RED)
        else:
            a.flat(el(x, y, 7, 4.4), '#FFF3B0', 0.8)
            i % 6 or a.pipe(f'M{n(x - 9)} {n(y)}h18', RED, 5)
    return a.shine('M-62 -4Q-42 -19 -10 -22', 5, 0.75)


def chapati():
    a = Food()
    for x, y, t in ((-82, 18, -12), (-74, 34, 2)):
        a.group(f'translate({x} {y}) rotate({t}) scale(1.36)')
        edge = 'M-34 12Q-30 -26 6 -26Q36 -22 38 10Q0 24 -34 12Z'
        a.cast(edge, 2, 5, 3, 0.4)
        a.clay(
            edge,
            ('#FFEBC0', '#EEC07A', '#AE7834'),
            soft=7,
            inside=lambda: [a.flat(el(u, v, 5, 3.4), '#9A5220', 0.75, 0.8) for u, v in ((-18, -4), (-4, -14), (10, -2), (22, -10), (0, 8))],
        )
        a.end()
    return a


def pickle():
    """In a leaf cup, red and orange."""
    a = Food()
    cup = 'M40 14Q78 36 120 10Q112 52 80 54Q48 52 40 14Z'
    for i, (x, y) in enumerate(((60, 12), (82, 4), (102, 12), (72, 22), (94, 24))):
        a.group(f'translate({x} {y}) rotate({i * 53}) scale(1.5)')
        piece(a, blob([(-12, -5), (0, -11), (12, -4), (9, 8), (-8, 9)]), (('#FFC24A', '#F0780E', '#A83C08'), RED)[i % 2], 4)
        a.end()
    a.cast(cup, 1, 3, 3, 0.35)
    a.clay(cup, INDIGO, soft=7)
    a.line('M46 22Q80 42 114 18', BRASS[1], 4)
    return a


D.update(
    {
        'korma': drawn(lambda a: bowl_of('korma', a, -70, -26, 50)),
        'bharta': drawn(lambda a: bowl_of('bharta', a, 0, -56, 50)),
        'dal': drawn(lambda a: bowl_of('dal', a, 70, -26, 50)),
        'korma-portion': drawn(lambda a: bowl_of('korma', a, 0, -12, 46)),
        'bharta-portion': drawn(lambda a: bowl_of('bharta', a, 0, -12, 46)),
        'dal-portion': drawn(lambda a: bowl_of('dal', a, 0, -12, 46)),
        'korma-pot': pot_of(KORMA, 'korma'),
        'bharta-pot': pot_of(BHARTA, 'bharta'),
        'dal-pot': pot_of(DAL, 'dal'),
        'saffron-rice': drawn(
            lambda a: (
                rice(a, 2, 38, 54, 62, GOLD_RICE, m=90),
                [a.flat(el(x, y, 6, 2.8), SAFFRON[2]) for x, y in ((-20, 4), (4, -12), (26, 6), (0, 18))],
                leaf(a, 4, -18, 30, 15, -50, LEAF),
            )
        ),
        'chapati': chapati(),
        'mango-pickle': pickle(),
    }
)


# Matar paneer, in a small copper pan


def copper_dish(a):
    a.drop(2, 48, 70, 11, 0.36, 5)
    for s in (-1, 1):
        a.pipe(f'M{s * 84} -22C{s * 112} -36 {s * 112} 4 {s * 82} -4', BRASS, 9)
    a.vol(
        basin(0, -16, 92, 62, 38, 0.44),
        COPPER_,
        edge=11,
        inner=lambda a: [a.flat(el(x, y, 5, 4), COPPER_[0], 0.6) for y in (10, 24) for x in range(-72 + y % 4 * 4, 80, 18)],
        highlight=[(-66, 12, 5, 12, -34, 0.7)],
    )
    a.vol(el(0, -16, 93, 39), BRASS, edge=4)
    a.hole(el(0, -15, 84, 33), COPPER_, edge=8)


def paneer_cube(a, x, y, s=25, turn=0, fried=True):
    cube(a, x, y, s, ('#FFFFFF', '#FFE9BE', '#D8964A') if fried else PANEER, turn, soft=0.22)


def in_dish(draw):
    return lambda a: within(a, 'M-120 -140H120V-16H84A84 33 0 0 1 -84 -16H-120Z', lambda: draw(a))


CUBES = (
    (-40, -38, 10),
    (2, -44, 40),
    (44, -38, 70),
    (-58, -18, 30),
    (-18, -22, 60),
    (24, -20, 15),
    (60, -16, 45),
    (-34, -2, 80),
    (10, 0, 30),
    (44, 2, 60),
)


def matar_peas():
    a = Food()
    for i, (x, y) in enumerate(
        (
            (-62, -26),
            (-46, -8),
            (-22, -40),
            (-30, -22),
            (-4, -12),
            (14, -32),
            (22, -4),
            (34, -24),
            (56, -34),
            (66, -14),
            (-12, 2),
            (44, -2),
            (-66, -8),
        )
    ):
        a.cast(el(x, y, 8.4, 7.6), 1, 3, 2, 0.35)
        bead(a, x, y, 9, 8.2, PEA)
    return coriander(a, ((-12, -30), (36, -40)), 10)


D.update(
    {
        'paneer': drawn(
            lambda a: (
                copper_dish(a),
                in_dish(lambda a: (a.clay(el(0, -12, 84, 33), GRAVY, soft=8), [paneer_cube(a, x, y, 25, t) for x, y, t in CUBES]))(a),
            )
        ),
        'paneer-raw': drawn(lambda a: [paneer_cube(a, x * 0.9, y + 22, 25, t, False) for x, y, t in CUBES]),
        'paneer-grill': drawn(
            lambda a: (a.clay(el(0, 4, 80, 31), GRAVY, soft=8), [paneer_cube(a, x * 0.9, y + 22, 25, t) for x, y, t in CUBES])
        ),
        'peas': matar_peas(),
        'peas-raw': drawn(lambda a: [bead(a, x, y, 8.4, 7.6, PEA) for x, y in scatter(0, 0, 66, 24, 28, 6)]),
        'peas-grill': drawn(lambda a: [bead(a, x, y, 8.4, 7.6, PEA) for x, y in scatter(0, 0, 66, 24, 28, 6)]),
    }
)


# Bhel puri, wrapped in a sheet of newspaper


def print_on(a, x0, y0, x1, rows, lean=0):
    for i in range(rows):
        a.line(f'M{n(x0 + i * lean)} {n(y0 + i * 9)}H{n(x1 - i * lean)}', '#8A7E9E', 2.6, 0.55)


def paper_back():
    a = Food()
    a.drop(2, 48, 54, 10, 0.36, 5)
    back = poly([(-72, -30), (-30, -66), (24, -58), (74, -36), (40, 40), (-36, 40)], 5)
    a.cast(back, 2, 4, 3, 0.3)
    return a.clay(back, ('#E8DCC2', '#CDBB9A', '#9A8464'), soft=8)


def paper_front():
    a = Food()
    front = 'M-72 -28Q-30 2 4 -4Q44 -2 74 -34L46 44Q0 54 -40 44Z'
    a.cast(front, 0, -2, 3, 0.3)
    a.clay(
        front,
        NEWS,
        soft=7,
        inside=lambda: (
            print_on(a, -48, 8, 14, 4, 3),
            a.flat(rr(18, 6, 32, 22, 3), '#B8A8C8', 0.6),
            a.line('M-56 -4H0', '#5A4E72', 5, 0.6),
            a.line('M14 0L-12 52', '#FFFFFF', 3, 0.8, 1),
        ),
    )
    return a


def puffed(a, x, y, rx, ry, count, seed=3):
    a.clay(blob(round_(x, y, rx, ry, 0.06)), PUFF, soft=6)
    for i, (u, v) in enumerate(scatter(x, y - 4, rx * 0.9, ry * 0.94, count, seed)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 53 % 180})')
        a.cast(el(0, 0, 8.4, 5.6), 1, 2, 1.6, 0.3)
        a.clay(el(0, 0, 8.4, 5.6), PUFF, soft=2.6, rim=0)
        a.end()
    for i, (u, v) in enumerate(scatter(x, y - 6, rx * 0.74, ry * 0.74, count // 4, seed + 4)):
        cube(a, u, v, 11, (RED, 'onion', 'potato')[i % 3], i * 30)
    return a


def pomegranate():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, -54, 40, 17, 15, 5)):
        a.cast(el(x, y, 7, 6.4), 1, 3, 1.6, 0.35)
        bead(a, x, y, 7, 6.4, ('#FFA0B8', '#DC1A52', '#80082E'))
    for i, (x, y) in enumerate(scatter(4, -58, 42, 16, 15, 8)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 47 % 180})')
        a.pipe('M-9 1Q0 -6 9 1', TURMERIC, 4)
        a.end()
    return coriander(a, ((-22, -66), (20, -52)), 10)


D.update(
    {
        'paper': paper_back(),
        'paper-front': paper_front(),
        'bhel-puri': drawn(lambda a: puffed(a, 0, -36, 58, 33, 46)),
        'pomegranate': pomegranate(),
        'falling-puffs': drawn(
            lambda a: [
                (a.group(f'translate({n(x)} {n(y)}) rotate({i * 53})'), a.clay(el(0, 0, 8, 5.4), PUFF, soft=2.4, rim=0), a.end())
                for i, (x, y) in enumerate(scatter(0, 0, 42, 34, 16, 4))
            ]
        ),
    }
)


# Machines


def clay_stove(a, y, c='paint', w=88):
    def waves(a):
        [a.line(f'M{x} {y + 50}q11 -15 22 0t22 0', '#FFE9A8', 4.4, 0.95) for x in range(-w, w, 44)]

    a.drop(2, y + 70, w, 12, 0.38, 6)
    a.vol(rr(-w, y, w * 2, 72, 22), c, edge=9, inner=waves)
    a.hole(arch(0, 28, y + 14, y + 34, y + 66, 3), 'iron', edge=5)


def thali_pot(c):
    """A tall brass pot; its dish simmers at (0, 0)."""
    a = Food()
    clay_stove(a, 58, c)
    for s in (-1, 1):
        a.pipe(f'M{s * 90} 14C{s * 114} 6 {s * 114} 42 {s * 88} 38', 'trim', 10)
    a.vol(
        tub(0, 0, 92, 78, 80, 38, 26),
        BRASS,
        edge=13,
        flat=0.6,
        inner=lambda a: (a.line('M-110 28Q0 66 110 28', c[1], 8), a.line('M-110 42Q0 80 110 42', c[0], 3)),
        highlight=[(-68, 26, 5, 15, 8, 0.8)],
    )
    a.vol(el(0, 0, 94, 40), 'trim', edge=5)
    return a.hole(el(0, 1, 84, 34), BRASS, edge=10)


def spoon():
    return drawn(lambda a: (a.pipe('M0 0L30 -104', TEAK, 10), a.vol(el(-2, 4, 21, 11), TEAK, edge=4)))


def paneer_pan(shut=False):
    a = Food()
    clay_stove(a, 52)
    if shut:
        a.vol(el(0, 52, 68, 22), 'trim', edge=4)
        a.hole(el(0, 52, 56, 17), 'iron', edge=6)
        lock(a, 0, 52, 0.9)
        return a
    a.pipe('M84 10L132 -14', TEAK, 13)
    a.vol(basin(0, 0, 94, 58, 39, 0.5), COPPER_, edge=12, flat=0.6, highlight=[(-70, 28, 5, 11, -36, 0.7)])
    a.vol(ring(0, 0, 95, 40, 9, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    return a.hole(el(0, 1, 86, 34), ('#8E5A48', '#5A3230', '#301820'), edge=10)


def bowl_stand(c):
    """Bowls of one dish wait on a little carpet."""
    a = Food()
    a.drop(2, 36, 66, 9, 0.34, 5)
    a.vol(rr(-72, -30, 144, 66, 18), 'trim', edge=5)
    a.vol(
        rr(-67, -28, 134, 57, 15), c, edge=5, inner=lambda a: [a.line(f'M{x} 22l6 -8l6 8', '#FFFFFF', 3, 0.8) for x in range(-62, 62, 15)]
    )
    return a


def banana_leaf(a):
    """Yellow rice and bread are lost on bare brass."""

    def veins():
        a.line('M-124 6Q0 -4 124 2', '#D8F5A0', 4, 0.9)
        [a.line(f'M{x} 2Q{x + 12} {24 * s} {x + 34} {50 * s}', '#1E7A3A', 2, 0.35) for x in range(-130, 120, 22) for s in (-1, 1)]

    a.clay(el(0, 2, 124, 49), ('#9CE070', '#4DB04E', '#1F7038'), soft=8, inside=veins)


def great_thali():
    a = Food(640, 520)
    a.drop(2, 74, 146, 16, 0.36, 6)
    a.vol(el(0, 8, 160, 74), 'trim', edge=6)
    a.vol(el(0, 0, 156, 70), BRASS, edge=8)
    for i in range(36):
        t = i * math.pi / 18
        a.flat(el(math.cos(t) * 143, math.sin(t) * 61, 5, 3.4), BRASS[0] if i % 2 else BRASS[2], 0.9)
    a.hole(el(0, 2, 128, 52), BRASS, edge=8, opacity=0.3)
    banana_leaf(a)
    a.shine('M-108 -14Q-80 -38 -30 -44', 5, 0.6)
    return a


def leaf_plate():
    a = Food()
    a.drop(2, 44, 84, 12, 0.34, 5)
    a.vol(el(0, 5, 92, 46), 'trim', edge=5)
    a.vol(el(0, 0, 89, 43), INDIGO, edge=6)
    for i in range(16):
        t = i * math.pi / 8
        leaf(a, math.cos(t) * 60, math.sin(t) * 28, 18, 9, math.degrees(math.atan2(math.sin(t) * 0.5, math.cos(t))), BRASS, False, False)
    return a.hole(el(0, 1, 56, 24), INDIGO, edge=5, opacity=0.3)


def wicker_tray():
    a = Food()
    a.drop(2, 50, 72, 11, 0.34, 5)
    a.vol(el(0, 38, 80, 28), 'trim', edge=5)
    a.vol(
        el(0, 34, 77, 25),
        ('#F6D39A', '#D69A4E', '#9A6128'),
        edge=5,
        inner=lambda a: [a.line(f'M-90 {y}H90', '#9A6128', 2, 0.5) for y in range(12, 60, 8)],
    )
    return a.hole(el(0, 34, 58, 16), ('#F6D39A', '#D69A4E', '#9A6128'), edge=5, opacity=0.35)


D.update(
    {
        'pot-korma': thali_pot(PEA),
        'pot-bharta': thali_pot(('#E8A0C8', '#B04088', '#641C50')),
        'pot-dal': thali_pot(SAFFRON),
        'spoon': spoon(),
        'stove-fire': flames(17, 38),
        'paneer-pan': paneer_pan(),
        'paneer-pan-shut': paneer_pan(True),
        'gravy-bubbles': bubbles(66, 21, GRAVY, 12),
        'stand-korma': bowl_stand(PEA),
        'bowls-mat': bowl_stand(INDIGO),
        'great-thali': great_thali(),
        'copper-mat': leaf_plate(),
        'wicker-tray': wicker_tray(),
    }
)


# What the player taps


def sheets():
    """A pile of newspaper under a river stone."""
    a = Food()
    ground(a, 160)
    for i in range(5):
        q = poly([(-78 + i, -16 - i * 7), (70 + i % 2 * 4, -16 - i * 7), (82, 0 - i * 7), (-84, 0 - i * 7)], 3)
        a.cast(q, 0, 2, 2, 0.25)
        a.clay(q, NEWS, soft=4)
    top = poly([(-62, -104), (62, -104), (80, -30), (-80, -30)], 5)
    a.cast(top, 1, 3, 3, 0.3)
    a.clay(
        top,
        NEWS,
        soft=6,
        inside=lambda: (
            a.line('M-46 -90H46', '#5A4E72', 8, 0.65),
            print_on(a, -52, -74, -2, 5, -2),
            a.flat(rr(10, -78, 46, 34, 3), '#B8A8C8', 0.7),
        ),
    )
    a.cast(el(26, -46, 27, 17), 2, 6, 4, 0.4)
    a.clay(el(26, -50, 27, 18), ('#C8C2DC', '#8E86A8', '#504768'), soft=8).gloss(18, -57, 8, 4)
    return a


D.update(
    {
        'supply-saffron-rice': filled(basket, 162, lambda a, x, y, rx, ry: rice(a, x, y + ry * 0.7, rx * 0.9, 46, GOLD_RICE, m=90)),
        'supply-chapati': filled(
            basket,
            164,
            lambda a, x, y, rx, ry: [
                disc(
                    a,
                    x + u,
                    y + v,
                    62,
                    5,
                    ('#FFEBC0', '#EEC07A', '#AE7834'),
                    k=0.5,
                    inside=lambda: [
                        a.flat(el(x + u + p, y + v + q - 4, 8, 4.6), '#9A5220', 0.7, 0.9)
                        for p, q in ((-34, 2), (-8, -14), (22, 0), (36, -10), (2, 12))
                    ],
                )
                for u, v in ((0, 2), (4, -8), (-3, -18), (2, -28))
            ],
        ),
        'supply-mango-pickle': filled(
            jar,
            176,
            lambda a, x, y, r, h: (
                a.clay(rr(x - r, y + 8, r * 2, h, 20), ('#FFC24A', '#F0780E', '#A83C08'), soft=10),
                [
                    bead(a, u, v, 13, 10, ('#FFD26A', '#F58A1A', '#B0480A') if i % 4 else RED, i * 40)
                    for i, (u, v) in enumerate(scatter(x, y + h * 0.54, r * 0.8, h * 0.38, 22, 3))
                ],
            ),
        ),
        'supply-paneer': filled(
            board,
            182,
            lambda a, x, y, rx, ry: [
                paneer_cube(a, x + u, y + v, 30, t, False)
                for u, v, t in ((-40, -16, 10), (0, -20, 40), (40, -14, 70), (-24, 4, 30), (20, 6, 55))
            ],
        ),
        'supply-peas': filled(
            basket, 162, lambda a, x, y, rx, ry: [bead(a, u, v, 10, 9, PEA) for u, v in scatter(x, y - 6, rx * 0.86, ry * 0.86, 34, 3)]
        ),
        'supply-paper': sheets(),
        'supply-bhel-puri': filled(bowl, 172, lambda a, x, y, rx, ry: puffed(a, x, y - 4, rx * 0.92, ry * 1.1, 44), c=BRASS, h=0.42),
        'supply-pomegranate': filled(
            bowl,
            156,
            lambda a, x, y, rx, ry: [
                bead(a, u, v, 9, 8, ('#FFA0B8', '#DC1A52', '#80082E')) for u, v in scatter(x, y - 6, rx * 0.86, ry * 0.86, 38, 3)
            ],
            c='paint',
            h=0.42,
        ),
    }
)


# Sugar cane is pressed between rollers

GLASS = 'M-37 -118H37L31 -8Q30 0 22 0H-22Q-30 0 -31 -8Z'
D['cane-glass'], D['cane-glass-filling'], D['cane-glass-front'] = tumbler(GLASS, -118, 37)


def stick(a, x, y, length, turn, w=17):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    a.pipe(f'M0 0H{length}', ('#E8F08A', '#A8BE3A', '#5E7A1E'), w)
    for u in range(14, length, 34):
        a.line(f'M{u} {-w * 0.42}V{w * 0.42}', '#5E4A7A', 4, 0.7)
    a.flat(el(length, 0, w * 0.2, w * 0.4), '#FFFBD0')
    a.end()
    return a


def press():
    a = Food(620, 800)
    a.drop(3, -4, 172, 18, 0.36, 8)

    def river(a):
        [a.line(f'M{x} -26q12 -16 24 0t24 0', '#FFE9A8', 5, 0.95) for x in range(-168, 170, 48)]

    hull = 'M-214 -106Q-190 -74 -150 -72H150Q190 -74 214 -106Q204 -2 122 -2H-122Q-204 -2 -214 -106Z'
    a.cast(hull, 2, 5, 6, 0.3)
    a.vol(hull, 'paint', edge=9, inner=river)
    a.line('M-206 -88Q-186 -66 -150 -65H150Q186 -66 206 -88', TEAK[0], 8)
    cabin = 'M-156 -72V-172Q-154 -254 -84 -256H84Q154 -254 156 -172V-72Z'
    a.vol(cabin, 'trim', edge=10, inner=lambda a: [a.line(f'M{x} -260V-70', '#98682E', 3, 0.4) for x in range(-150, 160, 15)])
    a.hole('M-134 -72V-168Q-132 -230 -80 -232H80Q132 -230 134 -168V-72Z', ('#FFD8B0', '#F0A08A', '#8E4A86'), edge=12)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -226, 18, 24, 6), BRASS, edge=4)
    for x in (-116, 88):
        a.vol(rr(x, -426, 28, 176, 11), 'trim', edge=7)
        a.ball(x + 14, -404, 7, BRASS)
        a.ball(x + 14, -274, 7, BRASS)
    a.vol(rr(-124, -446, 248, 32, 13), 'trim', edge=7, inner=lambda a: [marigold(a, x, -430, 9) for x in range(-90, 100, 36)])
    a.vol(rr(-80, -276, 160, 24, 9), 'steel', edge=5)
    return a


def roller():
    a = Food()
    a.cast(rr(-86, -22, 172, 44, 16), 1, 5, 4, 0.35)
    a.vol(rr(-86, -22, 172, 44, 16), STEEL, edge=10, direction=(0, 0, 0, 1), flat=0.9)
    for x in range(-70, 80, 20):
        a.line(f'M{x} -18l8 36', '#7D89A3', 3, 0.6)
    return a


def gear():
    a = Food()
    for t in range(0, 360, 30):
        r = math.radians(t)
        a.pipe(f'M0 0L{n(math.cos(r) * 56)} {n(math.sin(r) * 56)}', BRASS, 13)
    a.vol(ring(0, 0, 50, 50, 13), BRASS, edge=6, rule='evenodd')
    a.hole(el(0, 0, 37), 'iron', edge=5)
    for t in (0, 60, 120):
        r = math.radians(t)
        a.pipe(f'M{n(-math.cos(r) * 38)} {n(-math.sin(r) * 38)}L{n(math.cos(r) * 38)} {n(math.sin(r) * 38)}', BRASS, 8)
    return a.ball(0, 0, 12, 'paint')


D.update(
    {
        'cane-press': press(),
        'roller': roller(),
        'gear': gear(),
        'canes': drawn(lambda a: (stick(a, -96, 8, 190, -4), stick(a, -96, -10, 180, 2))),
        'cane-top': drawn(
            lambda a: (
                [cube(a, x, y, 21, 'ice', t) for x, y, t in ((-12, -88, 20), (12, -84, 50))],
                stick(a, 6, -72, 92, -70, 12),
                citrus(a, -28, -118, 25, 'lemon', k=1, h=2),
                leaf(a, 0, -112, 30, 13, -30, LEAF),
            )
        ),
    }
)


# Dawn on the river: steps, temples and boats with lamps


def temple(a, x, y, w, h, c):
    a.clay(
        f'M{n(x - w)} {n(y)}V{n(y - h * 0.42)}C{n(x - w * 0.9)} {n(y - h * 0.8)} {n(x - w * 0.3)} {n(y - h * 0.94)} {n(x)} {n(y - h)}C{n(x + w * 0.3)} {n(y - h * 0.94)} {n(x + w * 0.9)} {n(y - h * 0.8)} {n(x + w)} {n(y - h * 0.42)}V{n(y)}Z',
        c,
        soft=w * 0.3,
        rim=0.05,
    )
    for k in (0.5, 0.64, 0.78):
        a.line(f'M{n(x - w * (1.35 - k))} {n(y - h * k)}H{n(x + w * (1.35 - k))}', c[2], 3, 0.45)
    a.flat(arch(x, w * 0.36, y - h * 0.32, y - h * 0.2, y, 2), '#6A2E5A', 0.8)
    a.pipe(f'M{n(x)} {n(y - h)}V{n(y - h - 16)}', BRASS, 4)
    a.flat(poly([(x, y - h - 16), (x + 18, y - h - 11), (x, y - h - 5)], 1), SAFFRON[1])


def boat(a, x, y, k, c):
    a.group(f'translate({x} {y}) scale({k})')
    a.flat(el(0, 12, 76, 8), '#3A1E6A', 0.3, 4)
    a.clay('M-84 -14Q-46 2 0 2Q50 2 92 -20Q66 18 30 18H-36Q-66 16 -84 -14Z', c, soft=7)
    a.line('M-72 -6Q0 14 80 -10', '#FFE9A8', 4, 0.9)
    a.pipe('M-34 0V-34M34 0V-34', TEAK, 5)
    a.clay('M-52 -32Q0 -64 52 -32Z', SAFFRON, soft=6)
    a.end()


def diya(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.flat(el(0, 10, 40, 7), '#FFE07A', 0.45, 5)
    a.flat(el(0, -16, 24), '#FFE07A', 0.4, 8)
    marigold(a, -14, 3, 8)
    marigold(a, 14, 3, 8, ROSE)
    a.clay('M-20 0Q0 -7 20 0Q14 14 0 14Q-14 14 -20 0Z', CLAY, soft=4)
    a.flat('M-6 -2Q-9 -16 0 -30Q9 -16 6 -2Z', '#FF9A2E')
    a.flat(el(0, -8, 3, 7), '#FFF6C0')
    a.end()


MORNING = Light(tint='#FFDCE0', haze='#FFA890', far=0.3)
SHORE = Light(tint='#FFE4E0', haze='#FFA890', far=0.08)


def river(steps, boats, far, near):
    def draw(a):
        a.flat(el(60, 34, 130), '#FFE6A0', 0.5, 30)
        a.flat(el(60, 34, 50), '#FFF3C0', 0.95, 3)
        for x, y in ((-190, -120), (-160, -134), (-136, -116), (200, -130), (226, -118)):
            a.line(f'M{x - 12} {y}q6 -8 12 0q6 -8 12 0', '#7A3A7A', 3.4, 0.7)
        sights(a, *far, light=MORNING)
        steps(a)
        a.flat(rr(-340, 78, 680, 130, 2), a.lin([(0, '#FFB08A'), (0.4, '#D8749E'), (1, '#5A4AB8')], 0, 0, 0, 1))
        for i, (x, y, w) in enumerate(
            ((20, 92, 90), (34, 108, 66), (44, 126, 48), (-240, 110, 80), (200, 130, 90), (-120, 160, 100), (120, 176, 80))
        ):
            a.line(f'M{x} {y}h{w}', '#FFF0C8', 5, 0.6)
        sights(a, *near, light=SHORE)
        for at in boats:
            boat(a, *at)
        for x, y, k in ((-280, 176, 0.9), (-190, 186, 1.1), (40, 160, 0.8), (290, 182, 1)):
            diya(a, x, y, k)

    return draw


def ghat_left(a):
    pale, rose = ('#FFE0B8', '#F0A878', '#A85E5E'), ('#FFC0A8', '#E07A7A', '#8E3E6A')
    temple(a, -290, 30, 40, 150, rose)
    temple(a, -200, 40, 30, 110, pale)
    a.clay(rr(-170, -20, 90, 70, 4), pale, soft=6)
    [a.flat(arch(x, 11, -4, 8, 34, 2), '#8E3E6A', 0.7) for x in (-148, -102)]
    for i in range(6):
        a.flat(rr(-340, 24 + i * 10, 230 + i * 34, 11, 1), ('#F6C08E', '#D88A70')[i % 2])


def ghat_right(a):
    pale, rose = ('#FFE0B8', '#F0A878', '#A85E5E'), ('#FFC0A8', '#E07A7A', '#8E3E6A')
    temple(a, 268, 36, 46, 168, pale)
    a.clay(rr(150, -14, 78, 60, 4), rose, soft=6)
    dome_on(a, 189, -12, 27, pale)
    for i in range(6):
        a.flat(rr(160 - i * 34, 24 + i * 10, 240 + i * 34, 11, 1), ('#F6C08E', '#D88A70')[i % 2])


def bells():
    """Temple bells between the arches."""
    a = Food(560, 700)
    for x, l in ((-36, 46), (0, 88), (36, 60)):
        a.pipe(f'M{x} -60V{l}', BRASS, 4)
        a.vol(
            f'M{x - 22} {l + 46}Q{x - 17} {l + 36} {x - 15} {l + 18}Q{x - 14} {l} {x} {l}Q{x + 14} {l} {x + 15} {l + 18}Q{x + 17} {l + 36} {x + 22} {l + 46}Z',
            BRASS,
            edge=6,
            flat=0.7,
        )
        a.ball(x, l + 50, 6, BRASS)
    return a


def lamps():
    """A tray of lamps and flowers for the river."""
    a = Food()
    a.drop(2, 4, 130, 14, 0.36, 6)
    a.vol(el(0, -10, 132, 42), 'trim', edge=6)
    a.vol(el(0, -16, 128, 39), BRASS, edge=6)
    a.hole(el(0, -14, 108, 29), BRASS, edge=6, opacity=0.3)
    for x, y in ((-74, -20), (74, -20), (-38, -34), (38, -34), (-38, -4), (38, -4)):
        marigold(a, x, y, 15, ROSE if x % 4 else MARIGOLD)
    for x, y, k in ((0, -34, 1.1), (-62, -2, 0.9), (62, -2, 0.9), (0, 0, 1.2)):
        diya(a, x, y - 6, k)
    return a


ARCHES = ((-170, 156), (170, 156))
D.update(
    {
        'river-left': arcade(
            DAWN,
            river(
                ghat_left,
                ((150, 128, 0.8, INDIGO),),
                (('map/hill-green', 60, 84, 190), ('landmark/new-delhi', 206, 86, 200)),
                (('map/tree-palm', -66, 92, 110), ('~map/tree-palm', 296, 92, 90)),
            ),
            ('#FFE3C0', '#EDB48A', '#A86A5E'),
            INDIGO[1],
            ARCHES,
            -186,
            -66,
        ),
        'river-right': arcade(
            DAWN,
            river(
                ghat_right,
                ((-170, 138, 0.9, ROSE), (40, 120, 0.5, INDIGO)),
                (('map/hill-green', -60, 84, 180), ('landmark/new-delhi', -188, 86, 230)),
                (('map/tree-palm', -300, 92, 110), ('~map/tree-palm', -60, 92, 96)),
            ),
            ('#FFE3C0', '#EDB48A', '#A86A5E'),
            INDIGO[1],
            ARCHES,
            -186,
            -66,
        ),
        'bells': bells(),
        'lamps': lamps(),
        'roses': garland(400, 34, (ROSE, MARIGOLD)),
    }
)


def wants_peas():
    a = Food()
    a.cast(el(0, 0, 50), 2, 5, 4, 0.35)
    a.vol(poly([(-30, -14), (-70, 26), (-20, 28)], 5), 'honey', edge=3)
    a.vol(el(0, 0, 52), 'honey', edge=5)
    a.vol(el(0, 0, 44), 'paper', edge=3)
    for x, y in ((-15, -8), (13, -12), (0, 10), (-22, 12), (22, 8)):
        bead(a, x, y, 12, 11, PEA)
    return a


D['wants-peas'] = wants_peas()
D['bharta-bubble'] = drawn(lambda a: (embed(a, D['great-thali'], 2, 2, 0.73), embed(a, D['bharta'])), 640, 520)  # an order shows its tray


# On the table


def drum_of(a, x, r, h, c, lean=0):
    a.group(f'rotate({lean} {x} 0)')
    y = -h
    a.drop(x + 2, -3, r * 0.9, 11, 0.38, 5)
    a.vol(ring(x, -8, r * 0.86, 14, 12, 5), ROSE, edge=4, rule='evenodd')

    def straps(a):
        for i in range(-4, 5):
            a.line(f'M{n(x + i * r * 0.26)} {n(y)}L{n(x + (i + 0.5) * r * 0.2)} 0', '#FFF0C8', 5, 0.9)
            a.line(f'M{n(x + (i + 1) * r * 0.26)} {n(y)}L{n(x + (i + 0.5) * r * 0.2)} 0', '#FFF0C8', 5, 0.9)

    a.vol(
        tub(x, y, r, r * 0.78, h - 6, r * 0.34, h * 0.5),
        c,
        edge=11,
        flat=0.6,
        inner=straps,
        highlight=[(x - r * 0.7, y + h * 0.45, 5, h * 0.18, 4, 0.6)],
    )
    a.vol(el(x, y, r + 3, r * 0.36), TEAK, edge=4)
    a.clay(el(x, y - 2, r * 0.9, r * 0.3), ('#FFFDF2', '#F6E8CC', '#CDB48E'), soft=5)
    a.vol(el(x + r * 0.08, y - 2, r * 0.4, r * 0.13), 'iron', edge=3)
    a.end()


def tablas():
    return drawn(lambda a: (drum_of(a, -54, 58, 86, COPPER_, -3), drum_of(a, 62, 44, 104, TEAK, 4)))


def lotus(a, x, y, s, c=ROSE):
    for k, m in ((1, 7), (0.66, 5)):
        for i in range(m):
            t = -168 + i * 156 / (m - 1)
            a.group(f'translate({n(x)} {n(y)}) rotate({n(t)}) scale({n2(s * k)})')
            a.clay('M0 0Q14 -13 32 -6Q42 0 44 0Q40 4 30 7Q12 12 0 0Z', c if i % 2 else (c[0], c[0], c[1]), soft=4, rim=0)
            a.end()
    a.ball(x, y - 5 * s, 7 * s, MARIGOLD)


def urli():
    """A wide brass bowl of water, with lotus flowers and lights afloat."""
    a = Food()
    a.drop(3, -4, 124, 14, 0.4, 6)
    a.vol(
        basin(0, -64, 142, 62, 42, 0.5),
        BRASS,
        edge=12,
        flat=0.6,
        inner=lambda a: [a.flat(el(x, -36 + abs(x) * -0.06, 7, 5), BRASS[0], 0.8) for x in range(-120, 124, 22)],
        highlight=[(-104, -36, 7, 14, -36, 0.8)],
    )
    a.vol(el(0, -64, 146, 45), 'trim', edge=5)
    a.clay(el(0, -62, 132, 36), ('#B8F0F4', '#4FB8D4', '#20708E'), soft=10)
    for x, y, w in ((-60, -58, 44), (20, -42, 40), (84, -66, 38)):
        a.vol(el(x, y, w, w * 0.3), LEAF, edge=4)
        a.line(f'M{x} {y}h{w}', LEAF[2], 3, 0.6)
    for x, y in ((-112, -64), (-14, -84), (48, -82), (116, -56), (-22, -36)):
        marigold(a, x, y, 11, MARIGOLD if x % 4 else SAFFRON)
    lotus(a, -60, -62, 1.12)
    lotus(a, 84, -70, 0.96, ('#FFFFFF', '#FFD2E4', '#E07AA6'))
    diya(a, 20, -50, 1.1)
    return a


D.update({'tablas': tablas(), 'urli': urli()})

save_restaurant('045-ganges', D, sys.argv[1:])
