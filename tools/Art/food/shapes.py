"""Builders for the shapes that every kitchen needs. a: the drawing; x, y: where the piece lies; r, w, h: canvas units; c: a ramp, by name or as three colours."""

import math
import random

from clay.food import around, ramp
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import bbox, blob, el, poly, puff, rr
from clay.ramps import SHADE


def hsh(*v):
    return random.Random(str(v))


def bead(a, x, y, rx, ry=None, c='corn', turn=0, highlight=0.75):
    """Small round piece without filters: kernels, peas, berries, pearls."""
    ry = rx if ry is None else ry
    L, B, D = ramp(c)
    g = a.rad([(0, L), (0.48, B), (1, D)], 0.36, 0.3, 0.74)
    t = f' transform="rotate({n(turn)} {n(x)} {n(y)})"' if turn else ''
    a.add(f'<ellipse cx="{n(x)}" cy="{n(y)}" rx="{n(rx)}" ry="{n(ry)}" fill="{g}"{t}/>')
    if highlight:
        a.add(
            f'<ellipse cx="{n(x - rx * 0.3)}" cy="{n(y - ry * 0.38)}" rx="{n(rx * 0.3)}" ry="{n(ry * 0.2)}" fill="#FFFFFF" opacity="{n2(highlight)}" transform="rotate(-22 {n(x - rx * 0.3)} {n(y - ry * 0.38)})"/>'
        )


def cube(a, x, y, s, c, turn=0, h=0.72, soft=0.16):
    """Small dice seen from above its corner; (x, y) is its middle."""
    L, B, D = ramp(c)
    q = s * 0.5
    t = math.radians(turn)

    def P(u, v, z):
        return (x + (u * math.cos(t) - v * math.sin(t)) * q * 1.25, y + (u * math.sin(t) + v * math.cos(t)) * q * 0.72 - z * s * h * 0.5)

    A, Bq, C, E = P(-1, -1, 1), P(1, -1, 1), P(1, 1, 1), P(-1, 1, 1)
    low = [P(-1, -1, -1), P(1, -1, -1), P(1, 1, -1), P(-1, 1, -1)]
    top = [A, Bq, C, E]
    hull = convex(top + low)
    r = s * soft
    d = poly(hull, r)
    a.add(f'<path d="{d}" fill="{a.lin([(0, B), (1, D)], 0, 0, 0.8, 1)}"/>')
    a.add(f'<path d="{poly(top, r * 0.8)}" fill="{a.lin([(0, L), (1, B)], 0, 0, 2.6, 2.6)}"/>')


def convex(p):
    p = sorted(set(p))
    lo, up = [], []
    for q in p:
        while len(lo) > 1 and (lo[-1][0] - lo[-2][0]) * (q[1] - lo[-2][1]) - (lo[-1][1] - lo[-2][1]) * (q[0] - lo[-2][0]) <= 0:
            lo.pop()
        lo.append(q)
    for q in reversed(p):
        while len(up) > 1 and (up[-1][0] - up[-2][0]) * (q[1] - up[-2][1]) - (up[-1][1] - up[-2][1]) * (q[0] - up[-2][0]) <= 0:
            up.pop()
        up.append(q)
    return lo[:-1] + up[:-1]


def leaf(a, x, y, l, w, turn, c='herb', vein=True, shadow=True):
    """One leaf from its stalk at (x, y)."""
    L, B, D = ramp(c)
    d = f'M0 0C{n(l * 0.18)} {n(-w * 0.9)} {n(l * 0.66)} {n(-w * 0.72)} {n(l)} 0C{n(l * 0.66)} {n(w * 0.62)} {n(l * 0.2)} {n(w * 0.78)} 0 0Z'
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    if shadow:
        a.flat(d, SHADE, 0.28, 2, ' transform="translate(1 4)"')
    a.add(f'<path d="{d}" fill="{a.lin([(0, L), (0.55, B), (1, D)], 0, 0, 0.4, 1)}"/>')
    if vein:
        a.line(f'M{n(l * 0.1)} 0Q{n(l * 0.5)} {n(-w * 0.1)} {n(l * 0.88)} 0', '#FFFFFF', max(1, w * 0.1), 0.5)
    a.end()


def frill(a, x, y, rx, ry, c='herb', seed=1, lobes=9, turn=0):
    """Ruffled salad leaf."""
    R = hsh(seed)
    p = []
    for i in range(lobes * 2):
        t = math.radians(i * 180 / lobes + R.uniform(-5, 5))
        k = (1 if i % 2 else 0.87) * R.uniform(0.95, 1.05)
        p.append((x + math.cos(t) * rx * k, y + math.sin(t) * ry * k))
    L, B, D = ramp(c)
    d = blob(p, 0.8)
    tr = f'rotate({turn} {n(x)} {n(y)})'
    a.group(tr)
    a.flat(d, SHADE, 0.3, 3, ' transform="translate(1 5)"')

    def veins():
        a.line(
            f'M{n(x - rx * 0.7)} {n(y + ry * 0.3)}Q{n(x)} {n(y - ry * 0.1)} {n(x + rx * 0.72)} {n(y - ry * 0.3)}',
            '#FFFFFF',
            max(1.6, ry * 0.1),
            0.5,
            0.5,
        )
        for q in (-0.35, 0, 0.35):
            a.line(
                f'M{n(x + rx * q)} {n(y - ry * q * 0.4)}l{n(rx * 0.16)} {n(-ry * 0.45)}M{n(x + rx * q)} {n(y - ry * q * 0.4)}l{n(rx * 0.22)} {n(ry * 0.4)}',
                '#FFFFFF',
                max(1, ry * 0.05),
                0.3,
                0.4,
            )

    a.clay(d, c, soft=max(3, ry * 0.3), shade=0.7, light=0.7, rim=0.1, inside=veins)
    a.end()


def parsley(a, x, y, s=8, seed=1, c='herb'):
    R = hsh(seed, x, y)
    for i in range(3):
        t = R.uniform(0, 6.28)
        bead(a, x + math.cos(t) * s * 0.4, y + math.sin(t) * s * 0.26, s * 0.42, s * 0.3, c, R.uniform(0, 180), highlight=0.3)


def crumbs(a, pts, colours, w=6, l=10, seed=1, k=0.7):
    """Short bars in many colours: sugar sprinkles, chives, grated cheese."""
    R = hsh(seed)
    for i, (x, y) in enumerate(pts):
        c = ramp(colours[i % len(colours)])
        u = R.uniform(0, math.pi)
        dx, dy = math.cos(u) * l / 2, math.sin(u) * l / 2 * k
        a.line(f'M{n(x - dx + 0.6)} {n(y - dy + 1.8)}L{n(x + dx + 0.6)} {n(y + dy + 1.8)}', c[2], w, 0.9)
        a.line(f'M{n(x - dx)} {n(y - dy)}L{n(x + dx)} {n(y + dy)}', c[1], w)
        a.line(
            f'M{n(x - dx * 0.6 - w * 0.1)} {n(y - dy * 0.6 - w * 0.2)}L{n(x + dx * 0.4 - w * 0.1)} {n(y + dy * 0.4 - w * 0.2)}',
            c[0],
            w * 0.32,
            0.95,
        )


def scatter(cx, cy, rx, ry, m, seed=1):
    """Evenly spread points in an ellipse (sunflower order)."""
    R = hsh(seed)
    out = []
    for i in range(m):
        t = i * 2.39996 + seed
        q = math.sqrt((i + 0.5) / m)
        out.append((cx + math.cos(t) * rx * q + R.uniform(-1, 1) * rx * 0.05, cy + math.sin(t) * ry * q + R.uniform(-1, 1) * ry * 0.05))
    return sorted(out, key=lambda p: p[1])


