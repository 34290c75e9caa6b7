"""London's breakfast café: eggs and sausages from the range, toast, fruit salad and coffee."""

import math
import sys

from clay.food import Food, around, lerp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, can, el, poly, puff, rr, tub
from clay.ramps import SHADE
from food.london import BRASS, ENAMEL, MAHOGANY, NAVY, STEEL, drawn, drink, drip_tray, heap, jam_jar, part, piece, supply
from food.shapes import (
    bead,
    blueberry,
    can2,
    citrus,
    cube,
    dice,
    dome,
    grooves,
    leaf,
    parsley,
    pour,
    round_,
    scatter,
    slice_,
    specks,
    strawberry,
)
from food.station import lock
from food.ware import basket, board, crate, embed
from kitchen.parts import dial, foot, glass, knob, lamp

BEANS = ('#FFB070', '#EE7030', '#B03C1E')
JAM = ('#C95AB0', '#82207E', '#48104E')
CRUST = ('#E0A05A', '#B06A30', '#70391C')
COPPER = ('#FFC49A', '#E0804A', '#96442A')
FRUITS = ['melon', 'kiwi', 'mango', 'pineapple', 'strawberry']
D = {}


# The full breakfast: the egg lies in front on the left, all else around it.


def egg(x, y, k, raw=False):
    a = Food()
    a.group(f'translate({x} {y}) scale({k})')
    white = round_(0, 0, 66, 40, 0.1, 5, 11)
    if not raw:
        a.cast(blob(white), 2, 6, 4, 0.4)
        a.flat(blob(lerp(white, 0, -6, 1.07)), '#D9903A', 1, 1)
    a.group(opacity=0.62 if raw else 1)
    a.clay(blob(white), ('#FFFFFF', '#FFFDF8', '#D8CCD4'), soft=8)
    a.end()
    dome(a, -2, -2, 26, 23, 'yolk', 0.56, shadow=0.18)
    a.gloss(-11, -15, 7, 4, -30, 0.9)
    if not raw:
        specks(a, 8, 6, 48, 24, 9, '#4E3A34', 1.6, opacity=0.7)
    return a.end()


def banger(a, x, y, turn, raw, k=1):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    colour = ('#FFD9C8', '#F2A096', '#C4686C') if raw else ('#D98A4E', '#96461F', '#52201A')
    piece(
        a,
        blob([(-58, 2), (-46, -14), (0, -19), (46, -14), (58, 2), (46, 16), (0, 13), (-46, 16)]),
        colour,
        9,
        axis=(0, 0, 0.1, 1),
        inside=lambda: raw or grooves(a, 0, -2, 0, 22, 3, 24, '#2E120C', 6, 0.7, 26),
    )
    a.shine('M-42 -6Q-24 -13 -4 -13', 3.6, 0.7)
    a.end()


def beans(a, x=-42, y=-42, rx=44, ry=25, count=20):
    piece(a, blob(round_(x, y, rx, ry, 0.08)), ('#FF8A4E', '#DC4A22', '#9A281A'), 6)
    for i, (u, v) in enumerate(sorted(scatter(x, y - 3, rx * 0.8, ry * 0.8, count), key=lambda at: at[1])):
        bead(a, u, v, 9.5, 6.4, ('#FFD8A0', '#F59648', '#C4521F'), i * 53 % 90 - 45)


def tomato(a, x, y, r=29):
    slice_(a, x, y, r, ('#FF6A5A', '#DC1E2E', '#8E1028'), ('#FF8A70', '#F03A34', '#A81A24'), 'tomato', 0.72, 12)
    parsley(a, x, y - 16, 9)


D.update({'egg': egg(-30, 8, 0.88), 'egg-grill': egg(0, 0, 1), 'egg-raw': egg(0, 0, 1, True), 'beans': drawn(beans)})
D['bangers'] = drawn(lambda a: (banger(a, 44, 0, -44, False, 0.76), banger(a, 66, 14, -44, False, 0.76)))
for name, raw in (('bangers-grill', False), ('bangers-raw', True)):
    D[name] = drawn(lambda a: (banger(a, -4, -16, -10, raw), banger(a, 4, 16, -10, raw)))
D['grilled-tomato'] = drawn(lambda a: (tomato(a, 62, -36, 25), tomato(a, 26, -42)))


