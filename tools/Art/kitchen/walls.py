"""Room parts, all 2731 wide or free-standing."""

import random

from clay.kitchen import RAMP, Art
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import el, poly, rr
from clay.ramps import SHADE

D = {}
W = 2731
WH = 640  # wall height; its foot stands on the floor strip


def rect(a, x, y, w, h, fill, opacity=1):
    a.add(
        f'<rect x="{n(x)}" y="{n(y)}" width="{n(w)}" height="{n(h)}" fill="{fill}"'
        + (f' opacity="{n2(opacity)}"' if opacity != 1 else '')
        + '/>'
    )


def wall_base(ramp='wall'):
    a = Art(W, WH)
    L, B, Dk = RAMP[ramp]
    rect(a, 0, 0, W, WH, a.lin([(0, L), (0.55, B), (1, B)], 0, 0, 0.25, 1))
    return a


def finish(a, ramp='wall'):
    """Light falls in from the top left, the far corners stay a little darker."""
    L, B, Dk = RAMP[ramp]
    rect(a, 0, 0, W, WH, a.rad([(0, '#FFFFFF', 0.34), (1, '#FFFFFF', 0)], 0.3, 0.1, 0.75))
    rect(a, 0, 0, W, WH, a.lin([(0, Dk, 0), (0.7, Dk, 0), (1, Dk, 0.32)], 0, 0, 1, 0.35))
    return a


def wainscot(a, y=496):
    """Panelled lower wall with a rail."""
    L, B, Dk = RAMP['panel']
    rect(a, 0, y, W, WH - y, a.lin([(0, L), (0.6, B), (1, Dk)], 0, 0, 0, 1.6))
    for i in range(13):
        x = 14 + i * 210.6
        d = rr(x, y + 34, 182, WH - y - 78, 16)
        a.line(d, Dk, 8, 0.5, 2)
        a.line(d, L, 5, 0.95, 1)
        a.add(f'<path d="{d}" fill="#fff" opacity=".18"/>')
    rect(a, 0, y - 4, W, 40, Dk, 0.22)
    a.add(f'<rect x="-20" y="{y - 14}" width="{W + 40}" height="32" rx="12" fill="{a.lin([(0, L), (0.5, B), (1, Dk)], 0, 0, 0, 1)}"/>')
    skirting(a)


def skirting(a):
    L, B, Dk = RAMP['panel']
    rect(a, 0, WH - 34, W, 34, a.lin([(0, L), (0.3, B), (1, Dk)], 0, 0, 0, 1))


def plaster():
    a = wall_base()
    R = random.Random(2)
    L, B, Dk = RAMP['wall']
    for i in range(26):
        a.flat(el(R.random() * W, R.random() * 460, 90 + R.random() * 120, 26 + R.random() * 40), (L, Dk)[i % 2], 0.16, 18)
    wainscot(a)
    return finish(a)


def stripes():
    a = wall_base()
    L, B, Dk = RAMP['wall']
    for i in range(20):
        rect(a, i * 136.55, 0, 68.3, WH, L, 0.55)
    for i in range(40):
        rect(a, i * 68.28 - 2, 0, 4, WH, Dk, 0.14)
    wainscot(a)
    return finish(a)


def bricks():
    a = wall_base()
    R = random.Random(5)
    L, B, Dk = RAMP['wall']
    rect(a, 0, 0, W, WH, L, 0.7)
    for r in range(13):
        for i in range(26):
            x, y = i * 112 - 56 * (r % 2) - 10, r * 50 + 4
            q = R.random()
            a.add(
                f'<rect x="{x}" y="{y}" width="104" height="42" rx="10" fill="{Dk if q > 0.72 else B}" opacity="{0.42 if q > 0.72 else n2(0.62 + q * 0.4)}"/>'
            )
            a.add(f'<path d="M{x + 12} {y + 5}H{x + 90}" stroke="{L}" stroke-width="5" stroke-linecap="round" opacity=".55"/>')
    skirting(a)
    return finish(a)


