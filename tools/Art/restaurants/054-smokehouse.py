"""The smokehouse on the quay: herring and salmon from the smoking oven, a long sausage, sailor's stew, elderflower cordial."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import COPPER, drawn, filled, flames, tumbler
from food.copenhagen import BEET, DILL, FLAG, HARBOUR, OAK, RADISH, SPUD, TAR, YOLK, bunting, candle, china, dill, quay, radish, rye, ship
from food.keepsakes import table_end
from food.seoul import BRASS, STEEL, scallions, window
from food.shapes import capsule, cube, disc, dome, fish, leaf, parsley, ring_, round_, scatter, slice_
from food.ware import basket, bowl, chest, crate, embed, jar, within
from kitchen.parts import glass

SILVER = ('#F4FAFF', '#9CBCD6', '#46688E')
GOLD = ('#FFE08A', '#E09A32', '#8A4A14')
PINK = ('#FFD0B4', '#FF9A76', '#DE5E48')
SMOKED = ('#FFB070', '#EC6A34', '#A03418')
BRICK = ('#F4A07C', '#C25A40', '#7A2E2C')
CABBAGE = ('#D690D6', '#8E3A92', '#4C1656')
MEDISTER = ('#F0B484', '#C87244', '#7C3820')
RAWSAUSAGE = ('#FFE0D4', '#F0AC9C', '#C47268')
STEW = ('#FFE29A', '#E0A044', '#96561C')
ELDER = ('#FBFFD6', '#E8F08A', '#A8B440')
D = {}


# Smoked fish


def side(a, x, y, turn, c, l=150, k=1):
    """A side of salmon."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    edge = blob([(-l * 0.5, 0), (-l * 0.36, -24), (0, -31), (l * 0.36, -19), (l * 0.52, -2), (l * 0.36, 15), (0, 26), (-l * 0.36, 20)])
    a.flat(edge, SHADE, 0.36, 4, ' transform="translate(3 8)"')
    a.clay(
        edge,
        c,
        soft=9,
        inside=lambda: (
            [a.line(f'M{u} -36Q{u + 16} -2 {u - 5} 32', '#FFE6CC', 4, 0.75) for u in range(-int(l * 0.5), int(l * 0.55), 17)],
            a.line(f'M{-l * 0.5} 0Q0 -5 {l * 0.52} -2', c[2], 3, 0.5),
        ),
    )
    a.gloss(-20, -18, 26, 4, -5, 0.8)
    a.end()
    return a


def hanging(draw):
    """By a string through its tail; (0, 0) is the hook."""
    return drawn(lambda a: (a.line('M0 -4V18', '#F6E8C8', 4), draw(a)))


def one_herring(a, c):
    a.group('translate(4 2) scale(-1 1)')
    fish(a, 0, 0, 192, 5, c)
    a.end()


D.update(
    {
        'herring': drawn(lambda a: one_herring(a, GOLD)),
        'herring-raw': drawn(lambda a: one_herring(a, SILVER)),
        'salmon-side': drawn(
            lambda a: (side(a, 4, 4, -5, SMOKED, 170, 1.16), [a.flat(el(x, y, 3, 2.6), '#3A2430') for x, y in scatter(4, 0, 66, 16, 18, 3)])
        ),
        'salmon-side-raw': drawn(lambda a: side(a, 0, -4, -7, PINK, 176, 1.12)),
        'herring-hung-raw': hanging(lambda a: fish(a, 0, 84, 142, -90, SILVER)),
        'herring-hung': hanging(lambda a: fish(a, 0, 84, 142, -90, GOLD)),
        'salmon-hung-raw': hanging(lambda a: side(a, 0, 84, -90, PINK, 138)),
        'salmon-hung': hanging(lambda a: side(a, 0, 84, -90, SMOKED, 138)),
        'done-glow': drawn(
            lambda a: (a.flat(el(0, 84, 46, 82), '#FFE070', 0.75, 12), a.flat(el(0, 84, 30, 62), '#FFFBD0', 0.7, 9)), 700, 800
        ),
        'rye-bread': drawn(lambda a: rye(a, -40, -46, -12, 1.22)),
        'egg-sun': drawn(lambda a: (ring_(a, 70, -34, 33, 11, ('#FFFFFF', '#F0D4EC', '#B878B0'), 0.8), a.ball(70, -45, 22, YOLK, 20))),
        'radishes-and-dill': drawn(
            lambda a: (dill(a, -96, 40, 60, -34), radish(a, -78, 24, 20, 10), radish(a, -46, 34, 20, -20), dill(a, -40, 42, 48, -4))
        ),
    }
)


