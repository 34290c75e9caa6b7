"""Furniture of the living rooms. Every function draws its piece in any style."""

import math
from types import SimpleNamespace

from clay.outlines import basin, can, el, poly, puff
from clay.ramps import SHADE
from core import ROUND, B, arch, base, deep, egg, hem, light, lobes, mix, pale, path, polar, spread
from shells import HOURS, cloud, fish
from styles import (
    CANE,
    CURVED,
    GLASS,
    GOLD,
    INK,
    IVORY,
    LIT,
    NAVY,
    PINE,
    SKY,
    SQUARE,
    TEAK,
    TEAL,
    WHITE,
    WOVEN,
    backrest,
    blossom,
    boat,
    bulbs,
    bush,
    candle,
    cloth,
    crest,
    cup,
    cupboard,
    cushion,
    dish,
    door,
    drink,
    frond,
    halo,
    knack,
    leaf,
    legs,
    motif,
    pole,
    posy,
    pot,
    shade,
    teapot,
    weave,
)

KINDS = {}


def kind(english, chinese, layer='stand'):
    """Layers, back to front: wall (hangs on it), rug, stand (sorted by its foot), hang (from the ceiling)."""

    def keep(draw):
        KINDS[draw.__name__] = SimpleNamespace(draw=draw, english=english, chinese=chinese, layer=layer)
        return draw

    return keep


@kind('Sofa', '沙发')
def sofa(a, s, w=430, seats=3):
    a.ground(w, 62)
    legs(a, s, w - 30, 34, 58)
    with a.back(52):
        backrest(a, s, 0, -40, w * s.pick(0.94, 1, 0.96), s.pick(165, 190, 200 if seats > 1 else 235))
    a.block(0, -22, w - 30, 42, 54, s.pick(s.main, s.main, s.wood), r=14, pattern=weave(a, s) if s.form == WOVEN else None)
    inner = w - 84
    for x in spread(seats, -inner / 2 + inner / seats / 2, inner / 2 - inner / seats / 2):
        a.block(
            x,
            -56,
            inner / seats + 2,
            36,
            48,
            s.pick(WHITE if not s.bare else s.main, pale(s.main, 0.25), s.main),
            -4,
            17,
            pattern=s.pick(a.pattern('stripes', base(s.main), 0.8, 0.8), None, cloth(a, s, 0.8)) if not s.bare else None,
        )
    with a.back(28):
        if seats > 1:
            cushion(a, s, -w * 0.28, -88, 40, 0, -10)
            cushion(a, s, w * 0.28, -88, 40, 0, 9)
            cushion(a, s, w * 0.13, -86, 33, 2, -5)
        else:
            cushion(a, s, 0, -88, 37, 0, -6)
    for d in (-1, 1):
        x = d * (w / 2 - 24)
        if s.form == SQUARE:
            a.block(x, -22, 50, 100, 52, s.main, -5, 20)
            a.block(x, -116, 56, 12, 50, s.wood, -6, 6)
        elif s.form == CURVED:
            a.block(x, -24, 42, 84, 50, s.main, -4, 18)
            a.block(x + d * 6, -82, 58, 52, 46, s.main, -6, 26)
            a.rod(f'M{x - d * 4} -26V-90c{-d * 16} -34 {d * 40} -42 {d * 28} -8q{-d * 12} 8 {-d * 14} -6', s.metal, 6)
        else:
            a.block(x, -24, 36, 88, 50, pale(CANE, 0.3), -4, 14, pattern=weave(a, s))
            a.rod(f'M{x - 18} -18V-98q18 -30 36 0V-18', CANE, 11)
    if s.form == CURVED:
        a.rod(f'M{-w / 2 + 46} -24Q{-w / 5} -30 0 -19Q{w / 5} -30 {w / 2 - 46} -24', s.metal, 7)
        motif(a, s, 0, -30, 15)


@kind('Armchair', '扶手椅')
def armchair(a, s):
    sofa(a, s, 200, 1)


@kind('Cinema seats', '影院座椅')
def seats(a, s, count=3):
    """A row that faces the back wall."""
    w = 170 * count
    a.ground(w + 30, 56)
    legs(a, s, w, 34, 52)
    a.block(0, -22, w, 62, 54, s.main, 2, 16)
    for i, x in enumerate(spread(count + 1, -w / 2, w / 2)):
        a.block(x, -22, 30, 88, 52, s.pick(s.wood, s.main, CANE), 2, 13)
        if not s.bare and i % count == 0:
            drink(a, *a.P(x, -110, 34), s.second, 0.85)
    for x in spread(count, -w / 2 + 85, w / 2 - 85):
        backrest(a, s, x, -20, 150, 170)
        motif(a, s, x, -126, 22, s.pick(None, WHITE, None))


@kind('Bed', '床')
def bed(a, s, w=400):
    a.ground(w, 170)
    with a.back(168):
        backrest(a, s, 0, -20, w + s.pick(20, 60, 30), s.pick(265, 305, 300))
        if s.form == SQUARE:
            for d in (-1, 1):
                pole(a, s, d * (w / 2 + 8), 0, 280, 24)
                a.orb(d * (w / 2 + 8), -288, 18, s.metal)
        motif(a, s, 0, -222, 36, s.pick(GOLD, WHITE, None))
    legs(a, s, w, 30, 160, thick=22)
    a.block(0, -18, w, 44, 162, s.wood)
    a.block(0, -52, w - 14, 48, 158, WHITE if not s.bare else s.body, 2, 22)
    with a.back(128):
        for d in (-1, 1):
            a.puffy(puff(d * w * 0.23 - w * 0.2, -168, w * 0.4, 72, 26, 5), WHITE if not s.bare else s.body)
    with a.back(108):
        cushion(a, s, -w * 0.17, -98, 35, 0, -8)
        cushion(a, s, w * 0.17, -98, 35, 0, 8)
        cushion(a, s, 0, -94, 29, 2)
    a.block(0, -34, w + 14, 74, 88, s.main, -4, 28, pattern=cloth(a, s, 1.15) if s.form else None)
    if s.form == SQUARE and not s.bare:
        a.stroke(
            ''.join('M%s %sL%s %sQ%s -108 %s -90V-42' % (*a.P(x, -108, 70), *a.P(x, -108, 8), x, x) for x in spread(7, -w * 0.4, w * 0.4)),
            '#FFFBF2',
            w * 0.05,
            0.9,
        )
    a.block(0, -96, w + 16, 20, 22, WHITE if not s.bare else s.second, 70, 11)
    if s.form == CURVED:
        a.puffy(f'M{w / 2 + 4} -44H{-w / 2 - 4}v18' + hem(0, w + 8, 11, 22) + 'Z', WHITE)
    elif s.form == WOVEN:
        a.block(0, -42, w + 18, 68, 30, s.second, -6, 24)
        a.stroke(f'M{-w / 2 + 12} -78H{w / 2 - 12}', '#FFF8EA', 6, 0.9, '1 16')
        a.stroke(''.join(f'M{x} -44v13' for x in spread(24, -w / 2 + 12, w / 2 - 12)), light(s.second), 5)
    else:
        a.block(0, -14, w + 10, 62, 6, s.wood, -10)
        for d in (-1, 1):
            pole(a, s, d * (w / 2 + 4), 12, 112, 26)
            a.orb(d * (w / 2 + 4), -110, 18, s.metal)
            a.orb(d * 90, -34, 18, s.metal)
            a.orb(d * 90, -34, 12, GLASS)


