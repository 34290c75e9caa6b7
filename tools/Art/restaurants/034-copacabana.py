"""The beach kiosk: meat off the skewer, cod fritters, pasties, coconut water."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.brazil import BLUE, CLAY, OIL, PORCELAIN, TIN, YELLOW, crumb_heap, oil_pot, promenade, seething, surface
from food.cookshop import drawn, filled, flames, piece, piled
from food.islands import hibiscus, sea_view, umbrella
from food.keepsakes import table_end
from food.shapes import bead, bottle, capsule, citrus, dice, dome, grooves, hsh, leaf, parsley, ring_, round_, scatter, specks, tube, wedge
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, sights, within

MEAT = ('#E08A5A', '#A4502E', '#5A2418')
RAW = ('#FF9C94', '#E2505A', '#A02A42')
FAT = ('#FFF6DC', '#FFD99A', '#C88A4A')
HEN = ('#FFD27A', '#EE9A34', '#A4540F')
RAW_HEN = ('#FFE6DA', '#F9C2AE', '#D88A7C')
PASTRY = ('#FFEDB0', '#F8C258', '#C07A20')
RAW_PASTRY = ('#FFFDF0', '#FBEFD0', '#D8BE90')
COCO = ('#D4F08A', '#7CC242', '#35801F')
FLESH = ('#FFFFFF', '#F6FAF2', '#C4D6CC')
D = {}


# Barbecue


def picanha_slice(a, x, y, turn, k=1, meat=MEAT, fat=FAT, marks=True):
    """A thick slice, bent on the skewer, with its rim of fat."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    outer = blob([(-50, 16), (-46, -16), (-24, -36), (6, -40), (34, -28), (50, 2), (46, 24), (22, 28), (2, 22), (-24, 30)])
    a.cast(outer, 2, 6, 4, 0.36)
    a.clay(outer, fat, soft=7)
    inner = blob([(-38, 18), (-34, -8), (-16, -22), (6, -25), (26, -16), (38, 6), (36, 20), (18, 21), (0, 15), (-22, 23)])
    a.clay(
        inner, meat, soft=9, light=0.6, inside=(lambda: grooves(a, 0, 0, 70, 40, 4, -20, width=6, opacity=0.55, step=20)) if marks else None
    )
    a.gloss(-14, -12, 12, 4, -30, 0.7)
    a.end()


def picanha(meat=MEAT, fat=FAT, marks=True, k=1):
    a = Food()
    for x, y, turn in ((-38, -30, -16), (34, -32, 14), (-2, -6, -4)):
        picanha_slice(a, x, y, turn, 1.06 * k, meat, fat, marks)
    return a


def linguica(c='sausage', cuts=4):
    a = Food()
    for x, y, bend in ((-4, -44, -16), (4, -16, -16), (0, 12, -14)):
        tube(a, x - 62, y + 4, x + 62, y - 2, 30, c, cuts, bend)
    return a


def thigh(a, x, y, turn, k=1, c=HEN):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    capsule(a, 34, 2, 66, 10, 13, 'bone')
    a.ball(68, 5, 8, 'bone')
    a.ball(66, 15, 8, 'bone')
    d = blob([(-44, -4), (-34, -26), (-6, -32), (24, -18), (42, 0), (38, 14), (12, 22), (-22, 24)])
    a.cast(d, 2, 5, 4, 0.35)
    a.clay(
        d,
        c,
        soft=12,
        inside=lambda: (
            [a.flat(el(u, v, 5, 3.4), '#A2501C', 0.5, 1) for u, v in ((-20, 4), (2, -14), (14, 6), (-8, 14))] if c == HEN else None
        ),
    ).gloss(-14, -16, 14, 5, -20)
    a.end()


def thighs(c=HEN):
    a = Food()
    for x, y, turn in ((-26, -42, -8), (26, -30, 10), (-10, -2, 4)):
        thigh(a, x, y, turn, 1.06, c)
    return a


def chunks(one, k=0.62):
    """What is left on the skewer, one portion."""
    a = Food()
    embed(a, one, 0, 8, k)
    return a


def spit(pieces):
    a = Food()
    [draw(a) for draw in pieces]
    return a