def pour(a, pts, c='gravy', soft=8, h=5, gloss=True, opacity=1):
    """Thick sauce poured over: a raised, wet skin with a bright edge."""
    d = blob(pts)
    L, B, D = ramp(c)
    if opacity != 1:
        a.group(opacity=opacity)
    a.flat(d, SHADE, 0.38, 2.6, ' transform="translate(1.5 4)"')
    a.clay(d, c, soft=soft, shade=0.75, light=0.8, rim=0.15)
    if gloss:
        x0, y0, x1, y1 = bbox(d)
        w = x1 - x0
        q = y1 - y0
        a.shine(
            f'M{n(x0 + w * 0.16)} {n(y0 + q * 0.4)}Q{n(x0 + w * 0.2)} {n(y0 + q * 0.2)} {n(x0 + w * 0.4)} {n(y0 + q * 0.15)}',
            max(2.4, soft * 0.42),
            0.85,
            0.9,
        )
    if opacity != 1:
        a.end()


def cob(a, x, y, l, r, turn, c='corn', char=True, rows=6, tip=True):
    """Corn on the cob from its cut end to its tip; (x, y) the middle."""
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    e = l / 2
    d = (
        f'M{n(-e)} {n(-r * 0.94)}C{n(-e * 0.2)} {n(-r * 1.06)} {n(e * 0.5)} {n(-r)} {n(e * 0.86)} {n(-r * 0.55)}Q{n(e * 1.12)} 0 {n(e * 0.86)} {n(r * 0.55)}C{n(e * 0.5)} {n(r)} {n(-e * 0.2)} {n(r * 1.06)} {n(-e)} {n(r * 0.94)}Q{n(-e * 1.12)} 0 {n(-e)} {n(-r * 0.94)}Z'
        if tip
        else rr(-e, -r, l, 2 * r, r * 0.55)
    )
    a.flat(d, SHADE, 0.32, 4, ' transform="translate(2 6)"')

    def kernels():
        a.flat(d, D)
        m = max(3, round(l / (r * 0.46)))
        w = l * 1.06 / m
        for j in range(rows):
            v = (j + 0.5) / rows * 2 - 1
            yy = math.sin(v * 1.3) / math.sin(1.3)
            hh = r / rows * 1.5 * (math.cos(v * 1.25) * 0.55 + 0.5)
            for q in range(-1, m + 1):
                xx = -e + (q + 0.5 + (j % 2) * 0.5) * w
                k = 1 if not tip else max(0.3, 1 - max(0, xx / e - 0.1) ** 2 * 0.55)
                bead(a, xx, yy * r * 0.95 * k, w * 0.55, hh * k, c, 0, 0.65)
        if char:
            for q in (-0.5, -0.05, 0.4):
                a.line(f'M{n(l * q * 0.8 - 3)} {n(-r)}L{n(l * q * 0.8 + 5)} {n(r)}', '#9A4A12', r * 0.17, 0.38, 1.2)

    a.clay(d, c, soft=r * 0.55, shade=0.7, light=0.35, rim=0.1, inside=kernels, axis=(0, 0, 0, 1))
    a.end()


def grooves(a, x, y, w, h, m=5, turn=-30, c='#41191A', width=8, opacity=0.8, step=26):
    """Grill marks, to be drawn inside a body."""
    t = math.radians(90 + turn)
    dx, dy = math.cos(t) * h, math.sin(t) * h
    for i in range(m):
        xx = x + (i - (m - 1) / 2) * step
        a.line(f'M{n(xx - dx)} {n(y - dy)}L{n(xx + dx)} {n(y + dy)}', c, width, opacity, width * 0.12)
        a.line(
            f'M{n(xx - dx + width * 0.55)} {n(y - dy)}L{n(xx + dx + width * 0.55)} {n(y + dy)}', '#FFC28A', width * 0.26, 0.4, width * 0.1
        )


def citrus(a, x, y, r, c='lemon', k=0.62, h=7, turn=0, pith=None):
    """Round slice with its segments; k 1 stands upright."""
    L, B, D = ramp(c)
    el(x, y + h, r, r * k)
    a.flat(el(x + 2, y + h + 4, r, r * k), SHADE, 0.3, 4)
    a.clay(can2(x, y, r, r * k, h), c, soft=4, shade=0.7)
    a.add(
        f'<path d="{el(x, y, r, r * k)}" fill="{a.lin([(0, L), (1, B)], 0, 0, 1, 1)}"/><path d="{el(x, y, r * 0.88, r * 0.88 * k)}" fill="#FFFBEA"/>'
    )
    for i in range(8):
        t = math.radians(i * 45 + turn)
        _u, v = 0.36, 0.8
        p = [(x + math.cos(t) * r * 0.1, y + math.sin(t) * r * 0.1 * k)] + [
            (x + math.cos(t + s) * r * v, y + math.sin(t + s) * r * v * k) for s in (-0.33, 0, 0.33)
        ]
        a.add(f'<path d="{poly(p, r * 0.12)}" fill="{a.lin([(0, L), (1, B)], 0, 0, 0.6, 1)}"/>')
    a.shine(
        f'M{n(x - r * 0.7)} {n(y - r * 0.1 * k)}Q{n(x - r * 0.6)} {n(y - r * 0.6 * k)} {n(x - r * 0.1)} {n(y - r * 0.72 * k)}',
        r * 0.09,
        0.8,
        0.6,
    )


def can2(x, y, rx, ry, h):
    return f'M{n(x - rx)} {n(y)}V{n(y + h)}A{n(rx)} {n(ry)} 0 0 0 {n(x + rx)} {n(y + h)}V{n(y)}A{n(rx)} {n(ry)} 0 0 0 {n(x - rx)} {n(y)}Z'


def wedge(a, x, y, r, c='lemon', turn=0):
    """Citrus wedge lying on its peel; (x, y) its middle."""
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    d = f'M{n(-r)} {n(-r * 0.14)}C{n(-r * 0.8)} {n(r * 0.74)} {n(r * 0.8)} {n(r * 0.74)} {n(r)} {n(-r * 0.14)}Q0 {n(-r * 0.34)} {n(-r)} {n(-r * 0.14)}Z'
    a.flat(d, SHADE, 0.32, 3.5, ' transform="translate(2 5)"')
    a.clay(d, c, soft=r * 0.2, shade=0.7, light=0.6)
    f = f'M{n(-r)} {n(-r * 0.14)}C{n(-r * 0.7)} {n(r * 0.36)} {n(r * 0.7)} {n(r * 0.36)} {n(r)} {n(-r * 0.14)}C{n(r * 0.5)} {n(-r * 0.42)} {n(-r * 0.5)} {n(-r * 0.42)} {n(-r)} {n(-r * 0.14)}Z'
    a.flat(f, '#FFFBEA')
    for q in (-0.62, -0.21, 0.21, 0.62):
        p = [
            (r * q * 0.7, -r * 0.24),
            (r * (q - 0.16), r * 0.06 * (1 - abs(q)) + r * 0.04),
            (r * (q + 0.16), r * 0.06 * (1 - abs(q)) + r * 0.04),
        ]
        a.add(f'<path d="{poly(p, r * 0.1)}" fill="{a.lin([(0, L), (1, B)], 0, 0, 0.4, 1)}"/>')
    a.end()


def capsule(a, x0, y0, x1, y1, w, c, bend=0, w2=None):
    """Round stick from one point to the other: bones, fries, sausages, spears. w2: width at the far end."""
    w2 = w if w2 is None else w2
    dx, dy = x1 - x0, y1 - y0
    l = math.hypot(dx, dy)
    nx, ny = -dy / l, dx / l
    mx, my = (x0 + x1) / 2 + nx * bend, (y0 + y1) / 2 + ny * bend
    r, q, m = w / 2, w2 / 2, (w + w2) / 4
    ux, uy = dx / l, dy / l
    p = [
        (x0 - nx * r, y0 - ny * r),
        (mx - nx * m, my - ny * m),
        (x1 - nx * q, y1 - ny * q),
        (x1 + ux * q, y1 + uy * q),
        (x1 + nx * q, y1 + ny * q),
        (mx + nx * m, my + ny * m),
        (x0 + nx * r, y0 + ny * r),
        (x0 - ux * r, y0 - uy * r),
    ]
    d = blob(p)
    a.flat(d, SHADE, 0.3, 2.4, ' transform="translate(2 4)"')
    a.clay(d, c, soft=max(2.5, (w + w2) * 0.2 if w == w2 else (w + w2) * 0.14), shade=0.75, light=0.8 if w == w2 else 0.5, rim=0.15)
    return d