# Toast, fruit, coffee

SLICE = [(-56, 58), (0, 60), (56, 58), (60, 40), (58, -18), (72, -42), (44, -68), (0, -66), (-44, -68), (-72, -42), (-58, -18), (-60, 40)]


def toast(a):
    edge = around(0, -16, SLICE, 0.68, -8)
    a.slab(edge, 13, CRUST, soft=5)
    a.clay(
        blob(lerp(edge, 0, -16, 0.86)),
        ('#FFEDBC', '#F8D288', '#D9994E'),
        soft=7,
        inside=lambda: (a.flat(el(0, -16, 38, 24), '#D98A3A', 0.6, 9), specks(a, 0, -16, 48, 30, 20, '#B8702E', 2.2, opacity=0.5)),
    )


def avocado(a):
    piece(a, blob(round_(0, -18, 52, 32, 0.08)), 'lime', 5)
    for x in (-32, -11, 10, 31):
        a.group(f'translate({x} -22) rotate(14)')
        slice_ = 'M4 -32Q-26 0 4 32Q20 22 12 0Q20 -22 4 -32Z'
        piece(a, slice_, ('#F8F8B0', '#BCDC5E', '#58A040'), 5, axis=(1, 0, 0, 0))
        a.line('M3 -31Q-25 0 3 31', '#2E6E34', 3.4)
        a.end()
    specks(a, 0, -22, 38, 18, 8, '#E3302F', 2.6, opacity=1)


def fruit_dish(a, front=False):
    if not front:
        a.drop(2, 2, 46, 11, 0.34, 4)
        a.vol(el(0, -4, 38, 11), 'trim', edge=4)
        a.hole(el(0, -62, 76, 24), 'glass', edge=6, opacity=0.25)
    side = 'M-76 -62A76 24 0 0 0 76 -62Q70 -8 0 -6Q-70 -8 -76 -62Z'
    glass(a, side, 6, 0.42)
    a.pipe('M-76 -62A76 24 0 0 0 76 -62' if front else el(0, -62, 76, 24), 'trim', 6)
    a.line('M-44 -38Q-38 -20 -26 -14M0 -34V-12M44 -38Q38 -20 26 -14', '#FFFFFF', 3, 0.7)


def fruit_heap(a):
    for i, (x, y) in enumerate(sorted(scatter(0, -50, 52, 30, 20), key=lambda at: at[1])):
        cube(a, x, y, 25, FRUITS[i % 5], i * 37)
    slice_(a, -28, -80, 23, 'coconut', 'kiwi', 'kiwi', 0.95, 3)
    citrus(a, 34, -80, 23, 'orange', 0.95, 3)
    strawberry(a, 2, -78, 20, 10)
    for x, y in ((-46, -58), (22, -52), (-10, -48)):
        blueberry(a, x, y, 9)


def latte_art(a):
    a.clay(el(0, -88, 42, 15), ('#F3C98B', '#D1904E', '#94562A'), soft=4)
    a.flat('M0 -79Q-26 -88 -14 -95Q-5 -98 0 -92Q5 -98 14 -95Q26 -88 0 -79Z', '#FFFBF0')


D.update(
    {
        'toast-slice': drawn(toast),
        'avocado-fan': drawn(avocado),
        'fruit-dish': drawn(fruit_dish),
        'fruit-heap': drawn(fruit_heap),
        'latte-art': drawn(latte_art),
    }
)
D['berry-jam'] = drawn(
    lambda a: (
        pour(a, round_(0, -20, 47, 29, 0.14, 3), JAM, 7),
        [blueberry(a, x, y, 10) for x, y in ((-10, -30), (10, -26), (-2, -18))],
        leaf(a, 12, -34, 22, 9, -30),
    )
)
D['fruit-salad'] = drawn(lambda a: (fruit_dish(a), fruit_heap(a), fruit_dish(a, True)))
D.update(
    drink(
        'coffee-glass',
        'M-44 -88A44 15 0 0 1 44 -88Q46 -14 24 -6H-24Q-46 -14 -44 -88Z',
        'M-40 -86H40Q41 -18 21 -12H-21Q-41 -18 -40 -86Z',
        fizz=None,
        behind=lambda a: (a.vol(el(0, -5, 52, 13), 'paint', edge=4), a.pipe('M42 -70C72 -76 70 -32 36 -32', 'paint', 10)),
    )
)


