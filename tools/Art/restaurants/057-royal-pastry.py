"""The royal pastry shop: three kinds of Danish pastry, red berry pudding with cream, butter cookies, hot chocolate."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn, filled, flames, hung
from food.copenhagen import DILL, OAK, flag
from food.keepsakes import table_end
from food.seoul import STEEL, window
from food.shapes import can2, disc, dome, leaf, pour, ring_, round_, scatter, specks, swirl
from food.ware import basket, bowl, crate, embed, liquid, sights, within
from kitchen.parts import glass

CRUST = ('#FFD894', '#E49A42', '#9A541C')
DOUGH = ('#FFFBEC', '#FAE8C4', '#D4B684')
CUSTARD = ('#FFF6B0', '#FFD24A', '#D8931E')
CINNAMON = ('#B87848', '#7A4426', '#452214')
ICING = ('#FFFFFF', '#FBF6FF', '#C8BCDA')
BERRY = ('#FF7A90', '#C81840', '#720824')
JUICE = ('#F04A68', '#A80E34', '#5C0420')
CREAM_ = ('#FFFFFF', '#FFFAEE', '#D8CBB8')
COOKIE = ('#FFE9A8', '#F0BE62', '#B47A2C')
COCOA = ('#B87A58', '#74402C', '#42201A')
ROYAL = ('#B8A0F0', '#6A48B8', '#38207A')
GILT = ('#FFF4B8', '#EFC04C', '#A67420')
COPPER_ROOF = ('#B4E8CC', '#62B494', '#2E7864')
ROSE = ('#FFE4EC', '#F8B4C8', '#C87898')
D = {}


# Pastries


def spandauer(a, c, done=True, k=1):
    """A folded square with custard in its middle."""
    a.group(f'scale({k})')
    p = [(-74, -8), (-46, -34), (0, -48), (46, -34), (74, -8), (48, 22), (0, 38), (-48, 22)]
    a.slab(p, 13, c, c, soft=10)
    for x, y, t in ((-38, -14, 30), (38, -14, 150), (-2, -34, 90), (0, 20, -90)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.clay(blob([(-24, -15), (6, -19), (25, 0), (6, 19), (-24, 15)]), c, soft=6)
        a.end()
    a.clay(blob(round_(0, -8, 27, 16, 0.05)), CUSTARD, soft=5)
    a.gloss(-8, -14, 9, 3, -10, 0.95)
    if done:
        [a.line(f'M{x - 22} {y}q11 -9 22 0t22 0', CRUST[2], 2.6, 0.45) for x, y in ((-44, 8), (42, 6))]
    a.end()
    return a


def swirl_bun(a, c, done=True):
    """A snail with cinnamon."""
    a.flat(el(3, 14, 74, 44), SHADE, 0.34, 6)
    a.clay(can2(0, -10, 72, 42, 18), c, soft=9)
    p = [(math.cos(t) * (7 + t * 3.8), -10 + math.sin(t) * (4 + t * 2.25)) for t in [i * 0.3 for i in range(52)]]
    d = 'M' + 'L'.join(f'{n(u)} {n(v)}' for u, v in p)
    a.clay(el(0, -10, 72, 42), c, soft=8)
    a.line(d, CINNAMON[1], 8, 0.95)
    a.group('translate(-1 -3)')
    a.line(d, c[0], 3.4, 0.6)
    a.end()
    a.gloss(-32, -34, 20, 4, -20, 0.7)
    return a


def twist(a, c, done=True):
    """A long pastry covered with poppy seeds."""
    p = [(-86, 6), (-76, -26), (-30, -38), (30, -40), (76, -28), (88, 4), (74, 26), (0, 34), (-72, 28)]
    a.slab(p, 13, c, c, soft=11)
    [a.line(f'M{x} -40Q{x + 12} -4 {x - 4} 32', c[2], 4, 0.4, 0.8) for x in (-48, -16, 18, 50)]
    specks(a, 0, -6, 74, 27, 90, '#3A3050', 4, 2, 0.95)
    specks(a, 0, -8, 74, 27, 26, '#8A80A8', 3, 5, 0.9)
    return a


KINDS = (('spandauer', spandauer), ('cinnamon-swirl', swirl_bun), ('poppy-pastry', twist))
for name, draw in KINDS:
    D[name] = D[name + '-grill'] = drawn(lambda a, draw=draw: draw(a, CRUST))
    D[name + '-raw'] = drawn(lambda a, draw=draw: draw(a, DOUGH, False))


def icing(a):
    d = 'M-60 -16q10 -24 20 0t20 0t20 0t20 0t20 0t18 -2'
    a.line(d, SHADE, 11, 0.3, 2)
    a.pipe(d, ICING, 8)


def raspberry(a, x, y, r=13):
    a.flat(el(x + 2, y + 5, r, r * 0.8), SHADE, 0.36, 3)
    for u, v in ((-0.5, 0.1), (0.5, 0.1), (0, 0.4), (-0.3, -0.4), (0.35, -0.4), (0, 0)):
        a.ball(x + u * r, y + v * r, r * 0.46, BERRY, r * 0.46)


def almond(a, x, y, turn, k=1):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    d = 'M-15 0C-10 -10 6 -9 15 0C6 9 -10 10 -15 0Z'
    a.cast(d, 1, 3, 2, 0.38)
    a.clay(
        d,
        ('#EDB07A', '#B5682F', '#6A3214'),
        soft=3,
        inside=lambda: [a.line(f'M-14 {v}Q0 {v * 2} 14 {v}', '#7C401C', 1.3, 0.6) for v in (-2.4, 0, 2.4)],
    )
    a.end()


def crown_of_almonds(a):
    """They stand in the cream, higher than the rim of the bowl."""
    for x, y, t in ((-24, -30, -128), (0, -36, -90), (24, -30, -52), (-38, -12, -156), (38, -12, -24), (-13, -16, -106), (13, -16, -74)):
        almond(a, x, y, t, 1.45)


D.update(
    {
        'icing': drawn(icing),
        'raspberries': drawn(
            lambda a: ([raspberry(a, x, y) for x, y in ((30, 10), (52, -4), (12, 18), (46, 18))], leaf(a, 60, 10, 24, 12, -20, DILL))
        ),
    }
)


# Red berry pudding


def pudding(a):
    a.clay(el(0, 0, 78, 34), JUICE, soft=9)
    [
        (raspberry if i % 3 else lambda a, x, y: a.ball(x, y, 11, ('#8A6AB0', '#4A2A70', '#24103E'), 11))(a, x, y)
        for i, (x, y) in enumerate(scatter(0, -2, 60, 18, 9, 5))
    ]
    a.gloss(-40, -16, 18, 4, -14, 0.8)


def cream(a, x=0, y=0, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    pour(a, round_(0, 0, 40, 20, 0.12), CREAM_, soft=6)
    a.line('M-24 -2Q-20 -14 0 -12T22 0T-4 7', '#E4D8C4', 3, 0.9)
    a.end()


D.update(
    {
        'berry-pudding': drawn(pudding),
        'berry-pudding-raw': drawn(lambda a: [raspberry(a, x, y, 15) for x, y in scatter(0, -4, 62, 22, 14, 5)]),
        'berry-pudding-grill': drawn(pudding),
        'cream': drawn(lambda a: cream(a, 0, -4, 1.05)),
        'cream-portion': drawn(
            lambda a: (
                a.drop(1, 20, 22, 6, 0.3, 3),
                a.vol('M-20 -26H20L26 14Q0 28 -26 14Z', ('#FFFFFF', '#EEF4FC', '#A8B8D4'), edge=6),
                a.pipe('M22 -16Q40 -10 25 8', ('#FFFFFF', '#EEF4FC', '#A8B8D4'), 6),
                a.clay(el(0, -26, 20, 7), CREAM_, soft=3),
            )
        ),
        'almonds': drawn(crown_of_almonds),
    }
)


# Butter cookies


def ring_cookie(a, x, y, r=30, c=COOKIE):
    for i in range(12):
        t = i * math.pi / 6
        a.flat(el(x + math.cos(t) * r * 0.7 + 2, y + math.sin(t) * r * 0.46 + 6, r * 0.3, r * 0.24), SHADE, 0.3, 3)
    for i in range(12):
        t = i * math.pi / 6
        a.group(f'translate({n(x + math.cos(t) * r * 0.7)} {n(y + math.sin(t) * r * 0.46)}) rotate({i * 30 + 40})')
        a.clay(el(0, 0, r * 0.33, r * 0.2), c, soft=3)
        a.end()


SPOTS = ((-42, -22), (40, -24), (0, 6), (-56, 14), (58, 12))


def cookies(a, c):
    [ring_cookie(a, x, y, 36, c) for x, y in SPOTS]


D.update(
    {
        'butter-cookies': drawn(lambda a: cookies(a, COOKIE)),
        'butter-cookies-raw': drawn(lambda a: cookies(a, DOUGH)),
        'butter-cookies-grill': drawn(lambda a: cookies(a, COOKIE)),
        'chocolate-dip': drawn(
            lambda a: [
                (a.line(f'M{x - 23} {y - 4}q11 -14 22 0t22 -2', SHADE, 9, 0.3, 2), a.pipe(f'M{x - 23} {y - 7}q11 -14 22 0t22 -2', COCOA, 7))
                for x, y in SPOTS
            ]
        ),
        'sugar-pearls': drawn(
            lambda a: [
                a.ball(x + u, y + v, 4.6, c, 4.6)
                for x, y in SPOTS
                for u, v, c in ((-20, 4, BERRY), (-4, 13, ICING), (14, 10, COPPER_ROOF), (22, -2, CUSTARD))
            ]
        ),
    }
)


# Machines of the court


def crown(a, x, y, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    a.vol('M-26 0L-32 -28L-14 -14L0 -36L14 -14L32 -28L26 0Z', GILT, edge=4)
    a.vol(rr(-27, -4, 54, 11, 4), GILT, edge=3)
    for u, v, c in ((-32, -29, BERRY), (0, -38, ROYAL), (32, -29, BERRY)):
        a.ball(u, v, 5, c, 5)
    a.end()


def small_oven():
    a = Food(520, 620)
    a.drop(2, 120, 90, 12, 0.4, 6)
    a.vol(rr(-80, -80, 160, 198, 24), 'paint', edge=11, flat=0.6, highlight=[(-66, -30, 4, 26, 0, 0.5)])
    crown(a, 0, -80, 0.8)
    a.vol(rr(-84, -84, 168, 16, 7), GILT, edge=4)
    a.hole(rr(-66, -52, 132, 104, 44), ('#8E7A9A', '#4A3456', '#261830'), edge=12)
    for y in (34, 42):
        a.pipe(f'M-60 {y}H60', STEEL, 3.6)
    a.vol(rr(-66, 68, 132, 28, 11), 'trim', edge=5)
    [a.ball(x, 82, 7, GILT, 7) for x in (-42, 0, 42)]
    return a


def small_door():
    a = Food(520, 620)
    a.flat(rr(-66, -52, 132, 104, 44), '#FFB860', 0.25)
    a.vol(rr(-71, -57, 142, 114, 46) + rr(-54, -40, 108, 74, 32), GILT, edge=6, rule='evenodd')
    a.line('M-40 0L-10 -34M-38 22L14 -36', '#FFF6DC', 6, 0.4)
    a.pipe('M-34 45H34', 'trim', 8)
    return a


def marble_table():
    a = Food()
    a.drop(3, 70, 106, 13, 0.38, 7)
    a.vol(
        rr(-104, -36, 208, 104, 20),
        ROYAL,
        edge=8,
        inner=lambda a: [a.line(f'M{x} 40q10 16 20 0t20 0', GILT[1], 4) for x in range(-100, 100, 40)],
    )
    a.vol(
        rr(-108, -54, 216, 90, 20),
        ICING,
        edge=8,
        flat=0.7,
        inner=lambda a: (
            a.line('M-100 -30Q-50 -10 -20 -36T60 -20T120 -40', '#CFC4E0', 3, 0.7),
            a.line('M-70 40Q-30 10 20 20T110 8', '#CFC4E0', 3, 0.7),
        ),
    )
    a.flat(el(0, -10, 74, 28), '#FFFFFF', 0.95, 5)
    a.group('translate(92 -30) rotate(66)')
    a.vol(rr(-36, -9, 72, 18, 8), OAK, edge=5)
    for s in (-1, 1):
        a.vol(rr(s * 46 - 11, -5, 22, 10, 5), 'trim', edge=3)
    a.end()
    return a


def berry_pot():
    a = Food()
    a.drop(2, 120, 100, 13, 0.4, 7)
    a.vol(rr(-92, 74, 184, 48, 14), 'trim', edge=8)
    a.hole(rr(-56, 84, 112, 24, 10), ('#6F6391', '#3A2E5E', '#1E1636'), edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 100} 20C{s * 130} 12 {s * 128} 52 {s * 98} 46', 'trim', 10)
    a.vol(
        tub(0, 0, 106, 92, 84, 46, 30),
        ROSE,
        edge=12,
        flat=0.6,
        inner=lambda a: [
            (a.ball(x, 54 + abs(x) * -0.06, 9, BERRY, 9), a.line(f'M{x} 46q2 -8 10 -9', '#4E9A4A', 3)) for x in range(-80, 90, 32)
        ],
        highlight=[(-82, 26, 6, 14, 6, 0.7)],
    )
    a.vol(ring(0, 0, 107, 47, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 97, 40), ('#FFFFFF', '#E8D0E0', '#A888A8'), edge=10, opacity=0.8)
    return a


def blender():
    a = Food(520, 700)
    a.drop(2, 66, 74, 12, 0.38, 6)
    a.vol('M-58 14H58L68 64Q0 76 -68 64Z', 'paint', edge=8)
    a.ball(0, 42, 11, GILT, 11)
    jug = 'M-50 -116H50L38 16H-38Z'
    a.flat(jug, '#EAF4FC', 0.9)
    within(a, jug, lambda: (a.clay(rr(-60, -66, 120, 90, 4), CREAM_, soft=12), a.flat(el(0, -66, 46, 7), '#FFFFFF')))
    glass(a, jug, 7, 0.06)
    a.pipe('M48 -96C84 -96 80 -26 44 -22', 'trim', 9)
    a.vol(rr(-54, -132, 108, 20, 8), 'trim', edge=5)
    a.vol(rr(-14, -146, 28, 18, 7), GILT, edge=3)
    return a


def cream_tray():
    a = Food()
    a.drop(2, 38, 82, 11, 0.36, 5)
    a.vol(el(0, 10, 92, 34), 'trim', edge=6)
    a.vol(el(0, 2, 90, 33), ('#FFFFFF', '#DCE2F0', '#8E98B8'), edge=7)
    a.hole(el(0, 3, 76, 25), ('#FFFFFF', '#E8ECF6', '#B4BCD4'), edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 84} -6C{s * 108} -14 {s * 108} 18 {s * 84} 10', GILT, 6)
    return a


def cookie_oven():
    a = Food(680, 620)
    a.drop(3, 120, 150, 14, 0.4, 7)
    a.vol(rr(-144, -74, 288, 192, 28), ROSE, edge=12, flat=0.6, highlight=[(-126, -20, 5, 28, 0, 0.6)])
    a.vol(rr(-150, -82, 300, 20, 9), 'trim', edge=5)
    a.hole(rr(-124, -46, 188, 128, 18), ('#8E7A9A', '#4A3456', '#261830'), edge=12)
    a.pipe('M-118 42H58', STEEL, 4)
    a.vol(rr(78, -46, 50, 128, 14), ICING, edge=6)
    a.vol(rr(84, -38, 38, 24, 7), ('#5A4A78', '#32244A', '#1C1230'), edge=3)
    a.line('M90 -26h7M101 -26h7M112 -26h5', '#8CF0B8', 5)
    for i in range(6):
        a.ball(91 + i % 2 * 23, 4 + i // 2 * 24, 7, (GILT, BERRY, ROYAL)[i // 2], 7)
    return a


def cookie_door():
    a = Food(680, 620)
    a.flat(rr(-124, -46, 188, 128, 18), '#FFC070', 0.25)
    a.vol(rr(-129, -51, 198, 138, 20) + rr(-108, -32, 156, 100, 14), ICING, edge=6, rule='evenodd')
    a.line('M-88 14L-46 -26M-84 42L-10 -28', '#FFF6DC', 7, 0.4)
    a.pipe('M56 -26V60', GILT, 8)
    return a


def royal_plate(w, h, c):
    a = Food()
    a.drop(2, h * 0.5, w * 0.46, 12, 0.34, 5)
    a.vol(el(0, 7, w / 2, h / 2), 'trim', edge=5)
    a.vol(el(0, 0, w / 2 - 2, h / 2 - 2), c, edge=6)
    a.line(el(0, 0, w / 2 - 8, h / 2 - 7), GILT[1], 4)
    a.line(el(0, 0, w / 2 - 22, h / 2 - 17), GILT[1], 2, 0.8)
    return a.hole(el(0, 1, w / 2 - 26, h / 2 - 20), ('#FFFFFF', '#F6F2FC', '#C4B8DC'), edge=5, opacity=0.4)


def compote():
    a = Food()
    a.drop(2, 50, 54, 9, 0.34, 5)
    a.vol(el(0, 48, 40, 10), 'trim', edge=4)
    a.vol(rr(-10, 26, 20, 24, 5), GILT, edge=3)
    a.vol(basin(0, -8, 88, 42, 40, 0.5), ICING, edge=9, flat=0.7, inner=lambda a: a.line('M-90 12Q0 50 90 12', GILT[1], 4))
    a.vol(ring(0, -8, 89, 41, 6, 5), GILT, edge=3, rule='evenodd')
    return a.hole(el(0, -7, 83, 36), ('#FFFFFF', '#F0E8F8', '#B8A8D0'), edge=7, opacity=0.5)


D.update(
    {
        'small-oven': small_oven(),
        'small-oven-door': small_door(),
        'small-oven-glow': drawn(lambda a: a.flat(rr(-62, -48, 124, 96, 42), '#FF9A34', 0.55, 9)),
        'marble-table': marble_table(),
        'berry-pot': berry_pot(),
        'berry-lid': drawn(
            lambda a: (disc(a, 0, 0, 104, 9, ROSE, k=0.43), dome(a, 0, -8, 80, 32, ROSE, 0.4, shadow=0), a.ball(0, -46, 13, BERRY, 13))
        ),
        'berry-fire': flames(46, 22),
        'cream-blender': blender(),
        'cream-foam': drawn(lambda a: [a.ball(x, y, 6 + i % 4, CREAM_, 6) for i, (x, y) in enumerate(scatter(0, 0, 34, 12, 12, 3))]),
        'cream-tray': cream_tray(),
        'cookie-oven': cookie_oven(),
        'cookie-door': cookie_door(),
        'cookie-glow': drawn(lambda a: a.flat(rr(-118, -40, 176, 116, 16), '#FF9A34', 0.55, 10), 680, 620),
        'pastry-plate': royal_plate(180, 106, ROSE),
        'cookie-plate': royal_plate(176, 104, ('#D8CCF8', '#A890E0', '#6A4CA8')),
        'pudding-bowl': compote(),
    }
)


# Boxes


def tin(a, w, fill):
    """A round cookie tin."""
    r = w / 2
    H = w * 0.36
    y = -H - r * 0.24
    a.drop(2, -2, r * 0.92, r * 0.2, 0.38, w * 0.035)
    a.vol(
        tub(0, y, r, r * 0.98, H, r * 0.38, r * 0.3),
        'paint',
        edge=8,
        inner=lambda a: [
            a.line(f'M{n(x)} {n(y + H * 0.82 + r * 0.26 * math.cos(x / r))}q6 -12 12 0t12 0', GILT[1], 3)
            for x in range(-int(r), int(r), 24)
        ],
    )
    a.vol(ring(0, y, r * 1.02, r * 0.4, 7, 6), GILT, edge=3, rule='evenodd')
    a.hole(el(0, y + 1, r * 0.92, r * 0.33), ('#FFFFFF', '#E8DEF4', '#A898C4'), edge=6, opacity=0.6)
    fill(a, 0, y, r * 0.78, r * 0.26)


def heap(draw, k):
    return lambda a, x, y, rx, ry: (a.group(f'translate({n(x)} {n(y)}) scale({k})'), draw(a), a.end())


for name, draw in KINDS:
    D['supply-' + name] = filled(
        crate,
        136,
        heap(
            lambda a, draw=draw: [
                (a.group(f'translate({x} {y}) scale(.52)'), draw(a, DOUGH, False), a.end()) for x, y in ((-38, -14), (38, -16), (0, 8))
            ],
            0.88,
        ),
    )
D.update(
    {
        'supply-icing': filled(bowl, 130, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, ('#FFFFFF', '#F2EAFC', '#B8A4DC'))),
        'supply-raspberries': filled(
            basket, 132, lambda a, x, y, rx, ry: [raspberry(a, u, v - 8, 13) for u, v in scatter(x, y, rx * 0.8, ry * 0.9, 11, 3)]
        ),
        'supply-berry-pudding': filled(
            crate,
            156,
            lambda a, x, y, rx, ry: [
                raspberry(a, u, v - 6, 14) if i % 3 else a.ball(u, v - 6, 12, ('#8A6AB0', '#4A2A70', '#24103E'), 12)
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.86, ry * 0.9, 15, 3))
            ],
        ),
        'supply-almonds': filled(
            tin, 146, lambda a, x, y, rx, ry: [almond(a, u, v - 4, i * 47 % 180) for i, (u, v) in enumerate(scatter(x, y, rx, ry, 24, 3))]
        ),
        'supply-butter-cookies': filled(
            tin, 164, heap(lambda a: [ring_cookie(a, x, y, 32, DOUGH) for x, y in ((-44, -6), (44, -8), (0, -18), (0, 12))], 0.86)
        ),
        'supply-chocolate-dip': filled(bowl, 144, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, COCOA)),
        'supply-sugar-pearls': filled(
            tin,
            150,
            lambda a, x, y, rx, ry: [
                a.ball(u, v - 3, 6, (BERRY, ICING, COPPER_ROOF, CUSTARD)[i % 4], 6) for i, (u, v) in enumerate(scatter(x, y, rx, ry, 34, 3))
            ],
        ),
        'supply-whipped-top': filled(bowl, 124, lambda a, x, y, rx, ry: swirl(a, x, y + 8, rx * 0.76, CREAM_, 3, 0.5, True, 5)),
    }
)


# Hot chocolate

CUP = 'M-40 -92H40C40 -40 34 -4 20 0H-20C-34 -4 -40 -40 -40 -92Z'
D['cocoa-cup'] = drawn(
    lambda a: (
        a.drop(2, -1, 42, 9, 0.34, 4),
        a.pipe('M38 -74C72 -76 68 -26 30 -26', ICING, 9),
        a.vol(CUP, ICING, edge=8),
        a.flat(el(0, -92, 40, 11), '#CFC4E0'),
    )
)
D['cocoa-cup-filling'] = drawn(lambda a: a.clay(el(0, -91, 35, 9), 'fill', soft=3))
D['cocoa-cup-front'] = drawn(lambda a: (a.line('M-39 -66Q0 -54 39 -66', GILT[1], 4), crown(a, 0, -26, 0.5)))
D['cocoa-steam'] = drawn(lambda a: [a.line(f'M{x} -104q-9 -12 0 -22t0 -20', '#FFFFFF', 5, 0.75, 1.4) for x in (-13, 12)])
D['whipped-top'] = drawn(
    lambda a: (
        swirl(a, 0, -88, 33, CREAM_, 3, 0.56, True, 5),
        [a.line(f'M{x} {y}l6 4', COCOA[1], 3.6) for x, y in ((-16, -104), (8, -108), (-4, -122), (14, -98))],
    )
)


def samovar():
    """A gilded urn for chocolate."""
    a = Food(620, 800)
    a.drop(3, -4, 166, 18, 0.36, 8)
    a.vol(
        rr(-164, -84, 328, 80, 20),
        ROYAL,
        edge=9,
        inner=lambda a: [a.line(f'M{x} -50q12 22 24 0t24 0', GILT[1], 5) for x in range(-156, 160, 48)],
    )
    a.vol(rr(-172, -96, 344, 24, 11), 'trim', edge=5)
    for x in (-150, 130):
        a.vol(rr(x, -252, 20, 166, 9), GILT, edge=5)
    a.hole(rr(-130, -244, 260, 150, 12), ('#FFFFFF', '#EDE4FA', '#B4A0D8'), edge=12, opacity=0.6)
    for s in (-1, 1):
        curtain = f'M{s * 136} -246H{s * 10}Q{s * 40} -196 {s * 108} -158Q{s * 98} -124 {s * 102} -96H{s * 136}Z'
        a.cast(curtain, 1, 4, 4, 0.3)
        a.vol(
            curtain,
            ROSE,
            edge=8,
            inner=lambda a, s=s: [a.line(f'M{s * x} -246Q{s * (x + 20)} -190 {s * 116} -158', ROSE[2], 4, 0.4) for x in (40, 70, 100)],
        )
        a.ball(s * 116, -156, 10, GILT)
    a.vol(rr(-176, -268, 352, 34, 14), 'paint', edge=7)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -238, 18, 24, 6), GILT, edge=4)
    for s in (-1, 1):
        a.pipe(f'M{s * 96} -370C{s * 150} -380 {s * 146} -310 {s * 92} -316', GILT, 10)
    a.vol(
        'M-70 -268H70C120 -290 118 -386 70 -404H-70C-118 -386 -120 -290 -70 -268Z',
        GILT,
        edge=15,
        flat=0.6,
        highlight=[(-74, -346, 8, 28, 8, 0.8)],
    )
    a.vol(el(0, -404, 78, 18), 'trim', edge=6)
    crown(a, 0, -420, 1.1)
    a.vol(el(0, -334, 44, 36), ROSE, edge=5)
    a.ball(0, -332, 15, COCOA, 15)
    return a


D.update(
    {'cocoa-urn': samovar(), 'urn-steam': drawn(lambda a: [a.line(f'M{x} 0q-12 -16 0 -30t0 -28', '#FFFFFF', 8, 0.8, 2) for x in (-56, 56)])}
)


# The castle


def spire(a, x, y, w, h):
    a.flat(rr(x - w / 2, y - h, w, h, 2), '#D8694A')
    a.flat(rr(x + w * 0.28, y - h, w * 0.22, h, 1), '#3A2050', 0.18)
    for v in range(int(y - h) + 14, int(y) - 16, 34):
        a.flat(rr(x - w * 0.2, v, w * 0.4, 20, 2), '#FFF4DC')
        a.flat(rr(x - w * 0.13, v + 3, w * 0.26, 14, 1), '#4E6A94')
    for v in (0, 0.5):
        a.flat(rr(x - w * 0.54, y - h * (1 - v) - 4, w * 1.08, 7, 2), '#FFE9C4')
    t = y - h
    a.clay(
        f'M{x - w * 0.56} {t}C{x - w * 0.5} {t - w * 0.5} {x - w * 0.16} {t - w * 0.5} {x - w * 0.16} {t - w * 0.8}H{x + w * 0.16}C{x + w * 0.16} {t - w * 0.5} {x + w * 0.5} {t - w * 0.5} {x + w * 0.56} {t}Z',
        COPPER_ROOF,
        soft=6,
    )
    a.clay(f'M{x - w * 0.2} {t - w * 0.78}L{x} {t - w * 2}L{x + w * 0.2} {t - w * 0.78}Z', COPPER_ROOF, soft=3)
    a.line(f'M{x} {t - w * 2}v-8', GILT[1], 3)


def castle(a, x, y):
    a.flat(rr(x - 150, y - 96, 300, 96, 2), '#DF7452')
    a.flat(poly([(x - 156, y - 94), (x - 130, y - 132), (x + 130, y - 132), (x + 156, y - 94)], 2), '#7CC0A4')
    for u in range(-138, 130, 34):
        [(a.flat(rr(x + u, v, 18, 25, 2), '#FFF4DC'), a.flat(rr(x + u + 3, v + 3, 12, 19, 1), '#4E6A94')) for v in (y - 82, y - 42)]
    spire(a, x - 150, y, 44, 150)
    spire(a, x + 150, y, 44, 150)
    spire(a, x, y, 56, 184)


def guard(a, x, y, k=1):
    """A guardsman in his bearskin."""
    a.group(f'translate({x} {y}) scale({k})')
    a.flat(el(0, 2, 22, 5), '#1E4A2E', 0.4, 2)
    a.flat(rr(-12, -34, 10, 34, 3), '#7CB0E4')
    a.flat(rr(2, -34, 10, 34, 3), '#7CB0E4')
    a.clay(rr(-17, -78, 34, 48, 9), ('#FF7A70', '#DC2A3A', '#8E1228'), soft=5)
    a.line('M-14 -76L14 -36M14 -76L-14 -36', '#FFFFFF', 5)
    a.flat(el(0, -88, 12, 12), '#F6C8A4')
    a.clay(blob([(-17, -92), (-18, -122), (0, -136), (18, -122), (17, -92), (0, -98)]), ('#6A6080', '#2E2640', '#141020'), soft=5)
    a.pipe('M23 -104V-12', OAK, 4)
    a.end()


def garden(a):
    a.flat(rr(-350, 92, 700, 130, 0), a.lin([(0, '#B4E48A'), (1, '#5CB85A')], 0, 0, 0, 1))
    a.flat(poly([(-40, 92), (40, 92), (130, 220), (-130, 220)], 2), '#F8E4B8')
    for s in (-1, 1):
        a.line(f'M{s * 40} 92L{s * 130} 220', '#D8B888', 5, 0.6)
    sights(
        a,
        *[
            (f'map/{name}', s * x, y, w)
            for s in (-1, 1)
            for name, x, y, w in (
                ('street-hedge', 130, 118, 110),
                ('street-hedge', 250, 118, 110),
                ('bush-rose', 128, 152, 64),
                ('bush-rose', 196, 158, 70),
                ('street-planter', 92, 176, 50),
                ('bush-lavender', 270, 172, 74),
            )
        ],
    )


def clouds(a):
    sights(a, ('map/cloud-1', -230, -80, 130), ('map/cloud-2', 236, -112, 120))


NOON = ('#8CB8F8', '#D4E4FF', '#FFF0F0')
FRAME = ('#FFF8DC', '#F0D48A', '#A8803C')
D['castle'] = window(
    NOON,
    lambda a: (
        clouds(a),
        sights(
            a,
            ('map/tree-round', -262, 104, 120),
            ('map/tree-tall', -196, 104, 80),
            ('map/tree-tall', 196, 104, 80),
            ('map/tree-round', 262, 104, 120),
        ),
        castle(a, 0, 98),
        garden(a),
        guard(a, -64, 150, 0.82),
        guard(a, 64, 150, 0.82),
    ),
    FRAME,
    False,
)
D['castle-garden'] = window(
    NOON,
    lambda a: (
        clouds(a),
        sights(a, ('map/tree-round', -280, 104, 130), ('map/tree-tall', -20, 104, 84)),
        castle(a, 176, 96),
        sights(a, ('landmark/sight-bandstand', -150, 108, 170)),
        garden(a),
        sights(a, ('landmark/sight-fountain', 0, 176, 130)),
        guard(a, -92, 174, 0.8),
    ),
    FRAME,
    False,
)
D['garland'] = hung(
    lambda a, i, x: (a.clay('M-30 -6H30L24 34L0 22L-24 34Z', (ROYAL, ROSE)[i % 2], soft=6), crown(a, 0, 18, 0.42)), 74, GILT
)
D['portrait'] = drawn(
    lambda a: (
        a.vol(el(0, 0, 54, 68), GILT, edge=9),
        a.flat(el(0, 0, 42, 56), '#8A70C8'),
        within(
            a,
            el(0, 0, 42, 56),
            lambda: (
                a.clay(blob([(-40, 70), (-34, 34), (0, 22), (34, 34), (40, 70)]), BERRY, soft=6),
                a.clay(el(0, -2, 22, 26), ('#FFE4CC', '#F6C8A4', '#C88A6C'), soft=5),
                a.flat('M-24 -6C-30 -40 30 -40 24 -6C14 -22 -14 -22 -24 -6Z', '#F4E8E0'),
                a.flat(el(-8, 0, 2.6), '#3A2440'),
                a.flat(el(8, 0, 2.6), '#3A2440'),
                a.line('M-6 11Q0 16 6 11', '#B0404E', 2.6),
            ),
        ),
        crown(a, 0, -26, 0.6),
    ),
    560,
    640,
)
D['cake-tower'] = drawn(
    lambda a: (
        a.drop(2, -2, 56, 10, 0.34, 5),
        a.vol(el(0, -8, 52, 13), GILT, edge=4),
        [
            (
                ring_(a, 0, -18 - i * 17, 44 - i * 6, 15, COOKIE, 0.36),
                a.line(f'M{-36 + i * 5} {-18 - i * 17}q6 9 12 0t12 0t12 0t12 0t12 0', ICING[1], 3.6),
            )
            for i in range(6)
        ],
        flag(a, 2, -156, 24),
        a.pipe('M0 -112V-156', GILT, 3),
    ),
    560,
    640,
)  # the cake of rings for great days
D['berry-pudding-bubble'] = drawn(lambda a: (embed(a, compote(), 0, 6), a.group('translate(0 -4) scale(.96)'), pudding(a), a.end()))
D['table-end'] = table_end('flowers -20 white', 'clock 90')

save_restaurant('057-royal-pastry', D, sys.argv[1:])
