"""General foods for every kitchen: all lie on (0, 0), the middle of a plate. `rise` is how much higher the next layer of a stack lies."""

import math

from clay.food import Food, around, lerp
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.shapes import (
    bead,
    block,
    bottle,
    cake,
    can2,
    capsule,
    citrus,
    crumbs,
    cube,
    dice,
    disc,
    dome,
    dumpling,
    fillet,
    frill,
    grains,
    grooves,
    hsh,
    leaf,
    noodles,
    parsley,
    pour,
    rice,
    ring_,
    round_,
    scatter,
    scoop,
    sesame,
    skewer,
    slice_,
    slice_of,
    specks,
    strawberry,
    swirl,
    tube,
    wave,
)
from food.ware import bowl, liquid

P = {}


def food(z=5, rise=0):
    def keep(f):
        a = Food()
        f(a)
        a.z = z
        if rise:
            a.rise = rise
        P[f.__name__.strip('_').replace('_', '-')] = a
        return f

    return keep


# ------------------------------------------------------------ meat
@food(rise=21)
def patty(a):
    disc(
        a,
        0,
        2,
        72,
        17,
        ('#CB8A5C', '#93523A', '#542822'),
        ('#A8663F', '#6E382A', '#3D1B20'),
        wob=0.035,
        seed=4,
        inside=lambda: [
            a.flat(el(-18, -26, 36, 15), '#EBB07A', 0.45, 8),
            specks(a, 0, -15, 62, 32, 34, '#4A2220', 4, 2, 0.4),
            specks(a, -10, -22, 44, 18, 14, '#F2BE8C', 3.4, 7, 0.6),
        ],
    )


@food()
def bacon(a):
    wave(a, 4, -22, 140, 26, 'bacon', turn=-9)
    wave(a, -4, 8, 146, 27, 'bacon', turn=-5)


@food()
def sausage(a):
    tube(a, -60, -14, 58, -36, 34, 'sausage', 3, 12)
    tube(a, -56, 20, 66, -4, 35, 'sausage', 3, 13)


@food()
def chicken_leg(a):
    capsule(a, 30, -36, 66, -74, 15, 'bone', 0, 13)
    bead(a, 64, -80, 9, 8, 'bone')
    bead(a, 74, -71, 9, 8, 'bone')
    d = blob([(-62, 12), (-66, -20), (-44, -46), (-8, -54), (22, -52), (42, -40), (40, -22), (24, 2), (-2, 26), (-36, 32)])
    a.flat(d, SHADE, 0.4, 6, ' transform="translate(3 9)"')
    a.clay(
        d,
        'chicken',
        soft=17,
        inside=lambda: [
            a.flat(el(-20, -20, 34, 20), '#FFE9B8', 0.5, 9),
            a.flat(el(-30, 20, 34, 13), '#9A4A1C', 0.5, 8),
            specks(a, -14, -8, 40, 26, 12, '#7E3A1A', 2.4, 3, 0.5),
        ],
    )
    a.gloss(-34, -30, 13, 6, -35, 0.65)


@food()
def schnitzel(a):
    a.slab(
        round_(0, -12, 84, 43, 0.06, 5, 16),
        14,
        'batter-crust',
        ('#F2BE62', '#C97E2A', '#854416'),
        soft=9,
        inside=lambda: [specks(a, 0, -12, 78, 38, 70, '#B56A1C', 3.4, 3, 0.5), specks(a, -8, -18, 70, 30, 50, '#FFF0BC', 3, 5, 0.8)],
    )


@food()
def meatballs(a):
    for x, y in ((-30, -28), (30, -26), (0, -2)):
        a.flat(el(x + 2, y + 16, 28, 14), SHADE, 0.4, 4)
        a.clay(
            blob(round_(x, y, 29, 27, 0.03, x)),
            'mince',
            soft=13,
            inside=lambda x=x, y=y: specks(a, x, y, 25, 23, 14, '#3E1C1C', 3.4, 5, 0.4),
        )
        a.gloss(x - 10, y - 12, 8, 4, -30, 0.6)


@food()
def ham(a):
    for x, y, t in ((-26, -16, -16), (6, -8, 4), (36, -2, 20)):
        p = around(x, y, round_(0, 0, 46, 44, 0.04, t), 0.62, t)
        a.slab(p, 5, 'ham', 'raw-fat', soft=6, inside=lambda x=x, y=y: a.line(f'M{x - 24} {y - 4}q22 -12 46 2', '#FFE3E0', 5, 0.7, 1.2))


@food()
def ribs(a):
    for i in range(4):
        x = -54 + i * 34
        capsule(a, x, -44, x + 10, -64, 13, 'bone')
        bead(a, x + 10, -66, 8, 7, 'bone')
    p = [(-80, -22), (-72, -46), (0, -54), (70, -50), (84, -24), (74, 6), (6, 14), (-70, 10)]
    a.slab(
        p,
        15,
        ('#D0693A', '#94351F', '#52151C'),
        'crust',
        soft=12,
        inside=lambda: (
            [a.line(f'M{-48 + i * 34} -60q8 34 -4 76', '#52151C', 7, 0.5, 2) for i in range(4)]
            + [a.line(f'M{-39 + i * 34} -60q8 34 -4 76', '#F29A62', 4, 0.5, 1.4) for i in range(4)]
        ),
    )
    a.gloss(-46, -38, 18, 5, -14, 0.65)
    a.gloss(30, -40, 16, 4, 4, 0.5)


@food()
def kebab(a):
    m = lambda c, r: (
        lambda a, x, y: (
            a.flat(el(x + 2, y + 8, r, r * 0.6), SHADE, 0.34, 3),
            a.clay(blob(round_(x, y, r, r * 0.86, 0.08, x)), c, soft=r * 0.5),
            a.gloss(x - r * 0.3, y - r * 0.4, r * 0.26, r * 0.12, -25, 0.6),
        )
    )
    for y, x in ((-34, -2), (8, 6)):
        skewer(a, [m('pork', 22), m('leaf', 15), m('pork', 23), m('chilli', 15), m('pork', 22)], x - 96, y + 10, x + 84, y - 16)


# ------------------------------------------------------------ sea
@food()
def salmon_fillet(a):
    fillet(a, 0, 8, 160, 'salmon', ('#E8EDF4', '#AEBACB', '#66748F'))


@food()
def tuna_slices(a):
    for i in range(4):
        fillet(a, -44 + i * 30, -22 + i * 10, 92, 'tuna', None, 50, h=8, k=0.52)