def sunflower(a, x, y, k):
    def draw():
        for turn, c in ((18, '#FFA92E'), (0, '#FFD54A')):
            a.fill(
                ''.join(
                    'M0 0Q%s %s %s %sQ%s %s 0 0' % (*polar(0, 0, 32, t - 28), *polar(0, 0, 44, t), *polar(0, 0, 32, t + 28))
                    for t in range(turn, 360, 36)
                ),
                a.face(c),
            )
        a.orb(0, 0, 16, 'wood')

    a.stamp('sunflower', draw, x, y, k)


@kind('Bedside lamp', '床头灯')
def tableLamp(a, s, flower=None):
    halo(a, s, 0, -210, 48)
    cupboard(a, s, 116, 124, 38, 1, 2)
    with a.back(18, 0, -124):
        if flower:
            a.rod('M0 -20Q-12 -60 0 -90', 'leaf', 8)
            leaf(a, -3, -30, 52, -58)
            leaf(a, -3, -36, 48, 52)
            pot(a, s, 0, 0, 24, 28)
            if flower == 'tulip':
                a.puffy('M0 -78C-52 -80 -46 -130 -36 -152L-16 -130L0 -160L16 -130L36 -152C46 -130 52 -80 0 -78Z', '#FF7F8E')
                a.glow(0, -108, 36, '#FFF9D0', 0.95)
                a.lamp(0, -108, 70)
            elif flower == 'sunflower':
                sunflower(a, 0, -116, 1.25)
                a.orb(0, -116, 22, LIT)
            else:
                for t in (-78, 78, -42, 42, 0):
                    with a.at(0, -84, turn=t):
                        a.puffy('M0 0C-30 -20 -18 -52 0 -70C18 -52 30 -20 0 0Z', '#D9B8FF')
                a.orb(0, -96, 16, LIT)
            return
        a.drum(0, 0, 24, 6, s.metal)
        pole(a, s, 0, -4, 76, 11, s.metal)
        a.orb(0, -32, s.pick(20, 17, 23), s.pick(s.second, s.main, s.main), s.pick(24, 17, 22))
        shade(a, s, 0, -72, 48)


@kind('Floor lamp', '落地灯')
def floorLamp(a, s):
    a.ground(90)
    halo(a, s, 0, -278, 66)
    if s.form == SQUARE:
        a.rod('M0 -270V-12M0 -270L-44 4M0 -270L44 4M-26 -100H26', s.wood, 11)
    elif s.form == CURVED:
        a.drum(0, 0, 42, 12, s.metal)
        pole(a, s, 0, -10, 270, 10, s.metal)
        [a.orb(0, y, r, WHITE) for y, r in ((-34, 17), (-150, 12), (-172, 9), (-250, 12))]
    else:
        pole(a, s, 0, -30, 250, 17)
        leaf(a, 0, -60, 80, -30)
        leaf(a, 0, -60, 96, 24)
        pot(a, s, 0, 0, 38, 56)
    shade(a, s, 0, -278, 66)


@kind('Wardrobe', '衣柜')
def wardrobe(a, s, w=220):
    cupboard(a, s, w, 360, 44)
    a.puffy(crest(s, 0, -352, w + 12, s.pick(62, 82, 74)), s.pick(s.wood, s.body, s.wood))
    motif(a, s, 0, s.pick(-382, -390, -386), 23)


@kind('Sideboard', '餐边柜')
def sideboard(a, s, w=330, things='posy plates candles'):
    cupboard(a, s, w, 150, 44, max(2, round(w / 105)))
    row(a, s, things, w, -150, 20)


def row(a, s, things, w, y, depth=0):
    things = things.split()
    step = (w - 20) / len(things)
    with a.back(depth, 0, y):
        for i, thing in enumerate(things):
            x = -w / 2 + 10 + step * (i + 0.5)
            if thing[0] == '+':
                dish(a, s, thing[1:], x, 0, min(0.52, step / 190), 20 * (i % 2))
            elif thing != '-':
                knack(a, s, thing, x, 0, step - 6)


@kind('Dressing table', '梳妆台')
def vanity(a, s):
    with a.back(36):
        mirror(a, s, 0, -150, 150, 180)
    cupboard(a, s, 230, 146, 42, 2, 1, lift=78)
    row(a, s, 'bottles - posy', 240, -146, 14)
    with a.back(-26):
        pouf(a, s, 46)


@kind('Mirror', '镜子', 'wall')
def mirror(a, s, x=0, y=0, w=170, h=200):
    if s.form == WOVEN:
        a.puffy(lobes(x, y - h / 2, w * 0.47, h * 0.47, 16, 1.26) + 'Z', CANE, weave(a, s))
    outer, inner = (
        (B(x, y, w, h, 40), B(x, y - 14, w - 28, h - 28, 28)),
        (crest(s, x, y, w, h), crest(s, x, y - 12, w - 26, h - 26)),
        (el(x, y - h / 2, w * 0.4, h * 0.4), el(x, y - h / 2, w * 0.34, h * 0.35)),
    )[s.form]
    a.puffy(outer, s.pick(s.wood, s.metal, s.main), a.pattern('rope', deep(s.wood), 0.5) if s.form == SQUARE else None, most=30)
    a.fill(inner, a.face(GLASS))
    a.glint(inner)
    motif(a, s, x, y - h + 4, 20, s.pick(None, WHITE, None))


