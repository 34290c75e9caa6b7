"""The Black Forest tavern of Munich: schnitzel with potato salad, cherry cake from the cuckoo ovens, roulades, cherry juice."""

import math
import sys

from clay.food import around, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from food.cookshop import CEDAR, CHINA, bubbles, drawn, filled, flames, hung, wooden_lid
from food.shapes import (
    bead,
    can2,
    capsule,
    cherry,
    citrus,
    disc,
    hsh,
    leaf,
    parsley,
    pour,
    roast,
    round_,
    scatter,
    slice_,
    specks,
    swirl,
    wave,
    wedge,
)
from food.station import lock
from food.ware import basket, bowl, jar, liquid, within
from kitchen.parts import foot, glass, streak

FIR = ('#7CC08A', '#2F7A58', '#17463C')
BARK = ('#B07A52', '#74452C', '#42241A')
OAK = ('#E7B377', '#BE7F45', '#7C4A28')
BREADED = ('#FFE08A', '#EFA636', '#A8601A')
MEAT = ('#FFD0C4', '#F39A94', '#C4606C')
FLOURED = ('#FFF6EE', '#FADCD2', '#D9A8A4')
POTATO = ('#FFF6C0', '#FBDD7A', '#D09A38')
BROTH = ('#FFF0A0', '#F7C640', '#C48A1A')
COCOA = ('#A9694A', '#6B3A26', '#381A14')
CREAM = ('#FFFFFF', '#FFF8EE', '#DCC9BE')
MORELLO = ('#FF6A78', '#C8143C', '#6E0A2C')
BEEF = ('#E09A62', '#A85C34', '#5E2A1C')
BEEF_RAW = ('#FF8E86', '#D8424E', '#8E2038')
SAUCE = ('#B4683C', '#703418', '#3C160E')
LETTUCE = ('#DDF2A0', '#9CCB52', '#5C8C2C')
GHERKIN = ('#C6E07A', '#84AC38', '#4C7020')
CRYSTAL = ('#FFFFFF', '#CDE9F6', '#7DB2D6')
D = {}


# Schnitzel: the cutlet gets flatter and wider with each strike


def cutlet_points(x, y, w, h, seed=3):
    return [
        (x + u * w, y + v * h)
        for u, v in (
            (-1, 0.16),
            (-0.9, -0.5),
            (-0.56, -0.94),
            (-0.08, -1),
            (0.4, -0.86),
            (0.72, -0.9),
            (0.97, -0.5),
            (0.95, 0.1),
            (0.66, 0.5),
            (0.5, 0.9),
            (0.06, 1),
            (-0.5, 0.94),
            (-0.86, 0.66),
        )
    ]


def schnitzel(a, colour=BREADED):
    a.slab(
        cutlet_points(8, -12, 84, 41),
        13,
        colour,
        soft=12,
        inside=lambda: [a.flat(el(x, y, 19, 10), colour[2], 0.3, 6) for x, y in ((-30, -24), (34, -6), (6, -28), (-12, 8), (56, -22))],
    )
    chance = hsh('crumbs')
    for x, y in scatter(8, -13, 78, 36, 120, 4):
        bead(
            a,
            x,
            y,
            chance.uniform(3, 5.4),
            chance.uniform(2.2, 3.8),
            BREADED if chance.random() < 0.7 else ('#FFF2B8', '#FFD068', '#D08A2A'),
            chance.randint(0, 90),
            0.4,
        )
    a.gloss(-34, -36, 17, 5, -16, 0.5)


def raw_cutlet(a, w, h, thick, colour=MEAT, flour=False):
    a.slab(
        cutlet_points(0, -thick, w, h),
        thick,
        colour,
        soft=9,
        inside=lambda: [
            a.line(f'M{x} {-thick - h}Q{x + 12} {-thick} {x - 8} {-thick + h}', colour[0], 5, 0.55, 1.4)
            for x in range(int(-w) + 14, int(w), 26)
        ],
    )
    a.line(
        f'M{n(-w * 0.8)} {n(-thick - h * 0.5)}Q{n(-w * 0.2)} {n(-thick - h * 1.02)} {n(w * 0.72)} {n(-thick - h * 0.66)}',
        '#FFF3E8',
        7,
        0.85,
        1,
    )
    if flour:
        specks(a, 0, -thick, w * 0.86, h * 0.8, 60, '#FFFFFF', 3.4, 2, 0.9)


