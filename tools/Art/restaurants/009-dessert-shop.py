"""The dessert shop of Hong Kong: coconut milk in its shell, sago pudding, watermelon juice, folded pancakes."""

import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, el, poly, puff, rr, tub
from clay.ramps import SHADE
from food.bowls import CHINA, GREENS, SILVER, dish_bowl, drawn, flames, froth, pile, shut, supply
from food.shapes import bead, citrus, cube, disc, dome, leaf, scatter, slice_, specks, strawberry, swirl
from food.ware import bowl, chest, crate, embed, liquid, pot, whisk
from kitchen.parts import foot, glass, knob, streak

MILK = ('#FFFFFF', '#FFFDF6', '#D8D0DC')
SHELL = ('#C08A5A', '#84502C', '#4A2818')
BEAN = ('#D9707A', '#962E40', '#561830')
TARO = ('#E2C2FA', '#A874E0', '#6A3CA4')
YAM = ('#FFD28A', '#FF9A3C', '#C45E1C')
SAGO = ('#FFE2A0', '#FFB84A', '#DB7E22')
PINE = ('#FFFBC0', '#FFE94E', '#D6AC1C')
MANGO = ('#FFC860', '#FF8E14', '#CC5A0A')
CREPE = ('#FFF6B0', '#FFDA52', '#DB9E24')
KIWI = ('#CFF57E', '#76C42E', '#3E8024')
MELON = ('#FF9A9A', '#FF4660', '#C41E48')
CRYSTAL = ('#FFFFFF', '#CDEBF8', '#7DB2D6')
MINT = ('#C8F7E4', '#6FD8B8', '#2E9A84')
D = {}


# Coconut milk


def fibres(a):
    for x in range(-76, 77, 9):
        a.line(f'M{x} 4Q{x * 0.95} 26 {x * 0.6} 50', SHELL[x % 2 * 2], 2, 0.55)


def beans(a, x, y, rx, ry, count):
    a.cast(el(x, y, rx, ry), 1, 4, 3, 0.4)
    a.flat(el(x, y, rx, ry), BEAN[2])
    for i, (u, v) in enumerate(scatter(x, y - 2, rx * 0.92, ry * 0.92, count)):
        bead(a, u, v, 8, 6, BEAN, i * 47)


def taro(a, x, y):
    a.cast(el(x, y, 15), 1, 4, 2, 0.35)
    bead(a, x, y, 16, 15, YAM if int(x) % 3 == 0 else TARO)


def milk_pot():
    a = Food()
    a.drop(2, 142, 130, 14, 0.36, 7)
    a.vol(rr(-128, 96, 256, 48, 18), 'paint', edge=9)
    knob(a, -84, 122, 12)
    a.ball(84, 122, 8, 'honey')
    a.vol(el(0, 98, 100, 16), 'iron', edge=5)
    for side in (-1, 1):
        a.pipe(f'M{side * 112} 16C{side * 156} 6 {side * 156} 54 {side * 108} 50', 'trim', 13)

    def dots(a):
        for x in range(-90, 91, 36):
            a.flat(el(x, 80 - x * x / 400, 9), '#FFFFFF', 0.9)

    a.vol(tub(0, -6, 118, 104, 66, 50, 30), MINT, edge=14, flat=0.8, inner=dots)
    a.vol(el(0, -6, 122, 54), 'trim', edge=5)
    return a.hole(el(0, -6, 110, 45), ('#9FB6C8', '#6E88A4', '#44587A'), edge=12)


def half_coconut(a, x, y):
    embed(a, D['coconut-shell'], x, y, 0.44, x / 3)


