"""Bath, galley, games, play and the open decks."""

import math

from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly
from clay.ramps import SHADE
from core import ROUND, B, arch, base, deep, egg, extent, heart, hem, lobes, pale, path, polar, spread, star, tidy
from furniture import curtains, drums, flames, kind, pouf, row, scenery, tabletop
from shells import fish, reef
from styles import (
    BLUSH,
    CANE,
    CURVED,
    GLASS,
    GOLD,
    INK,
    IVORY,
    LILAC,
    LIT,
    MINT,
    NAVY,
    PINE,
    RED,
    SKY,
    SQUARE,
    TEAK,
    TEAL,
    WATER,
    WHITE,
    WOVEN,
    backrest,
    blossom,
    bottle,
    bulbs,
    bush,
    candle,
    canopy,
    cloth,
    crest,
    cupboard,
    cushion,
    dish,
    drink,
    frond,
    knack,
    leaf,
    legs,
    motif,
    pole,
    posy,
    pot,
    present,
    serve,
    teapot,
    teddy,
    towels,
    weave,
)


def water(a, d, x, y, w, h):
    a.fill(d, a.lin([(0, WATER[2]), (0.35, WATER[1]), (1, '#9BEAF4')], 0, 0, 0, 1))
    with a.inside(d):
        with a.at(x, y, ky=0.45):
            a.fill(B(0, h * 1.2, w * 1.2, h * 2.4, 0), a.pattern('waves', '#fff', 0.45, 1.5))
        a.line(tidy(d), WATER[2], 16, 0.5, 4)
        a.shine(x - w * 0.18, y + h * 0.1, w * 0.2, h * 0.13, 0, 0.5)


def duck(a, x, y, k=1):
    with a.at(x, y, k):
        a.puffy('M-22 -18Q-30 4 0 4Q30 4 30 -24Q14 -12 0 -20Z', '#FFD83F')
        a.orb(-28, -27, 9, '#FF8A3C', 4)
        a.orb(-12, -30, 14, '#FFD83F')
        a.orb(-16, -33, 2.4, INK)


def lifebuoy(a, s, x, y, r, ry=None):
    with a.at(x, y, ky=(ry or r) / r):
        a.mark((-r - 14, -r - 14, r + 14, r + 14))
        with a.moulded(r * 0.9):
            a.stroke(el(0, 0, r * 0.74), '#FFFAF4', r * 0.52)
            a.line(tidy(el(0, 0, r * 0.74)), base(s.second), r * 0.52, cap='butt')
            a.body[-1] = a.body[-1].replace('/>', f' stroke-dasharray="{n(r * s.pick(0.581, 0.29, 0.387))}"/>')


@kind('Bathtub', '浴缸')
def bathtub(a, s):
    a.ground(390, 50)
    a.rod('M168 -40V-340q0 -44 -50 -44q-40 0 -44 34', s.metal, 11)
    a.puffy('M44 -326q30 -52 60 0q-30 12 -60 0Z', s.metal)
    if s.form == CURVED:
        with a.back(46):
            backrest(a, s, -30, -90, 300, 170, pale(s.main, 0.35))
    if s.form != WOVEN:
        legs(a, s, 300, 44, 30, thick=24)
    body = s.pick(
        'M-216 -150L-170 -36Q-160 -14 -120 -14H130Q180 -14 192 -60L204 -140Z',
        'M-200 -140C-200 -40 -150 -18 -90 -18H90C150 -18 200 -40 200 -140Z',
        'M-200 -140L-186 -24Q0 34 186 -24L200 -140Z',
    )
    a.puffy(body, s.pick(s.main, s.main, TEAK), s.pick(None, a.pattern('scales', '#fff', 0.5), a.pattern('pins', deep(TEAK), 0.7)))
    if s.form == WOVEN:
        a.rod('M-194 -92Q0 -34 194 -92M-188 -46Q0 12 188 -46', s.main, 11)
    if s.form == SQUARE:
        [(a.orb(x, -62, 20, s.metal), a.orb(x, -62, 13, GLASS)) for x in (-90, 0, 90)]
    a.puffy(el(0, -142, 212, 48), WHITE if not s.bare else s.body)
    if s.bare:
        return a.sunk(el(0, -143, 186, 34), s.body)
    water(a, el(0, -143, 186, 34), 0, -143, 372, 68)
    for i in range(15):
        a.orb(-150 + i * 37 % 150 + (190 if i % 3 == 0 else 0), -158 + i * 1.8 - i * 7 % 3 * 7, 15 + i * 5 % 13, WHITE)
    for x, y, r in ((-90, -226, 12), (-50, -262, 8), (-120, -280, 9)):
        a.fill(el(x, y, r), '#FFFFFF', 0.35)
        a.stroke(el(x, y, r), '#fff', 2)
    duck(a, 26, -134, 1.1)
    a.puffy(B(120, -44, 64, 72, 8), s.second, cloth(a, s, 0.5))


@kind('Washstand', '洗手台')
def faucet(a, s):
    cupboard(a, s, 250, 150, 50, top=WHITE)
    with a.back(22, 0, -150):
        a.rod(
            s.pick('M0 -30V-84h-22v12M-14 -96h28M0 -84v-12', 'M6 -30V-76c0 -36 -40 -32 -34 -2', 'M14 -30V-100M18 -84L-26 -76'),
            s.pick(s.metal, s.metal, CANE),
            s.pick(11, 10, 15),
        )
        a.puffy(basin(0, -34, 62, 36, 18), s.pick(WHITE, pale(s.main, 0.3), 'choco'))
        a.sunk(el(0, -34, 53, 13), WATER if not s.bare else s.body, 3)
        a.note('water', -25, -70)
        if not s.bare:
            bottle(a, -96, 2, s.second, 0.85)
            posy(a, s, 96, 0, 0.6)


@kind('Towel stand', '毛巾架')
def towelStand(a, s):
    a.ground(150, 20)
    a.rod(
        s.pick('M-66 0V-270M66 0V-270', 'M-66 0V-240C-66 -320 66 -320 66 -240V0', 'M-76 0L-52 -300M76 0L52 -300')
        + 'M-62 -240H62M-66 -140H66M-68 -40H68',
        s.pick(s.wood, s.metal, CANE),
        13,
    )
    if s.bare:
        return
    for y, c, x in ((-250, s.main, -6), (-150, s.second, 8)):
        a.puffy(B(x, y + 88, 88, 88, 9), c, cloth(a, s, 0.55))
        a.stroke(f'M{x - 40} {y + 72}h80', '#fff', 6, 0.9)


@kind('Hot tub', '温泉池')
def hotTub(a, s, r=270):
    a.ground(r * 2.05)
    c = s.pick(s.wood, pale(s.main, 0.3), '#B9AFC4')
    a.drum(
        0,
        0,
        r,
        92,
        c,
        top=s.pick(WHITE, WHITE, '#D9D2DE'),
        pattern=s.pick(a.pattern('pins', deep(s.wood), 0.7), a.pattern('scales', '#fff', 0.7), None),
    )
    if s.form == SQUARE:
        a.rod(f'M{-r} -24A{r} {r * ROUND} 0 0 0 {r} -24M{-r} -62A{r} {r * ROUND} 0 0 0 {r} -62', s.metal, 7)
    if s.form == WOVEN:
        for y in (-14, -58):
            for t in spread(11 + (y < -20), 97, 263):
                a.orb(
                    *polar(0, y, r * 0.97, t, r * ROUND),
                    30 + 14 * abs(math.cos(math.radians(t))),
                    ('#C9BFD2', '#AFA5C2', '#DCCFC8')[int(t) % 3],
                    28,
                )
    if s.bare:
        return a.sunk(el(0, -92, r - 30, r * ROUND - 14), s.body)
    water(a, el(0, -92, r - 30, r * ROUND - 14), 0, -92, r * 2, r * 0.6)
    for i in range(7):
        blossom(a, s, *polar(0, -88, 50 + i * 25, i * 137, 16 + i * 7), 14, (s.bloom, WHITE)[i % 2])
    knack(a, s, 'candles', -r * 0.72, -146)
    towels(a, s, r * 0.62, -156)
    for x in (-90, 10, 100):
        a.line(f'M{x} -130q-24 -34 0 -64t0 -64', '#fff', 16, 0.4, 6)
        a.mark((x - 40, -290, x + 40, -130), solid=False)