# Sausage and stew


def coil(a, c, k=1, x=0, y=0):
    """One long sausage, rolled up."""
    p = [(math.cos(t) * (13 + t * 4.4), math.sin(t) * (13 + t * 4.4) * 0.62) for t in [i * 0.3 for i in range(52)]]
    a.group(f'translate({x} {y}) scale({k})')
    a.flat(el(3, 10, 88, 54), SHADE, 0.36, 6)
    d = 'M' + 'L'.join(f'{n(u)} {n(v)}' for u, v in p)
    a.line(d, c[2], 27)
    a.group('translate(0 -2)')
    a.line(d, c[1], 22)
    a.end()
    a.group('translate(-2 -6)')
    a.line(d, c[0], 8, 0.75, 2)
    a.end()
    if c is not RAWSAUSAGE:
        for i in range(8, 50, 6):
            a.group(f'translate({n(p[i][0])} {n(p[i][1] - 2)}) rotate({i * 17})')
            a.line('M-6 -4L6 4', '#5E2414', 4, 0.7)
            a.end()
    a.end()
    return a


def cabbage(a, x, y, count=26, rx=46, ry=22):
    a.flat(el(x, y + 5, rx, ry), SHADE, 0.34, 5)
    a.clay(blob(round_(x, y, rx, ry, 0.1)), CABBAGE, soft=7)
    for i, (u, v) in enumerate(scatter(x, y - 5, rx * 0.9, ry * 0.8, count, 4)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 61 % 180})')
        a.line('M-13 0Q0 -9 13 1', CABBAGE[2], 7, 0.5)
        a.line('M-13 -2Q0 -11 13 -1', (CABBAGE[1], '#B85CB8', '#F0C4EC')[i % 3], 5)
        a.end()
    return a


def spud(a, x, y, r=16, c=SPUD):
    a.flat(el(x + 2, y + 6, r, r * 0.8), SHADE, 0.34, 3)
    a.clay(blob(round_(x, y, r, r * 0.84, 0.05, int(x) % 7)), c, soft=6)
    a.gloss(x - r * 0.3, y - r * 0.36, r * 0.3, r * 0.14, -20, 0.85)


def chunks(a, x, y, rx, ry, count=17):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, 6)):
        cube(a, u, v, (19, 17, 15)[i % 3], (SPUD, ('#D08A5E', '#8E4E32', '#52261C'), 'carrot')[i % 3], i * 37)


def stew(a):
    a.clay(el(0, 0, 76, 34), STEW, soft=8)
    chunks(a, 0, -6, 62, 22)
    a.gloss(-40, -14, 16, 4, -16, 0.7)


def beets(a, spots):
    for x, y, t in spots:
        slice_(a, x, y, 19, BEET, ('#F48AB4', '#C42E70', '#7E1246'), turn=t, h=7)


D.update(
    {
        'medister': drawn(lambda a: coil(a, MEDISTER)),
        'medister-raw': drawn(lambda a: coil(a, RAWSAUSAGE)),
        'medister-grill': drawn(lambda a: coil(a, MEDISTER, 0.94)),
        'red-cabbage': drawn(lambda a: cabbage(a, -44, -30)),
        'glazed-potatoes': drawn(
            lambda a: (
                [spud(a, x, y, 21, ('#FFF6B4', '#FFD24E', '#C8861A')) for x, y in ((90, -2), (62, 12), (92, 28), (64, 42))],
                [parsley(a, x, y, 15, i, 'lime') for i, (x, y) in enumerate(((84, -8), (58, 6), (96, 22), (66, 36)))],
            )
        ),
        'mustard-dots': drawn(
            lambda a: (
                a.line('M-72 8q15 -38 30 0t30 0t30 0t30 0', SHADE, 17, 0.35, 2),
                a.pipe('M-72 3q15 -38 30 0t30 0t30 0t30 0', ('#FFF6A0', '#FFDA2E', '#D69A0C'), 14),
            )
        ),
        'sailor-stew': drawn(stew),
        'sailor-stew-raw': drawn(
            lambda a: (a.clay(el(0, 0, 78, 34), ('#FFF4D0', '#F0D898', '#C09A54'), soft=8), chunks(a, 0, -4, 60, 22, 12))
        ),
        'sailor-stew-grill': drawn(stew),
        'beetroot': drawn(
            lambda a: (
                beets(a, ((-26, -10, 10), (4, -18, 40), (30, -6, 70))),
                dill(a, -8, 8, 44, -20),
                scallions(a, ((-44, 6), (44, 12), (20, 16)), 5),
            )
        ),
    }
)
D['beetroot-grill'] = drawn(lambda a: beets(a, ((-30, -12, 10), (2, -20, 40), (34, -8, 70), (0, 8, 20))))
D['beetroot-raw'] = D['beetroot-grill']


