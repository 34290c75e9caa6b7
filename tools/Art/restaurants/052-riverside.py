"""The terrace on the Han river: fried octopus, sashimi on ice, fish waffles with soft ice, citron ade."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from food.cookshop import bubbles, drawn, filled, flames, piece, tumbler
from food.keepsakes import table_end
from food.seoul import (
    BRASS,
    CELADON,
    CRIMSON,
    GOCHU,
    HANJI,
    PERSIMMON,
    RICE,
    SPROUT,
    blocks,
    brass_dish,
    hills,
    scallions,
    seeds,
    tower,
    window,
)
from food.shapes import capsule, citrus, cube, disc, dome, fillet, hsh, leaf, pour, round_, scatter, specks, swirl
from food.station import lock
from food.ware import basket, bowl, chest, crate, sights, within
from kitchen.parts import glass

BOILED = ('#FF9C8E', '#DE4450', '#8C1C40')
ALIVE = ('#D8C8DA', '#A088AC', '#64507C')
FRIED = ('#FFB6BE', '#F0607E', '#962452')
WAVE = ('#8FE8F0', '#22A8D0', '#0E5E96')
WAFFLE = ('#FFD58A', '#E59A3E', '#9C5418')
BATTER = ('#FFFBE6', '#FBE7B6', '#D6B070')
MILK = ('#FFFFFF', '#FFF6E6', '#DCC6B4')
BERRY = ('#FFD3DE', '#FF93B0', '#D0557E')
MATCHA = ('#E4F2B4', '#A6CC62', '#628A36')
FLOUNDER = ('#FFFFFC', '#FBEDE8', '#D8B2B4')
SALMON = ('#FFC39A', '#FF8A4E', '#D8502E')
TUNA = ('#F7808E', '#CC2A4A', '#84163A')
CITRON = ('#FFF08A', '#FFC928', '#E08A0E')
CARAMEL = ('#E8A060', '#A85A24', '#5E2A12')
COULIS = ('#FF8AA8', '#E02858', '#8E1040')
D = {}


# Octopus


def arm(a, x, y, turn, length, w, curl, c, suckers=True):
    """One arm, thinner and more curled towards its tip."""
    m, t, p = 16, math.radians(turn), [(x, y)]
    for i in range(m):
        t += math.radians(curl) * (i / m) ** 1.2 * 2 / m
        p.append((p[-1][0] + math.cos(t) * length / m, p[-1][1] + math.sin(t) * length / m * 0.8))
    side = lambda s: [
        (
            p[i][0] - s * (p[min(i + 1, m)][1] - p[max(i - 1, 0)][1]) / (length / m * 2) * w * (1 - i / m * 0.74),
            p[i][1] + s * (p[min(i + 1, m)][0] - p[max(i - 1, 0)][0]) / (length / m * 2) * w * (1 - i / m * 0.74),
        )
        for i in range(m + 1)
    ]
    l, r = side(0.5), side(-0.5)
    edge = blob(l[::2] + r[::-2])
    a.cast(edge, 2, 5, 3, 0.38)
    a.clay(edge, c, soft=w * 0.3)
    if suckers:
        s = 1 if curl > 0 else -1
        for i in range(2, m - 1, 2):
            q = side(0.27 * s)[i]
            a.flat(el(q[0], q[1], w * 0.13 * (1.1 - i / m * 0.6)), '#FFE6DC', 0.95)


def octopus(a, x, y, s, c, turn=0, awake=True):
    """A long head, two eyes, and eight arms that hang over whatever it lies in."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({s})')
    for t, l, curl in (
        (192, 98, 170),
        (-12, 98, -170),
        (170, 100, -190),
        (10, 100, 190),
        (142, 84, -150),
        (38, 84, 150),
        (112, 64, -170),
        (68, 64, 170),
    ):
        arm(a, math.cos(math.radians(t)) * 14, 2, t, l, 25, curl, c)
    head = blob([(-25, -2), (-27, -26), (-38, -62), (-30, -98), (-2, -116), (28, -102), (38, -66), (28, -26), (26, -2), (0, 9)])
    a.cast(head, 2, 7, 4, 0.4)
    a.clay(head, c, soft=13)
    a.gloss(-15, -82, 8, 15, 24, 0.8)
    for u, v, r in ((14, -88, 4.6), (22, -70, 3.4), (4, -98, 3)):
        a.flat(el(u, v, r, r * 0.8), c[0], 0.8)
    for q in (-1, 1):
        a.flat(el(q * 14, -23, 11, 12), c[2], 0.5)
        a.flat(el(q * 14, -24, 10, 11), '#FFFFFF')
        if awake:
            a.flat(el(q * 13, -22, 6, 7), '#2E1A46')
            a.flat(el(q * 13 - 2, -25, 2.2), '#FFFFFF')
        else:
            a.line(f'M{q * 14 - 6} -23Q{q * 14} -17 {q * 14 + 6} -23', '#5A1A3A', 3.4)
    a.end()
    return a


def pieces(a, c, spots):
    for i, (x, y, t) in enumerate(spots):
        arm(a, x, y, t, 48, 19, 150 if i % 2 else -150, c)