def vinagrete(a, x=46, y=12, rx=44, m=46):
    dice(a, x, y, rx, 20, 18, m, ['tomato', 'onion-white', ('#B4EE7C', '#4DB648', '#1F7040'), 'tomato'], 11, 3)
    [parsley(a, x + u, y - 10 + v, 9, i) for i, (u, v) in enumerate(((-20, 0), (6, -8), (22, 4)))]


def pineapple(a, x, y, r, turn=0):
    ring_(a, x, y, r, r * 0.46, ('#FFF3A0', '#FFC932', '#D07E12'), 0.62)
    for t in range(0, 360, 40):
        u = math.radians(t + turn)
        a.line(
            f'M{n(x + math.cos(u) * r * 0.56)} {n(y - r * 0.23 + math.sin(u) * r * 0.34)}L{n(x + math.cos(u) * r * 0.94)} {n(y - r * 0.23 + math.sin(u) * r * 0.57)}',
            '#A8580E',
            4,
            0.7,
            0.6,
        )


D.update(
    {
        'picanha': picanha(),
        'picanha-raw': picanha(RAW, ('#FFFFFF', '#FFEDE0', '#E8B8A8'), False),
        'linguica': linguica(),
        'linguica-raw': linguica(('#FFB0A8', '#E8707A', '#A83A52'), 0),
        'chicken-thigh': thighs(),
        'chicken-thigh-raw': thighs(RAW_HEN),
        'picanha-portion': drawn(lambda a: picanha_slice(a, 0, 0, -78, 0.98)),
        'linguica-portion': drawn(lambda a: tube(a, -2, -34, 4, 36, 32, 'sausage', 3, 5)),
        'chicken-thigh-portion': drawn(lambda a: thigh(a, 0, -4, 62, 0.9)),
        'picanha-spit': spit(
            [lambda a, x=x: picanha_slice(a, x, 0, -78, 0.98, RAW, ('#FFFFFF', '#FFEDE0', '#E8B8A8'), False) for x in (-56, 0, 56)]
        ),
        'linguica-spit': spit(
            [lambda a, x=x: tube(a, x - 2, -34, x + 4, 36, 32, ('#FFB0A8', '#E8707A', '#A83A52'), 0, 5) for x in (-56, 0, 56)]
        ),
        'chicken-thigh-spit': spit([lambda a, x=x: thigh(a, x, -4, 62, 0.9, RAW_HEN) for x in (-56, 0, 56)]),
        'farofa': drawn(lambda a: crumb_heap(a, -62, 26, 42, 40)),
        'vinagrete': drawn(lambda a: vinagrete(a, 56, 18)),
        'grilled-pineapple': drawn(lambda a: pineapple(a, 62, -46, 42)),
    }
)


def long_grill():
    a = Food(900, 700)
    a.drop(3, -2, 318, 18, 0.4, 9)
    for x in (-270, 270):
        a.vol(rr(x - 17, -40, 34, 42, 10), 'iron', edge=6)
    a.vol(rr(-316, -132, 632, 108, 26), 'paint', edge=13, flat=0.6)
    promenade(a, -296, -46, 592, 18, 12)
    a.vol(rr(-322, -150, 644, 100, 26), 'trim', edge=9, flat=0.5)
    pit = rr(-304, -140, 608, 80, 18)
    a.hole(pit, 'iron', edge=12)
    chance = hsh(3)

    def coals():
        for i, (x, y) in enumerate(scatter(0, -96, 330, 46, 120, 5)):
            a.ball(
                x,
                y,
                chance.uniform(11, 17),
                (('#FFC766', '#EE7A33', '#B73A2C'), ('#8B7DAE', '#56497A', '#2F2450'), ('#FF9A4E', '#D8502C', '#7A2430'))[i % 3],
                chance.uniform(9, 13),
            )

    within(a, pit, coals)
    for x in (-101, 101):
        a.vol(rr(x - 7, -152, 14, 104, 6), 'trim', edge=4)
    return a


def grill_fire():
    a = Food(900, 400)
    embed(a, flames(286, 26))
    return a


