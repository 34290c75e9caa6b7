"""The harbour canteen among containers: roast pork, baked potatoes, meatballs, cola."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr
from clay.ramps import SHADE
from event.inlay import Light
from food.cookshop import WALNUT, drawn, filled, hung, tumbler
from food.copenhagen import CREAM, DILL, OAK, TAR
from food.keepsakes import table_end
from food.seoul import STEEL, scallions, window
from food.shapes import block, capsule, citrus, cube, leaf, pour, round_, scatter, slice_, specks
from food.station import S2, sheet
from food.ware import bowl, ground, jar, liquid, sights, within
from kitchen.parts import glass

SUN = ('#FFE68A', '#F6B42C', '#B4700E')
TEAL = ('#8CE4DC', '#26A8A4', '#0E6468')
CORAL = ('#FFB09A', '#F2684A', '#A8321E')
STEELBLUE = ('#C8D8EC', '#7C98BC', '#43597E')
PORK = ('#FFDCC8', '#EFAE94', '#B46A54')
CRACKLE = ('#FFE27A', '#F5A418', '#B85A08')
RAWPORK = ('#FFD8D0', '#F29A94', '#BC5660')
RAWFAT = ('#FFFFFF', '#FFEDE2', '#DCAE9E')
ONION = ('#FFD88A', '#D98E30', '#8A4C12')
PICKLE = ('#DCEE8A', '#94B83E', '#547420')
JACKET = ('#F0B878', '#BC7A3E', '#704018')
FLESH = ('#FFFBD8', '#FFE99A', '#D8B04A')
RAWJACKET = ('#FBEBC8', '#DFC494', '#A88456')
BALL = ('#D8965E', '#9A5430', '#572A1A')
RAWBALL = ('#FFC4B4', '#E08A7C', '#A04E4C')
MASH = ('#FFFFFF', '#FFF8E2', '#DCC498')
GRAVY = ('#E0A468', '#A0602C', '#5E3214')
LINGON = ('#FF7A7A', '#D41E34', '#7C0A22')
BUTTER = ('#FFFBC4', '#FFE85A', '#DCA81E')
CHEDDAR = ('#FFE07A', '#FFB62E', '#CC7C10')
D = {}


# Roast pork


def roast_slice(a, x, y, turn, c=PORK, rind=CRACKLE):
    """From above: scored rind, white fat, meat with a streak in it."""
    a.group(f'translate({x} {y}) rotate({turn})')
    p = poly([(-52, -30), (52, -30), (47, 30), (-47, 30)], 16)
    a.cast(p, 3, 8, 4, 0.45)
    a.clay(p, c, soft=8, inside=lambda: (a.line('M-60 -17H60', RAWFAT[0], 15), a.line('M-60 6Q-20 0 10 7T60 5', RAWFAT[0], 6, 0.95)))
    crust = poly([(-56, -40), (56, -40), (54, -22), (-54, -22)], 9)
    a.cast(crust, 1, 3, 2, 0.4)
    a.clay(crust, rind, soft=5, inside=lambda: [a.line(f'M{u} -42l-5 22', rind[2], 3.4, 0.8) for u in range(-42, 56, 14)])
    a.gloss(-26, -36, 16, 2.4, 0, 0.8)
    a.end()
    return a


def roasts(a, c=PORK, rind=CRACKLE):
    roast_slice(a, -34, -26, -10, c, rind)
    roast_slice(a, 36, -16, 9, c, rind)
    roast_slice(a, -12, 18, -3, c, rind)


D.update(
    {
        'roast-pork': drawn(roasts),
        'roast-pork-raw': drawn(lambda a: roasts(a, RAWPORK, RAWFAT)),
        'roast-pork-grill': drawn(roasts),
        'fried-onions': drawn(
            lambda a: [
                a.line(f'M{n(x - 6)} {n(y)}q{8 - i % 3 * 6} -13 {17 - i % 4 * 4} 0t8 4', ONION[i % 3], 7)
                for i, (x, y) in enumerate(scatter(-44, -52, 44, 24, 38, 3))
            ]
        ),
        'pickles': drawn(
            lambda a: [
                slice_(a, x, y, 15, PICKLE, ('#EEF8B4', '#C4DC72', '#7C9C3A'), turn=x, h=5)
                for x, y in ((42, -34), (64, -20), (44, -12), (72, -2))
            ]
        ),
        'remoulade-line': drawn(
            lambda a: (
                a.line('M-58 20q14 -26 28 0t28 0t28 0t28 0', SHADE, 16, 0.3, 2),
                a.pipe('M-58 15q14 -26 28 0t28 0t28 0t28 0', ('#FFF6A8', '#F4D84A', '#C09A20'), 13),
            )
        ),
    }
)


# Baked potatoes


def jacket(a, x, y, k=1, open_=True, c=JACKET):
    a.group(f'translate({x} {y}) scale({k})')
    a.flat(el(4, 16, 58, 26), SHADE, 0.36, 5)
    a.clay(
        blob([(-58, 0), (-44, -26), (0, -34), (44, -26), (58, 0), (42, 22), (0, 30), (-42, 22)]),
        c,
        soft=11,
        inside=lambda: specks(a, 0, 0, 50, 24, 16, c[2], 4, 3, 0.5),
    )
    if open_:
        a.clay(blob([(-40, -8), (-16, -24), (0, -18), (16, -26), (40, -8), (18, 2), (0, -4), (-18, 4)]), FLESH, soft=5)
        a.line('M-28 -8Q0 -16 28 -8', '#E8C86A', 3, 0.7)
    a.end()
    return a


def potatoes(a):
    jacket(a, -38, -12, 0.92)
    jacket(a, 38, 8, 0.96)


def batch(a, open_=True, c=JACKET):
    """One run of the microwave fills every tray."""
    for x, y in ((-42, -12), (40, -14), (-82, 10), (0, 14), (82, 10)):
        jacket(a, x, y, 0.68, open_, c)


HALVES = ((-40, -20), (38, 0))  # where each of them is open


def butter(a):
    """A thick slab that melts over the skin."""
    for x, y in HALVES:
        pour(
            a,
            [
                (x + u, y + v)
                for u, v in (
                    (-38, 2),
                    (-20, -9),
                    (14, -10),
                    (38, 0),
                    (42, 12),
                    (38, 27),
                    (31, 27),
                    (27, 13),
                    (14, 15),
                    (11, 30),
                    (4, 31),
                    (0, 16),
                    (-12, 15),
                    (-17, 25),
                    (-24, 24),
                    (-27, 12),
                    (-40, 12),
                )
            ],
            BUTTER,
            5,
            gloss=False,
        )
        block(a, x, y + 1, 36, 12, ('#FFFDD8', '#FFF08A', '#DCA81E'), BUTTER, turn=-14)
        specks(a, x, y - 12, 12, 6, 8, '#4E9A34', 3.4, 3, 0.95)


def chives(a):
    for x, y in HALVES:
        for i, (u, t) in enumerate(((-13, -122), (-8, -108), (-3, -97), (3, -86), (8, -74), (13, -60))):
            leaf(a, x + u, y - 4, 46 - i % 2 * 10, 5.4, t, ('#C8F88A', '#56BE3C', '#1F7A34'), vein=False)
        scallions(a, [(x + u, y + v) for u, v in ((-24, 4), (-8, 6), (10, 8), (26, 2), (0, 0))], 7)


def grated(a):
    for x, y in ((-40, -14), (40, 8)):
        a.flat(el(x, y + 6, 42, 17), SHADE, 0.3, 4)
        a.clay(blob(round_(x, y, 42, 19, 0.1, int(y) % 9)), CHEDDAR, soft=6)
        for i, (u, v) in enumerate(scatter(x, y - 4, 42, 17, 34, 4)):
            a.line(f'M{n(u - 6)} {n(v)}l{(13, 10, 12)[i % 3]} {(7, -7, 1)[i % 3]}', CHEDDAR[2], 7, 0.45)
            a.line(f'M{n(u - 6)} {n(v - 2)}l{(13, 10, 12)[i % 3]} {(7, -7, 1)[i % 3]}', ('#FFB428', '#FFDC6E', '#FFC63E')[i % 3], 6)


D.update(
    {
        'baked-potatoes': drawn(potatoes),
        'baked-potatoes-raw': drawn(lambda a: batch(a, False, RAWJACKET)),
        'baked-potatoes-grill': drawn(batch),
        'herb-butter': drawn(butter),
        'chives': drawn(chives),
        'grated-cheese': drawn(grated),
    }
)


# Meatballs


HEAP = ((-42, -18), (6, -26), (50, -14), (-20, 10), (30, 14))
PANFUL = tuple((x + row % 2 * 24, row * 19 - 18) for row in range(3) for x in range(-132 + row % 2 * 2, 133 - row % 2 * 30, 52))


def balls(a, c=BALL, spots=HEAP):
    [
        (
            a.flat(el(x + 3, y + 13, 25, 15), SHADE, 0.36, 4),
            a.clay(blob(round_(x, y, 26, 21, 0.05, i)), c, soft=8),
            specks(a, x, y, 19, 14, 9, c[2], 3.4, i, 0.5),
            a.gloss(x - 8, y - 10, 8, 3.4, -20, 0.8),
        )
        for i, (x, y) in enumerate(spots)
    ]


def mash(a):
    """White, with the furrows of a fork."""
    p = blob([(-76, 6), (-66, -22), (-30, -38), (10, -42), (50, -34), (76, -10), (70, 16), (34, 32), (-14, 34), (-56, 26)])
    a.cast(p, 2, 7, 4, 0.35)
    a.clay(p, MASH, soft=10)
    for x, y in ((-58, 14), (-40, 24), (50, 20), (62, 6)):
        a.line(f'M{x - 8} {y - 6}q8 8 18 4', MASH[2], 3, 0.6)


D.update(
    {
        'meatballs': drawn(lambda a: (mash(a), a.group('translate(2 -8) scale(.84)'), balls(a), a.end())),
        'meatballs-raw': drawn(lambda a: balls(a, RAWBALL, PANFUL)),
        'meatballs-grill': drawn(lambda a: balls(a, spots=PANFUL)),
        'gravy': drawn(
            lambda a: pour(
                a,
                [
                    (-46, -22),
                    (-30, -38),
                    (-8, -34),
                    (8, -46),
                    (30, -36),
                    (50, -30),
                    (52, -14),
                    (40, -10),
                    (38, 20),
                    (28, 24),
                    (22, -2),
                    (6, -8),
                    (-2, 10),
                    (-8, 28),
                    (-20, 28),
                    (-22, 0),
                    (-38, -6),
                ],
                GRAVY,
                soft=6,
            )
        ),
        'lingonberries': drawn(
            lambda a: (
                [a.ball(x, y, 8, LINGON, 8) for x, y in ((-22, -40), (-6, -48), (10, -42), (-12, -32), (4, -34), (20, -32), (28, -42))],
                leaf(a, 24, -46, 24, 11, -20, DILL),
                leaf(a, -24, -42, 22, 10, -160, DILL),
            )
        ),
    }
)


# Machines made of containers


def ribs(a, x0, x1, y0, y1, c, step=18):
    [(a.line(f'M{x} {y0}V{y1}', c[2], 4, 0.4), a.line(f'M{x + 5} {y0}V{y1}', c[0], 3, 0.5)) for x in range(x0, x1, step)]


def container_oven(c, pane=176):
    """Its window, as wide as `pane`, has the food in its middle."""
    a = Food(860, 620)
    left, wide = -pane / 2 - 26, pane + 108
    panel = pane / 2 + 14
    a.drop(wide / 2 + left, 120, wide / 2, 14, 0.4, 7)
    a.vol(rr(left, -72, wide, 188, 12), c, edge=10, flat=0.6, inner=lambda a: ribs(a, int(left) + 4, int(left + wide) + 2, -70, 118, c))
    a.vol(rr(left - 6, -80, wide + 12, 18, 6), 'trim', edge=5)
    a.vol(rr(left - 6, 104, wide + 12, 18, 6), 'trim', edge=5)
    for x in (left - 6, left + wide - 12):
        a.vol(rr(x, -72, 18, 184, 4), c, edge=4)
    a.hole(rr(-pane / 2, -46, pane, 126, 12), ('#7E8AA4', '#3C465E', '#1E2436'), edge=12)
    a.pipe(f'M{n(6 - pane / 2)} 44H{n(pane / 2 - 6)}', STEEL, 4)
    a.vol(rr(panel, -46, 46, 126, 10), ('#5A6684', '#36405C', '#1C2338'), edge=6)
    a.flat(rr(panel + 6, -38, 34, 22, 4), '#0E2A2A')
    a.line(f'M{n(panel + 11)} -27h6m4 0h6m5 0h4', '#8CF0B8', 5)
    for i in range(6):
        a.ball(panel + 13 + i % 2 * 20, 4 + i // 2 * 24, 7, (SUN, TEAL, CORAL)[i // 2], 7)
    return a


def container_door(pane=176):
    a = Food(860, 620)
    left = -pane / 2
    a.flat(rr(left, -46, pane, 126, 12), '#FFD070', 0.22)
    a.vol(rr(left - 5, -51, pane + 10, 136, 14) + rr(left + 16, -32, pane - 32, 98, 10), STEEL, edge=6, rule='evenodd')
    a.line(f'M{n(left + 34)} 14l42 -40M{n(left + 38)} 42l72 -70', '#FFFFFF', 7, 0.4)
    a.pipe(f'M{n(pane / 2 - 6)} -28V58', 'trim', 8)
    return a


def container_glow(pane=176):
    return drawn(lambda a: a.flat(rr(4 - pane / 2, -42, pane - 8, 118, 10), '#FFB838', 0.5, 10), 860, 620)


def griddle(w=408):
    """A long hot plate before a splashback."""
    a = Food(860, 620)
    h = w / 2
    a.drop(2, 120, h + 4, 13, 0.4, 7)
    a.vol(rr(-h + 4, -82, w - 8, 74, 10), CORAL, edge=7, flat=0.6, inner=lambda a: ribs(a, int(-h) + 10, int(h), -82, -8, CORAL))
    a.vol(rr(-h - 2, -90, w + 4, 16, 6), 'trim', edge=5)
    a.vol(rr(-h, 30, w, 90, 10), CORAL, edge=9, inner=lambda a: ribs(a, int(-h) + 6, int(h) + 2, 30, 120, CORAL))
    a.vol(rr(-h - 6, 22, w + 12, 18, 6), 'trim', edge=5)
    [a.ball(x, 84, 15, 'trim', 12) for x in (-126, -42, 42, 126)]
    a.vol(rr(-h - 2, -46, w + 4, 88, 18), 'trim', edge=8, flat=0.6)
    a.hole(rr(-h + 12, -38, w - 24, 70, 14), ('#6E7890', '#3A4258', '#1E2436'), edge=9)
    return a


def meat_board():
    """A butcher's block on a container, with its knife beside the meat."""
    a = Food()
    a.drop(3, 114, 100, 12, 0.4, 7)
    a.vol(rr(-92, 30, 184, 84, 10), SUN, edge=9, flat=0.6, inner=lambda a: ribs(a, -86, 94, 30, 114, SUN))
    a.vol(rr(-98, 100, 196, 18, 6), 'trim', edge=5)
    a.flat(rr(-92, 48, 184, 18, 4), SHADE, 0.3, 4)
    a.vol(rr(-104, -44, 208, 98, 18), ('#D9965A', '#A5632E', '#64351A'), edge=7)

    def grain(a):
        [a.line(f'M-110 {y}Q-40 {y + 9} 10 {y + 2}T110 {y + 3}', '#B07A40', 3, 0.5) for y in (-40, -18, 6, 28)]

    a.vol(rr(-104, -56, 208, 96, 18), ('#FFE0AC', '#EAB878', '#B67C42'), edge=7, flat=0.6, inner=grain)
    a.line(rr(-90, -45, 180, 74, 12), '#A5632E', 4, 0.5)
    a.hole(el(-84, -8, 8, 10), WALNUT, edge=3)
    a.group('translate(78 8) rotate(8)')
    blade = 'M-11 4V-40Q-8 -52 4 -54Q13 -30 9 4Z'
    a.cast(blade, 2, 5, 3, 0.4)
    a.vol(blade, 'steel', edge=4)
    a.vol(rr(-10, 2, 19, 38, 7), CORAL, edge=4)
    [a.ball(-1, y, 2.6, 'steel') for y in (12, 28)]
    a.end()
    return a