@kind('Lounger', '躺椅')
def lounger(a, s):
    a.ground(150, 104)
    legs(a, s, 150, 40, 100, thick=14)
    with a.back(100):
        backrest(a, s, 0, -44, 156, 150, s.main if s.form else WHITE)
    a.block(0, -30, 156, 16, 98, s.wood)
    a.block(0, -42, 144, 24, 94, s.main, 0, 13, pattern=cloth(a, s, 0.9))
    with a.back(84):
        cushion(a, s, 0, -68, 34, 0)
    if not s.bare:
        a.block(0, -62, 104, 22, 8, WHITE, 12, 12)


@kind('Parasol', '遮阳伞')
def parasol(a, s):
    a.fill(el(30, 10, 190, 54), SHADE, 0.2, 14)
    tabletop(a, s, 62, 92)
    pole(a, s, 0, -92, 270, 12, s.pick(s.wood, s.metal, CANE))
    if not s.bare:
        drink(a, -32, -86, '#FF9438')
        drink(a, 32, -84, BLUSH)
    if s.form == WOVEN:
        canopy(a, s, 0, -330, 380, 100)
        return a.orb(0, -432, 58, CANE, 16)
    outline = (
        'M196 -330C170 -410 60 -440 0 -446C-60 -440 -170 -410 -196 -330' + (hem(0, 392, 7, 34) if s.form else 'v20q196 34 392 0') + 'Z'
    )
    a.puffy(outline, WHITE, most=50)
    with a.inside(outline):
        a.fill(
            ''.join(f'M0 -446Q{x * 0.85} -420 {x} -330v50h56v-50Q{(x + 56) * 0.85} -420 0 -446Z' for x in (-196, -84, 28, 140)),
            a.face(s.main),
        )
    motif(a, s, 0, -458, 18)


@kind('Cooker', '炉灶')
def cooker(a, s):
    with a.back(40):
        a.puffy(
            s.pick(
                'M-130 -340L-60 -440V-648H60V-440L130 -340Z',
                'M-134 -340C-120 -420 -52 -400 -52 -480V-648H52V-480C52 -400 120 -420 134 -340Z',
                'M-130 -340L-70 -520V-648H70V-520L130 -340Z',
            ),
            s.pick(s.main, s.main, pale(CANE, 0.3)),
            weave(a, s) if s.form == WOVEN else None,
        )
        a.puffy(B(0, -324, 280, 26, 9), s.pick(s.metal, s.metal, s.main))
        motif(a, s, 0, -396, 27, s.pick(None, WHITE, None))
        a.glow(0, -270, 130, opacity=0 if s.bare else 0.5, ry=70)
    a.ground(270, 52)
    legs(a, s, 260, 24, 48)
    a.block(0, -16, 270, 150, 52, s.main, r=s.pick(12, 28, 18), top='iron')
    oven = s.pick(B(0, -32, 190, 80, 14), crest(s, 0, -32, 180, 88), el(0, -72, 92, 42))
    a.stroke(oven, base(s.metal), 10)
    a.sunk(oven, 'glow' if not s.bare else 'iron')
    for x in spread(5, -96, 96):
        a.orb(x, -142, 10, WHITE)
    if s.bare:
        return
    a.borrow('food/croissant', 0, -56, 0.55)
    a.glint(oven)
    with a.back(24, 0, -166):
        a.drum(-58, 0, 46, 52, s.second, top='steel')
        a.orb(-58, -58, 9, s.metal)
        a.rod('M-108 -38h-8M-8 -38h8', s.metal, 9)
        teapot(a, s, 66, 4)


@kind('Counter', '料理台')
def counter(a, s, w=330, things='jars +baguette fruit'):
    cupboard(a, s, w, 164, 52, max(2, round(w / 110)), lift=16)
    row(a, s, things, w, -164, 24)


@kind('Refrigerator', '冰箱')
def fridge(a, s):
    a.ground(180, 50)
    legs(a, s, 170, 22, 46)
    r = s.pick(18, 52, 28)
    a.block(0, -14, 180, 360, 46, s.second, r=r)
    a.puffy(B(0, -262, 164, 104, (r, r, 8, 8)), s.second)
    a.puffy(B(0, -24, 164, 230, (8, 8, r, r)), s.second, cloth(a, s) if s.form == WOVEN else None)
    a.rod('M-60 -322v40M-60 -230v70', s.pick(s.metal, s.metal, CANE), 10)
    a.shine(44, -330, 22, 9, 14)
    if s.form == SQUARE:
        a.orb(10, -160, 42, s.metal)
        a.orb(10, -160, 31, GLASS)
    else:
        a.puffy(B(20, -130, 56, 68, 3), WHITE)
        a.stroke('M4 -176h32m-32 13h32m-32 13h20', base(s.main), 3)
    motif(a, s, 14, -312, 21, WHITE)
    knack(a, s, 'fern', *a.P(20, -374, 22))


@kind('Bar', '吧台')
def bar(a, s, w=400, things='drinks fruit bottles', stools=3):
    a.ground(w, 54)
    a.block(
        0, 0, w, 156, 50, s.pick(s.main, s.main, CANE), r=s.pick(8, 26, 8), pattern=s.pick(None, a.pattern('quilt', '#fff', 0.45), None)
    )
    if s.form == WOVEN:
        for x in spread(int(w / 22), -w / 2 + 11, w / 2 - 11):
            pole(a, s, x, 0, 150, 21)
    elif s.form == SQUARE:
        a.fill(B(0, -16, w - 4, 16, 0), '#FFFFFF', 0.92)
        for x in spread(int(w / 110), -w / 2 + 66, w / 2 - 66):
            a.orb(x, -104, 26, s.metal)
            a.orb(x, -104, 18, GLASS)
    a.block(0, -150, w + 30, 20, 60, s.pick(s.wood, WHITE, s.main), -6)
    row(a, s, things, w, -170, 26)
    if s.form == CURVED:
        bulbs(a, s, [(x, -136) for x in spread(int(w / 44), -w / 2 + 22, w / 2 - 22)])
    for x in spread(stools, -w * 0.33, w * 0.33) if stools else []:
        with a.back(-34, x):
            a.ground(70, opacity=0.28)
            a.rod('M-20 -78L-30 2M20 -78L30 2M0 -78V10M-26 -28q26 14 52 0', s.pick(s.wood, s.metal, CANE), 8)
            a.drum(0, -72, 40, 18, s.second)


@kind('Cake counter', '蛋糕柜')
def cakeCounter(a, s, w=520, foods='cupcake doughnut layer-cake cheesecake'):
    cupboard(a, s, w, 124, 56, 4, lift=14)
    case = B(0, -128, w - 16, 118, (s.pick(10, 56, 22),) * 2 + (3, 3))
    a.fill(case, '#EAF9FF', 0.5)
    a.glow(0, -180, w * 0.5, opacity=0 if s.bare else 0.5, ry=70)
    for x, food in zip(spread(4, -w * 0.35, w * 0.35), foods.split()):
        dish(a, s, food, x, -146, 0.58)
    a.glint(case)
    a.rod(case, s.pick(s.wood, s.metal, CANE), 8)
    knack(a, s, 'cups', w * 0.2, -250, 130)
    if s.bare:
        return
    with a.at(-w * 0.06, -252):
        a.drum(0, 0, 52, 5, s.metal)
        a.drum(0, -5, 42, 28, BLUSH, top=WHITE)
        a.drum(0, -35, 27, 24, 'choco', top=WHITE)
        a.stroke('M-38 -27q38 20 76 0M-24 -54q24 13 48 0', '#FFFFFF', 8, 1, '0 10')
        a.orb(0, -66, 8, 'tomato')