@kind('Pouffe', '软凳')
def pouf(a, s, r=62):
    a.ground(r * 2.1)
    if s.form == CURVED:
        legs(a, s, r * 1.7, 34, 10, thick=13)
    else:
        a.drum(
            0, 0, r * 0.94, r * 0.6, s.wood if s.form else 'cream', pattern=weave(a, s) if s.form else a.pattern('rope', deep('cream'), 0.8)
        )
    a.puffy(
        f'M{-r} {-r * 0.85}C{-r} {-r * 1.45} {r} {-r * 1.45} {r} {-r * 0.85}v{r * 0.2}C{r} {-r * 0.1} {-r} {-r * 0.1} {-r} {-r * 0.65}Z',
        s.pick(s.main, s.second, s.main),
        cloth(a, s, 0.6),
    )
    a.shine(-r * 0.2, -r * 1.02, r * 0.6, r * 0.18, 0, 0.45)


@kind('Bookcase', '书架')
def shelves(a, s, w=230, rows='books,boat books,books fern,books'):
    rows = rows.split(',')
    h = 38 + 88 * len(rows)
    a.ground(w, 36)
    legs(a, s, w, 22, 36)
    a.block(0, -14, w, h - 14, 36, s.pick(s.wood, s.body, s.wood))
    a.puffy(crest(s, 0, -h + 8, w + 8, s.pick(36, 64, 56)), s.pick(s.wood, s.body, s.wood), weave(a, s) if s.form == WOVEN else None)
    motif(a, s, 0, -h - s.pick(10, 20, 18), 19)
    for i, things in enumerate(rows):
        y = -30 - 88 * (len(rows) - 1 - i)
        a.sunk(B(0, y, w - 30, 77, s.pick(5, (24, 24, 4, 4), 8)), pale(s.main, 0.3), 8)
        row(a, s, things, w - 16, y - 1)
    if s.form == WOVEN:
        pole(a, s, -w / 2 + 4, 0, h + 10, 17)
        pole(a, s, w / 2 - 4, 0, h + 10, 17)


@kind('Wall shelves', '壁架', 'wall')
def rack(a, s, w=240, rows='jars,plates'):
    rows = rows.split(',')
    for i, things in enumerate(rows):
        y = -96 * (len(rows) - 1 - i)
        for d in (-1, 1):
            x = d * (w / 2 - 20)
            a.rod(
                s.pick(f'M{x} {y}v-86', f'M{x} {y}v30c{-d * 30} 0 {-d * 34} -22 {-d * 18} -22', f'M{x} {y + 30}v-116'),
                s.pick('cream', s.metal, CANE),
                s.pick(6, 6, 12),
            )
        a.block(0, y + 12, w, 14, 14, s.wood, r=5)
        row(a, s, things, w - 10, y - 2, 6)
        if s.form == CURVED:
            a.fill(f'M{-w / 2 + 6} {y + 11}' + hem(0, w - 12, int(w / 24), 12) + 'Z', base(s.main))


def tabletop(a, s, r, h):
    a.ground(r * 1.7)
    if s.form == SQUARE:
        a.drum(0, 0, r * 0.5, 10, s.wood)
        a.drum(0, -8, r * 0.17 + 4, h - 16, s.wood)
        a.drum(0, -h * 0.3, r * 0.19 + 5, 8, s.metal)
    elif s.form == CURVED:
        a.rod(
            ''.join(
                f'M{d * r * 0.55} {-h}C{d * r * 0.7} {-h * 0.5} {-d * r * 0.1} {-h * 0.45} {d * r * 0.45} -2q{d * 14} 6 {d * 14} -8'
                for d in (-1, 1)
            )
            + f'M0 {-h}V14',
            s.metal,
            10,
        )
    else:
        a.drum(0, -h * 0.4, r * 0.6, h * 0.5, CANE, r * 0.36, pattern=weave(a, s))
        a.puffy(can(0, -h * 0.42, r * 0.36, h * 0.42, r * 0.12, r * 0.55), CANE, weave(a, s))
        a.rod(f'M{-r * 0.37} {-h * 0.42}q{r * 0.37} {r * 0.22} {r * 0.74} 0', s.main, 8)
    if s.form == CURVED and not s.bare:
        a.puffy(
            f'M{r} {-h}H{-r}v18'
            + ''.join(
                f'Q{-r * math.cos(math.pi * (i + 0.5) / 8)} {-h + 40 + r * ROUND * math.sin(math.pi * (i + 0.5) / 8)} {-r * math.cos(math.pi * (i + 1) / 8)} {-h + 18 + r * ROUND * math.sin(math.pi * (i + 1) / 8)}'
                for i in range(8)
            )
            + 'Z',
            pale(s.main, 0.3),
        )
    a.drum(0, -h + 13, r, 13, s.pick(s.wood, WHITE, TEAK), top=s.pick(s.wood, WHITE, pale(s.main, 0.25)))
    if not s.bare:
        a.stroke(el(0, -h, r * 0.82, r * 0.27), s.pick('#FFF3D6', base(GOLD), '#FFFFFF'), 3.5, 0.8, s.pick('', '', '1 10'))


@kind('Coffee table', '茶几')
def coffeeTable(a, s, food='cupcake'):
    tabletop(a, s, 125, 76)
    posy(a, s, -8, -90, 0.8)
    if s.bare:
        return
    dish(a, s, food, -66, -68, 0.4)
    teapot(a, s, 66, -72)
    cup(a, 16, -52, s.main)


@kind('Chair', '椅子')
def chair(a, s):
    a.ground(96, 34, opacity=0.28)
    legs(a, s, 100, 70, 34, thick=12)
    with a.back(32):
        backrest(a, s, 0, -70, 98, 128)
    a.block(0, -62, 102, 12, 32, s.wood, r=5)
    a.block(0, -70, 98, 18, 30, s.second, r=10)


@kind('Table for two', '双人桌')
def bistro(a, s, food='layer-cake'):
    for d in (-1, 1):
        with a.back(14, d * 122):
            chair(a, s)
    tabletop(a, s, 92, 128)
    posy(a, s, 26, -140, 0.66)
    dish(a, s, food, -30, -120, 0.42)
    if not s.bare:
        drink(a, 56, -116, s.second, 0.85)