def mushroom(a, x, y, s, turn=0, cap='cap', flesh='mushroom'):
    """Slice of a mushroom, the outline everybody knows."""
    d = (
        f'M{n(-s)} {n(s * 0.12)}C{n(-s)} {n(-s * 0.86)} {n(s)} {n(-s * 0.86)} {n(s)} {n(s * 0.12)}C{n(s)} {n(s * 0.4)} {n(s * 0.62)} {n(s * 0.36)} {n(s * 0.36)} {n(s * 0.32)}'
        f'L{n(s * 0.32)} {n(s * 0.84)}C{n(s * 0.3)} {n(s * 1.02)} {n(-s * 0.3)} {n(s * 1.02)} {n(-s * 0.32)} {n(s * 0.84)}L{n(-s * 0.36)} {n(s * 0.32)}C{n(-s * 0.62)} {n(s * 0.36)} {n(-s)} {n(s * 0.4)} {n(-s)} {n(s * 0.12)}Z'
    )
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    a.flat(d, SHADE, 0.4, 2, ' transform="translate(1.5 3.5)"')
    C = ramp(cap)

    def inner():
        a.line(f'M{n(-s)} {n(s * 0.16)}C{n(-s)} {n(-s * 0.86)} {n(s)} {n(-s * 0.86)} {n(s)} {n(s * 0.16)}', C[1], s * 0.5, 1, 0.5)
        a.line(f'M{n(-s * 0.6)} {n(s * 0.12)}Q0 {n(-s * 0.22)} {n(s * 0.6)} {n(s * 0.12)}', C[0], s * 0.13, 0.9, 0.4)

    a.clay(d, flesh, soft=max(2, s * 0.16), shade=0.4, light=0.35, rim=0.1, inside=inner)
    a.end()


def roast(a, x, y, rx, ry, turn=0, c='potato', seed=1):
    """Roast potato: golden, with crisp brown spots."""
    R = hsh(seed)
    p = []
    for i in range(9):
        t = math.radians(i * 40 + R.uniform(-6, 6))
        q = R.uniform(0.93, 1.06)
        p.append((x + math.cos(t) * rx * q, y + math.sin(t) * ry * q))
    tr = f'rotate({n(turn)} {n(x)} {n(y)})'
    a.group(tr)
    d = blob(p)
    a.flat(d, SHADE, 0.34, 3, ' transform="translate(2 6)"')

    def spots():
        for i in range(5):
            t = R.uniform(0, 6.28)
            a.flat(
                el(x + math.cos(t) * rx * 0.62, y + math.sin(t) * ry * 0.6, rx * R.uniform(0.14, 0.3), ry * R.uniform(0.1, 0.24)),
                '#A2501C',
                0.55,
                2,
            )
        for i in range(7):
            a.flat(el(x + R.uniform(-0.7, 0.7) * rx, y + R.uniform(-0.6, 0.6) * ry, 1.7, 1.2), '#6B3418', 0.6)

    a.clay(d, c, soft=min(rx, ry) * 0.5, inside=spots, light=0.7)
    a.gloss(x - rx * 0.34, y - ry * 0.42, rx * 0.26, ry * 0.13, -18, 0.6)
    a.end()


def spear(a, x0, y0, x1, y1, w, c='herb'):
    """Green asparagus from its cut end to its tip."""
    L, B, D = ramp(c)
    dx, dy = x1 - x0, y1 - y0
    l = math.hypot(dx, dy)
    t = math.degrees(math.atan2(dy, dx))
    a.group(f'translate({n(x0)} {n(y0)}) rotate({n(t)})')
    d = f'M0 {n(-w * 0.42)}L{n(l * 0.6)} {n(-w * 0.46)}C{n(l * 0.72)} {n(-w * 0.78)} {n(l * 0.92)} {n(-w * 0.5)} {n(l)} 0C{n(l * 0.92)} {n(w * 0.5)} {n(l * 0.72)} {n(w * 0.78)} {n(l * 0.6)} {n(w * 0.46)}L0 {n(w * 0.42)}Q{n(-w * 0.3)} 0 0 {n(-w * 0.42)}Z'
    a.flat(d, SHADE, 0.32, 2.4, ' transform="translate(1 4)"')

    def scales():
        for q, s in ((0.2, 1), (0.4, -1), (0.56, 1)):
            a.add(
                f'<path d="M{n(l * q)} {n(-w * 0.3 * s)}l{n(w * 0.9)} {n(w * 0.34 * s)}l{n(-w * 0.9)} {n(w * 0.2 * s)}Z" fill="{L}" opacity=".8"/>'
            )
        for q in (0.66, 0.75, 0.84):
            for s in (-1, 1):
                a.line(f'M{n(l * q)} {n(s * w * 0.62)}Q{n(l * (q + 0.06))} {n(s * w * 0.3)} {n(l * (q + 0.09))} 0', D, w * 0.12, 0.75, 0.4)

    a.clay(d, c, soft=w * 0.36, shade=0.75, light=0.75, rim=0.1, inside=scales, axis=(0, 0, 0, 1))
    a.flat(el(w * 0.05, 0, w * 0.16, w * 0.36), L, 0.9)
    a.end()


def prawn(a, x, y, s=1, turn=0, c='prawn', flip=False, band='#FFF1E0'):
    """Peeled prawn with its tail: a scalloped C."""
    L, B, D = ramp(c)
    R0, a0, a1 = 24, -205, 70  # head ... tail
    O, I = [], []
    m = 30
    for i in range(m + 1):
        u = i / m
        t = math.radians(a0 + (a1 - a0) * u)
        w = 23 * (1 - u * 0.56) * (1 if u > 0.12 else 0.74 + u * 2.1)
        q = 1 + 0.075 * abs(math.sin(u * math.pi * 5.5))
        O.append((math.cos(t) * (R0 + w * 0.72) * q, math.sin(t) * (R0 + w * 0.72) * q))
        I.append((math.cos(t) * (R0 - w * 0.6), math.sin(t) * (R0 - w * 0.6)))
    d = blob([O[i] for i in range(0, m + 1, 1)] + [I[i] for i in range(m, -1, -3)])
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)}) scale({n2(-s if flip else s)} {n2(s * 0.86)})')
    t = math.radians(a1)
    tx, ty = math.cos(t) * R0, math.sin(t) * R0
    tang = a1 + 90
    # tail fan
    for q in (-34, 34, 0):
        l = 'M0 -4C9 -12 21 -10 26 0C21 10 9 12 0 4Z'
        a.group(f'translate({n(tx)} {n(ty)}) rotate({n(tang + q)})')
        a.flat(l, SHADE, 0.3, 2, ' transform="translate(1 3)"')
        a.add(f'<path d="{l}" fill="{a.lin([(0, B), (1, D)], 0, 0, 1, 0.6)}"/>')
        a.line('M5 0H20', L, 2, 0.8)
        a.end()
    a.flat(d, SHADE, 0.34, 3, ' transform="translate(2 6)"')

    def bands():
        for i in range(1, 6):
            u = i / 5.5
            v = math.radians(a0 + (a1 - a0) * u)
            e = v + 0.17
            p = lambda k, g: (math.cos(g) * k, math.sin(g) * k)
            (x0, y0), (x1, y1), (x2, y2) = p(R0 + 22, v), p(R0, e), p(R0 - 20, v)
            a.line(f'M{n(x0)} {n(y0)}Q{n(x1)} {n(y1)} {n(x2)} {n(y2)}', D, 2.6, 0.75, 0.7)
            g = v - 0.1
            (x0, y0), (x1, y1), (x2, y2) = p(R0 + 22, g), p(R0, g + 0.17), p(R0 - 20, g)
            a.line(f'M{n(x0)} {n(y0)}Q{n(x1)} {n(y1)} {n(x2)} {n(y2)}', band, 5, 0.62, 1.2)

    a.clay(d, c, soft=9, shade=0.8, light=0.6, rim=0.2, inside=bands)
    v = math.radians(-150)
    a.gloss(math.cos(v) * 36, math.sin(v) * 36, 9, 3, -60, 0.7)
    v = math.radians(-95)
    a.gloss(math.cos(v) * 36, math.sin(v) * 36, 7, 2.6, 0, 0.65)
    a.end()


