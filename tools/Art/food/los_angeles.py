"""Los Angeles: cupcake bakery, steak house, seafood restaurant."""

import math

from clay.food import Food, around, lerp, ramp
from clay.numbers import tenths as n
from clay.outlines import blob, el, rr
from clay.ramps import SHADE
from food.shapes import (
    bead,
    blueberry,
    can2,
    capsule,
    cherry,
    citrus,
    cob,
    crescent_slice,
    crumbs,
    cube,
    dice,
    fish,
    frill,
    glaze,
    grooves,
    hsh,
    leaf,
    mushroom,
    parsley,
    pour,
    prawn,
    roast,
    scatter,
    slice_of,
    spear,
    strawberry,
    swirl,
    wedge,
)
from food.ware import basket, board, bowl, chest, crate, embed, liquid, pot

D = {}

# ---------------------------------------------------------------- steak house
TBONE = [
    (-76, 2),
    (-70, -36),
    (-36, -62),
    (2, -58),
    (26, -66),
    (62, -56),
    (82, -20),
    (72, 18),
    (46, 36),
    (18, 54),
    (-14, 68),
    (-50, 56),
    (-72, 32),
]


def steak(raw=False):
    a = Food()
    X, Y, S = -4, -14, 0.97
    p = around(X, Y, TBONE, 0.66, -4, S)
    fat, meat = ('raw-fat', 'red-meat') if raw else ('fat', 'sear')

    def marks():
        if raw:
            for d in (
                'M-58 -22q12 -12 24 -2t22 -4',
                'M-52 2q14 8 26 -2t18 6',
                'M-34 18q12 -8 26 0',
                'M34 -38q12 4 18 14t14 4',
                'M26 -4q12 2 18 12',
                'M-26 -40q10 6 16 -2',
                'M44 -8 q8 2 14 -4',
            ):
                a.line(d, '#FFD9CE', 4.2, 0.8, 0.6)
        else:
            a.flat(el(X - 20, Y - 14, 50, 20), '#F2A661', 0.5, 12)
            grooves(a, X, Y, 0, 70, 7, 34, width=8.5, step=26)

    def crust():
        if not raw:
            grooves(a, X, Y + 34, 0, 30, 9, 0, width=5, opacity=0.3, step=18)

    a.slab(p, 17, fat, ('#FF9C92', '#DB4A52', '#9E2440') if raw else 'crust', soft=7, light=0.8, around_side=crust)
    a.clay(blob(lerp(p, X + 2, Y - 1, 0.885)), meat, soft=13, inside=marks, light=0.5, shade=0.6, rim=0.05)
    b = blob(
        around(
            X + 2,
            Y - 1,
            [
                (-30, -56),
                (-2, -52),
                (24, -58),
                (44, -54),
                (46, -42),
                (20, -40),
                (10, -30),
                (12, -4),
                (18, 22),
                (12, 32),
                (2, 26),
                (-2, 0),
                (-6, -28),
                (-14, -40),
                (-32, -44),
            ],
            0.66,
            -4,
            S,
        )
    )
    a.cast(b, 1.5, 3.2, 2, 0.45)
    a.clay(b, 'bone', soft=6, shade=0.7, light=0.9, rim=0.15)
    a.gloss(X - 48, Y - 16, 14, 5, -36, 0.62)
    a.gloss(X - 30, Y - 26, 5, 2.8, -20, 0.5)
    a.gloss(X + 55, Y - 20, 9, 3.2, 42, 0.5)
    return a


D['steak'] = steak()
D['steak-raw'] = steak(True)


def corn():
    a = Food()
    leaf(a, 20, -36, 74, 17, -100, 'lime')
    leaf(a, 58, -30, 70, 17, -38, 'herb')
    cob(a, 46, -64, 112, 26, -68)
    return a


D['corn'] = corn()


def mushrooms():
    a = Food()
    pour(
        a,
        [
            (-70, -16),
            (-60, -38),
            (-34, -46),
            (-8, -38),
            (10, -30),
            (30, -22),
            (34, -6),
            (24, 6),
            (16, 12),
            (14, 26),
            (5, 31),
            (-4, 24),
            (-8, 14),
            (-22, 14),
            (-30, 24),
            (-34, 40),
            (-43, 44),
            (-52, 36),
            (-52, 18),
            (-66, 6),
        ],
        'gravy',
        soft=9,
    )
    for x, y, s, t in ((10, -26, 15, 40), (-32, -10, 26, -14), (14, 8, 11, -50)):
        mushroom(a, x, y, s, t)
    for i, (x, y) in enumerate(((-64, -10), (-14, -34), (26, -14), (-44, 22), (-18, 6), (2, 14))):
        parsley(a, x, y, 7, i)
    return a