@kind('Dining table', '餐桌')
def diningTable(a, s, w=600, foods='steak pie fish grapes'):
    for x in spread(int(w / 150), -w / 2 + 86, w / 2 - 86):
        with a.back(78, x):
            chair(a, s)
    for d in (-1, 1):
        with a.back(24, d * (w / 2 + 42)):
            chair(a, s)
    a.ground(w, 84, opacity=0.2)
    legs(a, s, w - 24, 116, 80, thick=22)
    a.block(0, -104, w, 24, 86, s.pick(s.wood, WHITE, TEAK))
    if s.bare:
        return
    if s.form == CURVED:
        a.puffy(f'M{w / 2 + 3} -126H{-w / 2 - 3}v44' + hem(0, w + 6, 7, 36) + 'Z', pale(s.main, 0.25), a.pattern('dots', '#fff', 0.7, 0.7))
        [motif(a, s, x, -98, 12) for x in spread(8, -w / 2, w / 2)[1:-1]]
    else:
        for x in spread(2, -w * 0.25, w * 0.25) if s.form == SQUARE else [0]:
            q = w * s.pick(0.13, 0, 0.36)
            a.puffy(
                poly([a.P(x - q, -128, 86), a.P(x + q, -128, 86), (x + q, -128), (x + q, -84), (x, -60), (x - q, -84), (x - q, -128)], 4),
                s.main,
                cloth(a, s, 0.8),
                most=14,
            )
    with a.back(66, 0, -128):
        for d in (-1, 1):
            a.drum(d * w * 0.27, 0, 14, 16, s.metal, 18)
            candle(a, d * w * 0.27, -16, 48)
            drink(a, d * w * 0.41, 4, s.second, 0.8)
        posy(a, s, 0, 0, 1)
    foods = foods.split()
    for x, food in zip(spread(len(foods), -w * 0.37, w * 0.37), foods):
        dish(a, s, food, *a.P(x, -128, 26), 0.56)


@kind('Rug', '地毯', 'rug')
def rug(a, s, w=760, depth=190):
    x, y = a.P(0, 0, depth / 2)
    cream = '#FFF7EA'
    look = s.pick(('border', 'braid', 'stripes'), ('doily', 'roses', 'petals'), ('jute', 'kilim', 'leaf'))[s.variant]

    def shape(inset):
        if look in ('border', 'stripes', 'roses', 'kilim'):
            return poly(a.lying(0, 0, w - 2 * inset, depth - inset * 0.75, inset * 0.375), 60 if look == 'roses' else 14)
        if look == 'leaf':
            return f'M{x - w / 2 + inset * 2} {y}C{x - w * 0.4} {y - depth * 0.72 + inset} {x + w * 0.25} {y - depth * 0.62 + inset} {x + w / 2 - inset * 2} {y}C{x + w * 0.25} {y + depth * 0.62 - inset} {x - w * 0.4} {y + depth * 0.72 - inset} {x - w / 2 + inset * 2} {y}Z'
        if look == 'petals':
            return lobes(x, y, w * 0.43 - inset, depth * 0.43 - inset * 0.3, 12, 1.24) + 'Z'
        return (
            lobes(x, y, w * 0.48 - inset, depth * 0.48 - inset * 0.33, 26, 1.08) + 'Z'
            if look == 'doily' and inset < 10
            else el(x, y, w / 2 - inset, depth / 2 - inset * 0.33)
        )

    def flat_pattern(inset, tile, colour, opacity, k):
        with a.inside(shape(inset)), a.at(x, y, ky=0.4):
            a.fill(B(0, depth * 1.4, w * 1.3, depth * 2.8, 0), a.pattern(tile, colour, opacity, k))

    edge = {'jute': CANE, 'leaf': '#3FAE72', 'doily': s.second, 'petals': s.second}.get(look, s.main)
    with a.at(2, 6):
        a.fill(shape(0), SHADE, 0.3, 3)
    with a.at(0, 4):
        a.fill(shape(0), deep(edge))
    a.fill(shape(0), a.face(edge))
    if look in ('stripes', 'kilim'):
        a.stroke(
            ''.join('M%s %sh{}'.format(d * 16) % a.P(d * w / 2, 0, z) for d in (-1, 1) for z in spread(int(depth / 9), 6, depth - 6)),
            cream,
            4,
        )
    if look == 'braid':
        for i, c in enumerate((cream, s.second, cream, s.main, cream, s.second, cream)):
            a.fill(shape(28 + i * depth * 0.17), pale(c, 0.15))
        flat_pattern(0, 'rope', SHADE, 0.1, 1.6)
    elif look in ('stripes', 'kilim'):
        a.fill(shape(14), cream)
        for i, q in enumerate(spread(9, -w * 0.42, w * 0.42)):
            c = pale((s.main, s.second)[i % 2], 0.15)
            a.fill(
                path(a.lying(q, 0, w * (0.05 if i % 2 == 0 else 0.018), depth - 10, 5))
                if look == 'stripes'
                else ''.join(
                    path([a.P(q - w * 0.045, 0, z), a.P(q, 0, z + depth * 0.13), a.P(q + w * 0.045, 0, z), a.P(q, 0, z - depth * 0.13)])
                    for z in spread(3, depth * 0.22, depth * 0.78)
                ),
                c,
            )
    elif look == 'leaf':
        a.fill(shape(14), a.face('#74D08A'))
        a.stroke(
            f'M{x - w * 0.46} {y}H{x + w * 0.44}'
            + ''.join(
                f'M{x + t * w} {y}q{w * 0.03} {d * depth * 0.2} {w * 0.1} {d * depth * (0.37 - abs(t + 0.14) * 0.45)}'
                for t in spread(7, -0.4, 0.28)
                for d in (-1, 1)
            ),
            '#D6F5C0',
            5,
        )
    elif look == 'petals':
        for inset, c in ((26, cream), (44, pale(s.main, 0.35)), (depth * 0.62, pale(s.main, 0.65)), (depth * 0.98, cream)):
            a.fill(shape(inset), c)
    elif look == 'roses':
        a.fill(shape(20), cream)
        flat_pattern(70, 'quilt', base(s.second), 0.7, 1.6)
        a.stroke(shape(70), base(s.metal), 4)
        for q in spread(int(w / 74), -w / 2 + 80, w / 2 - 80):
            for z in (18, depth - 18):
                with a.at(*a.P(q, 0, z), ky=0.5):
                    leaf(a, 0, 0, 34, -90)
                    leaf(a, 0, 0, 34, 90)
                    blossom(a, s, 0, 0, 16)
    else:
        if look == 'jute':
            a.fill(shape(0), a.pattern('rope', deep(CANE), 0.5))
        a.fill(shape(34), cream)
        a.fill(shape(52), s.pick(pale(s.second, 0.12), pale(s.main, 0.45), pale(s.second, 0.15)))
        a.stroke(shape(18), '#FFFFFF', 4, 0.8, '2 13')
        flat_pattern(66, s.pick('zigzag' if s.name == 'harbour' else 'stars', 'scales', 'leaves'), cream, 0.6, 1.6)