D['schnitzel'] = drawn(schnitzel)
D['schnitzel-raw'] = drawn(lambda a: raw_cutlet(a, 80, 40, 9, FLOURED, True))
D['schnitzel-fresh'] = drawn(lambda a: raw_cutlet(a, 62, 27, 8, FLOURED, True))
for stage, (w, h, thick) in enumerate(((46, 22, 34), (58, 27, 24), (70, 32, 16), (82, 37, 8)), 1):
    D[f'cutlet-{stage}'] = drawn(lambda a: raw_cutlet(a, w, h, thick))


# Potato salad with broth: behind the schnitzel on the left


def potato_slice(a, x, y, i, r=19):
    disc(a, x, y, r, 7, POTATO, k=0.6, wob=0.05, seed=i, shadow=0.25)


SALAD = (-58, -50)


def potatoes(a):
    x, y = SALAD
    for i, (u, v) in enumerate(((-24, -10), (4, -16), (28, -8), (-34, 8), (-6, 4), (20, 8), (-16, 20), (10, 22))):
        potato_slice(a, x + u, y + v, i)


def hot_broth(a):
    x, y = SALAD
    a.flat(el(x, y + 2, 46, 27), '#FFC83A', 0.42, 3)
    a.gloss(x - 16, y - 14, 15, 5, -14, 0.85)
    a.gloss(x + 20, y + 2, 8, 3, -14, 0.8)
    a.gloss(x - 8, y + 14, 10, 3, 6, 0.7)
    for i, (u, v) in enumerate(scatter(x, y - 2, 42, 24, 17, 7)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 47 % 180})')
        a.pipe('M-5 0H5', 'herb', 4.8)
        a.end()


def soup(a, cooked):
    colour = BROTH if cooked else ('#F4FBFA', '#D3E6E0', '#9CBCB8')
    a.clay(el(0, 0, 78, 33), colour, soft=9, shade=0.5, rim=0.05)
    for i, (x, y) in enumerate(((-40, -6), (-14, 10), (18, -12), (42, 6), (4, 18), (-26, -16))):
        if i % 2:
            a.clay(el(x, y, 11, 7), 'carrot', soft=3)
            a.line(el(x, y, 6, 3.6), '#FFC27A', 2, 0.9)
        else:
            leaf(a, x, y, 19, 8, i * 50)
    if cooked:
        for x, y, r in ((-52, 4, 6), (28, 14, 5), (54, -4, 5), (-4, -4, 7), (30, -2, 4)):
            a.line(el(x, y, r, r * 0.55), '#FFF6C8', 2.6, 0.95)


D['potatoes'], D['hot-broth'] = drawn(potatoes), drawn(hot_broth)
D['hot-broth-grill'], D['hot-broth-raw'] = drawn(lambda a: soup(a, True)), drawn(lambda a: soup(a, False))
D['lemon-wedge'] = drawn(
    lambda a: (
        citrus(a, 44, -44, 29, 'lemon', 0.74),
        citrus(a, 18, -30, 29, 'lemon', 0.74),
        parsley(a, 54, -26, 12),
        parsley(a, 64, -34, 10),
    )
)


# Cherry cake


def chocolate_cake(a, raw=False):
    if raw:
        a.drop(2, 22, 70, 18, 0.34, 6)
        a.vol(tub(0, -26, 68, 62, 44, 24, 14), 'trim', edge=8)
        a.clay(el(0, -26, 62, 20), COCOA, soft=7)
        a.line('M-38 -27Q-14 -38 4 -27T38 -28', '#D8A888', 5, 0.7, 0.8)
        return
    a.drop(2, 22, 72, 18, 0.34, 6)
    d = can2(0, -38, 68, 24, 54)
    a.clay(
        d,
        COCOA,
        soft=11,
        inside=lambda: (
            [specks(a, 0, 4, 66, 34, 40, '#2A100C', 2.6, opacity=0.4)]
            + [a.line(f'M-70 {y}A70 24 0 0 0 70 {y}', '#FFF6EA', 8) for y in (-22, -4)]
        ),
    )
    a.clay(el(0, -38, 68, 24), COCOA, soft=7, shade=0.5)
    specks(a, 0, -38, 58, 18, 24, '#D09A78', 2.4, 5, 0.7)


def cream_swirls(a):
    a.clay(blob(round_(0, -42, 66, 23, 0.05, 2)), CREAM, soft=6)
    for x, y in ((0, -54), (-40, -44), (40, -44), (-18, -30), (20, -30)):
        swirl(a, x, y + 5, 18, CREAM, 2)
    for i, (x, y) in enumerate(scatter(0, -58, 46, 16, 12, 3)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 53 % 180})')
        a.pipe('M-9 2Q0 -5 9 1', COCOA, 5)
        a.end()