D['coconut-shell'] = dish_bowl(86, SHELL, ('#E8D2B8', '#C4A27E', '#8A6448'), pattern=fibres, rim=MILK)
D['coconut-milk'] = dish_bowl(
    86,
    SHELL,
    MILK,
    lambda a, x, y, rx, ry: (liquid(a, x, y - 3, rx + 2, ry + 2, MILK), leaf(a, -4, -12, 26, 11, 14), leaf(a, -4, -12, 22, 10, 160)),
    fibres,
    SHELL,
)
D['coconut-milk-raw'] = D['coconut-milk-grill'] = drawn(liquid, 0, -6, 104, 40, MILK)
D['coconut-milk-burnt'] = drawn(liquid, 0, -4, 98, 37, ('#8A6658', '#4E3438', '#281A28'))
D['red-beans'] = drawn(beans, -36, -42, 32, 22, 24)
D['taro-balls'] = drawn(lambda a: [taro(a, *at) for at in ((31, -58), (54, -42), (20, -36), (43, -24))])
D['milk-pot'], D['milk-pot-boil'], D['milk-pot-flame'] = milk_pot(), froth(88, 30, MILK, 22), flames(80, 26)
D['supply-coconut-milk'] = supply(
    crate, 166, lambda a, x, y, rx, ry: [embed(a, D['coconut-milk'], x + u, y + v, 0.48, u / 2) for u, v in ((-34, -18), (34, -16), (0, 4))]
)
D['supply-red-beans'] = supply(bowl, 158, lambda a, x, y, rx, ry: beans(a, x, y - 4, rx, ry * 1.25, 70), c=CHINA, h=0.42)
D['supply-taro-balls'] = supply(bowl, 158, pile(taro, 14, 16), c=MINT, h=0.42)


# Sago pudding


def coupe(full=False):
    a = Food()
    a.drop(2, 52, 44, 9, 0.34, 4)
    a.vol(el(0, 46, 42, 11), CRYSTAL, edge=4)
    a.vol(rr(-8, 18, 16, 28, 6), CRYSTAL, edge=3)
    cup = basin(0, -34, 80, 50, 34, 0.3)
    a.vol(cup, CRYSTAL, edge=8)
    a.hole(el(0, -34, 78, 32), CRYSTAL, edge=7, opacity=0.3)
    if full:
        pearls = lambda x, y, rx, ry, count: [
            bead(a, u, v, 4.6, 4.2, ('#FFFFFF', '#FFF3D6', '#F0C070')) for u, v in scatter(x, y, rx, ry, count)
        ]
        a.clay(basin(0, -32, 73, 42, 30, 0.3), SAGO, soft=10, inside=lambda: pearls(0, 2, 58, 18, 20))
        a.clay(el(0, -36, 73, 29), ('#FFF6DC', '#FFD98A', '#EBA040'), soft=8, inside=lambda: pearls(0, -36, 64, 23, 40))
    return a.line(el(0, -34, 80, 34), '#FFFFFF', 3.4, 0.9).shine('M-64 -6Q-54 10 -36 16', 4)


def cooker():
    a = Food()
    a.drop(2, -4, 136, 16, 0.36, 7)
    foot(a, -80, -18)
    foot(a, 80, -18)
    for side in (-1, 1):
        a.vol(rr(side * 136 - 18, -140, 36, 26, 11), 'trim', edge=5)
    a.vol(tub(0, -172, 130, 120, 122, 44, 34), 'paint', edge=16, flat=0.7)
    pane = rr(-84, -110, 168, 74, 30)
    a.line(pane, RAMP['trim'][1], 12)
    a.clay(pane, SAGO, soft=10, inside=lambda: [bead(a, x, y, 6, 6, MILK) for x, y in scatter(0, -72, 78, 32, 36)])
    glass(a, pane, 5, 0.04)
    a.vol(el(0, -172, 134, 48), 'trim', edge=6)
    return a.hole(el(0, -172, 120, 38), SAGO, edge=9)


def cooker_lid():
    a = Food()
    dome(a, 0, 4, 118, 62, MILK, 0.32, shadow=0)
    return a.ball(0, -58, 18, 'paint')


def pineapple(a, x, y):
    for u, v in ((-4, -12), (-18, 6), (14, 6)):
        a.cast(el(x + u, y + v, 14), 1, 5, 3, 0.4)
        cube(a, x + u, y + v, 26, PINE, 30 + u * 2)


def whole_pineapple(a):
    for turn in (-140, -40, -115, -65, -90):
        leaf(a, 0, -62, 44, 13, turn, GREENS)
    a.clay(
        el(0, -32, 34, 38),
        ('#FFEE8A', '#F5BE2E', '#B87414'),
        soft=10,
        inside=lambda: [a.line(f'M{x - 40} -72l80 80M{x + 40} -72l-80 80', '#B87414', 2.4, 0.7) for x in range(-60, 61, 20)],
    )


