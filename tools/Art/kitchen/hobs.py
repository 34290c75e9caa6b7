import math
import random

from clay.kitchen import RAMP, Art
from clay.numbers import tenths as n
from clay.outlines import blob, el, puff, ring, rr, tub
from kitchen.parts import dial, foot, glass, handle, knob, lamp

D = {}


def flame_ring(a, cx, cy, rx, ry, k=14, h=26, ramp=('#BFF0FF', '#4BB4F2', '#2B62D9')):
    """Small gas flames on an ellipse, the far ones first."""
    L, B, Dk = ramp
    t = sorted(range(k), key=lambda i: math.sin(i * 2 * math.pi / k))
    for i in t:
        ang = i * 2 * math.pi / k
        x, y = cx + math.cos(ang) * rx, cy + math.sin(ang) * ry
        w, hh = 11, h * (0.9 + 0.2 * ((i * 7) % 3) / 2)
        d = f'M{n(x - w)} {n(y)}C{n(x - w)} {n(y - hh * 0.5)} {n(x - 2)} {n(y - hh * 0.5)} {n(x)} {n(y - hh)}C{n(x + 3)} {n(y - hh * 0.5)} {n(x + w)} {n(y - hh * 0.5)} {n(x + w)} {n(y)}C{n(x + w)} {n(y + 9)} {n(x - w)} {n(y + 9)} {n(x - w)} {n(y)}Z'
        a.flat(d, a.lin([(0, L), (0.5, B), (1, Dk)], 0, 0, 0, 1), 0.95)
        a.flat(
            f'M{n(x - w * 0.4)} {n(y + 2)}Q{n(x - w * 0.3)} {n(y - hh * 0.35)} {n(x)} {n(y - hh * 0.5)}Q{n(x + w * 0.3)} {n(y - hh * 0.35)} {n(x + w * 0.4)} {n(y + 2)}Z',
            '#fff',
            0.75,
            1,
        )


def stove():
    W, H = 360, 270
    a = Art(W, H)
    a.shadow(W / 2, H - 20, W * 0.46, 16, 0.34)
    foot(a, 62, H - 34)
    foot(a, W - 62, H - 34)
    a.vol(puff(14, 70, W - 28, H - 96, 38, 3), 'paint', edge=14)
    a.vol(rr(14, 18, W - 28, 178, 46), 'trim', edge=12, flat=0.35)
    # burner
    a.hole(el(W / 2, 104, 132, 66), 'iron', edge=14)
    a.vol(ring(W / 2, 106, 74, 36, 20, 11), ('#B5ABD0', '#6F6391', '#3B3060'), edge=5, rule='evenodd')
    a.ball(W / 2, 104, 30, ('#8B7DAE', '#56497A', '#2F2450'), 15)
    for s in (-1, 1):
        for q in (-1, 1):
            a.line(f'M{W / 2 + s * 62} {104 + q * 30 + 5}L{W / 2 + s * 132} {104 + q * 58 + 5}', '#2B2145', 14, 0.4, 3)
            a.pipe(f'M{W / 2 + s * 56} {104 + q * 27}L{W / 2 + s * 124} {104 + q * 55}', ('#B5ABD0', '#6F6391', '#3B3060'), 14)
    knob(a, 70, 220, 17, turn=-40)
    lamp(a, W - 70, 220, 8, 'honey')
    handle(a, W / 2 - 60, 212, 120, 'trim', 15)
    f = Art(W, H)
    f.flat(el(W / 2, 106, 112, 54), f.rad([(0, '#8FE0F0', 0.75), (1, '#35A9D8', 0)]), 1)
    flame_ring(f, W / 2, 106, 84, 40)
    return {'stove': a, 'stove-flame': f}