@food()
def fish_fingers(a):
    for x, y, t in ((-6, -34, -8), (4, -12, -4), (-4, 12, -6)):
        a.group(f'rotate({t} {x} {y})')
        d = rr(x - 62, y - 15, 124, 30, 12)
        a.flat(d, SHADE, 0.36, 4, ' transform="translate(2 7)"')
        a.clay(
            d,
            'batter-crust',
            soft=9,
            inside=lambda x=x, y=y: [
                specks(a, x, y, 60, 15, 40, '#B56A1C', 3, 3, 0.5),
                specks(a, x, y - 3, 58, 12, 26, '#FFF0BC', 2.6, 8, 0.8),
            ],
        )
        a.end()


@food()
def squid_rings(a):
    for x, y, r in ((-34, -34, 32), (34, -30, 33), (0, -2, 36)):
        ring_(
            a, x, y, r, 14, 'batter-crust', 0.62, inside=lambda x=x, y=y, r=r: specks(a, x, y - 8, r, r * 0.7, 34, '#B56A1C', 2.6, 4, 0.5)
        )


@food()
def mussels(a):
    for x, y, t in ((-40, -26, -30), (36, -30, 24), (-2, 0, -4)):
        a.group(f'translate({x} {y}) rotate({t})')
        d = blob([(0, 26), (-20, 16), (-27, -6), (-18, -26), (0, -33), (18, -26), (27, -6), (20, 16)])
        a.flat(d, SHADE, 0.36, 4, ' transform="translate(2 7)"')
        a.clay(d, ('#6E6AA8', '#35305F', '#1B1838'), soft=8)
        a.clay(
            blob([(0, 20), (-14, 12), (-20, -6), (-12, -21), (0, -26), (12, -21), (20, -6), (14, 12)]),
            ('#FFFFFE', '#E3E4F6', '#A9A6D0'),
            soft=6,
        )
        a.clay(blob([(0, 15), (-10, 6), (-12, -8), (0, -17), (12, -8), (10, 6)]), 'carrot', soft=6)
        a.gloss(-4, -8, 4, 2.4, -30, 0.7)
        a.end()


@food()
def oyster(a):
    d = blob([(-66, 4), (-60, -26), (-30, -50), (10, -54), (46, -40), (66, -12), (52, 12), (14, 26), (-30, 26)])
    a.flat(d, SHADE, 0.4, 5, ' transform="translate(3 9)"')
    a.clay(
        d,
        ('#B9A79A', '#7E6A66', '#463642'),
        soft=10,
        inside=lambda: [
            a.line(f'M{-60 + i * 8} {20 - i * 3}Q0 {44 - i * 5} {60 - i * 5} {6 - i * 3}', '#D9CCC0', 3, 0.5, 1) for i in range(4)
        ],
    )
    a.clay(
        blob([(-52, -2), (-46, -24), (-22, -40), (10, -43), (38, -32), (52, -10), (40, 6), (10, 15), (-26, 14)]),
        ('#FFFFFE', '#E9E6F4', '#AFA6CC'),
        soft=9,
    )
    a.clay(blob([(-30, -6), (-18, -24), (10, -28), (30, -14), (22, 2), (-8, 6)]), ('#FFF3DC', '#EFD3AC', '#B08E7C'), soft=8)
    bead(a, 28, -6, 9, 9, 'white')
    a.gloss(-8, -18, 9, 4, -20, 0.8)


@food()
def lobster_tail(a):
    for q in (-36, -12, 12, 36):
        a.group(f'translate(58 -30) rotate({q - 18})')
        d = 'M0 -7C14 -17 34 -14 40 0C34 14 14 17 0 7Z'
        a.clay(d, 'tomato', soft=5)
        a.end()
    for i in range(6, -1, -1):
        u = i / 6
        x, y, r = -48 + u * 104, 6 - u * 36 - 14 * math.sin(u * 3.1), 31 - u * 13
        d = blob(
            [
                (x - r * 0.62, y + r * 0.7),
                (x - r * 0.72, y - r * 0.3),
                (x - r * 0.1, y - r * 0.95),
                (x + r * 0.55, y - r * 0.62),
                (x + r * 0.5, y + r * 0.3),
                (x + r * 0.1, y + r * 0.84),
            ]
        )
        a.flat(d, SHADE, 0.3, 3, ' transform="translate(3 6)"')
        a.clay(d, ('#FF9A70', '#EC4A33', '#A81F2E'), soft=r * 0.34)
        a.gloss(x - r * 0.2, y - r * 0.5, r * 0.22, r * 0.1, -20, 0.6)


@food()
def crab(a):
    for s in (-1, 1):
        for i, t in enumerate((24, 4, -16)):
            capsule(a, s * 40, -10 + i * 9, s * (78 + i % 2 * 6), -10 + i * 20, 9, 'tomato', s * -9, 5)
        capsule(a, s * 40, -26, s * 66, -50, 13, 'tomato', s * 8)
        d = blob([(s * 60, -46), (s * 50, -66), (s * 62, -86), (s * 72, -72), (s * 84, -84), (s * 90, -62), (s * 78, -46)])
        a.clay(d, 'tomato', soft=8)
        a.pipe(f'M{s * 16} -36L{s * 18} -52', 'tomato', 6)
        bead(a, s * 18, -55, 6, 6, 'white', 0, 0)
        a.flat(el(s * 18, -55, 3), '#3A2340')
    d = blob([(-56, -10), (-42, -36), (0, -44), (42, -36), (56, -10), (36, 14), (0, 22), (-36, 14)])
    a.flat(d, SHADE, 0.4, 5, ' transform="translate(3 9)"')
    a.clay(d, 'tomato', soft=15, inside=lambda: specks(a, 0, -22, 32, 10, 9, '#FFD0B0', 3.6, 2, 0.8))
    a.gloss(-24, -28, 13, 5, -16, 0.65)


@food(z=7)
def roe(a):
    for x, y in scatter(0, -18, 38, 17, 46, 2):
        bead(a, x, y - 9 * max(0, 1 - (x / 40) ** 2), 7, 7, ('#FFC27A', '#FF7A2A', '#D2401C'))


# ------------------------------------------------------------ eggs, cheese, tofu
@food(z=6, rise=4)
def fried_egg(a):
    p = [(-64, -8), (-56, -32), (-24, -42), (6, -36), (34, -44), (62, -26), (58, 2), (34, 20), (2, 16), (-26, 24), (-52, 14)]
    a.slab(p, 5, 'egg-white', ('#FFF0DC', '#F2CFA0', '#C08A5A'), soft=8, light=0.9, shade=0.5)
    a.flat(el(4, -10, 30, 19), SHADE, 0.16, 3)
    a.clay(el(2, -17, 27, 21), 'yolk', soft=12, shade=0.7, light=0.6)
    a.gloss(-8, -26, 9, 4.4, -28, 0.9, 1)