D['mushrooms'] = mushrooms()

CHOP = [(-38, 4), (-34, -18), (-14, -29), (12, -28), (32, -16), (38, 3), (28, 19), (4, 27), (-22, 23)]


def chop(a, x, y, s, flip, raw):
    f = -1 if flip else 1
    m = lambda q: [(x + f * s * u, y + s * v) for u, v in q]
    (x0, y0), (x1, y1) = m([(14, -14), (52, -84)])
    capsule(a, x0, y0, x1, y1, 13 * s, 'bone', -7 * f, 11 * s)
    bead(a, x1 + f * 3, y1 - 2, 8 * s, 7 * s, 'bone')
    p = m(CHOP)
    fat, meat = ('raw-fat', ('#FF9C94', '#E5505A', '#AE2B48')) if raw else ('fat', ('#E39A62', '#AF5E3B', '#642A26'))
    a.slab(p, 14 * s, fat, ('#FFB0A4', '#E0616A', '#A02C48') if raw else 'crust', soft=6, light=0.8, shadow=0.45)

    def marks():
        if raw:
            a.line(f'M{n(x - 18 * s)} {n(y - 6 * s)}q{n(12 * s)} {n(-8 * s)} {n(22 * s)} 0t{n(14 * s)} 2', '#FFE0D8', 4 * s, 0.85, 0.6)
            a.line(f'M{n(x - 12 * s)} {n(y + 10 * s)}q{n(10 * s)} {n(-6 * s)} {n(20 * s)} 0', '#FFE0D8', 3.4 * s, 0.8, 0.6)
        else:
            a.flat(el(x - 8 * s, y - 8 * s, 24 * s, 11 * s), '#F7B377', 0.5, 6)
            grooves(a, x, y, 0, 40, 5, 32, width=6.5, step=17)

    a.clay(blob(lerp(p, x - f * 1, y + 1, 0.8)), meat, soft=9 * s, inside=marks, light=0.5, shade=0.6, rim=0.05)
    a.gloss(x - 18 * s, y - 13 * s, 9 * s, 3.2 * s, -26, 0.65)


def lamb(raw=False):
    a = Food()
    chop(a, 40, -18, 1.0, True, raw)
    chop(a, -30, 1, 1.1, False, raw)
    return a


D['lamb'] = lamb()
D['lamb-raw'] = lamb(True)


def potatoes():
    a = Food()
    for x, y, rx, ry, t, s in ((-54, -58, 25, 20, -20, 2), (-80, -32, 24, 19, 12, 3), (-36, -38, 24, 19, 0, 5)):
        roast(a, x, y, rx, ry, t, seed=s)
    for i in range(6):
        leaf(a, -60 + i * 5, -44 - i * 4, 13, 3.4, -100 + (i % 2) * 80, 'herb', False)
    return a


D['potatoes'] = potatoes()


def asparagus():
    a = Food()
    for i, (x0, y0, x1, y1) in enumerate(((56, -10, 80, -98), (70, 0, 100, -80), (82, 8, 110, -54))):
        spear(a, x0, y0, x1, y1, 15)
    return a


D['asparagus'] = asparagus()

# ---------------------------------------------------------------- seafood
TRIO = ((4, -44, 1.06, 14), (-46, -6, 1.2, -8), (44, -4, 1.16, 28))


def prawns(raw=False):
    a = Food()
    c = 'prawn-raw' if raw else 'prawn'
    b = '#FFD9D2' if raw else '#FFF1E0'
    for x, y, s, t in TRIO:
        prawn(a, x, y, s, t, c, band=b)
    return a


D['prawns'] = prawns()
D['prawns-raw'] = prawns(True)


def garlic():
    a = Food()
    for i, (x, y, s, t) in enumerate(TRIO):
        glaze(a, x, y, s, 'butter', r=25, w=13, seed=i + 3, turn=t, a0=-190, a1=-20)
    hsh(5)
    for x, y, s, t in TRIO:
        for k in range(5):
            v = math.radians(-175 + k * 34 + t)
            px, py = x + math.cos(v) * 27 * s, y + math.sin(v) * 24 * s
            if k % 2:
                parsley(a, px, py, 7, k)
            else:
                bead(a, px, py, 3.4, 2.6, 'white', 30, 0)
    return a


