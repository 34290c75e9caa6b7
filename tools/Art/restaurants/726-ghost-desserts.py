"""The ghost dessert house: popcorn with haunted biscuits, pumpkin pies, sundaes in cauldrons, a brew out of a rolling keg."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import blob, el, poly, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn, filled
from food.event_sweets import BISCUIT, COCOA, DOUGH, SILVER, closed, lamp_glow, plate, small_door, small_oven
from food.haunted import (
    GHOST,
    INK,
    NIGHT,
    PUMPKIN,
    PURPLE,
    SLIME,
    bat,
    bat_of,
    cauldron,
    eyeball,
    face,
    ghostling,
    hat,
    lanterns,
    pumpkin_of,
    ribs_,
    spook,
    web,
)
from food.new_york import OAK
from food.shapes import bead, leaf, swirl
from food.ware import board, bowl, embed, jar, liquid, pot, within
from kitchen.parts import glass

CARAMEL = ('#FFF6C8', '#FFD268', '#D88A24')
BLACKBERRY = ('#FBE4FF', '#D79AF0', '#8A4CB4')
CRUST = ('#FFE0A0', '#EBAA54', '#A8642A')
ORANGE = ('#FFCC6E', '#FA8E22', '#BE5010')
D = {}


# Popcorn in its bucket. Biscuits are stuck in behind the first row.


def kernel(a, x, y, r, c, turn=0):
    for i in range(4):
        t = turn + i * 1.6
        bead(a, x + math.cos(t) * r * 0.52, y + math.sin(t) * r * 0.44, r * 0.64, r * 0.58, c, 0, 0.4)
    bead(a, x, y - r * 0.2, r * 0.56, r * 0.5, c, 0, 0.8)
    a.flat(el(x + r * 0.1, y + r * 0.24, r * 0.16, r * 0.1), '#9A5A20', 0.6)


def heap(a, c, spots, r=15):
    [kernel(a, x, y, r, c, i * 0.8) for i, (x, y) in enumerate(spots)]


PAIL = 'M-58 -28H58L44 44Q42 52 32 52H-32Q-42 52 -44 44Z'


def pail(a, c):
    def stripes():
        [a.flat(f'M{x} -40h15L{n(x * 0.8 + 13)} 60h-13Z', PURPLE[1]) for x in range(-66, 70, 30)]

    a.cast(PAIL, 2, 5, 4, 0.3)
    a.clay(PAIL, GHOST, soft=12, inside=stripes)
    a.vol('M-60 -34Q0 -22 60 -34L58 -22Q0 -10 -58 -22Z', c, edge=3)
    a.flat(el(0, 18, 22, 20), '#FFFFFF', 0.95)
    ghostling(a, 0, 31, 12)


def popcorn(c):
    return drawn(
        lambda a: (
            a.drop(3, 50, 50, 11, 0.36, 5),
            heap(
                a,
                c,
                [
                    (x, y)
                    for y, xs in ((-84, (-8, 14)), (-72, (-28, 4, 32)), (-58, (-40, -14, 14, 40)), (-44, (-46, -20, 4, 28, 48)))
                    for x in xs
                ],
            ),
        )
    )


def popcorn_front(c, paint):
    return drawn(lambda a: (heap(a, c, [(x, -34 + abs(x) * -0.06) for x in (-46, -24, 0, 24, 46)], 14), pail(a, paint)))


def biscuit_face(a, x, y, r, turn, kind):
    a.group(f'translate({x} {y}) rotate({turn}) scale({n2(r / 30)})')
    if kind == 'ghost':
        d = spook(0, 30, 27)
        a.cast(d, 1, 4, 3, 0.34)
        a.clay(d, BISCUIT, soft=7)
        i = spook(0, 25, 22)
        a.clay(i, GHOST, soft=5)
        face(a, 0, -2, 20)
    elif kind == 'pumpkin':
        d = pumpkin_of(0, 2, 34, 30)
        a.cast(d, 1, 4, 3, 0.34)
        a.clay(d, BISCUIT, soft=7)
        a.clay(pumpkin_of(0, 2, 28, 24), ORANGE, soft=5, inside=lambda: ribs_(a, 0, 2, 28, 24))
        a.vol(rr(-5, -38, 11, 13, 4), SLIME, edge=2)
        [a.flat(poly([(q * 10 - 5, 0), (q * 10, -9), (q * 10 + 5, 0)], 1), INK) for q in (-1, 1)]
        a.line('M-12 10Q0 20 12 10', INK, 3.6)
    else:
        d = bat_of(0, 0, 42)
        a.cast(d, 1, 4, 3, 0.34)
        a.line(d, BISCUIT[1], 11)
        a.clay(d, ('#9A7A8C', '#4E3450', '#281830'), soft=6)
        [a.flat(el(q * 6, -6, 4, 5), '#FFF08A') for q in (-1, 1)]
    a.end()


COOKIES = {'ghost-cookie': ('ghost', -38, -88, -16), 'pumpkin-cookie': ('pumpkin', 2, -112, 0), 'bat-cookie': ('bat', 42, -88, 14)}
for name, (kind, x, y, t) in COOKIES.items():
    D[name] = drawn(lambda a, k=kind, x=x, y=y, t=t: biscuit_face(a, x, y, 37, t, k))
    D[name + '-portion'] = drawn(lambda a, k=kind: biscuit_face(a, 0, 0, 38, 0, k))


def tray(a, raw):
    if raw:
        [
            (a.flat(el(x + 2, y + 6, 21, 15), SHADE, 0.3, 3), a.clay(d, DOUGH, soft=6))
            for x, y, d in ((-44, 0, spook(-44, 20, 20)), (0, 6, pumpkin_of(0, 6, 22, 20)), (46, 2, bat_of(46, 4, 28)))
        ]
    else:
        [biscuit_face(a, x, y, 23, 0, k) for x, y, k in ((-46, 2, 'ghost'), (0, 6, 'pumpkin'), (48, 2, 'bat'))]


D.update(
    {
        'caramel-popcorn': popcorn(CARAMEL),
        'caramel-popcorn-front': popcorn_front(CARAMEL, ORANGE),
        'blackberry-popcorn': popcorn(BLACKBERRY),
        'blackberry-popcorn-front': popcorn_front(BLACKBERRY, PURPLE),
        'ghost-cookie-raw': drawn(lambda a: tray(a, True)),
        'ghost-cookie-grill': drawn(lambda a: tray(a, False)),
        'chocolate-drizzle': drawn(
            lambda a: (
                a.group('translate(1 3)'),
                a.line('M-48 -46Q-34 -74 -22 -50T4 -54T28 -50T50 -46', SHADE, 10, 0.3, 2),
                a.end(),
                a.pipe('M-48 -46Q-34 -74 -22 -50T4 -54T28 -50T50 -46', COCOA, 9),
                a.shine('M-40 -54Q-34 -62 -28 -56M12 -58Q18 -62 22 -56', 3, 0.8),
            )
        ),
        'gummy-worms': drawn(
            lambda a: [
                (a.pipe(d, c, 10), a.line(d, '#FFFFFF', 2.6, 0.5, 0.6))
                for d, c in (('M-34 -40Q-44 -16 -30 -6T-34 22', ('#FF9AB8', '#F0407A', '#A01A50')), ('M30 -42Q44 -20 28 -8T36 18', SLIME))
            ]
        ),
    }
)


# Pumpkin pies


def pie(a, raw=False, y=0):
    c, f = (DOUGH, ('#FFE0B0', '#F8BE7C', '#D08A4A')) if raw else (CRUST, ORANGE)
    a.drop(3, 30 + y, 76, 18, 0.36, 6)
    a.vol(
        tub(0, -8 + y, 78, 62, 34, 30, 10),
        SILVER,
        edge=7,
        inner=lambda a: [a.line(f'M{x} {-20 + y}L{n(x * 0.84)} {44 + y}', '#8390AC', 2.4, 0.5) for x in range(-72, 80, 14)],
    )
    a.clay(
        blob([(math.cos(t * math.pi / 18) * (80 + t % 2 * 6), -10 + y + math.sin(t * math.pi / 18) * (32 + t % 2 * 3)) for t in range(36)]),
        c,
        soft=9,
    )
    a.hole(el(0, -12 + y, 64, 23), f, edge=5, opacity=0.3)
    a.clay(el(0, -12 + y, 62, 21.5), f, soft=8, light=0.6)
    if not raw:
        for d in [poly([(q * 26 - 13, -13 + y), (q * 23, -27 + y), (q * 26 + 13, -13 + y)], 3) for q in (-1, 1)] + [
            f'M-42 {-9 + y}Q0 {5 + y} 42 {-9 + y}Q30 {9 + y} 0 {10 + y}T-42 {-9 + y}Z'
        ]:
            a.line(d, '#FFE07A', 4)
            a.flat(d, '#6E2408')


def cream_ghost(a):
    swirl(a, -26, -10, 32, GHOST, 2, 0.7)
    [a.flat(el(-28 + q * 9, -38, 4, 6), INK) for q in (-1, 1)]
    a.line('M-34 -28Q-28 -22 -22 -28', INK, 3)


def corn(a):
    """It stands on its broad end all along the near edge, the white tips up."""
    for x, y, t in ((-62, 0, -16), (62, 0, 16), (-38, 10, -9), (38, 10, 9), (-13, 15, -3), (13, 15, 4)):
        a.group(f'translate({x} {y}) rotate({t})')
        d = poly([(-14, 8), (14, 8), (4, -34), (-4, -34)], 6)
        a.cast(d, 1, 4, 3, 0.4)
        a.clay(
            d,
            ('#FFF6B0', '#FFD23E', '#D8922A'),
            soft=4,
            inside=lambda: (a.flat('M-18 -8H18V-19H-18Z', '#F5762A'), a.flat('M-18 -19H18V-44H-18Z', '#FFFFFF')),
        )
        a.gloss(-4, -14, 2, 12, 8, 0.7)
        a.end()


D.update(
    {
        'pumpkin-pie': drawn(pie),
        'pumpkin-pie-raw': drawn(lambda a: pie(a, True)),
        'cream-ghost': drawn(cream_ghost),
        'chocolate-bats': drawn(
            lambda a: (
                bat(a, 34, -42, 31, ('#B08A7A', '#6A3C34', '#341A1C'), 10),
                bat(a, 2, -58, 22, ('#B08A7A', '#6A3C34', '#341A1C'), -14),
            )
        ),
        'candy-corn': drawn(corn),
    }
)


# Sundaes in little cauldrons


def pot_cup(a):
    a.drop(3, 48, 44, 11, 0.36, 5)
    a.pipe('M-46 -2Q-66 6 -50 24M46 -2Q66 6 50 24', 'iron', 7)
    cauldron(a, 0, -8, 50, 56, NIGHT)


def sundae(c, dots):
    return drawn(
        lambda a: (
            pot_cup(a),
            swirl(a, 0, 0, 42, c, 3, 0.6),
            [bead(a, x, y, 4, 3.4, dots, 0) for x, y in ((-26, -12), (18, -6), (26, -26), (-16, -34), (8, -44), (-6, -20))],
        )
    )


D.update(
    {
        'ghost-sundae': sundae(GHOST, PURPLE),
        'witch-sundae': sundae(SLIME, PUMPKIN),
        'candy-eyes': drawn(
            lambda a: (
                eyeball(a, -18, -38, 15, ('#A8E8FF', '#3AA8E0', '#1E5E9C'), (0.3, 0.4)),
                eyeball(a, 16, -42, 17, ('#FFD08A', '#F58A2A', '#A84A1A'), (-0.3, 0.3)),
            )
        ),
        'witch-hat': drawn(lambda a: (a.group('rotate(8 0 -66)'), hat(a, 2, -62, 34), a.end())),
    }
)


# The brew, in a round flask

FLASK = 'M-15 -118H15V-84C40 -74 48 -54 46 -36C44 -10 24 2 0 2S-44 -10 -46 -36C-48 -54 -40 -74 -15 -84Z'


def flask(a):
    a.drop(2, 0, 36, 8, 0.36, 4)
    a.flat(FLASK, '#E6F0FC', 0.74)
    a.flat(el(0, -118, 15, 4), '#B8CCE6', 0.9)


D.update(
    {
        'brew-flask': drawn(flask),
        'brew-flask-filling': drawn(
            lambda a: a.clay(
                'M-37 -62Q0 -54 37 -62C44 -52 43 -40 41 -32C38 -10 20 -3 0 -3S-38 -10 -41 -32C-43 -40 -44 -52 -37 -62Z',
                'fill',
                soft=11,
                rim=0.05,
                inside=lambda: [
                    bead(a, x, y, r, r, ('#FFFFFF', '#F0FFC0', '#B8E860'))
                    for x, y, r in ((-20, -40, 5), (12, -28, 6), (24, -46, 4), (-8, -18, 4), (2, -50, 3.4))
                ],
            )
        ),
        'brew-flask-front': drawn(
            lambda a: (
                glass(a, FLASK, 6, 0.05),
                a.shine('M-34 -54Q-38 -36 -30 -20', 5, 0.85),
                a.vol(rr(-19, -124, 38, 10, 5), 'trim', edge=3),
                a.vol(rr(-18, -88, 36, 9, 4), PUMPKIN, edge=3),
            )
        ),
        'brew-top': drawn(
            lambda a: (
                [
                    bead(a, x, y, r, r, ('#FFFFFF', '#DDFB9A', '#8CCB3E'))
                    for x, y, r in ((-9, -126, 9), (8, -130, 11), (-2, -142, 9), (14, -148, 6), (-14, -152, 5))
                ],
                bat(a, 24, -112, 17, PURPLE, 12),
            )
        ),
        'flask-waiting': drawn(lambda a: (flask(a), glass(a, FLASK, 6, 0.05), a.vol(rr(-19, -124, 38, 10, 5), 'trim', edge=3))),
    }
)


# The popcorn cart: corn jumps behind its glass

PANE = rr(-104, -136, 208, 160, 20)


def cart(a):
    a.drop(3, 100, 128, 15, 0.4, 7)
    [(a.vol(el(x, 84, 22), 'iron', edge=6), a.vol(el(x, 84, 12), 'trim', edge=4)) for x in (-78, 78)]
    a.vol(rr(-122, 18, 244, 66, 22), 'paint', edge=11, flat=0.5)
    a.vol(rr(-112, 34, 224, 20, 9), PURPLE, edge=4)
    [a.flat(el(x, 44, 5), '#FFF08A') for x in range(-96, 100, 24)]
    a.flat(PANE, a.lin([(0, '#6A4A9C'), (1, '#3A2468')], 0, 0, 0, 1))
    a.flat(el(0, -60, 90, 64), '#FFC060', 0.3, 16)
    a.pipe('M-62 -140V-118M62 -140V-118', 'trim', 8)
    d = 'M-68 -120H68Q64 -72 0 -72T-68 -120Z'
    a.vol(d, ('#FFC8A0', '#E08450', '#964A2C'), edge=8, flat=0.7)
    a.vol(el(0, -120, 70, 12), 'trim', edge=4)
    within(a, PANE, lambda: heap(a, CARAMEL, [(x + y % 3 * 5, y) for y in (-20, -6, 8) for x in range(-96, 104, 23)], 15))


def cart_front(a):
    glass(a, PANE, 9, 0.08)
    a.shine('M-88 -20L-50 -126', 9, 0.3)
    a.shine('M-66 -6L-24 -126', 4, 0.3)
    [a.vol(rr(x, -142, 15, 170, 7), 'trim', edge=4) for x in (-114, 99)]
    top = 'M-128 -134Q-96 -196 0 -200T128 -134Q128 -124 116 -124H-116Q-128 -124 -128 -134Z'
    a.cast(top, 0, 8, 5, 0.35)
    a.vol(
        top,
        PURPLE,
        edge=10,
        flat=0.6,
        inner=lambda a: [a.flat(f'M{x} -120L{n(x * 0.3)} -204h{n(12)}L{x + 33} -120Z', '#F5862A') for x in range(-130, 130, 66)],
    )
    web(a, -118, -132, 0.1, 0)
    ghostling(a, 0, -186, 25)


D.update(
    {
        'popcorn-cart': drawn(cart, 640, 700),
        'cart-front': drawn(cart_front, 640, 700),
        'popping-caramel-popcorn': drawn(
            lambda a: heap(a, CARAMEL, [(-62, -20), (-34, -50), (-4, -24), (28, -56), (58, -28), (10, -72), (-50, -66)], 13)
        ),
        'popping-blackberry-popcorn': drawn(
            lambda a: heap(a, BLACKBERRY, [(-62, -20), (-34, -50), (-4, -24), (28, -56), (58, -28), (10, -72), (-50, -66)], 13)
        ),
    }
)


# Two ovens: a small one with a hat, and a pumpkin

COOKIE_OVEN = drawn(
    lambda a: (small_oven(a, PURPLE, GHOST, 30), bat(a, 0, -78, 30, NIGHT), [a.flat(el(x, -78, 5), '#FFF08A') for x in (-62, 62)])
)
MOUTH = rr(-80, -46, 160, 98, 30)


def pie_oven(a):
    a.drop(3, 104, 116, 15, 0.4, 7)
    [a.vol(rr(x - 18, 84, 36, 20, 8), 'iron', edge=5) for x in (-62, 62)]
    d = pumpkin_of(0, -14, 132, 112)
    a.pipe('M0 -112Q4 -146 36 -152', ('#BCD870', '#6E9A3C', '#3E5E28'), 24)
    leaf(a, 6, -116, 60, 24, 164, 'herb')
    a.vol(d, PUMPKIN, edge=18, flat=0.7, inner=lambda a: ribs_(a, 0, -14, 132, 112, 0.55), highlight=[(-72, -78, 22, 10, -34, 0.55)])
    for q in (-1, 1):
        t = poly([(q * 44 - 20, -60), (q * 44, -94), (q * 44 + 20, -60)], 6)
        a.line(t, PUMPKIN[2], 7)
        a.hole(t, 'iron', edge=5)
    a.vol(rr(-92, -56, 184, 118, 36), 'trim', edge=7)
    a.hole(MOUTH, ('#8A7080', '#54404E', '#2A1C28'), edge=10)
    a.line('M-72 38H72', '#D8C8D8', 3.4, 0.7)
    [a.vol(el(x, 77, 8), 'honey', edge=3) for x in (-26, 0, 26)]


def pie_glow(a):
    a.flat(MOUTH, a.rad([(0, '#FFE890', 0.85), (1, '#F0622E', 0.35)], 0.5, 0.75, 0.75))
    [a.flat(poly([(q * 44 - 20, -60), (q * 44, -94), (q * 44 + 20, -60)], 6), '#FFE86A') for q in (-1, 1)]


D.update(
    {
        'cookie-oven': COOKIE_OVEN,
        'cookie-oven-shut': closed(COOKIE_OVEN),
        'cookie-oven-glow': lamp_glow(rr(-74, -45, 148, 96, 24)),
        'cookie-oven-door': small_door(),
        'pie-oven': drawn(pie_oven, 640, 600),
        'pie-oven-glow': drawn(pie_glow),
        'pie-oven-door': drawn(
            lambda a: (
                glass(a, MOUTH, 8, 0.08),
                a.vol(rr(-56, 34, 112, 11, 5), 'trim', edge=3),
                a.shine('M-58 -18L-26 -34M-60 4L-4 -34', 7, 0.4),
            )
        ),
    }
)


# Ice cream out of a ghost and out of a hat


def churn(body, top, c):
    def draw(a):
        a.drop(3, 98, 74, 12, 0.4, 7)
        a.vol(rr(-74, 62, 148, 34, 15), 'trim', edge=6)
        [a.line(f'M{x} 78h14', '#4A3F69', 4, 0.5) for x in range(-52, 44, 24)]
        a.vol(rr(-66, -108, 132, 180, 40), body, edge=12, flat=0.5, highlight=[(-48, -40, 4, 40, 0, 0.5)])
        a.hole(rr(-46, -30, 92, 94, 24), ('#8A78A8', '#4E3E72', '#281C44'), edge=9)
        a.vol(rr(-19, -40, 38, 26, 9), 'trim', edge=5)
        a.clay('M-12 -16H12L7 0H-7Z', SILVER, soft=3)
        top(a)

    return drawn(draw, 560, 620)


D.update(
    {
        'ghost-churn': churn(GHOST, lambda a: (a.clay(spook(0, -46, 66), GHOST, soft=20, light=0.7), face(a, 0, -116, 46)), GHOST),
        'witch-churn': churn(SLIME, lambda a: (hat(a, 0, -100, 78), face(a, 0, -70, 40)), SLIME),
        'churn-lever': drawn(lambda a: (a.pipe('M0 0V-26', SILVER, 9), a.ball(0, -34, 13, PUMPKIN))),
        'ghost-string': drawn(lambda a: a.clay(rr(-9, 0, 18, 56, 9), GHOST, soft=4)),
        'witch-string': drawn(lambda a: a.clay(rr(-9, 0, 18, 56, 9), SLIME, soft=4)),
    }
)


# The brew bar: a keg rolls on it before it pours


def bar(a):
    a.drop(4, -4, 196, 20, 0.4, 9)
    a.vol(rr(-196, -62, 392, 60, 20), 'paint', edge=9)
    a.vol(rr(-202, -78, 404, 26, 11), 'trim', edge=6)
    [a.flat(rr(x, -72, 24, 10, 5), '#4A3468', 0.5) for x in range(-176, 180, 44)]
    for x in (-186, 150):
        a.vol(rr(x, -290, 36, 220, 14), OAK, edge=7)
    a.hole(rr(-148, -276, 296, 202, 12), ('#8C78B8', '#54407E', '#2E2052'), edge=12, opacity=0.5)
    web(a, -146, -274, 74, 0.55)
    a.vol(rr(-202, -318, 404, 56, 22), OAK, edge=10, inner=lambda a: [a.line(f'M-200 {y}H200', '#7A4420', 2.4, 0.4) for y in (-302, -286)])
    for x in (-108, 0, 108):
        a.vol(rr(x - 19, -272, 38, 20, 8), 'trim', edge=5)
        a.vol(poly([(x - 13, -254), (x + 13, -254), (x + 7, -238), (x - 7, -238)], 4), SILVER, edge=4)
        embed(a, D['flask-waiting'], x, -40, 0.86)
    for q in (-1, 1):
        a.vol(poly([(q * 96, -316), (q * 128, -316), (q * 92, -366), (q * 70, -350)], 8), 'trim', edge=5)


def keg(a):
    a.cast(el(0, 0, 84), 2, 8, 6, 0.35)
    a.vol(el(0, 0, 86), PURPLE, edge=12)
    a.vol(el(0, 0, 68), GHOST, edge=7)
    d = 'M0 0' + ''.join(f'L{n(math.cos(t * 0.22) * t * 1.14)} {n(math.sin(t * 0.22) * t * 1.14)}' for t in range(1, 54))
    a.line(d, '#8CCB3E', 13)
    a.line(d, '#E0FFA0', 4, 0.7)
    for t in range(0, 360, 45):
        a.ball(math.cos(math.radians(t)) * 77, math.sin(math.radians(t)) * 77, 5.6, 'honey')
    a.ball(0, 0, 13, 'trim')


D.update({'brew-bar': drawn(bar, 700, 900), 'keg': drawn(keg)})


# Ware

D.update(
    {
        'popcorn-stand': drawn(
            lambda a: (
                a.drop(2, 54, 76, 15, 0.36, 6),
                a.vol(el(0, 50, 80, 24), 'trim', edge=5),
                a.vol(
                    el(0, 44, 76, 22), NIGHT, edge=6, inner=lambda a: [a.line(el(0, 44, r, r * 0.29), '#F5862A', 3, 0.8) for r in (30, 60)]
                ),
            )
        ),
        'cookie-dish': drawn(lambda a: plate(a, 132, GHOST, 'trim', 14, 0.34)),
        'pie-plate': drawn(
            lambda a: (plate(a, 180, ('#FFE0B8', '#F8B468', '#B8662C'), PURPLE, 26, 0.34), a.line(el(0, 26, 76, 25), '#FFFFFF', 3, 0.7))
        ),
        'sundae-mat': drawn(
            lambda a: (
                a.drop(2, 52, 62, 13, 0.34, 5),
                a.vol(el(0, 48, 66, 20), 'trim', edge=5),
                a.vol(el(0, 44, 62, 18), SLIME, edge=5, inner=lambda a: a.line(el(0, 44, 46, 13), '#FFFFFF', 2.6, 0.6)),
            )
        ),
    }
)


# What the player taps


def maize(c):
    return lambda a, x, y, rx, h: (
        a.flat(rr(x - rx, y - 6, rx * 2, h + 40, 10), ramp(c)[2]),
        [bead(a, x + u, y + v, 9, 8, c) for v in range(0, 100, 13) for u in range(-52 + v % 2 * 8, 58, 16)],
    )


def candy_box(draw, c, w=140):
    return filled(bowl, w, draw, c=c)


D.update(
    {
        'supply-caramel-popcorn': filled(jar, 172, maize(('#FFF0A0', '#FFC23A', '#C87C18'))),
        'supply-blackberry-popcorn': filled(jar, 172, maize(('#E4B4FF', '#A05AD0', '#54268A'))),
        'supply-chocolate-drizzle': filled(
            lambda a, w, f: pot(a, w, f, NIGHT),
            148,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, COCOA), a.pipe(f'M{x + 12} {y + 4}L{x + 42} {y - 52}', OAK, 11)),
        ),
        'supply-gummy-worms': candy_box(
            lambda a, x, y, rx, ry: [
                a.pipe(f'M{n(x + u - 14)} {n(y + v)}q9 -18 18 -4t18 -4', c, 11)
                for u, v, c in (
                    (-22, -10, SLIME),
                    (20, -14, ('#FF9AB8', '#F0407A', '#A01A50')),
                    (-4, -26, PUMPKIN),
                    (-26, 10, ('#FF9AB8', '#F0407A', '#A01A50')),
                    (22, 8, SLIME),
                    (-2, 18, PUMPKIN),
                )
            ],
            PURPLE,
        ),
        'supply-pumpkin-pie': filled(
            board,
            156,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({n(x + u)} {n(y + v)}) scale(.42)'), pie(a, True), a.end()) for u, v in ((-34, -20), (34, -18), (0, 8))
            ],
        ),
        'supply-cream-ghost': candy_box(
            lambda a, x, y, rx, ry: (
                swirl(a, x, y + ry * 0.7, rx * 0.8, GHOST, 2),
                [a.flat(el(x + q * 9, y - 26, 4, 6), INK) for q in (-1, 1)],
            ),
            PUMPKIN,
        ),
        'supply-chocolate-bats': candy_box(
            lambda a, x, y, rx, ry: [
                bat(a, x + u, y + v, 25, ('#B08A7A', '#6A3C34', '#341A1C'), t)
                for u, v, t in ((-24, -10, -16), (24, -12, 14), (0, -26, 0), (-14, 10, 8), (20, 12, -8))
            ],
            GHOST,
        ),
        'supply-candy-corn': candy_box(
            lambda a, x, y, rx, ry: (embed(a, D['candy-corn'], x, y + 4, 0.9), embed(a, D['candy-corn'], x + 4, y + 20, 0.86, 12)), SLIME
        ),
        'supply-candy-eyes': candy_box(
            lambda a, x, y, rx, ry: [
                eyeball(a, x + u, y + v, 15, c, (u / 40, 0.3))
                for u, v, c in (
                    (-30, -4, SLIME),
                    (0, -18, ('#A8E8FF', '#3AA8E0', '#1E5E9C')),
                    (30, -4, PUMPKIN),
                    (-14, 12, ('#A8E8FF', '#3AA8E0', '#1E5E9C')),
                    (18, 13, SLIME),
                )
            ],
            NIGHT,
        ),
        'supply-witch-hat': filled(
            board, 150, lambda a, x, y, rx, ry: [hat(a, x + u, y + v, 25) for u, v in ((-32, -2), (32, 0), (0, 16))]
        ),
    }
)

D['lanterns'] = lanterns()

if __name__ == '__main__':
    save_restaurant('726-ghost-desserts', D, sys.argv[1:])