def pan():
    W, H = 380, 190
    a = Art(W, H)
    cx, cy, rx, ry = 142, 82, 128, 70
    a.shadow(cx + 6, cy + 52, rx * 0.95, ry * 0.62, 0.3, 9)
    # handle to the lower right
    h = f'M{cx + 98} {cy + 40}L{cx + 206} {cy + 78}'
    a.line(h, '#2B2145', 32)
    a.pipe(h, 'iron', 30)
    a.pipe(f'M{cx + 88} {cy + 36}L{cx + 126} {cy + 50}', 'trim', 26)
    a.flat(el(cx + 204, cy + 77, 5, 4), '#2B2145', 0.8)
    a.vol(tub(cx, cy, rx, rx * 0.84, 34, ry, 20), 'iron', edge=12, flat=0.7)
    a.vol(el(cx, cy, rx, ry), 'trim', edge=6, flat=0.8)
    a.hole(el(cx, cy + 1, rx - 9, ry - 7), 'iron', edge=20)
    a.flat(el(cx + 2, cy + 10, rx * 0.72, ry * 0.64), a.rad([(0, '#8478A8', 0.55), (1, '#4A3F69', 0)]), 1)
    hot = Art(W, H)
    hot.flat(el(cx, cy + 5, rx * 0.84, ry * 0.8), hot.rad([(0, '#FFD978', 0.75), (0.6, '#FF8A40', 0.45), (1, '#F0523D', 0)]), 1)
    oil = Art(W, H)
    d = blob(
        [
            (cx - 86, cy + 6),
            (cx - 50, cy - 34),
            (cx + 10, cy - 40),
            (cx + 70, cy - 28),
            (cx + 94, cy + 8),
            (cx + 60, cy + 42),
            (cx - 10, cy + 50),
            (cx - 66, cy + 38),
        ]
    )
    oil.vol(d, 'oil', edge=8, flat=0.6, highlight=[(cx - 40, cy - 18, 28, 8, -18, 0.7)])
    R = random.Random(2)
    for i in range(9):
        t = i * 0.7
        q = 0.35 + 0.5 * R.random()
        oil.ball(cx + math.cos(t) * 74 * q, cy + 6 + math.sin(t) * 34 * q, 4 + R.random() * 5, ('#FFFBE0', '#FFE58A', '#E9A93A'))
    lid = Art(W, H, 0, -60)

    dome = f'M{cx - rx + 4} {cy}C{cx - rx + 8} {cy - 86} {cx - 60} {cy - 106} {cx} {cy - 106}C{cx + 60} {cy - 106} {cx + rx - 8} {cy - 86} {cx + rx - 4} {cy}A{rx - 4} {ry - 4} 0 0 1 {cx - rx + 4} {cy}Z'
    glass(
        lid,
        dome,
        12,
        0.42,
        '#DDF3FB',
        [
            f'M{cx - 86} {cy - 20}C{cx - 80} {cy - 64} {cx - 50} {cy - 86} {cx - 24} {cy - 90}C{cx - 52} {cy - 70} {cx - 66} {cy - 44} {cx - 68} {cy - 14}Z'
        ],
    )
    lid.vol(ring(cx, cy, rx, ry, 9, 8), 'trim', edge=5, rule='evenodd')
    lid.cast(el(cx, cy - 110, 20, 14), 1, 8, 3, 0.3)
    lid.ball(cx, cy - 112, 21, 'paint', 16)
    return {'pan': a, 'pan-heat': hot, 'pan-oil': oil, 'pan-lid': lid}


def soup(a, cx, cy, rx, ry, ramp, bits=()):
    L, B, Dk = RAMP[ramp] if isinstance(ramp, str) else ramp
    a.vol(
        el(cx, cy, rx, ry),
        ramp,
        edge=10,
        flat=0.5,
        dark=0.45,
        bounce=0,
        highlight=[(cx - rx * 0.45, cy - ry * 0.4, rx * 0.26, ry * 0.14, -12, 0.5)],
    )
    for x, y, r, c in bits:
        a.ball(cx + x * rx, cy + y * ry, r, c, r * 0.7)


FILL = ('#FFC06E', '#F58A33', '#C2551C')  # every filling uses this ramp: swap it for other soups, juices, dough
RAMP['fill'] = FILL


def pot():
    W, H = 340, 300
    a = Art(W, H)
    cx, cy, rx, ry = 170, 86, 122, 58
    a.shadow(cx, H - 28, 118, 24, 0.34)
    for s in (-1, 1):
        h = f'M{cx + s * 112} {cy + 34}C{cx + s * 160} {cy + 24} {cx + s * 160} {cy + 84} {cx + s * 110} {cy + 78}'
        a.line(h, '#3a1d4d', 20, 0.25, 4)
        a.pipe(h, 'trim', 20)
    a.vol(tub(cx, cy, rx, rx * 0.93, 150, ry, 40), 'paint', edge=18, flat=0.6, highlight=[(cx - 76, cy + 92, 12, 40, 6, 0.35)])
    a.line(
        f'M{cx - rx + 3} {cy + 26}C{cx - rx * 0.7} {cy + ry + 36} {cx + rx * 0.7} {cy + ry + 36} {cx + rx - 3} {cy + 26}',
        '#fff',
        4,
        0.25,
        1.5,
    )
    a.vol(ring(cx, cy, rx + 5, ry + 4, 15, 11), 'trim', edge=6, rule='evenodd', flat=0.7)
    a.hole(el(cx, cy + 1, rx - 10, ry - 7), 'iron', edge=18)
    f = Art(W, H)
    c = f.clip(el(cx, cy + 1, rx - 10, ry - 7))
    f.add(f'<g clip-path="{c}">')
    soup(f, cx, cy + 13, rx - 10, ry - 8, 'fill')
    f.add('</g>')
    b = Art(W, H)
    R = random.Random(5)
    for i in range(11):
        t, q = i * 1.9, 0.2 + 0.62 * R.random()
        r = 6 + R.random() * 7
        x, y = cx + math.cos(t) * (rx - 20) * q, cy + 12 + math.sin(t) * (ry - 16) * q
        b.flat(el(x, y, r, r * 0.7), '#fff', 0.35)
        b.line(f'M{n(x - r * 0.7)} {n(y - r * 0.1)}A{n(r)} {n(r * 0.7)} 0 0 1 {n(x + r * 0.4)} {n(y - r * 0.55)}', '#fff', 2.4, 0.8)
    lid = Art(W, H, 0, -30)
    lid.vol(
        f'M{cx - rx - 8} {cy}C{cx - rx + 6} {cy - 58} {cx - 52} {cy - 76} {cx} {cy - 76}C{cx + 52} {cy - 76} {cx + rx - 6} {cy - 58} {cx + rx + 8} {cy}A{rx + 8} {ry + 6} 0 0 1 {cx - rx - 8} {cy}Z',
        'paint',
        edge=16,
        flat=0.6,
        highlight=[(cx - 58, cy - 34, 36, 12, -24, 0.5)],
    )
    lid.line(f'M{cx - rx - 4} {cy + 6}A{rx + 6} {ry + 4} 0 0 0 {cx + rx + 4} {cy + 6}', '#F1F4F9', 7, 0.9)
    lid.cast(el(cx, cy - 74, 30, 16), 1, 10, 4, 0.35)
    lid.ball(cx, cy - 80, 28, 'trim', 19)
    return {'pot': a, 'pot-filling': f, 'pot-boil': b, 'pot-lid': lid}


