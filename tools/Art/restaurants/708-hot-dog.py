"""The hot-dog stand of the fair: sausages off the rollers, onion rings, salad out of a drum, a cola machine for every cup."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled
from food.event_sweets import SILVER, lamp_glow, plate
from food.keepsakes import table_end
from food.new_york import OAK
from food.shapes import bead, bottle, hsh, parsley, ring_, slice_, specks
from food.station import lock
from food.ware import basket, bowl, chest, embed, jar, within
from kitchen.parts import glass

BUN = ('#FFE3A0', '#F0AE52', '#B06A28')
CRUMB = ('#FFF8E0', '#FBE3B0', '#DDB070')
FRANK = ('#FF9A70', '#DE4A2C', '#861C1E')
FRANK_RAW = ('#FFD2C4', '#F2988C', '#C05E62')
BATTER = ('#FFE08A', '#EDA23A', '#A85A1C')
BATTER_RAW = ('#FFFBEA', '#F8E8C0', '#D6B988')
MUSTARD = ('#FFF79A', '#FFD21E', '#C98A0C')
PICKLE = ('#DCF08A', '#8CBE3E', '#4A7A28')
RED = ('#FF8A74', '#EC3A2E', '#9C1A28')
CREAMY = ('#FFFFFF', '#FFF6E4', '#DCC6A4')
STRAW = ('#FFFFFF', '#F4F6FA', '#B8C2D4')
D = {}


# The bun: its far half lies behind the sausage, its near half before it.


def bun(a):
    a.drop(3, 26, 100, 18, 0.36, 6)
    a.clay(blob([(-102, -4), (-94, -40), (-52, -56), (50, -58), (94, -44), (102, -8), (70, 18), (-70, 20)]), BUN, soft=14)
    a.clay(
        blob([(-90, -4), (-80, -32), (-40, -44), (42, -46), (80, -34), (90, -8), (56, 12), (-56, 14)]),
        CRUMB,
        soft=8,
        shade=0.6,
        rim=0.05,
        inside=lambda: (a.flat(el(0, -2, 82, 15), '#B4722E', 0.7, 6), specks(a, 0, -30, 70, 9, 16, '#D6A45E', 2.4)),
    )


def bun_front(a):
    d = blob([(-102, -4), (-70, 2), (0, 6), (70, 0), (102, -8), (96, 24), (52, 42), (-50, 43), (-95, 27)])
    a.cast(d, 0, -3, 3, 0.3)
    a.clay(d, BUN, soft=14, light=0.75, inside=lambda: a.line('M-102 -4Q0 13 102 -8', '#FFF6DC', 8, 0.95, 1.4))
    a.gloss(-52, 18, 26, 4.6, 6, 0.6)
    a.gloss(34, 24, 12, 3, -4, 0.4)


def closed_bun(a, x, y, k=1, turn=0):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    a.drop(3, 24, 94, 14, 0.34, 5)
    d = blob([(-98, 0), (-84, -32), (-36, -46), (36, -46), (84, -32), (98, 0), (68, 24), (0, 29), (-68, 24)])
    a.clay(d, BUN, soft=17, inside=lambda: a.line('M-80 -12Q0 -34 80 -12', '#FFF4D4', 7, 0.8, 1.2))
    a.gloss(-48, -30, 24, 5, -10, 0.65)
    a.end()


def frank(a, raw=False, grilled=True):
    c = FRANK_RAW if raw else FRANK
    top = [(-104, -26), (-60, -38), (0, -41), (60, -38), (104, -28)]
    d = blob(top + [(114, -12)] + [(x, y + 41) for x, y in reversed(top)] + [(-114, -8)])
    [bead(a, s * 116, -11, 6, 5, c, highlight=0) for s in (-1, 1)]
    a.cast(d, 2, 6, 3.6, 0.36)
    a.clay(
        d,
        c,
        soft=12,
        shade=0.85,
        light=0.7,
        axis=(0, 0, 0.1, 1),
        inside=None
        if raw
        else lambda: [
            (a.line(f'M{x - 13} -4L{x + 9} -42', '#5E1216', 7, 0.7, 0.8), a.line(f'M{x - 9} -4L{x + 13} -42', '#FFC09A', 2.4, 0.55, 0.6))
            for x in range(-84, 96, 28)
        ],
    )
    a.shine('M-88 -29Q-50 -37 -14 -36', 5, 0.8)


def zigzag(a):
    d = 'M-84 -24Q-76 -46 -62 -27T-40 -29T-17 -30T6 -31T28 -30T50 -29T72 -29L86 -34'
    a.group('translate(1 4)')
    a.line(d, SHADE, 12, 0.35, 2)
    a.end()
    a.pipe(d, MUSTARD, 11.5)
    a.shine('M-58 -30Q-52 -40 -46 -34M10 -38Q16 -42 22 -36', 3, 0.85)


def pickles(a, y=-46, spots=((-62, 3, 19, -14), (-22, -3, 21, 10), (22, -4, 20, -8), (62, 1, 19, 14))):
    for x, v, r, t in spots:
        a.group(f'rotate({t} {x} {y + v})')
        slice_(a, x, y + v, r, PICKLE, ('#F0F8C0', '#C2DE76', '#7EA83A'), 'seeds', 0.62, 6, t)
        a.end()


D.update(
    {
        'bun': drawn(bun),
        'bun-front': drawn(bun_front),
        'frankfurter': drawn(frank),
        'frankfurter-raw': drawn(lambda a: frank(a, True)),
        'mustard': drawn(zigzag),
        'pickles': drawn(pickles),
    }
)


# Onion rings

RINGS = ((-40, 2, 40), (40, 4, 38), (0, -20, 41), (4, -46, 33))


def onion(a, x, y, r, raw=False):
    c = BATTER_RAW if raw else BATTER
    R = hsh(x, y, r)

    def crumbs_():
        for _ in range(20):
            t = R.uniform(0, 6.28)
            q = r * R.uniform(0.66, 0.98)
            a.flat(
                el(x + math.cos(t) * q, y - 9 + math.sin(t) * q * 0.6, R.uniform(1.6, 3.4), R.uniform(1.2, 2.2)),
                '#FFFFFF' if raw else ('#FFF2B8', '#9C4E16')[_ % 2],
                0.7,
            )

    ring_(a, x, y, r, r * 0.4, c, 0.62, crumbs_)
    a.shine(f'M{n(x - r * 0.8)} {n(y - 14)}Q{n(x - r * 0.62)} {n(y - 10 - r * 0.5)} {n(x - r * 0.12)} {n(y - 11 - r * 0.58)}', 3.6, 0.65)


def rings(a, raw=False):
    [onion(a, x, y, r, raw) for x, y, r in RINGS]


D.update(
    {
        'onion-rings': drawn(lambda a: (a.drop(3, 16, 78, 18, 0.34, 6), rings(a), parsley(a, 44, -42, 12, 4), parsley(a, -48, -24, 10, 2))),
        'onion-rings-raw': drawn(lambda a: rings(a, True)),
        'onion-rings-grill': drawn(rings),
    }
)


# Salad, in a bowl of wood

OLIVE = ('#F6CE94', '#CC8E4C', '#7E4C28')


CRISP, HEART, CABBAGE = ('#E2FAA0', '#98D850', '#58A038'), ('#FCFFD0', '#D6EE86', '#90B844'), ('#E6B4F0', '#A250B8', '#5C2470')


def lettuce(a, x, y, s, c, turn=0):
    """A crisp leaf: a curly rim around a white rib."""
    edge = [(math.cos(t) * s * k, math.sin(t) * s * 0.8 * k) for t, k in [(i * math.pi / 13, 1 if i % 2 else 0.88) for i in range(26)]]
    d = blob(edge, 1)
    rib = f'M{n(-s * 0.8)} {n(s * 0.1)}Q{n(-s * 0.1)} {n(-s * 0.16)} {n(s * 0.6)} {n(-s * 0.04)}'
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    a.cast(d, 1, 4, 3, 0.3)
    a.clay(
        d,
        c,
        soft=s * 0.22,
        light=0.8,
        rim=0.05,
        inside=lambda: (
            a.flat(el(-s * 0.1, 0, s * 0.66, s * 0.44), HEART[0], 0.5, s * 0.14),
            a.line(rib, '#FFFFFF', s * 0.17, 0.95),
            [
                a.line(f'M{n(s * u)} 0l{n(s * 0.24)} {n(s * v)}', '#FFFFFF', s * 0.07, 0.8)
                for u in (-0.45, -0.05, 0.3)
                for v in (-0.46, 0.46)
            ],
        ),
    )
    a.end()


def greens(a, x=0, y=-22, w=62, h=24):
    for u, v, c, t in (
        (-0.56, -0.4, CRISP, 200),
        (0.54, -0.44, HEART, -20),
        (0, -0.7, CRISP, -70),
        (-0.66, 0.14, HEART, 160),
        (0.66, 0.1, CRISP, 14),
        (-0.2, 0.3, HEART, 30),
        (0.3, 0.4, CRISP, -14),
    ):
        lettuce(a, x + u * w, y + v * h, w * 0.48, c, t)
    for u, v, t in ((-0.3, -0.5, 20), (0.44, -0.3, -50), (-0.5, 0.3, -30), (0.2, 0.5, 10)):
        a.group(f'translate({n(x + u * w)} {n(y + v * h)}) rotate({t})')
        a.pipe(f'M{n(-w * 0.2)} 3Q0 {n(-w * 0.16)} {n(w * 0.2)} 3', CABBAGE if t > 0 else 'carrot', w * 0.1)
        a.end()
    for u, v, t in ((-0.1, 0, 20), (0.34, 0.1, -30)):
        slice_(a, x + u * w, y + v * h, w * 0.23, PICKLE, ('#F6FCE0', '#D2EBA4', '#8CBE5A'), 'seeds', 0.7, 4, t)


def salad(a):
    a.drop(3, 34, 60, 14, 0.36, 5)
    a.vol(
        basin(0, -16, 76, 50, 27, 0.5),
        OLIVE,
        edge=11,
        flat=0.7,
        inner=lambda a: [a.line(f'M-80 {y}Q0 {y + 34} 80 {y}', '#7E4C28', 2.4, 0.3, 0.6) for y in (-6, 8, 22)],
        highlight=[(-54, 4, 4, 10, -24, 0.6)],
    )
    a.vol(el(0, -16, 76, 27), 'trim', edge=4)
    a.hole(el(0, -15, 68, 22), OLIVE, edge=7)
    greens(a)


def tomato(a, x, y, r=11):
    a.flat(el(x + 1, y + 4, r, r * 0.8), SHADE, 0.3, 2)
    bead(a, x, y, r, r * 0.94, ('#FF9A80', '#EE3428', '#A01A24'))
    [a.line(f'M{x} {n(y - r * 0.7)}l{u} {v}', '#4E9A3A', 2.4) for u, v in ((-5, -2), (5, -2), (0, -5))]


def eggs(a):
    [
        (
            a.group(f'rotate({t} {x} {y})'),
            slice_(a, x, y, 17, ('#FFFFFF', '#FFFDF6', '#D8D2E0'), ('#FFFFFF', '#FFFFFF', '#E4E0EC'), 'yolk', 0.66, 5),
            a.end(),
        )
        for x, y, t in ((-24, -36, -14), (10, -46, 8), (32, -24, 16))
    ]


D.update(
    {
        'garden-salad': drawn(salad),
        'cherry-tomatoes': drawn(
            lambda a: [
                slice_(a, x, y, 17, RED, ('#FFB09A', '#FF6A52', '#E8402E'), 'tomato', 0.8, 6, t)
                for x, y, t in ((-46, -20, 0), (-12, -6, 40), (48, -14, 20), (22, -4, 60))
            ]
        ),
        'egg-slices': drawn(eggs),
    }
)


# The cup: clear, with a band of stripes; a lid and a straw come with the cola.

CUP = 'M-37 -104H37L28 -6Q27 2 18 2H-18Q-27 2 -28 -6Z'


def cup(a):
    a.drop(2, 0, 32, 7, 0.34, 4)
    a.flat(CUP, '#EAF6FC', 0.78)
    a.flat(el(0, -104, 37, 8), '#C4DEEC', 0.8)


def band(a):
    def stripes():
        [a.flat(f'M{x} -76h11l-1 52h-10Z', '#EC3A2E') for x in range(-44, 48, 22)]

    d = 'M-34.6 -76H34.6L29.8 -24H-29.8Z'
    a.clay(d, CREAMY, soft=6, inside=stripes)
    a.vol(el(0, -50, 17, 16), CREAMY, edge=3)
    a.clay(el(0, -50, 12, 11), RED, soft=3)
    a.shine('M-6 -54Q-4 -58 2 -58', 2.4, 0.9)


D.update(
    {
        'fair-cup': drawn(cup),
        'fair-cup-filling': drawn(
            lambda a: a.clay(
                'M-34 -94H34L26 -8Q25 -2 17 -2H-17Q-25 -2 -26 -8Z',
                'fill',
                soft=9,
                rim=0.05,
                inside=lambda: specks(a, 0, -56, 24, 40, 16, '#FFFFFF', 2, opacity=0.55),
            )
        ),
        'fair-cup-front': drawn(lambda a: (band(a), glass(a, CUP, 5, 0.05), a.shine('M-29 -96L-23 -10', 4, 0.8))),
        'fair-lid': drawn(
            lambda a: (
                a.pipe('M8 -108L18 -158L38 -166', RED, 8),
                [a.line(f'M{x - 4} {y}l8 2', '#FFFFFF', 3.4) for x, y in ((11, -122), (14, -136), (17, -150))],
                a.vol('M-40 -102Q-34 -120 0 -121T40 -102Z', STRAW, edge=4),
                a.vol(rr(-43, -108, 86, 11, 5), STRAW, edge=3),
                a.shine('M-30 -110Q-18 -116 -4 -116', 3, 0.9),
            )
        ),
        'cup-waiting': drawn(lambda a: (cup(a), band(a), glass(a, CUP, 5, 0.05))),
    }
)


# The roller grill, for all its places; (0, 0) is the middle one. Its rollers belong to the places.

STEP = 198
BAY = rr(-94, -62, 188, 116, 18)


def stripes_(a, x0, x1, y0, y1, w=34, c='#EC3A2E'):
    [a.flat(f'M{x} {y0}h{w}v{y1 - y0}h{-w}Z', c) for x in range(x0, x1, w * 2)]


def roller_grill(a):
    a.drop(3, 104, 300, 17, 0.4, 8)
    [a.vol(rr(x - 20, 84, 40, 22, 8), 'iron', edge=5) for x in (-250, 250)]
    a.vol(rr(-306, -70, 612, 164, 34), 'paint', edge=13, flat=0.5)
    a.vol(rr(-302, -80, 604, 144, 28), 'trim', edge=8, flat=0.4)
    for x in (-STEP, 0, STEP):
        a.group(f'translate({x} 0)')
        a.hole(BAY, 'iron', edge=12)
        a.end()
        a.vol(el(x, 79, 10), CREAMY, edge=3)
        a.line(f'M{x} 73V79', '#9C1A28', 3)
    for x in (-286, 272):
        a.vol(rr(x, -168, 15, 100, 7), 'trim', edge=4)
    top = 'M-318 -140L-292 -196Q-288 -204 -278 -204H278Q288 -204 292 -196L318 -140Q318 -128 306 -128H-306Q-318 -128 -318 -140Z'
    a.cast(top, 0, 9, 6, 0.35)
    a.vol(top, CREAMY, edge=9, flat=0.6, inner=lambda a: stripes_(a, -330, 330, -210, -120, 33))
    [a.vol(f'M{x} -140h33v9a16.5 15 0 0 1 -33 0Z', RED if i % 2 else CREAMY, edge=3) for i, x in enumerate(range(-313, 300, 33))]
    a.cast(el(0, -186, 66, 40), 1, 6, 5, 0.35)
    a.vol(el(0, -188, 68, 40), 'honey', edge=8)
    a.vol(el(0, -188, 57, 31), CREAMY, edge=4)
    a.group('translate(0 -180) scale(.4)')
    bun(a)
    frank(a)
    bun_front(a)
    zigzag(a)
    a.end()


def rollers(a):
    for y in (-46, -24, -2, 20, 42):
        a.pipe(f'M-80 {y}H80', ('#FFFFFF', '#C6CCDC', '#6E7894'), 15)
        [a.vol(rr(s * 82 - 6, y - 9, 12, 18, 5), 'iron', edge=3) for s in (-1, 1)]


def shutter(a):
    a.cast(BAY, 1, 5, 4, 0.4)
    a.vol(BAY, SILVER, edge=9, inner=lambda a: [a.line(f'M-94 {y}H94', '#8390AC', 3, 0.6) for y in range(-46, 54, 17)])
    lock(a, 0, -14, 0.8)


# One fryer; the rings swim at (0, 0).


def fryer(a):
    a.drop(3, 100, 88, 13, 0.4, 7)
    [a.vol(rr(x - 15, 84, 30, 20, 7), 'iron', edge=4) for x in (-58, 58)]
    a.vol(rr(-90, -64, 180, 160, 32), 'paint', edge=12, flat=0.5, highlight=[(-70, 34, 5, 16, 0, 0.5)])
    a.vol(rr(-92, -74, 184, 122, 40), 'trim', edge=8, flat=0.4)
    d = rr(-80, -64, 160, 100, 34)
    a.hole(d, ('#8A7080', '#54404E', '#2A1C28'), edge=10)
    within(
        a,
        d,
        lambda: (
            a.clay(el(0, -8, 86, 48), 'oil', soft=12),
            [a.line(f'M{x} -70V50M-90 {x * 0.7}H90', '#FFFFFF', 1.6, 0.25) for x in range(-80, 90, 16)],
        ),
    )
    a.vol(rr(-46, 58, 92, 28, 12), CREAMY, edge=4)
    a.vol(el(-22, 72, 8), 'honey', edge=3)
    a.vol(el(22, 72, 9), RED, edge=3)
    a.line('M22 66V72', '#FFFFFF', 2.6)


def basket_handle(a):
    a.pipe('M0 0V-42', SILVER, 8)
    a.vol(rr(-9, -96, 18, 56, 8), 'iron', edge=4)


D.update(
    {
        'roller-grill': drawn(roller_grill, 800, 700),
        'rollers': drawn(rollers),
        'roller-shine': drawn(lambda a: [a.line(f'M-70 {y}H70', '#FFFFFF', 3, 0.75, 0.6) for y in (-50, -28, -6, 16, 38)]),
        'roller-glow': lamp_glow(BAY),
        'bay-shutter': drawn(shutter),
        'ring-fryer': drawn(fryer),
        'ring-fryer-bubbles': bubbles(62, 34, ('#FFFFFF', '#FFF0B0', '#E9AE3C'), 30),
        'basket-handle': drawn(basket_handle),
        'ring-fryer-shut': drawn(
            lambda a: (
                fryer(a),
                a.cast(rr(-82, -70, 164, 112, 36), 1, 6, 4, 0.4),
                a.vol(rr(-82, -70, 164, 112, 36), SILVER, edge=11, flat=0.6, highlight=[(-40, -46, 24, 7, -14, 0.7)]),
                lock(a, 0, -14, 0.84),
            )
        ),
    }
)


# The salad drum, on its foot

DRUM = el(0, -142, 94, 90)


def drum(a):
    a.drop(3, -4, 106, 15, 0.4, 7)
    [a.vol(rr(s * 74 - 18, -26, 36, 24, 9), 'iron', edge=4) for s in (-1, 1)]
    a.vol(
        'M-110 -30Q-114 -104 -92 -140L-70 -70H70L92 -140Q114 -104 110 -30Q110 -16 92 -16H-92Q-110 -16 -110 -30Z', 'paint', edge=11, flat=0.5
    )
    a.vol(rr(-98, -62, 196, 40, 16), CREAMY, edge=5)
    for i, x in enumerate((-66, -36)):
        a.vol(el(x, -42, 10), ('leaf', 'honey')[i], edge=3)
    a.vol(rr(0, -54, 78, 24, 9), 'iron', edge=3)
    [a.flat(rr(8 + i * 13, -48, 9, 12, 2), '#B8F08A', 0.9) for i in range(5)]
    a.flat(DRUM, ('#E2F4E0'), 0.9)


def tumbling(a):
    def mix():
        for i in range(7):
            t = i * 0.9
            lettuce(a, math.cos(t) * 50, math.sin(t) * 46, 36, (CRISP, HEART)[i % 2], t * 57)
        lettuce(a, 4, 4, 36, CRISP, 30)
        for i, (x, y) in enumerate(((-52, -34), (40, -52), (60, 24), (-24, 52), (-8, -20))):
            a.group(f'translate({x} {y}) rotate({i * 67})')
            a.pipe('M-17 4Q0 -12 17 4', (CABBAGE, 'carrot')[i % 2], 8)
            a.end()
        for x, y, r in ((-44, 14, 17), (24, -22, 16), (26, 44, 17)):
            slice_(a, x, y, r, PICKLE, ('#F6FCE0', '#D2EBA4', '#8CBE5A'), 'seeds', 0.9, 4, x)

    within(a, el(0, 0, 86, 82), mix)


def drum_front(a):
    glass(a, DRUM, 9, 0.1)
    a.vol(ring(0, -142, 97, 93, 11, 11), 'trim', edge=5, rule='evenodd')
    a.shine('M-66 -172Q-52 -204 -18 -212', 8, 0.75)
    a.shine('M62 -104Q70 -118 72 -134', 5, 0.5)
    a.vol(rr(-30, -246, 60, 22, 9), 'trim', edge=4)


def crank(a):
    a.pipe('M0 0H34V-34', SILVER, 10)
    a.vol(rr(24, -62, 20, 34, 9), RED, edge=4)
    a.ball(0, 0, 12, 'trim')


# The cola machine behind one cup, which stands at (0, 0)


def cola(a):
    a.drop(3, 14, 64, 11, 0.38, 6)
    a.vol(rr(-62, -214, 124, 222, 26), RED, edge=11, flat=0.5, highlight=[(-46, -120, 4, 40, 0, 0.45)])
    a.vol(rr(-66, -8, 132, 24, 11), 'trim', edge=6)
    [a.line(f'M{x} 1h11', '#4A3F69', 4, 0.5) for x in range(-48, 46, 19)]
    a.hole(rr(-48, -146, 96, 140, 20), ('#A07A86', '#6A4656', '#3A2030'), edge=9)
    a.vol(rr(-17, -152, 34, 22, 7), 'trim', edge=4)
    a.vol(rr(-8, -134, 16, 13, 5), SILVER, edge=3)
    a.vol(rr(-54, -202, 108, 46, 20), CREAMY, edge=5)
    a.clay('M-44 -176Q-22 -200 0 -180T44 -182Q24 -160 0 -172T-44 -176Z', RED, soft=4)
    [bead(a, x, y, r, r, ('#FFFFFF', '#FFFFFF', '#E4C8B8')) for x, y, r in ((-30, -190, 4), (30, -168, 4), (38, -194, 3))]
    a.vol(el(0, -220, 44, 15), 'trim', edge=5)
    a.ball(0, -234, 13, 'honey')


D.update(
    {
        'supply-garden-salad': drawn(drum, 560, 560),
        'drum-leaves': drawn(tumbling),
        'drum-front': drawn(drum_front, 560, 560),
        'drum-crank': drawn(crank),
        'cola-tower': drawn(lambda a: (cola(a), embed(a, D['cup-waiting'], 0, 0, 0.84))),
        'cola-lever': drawn(lambda a: (a.pipe('M0 0V-16', SILVER, 7), a.vol(rr(-8, -36, 16, 24, 7), 'honey', edge=3))),
        'cola-stream': drawn(lambda a: (a.line('M0 0V74', '#5A2A1E', 8), a.line('M-1.6 2V70', '#C07A54', 2.6, 0.8))),
    }
)


# Ware


def boat(a):
    a.drop(3, 34, 96, 15, 0.36, 6)
    d = 'M-104 -22H104L86 40Q84 48 74 48H-74Q-84 48 -86 40Z'
    a.vol('M-104 -22L-84 -34H84L104 -22L84 24H-84Z', CREAMY, edge=5, flat=0.6)
    a.vol(
        d,
        CREAMY,
        edge=6,
        flat=0.6,
        inner=lambda a: [
            a.flat(rr(x, y, 17, 14, 0), '#EC3A2E') for i, y in enumerate(range(-22, 50, 14)) for x in range(-116 + i % 2 * 17, 110, 34)
        ],
    )
    a.hole(rr(-90, -28, 180, 40, 16), CREAMY, edge=5, opacity=0.35)


D.update(
    {
        'paper-boat': drawn(boat),
        'ring-plate': drawn(lambda a: (plate(a, 178, CREAMY, RED, 16, 0.34), a.line(el(0, 16, 74, 25), '#F4C04A', 3.4, 0.9))),
        'salad-mat': drawn(
            lambda a: (
                a.drop(2, 40, 72, 14, 0.34, 5),
                a.vol(el(0, 36, 78, 23), 'trim', edge=5),
                a.vol(
                    el(0, 32, 74, 21),
                    ('#D8F4A8', '#98CC5E', '#548A34'),
                    edge=5,
                    inner=lambda a: [a.line(el(0, 32, r, r * 0.28), '#FFFFFF', 2.4, 0.6) for r in (26, 48, 64)],
                ),
            )
        ),
    }
)


# What the player taps


def bottles(a):
    a.drop(2, -2, 62, 12, 0.36, 5)
    a.vol(rr(-64, -30, 128, 30, 12), OAK, edge=5)
    a.group('translate(-27 -14)')
    bottle(a, MUSTARD, RED, CREAMY, 52, 138)
    a.end()
    a.group('translate(28 -10)')
    bottle(a, MUSTARD, RED, CREAMY, 52, 138)
    a.end()
    a.vol(rr(-68, -22, 136, 24, 10), 'trim', edge=5)


RAW, RAWRINGS = D['frankfurter-raw'], D['onion-rings-raw']
D.update(
    {
        'supply-bun': filled(
            basket,
            172,
            lambda a, x, y, rx, ry: [closed_bun(a, x + u, y + v, 0.52, t) for u, v, t in ((-20, -18, -10), (26, -10, 8), (-4, 8, -4))],
        ),
        'supply-frankfurter': filled(
            chest, 170, lambda a, x, y, rx, ry: [embed(a, RAW, x + u, y + v, 0.5, t) for u, v, t in ((4, -14, -6), (-8, 6, 4), (8, 24, -5))]
        ),
        'supply-mustard': drawn(bottles, 520, 460),
        'supply-pickles': filled(
            jar,
            172,
            lambda a, x, y, rx, h: (
                a.clay(rr(x - rx, y - 4, rx * 2, h + 30, 10), ('#EAF6B4', '#B6D66A', '#6E9A34'), soft=10),
                [
                    slice_(a, x + u, y + v, 18, PICKLE, ('#F0F8C0', '#C2DE76', '#7EA83A'), 'seeds', 0.7, 5, u)
                    for u, v in ((-26, 76), (20, 82), (0, 56), (-30, 44), (30, 48), (-8, 26), (26, 18), (-28, 10), (2, 2))
                ],
            ),
        ),
        'supply-onion-rings': filled(
            bowl, 172, lambda a, x, y, rx, ry: [embed(a, RAWRINGS, x + u, y + v, 0.56) for u, v in ((-26, 8), (26, 8), (0, 16))], c='paint'
        ),
        'supply-cherry-tomatoes': filled(
            bowl,
            150,
            lambda a, x, y, rx, ry: [
                tomato(a, n(x + u * 0.9) and x + u * 0.9, y + v, 14)
                for u, v in sorted(
                    ((-36, -2), (-12, -14), (14, -12), (38, -2), (-24, 12), (2, 4), (26, 12), (0, 22), (-2, -28)), key=lambda p: p[1]
                )
            ],
            c=CREAMY,
        ),
        'supply-egg-slices': filled(
            bowl,
            150,
            lambda a, x, y, rx, ry: [
                a.clay(el(x + u, y + v, 20, 16), ('#FFFFFF', '#FFF6EA', '#D8C4B8'), soft=7)
                for u, v in ((-26, -8), (24, -10), (0, -24), (-14, 10), (18, 12))
            ],
            c=('#FFF0A0', '#FFC83A', '#C88A18'),
        ),
    }
)


# On the counter


def balloons(a):
    for x, y, c, t in ((-34, -190, RED, -10), (34, -206, 'honey', 9), (0, -250, 'sea', 0)):
        a.line(f'M0 -20Q{x * 0.4} {y * 0.4} {x} {y + 46}', '#FFFFFF', 3.4, 0.95)
        a.group(f'rotate({t} {x} {y})')
        a.clay(
            blob([(x - 36, y - 8), (x, y - 46), (x + 36, y - 8), (x + 20, y + 28), (x, y + 42), (x - 20, y + 28)]), c, soft=14, light=0.7
        )
        a.flat(poly([(x - 7, y + 50), (x, y + 39), (x + 7, y + 50)], 2), ramp(c)[2])
        a.gloss(x - 15, y - 20, 8, 13, 28, 0.75)
        a.end()
    a.drop(2, 0, 26, 7, 0.36, 4)
    a.vol(tub(0, -34, 24, 20, 34, 7), RED, edge=6, inner=lambda a: [a.flat(rr(x, -40, 7, 50, 0), '#FFFFFF') for x in range(-22, 24, 14)])
    a.vol(el(0, -34, 24, 7), 'trim', edge=3)


D['balloons'] = drawn(balloons, 400, 560)

D['table-end'] = table_end('radio -146', 'flowers -26 tomato', 'mills 84')

if __name__ == '__main__':
    save_restaurant('708-hot-dog', D, sys.argv[1:])