# The smoking oven: (0, 0) is the middle of its opening


def bricks(a, x0, y0, x1, y1, c='#8E3A30'):
    for j, y in enumerate(range(y0, y1, 17)):
        a.line(f'M{x0} {y}H{x1}', '#FFD8C0', 2, 0.5)
        [a.line(f'M{x} {y}v17', '#FFD8C0', 2, 0.5) for x in range(x0 + j % 2 * 17, x1, 34)]


def hearth(a):
    """Sooty bricks, a grate for the chips, and embers that glow below them."""
    for row in range(8):
        for x in range(-220 + row % 2 * 24, 200, 48):
            a.clay(
                rr(x, -100 + row * 22, 45, 19, 4),
                (('#B46652', '#8E4A46', '#5E303C'), ('#C47658', '#9C5448', '#68363E'))[(x * 3 + row * 7) % 5 == 0],
                soft=3,
            )
    a.flat(rr(-200, -104, 400, 150, 10), '#3A1C30', 0.42, 14)
    a.flat(el(0, 100, 196, 84), '#FF9A48', 0.6, 26)
    a.flat(el(0, 104, 176, 36), '#FFD070', 0.75, 12)
    for i, x in enumerate(range(-186, 190, 22)):
        a.ball(x, 92 + i % 3 * 4, 13, (('#FFD880', '#FF8438', '#B83430'), ('#C8A0A0', '#8E6070', '#54384E'))[i % 3 == 1], 10)


def smoke_oven():
    a = Food(800, 700)
    a.drop(44, 120, 250, 15, 0.4, 7)
    a.vol('M-212 -116L-168 -150H200L292 -116Z', TAR, edge=7)
    a.vol(rr(-60, -196, 84, 62, 8), BRICK, edge=7, inner=lambda a: bricks(a, -70, -190, 40, -130))
    a.vol(rr(-70, -204, 104, 18, 7), 'trim', edge=4)
    a.vol(rr(-212, -118, 508, 238, 16), BRICK, edge=10, flat=0.6, inner=lambda a: bricks(a, -220, -112, 300, 124))
    a.vol(rr(-216, -126, 516, 30, 11), 'trim', edge=6)
    room = rr(-196, -98, 390, 200, 16)
    a.hole(room, ('#B8604A', '#8A4240', '#542A38'), edge=16)
    within(a, room, lambda: hearth(a))
    a.pipe('M-194 -80H192', STEEL, 8)
    for i, x in enumerate(range(-176, 180, 26)):
        a.group(f'translate({x} {90 - i % 2 * 5}) rotate({i * 23 % 40 - 20})')
        capsule(a, -17, 0, 17, 0, 15, OAK)
        a.end()
    a.hole(rr(206, -98, 80, 200, 10), ('#7A4A44', '#4A2A34', '#261620'), edge=9)
    for i in range(5):
        for x in (226, 264) if i % 2 else (246,):
            a.clay(el(x, 82 - i * 30, 19, 16), OAK, soft=5)
            a.line(el(x, 82 - i * 30, 10, 8), OAK[0], 2.6, 0.8)
    return a


def hook():
    a = Food()
    a.line('M0 -26V-8Q0 6 -9 2', '#2A1C28', 6, 0.5)
    a.pipe('M0 -28V-8Q0 5 -9 0', 'trim', 6)
    return a


