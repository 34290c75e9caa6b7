"""The luau garden: haupia from its leaves, huli-huli chicken, pork from the earth oven, guava punch."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import drawn, filled, flames, piled
from food.islands import HIBISCUS, KOA, LAVA, ROPE, SUNSHINE, THATCH, TI, bamboo, frond, hibiscus, long_leaf, plumeria, sea_view, thatch
from food.shapes import block, citrus, crumbs, cube, dice, dome, grooves, hsh, leaf, ring_, round_, scatter, specks, strawberry
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, liquid, within
from kitchen.parts import glass, streak

CUSTARD = ('#FFFFFF', '#FBF6F0', '#C9C2D6')
RADISH = ('#FF9CC8', '#E8307E', '#A0145A')
TARO = ('#D7A6E0', '#9A5BB4', '#5E2C7C')
GUAVA = ('#FFB0B4', '#FA5F7C', '#C62A5C')
D = {}


# Haupia on its leaf, with slices of pink radish behind it


def haupia():
    a = Food()
    long_leaf(a, 0, 4, 214, 84, -5)
    for x, y in ((-42, -16), (40, -20), (0, 10)):
        block(a, x, y, 64, 34, CUSTARD, ('#FFFFFF', '#EFE9F4', '#B9AFCE'), 40)
        crumbs(a, scatter(x, y - 35, 22, 10, 9, x + 50), [('#FFE9B8', '#E9B869', '#A86F34'), CUSTARD], 4, 11, x)
    return a


def radish_slice(a, x, y, r, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    a.flat(el(2, 4, r, r * 0.94), SHADE, 0.3, 3)
    a.vol(el(0, 0, r, r * 0.94), ('#F4FBD6', '#C8E58A', '#7FAE48'), edge=3)
    a.vol(el(0, 0, r * 0.82, r * 0.77), RADISH, edge=4)
    for t in range(0, 360, 40):
        a.line(f'M0 0L{n(math.cos(math.radians(t)) * r * 0.68)} {n(math.sin(math.radians(t)) * r * 0.64)}', '#FFD3E6', 2, 0.6, 0.5)
    return a.end()


def radish():
    a = Food()
    for x, y, turn in ((-60, -52, -20), (62, -54, 20), (-22, -72, -6), (24, -74, 8)):
        radish_slice(a, x, y, 31, turn)
    return a


D['haupia'], D['radish'], D['haupia-portion'] = (
    haupia(),
    radish(),
    drawn(lambda a: block(a, 0, 0, 66, 32, CUSTARD, ('#FFFFFF', '#EFE9F4', '#B9AFCE'), 0)),
)
D['radish-portion'] = drawn(lambda a: radish_slice(a, 0, 0, 24, 10))


# Huli-huli chicken


def chicken(raw):
    a = Food()
    skin = ('#FFE9DE', '#F9C3AE', '#D98C7C') if raw else ('#FFC069', '#D9752A', '#842E16')
    for x0, y0, x1, y1 in ((58, 2, 104, 22), (44, -34, 96, -52)):
        a.pipe(f'M{x0} {y0}L{x1} {y1}', 'bone', 15)
        a.ball(x1 + 3, y1 - 4, 9, 'bone')
        a.ball(x1 + 4, y1 + 6, 8.5, 'bone')

    def marks():
        if raw:
            specks(a, -10, -18, 70, 34, 30, '#FFF3EC', 2.4, 3, 0.8)
        else:
            grooves(a, -6, -16, 0, 40, 5, 24, '#5A1D12', 8, 0.62, 27)
            specks(a, -10, -26, 60, 26, 16, '#FFF3C0', 2.8, 4, 0.9)

    for outline in (
        [(20, -58), (56, -54), (70, -38), (50, -24), (10, -30)],
        [(-92, -14), (-78, -48), (-36, -64), (14, -56), (42, -34), (74, -16), (76, 6), (48, 20), (6, 24), (-50, 22), (-84, 10)],
    ):
        d = blob(outline)
        a.cast(d, 2, 7, 4, 0.36)
        a.clay(d, skin, soft=17, inside=marks, light=0.7)
    a.line('M-8 16Q18 -4 52 2', skin[2], 4, 0.5, 1.4)
    if not raw:
        a.shine('M-74 -28Q-54 -52 -20 -54', 6, 0.75)
        a.gloss(34, -14, 15, 5, 20, 0.6)
    return a


def macaroni(a, x, y, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    a.pipe('M-9 4Q0 -9 9 4', ('#FFFBE2', '#FBE4A8', '#D2A458'), 8)
    a.flat(el(9.5, 4.6, 2.4), '#B07F3C', 0.8)
    a.end()


def mac_salad():
    a = Food()
    x, y = 56, -46
    dome(a, x, y + 22, 44, 50, ('#FFFBEA', '#FBE9BC', '#D9B679'), 0.34)
    for i, (u, v) in enumerate(scatter(x, y, 35, 21, 17, 5)):
        macaroni(a, u, v, i * 67 % 150 - 70)
    for u, v, c in ((-18, -8, 'carrot'), (16, -16, 'carrot'), (4, 8, 'carrot'), (-4, -20, 'herb'), (24, 4, 'herb'), (-26, 8, 'herb')):
        cube(a, x + u, y + v, 9, c, u)
    return a


def pineapple():
    a = Food()
    for x, y, r in ((-70, -50, 38), (-36, -66, 37)):
        ring_(a, x, y + 8, r, 21, ('#FFF08A', '#FFC92A', '#C9780F'), 0.78)
        Y = y - 2
        for t in range(0, 360, 30):
            a.line(
                f'M{n(x + math.cos(math.radians(t)) * r * 0.5)} {n(Y + math.sin(math.radians(t)) * r * 0.38)}L{n(x + math.cos(math.radians(t)) * r * 0.9)} {n(Y + math.sin(math.radians(t)) * r * 0.7)}',
                '#B9620F',
                3,
                0.55,
                0.5,
            )
    return a


D.update({'huli-chicken': chicken(False), 'huli-chicken-raw': chicken(True), 'grilled-pineapple': pineapple(), 'mac-salad': mac_salad()})


# Pork from the earth oven: a bundle goes in, tender shreds come out

PORK = ('#FFCFA0', '#D68B57', '#8A4A2E')


def pork():
    a = Food()
    long_leaf(a, 0, 8, 218, 84, 5, ('#8FDC62', '#37964A', '#115A3A'))
    a.clay(blob([(-80, 2), (-62, -34), (-18, -52), (26, -50), (66, -32), (82, 2), (48, 18), (-46, 18)]), PORK, soft=14)
    R = hsh(7)
    for i, (x, y) in enumerate(scatter(0, -16, 70, 27, 62, 3)):
        c = (PORK, ('#FFE6C4', '#EBB283', '#A86A42'), ('#C98456', '#94502F', '#56281C'))[i % 5 // 2]
        a.group(f'translate({n(x)} {n(y - 12 * (1 - (x / 80) ** 2))}) rotate({R.randint(-50, 50)})')
        a.pipe(f'M-17 2Q0 {R.randint(-9, 0)} 17 3', c, 8)
        a.end()
    return a


def bundle():
    a = Food()
    d = blob([(-78, -10), (-60, -48), (0, -60), (60, -48), (78, -10), (58, 20), (0, 26), (-58, 20)])
    a.cast(d, 2, 7, 5, 0.4)
    a.clay(d, TI, soft=18, inside=lambda: [a.line(f'M{x} -64Q{x * 1.3} -18 {x} 30', TI[2], 3, 0.45, 0.6) for x in range(-66, 70, 19)])
    for cord in ('M-76 -22Q0 -2 76 -22', 'M-12 -62Q6 -18 -8 28'):
        a.pipe(cord, ROPE, 8)
    for s in (-1, 1):
        a.pipe(f'M-4 -14Q{s * 26} -44 {s * 32} -20Q{s * 20} -6 -4 -14', ROPE, 6)
    return a


def poi():
    a = Food()
    x, y = -62, -34
    a.drop(x, y + 26, 34, 9, 0.3, 4)
    a.vol(basin(x, y, 41, 32, 17, 0.5), KOA, edge=7, flat=0.7)
    a.vol(el(x, y, 41, 17), KOA, edge=3)
    a.clay(el(x, y - 2, 34, 13), TARO, soft=6)
    a.line(f'M{x - 20} {y}Q{x - 14} {y - 12} {x + 4} {y - 8}T{x + 20} {y - 2}', '#F3D6F8', 4, 0.8, 0.8)
    return a


def lomi():
    a = Food()
    dice(a, 60, -38, 41, 21, 19, 42, [('#FF9A78', '#F25A36', '#B42C26'), 'salmon', ('#FF7A66', '#E22A2E', '#9A1428'), 'onion-white'], 14, 4)
    for u, v in ((44, -56), (72, -52), (60, -36), (82, -34), (40, -32)):
        ring_green(a, u, v)
    return a


def ring_green(a, x, y):
    a.line(el(x, y + 2, 6, 4.4), '#1F7040', 4)
    a.line(el(x, y, 6, 4.4), '#B4EE7C', 3.4)


def taro_greens():
    a = Food()
    for i, (x, y, turn) in enumerate(((-34, -52, -150), (34, -54, -30), (-12, -62, -112), (16, -62, -68), (0, -50, -90))):
        a.group(f'translate({x} {y}) rotate({turn + 90})')
        d = 'M0 8C-22 18 -32 -2 -24 -20C-16 -36 -6 -42 0 -50C6 -42 16 -36 24 -20C32 -2 22 18 0 8Z'
        a.cast(d, 1, 4, 3, 0.34)
        c = (TI, ('#7FD65E', '#2B8C46', '#0F5438'))[i % 2]
        a.clay(
            d,
            c,
            soft=6,
            inside=lambda: [
                a.line(p, '#D8F6A8', 2.4, 0.8, 0.3)
                for p in ('M0 8V-42', 'M0 -4L-18 -14', 'M0 -4L18 -14', 'M0 -18L-12 -28', 'M0 -18L12 -28')
            ],
        )
        a.end()
    return a


D.update({'kalua-pork': pork(), 'kalua-pork-raw': bundle(), 'poi': poi(), 'lomi-salmon': lomi(), 'taro-greens': taro_greens()})


def punch_top():
    a = Food()
    citrus(a, -36, -128, 24, ('#FFB0A0', '#F9605C', '#C22A44'), 1, 0, 12)
    for x, y, t in ((-8, -112, 10), (16, -108, 40)):
        a.group(opacity=0.8)
        cube(a, x, y, 20, 'ice', t)
        a.end()
    a.pipe('M12 -104L30 -168', 'honey', 8)
    hibiscus(a, 18, -130, 29, HIBISCUS, 10)
    return a


D['punch-top'] = punch_top()


# Ware


def koa_plate():
    a = Food()
    a.drop(3, 22, 102, 24, 0.36, 6)
    a.vol(el(0, 12, 101, 44), 'trim', edge=7)
    a.vol(
        el(0, 6, 97, 41),
        KOA,
        edge=8,
        inner=lambda a: [a.line(el(0, 6 + i, 92 - i * 14, 38 - i * 6), '#7A3F20', 2.4, 0.3, 0.5) for i in range(5)],
    )
    return a


def lauhala():
    a = Food()
    d = poly([(-90, -30), (90, -30), (103, 38), (-103, 38)], 14)
    a.drop(3, 36, 98, 15, 0.34, 6)
    a.vol(d, 'trim', edge=6)

    def weave(a):
        for row in range(8):
            for i in range(-8, 9):
                a.vol(rr(i * 15 + row % 2 * 7.5 - 7, -28 + row * 9, 14, 8, 3), (THATCH, ROPE)[(i + row) % 2], edge=0, flat=0.9)

    a.vol(poly([(-82, -24), (82, -24), (93, 30), (-93, 30)], 10), THATCH, edge=5, inner=weave)
    return a


def lava_slab():
    a = Food()
    d = blob([(-96, 6), (-84, -24), (-30, -34), (44, -34), (88, -20), (98, 10), (74, 34), (10, 42), (-66, 36)])
    a.drop(3, 32, 96, 17, 0.36, 6)
    a.group('translate(0 9)')
    a.vol(d, 'trim', edge=6)
    a.end()
    a.vol(d, LAVA, edge=8, inner=lambda a: specks(a, 0, 4, 88, 34, 40, '#2A2040', 3.4, 3, 0.5))
    a.gloss(-50, -18, 26, 5, -12, 0.3)
    return a


D['koa-plate'], D['lauhala'], D['lava-slab'] = koa_plate(), lauhala(), lava_slab()


# The parcel of haupia: a tray under two leaves and a cord


def tray():
    a = Food()
    a.drop(3, 52, 122, 15, 0.38, 7)
    a.vol(rr(-122, -48, 244, 102, 22), KOA, edge=9)
    a.vol(rr(-126, -60, 252, 100, 24), 'trim', edge=7, flat=0.5)
    a.hole(rr(-112, -50, 224, 78, 16), ('#E8B283', '#B9763F', '#74411F'), edge=9)
    return a


def flap():
    """Half of the cover; its hinge is at (0, 0), on the left."""
    a = Food()
    d = blob([(-4, -52), (50, -62), (112, -56), (132, -6), (112, 42), (50, 50), (-4, 42)])
    a.cast(d, 3, 7, 5, 0.36)
    a.clay(
        d,
        TI,
        soft=12,
        inside=lambda: (
            [a.line(f'M{8 + i * 15} -70Q{20 + i * 15} -6 {8 + i * 15} 60', TI[2], 3, 0.4, 0.6) for i in range(8)],
            a.line('M-10 -6Q60 -14 140 -6', TI[0], 7, 0.95),
        ),
    )
    a.gloss(42, -42, 26, 5, -6, 0.5)
    return a


def cord():
    a = Food()
    for d in ('M-124 -8Q0 6 124 -8', 'M-4 -62Q8 -4 -2 50'):
        a.line(d, SHADE, 24, 0.3, 3)
        a.pipe(d, 'trim', 22)
    hibiscus(a, 2, -6, 40, HIBISCUS, 8)
    return a


D['haupia-tray'], D['leaf-flap'], D['leaf-cord'] = tray(), flap(), cord()


# The cutting frame


def cutter():
    a = Food()
    a.drop(2, -2, 116, 15, 0.38, 7)
    a.box(-112, -92, 224, 90, 44, 'paint', r=20, edge=10)
    a.vol(rr(-88, -94, 176, 46, 15), ('#FFFFFF', '#EFE9F2', '#B9AECB'), edge=6)
    for s in (-1, 1):
        a.vol(rr(s * 94 - 8, -214, 16, 158, 7), 'trim', edge=4)
        a.ball(s * 94, -216, 12, 'honey')
    for x in (-62, 0, 62):
        plumeria(a, x, -26, 17, turn=x)
    return a


def frame():
    a = Food()
    bar = rr(-104, -30, 208, 24, 10)
    a.cast(bar, 1, 5, 4, 0.35)
    for x in (-62, -31, 0, 31, 62):
        a.vol(rr(x - 3, -12, 6, 34, 2), 'steel', edge=2, flat=0.9)
    a.vol(rr(-80, 15, 160, 9, 4), 'steel', edge=2)
    a.vol(bar, KOA, edge=6)
    a.pipe('M0 -30V-52', 'trim', 13)
    a.vol(rr(-34, -70, 68, 22, 10), 'honey', edge=6)
    return a


def squares():
    a = Food()
    for x, y in ((-46, 0), (0, 0), (46, 0)):
        block(a, x, y, 42, 22, CUSTARD, ('#FFFFFF', '#EFE9F4', '#B9AFCE'), 0)
    return a


D['haupia-cutter'], D['cutting-frame'], D['haupia-slab'], D['haupia-squares'] = (
    cutter(),
    frame(),
    drawn(lambda a: block(a, 0, 0, 132, 22, CUSTARD, ('#FFFFFF', '#EFE9F4', '#B9AFCE'), 0)),
    squares(),
)


# Radishes and their slicer


def whole_radish(a, x, y, r, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    [leaf(a, 0, -r * 0.7, r * 1.2, r * 0.42, t) for t in (-130, -90, -50)]
    a.clay(
        blob(
            [
                (-r, -r * 0.1),
                (-r * 0.6, -r * 0.8),
                (r * 0.6, -r * 0.8),
                (r, -r * 0.1),
                (r * 0.5, r * 0.7),
                (0, r * 1.25),
                (-r * 0.5, r * 0.7),
            ]
        ),
        ('#FFD3E4', '#F06AA6', '#AC2A72'),
        soft=r * 0.4,
    )
    a.gloss(-r * 0.4, -r * 0.4, r * 0.2, r * 0.1)
    a.end()


def radish_board():
    a = Food(520, 460)
    board(a, 204, lambda a, x, y, rx, ry: None)
    a.vol(rr(-106, -18, 212, 20, 8), 'trim', edge=5)
    whole_radish(a, -56, -62, 25, -16)
    whole_radish(a, -18, -46, 23, 14)
    for x, y in ((34, -50), (50, -42), (66, -34)):
        radish_slice(a, x, y, 20, 0)
    return a


def cleaver():
    a = Food()
    blade = poly([(-44, -48), (34, -48), (36, 4), (-42, 4)], 8)
    a.cast(blade, 2, 6, 3, 0.35)
    a.vol(blade, 'steel', edge=4, flat=0.8)
    a.vol(rr(30, -48, 66, 19, 9), KOA, edge=5)
    a.flat(el(-30, -36, 5), '#6B7896')
    return a


def radish_bowl():
    a = Food()
    a.drop(2, 52, 66, 12, 0.36, 6)
    a.vol(
        basin(0, -6, 88, 62, 36, 0.52), 'paint', edge=11, flat=0.7, inner=lambda a: [plumeria(a, x, 26, 13, turn=x) for x in (-44, 0, 44)]
    )
    a.vol(el(0, -6, 88, 36), 'trim', edge=5)
    a.hole(el(0, -5, 78, 29), ('#FFFFFF', '#F0E9F2', '#B5A9C8'), edge=8, opacity=0.4)
    return a


D['supply-radish'], D['cleaver'], D['radish-bowl'] = radish_board(), cleaver(), radish_bowl()


# The barrel grill; (0, 0) is where the chicken lies.

PIT = rr(-85, -60, 170, 96, 24)


def coals(a, colour, seed=4):
    for i, (x, y) in enumerate((x + row % 2 * 15, -52 + row * 23) for row in range(5) for x in range(-84, 96, 30)):
        cube(a, x, y, 25, colour, i * 37, soft=0.3)
    for x in range(-76, 80, 25):
        a.line(f'M{x + 3} -66V44', '#2B2145', 8, 0.5, 2)
        a.pipe(f'M{x} -66V44', ('#F0EAFA', '#A79DC4', '#54486F'), 6)


def barrel_grill(shut=False):
    a = Food()
    a.drop(2, 118, 92, 12, 0.38, 6)
    for s in (-1, 1):
        a.pipe(f'M{s * 62} 60L{s * 76} 116', LAVA, 14)
        a.pipe(f'M{s * 62} 112L{s * -20} 78', LAVA, 7)
    drum = 'M-98 -16H98Q96 62 62 84Q0 98 -62 84Q-96 62 -98 -16Z'
    a.cast(drum, 1, 6, 5, 0.35)
    a.vol(drum, 'paint', edge=12, flat=0.7, inner=lambda a: [a.line(f'M-110 {y}Q0 {y + 16} 110 {y}', SHADE, 4, 0.22, 1) for y in (46, 66)])
    rim = rr(-99, -74, 198, 124, 34)
    a.vol(rim, 'trim', edge=8, flat=0.4)
    a.hole(PIT, 'iron', edge=12)
    within(a, PIT, lambda: coals(a, ('#8478A4', '#4A3F69', '#2A2046')))
    if shut:
        lid = 'M-96 44Q-100 -84 0 -90Q100 -84 96 44Z'
        a.cast(lid, 2, 6, 5, 0.4)
        a.vol(lid, 'paint', edge=16, flat=0.7, highlight=[(-46, -50, 26, 8, -24, 0.6)])
        a.vol(rr(-100, 32, 200, 17, 8), 'trim', edge=5)
        lock(a, 0, -10, 0.9)
    return a


def barrel_glow():
    a = Food()
    a.flat(PIT, a.rad([(0, '#FFD45E'), (0.6, '#F2662B'), (1, '#8E2438')], 0.5, 0.5, 0.72))
    within(a, PIT, lambda: coals(a, ('#FFC86A', '#DE5A2E', '#7E2238')))
    return a


D['barrel-grill'], D['barrel-grill-shut'], D['barrel-grill-glow'] = barrel_grill(), barrel_grill(True), barrel_glow()


# The earth oven: hot stones in a ring, under a cover of leaves


def stone(a, x, y, rx, ry, seed):
    d = blob(round_(x, y, rx, ry, 0.07, seed, 9))
    a.cast(d, 1, 4, 3, 0.35)
    a.vol(d, (LAVA, ('#B0A6BC', '#75697F', '#3F3450'), ('#A08C98', '#6A5568', '#382a42'))[seed % 3], edge=6, flat=0.8)
    a.gloss(x - rx * 0.3, y - ry * 0.45, rx * 0.3, ry * 0.13, -16, 0.4)


def imu(shut=False):
    a = Food()
    a.drop(2, 58, 108, 26, 0.4, 9)
    a.vol(el(0, 14, 104, 66), ('#C98F5C', '#8A5630', '#52301C'), edge=9)
    spots = [(math.cos(math.radians(t)) * 86, 4 + math.sin(math.radians(t)) * 50) for t in range(0, 360, 30)]
    for i, (x, y) in sorted(enumerate(spots), key=lambda s: s[1][1]):
        if y < 10:
            stone(a, x, y, 25, 20, i)
    a.vol(el(0, 6, 77, 43), 'trim', edge=5)
    a.hole(el(0, 7, 70, 37), ('#7A4A3A', '#4A2A2E', '#24142A'), edge=12)
    for i, (x, y) in enumerate(scatter(0, 10, 56, 25, 11, 3)):
        a.vol(blob(round_(x, y, 17, 12, 0.08, i, 8)), ('#FFB272', '#C2502E', '#5E1F2C'), edge=5)
    for i, (x, y) in sorted(enumerate(spots), key=lambda s: s[1][1]):
        if y >= 10:
            stone(a, x, y, 27, 21, i)
    if shut:
        embed(a, D['imu-leaves'])
        lock(a, 0, -16, 0.9)
    else:
        embed(a, D['kalua-pork-raw'], 66, 54, 0.34, 8)
        embed(a, D['kalua-pork-raw'], 42, 64, 0.34, -6)  # the next ones lie ready
    return a


def imu_leaves():
    a = Food()
    for x, y, turn, c in (
        (-28, -14, 28, TI),
        (30, -12, -28, TI),
        (0, 12, 4, ('#8FDC62', '#37964A', '#115A3A')),
        (-4, -22, -4, ('#B9F27E', '#53B852', '#1D7442')),
    ):
        long_leaf(a, x, y, 172, 78, turn, c)
    stone(a, -40, -20, 19, 14, 2)
    stone(a, 42, -10, 18, 14, 3)
    return a


def imu_glow():
    a = Food()
    a.flat(el(0, 8, 68, 35), '#FF7A2E', 0.55, 9)
    a.flat(el(0, 12, 44, 20), '#FFE07A', 0.6, 9)
    return a


D['imu-leaves'] = imu_leaves()
D['imu'], D['imu-shut'], D['imu-glow'] = imu(), imu(True), imu_glow()


# The punch jar; (0, 0) is its foot.


def punch_jar():
    a = Food(560, 760)
    a.drop(3, -4, 158, 20, 0.38, 8)
    for s in (-1, 1):
        bamboo(a, s * 118, -232, s * 136, -8, 24, joints=3)
    bamboo(a, -150, -70, 150, -70, 20, joints=5)
    bamboo(a, -146, -212, 146, -212, 24, joints=5)
    jar = 'M-106 -410H106Q128 -400 128 -360V-254Q128 -226 96 -222H-96Q-128 -226 -128 -254V-360Q-128 -400 -106 -410Z'
    a.cast(jar, 2, 7, 6, 0.3)
    a.flat(jar, '#E4F6FC', 0.9)

    def inside():
        a.vol(rr(-140, -380, 280, 170, 0), GUAVA, edge=0)
        a.flat(el(0, -380, 126, 12), '#FFD3D6')
        for x, y, c in ((-78, -330, 'orange'), (20, -344, 'lemon'), (84, -296, 'orange'), (-30, -280, 'lime')):
            a.group(opacity=0.9)
            citrus(a, x, y, 30, c, 0.94, 0, x)
            a.end()
        for x, y in ((-96, -266), (48, -262), (-20, -330), (66, -352)):
            strawberry(a, x, y, 14, x)

    within(a, jar, inside)
    glass(a, jar, 9, 0.08, highlight=[streak(-112, -396, 20, 150, 0.1)])
    a.vol(rr(-118, -430, 236, 30, 13), 'trim', edge=7)
    a.vol(el(0, -432, 84, 15), KOA, edge=5)
    a.ball(0, -450, 17, 'honey')
    for x in (-104, 0, 104):
        a.vol(rr(x - 9, -226, 18, 42, 7), 'trim', edge=4)
        a.ball(x, -224, 17, 'trim')
    for x, t in ((-60, 0), (0, 30), (60, 10)):
        hibiscus(a, x, -212, 25, (HIBISCUS, SUNSHINE, HIBISCUS)[x // 60 + 1], t)
    return a


D['punch-jar'] = punch_jar()
D['jar-lever'] = drawn(lambda a: (a.pipe('M0 0V-20', 'trim', 9), a.vol(rr(-11, -46, 22, 30, 10), KOA, edge=5)))


# What the player taps

D['supply-huli-chicken'] = filled(crate, 200, piled(D['huli-chicken-raw'], 0.6, ((-0.3, -0.3, -8), (0.34, 0.1, 10), (-0.1, 0.7, -4))))
D['supply-mac-salad'] = filled(
    bowl,
    190,
    lambda a, x, y, rx, ry: (
        dome(a, x, y + 12, rx * 0.92, 40, ('#FFFBEA', '#FBE9BC', '#D9B679'), 0.34),
        [macaroni(a, u, v - 12, u * 3 % 140 - 70) for u, v in scatter(x, y + 2, rx * 0.76, ry * 0.72, 30, 4)],
        [cube(a, x + u, y + v, 11, c, u) for u, v, c in ((-30, -12, 'carrot'), (6, -26, 'carrot'), (36, -4, 'herb'), (-8, 4, 'herb'))],
    ),
    h=0.42,
)


def pine(a, x, y, r, turn):
    """A whole pineapple."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    [leaf(a, 0, -r * 1.2, r * 1.3, r * 0.36, t) for t in (-140, -40, -118, -62, -90)]
    d = el(0, -r * 0.2, r, r * 1.2)
    a.cast(d, 2, 5, 3, 0.35)

    def scales():
        for i in range(-5, 6):
            a.line(
                f'M{i * r * 0.42 - r} {-r * 1.6}l{r * 2} {r * 2.8}M{i * r * 0.42 + r} {-r * 1.6}l{-r * 2} {r * 2.8}',
                '#B4600F',
                3,
                0.65,
                0.4,
            )

    a.clay(d, ('#FFE98A', '#F5AE28', '#B0600F'), soft=r * 0.4, inside=scales)
    a.end()