@food(z=6)
def boiled_egg(a):
    for x, y, t in ((-30, -16, -18), (32, -8, 14)):
        a.group(f'translate({x} {y}) rotate({t})')
        d = blob([(0, -36), (20, -24), (29, 2), (20, 24), (0, 31), (-20, 24), (-29, 2), (-20, -24)])
        a.flat(d, SHADE, 0.34, 4, ' transform="translate(2 7)"')
        a.clay(d, 'egg-white', soft=7, shade=0.6, light=0.9)
        a.clay(el(0, 4, 15, 15.5), 'yolk', soft=7, shade=0.5)
        a.gloss(-4, -1, 5, 2.6, -30, 0.7)
        a.end()


@food()
def omelette(a):
    d = blob([(-84, 6), (-74, -26), (-40, -46), (6, -52), (50, -42), (78, -20), (86, 6), (40, 20), (0, 24), (-42, 20)])
    a.flat(d, SHADE, 0.38, 6, ' transform="translate(3 9)"')
    a.clay(d, ('#FFE480', '#F9BE44', '#CC8222'), soft=9)
    [
        bead(a, x, y, 8, 6, c)
        for x, y, c in ((-58, 10, 'lime'), (-36, 15, 'ham'), (-14, 18, 'lime'), (12, 18, 'tomato'), (36, 15, 'lime'), (60, 10, 'ham'))
    ]
    u = blob([(-82, -2), (-72, -30), (-40, -49), (6, -55), (50, -45), (78, -24), (84, -2), (42, 8), (0, 11), (-44, 8)])
    a.flat(u, SHADE, 0.3, 3, ' transform="translate(0 4)"')
    a.clay(
        u,
        'custard',
        soft=14,
        inside=lambda: [
            a.flat(el(x, y, r, r * 0.42), '#D9822A', 0.42, 4) for x, y, r in ((-40, -22, 20), (6, -34, 24), (44, -18, 20), (0, -8, 15))
        ],
    )
    a.gloss(-34, -40, 20, 5, -14, 0.7)
    [parsley(a, x, y, 8, x) for x, y in ((-20, -26), (18, -20), (44, -32))]


@food(z=6, rise=7)
def cheese_slice(a):
    a.slab(
        [(-84, -6), (-44, -32), (0, -50), (44, -32), (84, -6), (42, 18), (0, 42), (-42, 18)],
        6,
        'cheese',
        soft=6,
        inside=lambda: [
            a.hole(el(x, y, r, r * 0.6), 'cheese', edge=4, opacity=0.3)
            for x, y, r in ((-30, -12, 8), (18, -26, 6), (12, 12, 9), (40, -8, 5))
        ],
    )


@food()
def cheese_wedge(a):
    slice_of(a, [('cheese', 46)], 'cheese', 0, 4, 124)
    [a.hole(el(x, y, r, r * 0.9), 'cheese', edge=5, opacity=0.35) for x, y, r in ((-34, -14, 8), (-4, 2, 10), (22, -16, 7), (-12, -26, 5))]


@food()
def mozzarella(a):
    for x, y in ((-36, -24), (32, -20), (-2, 0)):
        a.flat(el(x + 2, y + 15, 30, 14), SHADE, 0.32, 4)
        a.clay(el(x, y, 31, 25), 'mozzarella', soft=14, shade=0.6, light=0.9)
        a.gloss(x - 11, y - 11, 9, 4, -28, 0.9)


@food()
def tofu(a):
    [
        block(a, x, y, 62, 26, ('#FFFDF2', '#F9EBCD', '#D9BC92'), ('#FBEFD6', '#E9D0A4', '#BF9A6C'), 38)
        for x, y in ((-36, -16), (36, -18), (0, 10))
    ]


# ------------------------------------------------------------ vegetables
@food(z=6, rise=10)
def tomato_slices(a):
    for x, y, t in ((0, -24, 0), (-38, 4, 30), (38, 6, 60)):
        slice_(a, x, y, 38, 'tomato', ('#FF9A80', '#F4604A', '#B92C3A'), 'tomato', turn=t)


@food(z=6, rise=6)
def cucumber_slices(a):
    for i, x in enumerate((-48, -16, 16, 48)):
        slice_(a, x, -8 - (i % 2) * 8, 28, 'leaf', ('#F4FCD6', '#CBE996', '#86B85A'), 'seeds', turn=i * 20)


@food(z=6, rise=9)
def lettuce(a):
    [
        frill(a, x, y, rx, ry, c, i + 3, 9, t)
        for i, (x, y, rx, ry, c, t) in enumerate(
            (
                (-36, -20, 50, 27, 'lime', -10),
                (38, -20, 50, 27, 'herb', 10),
                (-34, 6, 52, 27, 'herb', 8),
                (36, 8, 52, 27, 'lime', -8),
                (0, 14, 50, 25, 'lime', 0),
            )
        )
    ]


@food(z=6)
def onion_rings(a):
    [ring_(a, x, y, r, 8, ('#F6D6EC', '#D08ABE', '#8A4778'), 0.62) for x, y, r in ((-30, -18, 34), (32, -14, 30), (2, 6, 26))]


@food()
def carrots(a):
    for i, (x0, y0, x1, y1) in enumerate(((60, -52, -44, -12), (74, -30, -30, 14), (48, -66, -60, -40))):
        [leaf(a, x0 - 2, y0, 24, 7, t - 24) for t in (-50, -20, 14)]
        capsule(a, x0, y0, x1, y1, 30, 'carrot', 0, 8)
        [
            a.line(f'M{n(x0 + (x1 - x0) * q)} {n(y0 + (y1 - y0) * q - 10 + q * 6)}q4 5 2 10', '#C1501B', 3, 0.5, 0.5)
            for q in (0.2, 0.4, 0.58)
        ]


@food()
def broccoli(a):
    for x, y, s in ((-34, -20, 0.9), (36, -24, 0.86), (2, 0, 1.06)):
        a.pipe(f'M{n(x)} {n(y + 20 * s)}V{n(y - 6 * s)}', 'lime', 20 * s)
        a.flat(el(x + 2, y + 26 * s, 22 * s, 8 * s), SHADE, 0.3, 3)
        for u, v, r in ((-20, -14, 15), (20, -14, 15), (0, -26, 17), (-10, -6, 14), (11, -5, 14)):
            a.clay(blob(round_(x + u * s, y + v * s, r * s, r * s * 0.92, 0.1, u, 9)), 'herb', soft=6 * s, light=0.7)