def cherry(a, x, y, r, c=('#FF7A86', '#E01E46', '#94103C'), stem=True):
    if stem:
        q = 1 if stem is True else stem
        p = lambda e: (
            f'M{n(x - e)} {n(y - r * 0.7)}Q{n(x + r * 0.1 - e)} {n(y - r * (0.7 + q))} {n(x + r * 0.95 * q - e)} {n(y - r * (0.7 + 1.6 * q))}'
        )
        a.line(p(0), '#2F6B35', r * 0.2)
        a.line(p(r * 0.04), '#8FCF5C', r * 0.08)
    d = blob(
        [
            (x - r, y),
            (x - r * 0.66, y - r * 0.78),
            (x - r * 0.12, y - r * 0.72),
            (x + r * 0.16, y - r * 0.74),
            (x + r * 0.72, y - r * 0.76),
            (x + r, y),
            (x + r * 0.68, y + r * 0.76),
            (x, y + r * 0.98),
            (x - r * 0.7, y + r * 0.74),
        ]
    )
    a.clay(d, c, soft=r * 0.5, shade=0.8, light=0.35)
    a.flat(el(x + r * 0.04, y - r * 0.68, r * 0.26, r * 0.1), '#6A0A2C', 0.5, r * 0.05)
    a.gloss(x - r * 0.42, y - r * 0.32, r * 0.24, r * 0.15, -35, 0.95, r * 0.05)
    a.gloss(x + r * 0.42, y + r * 0.5, r * 0.3, r * 0.1, -30, 0.35)


def blueberry(a, x, y, r, c='blueberry'):
    L, B, D = ramp(c)
    bead(a, x, y, r, r * 0.94, c, 0, 0)
    a.flat(el(x - r * 0.1, y - r * 0.2, r * 0.62, r * 0.5), '#B9C6FF', 0.35, r * 0.2)
    p = []
    for i in range(10):
        t = math.radians(i * 36 - 90)
        k = r * (0.42 if i % 2 == 0 else 0.2)
        p.append((x + r * 0.12 + math.cos(t) * k, y - r * 0.16 + math.sin(t) * k * 0.8))
    a.add(f'<path d="{poly(p, r * 0.06)}" fill="{D}"/>')
    a.gloss(x - r * 0.45, y - r * 0.45, r * 0.2, r * 0.12, -30, 0.8, r * 0.05)


def strawberry(a, x, y, r, turn=0, cap=True, c='strawberry'):
    """Whole strawberry, tip down."""
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    d = f'M0 {n(-r * 0.8)}C{n(r * 0.55)} {n(-r * 1.08)} {n(r * 1.12)} {n(-r * 0.62)} {n(r * 0.9)} {n(r * 0.02)}C{n(r * 0.7)} {n(r * 0.62)} {n(r * 0.28)} {n(r * 1.08)} 0 {n(r * 1.1)}C{n(-r * 0.28)} {n(r * 1.08)} {n(-r * 0.7)} {n(r * 0.62)} {n(-r * 0.9)} {n(r * 0.02)}C{n(-r * 1.12)} {n(-r * 0.62)} {n(-r * 0.55)} {n(-r * 1.08)} 0 {n(-r * 0.8)}Z'
    a.flat(d, SHADE, 0.3, 2.5, ' transform="translate(1 4)"')

    def seeds():
        for j, yy in enumerate((-0.45, -0.12, 0.22, 0.56)):
            m = (4, 3, 4, 1)[j]
            for i in range(m):
                xx = (i - (m - 1) / 2) * 0.42
                a.add(f'<ellipse cx="{n(r * xx)}" cy="{n(r * yy)}" rx="{n(r * 0.055)}" ry="{n(r * 0.085)}" fill="#FFE08A"/>')

    a.clay(d, c, soft=r * 0.42, shade=0.75, light=0.5, after=seeds)
    a.gloss(-r * 0.45, -r * 0.42, r * 0.26, r * 0.14, -40, 0.75, r * 0.06)
    if cap:
        for t in (-160, -125, -90, -55, -20):
            leaf(a, 0, -r * 0.82, r * 0.62, r * 0.22, t + 0, 'herb', False, False)
    a.end()


def strand(a, d, c, w):
    """One noodle."""
    L, B, D = ramp(c)
    a.line(d, D, w * 1.12)
    a.line(d, B, w * 0.86)
    a.add(
        f'<path d="{d}" fill="none" stroke="{L}" stroke-width="{n(w * 0.34)}" stroke-linecap="round" transform="translate({n(-w * 0.1)} {n(-w * 0.14)})"/>'
    )


def glaze(a, x, y, s, c, a0=-185, a1=-10, r=26, w=13, seed=1, turn=0):
    """Sauce that runs along the back of something curled."""
    R = hsh(seed)
    m = 9
    O, I = [], []
    for i in range(m + 1):
        t = math.radians(a0 + (a1 - a0) * i / m + turn)
        q = math.sin(math.pi * i / m) ** 0.5
        O.append((x + s * math.cos(t) * (r + w * (0.15 + 0.75 * q)), y + s * 0.86 * math.sin(t) * (r + w * (0.15 + 0.75 * q))))
        k = R.uniform(0.1, 0.9) * (i % 2) + 0.25
        I.append((x + s * math.cos(t) * (r - w * k), y + s * 0.86 * math.sin(t) * (r - w * k)))
    pour(a, O + I[::-1], c, soft=5 * s)


def fish(a, x, y, l, turn=0, c='fish', cooked=False, fin=None, eye=True):
    """Whole fish, head on the left; (x, y) its middle, l its length."""
    L, B, Dk = ramp(c)
    F = ramp(fin or c)
    s = l / 200
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)}) scale({n2(s)})')
    tail = 'M52 -4C66 -12 78 -34 98 -40C104 -30 92 -14 92 -2C92 12 106 28 98 38C78 34 66 12 52 6Z'
    top = 'M-36 -36C-22 -58 18 -62 34 -46C40 -38 30 -26 24 -22Z'
    bot = 'M-12 38C-6 56 14 58 22 48C24 40 16 30 12 26Z'
    body = 'M-100 4C-96 -22 -60 -46 -18 -46C22 -46 44 -20 64 -8C70 -4 70 4 64 8C44 22 18 46 -22 44C-62 42 -98 26 -100 4Z'
    a.flat(body, SHADE, 0.36, 6, ' transform="translate(4 11)"')
    a.flat(tail, SHADE, 0.3, 5, ' transform="translate(4 9)"')
    for d, rays in (
        (tail, ('M62 -4L90 -28', 'M66 0H86', 'M62 5L90 26')),
        (top, ('M-14 -34L-10 -50', 'M4 -34L10 -50', 'M18 -30L26 -42')),
        (bot, ('M2 36L6 48',)),
    ):
        a.clay(d, F, soft=7, shade=0.7, light=0.5, rim=0.1)
        for r in rays:
            a.line(r, F[2], 3, 0.5, 0.6)

    def inner():
        a.flat('M-100 20C-60 50 20 50 66 4V60H-100Z', '#FFFFFF', 0.42 if not cooked else 0.14, 9)
        if not cooked:
            for j in range(4):
                for i in range(7 - j % 2):
                    a.line(f'M{n(-42 + i * 15 + (j % 2) * 7)} {n(-30 + j * 15)}q8 5 0 12', Dk, 2.4, 0.32, 0.5)
        else:
            a.flat(el(-14, -14, 46, 20), L, 0.5, 9)

    def marks():
        if cooked:
            for i in range(4):
                a.line(f'M{n(-34 + i * 24)} 40L{n(-14 + i * 24)} -42', '#54221A', 7, 0.75, 0.9)
                a.line(f'M{n(-29 + i * 24)} 40L{n(-9 + i * 24)} -42', '#FFD9A0', 2.4, 0.5, 0.7)

    a.clay(body, c, soft=16, shade=0.7, light=0.55, rim=0.2, inside=inner, after=marks, axis=(0.1, 0, 0.5, 1))
    a.line('M-56 -34C-44 -14 -46 16 -60 34', Dk, 4, 0.6, 0.8)
    a.line('M-53 -33C-41 -13 -43 16 -56 33', '#FFFFFF', 2.4, 0.42, 0.6)
    f = 'M-38 6C-24 -4 -8 2 -4 12C-14 22 -30 20 -38 6Z'
    a.flat(f, SHADE, 0.25, 2, ' transform="translate(1 4)"')
    a.clay(f, F, soft=5, shade=0.6, rim=0.1)
    if eye:
        if cooked:
            a.line('M-82 -8Q-75 0 -67 -8', '#4A1E18', 4, 0.9)
        else:
            a.flat(el(-74, -8, 8), '#FFFFFF')
            a.flat(el(-73, -7.4, 5.4), '#3A2340')
            a.flat(el(-75, -9.6, 2), '#FFFFFF')
    a.line('M-98 8Q-90 13 -84 10', Dk, 3, 0.7, 0.4)
    a.gloss(-40, -32, 22, 5, -14, 0.6)
    a.end()


