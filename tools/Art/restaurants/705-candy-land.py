"""Candy Land: cotton candy in three shapes and three colours, sweets out of machines, doughnuts, soft ice."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, can, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import bubbles, drawn, filled
from food.shapes import capsule, cherry, disc, ring_, scatter, swirl
from food.sweetshop import (
    BLUE,
    CHOCO,
    LEMON,
    LILAC,
    MINTY,
    PINK,
    ROSE,
    SILVER,
    SPRINKLES,
    WHITE,
    bumpy,
    candy_cane,
    drip,
    enamel,
    fluff,
    heart_of,
    lace_plate,
    oval,
    smooth,
    spiral,
    sprinkle,
    striped,
    sugar_star,
)
from food.ware import bowl, crate, embed, jar, liquid, within
from kitchen.parts import glass, knob

DOUGH = ('#FFF8E6', '#F8E4BC', '#D0AC78')
CRUST = ('#FFDC98', '#E8A04A', '#A2601E')
CREAM_ICE = ('#FFFFFF', '#FFF3DC', '#DDBE98')
SUGARS = {'strawberry': PINK, 'blueberry': BLUE, 'lemon': LEMON}
D = {}


# Cotton candy: its stick stands in (0, 60), the middle of the fluff is at (0, -52)


def stick(a):
    a.pipe('M0 -20V62', ('#FFF6E4', '#F0D4A8', '#B98E5C'), 9)


def heart_candy(a, c):
    stick(a)
    fluff(a, heart_of(0, -54, 134), c, 3)


def paw_candy(a, c):
    stick(a)
    for i, (x, y, r) in enumerate(((-52, -78, 22), (-19, -106, 23), (19, -106, 23), (52, -78, 22))):
        fluff(a, oval(x, y, r * 0.92, r * 1.1), c, i, 4, 17, 9)
    fluff(
        a,
        [(math.cos(t) * 54 * (1 - 0.1 * max(0, -math.sin(t))), -36 + math.sin(t) * 36) for t in (i * math.pi / 24 for i in range(48))],
        c,
        7,
        6,
        22,
        13,
    )


def bear_candy(a, c):
    stick(a)
    for s in (-1, 1):
        fluff(a, oval(s * 46, -98, 23), c, s, 4, 17, 9)
        a.clay(el(s * 46, -97, 11), (c[1], c[1], c[2]), soft=4, shade=0.3)
    fluff(a, oval(0, -50, 64, 56), c, 5)
    a.clay(bumpy(oval(0, -34, 26, 20), 2, 11), (WHITE[0], c[0], c[1]), soft=6, shade=0.4)
    for s in (-1, 1):
        a.flat(el(s * 25, -62, 7.4, 8.4), '#5A2A50')
        a.flat(el(s * 25 - 2, -65, 2.6), '#FFFFFF')
        a.flat(el(s * 44, -44, 10, 6), ROSE[1], 0.42, 3)
    a.flat(el(0, -42, 7, 5), '#5A2A50')
    a.line('M-9 -31Q0 -22 9 -31', '#5A2A50', 3.4)


SHAPES = {'heart': heart_candy, 'paw': paw_candy, 'bear': bear_candy}
for shape, draw in SHAPES.items():
    D[f'{shape}-candy'] = D[f'{shape}-candy-raw'] = drawn(lambda a: draw(a, WHITE))
    for sugar, colour in SUGARS.items():
        D[f'{shape}-{sugar}'] = drawn(lambda a: draw(a, colour))


def sugar(a, c):
    """A heap of coloured sugar, as lists and tasks show it."""
    a.drop(2, 26, 74, 15, 0.3, 6)
    a.clay(
        blob([(-78, 22), (-52, -10), (-22, -38), (0, -48), (26, -36), (54, -8), (80, 22), (40, 36), (-40, 36)]),
        c,
        soft=15,
        inside=lambda: [
            a.flat(el(x, y, 3.2), ('#FFFFFF', c[0], c[2])[i % 3], (0.9, 0.9, 0.4)[i % 3])
            for i, (x, y) in enumerate(scatter(0, 0, 72, 44, 120, 4))
        ],
    )


def stars(a):
    for i, (x, y, r) in enumerate(((-40, -80, 18), (2, -94, 15), (42, -76, 18), (-42, -38, 17), (40, -34, 17), (0, -24, 14))):
        sugar_star(a, x, y, r, (LEMON, WHITE, MINTY, LILAC, LEMON, ROSE)[i], i * 23)


def bow(a, x=0, y=0, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    for s in (-1, 1):
        striped(a, f'M0 0C{s * 8} 16 {s * 18} 30 {s * 30} 36L{s * 13} 40L{s * 8} 50C{s * 2} 34 0 20 0 0Z', (LILAC, WHITE), 20, 5, 5)
        a.cast(f'M0 0C{s * 12} -30 {s * 46} -34 {s * 48} -14C{s * 54} 12 {s * 24} 22 0 0Z', 1, 4, 3, 0.32)
        a.clay(
            f'M0 0C{s * 12} -30 {s * 46} -34 {s * 48} -14C{s * 54} 12 {s * 24} 22 0 0Z',
            LILAC,
            soft=8,
            inside=lambda: [a.flat(el(s * u, v, 3.6), '#FFFFFF', 0.95) for u, v in ((20, -13), (34, -18), (38, -3), (24, 3), (46, -12))],
        )
    a.ball(0, 0, 11, LILAC)
    a.end()


D.update({f'{name}-sugar': drawn(lambda a: sugar(a, c)) for name, c in SUGARS.items()})
D.update({'sugar-stars': drawn(stars), 'sugar-bow': drawn(lambda a: bow(a, 0, 0))})


# Sweets


def bonbon(a, x=0, y=-8, k=1, c=(ROSE, WHITE), turn=-14):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    for s in (-1, 1):
        d = poly([(s * 30, -4), (s * 66, -28), (s * 60, -9), (s * 74, 2), (s * 60, 11), (s * 66, 28), (s * 30, 5)], 4)
        a.cast(d, 1, 4, 3, 0.28)
        a.clay(d, (c[1][0], c[0][0], c[0][1]), soft=5)
        [a.line(f'M{s * 34} 0L{s * 60} {v}', c[0][1], 2.6, 0.6) for v in (-14, 0, 14)]
    striped(a, el(0, 0, 37, 33), c, 32, 11, 10)
    a.gloss(-13, -17, 13, 6, -26, 0.9)
    a.end()


def lolly(a, x=0, y=0, k=1, c=(WHITE, BLUE)):
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    a.pipe('M0 -20V70', WHITE, 10)
    spiral(a, 0, -44, 50, c)
    a.group('translate(0 12) scale(.44)')
    bow(a)
    a.end()
    a.end()


def cane(a, x=0, y=0, k=1, turn=8):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    candy_cane(a, 'M22 62V-44C22 -92 -42 -92 -42 -44', 21, (WHITE, ('#8CF0CC', '#1CB890', '#0C7C64')))
    a.end()


SWEETS = {'bonbon': bonbon, 'lollipop': lolly, 'candy-cane': cane}
for name, draw in SWEETS.items():
    D[name] = drawn(draw)
D.update(
    {
        'bonbon-portion': drawn(lambda a: bonbon(a, 0, 0, 0.62)),
        'lollipop-portion': drawn(lambda a: lolly(a, 0, 6, 0.62)),
        'candy-cane-portion': drawn(lambda a: cane(a, 4, 6, 0.62)),
    }
)


# Doughnuts


def ring_of_dough(a, c, k=0.6):
    ring_(a, 0, 6, 76, 48, c, k)


def icing(c):
    def draw(a):
        outer = bumpy([(math.cos(t) * 66, -9 + math.sin(t) * 37) for t in (i * math.pi / 32 for i in range(64))], 4.4, 30)
        d = outer + 'M17 -8A17 9 0 1 0 -17 -8A17 9 0 1 0 17 -8Z'
        a.add(f'<path d="{d}" fill="{SHADE}" fill-rule="evenodd" opacity=".3" transform="translate(2 5)"/>')
        a.clay(d, c, soft=9, hole=True)
        a.shine('M-52 -20Q-38 -38 -8 -41', 5, 0.8)

    return draw


D.update(
    {
        'doughnut': drawn(lambda a: ring_of_dough(a, CRUST)),
        'doughnut-raw': drawn(lambda a: ring_of_dough(a, DOUGH)),
        'pink-icing': drawn(lambda a: (icing(PINK)(a), sprinkle(a, 0, -10, 58, 31, 34, 3, hole=0.42))),
        'chocolate-icing': drawn(
            lambda a: (
                icing(CHOCO)(a),
                [
                    (a.cast(el(x, y, 7, 4.6), 1, 2, 1.5, 0.3), a.clay(el(x, y, 7, 4.6), ('#FFF4D8', '#F2CE8E', '#B98444'), soft=3))
                    for x, y in scatter(0, -10, 56, 29, 21, 6)
                    if (x / 56) ** 2 + ((y + 10) / 29) ** 2 > 0.2
                ],
            )
        ),
        'berry-icing': drawn(
            lambda a: (
                icing(LILAC)(a),
                [
                    sugar_star(a, x, y, 8.4, (WHITE, LEMON, BLUE)[i % 3], i * 31)
                    for i, (x, y) in enumerate(((-50, -8), (-34, -30), (-2, -37), (32, -30), (50, -10), (34, 10), (0, 17), (-32, 11)))
                ],
            )
        ),
    }
)


# Soft ice


def soft_ice(a, k=1):
    a.group(f'scale({k})')
    swirl(a, 0, 2, 48, CREAM_ICE, 3, 0.62, True, 6)
    sprinkle(a, 0, -20, 36, 17, 11, 5, 4, 9)
    capsule(a, 14, -34, 42, -84, 12, 'toast')
    [a.line(f'M{n(19 + i * 6)} {n(-43 - i * 11)}l8 4', CHOCO[1], 3.4, 0.8) for i in range(4)]
    a.end()


def sundae_cup(a):
    """A short glass on a foot."""
    a.drop(2, 62, 44, 8, 0.34, 5)
    a.vol(el(0, 59, 38, 10), 'trim', edge=4)
    a.vol(rr(-7, 34, 14, 24, 5), 'trim', edge=3)
    d = basin(0, -6, 52, 46, 15, 0.3)
    a.flat(d, '#FFE9F2', 0.95)
    within(a, d, lambda: [a.flat(rr(x, -30, 9, 90, 0), PINK[1], 0.5) for x in range(-50, 56, 20)])
    glass(a, d, 6, 0.1)
    a.vol(ring(0, -6, 53, 15, 6, 4), 'trim', edge=3, rule='evenodd')


D.update(
    {
        'soft-ice': drawn(soft_ice),
        'soft-ice-bubble': drawn(lambda a: (a.group('translate(0 16)'), sundae_cup(a), soft_ice(a), a.end())),
        'sundae-cup': drawn(sundae_cup),
    }
)


# The cotton candy machine: the candy's place is over its bowl, which opens at y 60


def spinner():
    a = Food(620, 760)
    a.drop(3, 206, 150, 17, 0.4, 8)
    for s in (-1, 1):
        a.vol(el(s * 98, 190, 25), 'trim', edge=6)
        a.ball(s * 98, 190, 10, WHITE)
    body = rr(-136, 74, 272, 112, 26)
    enamel(a, body, PINK, 11, flat=0.6, inner=lambda a: [a.flat(rr(x, 60, 34, 140, 0), '#FFFFFF', 0.75) for x in range(-136, 140, 68)])
    drip(a, -136, 272, 82, 40, WHITE, 3)
    a.vol(rr(-48, 122, 96, 46, 16), 'paint', edge=6)
    a.clay(smooth(heart_of(0, 146, 34)), WHITE, soft=5)
    [a.ball(s * 104, 152, 9, LEMON) for s in (-1, 1)]
    a.vol(tub(0, 52, 148, 130, 44, 44, 16), SILVER, edge=10)
    a.vol(ring(0, 52, 150, 45, 11, 8), 'trim', edge=5, rule='evenodd')
    a.hole(el(0, 54, 138, 37), ('#FFFFFF', '#E4E4F4', '#A8A8CC'), edge=10)
    a.vol(el(0, 60, 30, 11), 'trim', edge=4)
    a.vol(rr(-20, 46, 40, 16, 7), SILVER, edge=4)
    a.vol(el(0, 46, 20, 7), SILVER, edge=3)
    return a


def threads(c):
    """Sugar that flies round in the bowl."""
    a = Food(620, 640)
    for i in range(16):
        q = 0.5 + i % 4 * 0.14
        t = i * 1.9
        x0, y0, x1, y1 = math.cos(t) * 126 * q, math.sin(t) * 33 * q, math.cos(t + 1.2) * 126 * q, math.sin(t + 1.2) * 33 * q
        m = t + 0.6
        a.line(
            f'M{n(x0)} {n(y0)}Q{n(math.cos(m) * 150 * q)} {n(math.sin(m) * 40 * q)} {n(x1)} {n(y1)}',
            ('#FFFFFF', c[0], c[1])[i % 3],
            (3, 5, 6)[i % 3],
            0.85,
            0.8,
        )
    return a


D.update({'spinner': spinner(), 'threads': threads(WHITE)})


# Buttons of the shapes, stuck on a board like sweets


def ring_of_button(a):
    a.drop(2, 2, 62, 15, 0.34, 6)
    a.vol(el(0, -22, 67, 46), 'trim', edge=7)
    a.hole(el(0, -28, 58, 38), ('#E0A8C8', '#B8709C', '#7C3C70'), edge=7)


def button(a, shape, c):
    """The candy's shape stands on it, and each has a colour of its own."""
    within(a, rr(-80, -200, 160, 172, 0) + el(0, -28, 57, 37), lambda: a.vol(can(0, -46, 51, 34, 33), c, edge=6))
    a.vol(el(0, -46, 51, 33), (c[0], c[1], c[1]), edge=6)
    a.flat(el(4, -38, 34, 12), c[2], 0.5, 4)
    a.group('translate(0 -36) scale(.56)')
    if shape == 'heart':
        a.clay(smooth(heart_of(0, -50, 150)), WHITE, soft=12)
    elif shape == 'paw':
        [a.clay(el(x, v, r, r * 1.1), WHITE, soft=9) for x, v, r in ((-58, -82, 23), (-21, -112, 24), (21, -112, 24), (58, -82, 23))]
        a.clay(el(0, -32, 56, 40), WHITE, soft=12)
    else:
        [a.clay(el(s * 50, -100, 25), WHITE, soft=9) for s in (-1, 1)]
        a.clay(el(0, -48, 68, 58), WHITE, soft=12)
        [a.flat(el(s * 25, -58, 9), c[2]) for s in (-1, 1)]
        a.flat(el(0, -34, 11, 8), c[2])
    a.end()


