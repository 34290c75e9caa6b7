"""The night market of Hong Kong: noodle soup, egg waffles, two-coloured soup and milk tea."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import basin, blob, el, poly, puff, rr, tub
from clay.ramps import SHADE
from food.bowls import CHINA, DARK_WOOD, GREENS, SILVER, clipped, dish_bowl, drawn, flames, froth, pile, shut, stamped, supply, view
from food.shapes import bead, capsule, cube, frill, hsh, leaf, noodles, prawn, round_, scoop, specks, swirl
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, liquid, pot
from kitchen.parts import foot, glass, knob, streak

NOODLE = ('#FFF3A8', '#FBD258', '#CF922A')
BROTH = ('#FFD98A', '#E8A846', '#B06A26')
CURRY = ('#FFE066', '#F59A1E', '#B4540F')
GOLDEN = ('#FFE296', '#F0A93E', '#B0621E')
BATTER = ('#FFFDEB', '#FFF0B8', '#E0C078')
MANGO_ICE = ('#FFFFF0', '#FFF7A0', '#E6C84A')
BERRY_ICE = ('#FFC2CE', '#FF6486', '#C42E5E')
SPINACH = ('#8FDC78', '#38A452', '#1C6A42')
EGG_WHITE = ('#FFFFFF', '#FFF8E6', '#D9C8A6')
RED = ('#FF7E6A', '#E0332E', '#8E1626')
JADE = ('#B8F2DC', '#52C4A4', '#24806E')
D = {}


# Noodle soup


def key_pattern(a):
    for x in range(-84, 85, 24):
        a.line(f'M{x - 8} {n(40 - x * x / 330)}v-11h15v8h-8', '#FFE9B0', 3, 0.95)


def soup(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, BROTH, swirl=False)
    noodles(a, x, y + 2, rx * 0.8, ry * 0.72, 10, NOODLE, 6.5, 44)


def wonton(a, x, y, s=1):
    a.group(f'translate({n(x)} {n(y)}) scale({s})')
    skin = ('#FFFFFF', '#FFEFD8', '#D8AE8C')
    frill(a, 10, -22, 22, 15, skin, 3, 6, -30)
    a.cast(el(0, 0, 25, 20), 1, 5, 3, 0.4)
    a.clay(blob(round_(0, -2, 26, 21, 0.05)), skin, soft=8, inside=lambda: a.flat(el(-2, 2, 16, 12), '#FF8E7A', 0.65, 5))
    a.gloss(-10, -11, 7, 3)
    a.end()


def fish_ball(a, x, y, r=21):
    a.cast(el(x, y, r), 1, 5, 3, 0.4)
    a.clay(el(x, y, r), CURRY, soft=7, inside=lambda: specks(a, x, y, r * 0.7, r * 0.7, 6, '#A8420F', 1.8))
    a.gloss(x - 7, y - 9, 6, 3)


def choy(a, x, y, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    for t in (-26, 24, 0):
        a.group(f'rotate({t})')
        leaf(a, 0, -20, 54, 27, -90, GREENS)
        capsule(a, 0, 8, 0, -28, 13, ('#FFFFFF', '#DDF5BE', '#8FC47A'))
        a.end()
    a.end()


def chilli(a, x, y):
    a.line(el(x, y + 3, 10, 7), RED[2], 7)
    a.line(el(x, y, 10, 7), '#FF3B30', 6.5)
    bead(a, x, y, 3, 2, 'yolk', highlight=0)


D['noodle-bowl'] = dish_bowl(98, RED, pattern=key_pattern)
D['noodle-soup'] = dish_bowl(98, RED, fill=soup, pattern=key_pattern)
D['noodle-soup-grill'] = drawn(lambda a: noodles(a, 0, 2, 62, 24, 14, NOODLE, 6.5, 40))
D['noodle-soup-raw'] = drawn(lambda a: noodles(a, 0, 2, 54, 20, 14, BATTER, 5, 44))
D['noodle-soup-burnt'] = drawn(lambda a: noodles(a, 0, 2, 60, 23, 12, ('#6E5660', '#42303E', '#241828'), 6.5, 40))
D['wontons'] = drawn(lambda a: [wonton(a, *at) for at in ((-28, -58), (-58, -32), (-16, -20))])
D['fish-balls'] = drawn(lambda a: [fish_ball(a, *at) for at in ((-30, -60), (-60, -38), (-18, -26))])
D['pak-choi'] = drawn(choy, 40, -40, 24)
D['chillies'] = drawn(lambda a: [chilli(a, *at) for at in ((28, -24), (58, -18), (36, -4), (10, 2))])
D['supply-noodle-soup'] = supply(
    basket, 164, lambda a, x, y, rx, ry: [noodles(a, x + u, y + v, 36, 15, 16, NOODLE, 5, 22) for u, v in ((-26, -4), (28, -2), (0, 12))]
)
D['supply-wontons'] = supply(board, 168, pile(lambda a, x, y: wonton(a, x, y - 4, 0.85), 5, 0))
D['supply-fish-balls'] = supply(
    pot,
    178,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, 'curry'), pile(lambda a, u, v: fish_ball(a, u, v - 4, 18), 7)(a, x, y, rx, ry)),
    c=SILVER,
)
D['supply-pak-choi'] = supply(crate, 164, lambda a, x, y, rx, ry: [choy(a, x + u, y + 18, u / 3) for u in (-38, 38, 0)])
D['supply-chillies'] = supply(
    bowl, 156, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, RED), pile(chilli, 20)(a, x, y, rx, ry)), c=CHINA, h=0.42
)


def noodle_pot():
    a = Food()
    a.drop(2, 124, 92, 12, 0.36, 6)
    a.vol(rr(-94, 82, 188, 44, 16), 'paint', edge=8)
    knob(a, -58, 108, 10)
    knob(a, 58, 108, 10, turn=50)
    a.vol(el(0, 84, 78, 16), 'iron', edge=5)
    for side in (-1, 1):
        a.pipe(f'M{side * 84} 14C{side * 112} 6 {side * 112} 44 {side * 82} 40', 'trim', 10)
    a.vol(tub(0, -4, 88, 80, 60, 40, 26), SILVER, edge=13, flat=0.8, highlight=[(-62, 44, 4, 16, 2, 0.7)])
    a.vol(el(0, -4, 91, 43), 'trim', edge=5)
    a.hole(el(0, -4, 82, 36), SILVER, edge=9)
    return clipped(a, el(0, -4, 82, 36), lambda: liquid(a, 0, -2, 80, 33, BROTH))


D['noodle-pot'] = noodle_pot()
D['noodle-pot-shut'] = shut(D['noodle-pot'], el(0, -8, 90, 46), SILVER)
D['noodle-pot-boil'], D['noodle-pot-flame'] = froth(68, 26, ('#FFFFFF', '#FFF0C8', '#E0A850'), 20), flames(60, 28)


# Egg waffles


def egg_cells(x, y, step, k):
    return sorted(
        ((x + (q + r / 2) * step, y + r * step * 0.87 * k) for q in range(-2, 3) for r in range(-2, 3) if abs(q + r) < 3),
        key=lambda p: p[1],
    )


def hexagon(x, y, r, k):
    return poly([(x + math.cos(i * math.pi / 3) * r, y + math.sin(i * math.pi / 3) * r * k) for i in range(6)], 12)


def flat_waffle(colour, puff=1):
    a = Food()
    sheet = hexagon(0, 0, 80, 0.6)
    a.cast(sheet, 1, 4, 3, 0.4)
    a.clay(sheet, colour, soft=6)
    for x, y in egg_cells(0, -3, 29, 0.6):
        a.flat(el(x + 1, y + 4, 13, 9), colour[2], 0.7 * puff)
        bead(a, x, y, 13, 8 + 3 * puff, colour)
    return a


def waffle():
    a = Food()
    a.drop(3, 50, 50, 10, 0.36, 5)
    sheet = hexagon(0, -46, 84, 0.9)
    a.clay(sheet, GOLDEN, soft=8)
    for x, y in egg_cells(0, -47, 30, 0.92):
        a.flat(el(x + 2, y + 4, 14), GOLDEN[2], 0.8, 1)
        bead(a, x, y, 14, 14, GOLDEN)
    return a


def waffle_paper():
    a = Food()
    paper = poly([(-72, -22), (0, -6), (72, -22), (42, 52), (-42, 52)], 10)
    a.cast(paper, 0, -3, 3, 0.35)
    a.vol(paper, CHINA, edge=8, inner=lambda a: [a.line(f'M{x * 1.5} -30L{x * 0.8} 56', RED[1], 10, 0.95) for x in range(-39, 40, 26)])
    return a


def iron():
    a = Food()
    a.drop(2, 112, 92, 12, 0.36, 6)
    foot(a, -60, 98, 30, 18)
    foot(a, 60, 98, 30, 18)
    a.vol(rr(-96, 10, 192, 96, 24), 'paint', edge=10)
    knob(a, -48, 82, 12)
    a.ball(44, 82, 8, 'honey')
    a.ball(66, 82, 8, 'leaf')
    a.vol(hexagon(0, 6, 104, 0.62), 'trim', edge=6)
    a.hole(hexagon(0, 2, 90, 0.6), 'iron', edge=6)
    for x, y in egg_cells(0, 2, 29, 0.6):
        a.flat(el(x, y + 2, 12, 8), '#9A90B8', 0.7)
        a.flat(el(x, y, 12, 8), '#2B2145')
    return a


def iron_lid():
    """Shut; (0, 0) is its hinge."""
    a = Food()
    a.vol(hexagon(0, 52, 104, 0.62), 'trim', edge=6)
    a.vol(hexagon(0, 42, 98, 0.6), 'paint', edge=12, flat=0.7, highlight=[(-34, 14, 24, 6, -6, 0.6)])
    for x, y in egg_cells(0, 42, 22, 0.6):
        bead(a, x, y, 7, 5, 'honey', highlight=0.4)
    a.pipe('M0 100V122', 'trim', 12)
    return a.vol(rr(-34, 114, 68, 18, 9), DARK_WOOD, edge=4)


def iron_open():
    a = Food()
    a.vol(rr(-30, -92, 60, 16, 8), DARK_WOOD, edge=4)
    a.vol(hexagon(0, -38, 94, 0.5), 'trim', edge=6)
    a.hole(hexagon(0, -38, 80, 0.48), 'iron', edge=6)
    for x, y in egg_cells(0, -38, 26, 0.48):
        a.flat(el(x, y, 10, 5.5), '#2B2145')
    return a


def dispenser(colour):
    a = Food()
    a.drop(2, -3, 72, 11, 0.36, 5)
    a.vol(rr(-70, -26, 140, 26, 11), 'trim', edge=5)
    a.vol(rr(-62, -138, 124, 118, 24), colour, edge=12, flat=0.7)
    a.hole(rr(-44, -92, 88, 66, 18), 'iron', edge=9)
    a.vol(rr(-14, -100, 28, 22, 8), 'trim', edge=4)
    scoop(a, 0, -30, 25, colour)
    a.vol(el(0, -138, 54, 13), 'trim', edge=4)
    swirl(a, 0, -134, 34, colour, 2)
    return a


def stand():
    a = Food()
    a.drop(2, 52, 70, 12, 0.36, 5)
    a.vol(el(0, 44, 72, 20), 'trim', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 36} 42L{side * 62} -8', 'trim', 7)
    return a.pipe(el(0, -8, 64, 15), 'trim', 7)


D.update(
    {
        'egg-waffle': stamped((waffle(),), (waffle_paper(),)),
        'egg-waffle-grill': flat_waffle(GOLDEN),
        'egg-waffle-raw': flat_waffle(BATTER, 0.3),
        'egg-waffle-burnt': flat_waffle(('#7A5C58', '#48323C', '#241828')),
        'iron': iron(),
        'iron-lid': iron_lid(),
        'iron-open': iron_open(),
        'waffle-stand': stand(),
    }
)
D['iron-shut'] = stamped((D['iron'],), (D['iron-lid'], 0, -48))
lock(D['iron-shut'], 0, -10, 0.9)
D['napkin'] = drawn(lambda a: frill(a, 0, 44, 88, 24, CHINA, 2, 14))
# Beside the berry ice, the mango ice moves up by 50 and 20 to the left.
D['mango-ice'] = drawn(
    lambda a: (
        a.flat(el(-10, -26, 39, 34), SHADE, 0.45, 5),
        leaf(a, -18, -60, 34, 16, -130),
        leaf(a, -14, -60, 32, 15, -70),
        scoop(a, -10, -10, 37, MANGO_ICE),
    )
)
D['berry-ice'] = drawn(scoop, 36, -32, 37, BERRY_ICE, '#B01E46')
D['supply-mango-ice'], D['supply-berry-ice'] = dispenser(MANGO_ICE), dispenser(BERRY_ICE)
D['lever'] = drawn(lambda a: a.pipe('M0 0L14 -40', 'trim', 8).ball(15, -44, 11, 'paint'))
D['supply-egg-waffle'] = supply(
    bowl,
    172,
    lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, BATTER),
        a.pipe(f'M{x + 16} {y + 4}L{x + 56} {y - 60}', SILVER, 11),
        bead(a, x - 22, y + 2, 17, 11, 'yolk'),
    ),
)


# The soup of two colours


def taiji(a, x, y, rx, ry):
    a.group(f'translate({n(x)} {n(y)}) scale({n2(rx / 100)} {n2(ry / 100)}) rotate(-24)')
    a.clay(el(0, 0, 106), EGG_WHITE, soft=16, shade=0.4)
    a.clay('M-106 0A53 53 0 0 1 0 0A53 53 0 0 0 106 0A106 106 0 0 1 -106 0Z', SPINACH, soft=12, shade=0.5, rim=0)
    bead(a, -53, 0, 15, 17, EGG_WHITE, highlight=0)
    bead(a, 53, 0, 15, 17, SPINACH, highlight=0)
    a.end()


def waves(a):
    for x in range(-78, 79, 26):
        a.line(f'M{x - 11} {n(38 - x * x / 330)}q11 -15 22 0', '#FFFFFF', 3.4, 0.9)


def cauldron():
    a = Food(620, 640)
    a.drop(2, -4, 140, 18, 0.36, 7)
    a.vol(tub(0, -74, 104, 116, 46, 28, 18), 'paint', edge=12)
    a.hole(rr(-64, -46, 128, 36, 15), 'iron', edge=7)
    for side in (-1, 1):
        a.pipe(el(side * 156, -150, 17, 21), 'trim', 10)

    def studs(a):
        for x in range(-120, 121, 30):
            a.ball(x, -96 - x * x / 560, 6, 'honey')

    a.vol(basin(0, -178, 150, 84, 68, 0.6), ('#FFD9A0', '#D9963E', '#8A5020'), edge=16, flat=0.8, inner=studs)
    a.vol(el(0, -178, 154, 72), 'trim', edge=6)
    a.hole(el(0, -178, 140, 61), 'iron', edge=8)
    return clipped(a, el(0, -178, 140, 61), lambda: taiji(a, 0, -173, 136, 58))


def ladle():
    a = Food()
    a.pipe('M0 0L54 -96', DARK_WOOD, 12)
    a.vol(el(-6, 4, 30, 19), SILVER, edge=6)
    return a.clay(el(-6, 1, 23, 11), SPINACH, soft=4)


BLUE = ('#7FB4F5', '#3468C9', '#1E3A86')
crouton = lambda a, x, y: cube(a, x, y, 19, ('#FFE9A0', '#F2A93A', '#B4661E'), x * 3)
D['soup-bowl'], D['taiji-soup'] = dish_bowl(92, BLUE, pattern=waves), dish_bowl(92, BLUE, fill=taiji, pattern=waves)
D['soup-rising'] = drawn(taiji, 0, 0, 78, 36)
D['soup-streams'] = drawn(lambda a: a.pipe('M-26 0Q-26 -70 -8 -112', SPINACH, 12).pipe('M26 0Q26 -70 10 -112', EGG_WHITE, 12))
D['soup-prawn'] = drawn(prawn, -40, -56, 0.95, -10)
D['croutons'] = drawn(lambda a: [crouton(a, *at) for at in ((44, -58), (66, -42), (38, -36))])
D['supply-soup-prawn'] = supply(
    chest, 176, lambda a, x, y, rx, ry: [prawn(a, x + u, y + v, 0.66) for u, v in ((-34, -14), (34, -12), (0, 4))]
)
D['supply-croutons'] = supply(bowl, 164, pile(crouton, 20, 18), c=JADE, h=0.42)
D.update({'cauldron': cauldron(), 'ladle': ladle(), 'cauldron-flame': flames(40, 30), 'cauldron-boil': froth(116, 44, EGG_WHITE, 14)})


# Milk tea

CUP = 'M-40 -124H40L31 -9Q30 0 20 0H-20Q-30 0 -31 -9Z'


def urn():
    a = Food(520, 760)
    a.drop(2, -4, 156, 18, 0.36, 7)
    a.vol(rr(-166, -96, 332, 96, 24), 'trim', edge=9)
    a.hole(rr(-152, -86, 304, 68, 16), SILVER, edge=6, opacity=0.3)
    a.vol(rr(-128, -310, 256, 222, 26), 'paint', edge=12)
    a.hole(rr(-72, -262, 144, 164, 26), 'iron', edge=12)
    a.vol(rr(-66, -112, 132, 20, 9), 'trim', edge=4)
    a.vol(rr(-13, -276, 26, 36, 8), 'trim', edge=4)
    tank = puff(-136, -408, 272, 136, 36, 3)
    a.cast(tank, 1, 7, 5, 0.4)
    a.clay(
        tank,
        'milk-tea',
        soft=16,
        inside=lambda: (
            a.flat(rr(-140, -410, 280, 30, 4), '#FFF6E6', 0.9, 2),
            [bead(a, x, -290 - (x * 7 % 22), 10, 10, ('#8A6258', '#3E2630', '#1E1220')) for x in range(-112, 120, 19)],
        ),
    )
    glass(a, tank, 7, 0.05, highlight=[streak(-104, -400, 16, 96)])
    a.vol(rr(-142, -424, 284, 28, 13), 'trim', edge=6)
    a.ball(0, -432, 15, 'paint')
    for x in (-100, 100):
        knob(a, x, -226, 13)
        a.ball(x, -176, 8, 'honey')
    return a


def tea_top():
    a = Food()
    a.pipe('M8 -118L22 -170', JADE, 12)
    for x, y in ((-20, -14), (-2, -12), (17, -14), (-12, -29), (8, -29), (22, -34)):
        bead(a, x, y, 8, 8, ('#8A6258', '#3E2630', '#1E1220'))
    return a.vol(rr(-45, -131, 90, 14, 7), CHINA, edge=4)


D.update({'urn': urn(), 'tea-top': tea_top(), 'tea-stream': drawn(lambda a: a.pipe('M0 0V90', 'milk-tea', 11))})
D['tea-cup'] = drawn(lambda a: a.drop(2, -1, 36, 8, 0.34, 4).flat(CUP, '#E8F6FC', 0.8).flat(el(0, -124, 40, 7), '#9CC9E6', 0.8))
D['tea-cup-filling'] = drawn(lambda a: a.clay('M-37 -114H37L29 -12Q28 -4 19 -4H-19Q-28 -4 -29 -12Z', 'fill', soft=10, rim=0.05))
D['tea-cup-front'] = drawn(lambda a: (glass(a, CUP, 5, 0.05), a.shine('M-29 -108L-23 -44', 4, 0.8)))


# The street by night


def street(seed, signs):
    def draw(a):
        chance = hsh(seed)
        for colour, low in (('#4A3A96', 150), ('#2C2468', 50)):
            for x in range(-350, 340, 76):
                top = 190 - low - chance.randint(60, 190)
                a.flat(rr(x, top, 68, 400, 7), colour)
                for u, v in ((x + 10 + i * 18, y) for i in range(3) for y in range(top + 14, 190, 26) if chance.random() < 0.45):
                    a.flat(rr(u, v, 10, 13, 2), '#FFDF8E', 0.35 if low > 99 else 0.85)
        for x, y, colour, mark in signs:
            plate = rr(x - 78, y - 56, 156, 112, 20)
            a.flat(plate, '#1C1648', 0.94)
            for width, tint, haze in ((15, colour, 7), (7, colour, 0), (2.6, '#FFFFFF', 0)):
                a.line(plate, tint, width, 1, haze)
                a.group(f'translate({x} {y})')
                a.line(mark, tint, width, 1, haze)
                a.end()

    return view(('#1E1A5E', '#5A3AA4', '#E0709A'), draw)


BOWL_SIGN = 'M-44 0H44Q40 36 0 36Q-40 36 -44 0M-18 -12q-9 -10 0 -22M4 -12q-9 -10 0 -22M22 -10L50 -36'
FISH_SIGN = 'M-50 0Q-14 -44 30 0Q-14 44 -50 0M30 0L52 -22V22ZM-26 -4v1'
CUP_SIGN = 'M-24 -18H24L17 38H-17ZM4 -18L14 -40M-8 24v1M8 24v1'
MOON_SIGN = 'M10 -36A36 36 0 1 0 34 16A28 28 0 0 1 10 -36'
D['street-1'] = street(1, ((-190, -30, '#FF5FA8', BOWL_SIGN), (200, 40, '#4FE8F0', FISH_SIGN)))
D['street-2'] = street(2, ((-170, 30, '#FFD23E', MOON_SIGN), (190, -30, '#7CF07A', CUP_SIGN)))

save_restaurant('008-night-market', D, sys.argv[1:])