def tiles():
    a = wall_base()
    R = random.Random(7)
    L, B, Dk = RAMP['wall']
    for r in range(8):
        for i in range(34):
            x, y = i * 82 - 20, r * 82 - 20
            q = R.random()
            a.add(
                f'<rect x="{x}" y="{y}" width="76" height="76" rx="13" fill="{L if (r + i) % 2 else B}" opacity="{n2(0.75 + q * 0.25)}"/>'
            )
            a.add(
                f'<path d="M{x + 14} {y + 9}H{x + 50}M{x + 9} {y + 14}V{y + 40}" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".55"/>'
            )
    # border row
    Lp, Bp, Dp = RAMP['paint']
    rect(a, 0, 416, W, 26, a.lin([(0, Lp), (0.5, Bp), (1, Dp)], 0, 0, 0, 1), 0.55)
    skirting(a)
    return finish(a)


def planks():
    a = wall_base()
    R = random.Random(9)
    L, B, Dk = RAMP['wall']
    for i in range(18):
        x = i * 152
        rect(a, x, 0, 152, WH, (L, B, Dk)[i * 5 % 3], (0.5, 0.2, 0.16)[i * 5 % 3])
        for k in range(3):
            gx = x + 26 + k * 44
            a.line(f'M{gx} 0C{gx + R.randint(-14, 14)} 200 {gx + R.randint(-14, 14)} 420 {gx} {WH}', Dk, 4, 0.22, 0.8)
        rect(a, x - 3, 0, 5, WH, Dk, 0.45)
        rect(a, x + 2, 0, 4, WH, L, 0.7)
    skirting(a)
    return finish(a)


def screens():
    """Paper panels in a wooden lattice."""
    a = wall_base()
    L, B, Dk = RAMP['wall']
    Lp, Bp, Dp = RAMP['bar']
    for i in range(6):
        x = i * 455.2
        rect(a, x + 16, 30, 423, WH - 60, a.rad([(0, '#FFFFFF', 0.85), (1, L, 0.6)], 0.4, 0.3, 0.8))
        for k in range(1, 4):
            a.pipe(f'M{n(x + 16 + k * 105.8)} 30V{WH - 30}', ('#E6BE93', '#C08E5F', '#8F6440'), 8)
        for k in range(1, 5):
            a.pipe(f'M{n(x + 16)} {30 + k * 116}H{n(x + 439)}', ('#E6BE93', '#C08E5F', '#8F6440'), 8)
        a.pipe(f'M{n(x)} 0V{WH}', ('#DDB083', '#AE7A4C', '#7A5233'), 26)
    a.pipe(f'M0 20H{W}', ('#DDB083', '#AE7A4C', '#7A5233'), 30)
    skirting(a)
    return finish(a)


# ---------------------------------------------------------------- floors, 2731 x 220, seen flat from the kitchen
def persp(x, t, vx=W / 2):
    """Lines run towards a point far above the middle. t: 0 at the wall .. 1 at the counter."""
    return vx + (x - vx) * (0.82 + 0.18 * t)


FH = 220


def floor_base(ramp='floor'):
    a = Art(W, FH)
    L, B, Dk = RAMP[ramp]
    rect(a, 0, 0, W, FH, a.lin([(0, Dk), (0.25, B), (1, L)], 0, 0, 0, 1))
    return a


def floor_end(a):
    rect(a, 0, 0, W, 60, a.lin([(0, SHADE, 0.28), (1, SHADE, 0)], 0, 0, 0, 1))
    return a


def boards():
    a = floor_base()
    L, B, Dk = RAMP['floor']
    R = random.Random(1)
    for i in range(-4, 30):
        x = i * 110
        p = [(persp(x, 0), 0), (persp(x + 110, 0), 0), (persp(x + 110, 1), FH), (persp(x, 1), FH)]
        a.add(
            '<path d="M'
            + 'L'.join(f'{n(q[0])} {n(q[1])}' for q in p)
            + f'Z" fill="{(L, Dk, B)[i % 3]}" opacity="{(0.3, 0.16, 0.1)[i % 3]}"/>'
        )
        a.line(f'M{n(p[0][0])} 0L{n(p[3][0])} {FH}', Dk, 5, 0.5)
        a.line(f'M{n(p[0][0] + 5)} 0L{n(p[3][0] + 5)} {FH}', L, 3, 0.5)
        y = R.choice((50, 90, 140))
        a.line(f'M{n(persp(x, y / FH))} {y}H{n(persp(x + 110, y / FH))}', Dk, 4, 0.45)
    return floor_end(a)