def grill_lid():
    a = Food()
    d = rr(-97, -46, 194, 90, 26)
    a.cast(d, 2, 7, 6, 0.45)
    a.vol(d, 'steel', edge=15, flat=0.6, highlight=[(-52, -24, 30, 8, -14, 0.6)])
    a.vol(rr(-30, -26, 60, 16, 8), 'iron', edge=5)
    lock(a, 0, 0, 0.9)
    return a


def skewer():
    a = Food()
    a.pipe('M-98 0H88', 'trim', 10)
    a.flat(poly([(84, -7), (104, 0), (84, 7)], 1), '#B8C2D6')
    a.vol(rr(-124, -15, 38, 30, 13), 'trim', edge=6)
    return a


def knife():
    a = Food()
    a.vol(poly([(-10, 0), (-8, -66), (10, -74), (12, -4)], 5), ('#FFFFFF', '#D4DDEA', '#8490AC'), edge=4)
    a.vol(rr(-9, -118, 20, 48, 9), 'walnut', edge=5)
    return a


def board_():
    a = Food()
    a.drop(2, 46, 96, 14, 0.34, 5)
    a.vol(rr(78, -2, 34, 26, 12), 'walnut', edge=6)
    a.vol(el(0, 14, 96, 45), 'trim', edge=5)
    a.vol(el(0, 10, 91, 40), ('#F3C58C', '#C98A4E', '#84502A'), edge=8)
    for v in (-12, 6, 24):
        a.line(f'M-70 {v + 6}Q0 {v + 14} 70 {v + 4}', '#84502A', 2.4, 0.35)
    return a.hole(el(0, 11, 74, 29), ('#F3C58C', '#C98A4E', '#84502A'), edge=5, opacity=0.35)


def whole_pineapple(a, x, y, k=1):
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    for t in (-130, -112, -90, -68, -50):
        leaf(a, 0, -56, 46, 13, t, ('#A6E88A', '#3E9E4A', '#1C5E3A'), False)
    d = el(0, -26, 29, 36)
    a.cast(d, 2, 5, 4, 0.35)
    a.clay(
        d,
        ('#FFE27A', '#F0A828', '#A8600E'),
        soft=9,
        inside=lambda: [a.line(f'M{u - 60} -76l120 110M{u + 60} -76l-120 110', '#8E4A0C', 3, 0.55) for u in range(-60, 61, 17)],
    ).gloss(-10, -44, 7, 9)
    a.end()


D.update(
    {
        'long-grill': long_grill(),
        'grill-fire': grill_fire(),
        'grill-lid': grill_lid(),
        'skewer': skewer(),
        'knife': knife(),
        'beach-board': board_(),
        'supply-picanha': filled(board, 196, piled(D['picanha-raw'], 0.72, ((0, 0.2, 0),))),
        'supply-linguica': filled(
            basket,
            196,
            lambda a, x, y, rx, ry: [
                tube(a, x - 52, y + v, x + 52, y + v - 4, 22, ('#FFB0A8', '#E8707A', '#A83A52'), 0, -12) for v in (-14, 2, 18)
            ],
        ),
        'supply-chicken-thigh': filled(chest, 190, piled(D['chicken-thigh-raw'], 0.62, ((0, 0.34, 0),))),
        'supply-farofa': filled(bowl, 190, lambda a, x, y, rx, ry: crumb_heap(a, x, y + ry * 0.6, rx * 0.86, 44), c=CLAY, h=0.42),
        'supply-vinagrete': filled(bowl, 190, lambda a, x, y, rx, ry: vinagrete(a, x, y + 4, rx * 0.8, 90), c=BLUE, h=0.42),
        'supply-grilled-pineapple': filled(
            crate,
            190,
            lambda a, x, y, rx, ry: [whole_pineapple(a, x + u, y + v, k) for u, v, k in ((-46, 14, 0.8), (6, 8, 0.9), (54, 16, 0.78))],
        ),
    }
)


# Cod fritters