def tray_plate(w, c):
    """A canteen tray with a rounded plate."""
    a = Food()
    a.drop(2, 50, w * 0.46, 12, 0.34, 5)
    a.vol(rr(-w / 2, -42, w, 94, 16), 'trim', edge=5)
    a.vol(rr(-w / 2 + 2, -48, w - 4, 92, 16), c, edge=6)
    a.vol(el(0, -2, w * 0.43, 39), ('#FFFFFF', '#F6F8FC', '#B0BCD4'), edge=5)
    return a.hole(el(0, -1, w * 0.34, 29), ('#FFFFFF', '#EEF2F8', '#BCC8DC'), edge=5, opacity=0.4)


def enamel_bowl():
    a = Food()
    a.drop(2, 46, 58, 10, 0.36, 5)
    a.vol(basin(0, -8, 88, 54, 41, 0.5), SUN, edge=10, flat=0.7, inner=lambda a: a.line('M-90 8Q0 52 90 8', '#FFFFFF', 6, 0.9))
    a.vol(ring(0, -8, 89, 42, 7, 6), 'trim', edge=3, rule='evenodd')
    return a.hole(el(0, -7, 82, 36), ('#FFFFFF', '#F4EEE0', '#BCA88C'), edge=8, opacity=0.6)


sheet(520, 270, 'long-sheet')
D.update(
    {
        'meat-microwave': container_oven(SUN),
        'microwave-door': container_door(),
        'microwave-glow': container_glow(),
        'potato-microwave': container_oven(TEAL, 292),
        'potato-microwave-door': container_door(292),
        'potato-microwave-glow': container_glow(292),
        'griddle': griddle(),
        'griddle-glow': drawn(lambda a: a.flat(rr(-182, -30, 364, 56, 12), '#FF6A2A', 0.6, 9)),
        'long-sheet': S2['long-sheet'],
        'meat-board': meat_board(),
        'roast-tray': tray_plate(178, TEAL),
        'potato-tray': tray_plate(174, CORAL),
        'enamel-bowl': enamel_bowl(),
    }
)