def dice(a, cx, cy, rx, ry, h, m, colours, s=12, seed=1):
    """Heap of small cubes: salsa, salad, fruit."""
    R = hsh(seed)
    a.flat(el(cx + 2, cy + 5, rx * 1.02, ry * 1.05), SHADE, 0.34, 4)
    pts = scatter(cx, cy, rx, ry, m, seed)
    for i, (x, y) in enumerate(pts):
        q = 1 - ((x - cx) / rx) ** 2 - ((y - cy) / ry) ** 2
        cube(a, x, y - h * max(0, q) ** 0.7, s * R.uniform(0.86, 1.12), colours[R.randrange(len(colours))], R.uniform(0, 90))


def crescent_slice(a, x, y, s, turn, c='avocado', skin='#3F7A3A'):
    """Slice of avocado, mango, melon or pumpkin."""
    L, B, D = ramp(c)
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    d = f'M{n(-s)} {n(s * 0.1)}C{n(-s * 0.9)} {n(-s * 0.7)} {n(s * 0.8)} {n(-s * 0.8)} {n(s)} {n(s * 0.08)}C{n(s * 1.04)} {n(s * 0.26)} {n(s * 0.86)} {n(s * 0.3)} {n(s * 0.72)} {n(s * 0.18)}C{n(s * 0.4)} {n(-s * 0.14)} {n(-s * 0.36)} {n(-s * 0.14)} {n(-s * 0.7)} {n(s * 0.2)}C{n(-s * 0.86)} {n(s * 0.34)} {n(-s * 1.04)} {n(s * 0.3)} {n(-s)} {n(s * 0.1)}Z'
    a.flat(d, SHADE, 0.36, 2.4, ' transform="translate(1 4)"')
    a.add(f'<path d="{d}" fill="{a.lin([(0, D), (0.3, B), (0.75, L), (1, L)], 0, 0, 0, 1)}"/>')
    i = a.id('c')
    a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">')
    a.line(f'M{n(-s)} {n(s * 0.1)}C{n(-s * 0.9)} {n(-s * 0.7)} {n(s * 0.8)} {n(-s * 0.8)} {n(s)} {n(s * 0.08)}', skin, s * 0.09, 0.8, 0.3)
    a.add('</g>')
    a.shine(f'M{n(-s * 0.66)} {n(-s * 0.12)}Q{n(-s * 0.3)} {n(-s * 0.38)} {n(s * 0.2)} {n(-s * 0.38)}', s * 0.08, 0.6, 0.5)
    a.end()


def slice_of(a, layers, top, x=0, y=0, w=104, h=None, rind=None, seed=1, shadow=True):
    """Piece of cake, pie or quiche, its tip towards the left: layers from below as (ramp, height)."""
    T, A, B = (x - w * 0.54, y + w * 0.04), (x + w * 0.38, y + w * 0.23), (x + w * 0.56, y - w * 0.2)
    H = sum(q for _, q in layers)
    r = w * 0.06
    up = lambda p, z: (p[0], p[1] - z)
    if shadow:
        a.flat(poly([(T[0] + 4, T[1] + 6), (A[0] + 2, A[1] + 9), (B[0] + 10, B[1] + 8)], r), SHADE, 0.4, 5)
    hull = convex([T, A, B, up(T, H), up(A, H), up(B, H)])
    d = poly(hull, r * 0.8)
    i = a.id('c')
    a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">')
    z = 0
    R = hsh(seed)
    for k, (c, q) in enumerate(layers):
        L, Bc, Dc = ramp(c)
        e = 0.8
        f = [up(T, z - e), up(A, z - e), up(A, z + q), up(T, z + q)]
        g = [up(A, z - e), up(B, z - e), up(B, z + q), up(A, z + q)]
        P = lambda v: 'M' + 'L'.join(f'{n(u)} {n(t)}' for u, t in v) + 'Z'
        a.add(
            f'<path d="{P(f)}" fill="{a.lin([(0, L), (0.5, Bc), (1, Dc)], 0, 0, 1.45, 0.55)}"/><path d="{P(g)}" fill="{a.lin([(0, Bc), (1, Dc)], -0.9, 0, 1, 0)}"/>'
        )
        a.line(f'M{n(T[0])} {n(T[1] - z)}L{n(A[0])} {n(A[1] - z)}L{n(B[0])} {n(B[1] - z)}', Dc, 2.4, 0.5, 0.8)
        if c in ('sponge', 'biscuit', 'chocolate'):
            for _ in range(int(w / 8)):
                u = R.random()
                a.flat(el(T[0] + (A[0] - T[0]) * u, T[1] + (A[1] - T[1]) * u - z - q * R.uniform(0.25, 0.75), 2, 1.4), Dc, 0.5)
        z += q
    a.crescent(d, '#5A2F8C', 0.28, -2, -4, 4)
    a.add('</g>')
    t = [up(T, H), up(A, H), up(B, H)]
    a.clay(poly(t, r), top, soft=w * 0.07, shade=0.45, light=0.8, rim=0)
    a.line(f'M{n(T[0] + r)} {n(T[1] - H + r * 0.5)}L{n(A[0] - r)} {n(A[1] - H + 1)}', '#FFFFFF', 2.4, 0.55, 0.8)
    return H