def strip(a, x, y, turn, c, l=40):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    piece(a, blob([(-l / 2, -5), (0, -10), (l / 2, -4), (l / 2, 5), (0, 1), (-l / 2, 6)]), c, 3.4)
    a.gloss(-l * 0.1, -5, l * 0.2, 1.6, 0, 0.7)
    a.end()


COLOURS = (
    ('#B4EE7A', '#4CAE36', '#1F6A2C'),
    ('#FFF08A', '#FFC61E', '#D0800E'),
    ('#F8E6F8', '#D49AD0', '#8E4E8E'),
    ('#FF9A7E', '#E8342A', '#9A1420'),
)


def vegetables(a, spots, l=40):
    for i, (x, y) in enumerate(spots):
        strip(a, x, y, i * 67 % 180, COLOURS[i % 4], l)
    return a


def cake(a, x, y, turn, c=RICE, l=46):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    capsule(a, -l / 2, 0, l / 2, 0, 19, c)
    a.gloss(-l * 0.14, -5, l * 0.2, 2, 0, 0.9)
    a.end()


def cakes(a, spots, c=RICE):
    for i, (x, y, t) in enumerate(spots):
        cake(a, x, y, t, c)
    return a


def sauce(a, x=0, y=4, rx=92, ry=42):
    pour(a, round_(x, y, rx, ry, 0.06), GOCHU, soft=7)
    return a


VEG = [(x, y) for x, y in scatter(0, -4, 72, 34, 17, 3)]
CAKES = (
    (-44, -30, 12),
    (4, -36, -14),
    (50, -26, 30),
    (-62, 0, -24),
    (-14, -6, 18),
    (34, 0, -10),
    (-30, 22, 6),
    (18, 24, -16),
    (62, 18, 20),
)


def fried(side):
    a = Food()
    pour(a, round_(0, 0, 84, 38, 0.05), GOCHU, soft=7)
    pieces(a, FRIED, ((-40, -20, 30), (36, -24, 150), (-4, 14, -30)))
    side(a)
    pieces(a, FRIED, ((-16, -24, 20), (46, 8, 190), (-50, 16, -20)))
    return scallions(seeds(a, 0, -6, 62, 26, 16), ((-30, -8), (24, 2), (2, -26)))


def with_raw(side):
    return drawn(lambda a: (pieces(a, BOILED, ((-40, -18, 30), (40, -20, 150), (-6, 16, -30))), side(a)))


D.update(
    {
        'octopus': drawn(lambda a: (octopus(a, 0, -20, 0.82, FRIED, -4, False), scallions(a, ((-52, -2), (40, 0), (2, 22))))),
        'octopus-raw': drawn(lambda a: octopus(a, 0, 8, 0.86, ALIVE)),
        'octopus-grill': drawn(lambda a: octopus(a, 0, 8, 0.9, BOILED, 0, False)),
        'octopus-lying': drawn(lambda a: octopus(a, 0, 12, 0.74, BOILED, 0, False)),
        'octopus-portion': drawn(lambda a: octopus(a, 0, 8, 0.56, BOILED, 0, False)),
        'peppers-and-onions-front': drawn(
            lambda a: vegetables(
                a, ((-78, 8), (-56, 24), (-30, 32), (-6, 38), (20, 36), (44, 28), (66, 18), (84, 4), (-16, 22), (28, 20)), 50
            )
        ),
        'rice-cakes-front': drawn(lambda a: cakes(a, ((-70, 10, -24), (-42, 28, 14), (70, 10, 24), (40, 30, -12), (0, 38, 4)))),
        'peppers-and-onions': drawn(
            lambda a: (
                sauce(a),
                vegetables(a, [(x, y) for x, y in scatter(4, 6, 82, 32, 22, 4)]),
                scallions(a, ((50, 20), (66, 6), (-60, 24))),
            )
        ),
        'peppers-and-onions-raw': with_raw(lambda a: vegetables(a, VEG)),
        'peppers-and-onions-grill': fried(lambda a: vegetables(a, VEG)),
        'rice-cakes': drawn(
            lambda a: (
                sauce(a),
                cakes(
                    a, ((-64, 0, -20), (-40, 26, 10), (6, 32, -8), (50, 24, 16), (72, -2, 40), (44, -18, -16), (-30, -24, 14), (20, 8, 6))
                ),
                seeds(a, 20, 14, 60, 22, 16),
                scallions(a, ((52, 4), (-50, 16), (14, 28))),
            )
        ),
        'rice-cakes-raw': with_raw(lambda a: cakes(a, CAKES)),
        'rice-cakes-grill': fried(lambda a: cakes(a, CAKES, ('#FFF0E0', '#F8D0B0', '#C88A6A'))),
    }
)


# Sashimi