D['garlic'] = garlic()


def lemon():
    a = Food()
    wedge(a, 78, -46, 28, turn=28)
    wedge(a, 90, -14, 28, turn=-12)
    return a


D['lemon'] = lemon()


def whole_fish(raw=False):
    a = Food()
    fish(
        a,
        -3,
        -12,
        190,
        -7,
        'fish' if raw else 'fish-grilled',
        not raw,
        fin=('#B9D3E4', '#6F9CC0', '#43608F') if raw else ('#F0A455', '#C36A2C', '#7E361C'),
    )
    return a


D['fish'] = whole_fish()
D['fish-raw'] = whole_fish(True)


def salsa():
    a = Food()
    dice(a, 2, -12, 44, 23, 13, 36, ['corn', 'corn', 'orange', 'tomato', 'corn', 'tomato', 'lime'], 14, 4)
    for i, (x, y) in enumerate(((-22, -22), (0, -34), (20, -24), (10, -10), (-12, -8), (34, -14), (-34, -12))):
        leaf(a, x, y, 13, 5, -40 + i * 50, 'herb', False)
    return a


D['salsa'] = salsa()


def avocado():
    a = Food()
    for i in range(5):
        crescent_slice(a, 50 + i * 11, -56 + i * 9, 27, 28 + i * 9)
    return a


D['avocado'] = avocado()


def cheesecake():
    a = Food()
    slice_of(a, [('biscuit', 11), ('cheesecake', 34)], ('#FFF3C4', '#FBD890', '#DDA054'), 0, 0, 118)
    return a


D['cheesecake'] = cheesecake()


def on_cake(c, kind):
    a = Food()
    pour(
        a,
        [
            (-52, -40),
            (-30, -44),
            (4, -54),
            (38, -66),
            (58, -62),
            (56, -46),
            (50, -34),
            (44, -20),
            (37, -14),
            (30, -22),
            (20, -22),
            (12, -10),
            (4, -8),
            (-2, -18),
            (-14, -26),
            (-24, -20),
            (-31, -24),
            (-38, -32),
        ],
        c,
        soft=7,
    )
    if kind == 'berry':
        for x, y, r in ((34, -56, 12), (10, -54, 12), (46, -42, 11.5), (-12, -44, 11), (24, -40, 12.5)):
            a.flat(el(x + 1, y + r * 0.8, r, r * 0.5), SHADE, 0.3, 2)
            blueberry(a, x, y, r)
        leaf(a, 4, -62, 17, 7, -130, 'herb')
        leaf(a, 4, -62, 17, 7, -50, 'herb')
    else:
        strawberry(a, 36, -62, 16, 24, True)
        strawberry(a, 4, -56, 15, -20, True)
        strawberry(a, 24, -42, 13, 70, False)
    return a


D['blueberries'] = on_cake(('#8C7AE0', '#4B3BA0', '#2B1D66'), 'berry')
D['strawberries'] = on_cake(('#FF7C86', '#DE2444', '#9A1038'), 'straw')


# ---------------------------------------------------------------- bakery
def cupcase(a, top=-52, w0=44, w1=56):
    """Pleated paper case; its foot is at (0, 0)."""
    m = 11
    up = []
    for i in range(m + 1):
        up.append((-w1 + 2 * w1 * i / m, top - (4 if i % 2 else -1) + 5 * (1 - (2 * i / m - 1) ** 2)))
    d = (
        'M'
        + 'L'.join(f'{n(x)} {n(y)}' for x, y in up)
        + f'L{n(w0 + 1)} -6Q{n(w0)} 0 {n(w0 - 6)} 1Q0 8 {n(-w0 + 6)} 1Q{n(-w0)} 0 {n(-w0 - 1)} -6Z'
    )
    L, B, Dk = ramp('case')

    def pleats():
        for i in range(m):
            x0, x1 = -w1 + 2 * w1 * (i + 0.5) / m, -w0 + 2 * w0 * (i + 0.5) / m
            a.line(f'M{n(x0 + 3)} {n(top - 6)}L{n(x1 + 2)} 8', Dk, 4.4, 0.5, 1)
            a.line(f'M{n(x0 - 2)} {n(top - 6)}L{n(x1 - 2)} 8', '#FFFFFF', 3.6, 0.42, 0.8)

    a.clay(d, 'case', soft=9, shade=0.7, light=0.4, inside=pleats)