def swirl(a, x, y, w, c='whip', tiers=3, rise=0.56, tip=True, lobes=5):
    """Piped cream: rings of slanting petals that get smaller towards a soft tip. (x, y): middle of its lower edge, w: half width."""
    L, B, D = ramp(c)
    yy = y
    W = w
    E = L
    for i in range(tiers):
        h = W * rise
        m = lobes - (i > 1)
        base = el(x, yy - h * 0.46, W * 0.88, h * 0.56)
        a.flat(base, SHADE, 0.3, 3.5, ' transform="translate(1 6)"')
        a.flat(base, D, 0.8)
        for j in range(m):
            t = -1 + 2 * (j + 0.5) / m + (0.12 if i % 2 else -0.04)
            v = math.sin(t * 1.45)
            k = math.sqrt(max(0, 1 - v * v * 0.9))
            s = W * 1.5 / m * (0.5 + 0.62 * k)
            cx, cy = x + v * (W - s * 0.8), yy - h * 0.46 + (k - 0.92) * h * 0.3
            q = h * (0.8 + 0.26 * k)
            g = 1 - max(0, v) ** 2 * 0.75  # the last petals turn away
            d = (
                f'M{n(cx - s)} {n(cy + q * 0.28)}C{n(cx - s * 1.12)} {n(cy - q * 0.22)} {n(cx - s * 0.3)} {n(cy - q * 0.62)} {n(cx + s * 0.8 * g)} {n(cy - q * 0.6)}C{n(cx + s * 1.2 * g)} {n(cy - q * 0.5)} {n(cx + s * 1.14)} {n(cy - q * 0.1)} {n(cx + s * 0.96)} {n(cy + q * 0.18)}'
                f'C{n(cx + s * 0.72)} {n(cy + q * 0.56)} {n(cx - s * 0.76)} {n(cy + q * 0.74)} {n(cx - s)} {n(cy + q * 0.28)}Z'
            )
            a.add(f'<path d="{d}" fill="{a.lin([(0, E), (0.3, L), (0.66, B), (1, D)], 0.08, 0.1, 0.95, 0.86)}"/>')
            a.shine(
                f'M{n(cx - s * 0.62)} {n(cy + q * 0.06)}Q{n(cx - s * 0.45)} {n(cy - q * 0.3)} {n(cx + s * 0.05)} {n(cy - q * 0.42)}',
                max(1.6, s * 0.2),
                0.5,
                s * 0.07,
            )
        yy -= h * 0.78
        W *= 0.68
    if tip:
        t = W * 0.74
        yy += t * 0.16
        d = f'M{n(x - t)} {n(yy - t * 0.1)}C{n(x - t * 1.04)} {n(yy - t * 0.7)} {n(x - t * 0.5)} {n(yy - t * 0.85)} {n(x - t * 0.06)} {n(yy - t * 1.42)}C{n(x + t * 0.1)} {n(yy - t * 1.62)} {n(x + t * 0.36)} {n(yy - t * 1.56)} {n(x + t * 0.3)} {n(yy - t * 1.3)}C{n(x + t * 0.3)} {n(yy - t * 1)} {n(x + t * 1.08)} {n(yy - t * 0.7)} {n(x + t)} {n(yy - t * 0.1)}Q{n(x)} {n(yy + t * 0.5)} {n(x - t)} {n(yy - t * 0.1)}Z'
        a.flat(d, SHADE, 0.28, 2.5, ' transform="translate(1 4)"')
        a.add(f'<path d="{d}" fill="{a.lin([(0, E), (0.3, L), (0.66, B), (1, D)], 0.08, 0.1, 0.95, 0.86)}"/>')
        a.shine(
            f'M{n(x - t * 0.6)} {n(yy - t * 0.3)}Q{n(x - t * 0.4)} {n(yy - t * 0.7)} {n(x)} {n(yy - t * 1.05)}',
            max(1.6, t * 0.2),
            0.5,
            t * 0.07,
        )
    return yy


def round_(x, y, rx, ry, wob=0, seed=1, m=14):
    R = hsh(seed)
    return [
        (
            x + math.cos(i * 2 * math.pi / m) * rx * (1 + R.uniform(-wob, wob)),
            y + math.sin(i * 2 * math.pi / m) * ry * (1 + R.uniform(-wob, wob)),
        )
        for i in range(m)
    ]


def disc(a, x, y, r, h, top, side=None, k=0.56, wob=0, seed=1, inside=None, soft=None, shadow=0.35):
    """Round lying piece: patty, pancake, cheese, biscuit, layer of cake. Its upper face lies h above (x, y)."""
    a.slab(round_(x, y - h, r, r * k, wob, seed), h, top, side or top, soft=soft or r * 0.16, inside=inside, shadow=shadow)


def specks(a, cx, cy, rx, ry, m, c, w=2.6, seed=1, opacity=0.6):
    for x, y in scatter(cx, cy, rx, ry, m, seed):
        a.flat(el(x, y, w, w * 0.66), c, opacity)


def sesame(a, cx, cy, rx, ry, m=14, seed=1):
    for i, (x, y) in enumerate(scatter(cx, cy, rx, ry, m, seed)):
        bead(a, x, y, 4.4, 2.9, 'dough', -30 + i * 47 % 80, 0.0)


def dome(a, x, y, rx, h, c, k=0.34, soft=None, inside=None, after=None, shadow=0.34):
    """Risen top: bun, scone, pudding, bao. (x, y): middle of its lower edge."""
    ry = rx * k
    d = (
        f'M{n(x - rx)} {n(y - ry * 0.2)}C{n(x - rx * 1.04)} {n(y - h * 0.72)} {n(x - rx * 0.62)} {n(y - h)} {n(x)} {n(y - h)}C{n(x + rx * 0.62)} {n(y - h)} {n(x + rx * 1.04)} {n(y - h * 0.72)} {n(x + rx)} {n(y - ry * 0.2)}'
        f'C{n(x + rx * 0.98)} {n(y + ry * 0.75)} {n(x + rx * 0.5)} {n(y + ry)} {n(x)} {n(y + ry)}C{n(x - rx * 0.5)} {n(y + ry)} {n(x - rx * 0.98)} {n(y + ry * 0.75)} {n(x - rx)} {n(y - ry * 0.2)}Z'
    )
    if shadow:
        a.flat(el(x + 3, y + ry * 0.5, rx * 0.98, ry * 0.9), SHADE, shadow, 5)
    a.clay(d, c, soft=soft or rx * 0.24, shade=0.75, light=0.6, inside=inside, after=after)
    a.gloss(x - rx * 0.42, y - h * 0.74, rx * 0.24, rx * 0.08, -24, 0.6)
    return d