D['button-ring'] = drawn(ring_of_button)
for shape, colour in ('heart', ROSE), ('paw', LILAC), ('bear', CHOCO):
    D[f'{shape}-button'] = drawn(lambda a: button(a, shape, colour))


# Machines of the sweets: a glass dome full of one kind, rollers, a chute


def sweet_machine(c, draw, seed):
    a = Food(420, 640)
    a.drop(3, -2, 82, 13, 0.38, 7)
    body = rr(-78, -120, 156, 118, 24)
    enamel(a, body, c, 10, flat=0.6)
    a.vol(rr(-84, -20, 168, 20, 9), 'trim', edge=5)
    a.hole(rr(-36, -78, 72, 50, 15), ('#9A5C90', '#6A3468', '#40204A'), edge=8)
    a.vol(poly([(-30, -34), (30, -34), (42, -16), (-42, -16)], 6), SILVER, edge=5)
    for s in (-1, 1):
        a.ball(s * 57, -56, 9, (LEMON, WHITE)[s > 0])
    dome_ = 'M-70 -124V-176C-70 -262 70 -262 70 -176V-124Z'
    a.flat(dome_, '#F4FBFF', 0.92)
    within(
        a,
        dome_,
        lambda: [
            (a.group(f'translate({n(x)} {n(y)}) rotate({i * 47 % 90 - 45}) scale(.42)'), draw(a), a.end())
            for i, (x, y) in enumerate([(u, v) for v in (-196, -174, -152, -130) for u in (-50, -17, 17, 50)])
        ],
    )
    glass(a, dome_, 8, 0.12, highlight=['M-56 -178C-54 -214 -36 -230 -18 -234L-14 -224C-30 -218 -42 -206 -44 -176Z'])
    a.vol(rr(-76, -132, 152, 18, 8), 'trim', edge=5)
    a.vol(rr(-18, -252, 36, 16, 7), 'trim', edge=4)
    a.ball(0, -258, 12, c)
    return a