def cupcake(raw=False):
    a = Food()
    a.drop(3, 2, 46, 9, 0.36)
    cupcase(a)
    if raw:
        a.flat(el(0, -50, 50, 11), SHADE, 0.25, 2)
        a.clay(
            blob([(-51, -54), (-30, -63), (0, -66), (30, -63), (51, -54), (30, -45), (0, -42), (-30, -45)]),
            ('#FFF8DC', '#FCE6AE', '#E0B368'),
            soft=6,
            shade=0.6,
        )
        a.gloss(-20, -58, 14, 2.6, -6, 0.8)
        return a
    d = blob(
        [
            (-58, -54),
            (-60, -70),
            (-44, -92),
            (-16, -104),
            (16, -104),
            (45, -92),
            (60, -70),
            (58, -54),
            (36, -47),
            (12, -50),
            (-12, -46),
            (-38, -50),
        ]
    )
    a.flat(d, SHADE, 0.3, 3, ' transform="translate(0 5)"')

    def crumb():
        a.flat(el(-12, -86, 34, 13), '#FFE9B4', 0.7, 8)
        a.line('M-30 -82Q-12 -92 6 -84T34 -84', '#B5662A', 4, 0.4, 1.2)
        a.line('M-30 -80Q-12 -90 6 -82T34 -82', '#FFF0C4', 2.6, 0.7, 0.8)
        for x, y in ((-40, -64), (-18, -70), (8, -66), (30, -68), (44, -62), (-4, -58), (20, -96)):
            a.flat(el(x, y, 3, 2), '#A85C28', 0.4)

    a.clay(d, 'sponge', soft=14, shade=0.75, light=0.55, inside=crumb)
    a.gloss(-30, -88, 13, 5, -28, 0.6)
    return a


D['cupcake'] = cupcake()
D['cupcake-raw'] = cupcake(True)


def cream():
    a = Food()
    swirl(a, 0, -62, 59, 'whip', 3)
    return a


D['cream'] = cream()


def cherry_top():
    a = Food()
    a.flat(el(2, -126, 17, 6), SHADE, 0.28, 3)
    cherry(a, 0, -141, 21, stem=0.62)
    return a


D['cherry'] = cherry_top()


def choc():
    a = Food()
    pour(
        a,
        [
            (-57, -66),
            (-54, -84),
            (-36, -102),
            (-10, -110),
            (16, -109),
            (42, -98),
            (58, -80),
            (58, -64),
            (52, -52),
            (44, -56),
            (40, -68),
            (30, -68),
            (24, -54),
            (16, -48),
            (8, -54),
            (4, -66),
            (-8, -66),
            (-13, -54),
            (-20, -50),
            (-27, -56),
            (-31, -68),
            (-40, -66),
            (-46, -54),
            (-53, -54),
        ],
        'chocolate',
        soft=11,
    )
    a.gloss(26, -96, 11, 3.4, 22, 0.5)
    return a


D['glaze'] = choc()


def sugar():
    a = Food()
    crumbs(a, [p for p in scatter(0, -88, 44, 19, 26, 2)], ['sea', 'honey', 'leaf', 'white', 'tomato', 'rose'], 5.6, 10, 3)
    return a


D['sprinkles'] = sugar()


# ---------------------------------------------------------------- salad, drinks
def tomato_half(a, x, y, r, turn=0):
    a.group(f'rotate({turn} {n(x)} {n(y)})')
    a.flat(el(x + 1, y + 4, r, r * 0.86), SHADE, 0.35, 2.5)
    a.clay(el(x, y, r, r * 0.86), 'tomato', soft=r * 0.4, shade=0.7, light=0.5)
    a.gloss(x - r * 0.36, y - r * 0.36, r * 0.26, r * 0.14, -30, 0.85, r * 0.06)
    a.end()


def cucumber(a, x, y, r, k=0.8, turn=0):
    a.group(f'rotate({turn} {n(x)} {n(y)})')
    a.flat(el(x + 1, y + 4, r, r * k), SHADE, 0.35, 2.5)
    a.clay(can2(x, y, r, r * k, 4), ('#6FBF5A', '#3C8F46', '#1F6040'), soft=3)
    a.add(f'<path d="{el(x, y, r * 0.9, r * 0.9 * k)}" fill="{a.lin([(0, "#F3FBD2"), (1, "#CFE99A")], 0, 0, 1, 1)}"/>')
    for i in range(7):
        t = math.radians(i * 51)
        a.add(
            f'<ellipse cx="{n(x + math.cos(t) * r * 0.46)}" cy="{n(y + math.sin(t) * r * 0.46 * k)}" rx="{n(r * 0.13)}" ry="{n(r * 0.06)}" fill="#FFFFFF" opacity=".85" transform="rotate({n(math.degrees(t))} {n(x + math.cos(t) * r * 0.46)} {n(y + math.sin(t) * r * 0.46 * k)})"/>'
        )
    a.end()