D['chocolate-cake'], D['chocolate-cake-raw'] = drawn(chocolate_cake), drawn(lambda a: chocolate_cake(a, True))
D['cream-swirls'] = drawn(cream_swirls)
D['cherries'] = drawn(lambda a: [cherry(a, x, y, 17, MORELLO) for x, y in ((0, -88), (-36, -76), (37, -76), (-2, -66))])


# Roulade: a roll tied with string, cut open at its end


def roll(a, colour, string='#FFF3DC'):
    a.drop(2, 12, 84, 19, 0.36, 6)
    capsule(a, -44, -24, 40, -16, 62, colour)
    for x in (-52, -24, 4):
        a.line(f'M{x} -52Q{x + 16} -22 {x + 3} 8', colour[2], 6, 0.5, 1.4)
        a.line(f'M{x - 2} -52Q{x + 14} -22 {x + 1} 8', string, 4, 0.95)
    end = el(48, -15, 27, 31)
    a.clay(end, colour, soft=4)
    spiral = [(48 + math.cos(t) * (2 + t * 1.75), -15 + math.sin(t) * (2 + t * 2.02)) for t in (i * 0.3 for i in range(42))]
    a.line('M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in spiral), '#FFD9B0' if colour == BEEF else '#FFE6E0', 4.4, 0.9)
    a.gloss(-34, -46, 22, 5, 6, 0.55)


def stewed(a):
    pour(a, [(-92, 4), (-70, -16), (0, -10), (70, 0), (90, 16), (62, 32), (0, 34), (-64, 30)], SAUCE, soft=7)
    roll(a, BEEF)
    [parsley(a, x, y, 9) for x, y in ((-34, -46), (-14, -50))]


D['roulade'] = drawn(stewed)
D['roulade-grill'], D['roulade-raw'] = (
    drawn(lambda a: (a.group('scale(.9)'), roll(a, BEEF), a.end())),
    drawn(lambda a: (a.group('scale(.9)'), roll(a, ('#FFD2CA', '#F48C94', '#B84660')), a.end())),
)


def pickle_slice(a, x, y, r=17):
    slice_(a, x, y, r, GHERKIN, ('#F0F8B8', '#D0E07C', '#9AB048'))
    specks(a, x, y - 6, r * 0.45, r * 0.26, 6, '#FFFFFF', 2, int(x), 0.9)


D['gherkin'] = drawn(
    lambda a: (
        a.clay(el(48, -15, 11, 12.5), GHERKIN, soft=3),
        a.flat(el(48, -15, 6, 7), '#E6F2A0', 0.9),
        [pickle_slice(a, x, y) for x, y in ((-78, -40), (-60, -54), (-38, -62))],
    )
)
D['gherkin-whole'] = drawn(
    lambda a: (capsule(a, -52, 4, 52, 0, 27, GHERKIN), specks(a, 0, -4, 46, 8, 14, '#D9EE94', 2.6, 2), a.gloss(-28, -7, 15, 3.4, -2, 0.7))
)


# Cherry juice; (0, 0) is the glass's foot.

GLASS = 'M-35 -116C-33 -76 -26 -44 -8 -36V-14Q-30 -10 -30 -3Q-30 0 -24 0H24Q30 0 30 -3Q30 -10 8 -14V-36C26 -44 33 -76 35 -116Z'
D['stem-glass'] = drawn(
    lambda a: (a.drop(2, -1, 34, 8, 0.34, 4), a.flat(GLASS, '#DDF3FB', 0.8), a.flat(el(0, -116, 35, 6.5), '#9CC9E6', 0.8))
)
D['stem-glass-filling'] = drawn(lambda a: a.clay('M-30 -104C-28 -72 -22 -50 -7 -42H7C22 -50 28 -72 30 -104Z', 'fill', soft=9, rim=0.05))
D['stem-glass-front'] = drawn(lambda a: (glass(a, GLASS, 5, 0.05), a.shine('M-24 -102Q-22 -74 -15 -58', 4, 0.85)))
D['cherry-pair'] = drawn(
    lambda a: (
        a.pipe('M-16 -112L-28 -156', 'mint', 7),
        a.line('M16 -124Q20 -150 34 -154Q42 -142 42 -126', '#2F6B35', 4),
        leaf(a, 34, -154, 24, 10, -20),
        cherry(a, 15, -116, 15, MORELLO, False),
        cherry(a, 43, -112, 15, MORELLO, False),
    )
)


def jar_stand(a):
    a.drop(3, -4, 168, 19, 0.36, 8)
    a.box(-164, -68, 328, 68, 34, 'trim', r=16, edge=9)
    for x in range(-138, 141, 20):
        a.flat(rr(x - 3, -58, 6, 17, 3), '#4A3F69', 0.4)
    for x in (-134, 134):
        a.vol(rr(x - 13, -232, 26, 180, 9), BARK, edge=6)
    a.vol(rr(-158, -240, 316, 34, 12), BARK, edge=7)
    body = 'M-112 -424H112Q142 -410 142 -360V-272Q142 -238 106 -238H-106Q-142 -238 -142 -272V-360Q-142 -410 -112 -424Z'
    a.cast(body, 2, 8, 6, 0.35)
    a.flat(body, '#DDF3FB', 0.9)

    def juice():
        a.clay(rr(-142, -386, 284, 150, 6), MORELLO, soft=18)
        for i, (x, y) in enumerate(scatter(0, -300, 118, 56, 17, 2)):
            cherry(a, x, y, 16, ('#FF8A94', '#D81E48', '#7E0E30'), False)
        a.flat(el(0, -384, 136, 13), '#FF8A9A', 0.8)

    within(a, body, juice)
    glass(a, body, 9, 0.05, highlight=[streak(-118, -424, 20, 186)])
    a.vol(rr(-118, -448, 236, 34, 14), 'paint', edge=7)
    a.ball(0, -456, 15, 'honey')
    for x in (-104, 0, 104):
        a.vol(rr(x - 9, -218, 18, 48, 7), 'honey', edge=4, flat=0.8)
        a.ball(x, -214, 16, 'honey')


D['cherry-jar'] = drawn(jar_stand, 560, 760)
D['jar-lever'] = drawn(lambda a: (a.pipe('M0 0V-20', 'honey', 8), a.ball(0, -27, 10, FIR)))


# Pans on a wood stove, the broth pot, potato bowls, flour


def stove(a, half, y):
    a.drop(2, y + 46, half + 8, 12, 0.36, 7)
    a.vol(rr(-half, y, half * 2, 46, 15), 'paint', edge=9)
    a.vol(rr(-half + 24, y + 13, half * 2 - 48, 20, 8), 'iron', edge=4)
    for x in range(-half + 34, half - 26, 15):
        a.flat(rr(x, y + 17, 7, 12, 3), '#FFA23A', 0.95)


def skillet(a, shut=False):
    stove(a, 92, 52)
    a.vol(el(0, 50, 88, 28), 'iron', edge=6)
    a.pipe('M0 54V84', 'iron', 20)
    a.vol(tub(0, -4, 98, 86, 22, 56, 12), 'iron', edge=9, flat=0.6)
    a.vol(ring(0, -4, 99, 57, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -2, 90, 50), ('#7C6E98', '#564A74', '#332848'), edge=9)
    within(a, el(0, -2, 90, 50), lambda: a.flat(el(0, 6, 86, 44), '#FFC94A', 0.45, 4))
    if shut:
        wooden_lid(a, 92, 53, -10, locked=True)


def broth_pot(a):
    stove(a, 84, 58)
    for s in (-1, 1):
        a.pipe(f'M{s * 88} 10Q{s * 116} 8 {s * 112} 28Q{s * 106} 40 {s * 84} 36', 'trim', 11)
    a.vol(
        tub(0, -22, 92, 82, 86, 41, 16),
        ('#FFFFFF', '#F6EFE2', '#C9B8A4'),
        edge=11,
        flat=0.7,
        inner=lambda a: (
            a.line('M-96 54Q0 88 96 54', RAMP['paint'][1], 9),
            [cherry(a, x, 38 + abs(x) * -0.1, 9, MORELLO) for x in (-42, 0, 42)],
        ),
    )
    a.vol(ring(0, -22, 93, 42, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -20, 84, 36), ('#E9E0F0', '#B4A6C8', '#766890'), edge=8)


def pot_lid(a):
    a.vol('M-90 4C-84 -50 84 -50 90 4C60 26 -60 26 -90 4Z', ('#FFFFFF', '#F6EFE2', '#C9B8A4'), edge=10, flat=0.7)
    a.line('M-90 5C-60 26 60 26 90 5', RAMP['paint'][1], 7)
    a.ball(0, -42, 13, 'paint')


def potato_bowl(a):
    a.drop(2, 42, 58, 12, 0.34, 5)
    a.vol(
        basin(0, 2, 66, 40, 27, 0.52),
        ('#D8A070', '#A86438', '#643420'),
        edge=8,
        flat=0.7,
        inner=lambda a: [a.ball(x, 18 + abs(x) * -0.08, 4.6, 'white') for x in range(-56, 60, 16)],
    )
    a.vol(ring(0, 2, 67, 28, 7, 5), 'trim', edge=3, rule='evenodd', flat=0.8)
    a.hole(el(0, 3, 60, 23), ('#F3DCC0', '#CFA27C', '#8E6044'), edge=6)
    within(
        a,
        el(0, 3, 60, 23),
        lambda: [
            a.clay(blob(round_(x, y, 30, 15, 0.16, x, 14)), LETTUCE, soft=4, shade=0.5)
            for x, y in ((-38, -6), (38, -6), (0, -12), (-24, 14), (26, 14), (0, 6))
        ],
    )


# The boards that hold the salad bowls, and the basins with flour under their sieve


def salad_board(a):
    a.drop(3, 24, 182, 112, 0.3, 8)
    a.slab(
        around(0, 0, [(-178, 0), (-124, -112), (0, -158), (124, -112), (178, 0), (124, 112), (0, 158), (-124, 112)], 0.72),
        16,
        CEDAR,
        OAK,
        soft=10,
        inside=lambda: [a.line(f'M-190 {y}Q0 {y + 8} 190 {y}', CEDAR[2], 2.4, 0.36, 0.6) for y in range(-110, 116, 20)],
    )
    a.line(el(0, -2, 154, 94), CEDAR[2], 4, 0.5)
    for x, y in ((-134, 0), (134, 0)):
        heart(a, x, y, 12)


def heart(a, x, y, r):
    a.flat(
        f'M{n(x)} {n(y + r)}C{n(x - r * 2)} {n(y - r * 0.2)} {n(x - r * 0.9)} {n(y - r * 1.5)} {n(x)} {n(y - r * 0.5)}C{n(x + r * 0.9)} {n(y - r * 1.5)} {n(x + r * 2)} {n(y - r * 0.2)} {n(x)} {n(y + r)}Z',
        '#C9304A',
        0.85,
    )


def flour_board(a):
    a.drop(3, 46, 200, 20, 0.34, 8)
    a.vol(rr(-200, -146, 400, 198, 26), BARK, edge=9)
    a.clay(rr(-188, -136, 376, 172, 20), CEDAR, soft=10)
    within(
        a,
        rr(-188, -136, 376, 172, 20),
        lambda: (
            [a.line(f'M-190 {y}Q0 {y + 7} 190 {y}', CEDAR[2], 2.4, 0.36, 0.6) for y in range(-120, 40, 20)]
            + [a.flat(el(-6, -56, 96, 22), '#FFFFFF', 0.55, 8)]
        ),
    )
    specks(a, 0, -58, 128, 30, 60, '#FFFFFF', 3, 3, 0.9)
    a.drop(-128, -48, 46, 10, 0.34, 5)
    sack = 'M-170 -56Q-174 -92 -160 -126Q-128 -136 -96 -126Q-82 -92 -86 -56Q-128 -40 -170 -56Z'
    a.vol(sack, ('#FFFFFF', '#F4E7CF', '#C8AC84'), edge=7, flat=0.7)
    a.clay(el(-128, -126, 32, 10), ('#FFFFFF', '#FBF6EE', '#DCD0C4'), soft=4)
    heart(a, -128, -84, 15)
    for s in (-1, 1):
        a.line(f'M{-128 + s * 20} -66Q{-128 + s * 32} -84 {-128 + s * 24} -104', '#D9A43A', 5, 0.9)


def flour_basin(a):
    a.drop(2, 26, 60, 11, 0.34, 5)
    a.vol(rr(-60, -24, 120, 54, 20), 'paint', edge=8, flat=0.7)
    a.vol(rr(-62, -38, 124, 56, 24), 'trim', edge=5, flat=0.6)
    a.vol(rr(-54, -31, 108, 42, 18), ('#FFFFFF', '#FBF6EE', '#DCD0C4'), edge=7)
    [a.flat(el(x, y, 12, 5), '#E6DACC', 0.8, 2) for x, y in ((-24, -16), (18, -6), (30, -20), (-8, 0))]


def sieve(a):
    a.drop(0, 10, 52, 12, 0.25, 5)
    a.pipe('M44 -30L92 -62', OAK, 15)
    a.ball(94, -63, 9, 'paint')
    a.vol(tub(0, -44, 55, 50, 34, 20, 8), 'steel', edge=8, flat=0.7)
    a.vol(ring(0, -44, 56, 20, 7, 5), 'trim', edge=4, rule='evenodd')
    a.clay(el(0, -45, 47, 14), ('#FFFFFF', '#FBF6EE', '#DCD0C4'), soft=5)
    a.clay(el(-4, -52, 26, 10), ('#FFFFFF', '#FFFDF8', '#E6DACC'), soft=4)


def flour_fall(a):
    for i, (x, y) in enumerate(scatter(0, 12, 27, 26, 40, 3)):
        a.flat(el(x, y, 2.6 + i % 3, 2.6 + i % 3), '#FFFFFF', 0.95)


D.update(
    {
        'schnitzel-pan': drawn(skillet),
        'schnitzel-pan-shut': drawn(lambda a: skillet(a, True)),
        'pan-flames': flames(62, 22),
        'broth-pot': drawn(broth_pot),
        'broth-lid': drawn(pot_lid),
        'broth-bubbles': bubbles(58, 18, ('#FFFFFF', '#FFF0B0', '#E0A83A'), 20),
        'potato-bowl': drawn(potato_bowl),
        'salad-board': drawn(salad_board),
        'flour-board': drawn(flour_board),
        'flour-basin': drawn(flour_basin),
        'flour-sieve': drawn(sieve),
        'flour-fall': drawn(flour_fall),
    }
)


# The oven is a cuckoo clock: its bird tells when the cake is done. (0, 0) is where the cake stands.


def house(a, shut=False):
    a.drop(2, 106, 106, 12, 0.36, 7)
    [foot(a, x, 92, 30, 18) for x in (-70, 70)]
    wall = rr(-94, -62, 188, 162, 14)
    a.cast(wall, 1, 5, 5, 0.3)
    a.vol(wall, BARK, edge=10, inner=lambda a: [a.line(f'M{x} -70V100', '#3A1E14', 2.6, 0.45, 0.6) for x in range(-72, 90, 24)])
    a.vol(rr(-74, -36, 148, 92, 18), 'trim', edge=7)
    a.hole(rr(-64, -28, 128, 76, 13), ('#8A5448', '#5A3038', '#2E1828'), edge=10)
    a.vol(rr(-30, 64, 60, 24, 9), 'paint', edge=4)
    [a.ball(x, 76, 6, 'honey') for x in (-16, 0, 16)]
    for s in (-1, 1):
        a.group(f'translate({s * 74} 76) scale({s} 1)')
        leaf(a, -8, 6, 30, 13, -36, FIR)
        leaf(a, -8, 6, 26, 12, 14, FIR)
        a.end()
    roof = poly([(-122, -46), (0, -136), (122, -46), (104, -28), (0, -102), (-104, -28)], 9)
    gable = poly([(-92, -42), (0, -110), (92, -42)], 6)
    a.vol(gable, BARK, edge=6)
    a.cast(el(0, -72, 20), 1, 3, 3, 0.4)
    a.hole(el(0, -70, 19), ('#5A3038', '#38202C', '#1E1018'), edge=6)
    a.cast(roof, 1, 6, 4, 0.4)
    a.vol(roof, 'paint', edge=7, flat=0.7)
    for s in (-1, 1):
        leaf(a, 0, -126, 34, 15, -90 + s * 62, FIR)
    a.ball(0, -130, 9, 'tomato')
    if shut:
        a.vol(
            rr(-64, -28, 128, 76, 13), OAK, edge=8, inner=lambda a: [a.line(f'M{x} -30V50', '#6B3A20', 3, 0.5, 0.6) for x in (-32, 0, 32)]
        )
        lock(a, 0, 6, 0.95)


def cuckoo(a):
    a.clay(blob([(-15, 3), (-11, -14), (2, -19), (14, -9), (13, 8), (0, 15), (-11, 12)]), ('#A8DCF6', '#4A9CD8', '#205A96'), soft=6)
    a.clay(poly([(-13, -5), (-31, 1), (-13, 6)], 2), 'honey', soft=2)
    a.flat(el(-5, -7, 4), '#FFFFFF')
    a.flat(el(-6, -7, 2.4), '#2A1E3C')
    leaf(a, 4, 2, 17, 9, 20, ('#A8DCF6', '#2F7EBE', '#1A4A80'), False)


PANE = rr(-64, -28, 128, 76, 13)
D['clock-oven'], D['clock-oven-shut'], D['cuckoo'] = drawn(house), drawn(lambda a: house(a, True)), drawn(cuckoo)
D['oven-glow'] = drawn(lambda a: a.flat(PANE, a.rad([(0, '#FFE68A'), (0.55, '#FFA23A'), (1, '#D8502E')], 0.5, 0.9, 0.85)))
D['oven-pane'] = drawn(lambda a: glass(a, PANE, 6, 0.1, '#FFF3D0', [streak(-46, -28, 14, 76)]))


# Rolling table, stewing pots, meat board and mallet


def table(a):
    a.drop(3, 66, 132, 15, 0.34, 7)
    a.vol(rr(-134, -8, 268, 84, 16), 'trim', edge=8)
    a.slab(
        around(0, 4, [(-132, -70), (130, -70), (134, 0), (130, 70), (-132, 70), (-136, 0)], 0.74),
        18,
        CEDAR,
        OAK,
        soft=10,
        inside=lambda: [a.line(f'M-140 {y}Q0 {y + 8} 140 {y}', CEDAR[2], 2.6, 0.4, 0.6) for y in range(-44, 60, 18)],
    )
    [a.vol(poly([(s * 112, -50), (s * 132, -50), (s * 137, 4), (s * 132, 57), (s * 110, 57)], 7), 'trim', edge=5) for s in (-1, 1)]


def beef(a):
    a.slab(cutlet_points(0, 0, 100, 36), 8, BEEF_RAW, soft=9)
    pour(a, cutlet_points(0, 0, 76, 22), ('#FFE684', '#F5B82A', '#C07E12'), soft=4, gloss=False)
    for y in (-9, 9):
        wave(a, 0, y, 130, 13, ('#FFD0C0', '#F08A84', '#B84A58'), amp=4)


def red_pot(a, shut=False):
    a.drop(2, 48, 70, 12, 0.36, 6)
    for s in (-1, 1):
        a.pipe(f'M{s * 68} 6Q{s * 88} 6 {s * 84} 20Q{s * 78} 28 {s * 62} 24', 'trim', 9)
    a.vol(tub(0, -12, 71, 63, 52, 32, 14), 'paint', edge=9, flat=0.7, highlight=[(-50, 14, 5, 13, 8, 0.6)])
    a.vol(ring(0, -12, 72, 33, 7, 5), 'trim', edge=3, rule='evenodd', flat=0.8)
    a.hole(el(0, -10, 64, 27), SAUCE, edge=7)
    if shut:
        red_lid(a, 0)
        lock(a, 0, -16, 0.85)


def red_lid(a, y=0):
    a.vol(
        f'M-70 {y - 8}C-64 {y - 50} 64 {y - 50} 70 {y - 8}C46 {y + 12} -46 {y + 12} -70 {y - 8}Z',
        'paint',
        edge=8,
        flat=0.7,
        highlight=[(-34, y - 30, 13, 4, -18, 0.6)],
    )
    a.ball(0, y - 42, 11, 'honey')


def mallet(a):
    a.group('rotate(-34)')
    a.pipe('M0 0V-96', OAK, 14)
    a.cast(rr(-40, -22, 80, 42, 9), 1, 6, 4, 0.3)
    a.vol(rr(-40, -22, 80, 42, 9), 'trim', edge=7, flat=0.7)
    for x in (-26, -9, 9, 26):
        a.vol(poly([(x - 7, 17), (x + 7, 17), (x, 27)], 1), 'steel', edge=2)
    a.end()


def meat_board(a):
    a.drop(3, -4, 112, 16, 0.36, 7)
    a.vol(rr(-108, -62, 216, 66, 14), 'trim', edge=7)
    a.slab(
        around(0, -62, [(-108, -66), (106, -66), (110, 0), (106, 66), (-108, 66), (-112, 0)], 0.66),
        16,
        CEDAR,
        OAK,
        soft=9,
        inside=lambda: [a.line(f'M-112 {y}Q0 {y + 7} 112 {y}', CEDAR[2], 2.4, 0.4, 0.6) for y in range(-106, -20, 16)],
    )
    [a.vol(poly([(s * 90, -106), (s * 108, -106), (s * 112, -62), (s * 108, -18), (s * 88, -18)], 6), 'trim', edge=4) for s in (-1, 1)]


D.update(
    {
        'rolling-table': drawn(table),
        'beef': drawn(beef),
        'roulade-pot': drawn(red_pot),
        'roulade-pot-shut': drawn(lambda a: red_pot(a, True)),
        'red-lid': drawn(red_lid),
        'stew-bubbles': bubbles(46, 14, ('#E0A070', '#A45A34', '#5A2818'), 16),
        'mallet': drawn(mallet),
        'supply-schnitzel': drawn(meat_board),
    }
)


# What the player taps

D['supply-potatoes'] = filled(
    basket,
    146,
    lambda a, x, y, rx, ry: [
        roast(a, x + u, y + v - 8, 23, 16, u, ('#F3D49A', '#D0A05C', '#8E6230'), i)
        for i, (u, v) in enumerate(((-30, -8), (28, -10), (-2, -16), (-20, 8), (22, 8)))
    ],
)
D['supply-lemon-wedge'] = filled(
    bowl,
    144,
    lambda a, x, y, rx, ry: [wedge(a, x + u, y + v - 6, 25, 'lemon', t) for u, v, t in ((-30, -10, -12), (28, -12, 14), (0, 8, 0))],
    c=FIR,
    h=0.44,
)
D['supply-chocolate-cake'] = filled(
    bowl,
    154,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, COCOA), a.pipe(f'M{x + 10} {y + 4}L{x + 50} {y - 56}', OAK, 13)),
    c=CHINA,
    h=0.46,
)
D['supply-cream-swirls'] = filled(bowl, 150, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.9, CREAM, 3), h=0.42)
D['supply-cherries'] = filled(
    basket,
    150,
    lambda a, x, y, rx, ry: [
        cherry(a, u, v - 8, 14, MORELLO, i % 3 == 0)
        for i, (u, v) in enumerate(sorted(scatter(x, y, rx * 0.74, ry * 0.7, 11, 2), key=lambda spot: spot[1]))
    ],
)


