"""The bakery above the park: cheesecake, black and white cookies, red velvet cupcakes, doughnuts, chocolate fizz."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.bowls import view
from food.cookshop import bubbles, drawn, filled, hung
from food.keepsakes import table_end
from food.new_york import BRASS, CHROME, CREAM, NAVY, OAK, PORCELAIN, dome_glass, stand, tall_tower, towers
from food.shapes import bead, cherry, crumbs, disc, dome, pour, ring_, scatter, specks, strawberry, swirl
from food.station import lock
from food.ware import basket, board, bowl, crate, embed, liquid, within
from kitchen.parts import glass

ROSE = ('#FFC2D8', '#F2669A', '#A82860')
CRUST = ('#F0B878', '#C88446', '#844C26')
CHEESE = ('#FFFDF0', '#FFF0C4', '#E4C078')
BAKED = ('#FFF3C0', '#FBD684', '#D8924A')
COOKIE = ('#FFE6B4', '#F0BE74', '#B47834')
ICING = ('#FFFFFF', '#FBF8FC', '#CFC4DA')
COCOA = ('#9A6450', '#54302C', '#28161A')
CREAM_TOP = ('#FFFFFF', '#FFF6EE', '#DCC6C6')
VELVET = ('#E85A5A', '#B0202E', '#640C20')
RING = ('#FFDDA0', '#EBA850', '#AC6426')
DOUGH = ('#FFFBEC', '#FBE9C2', '#DCBA84')
MINT = ('#D4FAE8', '#7ED8BC', '#2E8A7A')
NIGHT = ('#1E2460', '#4A3C8C', '#C070A8')
D = {}


# Cheesecake


def layer(a, y, r, h, top, side):
    disc(a, 0, y, r, h, top, side, k=0.5, soft=9)


def berry_crown(a):
    pour(
        a,
        [
            (-66, -42),
            (-50, -62),
            (-20, -70),
            (12, -64),
            (6, -46),
            (14, -30),
            (0, -18),
            (-8, -4),
            (-18, -6),
            (-24, -20),
            (-38, -22),
            (-44, -8),
            (-54, -12),
            (-58, -28),
        ],
        ('#FF8A8A', '#E8283E', '#9A1030'),
        6,
    )
    for x, y, t in ((-44, -54, -20), (-16, -62, 10), (-24, -40, 4)):
        strawberry(a, x, y, 17, t, False)


D.update(
    {
        'biscuit-crust': drawn(lambda a: (layer(a, 34, 80, 13, CRUST, CRUST), specks(a, 0, 21, 70, 33, 40, '#8E5428', 3, 2, 0.5))),
        'cheesecake': drawn(
            lambda a: (
                layer(a, 21, 76, 44, BAKED, CHEESE),
                a.line(el(0, -23, 68, 33), '#D8924A', 5, 0.35, 3),
                a.gloss(-26, -34, 20, 7, -14, 0.7),
            )
        ),
        'cheesecake-grill': drawn(
            lambda a: (
                layer(a, 40, 78, 40, BAKED, CHROME),
                a.line(el(0, 0, 70, 34), '#D8924A', 5, 0.4, 3),
                a.gloss(-26, -10, 20, 7, -14, 0.7),
            )
        ),
        'cheesecake-raw': drawn(
            lambda a: (layer(a, 40, 78, 40, CHEESE, CHROME), a.line('M-44 0C-40 -22 36 -22 40 -2S-10 16 -24 4', '#FFFFFF', 6, 0.8, 1))
        ),
        'strawberry-crown': drawn(berry_crown),
        'whipped-peaks': drawn(lambda a: (swirl(a, 46, -18, 31, CREAM_TOP, 2), swirl(a, 16, 0, 26, CREAM_TOP, 2))),
    }
)


# Cookies, cupcakes, doughnuts


def cookie(a, x, y, r, turn=0):
    disc(a, x, y, r, 9, COOKIE, COOKIE, k=0.62)
    Y = y - 9
    k = 0.62 * 0.9
    q = r * 0.9
    a.group(f'rotate({turn} {x} {Y})')
    a.clay(el(x, Y, q, q * k), ICING, soft=5, light=0.4)
    within(
        a,
        el(x, Y, q, q * k),
        lambda: (
            a.flat(rr(x, Y - q, q * 1.1, q * 2, 1), a.lin([(0, COCOA[0]), (0.4, COCOA[1]), (1, COCOA[2])], 0, 0, 0.8, 1)),
            a.line(f'M{n(x)} {n(Y - q)}V{n(Y + q)}', SHADE, 3, 0.3, 1),
        ),
    )
    a.gloss(x - q * 0.5, Y - q * 0.2, q * 0.2, q * 0.08, -18, 0.8)
    a.gloss(x + q * 0.34, Y - q * 0.26, q * 0.22, q * 0.06, 10, 0.55)
    a.end()


def plain_cookies(c):
    return drawn(lambda a: [disc(a, x, y, 40, 8, c, c, k=0.6) for x, y in ((-36, -4), (36, -6), (0, 20))])


def cake_cup(a, x, y, k=1, frosted=True, c=VELVET):
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    a.flat(el(3, 2, 40, 11), SHADE, 0.34, 5)
    case = 'M-46 -44L-33 -2Q0 10 33 -2L46 -44Z'
    a.clay(
        case,
        ROSE if frosted else ICING,
        soft=8,
        inside=lambda: [a.line(f'M{u} -46L{n(u * 0.72)} 8', '#FFFFFF', 4, 0.6) for u in range(-40, 41, 11)],
    )
    dome(a, 0, -44, 47, 26, c, 0.26, shadow=0)
    if frosted:
        swirl(a, 0, -48, 42, CREAM_TOP, 2)
        [bead(a, u, v, 3.4, 3, VELVET) for u, v in ((-20, -66), (6, -74), (22, -60), (-4, -58), (-14, -86))]
        cherry(a, 0, -106, 10, stem=0.8)
    a.end()


def raw_cups(c):
    return drawn(lambda a: [cake_cup(a, x, y, 0.74, False, c) for x, y in ((-38, 10), (38, 10), (0, 34))])


def glazed(a, x, y, r, c=ROSE):
    ring_(a, x, y + 6, r, r * 0.56, RING, 0.6)
    Y = y - r * 0.22
    g = (
        el(x, Y, r * 0.94, r * 0.52)
        + f'M{n(x - r * 0.32)} {n(Y - 1)}A{n(r * 0.32)} {n(r * 0.16)} 0 1 0 {n(x + r * 0.32)} {n(Y - 1)}A{n(r * 0.32)} {n(r * 0.16)} 0 1 0 {n(x - r * 0.32)} {n(Y - 1)}Z'
    )
    a.vol(g, c, edge=r * 0.12, rule='evenodd')
    crumbs(
        a,
        [p for p in scatter(x, Y, r * 0.8, r * 0.42, 30, 4) if ((p[0] - x) / (r * 0.42)) ** 2 + ((p[1] - Y) / (r * 0.24)) ** 2 > 1],
        ['sea', 'honey', 'white', 'leaf'],
        4.6,
        8,
        3,
    )


D.update(
    {
        'black-and-white': drawn(lambda a: (cookie(a, -14, -14, 62, -8), cookie(a, 16, 24, 66, 6))),
        'black-and-white-raw': plain_cookies(DOUGH),
        'black-and-white-grill': plain_cookies(COOKIE),
        'red-velvet': drawn(lambda a: cake_cup(a, 0, 36, 1.12)),
        'red-velvet-raw': raw_cups(('#FFD0D2', '#F898A6', '#C05470')),
        'red-velvet-grill': raw_cups(VELVET),
        'doughnut-ring': drawn(lambda a: glazed(a, 0, 10, 78)),
        'doughnut-ring-raw': drawn(lambda a: [ring_(a, x, y, 38, 22, DOUGH, 0.6) for x, y in ((-48, 2), (48, 2), (0, 20))]),
        'doughnut-ring-grill': drawn(lambda a: [ring_(a, x, y, 41, 24, RING, 0.6) for x, y in ((-48, 2), (48, 2), (0, 20))]),
    }
)


# Machines


def oven(arch, body, panel):
    """One place; the food lies at (0, 0) behind its door."""
    a = Food()
    a.drop(2, 112, 92, 12, 0.38, 6)
    for x in (-72, 52):
        a.vol(rr(x, 96, 20, 18, 6), 'iron', edge=4)
    shell = 'M-94 96V-40C-94 -112 94 -112 94 -40V96Q94 102 88 102H-88Q-94 102 -94 96Z' if arch else rr(-94, -92, 188, 194, 26)
    a.vol(shell, body, edge=12, flat=0.5, highlight=[(-72, -58, 10, 5, -36, 0.7)])
    a.vol(rr(-82, -52, 164, 112, 24 if not arch else 40), 'trim', edge=6)
    a.hole(rr(-73, -44, 146, 96, 18 if not arch else 34), ('#8A7080', '#54404E', '#2A1C28'), edge=9)
    a.line('M-66 36H66', '#C8B8C8', 3, 0.6)
    a.vol(rr(-78, 68, 156, 24, 10), panel, edge=4)
    for x in (-44, 0, 44):
        a.vol(el(x, 80, 8), 'trim', edge=3)
        a.line(f'M{x} 75V80', '#FFFFFF', 2.6)
    if arch:
        a.vol(rr(-12, -112, 24, 22, 6), 'iron', edge=4)
    else:
        a.vol(rr(-40, -78, 80, 16, 7), panel, edge=3)
    return a


def shut_oven(art, r):
    a = stamped_(art)
    door = rr(-76, -48, 152, 104, r)
    a.cast(door, 2, 5, 4, 0.4)
    a.vol(door, CHROME, edge=11, flat=0.6, highlight=[(-40, -26, 20, 6, -14, 0.7)])
    lock(a, 0, 0, 0.84)
    return a


def stamped_(art):
    a = Food()
    embed(a, art)
    return a


def oven_door(r):
    a = Food()
    door = rr(-73, -44, 146, 96, r)
    glass(a, door, 8, 0.1)
    a.vol(rr(-54, 34, 108, 11, 5), 'trim', edge=3)
    a.shine('M-54 -20L-24 -34M-56 2L0 -32', 7, 0.4)
    return a


def ring_machine():
    """Dough drops from the hopper into the oil; done rings leave by themselves."""
    a = Food(760, 800)
    a.drop(2, 96, 168, 16, 0.38, 8)
    for x in (-150, 124):
        a.vol(rr(x, 78, 26, 22, 7), 'iron', edge=4)
    a.vol(rr(-172, -40, 344, 128, 28), 'paint', edge=13, flat=0.5)
    a.vol(rr(-150, 40, 300, 36, 14), CREAM, edge=5)
    for i, c in enumerate(('tomato', 'honey', 'leaf', 'sea', 'plum')):
        a.vol(el(-112 + i * 38, 58, 10), c, edge=3)
    a.vol(rr(76, 46, 60, 24, 8), 'iron', edge=3)
    a.flat(rr(84, 52, 44, 12, 4), '#8AF0B0')
    a.vol(rr(-180, -58, 360, 88, 32), 'trim', edge=8, flat=0.5)
    pit = rr(-164, -46, 328, 64, 24)
    a.hole(pit, 'iron', edge=9)
    within(
        a,
        pit,
        lambda: (
            a.clay(rr(-166, -34, 332, 64, 20), ('#FFF0A0', '#F2C040', '#B47A18'), soft=9),
            a.shine('M-140 -22Q-90 -32 -20 -32', 5, 0.8),
        ),
    )
    a.group('translate(0 62)')
    a.vol(rr(-96, -176, 20, 72, 6), CHROME, edge=5)
    a.vol(rr(76, -176, 20, 72, 6), CHROME, edge=5)
    a.vol(rr(-110, -192, 220, 26, 10), 'trim', edge=6)
    cone = 'M-66 -262H66L30 -186H-30Z'
    a.flat(cone, '#DDF3FB', 0.8)
    within(a, cone, lambda: a.clay('M-80 -244H80V-170H-80Z', DOUGH, soft=10))
    glass(a, cone, 6, 0.08)
    a.vol(rr(-74, -276, 148, 22, 10), 'paint', edge=6)
    a.vol(rr(-18, -190, 36, 34, 8), CHROME, edge=5)
    a.end()
    return a


def glass_tower():
    """A marble soda fountain with three brass taps."""
    a = Food(760, 800)
    a.drop(3, 26, 206, 18, 0.38, 9)
    a.vol(rr(-206, -30, 412, 56, 20), 'trim', edge=8)
    a.hole(rr(-192, -24, 384, 28, 11), 'steel', edge=6, opacity=0.5)
    a.vol(
        rr(-196, -250, 392, 226, 36),
        ICING,
        edge=14,
        flat=0.6,
        inner=lambda a: [
            a.line(d, '#B8AEC8', w, 0.45, 1.5)
            for d, w in (
                ('M-200 -190Q-120 -170 -90 -110T20 -40', 5),
                ('M-60 -260Q-30 -200 60 -190T210 -110', 4),
                ('M-180 -80Q-120 -90 -90 -40', 3),
            )
        ],
    )
    a.vol(rr(-208, -276, 416, 48, 20), BRASS, edge=8)
    sign = rr(-118, -344, 236, 76, 34)
    a.vol(sign, 'paint', edge=9, flat=0.6)
    [a.ball(x, y, 6, 'honey') for x, y in [(u, v) for v in (-334, -280) for u in range(-84, 85, 28)]]
    a.vol(rr(-92, -328, 184, 42, 20), CREAM, edge=4)
    [cherry(a, x, -303, 12) for x in (-56, 0, 56)]
    for x in (-130, 0, 130):
        a.vol(el(x, -196, 25), BRASS, edge=6)
        a.pipe(f'M{x} -190V-150', BRASS, 17)
        a.pipe(f'M{x} -206V-234', 'iron', 9)
        a.ball(x, -238, 12, 'trim')
    return a


D.update(
    {
        'cake-oven': oven(False, 'paint', CREAM),
        'cake-oven-shut': shut_oven(oven(False, 'paint', CREAM), 18),
        'cake-oven-glow': drawn(
            lambda a: a.flat(rr(-72, -43, 144, 94, 18), a.rad([(0, '#FFD070', 0.75), (1, '#F0602E', 0.25)], 0.5, 0.7, 0.7))
        ),
        'cake-oven-door': oven_door(18),
        'arch-oven': oven(True, MINT, CREAM),
        'arch-oven-shut': shut_oven(oven(True, MINT, CREAM), 34),
        'arch-oven-glow': drawn(
            lambda a: a.flat(rr(-72, -43, 144, 94, 34), a.rad([(0, '#FFD070', 0.75), (1, '#F0602E', 0.25)], 0.5, 0.7, 0.7))
        ),
        'arch-oven-door': oven_door(34),
        'ring-machine': ring_machine(),
        'oil-seething': bubbles(140, 22, ('#FFFFF0', '#FFE88A', '#E0A830'), 40),
        'falling-ring': drawn(lambda a: ring_(a, 0, 0, 26, 15, DOUGH, 0.5)),
        'fountain': glass_tower(),
        'cake-stand': drawn(lambda a: stand(a, 196, PORCELAIN, 8)),
        'lace-tray': drawn(
            lambda a: (
                a.drop(2, 44, 90, 11, 0.32, 5),
                a.vol(rr(-94, -20, 188, 62, 22), 'trim', edge=6),
                a.hole(rr(-85, -14, 170, 46, 16), MINT, edge=5, opacity=0.5),
                [a.flat(el(x, 10 + s * 18, 6, 4), '#FFFFFF', 0.9) for s in (-1, 1) for x in range(-70, 71, 14)],
            )
        ),
        'gold-tray': drawn(
            lambda a: (
                a.drop(2, 44, 90, 11, 0.32, 5),
                a.vol(el(0, 12, 96, 34), 'trim', edge=6),
                a.vol(el(0, 9, 90, 30), BRASS, edge=5),
                a.hole(el(0, 10, 76, 22), BRASS, edge=4, opacity=0.4),
            )
        ),
        'paper-tray': drawn(
            lambda a: (
                a.drop(2, 48, 80, 12, 0.32, 5),
                a.vol(poly([(-88, -8), (88, -8), (76, 48), (-76, 48)], 10), 'trim', edge=6),
                a.vol(
                    poly([(-80, -14), (80, -14), (70, 38), (-70, 38)], 9),
                    ROSE,
                    edge=5,
                    inner=lambda a: [a.flat(rr(x, -20, 9, 70, 0), '#FFFFFF', 0.75) for x in range(-80, 80, 20)],
                ),
            )
        ),
    }
)


# What the player taps


def tin(a, w, fill, c=MINT):
    bowl(a, w, fill, c=c, h=0.46)


D.update(
    {
        'supply-biscuit-crust': filled(
            board,
            170,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({x + u} {y + v}) scale(.42)'), layer(a, 6, 80, 16, CRUST, CRUST), a.end())
                for u, v in ((-30, -12), (30, -12), (0, 2), (0, -10))
            ],
        ),
        'supply-cheesecake': filled(
            tin,
            164,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, CHEESE), a.pipe(f'M{x + 12} {y + 2}L{x + 54} {y - 56}', OAK, 11)),
            c=ROSE,
        ),
        'supply-strawberry-crown': filled(
            crate,
            168,
            lambda a, x, y, rx, ry: [
                strawberry(a, x + u, y + v, 21, t) for u, v, t in ((-42, -12, -10), (0, -16, 6), (42, -12, 14), (-22, 6, 20), (22, 6, -14))
            ],
        ),
        'supply-whipped-peaks': filled(
            bowl, 162, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.78, CREAM_TOP, 2), c=NAVY, h=0.42
        ),
        'supply-black-and-white': filled(
            basket, 178, lambda a, x, y, rx, ry: [cookie(a, x + u, y + v, 30, t) for u, v, t in ((-34, -4, -10), (34, -6, 10), (0, 10, 0))]
        ),
        'supply-red-velvet': filled(
            crate,
            180,
            lambda a, x, y, rx, ry: [cake_cup(a, x + u, y + v, 0.5, False) for u, v in ((-44, 4), (0, 0), (44, 4), (-22, 18), (22, 18))],
        ),
        'supply-doughnut-ring': drawn(
            lambda a: (
                a.drop(2, -2, 74, 13, 0.38, 6),
                a.clay(
                    blob([(-70, -4), (-78, -50), (-56, -98), (-30, -112), (30, -112), (56, -98), (78, -50), (70, -4), (0, 4)]),
                    ('#FFFDF4', '#F4E6CC', '#C8AC84'),
                    soft=15,
                ),
                a.clay(
                    blob([(-40, -108), (-50, -134), (-20, -126), (0, -138), (22, -126), (50, -134), (40, -108), (0, -100)]),
                    ('#FFFDF4', '#F4E6CC', '#C8AC84'),
                    soft=6,
                ),
                a.pipe('M-38 -110Q0 -98 38 -110', ROSE, 8),
                a.vol(el(0, -52, 42, 36), ROSE, edge=5),
                glazed(a, 0, -52, 27, CREAM),
            ),
            520,
            460,
        ),
    }
)


# Chocolate fizz

GLASS = 'M-38 -128H38L28 -22Q26 -14 12 -12V-8Q30 -4 30 0H-30Q-30 -4 -12 -8V-12Q-26 -14 -28 -22Z'
FULL = 'M-33 -112H33L25 -26Q22 -18 10 -16H-10Q-22 -18 -25 -26Z'
D.update(
    {
        'soda-glass': drawn(lambda a: (a.drop(2, -1, 34, 8, 0.34, 4), a.flat(GLASS, '#E8F6FC', 0.8))),
        'soda-glass-filling': drawn(
            lambda a: a.clay(FULL, 'fill', soft=10, rim=0.05, inside=lambda: specks(a, 0, -60, 24, 42, 14, '#FFFFFF', 2.2, opacity=0.6))
        ),
        'soda-glass-front': drawn(
            lambda a: (
                glass(a, GLASS, 5, 0.05),
                a.shine('M-28 -104L-22 -36', 4.6, 0.85),
                [a.line(f'M{u} -104L{n(u * 0.7)} -28', '#FFFFFF', 2, 0.35) for u in (-8, 8, 20)],
            )
        ),
        'fizz-top': drawn(
            lambda a: (
                a.pipe('M8 -116L26 -186', ('#FF9A84', '#EE3E32', '#A01A28'), 8),
                a.clay(
                    blob([(-36, -112), (-40, -128), (-24, -140), (-6, -136), (10, -144), (28, -136), (40, -126), (36, -112), (0, -106)]),
                    ('#FFFFFF', '#FFF6EA', '#DCC4AC'),
                    soft=8,
                ),
                [a.flat(el(x, y, 4, 3), '#FFFFFF') for x, y in ((-18, -126), (6, -130), (22, -122))],
            )
        ),
    }
)


# The park at night


def burst(a, x, y, r, c, seed=1):
    a.flat(el(x, y, r, r), c, 0.18, r * 0.3)
    for i in range(14):
        t = math.radians(i * 360 / 14 + seed * 9)
        u, v = math.cos(t), math.sin(t)
        a.line(f'M{n(x + u * r * 0.3)} {n(y + v * r * 0.3)}L{n(x + u * r * 0.82)} {n(y + v * r * 0.82)}', c, 4, 0.9)
        a.flat(el(x + u * r, y + v * r, 4), '#FFFFFF', 0.95)


def skyline(a, seed, tower_at):
    [a.flat(el(x, y, 2 + i % 2), '#FFFFFF', 0.8) for i, (x, y) in enumerate(scatter(0, -120, 320, 70, 34, seed))]
    towers(a, 96, ('#4A4290', '#5A4CA4', '#3C3478'), '#FFE08A', seed, 60, 190, 0.7)
    if tower_at is not None:
        tall_tower(a, tower_at, 100, 250, ('#8A78D0', '#6A58B4'), '#FFF0B0', seed)
    a.flat('M-340 92Q-250 66 -170 88T0 84T170 90T340 82V210H-340Z', '#24305E')
    for i in range(20):
        x = -330 + i * 35
        a.flat(el(x, 92 + i * 7 % 9, 26, 20), ('#E8803A', '#C84E4A', '#3A6A5A', '#E8A83E')[i * 3 % 4], 0.9)
    a.flat(el(20, 164, 260, 36), '#4E5CA8')
    [a.line(f'M{x} {y}h{w}', '#FFE08A', 4, 0.6) for x, y, w in ((-90, 150, 60), (10, 162, 90), (-40, 176, 50), (110, 148, 44))]
    for x in (-250, 240):
        a.pipe(f'M{x} 196V110', ('#6A6A90', '#3A3A60', '#1E1E3A'), 7)
        a.flat(el(x, 100, 34), '#FFE08A', 0.4, 9)
        a.ball(x, 100, 13, ('#FFFFFF', '#FFF0B0', '#F0B840'))


def park(a):
    skyline(a, 5, -20)
    burst(a, -180, -96, 66, '#FF8AB4', 1)
    burst(a, 170, -110, 58, '#8AE8F0', 2)


def lake(a):
    skyline(a, 9, None)
    burst(a, 20, -104, 74, '#FFD86A', 3)
    burst(a, -200, -70, 44, '#B08AFF', 4)
    a.vol('M-40 148H50Q40 172 24 172H-16Q-34 172 -40 148Z', ('#E8A873', '#B06836', '#63331C'), edge=4)


def cakes():
    """A glass bell with a whole cheesecake."""
    a = Food(520, 560)
    stand(a, 196, y=-58)
    a.group('translate(0 -62) scale(.86)')
    layer(a, 0, 80, 12, CRUST, CRUST)
    layer(a, -12, 76, 36, BAKED, CHEESE)
    [strawberry(a, x, y, 13, x) for x, y in scatter(0, -54, 50, 18, 9, 3)]
    a.end()
    dome_glass(a, 0, -52, 88, 122)
    return a


def garland():
    return hung(
        lambda a, i, x: (
            a.flat(el(0, 20, 26), '#FFE08A', 0.35, 8),
            a.vol(rr(-5, -4, 10, 12, 3), 'iron', edge=2),
            a.ball(
                0, 18, 13, (('#FFFFFF', '#FFE9A0', '#F4B83A'), ('#FFE0EC', '#FF9AC0', '#D84A84'), ('#E0FFF4', '#8AE8CC', '#36A08A'))[i % 3]
            ),
        ),
        66,
        ('#7A5A7A', '#4E3450', '#2A1830'),
    )


D.update({'park': view(NIGHT, park, ICING), 'lake': view(NIGHT, lake, ICING), 'cake-bell': cakes(), 'bulbs': garland()})

D['table-end'] = table_end('flowers -100 rose', 'horse 40')

save_restaurant('061-park-bakery', D, sys.argv[1:])