def salad(cx=0, cy=-52, w=84):
    """Leaves heaped in a bowl whose rim is 84 half wide; (0, 0) is the bowl's foot."""
    a = Food()
    [(cx - w, cy), (cx + w, cy)]
    i = a.id('c')
    a.defs.append(
        f'<clipPath id="{i}"><path d="M{n(cx - w - 40)} {n(cy - 120)}H{n(cx + w + 40)}V{n(cy)}H{n(cx + w)}A{n(w)} {n(w * 0.42)} 0 0 1 {n(cx - w)} {n(cy)}H{n(cx - w - 40)}Z"/></clipPath>'
    )
    a.add(f'<g clip-path="url(#{i})">')
    a.flat(el(cx, cy + 2, w, w * 0.4), '#1F5A3A')
    for j, (x, y, rx, ry, c, t) in enumerate(
        (
            (-50, -10, 38, 24, 'herb', -20),
            (46, -14, 38, 24, 'lime', 18),
            (0, -26, 40, 25, 'herb', 4),
            (-66, 8, 32, 20, 'lime', -40),
            (66, 8, 32, 20, 'herb', 36),
            (-24, 4, 38, 23, 'lime', -8),
            (26, 2, 38, 23, 'herb', 14),
            (-44, 22, 32, 17, 'herb', -12),
            (44, 22, 32, 17, 'lime', 12),
            (0, 26, 36, 16, 'herb', 0),
        )
    ):
        frill(a, cx + x * w / 84, cy + y, rx, ry, c, j + 1, 8, t)
    tomato_half(a, cx - 34, cy - 14, 15, -10)
    tomato_half(a, cx + 40, cy + 0, 15, 10)
    tomato_half(a, cx - 2, cy + 15, 14)
    cucumber(a, cx + 8, cy - 20, 15, 0.78, -12)
    cucumber(a, cx - 52, cy + 10, 14, 0.74, 20)
    for x, y, t in ((22, 14, 20), (-22, -32, 50), (58, -16, 10), (-20, 10, 70)):
        cube(a, cx + x, cy + y, 14, ('#FFE7A8', '#F2BE62', '#B9762F'), t)
    for x, y in ((-10, -4), (34, -24), (50, 20), (-38, 24)):
        crumbs(a, [(cx + x, cy + y)], ['onion'], 4, 14, x)
    a.add('</g>')
    return a


D['salad'] = salad()


def garnish(kind):
    """What makes a poured drink a treat: ice, fruit on the rim, straw. (0, 0) is the glass's foot."""
    a = Food()
    if kind != 'cola':
        a.pipe('M14 -60L30 -178', 'white', 9)
        for i in range(5):
            a.line(f'M{n(18.5 + i * 2.9)} {n(-92 - i * 19)}l3 2', ('#F0523D', '#2269A8')[kind == 'ocean'], 5, 0.9)
    else:
        a.pipe('M12 -60L26 -180', 'tomato', 9)
    for x, yy, t in ((-14, -112, 10), (12, -108, 40), (-2, -96, 66)):
        a.group(opacity=0.8)
        cube(a, x, yy, 21, 'ice', t)
        a.end()
    c = {'orange': 'orange', 'cola': 'lemon', 'ocean': 'lemon'}[kind]
    citrus(a, -38, -134, 23, c, 1, 0, 12)
    if kind == 'ocean':
        cherry(a, 8, -148, 11, stem=True)
    return a


for k in ('orange', 'cola', 'ocean'):
    D['ice-' + k] = garnish(k)


S = {}


def supply(name, kind, w, fill, **opacity):
    a = Food(520, 460)
    kind(a, w, fill, **opacity)
    S['supply-' + name] = a


def pieces(art, spots, k, **opacity):
    return lambda a, x, y, rx, ry: [
        embed(a, art, x + u * rx, y + v * ry, k * (s[0] if s else 1), s[1] if len(s) > 1 else 0) for u, v, *s in spots
    ]


W = 218
supply('steak', board, W, pieces(D['steak-raw'], [(-0.36, -0.5, 1, -6), (0.42, -0.34, 1, 10), (-0.02, 0.5, 1.05, -4)], 0.62))