# The range: a skillet on each ring


def hob(pan, shut=False):
    a = Food()
    a.drop(2, 128, 92, 11, 0.36, 6)
    a.vol(rr(-93, 40, 186, 88, 12), 'paint', edge=8)
    a.pipe('M-93 116H93', 'trim', 8)
    knob(a, -48, 94, 12)
    lamp(a, -8, 94, 6, 'tomato')
    part(a, rr(-93, -84, 186, 158, 14), ENAMEL, 7, flat=0.4)
    a.hole(el(0, 16, 76, 48), 'iron', edge=6)
    if shut:
        part(a, el(0, 6, 82, 60), 'trim', 7)
        dome(a, 0, 8, 74, 62, STEEL, 0.62)
        lock(a, 0, -6, 0.9)
    else:
        a.line('M48 52L70 108', SHADE, 20, 0.3, 4)
        a.pipe('M40 40L64 98', MAHOGANY, 18)
        a.flat(el(62, 93, 3.6), '#FFF3D0')
        a.vol(can2(0, -8, 86, 60, 12), pan, edge=6)
        a.vol(el(0, -8, 86, 60), 'trim', edge=4)
        a.hole(el(0, -7, 79, 53), ('#7A709A', '#4A3F69', '#2B2145'), edge=10)
    return a


def flames(a):
    for x in range(-70, 71, 20):
        y = 30 + 44 * math.sqrt(1 - (x / 88) ** 2)
        if not 30 < x < 66:
            a.flat(
                f'M{x - 8} {n(y)}Q{x - 9} {n(y - 10)} {x} {n(y - 22)}Q{x + 9} {n(y - 10)} {x + 8} {n(y)}Q{x} {n(y + 6)} {x - 8} {n(y)}Z',
                a.lin([(0, '#FFD45E'), (0.5, '#FF8A2B'), (1, '#4FA8FF')], 0, 0, 0, 1),
            )


def shell(side):
    a = Food()
    a.group(f'scale({side} 1)')
    return a.clay('M0 -24Q34 -26 36 0Q34 26 0 24L6 14L-4 6L6 -2L-4 -12Z', ('#FFEBD2', '#F0BE8E', '#BC8054'), soft=6).end()


def toaster(a):
    a.drop(2, -4, 120, 14, 0.36, 6)
    foot(a, -74, -18, 36)
    foot(a, 74, -18, 36)
    a.vol(puff(-116, -168, 232, 156, (62, 62, 20, 20)), 'paint', edge=16, highlight=[(-76, -120, 9, 24, 24, 0.6)])
    a.vol(rr(-120, -38, 240, 28, 12), 'trim', edge=5)
    a.vol(rr(-84, -176, 168, 30, 14), 'trim', edge=5)
    a.hole(rr(-72, -170, 144, 12, 6), 'iron', edge=3)
    part(a, rr(-68, -128, 100, 74, 22), ENAMEL)
    embed(a, D['toast-slice'], -18, -84, 0.52)
    a.hole(rr(62, -132, 14, 82, 7), 'iron', edge=3)


def standing_toast(a):
    edge = [(x * 0.82, y * 0.56 - 20) for x, y in SLICE if y < 0]
    edge = [(48, 0)] + edge + [(-48, 0)]
    a.clay(poly(edge, 14), CRUST, soft=4)
    a.clay(poly(lerp(edge, 0, 0, 0.85), 12), ('#FFEDBC', '#F8D288', '#D9994E'), soft=5)