@kind('Awning', '遮阳篷', 'wall')
def awning(a, s, w=560):
    canopy(a, s, 0, 0, w, 84, 11)


@kind('Menu board', '菜单板', 'wall')
def menuBoard(a, s, w=250, foods='cupcake pie'):
    a.puffy(crest(s, 0, 0, w, 200), s.pick(s.wood, s.metal, CANE), most=24)
    a.sunk(crest(s, 0, -12, w - 26, 175), '#4B6670')
    for y, food in zip((-112, -44), foods.split()):
        serve(a, food, -w * 0.2, y + 16, 0.4)
        a.stroke(f'M-8 {y - 20}q8 -10 14 0t14 0t14 0t14 0t14 0M-8 {y - 2}h46', '#FFF8EA', 3.5, 0.85)


@kind('Ice cream cart', '冰淇淋车')
def cart(a, s, goods='ice'):
    a.ground(320, 48)
    for d in (-1, 1):
        pole(a, s, d * 136, -150, 210, 11, s.pick(s.wood, s.metal, CANE))
    canopy(a, s, 0, -350, 350, 80)
    pole(a, s, 120, 0, 50, 14)
    a.block(
        0,
        -40,
        300,
        124,
        48,
        s.pick(WHITE, s.main, pale(CANE, 0.3)),
        r=s.pick(10, 34, 14),
        pattern=s.pick(a.pattern('stripes', base(s.main), 0.9), a.pattern('scales', '#fff', 0.5), weave(a, s)),
    )
    a.block(0, -156, 326, 16, 52, s.wood, -4)
    a.orb(56, -100, 40, WHITE)
    motif(a, s, 56, -100, 26, s.second)
    a.rod(''.join('M-70 -52L%s %s' % polar(-70, -52, 50, t) for t in range(0, 360, 45)), s.metal, 5)
    a.rod(el(-70, -52, 52), s.second, 13)
    a.orb(-70, -52, 11, s.metal)
    if s.bare:
        return
    for i, x in enumerate((-92, -30, 32, 94)):
        if s.festive:
            a.stroke(f'M{x} -180v{-50 - i % 2 * 30}', '#FFF3DC', 6)
            motif(a, s, x, -250 - i % 2 * 30, 28, s.colours[i % 3])
        elif goods == 'ice':
            a.puffy(poly([(x - 21, -240), (x + 21, -240), (x, -178)], 4), 'toast', a.pattern('quilt', deep('toast'), 0.7, 0.28))
            for j in range(1 + i % 2):
                a.puffy(lobes(x, -250 - j * 30, 22, 19, 7, 1.2) + 'Z', (BLUSH, MINT, 'cream', '#B9784F', '#FFD54A', LILAC)[(i + j * 3) % 6])
            a.orb(x + 3, -274 - i % 2 * 30, 7, 'tomato')
        else:
            for j in range(9):
                a.orb(x - 18 + j % 4 * 12 + j // 4 * 5, -244 - j // 4 * 12, 10, LIT)
            a.puffy(
                poly([(x - 27, -244), (x + 27, -244), (x + 19, -186), (x - 19, -186)], 4),
                WHITE,
                a.pattern('stripes', base('tomato'), 0.95, 0.36),
            )
    if goods == 'ice':
        a.block(0, -176, 250, 30, 4, s.second, r=8)


@kind('Barbecue', '烧烤炉')
def grill(a, s):
    a.ground(300, 46)
    legs(a, s, 280, 110, 44)
    a.block(0, -26, 260, 10, 40, s.wood)
    row(a, s, 'bottles - fruit', 250, -36, 18)
    with a.back(52):
        a.puffy(crest(s, 0, -160, 270, 120), s.main, cloth(a, s) if s.form == WOVEN else None)
        motif(a, s, 0, -228, 28, s.pick(None, WHITE, WHITE))
    a.block(0, -150, 400, 13, 40, s.wood, 4)
    a.block(0, -100, 280, 66, 52, s.main, r=s.pick(10, 30, 18))
    a.fill(poly(a.lying(0, -166, 250, 40, 5), 8), a.face('glow' if not s.bare else 'iron'))
    a.stroke(''.join('M%s %sL%s %s' % (*a.P(x, -166, 6), *a.P(x, -166, 44)) for x in spread(18, -118, 118)), INK, 6)
    for x in (-70, 0, 70):
        a.orb(x, -130, 11, s.metal)
    if not s.bare:
        a.borrow('food/steak', *a.P(-66, -172, 24), 0.5)
        a.borrow('food/kebab', *a.P(52, -172, 24), 0.6)
        bottle(a, 170, -172, 'tomato')
        bottle(a, -172, -172, 'honey')


@kind('Slot machine', '老虎机')
def slotMachine(a, s):
    cupboard(a, s, 230, 130, 52)
    a.rod('M112 -206h26V-310', 'steel', 10)
    a.orb(138, -320, 19, s.second if s.bare else 'tomato')
    with a.back(14, 0, -130):
        if not s.bare:
            a.glow(0, -190, 230, opacity=0.5)
        a.puffy(crest(s, 0, -170, 232, 140), s.metal)
        a.puffy(crest(s, 0, -170, 190, 116), s.second, cast=False)
        a.puffy(star(0, -232, 36), s.metal)
        bulbs(a, s, [polar(0, -196, s.pick(112, 104, 112), t, s.pick(108, 100, 102)) for t in spread(9, -72, 72)], 7)
        a.block(0, 0, 216, 190, 8, s.main, r=s.pick(14, 34, 22))
        a.puffy(B(0, -66, 194, 106, 18), s.metal)
        for i, x in enumerate((-58, 0, 58)):
            a.fill(B(x, -77, 54, 84, 9), a.lin([(0, '#B9ADD6'), (0.3, '#FFFFFF'), (0.7, '#FFFFFF'), (1, '#B9ADD6')], 0, 0, 0, 1))
            motif(a, s, x, -119, 21, s.pick(s.main, s.main, None))
        a.note('reels', 0, -119)
        a.block(0, -14, 228, 26, 16, s.pick(s.wood, WHITE, CANE), -14)
        for x, c in ((-60, 'leaf'), (0, 'tomato'), (60, 'honey')):
            a.orb(x, -36, 18, s.second if s.bare else c, 10)


@kind('Billiard table', '台球桌')
def billiards(a, s, w=480):
    a.ground(w, 100)
    legs(a, s, w - 30, 90, 96, thick=32)
    a.block(0, -72, w, 52, 104, s.wood, r=s.pick(10, 24, 14), pattern=weave(a, s) if s.form == WOVEN else None)
    a.sunk(poly(a.lying(0, -124, w - 50, 82, 11), 10), s.pick('#35B57A', s.main, TEAL) if not s.bare else '#9FB0A0', 5)
    for x in (-1, 0, 1):
        motif(a, s, x * w * 0.3, -97, 17)
        for z in (13, 91):
            a.orb(*a.P(x * (w / 2 - 32), -124, z), 13, INK, 6)
    if s.bare:
        return
    for i, (x, z) in enumerate(((130, 68), (108, 60), (132, 52), (86, 52), (110, 44), (134, 36), (-90, 48))):
        a.orb(*a.P(x, -132, z), 11, ('tomato', 'honey', NAVY, 'plum', '#FF9438', 'rose', WHITE)[i])
    a.rod('M%s %sL%s %s' % (*a.P(-250, -134, 12), *a.P(-112, -134, 44)), 'toast', 7)


@kind('Dartboard', '飞镖盘', 'wall')
def darts(a, s):
    a.puffy(s.pick(el(0, 0, 76), lobes(0, 0, 70, 70, 14) + 'Z', star(0, 0, 92, 12, 0.76)), s.pick(s.wood, s.metal, CANE))
    for r, c in ((60, s.main), (47, WHITE), (34, s.second), (21, WHITE), (9, 'tomato')):
        a.fill(el(0, 0, r), a.face(c))
    a.rod('M4 -4L38 -30', 'steel', 5)
    a.puffy('M32 -26l6 -22l18 16Z', 'honey')


@kind('Jukebox', '点唱机')
def jukebox(a, s):
    a.ground(180, 42)
    a.glow(0, -170, 190, pale(s.second, 0.4), 0 if s.bare else 0.5)
    a.block(0, 0, 180, 190, 38, s.wood)
    a.puffy(crest(s, 0, -4, 184, 296) if s.form != WOVEN else arch(0, -4, 184, 296), s.pick(s.wood, WHITE, CANE))
    a.rod('M-68 -20V-200a68 68 0 0 1 136 0V-20', s.second, 17)
    a.rod('M-50 -20V-200a50 50 0 0 1 100 0V-20', LIT, 10)
    a.sunk(arch(0, -168, 82, 74), GLASS)
    a.orb(0, -200, 25, INK)
    a.orb(0, -200, 9, s.second)
    a.puffy(B(0, -24, 82, 104, 10), s.main, a.pattern('cane', '#FFE9A0', 0.6))
    motif(a, s, 0, -76, 25, s.pick(None, WHITE, None))
    a.stroke('M-32 -148h66', '#FFFFFF', 11, 1, '0 16')


@kind('Light switch', '灯光开关', 'wall')
def switch(a, s, on=True):
    a.puffy(B(0, 0, 84, 116, 18), s.metal)
    a.sunk(B(0, -16, 30, 62, 14), 'iron', 3)
    y = -76 if on else -18
    a.rod(f'M0 -46V{y}', 'steel', 10)
    a.orb(0, y, 15, s.second if s.bare else 'tomato')
    a.glow(0, -100, 34, '#C8FF9A', 0.9 if on else 0)
    a.orb(0, -100, 8, '#8BF06A' if on else 'iron')


@kind('Dance floor', '舞池', 'rug')
def danceFloor(a, s, w=820, depth=210):
    a.block(0, 0, w + 24, 12, depth + 10, s.metal, -5, 6)
    for i in range(8):
        for j in range(4):
            x, z = -w / 2 + w / 8 * (i + 0.5), depth / 4 * j
            c = pale((s.main, s.second, 'honey', s.second, WHITE)[(i + j * 2) % 5], 0.22)
            a.fill(poly(a.lying(x, -12, w / 8 - 6, depth / 4 - 4, z + 2), 7), a.rad([(0, pale(c, 0.75)), (1, c)], r=0.7))
            if s.form and (i + j) % 2:
                with a.at(*a.P(x, -12, z + depth / 8), ky=0.48):
                    motif(a, s, 0, 0, 30, WHITE)


@kind('Mirror ball', '镜面球', 'hang')
def mirrorBall(a, s):
    for t, c in ((-52, s.second), (-20, '#FFE9A0'), (18, s.main), (50, '#FFE9A0')):
        a.fill(path([(0, 120), polar(0, 120, 620, 174 + t), polar(0, 120, 620, 186 + t)]), a.fade(pale(c, 0.45), 0.5, 0), solid=False)
    a.rod('M0 0V80', s.metal, 5)
    a.glow(0, 124, 140, '#FFFFFF', 0.6)
    a.note('glitter', 0, 124)
    shape = s.pick(el(0, 124, 56), heart(0, 124, 62), star(0, 124, 74, 8, 0.68))
    a.puffy(shape, s.pick('steel', BLUSH, GOLD), a.pattern('check', '#fff', 0.75, 0.55))
    for x, y, r in ((-28, 98, 24), (40, 140, 16)):
        a.fill(star(x, y, r, 4, 0.22), '#FFFFFF')


@kind('Stage', '舞台')
def stage(a, s, w=560):
    with a.back(70):
        backrest(a, s, 0, -40, w - 60, 360)
        bulbs(a, s, [polar(0, -190, w * 0.37, t, 168) for t in spread(13, -100, 100)], 9)
        a.glow(0, -200, 190, opacity=0 if s.bare else 0.5)
        motif(a, s, 0, -300, 40, s.pick(None, WHITE, None))
    a.ground(w, 74)
    a.block(0, 0, w, 48, 74, s.second, top=s.wood)
    bulbs(a, s, [(x, -24) for x in spread(11, -w / 2 + 30, w / 2 - 30)], 8)
    if s.bare:
        return
    with a.back(40, 0, -48, 0.85):
        drums(a, s)
    for d in (-1, 1):
        with a.back(14, d * (w / 2 - 52), -48):
            a.block(0, 0, 84, 140, 26, 'iron')
            [(a.orb(0, y, r, s.metal), a.orb(0, y, r - 5, INK), a.orb(0, y, r * 0.3, 'steel')) for y, r in ((-44, 31), (-106, 19))]


@kind('Cinema screen', '银幕', 'wall')
def cinema(a, s, w=700):
    if not s.bare:
        a.glow(0, -190, w * 0.75, '#CFEFFF', 0.45, 300)
    a.puffy(B(0, 14, w + 30, 368, 14), s.pick(s.wood, s.metal, CANE), most=30)
    if s.bare:
        a.fill(B(0, 0, w, 340, 0), a.face(s.body))
        a.fill('M90 -230l60 50l-16 10l50 64l-76 -56l12 -14Z', '#8F827C')
    else:
        scenery(a, s, 0, 0, w, 340, 0 if s.form == SQUARE else 1)
        for x, y, k in ((-200, -60, 1), (190, -50, 1.2), (240, -84, 0.8)):
            fish(a, x, y, k, '#FF9438' if x > 0 else '#FFD83F', x > 0)
    with a.at(0, 26, 1.12):
        curtains(a, s, w * 0.86)


@kind('Aquarium', '水族箱')
def aquarium(a, s, w=480):
    cupboard(a, s, w, 116, 48, 4)
    tank = s.pick(B(0, -120, w - 14, 240, 18), crest(s, 0, -120, w, 290), B(0, -120, w - 14, 250, 90))
    if not s.bare:
        a.glow(0, -240, w * 0.68, '#A8F2FF', 0.6, 220)
    a.fill(tank, a.lin([(0, '#A5F0F6'), (1, '#2FA6E0')], 0, 0, 0, 1) if not s.bare else '#C9D6CE', 1 if not s.bare else 0.7)
    if not s.bare:
        with a.inside(tank):
            reef(a, 0, -128, w, 240)
            motif(a, s, w * 0.1, -158, 25)
    a.glint(tank)
    a.rod(tank, s.pick(s.metal, s.metal, CANE), 13)
    a.note('fish', 0, -200)


@kind('Treasure chest', '宝箱')
def chest(a, s, things=None):
    a.ground(170, 40)
    with a.back(38):
        a.puffy(crest(s, 0, -80, 170, 84), s.main)
        a.puffy(crest(s, 0, -80, 140, 68), deep(s.main), cast=False)
    a.block(
        0,
        0,
        170,
        88,
        38,
        s.pick(s.wood, s.main, CANE),
        r=s.pick(8, 22, 12),
        pattern=s.pick(a.pattern('bands', deep(s.wood), 0.25, 0.7), cloth(a, s, 0.6), weave(a, s)),
    )
    if things:
        row(a, s, things, 170, -84, 14)
        a.block(0, 0, 170, 88, 3, s.pick(s.wood, s.main, CANE), r=s.pick(8, 22, 12), pattern=s.pick(None, cloth(a, s, 0.6), weave(a, s)))
    elif not s.bare:
        a.glow(0, -112, 100)
        a.lamp(0, -112, 90)
        for i in range(18):
            a.orb(
                *a.P(-62 + i * 47 % 128, -94 - (14 if 3 < i < 10 else 0), 32 - i * 1.6),
                13,
                (GOLD, s.pick(GOLD, WHITE, s.second), GOLD)[i % 3],
                10,
            )
    a.rod('M-56 -84V-6M56 -84V-6', s.metal, 11)
    motif(a, s, 0, -46, 22)


@kind('Helm', '舵轮')
def helm(a, s):
    a.ground(150)
    a.drum(0, 0, 66, 18, s.wood)
    a.drum(0, -16, 28, 170, s.pick(s.metal, WHITE, CANE), 40)
    c = s.pick(s.wood, s.metal, CANE)
    for t in range(0, 360, s.pick(45, 36, 60)):
        a.rod('M0 -196L%s %s' % polar(0, -196, 122, t), c, 12)
        a.orb(*polar(0, -196, 126, t), 13, s.pick(s.wood, WHITE, s.second))
    a.rod(s.pick(el(0, -196, 88), lobes(0, -196, 80, 80, 10, 1.22), el(0, -196, 88)), c, 23)
    a.stroke(el(0, -196, 88), base(s.pick(s.metal, WHITE, s.main)), s.pick(4, 0, 9), 1, s.pick('', '', '4 24'))
    a.orb(0, -196, 36, s.main)
    motif(a, s, 0, -196, 23, s.pick(None, WHITE, None))


@kind('Instruments', '仪表台')
def console(a, s, w=700):
    cupboard(a, s, w, 130, 44, 6, lift=14)
    a.block(0, -128, w - 20, 84, 14, s.main, 20, s.pick(10, 34, 20))
    with a.back(20):
        for i, x in enumerate(spread(7, -w * 0.41, w * 0.41)):
            if i % 3 == 0:
                a.sunk(B(x, -142, 84, 56, 10), '#1F7F78' if not s.bare else 'iron')
                a.stroke(f'M{x - 32} -168h14l8 -18l12 32l8 -14h22', '#A8FFD0', 3, 0 if s.bare else 1)
            else:
                a.orb(x, -170, 31, s.metal)
                a.orb(x, -170, 24, WHITE)
                a.stroke(el(x, -170, 17), INK, 3, 0.6, '0 9')
                a.stroke(f'M{x} -170L%s %s' % polar(x, -170, 17, i * 50 - 130), base('tomato'), 4)
    for i, x in enumerate(spread(12, -w * 0.44, w * 0.44)):
        a.orb(x, -137, 10, ('tomato', 'honey', 'leaf')[i % 3] if not s.bare else s.body, 6)


@kind('Telescope', '望远镜')
def telescope(a, s):
    a.ground(130, opacity=0.25)
    a.rod(
        s.pick(
            'M0 -170L-60 4M0 -170L60 4M0 -170V-14M-36 -66H36',
            'M0 -170V-60M0 -70C-10 -20 -70 -50 -58 2M0 -70C10 -20 70 -50 58 2',
            'M12 -190L-60 4M-12 -190L60 4M0 -170V-14',
        ),
        s.pick(s.wood, s.metal, CANE),
        13,
    )
    a.orb(0, -176, 17, s.metal)
    with a.at(0, -200, turn=62):
        for y, w, h, c in (
            (112, 20, 50, s.metal),
            (70, 36, 80, s.pick(WHITE, WHITE, CANE)),
            (0, 52, 110, s.main),
            (-100, 64, 24, s.metal),
            (6, 56, 12, s.metal),
        ):
            a.fill(B(0, y, w, h, 7), a.side(c))
        a.orb(0, -124, 27, GLASS, 9)
    motif(a, s, 46, -224, 16, WHITE)


@kind('Lifebuoys', '救生圈', 'wall')
def buoys(a, s):
    a.rod('M-22 -50L0 -76L22 -50', 'cream', 6)
    lifebuoy(a, s, 0, 0, 58)
    motif(a, s, 0, 46, 19)


@kind('Fountain', '喷泉')
def fountain(a, s, r=230):
    stone = s.pick(WHITE, IVORY, '#CFC4D4') if not s.bare else s.body
    a.ground(r * 2.05)
    a.drum(
        0,
        0,
        r,
        54,
        s.pick(s.main, pale(s.main, 0.25), stone),
        top=stone,
        pattern=a.pattern(s.pick('waves', 'scales', 'bricks'), '#fff', 0.7, 0.8),
    )
    pool = el(0, -54, r - 26, r * ROUND - 12)
    a.sunk(pool, s.body) if s.bare else water(a, pool, 0, -54, r * 2, r * 0.6)
    for y, q, h in ((-54, 124, 112), (-172, 72, 86)):
        a.drum(0, y, q * 0.16, h - 20, s.pick(stone, s.metal, CANE), q * 0.26)
        a.puffy(
            basin(0, y - h, q, q * 0.42, q * 0.28, 0.2),
            s.pick(stone, stone, 'leaf'),
            a.pattern('pins', deep(s.pick(stone, GOLD, 'leaf')), 0.5, 0.7),
        )
        a.sunk(el(0, y - h, q - 9, q * 0.28 - 6), WATER if not s.bare else s.body, 3)
        if s.form == CURVED:
            a.stroke(el(0, y - h, q - 2, q * 0.28), '#FFFFFF', 10, 1, '0 12')
    if s.bare:
        return
    motif(a, s, 0, -304, 48)
    a.note('jet', 0, -340)
    for y, q, h in ((-258, 68, 88), (-166, 120, 112)):
        for t in (-1, -0.55, 0.55, 1):
            low = 16 if abs(t) < 1 else 0
            jet = f'M{t * q} {y + low}q{t * q * 0.3} 4 {t * q * 0.38} {h}'
            a.stroke(jet, '#A8EEFA', 9, 0.75)
            a.stroke(jet, '#FFFFFF', 3.5, 0.9, '22 10')
            a.fill(el(t * q * 1.38, y + low + h, 17, 6), '#FFFFFF', 0.8)
    for x, y in ((-90, -20), (60, -12)):
        a.orb(x, y, 26, 'leaf', 9)
        blossom(a, s, x, y - 8, 13)


@kind('Swimming pool', '泳池')
def pool(a, s, w=860, depth=230):
    x, y = a.P(0, 0, depth / 2)

    def shape(inset, dy=0):
        if s.form == SQUARE:
            return poly(a.lying(0, dy, w - 2 * inset, depth - inset, inset / 2), 26)
        if s.form == CURVED:
            return lobes(x, y + dy, w * 0.47 - inset, depth * 0.47 - inset * 0.45, 10, 1.13) + 'Z'
        return blob(
            [
                polar(x, y + dy, w * 0.52 * k - inset, t, depth * 0.54 * k - inset * 0.45)
                for t, k in zip(range(0, 360, 45), (0.8, 1.08, 0.96, 1.02, 0.9, 1.06, 0.98, 1.02))
            ],
            0.56,
        )

    rim = s.pick(WHITE, pale(s.main, 0.6), '#F6DDB0') if not s.bare else s.body
    a.fill(shape(-6, 8), SHADE, 0.35, 8)
    a.puffy(shape(0), s.main, most=30)
    a.puffy(shape(0, -24), rim, most=24)
    if s.bare:
        return a.sunk(shape(36, -24), '#B4C2C4', 16)
    water(a, shape(36, -24), x, y - 24, w, depth)
    lifebuoy(a, s, x - w * 0.2, y - 16, 66, 34)
    duck(a, x + w * 0.06, y + 18)
    a.orb(x + w * 0.24, y - 44, 30, WHITE)
    a.fill(f'M{x + w * 0.24} {y - 74}q-40 30 0 60q-16 -30 0 -60q16 30 0 60q40 -30 0 -60', base(s.main))
    a.rod(
        ''.join(f'M{x + q} {y - depth * 0.26}v-90q0 -22 16 -22t16 22v36' for q in (-20, 36))
        + f'M{x - 20} {y - depth * 0.26 - 14}h56m0 -30h-56',
        s.pick('steel', s.metal, CANE),
        8,
    )


@kind('Flower boxes', '花箱')
def planter(a, s, w=250):
    a.ground(w, 32)
    legs(a, s, w, 20, 30)
    a.block(
        0,
        -12,
        w,
        66,
        30,
        s.pick(s.main, WHITE, CANE),
        r=s.pick(7, 24, 10),
        pattern=s.pick(a.pattern('bands', '#fff', 0.8, 0.7), a.pattern('scales', base(s.main), 0.6, 0.6), weave(a, s)),
    )
    if s.form == WOVEN and not s.bare:
        [frond(a, x, -96, 110, x * 0.3 + 1) for x in spread(4, -w * 0.3, w * 0.3)]
    for x in (-w * 0.3, w * 0.3, 0):
        bush(a, s, x, -108, w * 0.21, 38, 5)


@kind('Garden swing', '秋千')
def swing(a, s):
    a.ground(330, 40, opacity=0.25)
    c = s.pick(s.wood, WHITE, CANE)
    with a.back(26):
        a.rod(
            s.pick(
                'M-170 0V-380M170 0V-380M-200 -376H200M-170 -320L-114 -376M170 -320L114 -376',
                'M-170 0V-270C-170 -450 170 -450 170 -270V0',
                'M-190 0L-150 -400M190 0L150 -400M-196 -372H196',
            ),
            c,
            20,
        )
        a.rod('M-116 -368V-110M116 -368V-110', 'cream', 6)
        backrest(a, s, 0, -90, 240, 120)
        for t in spread(7, -75, 75) if not s.bare else []:
            bush(a, s, *(polar(0, -270, 172, t, 132) if s.form == CURVED else (t * 2.3, -384)), 40, 28, 2)
    a.block(0, -62, 254, 14, 30, c)
    a.block(0, -72, 240, 22, 28, s.main, r=11)
    cushion(a, s, -68, -104, 32, 0, -8)
    cushion(a, s, 68, -104, 30, 2, 8)


@kind('Hanging plants', '吊篮', 'hang')
def hanging(a, s, drop=170):
    a.stroke(f'M0 0V{drop - 110}M-40 {drop - 30}L0 {drop - 110}L40 {drop - 30}', '#F3DDB4', 3.5)
    pot(a, s, 0, drop + 10, 42, 44)
    bush(a, s, 0, drop - 48, 56, 30, 5, size=12)
    for x, count in ((-46, 5), (44, 4), (-12, 2)):
        for i in range(count):
            leaf(a, x + i % 2 * 4, drop - 34 + i * 19, 28, 180 + (-38, 38)[i % 2])


@kind('Plant stand', '花架')
def plantStand(a, s, w=300):
    a.ground(w, 60)
    for z, h in ((44, 170), (0, 70)):
        with a.back(z):
            legs(a, s, w, h, 24, thick=13)
            a.block(0, -h + 6, w, 14, 24, s.wood)
            for i, x in enumerate(spread(3, -w * 0.33, w * 0.33) if not s.bare else []):
                pot(a, s, x, -h - 16, 28, 36)
                bush(a, s, x, -h - 76, 42, 32, 4 if (i + z) % 2 else 2, size=12)


@kind('Hammock', '吊床')
def hammock(a, s):
    a.ground(420, 24, opacity=0.25)
    a.rod(
        s.pick(
            'M-220 -230L-170 -8H170L220 -230',
            'M-206 -214c30 -40 -40 -50 -30 10C-220 -60 -120 -10 0 -10S220 -60 236 -204c10 -60 -60 -50 -30 -10',
            'M-226 -270L-200 0M226 -270L200 0',
        ),
        s.pick(s.wood, s.metal, CANE),
        19,
    )
    a.puffy('M-216 -214Q0 -70 216 -214Q0 -10 -216 -214Z', deep(s.main))
    cushion(a, s, -92, -124, 36, 0, 24)
    a.puffy('M-216 -214Q0 -30 216 -214Q150 -56 0 -56T-216 -214Z', s.main, cloth(a, s, 0.8))
    a.stroke(''.join(f'M{x} {-58 - (x / 150) ** 2 * 46}v18' for x in spread(17, -140, 140)), '#FFF8EA', 4)
    if s.form == WOVEN:
        [frond(a, d * 226, -266, 96, t) for d in (-1, 1) for t in (-66, -14, 14, 66)]


@kind('Lantern', '灯笼')
def lantern(a, s):
    a.ground(80)
    a.drum(0, 0, 32, 18, s.pick(s.main, WHITE, TEAK))
    pole(a, s, 0, -16, 270, 14, s.pick(s.main, WHITE, CANE))
    a.glow(0, -326, 130, opacity=0 if s.bare else 0.8)
    a.lamp(0, -326, 120)
    lit = GLASS if s.bare else LIT
    if s.form == SQUARE:
        a.puffy('M-34 -364H34L24 -288H-24Z', lit)
        a.rod('M-34 -364L-24 -288H24L34 -364M0 -364v76', s.metal, 6)
        a.puffy('M-46 -360Q0 -430 46 -360Z', s.main)
        a.orb(0, -398, 8, s.metal)
    elif s.form == CURVED:
        a.rod('M-52 -280q0 50 52 20q52 30 52 -20', s.metal, 7)
        [a.orb(x, y, r, lit) for x, y, r in ((-52, -296, 23), (52, -296, 23), (0, -326, 32))]
        motif(a, s, 0, -280, 17)
    else:
        a.puffy('M0 -316C-44 -322 -24 -360 -14 -368Q-8 -352 -2 -358Q-6 -384 8 -402C14 -370 52 -326 0 -316Z', 'glow')
        a.drum(0, -262, 30, 56, CANE, 14, 'choco', weave(a, s))


@kind('Play tent', '小帐篷')
def tent(a, s):
    a.ground(330, 60)
    a.rod(s.pick('M0 -300V-390', 'M0 -300V-400', 'M30 -390L-20 -290M-30 -390L20 -290'), s.wood, 10)
    shape = s.pick(
        'M-160 0V-190Q-40 -240 0 -330Q40 -240 160 -190V0Q0 30 -160 0Z',
        'M-150 0C-200 -200 -40 -250 0 -340C40 -250 200 -200 150 0Q0 30 -150 0Z',
        'M-176 0L-10 -330H10L176 0Q0 34 -176 0Z',
    )
    a.puffy(shape, s.main, cloth(a, s, 1.2))
    a.sunk('M-84 12Q-60 -120 0 -196Q60 -120 84 12Z', ('#FFD98A', '#E08A5A', '#7A3A5A'))
    cushion(a, s, -26, 6, 30, 0, -8)
    if not s.bare:
        teddy(a, 26, 12, 0.72, bow=s.main)
    for d in (-1, 1):
        a.puffy(f'M0 -200Q{d * 40} -90 {d * 104} -64L{d * 84} 12Q{d * 130} -20 {d * 118} -76Q{d * 70} -130 0 -200Z', WHITE)
    bulbs(a, s, [(x, -196 - (x / 100) ** 2 * 14) for x in spread(7, -s.pick(140, 110, 66), s.pick(140, 110, 66))], 7)
    if s.form != WOVEN:
        a.puffy('M4 -392L66 -372L4 -350Z', s.second)


@kind('Rocking horse', '摇摇马')
def horse(a, s):
    a.ground(200, 18)
    c = s.pick(s.wood, WHITE, s.main)
    a.rod('M-44 -84L-68 -16M44 -84L68 -16', c, 20)
    a.rod('M-112 -38Q0 26 112 -38', s.pick(s.main, s.metal, CANE), 15)
    a.rod('M66 -110q44 -10 34 50', s.second, 17)
    a.puffy(lobes(-42, -160, 30, 50, 8, 1.25) + 'Z', s.second)
    a.puffy(
        'M-70 -96Q-74 -130 -72 -146Q-118 -130 -116 -158Q-90 -204 -58 -204Q-34 -190 -24 -130H44Q80 -126 74 -92Q66 -68 30 -68H-36Q-66 -72 -70 -96Z',
        c,
    )
    a.puffy('M-62 -198l6 -28l16 30Z', c)
    if s.form == CURVED:
        a.puffy('M-86 -192l-14 -44l28 36Z', GOLD)
    a.orb(-78, -174, 5, INK)
    a.puffy(B(10, -88, 56, 48, (6, 6, 24, 24)), s.pick(s.main, s.main, s.second))
    motif(a, s, 10, -110, 14, WHITE)


@kind('Toys', '玩具')
def toys(a, s):
    a.ground(250, 30, opacity=0.25)
    teddy(a, -66, -8, 1.25, s.pick('toast', WHITE, '#C9C2D6'), s.main, s.pick(0, 20, 4))
    for i, (x, y) in enumerate(((30, 4), (88, 4), (60, -50))):
        a.block(x, y, 54, 54, 15, s.colours[i], r=8)
        motif(a, s, x, y - 27, 17, WHITE)


@kind('Easel', '画架')
def easel(a, s):
    a.ground(190, 40, opacity=0.26)
    a.rod('M0 -380L14 -40M-16 -390L-84 0M16 -390L84 0M-66 -80H66', s.pick(s.wood, s.metal, CANE), 14)
    shape = s.pick(B(0, -146, 240, 196, 6), el(0, -246, 122, 100), B(0, -146, 200, 220, 6))
    a.puffy(shape, WHITE)
    a.block(0, -130, 250, 16, 10, s.wood, -4)
    if s.bare:
        return
    with a.inside(shape):
        scenery(a, s, 0, -146, 244, 220, s.pick(0, 2, 1))
    a.stroke(shape, '#FFFDF8', 12)
    motif(a, s, 0, -392, 22)
    a.puffy('M70 -60c-10 -60 90 -70 96 -16c2 30 -24 16 -30 32c-10 24 -60 20 -66 -16Z', 'toast')
    for i, c in enumerate(('tomato', 'honey', 'sea', 'leaf')):
        a.orb(*polar(116, -66, 29, -110 + i * 56, 23), 8, c)


@kind('Sculpture', '雕塑')
def sculpture(a, s):
    a.ground(120)
    a.drum(0, 0, 56, 16, s.body)
    a.drum(0, -14, 40, 130, s.body, pattern=a.pattern('pins', deep(s.body), 0.7, 0.5))
    a.drum(0, -140, 56, 16, s.body)
    motif(a, s, 0, -214, 62)


@kind('Fire bowl', '火盆')
def fireBowl(a, s):
    a.ground(200)
    legs(a, s, 150, 40, 14)
    a.puffy(
        basin(0, -76, 104, 70, 34),
        s.pick(s.main, WHITE, '#B9AFC4'),
        a.pattern(s.pick('waves', 'scales', 'bricks'), s.pick('#fff', base(GOLD), '#fff'), 0.6, 0.7),
    )
    a.sunk(el(0, -76, 92, 27), 'iron')
    a.rod(el(0, -76, 100, 31), s.metal, 7)
    a.rod('M-52 -70L44 -84M52 -70L-40 -86', 'choco', 16)
    if s.bare:
        return
    a.glow(0, -100, 260, '#FFB23E', 0.6, 190)
    a.note('fire', 0, -110)
    flames(a, -76)


def pet_house(a, s, pet):
    """A low home no wider than the pet's place; the pet sits at the point 'seat'."""
    a.ground(170)
    seat = -22
    if pet == 'clownfish':
        a.drum(0, 0, 62, 18, s.pick(s.wood, s.metal, CANE))
        bowl = s.pick(B(0, -14, 170, 140, 24), el(0, -92, 86, 80), arch(0, -14, 160, 160, 14))
        a.fill(bowl, a.lin([(0, '#D8F8FC'), (1, '#4FC0E8')], 0, 0, 0, 1))
        with a.inside(bowl):
            a.fill(B(0, 0, 200, 38, 0), '#FBE3AE')
            a.rod('M-52 -30q-12 -20 0 -36t0 -34M56 -30q12 -16 0 -28t0 -24', '#4CCB8A', 7)
        a.glint(bowl)
        a.rod(bowl, s.pick(s.main, WHITE, CANE), 7)
        seat = -26
    elif pet == 'parrot':
        a.drum(0, 0, 56, 14, s.main)
        pole(a, s, 0, -10, 60, 13)
        a.rod(
            s.pick('M-74 -70V-220H74V-70', 'M-74 -70V-160C-74 -260 74 -260 74 -160V-70', el(0, -146, 84)), s.pick(s.wood, s.metal, CANE), 9
        )
        a.rod('M-80 -68H80', s.wood, 14)
        motif(a, s, 0, -232, 18)
        seat = -74
    elif pet in ('turtle', 'penguin'):
        if pet == 'penguin':
            a.puffy('M-84 -22C-84 -190 84 -190 84 -22Z', GLASS, a.pattern('bricks', '#fff', 0.9, 0.7))
            motif(a, s, 0, -150, 18)
        else:
            [frond(a, d * 56, -30, 96, d * 4) for d in (-1, 1)]
        a.drum(0, 0, 88, 22, s.main, top=WHITE, pattern=cloth(a, s, 0.5))
        a.sunk(el(0, -22, 74, 22), WATER if pet == 'turtle' else GLASS, 4)
    else:
        with a.back(22):
            if pet == 'dog':
                a.puffy('M-76 0V-120L0 -176L76 -120V0Z', s.body)
                a.sunk(arch(0, 0, 96, 122), 'iron')
                a.rod(
                    s.pick('M-90 -112L0 -180L90 -112', 'M-92 -116Q-30 -130 0 -190Q30 -130 92 -116', 'M-90 -112Q0 -236 90 -112'), s.main, 22
                )
                motif(a, s, 0, -148, 15)
            elif pet == 'raccoon':
                a.puffy(el(0, -80, 86), s.wood, a.pattern('pins', deep(s.wood), 0.6, 0.7))
                a.sunk(el(0, -78, 66), 'choco')
                motif(a, s, 0, -160, 18)
            elif pet == 'bunny':
                bush(a, s, -56, -50, 38, 44, 3)
                bush(a, s, 56, -50, 38, 44, 3)
            elif pet == 'ghost':
                candle(a, -70, -10, 70)
                candle(a, 70, -10, 90)
                candle(a, -52, -12, 44)
            else:
                backrest(a, s, 0, 0, 176, 110)
        a.drum(0, 0, 86, 20, s.pick(s.wood, s.metal, CANE), pattern=weave(a, s) if s.form == WOVEN else None)
        a.puffy(el(0, -24, 80, 27), s.second, cloth(a, s, 0.5))
    a.note('seat', 0, seat)


# What stands in a room before it is done up.


def crates(a, s):
    a.ground(230, 42)
    for x, y, w, h in ((-48, 0, 126, 96), (70, 6, 96, 70), (-38, -104, 90, 62))[: 2 if s.variant == 1 else 3]:
        a.block(x, y, w, h, 32, '#CDAA80', r=5)
        a.stroke(B(x, y - 9, w - 18, h - 18, 2) + f'M{x - w / 2 + 12} {y - 12}L{x + w / 2 - 12} {y - h + 12}', '#A98560', 9)
    if s.variant:
        a.rod('M34 -20L-4 -200', '#B99C82', 8)
        a.puffy('M14 22l2 -52l30 -6l22 52Z', '#D9C48E')


def sheet(a, s):
    w, h = ((250, 210), (220, 280), (270, 170))[s.variant]
    a.ground(w, 40)
    shape = (
        f'M{w / 2 + 8} 0Q{w / 2} {-h * 0.5} {w * 0.42} {-h * 0.62}Q{w * 0.4} {-h * 1.05} {w * 0.15} {-h}T{-w * 0.3} {-h * 0.96}Q{-w * 0.44} {-h * 0.9} {-w * 0.44} {-h * 0.6}Q{-w / 2} {-h * 0.5} {-w / 2 - 8} 0'
        + hem(0, w + 16, 5, 14)
        + 'Z'
    )
    a.puffy(shape, '#E4DEDC')
    folds = ''.join(f'M{t * w * 0.7} {-h * 0.8}Q{t * w * 0.95} {-h * 0.4} {t * w} 0' for t in (-0.3, -0.1, 0.1, 0.3))
    with a.inside(shape):
        a.line(tidy(folds), '#A79BB4', 9, 0.5, 4)
    a.rod(f'M{-w * 0.48} {-h * 0.36}Q0 {-h * 0.22} {w * 0.48} {-h * 0.36}', '#C2A47C', 6)


def mess(a, s):
    a.fill(blob([(-150, 0), (-90, -30), (10, -22), (110, -34), (160, 2), (70, 28), (-50, 22)]), '#7FA0A8', 0.5)
    a.ground(90, x=-60)
    a.drum(-60, 0, 44, 66, '#A8B0BE', 34, 'iron')
    a.rod('M-102 -66q42 -70 84 0', 'steel', 4)
    for i in range(4):
        a.rod(el(70, -i * 9, 56 - i * 5, 19 - i), '#C9AE80', 11)
    a.rod('M-140 14q20 -22 36 0t40 6M10 24q20 -20 40 0', '#6F9A66', 8)


def bulb(a, s):
    a.stroke('M0 0q8 40 0 84', '#6F6478', 4)
    a.fill(B(0, 102, 18, 22, 3), a.side('steel'))
    a.orb(0, 118, 17, '#F3EBCF', 20)


def mend(a, s):
    """Sticking plaster and a patch over a worn piece."""
    x0, y0, x1, y1 = extent(a.solid[-1])
    x, y = (x0 + x1) / 2, y1 - min(70, (y1 - y0) * 0.3)
    with a.at(x - (x1 - x0) * 0.2, y, turn=-8):
        a.puffy(B(0, 16, 46, 34, 4), '#C9B08C')
        a.stroke(B(0, 12, 38, 26, 2), '#7C6A5C', 2, 0.8, '4 5')


# The festivals.


@kind('Centrepiece', '节日主景')
def centrepiece(a, s):
    a.ground(380)
    a.drum(0, 0, 190, 30, s.main, top=WHITE)
    if s.bare:
        a.drum(0, -30, 60, 130, s.body)
        return a.drum(0, -160, 90, 20, s.body)
    a.glow(0, -320, 360, opacity=0.5)
    if s.name == 'christmas':
        a.drum(0, -30, 30, 70, 'wood')
        for y, w in ((-100, 210), (-210, 170), (-315, 128), (-410, 84)):
            a.puffy(
                f'M{w} {y}Q{w * 0.4} {y - 70} 0 {y - 170}Q{-w * 0.4} {y - 70} {-w} {y}' + hem(0, 2 * w, int(w / 32), 34) + 'Z', '#2FA866'
            )
            a.stroke(f'M{-w * 0.62} {y - 50}Q0 {y + 10} {w * 0.5} {y - 66}', base(GOLD), 9, 1, '0 12')
            for i, x in enumerate(spread(int(w / 40) + 1, -w * 0.74, w * 0.74)):
                a.orb(x, y - 6 - i % 2 * 12, 16, (RED, GOLD, WHITE, SKY)[(i + int(w)) % 4])
            bulbs(a, s, [(x, y - 64 + abs(x) * 0.1) for x in spread(3, -w * 0.3, w * 0.3)])
        a.glow(0, -590, 110, opacity=0.9)
        motif(a, s, 0, -590, 48)
    elif s.name == 'valentine':
        a.drum(0, -30, 26, 90, GOLD, 60)
        a.fill(heart(0, -330, 200), a.rad([(0, '#FFF6F0'), (1, '#FFB3C7')]), 0.9)
        for t in spread(27, 0, 2 * math.pi)[:-1]:
            bush(
                a,
                s,
                13.4 * 16 * math.sin(t) ** 3,
                -350 - 13.4 * (13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t)),
                38,
                34,
                3,
                size=19,
            )
        motif(a, s, 0, -320, 84)
    else:
        shape = egg(0, -300, 250)
        a.puffy(shape, pale(s.second, 0.2))
        with a.inside(shape):
            for y, c, tile in ((-410, BLUSH, 'dots'), (-270, '#FFE070', 'zigzag'), (-130, MINT, 'dots')):
                band = f'M-240 {y - 50}Q0 {y + 10} 240 {y - 50}v84Q0 {y + 94} -240 {y + 34}Z'
                a.fill(band, a.side(c))
                a.fill(band, a.pattern(tile, '#fff', 0.9, 1.4))
                a.stroke(band, base(GOLD), 7)
            a.line(tidy(shape), SHADE, 44, 0.2, 16)
        a.shine(-66, -440, 28, 64, 24)
        for x in spread(5, -150, 150):
            bush(a, s, x, -56 + 12 * (abs(x) < 100), 50, 36, 4)


