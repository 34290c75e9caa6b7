"""The sushi bar. Garnishes lie before the rolls; the game lifts the second one onto them."""

import math
import sys

from clay.food import save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, can, el, poly, ring, rr
from food.cookshop import CEDAR, CHINA, GREENS, LACQUER, RED, VERMILION, WALNUT, drawn, filled, flames, piece, wooden_lid
from food.lagoon import BRASS, heap, heaped, niche
from food.shapes import (
    bead,
    block,
    capsule,
    citrus,
    crescent_slice,
    cube,
    disc,
    fillet,
    grains,
    leaf,
    noodles,
    prawn,
    rice,
    ring_,
    round_,
    scatter,
    sesame,
    specks,
    strand,
    swirl,
)
from food.ware import bowl, liquid
from kitchen.parts import knob

INDIGO = ('#7F9CE8', '#3453A8', '#1C2A66')
BAMBOO = ('#E6F0A8', '#B4CC68', '#748E3A')
WEED = ('#8EE070', '#2E9E4A', '#14603A')
GINGER = ('#FFE0E6', '#FFA0B8', '#D8628A')
ROLLS = ((-58, -4), (58, -4), (0, 2))
D = {}


# Sushi
def roll_top(a, x, y):
    a.clay(el(x, y - 40, 26, 16), 'rice-white', soft=4, rim=0.05)
    grains(a, scatter(x, y - 40, 22, 13, 18), s=4)
    bead(a, x, y - 40, 9, 6, 'lime')


def on_rolls(one):
    return drawn(lambda a: [one(a, x, y - 42) for x, y in ROLLS])


def tamago(a, x, y):
    block(a, x, y + 2, 52, 14, 'custard', 'butter')
    a.vol(rr(x - 6, y - 27, 12, 42, 3), 'nori', edge=2)


def eel(a, x, y):
    block(a, x, y + 3, 54, 10, ('#D88A44', '#94481E', '#54240F'), turn=12)
    a.shine(f'M{x - 15} {y - 12}l26 -4', 3)
    sesame(a, x, y - 6, 17, 8, 6)


def ginger(a, x=-6, y=34):
    for u, v, turn in ((-18, 0, -24), (18, 0, 24), (0, -8, 0), (0, 6, 8)):
        a.group(f'translate({n(x + u)} {n(y + v)}) rotate({turn})')
        piece(a, blob(round_(0, 0, 21, 13, 0.14, u)), GINGER, 4)
        a.line('M-12 2Q0 -8 12 2', '#FFFFFF', 2, 0.7)
        a.end()


def roe(a, x=0, y=38, k=1):
    heap(a, x, y, 27 * k, 11 * k, int(17 * k), lambda u, v, i: bead(a, u, v + 6, 7.5 * k, 7.5 * k, ('#FFB060', '#FF5A1E', '#C02410')))


def avocado(a, x=0, y=30):
    [crescent_slice(a, x + u, y + abs(u) * 0.2, 27, 60 + u * 1.6) for u in (-20, 0, 20)]


# Sashimi: bright petals of salmon, dark dominoes of tuna, red and white tips of clam
SALMON = ('#FFC48C', '#FF8636', '#DE5212')
TUNA = ('#F26A82', '#C01E42', '#74082A')


def petal(a):
    d = blob([(0, -44), (17, -30), (19, 0), (12, 26), (0, 31), (-12, 26), (-19, 0), (-17, -30)])
    piece(a, d, SALMON, 5, inside=lambda: [a.line(f'M-24 {v + 10}Q0 {v - 16} 24 {v + 10}', '#FFF8EC', 5, 0.95) for v in (-30, -11, 8, 27)])


def domino(a):
    piece(a, rr(-15, -36, 31, 64, 5), TUNA, 7)
    a.vol(rr(-15, -36, 31, 15, 5), ('#FF9CAC', '#EA5470', '#C01E42'), edge=3)
    a.shine('M-7 -12V14', 4, 0.55)