MACHINES = {'bonbon': (LILAC, bonbon), 'lollipop': (PINK, lolly), 'candy-cane': (BLUE, cane)}
for i, (name, (colour, draw)) in enumerate(MACHINES.items()):
    D[f'{name}-machine'] = sweet_machine(colour, draw, i)
    D[f'{name}-drop'] = drawn(lambda a: (a.group('scale(.44)'), draw(a), a.end()))
D['crank'] = drawn(lambda a: (a.pipe('M0 0L26 -20', 'trim', 9), a.ball(0, 0, 10, 'trim'), a.ball(28, -22, 9, ROSE)))


def jar_bowl(a):
    """A low glass bowl for the sweets that are ready."""
    a.drop(2, 62, 62, 11, 0.36, 6)
    a.vol(el(0, 58, 50, 13), 'trim', edge=5)
    d = basin(0, 0, 84, 58, 27, 0.5)
    a.flat(d, '#F2FAFF', 0.88)
    glass(a, d, 8, 0.2, highlight=['M-66 14q6 22 22 30l4 -7q-14 -8 -18 -24Z'])
    a.vol(ring(0, 0, 85, 27, 7, 5), 'trim', edge=4, rule='evenodd')
    a.flat(el(0, 2, 77, 21), '#DDEBFA', 0.9)