@food()
def pepper_strips(a):
    for i, (x, y, t, c) in enumerate(
        (
            (-40, -30, 20, 'tomato'),
            (-6, -38, -16, 'honey'),
            (34, -30, 30, 'leaf'),
            (-30, -2, -24, 'honey'),
            (10, -6, 12, 'tomato'),
            (44, 0, -30, 'leaf'),
        )
    ):
        a.group(f'rotate({t} {x} {y})')
        capsule(a, x - 27, y, x + 27, y, 16, c, 9)
        a.end()


@food()
def chilli(a):
    [
        (
            capsule(a, x0, y0, x1, y1, 24, 'chilli', 14, 5),
            a.pipe(f'M{x0} {y0}L{x0 + 16} {y0 - 12}', 'herb', 8),
            a.gloss((x0 + x1) / 2, (y0 + y1) / 2 - 18, 16, 3.4, -24, 0.7),
        )
        for x0, y0, x1, y1 in ((44, -46, -56, -16), (58, -18, -44, 16))
    ]


@food()
def aubergine(a):
    for i in range(4):
        slice_(a, -46 + i * 30, -20 + i * 8, 34, 'aubergine', ('#FFF8E0', '#F0DDB0', '#B89A70'), 'seeds', turn=i * 25)


@food()
def peas(a):
    [bead(a, x, y - 10 * max(0, 1 - (x / 58) ** 2), 9.5, 9, 'lime') for x, y in scatter(0, -10, 56, 24, 40, 4)]


@food()
def fries(a):
    R = hsh(4)
    for i in range(17):
        x = -52 + i * 6.4
        h = R.uniform(54, 88)
        t = (i - 8) * 2.6 + R.uniform(-5, 5)
        a.group(f'translate({n(x)} {n(14 - (i % 3) * 5)}) rotate({n(t)})')
        d = rr(-7.5, -h, 15, h, 4)
        a.flat(d, SHADE, 0.28, 2, ' transform="translate(3 3)"')
        a.clay(d, 'potato', soft=4, light=0.7)
        a.flat(rr(-5.5, -h + 1, 11, 5, 2), '#FFF3C0', 0.9)
        a.end()


@food()
def kimchi(a):
    [
        frill(a, x, y, rx, ry, c, i + 9, 8, t)
        for i, (x, y, rx, ry, c, t) in enumerate(
            (
                (-34, -22, 38, 22, 'chilli', -14),
                (32, -24, 38, 22, 'carrot', 16),
                (-10, -4, 42, 22, ('#FFD0A0', '#F58A4A', '#C0402A'), -4),
                (34, 2, 32, 18, 'chilli', 10),
            )
        )
    ]
    crumbs(a, scatter(0, -12, 50, 22, 9, 2), ['herb', 'lime'], 4, 13, 3)


@food(z=7)
def herbs(a):
    [
        leaf(a, 0, -8, l, w, t, c)
        for l, w, t, c in (
            (58, 19, -168, 'herb'),
            (58, 19, -12, 'herb'),
            (60, 20, -130, 'lime'),
            (60, 20, -50, 'lime'),
            (56, 20, -90, 'herb'),
        )
    ]


# ------------------------------------------------------------ fruit
@food(z=6)
def banana_slices(a):
    [
        slice_(a, -44 + i * 22, -4 - (i % 2) * 12, 24, ('#FFF0A0', '#FFDA62', '#D9A030'), 'banana', 'core', turn=i * 10, h=9)
        for i in range(5)
    ]


@food(z=6)
def mango(a):
    dice(a, 0, -10, 52, 22, 16, 30, ['mango', 'mango', 'pineapple'], 18, 3)


@food(z=6)
def kiwi(a):
    [slice_(a, x, y, 31, ('#B89868', '#7F6038', '#4E3820'), 'kiwi', 'kiwi', turn=x) for x, y in ((-36, -16), (30, -20), (0, 6))]


@food(z=6, rise=8)
def pineapple(a):
    [
        ring_(
            a,
            x,
            y,
            r,
            24,
            'pineapple',
            0.6,
            inside=lambda x=x, y=y, r=r: [
                a.line(
                    f'M{n(x + math.cos(t) * r * 0.4)} {n(y - 9 + math.sin(t) * r * 0.24)}L{n(x + math.cos(t) * r)} {n(y - 9 + math.sin(t) * r * 0.6)}',
                    '#D98C14',
                    2.6,
                    0.5,
                    0.4,
                )
                for t in (i * 0.524 for i in range(12))
            ],
        )
        for x, y, r in ((-26, -20, 44), (24, 0, 46))
    ]


@food()
def watermelon(a):
    for x, y, t in ((-24, -14, -12), (32, -4, 10)):
        a.group(f'translate({x} {y}) rotate({t})')
        d = poly([(0, -48), (-44, 22), (44, 22)], 12)
        a.flat(d, SHADE, 0.36, 4, ' transform="translate(3 8)"')
        a.clay(d, 'melon', soft=10)
        s = 'M-44 8Q0 24 44 8L46 24Q0 40 -46 24Z'
        a.clay(s, ('#F2FBD0', '#7FC65A', '#2F7F46'), soft=5, axis=(0, 0, 0, 1))
        [a.flat(el(u, v, 2.8, 4), '#4A1828') for u, v in ((-6, -18), (8, -12), (-16, 0), (0, 2), (18, 2))]
        a.end()


@food()
def grapes(a):
    for i, (x, y) in enumerate(
        ((-32, -48), (-8, -54), (16, -54), (38, -46), (-22, -28), (4, -32), (28, -28), (-12, -8), (16, -8), (2, 12))
    ):
        a.flat(el(x + 2, y + 9, 13, 7), SHADE, 0.3, 3)
        bead(a, x, y, 15, 15, 'grape', 0, 0.85)
    a.pipe('M4 -64Q8 -76 20 -80', 'wood', 6)
    leaf(a, 8, -70, 32, 14, -168)


@food()
def apple(a):
    d = blob(
        [(0, -44), (20, -54), (46, -42), (52, -8), (34, 22), (10, 26), (0, 22), (-10, 26), (-34, 22), (-52, -8), (-46, -42), (-20, -54)]
    )
    a.flat(el(3, 22, 44, 13), SHADE, 0.38, 5)
    a.clay(d, 'apple', soft=20)
    a.flat(el(0, -44, 13, 5), '#7A1226', 0.5, 2)
    a.pipe('M0 -44Q2 -58 10 -66', 'wood', 6)
    leaf(a, 4, -56, 30, 11, -24)
    a.gloss(-22, -32, 11, 8, -40, 0.7)