def tip(a):
    piece(
        a,
        blob([(4, -38), (17, -8), (15, 24), (-15, 24), (-14, -8)]),
        'white',
        5,
        inside=lambda: a.flat(el(2, -32, 26, 34), '#E8283C', 1, 5),
    )


CUT = {'salmon': (petal, -20, 20), 'tuna': (domino, 10, 0), 'surf-clam': (tip, 16, 0)}


def slices(a, x, y, fish, count=3):
    one, turn, fan = CUT[fish]
    for i in range(count):
        q = i - (count - 1) / 2
        a.group(
            f'translate({n(x + q * (19 if fan else 17))} {n(y + (abs(q) * 5 if fan else i * 3))}) rotate({n(q * fan if fan else turn)})'
        )
        one(a)
        a.end()


def wasabi(a, x, y, k=1):
    leaf(a, x - 30 * k, y + 4, 64 * k, 40 * k, -6, WEED)
    swirl(a, x, y + 4, 18 * k, ('#E4F8A8', '#A8D458', '#669A34'), 2)


def fish_board(a, fish):
    a.drop(2, -6, 108, 14)
    a.box(-106, -112, 212, 110, 90, CEDAR, r=14)
    a.vol(rr(-70, -16, 140, 7, 3), 'trim', edge=2)
    if fish == 'salmon':
        fillet(a, -22, -66, 136, SALMON, 'fish', h=20)
        slices(a, 58, -58, fish, 2)
    elif fish == 'tuna':
        block(a, -30, -52, 96, 28, TUNA, turn=8)
        slices(a, 46, -62, fish, 2)
    else:
        for x, y in ((-52, -80), (6, -88)):
            piece(
                a,
                el(x, y, 40, 31),
                ('#E8D0B0', '#A8866A', '#62483E'),
                inside=lambda: [a.line(el(x, y - 26, q, q), '#54382E', 2, 0.5) for q in (18, 30, 42)],
            )
        slices(a, 30, -54, fish)


def wakame(a, x=0, y=0, k=1):
    noodles(a, x, y, 50 * k, 22 * k, 32 * k, WEED, 7, 40)
    sesame(a, x, y - 22 * k, 32 * k, 14 * k, 12)