D['sweet-bowl'] = drawn(jar_bowl)


# Doughnut fryer and plates


def fryer():
    a = Food(420, 560)
    a.drop(3, 118, 90, 13, 0.4, 7)
    body = rr(-94, 26, 188, 92, 22)
    enamel(a, body, MINTY, 10, flat=0.6)
    drip(a, -94, 188, 32, 32, WHITE, 8, 5)
    a.vol(rr(-98, 100, 196, 18, 8), 'trim', edge=5)
    knob(a, 0, 82, 14)
    a.ball(-52, 84, 7, ROSE)
    a.ball(52, 84, 7, LEMON)
    a.vol(tub(0, 4, 96, 86, 40, 44, 14), SILVER, edge=8)
    a.vol(ring(0, 4, 98, 45, 9, 7), 'trim', edge=5, rule='evenodd')
    a.hole(el(0, 6, 88, 37), 'iron', edge=8)
    a.clay(el(0, 11, 85, 33), ('#FFE9A0', '#FBC33E', '#CF861A'), soft=10)
    a.shine('M-62 2Q-46 -14 -12 -17', 5, 0.75)
    return a


D['doughnut-fryer'] = fryer()
D['doughnut-fryer-shut'] = drawn(
    lambda a: (embed(a, fryer()), disc(a, 0, 2, 94, 10, MINTY, k=0.45), a.vol(rr(-22, -22, 44, 16, 8), 'trim', edge=4))
)
D.update({'oil-bubbles': bubbles(80, 27, ('#FFFCE0', '#FFE07A', '#E8A83A'), 34), 'doughnut-plate': lace_plate(186, 106, LEMON)})


