"""Outlines as path data."""

import math
import re

from clay.numbers import tenths as n


def rr(x, y, w, h, r):
    """Rounded box with soft, almost superelliptic corners. r: number or (tl, tr, br, bl)."""
    if not isinstance(r, (tuple, list)):
        r = (r,) * 4
    m = min(w, h) / 2
    a, b, c, d = [min(v, m) for v in r]
    k = 0.42
    return (
        f'M{n(x + a)} {n(y)}H{n(x + w - b)}C{n(x + w - b * k)} {n(y)} {n(x + w)} {n(y + b * k)} {n(x + w)} {n(y + b)}'
        f'V{n(y + h - c)}C{n(x + w)} {n(y + h - c * k)} {n(x + w - c * k)} {n(y + h)} {n(x + w - c)} {n(y + h)}'
        f'H{n(x + d)}C{n(x + d * k)} {n(y + h)} {n(x)} {n(y + h - d * k)} {n(x)} {n(y + h - d)}'
        f'V{n(y + a)}C{n(x)} {n(y + a * k)} {n(x + a * k)} {n(y)} {n(x + a)} {n(y)}Z'
    )


def cut(x, y, w, h, r):
    """Same box wound the other way, to cut a window."""
    k = 0.42
    q = r * k
    return (
        f'M{n(x + r)} {n(y)}C{n(x + q)} {n(y)} {n(x)} {n(y + q)} {n(x)} {n(y + r)}V{n(y + h - r)}C{n(x)} {n(y + h - q)} {n(x + q)} {n(y + h)} {n(x + r)} {n(y + h)}'
        f'H{n(x + w - r)}C{n(x + w - q)} {n(y + h)} {n(x + w)} {n(y + h - q)} {n(x + w)} {n(y + h - r)}V{n(y + r)}C{n(x + w)} {n(y + q)} {n(x + w - q)} {n(y)} {n(x + w - r)} {n(y)}Z'
    )


def puff(x, y, w, h, r, bulge=None):
    """Rounded box whose sides swell outwards by b."""
    if not isinstance(r, (tuple, list)):
        r = (r,) * 4
    if bulge is None:
        bulge = min(w, h) * 0.03
    a, q, c, d = r
    k = 0.42
    return (
        f'M{n(x + a)} {n(y)}Q{n(x + w / 2)} {n(y - 2 * bulge)} {n(x + w - q)} {n(y)}C{n(x + w - q * k)} {n(y + 1)} {n(x + w - 1)} {n(y + q * k)} {n(x + w)} {n(y + q)}'
        f'Q{n(x + w + 2 * bulge)} {n(y + h / 2)} {n(x + w)} {n(y + h - c)}C{n(x + w - 1)} {n(y + h - c * k)} {n(x + w - c * k)} {n(y + h - 1)} {n(x + w - c)} {n(y + h)}'
        f'Q{n(x + w / 2)} {n(y + h + 2 * bulge)} {n(x + d)} {n(y + h)}C{n(x + d * k)} {n(y + h - 1)} {n(x + 1)} {n(y + h - d * k)} {n(x)} {n(y + h - d)}'
        f'Q{n(x - 2 * bulge)} {n(y + h / 2)} {n(x)} {n(y + a)}C{n(x + 1)} {n(y + a * k)} {n(x + a * k)} {n(y + 1)} {n(x + a)} {n(y)}Z'
    )


def el(cx, cy, rx, ry=None):
    ry = rx if ry is None else ry
    return f'M{n(cx - rx)} {n(cy)}A{n(rx)} {n(ry)} 0 1 1 {n(cx + rx)} {n(cy)}A{n(rx)} {n(ry)} 0 1 1 {n(cx - rx)} {n(cy)}Z'


def ring(cx, cy, rx, ry, t, t2=None):
    t2 = t if t2 is None else t2
    a, b = rx - t, ry - t2
    return el(cx, cy, rx, ry) + f'M{n(cx - a)} {n(cy)}A{n(a)} {n(b)} 0 1 0 {n(cx + a)} {n(cy)}A{n(a)} {n(b)} 0 1 0 {n(cx - a)} {n(cy)}Z'


def tub(cx, y, rt, rb, h, ry, cr=None):
    """Side of a round vessel seen from a little above: top ellipse rt x ry at y, bottom radius rb, height h."""
    ryb = ry * rb / rt
    cr = min(h * 0.35, rb * 0.45) if cr is None else cr
    return (
        f'M{n(cx - rt)} {n(y)}C{n(cx - rt)} {n(y + h * 0.4)} {n(cx - rb - cr * 0.1)} {n(y + h - cr * 0.8)} {n(cx - rb + cr * 0.25)} {n(y + h - cr * 0.25)}'
        f'C{n(cx - rb * 0.55)} {n(y + h + ryb * 0.95)} {n(cx + rb * 0.55)} {n(y + h + ryb * 0.95)} {n(cx + rb - cr * 0.25)} {n(y + h - cr * 0.25)}'
        f'C{n(cx + rb + cr * 0.1)} {n(y + h - cr * 0.8)} {n(cx + rt)} {n(y + h * 0.4)} {n(cx + rt)} {n(y)}'
        f'A{n(rt)} {n(ry)} 0 1 1 {n(cx - rt)} {n(y)}Z'
    )