def espresso():
    a = Food(520, 760)
    a.drop(3, -4, 172, 20, 0.36, 8)
    for x in (-104, 104):
        a.vol(tub(x, -400, 34, 24, 38, 9), ENAMEL, edge=5)
        a.hole(el(x, -400, 29, 6), ENAMEL, edge=3)
    part(a, 'M-52 -356Q-56 -440 0 -444Q56 -440 52 -356Z', COPPER, 10, flat=0.8)
    a.ball(0, -452, 13, BRASS)
    a.vol(rr(-156, -250, 312, 220, 16), ('#8A6A62', '#5E4048', '#382438'), edge=12)
    for x in (-106, 0, 106):
        part(a, rr(x - 7, -200, 14, 34, 5), STEEL, 3)
        part(a, rr(x - 30, -236, 60, 44, 14), 'trim')
        a.pipe(f'M{x + 14} -208l26 14', MAHOGANY, 13)
    part(a, puff(-170, -366, 340, 138, 40), 'paint', 15)
    a.pipe('M-150 -368H150', 'trim', 10)
    a.pipe('M-160 -246H160', 'trim', 9)
    dial(a, -104, -304, 28)
    dial(a, 104, -304, 28, -30)
    part(a, el(0, -304, 52, 38), ENAMEL)
    a.group('translate(0 -304) rotate(-24)')
    a.clay(el(0, 0, 30, 20), 'coffee', soft=7)
    a.line('M-27 2Q-10 -8 0 0T27 -2', '#2E1612', 3.4)
    a.end()
    drip_tray(a, 172, -76)
    return a


def slicer(a):
    a.drop(2, -4, 160, 16, 0.36, 7)
    foot(a, -110, -18)
    foot(a, 110, -18)
    a.box(-156, -160, 312, 150, 24, 'paint', r=28, edge=12)
    part(a, rr(84, -250, 44, 110, 14), 'trim')
    a.pipe('M106 -246Q106 -290 40 -286', 'trim', 16)
    part(a, rr(-140, -172, 220, 34, 14), ('#F3C58C', '#DB9F61', '#A5682F'))
    a.hole(rr(-52, -104, 104, 70, 22), 'iron', edge=9)
    dice(a, 0, -48, 34, 8, 18, 9, FRUITS, 17)
    part(a, rr(-62, -42, 124, 18, 9), 'trim', 4)
    citrus(a, -104, -72, 27, 'orange', 1, 3)
    slice_(a, 104, -70, 27, 'coconut', 'kiwi', 'kiwi', 1, 3)


def whole_fruit(a):
    for turn in (-130, -90, -50, -110, -70):
        leaf(a, -70, -74, 48, 13, turn)
    piece(
        a,
        el(-70, -38, 36, 44),
        'pineapple',
        10,
        inside=lambda: a.line(''.join(f'M{x} -90l90 100M{x + 90} -90l-90 100' for x in range(-190, -30, 20)), '#B8701A', 2.4, 0.6),
    )
    a.ball(-12, -26, 31, 'orange')
    strawberry(a, 34, -20, 23, -14)


def blade(a):
    a.vol(
        poly([(math.cos(i * math.pi / 14) * (52 - i % 2 * 7), math.sin(i * math.pi / 14) * (52 - i % 2 * 7)) for i in range(28)], 2),
        STEEL,
        edge=5,
        flat=1,
    )
    for turn in (0, 2.1, 4.2):
        a.flat(el(math.cos(turn) * 28, math.sin(turn) * 28, 6), '#7D89A3')
    a.ball(0, 0, 13, 'tomato')


def plate(a):
    a.drop(2, 34, 104, 22, 0.32, 6)
    a.vol(el(0, 2, 114, 58), 'trim', edge=5)
    a.vol(el(0, -2, 112, 55), ('#BFE0FF', '#6FA8E8', '#3A68B8'), edge=4)
    a.line(el(0, -2, 102, 48), '#FFFFFF', 5)
    a.hole(el(0, -1, 90, 41), ('#FFFFFF', '#E4EEFA', '#A8BCE0'), edge=6, opacity=0.25)


def toast_board(a):
    a.drop(2, 34, 84, 16, 0.32, 5)
    a.vol(rr(-88, -30, 176, 80, 22), 'trim', edge=5)
    a.vol(rr(-88, -48, 176, 88, 22), ('#FFF0D8', '#F0D4A8', '#C49A68'), edge=6)
    a.line('M-70 -20Q0 -28 70 -18M-72 4Q0 12 72 2M-60 24H40', '#C49A68', 2.4, 0.5, 0.6)