def corn_fill(a, x, y, rx, ry):
    for i, (u, v, t) in enumerate(
        (
            (-0.62, -0.2, -78),
            (-0.2, -0.3, -96),
            (0.24, -0.25, -84),
            (0.66, -0.15, -100),
            (-0.4, 0.3, -92),
            (0.06, 0.34, -80),
            (0.48, 0.36, -94),
        )
    ):
        leaf(a, x + u * rx, y + v * ry + 24, 50, 13, t + 24, 'lime' if i % 2 else 'herb')
        cob(a, x + u * rx, y + v * ry - 8, 78, 19, t, char=False)


supply('corn', crate, W, corn_fill)


def mush_fill(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, 'gravy')
    for u, v, s, t in ((-0.45, 0.05, 17, -30), (0.02, -0.12, 17, 14), (0.46, 0.1, 17, 40), (-0.12, 0.5, 15, -10), (0.28, 0.58, 14, 20)):
        mushroom(a, x + u * rx, y + v * ry, s, t)
    for i, (u, v) in enumerate(((-0.7, 0.2), (0.22, -0.5), (0.1, 0.3), (-0.3, -0.5), (0.7, -0.1))):
        parsley(a, x + u * rx, y + v * ry, 8, i)


supply('mushrooms', pot, W * 0.95, mush_fill)
supply('lamb', board, W, pieces(D['lamb-raw'], [(-0.4, -0.1, 1, -8), (0.34, 0.3, 1, 6)], 0.72))


def pot_fill(a, x, y, rx, ry):
    for i, (u, v) in enumerate(
        (
            (-0.55, -0.5),
            (0.0, -0.75),
            (0.55, -0.5),
            (-0.75, 0.05),
            (-0.25, -0.1),
            (0.3, -0.1),
            (0.78, 0.05),
            (-0.45, 0.45),
            (0.05, 0.5),
            (0.5, 0.42),
        )
    ):
        roast(a, x + u * rx, y + v * ry - 8, 25, 19, i * 31, seed=i)
    for i in range(5):
        leaf(a, x - 22 + i * 7, y - 12 - i * 3, 15, 4, -100 + (i % 2) * 80, 'herb', False)


supply('potatoes', basket, W * 0.93, pot_fill)


def asp_fill(a, x, y, rx, ry):
    for i in range(8):
        spear(
            a,
            x - rx * 0.8 + i * rx * 0.23,
            y + ry * 0.9 - (i % 2) * 6,
            x - rx * 0.86 + i * rx * 0.245,
            y - ry * 1.35 - (i % 3) * 7,
            20,
            'herb' if i % 2 else ('#B6E67E', '#5DB84E', '#2C7F4C'),
        )
    a.vol(rr(x - rx * 0.94, y + ry * 0.1, rx * 1.88, ry * 0.3, 7), 'tomato', edge=4)


supply('asparagus', crate, W, asp_fill)
supply('prawns', chest, W, pieces(D['prawns-raw'], [(-0.4, 0.0), (0.42, 0.1)], 0.64))


def butter_fill(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, 'butter')
    for i, (u, v) in enumerate(((-0.5, 0.2), (-0.1, -0.3), (0.3, 0.3), (0.55, -0.1), (-0.2, 0.55), (0.1, 0.0))):
        parsley(a, x + u * rx, y + v * ry, 8, i)
        bead(a, x + u * rx * 0.7 + 12, y - v * ry * 0.6 + 4, 4, 3, 'white', 20, 0)


supply('garlic', pot, W * 0.95, butter_fill, c='tomato')