def closed_door():
    """(0, 0) is its hinge on the right."""
    a = Food(900, 700)
    x0 = -396
    o = f'{rr(x0, -100, 396, 206, 14)}{rr(x0 + 26, -76, 160, 152, 12)}{rr(x0 + 210, -76, 160, 152, 12)}'
    a.flat(rr(x0 + 20, -80, 360, 160, 10), '#FFB050', 0.3)
    for u in (x0 + 26, x0 + 210):
        a.line(f'M{u + 16} -40L{u + 50} -70M{u + 16} 0L{u + 84} -70', '#FFF4D0', 7, 0.35)
    a.vol(o, 'paint', edge=8, rule='evenodd', flat=0.6)
    a.vol(rr(x0 + 8, -12, 14, 50, 6), BRASS, edge=4)
    for y in (-74, 54):
        a.vol(rr(-28, y, 34, 16, 6), 'trim', edge=4)
    return a


def open_door():
    """Swung aside, over the firewood; (0, 0) is its hinge."""
    a = Food(500, 700)
    a.cast('M0 -100L78 -112V120L0 106Z', 4, 8, 7, 0.4)
    a.vol('M0 -100L78 -112V120L0 106Z', 'paint', edge=8, flat=0.6)
    a.hole('M14 -74L64 -82V-6L14 -4Z', ('#FFE6B0', '#D8A870', '#8E5A40'), edge=6)
    a.hole('M14 14L64 14V90L14 80Z', ('#FFE6B0', '#D8A870', '#8E5A40'), edge=6)
    a.vol(rr(66, -16, 12, 46, 5), BRASS, edge=3)
    return a


D.update(
    {
        'smoke-oven': smoke_oven(),
        'smoke-hook': hook(),
        'oven-door-closed': closed_door(),
        'oven-door-open': open_door(),
        'oven-fire': drawn(lambda a: embed(a, flames(176, 40)), 700, 500),
    }
)


# Pots and ware


def pot(c, band):
    a = Food()
    a.drop(2, 120, 108, 13, 0.4, 7)
    a.vol(rr(-100, 74, 200, 48, 14), 'trim', edge=8)
    a.hole(rr(-62, 84, 124, 24, 10), ('#6F6391', '#3A2E5E', '#1E1636'), edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 104} 20C{s * 134} 14 {s * 134} 50 {s * 102} 46', 'trim', 11)
    a.vol(tub(0, 0, 110, 102, 84, 46, 24), c, edge=12, flat=0.6, inner=band, highlight=[(-84, 28, 6, 16, 6, 0.7)])
    a.vol(ring(0, 0, 112, 47, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 102, 40), ('#8E84A8', '#4E4468', '#281E40'), edge=10)
    return a


def lace(a):
    [a.line(el(x, 56 + 14 * math.cos(x / 70), 8, 6), '#FFFFFF', 3, 0.9) for x in range(-104, 110, 20)]


def pan():
    """A wide copper pan for one long sausage."""
    a = Food()
    a.drop(2, 120, 112, 13, 0.4, 7)
    a.vol(rr(-104, 56, 208, 66, 16), 'paint', edge=9, inner=lambda a: a.line('M-110 98H110', '#FFFFFF', 4, 0.7))
    a.hole(rr(-66, 68, 132, 24, 10), 'iron', edge=5)
    a.pipe('M104 18L158 2', TAR, 15)
    a.ball(160, 2, 8, 'trim')
    a.vol(basin(0, 4, 122, 56, 52, 0.7), COPPER, edge=12, flat=0.6, highlight=[(-92, 32, 5, 12, -30, 0.7)])
    a.vol(ring(0, 4, 123, 53, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 5, 113, 46), ('#FFC49A', '#B4643C', '#5E2A1E'), edge=12)
    return a


def bowl_place():
    a = Food()
    a.drop(2, 44, 62, 10, 0.36, 5)
    a.vol(
        basin(0, -8, 88, 52, 42, 0.5),
        ('#FFFFFF', '#F4F6FC', '#AEB8D4'),
        edge=10,
        flat=0.7,
        inner=lambda a: [a.line(el(x, 20 + 6 * math.cos(x / 40), 8, 6), HARBOUR[1], 3, 0.9) for x in range(-80, 84, 18)],
    )
    a.vol(ring(0, -8, 89, 43, 7, 6), 'trim', edge=3, rule='evenodd', flat=0.8)
    a.hole(el(0, -7, 82, 37), ('#FFFFFF', '#E4E8F6', '#A8B2D0'), edge=8, opacity=0.5)
    return a