D.update(
    {
        'egg-pan': hob(NAVY),
        'sausage-pan': hob(COPPER),
        'hob-shut': hob(None, True),
        'gas-flames': drawn(flames),
        'shell-left': shell(-1),
        'shell-right': shell(1),
        'toaster': drawn(toaster),
        'standing-toast': drawn(standing_toast),
        'espresso': espresso(),
        'fruit-slicer': drawn(slicer),
        'whole-fruit': drawn(whole_fruit),
        'slicer-blade': drawn(blade),
        'breakfast-plate': drawn(plate),
        'toast-board': drawn(toast_board),
    }
)
D['toaster-lever'] = drawn(lambda a: part(a, rr(-24, -10, 48, 20, 9), 'tomato', 4))
D['toaster-glow'] = Food().flat(el(0, -170, 84, 20), '#FF7A2B', 0.8, 7).flat(rr(-70, -170, 140, 10, 5), '#FFE07A')
D['fruit-bit'] = drawn(cube, 0, 0, 30, 'mango')


# What the player taps


def eggs(a, x, y, rx, ry):
    for u, v in ((-34, -18), (2, -24), (36, -16), (-18, 4), (20, 6)):
        piece(a, el(x + u, y + v - 6, 20, 26), ('#FFEBD2', '#F0BE8E', '#BC8054') if u % 4 else 'white', 8)
        a.gloss(x + u - 7, y + v - 18, 6, 4, -40)


def bean_tin(a):
    a.drop(2, -2, 66, 15, 0.36, 5)
    a.group('translate(8 -136) rotate(12)')
    a.vol(el(0, 0, 50, 34), STEEL, edge=5)
    a.line(el(0, 0, 36, 23), '#7D89A3', 2, 0.6)
    a.end()
    a.vol(
        can(0, -108, 58, 94, 20),
        'trim',
        edge=7,
        flat=0.9,
        direction=(0, 0, 1, 0),
        inner=lambda a: a.vol('M-60 -94Q0 -62 60 -94V-22Q0 10 -60 -22Z', 'leaf', edge=6),
    )
    a.vol(el(0, -42, 32, 23), ENAMEL, edge=3)
    bead(a, -9, -42, 12, 8, BEANS, -30)
    bead(a, 11, -40, 12, 8, BEANS, 30)
    a.vol(el(0, -108, 60, 21), 'trim', edge=4)
    beans(a, 0, -112, 52, 19, 22)


def tomatoes(a, x, y, rx, ry):
    for u, v in ((-38, -12), (4, -18), (42, -10), (-20, 14), (24, 16)):
        a.ball(x + u, y + v - 6, 25, 'chilli', 22)
        parsley(a, x + u, y + v - 22, 8)


def avocados(a, x, y, rx, ry):
    for u, turn in ((-34, -22), (34, 20)):
        a.group(f'translate({n(x + u)} {n(y - 8)}) rotate({turn})')
        pear = [(0, -48), (18, -36), (24, -12), (35, 12), (24, 36), (0, 42), (-24, 36), (-35, 12), (-24, -12), (-18, -36)]
        piece(a, blob(pear), ('#4E9340', '#2E6E34', '#1C4428'), 4)
        a.clay(blob(lerp(pear, 0, 0, 0.86)), 'avocado', soft=7)
        a.ball(0, 12, 16, 'walnut')
        a.end()


D.update(
    {
        'supply-egg': supply(basket, 164, eggs),
        'supply-bangers': supply(board, 176, heap(D['bangers-raw'], 0.92, ((0, -0.2),), 0)),
        'supply-beans': drawn(bean_tin),
        'supply-grilled-tomato': supply(crate, 170, tomatoes),
        'supply-avocado-fan': supply(board, 184, avocados),
        'supply-berry-jam': jam_jar(JAM, lambda a, x, y: [blueberry(a, x + u, y + v, 11) for u, v in ((-11, 4), (11, 4), (0, -9))], 180),
    }
)


# The room


def valance():
    a = Food(900, 500)
    cloth = 'M-318 0H318V64' + 'q-26.5 34 -53 0' * 12 + 'Z'

    def gingham(a):
        a.line(''.join(f'M{x} 0V90' for x in range(-306, 320, 36)), '#4F8FE0', 18, 0.42, cap='butt')
        a.line('M-320 18H320M-320 54H320', '#4F8FE0', 18, 0.42, cap='butt')

    part(a, cloth, ENAMEL, 6, inner=gingham, bounce=0)
    a.pipe('M-332 0H332', BRASS, 10)
    a.ball(-334, 0, 11, BRASS)
    return a.ball(334, 0, 11, BRASS)


D['valance'] = valance()

save_restaurant('006-breakfast', D, sys.argv[1:])