def fritter(a, x, y, r, c=('#FFDA84', '#E8A034', '#9A5412')):
    piece(a, blob(round_(x, y, r, r * 0.86, 0.06, x)), c, 8)
    specks(a, x, y, r * 0.7, r * 0.56, 9, '#8E4A10', 2.6, int(x + 90))
    specks(a, x, y, r * 0.7, r * 0.56, 5, '#4DA04A', 3, int(x + 91))
    a.gloss(x - r * 0.34, y - r * 0.4, r * 0.3, r * 0.14)


def fritters(k=1, c=('#FFDA84', '#E8A034', '#9A5412'), garnish=False):
    a = Food()
    [fritter(a, x * k, y * k, 29 * k, c) for x, y in ((-30, -32), (28, -34), (-54, -2), (0, -8), (54, -4), (-26, 20), (30, 20))]
    if garnish:
        wedge(a, 72, 22, 24, 'lime', -16)
        parsley(a, -4, -58, 16, 3)
    return a


def tin_plate():
    a = Food()
    a.drop(2, 40, 88, 13, 0.34, 5)
    a.vol(el(0, 14, 92, 42), 'trim', edge=5)
    a.vol(el(0, 10, 87, 38), TIN, edge=7)
    a.line(el(0, 10, 76, 31), '#3566DC', 4, 0.8)
    return a.hole(el(0, 11, 66, 25), TIN, edge=5, opacity=0.4)


D.update(
    {
        'cod-fritters': fritters(0.94, garnish=True),
        'cod-fritters-grill': fritters(0.94),
        'cod-fritters-raw': fritters(0.94, ('#FFFDF0', '#F4EACC', '#C8B48A')),
        'cod-fryer': oil_pot(108, 'paint', 74, pattern=lambda a: promenade(a, -104, 44, 208, 20, 5)),
        'oil': surface(98, 36, OIL, 7),
        'oil-bubbles': seething(86, 30),
        'tin-plate': tin_plate(),
    }
)


# Pasties


def pastel(c=PASTRY, done=True):
    a = Food()
    a.group('rotate(-7)')
    edge = [(-82, -36), (-40, -42), (0, -38), (42, -43), (82, -36), (86, 0), (82, 34), (40, 40), (0, 36), (-42, 41), (-82, 34), (-86, 0)]
    a.slab([(x, y * 0.86 - 12) for x, y in edge], 6, c, soft=9)
    dome(a, 0, 2, 60, 46, c, 0.38, shadow=0)
    for x in range(-74, 76, 14):
        a.line(f'M{x} -44v9M{x} 14v9', c[2], 4, 0.7)
    for y in range(-30, 12, 14):
        a.line(f'M-82 {y}h9M73 {y}h9', c[2], 4, 0.7)
    if done:
        for i, (x, y) in enumerate(scatter(0, -16, 56, 24, 15, 5)):
            bead(a, x, y, 5 + i % 4 * 2, 4 + i % 3 * 1.6, ('#FFF6CC', '#FFD980', '#C88428'))
    a.end()
    return a


def chilli(a):
    a.line('M-58 -30Q-38 -56 -22 -26T14 -26T48 -30T66 -26', SHADE, 13, 0.22, 2)
    a.pipe('M-60 -34Q-40 -60 -24 -30T12 -30T46 -34T66 -30', ('#FF8A6E', '#EA2E22', '#9A1218'), 11)


def wave_plate():
    a = Food()
    a.drop(2, 42, 96, 14, 0.34, 5)
    a.vol(el(0, 14, 102, 46), 'trim', edge=5)
    a.vol(el(0, 10, 97, 42), PORCELAIN, edge=7)
    for t in range(0, 360, 20):
        u = math.radians(t)
        a.flat(
            el(math.cos(u) * 84, 10 + math.sin(u) * 35, 9, 4.4),
            '#2E2A3E',
            0.95,
            0,
            f' transform="rotate({t + 30} {n(math.cos(u) * 84)} {n(10 + math.sin(u) * 35)})"',
        )
    return a.hole(el(0, 11, 70, 28), PORCELAIN, edge=5, opacity=0.3)