def cutter(fruit):
    a = Food()
    a.drop(2, -3, 64, 10, 0.36, 5)
    a.vol(rr(-64, -44, 128, 44, 15), 'paint', edge=8)
    a.ball(0, -18, 9, 'trim')
    for x in (-54, 54):
        a.pipe(f'M{x} -46V-150', 'trim', 11)
    a.vol(el(0, -46, 52, 15), 'wood-light', edge=4)
    embed(a, fruit, 0, -42, 0.86)
    return a


def blade():
    a = Food()
    a.vol(poly([(-48, 0), (48, 0), (48, 26), (-48, 14)], 3), SILVER, edge=3, flat=0.9)
    return a.vol(rr(-64, -14, 128, 20, 9), 'paint', edge=5)


def tray():
    a = Food()
    a.drop(2, 62, 54, 9, 0.34, 4)
    a.vol(rr(-56, -66, 112, 132, 24), 'trim', edge=6)
    return a.hole(rr(-47, -58, 94, 110, 18), CHINA, edge=8, opacity=0.35)


berries = lambda a, x, y: (strawberry(a, x - 8, y - 6, 21, -20), strawberry(a, x + 16, y + 8, 19, 24))
D.update(
    {
        'coupe': coupe(),
        'sago': coupe(True),
        'supply-sago': cooker(),
        'cooker-lid': cooker_lid(),
        'blade': blade(),
        'fruit-tray': tray(),
        'pineapple-cubes': drawn(pineapple, -34, -54),
        'pineapple-cubes-portion': drawn(pineapple, 0, 0),
        'berries': drawn(berries, 32, -58),
        'berries-portion': drawn(berries, -4, 0),
        'pineapple-cutter': cutter(drawn(whole_pineapple)),
        'berry-cutter': cutter(drawn(strawberry, 0, -42, 42)),
    }
)


# Watermelon juice

GLASS = 'M-36 -126H36Q28 -92 36 -56Q40 -26 10 -18V-9H26V0H-26V-9H-10V-18Q-40 -26 -36 -56Q-28 -92 -36 -126Z'
JAR = 'M-42 -118H42L32 -8Q31 0 22 0H-22Q-31 0 -32 -8Z'