def cut_slice(a, x, y, turn, c, k=1, kind=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    edge = blob([(-30, -9), (-8, -16), (20, -14), (33, -4), (28, 10), (2, 15), (-26, 11), (-35, 2)])
    a.cast(edge, 1.5, 5, 3, 0.36)

    def grain():
        if kind == 1:
            [a.line(f'M{u} -20Q{u + 10} -2 {u - 4} 18', '#FFF0DC', 3.4, 0.95) for u in range(-30, 36, 12)]
        elif kind == 0:
            a.flat('M-40 4Q0 24 40 2V24H-40Z', '#F58A98', 0.6, 3)
            [a.line(f'M{u} -14Q{u + 7} 0 {u - 2} 12', '#F6C8C4', 2, 0.6) for u in range(-26, 32, 12)]
        else:
            [a.line(f'M{u} -18L{u + 12} 16', '#F79AA6', 2, 0.55) for u in range(-36, 30, 13)]

    a.clay(edge, c, soft=6, inside=grain)
    a.gloss(-8, -8, 12, 2.6, -8, 0.85)
    a.end()


def shiso(a, x, y, turn, k=1):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    edge = blob(
        [(math.cos(t * math.pi / 9) * (34 if t % 2 else 28) + 26, math.sin(t * math.pi / 9) * (25 if t % 2 else 20)) for t in range(18)],
        0.3,
    )
    a.clay(edge, ('#8AD07A', '#35944A', '#14543A'), soft=5)
    a.line('M0 0H54M18 0L30 -14M18 0L30 14M36 0L44 -10M36 0L44 10', '#D0F2B4', 2, 0.7)
    a.end()


def sashimi(c, kind):
    a = Food()
    shiso(a, -26, -22, -154)
    shiso(a, 28, -24, -26)
    for i in range(5):
        cut_slice(a, -46 + i * 23, -18 + abs(i - 2) * 3, -26 + i * 6, c, 0.96, kind)
    for i in range(4):
        cut_slice(a, -34 + i * 24, 8 + abs(i - 1.5) * 3, -20 + i * 7, c, 0.96, kind)
    if kind == 0:
        citrus(a, 66, 12, 17, 'lemon', h=3)
    elif kind == 1:
        a.clay(blob(round_(66, 14, 14, 11, 0.1)), ('#D4F08A', '#8CC83E', '#4A8A2A'), soft=4)
    else:
        [a.flat(el(66 + math.cos(t) * 11, 12 + math.sin(t) * 8, 6, 5), '#FFE25A') for t in range(0, 7)]
        a.ball(66, 12, 6, 'honey')
    return a


def whole_fillet(c, kind):
    def draw(a):
        edge = blob([(-92, -2), (-56, -26), (0, -30), (58, -22), (90, -4), (60, 18), (0, 24), (-58, 16)])
        a.cast(edge, 3, 7, 4, 0.4)

        def grain():
            [a.line(f'M{u} -32Q{u + 14} -4 {u - 6} 26', ('#F6C8C4', '#FFF0DC', '#F79AA6')[kind], 4, 0.8) for u in range(-90, 96, 18)]

        a.clay(edge, c, soft=10, inside=grain)
        a.gloss(-30, -16, 32, 4, -4, 0.8)

    return drawn(draw)


FISH = (('flounder', FLOUNDER), ('salmon', SALMON), ('tuna', TUNA))
for i, (name, colour) in enumerate(FISH):
    D[name], D[f'fillet-{name}'] = sashimi(colour, i), whole_fillet(colour, i)


# Fish waffles with soft ice


def scales(a, x0, x1, y0, y1, colour, step=15):
    for j, y in enumerate(range(y0, y1, 11)):
        for x in range(x0 + j % 2 * step // 2, x1, step):
            a.line(f'M{x} {y}q{step / 2} 9 {step} 0', colour, 2.6, 0.7)


def lying_fish(a, x, y, turn, c, k=1):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    edge = blob(
        [(-56, 2), (-40, -20), (-6, -28), (28, -16), (44, -6), (62, -22), (66, 0), (62, 22), (44, 8), (28, 17), (-6, 27), (-40, 20)]
    )
    a.cast(edge, 2, 6, 4, 0.4)
    a.clay(edge, c, soft=8, inside=lambda: scales(a, -22, 34, -22, 24, c[2]))
    a.line('M-28 -18Q-18 0 -28 18', c[2], 3, 0.8)
    a.flat(el(-40, -5, 4.6), c[2])
    a.gloss(-14, -18, 16, 3.4, -6, 0.8)
    a.end()
    return a


def standing_fish():
    """It stands on its tail with its mouth wide open."""
    a = Food()
    a.drop(2, 62, 40, 10, 0.36, 4)
    a.clay(el(0, -38, 47, 18), WAFFLE, soft=5)
    a.hole(el(0, -36, 38, 12), ('#C8742A', '#7A3A14', '#4A1E10'), edge=6)
    return a


def fish_front():
    a = Food()
    tail = blob([(-10, 30), (-44, 44), (-50, 66), (-22, 62), (0, 70), (22, 62), (50, 66), (44, 44), (10, 30)])
    a.cast(tail, 1, 4, 3, 0.34)
    a.clay(tail, WAFFLE, soft=5)
    [a.line(f'M{x * 0.3} 42L{x} 61', WAFFLE[2], 3, 0.7) for x in (-38, -18, 0, 18, 38)]
    fin = blob([(40, -22), (66, -16), (60, 0), (66, 12), (50, 20), (34, 24)])
    a.clay(fin, WAFFLE, soft=4)
    [a.line(f'M44 {y}L60 {y + 2}', WAFFLE[2], 2.6, 0.7) for y in (-10, 2, 13)]
    body = 'M-47 -38C-47 -24 -28 -19 0 -19C28 -19 47 -24 47 -38C60 -10 42 26 16 40Q0 47 -16 40C-42 26 -60 -10 -47 -38Z'
    a.cast(body, 0, -2, 3, 0.3)
    a.clay(body, WAFFLE, soft=10, inside=lambda: within(a, 'M-60 4Q0 22 60 4V60H-60Z', lambda: scales(a, -40, 40, 0, 46, WAFFLE[2], 16)))
    a.line('M-50 2Q0 22 50 2', WAFFLE[2], 3.6, 0.85)
    a.flat(el(-22, -8, 10), '#FFF4D8')
    a.flat(el(-21, -7, 6.4), '#4A2414')
    a.flat(el(-23.4, -9.4, 2.2), '#FFFFFF')
    a.gloss(16, -10, 13, 3, -12, 0.8)
    return a


def soft_ice(c, i):
    a = Food()
    swirl(a, 0, -28, 43, c, 3, 0.56, True, 5)
    if i == 1:
        [a.flat(el(x, y, 2.4), '#C8285A', 0.85) for x, y in ((-20, -46), (12, -52), (-4, -72), (18, -42), (-26, -40), (6, -92))]
    if i == 2:
        specks(a, 0, -62, 24, 28, 16, '#4E7A2A', 2.2)
    return a


def mango_dice(sauce=None):
    """What runs over it belongs to the ice below."""
    a = Food()
    for x, y, t, k in ((34, -52, 50, 21), (26, -76, 20, 20), (44, -34, 5, 20), (16, -40, 70, 19)):
        cube(a, x, y, k, 'mango', t)
    if sauce:
        pour(
            a,
            [(14, -84), (26, -95), (40, -86), (46, -66), (54, -44), (48, -38), (42, -52), (36, -46), (34, -66), (26, -60), (20, -72)],
            sauce,
            soft=5,
        )
    return a


ICES = (('milk', MILK), ('strawberry', BERRY), ('matcha', MATCHA))
D.update(
    {
        'fish-waffle': standing_fish(),
        'fish-waffle-front': fish_front(),
        'mango': mango_dice(),
        **{f'mango-on-{name}': mango_dice(sauce) for name, sauce in (('milk', CARAMEL), ('strawberry', COULIS), ('matcha', MILK))},
        'fish-waffle-raw': drawn(lambda a: (lying_fish(a, -6, -22, -3, BATTER, 0.98), lying_fish(a, 6, 18, 3, BATTER, 0.98))),
        'fish-waffle-grill': drawn(lambda a: (lying_fish(a, -6, -22, -3, WAFFLE, 0.98), lying_fish(a, 6, 18, 3, WAFFLE, 0.98))),
    }
)


def piping_bag(c):
    """Its tip is at (0, 0)."""
    a = Food()
    bag = 'M-7 -10C-14 -44 -34 -62 -30 -92Q0 -108 30 -92C34 -62 14 -44 7 -10Z'
    a.pipe('M0 2V22', c, 9)
    a.cast(bag, 2, 6, 4, 0.35)
    a.vol(poly([(-9, -16), (9, -16), (5, 3), (-5, 3)], 2), 'steel', edge=3)
    a.clay(bag, c, soft=9, inside=lambda: a.line('M-30 -74Q0 -62 32 -78', '#FFFFFF', 4, 0.7))
    a.clay(blob([(-13, -92), (-20, -122), (0, -112), (20, -122), (13, -92)]), HANJI, soft=4)
    a.pipe('M-14 -94H14', WAVE, 7)
    return a


for i, (name, colour) in enumerate(ICES):
    D[f'{name}-ice'] = soft_ice(colour, i)
    D[('pipe-milk', 'pipe-berry', 'pipe-matcha')[i]] = piping_bag(colour)


# Machines and ware


def wave_band(a, x0, x1, y, colour='#FFFFFF', w=5, step=24):
    a.line(
        f'M{x0} {y}' + ''.join(f'q{step / 4} -{step / 3.4} {step / 2} 0t{step / 2} 0' for _ in range(int((x1 - x0) / step))), colour, w, 0.9
    )


def octopus_pot():
    a = Food()
    a.drop(2, 120, 92, 13, 0.4, 7)
    a.vol(rr(-84, 70, 168, 52, 15), 'trim', edge=8)
    a.hole(rr(-46, 80, 92, 24, 10), ('#6F6391', '#3A2E5E', '#1E1636'), edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 90} 18C{s * 116} 12 {s * 116} 48 {s * 88} 42', 'trim', 10)
    a.vol(
        tub(0, 0, 96, 88, 82, 42, 22),
        'paint',
        edge=12,
        flat=0.6,
        inner=lambda a: (wave_band(a, -110, 110, 44), wave_band(a, -104, 116, 58, WAVE[0], 4)),
        highlight=[(-72, 26, 6, 16, 6, 0.7)],
    )
    a.vol(ring(0, 0, 98, 43, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 89, 36), 'steel', edge=9)
    return a.clay(el(0, 6, 84, 29), ('#E2FAFC', '#A6DCEA', '#5EA2C4'), soft=8)


def lid():
    return drawn(
        lambda a: (
            disc(a, 0, 0, 96, 9, 'paint', k=0.42),
            dome(a, 0, -8, 72, 30, 'paint', 0.4, shadow=0),
            a.vol(rr(-16, -56, 32, 18, 8), 'trim', edge=4),
        )
    )


def iron_pan(shut=False):
    """A pan on a small ring of gas; the octopus lies at (0, 0)."""
    a = Food()
    a.drop(2, 118, 84, 12, 0.38, 6)
    if not shut:
        a.pipe('M62 30L98 74', ('#D49A62', '#96602E', '#5A3418'), 15)
        a.ball(99, 76, 6, 'trim')
    a.vol(rr(-72, 62, 144, 58, 16), 'paint', edge=9, inner=lambda a: wave_band(a, -70, 84, 104))
    a.hole(rr(-48, 70, 96, 20, 9), 'iron', edge=4)
    a.vol(basin(0, 6, 88, 50, 40, 0.6), 'iron', edge=10, flat=0.6, highlight=[(-66, 30, 4, 10, -34, 0.6)])
    a.vol(ring(0, 6, 89, 41, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 7, 81, 35), ('#6F6391', '#4A3F69', '#2B2145'), edge=11)
    if shut:
        cover = 'M-82 4C-80 -38 -40 -50 0 -50C40 -50 80 -38 82 4Q0 46 -82 4Z'
        a.cast(cover, 2, 6, 5, 0.42)
        a.vol(cover, 'steel', edge=13, flat=0.6, highlight=[(-42, -26, 16, 6, -24, 0.8)])
        a.vol(rr(-20, -62, 40, 16, 7), 'paint', edge=4)
        lock(a, 0, -16, 0.84)
    return a


def fish_board():
    a = Food()
    a.drop(3, 66, 132, 14, 0.38, 7)
    a.vol(rr(-134, -46, 268, 112, 22), 'trim', edge=8)
    top = rr(-132, -56, 264, 104, 22)
    a.vol(
        top,
        ('#FCE3B8', '#E8BE84', '#B08248'),
        edge=8,
        flat=0.5,
        inner=lambda a: [a.line(f'M-140 {y}Q0 {y + 7} 140 {y}', '#B08248', 2.2, 0.4) for y in (-36, -14, 8, 30)],
    )
    for s in (-1, 1):
        a.vol(rr(s * 119 - 13, -54, 26, 100, 10), 'trim', edge=5)
    return a


def knife(a, turn=0):
    a.group(f'rotate({turn})')
    blade = 'M-14 -78H12C16 -40 12 -12 -12 6Q-15 -30 -14 -78Z'
    a.cast(blade, 2, 5, 3, 0.35)
    a.vol(blade, 'steel', edge=5, highlight=[(2, -50, 2.4, 20, 0, 0.9)])
    a.vol(rr(-12, -130, 22, 56, 9), ('#8A6A54', '#5A3A2E', '#341E1A'), edge=5)
    a.vol(rr(-13, -84, 25, 10, 4), BRASS, edge=2)
    a.end()
    return a


def boat():
    """Crushed ice on a little wooden boat."""
    a = Food()
    a.drop(1, 28, 66, 9, 0.34, 4)
    hull = 'M-84 -20Q-70 2 -58 26Q0 38 58 26Q70 2 84 -20Q0 4 -84 -20Z'
    a.vol(blob([(-80, -14), (0, -32), (80, -14), (54, 14), (0, 20), (-54, 14)]), ('#E8FAFF', '#B4DDF2', '#6AA4CC'), edge=6)
    for i, (x, y) in enumerate(scatter(0, -8, 58, 15, 22, 4)):
        cube(a, x, y, 14, 'ice', i * 31)
    a.cast(hull, 0, -2, 3, 0.3)
    a.vol(hull, 'trim', edge=5, inner=lambda a: a.line('M-76 -4Q0 18 76 -4', 'white', 3, 0.6))
    return a


def waffle_iron():
    """Two fish in each half; the lid comes down on the batter."""
    a = Food()
    a.drop(2, 120, 122, 14, 0.4, 7)
    a.vol(rr(-116, 46, 232, 74, 20), 'paint', edge=11, inner=lambda a: wave_band(a, -100, 112, 102))
    a.hole(rr(-74, 58, 148, 24, 10), 'iron', edge=5)
    for x in (-128, 104):
        a.vol(rr(x, -8, 26, 26, 9), 'iron', edge=4)
    a.vol(rr(-114, -50, 228, 112, 26), 'trim', edge=9, flat=0.5)
    a.hole(rr(-100, -42, 200, 92, 20), 'iron', edge=10, opacity=0.8)
    for x, y, t in ((-6, -22, -3), (6, 18, 3)):
        a.group(f'translate({x} {y}) rotate({t}) scale(1.06)')
        a.hole(
            blob(
                [(-56, 2), (-40, -20), (-6, -28), (28, -16), (44, -6), (62, -22), (66, 0), (62, 22), (44, 8), (28, 17), (-6, 27), (-40, 20)]
            ),
            ('#7A6E98', '#463B62', '#241B3C'),
            edge=6,
        )
        a.end()
    return a


def iron_lid():
    a = Food()
    plate = rr(-112, -54, 224, 108, 26)
    a.cast(plate, 2, 7, 5, 0.42)
    a.vol(plate, ('#9A90B4', '#5A4E7A', '#30264C'), edge=11, flat=0.6, highlight=[(-64, -34, 26, 6, -8, 0.5)])
    lying_fish(a, -4, 0, 0, ('#B4AACC', '#76699A', '#443862'), 1.2)
    a.vol(rr(-30, 44, 60, 18, 8), 'paint', edge=4)
    return a


def waffle_stand():
    a = Food()
    a.drop(2, 62, 56, 10, 0.36, 5)
    a.vol(el(0, 56, 64, 22), 'trim', edge=5)
    a.vol(el(0, 52, 58, 18), ('#FCE3B8', '#E8BE84', '#B08248'), edge=5)
    return a.hole(el(0, 52, 34, 9), ('#D49A62', '#96602E', '#5A3418'), edge=5)


def wave_plate():
    a = brass_dish(226, 114, WAVE, ('#FFFFFF', '#E6F6FA', '#9CC4D8'))
    for i in range(14):
        t = i * math.pi / 7
        a.line(f'M{n(math.cos(t) * 96 - 7)} {n(math.sin(t) * 47)}q3.5 -6 7 0t7 0', '#FFFFFF', 2.6, 0.85)
    return a


D.update(
    {
        'octopus-pot': octopus_pot(),
        'octopus-lid': lid(),
        'pot-fire': flames(40, 20),
        'water-bubbles': bubbles(74, 22, ('#FFFFFF', '#D2F2FA', '#7CBCD8'), 20),
        'iron-pan': iron_pan(),
        'iron-pan-shut': iron_pan(True),
        'pan-fire': flames(36, 22),
        'octopus-tray': drawn(
            lambda a: (
                a.drop(2, 46, 84, 12, 0.36, 5),
                a.vol(rr(-92, -40, 184, 92, 28), 'trim', edge=6),
                a.vol(rr(-86, -40, 172, 82, 25), WAVE, edge=6, inner=lambda a: wave_band(a, -84, 92, 34)),
                a.hole(rr(-74, -31, 148, 58, 19), ('#FFFFFF', '#DDF2F8', '#8CB8D0'), edge=7, opacity=0.5),
            )
        ),
        'fish-board': fish_board(),
        'knife': drawn(knife),
        'knife-resting': drawn(lambda a: (a.group('translate(0 34) scale(.72)'), knife(a, 0), a.end())),
        'ice-boat': boat(),
        'waffle-iron': waffle_iron(),
        'iron-lid': iron_lid(),
        'iron-glow': drawn(lambda a: a.flat(rr(-98, -40, 196, 88, 20), a.rad([(0, '#FFB84A', 0.75), (1, '#F0522E', 0.25)]))),
        'waffle-stand': waffle_stand(),
        'wave-plate': wave_plate(),
    }
)


# What the player taps


def sticks(a, x, y, rx, ry):
    cakes(a, ((x - 30, y - 14, 8), (x + 22, y - 16, -6), (x - 4, y - 4, 4), (x - 34, y + 8, -8), (x + 30, y + 6, 10), (x, y + 14, 0)))


def caught(c, kind):
    def fill(a, x, y, rx, ry):
        fillet(a, x - 4, y + 8, 118, c, c, stripes=kind == 1, h=11)
        shiso(a, x + 26, y + 12, -12, 0.6)

    return filled(chest, 162, fill)


def ice_tub(c, name):
    def fill(a, x, y, rx, ry):
        for u, v in scatter(x, y + 4, rx * 0.9, ry * 0.7, 18, 3):
            cube(a, u, v, 17, 'ice', u * 3)

    return filled(bowl, 138, fill, c=c if name != 'milk' else WAVE, h=0.42)


def swirled(c):
    return drawn(lambda a: swirl(a, 0, 0, 40, c, 3, 0.5, True, 5))


D.update(
    {
        'supply-octopus': filled(chest, 186, lambda a, x, y, rx, ry: a),
        'live-octopus': drawn(lambda a: octopus(a, 0, 0, 0.78, ALIVE)),
        'supply-peppers-and-onions': filled(
            basket,
            166,
            lambda a, x, y, rx, ry: vegetables(a, [(x + u, y + v - 4) for u, v in scatter(0, 0, rx * 0.8, ry * 0.8, 17, 2)], 54),
        ),
        'supply-rice-cakes': filled(crate, 176, sticks),
        **{f'supply-{name}': caught(colour, i) for i, (name, colour) in enumerate(FISH)},
        **{f'supply-{name}-ice': ice_tub(colour, name) for name, colour in ICES},
        **{f'swirl-{name}': swirled(colour) for name, colour in ICES},
        'supply-mango': filled(
            bowl,
            138,
            lambda a, x, y, rx, ry: [
                cube(a, u, v - 8, 23, 'mango', i * 41) for i, (u, v) in enumerate(scatter(x, y, rx * 0.76, ry * 0.76, 17, 4))
            ],
            c=PERSIMMON,
            h=0.42,
        ),
    }
)


# Citron ade

GLASS = 'M-38 -118H38L30 -44C28 -34 33 -28 33 -18V-8Q32 0 24 0H-24Q-32 0 -33 -8V-18C-33 -28 -28 -34 -30 -44Z'
D['ade-glass'], D['ade-glass-filling'], D['ade-glass-front'] = tumbler(GLASS, -118, 38)
D['ade-top'] = drawn(
    lambda a: (
        [cube(a, x, y, 22, 'ice', t) for x, y, t in ((-13, -92, 20), (13, -90, 50), (0, -74, 8))],
        a.pipe('M8 -84L24 -160', WAVE, 7),
        citrus(a, -30, -120, 25, CITRON, k=1, h=2),
        leaf(a, 6, -116, 28, 13, -30, SPROUT),
        leaf(a, 4, -116, 24, 12, -110, SPROUT),
    )
)


def ade_cart():
    """A bicycle cart by the water."""
    a = Food(620, 800)
    a.drop(3, -4, 170, 18, 0.36, 8)
    for x in (-112, 112):
        a.vol(ring(x, -34, 36, 36, 9), 'iron', edge=4, rule='evenodd')
        [
            a.line(
                f'M{n(x - math.cos(t) * 27)} {n(-34 - math.sin(t) * 27)}L{n(x + math.cos(t) * 27)} {n(-34 + math.sin(t) * 27)}',
                '#D4DBE8',
                2.6,
            )
            for t in (0, 0.8, 1.57, 2.35)
        ]
        a.ball(x, -34, 7, 'trim')
    a.vol(rr(-176, -86, 352, 32, 14), 'trim', edge=6)
    for x in (-150, 150):
        a.pipe(f'M{x} -84V-250', 'steel', 11)
    a.pipe('M-150 -112H150', 'steel', 7)
    a.pipe('M172 -84Q214 -96 204 -150H184', 'steel', 9)
    a.vol(rr(168, -160, 34, 18, 8), 'iron', edge=4)
    a.vol(rr(-184, -262, 368, 34, 14), 'paint', edge=7, inner=lambda a: wave_band(a, -170, 190, -244))
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -232, 18, 24, 6), BRASS, edge=4)
    body = 'M-80 -268H80C130 -280 126 -396 76 -412H-76C-126 -396 -130 -280 -80 -268Z'
    a.flat(body, '#EAF8FC', 0.9)
    within(
        a,
        body,
        lambda: (a.clay(rr(-140, -386, 280, 130, 10), ('#FFF6B0', '#FFD84A', '#E8A01E'), soft=16), a.flat(el(0, -385, 108, 10), '#FFFBD0')),
    )
    glass(a, body, 8, 0.05)
    a.shine('M-100 -372Q-114 -336 -102 -300', 7, 0.85)
    for i, x in enumerate(range(-108, 108, 36)):
        awn = f'M{x} -428H{x + 36}V-408Q{x + 18} -394 {x} -408Z'
        a.clay(awn, WAVE if i % 2 else HANJI, soft=5)
    a.vol(rr(-112, -440, 224, 18, 8), 'trim', edge=4)
    return a