# Boxes


def small_container(a, w, fill, c=STEELBLUE):
    d, f = w * 0.4, w * 0.3
    t = -f - d
    ground(a, w)
    a.vol(rr(-w / 2, t, w, d + f, 8), c, edge=6)
    a.hole(rr(-w / 2 + 9, t + 8, w - 18, d + f * 0.3, 6), ('#8E9AB4', '#56627E', '#2E3852'), edge=8)
    fill(a, 0, t + d * 0.6, w * 0.39, d * 0.4)
    q = rr(-w / 2, -f, w, f, 6)
    a.cast(q, 0, -2, 3, 0.3)
    a.vol(q, c, edge=5, inner=lambda a: ribs(a, int(-w / 2) + 6, int(w / 2), int(-f), 2, c, 15))
    a.vol(rr(-w / 2 - 2, -f - 5, w + 4, 10, 4), 'trim', edge=3)


def boxed(c):
    return lambda a, w, fill: small_container(a, w, fill, c)


def heap(draw, k):
    return lambda a, x, y, rx, ry: (a.group(f'translate({n(x)} {n(y)}) scale({k})'), draw(a), a.end())


D.update(
    {
        'supply-roast-pork': filled(boxed(SUN), 138, heap(lambda a: roasts(a, RAWPORK, RAWFAT), 0.62)),
        'supply-fried-onions': filled(
            boxed(SUN),
            136,
            lambda a, x, y, rx, ry: [
                a.line(f'M{n(u)} {n(v - 3)}q{6 - i % 3 * 5} -9 {12 - i % 4 * 3} 0t6 3', ONION[i % 3], 5)
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.9, ry, 50, 3))
            ],
        ),
        'supply-pickles': filled(
            jar,
            124,
            lambda a, x, y, r, h: (
                a.clay(rr(x - r, y - 4, r * 2, h + 10, 8), ('#EEF6B4', '#C8DA7A', '#8CA048'), soft=12),
                [capsule(a, x + u, y + 14, x + u, y + 54, 17, PICKLE) for u in (-22, 0, 22)],
            ),
        ),
        'supply-remoulade-line': filled(
            jar, 124, lambda a, x, y, r, h: a.clay(rr(x - r, y - 4, r * 2, h + 10, 8), ('#FFF6A8', '#F4D84A', '#C09A20'), soft=12)
        ),
        'supply-baked-potatoes': filled(
            boxed(TEAL),
            138,
            heap(
                lambda a: [jacket(a, x, y, 0.54, False, RAWJACKET) for x, y in ((-46, -14), (0, -22), (46, -14), (-22, 12), (26, 12))], 0.8
            ),
        ),
        'supply-herb-butter': filled(
            boxed(TEAL),
            130,
            lambda a, x, y, rx, ry: [
                block(a, x + u, y + v, 30, 12, ('#FFF8C0', '#FFE468', '#D8A628')) for u, v in ((-28, -2), (26, -4), (0, 8))
            ],
        ),
        'supply-chives': filled(boxed(TEAL), 130, lambda a, x, y, rx, ry: scallions(a, scatter(x, y, rx * 0.9, ry, 24, 3), 6)),
        'supply-grated-cheese': filled(
            boxed(TEAL),
            130,
            lambda a, x, y, rx, ry: [
                a.line(f'M{n(u)} {n(v - 4)}l{(10, -9, 12)[i % 3]} {(5, 6, -4)[i % 3]}', ('#FFC23A', '#FFE27A', '#F0A020')[i % 3], 6)
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.9, ry, 44, 4))
            ],
        ),
        'supply-meatballs': filled(boxed(CORAL), 164, heap(lambda a: balls(a, RAWBALL), 0.76)),
        'supply-gravy': filled(bowl, 148, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, GRAVY)),
        'supply-lingonberries': filled(
            boxed(CORAL), 152, lambda a, x, y, rx, ry: [a.ball(u, v - 4, 9, LINGON, 9) for u, v in scatter(x, y, rx * 0.9, ry, 26, 3)]
        ),
    }
)