def melon_slice(a, x, y, r, turn=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    for k, colour in ((1, GREENS), (0.88, MILK), (0.8, MELON)):
        a.clay(f'M0 0L{n(-r * k * 0.6)} {n(r * k * 0.8)}Q0 {n(r * k * 1.2)} {n(r * k * 0.6)} {n(r * k * 0.8)}Z', colour, soft=3, rim=0)
    for u, v in ((-0.18, 0.56), (0.18, 0.56), (0, 0.34)):
        a.flat(el(u * r, v * r, r * 0.04, r * 0.065), '#3A2030')
    a.end()


def juice_bar():
    a = Food(520, 760)
    a.drop(2, -4, 156, 18, 0.36, 7)
    a.vol(rr(-158, -250, 316, 220, 22), MINT, edge=12)
    a.flat(el(0, -196, 146, 30), SHADE, 0.4, 12)
    a.vol(rr(-166, -58, 332, 58, 20), 'trim', edge=8)
    for x in (-104, 0, 104):
        a.vol(rr(x - 11, -196, 22, 34, 7), 'trim', edge=4)
    stripes = lambda a: [a.line(f'M{x} -270q14 22 0 44t0 44', '#1F7040', 13, 0.8, 1) for x in range(-150, 160, 38)]
    a.vol(puff(-166, -266, 332, 82, 28, 2), GREENS, edge=11, inner=stripes)
    for x in (-104, 0, 104):
        a.vol(el(x, -260, 38, 11), 'trim', edge=4)
    return a


def blender():
    a = Food()
    a.flat(JAR, '#DDF3FB', 0.85)
    a.clay('M-37 -82H37L29 -10Q28 -4 20 -4H-20Q-28 -4 -29 -10Z', MELON, soft=9)
    melon_slice(a, -8, -110, 44, 14)
    glass(a, JAR, 5, 0.05, highlight=[streak(-26, -110, 8, 80, 0.1)])
    return a.vol(rr(-47, -132, 94, 20, 9), 'paint', edge=5).ball(0, -136, 10, 'trim')


def whirl():
    a = Food()
    a.clay('M-39 -110Q0 -84 39 -112L29 -10Q28 -4 20 -4H-20Q-28 -4 -29 -10Z', MELON, soft=9)
    for y, half in ((-84, 30), (-60, 24), (-38, 17), (-20, 10)):
        a.line(f'M{-half} {y}Q0 {y + 16} {half} {y - 6}', '#FFE0E0', 4, 0.85)
    return a


def lime(a):
    for turn in (-150, -100, -50):
        leaf(a, -24, -116, 36, 19, turn, GREENS)
    citrus(a, 36, -116, 32, 'lime', 1, 2)


D.update({'juice-bar': juice_bar(), 'blender': blender(), 'whirl': whirl(), 'lime-mint': drawn(lime)})
D['goblet'] = drawn(lambda a: a.drop(2, -1, 32, 7, 0.34, 4).flat(GLASS, '#DDF3FB', 0.9).flat(el(0, -126, 36, 6), '#9CC9E6', 0.8))
D['goblet-filling'] = drawn(
    lambda a: a.clay(
        'M-31 -118H31Q25 -92 32 -56Q35 -28 0 -22Q-35 -28 -32 -56Q-25 -92 -31 -118Z',
        'fill',
        soft=10,
        rim=0.05,
        inside=lambda: specks(a, 0, -64, 20, 34, 7, '#3A2030', 3, opacity=0.9),
    )
)
D['goblet-front'] = drawn(lambda a: (glass(a, GLASS, 5, 0.05), a.shine('M-24 -110Q-20 -84 -26 -54', 4, 0.8)))
D['melon-top'] = drawn(lambda a: a.pipe('M2 -112L4 -140L18 -148', 'paper', 7))
D['supply-lime-mint'] = supply(
    bowl,
    164,
    lambda a, x, y, rx, ry: (
        [leaf(a, x - 10, y, 56, 24, turn, GREENS) for turn in (-170, -130, -90, -50)],
        [citrus(a, x + u, y + v, 28, 'lime', 0.8) for u, v in ((-34, 2), (36, -2), (2, 8))],
    ),
    h=0.42,
)


# Pancakes: open on the plate, then folded and cut, so that the filling shows


def crepe(colour, r=84, spots=None):
    a = Food()
    disc(a, 0, 4, r, 5, colour, k=0.52, wob=0.03, inside=lambda: spots and specks(a, 0, -2, r * 0.8, r * 0.4, 18, spots, 5, opacity=0.35))
    return a


HALVES = ((-41, -6), (41, 0))
face = lambda x, y, k=1: puff(x - 38 * k, y - 30 * k, 76 * k, 62 * k, 24 * k, 2)


def folded():
    a = Food()
    a.drop(3, 30, 84, 13, 0.36, 5)
    for x, y in HALVES:
        a.clay(puff(x - 41, y - 66, 82, 96, 30, 3), CREPE, soft=13).gloss(x - 14, y - 52, 15, 4).clay(face(x, y, 1.04), CREPE, soft=4)
    return a


def cut_fruit(colour, is_kiwi):
    a = Food()
    for x, y in HALVES:
        if is_kiwi:
            slice_(a, x, y + 2, 24, colour, colour, 'kiwi', 0.84, 1)
        else:
            [cube(a, x + u, y + v, 21, colour, 25 + u * 2) for u, v in ((2, -11), (-14, 8), (15, 9))]
    return a


def crepe_pan():
    a = Food()
    a.drop(2, 106, 90, 12, 0.36, 6)
    a.vol(tub(0, 20, 92, 92, 46, 42, 18), 'paint', edge=11)
    knob(a, 0, 88, 12)
    a.vol(el(0, 8, 100, 54), 'trim', edge=6)
    return a.vol(el(0, 2, 92, 47), 'iron', edge=7, highlight=[(-40, -20, 26, 6, -14, 0.3)])


def cream_machine():
    a = Food(520, 700)
    a.drop(2, -4, 88, 13, 0.36, 6)
    a.vol(rr(18, -250, 64, 240, 24), 'paint', edge=11)
    a.vol(rr(-88, -34, 176, 34, 15), 'paint', edge=8)
    a.vol(puff(-86, -290, 172, 84, 40, 2), 'paint', edge=13, highlight=[(-40, -270, 26, 6, -6, 0.6)])
    a.vol(rr(-52, -292, 16, 88, 5), 'trim', edge=3)
    knob(a, 46, -248, 15)
    embed(a, supply(bowl, 150, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.6, rx * 0.9, MILK, 2), c=SILVER, h=0.46), -12, -22)
    return a