D.update(
    {
        'ade-cart': ade_cart(),
        'ade-slices': drawn(
            lambda a: [
                citrus(a, x, y, r, CITRON, k=1, h=2, turn=x)
                for x, y, r in ((-64, 4, 25), (-8, 20, 27), (52, 2, 25), (-34, -30, 20), (20, -28, 21))
            ]
        ),
        'ade-fizz': drawn(
            lambda a: [a.line(el(x, y, 3 + i % 3), '#FFFFFF', 2, 0.9) for i, (x, y) in enumerate(scatter(0, 0, 84, 36, 20, 5))]
        ),
    }
)


# The river


def bridge(a, y):
    """The bridge whose fountains fall into the river."""
    for i, colour in enumerate(('#FF9AB0', '#FFC98A', '#FFF0A0', '#A8F0C0', '#9AD8FF', '#C8B0FF')):
        for x in range(-330 + i * 9, 340, 54):
            a.line(f'M{x} {y + 8}q{-20 + i} 4 -24 {52 + i * 2}', colour, 6, 0.75, 1)
    for x in range(-300, 340, 120):
        a.flat(rr(x - 8, y, 16, 66, 3), '#C8D2E4')
        a.flat(rr(x - 14, y + 54, 28, 12, 3), '#9AA8C4')
    a.flat(rr(-350, y - 6, 700, 16, 3), '#F4F6FC')
    a.flat(rr(-350, y + 5, 700, 6, 2), '#A8B4D0')
    for x in range(-330, 340, 30):
        a.flat(rr(x, y - 14, 3, 9, 1), '#FFFFFF')