@kind('Mascot', '节日玩偶')
def mascot(a, s):
    a.ground(150)
    if s.bare:
        return pouf(a, s)
    if s.name != 'christmas':
        teddy(a, 0, 0, 2.1, *(('toast', s.main) if s.name == 'valentine' else (WHITE, s.second, 22)))
        return motif(a, s, 0, -44, 38)
    a.rod('M-50 -100L-104 -146M50 -100L104 -146', 'choco', 7)
    a.orb(0, -62, 72, WHITE, 66)
    a.orb(0, -160, 52, WHITE)
    a.rod('M-42 -122Q0 -100 42 -122M26 -114l10 50', RED, 18)
    a.orb(0, -198, 52, INK, 12)
    a.drum(0, -202, 32, 48, INK)
    a.rod('M-30 -208q30 14 60 0', RED, 8)
    for x, y in ((-18, -170), (18, -170), (-4, -76), (-4, -46)):
        a.orb(x, y, 6, INK)
    a.puffy('M-2 -164l36 10l-36 7Z', '#FF9438')
    a.stroke('M-18 -142q16 12 32 0', INK, 4, 1, '0 8')


@kind('Presents', '礼物')
def presents(a, s):
    a.ground(210, 34)
    if s.bare:
        return a.block(0, 0, 150, 80, 34, s.wood)
    if s.name == 'easter':
        a.rod('M-80 -70C-80 -210 80 -210 80 -70', CANE, 12)
        [motif(a, s, x, y, 34, c) for x, y, c in ((-20, -106, '#FFD54A'), (-52, -88, s.main), (52, -88, s.second), (14, -88, BLUSH))]
        return a.puffy('M-96 -76Q0 -50 96 -76Q86 6 0 6T-96 -76Z', CANE, weave(a, s))
    present(a, -40, -6, 110, 110, s.main, GOLD, cloth(a, s, 0.6))
    present(a, 58, 6, 84, 66, s.second, WHITE)
    motif(a, s, -76, -20, 28)


@kind('Wreath', '花环', 'wall')
def wreath(a, s):
    a.rod(el(0, 0, 62), s.wood, 14)
    if s.bare:
        return
    for t in range(0, 360, 20):
        leaf(a, *polar(0, 0, 58 + t % 40 * 0.4, t), 50, t + 70 + t % 40, PINE if s.form == SQUARE else 'leaf')
    for i, t in enumerate(range(0, 360, 40)):
        a.orb(*polar(0, 0, 66, t), 11, (RED, GOLD)[i % 2]) if s.form == SQUARE else blossom(
            a, s, *polar(0, 0, 66, t), 18, (s.bloom, WHITE, s.second)[i % 3]
        )
    motif(a, s, 0, 0, 32)
    a.rod('M0 70c-60 -40 -60 36 0 0c60 -40 60 36 0 0l-24 44m24 -44l24 44', s.main, 11)