def pickles(a, x, y, r, h):
    a.flat(rr(x - r, y, r * 2, h, 4), '#E6F0B0', 0.8)
    for i, (u, v) in enumerate(((-30, 22), (0, 12), (30, 22), (-16, 44), (18, 48))):
        a.group(f'translate({n(x + u)} {n(y + v + 14)}) rotate({i * 13 - 20})')
        a.clay(el(0, 0, 14, 33), GHERKIN, soft=5)
        specks(a, 0, 0, 8, 24, 7, '#D9EE94', 2.2, i)
        a.end()


D['supply-gherkin'] = filled(jar, 168, pickles)


# The room: cuckoo clocks between fir twigs, and the hat with red pompoms


def twig(a, i, x):
    if i % 4 == 1:
        a.pipe('M0 0V20', 'iron', 4)
        a.vol(poly([(-40, 62), (0, 18), (40, 62), (30, 70), (0, 38), (-30, 70)], 5), 'paint', edge=5)
        a.vol(rr(-26, 56, 52, 56, 8), BARK, edge=6)
        a.vol(el(0, 82, 19), 'paper', edge=4)
        a.line('M0 82V70M0 82L9 87', '#4A2418', 3.4)
        for s in (-1, 1):
            a.line(f'M{s * 10} 110V{132 + s * 8}', '#6B4A2E', 2.4)
            a.clay(el(s * 10, 140 + s * 8, 6, 10), BARK, soft=3)
    else:
        for turn in range(-70, 71, 28):
            a.group(f'rotate({turn})')
            a.clay(poly([(-4, 0), (4, 0), (0, 47)], 2), FIR, soft=2)
            a.end()
        if i % 2:
            a.ball(0, 15, 11, 'tomato')


def hat(a):
    a.drop(2, -4, 78, 14, 0.36, 6)
    a.pipe('M0 -8V-70', OAK, 15)
    a.vol(el(0, -8, 46, 13), OAK, edge=5)
    a.clay(el(0, -76, 82, 27), ('#FFFFFF', '#FBF2DC', '#D3BE9A'), soft=9)
    a.clay(blob([(-38, -80), (-34, -112), (0, -122), (34, -112), (38, -80), (0, -70)]), ('#FFFFFF', '#FBF2DC', '#D3BE9A'), soft=8)
    for x, y, r in ((-50, -88, 23), (50, -88, 23), (0, -72, 24), (-27, -110, 22), (27, -110, 22), (0, -134, 23)):
        a.cast(el(x, y, r), 1, 5, 3, 0.3)
        a.clay(blob(round_(x, y, r, r * 0.93, 0.05, x, 20)), ('#FF7A70', '#E0283C', '#8E0F2C'), soft=8)
        specks(a, x, y, r * 0.8, r * 0.74, 18, '#FF9A90', 2, int(x + 60), 0.6)


D['twigs'], D['pompom-hat'] = hung(twig, 72, FIR), drawn(hat)

save_restaurant('028-black-forest', D, sys.argv[1:])