D['supply-grilled-pineapple'] = filled(
    basket, 204, lambda a, x, y, rx, ry: [pine(a, x + u, y + v, 24, t) for u, v, t in ((-36, -6, -12), (36, -8, 12), (0, 6, 0))]
)
D['supply-poi'] = filled(
    bowl,
    188,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, TARO), a.pipe(f'M{n(x + 14)} {n(y + 4)}L{n(x + 60)} {n(y - 56)}', KOA, 14)),
    c=KOA,
    h=0.42,
)
D['supply-lomi-salmon'] = filled(
    chest,
    196,
    lambda a, x, y, rx, ry: (
        dice(
            a,
            x,
            y + 2,
            rx * 0.9,
            ry * 0.82,
            18,
            70,
            [('#FF9A78', '#F25A36', '#B42C26'), 'salmon', ('#FF7A66', '#E22A2E', '#9A1428'), 'onion-white'],
            17,
            2,
        ),
        [ring_green(a, x + u, y + v) for u, v in ((-40, -12), (10, -24), (44, -8), (-10, 6))],
    ),
)
D['supply-taro-greens'] = filled(
    basket,
    200,
    lambda a, x, y, rx, ry: [
        embed(a, D['taro-greens'], x + u, y + 54 + v, 0.86, t) for u, v, t in ((-26, -4, -12), (28, -4, 12), (0, 10, 0))
    ],
)