D.update(
    {
        'stew-pot': pot('paint', lace),
        'stew-lid': drawn(
            lambda a: (
                disc(a, 0, 0, 110, 9, 'paint', k=0.42),
                dome(a, 0, -8, 84, 32, 'paint', 0.4, shadow=0),
                a.vol(rr(-18, -58, 36, 18, 8), 'trim', edge=4),
            )
        ),
        'sausage-pan': pan(),
        'pan-fire': flames(54, 22),
        'pot-fire': flames(50, 22),
        'fish-plate': china(158, 100),
        'sausage-board': drawn(
            lambda a: (
                a.drop(2, 50, 78, 12, 0.34, 5),
                a.vol(rr(-87, -44, 174, 96, 30), 'trim', edge=6),
                a.vol(
                    rr(-86, -50, 172, 94, 30),
                    OAK,
                    edge=7,
                    inner=lambda a: [a.line(f'M-90 {y}Q0 {y + 6} 90 {y}', OAK[2], 2, 0.35) for y in (-34, -14, 8, 28)],
                ),
            )
        ),
        'stew-bowl': bowl_place(),
        'wants-beetroot': drawn(
            lambda a: (
                a.vol(el(0, 0, 37, 37), ('#FFFFFF', '#FFF6E4', '#D8C4A4'), edge=5),
                slice_(a, 0, 4, 22, BEET, ('#F48AB4', '#C42E70', '#7E1246'), h=6),
            )
        ),
    }
)


# Boxes


def barrel(a, w, fill):
    r = w / 2
    H = w * 0.5
    y = -H - r * 0.2
    a.drop(2, -2, r * 0.8, r * 0.2, 0.38, w * 0.035)
    a.vol(
        f'M{n(-r * 0.9)} {n(y)}C{n(-r * 1.08)} {n(y + H * 0.4)} {n(-r)} {n(y + H * 0.9)} {n(-r * 0.8)} 0H{n(r * 0.8)}C{n(r)} {n(y + H * 0.9)} {n(r * 1.08)} {n(y + H * 0.4)} {n(r * 0.9)} {n(y)}Z',
        OAK,
        edge=8,
        inner=lambda a: [
            a.line(f'M{n(r * u)} {n(y)}Q{n(r * u * 1.12)} {n(y + H * 0.5)} {n(r * u * 0.9)} 0', OAK[2], 2.6, 0.6)
            for u in (-0.6, -0.3, 0, 0.3, 0.6)
        ],
    )
    for v in (0.36, 0.84):
        a.pipe(f'M{n(-r * 0.97)} {n(y + H * v)}Q0 {n(y + H * v + r * 0.3)} {n(r * 0.97)} {n(y + H * v)}', 'trim', 7)
    a.vol(ring(0, y, r * 0.93, r * 0.4, 7, 6), OAK, edge=3, rule='evenodd')
    a.hole(el(0, y, r * 0.85, r * 0.34), ('#8E6A58', '#5A3A30', '#2E1C1C'), edge=6)
    fill(a, 0, y, r * 0.74, r * 0.26)


def heap(draw, k):
    return lambda a, x, y, rx, ry: (a.group(f'translate({n(x)} {n(y)}) scale({k})'), draw(a), a.end())