# Cola

CUP = 'M-33 -124H33L26 -8Q0 2 -26 -8Z'
D['cola-glass'], D['cola-glass-filling'], D['cola-glass-front'] = tumbler(CUP, -120, 33)
D['cola-top'] = drawn(
    lambda a: (
        [cube(a, x, y, 21, 'ice', t) for x, y, t in ((-12, -94, 20), (12, -92, 50), (0, -76, 8))],
        a.pipe('M8 -84L24 -158', SUN, 7),
        citrus(a, -26, -122, 21, 'lemon', k=1, h=2),
    )
)


def cola_crane():
    """A harbour crane holds the tank of cola."""
    a = Food(660, 860)
    a.drop(3, -4, 166, 18, 0.36, 8)
    a.vol(rr(-166, -84, 332, 80, 8), CORAL, edge=8, inner=lambda a: ribs(a, -160, 166, -84, 0, CORAL, 22))
    a.vol(rr(-172, -96, 344, 22, 7), 'trim', edge=5)
    for x in (-152, 132):
        a.vol(
            rr(x, -268, 20, 180, 4),
            SUN,
            edge=5,
            inner=lambda a, x=x: [a.line(f'M{x} {y}l20 26M{x + 20} {y}l-20 26', SUN[2], 3, 0.6) for y in range(-264, -90, 26)],
        )
    a.hole(rr(-130, -244, 260, 150, 8), ('#FFFFFF', '#DCEAF2', '#8CA8C0'), edge=12, opacity=0.6)
    a.vol(rr(-176, -268, 352, 30, 6), SUN, edge=6)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -238, 18, 24, 5), STEEL, edge=4)
    a.vol(rr(-112, -396, 224, 126, 34), ('#E8F6FA', '#BCD8E4', '#7898B0'), edge=8, flat=0.7)
    within(
        a, rr(-98, -382, 196, 98, 26), lambda: (a.clay(rr(-110, -366, 220, 96, 4), 'cola', soft=14), a.flat(el(0, -365, 100, 8), '#E8B890'))
    )
    glass(a, rr(-98, -382, 196, 98, 26), 7, 0.05)
    a.shine('M-80 -364V-308', 7, 0.85)
    a.pipe('M-150 -268V-470', SUN, 13)
    a.pipe('M-172 -462H140', SUN, 12)
    a.line('M-150 -500L130 -464M-150 -500L-174 -464M-150 -500V-468', '#4A5670', 3)
    a.line('M0 -460V-398', '#4A5670', 4)
    a.vol(rr(-16, -410, 32, 18, 5), 'trim', edge=4)
    a.vol(rr(-172, -458, 30, 28, 5), TEAL, edge=4)
    return a


