"""The painted egg: eggs that are boiled, painted and dressed, chocolate rabbits, balloons from a pump."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, can, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import CEDAR, WALNUT, bubbles, drawn, filled, flames
from food.shapes import disc, dome, leaf, scatter
from food.sweetshop import LILAC, MINTY, PINK, ROSE, SILVER, WHITE, enamel, lace_plate, smooth, star_of, sugar_star
from food.ware import basket, bowl, crate, embed, liquid, within
from kitchen.parts import glass, knob

SHELL = ('#FFFDF4', '#FFF0D6', '#DDBE96')
RED = ('#FFB0A6', '#F25C5C', '#B0243C')
YELLOW = ('#FFF6B0', '#FFD03C', '#DB9216')
SKY = ('#BCEBFF', '#4FB2F2', '#1F68BA')
GREEN = ('#E2F9AE', '#98D85C', '#4C9A3C')
PURPLE = ('#ECD8FF', '#B284EA', '#6E42B0')
ORANGE = ('#FFE2B8', '#FFA24C', '#CC621E')
MILKY = ('#D89A70', '#9A5A38', '#5A2C1C')
BUNNY = ('#FFFFFF', '#FBF2F4', '#CDB8CC')
CHICK = ('#FFF8B8', '#FFD84A', '#E09A1E')
PAINTS = {'red': RED, 'yellow': YELLOW, 'blue': SKY}
COATS = {'green': GREEN, 'purple': PURPLE, 'orange': ORANGE}
D = {}


# Eggs: they stand in their cup, the middle is at (0, -36)


def egg_points(x=0, y=-36, w=50, h=62, m=60):
    return [(x + w * math.cos(t) * (1 - 0.15 * math.sin(-t)), y + h * math.sin(t)) for t in (i * 2 * math.pi / m for i in range(m))]


EGG = smooth(egg_points())


def egg(a, c=SHELL, k=1, x=0, y=0, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    a.flat(EGG, SHADE, 0.3, 5, ' transform="translate(3 6)"')
    a.clay(EGG, c, soft=16, light=0.7)
    a.gloss(-18, -66, 13, 8, -34, 0.85)
    a.end()


def coat(a, c):
    a.clay(EGG, c, soft=15, inside=lambda: [a.flat(el(x, y, 3), c[0], 0.55) for x, y in scatter(0, -36, 48, 60, 34, 3)])
    a.gloss(-19, -68, 13, 8, -34, 0.9)


def on_egg(draw):
    return drawn(lambda a: within(a, EGG, lambda: draw(a)))


def zigzag(a, y, c, w=8, h=8, step=16):
    d = f'M-66 {y}' + ''.join(f'L{-66 + i * step} {y + (h if i % 2 else -h)}' for i in range(1, 10))
    a.line(d, SHADE, w, 0.22, 1.6)
    a.line(d, c[1], w)
    a.line(d, c[0], w * 0.32, 0.8)


D.update(
    {
        'egg': drawn(egg),
        'egg-raw': drawn(lambda a: egg(a, ('#FFF6E6', '#F4D6AE', '#B98A5C'))),
        **{f'{name}-paint': drawn(lambda a: coat(a, c)) for name, c in COATS.items()},
        'red': on_egg(
            lambda a: (zigzag(a, -36, RED), [a.ball(x, -36 + (9 if i % 2 else -9), 4, RED) for i, x in enumerate(range(-50, 56, 16))])
        ),
        'yellow': on_egg(
            lambda a: [
                (a.flat(el(x + 1, y + 2, 7), SHADE, 0.2), a.ball(x, y, 7, YELLOW))
                for x, y in ((-30, -74), (-6, -80), (18, -76), (-18, -60), (8, -62), (32, -60))
            ]
        ),
        'blue': on_egg(
            lambda a: (
                a.line('M-60 -14Q0 4 60 -14', SKY[1], 9),
                a.line('M-60 0Q0 18 60 0', SKY[0], 6),
                [sugar_star(a, x, 9 - abs(x) * 0.12, 6, SKY, x) for x in (-26, 0, 26)],
            )
        ),
    }
)


# What eggs wear


def ears(a):
    for s in (-1, 1):
        d = f'M{s * 6} -88C{s * 2} -128 {s * 18} -154 {s * 32} -148C{s * 48} -140 {s * 42} -106 {s * 26} -84Z'
        a.cast(d, 2, 4, 3, 0.3)
        a.clay(d, BUNNY, soft=8)
        a.clay(
            f'M{s * 15} -96C{s * 13} -120 {s * 20} -136 {s * 28} -134C{s * 36} -130 {s * 33} -108 {s * 25} -94Z', PINK, soft=4, shade=0.3
        )
    for s in (-1, 1):
        a.flat(el(s * 17, -44, 5, 7), '#4A2A48')
        a.flat(el(s * 17 - 1.6, -47, 2), '#FFFFFF')
        a.flat(el(s * 30, -32, 8, 5), ROSE[1], 0.5, 2)
    a.ball(0, -33, 5, ROSE, 4)
    a.line('M-7 -24Q0 -18 7 -24', '#4A2A48', 2.8)


def blossom(a, x, y, r, c, heart=YELLOW):
    for i in range(5):
        t = math.radians(i * 72 - 90)
        a.clay(el(x + math.cos(t) * r * 0.62, y + math.sin(t) * r * 0.58, r * 0.5, r * 0.47), c, soft=r * 0.2)
    a.ball(x, y, r * 0.34, heart)


def wreath(a):
    d = 'M-44 -72Q0 -100 44 -72'
    a.line(d, SHADE, 12, 0.26, 3)
    a.pipe(d, GREEN, 10)
    [leaf(a, x, y, 20, 10, t, GREEN) for x, y, t in ((-40, -76, 200), (-18, -88, -110), (20, -88, -60), (40, -76, -20))]
    for x, y, r, c in ((-34, -80, 13, PINK), (-11, -90, 14, WHITE), (13, -90, 14, LILAC), (35, -79, 13, PINK)):
        blossom(a, x, y, r, c)


def chick_hat(a):
    d = 'M-48 -58C-52 -104 -24 -116 0 -116C24 -116 52 -104 48 -58L34 -68L22 -54L8 -68L-6 -54L-20 -68L-34 -54Z'
    a.cast(d, 1, 5, 3, 0.32)
    a.clay(d, CHICK, soft=10)
    for s in (-1, 1):
        a.flat(el(s * 18, -90, 5, 6), '#4A2A48')
        a.flat(el(s * 18 - 1.5, -92, 1.9), '#FFFFFF')
    a.vol(poly([(-9, -82), (9, -82), (0, -70)], 3), ORANGE, edge=3)
    [a.line(f'M{x} -115q{q} -13 {q * 2.4} -14', CHICK[2], 4) for x, q in ((0, -3), (2, 4))]


D.update({'bunny-ears': drawn(ears), 'flower-wreath': drawn(wreath), 'chick-hat': drawn(chick_hat)})


# Chocolate rabbits

RABBIT = 'M-40 30C-58 6 -50 -22 -32 -34C-42 -52 -36 -64 -26 -70C-40 -104 -34 -136 -20 -134C-6 -132 -4 -100 -4 -78H4C4 -100 8 -132 22 -134C36 -134 40 -104 28 -70C38 -62 42 -50 32 -34C50 -22 58 6 40 30C24 40 -24 40 -40 30Z'


def rabbit(a, c):
    a.flat(RABBIT, SHADE, 0.32, 5, ' transform="translate(3 6)"')
    a.clay(RABBIT, c, soft=13)
    [a.line(f'M{s * 12} 26q{s * 18} 4 {s * 24} -8', c[2], 4, 0.55) for s in (-1, 1)]
    [(a.flat(el(s * 13, -52, 4.4, 5.4), '#2E1418'), a.flat(el(s * 13 - 1.4, -54, 1.7), '#FFFFFF')) for s in (-1, 1)]
    a.flat(el(0, -43, 4.6, 3.4), c[2])
    a.line('M-7 -36Q0 -31 7 -36', c[2], 2.6)
    a.gloss(-24, -10, 7, 14, 16, 0.5)
    a.gloss(-20, -112, 4, 12, 4, 0.55)


def tie(a):
    a.group('translate(0 -25) scale(.62)')
    [
        (
            a.cast(f'M0 0L{s * 46} -24Q{s * 56} 0 {s * 46} 24Z', 1, 4, 3, 0.34),
            a.clay(
                f'M0 0L{s * 46} -24Q{s * 56} 0 {s * 46} 24Z',
                ROSE,
                soft=8,
                inside=lambda: [a.flat(el(s * u, v, 4), '#FFFFFF', 0.95) for u, v in ((22, 0), (38, -10), (38, 10))],
            ),
        )
        for s in (-1, 1)
    ]
    a.ball(0, 0, 12, ROSE)
    a.end()


def white_icing(a):
    a.clay(blob([(0, -14), (24, -4), (25, 18), (0, 28), (-25, 18), (-24, -4)]), BUNNY, soft=6)
    [
        a.clay(f'M{s * 15} -82C{s * 12} -104 {s * 16} -122 {s * 21} -122C{s * 28} -120 {s * 27} -98 {s * 20} -80Z', BUNNY, soft=4)
        for s in (-1, 1)
    ]
    a.ball(0, -42, 6, PINK, 5)


def egg_basket(a):
    a.pipe('M-24 4Q0 -32 24 4', WALNUT, 6)
    [egg(a, c, 0.2, x, y, t) for x, y, t, c in ((-14, 8, -16, PINK), (0, 4, 4, SKY), (14, 8, 16, YELLOW))]
    a.vol('M-28 4H28L22 28Q0 34 -22 28Z', CEDAR, edge=4, inner=lambda a: [a.line(f'M-30 {y}H30', CEDAR[2], 2.4, 0.6) for y in (11, 18, 25)])


D.update(
    {
        'chocolate-rabbit': drawn(lambda a: rabbit(a, MILKY)),
        'chocolate-rabbit-raw': drawn(lambda a: rabbit(a, ('#F0C8A0', '#C88C5E', '#8A5232'))),
        'bow-tie': drawn(tie),
        'white-icing': drawn(white_icing),
        'egg-basket': drawn(egg_basket),
    }
)


# Balloons: knotted at (0, 26), with a ring of ribbon to stand in


def shine(a, x, y, k=1):
    a.gloss(x, y, 15 * k, 8 * k, -38, 0.95)
    a.flat(el(x + 20 * k, y - 8 * k, 3.6 * k), '#FFFFFF', 0.85)


def knot(a, c):
    a.vol(poly([(-9, 34), (9, 34), (0, 18)], 3), c, edge=3)
    a.line('M0 32Q8 46 -2 60', '#FFFFFF', 3.4, 0.95)


def bunny_balloon(a):
    knot(a, PINK)
    for s in (-1, 1):
        d = blob([(s * 14, -70), (s * 8, -116), (s * 24, -148), (s * 42, -136), (s * 40, -98), (s * 30, -68)])
        a.cast(d, 2, 5, 4, 0.24)
        a.clay(d, PINK, soft=10, light=0.8)
        a.gloss(s * 24 - 4, -124, 5, 12, 8, 0.8)
    a.cast(el(0, -30, 56, 52), 2, 6, 5, 0.26)
    a.clay(el(0, -30, 56, 52), PINK, soft=17, light=0.8)
    shine(a, -24, -58)
    for s in (-1, 1):
        a.flat(el(s * 18, -30, 5.4, 7), '#4A2A48')
        a.flat(el(s * 34, -16, 9, 6), ROSE[1], 0.5, 3)
    a.ball(0, -18, 6, ROSE, 5)
    a.line('M-9 -8Q0 0 9 -8', '#4A2A48', 3.2)


def chick_balloon(a):
    knot(a, CHICK)
    [a.clay(blob([(s * 46, -34), (s * 76, -46), (s * 72, -20), (s * 50, -10)]), CHICK, soft=7) for s in (-1, 1)]
    [a.clay(el(x, y, 9, 14), CHICK, soft=4) for x, y in ((-9, -94), (7, -99))]
    a.cast(el(0, -36, 56, 56), 2, 6, 5, 0.26)
    a.clay(el(0, -36, 56, 56), CHICK, soft=17, light=0.8)
    shine(a, -24, -66)
    for s in (-1, 1):
        a.flat(el(s * 20, -44, 5.4, 7), '#4A2A48')
        a.flat(el(s * 36, -28, 9, 6), ORANGE[1], 0.55, 3)
    a.vol(poly([(-13, -34), (13, -34), (0, -18)], 4), ORANGE, edge=4)


def tulip_balloon(a):
    knot(a, LILAC)
    for x, t in ((-34, -20), (34, 20), (0, 0)):
        a.group(f'translate({x * 0.7} 0) rotate({t} 0 10)')
        d = 'M0 20C-38 6 -38 -62 0 -104C38 -62 38 6 0 20Z'
        a.cast(d, 2, 5, 4, 0.26)
        a.clay(d, LILAC, soft=13, light=0.8)
        a.gloss(-10, -52, 6, 15, 10, 0.8)
        a.end()
    shine(a, -8, -72, 0.7)


BALLOONS = {'bunny': bunny_balloon, 'chick': chick_balloon, 'tulip': tulip_balloon}
D.update({f'{name}-balloon': drawn(draw) for name, draw in BALLOONS.items()})
D['balloon-burst'] = drawn(
    lambda a: (
        a.flat(poly(star_of(0, -40, 92, 8, 0.5), 8), '#FFFFFF', 0.95),
        a.flat(poly(star_of(0, -40, 66, 30, 0.5), 6), YELLOW[1]),
        [
            a.clay(blob([(x, y), (x + 14, y - 9), (x + 18, y + 6), (x + 4, y + 12)]), c, soft=4)
            for x, y, c in ((-86, -96, PINK), (66, -104, SKY), (74, 4, CHICK), (-88, 10, LILAC), (0, -142, GREEN))
        ],
    )
)


# Machines


def boiler():
    a = Food(480, 560)
    a.drop(3, 124, 106, 14, 0.4, 7)
    enamel(a, rr(-104, 66, 208, 58, 18), 'paint', 8, flat=0.6)
    a.vol(rr(-108, 108, 216, 17, 8), 'trim', edge=4)
    knob(a, 0, 94, 13)
    [a.ball(s * 58, 94, 8, (PINK, YELLOW)[s > 0]) for s in (-1, 1)]
    for s in (-1, 1):
        a.pipe(f'M{s * 104} 16C{s * 134} 8 {s * 132} 48 {s * 102} 42', 'trim', 11)
    a.vol(
        tub(0, 0, 112, 98, 74, 48, 24),
        MINTY,
        edge=12,
        flat=0.6,
        inner=lambda a: [blossom(a, x, 52 - abs(x) * 0.07, 13, WHITE) for x in (-74, -37, 0, 37, 74)],
    )
    a.vol(ring(0, 0, 113, 49, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 103, 42), ('#FFFFFF', '#CFE6EE', '#7FA4B8'), edge=10, opacity=0.8)
    a.clay(el(0, 8, 99, 36), ('#F2FCFF', '#BDE6F4', '#7CB8D8'), soft=10)
    a.shine('M-72 -2Q-50 -20 -12 -24', 5, 0.8)
    return a


def paint_pot(left, right):
    """A wide glass for a mix; the caps show the two colours that it wants."""
    a = Food(420, 560)
    a.drop(3, 116, 84, 13, 0.38, 7)
    a.vol(rr(-84, 82, 168, 34, 14), 'trim', edge=6)
    [a.vol(el(s * 44, 98, 19, 11), c, edge=4) for s, c in ((-1, left), (1, right))]
    a.line('M-8 98H8M0 90V106', '#FFFFFF', 5, 0.95)
    d = tub(0, -8, 84, 72, 92, 28, 26)
    a.flat(d, '#F2FAFF', 0.86)
    a.flat(el(0, -8, 80, 25), '#DCEAF8', 0.9)
    return a


def pot_glass(a):
    d = tub(0, -8, 84, 72, 92, 28, 26)
    glass(a, d, 9, 0.08, highlight=['M-66 14C-64 44 -58 62 -48 74L-36 72C-46 56 -52 38 -54 14Z'])
    a.vol(ring(0, -8, 86, 29, 8, 6), 'trim', edge=4, rule='evenodd')


def pool(a, side=0):
    """Half of the bottom is covered with one white colour that gets its tint in the game."""
    d = el(0, 58, 68, 21)
    within(
        a,
        rr(-90 if side < 0 else -2 if side > 0 else -90, 0, 92 if side else 180, 120, 0),
        lambda: a.clay(d, ('#FFFFFF', '#F4F4F4', '#C8C8C8'), soft=6),
    )


def fill(c):
    return drawn(
        lambda a: (
            a.clay(tub(0, 0, 74, 71, 26, 22, 12), (c[1], c[1], c[2]), soft=8, light=0.3),
            a.clay(el(0, 0, 74, 22), (c[0], c[1], c[1]), soft=6, light=0.3),
            a.shine('M-50 -6Q-34 -15 -8 -16', 4, 0.85),
        )
    )


def whirl_(a):
    [
        a.line(
            f'M{n(-62 * q)} 0C{n(-62 * q)} {n(-22 * q)} {n(62 * q)} {n(-22 * q)} {n(62 * q)} 0S{n(-28 * q)} {n(20 * q)} {n(-52 * q)} {n(9 * q)}',
            ('#FFFFFF', '#F0F0F0')[i % 2],
            9 - i,
            0.92,
        )
        for i, q in enumerate((1, 0.7, 0.42))
    ]


D.update(
    {
        'egg-boiler': boiler(),
        'boiler-fire': flames(60, 22),
        'boiler-bubbles': bubbles(90, 28, ('#FFFFFF', '#D8F2FF', '#8CC4E0'), 30),
        'boiler-lid': drawn(
            lambda a: (disc(a, 0, 0, 108, 10, MINTY, k=0.43), dome(a, 0, -8, 84, 34, MINTY, 0.4, shadow=0), egg(a, PINK, 0.3, 0, -36))
        ),
        'green-pot': paint_pot(YELLOW, SKY),
        'purple-pot': paint_pot(RED, SKY),
        'orange-pot': paint_pot(RED, YELLOW),
        'pot-glass': drawn(pot_glass),
        'pool-left': drawn(lambda a: pool(a, -1)),
        'pool-right': drawn(lambda a: pool(a, 1)),
        'paint-whirl': drawn(whirl_),
        'paint-stream': drawn(lambda a: (a.flat(rr(-7, -70, 14, 126, 7), '#FFFFFF'), a.flat(rr(-3, -66, 4, 112, 2), '#FFFFFF', 0.6))),
        **{f'{name}-paint-portion': fill(c) for name, c in COATS.items()},
    }
)


def moulder():
    """A press for rabbits: a pot of chocolate over a mould."""
    a = Food(420, 620)
    a.drop(3, 118, 88, 13, 0.4, 7)
    enamel(a, rr(-92, 34, 184, 84, 22), PINK, 10, flat=0.6)
    a.vol(rr(-96, 100, 192, 18, 8), 'trim', edge=5)
    [a.ball(x, 82, 8, c) for x, c in ((-60, WHITE), (60, WHITE))]
    a.vol(el(0, 34, 94, 36), 'trim', edge=6)
    a.hole(el(0, 32, 80, 27), ('#FFFFFF', '#F0DCE8', '#BFA0BC'), edge=7, opacity=0.5)
    for s in (-1, 1):
        a.vol(rr(s * 82 - 9, -118, 18, 150, 8), 'trim', edge=5)
    return a


def hopper(a):
    a.vol(rr(-96, -150, 192, 22, 10), 'trim', edge=5)
    a.vol('M-62 -150H62L34 -108H-34Z', PINK, edge=7)
    a.vol(tub(0, -196, 66, 62, 46, 18, 10), ('#F4FAFF', '#DCE8F6', '#9CB0CC'), edge=7)
    a.clay(el(0, -196, 58, 14), MILKY, soft=5)
    a.vol(ring(0, -196, 67, 18, 6, 4), 'trim', edge=3, rule='evenodd')
    a.vol(rr(-13, -110, 26, 16, 5), 'trim', edge=3)


D.update(
    {
        'rabbit-press': moulder(),
        'rabbit-hopper': drawn(hopper, 420, 640),
        'rabbit-press-shut': drawn(lambda a: (embed(a, moulder()), hopper(a)), 420, 640),
        'chocolate-stream': drawn(lambda a: a.pipe('M0 -96V18', MILKY, 12)),
    }
)


def pump():
    """The balloon is blown up on the nozzle at (92, -30); the bellows are pressed on the left."""
    a = Food(640, 620)
    a.drop(3, 98, 190, 16, 0.4, 8)
    enamel(a, rr(-190, 42, 380, 56, 22), SKY, 9, flat=0.6)
    a.vol(rr(-194, 82, 388, 17, 8), 'trim', edge=5)
    [blossom(a, x, 64, 14, (WHITE, PINK)[i % 2]) for i, x in enumerate((-20, 20, 160))]
    a.pipe('M-60 26C-20 6 40 30 92 12', ROSE, 15)
    a.vol(tub(92, -12, 26, 34, 54, 9, 8), SILVER, edge=6)
    a.vol(rr(79, -34, 26, 24, 8), 'trim', edge=4)
    return a


def bellows(a):
    for i in range(4):
        a.vol(el(0, 30 - i * 19, 68 - i * 2, 20), (ROSE, PINK)[i % 2], edge=6)
    a.vol(el(0, -48, 62, 19), 'trim', edge=5)
    a.vol(rr(-9, -86, 18, 34, 6), 'trim', edge=4)
    a.vol(rr(-42, -102, 84, 22, 11), YELLOW, edge=6)


D.update({'balloon-pump': pump(), 'bellows': drawn(bellows)})


# Ware


def egg_cup(a):
    a.drop(2, 54, 50, 9, 0.34, 5)
    a.vol(el(0, 50, 44, 12), 'trim', edge=5)
    a.vol(rr(-8, 32, 16, 18, 5), 'trim', edge=3)
    a.vol(
        basin(0, -2, 56, 42, 17, 0.34),
        PINK,
        edge=8,
        inner=lambda a: [a.flat(el(x, 16 - abs(x) * 0.08, 5), '#FFFFFF', 0.95) for x in range(-42, 46, 21)],
    )
    a.hole(el(0, -2, 50, 13), WHITE, edge=6, opacity=0.4)


def stand(a):
    a.drop(2, 42, 50, 9, 0.34, 5)
    a.vol(el(0, 36, 54, 17), 'trim', edge=5)
    a.vol(el(0, 30, 50, 14), MINTY, edge=5)
    a.vol(ring(0, 26, 15, 6, 5, 3), 'trim', edge=2, rule='evenodd')


D.update({'egg-cup': drawn(egg_cup), 'rabbit-plate': lace_plate(176, 96, MINTY), 'balloon-stand': drawn(stand)})


# Boxes


def paint_bottle(c):
    def draw(a):
        a.drop(2, -2, 52, 12, 0.36, 6)
        d = 'M-50 -14V-84C-50 -106 -26 -106 -24 -122H24C26 -106 50 -106 50 -84V-14Q50 0 36 0H-36Q-50 0 -50 -14Z'
        a.vol(d, c, edge=10, flat=0.6)
        a.vol(rr(-28, -140, 56, 24, 8), 'trim', edge=4)
        a.vol(rr(-11, -156, 22, 18, 6), 'trim', edge=3)
        a.vol(rr(-36, -76, 72, 48, 12), WHITE, edge=4)
        a.clay(blob([(0, -68), (13, -50), (0, -36), (-13, -50)]), c, soft=5)
        a.gloss(-38, -70, 5, 20, 2, 0.6)

    return drawn(draw)


def nest(a, x, y, rx, ry):
    [
        a.line(
            f'M{n(u)} {n(v)}q{n(14 * math.cos(i))} {n(-8 + 4 * math.sin(i))} {n(28 * math.cos(i))} {n(6 * math.sin(i))}',
            (GREEN[1], GREEN[0], YELLOW[1])[i % 3],
            3.6,
        )
        for i, (u, v) in enumerate(scatter(x, y + 6, rx * 0.9, ry * 0.8, 40, 3))
    ]
    [egg(a, SHELL, 0.52, x + u, y + v, t) for u, v, t in ((-34, 2, -24), (34, 2, 24), (0, 14, 4))]


def cushion(draw, k, y=0):
    """A button with a picture on it."""
    return drawn(
        lambda a: (
            a.drop(2, 2, 62, 15, 0.34, 6),
            a.vol(el(0, -22, 67, 46), 'trim', edge=7),
            a.hole(el(0, -28, 58, 38), ('#C8B0E0', '#9478B8', '#5C4280'), edge=7),
        )
    ), drawn(
        lambda a: (
            within(a, rr(-80, -240, 160, 212, 0) + el(0, -28, 57, 37), lambda: a.vol(can(0, -46, 51, 34, 33), LILAC, edge=6)),
            a.vol(el(0, -46, 51, 33), (LILAC[0], LILAC[0], LILAC[1]), edge=6),
            a.group(f'translate(0 {-28 + y}) scale({k})'),
            draw(a),
            a.end(),
        )
    )


for name, draw, k, y in (
    ('bunny-ears', lambda a: (egg(a, PINK), ears(a)), 0.62, -6),
    ('flower-wreath', lambda a: (egg(a, YELLOW), wreath(a)), 0.62, -6),
    ('chick-hat', lambda a: (egg(a, SKY), chick_hat(a)), 0.62, -6),
):
    D['cushion'], D[f'{name}-button'] = cushion(draw, k, y)
for name, c in PAINTS.items():
    D[f'supply-{name}'] = paint_bottle(c)
D['supply-egg'] = filled(basket, 168, nest)


def many(draw, k, m=5):
    return lambda a, x, y, rx, ry: [
        (a.group(f'translate({n(u)} {n(v)}) rotate({i * 53 % 50 - 25}) scale({k})'), draw(a), a.end())
        for i, (u, v) in enumerate(scatter(x, y - 2, rx * 0.66, ry * 0.7, m, 3))
    ]


D.update(
    {
        'supply-bow-tie': filled(bowl, 148, many(lambda a: (a.group('translate(0 24)'), tie(a), a.end()), 0.9, 7), h=0.42),
        'supply-white-icing': filled(bowl, 148, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, BUNNY), h=0.42),
        'supply-egg-basket': filled(crate, 152, many(egg_basket, 0.84, 4)),
        **{
            f'supply-{name}-balloon': filled(
                crate,
                150,
                lambda a, x, y, rx, ry: [
                    (a.group(f'translate({u} {n(y + v)}) rotate({t}) scale(.46)'), draw(a), a.end())
                    for u, v, t in ((-34, 0, -24), (34, 0, 24), (0, 10, 0))
                ],
            )
            for name, draw in BALLOONS.items()
        },
    }
)

save_restaurant('704-easter', D, sys.argv[1:])