D.update(
    {
        'supply-herring': filled(
            chest, 134, heap(lambda a: [fish(a, x, y, 140, t, SILVER) for x, y, t in ((6, -24, -8), (-6, 4, 5), (4, 26, -5))], 0.66)
        ),
        'supply-salmon-side': filled(chest, 134, heap(lambda a: (side(a, 2, -16, -6, PINK, 150), side(a, -2, 18, 4, PINK, 150)), 0.66)),
        'supply-rye-bread': filled(basket, 132, heap(lambda a: (rye(a, -26, -22, -12), rye(a, 26, -20, 10), rye(a, 0, 8, 0)), 0.72)),
        'supply-egg-sun': filled(
            bowl,
            128,
            heap(
                lambda a: [
                    a.ball(x, y, 21, ('#FFFFFF', '#FFE8D0', '#D8A888'), 25) for x, y in ((-34, -10), (32, -12), (0, -26), (-18, 8), (20, 8))
                ],
                0.9,
            ),
        ),
        'supply-radishes-and-dill': filled(
            crate,
            132,
            heap(
                lambda a: (
                    dill(a, -60, -8, 60, -50),
                    dill(a, 30, 0, 56, -50),
                    [
                        (a.ball(x, y, 17, RADISH, 16), a.line(f'M{x} {y - 15}q4 -12 10 -16', DILL[1], 4))
                        for x, y in ((-44, 4), (-12, -8), (22, 0), (48, 8), (-26, 20), (8, 20))
                    ],
                ),
                0.8,
            ),
        ),
        'supply-medister': filled(chest, 134, heap(lambda a: coil(a, RAWSAUSAGE, 0.8), 0.74)),
        'supply-red-cabbage': filled(bowl, 130, lambda a, x, y, rx, ry: cabbage(a, x, y - 6, 26, rx * 0.86, ry * 0.9)),
        'supply-glazed-potatoes': filled(
            basket, 130, lambda a, x, y, rx, ry: [spud(a, u, v - 8, 14) for u, v in scatter(x, y, rx * 0.8, ry * 0.9, 11, 3)]
        ),
        'supply-mustard-dots': filled(jar, 118, lambda a, x, y, r, h: a.clay(rr(x - r, y - 4, r * 2, h + 10, 8), 'mustard', soft=12)),
        'supply-sailor-stew': filled(barrel, 158, lambda a, x, y, rx, ry: chunks(a, x, y - 6, rx * 0.9, ry, 15)),
        'supply-beetroot': filled(
            barrel,
            150,
            lambda a, x, y, rx, ry: [
                slice_(a, u, v - 6, 17, BEET, ('#F48AB4', '#C42E70', '#7E1246'), turn=int(u), h=7)
                for u, v in scatter(x, y, rx * 0.8, ry * 0.8, 8, 3)
            ],
        ),
    }
)


# Elderflower cordial


def blossom(a, x, y, k=1):
    for i, (u, v) in enumerate(scatter(x, y, 26 * k, 15 * k, 15, 4)):
        for t in range(5):
            a.flat(
                el(u + math.cos(t * 1.257 + i) * 3.6 * k, v + math.sin(t * 1.257 + i) * 3.6 * k, 3 * k), '#FFFFFF' if i % 3 else '#FFF8D8'
            )
        a.flat(el(u, v, 1.9 * k), '#EBC83A')


CUP = 'M-35 -122H35L27 -8Q0 2 -27 -8Z'
D['cordial-glass'], D['cordial-glass-filling'], D['cordial-glass-front'] = tumbler(CUP, -118, 35)
D['cordial-top'] = drawn(
    lambda a: (
        [cube(a, x, y, 20, 'ice', t) for x, y, t in ((-12, -90, 20), (12, -88, 50))],
        a.pipe('M10 -84L26 -152', FLAG, 7),
        leaf(a, -14, -118, 30, 14, -150, DILL),
        blossom(a, -14, -124, 1),
    )
)


def cordial_cask():
    """A glass balloon in a wicker basket, over a cask."""
    a = Food(620, 800)
    a.drop(3, -4, 166, 18, 0.36, 8)
    a.vol(rr(-166, -84, 332, 80, 18), OAK, edge=9, inner=lambda a: [a.line(f'M{x} -90V0', OAK[2], 3, 0.5) for x in range(-130, 150, 44)])
    a.vol(rr(-172, -96, 344, 24, 10), 'trim', edge=5)
    cask = 'M-156 -268H156Q196 -176 156 -88H-156Q-196 -176 -156 -268Z'
    a.vol(
        cask,
        OAK,
        edge=12,
        inner=lambda a: (
            [a.line(f'M-200 {y}H200', OAK[2], 3, 0.5) for y in range(-250, -90, 26)],
            [a.line(f'M{s * 146} -272Q{s * 184} -176 {s * 146} -84', '#6F6391', 13, 0.9) for s in (-1, 1)],
        ),
    )
    a.hole(rr(-136, -246, 272, 152, 58), ('#FFF4D8', '#E8C89A', '#A87A50'), edge=12, opacity=0.6)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -238, 18, 24, 6), BRASS, edge=4)
    body = 'M-26 -436V-414C-70 -404 -106 -370 -106 -330C-106 -296 -92 -276 -80 -268H80C92 -276 106 -296 106 -330C106 -370 70 -404 26 -414V-436Z'
    a.flat(body, '#F0F8E0', 0.9)
    within(a, body, lambda: (a.clay(rr(-130, -378, 260, 120, 10), ELDER, soft=16), a.flat(el(0, -377, 84, 9), '#FBFFE0')))
    glass(a, body, 8, 0.05)
    a.shine('M-82 -366Q-98 -336 -88 -306', 7, 0.85)
    a.vol(rr(-30, -456, 60, 26, 9), ('#FBE0AE', '#D0A064', '#8A5C30'), edge=5)
    a.vol(
        'M-112 -300Q0 -276 112 -300L100 -264H-100Z',
        ('#F3C98B', '#D69A4E', '#9A6128'),
        edge=6,
        inner=lambda a: [a.line(f'M{x} -304l14 44M{x + 14} -304l-14 44', '#9A6128', 3, 0.6) for x in range(-112, 112, 16)],
    )
    return a