@food()
def coconut(a):
    a.flat(el(3, 18, 60, 18), SHADE, 0.4, 6)
    a.clay(
        'M-62 -26C-62 12 -36 30 0 30C36 30 62 12 62 -26Z',
        'coconut',
        soft=14,
        inside=lambda: [a.line(f'M{-54 + i * 12} -20Q{-44 + i * 10} 12 {-20 + i * 5} 34', '#523322', 2.6, 0.5, 0.5) for i in range(10)],
    )
    a.clay(el(0, -26, 62, 24), ('#FFFFFE', '#FBF5F0', '#D9CBD0'), soft=6)
    a.clay(el(0, -22, 47, 16), ('#E9DFEA', '#F8F2F6', '#FFFFFE'), soft=8, shade=0, light=0)
    a.crescent(el(0, -22, 47, 16), '#B5A3BC', 0.6, 3, 6, 4) if 0 else None


# ------------------------------------------------------------ bread and dough
@food(z=3, rise=20)
def bun_bottom(a):
    disc(a, 0, 4, 78, 20, 'crumb-bread', 'bun', soft=9)


@food(z=9, rise=50)
def bun_top(a):
    dome(a, 0, 2, 80, 60, 'bun', 0.36, after=lambda: sesame(a, 0, -38, 52, 14, 15, 2))


@food(z=3)
def hot_dog_bun(a):
    for y, c in ((-26, 'bun'), (6, 'bun')):
        d = rr(-84, y - 22, 168, 44, 22)
        a.flat(d, SHADE, 0.34, 5, ' transform="translate(3 8)"')
        a.clay(d, c, soft=13)
        a.gloss(-40, y - 12, 26, 4, -3, 0.55)
    a.flat(rr(-74, -18, 148, 15, 7), '#FFF3D4')
    a.flat(rr(-74, -10, 148, 9, 4), '#C98A4A', 0.35, 2)


@food(z=3, rise=14)
def toast(a):
    p = around(0, -14, [(-58, 58), (-62, -16), (-74, -40), (-44, -68), (0, -64), (44, -68), (74, -40), (62, -16), (58, 58)], 0.62, -8)
    a.slab(p, 13, 'loaf', 'loaf', soft=6)
    a.clay(
        blob(lerp(p, 0, -14, 0.86)),
        ('#FFE9B8', '#F8CE84', '#D0904A'),
        soft=8,
        inside=lambda: specks(a, 0, -14, 52, 26, 22, '#D99A52', 2.6, 3, 0.5),
    )


@food()
def baguette(a):
    capsule(a, -84, 8, 82, -40, 46, 'loaf', 5, 38)
    [
        (
            a.group(f'translate({n(-52 + i * 35)} {n(-8 - i * 10)}) rotate(-52)'),
            a.clay('M-20 0C-10 -10 10 -10 20 0C10 10 -10 10 -20 0Z', ('#FFF2D0', '#F8D69A', '#C98A4A'), soft=4),
            a.end(),
        )
        for i in range(4)
    ]


@food()
def croissant(a):
    S = [
        (-74, 14, 15, -50),
        (74, 14, 15, 50),
        (-56, -6, 24, -36),
        (56, -6, 24, 36),
        (-32, -20, 32, -20),
        (32, -20, 32, 20),
        (0, -25, 37, 0),
    ]
    for x, y, r, t in S:
        a.group(f'translate({x} {y}) rotate({t})')
        d = f'M{n(-r * 0.72)} {n(r * 0.9)}C{n(-r * 1.05)} {n(-r * 0.2)} {n(-r * 0.6)} {n(-r)} 0 {n(-r)}C{n(r * 0.6)} {n(-r)} {n(r * 1.05)} {n(-r * 0.2)} {n(r * 0.72)} {n(r * 0.9)}Q0 {n(r * 1.2)} {n(-r * 0.72)} {n(r * 0.9)}Z'
        a.flat(d, SHADE, 0.34, 4, ' transform="translate(2 6)"')
        a.clay(
            d,
            'bun',
            soft=r * 0.4,
            inside=lambda r=r: [
                a.line(f'M{n(r * q)} {n(-r)}Q{n(r * q * 1.3)} 0 {n(r * q)} {n(r)}', '#A9581F', 2.6, 0.4, 0.8) for q in (-0.4, 0, 0.4)
            ],
        )
        a.gloss(-r * 0.24, -r * 0.55, r * 0.24, r * 0.12, -20, 0.6)
        a.end()


@food()
def bagel(a):
    ring_(a, 0, 6, 68, 42, 'bun', 0.6)
    [
        bead(a, x, y, 4.4, 2.9, 'dough', i * 47 % 80, 0)
        for i, (x, y) in enumerate(scatter(0, -18, 54, 26, 34, 3))
        if (x / 32) ** 2 + ((y + 16) / 17) ** 2 > 1
    ]


@food()
def pretzel(a):
    d = 'M-8 24C-60 10 -86 -40 -50 -58C-16 -72 2 -34 14 -14C26 6 34 20 54 18M8 24C60 10 86 -40 50 -58C16 -72 -2 -34 -14 -14C-26 6 -34 20 -54 18'
    a.line(d, SHADE, 24, 0.3, 4)
    a.pipe(d, ('#D98B4C', '#9E5528', '#5A2818'), 23)
    [
        a.flat(el(x, y, 3.4, 2.8), '#FFFFFF')
        for x, y in ((-58, -38), (-46, -56), (-24, -52), (24, -52), (46, -56), (58, -36), (-40, -2), (40, -2), (0, -22), (-14, 4), (14, 4))
    ]


@food(z=3)
def flatbread(a):
    a.slab(
        [(-82, 2), (-70, -28), (-30, -46), (20, -50), (66, -38), (84, -14), (60, 8), (20, 22), (-34, 24)],
        8,
        'dough',
        ('#F2D6A6', '#D9A868', '#9E6A38'),
        soft=9,
        inside=lambda: [
            a.flat(el(x, y, r, r * 0.6), '#B5702E', 0.6, 2.6)
            for x, y, r in ((-46, -18, 9), (-14, -30, 7), (20, -16, 11), (50, -24, 7), (-10, 4, 8), (36, 4, 6))
        ],
    )


@food(z=3, rise=8)
def tortilla(a):
    disc(
        a,
        0,
        0,
        84,
        7,
        ('#FFF3C8', '#F8DC94', '#D5A24E'),
        inside=lambda: [
            a.flat(el(x, y, r, r * 0.56), '#C98A3A', 0.5, 2)
            for x, y, r in ((-40, -10, 8), (-10, -26, 6), (26, -8, 9), (48, -18, 6), (4, 16, 7))
        ],
    )