def crab_stick(a, x, y, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    piece(a, rr(-30, -9, 60, 19, 7), 'white', 4, inside=lambda: a.flat(rr(-32, -12, 64, 13, 0), '#F0402E', 1, 1.2))
    a.end()


def sheet(a, x, y, w=190, h=104):
    piece(
        a,
        poly([(x - w * 0.46, y - h / 2), (x + w * 0.46, y - h / 2), (x + w / 2, y + h / 2), (x - w / 2, y + h / 2)], 5),
        'nori',
        6,
        inside=lambda: specks(a, x, y, w / 2, h / 2, 60, '#6AA078', 1.6, opacity=0.4),
    )


D['nori'] = drawn(
    lambda a: [
        (a.drop(x + 2, y + 10, 32, 12), a.clay(can(x, y - 40, 31, 40, 20), 'nori', soft=8), a.shine(f'M{x - 20} {y - 18}v20', 3, 0.3))
        for x, y in ROLLS
    ]
)
D['sushi-rice'] = drawn(lambda a: [roll_top(a, x, y) for x, y in ROLLS])
for ending, colour, high in (('grill', 'rice-white', 52), ('raw', 'dough', 22), ('burnt', ('#6A5050', '#3A2A2E', '#1E1420'), 44)):
    D['sushi-rice-' + ending] = drawn(lambda a: rice(a, 0, 4, 76, high, colour))
D.update(
    {
        'tamago': on_rolls(tamago),
        'ebi': on_rolls(lambda a, x, y: prawn(a, x, y - 8, 0.72)),
        'eel': on_rolls(eel),
        'ginger': drawn(ginger),
        'fish-roe': drawn(lambda a: roe(a, k=1.36)),
        'avocado-fan': drawn(avocado),
    }
)
for name, x in (('salmon', -68), ('tuna', 0), ('surf-clam', 68)):
    D[name] = drawn(lambda a: slices(a, x, -26, name))
    D[name + '-portion'] = drawn(lambda a: (a.group('scale(.85)'), slices(a, 0, -6, name, 2), a.end()))
    D['supply-' + name] = drawn(lambda a: fish_board(a, name))
D['wasabi'] = drawn(lambda a: wasabi(a, -34, 14))
D['lemon-fan'] = drawn(lambda a: [citrus(a, x, 14, 22, 'lemon', 0.8, 4) for x in (26, 48)])
D['wakame'] = drawn(wakame)
D['crab-sticks'] = drawn(lambda a: (crab_stick(a, -14, -40, -30), crab_stick(a, 14, -26, -30)))


def tray(fill, width=142):
    def draw(a):
        a.drop(2, -2, width / 2, 10)
        a.vol(rr(-width / 2, -124, width, 122, 14), LACQUER, edge=7)
        a.hole(rr(-width / 2 + 8, -116, width - 16, 84, 9), VERMILION, edge=8)
        fill(a)
        a.vol(rr(-30, -21, 60, 8, 4), 'trim', edge=2)

    return drawn(draw)


def four(one):
    return lambda a: [one(a, x, y) for y in (-88, -54) for x in (-29, 29)]


D['supply-tamago'] = tray(four(tamago))
D['supply-ebi'] = tray(four(lambda a, x, y: (a.flat(el(x, y - 4, 32, 22), '#FFFFFF', 0.9), prawn(a, x, y - 6, 0.72))))
D['supply-eel'] = tray(four(eel))
D['supply-ginger'] = tray(lambda a: [ginger(a, x, y) for x, y in ((-18, -94), (20, -88), (-20, -60), (18, -56))])
D['supply-fish-roe'] = tray(
    lambda a: (
        a.flat(rr(-60, -114, 120, 80, 8), '#2E7A44'),
        [roe(a, x, y) for x, y in ((-22, -92), (22, -90), (-22, -58), (22, -56), (0, -72))],
    )
)
D['supply-avocado-fan'] = tray(lambda a: [avocado(a, x, y) for x, y in ((-16, -92), (16, -62))])
D['supply-wasabi'] = filled(bowl, 140, lambda a, x, y, rx, ry: wasabi(a, x, y + 8, 2.2), h=0.36)
D['supply-lemon-fan'] = heaped(bowl, 140, 6, lambda a, x, y, i: citrus(a, x, y, 26, 'lemon', 0.8, 4), h=0.36)
D['supply-crab-sticks'] = tray(lambda a: [crab_stick(a, x, y, -12) for y in (-100, -76, -52) for x in (-28, 28)])
D['supply-nori'] = drawn(
    lambda a: (
        a.drop(2, -4, 84, 12),
        a.box(-84, -130, 168, 128, 100, CEDAR, r=12),
        [sheet(a, u, -76 - i * 9, 136, 78) for i, u in enumerate((0, 4, -3, 2))],
        a.vol(rr(-14, -144, 28, 100, 3), 'paper', edge=3),
        a.ball(0, -96, 9, RED),
        a.vol(rr(-50, -20, 100, 8, 4), 'trim', edge=2),
    )
)
D['supply-wakame'] = filled(bowl, 236, lambda a, x, y, rx, ry: wakame(a, x, y + 16, 1.8), c=CEDAR, h=0.44)
D['chopsticks'] = drawn(lambda a: [a.pipe(f'M{u} 0L{u * 2 + 50} -96', VERMILION, 8) for u in (-7, 9)])
D['tossed'] = drawn(lambda a: [strand(a, f'M{x} {y}q12 -20 26 -4', WEED, 7) for x, y in ((-60, 0), (-20, -16), (24, -4))])

# Soup
D['soup-bowl'] = drawn(
    lambda a: (
        a.drop(2, 0, 44, 10),
        a.vol(basin(0, -62, 64, 56, 26), LACQUER, edge=8, highlight=[(-42, -26, 4, 11, -24, 0.5)]),
        a.vol(el(0, -62, 64, 26), BRASS, edge=2),
        a.hole(el(0, -62, 60, 23), VERMILION, edge=7),
    )
)
D['soup-bowl-filling'] = drawn(lambda a: a.clay(el(0, -59, 55, 19), 'fill', soft=6))


def soup_bits(a, y=-60, k=1):
    for u, v in ((-26, 0), (4, -5), (26, 3), (-4, 7)):
        cube(a, u * k, y + v * k, 14, 'white', u * 3)
    for u, v in ((-38, 3), (-12, -8), (14, 8), (38, -3)):
        ring_(a, u * k, y + v * k, 5, 4, GREENS)


def soup_pot(a):
    a.drop(2, -4, 140, 16, 0.4, 8)
    a.box(-134, -76, 268, 76, 34, 'paint', r=16)
    knob(a, 90, -22, 12)
    a.pipe('M-118 -176C-130 -320 130 -320 118 -176', 'trim', 10)
    a.vol(basin(0, -170, 126, 112, 48, 0.6), 'iron', edge=14, highlight=[(-84, -104, 6, 20, -24, 0.4)])
    a.vol(ring(0, -170, 128, 50, 11, 8), 'trim', edge=4, rule='evenodd')
    liquid(a, 0, -175, 116, 42, 'miso')
    soup_bits(a, -168, 2.1)


# Machines and ware
def rice_pot(a):
    a.drop(2, 146, 116, 14, 0.4, 7)
    a.vol(rr(-112, 44, 224, 106, 26), 'stone', edge=12)
    niche(a, 0, 146, 110, 56)
    a.vol(el(0, 34, 122, 50), 'trim', edge=6)
    a.vol(can(0, -8, 96, 34, 42), 'iron', edge=9)
    a.vol(ring(0, -8, 97, 44, 9, 7), 'steel', edge=3, rule='evenodd')
    a.hole(el(0, -7, 88, 37), 'iron', edge=10)


def slats(a, x, y, w, h):
    for v in range(0, h, 11):
        a.vol(rr(x, y + v, w, 11, 5), BAMBOO, edge=2, bounce=0)
    for u in (0.14, 0.5, 0.86):
        a.line(f'M{n(x + w * u)} {y}v{h}', '#FFFFFF', 2.4, 0.8)


def mat(a):
    a.drop(2, 92, 144, 12)
    a.box(-142, -90, 284, 186, 160, CEDAR, r=14)
    a.vol(rr(-100, 78, 200, 8, 4), 'trim', edge=2)
    slats(a, -122, -76, 244, 132)


def long_roll(a):
    a.drop(4, 20, 108, 14)
    a.clay(rr(-104, -44, 200, 64, 22), 'nori', soft=14)
    a.shine('M-80 -30H60', 5, 0.35)
    a.clay(el(88, -12, 20, 32), 'nori', soft=3)
    a.clay(el(89, -12, 15, 26), 'rice-white', soft=4)
    bead(a, 89, -12, 6, 9, 'lime')


def geta(a):
    a.drop(3, 62, 108, 12)
    [a.vol(rr(x - 16, 40, 32, 30, 5), 'trim', edge=4) for x in (-72, 72)]
    a.box(-112, -46, 224, 108, 92, CEDAR, r=10, inset=14)
    a.vol(rr(-114, 40, 228, 18, 7), 'trim', edge=5)


def boat(a):
    a.drop(4, 62, 170, 14)
    a.vol('M-206 -44Q-150 70 -90 70H150L172 -6Z', WALNUT, edge=8)
    a.pipe('M-150 34Q-120 54 -90 54H152', 'trim', 6)
    deck = 'M-208 -46Q-120 -70 0 -68H150L174 34H-80Q-160 26 -208 -46Z'
    a.vol(deck, CEDAR, edge=7)
    a.hole('M-170 -42Q-100 -58 0 -57H142L160 24H-78Q-140 18 -170 -42Z', CHINA, edge=6, opacity=0.4)
    for turn in (-170, -150):
        leaf(a, -96, -18, 64, 30, turn, GREENS)
    for turn in (-50, -10):
        leaf(a, 100, -14, 54, 28, turn, GREENS)


def wave_cloth(a):
    a.pipe('M-402 0H402', WALNUT, 10)
    for x in range(-396, 396, 99):
        cloth = rr(x, 2, 95, 96, 6)

        def waves():
            for row in range(3):
                for u in range(x - 24 + row % 2 * 24, x + 120, 48):
                    a.flat(el(u, 72 + row * 14, 24), INDIGO[1])
                    [a.line(el(u, 72 + row * 14, r), '#FFFFFF', 2.6, 0.9) for r in (22, 14, 6)]

        a.clay(cloth, INDIGO, soft=8, inside=waves)


def bonsai(a):
    a.drop(2, 0, 50, 8)
    a.pipe('M0 -24Q-26 -56 4 -76T-4 -112', WALNUT, 13)
    a.vol(rr(-46, -28, 92, 28, 8), INDIGO, edge=5)
    for x, y, r in ((-34, -76, 30), (34, -90, 30), (-4, -120, 36)):
        piece(a, blob(round_(x, y, r, r * 0.5, 0.12, x)), WEED)


D.update(
    {
        'soup-pot': drawn(soup_pot),
        'soup-bits': drawn(soup_bits),
        'rice-pot': drawn(rice_pot),
        'rolling-mat': drawn(mat),
        'long-roll': drawn(long_roll),
        'geta': drawn(geta),
        'sashimi-boat': drawn(boat),
        'wave-cloth': drawn(wave_cloth, 900, 400),
        'bonsai': drawn(bonsai),
    }
)
D['rice-lid'] = drawn(lambda a: wooden_lid(a, 96, 46))
D['rice-fire'] = flames(36, 38)
D['mat-nori'] = drawn(lambda a: sheet(a, 0, -10, 204, 112))
D['mat-rice'] = drawn(
    lambda a: (
        piece(a, rr(-88, -48, 176, 84, 20), 'rice-white'),
        grains(a, scatter(0, -6, 84, 38, 110)),
        capsule(a, -84, -6, 84, -6, 15, 'lime'),
    )
)
D['mat-rolled'] = drawn(
    lambda a: (
        a.drop(2, 26, 122, 10),
        a.clay(rr(-128, -24, 256, 34, 14), 'nori', soft=5),
        a.clay(rr(-118, -34, 236, 55, 16), BAMBOO, soft=14, inside=lambda: slats(a, -122, -34, 244, 55)),
    )
)
D['slice-plate'] = drawn(lambda a: (disc(a, 0, 12, 98, 8, 'trim', k=0.44), a.hole(el(0, 4, 90, 37), INDIGO, edge=5, opacity=0.4)))
D['salad-dish'] = drawn(
    lambda a: (
        disc(a, 0, 16, 82, 14, 'trim', k=0.56),
        a.clay(
            blob([(math.cos(t * math.pi / 10) * (78 - t % 2 * 9), math.sin(t * math.pi / 10) * (44 - t % 2 * 5)) for t in range(20)]),
            GINGER,
            soft=8,
        ),
    )
)
D['slate'] = drawn(
    lambda a: (a.vol(rr(-112, -58, 224, 98, 22), INDIGO, edge=6), a.hole(rr(-105, -53, 210, 82, 18), INDIGO, edge=5, opacity=0.3))
)
D['long-knife'] = drawn(lambda a: (piece(a, 'M-86 2Q-40 -20 26 -18V2Z', 'steel', 4), a.pipe('M28 -10H70', WALNUT, 14)))
D['ladle'] = drawn(
    lambda a: (a.pipe('M22 -4L96 -62', CEDAR, 10), a.vol(basin(0, -4, 32, 28, 12), CEDAR, edge=5), a.clay(el(0, -4, 27, 9), 'miso', soft=3))
)
D['ladle-stream'] = drawn(lambda a: a.pipe('M4 8Q-2 30 0 74', 'miso', 10))

save_restaurant('014-sushi', D, sys.argv[1:])