def checker():
    a = floor_base()
    L, B, Dk = RAMP['floor']
    ys = [0, 34, 78, 134, FH + 2]
    for r in range(4):
        for i in range(-4, 24):
            if (i + r) % 2:
                continue
            x = i * 150
            t0, t1 = ys[r] / FH, ys[r + 1] / FH
            a.add(
                f'<path d="M{n(persp(x, t0))} {ys[r]}H{n(persp(x + 150, t0))}L{n(persp(x + 150, t1))} {ys[r + 1]}H{n(persp(x, t1))}Z" fill="#FFF8EA" opacity=".62"/>'
            )
    return floor_end(a)


def slabs():
    a = floor_base()
    L, B, Dk = RAMP['floor']
    R = random.Random(3)
    ys = [0, 40, 94, 158, FH + 8]
    for r in range(4):
        x = -500
        while x < W + 500:
            w = 190 + R.random() * 120
            t0, t1 = (ys[r] + 4) / FH, (ys[r + 1] - 4) / FH
            d = poly(
                [
                    (persp(x + 5, t0), ys[r] + 4),
                    (persp(x + w - 5, t0), ys[r] + 4),
                    (persp(x + w - 5, t1), ys[r + 1] - 4),
                    (persp(x + 5, t1), ys[r + 1] - 4),
                ],
                14,
            )
            a.add(f'<path d="{d}" fill="{(L, B, Dk)[int(R.random() * 2.3)]}" opacity=".55"/>')
            a.line(f'M{n(persp(x + 22, t0))} {ys[r] + 8}H{n(persp(x + w - 30, t0))}', '#fff', 4, 0.35, 1)
            x += w
    return floor_end(a)


# ---------------------------------------------------------------- serving counter and work table
def counter():
    """Top where the guests lean, rounded edge, panelled side towards the kitchen."""
    H = 196
    a = Art(W, H)
    L, B, Dk = RAMP['bar']
    Lp, Bp, Dp = RAMP['paint']
    rect(a, 0, 104, W, 82, a.lin([(0, Dp), (0.25, Bp), (1, Bp)], 0, 0, 0, 1))
    for i in range(13):
        x = 12 + i * 210.6
        d = rr(x, 117, 186, 52, 16)
        a.line(d, Dp, 9, 0.6, 2.4)
        a.vol(d, 'paint', edge=9, flat=0.6, light=0.9)
        a.line(rr(x + 13, 128, 160, 29, 9), Lp, 2.6, 0.55)
        a.ball(x + 198.3, 143, 7, 'honey')
    rect(a, 0, 176, W, 12, Dp, 0.8)
    rect(a, 0, 98, W, 30, a.lin([(0, SHADE, 0.45), (1, SHADE, 0)], 0, 0, 0, 1))
    rect(a, 0, 0, W, 76, a.lin([(0, B), (0.3, L), (1, L)], 0, 0, 0, 1))
    R = random.Random(4)
    for y in (14, 30, 50, 66):
        a.line(
            'M0 %d' % y
            + ''.join(
                f'C{n(i * 280 + 90)} {n(y + R.uniform(-6, 6))} {n(i * 280 + 190)} {n(y + R.uniform(-6, 6))} {n(i * 280 + 280)} {y}'
                for i in range(10)
            ),
            Dk,
            4,
            0.2,
            0.8,
        )
    rect(a, 0, 4, W, 5, '#FFFFFF', 0.35)
    a.add(
        f'<rect x="-30" y="70" width="{W + 60}" height="40" rx="18" fill="{a.lin([(0, "#FFFFFF"), (0.12, L), (0.5, B), (1, Dk)], 0, 0, 0, 1)}"/>'
    )
    a.line(f'M0 79H{W}', '#fff', 6, 0.55, 2)
    return {'counter': a}