def wave(a, x, y, l, w, c, stripe=None, turn=0, amp=8, m=3):
    """Wavy rasher or ribbon."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    q = m * 8
    run = lambda o, s=1: [(-l / 2 + l * i / q, math.sin(i * math.pi / 4) * amp + o) for i in range(q + 1)][::s]
    line = lambda o: 'M' + 'L'.join(f'{n(u)} {n(v)}' for u, v in run(o))
    d = blob(run(-w / 2) + run(w / 2, -1))
    a.flat(d, SHADE, 0.34, 3, ' transform="translate(2 6)"')
    F = ramp(stripe or 'raw-fat')

    def fat():
        a.line(line(-w * 0.16), F[0], w * 0.2, 0.95, 0.8)
        a.line(line(w * 0.26), F[0], w * 0.13, 0.9, 0.6)
        a.line(line(w * 0.05), ramp(c)[2], w * 0.08, 0.35, 0.8)

    a.clay(d, c, soft=w * 0.24, inside=fat)
    a.end()


def tube(a, x0, y0, x1, y1, w, c, cuts=3, bend=0, mark='#5E2018'):
    """Sausage with its cuts."""
    capsule(a, x0, y0, x1, y1, w, c, bend)
    dx, dy = x1 - x0, y1 - y0
    l = math.hypot(dx, dy)
    nx, ny = -dy / l, dx / l
    for i in range(cuts):
        t = (i + 1) / (cuts + 1)
        b = bend * 4 * t * (1 - t) * 0.9
        mx, my = x0 + dx * t + nx * b, y0 + dy * t + ny * b
        q = w * 0.26
        a.line(
            f'M{n(mx - nx * q - dx / l * q * 0.8)} {n(my - ny * q - dy / l * q * 0.8)}L{n(mx + nx * q + dx / l * q * 0.8)} {n(my + ny * q + dy / l * q * 0.8)}',
            mark,
            w * 0.14,
            0.75,
            0.5,
        )
    a.gloss(
        (x0 + x1) / 2 - nx * (w * 0.26 - bend) - dx * 0.2,
        (y0 + y1) / 2 - ny * (w * 0.26 - bend) - dy * 0.2,
        l * 0.14,
        w * 0.07,
        math.degrees(math.atan2(dy, dx)),
        0.65,
    )


def slice_(a, x, y, r, rim, face, kind='plain', k=0.6, h=6, turn=0, seed=1):
    """Round slice of anything: tomato, cucumber, egg, sausage, banana, kiwi, onion."""
    F = ramp(face)
    a.flat(el(x + 2, y + 4, r, r * k), SHADE, 0.32, 3)
    a.clay(can2(x, y - h, r, r * k, h), rim, soft=3.5, shade=0.7)
    e = el(x, y - h, r * 0.9, r * 0.9 * k)
    Y = y - h
    a.add(f'<path d="{e}" fill="{a.lin([(0, F[0]), (1, F[1])], 0, 0, 1.2, 1.2)}"/>')
    if kind == 'tomato':
        for i in range(4):
            t = math.radians(i * 90 + 45 + turn)
            px, py = x + math.cos(t) * r * 0.48, Y + math.sin(t) * r * 0.48 * k
            a.flat(el(px, py, r * 0.24, r * 0.22 * k), F[2], 0.55, 0.8)
            [
                a.flat(el(px + u * r * 0.1, py + v * r * 0.08 * k, r * 0.05, r * 0.035), '#FFE9A0')
                for u, v in ((-1, 0), (1, 0), (0, -1.2), (0, 1.2))
            ]
    if kind == 'seeds':
        for i in range(9):
            t = math.radians(i * 40 + turn)
            a.add(
                f'<ellipse cx="{n(x + math.cos(t) * r * 0.46)}" cy="{n(Y + math.sin(t) * r * 0.46 * k)}" rx="{n(r * 0.11)}" ry="{n(r * 0.05)}" fill="#FFFFFF" opacity=".8" transform="rotate({n(math.degrees(math.atan2(math.sin(t) * k, math.cos(t))))} {n(x + math.cos(t) * r * 0.46)} {n(Y + math.sin(t) * r * 0.46 * k)})"/>'
            )
    if kind == 'kiwi':
        a.flat(el(x, Y, r * 0.26, r * 0.24 * k), '#FBF8D0', 0.95, 0.6)
        for i in range(14):
            t = math.radians(i * 25.7 + turn)
            a.add(
                f'<ellipse cx="{n(x + math.cos(t) * r * 0.44)}" cy="{n(Y + math.sin(t) * r * 0.44 * k)}" rx="{n(r * 0.055)}" ry="{n(r * 0.04)}" fill="#3A2A20"/>'
            )
    if kind == 'yolk':
        a.flat(el(x + 1, Y + 1.5, r * 0.52, r * 0.52 * k), SHADE, 0.16, 1.2)
        bead(a, x, Y, r * 0.5, r * 0.5 * k, 'yolk', 0, 0.8)
    if kind == 'rings':
        for q in (0.74, 0.5, 0.26):
            a.line(el(x, Y, r * q, r * q * k), F[2], r * 0.06, 0.55)
    if kind == 'core':
        for i in range(6):
            t = math.radians(i * 60 + turn)
            a.flat(el(x + math.cos(t) * r * 0.3, Y + math.sin(t) * r * 0.3 * k, r * 0.05, r * 0.035), F[2], 0.8)
        a.flat(el(x, Y, r * 0.12, r * 0.1 * k), F[2], 0.4, 1)
    a.shine(
        f'M{n(x - r * 0.68)} {n(Y - r * 0.08 * k)}Q{n(x - r * 0.56)} {n(Y - r * 0.58 * k)} {n(x - r * 0.08)} {n(Y - r * 0.7 * k)}',
        r * 0.08,
        0.65,
        0.6,
    )


def ring_(a, x, y, r, w, c, k=0.6, inside=None, shadow=0.34):
    """Puffed ring with a real hole: doughnut, bagel, onion or squid ring, pineapple. w: thickness of the roll."""
    h = w * 0.5
    q = r - w
    Y = y - h
    g = q * k * 0.86
    rim = f'M{n(x - q)} {n(Y)}A{n(q)} {n(g)} 0 1 0 {n(x + q)} {n(Y)}A{n(q)} {n(g)} 0 1 0 {n(x - q)} {n(Y)}Z'
    if shadow:
        a.add(
            f'<path d="{el(x + 2, y + 6, r, r * k)}{rim}" fill="{SHADE}" fill-rule="evenodd" opacity="{shadow}" filter="{a.blur(4, el(x, y, r, r * k))}"/>'
        )
    # the far inner wall shows through the hole
    L, B, D = ramp(c)
    a.add(f'<path d="M{n(x - q)} {n(Y)}A{n(q)} {n(g)} 0 0 1 {n(x + q)} {n(Y)}A{n(q)} {n(g * 0.36)} 0 0 0 {n(x - q)} {n(Y)}Z" fill="{D}"/>')
    a.clay(can2(x, Y, r, r * k, h * 0.8) + rim, c, soft=w * 0.42, shade=0.75, light=0.6, inside=inside, hole=True)


def noodles(a, x, y, rx, ry, h, c='pasta', w=8, m=46, seed=1):
    """Nest of noodles: loops laid over each other, the near ones last."""
    R = hsh(seed)
    L, B, D = ramp(c)
    a.flat(el(x + 2, y + 5, rx * 1.02, ry * 1.05), SHADE, 0.32, 5)
    a.clay(
        blob(
            [
                (x - rx, y),
                (x - rx * 0.8, y - h * 0.6 - ry * 0.3),
                (x, y - h - ry * 0.5),
                (x + rx * 0.8, y - h * 0.6 - ry * 0.3),
                (x + rx, y),
                (x + rx * 0.7, y + ry * 0.8),
                (x, y + ry),
                (x - rx * 0.7, y + ry * 0.8),
            ]
        ),
        (B, D, D),
        soft=8,
    )
    L2 = []
    for i in range(m):
        u = R.uniform(-0.72, 0.72)
        v = R.uniform(-0.8, 0.85)
        L2.append((v, u))
    for v, u in sorted(L2):
        k = math.sqrt(max(0.05, 1 - v * v * 0.9))
        cx = x + u * rx * k
        cy = y + v * ry * 0.8 - h * max(0, 1 - u * u - v * v * 0.8) * 0.9
        s = rx * R.uniform(0.3, 0.52) * (1 - abs(u) * 0.4)
        t = R.uniform(-40, 40)
        a.group(f'rotate({n(t)} {n(cx)} {n(cy)})')
        strand(
            a,
            f'M{n(cx - s)} {n(cy + s * 0.2)}C{n(cx - s * 0.7)} {n(cy - s * 0.55)} {n(cx + s * 0.7)} {n(cy - s * 0.55)} {n(cx + s)} {n(cy + s * 0.2)}',
            c,
            w,
        )
        a.end()


def grains(a, pts, c='rice-white', s=6, seed=1):
    L, B, D = ramp(c)
    R = hsh(seed)
    for x, y in pts:
        t = R.uniform(0, 180)
        a.add(
            f'<g transform="translate({n(x)} {n(y)}) rotate({n(t)})"><ellipse cx=".5" cy="1.2" rx="{n(s)}" ry="{n(s * 0.46)}" fill="{D}" opacity=".75"/><ellipse rx="{n(s)}" ry="{n(s * 0.46)}" fill="{L}"/></g>'
        )


def rice(a, x, y, rx, h, c='rice-white', k=0.4, seed=1, m=90, shadow=0.34):
    """Mound of rice."""
    d = dome(a, x, y, rx, h, c, k, shadow=shadow)
    i = a.id('c')
    a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">')
    pts = [
        (x + math.cos(t * 2.4) * rx * 0.94 * math.sqrt(t / m), y - h * 0.42 + math.sin(t * 2.4) * (h * 0.62) * math.sqrt(t / m))
        for t in range(m)
    ]
    grains(a, pts, c, rx * 0.07, seed)
    a.crescent(d, ramp(c)[2], 0.7, -rx * 0.06, -rx * 0.12, rx * 0.09)
    a.add('</g>')


def scoop(a, x, y, r, c, bits=None, seed=1):
    """Ball of ice cream with its ragged skirt."""
    m = 11
    p = [(x + r * math.cos(math.radians(t)), y - r * 0.62 + r * math.sin(math.radians(t))) for t in range(180, 361, 20)]
    for i in range(m):
        t = i / (m - 1)
        p.append(
            (x + r * 1.13 * math.cos(t * math.pi), y - r * 0.34 + r * 0.34 * math.sin(t * math.pi) + (r * 0.08 if i % 2 else -r * 0.04))
        )
    d = blob(p)
    a.flat(el(x + 2, y + r * 0.06, r * 1.08, r * 0.3), SHADE, 0.34, 5)

    def inner():
        a.line(
            f'M{n(x - r * 1.1)} {n(y - r * 0.46)}Q{n(x)} {n(y - r * 0.2)} {n(x + r * 1.1)} {n(y - r * 0.46)}',
            ramp(c)[2],
            r * 0.09,
            0.55,
            r * 0.05,
        )
        for i in range(4):
            a.line(
                f'M{n(x - r * 0.5 + i * r * 0.12)} {n(y - r * (1.24 - i * 0.22))}q{n(r * 0.4)} {n(r * 0.12)} {n(r * 0.76)} 0',
                ramp(c)[2],
                r * 0.04,
                0.22,
                r * 0.03,
            )
        if bits:
            specks(a, x, y - r * 0.8, r * 0.8, r * 0.7, 16, bits, r * 0.07, seed, 0.9)

    a.clay(d, c, soft=r * 0.34, shade=0.7, light=0.65, inside=inner)
    a.gloss(x - r * 0.4, y - r * 1.24, r * 0.24, r * 0.12, -28, 0.75)


def dumpling(a, x, y, w, c='dough', turn=0, folds=5, char=None):
    """Half moon with a pleated edge."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    d = f'M{n(-w)} {n(-w * 0.02)}C{n(-w * 0.86)} {n(-w * 0.7)} {n(w * 0.86)} {n(-w * 0.7)} {n(w)} {n(-w * 0.02)}C{n(w * 0.84)} {n(w * 0.36)} {n(w * 0.4)} {n(w * 0.4)} 0 {n(w * 0.4)}C{n(-w * 0.4)} {n(w * 0.4)} {n(-w * 0.84)} {n(w * 0.36)} {n(-w)} {n(-w * 0.02)}Z'
    a.flat(d, SHADE, 0.34, 4, ' transform="translate(3 7)"')
    L, B, D = ramp(c)

    def f():
        for i in range(folds):
            u = -0.7 + 1.4 * i / (folds - 1)
            a.line(
                f'M{n(w * u * 1.02)} {n(-w * 0.56 * (1 - u * u * 0.62))}Q{n(w * (u + 0.06))} {n(-w * 0.3)} {n(w * (u * 0.8 + 0.02))} {n(-w * 0.06)}',
                D,
                w * 0.05,
                0.6,
                w * 0.02,
            )
            a.line(
                f'M{n(w * (u * 1.02 - 0.06))} {n(-w * 0.52 * (1 - u * u * 0.62))}Q{n(w * u)} {n(-w * 0.28)} {n(w * (u * 0.8 - 0.04))} {n(-w * 0.08)}',
                '#FFFFFF',
                w * 0.05,
                0.6,
                w * 0.02,
            )
        a.line(f'M{n(-w * 0.94)} {n(-w * 0.06)}Q0 {n(-w * 0.2)} {n(w * 0.94)} {n(-w * 0.06)}', D, w * 0.05, 0.35, w * 0.03)
        if char:
            a.flat(el(0, w * 0.4, w * 0.8, w * 0.17), char, 0.8, w * 0.08)

    a.clay(d, c, soft=w * 0.2, shade=0.65, light=0.65, inside=f)
    a.end()