@kind('Potted plant', '盆栽')
def plant(a, s):
    a.ground(104)
    pot(a, s, 0, 0, 48, 72)
    look = (
        'twig'
        if s.bare
        else s.pick(('lemon', 'sunflowers', 'fig'), ('topiary', 'blossom', 'hydrangea'), ('palm', 'banana', 'bamboo'))[s.variant]
    )
    if look == 'twig':
        a.rod('M0 -74Q-6 -130 4 -170', 'wood', 7)
        for y, t in ((-110, -60), (-130, 62), (-166, 8)):
            leaf(a, 0, y, 52, t, '#8FB573')
    elif look == 'lemon':
        a.rod('M0 -74Q-8 -130 2 -190', 'wood', 12)
        bush(a, s, 0, -216, 74, 68, 0, PINE if s.name == 'christmas' else 'leaf')
        for i in range(8):
            a.orb(*polar(0, -216, 20 + i * 5.8, i * 137), 11, s.bloom if s.name == 'christmas' else '#FFD83F', 12)
    elif look == 'sunflowers':
        for x, y in ((4, -250), (-46, -200), (48, -180), (-6, -146)):
            a.rod(f'M{x * 0.2} -74Q{x * 0.3} {y * 0.7} {x} {y}', 'leaf', 7)
            leaf(a, x * 0.25, y * 0.48, 58, 56 if x > 0 else -56)
            sunflower(a, x, y, 0.95)
    elif look == 'fig':
        a.rod('M0 -74Q-10 -160 2 -230', 'wood', 9)
        for i in range(9):
            leaf(a, -2, -226 + i * 15, 74 + i, (-1) ** i * (4 + i * 8), ('leaf', '#35A070', '#7CCB62')[i % 3])
    elif look == 'topiary':
        a.rod('M0 -74V-230', 'wood', 9)
        bush(a, s, 0, -146, 64, 50, 8)
        bush(a, s, 0, -242, 46, 40, 6)
    elif look == 'blossom':
        a.rod('M0 -74Q-14 -130 0 -200M-4 -140L-44 -186M-4 -150L44 -196', 'choco', 10)
        for x, y, r in ((0, -246, 48), (-46, -202, 40), (46, -206, 40)):
            a.puffy(lobes(x, y, r, r * 0.82, 9, 1.22) + 'Z', '#FFB9D0')
        for i in range(16):
            a.stamp(
                'petals',
                lambda: (a.fill(lobes(0, 0, 4, 4, 5, 3.2) + 'Z', '#FFFFFF'), a.fill(el(0, 0, 3), '#F2688F')),
                *polar(0, -222, 20 * math.sqrt(i + 0.5), i * 137.5, 13 * math.sqrt(i + 0.5)),
            )
    elif look == 'hydrangea':
        for t in (-78, 78, -50, 50):
            leaf(a, 0, -82, 86, t)
        for x, y, c in ((0, -190, s.second), (-44, -146, s.main), (44, -148, s.main), (0, -116, SKY)):
            a.orb(x, y, 35, mix(base(c), deep(c), 0.6))
            for i in reversed(range(15)):
                a.stamp(
                    ('floret', c),
                    lambda: (a.fill(lobes(0, 0, 4, 4, 4, 3.9) + 'Z', a.face(pale(c, 0.3))), a.fill(el(0, 0, 2.2), '#FFF6C8')),
                    *polar(x, y, 8.2 * math.sqrt(i), i * 137.5),
                    1,
                    i * 20,
                )
    elif look == 'palm':
        for t, length in ((-30, 104), (28, 108), (-10, 150), (8, 156), (-1, 196), (1, 126)):
            frond(a, -t * 0.3, -72, length, t - math.copysign(9, t) if abs(t) > 9 else t, 'leaf' if length < 150 else '#3FA878')
        motif(a, s, -20, -94, 19)
        motif(a, s, 20, -88, 15)
    elif look == 'banana':
        for x, y, t, c in (
            (0, -176, 0, '#35A070'),
            (-22, -146, -30, 'leaf'),
            (22, -140, 32, 'leaf'),
            (-16, -100, -54, '#7CCB62'),
            (16, -96, 56, '#7CCB62'),
        ):
            a.rod(f'M0 -74L{x} {y}', 'leaf', 6)
            leaf(a, x, y, 116 - abs(t) * 0.5, t, c)
        a.rod('M4 -74Q14 -130 6 -164', 'leaf', 5)
        for t in (-36, 0, 36):
            leaf(a, 6, -160, 46, t, '#FF8A3C')
    else:
        for x, h in ((-20, 170), (2, 220), (22, 140)):
            pole(a, s, x, -70, h, 15, '#86CB5E')
            for i in range(4):
                leaf(a, x, -70 - h + i // 2 * 52 + 6, 50, (-1) ** i * (38 + i * 9))


@kind('Wall lamp', '壁灯', 'wall')
def sconce(a, s):
    halo(a, s, 0, 6, 36)
    a.puffy(s.pick(el(0, 44, 22), egg(0, 44, 27), B(0, 76, 24, 66, 10)), s.pick(s.wood, s.metal, CANE))
    a.rod('M0 50V0', s.metal, 8)
    a.orb(0, 46, 9, s.metal)
    shade(a, s, 0, 6, 36)


@kind('Curtains', '窗帘', 'wall')
def curtains(a, s, w=240):
    top = -356
    if s.form == WOVEN:
        a.puffy(B(0, top + 82, w + 50, 84, 6), pale(CANE, 0.2), a.pattern('bands', deep(CANE), 0.4, 0.3))
        a.rod(f'M{-w / 2 - 24} {top + 84}h{w + 48}', CANE, 20)
    for d in (-1, 1):
        with a.at(d * (w / 2 + 44), 0, flip=d > 0):
            reach = s.pick(84, 112, 54)
            panel = (
                f'M0 {top}H{reach}C{reach} {top + 110} {reach * 0.7} {top + 190} 30 {top + 236}Q58 {top + 300} 56 {top + 366}'
                + hem(58, 0, 3, 11)
                + f'Q-6 {top + 290} 4 {top + 236}Q-6 {top + 120} 0 {top}Z'
            )
            a.puffy(panel, s.main, cloth(a, s, 0.7) if s.form != CURVED else None, most=34)
            with a.inside(panel):
                for t in (0.3, 0.62):
                    fold = f'M{reach * t} {top}Q{reach * t} {top + 150} {8 + t * 20} {top + 236}Q{t * 56} {top + 300} {t * 56} {top + 376}'
                    a.stroke(fold, SHADE, 7, 0.15)
                    with a.at(8, 0):
                        a.stroke(fold, '#fff', 5, 0.22)
            a.rod(f'M0 {top + 232}q18 12 34 2', s.pick(s.metal, s.metal, CANE), 9)
            motif(a, s, 18, top + 240, 15, s.pick(None, WHITE, None))
    a.rod(f'M{-w / 2 - 58} {top}h{w + 116}', s.pick(s.wood, s.metal, CANE), 13)
    for d in (-1, 1):
        a.orb(d * (w / 2 + 62), top, 12, s.metal)
    if s.form == CURVED:
        a.puffy(
            f'M{w / 2 + 48} {top - 6}H{-w / 2 - 48}v18' + hem(0, w + 96, max(3, int(w / 90)), 54) + 'Z',
            pale(s.second, 0.15),
            a.pattern('dots', '#fff', 0.7, 0.6),
        )


@kind('Ceiling lamp', '吊灯', 'hang')
def pendant(a, s, drop=110):
    halo(a, s, 0, drop, 50)
    a.rod(f'M0 0V{drop - 44}', s.pick('cream', s.metal, CANE), 6)
    a.orb(0, drop + 8, 15, WHITE if s.bare else LIT)
    shade(a, s, 0, drop, 50)


@kind('Chandelier', '枝形吊灯', 'hang')
def chandelier(a, s):
    a.glow(0, 120, 260, '#FFF0B0', 0.2 if s.bare else 0.8, 150)
    if s.form == SQUARE:
        a.rod('M0 0V40M0 40L-104 128M0 40L104 128M0 40V150', s.metal, 5)
        a.rod(''.join('M0 132L%s %s' % polar(0, 132, 146, t + 22, 40) for t in range(0, 360, 45)), s.wood, 9)
        a.rod(el(0, 132, 112, 30), s.wood, 16)
        a.orb(0, 132, 15, s.metal)
        for t in (-30, 30, -90, 90, -150, 150):
            x, y = polar(0, 128, 112, t, 30)
            candle(a, x, y, 34, not s.bare)
            a.drum(x, y + 4, 12, 6, s.metal)
    elif s.form == CURVED:
        a.rod('M0 0V150' + ''.join(f'M0 128C{x * 0.3} 190 {x} 176 {x} 116' for x in (-124, -62, 62, 124)), s.metal, 8)
        a.stroke('M0 44Q-50 130 -124 112M0 44Q50 130 124 112M-124 126Q-62 220 0 160Q62 220 124 126', '#FFFFFF', 8, 1, '0 12')
        a.orb(0, 70, 13, WHITE)
        a.orb(0, 146, 19, s.metal)
        a.puffy('M0 166l12 20l-12 22l-12 -22Z', GLASS)
        for x in (-124, -62, 62, 124):
            shade(a, s, x, 104, 24)
    else:
        for x, y, r in ((-92, 104, 38), (90, 120, 42), (0, 156, 54)):
            a.rod(f'M{x} 0V{y - r}', CANE, 5)
            a.orb(x, y + 8, r * 0.28, LIT)
            shade(a, s, x, y, r)
        for x in spread(7, -120, 120):
            leaf(a, x, 4, 52, 180 - x * 0.4)


def scenery(a, s, x, y, w, h, subject):
    """A small painting with its lower middle at x, y."""
    with a.inside(B(x, y, w, h, 0)):
        hour = HOURS[s.pick('day', 'sunset', 'day')]
        a.fill(B(x, y, w, h, 0), a.lin([(0, hour[0]), (0.7, hour[1])], 0, 0, 0, 1))
        u = min(w, h) / 100
        a.fill(el(x + w * 0.26, y - h * 0.72, 11 * u), '#FFF3A6')
        cloud(a, x - w * 0.25, y - h * 0.66, u * 0.2, '#FFFFFF')
        a.fill(
            f'M{x - w / 2} {y}V{y - h * 0.3}' + f'q{w / 12} {-7 * u} {w / 6} 0' * 6 + f'V{y}Z',
            a.lin([(0, hour[2]), (1, hour[3])], 0, 0, 0, 1),
        )
        if subject == 0:
            boat(a, s, x, y - h * 0.18, u * 0.72)
        elif subject == 1:
            a.borrow('map/islet', x - 47 * u, y - 88 * u, u * 0.36)
        else:
            fish(a, x, y - h * 0.44, u * 0.9, '#FF9438')


@kind('Pictures', '挂画', 'wall')
def pictures(a, s, count=3):
    for i, (x, y, w, h) in enumerate(((0, 0, 170, 140), (-156, -34, 80, 92), (156, 4, 80, 92))[:count]):
        shape = B(x, y, w, h, 6) if s.form != CURVED else el(x, y - h / 2, w / 2, h / 2)
        a.puffy(
            s.pick(B(x, y + 13, w + 26, h + 26, 9), lobes(x, y - h / 2, w / 2 + 9, h / 2 + 9, 16, 1.14) + 'Z', shape),
            s.pick(s.wood, s.metal, CANE),
            most=20,
        )
        with a.inside(shape):
            if s.bare:
                a.fill(shape, pale(s.main))
            elif i == 1:
                a.fill(shape, pale(s.main, 0.2))
                motif(a, s, x, y - h / 2, 29, WHITE)
            elif s.festive:
                a.fill(shape, a.face(s.second))
                a.fill(shape, a.pattern('dots', '#fff', 0.6, 0.6))
                motif(a, s, x, y - h / 2, h * 0.32)
            else:
                scenery(a, s, x, y, w, h, (s.form + s.way) % 2 if i == 0 else 2)
        a.stroke(shape, '#FFF8EA', 5)
        if s.form == WOVEN:
            a.rod(
                f'M{x - w / 2 - 14} {y + 3}h{w + 28}M{x - w / 2 - 14} {y - h - 3}h{w + 28}M{x - w / 2 - 3} {y + 14}v{-h - 28}M{x + w / 2 + 3} {y + 14}v{-h - 28}',
                CANE,
                12,
            )


@kind('Clock', '挂钟', 'wall')
def clock(a, s):
    if s.form == SQUARE:
        a.rod(''.join('M0 0L%s %s' % polar(0, 0, 72, t) for t in range(0, 360, 45)), s.wood, 12)
        a.puffy(el(0, 0, 56), s.wood)
    else:
        a.puffy(lobes(0, 0, 48, 48, s.pick(0, 12, 7), s.pick(0, 1.35, 1.85)) + 'Z', s.pick(0, s.metal, s.second))
    a.orb(0, 0, 43, WHITE)
    a.stroke(el(0, 0, 34), base(s.main), 5, 1, '0 17.8')
    a.stroke('M-15 -11L0 0L20 -19', INK, 4.5)
    a.orb(0, 0, 5, s.metal)


@kind('Garland', '彩旗', 'hang')
def garland(a, s, w=1400, swags=4, lights=False, masts=0):
    span = w / swags
    for x in spread(swags + 1, -w / 2, w / 2) if masts else []:
        pole(a, s, x, masts, masts, 11, s.pick(WHITE, WHITE, CANE))
        a.orb(x, 2, 10, s.metal)

    def swag():
        a.stroke(f'M0 0Q{span / 2} 110 {span} 0', '#FFF3DC' if not lights else '#7A6490', 4)
        count = 8 if span < 500 else 12
        for i in range(count):
            t = (i + 0.5) / count
            x, y = span * t, 220 * t * (1 - t)
            c = s.colours[(0, 1, 2, 4)[i % 4]]
            if lights and (i % 2 or s.form == SQUARE):
                bulbs(a, s, [(x, y + 12)], 10)
            elif lights and s.form == WOVEN:
                a.glow(x, y + 26, 54)
                a.lamp(x, y + 26, 60)
                a.puffy(el(x, y + 26, 22, 24), pale(c, 0.2), a.pattern('bands', '#fff', 0.4, 0.22))
            elif s.form == SQUARE:
                with a.at(x, y, turn=30 - 60 * t):
                    a.puffy(poly([(-span / count * 0.42, 0), (span / count * 0.42, 0), (0, 52)], 4), c)
            elif s.form == CURVED:
                a.stroke(f'M{x} {y}v{20 + i % 2 * 14}', '#FFFFFF', 6, 1, '0 8')
                motif(a, s, x, y + 34 + i % 2 * 14, 16, (s.main, WHITE, s.second)[i % 3] if not lights else GOLD)
            else:
                leaf(a, x, y, 38, 110)
                leaf(a, x, y, 38, -120)
                motif(a, s, x, y + 8, 18, c)

    for i in range(swags):
        a.stamp('swag', swag, -w / 2 + i * span, 8)


@kind('Trophy', '奖杯')
def trophycup(a, s):
    cupboard(a, s, 130, 160, 40, 1)
    with a.back(20, 0, -160):
        if not s.bare:
            a.glow(0, -90, 130)
            a.lamp(0, -90, 110)
        a.drum(0, 0, 40, 20, s.main)
        a.drum(0, -20, 10, 36, s.metal, 24)
        if s.form == SQUARE:
            a.rod('M-44 -122c-46 -8 -34 54 14 50M44 -122c46 -8 34 54 -14 50', s.metal, 9)
            a.puffy(basin(0, -136, 52, 86, 13, 0.25), s.metal)
            a.sunk(el(0, -136, 46, 10), s.metal, 3)
            motif(a, s, 0, -94, 22, s.main)
        elif s.form == CURVED:
            motif(a, s, 0, -108, 66)
            a.orb(0, -88, 23, WHITE)
        else:
            [leaf(a, 0, -126, 62 - abs(t) * 0.3, t, GOLD) for t in (-56, 56, -26, 26, 0)]
            a.puffy(el(0, -92, 38, 46), GOLD, a.pattern('quilt', deep(GOLD), 0.9, 0.5))
        a.shine(-22, -112, 7, 16, 10)
        a.note('flash', -20, -118)


def flames(a, y):
    for k, c in ((1, '#FF7A3A'), (0.68, '#FFC23E'), (0.38, '#FFF6C4')):
        with a.at(0, y, k):
            a.fill('M0 0C-70 0 -58 -48 -40 -74Q-32 -52 -22 -52Q-26 -90 4 -116Q4 -80 26 -64Q36 -70 38 -86C66 -50 66 0 0 0Z', c)


@kind('Fireplace', '壁炉')
def fireplace(a, s, w=310):
    a.ground(w + 20, 44)
    a.block(0, 0, w + 30, 16, 52, WHITE, -14)
    a.block(
        0,
        -12,
        w,
        212,
        36,
        s.pick('#DD7B5C' if not s.bare else s.body, WHITE, '#F3D2A4'),
        r=s.pick(8, 12, 36),
        pattern=a.pattern(s.pick('bricks', 'pins', 'scales'), s.pick('#FFE9D6', '#D9CFE2', '#C99A66'), 0.6, 0.8),
    )
    opening = s.pick(B(0, -12, 176, 140, (30, 30, 2, 2)), crest(s, 0, -12, 190, 156), arch(0, -12, 176, 158))
    a.stroke(opening, base(s.pick(s.metal, s.metal, s.main)), 14)
    a.sunk(opening, 'iron', 10)
    if not s.bare:
        a.glow(0, -50, 150, '#FFB23E', 0.85)
        a.note('fire', 0, -60)
        flames(a, -26)
    a.rod('M-56 -20L44 -32M56 -20L-30 -30', 'choco', 18)
    a.block(0, -218, w + 36, 20, 42, s.wood, -6)
    row(a, s, 'candles boat posy', w, -238, 16)


@kind('Writing desk', '书桌')
def desk(a, s, things='books - posy'):
    with a.back(52):
        chair(a, s)
    cupboard(a, s, 290, 136, 56, 3, 1, lift=74)
    row(a, s, things, 290, -136, 34)
    if not s.bare:
        a.puffy(poly(a.lying(0, -137, 104, 30, 6), 3), WHITE)
        a.stroke('M-36 -152q14 -16 28 -4t36 -10', base(s.main), 3, 1, '5 6')


@kind('Globe', '地球仪')
def globe(a, s):
    tabletop(a, s, 48, 84)
    a.rod('M0 -86v-18M38 -226A72 72 0 0 1 -36 -110', s.metal, 8)
    a.orb(0, -168, 60, s.pick('sea', '#F8C9D6', TEAL))
    with a.inside(el(0, -168, 60)):
        a.fill(
            'M-52 -204q30 -22 44 -2q-2 18 -20 22q20 12 12 34q-10 24 -18 22q-2 -26 -16 -36ZM14 -212q30 -6 44 24q-6 22 -18 16q6 34 -14 40q-12 -14 -8 -32q-20 -12 -4 -48Z',
            a.face(s.pick('leaf', GOLD, '#FFE08A')),
        )
    a.shine(-22, -198, 18, 10, -35)


@kind('Piano', '钢琴')
def piano(a, s):
    c = s.pick(NAVY if s.name == 'harbour' else s.main, WHITE, TEAK)
    a.ground(400, 90)
    if s.form == WOVEN:
        a.block(0, 0, 380, 290, 40, c, 40)
        with a.back(38):
            [door(a, s, x, -160, 108, 108) for x in (-118, 0, 118)]
        row(a, s, 'fern candles posy', 360, -290, 58)
        legs(a, s, 380, 110, 14, thick=22)
    else:
        legs(a, s, 380, 110, 84, thick=24)
        with a.back(84):
            a.puffy('M-196 -160C-150 -250 -40 -250 30 -300S190 -370 200 -300L190 -160Z', c)
            a.stroke('M-166 -170C-120 -232 -30 -234 40 -284S170 -340 180 -294', base(s.metal), 4)
            motif(a, s, 110, -262, 30)
        a.block(0, -104, 400, 62, 66, c, 22, 18)
        a.fill(poly(a.lying(0, -166, 350, 44, 34), 10), a.face(s.metal))
        a.stroke(''.join('M%s %sL%s %s' % (*a.P(x, -166, 36), *a.P(x, -166, 76)) for x in spread(22, -160, 160)), deep(s.metal), 2, 0.7)
    a.block(0, -92, 390, 26, 26, c)
    a.fill(poly(a.lying(0, -118, 350, 22), 3), '#FFFFFF')
    a.fill(B(0, -110, 350, 9, 2), '#E6DFEE')
    for i, x in enumerate(spread(24, -168, 168)):
        a.stroke('M%s %sL%s %s' % (x, -111, *a.P(x, -118, 20)), '#B9ADD6', 1.3)
        if i % 7 not in (2, 6):
            a.stroke('M%s %sL%s %s' % (*a.P(x, -119, 11), *a.P(x, -119, 20)), INK, 7)
    if not s.bare:
        a.puffy(B(-20, -158, 104, 66, 4), WHITE)
        a.stroke('M-62 -208h34m-34 14h34m-34 14h34M-12 -208h34m-34 14h34m-34 14h34M-20 -222v62', INK, 2, 0.5)
    with a.back(-40):
        pouf(a, s, 56)


@kind('Harp', '竖琴')
def harp(a, s):
    c = s.pick(s.wood, s.metal, CANE)
    a.ground(140)
    a.drum(-20, 0, 56, 16, c)
    a.stroke(
        ''.join(f'M{-44 + t * 130} {-34 - t * 196}V{-300 + t * t * 20 + math.sin(t * 3.6) * 34 * t}' for t in spread(9, 0.05, 0.92)),
        '#FFF6D6',
        2.6,
    )
    a.rod('M-34 -20L96 -246', s.main, 28)
    a.rod('M-56 -14V-304', c, 19)
    a.rod('M-56 -300C0 -350 20 -230 70 -280Q108 -296 98 -246', c, 21)
    motif(a, s, -56, -322, 28)


@kind('Drums', '鼓')
def drums(a, s):
    a.ground(250, 30)
    for x, h in ((-128, 200), (124, 176)):
        a.rod(f'M{x} {-h}V-40l-22 30m22 -30l22 30', 'steel', 6)
        a.orb(x, -h, 48, s.metal, 11)
    for x in (-56, 56):
        a.drum(x, -130, 42, 42, s.second, top=WHITE, pattern=cloth(a, s, 0.5))
    if s.form == WOVEN:
        for x, h in ((-44, 104), (44, 84)):
            a.drum(x, 8, 46, h, TEAK, 32, IVORY, a.pattern('zigzag', base(s.main), 0.9))
    else:
        a.puffy(s.pick(el(0, -68, 72), lobes(0, -68, 66, 66, 14, 1.15) + 'Z', 0), s.main)
        a.orb(0, -66, 57, WHITE)
        motif(a, s, 0, -66, 34, s.main)


@kind('Folding screen', '屏风')
def screen(a, s):
    a.ground(300, 14)
    for x, y in ((-102, 0), (102, 0), (0, -10)):
        a.puffy(crest(s, x, y, 104, 330) if s.form != WOVEN else arch(x, y, 102, 330), s.wood, most=20)
        a.puffy(arch(x, y - 86, 78, 226), pale(s.main, 0.25), cloth(a, s, 0.7), cast=False, most=14)
        door(a, s, x, y - 14, 78, 60)
    motif(a, s, 0, -230, 28, WHITE)


def dress(a, s, x, y, c, k=1):
    with a.at(x, y, k):
        a.puffy(
            'M-12 0L-34 10L-40 34L-24 36L-19 62Q-54 110 -56 160'
            + hem(0, 112, s.pick(1, 5, 3), 16)
            + 'Q54 110 19 62L24 36L40 34L34 10L12 0Q0 14 -12 0Z',
            c,
            cloth(a, s, 0.55),
        )
        a.rod('M-19 62H19', WHITE, 9)
        motif(a, s, 0, 62, 11)


@kind('Clothes rail', '衣架')
def clothes(a, s):
    a.ground(380, 30)
    a.block(0, 0, 380, 22, 30, s.wood)
    a.rod(
        s.pick(
            'M-176 -30V-320H176V-30',
            'M-176 -30V-290Q-176 -320 -140 -320H140Q176 -320 176 -290V-30M-60 -322Q0 -390 60 -322',
            'M-176 -30V-340M176 -340V-30M-196 -320H196',
        ),
        s.pick(s.wood, s.metal, CANE),
        14,
    )
    if s.bare:
        return
    for i, x in enumerate(spread(5, -116, 116)):
        a.stroke(f'M{x} -326v34', deep(s.metal), 4)
        dress(a, s, x, -296, s.colours[(0, 4, 1, 2, 5)[i]], 1)
    row(a, s, 'hat - hat', 330, -22, 12)


@kind('Ball gown', '礼服')
def gown(a, s):
    a.ground(130)
    a.drum(0, 0, 48, 10, s.wood)
    pole(a, s, 0, -8, 290, 12)
    a.orb(0, -280, 15, s.wood, 22)
    dress(a, s, 0, -272, s.second, 1.36)
    if not s.bare:
        a.orb(0, -304, 54, CANE, 13)
        a.orb(0, -318, 27, CANE, 21)
        motif(a, s, 20, -314, 14)