D.update(
    {
        'cordial-cask': cordial_cask(),
        'cordial-flowers': drawn(lambda a: (blossom(a, -44, -8, 1.1), blossom(a, 18, 12, 1), blossom(a, 46, -14, 0.9))),
        'cordial-fizz': drawn(
            lambda a: [a.line(el(x, y, 3 + i % 3), '#FFFFFF', 2, 0.9) for i, (x, y) in enumerate(scatter(0, 0, 74, 30, 18, 5))]
        ),
    }
)


# The room

DAY = ('#7CC4F0', '#C4E8FA', '#FFF2DC')
FRAME = ('#FFFFFF', '#E8F0F4', '#8EAABE')
D['quay-west'] = window(DAY, lambda a: (quay(a, 96, 2), ship(a, 80, 152, 0.98)), FRAME, False)
D['quay-east'] = window(DAY, lambda a: (quay(a, 96, 5), ship(a, -110, 156, 0.9, HARBOUR, -1), ship(a, 190, 144, 0.6, FLAG)), FRAME, False)
D['flags'] = bunting()


def ship_lantern():
    a = Food(560, 800)
    a.pipe('M0 -120V-64', BRASS, 5)
    a.flat(el(0, -6, 66, 70), '#FFD870', 0.3, 16)
    a.vol('M-30 -40Q0 -78 30 -40Z', BRASS, edge=5)
    a.flat(rr(-26, -40, 52, 74, 12), '#FFF2B0', 0.95)
    a.flat('M0 -26C16 0 12 22 0 22S-16 0 0 -26Z', '#FFA02E')
    a.flat(el(0, 10, 5, 10), '#FFF8D0')
    for x in (-26, 0, 26):
        a.pipe(f'M{x} -40V34', BRASS, 4)
    a.vol(rr(-34, 30, 68, 18, 7), BRASS, edge=4)
    return a


def gull_cask():
    """A cask with a gull on it."""
    a = Food()
    barrel(a, 104, lambda a, x, y, rx, ry: a.flat(el(x, y, rx * 1.1, ry * 1.2), OAK[0]))
    a.flat(el(4, -66, 30, 6), SHADE, 0.3, 3)
    for x in (-7, 9):
        a.pipe(f'M{x} -86V-66', ('#FFC46A', '#F08A24', '#B0560E'), 4)
    a.clay(
        blob([(-48, -100), (-22, -122), (6, -128), (22, -150), (40, -148), (42, -130), (30, -104), (4, -84), (-26, -90)]),
        ('#FFFFFF', '#F8F8FC', '#B4BCD4'),
        soft=7,
    )
    a.clay(blob([(-56, -98), (-24, -118), (10, -112), (4, -96), (-22, -92)]), ('#C8D2E4', '#8E9CBC', '#5A6688'), soft=5)
    a.clay(poly([(40, -144), (60, -136), (40, -131)], 2), ('#FFC46A', '#F08A24', '#B0560E'), soft=2)
    a.flat(el(33, -140, 3), '#2A2038')
    return a


D['sailor-stew-bubble'] = drawn(lambda a: (embed(a, bowl_place(), 0, 4), a.group('translate(0 -4)'), stew(a), a.end()))
D.update(
    {
        'ship-lantern': ship_lantern(),
        'gull': gull_cask(),
        'candles': drawn(
            lambda a: (
                a.drop(2, -2, 60, 11, 0.36, 5),
                a.vol(el(0, -8, 58, 15), BRASS, edge=5),
                candle(a, -26, -10, 46),
                candle(a, 24, -8, 36, FLAG),
                candle(a, 0, -4, 62),
            )
        ),
    }
)
D['table-end'] = table_end('crock -96', 'ship 36')

save_restaurant('054-smokehouse', D, sys.argv[1:])