def river(a, x0=-340):
    a.flat(rr(-350, 74, 700, 140, 2), a.lin([(0, '#7CD4EC'), (1, '#2E94C4')], 0, 0, 0, 1))
    [a.line(f'M{x} {y}q10 -5 20 0t20 0', '#E0FAFF', 3, 0.75) for x, y in scatter(0, 134, 310, 50, 26, 5)]


def swan(a, x, y, k=1, flip=1):
    a.group(f'translate({x} {y}) scale({k * flip} {k})')
    a.flat(el(0, 14, 46, 6), '#1E6E9E', 0.35, 3)
    body = blob([(-42, 2), (-50, -18), (-28, -16), (10, -14), (30, -6), (34, 6), (0, 14), (-32, 12)])
    a.clay(body, ('#FFFFFF', '#F4F6FC', '#B4C2DC'), soft=6)
    a.pipe('M24 -4C40 -26 14 -40 28 -54', ('#FFFFFF', '#F4F6FC', '#B4C2DC'), 10)
    a.clay(poly([(32, -58), (46, -52), (32, -48)], 2), PERSIMMON, soft=2)
    a.flat(el(30, -55, 2), '#2A2038')
    a.vol(rr(-24, -32, 34, 20, 6), CRIMSON, edge=3)
    a.end()