def lem(a, x, y, r, t=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({t})')
    d = blob(
        [
            (-r * 1.25, 0),
            (-r * 0.95, -r * 0.42),
            (-r * 0.3, -r * 0.9),
            (r * 0.5, -r * 0.82),
            (r * 1.02, -r * 0.32),
            (r * 1.2, 0),
            (r * 0.98, r * 0.4),
            (r * 0.3, r * 0.88),
            (-r * 0.5, r * 0.82),
            (-r * 0.96, r * 0.4),
        ]
    )
    a.flat(d, SHADE, 0.3, 3, ' transform="translate(1 5)"')
    a.clay(d, 'lemon', soft=r * 0.5, shade=0.75, light=0.6)
    a.gloss(-r * 0.4, -r * 0.42, r * 0.32, r * 0.15, -24, 0.7)
    a.end()


def lemon_fill(a, x, y, rx, ry):
    for u, v, t in (
        (-0.55, -0.55, -20),
        (0.1, -0.8, 10),
        (0.62, -0.5, 30),
        (-0.7, 0.1, 14),
        (0.72, 0.14, -16),
        (-0.2, -0.1, -30),
        (0.34, 0.0, 12),
    ):
        lem(a, x + u * rx, y + v * ry - 8, 24, t)
    citrus(a, x - rx * 0.34, y + ry * 0.3, 24, k=0.8)
    wedge(a, x + rx * 0.24, y + ry * 0.5, 26, turn=-8)


supply('lemon', basket, W * 0.93, lemon_fill)
supply('fish', chest, W, pieces(D['fish-raw'], [(0.02, -0.42, 1, 4), (-0.02, 0.3, 1, -3)], 0.78))


def salsa_fill(a, x, y, rx, ry):
    a.flat(el(x, y + 4, rx, ry), '#C23A2E')
    dice(a, x, y + ry * 0.05, rx * 0.9, ry * 0.78, 26, 62, ['corn', 'corn', 'orange', 'tomato', 'corn', 'tomato', 'lime'], 15, 2)
    for i, (u, v) in enumerate(((-0.4, -0.4), (0.1, -0.9), (0.5, -0.2), (-0.1, 0.2), (-0.6, 0.2), (0.3, 0.5))):
        leaf(a, x + u * rx, y + v * ry - 14, 16, 6, -40 + i * 50, 'herb', False)


supply('salsa', bowl, W * 0.9, salsa_fill)


def avo_half(a, x, y, s, t, stone=True):
    a.group(f'translate({n(x)} {n(y)}) rotate({t})')
    d = f'M0 {n(-s * 1.1)}C{n(s * 0.5)} {n(-s * 1.1)} {n(s * 0.5)} {n(-s * 0.4)} {n(s * 0.78)} {n(s * 0.16)}C{n(s * 1.02)} {n(s * 0.78)} {n(s * 0.5)} {n(s * 1.06)} 0 {n(s * 1.06)}C{n(-s * 0.5)} {n(s * 1.06)} {n(-s * 1.02)} {n(s * 0.78)} {n(-s * 0.78)} {n(s * 0.16)}C{n(-s * 0.5)} {n(-s * 0.4)} {n(-s * 0.5)} {n(-s * 1.1)} 0 {n(-s * 1.1)}Z'
    a.flat(d, SHADE, 0.32, 3, ' transform="translate(1 5)"')
    a.clay(d, ('#6E9E4A', '#3F6F38', '#23452E'), soft=s * 0.3)
    if stone is not None:
        a.group('scale(.88)')
        a.add(f'<path d="{d}" fill="{a.rad([(0, "#FBF6B4"), (0.55, "#E6E98A"), (1, "#9CCB52")], 0.5, 0.62, 0.62)}"/>')
        a.end()
        if stone:
            a.ball(0, s * 0.36, s * 0.42, ('#D39A64', '#9A5F36', '#5A3320'))
        else:
            a.hole(el(0, s * 0.36, s * 0.4), ('#F6F2A8', '#D8DC78', '#A9B850'), edge=s * 0.14, opacity=0.35)
    a.end()


def avo_fill(a, x, y, rx, ry):
    for u, v, t, st in (
        (-0.7, -0.5, -14, None),
        (-0.2, -0.62, 8, None),
        (0.3, -0.55, -8, None),
        (0.74, -0.45, 18, None),
        (-0.48, 0.2, -16, True),
        (0.04, 0.24, 4, False),
        (0.55, 0.2, 16, True),
    ):
        avo_half(a, x + u * rx, y + v * ry - 4, 29, t, st)


supply('avocado', crate, W, avo_fill)


def berry_fill(a, x, y, rx, ry):
    for i, (u, v) in enumerate(scatter(0, 0, 0.86, 0.8, 22, 3)):
        r = 15
        a.flat(el(x + u * rx + 1, y + v * ry - 2, r, r * 0.6), SHADE, 0.3, 2)
        blueberry(a, x + u * rx, y + v * ry - 14 * (1 - u * u) - 4, r)
    leaf(a, x - 4, y - 34, 20, 8, -140)
    leaf(a, x - 4, y - 34, 20, 8, -40)


supply('blueberries', bowl, W * 0.84, berry_fill)


def straw_fill(a, x, y, rx, ry):
    for i, (u, v) in enumerate(
        (
            (-0.5, -0.6),
            (0.05, -0.85),
            (0.55, -0.6),
            (-0.78, 0.0),
            (-0.26, -0.15),
            (0.28, -0.12),
            (0.8, 0.02),
            (-0.5, 0.5),
            (0.02, 0.5),
            (0.52, 0.46),
        )
    ):
        strawberry(a, x + u * rx, y + v * ry - 10, 20, -30 + i * 37 % 70, i % 3 != 1)


supply('strawberries', basket, W * 0.94, straw_fill)
B = 262


def batter(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, 'vanilla')


supply('cupcake', bowl, B, batter, c='steel')


def cream_fill(a, x, y, rx, ry):
    a.flat(el(x, y + 8, rx, ry), ramp('whip')[2])
    swirl(a, x, y + ry * 0.96, rx * 0.93, 'whip', 3, 0.5, lobes=6)


supply('cream', bowl, B, cream_fill, c='steel')


def cherry_fill(a, x, y, rx, ry):
    for i, (u, v) in enumerate(
        (
            (-0.6, -0.5),
            (-0.1, -0.78),
            (0.42, -0.66),
            (0.78, -0.2),
            (-0.84, 0.0),
            (-0.36, -0.12),
            (0.16, -0.2),
            (0.56, 0.12),
            (-0.6, 0.45),
            (-0.12, 0.42),
            (0.3, 0.52),
        )
    ):
        cherry(a, x + u * rx, y + v * ry - 8, 25, stem=i % 3 != 2)


supply('cherry', basket, B * 0.98, cherry_fill)
supply('glaze', pot, B * 1.02, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, 'chocolate'), c=('#FFC09A', '#E08552', '#9A4A2C'))


