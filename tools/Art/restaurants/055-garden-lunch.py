"""The lunch garden between carousels: open sandwiches, breaded plaice with remoulade, baked apples, raspberry soda."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import COPPER, bubbles, drawn, filled, flames, hung, tumbler
from food.copenhagen import CREAM, DILL, HARBOUR, OAK, YOLK, dill, flag
from food.keepsakes import table_end
from food.seoul import BRASS, STEEL, window
from food.shapes import citrus, disc, dome, fish, leaf, pour, prawn, round_, scatter, specks, swirl
from food.ware import basket, bowl, chest, crate, sights, within
from kitchen.parts import glass

LOAF = ('#F6C27A', '#C87E3A', '#7A4420')
WHITE = ('#FFFCEE', '#FBE9C4', '#D8B47C')
SHRIMP = ('#FFD8C0', '#FF9A7A', '#E0563E')
BREADED = ('#FFDE8A', '#EDA63C', '#A85E1C')
PALE = ('#FFFBEA', '#F6E4BC', '#CDAA74')
COCOA = ('#A87858', '#6A3E2A', '#3A1E18')
REMOULADE = ('#FFFAC8', '#F6E27A', '#C8A838')
APPLE = ('#FFC79A', '#DC6A42', '#8E2E20')
RAW = ('#FF8A7A', '#E0323C', '#8E1230')
CREAMY = ('#FFFFFF', '#FFF8EE', '#D8C6C0')
SODA = ('#FFB4CC', '#F0386E', '#A0103E')
MINT = ('#E4FAEE', '#8CD8B8', '#3E8E70')
TULIP = ('#FFF0A0', '#FFC834', '#C8841A')
BULBS = ('#FFD84A', '#FF6A7A', '#6AD0F0', '#8CE07A')
D = {}


# Open sandwiches


def slice_of_bread(a, toasted=True):
    p = [(-84, 14), (-92, -14), (-70, -38), (-20, -46), (30, -46), (76, -36), (94, -10), (80, 18), (30, 30), (-34, 30)]
    a.slab(
        p,
        13,
        WHITE if toasted else PALE,
        LOAF if toasted else PALE,
        soft=9,
        inside=lambda: [a.flat(el(x, y, 4 + i % 4, 2.4), '#D8A868', 0.5) for i, (x, y) in enumerate(scatter(0, -8, 78, 30, 20, 4))],
    )
    if toasted:
        a.line(blob(p), LOAF[1], 7, 0.95)
    return a


def egg(a, x, y, turn=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    a.flat(el(2, 6, 24, 18), SHADE, 0.32, 3)
    a.clay(el(0, 2, 24, 18), 'egg-white', soft=5)
    a.clay(el(1, 0, 13, 10), YOLK, soft=4)
    a.gloss(-4, -4, 5, 2, -20, 0.9)
    a.end()


def cress(a, x, y, rx, ry, count=22):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, 3)):
        a.line(f'M{n(u)} {n(v + 8)}L{n(u + i % 5 - 2)} {n(v - 7)}', '#D8F0A8', 2.4)
        [a.flat(el(u + s * 4 + i % 5 - 2, v - 9, 4.4, 3), ('#4EA83C', '#7ACC4E')[i % 2]) for s in (-1, 1)]


def lemon(a, x, y, r=22, turn=0):
    citrus(a, x, y, r, 'lemon', k=0.8, h=5, turn=turn)


D.update(
    {
        'white-bread': drawn(slice_of_bread),
        'white-bread-raw': drawn(lambda a: slice_of_bread(a, False)),
        'white-bread-grill': drawn(slice_of_bread),
        'shrimps': drawn(
            lambda a: [
                prawn(a, x, y, 0.46, t, SHRIMP)
                for x, y, t in ((-62, -30, 10), (-28, -36, -20), (-68, -4, 30), (-38, -10, -8), (-14, -20, 24), (-50, 12, -14), (-18, 8, 8))
            ]
        ),
        'egg-slices': drawn(lambda a: [egg(a, x, y, t) for x, y, t in ((26, -30, 6), (56, -24, -8), (34, -6, 10), (64, 0, 4))]),
        'cress-and-lemon': drawn(lambda a: (cress(a, 0, -26, 34, 12), lemon(a, 4, 16, 19, 10))),
    }
)


# Plaice


def plaice(a, c, fried=True):
    edge = blob([(-92, 2), (-70, -26), (-20, -36), (30, -30), (62, -10), (92, -28), (94, 22), (64, 8), (26, 28), (-26, 32), (-72, 22)])
    a.flat(edge, SHADE, 0.36, 5, ' transform="translate(3 9)"')
    a.clay(
        edge,
        c,
        soft=11,
        inside=lambda: [a.flat(el(x, y, 3.6, 2.8), (c[0], c[2])[i % 2], 0.7) for i, (x, y) in enumerate(scatter(0, -2, 90, 30, 90, 3))],
    )
    a.gloss(-34, -20, 26, 5, -8, 0.6)
    return a


def dollop(a, x, y, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    pour(a, round_(0, 0, 38, 20, 0.08), REMOULADE, soft=6)
    specks(a, 0, -2, 30, 13, 16, '#5A9A34', 3.4, 3, 0.95)
    specks(a, 2, -2, 30, 13, 9, '#F08A2E', 3.4, 5, 0.95)
    a.end()


D.update(
    {
        'plaice': drawn(lambda a: plaice(a, BREADED)),
        'plaice-raw': drawn(lambda a: plaice(a, PALE)),
        'plaice-grill': drawn(lambda a: plaice(a, BREADED)),
        'remoulade': drawn(lambda a: dollop(a, -30, -4)),
        'remoulade-portion': drawn(lambda a: dollop(a, 0, 0, 0.9)),
        'lemon-and-dill': drawn(lambda a: (dill(a, 16, 16, 56, -24), lemon(a, 36, -10, 22, -10), lemon(a, 62, 4, 19, 20))),
    }
)


# Baked apples


def apple(a, x, y, r, c, baked=True):
    a.flat(el(x + 3, y + r * 0.72, r, r * 0.4), SHADE, 0.34, 4)
    a.clay(
        blob(
            [
                (x - r, y),
                (x - r * 0.7, y - r * 0.76),
                (x, y - r * 0.62),
                (x + r * 0.7, y - r * 0.76),
                (x + r, y),
                (x + r * 0.62, y + r * 0.76),
                (x, y + r * 0.7),
                (x - r * 0.62, y + r * 0.76),
            ]
        ),
        c,
        soft=r * 0.3,
    )
    a.hole(el(x, y - r * 0.58, r * 0.3, r * 0.14), ('#E0903A', '#8E4A1E', '#4E2410'), edge=3)
    a.gloss(x - r * 0.44, y - r * 0.3, r * 0.24, r * 0.12, -34, 0.85)
    if baked:
        [
            a.ball(x + u, y - r * 0.6 + v, 5, k, 5)
            for u, v, k in ((-6, 0, ('#FFF4D8', '#F0CC94', '#A87840')), (5, -2, COCOA), (0, 3, ('#FFF4D8', '#F0CC94', '#A87840')))
        ]
    else:
        a.line(f'M{x} {n(y - r * 0.6)}q3 -10 9 -14', '#6A4020', 4)
        leaf(a, x + 6, y - r * 0.8, 20, 10, -20, DILL)


def apples(a, c, baked=True):
    [apple(a, x, y, r, c, baked) for x, y, r in ((-34, -12, 31), (34, -14, 31), (0, 8, 33))]


D.update(
    {
        'baked-apples': drawn(lambda a: (a.clay(el(0, 18, 74, 24), ('#FFD88A', '#E0922E', '#9A5418'), soft=6), apples(a, APPLE))),
        'baked-apples-raw': drawn(lambda a: apples(a, RAW, False)),
        'baked-apples-grill': drawn(lambda a: apples(a, APPLE)),
        'cream-and-currants': drawn(
            lambda a: (
                swirl(a, 0, -22, 36, CREAMY, 3, 0.56, True, 5),
                [a.ball(x, y, 7, RAW, 7) for x, y in ((-14, -38), (14, -34), (2, -62), (-24, -24), (26, -22), (-2, -26))],
                leaf(a, 8, -64, 20, 10, -30, DILL),
            )
        ),
    }
)


# Machines with the stripes of the garden


def awning(a, x0, x1, y, h=28, c='paint', step=30):
    for i, x in enumerate(range(x0, x1, step)):
        a.clay(f'M{x} {y}H{x + step}V{y + h - 8}Q{x + step / 2} {y + h + 10} {x} {y + h - 8}Z', c if i % 2 else CREAM, soft=5)
    a.vol(rr(x0 - 6, y - 12, (len(range(x0, x1, step))) * step + 12, 18, 8), 'trim', edge=4)


def bread_oven():
    a = Food(700, 640)
    a.drop(3, 120, 168, 14, 0.4, 7)
    a.vol(rr(-160, -92, 320, 212, 24), 'paint', edge=12, flat=0.6, highlight=[(-140, -30, 5, 30, 0, 0.5)])
    awning(a, -150, 150, -106)
    a.hole(rr(-122, -60, 244, 120, 18), ('#8E7A8A', '#4A3446', '#261828'), edge=14)
    for y in (36, 46):
        a.pipe(f'M-116 {y}H116', STEEL, 4)
    a.vol(rr(-130, 72, 260, 32, 12), CREAM, edge=5)
    [a.ball(x, 88, 9, 'trim', 9) for x in (-92, -60, 60, 92)]
    a.vol(rr(-32, 80, 64, 16, 7), BRASS, edge=3)
    return a


def oven_door():
    a = Food(700, 640)
    a.flat(rr(-122, -60, 244, 120, 18), '#FFB860', 0.26)
    a.vol(rr(-128, -66, 256, 132, 20) + rr(-104, -44, 208, 82, 14), 'trim', edge=7, rule='evenodd')
    a.line('M-84 -4L-40 -38M-78 22L-8 -36', '#FFF6DC', 7, 0.4)
    a.pipe('M-76 54H76', BRASS, 9)
    return a


def frying_pan():
    a = Food()
    a.drop(2, 120, 112, 13, 0.4, 7)
    a.vol(
        rr(-104, 56, 208, 66, 16),
        CREAM,
        edge=9,
        inner=lambda a: [a.flat(rr(x, 50, 22, 80, 0), '#E2405A', 0.9) for x in range(-92, 100, 44)],
    )
    a.hole(rr(-62, 70, 124, 24, 10), 'iron', edge=5)
    a.pipe('M-108 22L-150 4', OAK, 15)
    a.vol(basin(0, 4, 118, 54, 50, 0.7), 'iron', edge=12, flat=0.6, highlight=[(-90, 32, 5, 12, -30, 0.7)])
    a.vol(ring(0, 4, 119, 51, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 5, 109, 44), ('#FFE29A', '#D89A34', '#80501C'), edge=12)
    return a


def crumb_bowl():
    """Where a fish is turned in egg and crumbs."""
    a = Food()
    a.drop(2, 62, 74, 11, 0.36, 6)
    a.vol(
        basin(0, 0, 88, 58, 40, 0.5),
        MINT,
        edge=10,
        flat=0.7,
        inner=lambda a: [a.flat(el(x, 26, 7), '#FFFFFF', 0.9) for x in range(-72, 80, 24)],
    )
    a.vol(ring(0, 0, 89, 41, 8, 6), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 80, 34), ('#FFFFFF', '#E8D8B8', '#A8885C'), edge=8, opacity=0.5)
    a.clay(el(0, 7, 74, 26), ('#FFF2C8', '#EEC67A', '#B4823C'), soft=6)
    specks(a, 0, 4, 66, 20, 60, '#B4763A', 3.4, 2, 0.7)
    return a


def mayo_mixer():
    a = Food()
    a.drop(2, 70, 104, 12, 0.38, 6)
    a.vol(rr(-96, 40, 186, 32, 14), 'trim', edge=7)
    a.vol(rr(52, -76, 40, 128, 16), 'paint', edge=8)
    a.vol(rr(-70, -104, 166, 50, 24), 'paint', edge=9, highlight=[(-20, -92, 34, 5, 0, 0.6)])
    a.ball(72, -80, 10, 'trim', 10)
    a.vol(basin(-28, -14, 62, 56, 24, 0.5), 'trim', edge=8, flat=0.6)
    a.hole(el(-28, -14, 56, 20), ('#FFFFFF', '#D8DCE8', '#8A92AC'), edge=5)
    a.clay(el(-28, -9, 50, 14), REMOULADE, soft=4)
    return a


def beater():
    a = Food()
    a.pipe('M0 -50V-22', STEEL, 7)
    for s in (-1, -0.4, 0.4, 1):
        a.line(f'M0 -24Q{s * 26} -8 0 20', '#8A96B4', 4)
        a.line(f'M-1 -24Q{s * 26 - 1} -8 -1 20', '#F4F8FF', 2)
    return a


def apple_pan():
    a = Food()
    a.drop(2, 120, 112, 13, 0.4, 7)
    a.vol(rr(-100, 72, 200, 50, 14), 'iron', edge=8)
    a.hole(rr(-62, 82, 124, 24, 10), ('#6F6391', '#3A2E5E', '#1E1636'), edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 108} 22C{s * 140} 14 {s * 138} 50 {s * 104} 48', 'trim', 11)
    a.vol(tub(0, 2, 114, 100, 80, 48, 26), COPPER, edge=12, flat=0.6, highlight=[(-86, 32, 6, 16, 6, 0.8)])
    a.vol(ring(0, 2, 115, 49, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 3, 105, 42), ('#FFD0A4', '#C4703C', '#6A3020'), edge=10)
    return a


def tray():
    a = Food()
    a.drop(2, 40, 80, 11, 0.36, 5)
    a.vol(
        basin(0, -10, 92, 50, 38, 0.6),
        CREAM,
        edge=8,
        inner=lambda a: [a.flat(rr(x, -30, 16, 90, 0), '#E2405A', 0.85) for x in range(-88, 96, 36)],
    )
    a.vol(ring(0, -10, 93, 39, 8, 6), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -9, 84, 33), ('#FFFFFF', '#EEE4EE', '#B4A4C4'), edge=7, opacity=0.6)
    return a


def paper_plate(w, c):
    """A plate with a scalloped rim."""
    a = Food()
    a.drop(2, 48, w * 0.46, 12, 0.34, 5)
    edge = lambda k: blob(
        [
            (math.cos(i * math.pi / 16) * (w / 2 - (i % 2) * 5) * k, math.sin(i * math.pi / 16) * (w * 0.29 - (i % 2) * 3) * k)
            for i in range(32)
        ]
    )
    a.group('translate(0 6)')
    a.vol(edge(1), 'trim', edge=4)
    a.end()
    a.vol(edge(0.98), c, edge=6)
    a.line(el(0, 0, w * 0.38, w * 0.2), '#FFFFFF', 4, 0.8)
    return a.hole(el(0, 1, w * 0.34, w * 0.17), ('#FFFFFF', '#F8F4F8', '#C8BCD0'), edge=5, opacity=0.35)


def sundae():
    a = Food()
    a.drop(2, 50, 54, 9, 0.34, 5)
    a.vol(rr(-36, 38, 72, 14, 7), 'trim', edge=4)
    a.vol(
        basin(0, -4, 86, 48, 36, 0.4),
        ('#F8FCFF', '#CFE6F4', '#88AECC'),
        edge=8,
        flat=0.8,
        inner=lambda a: [a.line(f'M{x} 4L{x * 0.5} 46', '#FFFFFF', 4, 0.8) for x in range(-72, 80, 18)],
    )
    a.vol(ring(0, -4, 87, 37, 6, 5), 'trim', edge=3, rule='evenodd')
    a.hole(el(0, -3, 80, 32), ('#FFFFFF', '#E0EEF8', '#A0BCD4'), edge=6, opacity=0.5)
    return a


D.update(
    {
        'bread-oven': bread_oven(),
        'bread-glow': drawn(lambda a: a.flat(rr(-118, -56, 236, 112, 16), '#FF9A34', 0.55, 10)),
        'bread-door': oven_door(),
        'plaice-pan': frying_pan(),
        'butter-bubbles': bubbles(88, 30, ('#FFF8D0', '#FFD86A', '#D0902A')),
        'pan-fire': flames(50, 22),
        'crumb-bowl': crumb_bowl(),
        'crumb-fish': drawn(lambda a: (a.group('scale(.66)'), plaice(a, PALE), a.end())),
        'mayo-mixer': mayo_mixer(),
        'mayo-beater': beater(),
        'remoulade-bowl': tray(),
        'apple-pan': apple_pan(),
        'apple-fire': flames(50, 22),
        'bread-plate': paper_plate(186, MINT),
        'plaice-plate': paper_plate(188, ('#FFD8E0', '#F890A8', '#C04A6C')),
        'apple-glass': sundae(),
    }
)
D['apple-lid'] = drawn(
    lambda a: (
        disc(a, 0, 0, 112, 9, COPPER, k=0.42),
        dome(a, 0, -8, 86, 32, COPPER, 0.4, shadow=0),
        a.vol(rr(-18, -58, 36, 18, 8), 'trim', edge=4),
    )
)


# Boxes


def heap(draw, k):
    return lambda a, x, y, rx, ry: (a.group(f'translate({n(x)} {n(y)}) scale({k})'), draw(a), a.end())


D.update(
    {
        'supply-white-bread': filled(
            basket,
            142,
            heap(
                lambda a: [
                    (a.group(f'translate({x} {y}) rotate({t}) scale(.56)'), slice_of_bread(a, False), a.end())
                    for x, y, t in ((-26, -20, -10), (26, -18, 8), (0, 8, 0))
                ],
                0.86,
            ),
        ),
        'supply-shrimps': filled(
            chest,
            142,
            heap(
                lambda a: [
                    prawn(a, x, y, 0.5, t, SHRIMP)
                    for x, y, t in ((-44, -14, 10), (0, -22, -20), (42, -14, 14), (-24, 12, 30), (22, 14, -8))
                ],
                0.86,
            ),
        ),
        'supply-egg-slices': filled(
            bowl,
            136,
            heap(
                lambda a: [
                    a.ball(x, y, 21, ('#FFFFFF', '#FFE8D0', '#D8A888'), 25) for x, y in ((-34, -10), (32, -12), (0, -26), (-18, 8), (20, 8))
                ],
                0.9,
            ),
        ),
        'supply-cress-and-lemon': filled(
            crate, 138, lambda a, x, y, rx, ry: (cress(a, x - 16, y, rx * 0.7, ry * 0.8, 40), lemon(a, x + rx * 0.6, y + 2, 20, 8))
        ),
        'supply-plaice': filled(
            chest,
            164,
            heap(
                lambda a: (
                    fish(a, 0, -18, 150, -6, ('#E8D0B0', '#A8805C', '#5E4234')),
                    fish(a, 4, 16, 150, 4, ('#E8D0B0', '#A8805C', '#5E4234')),
                ),
                0.78,
            ),
        ),
        'supply-lemon-and-dill': filled(
            crate,
            150,
            lambda a, x, y, rx, ry: (
                dill(a, x - 50, y + 4, 54, -50),
                dill(a, x + 14, y + 6, 54, -60),
                [a.ball(x + u, y + v, 17, 'lemon', 15) for u, v in ((-28, 2), (6, -6), (36, 4), (-6, 14))],
            ),
        ),
        'supply-baked-apples': filled(
            crate,
            168,
            heap(lambda a: [apple(a, x, y, 25, RAW, False) for x, y in ((-50, -8), (0, -16), (50, -8), (-26, 14), (26, 14))], 0.86),
        ),
        'supply-cream-and-currants': filled(
            bowl,
            160,
            lambda a, x, y, rx, ry: (
                swirl(a, x, y + 10, rx * 0.76, CREAMY, 3, 0.5, True, 5),
                [a.ball(x + u, y + v, 7, RAW, 7) for u, v in ((-30, -6), (28, -8), (0, -20), (-10, 6), (14, 4))],
            ),
        ),
    }
)


# Raspberry soda

CUP = 'M-30 -126H30C34 -92 30 -70 24 -52C20 -36 26 -18 28 -8Q0 2 -28 -8C-26 -18 -20 -36 -24 -52C-30 -70 -34 -92 -30 -126Z'
D['soda-glass'], D['soda-glass-filling'], D['soda-glass-front'] = tumbler(CUP, -122, 30)
D['soda-top'] = drawn(
    lambda a: (
        [a.ball(x, y, 9, SODA, 9) for x, y in ((-12, -122), (6, -128), (-2, -112))],
        a.pipe('M10 -84L24 -162', MINT, 7),
        leaf(a, 2, -130, 24, 11, -40, DILL),
    )
)


def soda_wagon():
    """A little carousel of bottles."""
    a = Food(620, 840)
    a.drop(3, -4, 166, 18, 0.36, 8)
    a.vol(
        rr(-164, -84, 328, 80, 22),
        'paint',
        edge=9,
        inner=lambda a: [a.ball(x, -44, 11, ('#FFFBE0', BULBS[i % 4], '#A87A3A'), 11) for i, x in enumerate(range(-132, 140, 44))],
    )
    a.vol(rr(-172, -96, 344, 24, 11), 'trim', edge=5)
    for x in (-152, 128):
        a.vol(
            rr(x, -252, 24, 166, 10),
            CREAM,
            edge=6,
            inner=lambda a, x=x: [a.line(f'M{x - 6} {y}l36 -24', '#E2405A', 9) for y in range(-240, -60, 34)],
        )
    a.hole(rr(-130, -254, 260, 160, 12), ('#FFFFFF', '#FCE4EC', '#D09AB4'), edge=12, opacity=0.6)
    front = 'M-176 -276H176V-196Q150 -236 102 -206Q52 -240 0 -206Q-52 -240 -102 -206Q-150 -236 -176 -196Z'
    a.cast(front, 1, 5, 4, 0.3)
    a.vol(
        front,
        'paint',
        edge=8,
        inner=lambda a: [a.ball(x, -252, 8, ('#FFFBE0', BULBS[i % 4], '#A87A3A')) for i, x in enumerate(range(-154, 160, 28))],
    )
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -238, 18, 24, 6), BRASS, edge=4)
    a.flat(rr(-110, -376, 220, 110, 18), '#FBEAF2', 0.9)
    within(
        a, rr(-110, -376, 220, 110, 18), lambda: (a.clay(rr(-120, -356, 240, 100, 6), SODA, soft=16), a.flat(el(0, -355, 116, 8), SODA[0]))
    )
    glass(a, rr(-110, -376, 220, 110, 18), 8, 0.05)
    a.shine('M-92 -356V-296', 7, 0.85)
    for i in range(6):
        x = -138 + i * 46
        a.clay(f'M0 -452L{x} -384Q{x + 23} -366 {x + 46} -384Z', 'paint' if i % 2 else CREAM, soft=6)
    a.ball(0, -454, 12, BRASS, 12)
    flag(a, 2, -496, 30)
    a.pipe('M0 -454V-496', BRASS, 4)
    return a


D.update(
    {
        'soda-wagon': soda_wagon(),
        'soda-fizz': drawn(
            lambda a: [a.line(el(x, y, 3 + i % 3), '#FFFFFF', 2, 0.9) for i, (x, y) in enumerate(scatter(0, 0, 90, 34, 22, 5))]
        ),
    }
)


# The garden


def palace(a, x, y):
    """A fairy-tale hall with onion domes."""
    a.flat(rr(x - 150, y - 80, 300, 90, 4), '#FFF4E0')
    for u in range(-134, 150, 30):
        a.flat(f'M{x + u} {y}V{y - 44}Q{x + u + 9} {y - 62} {x + u + 18} {y - 44}V{y}Z', '#F2A04E' if u % 60 else '#FFC86A')
    for u, r in ((-120, 24), (0, 44), (120, 24)):
        a.clay(
            f'M{x + u - r} {y - 78}C{x + u - r * 1.4} {y - 78 - r * 1.1} {x + u - 4} {y - 78 - r * 1.2} {x + u} {y - 78 - r * 2}C{x + u + 4} {y - 78 - r * 1.2} {x + u + r * 1.4} {y - 78 - r * 1.1} {x + u + r} {y - 78}Z',
            MINT,
            soft=8,
        )
        a.line(f'M{x + u} {y - 78 - r * 2}v-14', '#E8B84A', 4)
    for u in range(-146, 150, 16):
        a.flat(el(x + u, y - 80, 3.4), '#FFE884')


def trees(a, y, seed=1):
    for i, (x, r) in enumerate(zip(range(-340, 350, 52), [34, 42, 30, 44, 36, 40, 32, 44, 34, 40, 36, 42, 30, 40])):
        a.clay(
            blob(round_(x, y - r * 0.6, r, r * 0.9, 0.08, i)),
            (('#B4E47A', '#5AAE4A', '#2A7040'), ('#8CD89A', '#3E9A60', '#1E6048'))[(i + seed) % 2],
            soft=10,
        )
    a.flat(rr(-350, y, 700, 140, 0), '#8CCE62')
    for i, (u, v) in enumerate(scatter(0, y + 44, 320, 34, 70, seed)):
        a.flat(el(u, v, 7, 5), ('#FF6A8A', '#FFD84A', '#FFFFFF', '#FF9A4A')[i % 4])
        a.flat(el(u, v, 2.4), '#FFF6C0')


EVENING = ('#6AA8F0', '#FFC4D4', '#FFE8B8')
FRAME = ('#FFFFFF', '#F4F0F4', '#B4A4BC')
D['garden-wheel'] = window(
    EVENING,
    lambda a: (
        trees(a, 100, 1),
        sights(a, ('landmark/sight-ferris-wheel', 70, 138, 310), ('prop-carousel', -190, 146, 190), ('prop-balloons-round', 268, 160, 90)),
    ),
    FRAME,
    False,
)
D['garden-palace'] = window(
    EVENING,
    lambda a: (
        palace(a, -20, 84),
        trees(a, 100, 2),
        sights(a, ('landmark/sight-fountain', 190, 158, 130), ('map/street-bench', -200, 158, 90)),
    ),
    FRAME,
    False,
)
D['bulbs'] = hung(
    lambda a, i, x: (
        a.flat(el(0, 18, 24, 24), BULBS[i % 4], 0.35, 8),
        a.vol(rr(-6, -2, 12, 12, 3), BRASS, edge=2),
        a.ball(0, 20, 12, ('#FFFFFF', BULBS[i % 4], '#B06A3A'), 14),
    ),
    46,
    ('#6AAE8A', '#2E7A5A', '#184A3A'),
)
D['balloons'] = drawn(
    lambda a: [
        (
            a.line(f'M{x} {y + 34}Q{x * 0.5} 90 0 130', '#FFFFFF', 2.4),
            a.clay(blob([(x - 30, y - 6), (x - 18, y - 34), (x + 18, y - 34), (x + 30, y - 6), (x, y + 34)]), c, soft=10),
            a.gloss(x - 11, y - 18, 7, 11, 20, 0.8),
        )
        for x, y, c in ((-30, 4, SODA), (32, -4, ('#FFF0A0', '#FFC834', '#C8841A')), (0, -44, ('#B4E8FF', '#48B0E4', '#1E6AA4')))
    ],
    560,
    800,
)
D['tulips'] = drawn(
    lambda a: (
        [
            (
                a.pipe(f'M{x * 0.4} -50Q{x * 0.7} -80 {x} {y + 18}', DILL, 5),
                a.clay(
                    f'M{x - 15} {y - 16}L{x - 7} {y - 6}L{x} {y - 20}L{x + 7} {y - 6}L{x + 15} {y - 16}C{x + 18} {y + 8} {x + 10} {y + 20} {x} {y + 20}S{x - 18} {y + 8} {x - 15} {y - 16}Z',
                    c,
                    soft=5,
                ),
            )
            for x, y, c in ((-38, -112, SODA), (38, -110, TULIP), (0, -134, RAW), (-18, -96, TULIP), (20, -94, SODA))
        ],
        a.drop(2, -2, 42, 9, 0.36, 4),
        a.vol('M-40 -62H40L30 -2Q0 6 -30 -2Z', HARBOUR, edge=8),
        a.vol(rr(-46, -72, 92, 18, 8), 'trim', edge=4),
    ),
    560,
    640,
)
D['table-end'] = table_end('can -76', 'flowers 46 tomato')

save_restaurant('055-garden-lunch', D, sys.argv[1:])
