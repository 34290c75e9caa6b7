"""The sausage stand of Munich: sausages in rolls, quark balls, apple spritzer from the barrel."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr
from clay.ramps import SHADE
from food.shapes import bead, cherry, crescent_slice, cube, dome, grooves, hsh, leaf, parsley, pour, round_, scatter, specks, swirl
from food.station import lock
from food.ware import board, bowl, crate, embed, liquid, pot, within
from kitchen.parts import foot, glass, knob, streak

CRUST = ('#FFD98E', '#E9A045', '#A85C24')
CRUMB = ('#FFF0C4', '#F3D08E', '#CE9A54')
RAW_DOUGH = ('#FFFBEF', '#F8E9CB', '#D9BC90')
KRAUT = ('#D98BE0', '#9B3FB0', '#58207A')
CHERRY = ('#FF6F88', '#D41C4A', '#850F38')
COPPER = ('#FFC49A', '#E0804A', '#96442A')
BRICK = ('#F0A27E', '#D2714E', '#94412F')
OAK = ('#E7B377', '#BE7F45', '#7C4A28')
DARK_OAK = ('#B07A48', '#80502C', '#4E2C1A')
D = {}


# The roll: its far half lies behind the sausage, its near half before it.


def open_roll():
    a = Food()
    a.drop(3, 24, 92, 20, 0.36, 6)
    a.clay(blob([(-88, -6), (-76, -42), (-36, -58), (30, -60), (74, -46), (88, -10), (60, 16), (-56, 18)]), CRUST, soft=13)
    a.clay(
        blob([(-78, -4), (-66, -32), (-30, -44), (28, -46), (66, -34), (78, -6), (50, 12), (-50, 12)]),
        CRUMB,
        soft=8,
        shade=0.7,
        rim=0.05,
        inside=lambda: (a.flat(el(0, -6, 68, 15), '#94561F', 0.75, 6), specks(a, 0, -28, 58, 11, 14, '#C9954E', 2.4)),
    )
    return a


def roll_front():
    a = Food()
    outline = blob([(-88, -2), (-60, 0), (0, 4), (60, -2), (88, -5), (82, 22), (44, 38), (-42, 39), (-82, 24)])
    a.cast(outline, 0, -3, 3, 0.3)
    a.clay(outline, CRUST, soft=13, light=0.7, inside=lambda: a.line('M-88 -2Q0 10 88 -5', '#FFF3D2', 9, 0.95, 1.6))
    a.gloss(-44, 17, 22, 4, 5, 0.55)
    for x, y in ((-16, 20), (8, 25), (30, 17), (52, 20), (-62, 22)):
        bead(a, x, y, 3.4, 2.4, 'white', x, 0)
    return a


def loaf(a, x, y, colour, size=1, turn=0):
    a.group(f'translate({x} {y}) rotate({turn}) scale({size})')
    a.drop(3, 22, 84, 13, 0.34, 5)

    def slashes():
        for at in (-42, 0, 42):
            a.flat(blob([(at - 18, -4), (at - 2, -26), (at + 18, -36), (at + 6, -14)]), '#FFF6DC' if colour == CRUST else colour[2], 0.9, 1)

    a.clay(
        blob([(-88, 0), (-70, -30), (-26, -42), (30, -42), (72, -28), (88, 0), (62, 23), (0, 28), (-62, 23)]),
        colour,
        soft=16,
        inside=slashes,
    )
    a.gloss(-58, -16, 13, 4, -30, 0.55)
    a.end()
    return a


D['roll'], D['roll-front'] = open_roll(), roll_front()
D['roll-grill'], D['roll-raw'] = loaf(Food(), 0, 0, CRUST), loaf(Food(), 0, 4, RAW_DOUGH, 0.86)


# Four sausages, told apart by colour and by shape


def link(a, colour, half=98, thick=22, bow=9, inside=None):
    top = [
        (-half + 8, -12 - thick + bow),
        (-half / 2, -14 - thick),
        (0, -17 - thick),
        (half / 2, -14 - thick),
        (half - 8, -12 - thick + bow),
    ]
    low = [(x, y + 2 * thick - 3) for x, y in reversed(top)]
    outline = blob(top + [(half + 6, -12 + bow)] + low + [(-half - 6, -12 + bow)])
    for side in (-1, 1):
        bead(a, side * (half + 7), -9 + bow, 6, 5, colour, highlight=0)
    a.cast(outline, 2, 6, 3.5, 0.36)
    a.clay(outline, colour, soft=thick * 0.55, shade=0.85, light=0.7, inside=inside, axis=(0, 0, 0.1, 1))
    a.shine(f'M{-half * 0.74} {-12 - thick * 0.42}Q{-half * 0.45} {-17 - thick * 0.62} {-half * 0.1} {-18 - thick * 0.6}', 4.5, 0.7)
    return a


def bratwurst(raw):
    a = Food()
    if raw:
        return link(a, ('#FFD9C8', '#F2A996', '#C4706C'), inside=lambda: specks(a, 0, -14, 88, 14, 26, '#FFF1E8', 2.6, opacity=0.8))
    return link(a, ('#E8A058', '#B4602A', '#682C18'), inside=lambda: grooves(a, 0, -14, 0, 30, 6, 28, width=8, step=29))


def white_sausage(raw):
    a = Food()

    def skin():
        if not raw:
            grooves(a, 0, -14, 0, 30, 4, 28, '#A85A22', 9, 0.8, 38)
        specks(a, 0, -14, 74, 17, 20, '#5FA84A', 3, 3, 0.85)

    return link(a, ('#FBDCE6', '#E2A8BE', '#A06A8C') if raw else ('#FFFBE0', '#FAE2A8', '#BE8A46'), 86, 26, 13, skin)


def red_sausage(raw):
    a = Food()

    def crosses():
        for x in (-58, -20, 20, 58):
            cut = f'M{x - 9} -27L{x + 9} -7M{x + 9} -27L{x - 9} -7'
            a.line(cut, '#D9566A' if raw else '#7A1420', 4 if raw else 8, 0.8, 0.6)
            if not raw:
                a.line(cut, '#FFC9A8', 3.6, 0.95)

    return link(a, ('#FFB4B8', '#F77F8E', '#C44A68') if raw else ('#FF8660', '#E2352C', '#8E1626'), 102, 20, 5, crosses)


def snail(raw):
    a = Food()
    colour = ('#FFE2CE', '#EDB9A0', '#BC8070') if raw else ('#C98650', '#84441F', '#431C12')
    a.drop(2, 4, 72, 22, 0.36, 5)
    a.pipe('M-96 -8L96 -46', ('#FFF0CC', '#EFCB8E', '#B98A4C'), 7)
    turns = [(math.cos(t) * (5 + t * 3.75), -26 + math.sin(t) * (5 + t * 3.75) * 0.66) for t in (i * 0.16 for i in range(101))]
    coil = 'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in turns)
    a.group('translate(0 7)')
    a.line(coil, colour[2], 22)
    a.end()
    a.pipe(coil, colour, 19)
    if not raw:
        for x, y in turns[20::7]:
            a.flat(el(x, y, 4.5, 2.6), '#2E120C', 0.55, 1)
    a.shine('M-44 -44Q-32 -56 -12 -58', 3.4, 0.7)
    return a


SAUSAGES = {'bratwurst': bratwurst, 'white-sausage': white_sausage, 'red-sausage': red_sausage, 'snail': snail}
for name, draw in SAUSAGES.items():
    D[name], D[name + '-raw'] = draw(False), draw(True)


def mustard():
    a = Food()
    zigzag = 'M-66 -16Q-56 -42 -45 -24T-23 -24T-1 -25T21 -25T43 -24T64 -22'
    a.group('translate(1 4)')
    a.line(zigzag, SHADE, 12, 0.35, 2)
    a.end()
    return a.pipe(zigzag, ('#FFF79A', '#FFD21E', '#C98A0C'), 12)


def shreds(a, x, y, rx, ry, count, seed):
    a.clay(blob(round_(x, y, rx, ry, 0.1, seed)), KRAUT, soft=7)
    chance = hsh(seed)
    for u, v in scatter(x, y - 2, rx * 0.86, ry * 0.86, count, seed):
        a.group(f'translate({n(u)} {n(v)}) rotate({chance.randint(-70, 70)})')
        a.pipe('M-13 3Q0 -8 13 3', KRAUT, 6.5)
        a.end()


def cabbage():
    a = Food()
    for seed, (x, y) in enumerate(((-52, -54), (52, -56), (0, -64))):
        shreds(a, x, y, 38, 22, 18, seed)
    parsley(a, 4, -82, 14)
    return a


D['mustard'], D['red-cabbage'] = mustard(), cabbage()


# Quark balls

BALLS = ((-4, -34), (-40, -6), (38, -6), (-1, 8))


def ball(a, x, y, raw, r=29):
    sugar = lambda: raw or specks(a, x - 2, y - r * 0.7, r * 0.8, r * 0.6, 26, '#FFFFFF', 1.9, x, 0.9)
    a.cast(el(x, y - r * 0.4, r), 2, 6, 4, 0.34)
    a.clay(
        blob(round_(x, y - r * 0.5, r, r * 0.95, 0.03, x)),
        RAW_DOUGH if raw else ('#FFD878', '#E89A30', '#A3561C'),
        soft=r * 0.36,
        after=sugar,
    )
    a.gloss(x - r * 0.36, y - r, r * 0.24, r * 0.12, -28, 0.6)
    return a


def balls(raw):
    a = Food()
    for x, y in BALLS:
        ball(a, x, y, raw)
    return a


def cherries():
    a = Food()
    pour(
        a,
        [
            (-32, -58),
            (-16, -76),
            (12, -76),
            (28, -58),
            (34, -40),
            (50, -30),
            (48, -14),
            (36, -18),
            (22, -24),
            (14, -4),
            (2, 2),
            (-6, -20),
            (-24, -26),
            (-36, -10),
            (-48, -18),
            (-38, -38),
        ],
        CHERRY,
        soft=7,
    )
    cherry(a, -2, -76, 15)
    leaf(a, 8, -80, 30, 12, -24)
    return a


D['quark-balls'], D['quark-balls-raw'], D['quark-ball'], D['cherry-sauce'] = (
    balls(False),
    balls(True),
    ball(Food(), 0, 0, True, 20),
    cherries(),
)


# The stein; (0, 0) is its foot.

STEIN = 'M-38 -122H38L41 -12Q41 0 28 0H-28Q-41 0 -41 -12Z'


def stein():
    a = Food()
    a.drop(2, -1, 44, 9, 0.34, 4)
    a.pipe('M36 -98H50Q64 -98 64 -82V-48Q64 -32 50 -32H38', ('#FFFFFF', '#CDE9F6', '#7DB2D6'), 13)
    return a.flat(STEIN, '#DDF3FB', 0.8).flat(el(0, -122, 38, 7), '#9CC9E6', 0.8)


def stein_filling():
    a = Food()
    return a.clay(
        'M-33 -110H33L36 -20Q36 -12 26 -12H-26Q-36 -12 -36 -20Z',
        'fill',
        soft=10,
        rim=0.05,
        inside=lambda: specks(a, 0, -60, 26, 42, 12, '#FFFFFF', 2, opacity=0.7),
    )


def stein_front():
    a = Food()
    glass(a, STEIN, 6, 0.06)
    for y in (-84, -58, -32):
        for x in (-22, 0, 22):
            a.line(el(x, y, 8, 9.5), '#FFFFFF', 2.2, 0.6, 0.4)
    return a.shine('M-31 -106L-33 -22', 4, 0.8)


def stein_foam():
    a = Food()
    crescent_slice(a, 34, -140, 30, 30, ('#FFFDF0', '#FFF1C2', '#E2C484'), '#E0283C')
    froth = blob(
        [
            (-45, -118),
            (-38, -138),
            (-20, -140),
            (-6, -150),
            (14, -144),
            (32, -140),
            (44, -122),
            (36, -106),
            (18, -108),
            (2, -102),
            (-14, -106),
            (-22, -88),
            (-32, -90),
            (-36, -106),
        ]
    )
    return a.cast(froth, 1, 3, 2, 0.25).clay(froth, ('#FFFFFF', '#FFF8E4', '#DDC7A4'), soft=8)


D.update({'stein': stein(), 'stein-filling': stein_filling(), 'stein-front': stein_front(), 'stein-foam': stein_foam()})


# The barrel; (0, 0) is its foot.


def barrel():
    a = Food(520, 760)
    a.drop(3, -4, 172, 20, 0.36, 8)
    a.vol(
        rr(-158, -290, 316, 270, 22),
        DARK_OAK,
        edge=10,
        inner=lambda a: [a.line(f'M{x} -290V-20', '#4E2C1A', 3, 0.5, 1) for x in range(-105, 110, 53)],
    )
    a.flat(el(0, -196, 160, 50), SHADE, 0.5, 14)
    a.vol(rr(-170, -46, 340, 46, 16), 'paint', edge=9)
    a.vol(rr(-164, -66, 328, 34, 14), 'trim', edge=7)
    for x in range(-140, 141, 20):
        a.flat(rr(x - 3, -58, 6, 17, 3), '#4A3F69', 0.45)
    body = 'M-150 -420Q0 -468 150 -420Q176 -414 176 -330Q176 -246 150 -240Q0 -192 -150 -240Q-176 -246 -176 -330Q-176 -414 -150 -420Z'

    def staves(a):
        for y, sag in ((-396, -34), (-364, -18), (-330, 0), (-296, 18), (-264, 34)):
            a.line(f'M-180 {y}Q0 {y + sag} 180 {y}', '#6B3A20', 3.4, 0.55, 0.7)
        a.flat(el(-30, -404, 110, 14), '#FFFFFF', 0.3, 8)

    a.cast(body, 2, 9, 7, 0.4)
    a.vol(body, OAK, edge=18, flat=0.8, direction=(0, 0, 0.1, 1), inner=staves)
    for side in (-1, 1):
        for x, tall in ((146, 92), (104, 103)):
            a.pipe(f'M{side * x} {-330 - tall}Q{side * (x + 20)} -330 {side * x} {-330 + tall}', 'trim', 15)
    shield = el(0, -342, 62)
    a.cast(shield, 1, 5, 4, 0.4)
    a.vol(shield, 'paint', edge=9)
    a.vol(el(0, -342, 49), 'paper', edge=5)
    a.line('M0 -362Q1 -374 7 -379', '#6B3A20', 5)
    leaf(a, 4, -369, 26, 10, -22)
    a.clay(blob([(0, -362), (20, -367), (32, -346), (22, -316), (0, -312), (-22, -316), (-32, -346), (-20, -367)]), 'apple', soft=9).gloss(
        -15, -351, 7, 4, -50
    )
    for x in (-106, -2, 102):
        a.vol(rr(x - 9, -236, 18, 54, 7), 'honey', edge=4, flat=0.8)
        a.cast(el(x, -232, 18), 1, 4, 3, 0.4)
        a.ball(x, -232, 17, 'honey')
    return a


def tap_handle():
    a = Food()
    a.pipe('M0 0V-22', 'honey', 9)
    return a.vol(blob([(-7, -18), (-13, -44), (0, -58), (13, -44), (7, -18)]), 'paint', edge=5, flat=0.8).gloss(-4, -44, 3, 6, 10)


D['barrel'], D['tap-handle'] = barrel(), tap_handle()


# The baker's oven, three decks high; (0, 0) is where a roll lies.

MOUTH = 'M-92 34V-14Q-92 -58 -40 -58H40Q92 -58 92 -14V34Z'


def bricks(a, top, rows):
    for row in range(rows):
        for x in range(-150 + row % 2 * 25, 130, 50):
            a.vol(rr(x + 1.5, top + row * 25 + 1.5, 47, 22, 5), BRICK, edge=0, flat=0.9)


def deck(shut=False):
    a = Food()
    wall = rr(-126, -82, 252, 150, 10)
    a.cast(wall, 2, 6, 6, 0.3)
    a.vol(wall, ('#F6DCC0', '#DDB694', '#A57E62'), edge=8, inner=lambda a: bricks(a, -82, 6))
    a.cast(MOUTH, 0, 2, 6, 0.5)
    a.line(MOUTH, RAMP['trim'][2], 19)
    a.pipe(MOUTH, 'trim', 16)
    a.hole(MOUTH, ('#7A4A48', '#4E2C3C', '#2B1830'), edge=12)
    if shut:
        a.vol(MOUTH, OAK, edge=8, inner=lambda a: [a.line(f'M{x} -60V36', '#6B3A20', 3, 0.5, 0.6) for x in range(-62, 70, 31)])
        lock(a, 0, -22, 0.9)
    sill = rr(-112, 28, 224, 22, 10)
    a.cast(sill, 1, 5, 4, 0.4)
    return a.vol(sill, 'paint', edge=6)


def deck_glow():
    a = Food()
    outline = 'M-90 28V-14Q-90 -56 -40 -56H40Q90 -56 90 -14V28Z'
    a.flat(outline, a.rad([(0, '#FFE68A'), (0.55, '#FF9A34'), (1, '#D8402E')], 0.5, 0.9, 0.85))
    for x, tall in ((-74, 44), (-54, 62), (56, 58), (75, 42)):
        a.flat(f'M{x - 12} 26Q{x - 14} {20 - tall * 0.4} {x} {26 - tall}Q{x + 16} {20 - tall * 0.4} {x + 12} 26Z', '#FFF3B0', 0.85, 1.5)
    return a


def deck_door():
    a = Food()
    glass(a, 'M-90 28V-14Q-90 -56 -40 -56H40Q90 -56 90 -14V28Z', 6, 0.1, '#FFF3D0', [streak(-70, -60, 18, 90), streak(-42, -60, 7, 90)])
    return a


def oven_roof():
    a = Food()
    a.vol(rr(52, -98, 44, 70, 7), BRICK, edge=6)
    a.vol(rr(44, -108, 60, 20, 8), 'iron', edge=5)
    roof = poly([(-146, 4), (-104, -52), (104, -52), (146, 4)], 12)
    a.cast(roof, 1, 6, 5, 0.4)

    def shingles(a):
        for row, y in enumerate((-18, -36, -54)):
            for x in range(-150 + row % 2 * 15, 150, 30):
                a.vol(rr(x, y - 8, 29, 30, 12), 'paint', edge=3, flat=0.9, bounce=0)

    return a.vol(roof, 'paint', edge=6, inner=shingles)


D.update({'deck': deck(), 'deck-shut': deck(True), 'deck-glow': deck_glow(), 'deck-door': deck_door(), 'oven-roof': oven_roof()})


# The charcoal grill: places 204 apart

PIT = rr(-91, -62, 182, 104, 16)


def charcoal(a, colour):
    def lumps():
        chance = hsh(4)
        for x, y in [(x + row % 2 * 15, -56 + row * 24) for row in range(5) for x in range(-92, 100, 30)]:
            cube(a, x + chance.uniform(-4, 4), y + chance.uniform(-3, 3), chance.uniform(22, 28), colour, chance.uniform(0, 90), soft=0.3)
        for x in range(-78, 80, 26):
            a.line(f'M{x + 11} -62L{x - 5} 44', '#2B2145', 8, 0.5, 2)
            a.pipe(f'M{x + 8} -66L{x - 8} 46', ('#E4DDF2', '#9A90B8', '#4A3F69'), 6.5)

    within(a, PIT, lumps)


def grill(shut=False):
    a = Food()
    a.drop(2, 104, 96, 11, 0.36, 6)
    foot(a, -70, 88, 30, 20)
    foot(a, 70, 88, 30, 20)

    def lozenges(a):
        for x in range(-90, 91, 36):
            a.flat(poly([(x - 17, 74), (x, 58), (x + 17, 74), (x, 90)], 2), '#FFFFFF', 0.9)

    a.vol(rr(-102, 20, 204, 76, 16), 'paint', edge=9, inner=lozenges)
    rim = rr(-103, -74, 206, 128, 22)
    a.cast(rim, 0, 4, 3, 0.35)
    a.vol(rim, 'trim', edge=8, flat=0.4)
    a.hole(PIT, 'iron', edge=12)
    charcoal(a, ('#776A98', '#463A66', '#281E44'))
    if shut:
        hood = rr(-96, -78, 192, 124, 30)
        a.cast(hood, 2, 6, 5, 0.4)
        a.vol(hood, COPPER, edge=16, flat=0.7, highlight=[(-50, -52, 30, 8, -12, 0.6)])
        a.cast(rr(-36, -54, 72, 15, 7), 1, 6, 3, 0.4)
        a.vol(rr(-36, -54, 72, 15, 7), DARK_OAK, edge=4)
        lock(a, 0, -6, 0.9)
    return a


def grill_glow():
    a = Food()
    a.flat(PIT, a.rad([(0, '#FFD45E'), (0.6, '#F2662B'), (1, '#8E2438')], 0.5, 0.5, 0.72))
    charcoal(a, ('#FFB85A', '#C9482E', '#6B2038'))
    return a


def warmer():
    """A copper tray for three sausages, with a sign for their kind."""
    a = Food()
    a.drop(2, 52, 94, 12, 0.36, 6)
    a.vol(rr(-94, -20, 188, 76, 20), COPPER, edge=9, flat=0.7)
    a.vol(rr(-98, -54, 196, 90, 22), 'trim', edge=6, flat=0.5)
    a.hole(rr(-88, -46, 176, 73, 16), ('#FFE9D0', '#E9BE98', '#B98460'), edge=8, opacity=0.4)
    sign = rr(-42, 30, 84, 38, 14)
    a.cast(sign, 1, 3, 3, 0.4)
    return a.vol(sign, 'paper', edge=4)


D.update({'sausage-grill': grill(), 'sausage-grill-shut': grill(True), 'sausage-grill-glow': grill_glow(), 'warmer': warmer()})


# The quark machine, on its foot, and the frying kettle, about its oil


def quark_machine():
    a = Food()
    a.drop(2, -4, 122, 16, 0.36, 7)
    foot(a, -72, -18)
    foot(a, 72, -18)
    a.vol(poly([(-84, -262), (84, -262), (40, -170), (-40, -170)], 16), COPPER, edge=12, flat=0.8, highlight=[(-48, -228, 7, 22, -24, 0.6)])
    a.vol(ring(0, -262, 88, 24, 10, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -261, 79, 17), COPPER, edge=7)
    a.box(-104, -192, 208, 182, 22, 'paint', r=30, edge=12)
    a.hole(rr(-78, -124, 156, 92, 26), 'iron', edge=12)
    a.vol(rr(-20, -136, 40, 34, 12), 'trim', edge=5)
    for x in (-70, -46, 46, 70):
        a.flat(poly([(x - 11, -148), (x, -160), (x + 11, -148), (x, -136)], 2), '#FFFFFF', 0.9)
    dish = el(0, -28, 98, 26)
    a.cast(dish, 1, 6, 4, 0.4)
    a.vol(dish, 'trim', edge=6)
    a.hole(el(0, -30, 84, 18), 'paper', edge=5, opacity=0.3)
    return a


def crank():
    a = Food()
    a.cast(ring(0, 0, 42, 42, 11), 2, 4, 3, 0.12)
    for turn in (0, 60, 120):
        a.group(f'rotate({turn})')
        a.pipe('M-36 0H36', 'trim', 8)
        a.end()
    a.pipe(el(0, 0, 38), 'trim', 12)
    a.ball(0, 0, 11, 'honey')
    return a.ball(0, -38, 13, 'tomato')


def kettle():
    a = Food()
    a.drop(2, 142, 112, 15, 0.36, 7)
    a.vol(rr(-104, 92, 208, 50, 20), 'paint', edge=9)
    knob(a, -62, 122, 12)
    knob(a, 62, 122, 12, turn=40)
    for side in (-1, 1):
        a.pipe(f'M{side * 116} 6C{side * 158} -4 {side * 158} 46 {side * 112} 42', 'trim', 12)
    dents = lambda a: [a.flat(el(x, y, 7, 4.5), '#FFE3C8', 0.4, 1.2) for x, y in scatter(0, 66, 96, 26, 22)]
    a.cast(el(0, 102, 84, 12), 0, 2, 5, 0.5)
    a.vol(basin(0, -4, 124, 96, 56, 0.62), COPPER, edge=14, flat=0.7, inner=dents)
    a.vol(ring(0, -4, 126, 58, 11, 8), 'trim', edge=5, rule='evenodd', flat=0.8)
    a.hole(el(0, -3, 116, 51), COPPER, edge=9)
    within(a, el(0, -3, 116, 51), lambda: liquid(a, 0, -2, 112, 47, 'oil'))
    return a


def kettle_bubbles():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, 6, 98, 36, 34, 2)):
        bead(a, x, y, 5 + i * 7 % 5, 4 + i * 7 % 4, ('#FFFFFF', '#FFF0B0', '#E9AE3C'))
    return a


D.update({'quark-machine': quark_machine(), 'crank': crank(), 'kettle': kettle(), 'kettle-bubbles': kettle_bubbles()})
D['quark-dough'] = Food()
dome(D['quark-dough'], 0, 0, 66, 38, RAW_DOUGH, 0.2, shadow=0)


# What the player taps


def supply(name, ware, width, fill, **how):
    D['supply-' + name] = a = Food(520, 460)
    ware(a, width, fill, **how)


def heap(art, size, spots=((0.04, -0.62), (-0.06, 0.06), (0.04, 0.74))):
    return lambda a, x, y, rx, ry: [embed(a, art, x + u * rx, y + v * ry + 8, size, u * 60) for u, v in spots]


def mustard_pot():
    a = Food()
    pot(
        a,
        176,
        lambda a, x, y, rx, ry: (
            liquid(a, x, y, rx, ry, ('#FFF79A', '#FFD21E', '#C98A0C')),
            a.pipe(f'M{x + 14} {y + 4}L{x + 52} {y - 58}', OAK, 13),
        ),
        ('#F3F0EA', '#CFCBD0', '#8D88A0'),
    )
    a.line('M-44 -34Q-33 -48 -22 -32T0 -30T22 -32T44 -36', RAMP['paint'][1], 6)
    return a


supply(
    'roll',
    board,
    204,
    lambda a, x, y, rx, ry: [loaf(a, x + u, y + v, RAW_DOUGH, 0.6, turn) for u, v, turn in ((-28, -24, -8), (34, -8, 8), (-16, 20, -3))],
)
for name in SAUSAGES:
    supply(
        name,
        crate,
        188,
        heap(D[name + '-raw'], 0.62, ((-0.42, -0.3), (0.42, -0.2), (0, 0.6))) if name == 'snail' else heap(D[name + '-raw'], 0.72),
    )
D['supply-mustard'] = mustard_pot()
supply('red-cabbage', bowl, 180, lambda a, x, y, rx, ry: shreds(a, x, y - 6, rx, ry * 1.35, 70, 5), c=OAK, h=0.42)
supply('quark-balls', bowl, 184, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.6, rx * 0.9, RAW_DOUGH, 2), h=0.4)
supply(
    'cherry-sauce',
    pot,
    190,
    lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, CHERRY),
        [cherry(a, x + u, y + v, 14, stem=False) for u, v in ((-26, -2), (22, -4), (-2, 8))],
    ),
    c=COPPER,
)


# The room


def garland():
    a = Food(1100, 600)
    sag = lambda x: 74 * (1 - (x / 400) ** 2)
    for i, x in enumerate(range(-350, 351, 70)):
        a.group(f'translate({x} {n(sag(x))}) rotate({n(-x / 19)})')
        flag = poly([(-31, 0), (31, 0), (0, 76)], 6)
        a.cast(flag, 2, 5, 4, 0.2)
        a.vol(flag, 'milk' if i % 2 else 'paint', edge=5, bounce=0)
        a.end()
    return a.pipe('M-402 0Q0 148 402 0', 'paper', 6)


def pretzel_stand():
    a = Food()
    a.drop(2, -3, 62, 12, 0.36, 5)
    a.vol(el(0, -12, 56, 17), DARK_OAK, edge=6)
    a.pipe('M0 -14V-236', OAK, 13)
    a.ball(0, -240, 12, OAK)
    knot = 'M-8 24C-60 10 -86 -40 -50 -58C-16 -72 2 -34 14 -14C26 6 34 20 54 18M8 24C60 10 86 -40 50 -58C16 -72 -2 -34 -14 -14C-26 6 -34 20 -54 18'
    for x, y, turn in ((-8, -166, -10), (8, -72, 8)):
        a.group(f'translate({x} {y}) rotate({turn}) scale(.9)')
        a.line(knot, SHADE, 24, 0.3, 4)
        a.pipe(knot, ('#E39A56', '#A85A28', '#5A2818'), 23)
        for u, v in ((-58, -38), (-46, -56), (-24, -52), (24, -52), (46, -56), (58, -36), (-40, 4), (40, 4)):
            a.flat(el(u, v, 3.4, 2.8), '#FFFFFF')
        a.end()
    return a


D['garland'], D['pretzel-stand'] = garland(), pretzel_stand()

save_restaurant('029-sausages', D, sys.argv[1:])