@food()
def taco(a):
    [
        frill(a, x, y, 22, 15, c, i, 7)
        for i, (x, y, c) in enumerate(((-46, -40, 'lime'), (-18, -56, 'herb'), (14, -58, 'lime'), (44, -42, 'herb')))
    ]
    dice(a, 0, -50, 42, 9, 4, 12, ['tomato', 'cheese', 'mince'], 13, 4)
    d = 'M-74 14C-80 -40 -40 -62 0 -62C40 -62 80 -40 74 14C50 26 -50 26 -74 14Z'
    a.flat(d, SHADE, 0.36, 5, ' transform="translate(3 8)"')
    a.clay(
        'M-74 14C-78 -30 -40 -48 0 -48C40 -48 78 -30 74 14C50 26 -50 26 -74 14Z',
        ('#FFE08A', '#F7B643', '#C0701C'),
        soft=13,
        inside=lambda: specks(a, 0, -10, 60, 28, 18, '#C0701C', 3, 4, 0.5),
    )
    a.gloss(-34, -28, 16, 6, -30, 0.6)


@food(rise=16)
def waffle(a):
    p = around(0, -10, [(-66, -62), (0, -70), (66, -62), (74, 0), (66, 62), (0, 70), (-66, 62), (-74, 0)], 0.62, -4)
    a.slab(
        p,
        15,
        'bun',
        soft=7,
        inside=lambda: [
            a.hole(
                poly(around(-48 * 0 + (i - 1.5) * 33, -10 + (j - 1.5) * 20, [(-12, -12), (12, -12), (12, 12), (-12, 12)], 0.62, -4), 4),
                ('#F2BE70', '#C9803A', '#8A4A1C'),
                edge=5,
                opacity=0.35,
            )
            for i in range(4)
            for j in range(4)
        ],
    )


@food(rise=34)
def pancakes(a):
    [
        disc(a, (i % 2) * 4 - 2, 4 - i * 13, 76 - i, 12, ('#F8C67A', '#DE8F40', '#A4561F'), ('#FFF1C8', '#FBDD9C', '#DCA860'), soft=9)
        for i in range(3)
    ]


@food()
def doughnut(a):
    ring_(a, 0, 8, 70, 40, ('#FFDDA0', '#EBB062', '#B06A2C'), 0.6)
    d = el(0, -14, 66, 38) + 'M-21 -16A21 11 0 1 0 21 -16A21 11 0 1 0 -21 -16Z'
    a.vol(d, 'rose', edge=8, rule='evenodd')
    crumbs(
        a,
        [q for q in scatter(0, -16, 56, 30, 40, 4) if ((q[0]) / 28) ** 2 + ((q[1] + 16) / 16) ** 2 > 1],
        ['sea', 'honey', 'white', 'leaf'],
        5,
        9,
        3,
    )


@food()
def dough_ball(a):
    dome(a, 0, 4, 60, 62, 'dough', 0.36, soft=18)
    specks(a, 0, -20, 44, 16, 10, '#FFFFFF', 3, 3, 0.9)


@food(z=3, rise=10)
def pizza_base(a):
    disc(a, 0, 0, 92, 11, 'bun', k=0.54, inside=lambda: specks(a, 0, -11, 88, 46, 30, '#A9581F', 3.4, 3, 0.4))
    a.clay(blob(round_(0, -12, 77, 39, 0.02, 4, 20)), 'ketchup', soft=5)
    a.clay(
        blob(round_(0, -14, 70, 34, 0.05, 6, 22)),
        ('#FFF6C0', '#FFD978', '#E89A3A'),
        soft=7,
        inside=lambda: [a.flat(el(x, y, 11, 5), '#FFF9DC', 0.8, 2) for x, y in ((-36, -20), (4, -28), (34, -16), (-8, -4))],
    )


@food()
def dumplings(a):
    [
        dumpling(a, x, y, 46, ('#FFF8E4', '#F7DFB0', '#CF9C5E'), turn=t, char='#B5662A')
        for x, y, t in ((-38, -32, -10), (40, -28, 12), (0, 6, -2))
    ]


@food()
def bao(a):
    def f(a, x, y, r):
        dome(a, x, y, r, r * 1.18, ('#FFFFFE', '#FAF1EA', '#D6C2C6'), 0.32)
        [
            a.line(
                f'M{n(x + math.cos(t) * r * 0.1)} {n(y - r * 1.08 + math.sin(t) * r * 0.05)}Q{n(x + math.cos(t + 0.5) * r * 0.4)} {n(y - r * 0.98 + math.sin(t + 0.5) * r * 0.2)} {n(x + math.cos(t + 0.5) * r * 0.62)} {n(y - r * 0.74 + math.sin(t + 0.5) * r * 0.3)}',
                '#C9AEB8',
                3,
                0.6,
                0.6,
            )
            for t in (i * 0.785 for i in range(8))
        ]

    f(a, -36, -14, 38)
    f(a, 38, -10, 38)
    f(a, 0, 16, 41)


# ------------------------------------------------------------ pasta, noodles, rice
@food()
def _noodles(a):
    noodles(a, 0, -4, 74, 34, 24, 'pasta', 8, 52, 3)


@food()
def spaghetti(a):
    noodles(a, 0, -2, 76, 36, 20, 'pasta', 7, 52, 5)
    pour(a, [(-40, -30), (-18, -46), (16, -46), (42, -30), (38, -12), (22, -8), (12, 4), (-2, -4), (-14, 2), (-28, -8)], 'ketchup')
    [leaf(a, 0, -40, 20, 8, t) for t in (-160, -20, -90)]


@food()
def soba(a):
    noodles(a, 0, -4, 74, 34, 22, ('#C9A08A', '#8F6654', '#523640'), 8, 52, 8)


@food()
def _rice(a):
    rice(a, 0, 4, 66, 54)


@food()
def fried_rice(a):
    rice(a, 0, 6, 72, 50, 'fried-rice', m=100)
    [bead(a, x, y, 6, 6, 'lime') for x, y in ((-30, -22), (6, -38), (34, -18), (-8, -8))]
    [cube(a, x, y, 12, 'carrot', x) for x, y in ((-14, -32), (22, -28), (44, -4), (-44, -4), (10, -10))]


@food()
def rice_ball(a):
    def f(a, x, y, s):
        a.group(f'translate({x} {y}) scale({s})')
        d = 'M0 -66C18 -66 56 4 56 16C56 32 40 34 0 34C-40 34 -56 32 -56 16C-56 4 -18 -66 0 -66Z'
        a.flat(d, SHADE, 0.36, 5, ' transform="translate(4 8)"')
        a.clay(d, 'rice-white', soft=15, light=0.9, inside=lambda: grains(a, scatter(0, -8, 52, 46, 60, 3), 'rice-white', 4.6))
        a.clay(rr(-20, -4, 40, 40, 5), 'nori', soft=6)
        a.end()

    f(a, -34, -16, 0.9)
    f(a, 38, 2, 0.96)