def sauce_bottles(a):
    for x, k in ((-30, 0.78), (28, 0.92)):
        a.group(f'translate({x} 0) scale({k})')
        bottle(a, ('#FF8A6E', '#EA2E22', '#9A1218'), 'herb', 'paper', 66, 172)
        a.group('translate(0 -62) rotate(-30)')
        leaf(a, -16, 0, 32, 12, 0, 'chilli', False, False)
        a.end()
        a.end()


D.update(
    {
        'pastel': pastel(),
        'pastel-raw': pastel(RAW_PASTRY, False),
        'chilli-sauce': drawn(chilli),
        'lime-wedges': drawn(lambda a: (wedge(a, 56, 22, 26, 'lime', -12), wedge(a, 74, -4, 24, 'lime', 24))),
        'pasty-pan': oil_pot(90, YELLOW, 44, False),
        'pan-oil': surface(80, 30, OIL, 5),
        'pan-bubbles': seething(70, 24, 26),
        'wave-plate': wave_plate(),
        'supply-pastel': filled(board, 192, piled(pastel(RAW_PASTRY, False), 0.68, ((-0.06, -0.2, -4), (0.06, 0.5, 3)))),
        'supply-chilli-sauce': drawn(sauce_bottles),
        'supply-lime-wedges': filled(
            crate,
            186,
            lambda a, x, y, rx, ry: [
                (bead(a, x + u, y + v, 24, 22, ('#DDF59A', '#8ECB3E', '#3E7E22')), a.gloss(x + u - 8, y + v - 9, 6, 3))
                if i % 3
                else citrus(a, x + u, y + v, 23, 'lime', 0.8, 4)
                for i, (u, v) in enumerate(((-46, -8), (0, -14), (46, -8), (-24, 14), (24, 14)))
            ],
        ),
    }
)


# Coconut water

NUT = 'M-36 -8C-52 -30 -50 -70 -34 -84H34C50 -70 52 -30 36 -8C26 2 -26 2 -36 -8Z'


def coconut():
    a = Food()
    a.drop(2, -1, 42, 10, 0.36, 4)
    a.clay(
        NUT,
        COCO,
        soft=14,
        inside=lambda: [a.line(f'M{x} -90Q{n(x * 1.4)} -44 {n(x * 0.8)} 2', '#35801F', 3, 0.3) for x in (-26, -9, 9, 26)],
    )
    a.gloss(-28, -54, 5, 14, 10, 0.7)
    a.vol(el(0, -84, 35, 12), FLESH, edge=4)
    return a.hole(el(0, -83, 27, 8), ('#E8F6F4', '#A8CED4', '#5E94A4'), edge=4, opacity=0.7)


def coco_top():
    a = Food()
    a.pipe('M8 -84L26 -146L42 -150', ('#FF9AB0', '#F0406A', '#A0183E'), 9)
    hibiscus(a, -22, -92, 17)
    umbrella(a, -2, -132, 24, -14, ('#2FAE4F', '#FFD83A'))
    return a


def cart():
    a = Food(700, 900)
    a.drop(3, -4, 196, 20, 0.38, 9)
    for x in (-140, 140):
        a.vol(el(x, -26, 30), 'iron', edge=6)
        a.vol(el(x, -26, 17), 'trim', edge=4)
    a.vol(rr(-200, -66, 400, 44, 18), 'trim', edge=9)
    a.hole(rr(-186, -60, 372, 22, 10), 'steel', edge=5, opacity=0.4)
    for x in (-178, 178):
        a.vol(rr(x - 10, -200, 20, 150, 8), 'walnut', edge=5)
    a.pipe('M0 -250V-470', ('#FFFFFF', '#F0F2F8', '#A8B0C8'), 13)
    a.vol(rr(-184, -278, 368, 92, 24), 'paint', edge=12, flat=0.6, highlight=[(-130, -254, 34, 7, -4, 0.6)])
    promenade(a, -164, -216, 328, 18, 8)
    a.vol(rr(-192, -300, 384, 34, 15), 'trim', edge=7)
    for x, k in ((-140, 0.8), (-84, 0.92), (84, 0.92), (142, 0.8), (-30, 0.72), (34, 0.74)):
        a.group(f'translate({x} -290) scale({k})')
        a.clay(el(0, -30, 36, 33), COCO, soft=12).gloss(-12, -46, 9, 5)
        a.end()
    for x in (-122, 0, 122):
        a.vol(rr(x - 10, -194, 20, 22, 7), 'steel', edge=4)
    canopy = 'M-216 -398C-190 -470 -96 -508 0 -510C96 -508 190 -470 216 -398Q180 -382 144 -398Q108 -382 72 -398Q36 -382 0 -398Q-36 -382 -72 -398Q-108 -382 -144 -398Q-180 -382 -216 -398Z'
    a.cast(canopy, 2, 9, 6, 0.35)

    def panels(a):
        for i, x in enumerate(range(-216, 216, 72)):
            a.flat(f'M0 -512L{x} -380H{x + 72}Z', ('#FFD83A', '#2FAE4F')[i % 2])

    a.vol(canopy, 'honey', edge=10, inner=panels, highlight=[(-90, -468, 40, 8, -24, 0.5)])
    a.ball(0, -512, 11, 'trim')
    return a


