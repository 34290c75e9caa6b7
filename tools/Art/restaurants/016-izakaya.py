"""The izakaya: skewers from the charcoal grill, octopus balls and gyoza, chilled tofu, warm sake."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, rr, tub
from clay.ramps import SHADE
from food.cookshop import CEDAR, CHINA, COPPER, GREENS, LACQUER, RED, VERMILION, WALNUT, drawn, filled, flames, hung, piece, piled
from food.shapes import bead, bottle, citrus, grooves, hsh, leaf, pour, round_, scatter
from food.station import lock
from food.ware import board, bowl, embed, liquid, within
from kitchen.parts import foot, knob

GRILLED = ('#FFD488', '#E4963C', '#A0521E')
RAW = ('#FFE6DC', '#FBB4A6', '#D47C84')
CLAY = ('#FBE6C4', '#E2BE8C', '#A87C56')
STRAW = ('#FFF2C8', '#EBCB88', '#B48C4C')
TOFU = ('#FFFFFF', '#FFFBEC', '#D8CCB0')
INDIGO = ('#7F92E8', '#4353B4', '#262C74')
D = {}


# Two skewers side by side. Leek and pepper go between the meat.

ROWS = ((4, -34), (-4, 10))
MEAT = (-62, 2, 66)


def on_both(draw):
    a = Food()
    for x, y in ROWS:
        a.group(f'translate({x} {y}) rotate(-6)')
        draw(a)
        a.end()
    return a


def chunk(x):
    return blob(round_(x, 0, 29, 23, 0.1, x))


def skewer_of(raw):
    def draw(a):
        a.line('M-100 8H100', SHADE, 8, 0.3, 3)
        a.pipe('M-108 0H106', CEDAR, 7)
        for x in MEAT:
            piece(
                a, chunk(x), RAW if raw else GRILLED, 8, inside=lambda: raw or grooves(a, x, 0, 0, 22, 2, 24, width=5, opacity=0.6, step=17)
            )
            a.gloss(x - 9, -9, 7, 3)

    return draw


def leek(a, x=-30, y=0):
    piece(
        a,
        rr(x - 14, y - 23, 28, 46, 10),
        GREENS,
        5,
        inside=lambda: (
            a.flat(rr(x - 16, y + 2, 32, 24, 2), '#F6FFE0', 0.95, 4),
            [a.line(f'M{x + u} {y - 22}v44', '#2C7A3A', 1.6, 0.45) for u in (-6, 1, 8)],
        ),
    )


def pepper(a, x=34, y=0):
    piece(a, blob([(x - 13, y - 23), (x + 12, y - 24), (x + 17, y), (x + 12, y + 23), (x - 13, y + 22), (x - 11, y)]), RED, 6)
    a.shine(f'M{x - 3} {y - 15}q4 10 1 20', 3.4)


def tare(a):
    for x in MEAT:
        a.flat(blob(round_(x, -3, 21, 13, 0.16, x)), '#8A3414', 0.72, 1.5)
        a.shine(f'M{x - 14} -6q8 -8 19 -6', 3.4, 0.9)
        for u, v in ((-8, 3), (6, -2), (11, 6)):
            bead(a, x + u, v, 3.2, 2, 'white', u * 9, 0)


def konro(half, glow=False):
    """The long clay grill; (0, 0) is the middle of its coals."""
    a = Food(900, 520)
    pit = rr(-half + 14, -56, 2 * half - 28, 102, 12)

    def coals():
        chance = hsh(2)
        for row in range(5):
            for x in range(-half + row % 2 * 22, half, 46):
                a.group(f'translate({x} {-50 + row * 23}) rotate({chance.randint(-16, 16)})')
                a.add(
                    f'<path d="{rr(-20, -9, 40, 18, 7)}" fill="{a.lin(list(zip((0, 0.5, 1), ("#E0522E", "#70222E", "#38162E") if glow else ("#776A98", "#463A66", "#281E44"))), 0, 1, 0, 0)}"/>'
                )
                a.end()
        for y in (-36, 26):
            a.pipe(f'M{-half} {y}H{half}', 'steel', 7)

    if glow:
        a.flat(pit, '#F0602A')
        within(a, pit, coals)
        return a
    a.drop(2, 118, half, 12, 0.36, 6)
    for x in (-half + 50, half - 50):
        foot(a, x, 102, 46, 20)

    def waves(a):
        for x in range(-half + 4, half + 20, 44):
            for r in (22, 14, 6):
                a.line(f'M{x - r} 104a{r} {r} 0 0 1 {2 * r} 0', INDIGO[1], 3.4, 0.9)

    a.vol(rr(-half, 20, 2 * half, 90, 14), CLAY, edge=9, inner=waves)
    a.vol(rr(-half, 50, 2 * half, 22, 4), 'paint', edge=3)
    rim = rr(-half - 2, -68, 2 * half + 4, 126, 18)
    a.cast(rim, 0, 4, 3, 0.35)
    a.vol(rim, 'trim', edge=7, flat=0.4)
    a.hole(pit, 'iron', edge=12)
    within(a, pit, coals)
    return a


def hood(width):
    a = Food()
    top = rr(-width / 2, -62, width, 112, 16)
    a.cast(top, 2, 5, 4, 0.4)
    a.vol(top, 'steel', edge=10, flat=0.6)
    lock(a, 0, -16, 0.9)
    return a


def brush():
    """Its tip is (0, 0)."""
    a = Food()
    a.group('rotate(32)')
    a.pipe('M0 -64V-138', CEDAR, 15)
    a.clay(
        poly([(-24, -52), (24, -52), (30, 0), (-30, 0)], 8),
        STRAW,
        soft=5,
        inside=lambda: (
            a.flat(rr(-34, -26, 68, 30, 2), '#7A2E12', 0.95, 3),
            [a.line(f'M{x} -52L{x * 1.25} 0', '#54300F', 1.6, 0.4) for x in range(-18, 19, 9)],
        ),
    )
    a.vol(rr(-27, -70, 54, 24, 7), VERMILION, edge=4)
    a.end()
    return a


def crock():
    a = Food()
    a.drop(2, -2, 56, 12, 0.38, 5)
    a.clay(
        blob([(-40, -2), (-64, -52), (-48, -108), (0, -114), (48, -108), (64, -52), (40, -2), (0, 3)]),
        WALNUT,
        soft=15,
        inside=lambda: a.flat(
            'M-70 -120H70V-70Q56 -50 46 -72Q34 -40 20 -70Q4 -54 -10 -72Q-26 -34 -38 -70Q-52 -56 -70 -72Z', '#F3DDB0', 0.95, 1
        ),
    )
    a.vol(el(0, -110, 52, 18), 'trim', edge=4)
    liquid(a, 0, -112, 44, 13, ('#B45A28', '#6A2610', '#3C140C'), swirl=False)
    return a.pipe('M12 -112L40 -172', CEDAR, 12)


def long_plate():
    a = Food()
    a.drop(2, 38, 106, 12, 0.34, 5)
    a.vol(rr(-112, -44, 224, 90, 16), 'trim', edge=5)
    return a.vol(rr(-108, -44, 216, 82, 14), ('#D8F4E8', '#96CDBE', '#4E8C8C'), edge=7).hole(
        rr(-94, -34, 188, 60, 9), ('#E4FAF0', '#B4E0D2', '#7AB4AC'), edge=4, opacity=0.25
    )


def skewer_board():
    a = Food()
    a.drop(2, 42, 106, 12, 0.34, 5)
    a.vol(rr(-110, -36, 220, 84, 12), WALNUT, edge=5)
    a.vol(
        rr(-110, -50, 220, 86, 12),
        CEDAR,
        edge=6,
        inner=lambda a: [a.line(f'M-112 {y}Q0 {y + 7} 112 {y - 2}', CEDAR[2], 2, 0.3) for y in (-32, -12, 6, 22)],
    )
    for x in (-110, 98):
        a.vol(rr(x, -50, 12, 92, 5), 'trim', edge=3)
    return a


D.update(
    {
        'chicken-skewers': on_both(skewer_of(False)),
        'chicken-skewers-raw': on_both(skewer_of(True)),
        'leek': on_both(leek),
        'red-pepper': on_both(pepper),
        'tare': on_both(tare),
        'lemon-half': drawn(lambda a: (leaf(a, -50, -62, 54, 20, -14), citrus(a, -66, -68, 33, k=0.9))),
        'konro': konro(362),
        'konro-glow': konro(362, True),
        'konro-small': konro(130),
        'konro-shut': hood(228),
        'brush': brush(),
        'sauce-crock': crock(),
        'long-plate': long_plate(),
        'skewer-board': skewer_board(),
    }
)


# From the griddle


def octopus_ball(a, x, y, raw):
    def top():
        if raw:
            return bead(a, x + 2, y - 12, 9, 7, ('#FFB0B8', '#D8506C', '#8E2850'))
        a.flat(blob(round_(x, y - 14, 23, 14, 0.18, x)), '#6A2A14', 0.9, 1.2)
        a.shine(f'M{x - 14} {y - 16}q7 -8 17 -6', 3.2, 0.85)

    piece(a, el(x, y, 29, 27), ('#FFFDF0', '#FBEEC4', '#D8BC84') if raw else GRILLED, 10, after=top)


def octopus_balls(raw):
    a = Food()
    for x, y in ((-44, -36), (8, -40), (58, -34), (-56, -2), (-2, -2), (50, 0)):
        octopus_ball(a, x, y, raw)
    if not raw:
        a.pipe('M60 -50L84 -92', CEDAR, 5)
    return a


def gyoza_piece(a, x, y, raw, turn=-38):
    a.group(f'translate({x} {y}) rotate({turn})')

    def seared():
        if not raw:
            a.flat(el(0, 20, 48, 17), '#C8701E', 0.95, 4)
            a.flat(el(0, 22, 30, 7), '#7A3414', 0.8, 3)
        for u in (-28, -14, 0, 14, 28):
            a.line(f'M{u * 1.1} {-28 + abs(u) * 0.3}q-6 8 -3 {20 - abs(u) * 0.2}', '#C8A878', 3, 0.8, 0.5)

    piece(
        a,
        blob([(-52, 14), (-38, -14), (0, -28), (38, -14), (52, 14), (0, 23)]),
        TOFU if raw else ('#FFFDF0', '#FCEBC0', '#D8AC6C'),
        8,
        inside=seared,
    )
    a.end()


def gyoza(raw):
    a = Food()
    for x in (-48, -2, 44):
        gyoza_piece(a, x, -22, raw, -52)
    return a


def mayonnaise():
    a = Food()
    zigzag = 'M-72 -12L-50 -52L-40 -2L-14 -56L-4 -2L22 -56L32 -2L56 -48L66 -8'
    a.group('translate(1 3)')
    a.line(zigzag, SHADE, 11, 0.45, 2)
    a.end()
    return a.pipe(zigzag, ('#FFFFFF', '#FFF8C8', '#E4C860'), 9.5)


def onion_rings(a, x, y, rx, ry, count):
    for u, v in scatter(x, y, rx, ry, count):
        a.pipe(el(u, v, 8, 6), GREENS, 6)
    return a


def teppan(shut=False):
    a = Food()
    a.drop(2, 120, 106, 11, 0.36, 6)
    foot(a, -76, 104, 30, 20)
    foot(a, 76, 104, 30, 20)
    a.vol(rr(-112, 30, 224, 82, 16), 'paint', edge=9)
    knob(a, -74, 84, 12)
    knob(a, 74, 84, 12, turn=40)
    a.hole(rr(-46, 72, 92, 24, 10), 'iron', edge=5)
    rim = rr(-114, -68, 228, 124, 18)
    a.cast(rim, 0, 4, 3, 0.35)
    a.vol(rim, 'trim', edge=6, flat=0.4)
    a.vol(rr(-104, -60, 208, 106, 12), LACQUER, edge=7, highlight=[(-50, -36, 40, 6, -6, 0.25)])
    return embed(a, hood(212)) if shut else a


def teppan_glow():
    a = Food()
    a.flat(el(0, -6, 88, 40), '#FF6A30', 0.55, 9)
    embed(a, flames(27, 20), 0, 94)
    return a


def boat():
    a = Food()
    a.drop(2, 36, 92, 13, 0.34, 5)
    hull = blob([(-110, -22), (-60, -46), (60, -46), (110, -22), (78, 32), (0, 42), (-78, 32)])
    a.vol(hull, CEDAR, edge=8)
    a.hole(blob([(-96, -20), (-54, -38), (54, -38), (96, -20), (66, 18), (0, 26), (-66, 18)]), GREENS, edge=7, opacity=0.35)
    a.line('M-88 -18Q0 4 88 -18', '#DDF8B0', 2.4, 0.7)
    for side in (-1, 1):
        a.pipe(f'M{side * 98} -36L{side * 102} -2', 'trim', 9)
    return a


D.update(
    {
        'octopus-balls': octopus_balls(False),
        'octopus-balls-raw': octopus_balls(True),
        'gyoza': gyoza(False),
        'gyoza-raw': gyoza(True),
        'mayonnaise': mayonnaise(),
        'spring-onion': onion_rings(Food(), 0, -36, 46, 18, 13),
        'teppan': teppan(),
        'teppan-shut': teppan(True),
        'teppan-glow': teppan_glow(),
        'boat': boat(),
    }
)


# Tofu


def tofu_block(a, x, y, w, h):
    a.cast(rr(x - w, y - h, 2 * w, h, 10), 2, 5, 4, 0.35)
    a.clay(rr(x - w, y - h - 18, 2 * w, h + 18, 10), ('#FFFBEC', '#F2E6C8', '#C8B48C'), soft=7)
    return a.clay(rr(x - w, y - h - 30, 2 * w, 42, 10), TOFU, soft=6, shade=0.35, rim=0)


def chilled_tofu():
    a = Food()
    pour(a, round_(0, 8, 66, 17, 0.06), ('#B4682E', '#6E3214', '#40180C'), soft=5, h=2)
    leaf(a, 10, -14, 70, 26, -24)
    tofu_block(a, -6, 14, 44, 42)
    return a.pipe('M-34 -40Q-20 -50 -4 -42T20 -40Q24 -24 22 -8', ('#B4682E', '#7E3A18', '#4A1C0C'), 8)


def roe(a, x, y, rx, ry, count):
    for u, v in sorted(scatter(x, y, rx, ry, count), key=lambda at: at[1]):
        bead(a, u, v, 9, 9, ('#FFC060', '#FF6A1A', '#C82E12'))
    return a


def tofu_board():
    a = Food()
    a.drop(2, -4, 134, 15, 0.36, 6)
    for x in (-104, 74):
        a.vol(rr(x, -34, 30, 34, 6), 'trim', edge=4)
    a.vol(rr(-138, -100, 276, 80, 14), WALNUT, edge=6)
    a.vol(rr(-138, -116, 276, 80, 14), CEDAR, edge=7)
    leaf(a, -126, -64, 240, 50, -3)
    tofu_block(a, -50, -62, 62, 60)
    tofu_block(a, 44, -58, 18, 44)
    return tofu_block(a, 88, -54, 18, 38)


def tofu_knife():
    a = Food()
    blade = 'M-66 -40Q-50 -76 30 -76V-36Z'
    a.cast(blade, 2, 6, 4, 0.3)
    a.vol(blade, 'steel', edge=5, flat=0.6)
    a.line('M-56 -42L28 -39', '#FFFFFF', 3.4, 0.9)
    return a.pipe('M38 -66H84', 'paint', 18).vol(rr(28, -77, 11, 22, 3), 'trim', edge=2)


def glass_dish():
    a = Food()
    a.drop(2, 30, 78, 12, 0.34, 5)
    petals = blob([(math.cos(i * math.pi / 10) * (90 - i % 2 * 7), math.sin(i * math.pi / 10) * (40 - i % 2 * 4)) for i in range(20)])
    return (
        a.vol(el(0, 10, 80, 34), 'trim', edge=4)
        .vol(petals, INDIGO, edge=6)
        .hole(el(0, 0, 68, 27), ('#DDEBFF', '#A8C0F4', '#6F86D8'), edge=5, opacity=0.3)
    )


D.update(
    {
        'chilled-tofu': chilled_tofu(),
        'salmon-roe': roe(Food(), -6, -56, 28, 15, 15),
        'supply-chilled-tofu': tofu_board(),
        'tofu-knife': tofu_knife(),
        'glass-dish': glass_dish(),
    }
)


# Sake; (0, 0) is the foot of a flask.


def flask():
    a = Food()
    body = blob(
        [
            (-26, -2),
            (-42, -40),
            (-30, -84),
            (-13, -108),
            (-20, -134),
            (0, -136),
            (20, -134),
            (13, -108),
            (30, -84),
            (42, -40),
            (26, -2),
            (0, 2),
        ]
    )

    def painted():
        a.flat(rr(-50, -26, 100, 32, 2), INDIGO[1])
        a.flat(rr(-30, -112, 60, 9, 2), INDIGO[1])
        for x in range(-44, 45, 22):
            a.flat(el(x, -26, 11, 9), INDIGO[1])
        a.flat(el(2, -62, 14), '#EE3B3B')

    a.clay(body, CHINA, soft=11, inside=painted).gloss(-22, -62, 4, 13, 14)
    return a.vol(el(0, -134, 21, 7), CHINA, edge=2).flat(el(0, -134, 14, 4), '#E8D48C')


def sake():
    a = Food()
    a.drop(0, 0, 44, 9, 0.34, 4)
    embed(a, flask(), -8, 0)
    a.vol(basin(34, -26, 26, 28, 10, 0.5), VERMILION, edge=4)
    a.vol(el(34, -26, 26, 10), VERMILION, edge=2)
    return a.flat(el(34, -26, 20, 6.5), '#FFF3C0')


def sake_stand():
    a = Food()
    a.drop(2, 34, 54, 8, 0.36, 4)
    a.vol(tub(0, -6, 56, 50, 26, 20, 12), COPPER, edge=6)
    a.vol(el(0, -6, 57, 21), 'trim', edge=3)
    return a.hole(el(0, -6, 49, 16), ('#EAFBFF', '#B4E2F2', '#6FAFD6'), edge=4, opacity=0.3)


def cask():
    a = Food(560, 760)
    a.drop(2, -14, 160, 16, 0.36, 7)
    a.vol(rr(-176, -56, 352, 40, 10), WALNUT, edge=7)

    def straw(a):
        for x in range(-150, 151, 12):
            a.line(f'M{x} -300Q{x * 1.12} -170 {x} -40', STRAW[2], 2, 0.4)

    body = 'M-132 -282H132Q166 -170 136 -70Q0 -26 -136 -70Q-166 -170 -132 -282Z'
    a.cast(body, 2, 8, 6, 0.4)
    a.vol(body, STRAW, edge=18, flat=0.7, inner=straw)
    a.vol(el(0, -282, 134, 36), 'trim', edge=6)
    a.vol(el(0, -284, 118, 27), CEDAR, edge=5)
    label = rr(-74, -222, 148, 128, 18)
    a.cast(label, 1, 3, 3, 0.3)
    a.vol(label, 'paper', edge=4)
    a.flat(el(26, -180, 27), '#EE3B3B')
    a.flat(poly([(-64, -106), (-18, -184), (2, -184), (54, -106)], 6), INDIGO[1])
    a.flat('M-32 -160L-18 -184H2L18 -160L4 -166L-7 -156L-18 -166Z', '#FFFFFF')
    for d in ('M-142 -250Q0 -208 142 -250', 'M-143 -96Q0 -52 143 -96', 'M-100 -246Q-116 -160 -102 -68', 'M100 -246Q116 -160 102 -68'):
        a.pipe(d, 'paint', 14)
    a.pipe('M0 -52V-24', GREENS, 22)
    a.pipe('M-140 -22H140', GREENS, 22)
    for x in (-122, 0, 122):
        a.pipe(f'M{x} -18V6', GREENS, 15)
        a.vol(rr(x - 12, -35, 24, 27, 6), 'trim', edge=3)
    return a


D.update(
    {
        'sake': sake(),
        'sake-flask': drawn(lambda a: embed(a, flask(), -7, 0, 0.9)),
        'sake-stand': sake_stand(),
        'supply-sake': cask(),
        'sake-stream': Food().pipe('M0 4Q-5 50 -6 100', ('#FFFFFF', '#FFF6D0', '#DCC888'), 8),
    }
)


# What the player taps


def tub_of(a, w, fill):
    """A wooden tub with hoops."""
    r, y = w / 2, -76
    a.drop(2, -4, r * 0.92, 13, 0.38, 5)
    a.vol(
        tub(0, y, r, r * 0.9, 50, r * 0.42, 18),
        CEDAR,
        edge=8,
        inner=lambda a: [a.line(f'M{x} -80L{x * 0.9} 10', CEDAR[2], 2, 0.5) for x in range(-72, 73, 24)],
    )
    a.pipe(f'M{n(-r * 0.94)} -48Q0 6 {n(r * 0.94)} -48', 'trim', 7)
    a.vol(el(0, y, r, r * 0.42), CEDAR, edge=4)
    a.hole(el(0, y, r - 8, r * 0.42 - 6), WALNUT, edge=8)
    within(
        a,
        f'M{-w} -300H{w}V{y}H{n(r - 8)}A{n(r - 8)} {n(r * 0.42 - 6)} 0 0 1 {n(8 - r)} {y}H{-w}Z',
        lambda: fill(a, 0, y, r - 8, r * 0.42 - 6),
    )


HEAP = ((-16, -20), (20, -20), (-46, -2), (46, -2), (-16, 8), (18, 10))


def heaped(draw):
    return lambda a, x, y, rx, ry: [draw(a, x + u, y + v) for u, v in HEAP]


def tilted(draw):
    return lambda a, x, y: (a.group(f'translate({x} {y}) rotate({x + 20})'), draw(a, 0, 0), a.end())


D.update(
    {
        'supply-chicken-skewers': filled(board, 184, piled(D['chicken-skewers-raw'], 0.72, ((0, 0.1, 0),))),
        'supply-leek': filled(tub_of, 164, heaped(tilted(leek))),
        'supply-red-pepper': filled(tub_of, 164, heaped(tilted(pepper))),
        'supply-lemon-half': filled(tub_of, 164, heaped(lambda a, x, y: citrus(a, x, y, 27, k=0.85))),
        'supply-octopus-balls': filled(tub_of, 166, heaped(lambda a, x, y: octopus_ball(a, x * 0.9, y, True))),
        'supply-gyoza': filled(tub_of, 166, piled(D['gyoza-raw'], 0.84, ((0, 0.5, 0),))),
        'supply-mayonnaise': drawn(lambda a: bottle(a, ('#FFFFFF', '#FFF3B8', '#DCBC5C'), RED, w=84, h=160)),
        'supply-spring-onion': filled(
            bowl, 150, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, GREENS, swirl=False), onion_rings(a, x, y - 6, rx * 0.84, ry, 40))
        ),
        'supply-salmon-roe': filled(bowl, 156, lambda a, x, y, rx, ry: roe(a, x, y - 2, rx * 0.88, ry, 52), h=0.36),
    }
)


# The room


def lantern(a, i, x):
    colour = (VERMILION, ('#FFFDF0', '#FFE9B0', '#E8B060'))[i % 2]
    a.flat(el(0, 62, 62, 66), '#FFC860', 0.4, 14)
    a.vol(rr(-19, 4, 38, 116, 6), LACQUER, edge=3)
    a.clay(
        rr(-40, 14, 80, 96, 38),
        colour,
        soft=14,
        inside=lambda: (
            [a.line(f'M-42 {y}Q0 {y + 8} 42 {y}', colour[2], 1.8, 0.45) for y in range(22, 106, 11)],
            a.flat(el(0, 62, 18, 26), '#FFF6C0', 0.7, 8),
        ),
    )


D['lanterns'] = hung(lantern, 160, STRAW)

save_restaurant('016-izakaya', D, sys.argv[1:])