def bridge_view(a):
    a.flat(el(-210, -116, 36), '#FFFBE0', 0.95)
    [a.flat(el(x, y, w, w * 0.26), '#FFFFFF', 0.85, 2) for x, y, w in ((-90, -120, 54), (130, -94, 64), (236, -140, 40))]
    hills(a, 40, '#8CC8A8', 1, 3, 70)
    tower(a, 150, 4, 120)
    blocks(a, 74, ('#D4E2F2', '#BCD0E8', '#E8EAF6'), '#8CB4DA', 4, 40, 120)
    river(a)
    bridge(a, 70)
    swan(a, -150, 168, 0.8)
    swan(a, 130, 176, 0.7, -1)


def park_view(a):
    a.flat(el(180, -110, 34), '#FFFBE0', 0.95)
    [a.flat(el(x, y, w, w * 0.26), '#FFFFFF', 0.85, 2) for x, y, w in ((-160, -120, 60), (40, -140, 44))]
    blocks(a, 74, ('#D4E2F2', '#BCD0E8', '#E8EAF6'), '#8CB4DA', 9, 60, 170)
    river(a)
    swan(a, 20, 112, 0.62)
    a.flat(blob([(-360, 150), (-200, 128), (0, 146), (200, 126), (360, 146), (360, 240), (-360, 240)]), '#8AD06A')
    for x, c in ((-230, CRIMSON), (60, PERSIMMON), (210, WAVE)):
        a.clay(poly([(x - 44, 182), (x, 122), (x + 44, 182)], 7), c, soft=7)
        a.flat(poly([(x - 12, 182), (x, 142), (x + 12, 182)], 3), '#3A2458', 0.6)
    sights(
        a,
        ('map/tree-blossom', -130, 184, 110),
        ('map/tree-blossom', 144, 186, 104),
        ('map/tree-blossom', 300, 188, 116),
        ('prop-picnic', -40, 186, 90),
    )