def basin(cx, y, rt, h, ry, foot=0.5):
    """Side of a round-bellied bowl that stands on a small foot ring."""
    f = rt * foot
    k = ry * foot * 0.55
    return (
        f'M{n(cx - rt)} {n(y)}C{n(cx - rt * 1.0)} {n(y + h * 0.5)} {n(cx - rt * 0.74)} {n(y + h * 0.86)} {n(cx - f)} {n(y + h * 0.95)}'
        f'L{n(cx - f * 0.94)} {n(y + h)}C{n(cx - f * 0.5)} {n(y + h + k)} {n(cx + f * 0.5)} {n(y + h + k)} {n(cx + f * 0.94)} {n(y + h)}L{n(cx + f)} {n(y + h * 0.95)}'
        f'C{n(cx + rt * 0.74)} {n(y + h * 0.86)} {n(cx + rt * 1.0)} {n(y + h * 0.5)} {n(cx + rt)} {n(y)}A{n(rt)} {n(ry)} 0 1 1 {n(cx - rt)} {n(y)}Z'
    )


def can(cx, y, rx, h, ry, rb=None):
    """Straight round side (rb: bottom radius for a cone)."""
    rb = rx if rb is None else rb
    ryb = ry * rb / rx
    return (
        f'M{n(cx - rx)} {n(y)}L{n(cx - rb)} {n(y + h)}A{n(rb)} {n(ryb)} 0 0 0 {n(cx + rb)} {n(y + h)}L{n(cx + rx)} {n(y)}'
        f'A{n(rx)} {n(ry)} 0 0 0 {n(cx - rx)} {n(y)}Z'
    )


def poly(points, r=10):
    """Polygon with rounded corners."""
    out, m = '', len(points)
    for i in range(m):
        a, b, c = points[i - 1], points[i], points[(i + 1) % m]

        def to(q):
            d = math.hypot(q[0] - b[0], q[1] - b[1])
            t = min(0.5, r / d if d else 0)
            return b[0] + (q[0] - b[0]) * t, b[1] + (q[1] - b[1]) * t

        s, e = to(a), to(c)
        out += ('M' if i == 0 else 'L') + f'{n(s[0])} {n(s[1])}Q{n(b[0])} {n(b[1])} {n(e[0])} {n(e[1])}'
    return out + 'Z'


def blob(points, tension=0.5):
    """Closed smooth curve through points."""
    m, out = len(points), f'M{n(points[0][0])} {n(points[0][1])}'
    for i in range(m):
        p0, p1, p2, p3 = points[i - 1], points[i], points[(i + 1) % m], points[(i + 2) % m]
        c1 = (p1[0] + (p2[0] - p0[0]) * tension / 3, p1[1] + (p2[1] - p0[1]) * tension / 3)
        c2 = (p2[0] - (p3[0] - p1[0]) * tension / 3, p2[1] - (p3[1] - p1[1]) * tension / 3)
        out += f'C{n(c1[0])} {n(c1[1])} {n(c2[0])} {n(c2[1])} {n(p2[0])} {n(p2[1])}'
    return out + 'Z'


def bbox(path):
    """Outer box of a path (control points included, arcs by their radii)."""
    t = re.findall(r'[A-Za-z]|-?\d*\.?\d+', path)
    xs, ys = [], []
    i = 0
    x = y = sx = sy = 0
    c = ''
    while i < len(t):
        if t[i].isalpha():
            c = t[i]
            i += 1
        r = c.islower()
        k = c.upper()
        if k == 'Z':
            x, y = sx, sy
            continue
        m = {'M': 2, 'L': 2, 'T': 2, 'H': 1, 'V': 1, 'Q': 4, 'S': 4, 'C': 6, 'A': 7}[k]
        v = [float(q) for q in t[i : i + m]]
        i += m
        ox, oy = (x, y) if r else (0, 0)
        if k == 'H':
            x = ox + v[0]
        elif k == 'V':
            y = oy + v[0]
        elif k == 'A':
            nx, ny = ox + v[5], oy + v[6]
            mx, my = (x + nx) / 2, (y + ny) / 2
            xs += [max(min(x, nx), mx - v[0]), mx - v[0], mx + v[0]]
            ys += [my - v[1], my + v[1]]
            x, y = nx, ny
        else:
            for j in range(0, m, 2):
                xs.append(ox + v[j])
                ys.append(oy + v[j + 1])
            x, y = xs[-1], ys[-1]
        xs.append(x)
        ys.append(y)
        if k == 'M':
            sx, sy = x, y
            c = 'l' if r else 'L'
    return min(xs), min(ys), max(xs), max(ys)