@food()
def nigiri(a):
    for x, y, c in ((-30, -28, 'salmon'), (26, 4, 'tuna')):
        a.group(f'rotate(-10 {x} {y})')
        d = rr(x - 46, y - 16, 92, 38, 18)
        a.flat(d, SHADE, 0.36, 5, ' transform="translate(3 7)"')
        a.clay(d, 'rice-white', soft=10, light=0.9, inside=lambda x=x, y=y: grains(a, scatter(x, y + 6, 44, 16, 40, 3), 'rice-white', 4.4))
        fillet(a, x, y - 2, 112, c, None, 10, h=8, k=0.5)
        a.end()


@food()
def maki(a):
    for x, y, c in ((-40, -22, 'salmon'), (38, -26, 'lime'), (0, 6, 'tuna')):
        a.flat(el(x + 3, y + 8, 36, 18), SHADE, 0.36, 4)
        a.clay(can2(x, y - 26, 34, 20, 28), 'nori', soft=8)
        a.clay(el(x, y - 26, 31, 17.6), 'rice-white', soft=5)
        grains(a, scatter(x, y - 26, 27, 14, 26, 4), 'rice-white', 4)
        a.clay(el(x, y - 26, 12, 7.4), c, soft=4)


# ------------------------------------------------------------ sweet
@food(rise=40)
def scoop_strawberry(a):
    scoop(a, 0, 6, 40, 'strawberry-ice', '#D9405F')


@food(rise=40)
def scoop_vanilla(a):
    scoop(a, 0, 6, 40, 'vanilla-ice', '#8A5640')


@food(rise=40)
def scoop_mint(a):
    scoop(a, 0, 6, 40, 'mint-cream', '#5A3028')


@food()
def pudding(a):
    a.drop(3, 6, 62, 22, 0.36, 6)
    a.clay('M-38 -52L-60 4C-50 30 50 30 60 4L38 -52Z', 'custard', soft=14)
    a.clay(el(0, -52, 39, 15), 'caramel', soft=6)
    pour(
        a,
        [
            (-39, -52),
            (-20, -64),
            (20, -64),
            (39, -52),
            (44, -34),
            (36, -22),
            (28, -34),
            (12, -32),
            (4, -16),
            (-6, -32),
            (-24, -34),
            (-33, -24),
            (-43, -36),
        ],
        'caramel',
        soft=6,
    )
    a.gloss(-28, -4, 6, 18, 14, 0.45)


@food()
def macarons(a):
    for x, y, c in ((-36, -22, 'mint-cream'), (36, -26, 'rose'), (0, 6, 'plum')):
        disc(a, x, y + 2, 36, 9, c, k=0.5)
        a.vol(can2(x, y - 16, 32, 16, 8), 'white', edge=3)
        disc(a, x, y - 16, 36, 8, c, k=0.5, shadow=0)
        dome(a, x, y - 20, 36, 20, c, 0.5, shadow=0)


@food()
def layer_cake(a):
    slice_of(a, [('sponge', 15), ('whip', 8), ('sponge', 15), ('whip', 8)], 'whip', 0, 4, 122)
    strawberry(a, 32, -66, 15, 14)


@food(rise=26)
def cake_layer(a):
    cake(a, 0, 6, 80, [('sponge', 18), ('vanilla', 7)], 'vanilla')


@food()
def brownies(a):
    [
        (
            block(a, x, y, 64, 20, ('#C48A66', '#8C5440', '#552C28'), ('#8E5440', '#5E3028', '#34181C'), 38),
            [a.gloss(x + u, y - 24 + v, 5, 2.4, -20, 0.55) for u, v in ((-12, 0), (4, -8), (10, 6))],
        )
        for x, y in ((-36, -18), (36, -20), (0, 8))
    ]


@food()
def cookies(a):
    [
        disc(
            a,
            x,
            y,
            36,
            8,
            ('#F6CF8E', '#D99A50', '#9A5C28'),
            wob=0.03,
            seed=x,
            inside=lambda x=x, y=y: specks(a, x, y - 8, 28, 14, 7, '#4E2420', 5, 3, 0.95),
        )
        for x, y in ((-38, -22), (36, -26), (0, 4))
    ]


@food()
def pie(a):
    slice_of(a, [('bun', 10), (('#F6B25A', '#DB7A2E', '#9A451C'), 22), ('bun', 8)], 'bun', 0, 4, 122)


@food()
def jelly(a):
    a.drop(3, 6, 58, 20, 0.32, 6)
    a.group(opacity=0.92)
    a.clay(
        'M-40 -46C-58 -20 -62 0 -58 8C-46 28 46 28 58 8C62 0 58 -20 40 -46C24 -58 -24 -58 -40 -46Z',
        ('#FFB0C4', '#F0527E', '#B42560'),
        soft=15,
        light=0.7,
    )
    a.end()
    a.gloss(-26, -32, 13, 6, -30, 0.85)
    a.gloss(20, 8, 18, 4, -8, 0.4)


@food(z=7)
def whipped_cream(a):
    swirl(a, 0, 6, 50, ('#FFFFFD', '#F8EFEA', '#CDB9C4'), 3)


# ------------------------------------------------------------ sauces
def _over(c):
    return lambda a: pour(
        a,
        [
            (-62, -14),
            (-50, -36),
            (-18, -46),
            (18, -46),
            (50, -34),
            (64, -14),
            (56, 4),
            (44, 2),
            (36, 16),
            (25, 20),
            (16, 8),
            (2, 6),
            (-8, 20),
            (-18, 22),
            (-26, 8),
            (-40, 4),
            (-50, 10),
        ],
        c,
        soft=9,
    )


for _c in ('ketchup', 'cheese', 'curry', 'chocolate', 'pesto'):
    _f = _over(_c)
    _f.__name__ = 'sauce_' + _c
    food(z=7)(_f)


@food(z=7)
def mustard_line(a):
    d = 'M-58 -18Q-46 -38 -36 -18T-14 -18T8 -18T30 -18T54 -20'
    a.line(d, SHADE, 10, 0.3, 2)
    a.pipe(d, 'mustard', 9)


# ------------------------------------------------------------ bowls, drinks, bottles
def _soup(c, *bits):
    return lambda a: bowl(
        a, 190, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, c, swirl=False), [b(a, x, y, rx, ry) for b in bits]), 'paint', 0.42
    )