def fryer():
    W, H = 380, 320
    a = Art(W, H)
    a.shadow(W / 2, H - 22, W * 0.45, 17, 0.34)
    foot(a, 62, H - 38)
    foot(a, W - 62, H - 38)
    a.vol(puff(14, 92, W - 28, H - 120, 40, 3), 'paint', edge=14)
    a.vol(rr(14, 18, W - 28, 182, 44), 'trim', edge=12, flat=0.35)
    vat = rr(40, 38, W - 80, 138, 34)
    a.hole(vat, 'iron', edge=16)
    c = a.clip(vat)
    a.add(f'<g clip-path="{c}">')
    a.vol(rr(40, 66, W - 80, 130, 34), 'oil', edge=14, flat=0.5, highlight=[(110, 92, 40, 9, -6, 0.6), (256, 124, 26, 6, -6, 0.4)])
    a.add('</g>')
    knob(a, 70, 240, 18, turn=40)
    dial(a, W - 72, 240, 24, 30)
    a.hole(rr(W / 2 - 50, 227, 100, 26, 13), 'iron', edge=6)
    for i in range(3):
        a.flat(el(W / 2 - 24 + i * 24, 240, 5), '#FFD978', 0.9)
    b = Art(W, H)
    R = random.Random(8)
    for i in range(22):
        x, y, r = 62 + R.random() * (W - 124), 84 + R.random() * 78, 6 + R.random() * 9
        b.ball(x, y, r, ('#FFFDF0', '#FFEFA8', '#E9A93A'), r * 0.72)
    k = Art(W, H + 40, 0, -40)
    # wire basket: pull it up by 46 to drain
    x0, x1, y0 = 62, W - 62, 52
    h = f'M{x1 - 8} {y0 + 30}C{x1 + 30} {y0 + 20} {x1 + 20} {y0 - 40} {x1 + 40} {y0 - 66}'
    k.line(h, '#3a1d4d', 16, 0.2, 4)
    k.pipe(h, 'trim', 14)
    k.pipe(f'M{x1 + 33} {y0 - 42}L{x1 + 42} {y0 - 72}', 'iron', 24)
    inside = rr(x0, y0, x1 - x0, 104, 24)
    cc = k.clip(inside)
    k.add(f'<g clip-path="{cc}">')
    k.flat(inside, '#2B2145', 0.16)
    for i in range(9):
        k.line(f'M{n(x0 + 8 + i * (x1 - x0 - 16) / 8)} {y0}V{y0 + 110}', '#E4E8F1', 4.5, 0.85)
    for i in range(4):
        k.line(f'M{x0} {y0 + 22 + i * 24}H{x1}', '#C2CBDA', 4.5, 0.85)
    k.add('</g>')
    k.pipe(rr(x0, y0, x1 - x0, 104, 24), 'trim', 11)
    return {'deep-fryer': a, 'deep-fryer-bubbles': b, 'deep-fryer-basket': k}


def hot_plate():
    W, H = 480, 250
    a = Art(W, H)
    a.shadow(W / 2, H - 20, W * 0.46, 16, 0.34)
    foot(a, 70, H - 34, 50)
    foot(a, W - 70, H - 34, 50)
    a.vol(puff(14, 60, W - 28, H - 88, 36, 3), 'paint', edge=14)
    a.vol(rr(14, 16, W - 28, 162, 40), 'trim', edge=12, flat=0.4)
    p = rr(34, 32, W - 68, 124, 28)
    a.vol(p, ('#8B7DAE', '#56497A', '#33285A'), edge=12, flat=0.7, highlight=[(130, 58, 80, 10, -4, 0.35), (330, 120, 60, 7, -4, 0.2)])
    knob(a, 74, 205, 17, turn=-40)
    knob(a, 120, 205, 17, turn=20)
    dial(a, W - 76, 205, 21)
    h = Art(W, H)
    h.flat(p, h.rad([(0, '#FFD978', 0.75), (0.55, '#FF8A40', 0.5), (1, '#F0523D', 0.12)], 0.5, 0.5, 0.6))
    return {'hot-plate': a, 'hot-plate-heat': h}


for f in (stove, pan, pot, fryer, hot_plate):
    D.update(f())