def skewer(a, pieces, x0, y0, x1, y1):
    """Wooden stick with pieces: functions that draw themselves at (x, y)."""
    a.line(f'M{n(x0 + 2)} {n(y0 + 5)}L{n(x1 + 2)} {n(y1 + 5)}', SHADE, 7, 0.25, 2)
    a.pipe(f'M{n(x0)} {n(y0)}L{n(x1)} {n(y1)}', ('#F6D7A4', '#DBA968', '#9A6A38'), 6.4)
    m = len(pieces)
    for i, f in enumerate(pieces):
        t = 0.2 + 0.7 * i / max(1, m - 1)
        f(a, x0 + (x1 - x0) * t, y0 + (y1 - y0) * t)


def fillet(a, x, y, w, c, skin=None, turn=0, stripes=True, h=15, k=0.46):
    """Thick fish or meat fillet with its grain."""
    t = -10 + turn
    p = around(
        x,
        y - h,
        [
            (-w * 0.5, -w * 0.06),
            (-w * 0.4, -w * 0.24),
            (-w * 0.12, -w * 0.3),
            (w * 0.2, -w * 0.28),
            (w * 0.44, -w * 0.16),
            (w * 0.5, w * 0.04),
            (w * 0.34, w * 0.2),
            (0, w * 0.26),
            (-w * 0.34, w * 0.2),
        ],
        k * 1.5,
        t,
    )
    L, B, D = ramp(c)

    def grain():
        if stripes:
            for i in range(6):
                u = x - w * 0.42 + i * w * 0.17
                a.line(
                    f'M{n(u)} {n(y - h - w * 0.24)}Q{n(u + w * 0.13)} {n(y - h)} {n(u - w * 0.02)} {n(y - h + w * 0.24)}',
                    L,
                    w * 0.026,
                    0.95,
                    0.5,
                )

    a.slab(p, h, c, skin or c, soft=w * 0.07, inside=grain, light=0.6)
    a.gloss(x - w * 0.2, y - h - w * 0.1, w * 0.12, w * 0.024, -12, 0.55)


def bottle(a, c='ketchup', cap=None, label='paper', w=64, h=170):
    """Squeeze bottle; foot at (0, 0)."""
    r = w / 2
    a.drop(2, -2, r * 1.05, r * 0.3, 0.36, 5)
    a.vol(
        f'M{n(-r * 0.2)} {n(-h)}Q0 {n(-h * 1.05)} {n(r * 0.2)} {n(-h)}L{n(r * 0.3)} {n(-h * 0.78)}H{n(-r * 0.3)}Z',
        cap or c,
        edge=4,
        flat=0.7,
    )
    a.vol(rr(-r * 0.72, -h * 0.82, r * 1.44, h * 0.12, h * 0.04), 'trim', edge=5, flat=0.7)
    a.clay(puff(-r, -h * 0.72, w, h * 0.72, w * 0.32, 1.5), c, soft=w * 0.2, shade=0.75, light=0.5)
    l = rr(-r * 0.7, -h * 0.5, r * 1.4, h * 0.3, w * 0.2)
    a.vol(l, label, edge=4)
    a.gloss(-r * 0.6, -h * 0.5, w * 0.05, h * 0.14, 2, 0.6)


def cake(a, x, y, r, layers, top, k=0.36):
    """Whole round cake or one layer of it: layers from below as (ramp, height)."""
    a.drop(x + 3, y + 3, r * 1.0, r * k, 0.36, 6)
    z = 0
    H = sum(h for _, h in layers)
    d = can2(x, y - H, r, r * k, H)
    i = a.id('c')
    a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">')
    for c, h in layers:
        L, B, D = ramp(c)
        a.add(f'<path d="{can2(x, y - z - h, r + 2, r * k, h + 1)}" fill="{a.lin([(0, L), (0.45, B), (1, D)], 0, 0, 1, 0)}"/>')
        a.line(f'M{n(x - r)} {n(y - z)}A{n(r)} {n(r * k)} 0 0 0 {n(x + r)} {n(y - z)}', D, 3, 0.5, 1)
        z += h
    a.crescent(d, '#5A2F8C', 0.3, -2, -4, 4)
    a.add('</g>')
    a.clay(el(x, y - H, r, r * k), top, soft=r * 0.1, shade=0.45, light=0.8, rim=0)
    return H


def block(a, x, y, w, h, top, side=None, turn=0, soft=None):
    """Square piece with soft edges: tofu, brownie, butter. Its upper face lies h above (x, y)."""
    c = 0.46
    e = 0.36
    q = [(-c, -e), (-e, -c), (e, -c), (c, -e), (c, e), (e, c), (-e, c), (-c, e)]
    a.slab(around(x, y - h, [(u * w, v * w) for u, v in q], 0.6, turn), h, top, side, soft=soft or w * 0.14)