def sugar_fill(a, x, y, rx, ry):
    a.flat(el(x, y + 6, rx, ry), '#F59AB8')
    a.clay(
        blob(
            [
                (x - rx, y + 8),
                (x - rx * 0.6, y - ry * 0.7),
                (x, y - ry * 1.35),
                (x + rx * 0.6, y - ry * 0.7),
                (x + rx, y + 8),
                (x, y + ry * 1.1),
            ]
        ),
        ('#FFD3E0', '#F59AB8', '#B85A88'),
        soft=14,
    )
    crumbs(
        a,
        [(u, v - 22 * max(0, 1 - ((u - x) / rx) ** 2)) for u, v in scatter(x, y + 4, rx * 0.94, ry * 0.86, 120, 5)],
        ['sea', 'honey', 'leaf', 'white', 'tomato', 'rose', 'plum'],
        7,
        13,
        3,
    )


supply('sprinkles', bowl, B * 0.96, sugar_fill)


def salad_bowl():
    a = Food()
    bowl(a, 184, lambda *v: None, c='walnut', h=0.46, foot=0.5)
    return a


D['salad-bowl'] = salad_bowl()
D['salad'] = salad(0, -184 * 0.46 - 1, 82)


def orange_fill(a, x, y, rx, ry):
    for u, v in (
        (-0.62, -0.5),
        (0, -0.78),
        (0.62, -0.5),
        (-0.8, 0.1),
        (-0.26, -0.06),
        (0.3, -0.04),
        (0.8, 0.12),
        (-0.5, 0.5),
        (0.04, 0.54),
        (0.56, 0.5),
    ):
        px, py = x + u * rx, y + v * ry - 10
        a.flat(el(px + 1, py + 18, 22, 12), SHADE, 0.3, 3)
        a.clay(el(px, py, 25, 24), 'orange', soft=13, shade=0.75)
        a.gloss(px - 9, py - 11, 7, 4, -30, 0.8, 0.8)
        a.flat(el(px + 5, py - 15, 3, 2), '#5E8A2E')
    leaf(a, x - 6, y - 50, 26, 10, -150)
    leaf(a, x + rx * 0.6, y - 34, 26, 10, -30)


supply('oranges', crate, 250, orange_fill)

# ---------------------------------------------------------------- order on the plate: 2 behind the main food, 5 the main food, 6 and 7 on top of it
Z = dict(
    corn=2,
    potatoes=2,
    asparagus=3,
    lemon=3,
    avocado=2,
    cream=6,
    glaze=6,
    mushrooms=7,
    garlic=7,
    salsa=7,
    cherry=7,
    sprinkles=7,
    blueberries=7,
    strawberries=7,
)
for k, v in D.items():
    if not k.endswith(('-raw', '-bowl')) and not k.startswith('ice-'):
        v.z = Z.get(k, 5)