# The garden


def torch():
    a = Food()
    bamboo(a, 0, 260, 0, -30, 22, joints=5)
    cup = poly([(-30, -76), (30, -76), (18, -16), (-18, -16)], 7)
    a.cast(cup, 2, 5, 4, 0.3)
    a.vol(cup, THATCH, edge=6, inner=lambda a: [a.line(f'M{x} -80L{x * 0.5} -10', THATCH[2], 3, 0.5) for x in range(-30, 31, 10)])
    a.flat(el(0, -112, 62, 66), '#FFC24A', 0.35, 22)
    embed(a, flames(18, 62), 0, -70)
    return a


def tiki():
    a = Food(560, 640)
    a.drop(2, -4, 56, 11, 0.38, 6)
    d = rr(-48, -212, 96, 210, 26)
    a.cast(d, 3, 6, 5, 0.35)
    a.vol(d, KOA, edge=12, inner=lambda a: [a.line(f'M{x} -220V0', '#63331C', 3, 0.35, 0.6) for x in range(-40, 50, 16)])
    for s in (-1, 1):
        a.hole(el(s * 20, -140, 15, 19), ('#FFF3D0', '#F3D498', '#B98A4A'), edge=4)
        a.flat(el(s * 20, -136, 7), '#3A2340')
        a.pipe(f'M{s * 6} -172Q{s * 24} -182 {s * 42} -166', 'paint', 12)
    a.vol(blob([(-14, -106), (0, -144), (14, -106), (0, -98)]), 'honey', edge=6)
    a.hole(rr(-34, -86, 68, 38, 15), 'iron', edge=6)
    for x in (-22, -8, 6, 20):
        a.vol(rr(x - 6, -84, 12, 15, 3), 'milk', edge=2)
        a.vol(rr(x - 6, -64, 12, 14, 3), 'milk', edge=2)
    for t in (-150, -120, -90, -60, -30):
        long_leaf(a, math.cos(math.radians(t)) * 34, -214 + math.sin(math.radians(t)) * 32, 78, 26, t)
    return a


D['thatch'], D['torch'], D['tiki'] = thatch(392), torch(), tiki()
D['beach'] = sea_view(
    ('#7FD3F2', '#C8F0F8', '#FFF1CC'),
    ('#4CC6DE', '#1E8FC4'),
    lambda a: (
        a.flat(blob([(-330, 56), (-250, -10), (-170, -46), (-120, -20), (-40, 20), (40, 50)]), '#6FB08A'),
        a.flat(rr(-340, 134, 680, 80, 30), '#FFE7B0'),
        a.line('M-330 134Q-160 118 0 134T330 130', '#FFFFFF', 8, 0.9, 1),
        a.pipe('M230 190Q214 40 168 -60', KOA, 20),
        [frond(a, 168, -60, 150, t) for t in (-170, -20, -130, -60, 160, 20)],
        a.pipe('M-262 190Q-270 90 -240 20', KOA, 16),
        [frond(a, -240, 20, 110, t) for t in (-175, -5, -130, -50, 150, 30)],
    ),
)

save_restaurant('022-luau', D, sys.argv[1:])