def drizzle(a):
    a.pipe('M-72 -44Q-62 -82 -50 -56T-28 -56T-6 -54T20 -52T44 -50T68 -44', 'chocolate', 9)


mango_cubes = lambda a, x, y: (a.cast(el(x, y, 13), 1, 5, 3, 0.4), cube(a, x, y, 27, MANGO, x * 2))
kiwi_slice = lambda a, x, y: slice_(a, x, y, 26, 'walnut', KIWI, 'kiwi', 0.76)
D.update(
    {
        'pancake': folded(),
        'pancake-fresh': crepe(CREPE, 88, '#D98A2E'),
        'pancake-grill': crepe(CREPE, 78, '#D98A2E'),
        'pancake-raw': crepe(('#FFFFF4', '#FFF6D0', '#E8D29A'), 72),
        'pancake-burnt': crepe(('#7A5C58', '#48323C', '#241828'), 76),
        'whip': drawn(lambda a: [a.clay(face(x, y, 0.86), MILK, soft=6, shade=0.5) for x, y in HALVES]),
        'whip-fresh': drawn(swirl, 0, 8, 44, MILK, 2),
        'mango-filling': cut_fruit(MANGO, False),
        'kiwi-filling': cut_fruit(KIWI, True),
        'mango-filling-fresh': drawn(lambda a: [mango_cubes(a, *at) for at in ((-52, -6), (54, -6), (-24, 16), (24, 16))]),
        'kiwi-filling-fresh': drawn(lambda a: [kiwi_slice(a, *at) for at in ((-50, 6), (50, 6), (0, 24))]),
        'drizzle': drawn(drizzle),
        'crepe-pan': crepe_pan(),
        'supply-whip': cream_machine(),
        'beater': drawn(lambda a: (a.group('rotate(-24)'), whisk(a, 110), a.end())),
    }
)
D['crepe-pan-shut'] = shut(D['crepe-pan'], el(0, -2, 96, 54), MILK)
D['crepe-pan-heat'] = drawn(lambda a: a.line(el(0, 2, 84, 42), '#FF7A3C', 9, 0.9, 4))
D['spreader'] = drawn(lambda a: a.pipe('M-34 4L34 -4', 'wood', 10).pipe('M0 0L22 -62', 'wood', 9))
D['supply-pancake'] = supply(
    bowl, 166, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, CREPE), a.pipe(f'M{x + 16} {y + 4}L{x + 52} {y - 56}', 'wood', 11))
)
D['supply-mango-filling'] = supply(chest, 166, pile(mango_cubes, 12, 14), ice=False)
D['supply-kiwi-filling'] = supply(chest, 166, pile(kiwi_slice, 7), ice=False)
D['supply-drizzle'] = supply(
    pot,
    176,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, 'chocolate'), a.pipe(f'M{x + 14} {y + 4}L{x + 46} {y - 52}', SILVER, 10)),
    c=MILK,
)


# The room


def valance():
    a = Food(1000, 400)
    for i, x in enumerate(range(-360, 360, 80)):
        flap = f'M{x} -60H{x + 80}V20A40 36 0 0 1 {x} 20Z'
        a.cast(flap, 2, 7, 5, 0.22)
        a.vol(flap, MILK if i % 2 else 'paint', edge=7, bounce=0)
    return a


D['valance'] = valance()

save_restaurant('009-dessert-shop', D, sys.argv[1:])