# Soft ice machine with a swirl on its roof; its spouts are above -110, 0 and 110


def ice_tower():
    a = Food(700, 940)
    a.drop(4, -4, 196, 20, 0.4, 9)
    a.vol(rr(-196, -62, 392, 60, 20), 'paint', edge=9)
    a.vol(rr(-202, -78, 404, 26, 11), 'trim', edge=6)
    for x in range(-176, 180, 44):
        a.flat(rr(x, -72, 24, 10, 5), '#6A5A88', 0.5)
    for x in (-184, 148):
        striped(a, rr(x, -270, 36, 200, 14), (WHITE, PINK), 24, 14, 8)
    a.hole(rr(-146, -262, 292, 188, 12), (WHITE[0], '#F6E2F2', '#CFA6CC'), edge=12, opacity=0.5)
    top = rr(-196, -400, 392, 146, 34)
    enamel(a, top, BLUE, 13, flat=0.6)
    drip(a, -196, 392, -394, 62, WHITE, 5, 8)
    for i, x in enumerate((-110, 0, 110)):
        a.vol(rr(x - 21, -266, 42, 22, 8), 'trim', edge=5)
        a.vol(poly([(x - 15, -246), (x + 15, -246), (x + 8, -228), (x - 8, -228)], 4), SILVER, edge=4)
        a.clay(smooth(heart_of(x, -298, 36)), (ROSE, LEMON, LILAC)[i], soft=6)
    a.group('translate(0 -392)')
    swirl(a, 0, 0, 92, CREAM_ICE, 3, 0.52, True, 6)
    sprinkle(a, 0, -30, 66, 30, 20, 2, 6, 14)
    a.end()
    cherry(a, 4, -520, 17, stem=False)
    return a