D.update(
    {
        'cola-crane': cola_crane(),
        'cola-fizz': drawn(
            lambda a: [a.line(el(x, y, 3 + i % 3), '#FFE4C4', 2, 0.9) for i, (x, y) in enumerate(scatter(0, 0, 78, 30, 20, 5))]
        ),
    }
)


# The new harbour


def turbine(a, x, y, h, turn):
    a.flat(poly([(x - 4, y), (x - 2, y - h), (x + 2, y - h), (x + 4, y)], 1), '#FFFFFF')
    for t in range(3):
        q = math.radians(turn + t * 120)
        a.flat(
            f'M{n(x + math.cos(q + 1.57) * 4)} {n(y - h + math.sin(q + 1.57) * 4)}L{n(x + math.cos(q) * h * 0.5)} {n(y - h + math.sin(q) * h * 0.5)}L{n(x - math.cos(q + 1.57) * 2)} {n(y - h - math.sin(q + 1.57) * 2)}Z',
            '#FFFFFF',
        )
    a.flat(el(x, y - h, 5), '#D0DCEA')


def stack(a, x, y, rows):
    for j, row in enumerate(rows):
        for i, c in enumerate(row):
            a.clay(
                rr(x + i * 82, y - 38 * (j + 1), 80, 36, 3),
                c,
                soft=5,
                inside=lambda i=i, j=j, c=c: ribs(a, x + i * 82 + 4, x + i * 82 + 80, y - 38 * (j + 1), y - 38 * j, c, 11),
            ) if c else None