def _swirl_of_cream(a, x, y, rx, ry):
    a.line(
        f'M{n(x - rx * 0.5)} {n(y + ry * 0.2)}C{n(x - rx * 0.5)} {n(y - ry * 0.6)} {n(x + rx * 0.5)} {n(y - ry * 0.6)} {n(x + rx * 0.5)} {n(y + ry * 0.2)}S{n(x - rx * 0.2)} {n(y + ry * 0.7)} {n(x - rx * 0.1)} {n(y + ry * 0.1)}',
        '#FFFDF4',
        7,
        0.95,
    )
    [leaf(a, x + 6, y + 4, 20, 8, t) for t in (-150, -30)]


def _ramen(a, x, y, rx, ry):
    a.add(f'<g transform="translate({n(x)} {n(y + ry * 0.16)})">')
    noodles(a, -6, 4, rx * 0.62, ry * 0.62, 4, 'pasta', 7, 26, 4)
    a.end()
    d = rr(x + rx * 0.3, y - ry * 1.5, 32, 52, 4)
    a.clay(d, 'nori', soft=5)
    a.clay(
        blob(round_(x - rx * 0.45, y - 4, 27, 15, 0.04, 2)),
        'pork',
        soft=6,
        inside=lambda: a.line(f'M{n(x - rx * 0.45 - 16)} {n(y - 4)}q16 -9 32 2', '#FFE0C4', 5, 0.8, 1),
    )
    a.clay(el(x + 12, y + 10, 17, 11), 'egg-white', soft=4)
    bead(a, x + 12, y + 11, 9, 6.4, 'yolk')
    crumbs(a, scatter(x - 16, y + 16, 26, 8, 9, 3), ['herb', 'lime'], 4, 7, 2)


for _n, _c, _b in (
    ('soup', 'ketchup', [_swirl_of_cream]),
    ('ramen', 'miso', [_ramen]),
    (
        'curry-bowl',
        'curry',
        [
            lambda a, x, y, rx, ry: (
                rice(a, x - rx * 0.34, y + ry * 0.34, 36, 32, k=0.4),
                [cube(a, x + u, y + v, 17, c, u) for u, v, c in ((20, -4, 'carrot'), (46, 4, 'potato'), (30, 16, 'pork'))],
            )
        ],
    ),
    (
        'borscht',
        'borscht',
        [
            lambda a, x, y, rx, ry: (
                swirl(a, x - 4, y + ry * 0.5, 22, 'white', 2),
                [parsley(a, x + u, y + v, 9, u) for u, v in ((30, 4), (-40, 6), (44, -8))],
            )
        ],
    ),
    (
        'miso',
        'miso',
        [
            lambda a, x, y, rx, ry: (
                [cube(a, x + u, y + v, 17, 'white', u) for u, v in ((-30, 4), (10, -6), (34, 8))],
                crumbs(a, scatter(x, y + 6, 50, 14, 9, 3), ['herb'], 4, 8, 2),
            )
        ],
    ),
):
    _f = _soup(_c, *_b)
    _f.__name__ = _n
    food()(_f)


@food(z=8)
def pearls(a):
    [bead(a, x, y, 6.5, 6.5, ('#8A6A6A', '#3E2630', '#1E1018')) for x, y in scatter(0, -26, 27, 15, 17, 3)]


@food(z=8)
def foam(a):
    d = blob(
        [
            (-45, -110),
            (-46, -128),
            (-34, -142),
            (-16, -140),
            (0, -148),
            (18, -140),
            (34, -143),
            (46, -128),
            (45, -110),
            (30, -104),
            (0, -101),
            (-30, -104),
        ]
    )
    a.clay(d, ('#FFFFFD', '#FBF1E2', '#D8C2A8'), soft=10, light=0.9)
    [a.flat(el(x, y, r, r * 0.8), '#FFFFFF', 0.9, 0.5) for x, y, r in ((-24, -126, 6), (6, -130, 7), (26, -120, 5))]


@food(z=8)
def ice_mint(a):
    [(a.group(opacity=0.8), cube(a, x, y, 21, 'ice', t), a.end()) for x, y, t in ((-14, -112, 10), (12, -108, 40), (-2, -96, 66))]
    citrus(a, -38, -134, 22, 'lime', 1, 0, 12)
    [leaf(a, 16, -138, 30, 12, t, 'herb') for t in (-150, -100, -50)]


for _c, _w in (('ketchup', 64), ('mustard', 64), ('soy', 54)):
    _f = (lambda c, w: lambda a: bottle(a, c, w=w))(_c, _w)
    _f.__name__ = 'bottle_' + _c
    food()(_f)


@food()
def milk_bottle(a):
    a.drop(2, -2, 38, 11, 0.36, 5)
    d = 'M-15 -158H15V-118C15 -100 36 -96 36 -72V-12Q36 0 22 2Q0 6 -22 2Q-36 0 -36 -12V-72C-36 -96 -15 -100 -15 -118Z'
    a.clay(d, ('#FFFFFE', '#F7F3F8', '#C3B7D2'), soft=13, light=0.8)
    a.clay(rr(-20, -172, 40, 22, 8), 'sea', soft=5)
    a.clay(rr(-24, -66, 48, 34, 12), 'sea', soft=5)
    a.gloss(-23, -62, 4, 22, 2, 0.7)


# ------------------------------------------------------------ drawn source-atop over any finished picture of about 190 x 130
def over(f):
    a = Food()
    f(a)
    P[f.__name__.replace('_', '-')] = a


@over
def over_grill(a):
    grooves(a, 0, -10, 0, 80, 8, 34, width=8.5, step=26)


@over
def over_wet(a):
    a.flat(el(-30, -46, 70, 26), '#FFFFFF', 0.34, 12)
    R = hsh(4)
    [
        (a.flat(el(x + 0.8, y + 1.6, r, r * 0.8), SHADE, 0.3, 0.6), bead(a, x, y, r, r * 0.85, ('#FFFFFD', '#E6F6FC', '#A9D3E8')))
        for x, y in scatter(0, -14, 88, 52, 26, 3)
        for r in (R.uniform(2.4, 5),)
    ]


@over
def over_crumbs(a):
    a.flat(rr(-98, -80, 196, 136, 8), '#E9A23A', 0.55)
    specks(a, 0, -12, 98, 68, 150, '#FFE9AE', 4, 2, 0.9)
    specks(a, 2, -10, 98, 68, 110, '#A9601C', 3.4, 5, 0.5)


@over
def over_glaze(a):
    a.flat(rr(-98, -80, 196, 136, 8), '#B5381C', 0.34)
    a.flat(el(-26, -44, 60, 14), '#FFFFFF', 0.6, 6)
    a.flat(el(40, -8, 30, 7), '#FFFFFF', 0.4, 5)