D.update(
    {
        'ice-tower': ice_tower(),
        'ice-lever': drawn(lambda a: (a.pipe('M0 0V-46', 'trim', 10), a.ball(0, -52, 14, ROSE))),
        'ice-stream': drawn(lambda a: [a.clay(rr(-9, -40 + i * 14, 18, 17, 8), CREAM_ICE, soft=4) for i in range(8)]),
    }
)


# Boxes


def sugar_jar(c):
    return filled(
        jar,
        156,
        lambda a, x, y, r, h: (
            a.clay(rr(x - r - 4, y + h * 0.1, 2 * r + 8, h * 1.2, 4), c, soft=14),
            [
                a.flat(el(u, v, 3.2), ('#FFFFFF', c[0], c[2])[i % 3], (0.9, 0.9, 0.45)[i % 3])
                for i, (u, v) in enumerate(scatter(x, y + h * 0.6, r, h * 0.52, 90, 3))
            ],
            a.flat(el(x, y + h * 0.1, r, r * 0.3), c[0]),
        ),
    )


for name, colour in SUGARS.items():
    D[f'supply-{name}-sugar'] = sugar_jar(colour)


def spread(draw, m, k, seed=2, lift=6):
    return lambda a, x, y, rx, ry: [
        (a.group(f'translate({n(u)} {n(v - lift)}) rotate({i * 53 % 70 - 35}) scale({k})'), draw(a, i), a.end())
        for i, (u, v) in enumerate(scatter(x, y, rx * 0.8, ry * 0.8, m, seed))
    ]


D.update(
    {
        'supply-sugar-stars': filled(bowl, 146, spread(lambda a, i: sugar_star(a, 0, 0, 17, SPRINKLES[i % 6]), 15, 1), h=0.42),
        'supply-sugar-bow': filled(bowl, 146, spread(lambda a, i: bow(a), 5, 0.66, 4), h=0.42),
        'supply-doughnut': filled(
            crate,
            176,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({u} {n(y + v)}) scale(.6)'), ring_of_dough(a, DOUGH), a.end())
                for u, v in ((-40, -14), (40, -16), (0, 8))
            ],
        ),
        'supply-pink-icing': filled(
            bowl, 152, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, PINK), sprinkle(a, x, y + 4, rx * 0.7, ry * 0.6, 12, 4)), h=0.42
        ),
        'supply-chocolate-icing': filled(
            bowl,
            152,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, CHOCO),
                [
                    a.clay(el(u, v, 7, 4.6), ('#FFF4D8', '#F2CE8E', '#B98444'), soft=3)
                    for u, v in scatter(x, y + 4, rx * 0.6, ry * 0.5, 8, 4)
                ],
            ),
            h=0.42,
        ),
        'supply-berry-icing': filled(
            bowl,
            152,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, LILAC),
                [
                    sugar_star(a, u, v, 9, (WHITE, LEMON, BLUE)[i % 3], i * 31)
                    for i, (u, v) in enumerate(scatter(x, y + 4, rx * 0.6, ry * 0.5, 7, 4))
                ],
            ),
            h=0.42,
        ),
    }
)


def lolly_stand(a):
    """Stands on the table for show."""
    a.drop(3, 0, 60, 12, 0.36, 6)
    a.vol(
        tub(0, -56, 50, 42, 50, 15, 12),
        PINK,
        edge=8,
        inner=lambda a: [a.flat(rr(x, -80, 13, 90, 0), '#FFFFFF', 0.7) for x in range(-50, 56, 26)],
    )
    for x, y, t, c in ((-36, -82, -18, (WHITE, MINTY)), (38, -84, 18, (WHITE, LILAC)), (0, -104, 0, (WHITE, ROSE))):
        a.group(f'translate({x} {y}) rotate({t})')
        a.pipe('M0 -10V56', WHITE, 7)
        spiral(a, 0, -36, 36, c)
        a.end()
    a.vol(ring(0, -56, 51, 15, 6, 5), 'trim', edge=3, rule='evenodd')


D['lolly-stand'] = drawn(lolly_stand)

save_restaurant('705-candy-land', D, sys.argv[1:])