def bench(kind):
    """Work table from the counter's foot to the lower edge of the view: lit from the left, darker towards the cook."""
    H = 640
    a = Art(W, H)
    L, B, Dk = RAMP['bench']
    R = random.Random(6)
    rect(a, 0, 0, W, H, a.lin([(0, B), (0.3, L), (1, B)], 0, 0, 0.12, 1))
    if kind == 'wood':
        for i, y in enumerate(range(0, H, 106)):
            rect(a, 0, y, W, 106, (L, Dk, B)[i % 3], (0.4, 0.16, 0.5)[i % 3])
            ends = sorted(R.uniform(200, W - 100) for k in range(2))
            for k in range(5):
                yy = y + 14 + k * 20
                wave = ''.join(
                    f'C{n(j * 390 + 130)} {n(yy + R.uniform(-11, 11))} {n(j * 390 + 260)} {n(yy + R.uniform(-11, 11))} {n(j * 390 + 390)} {yy}'
                    for j in range(7)
                )
                a.line(f'M0 {yy}{wave}', Dk, R.uniform(2, 5), 0.3, 0.8)
            for x in ends[:1]:
                [a.line(el(x + 170, y + 52, r * 2.6, r), Dk, 3, 0.34, 0.8) for r in (5, 12, 20)]
            for x in ends:
                a.line(f'M{n(x)} {y}v106', Dk, 5, 0.6)
                a.line(f'M{n(x + 5)} {y + 4}v98', '#FFFFFF', 3, 0.4)
            a.line(f'M0 {y}H{W}', Dk, 6, 0.7)
            a.line(f'M0 {y + 6}H{W}', '#FFFFFF', 4, 0.5)
    elif kind == 'marble':
        for i in range(22):
            x, y = i * 149 % W - 160, i * 271 % H - 40
            vein = f'M{n(x)} {n(y)}' + ''.join(
                f'q{n(R.uniform(20, 60))} {n(R.uniform(-6, 34))} {n(R.uniform(70, 130))} {n(R.uniform(10, 60))}' for j in range(4)
            )
            a.line(vein, Dk, R.uniform(16, 40), 0.13, 10)
            a.line(vein, Dk, R.uniform(1.6, 3.4), 0.34, 0.8)
            a.line(vein, '#FFFFFF', 7, 0.34, 3, 'round')
    elif kind == 'tile':
        ys = [0, 92, 192, 300, 416, 540, 672]
        for r, y in enumerate(ys[:-1]):
            h = ys[r + 1] - y
            for i in range(-3, 22):
                at = lambda x, v: W / 2 + (x - W / 2) * (0.9 + 0.1 * v / H)
                x = i * 170
                d = poly(
                    [
                        (at(x, y) + 4, y + 4),
                        (at(x + 170, y) - 4, y + 4),
                        (at(x + 170, y + h) - 4, y + h - 4),
                        (at(x, y + h) + 4, y + h - 4),
                    ],
                    14,
                )
                odd = (i + r) % 2
                a.add(
                    f'<path d="{d}" fill="{a.lin([(0, L), (1, B)], 0, 0, 0.4, 1) if odd else a.lin([(0, B), (1, Dk)], 0, 0, 0.6, 3)}" opacity="{0.95 if odd else 0.6}"/>'
                )
                a.line(f'M{n(at(x, y) + 20)} {y + 11}H{n(at(x + 170, y) - 34)}', '#FFFFFF', 5, 0.6, 1)
    rect(a, 0, 0, W, H, a.rad([(0, '#FFFFFF', 0.34), (1, '#FFFFFF', 0)], 0.34, 0.26, 0.5))
    rect(a, 0, H * 0.45, W, H * 0.55, a.lin([(0, Dk, 0), (1, Dk, 0.34)], 0, 0, 0, 1))
    rect(a, 0, 0, W, 84, a.lin([(0, SHADE, 0.42), (0.4, SHADE, 0.16), (1, SHADE, 0)], 0, 0, 0, 1))
    return a


for k, f in (
    ('wall-plaster', plaster),
    ('wall-stripes', stripes),
    ('wall-brick', bricks),
    ('wall-tile', tiles),
    ('wall-planks', planks),
    ('wall-screens', screens),
    ('floor-boards', boards),
    ('floor-checker', checker),
    ('floor-slabs', slabs),
):
    D[k] = f()
D.update(counter())
for k in ('wood', 'marble', 'tile'):
    D['bench-' + k] = bench(k)