D.update(
    {
        'coconut': coconut(),
        'coconut-filling': drawn(lambda a: a.clay(el(0, -83, 25, 7), 'fill', soft=4)),
        'coconut-front': drawn(lambda a: a.gloss(-34, -40, 3, 10, 8, 0.4)),
        'coco-top': coco_top(),
        'coconut-cart': cart(),
    }
)


# The bay


def beach(a):
    a.flat('M-340 150Q-120 96 120 132T340 118V200H-340Z', '#FFE6A6')
    a.line('M-340 146Q-120 92 120 128T340 114', '#FFFFFF', 8, 0.9, 1)


def bay(a):
    a.flat(el(200, -130, 34), '#FFF8C0', 0.95, 2)
    a.flat(el(-180, -140, 70, 22), '#FFFFFF', 0.9, 5)
    a.flat(el(60, -160, 54, 16), '#FFFFFF', 0.8, 5)
    sights(a, ('landmark/brazil', 40, 74, 330), ('map/boat-sail', -176, 106, 84), ('map/boat-sail', 262, 92, 62))
    beach(a)
    sights(a, ('map/tree-palm', -270, 196, 150), ('~map/tree-palm-lean', 276, 200, 130))


def strand_view(a):
    a.flat(el(-200, -120, 36), '#FFF8C0', 0.95, 2)
    a.flat(el(140, -150, 80, 22), '#FFFFFF', 0.9, 5)
    sights(
        a,
        ('map/hill-green', 210, 66, 330),
        *[(f'map/house-tower-{i % 3 + 1}', x, 68, 74) for i, x in enumerate((96, 150, 204, 258, 312))],
        ('map/boat-speed', -70, 96, 90),
    )
    beach(a)
    sights(
        a,
        ('map/beach-parasol-1', -150, 176, 90),
        ('map/beach-parasol-2', 30, 180, 84),
        ('map/tree-palm', -276, 196, 170),
        ('~map/tree-palm', 268, 198, 156),
    )


def boards_():
    """Surfboards on the wall."""
    a = Food(400, 620)
    for x, turn, c in ((-34, -5, YELLOW), (36, 6, ('#FF9E8A', '#F0503E', '#A4202A'))):
        a.group(f'translate({x} 0) rotate({turn})')
        d = 'M0 -136C34 -90 36 60 18 124Q0 138 -18 124C-36 60 -34 -90 0 -136Z'
        a.cast(d, 3, 7, 5, 0.35)
        a.vol(d, c, edge=8, inner=lambda a: (a.flat(rr(-5, -150, 10, 300, 4), '#FFFFFF', 0.9), promenade(a, -40, 40, 80, 22, 3)))
        a.end()
    return a


SKY, SEA = ('#6CC8F8', '#BFEBFA', '#F4FBE8'), ('#3FC0DC', '#A8EAE4')
D.update({'bay': sea_view(SKY, SEA, bay, PORCELAIN), 'strand': sea_view(SKY, SEA, strand_view, PORCELAIN), 'surfboards': boards_()})

D['table-end'] = table_end('maracas -80', 'flowers 36 honey')

save_restaurant('034-copacabana', D, sys.argv[1:])
