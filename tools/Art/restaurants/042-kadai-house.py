"""The kadai house of Old Delhi: kadai chicken with naan, pani puri, shaved ice, mango lassi."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from food.cookshop import bubbles, drawn, filled, flames, piece, tumbler
from food.delhi import (
    BRASS,
    CHAR,
    CLAY,
    CREAM,
    LEAF,
    MARBLE,
    MARIGOLD,
    MASALA,
    ROSE,
    SAFFRON,
    SANDSTONE,
    STEEL,
    TEAK,
    TURMERIC,
    arcade,
    arch,
    brass_plate,
    coriander,
    dome_on,
    garland,
    green_chilli,
    katori,
    kite,
    leaf_bowl,
    marigold,
    onion_ring,
)
from food.keepsakes import table_end
from food.shapes import bead, bottle, cube, disc, leaf, pour, round_, scatter, specks, wedge
from food.station import lock
from food.ware import basket, board, bowl, embed, ground, liquid, pot

TIKKA = ('#FFB066', '#E8641E', '#98300E')
RAW = ('#FFE6DA', '#F7BDA9', '#D58779')
NAAN = ('#FFF1CC', '#F4CD8C', '#C28A48')
PURI = ('#FFE08A', '#F0A83A', '#B0661A')
ICES = {'mango': ('#FFE07A', '#FFA21E', '#E0640E'), 'plum': ('#C08AF0', '#7C3AC0', '#44187E'), 'khus': ('#B8F5A0', '#3EC05E', '#167A4A')}
D = {}


# Kadai chicken


def chunk(a, x, y, r, colour, turn, charred=True):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    edge = blob(
        [
            (-r, -r * 0.3),
            (-r * 0.4, -r * 0.82),
            (r * 0.6, -r * 0.74),
            (r * 1.04, -r * 0.1),
            (r * 0.7, r * 0.6),
            (-r * 0.3, r * 0.74),
            (-r * 0.94, r * 0.4),
        ]
    )
    a.cast(edge, 2, 5, 3, 0.42)
    a.clay(
        edge,
        colour,
        soft=r * 0.36,
        inside=lambda: (
            [a.flat(el(u * r, v * r, r * 0.26, r * 0.12), CHAR, 0.6, 1.6) for u, v in ((-0.4, -0.5), (0.45, -0.3), (0.05, 0.2))]
            if charred
            else None
        ),
    )
    a.gloss(-r * 0.3, -r * 0.46, r * 0.3, r * 0.1, -14, 0.75)
    a.end()


CHUNKS = (
    (-40, -34, 24, 12),
    (8, -44, 25, -20),
    (50, -32, 23, 30),
    (-62, -8, 24, -10),
    (-16, -12, 27, 18),
    (34, -6, 27, -6),
    (70, 2, 20, 24),
    (-36, 16, 25, 6),
    (12, 20, 26, -24),
    (52, 24, 21, 8),
)


def chicken(sauce, colour, charred=True):
    a = Food()
    if sauce:
        pour(a, round_(0, 2, 94, 43, 0.06), MASALA)
        specks(a, 0, 4, 82, 34, 30, '#FFD08A', 2.6)
    for x, y, r, turn in CHUNKS:
        chunk(a, x * 0.92, y, r, colour, turn, charred)
    return a


def pepper(a, x, y, c, turn, s=17):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    edge = blob([(-s, -s * 0.5), (0, -s * 0.8), (s, -s * 0.5), (s * 0.8, s * 0.5), (0, s * 0.34), (-s * 0.8, s * 0.5)])
    piece(a, edge, c, 5)
    a.gloss(-s * 0.2, -s * 0.42, s * 0.44, s * 0.13, 0, 0.8)
    a.end()


def peppers():
    a = Food()
    green, red, yellow = ('#B4EE7A', '#4CAE36', '#1F6A2C'), ('#FF9A7E', '#E8342A', '#9A1420'), ('#FFF08A', '#FFC61E', '#D0800E')
    for i, (x, y, turn) in enumerate(
        ((-56, -46, -18), (26, -60, 10), (-80, 4, 40), (86, -6, 12), (-30, 34, 14), (14, -14, -14), (50, 34, 30))
    ):
        pepper(a, x, y, (green, yellow, red)[i % 3], turn, 15)
    onion_ring(a, -26, -16, 13, 12)
    return coriander(a, ((-58, -20), (24, -12), (46, 4), (-4, 8)))


def chillies():
    a = Food()
    wedge(a, 88, -30, 32, 'lime', -24)
    green_chilli(a, 56, 24, 62, -16)
    green_chilli(a, 46, 38, 60, 4, ('#FF9A6E', '#E42A1E', '#96101A'))
    return a


def naan_bread(a, k=1, c=NAAN, spots=True):
    edge = blob(
        [
            (-70 * k, 20 * k),
            (-78 * k, -24 * k),
            (-34 * k, -62 * k),
            (16 * k, -66 * k),
            (66 * k, -44 * k),
            (92 * k, -6 * k),
            (58 * k, 30 * k),
            (0, 40 * k),
        ]
    )

    def baked():
        for i, (x, y) in enumerate(scatter(2 * k, -14 * k, 66 * k, 38 * k, 13, 4)):
            a.flat(el(x, y, (7 + i * 5 % 9) * k, (5 + i * 3 % 5) * k), '#9A4E1E', 0.75, 1.8)
        for i, (x, y) in enumerate(scatter(2 * k, -14 * k, 58 * k, 34 * k, 7, 9)):
            a.gloss(x, y, 11 * k, 6 * k, -12, 0.6)

    a.cast(edge, 3, 7, 4, 0.4)
    a.clay(edge, c, soft=11 * k, inside=baked if spots else None)
    return coriander(a, [(x * k, y * k) for x, y in ((-30, -30), (20, -46), (44, -10), (-10, 8))], 9 * k) if spots else a


def behind(draw, x, y, k=1, turn=0):
    return drawn(lambda a: (a.group(f'translate({x} {y}) rotate({turn}) scale({k})'), draw(a), a.end()))


D.update(
    {
        'chicken': chicken(True, TIKKA),
        'chicken-raw': chicken(False, RAW, False),
        'chicken-grill': chicken(True, TIKKA),
        'peppers': peppers(),
        'chillies': chillies(),
        'naan': behind(naan_bread, -46, -50, 0.94, -24),
        'naan-raw': drawn(lambda a: naan_bread(a, 0.86, ('#FFFDF2', '#F8EAD0', '#D8BC94'), False)),
        'naan-grill': drawn(lambda a: naan_bread(a, 0.86)),
        'naan-portion': drawn(naan_bread),
    }
)


# Pani puri


def puri_ball(a, x, y, r=27, open_=True):
    a.cast(el(x, y, r, r * 0.92), 2, 5, 3, 0.4)
    a.clay(el(x, y, r, r * 0.92), PURI, soft=r * 0.36, inside=lambda: specks(a, x, y, r * 0.8, r * 0.7, 9, '#A85A16', 2.4, 3))
    if open_:
        a.hole(blob(round_(x + 1, y - r * 0.34, r * 0.52, r * 0.32, 0.14)), ('#E09A3A', '#9A5A1C', '#5E2E10'), edge=4)
        for u, v in ((-6, 0), (4, -2), (0, 4), (9, 3)):
            bead(a, x + u, y - r * 0.34 + v, 5, 4.4, 'potato' if u % 2 else TURMERIC)
    a.gloss(x - r * 0.46, y - r * 0.2, r * 0.17, r * 0.32, 26, 0.75)


def puris():
    a = leaf_bowl(Food())
    for x, y in ((-34, -32), (26, -36), (-58, 2), (0, -2), (56, -2)):
        puri_ball(a, x, y)
    return a


def mint_water():
    a = Food()
    katori(a, 62, -74, 46, ('#E2FAA0', '#94D442', '#4A962A'), STEEL)
    a.shine('M30 -78Q44 -90 62 -91', 4, 0.8)
    leaf(a, 66, -70, 26, 11, -24, LEAF)
    leaf(a, 70, -68, 20, 9, 190, LEAF)
    return a


def sev():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, -26, 50, 17, 34, 3)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 47 % 180})')
        a.line('M-9 3Q0 -6 10 3', '#A8660E', 5, 0.5)
        a.pipe('M-9 1Q0 -7 10 1', TURMERIC, 4.6)
        a.end()
    for x, y in scatter(0, -28, 40, 13, 8, 7):
        bead(a, x, y, 5.6, 5, ('#FF9AB4', '#D8184E', '#7E0A30'))
    return coriander(a, ((-30, -30), (20, -18), (2, -40)), 9)


def flat_puris(a, spots, c=('#FFFBE8', '#F6E3B4', '#CDA45E')):
    for x, y in spots:
        disc(a, x, y, 27, 4, c, k=0.58, inside=lambda: specks(a, x, y - 4, 20, 10, 6, '#C89A50', 1.8))
    return a


def in_oil():
    a = Food()
    for x, y in ((-30, -26), (24, -30), (-56, 0), (0, 0), (54, -2)):
        puri_ball(a, x, y, 27, False)
    return a


SPOTS = ((-30, -18), (26, -20), (-54, 4), (0, 6), (54, 2))
D.update(
    {
        'pani-puri': puris(),
        'pani-puri-raw': flat_puris(Food(), SPOTS),
        'pani-puri-grill': in_oil(),
        'mint-water': mint_water(),
        'sev': sev(),
    }
)


# Shaved ice with syrup, in a paper cup


def snow(a, x, y, r, colour, drips=True):
    dome_ = f'M{n(x - r)} {n(y)}C{n(x - r * 1.06)} {n(y - r * 0.9)} {n(x - r * 0.5)} {n(y - r * 1.42)} {n(x)} {n(y - r * 1.42)}C{n(x + r * 0.5)} {n(y - r * 1.42)} {n(x + r * 1.06)} {n(y - r * 0.9)} {n(x + r)} {n(y)}Q{n(x)} {n(y + r * 0.4)} {n(x - r)} {n(y)}Z'

    def grains_():
        pool = [
            (x - r * 1.1, y - r * 0.5),
            (x - r * 0.7, y - r * 1.3),
            (x, y - r * 1.6),
            (x + r * 0.7, y - r * 1.3),
            (x + r * 1.1, y - r * 0.5),
        ]
        if drips:
            a.flat(
                blob(
                    pool
                    + [
                        (x + r * 0.62, y - r * 0.16),
                        (x + r * 0.3, y - r * 0.5),
                        (x, y - r * 0.04),
                        (x - r * 0.34, y - r * 0.46),
                        (x - r * 0.7, y - r * 0.12),
                    ]
                ),
                a.lin([(0, colour[0]), (0.5, colour[1]), (1, colour[1], 0.75)], 0, 0, 0, 1),
                1,
                2,
            )
        for i, (u, v) in enumerate(scatter(x, y - r * 0.62, r * 0.9, r * 0.78, 52, 5)):
            a.flat(el(u, v, 3.2, 2.2), '#FFFFFF' if i % 3 else colour[2], 0.75 if i % 3 else 0.25)

    a.clay(dome_, ('#FFFFFF', '#EAF6FF', '#A8CBE8'), soft=r * 0.24, inside=grains_)
    a.gloss(x - r * 0.42, y - r * 0.98, r * 0.2, r * 0.1, -34, 0.9)


def gola(colour, i):
    a = Food()
    a.drop(2, 46, 40, 10, 0.36, 5)
    snow(a, 0, -14, 52, colour)
    cup = 'M-54 -16Q0 10 54 -16L34 42Q0 54 -34 42Z'
    a.cast(cup, 0, -2, 3, 0.3)
    a.vol(
        cup,
        'paper',
        edge=7,
        inner=lambda a: [
            a.flat(poly([(x, -20), (x + 13, -20), (x * 0.62 + 10, 56), (x * 0.62, 56)], 1), colour[1], 0.9) for x in range(-52, 56, 27)
        ],
    )
    a.pipe('M10 -76L34 -122', ('#FFFFFF', colour[0], colour[2]), 8)
    if i == 0:
        marigold(a, -20, -78, 11)
    elif i == 1:
        [bead(a, x, y, 8, 8, ('#9A7AE8', '#3E1E8E', '#1C0A4E')) for x, y in ((-26, -70), (-12, -80), (-16, -64))]
    else:
        leaf(a, -14, -74, 32, 15, 200, LEAF)
        leaf(a, -14, -74, 28, 13, -110, LEAF)
    return a


for i, (name, colour) in enumerate(ICES.items()):
    D[f'gola-{name}'] = gola(colour, i)
    D[f'gola-{name}-raw'] = drawn(
        lambda a, c=colour: [cube(a, x, y, 34, ('#FFFFFF', '#D8F0FC', '#8FC4E6'), x) for x, y in ((-16, 0), (16, 4), (0, -20))]
    )
    D[f'gola-{name}-grill'] = drawn(lambda a, c=colour: snow(a, 0, 10, 34, c))
    D[f'gola-{name}-burnt'] = D[f'gola-{name}-grill']


def syrup(colour):
    """A bottle of syrup that stands in ice."""

    def fill(a, x, y, rx, ry):
        a.group(f'translate({x} {y + 26})')
        bottle(a, colour, ('#FFFFFF', '#F2E8F8', '#B8A8CC'), 'paper', 66, 150)
        a.flat(el(0, -54, 13), colour[1])
        a.end()
        for u, v in scatter(x, y + 8, rx * 0.86, ry * 0.6, 14, 2):
            cube(a, u, v, 22, 'ice', u * 3)

    return filled(bowl, 146, fill, c=BRASS, h=0.42)


for name, colour in ICES.items():
    D[f'supply-gola-{name}'] = syrup(colour)


# Machines and ware


def kadai():
    """The pan that gave the house its name; food lies in it at (0, 0)."""
    a = Food()
    a.drop(2, 62, 78, 12, 0.4, 6)
    for s in (-1, 1):
        a.pipe(f'M{s * 88} -8C{s * 120} -26 {s * 120} 22 {s * 86} 14', 'trim', 11)
    a.vol(basin(0, 0, 98, 62, 42, 0.4), ('#8A7CA6', '#4E4268', '#2A2040'), edge=13, flat=0.6, highlight=[(-72, 30, 5, 12, -40, 0.6)])
    a.vol(ring(0, 0, 99, 43, 9, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    return a.hole(el(0, 1, 90, 37), ('#6F6391', '#4A3F69', '#2B2145'), edge=12)


def sigri(cold=False):
    """A clay stove for one pan; its foot is at (0, 0)."""
    a = Food()
    a.drop(2, -2, 84, 12, 0.38, 6)
    a.vol(tub(0, -92, 82, 74, 92, 26, 16), CLAY, edge=11, flat=0.6)
    a.vol(ring(0, -92, 84, 27, 10, 6), 'paint', edge=4, rule='evenodd')
    for x in (-58, 58):
        marigold(a, x, -36, 8)
    opening = arch(0, 34, -70, -46, -8, 3)
    a.line(opening, '#FFE296', 6)
    a.hole(opening, 'iron', edge=6)
    if cold:
        a.hole(el(0, -92, 70, 20), 'iron', edge=7)
        lock(a, 0, -84, 0.9)
    return a


def tandoor():
    """A clay oven, open at the top; the bread sticks inside at (0, 0)."""
    a = Food()
    a.drop(3, 116, 112, 14, 0.38, 7)

    def band(a):
        for x in range(-110, 116, 28):
            a.flat(poly([(x, 66), (x + 12, 52), (x + 24, 66), (x + 12, 80)], 2), '#FFE9A8', 0.95)

    a.vol(
        tub(0, -4, 92, 106, 118, 40, 30),
        CLAY,
        edge=16,
        flat=0.6,
        inner=lambda a: (a.flat(rr(-130, 46, 260, 40, 2), RAMP['paint'][1]), band(a)),
        highlight=[(-78, 24, 6, 22, 6, 0.5)],
    )
    a.vol(el(0, -4, 98, 43), 'trim', edge=6)
    a.vol(el(0, -5, 90, 38), CLAY, edge=5)
    a.hole(el(0, -3, 78, 31), ('#FF9A4A', '#9A3018', '#3E1418'), edge=13)
    return a


def tandoor_glow():
    a = Food()
    a.flat(el(0, 2, 70, 26), a.rad([(0, '#FFE07A', 0.95), (0.6, '#FF8A2E', 0.7), (1, '#FF5A1E', 0)]))
    return a


def naan_basket():
    a = Food()
    a.drop(2, 48, 92, 12, 0.36, 6)

    def weave(a):
        [a.vol(rr(x, y, 22, 13, 4), BRASS, edge=2, flat=0.9, bounce=0) for y in (6, 21, 36) for x in range(-106 + y % 2 * 11, 104, 23)]

    a.vol(basin(0, -10, 98, 58, 40, 0.66), ('#B8803A', '#8A5A22', '#553210'), edge=7, inner=weave)
    a.vol(ring(0, -10, 99, 41, 10, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -9, 88, 34), BRASS, edge=8, opacity=0.4)
    return a.clay(
        blob([(-90, -12), (-50, -34), (0, -40), (54, -34), (90, -10), (60, 22), (24, 12), (0, 28), (-30, 12), (-62, 22)]),
        ('#FFFFFF', '#FFF0E4', '#D8B8A4'),
        soft=7,
        inside=lambda: [a.line(f'M{x} -50L{x + 14} 40', '#E8427E', 4, 0.5) for x in range(-90, 90, 26)],
    )


def oil_pan():
    """A wide pan of oil on its stove."""
    a = Food()
    a.drop(2, 116, 104, 13, 0.38, 6)
    a.vol(rr(-98, 46, 196, 70, 20), 'paint', edge=10)
    a.hole(rr(-62, 62, 124, 30, 13), 'iron', edge=6)
    for s in (-1, 1):
        a.pipe(f'M{s * 104} 0C{s * 134} -14 {s * 134} 26 {s * 100} 18', 'trim', 10)
    a.vol(basin(0, 4, 112, 56, 45, 0.5), BRASS, edge=12, flat=0.6, highlight=[(-84, 32, 5, 12, -36, 0.7)])
    a.vol(ring(0, 4, 113, 46, 9, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 5, 103, 40), 'iron', edge=8)
    a.clay(el(0, 9, 98, 34), ('#FFE58A', '#F2AE2E', '#B8701A'), soft=8)
    a.shine('M-78 4Q-50 -14 -10 -18', 5, 0.7)
    return a


def ice_shaver():
    """A cast-iron shaver with a wheel; the ice falls at (0, 0)."""
    a = Food(560, 640)
    a.drop(3, 92, 112, 14, 0.38, 7)
    a.vol(rr(-112, 44, 224, 46, 18), 'paint', edge=9)
    a.vol(el(0, 48, 82, 24), 'trim', edge=5)
    a.hole(el(0, 48, 70, 18), 'steel', edge=6)
    for x in (-92, 66):
        a.vol(rr(x, -184, 26, 238, 11), 'paint', edge=7)
        a.ball(x + 13, -18, 6, BRASS)
        a.ball(x + 13, -120, 6, BRASS)
    a.vol(rr(-106, -204, 212, 44, 18), 'paint', edge=9, inner=lambda a: [marigold(a, x, -182, 10) for x in (-70, -35, 0, 35, 70)])
    a.vol(rr(-13, -236, 26, 60, 8), 'trim', edge=6)
    a.vol(rr(-56, -92, 112, 24, 10), 'trim', edge=6)
    for x in (-34, 0, 34):
        a.flat(rr(x - 3, -78, 8, 10, 2), '#3A3050', 0.7)
    a.clay(
        rr(-46, -160, 92, 74, 12),
        ('#FFFFFF', '#D2EEFC', '#86BEE6'),
        soft=12,
        inside=lambda: (a.line('M-30 -146L-6 -104M10 -150L30 -112', '#FFFFFF', 5, 0.8, 1), a.flat(el(0, -96, 50, 8), '#7AB2DC', 0.5, 3)),
    )
    return a


def shaver_wheel():
    a = Food()
    a.cast(el(0, 0, 46), 2, 5, 4, 0.35)
    a.vol(ring(0, 0, 47, 47, 11), 'trim', edge=5, rule='evenodd')
    for t in range(0, 180, 60):
        r = math.radians(t)
        a.pipe(f'M{n(-math.cos(r) * 38)} {n(-math.sin(r) * 38)}L{n(math.cos(r) * 38)} {n(math.sin(r) * 38)}', 'trim', 7)
    a.ball(0, 0, 11, BRASS)
    a.pipe('M0 -42V-62', TEAK, 13)
    return a


def flakes():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, 0, 40, 34, 30, 6)):
        a.flat(el(x, y, 3 + i % 3), '#FFFFFF', 0.95)
        a.flat(el(x + 1, y + 1, 2), '#A8D4F0', 0.6)
    return a


def gola_stand():
    """A brass ring that holds the paper cup."""
    a = Food()
    a.drop(2, 56, 60, 10, 0.36, 5)
    a.vol(el(0, 46, 66, 22), 'trim', edge=5)
    a.vol(el(0, 43, 60, 18), BRASS, edge=5)
    return a.hole(el(0, 43, 38, 10), BRASS, edge=5)


def flour_board():
    """Balls of dough on a floured board; one is rolled out in front of them, at (0, 0)."""
    a = Food()
    ground(a, 230)
    a.vol(poly([(-108, -126), (108, -126), (122, 0), (-122, 0)], 16), TEAK, edge=7)
    top = poly([(-108, -130), (108, -130), (120, -14), (-120, -14)], 16)
    a.vol(
        top,
        ('#F9D49C', '#E0AC6A', '#A8703A'),
        edge=6,
        inner=lambda a: [a.line(f'M-130 {y}Q0 {y + 5} 130 {y}', '#A8703A', 2, 0.35) for y in (-104, -76, -48)],
    )
    a.flat(el(0, -58, 92, 36), '#FFFFFF', 0.55, 9)
    for x in (-112, 100):
        a.vol(rr(x, -92, 14, 44, 6), 'trim', edge=3)
    for x, y in ((-72, -96), (-24, -100), (26, -100), (74, -96)):
        a.cast(el(x, y, 24, 18), 2, 5, 3, 0.35)
        a.clay(el(x, y, 24, 18), 'dough', soft=8).gloss(x - 8, y - 8, 7, 3)
    return a


D.update(
    {
        'kadai': drawn(lambda a: (embed(a, sigri(), 0, 132), embed(a, kadai()))),
        'sigri': sigri(),
        'sigri-cold': drawn(lambda a: embed(a, sigri(True), 0, 132)),
        'sigri-fire': flames(20, 46),
        'tandoor': tandoor(),
        'tandoor-glow': tandoor_glow(),
        'naan-basket': naan_basket(),
        'oil-pan': oil_pan(),
        'oil-bubbles': bubbles(84, 26, ('#FFF3B8', '#FFD25A', '#D8942A'), 22),
        'pan-fire': flames(45, 24),
        'ice-shaver': ice_shaver(),
        'shaver-wheel': shaver_wheel(),
        'flakes': flakes(),
        'gola-stand': gola_stand(),
        'thali-plate': brass_plate(226, 112),
        'leaf-mat': drawn(
            lambda a: (
                a.drop(2, 40, 80, 11, 0.34, 5),
                a.vol(rr(-92, -44, 184, 92, 26), 'trim', edge=6),
                a.vol(rr(-86, -42, 172, 82, 22), ROSE, edge=6),
                [marigold(a, x, y, 8) for x, y in ((-70, -26), (70, -26), (-70, 24), (70, 24))],
            )
        ),
        'supply-naan': flour_board(),
        'dough-sheet': drawn(lambda a: disc(a, 0, 0, 62, 6, 'dough', k=0.5, wob=0.04)),
        'rolling-pin': drawn(
            lambda a: (
                a.pipe('M-84 0H84', TEAK, 13),
                a.cast(rr(-58, -14, 116, 28, 12), 1, 6, 4, 0.4),
                a.vol(rr(-58, -14, 116, 28, 12), ('#FBDCA8', '#DDA45C', '#94602C'), edge=7),
            )
        ),
    }
)


# What the player taps


def raw_chicken(a, x, y, rx, ry):
    for i, (u, v) in enumerate(scatter(x, y - 4, rx * 0.8, ry * 0.8, 13, 3)):
        chunk(a, u, v, 19, ('#FFC08A', '#F0884A', '#B8502A'), i * 40, False)


def pepper_heap(a, x, y, rx, ry):
    for u, v, c in (
        (-34, -12, ('#B4EE7A', '#4CAE36', '#1F6A2C')),
        (32, -14, ('#FFF08A', '#FFC61E', '#D0800E')),
        (0, 4, ('#FF9A7E', '#E8342A', '#9A1420')),
    ):
        for w in (-13, 13, 0):
            a.cast(el(x + u + w, y + v, 17, 22), 1, 4, 3, 0.3)
            a.clay(el(x + u + w, y + v, 17, 22), c, soft=7)
        a.pipe(f'M{x + u} {y + v - 18}q2 -10 8 -13', LEAF, 6)
        a.gloss(x + u - 8, y + v - 8, 4, 9)


def chilli_heap(a, x, y, rx, ry):
    for i, (u, v) in enumerate(((-52, -12), (-46, 4), (-56, 16))):
        green_chilli(a, x + u, y + v, 66, -12 + i * 9, ('#FF9A6E', '#E42A1E', '#96101A') if i == 1 else ('#A6E05A', '#3E9A34', '#1C5A26'))
    wedge(a, x + 38, y - 12, 26, 'lime', -12)
    wedge(a, x + 46, y + 12, 26, 'lime', 14)


def sev_heap(a, x, y, rx, ry):
    a.clay(el(x, y - 4, rx * 0.9, ry), TURMERIC, soft=6)
    for i, (u, v) in enumerate(scatter(x, y - 8, rx * 0.84, ry * 0.9, 60, 3)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 47 % 180})')
        a.pipe('M-9 1Q0 -7 10 1', TURMERIC, 5)
        a.end()


D.update(
    {
        'supply-chicken': filled(board, 178, raw_chicken),
        'supply-peppers': filled(basket, 160, pepper_heap),
        'supply-chillies': filled(bowl, 152, chilli_heap, c='paint', h=0.42),
        'supply-pani-puri': filled(
            basket,
            158,
            lambda a, x, y, rx, ry: flat_puris(a, [(x + u, y + v) for u, v in ((-30, -8), (28, -10), (0, -2), (-24, 8), (26, 8), (0, 14))]),
        ),
        'supply-mint-water': filled(
            pot,
            172,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#D8F59A', '#86C83E', '#3E8A2A')),
                [leaf(a, x + u, y + v, 34, 14, t, LEAF) for u, v, t in ((-20, 8, -20), (4, 0, 24), (-6, 10, 160))],
            ),
            c=CLAY,
        ),
        'supply-sev': filled(bowl, 152, sev_heap, c=BRASS, h=0.42),
    }
)


# Mango lassi from a churning pot

GLASS = 'M-40 -120H40L33 -8Q32 0 24 0H-24Q-32 0 -33 -8Z'
D['lassi-glass'], D['lassi-glass-filling'], D['lassi-glass-front'] = tumbler(GLASS, -120, 40)


def lassi_top():
    a = Food()
    pour(a, [(-36, -108), (-20, -122), (14, -124), (36, -110), (26, -96), (8, -88), (-8, -98), (-24, -86)], CREAM, soft=5)
    for i, (x, y) in enumerate(((-16, -112), (-2, -108), (12, -114), (4, -118), (-8, -118), (20, -108))):
        a.group(f'translate({x} {y}) rotate({i * 50})')
        a.flat(rr(-6, -2.4, 12, 5, 2), '#6EB83E' if i % 2 else '#E8541E')
        a.end()
    a.pipe('M16 -112L34 -164', ROSE, 8)
    return a


def lassi_cart():
    """The big pot stands on a painted table, the glasses under its taps."""
    a = Food(620, 800)
    a.drop(3, -4, 170, 18, 0.36, 8)

    def petals(a):
        [marigold(a, x, -28, 12, ROSE if i % 2 else MARIGOLD) for i, x in enumerate(range(-140, 150, 40))]

    a.vol(rr(-172, -56, 344, 54, 20), 'paint', edge=8, inner=petals)
    a.vol(rr(-176, -74, 352, 28, 12), 'trim', edge=6)
    a.vol(rr(-164, -250, 328, 184, 14), 'paint', edge=9)
    gate = 'M-134 -74V-158Q-140 -186 -112 -192Q-106 -214 -66 -216Q-40 -236 0 -238Q40 -236 66 -216Q106 -214 112 -192Q140 -186 134 -158V-74Z'
    a.hole(gate, SANDSTONE, edge=12)
    a.line(gate, '#FFE9A8', 5)
    a.vol(rr(-180, -256, 360, 34, 14), 'trim', edge=7)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -226, 18, 24, 6), BRASS, edge=4)
    pot_ = 'M-60 -262C-150 -284 -150 -392 -66 -408L-70 -436H70L66 -408C150 -392 150 -284 60 -262Z'
    a.cast(pot_, 2, 4, 5, 0.35)
    a.vol(
        pot_,
        ('#FFC49A', '#E0804A', '#96442A'),
        edge=17,
        flat=0.6,
        inner=lambda a: (
            a.flat(rr(-150, -348, 300, 26, 2), RAMP['paint'][1]),
            [a.flat(el(x, -335, 7), '#FFE9A8') for x in range(-120, 130, 24)],
        ),
        highlight=[(-88, -370, 9, 22, 24, 0.7)],
    )
    a.vol(el(0, -436, 76, 22), 'trim', edge=5)
    a.hole(el(0, -436, 62, 15), 'iron', edge=5)
    a.clay(el(0, -433, 58, 11), ('#FFF0B0', '#FFC85A', '#E0922A'), soft=4)
    return a


def churn():
    """The churning stick with its cord; it turns at (0, 0)."""
    a = Food()
    a.pipe('M0 8V-88', TEAK, 12)
    a.ball(0, -92, 11, 'paint')
    for y in (-30, -40, -50):
        a.line(f'M-8 {y}Q0 {y + 6} 8 {y}', '#FFF0C0', 4)
    return a


D.update({'lassi-top': lassi_top(), 'lassi-cart': lassi_cart(), 'churn': churn()})


# The old town outside


def fort(a):
    for x, y, w, h in ((-330, 40, 660, 120),):
        a.clay(rr(x, y, w, h, 2), SANDSTONE, soft=8)
    for x in range(-330, 330, 22):
        a.flat(arch(x + 9, 9, 22, 32, 44, 2), SANDSTONE[1])
    for x in (-150, 150):
        a.clay(rr(x - 44, -34, 88, 196, 6), SANDSTONE, soft=10)
        a.flat(rr(x - 50, -42, 100, 13, 4), SANDSTONE[0])
        for v in (0, 60):
            a.flat(arch(x, 17, v - 18, v, v + 28, 3), '#7A2A2E', 0.8)
        for u in (-26, 0, 26):
            a.flat(rr(x + u - 4, -74, 8, 34, 2), '#FFF3E4')
        a.flat(rr(x - 38, -80, 76, 9, 3), '#FFF3E4')
        dome_on(a, x, -78, 30, MARBLE)
    a.clay(rr(-92, -6, 184, 170, 4), SANDSTONE, soft=10)
    a.flat(arch(0, 48, 16, 70, 170, 4), '#FFE3B8')
    a.flat(arch(0, 36, 36, 82, 170, 4), '#7A2A2E')
    for x in range(-72, 80, 24):
        dome_on(a, x, -6, 9, MARBLE)
    a.flat(rr(-340, 156, 680, 60, 2), '#7CB84A')
    a.flat(rr(-40, 156, 80, 60, 2), '#F2CF9A')
    for x in (-250, -210, 214, 262):
        a.ball(x, 142, 24, LEAF)


def lane(a):
    """Balconies of the bazaar, and cloth over the street."""
    for x, w, top, wall, shade in (
        (-340, 150, -90, '#F2C27A', '#B8743A'),
        (-190, 130, -30, '#7FC4C0', '#3E8086'),
        (70, 130, -50, '#E89AA8', '#A84A66'),
        (200, 150, -110, '#F6D79A', '#BE8A44'),
    ):
        a.flat(rr(x, top, w, 330, 3), wall)
        a.flat(rr(x - 4, top - 8, w + 8, 14, 4), '#FFF3E4')
        for u in (w * 0.28, w * 0.72):
            for v in (34, 122):
                a.flat(arch(x + u, 17, top + v - 16, top + v, top + v + 34, 3), shade)
                a.flat(rr(x + u - 22, top + v + 32, 44, 8, 3), '#FFF3E4')
    dome_on(a, 5, 72, 54, MARBLE)
    a.flat(rr(-50, 68, 110, 100, 3), '#FFF3E4')
    a.flat(arch(5, 26, 84, 116, 170, 4), '#C8A0B8')
    for x in (-44, 54):
        a.flat(rr(x - 6, -10, 12, 170, 2), '#FFF3E4')
        dome_on(a, x, -8, 9, MARBLE)
    a.flat(rr(-340, 156, 680, 60, 2), '#D8A070')
    for y, colour in ((-70, ROSE[1]), (-40, SAFFRON[1]), (-104, '#3EA8B0')):
        a.flat(f'M-200 {y}Q0 {y + 60} 200 {y - 10}V{y + 14}Q0 {y + 88} -200 {y + 26}Z', colour, 0.92)


def old_town(picture):
    def draw(a):
        a.flat(el(190, -90, 46), '#FFF6C8', 0.9, 5)
        picture(a)
        kite(a, -210, -116, 20, ROSE, 16)
        kite(a, -70, -142, 15, TURMERIC, -14)
        kite(a, 96, -150, 13, ('#B0F0E8', '#3EB8B0', '#1C6E74'), 20)

    return arcade(('#8FD0F0', '#FFE3C0', '#FFC48A'), draw, SANDSTONE, '#FFF0D8')


D['fort'], D['lane'] = old_town(fort), old_town(lane)
D['garland'] = garland(400, 34)


def lamp_stand():
    """A brass lamp with its little flames, on the counter."""
    a = Food()
    a.drop(2, -2, 44, 9, 0.36, 4)
    a.vol(el(0, -8, 44, 13), BRASS, edge=5)
    a.vol(rr(-9, -100, 18, 94, 8), BRASS, edge=5)
    for y, r in ((-34, 16), (-66, 20)):
        a.ball(0, y, r, BRASS, 9)
    a.vol(basin(0, -112, 52, 22, 12, 0.4), BRASS, edge=5)
    a.vol(el(0, -112, 52, 12), BRASS, edge=4)
    for x in (-40, -14, 14, 40):
        a.flat(f'M{x - 6} -114Q{x - 9} -128 {x} -142Q{x + 9} -128 {x + 6} -114Z', '#FF8A2E')
        a.flat(el(x, -120, 3.4, 7), '#FFF3A0')
    return a


D['lamp-stand'] = lamp_stand()


def wants_peppers():
    a = Food()
    a.cast(el(0, 0, 50), 2, 5, 4, 0.35)
    a.vol(poly([(-30, -14), (-70, 26), (-20, 28)], 5), 'honey', edge=3)
    a.vol(el(0, 0, 52), 'honey', edge=5)
    a.vol(el(0, 0, 44), 'paper', edge=3)
    pepper(a, -13, -6, ('#B4EE7A', '#4CAE36', '#1F6A2C'), -20, 20)
    pepper(a, 14, -4, ('#FF9A7E', '#E8342A', '#9A1420'), 24, 20)
    pepper(a, 0, 14, ('#FFF08A', '#FFC61E', '#D0800E'), 4, 20)
    return a


D['wants-peppers'] = wants_peppers()

D['table-end'] = table_end('flowers -96 honey', 'brass 20')

save_restaurant('042-kadai-house', D, sys.argv[1:])