def bicycle(a, x, y, c, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    for u in (-34, 34):
        a.line(el(u, -20, 20), '#2E3A54', 5)
        a.line(el(u, -20, 14), '#B4C4DA', 1.4)
    a.line('M-34 -20L-12 -52L22 -52L0 -20ZL-16 -60M34 -20L20 -62L30 -68', c[1], 5)
    a.pipe('M-26 -61H-6', TAR, 7)
    a.vol(rr(28, -62, 30, 20, 4), OAK, edge=3)
    [a.flat(el(u, -66, 6), v) for u, v in ((34, '#FF6A8A'), (44, '#FFD84A'), (52, '#FF9A4A'))]
    a.end()


def water(a, y=92):
    a.flat(rr(-350, y, 700, 130, 0), a.lin([(0, '#6AC8DC'), (1, '#2A86AC')], 0, 0, 0, 1))
    [a.line(f'M{n(u)} {n(v)}q9 -4 18 0t18 0', '#D4F4FA', 2.6, 0.75) for u, v in scatter(0, y + 34, 320, 24, 20, 3)]


def dock(a):
    a.flat(rr(-350, 138, 700, 90, 0), '#C8B49A')
    [a.line(f'M{x} 138V200', '#8E7A64', 2.4, 0.6) for x in range(-340, 350, 34)]


SKY = ('#5AB4EC', '#B8E8F8', '#FFF6D8')
FRAME = ('#7A88A4', '#46546E', '#262F46')
HAZE = Light(haze='#B8E8F8', far=0.22)


def harbour(mills, far, boxes, near, bikes):
    def draw(a):
        sights(a, ('map/cloud-1', -210, -96, 130), ('map/cloud-2', 120, -116, 110), light=Light())
        [turbine(a, *mill) for mill in mills]
        sights(a, *far, light=HAZE)
        water(a)
        stack(a, *boxes)
        dock(a)
        sights(a, *near)
        for bike in bikes:
            bicycle(a, *bike)

    return window(SKY, draw, FRAME, False)


D['new-harbour'] = harbour(
    ((-280, 92, 150, 10), (40, 92, 160, 50)),
    (('landmark/copenhagen', -130, 100, 250),),
    (110, 98, ((CORAL, TEAL, SUN), (SUN, CORAL, None), (TEAL, None, None))),
    (('map/boat-fisher', 10, 136, 120), ('map/street-lamp', -300, 166, 44), ('map/street-planter', 270, 176, 50)),
    ((-150, 178, CORAL),),
)
D['containers'] = harbour(
    ((60, 92, 150, 20), (280, 92, 164, 70)),
    (('landmark/sight-lighthouse', 176, 104, 110),),
    (-320, 98, ((TEAL, SUN, CORAL, STEELBLUE), (CORAL, STEELBLUE, TEAL, None), (SUN, None, CORAL, None))),
    (('map/ship', 90, 134, 170), ('map/street-lamp', 296, 166, 44), ('map/street-bench', -230, 178, 90)),
    ((30, 180, TEAL), (170, 176, SUN, 0.94)),
)
D['pennants'] = hung(lambda a, i, x: a.clay('M-22 0H22L0 36Z', (SUN, TEAL, CORAL, CREAM)[i % 4], soft=5), 52, STEELBLUE)
D['life-ring'] = drawn(
    lambda a: (
        a.cast(ring(0, 0, 54, 54, 24), 3, 8, 6, 0.4),
        a.vol(ring(0, 0, 54, 54, 24), CREAM, edge=8, rule='evenodd'),
        [
            a.line(
                f'M{n(math.cos(t) * 42 - math.sin(t) * 11)} {n(math.sin(t) * 42 + math.cos(t) * 11)}L{n(math.cos(t) * 42 + math.sin(t) * 11)} {n(math.sin(t) * 42 - math.cos(t) * 11)}',
                CORAL[1],
                23,
            )
            for t in (0.78, 2.36, 3.93, 5.5)
        ],
    ),
    560,
    640,
)
D['table-end'] = table_end('globe -84 copenhagen', 'clock 44')

save_restaurant('056-canteen', D, sys.argv[1:])