DAY = ('#7CCBF4', '#C8EEFC', '#FFF0D0')
FRAME = ('#FFFFFF', '#E4EEF6', '#9CB8CE')
D['bridge'], D['park'] = window(DAY, bridge_view, FRAME, False), window(DAY, park_view, FRAME, False)


def blossoms():
    """A branch of cherry blossom along the eaves."""
    a = Food(1100, 600)
    a.pipe('M-402 -8Q-200 34 0 12T402 -4', ('#B07A48', '#80502C', '#4E2C1A'), 8)
    R = hsh(7)
    for i in range(62):
        x = -396 + i * 12.9
        y = 12 + 14 * math.sin(x / 120) + R.uniform(-14, 34)
        r = R.uniform(8, 13)
        c = ('#FFC4DA', '#FFE0EC', '#FF9EC2')[i % 3]
        for t in range(5):
            a.flat(el(x + math.cos(t * 1.257 + i) * r * 0.62, y + math.sin(t * 1.257 + i) * r * 0.62, r * 0.5), c)
        a.flat(el(x, y, r * 0.24), '#E8487E')
    return a


D['blossoms'] = blossoms()
D['wind-fish'] = drawn(
    lambda a: (
        a.pipe('M0 -110V-62', BRASS, 4),
        a.vol('M-26 -12C-26 -52 -14 -62 0 -62C14 -62 26 -52 26 -12L32 0H-32Z', BRASS, edge=6),
        a.pipe('M0 0V26', BRASS, 4),
        a.group('translate(4 46) rotate(8) scale(.62)'),
        lying_fish(a, 0, 0, 0, CELADON),
        a.end(),
    ),
    560,
    800,
)
D['parasol'] = drawn(
    lambda a: (
        a.drop(2, -2, 42, 9, 0.36, 4),
        a.vol(el(0, -6, 36, 10), 'trim', edge=4),
        a.pipe('M0 -8V-120', 'steel', 7),
        [
            a.clay(f'M0 -156L{x0} -106Q{(x0 + x1) / 2} -96 {x1} -106Z', c, soft=5)
            for x0, x1, c in ((-72, -36, WAVE), (-36, 0, HANJI), (0, 36, WAVE), (36, 72, HANJI))
        ],
        a.ball(0, -158, 6, 'trim'),
    )
)

D['table-end'] = table_end('flowers -100 white', 'globe 30 seoul')

save_restaurant('052-riverside', D, sys.argv[1:])
