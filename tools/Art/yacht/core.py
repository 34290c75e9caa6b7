"""The kitchen's clay writer, taught the perspective of a cabin.

A piece has its (0, 0) on the floor under the middle of its front; y grows downwards. Shapes are given by the
middle x and the lower y. Depth is counted in the units by which it lifts a point of the floor in the picture.
"""

import colorsys
import math
import random
import re
from contextlib import contextmanager

from clay.files import ART, write
from clay.kitchen import RAMP, Art
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import bbox, can, el, poly, rr

HALF, BACK, HEIGHT, SKIRTING, HORIZON = 880, 704, 1000, 600, -1000
ROUND = 0.34  # height of a lying circle for each unit of its width


def rgb(c):
    return [int(c[i : i + 2], 16) / 255 for i in (1, 3, 5)]


def hexed(v):
    return '#' + ''.join(f'{round(255 * min(1, max(0, q))):02X}' for q in v)


def mix(a, b, t):
    return hexed([p + (q - p) * t for p, q in zip(rgb(a), rgb(b))])


def ramp(c):
    """Light, base and deep of a named ramp, or made from one colour."""
    if isinstance(c, tuple):
        return c
    if c in RAMP:
        return RAMP[c]
    h, s, v = colorsys.rgb_to_hsv(*rgb(c))
    deep = hexed(colorsys.hsv_to_rgb(h - 0.02 if h < 0.2 else h + 0.015, min(1, s * 1.08 + 0.1), v * 0.82))
    return mix(c, '#FFFDF2', 0.42), c, mix(deep, '#5A2F8C', 0.1)


def base(c):
    return ramp(c)[1]


def light(c):
    return ramp(c)[0]


def deep(c):
    return ramp(c)[2]


def pale(c, t=0.6):
    return mix(base(c), '#FFFCF6', t)


def B(x, y, w, h, r=8):
    return rr(x - w / 2, y - h, w, h, r)


def arch(x, y, w, h, r=6):
    return f'M{x - w / 2} {y - r}V{y - h + w / 2}A{w / 2} {w / 2} 0 0 1 {x + w / 2} {y - h + w / 2}V{y - r}q0 {r} {-r} {r}H{x - w / 2 + r}q{-r} 0 {-r} {-r}Z'


def path(points):
    return 'M' + 'L'.join(f'{x:.0f} {y:.0f}' for x, y in points) + 'Z'


def spread(count, a, b):
    return [a + (b - a) * i / (count - 1) for i in range(count)] if count > 1 else [(a + b) / 2]


def polar(x, y, r, degrees, ry=None):
    return x + r * math.sin(math.radians(degrees)), y - (ry or r) * math.cos(math.radians(degrees))


def star(x, y, r, points=5, inner=0.5):
    return poly([polar(x, y, r * (inner if i % 2 else 1), 180 * i / points) for i in range(2 * points)], r * 0.16)


def heart(x, y, r):
    return f'M{x} {y + r * 0.9}C{x - r * 1.7} {y - r * 0.2} {x - r * 0.7} {y - r * 1.35} {x} {y - r * 0.45}C{x + r * 0.7} {y - r * 1.35} {x + r * 1.7} {y - r * 0.2} {x} {y + r * 0.9}Z'


def egg(x, y, r):
    return (
        f'M{x} {y - r}C{x + r * 0.55} {y - r} {x + r * 1.25} {y + r} {x} {y + r}C{x - r * 1.25} {y + r} {x - r * 0.55} {y - r} {x} {y - r}Z'
    )


def tidy(d):
    return re.sub(r'-?\d+\.\d+(e-\d+)?|-?\d+e-\d+', lambda m: n(float(m[0])), d)


def lobes(x, y, rx, ry, count, swell=1.18, start=0, end=360):
    """The arcs of a scalloped ellipse, without the closing."""
    step = (end - start) / count
    d = 'M%s %s' % polar(x, y, rx, start, ry)
    for i in range(count):
        t = start + step * i
        d += 'C%s %s %s %s %s %s' % (
            *polar(x, y, rx * swell, t + step * 0.12, ry * swell),
            *polar(x, y, rx * swell, t + step * 0.88, ry * swell),
            *polar(x, y, rx, t + step, ry),
        )
    return d


def hem(x0, x1, count, drop):
    """Scallops from x0 to x1 at the height of the pen."""
    w = (x1 - x0) / count
    return f'c0 {drop} {w} {drop} {w} 0' * count


def trace(d):
    """Points that lie on a path; of an arc, which here is always half an ellipse, three between its ends."""
    points, pen, start = [], (0, 0), (0, 0)
    for letter, text in re.findall(r'([A-Za-z])([^A-Za-z]*)', d):
        v, command = [float(q) for q in re.findall(r'-?\d*\.?\d+', text)], letter.upper()
        ox, oy = pen if letter.islower() else (0, 0)
        if command == 'Z':
            pen = start
            continue
        if command in 'HV':
            steps = [(ox + v[0], pen[1]) if command == 'H' else (pen[0], oy + v[0])]
        else:
            steps = [(ox + x, oy + y) for x, y in zip(*[iter(v[5:] if command == 'A' else v)] * 2)]
        if command == 'A':
            half = (steps[0][0] - pen[0]) / 2
            lift = v[1] * (1 if (half > 0) == bool(v[4]) else -1)
            points += [(pen[0] + half * (1 + p), pen[1] - lift * q) for p, q in ((-0.7, 0.7), (0, 1), (0.7, 0.7))]
        elif command in 'QCS':
            for t in (0.25, 0.5, 0.75):
                run = [pen] + steps
                while len(run) > 1:
                    run = [(p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t) for p, q in zip(run, run[1:])]
                points += run
        pen = steps[-1]
        points.append(pen)
        if command == 'M':
            start = pen
    return points


def hull(points):
    points = sorted(set(points))

    def side(run):
        out = []
        for p in run:
            while len(out) > 1 and (out[-1][0] - out[-2][0]) * (p[1] - out[-2][1]) <= (out[-1][1] - out[-2][1]) * (p[0] - out[-2][0]):
                out.pop()
            out.append(p)
        return out[:-1]

    return side(points) + side(points[::-1])


# Tiles of the patterns: width, height, path, width of the line (0: filled).
TILES = dict(
    stripes=(44, 44, 'M11 0h18v44h-18Z', 0),
    bands=(44, 36, 'M0 9h44v14h-44Z', 0),
    pins=(30, 30, 'M15 0v30', 2.5),
    dots=(36, 36, el(9, 9, 4.5) + el(27, 27, 4.5), 0),
    quilt=(48, 48, 'M0 0L48 48M48 0L0 48', 2.2),
    check=(44, 44, 'M0 0h22v44h-22Z|M0 0h44v22h-44Z', 0),
    cane=(16, 16, 'M0 0L16 16M16 0L0 16M0 8h16', 1.6),
    scales=(48, 48, 'M0 0a24 24 0 0 0 48 0M-24 24a24 24 0 0 0 48 0a24 24 0 0 0 48 0', 2.6),
    bricks=(72, 64, 'M0 1h72M0 33h72M18 1v32M54 33v32', 2.6),
    zigzag=(36, 34, 'M-18 24L0 10L18 24L36 10L54 24', 6),
    waves=(60, 40, 'M-30 20q15 14 30 0q15 -14 30 0t30 0', 3.5),
    rope=(12, 12, 'M-3 3L3 -3M0 12L12 0M9 15L15 9', 2.4),
    leaves=(76, 76, 'M6 36Q2 8 32 6Q36 32 6 36ZM70 72Q42 72 44 44Q72 44 70 72Z' + el(56, 18, 4) + el(18, 58, 4), 0),
    stars=(90, 90, star(22, 22, 10) + star(66, 64, 6) + el(70, 18, 2) + el(24, 70, 2.5), 0),
    hearts=(56, 56, heart(14, 14, 8) + heart(42, 42, 8), 0),
    diamonds=(44, 64, 'M22 0L44 32L22 64L0 32Z', 0),
)


class Piece(Art):
    def __init__(s):
        super().__init__(0, 0)
        s.matrix, s.vanish, s.hidden = (1, 0, 0, 1, 0, 0), (0, -1700), 0
        s.solid, s.reach, s.made, s.points, s.outlines = [[]], [], {}, {}, {}
        s.lights, s.dice = [], random.Random(7)

    # Places
    @contextmanager
    def at(s, x=0, y=0, k=1, turn=0, flip=False, ky=None, opacity=1):
        kx, ky = -k if flip else k, ky or k
        c, q = math.cos(math.radians(turn)), math.sin(math.radians(turn))
        m, old, vanish = (c * kx, q * kx, -q * ky, c * ky, x, y), s.matrix, s.vanish
        A, Bm, C, D, _, _ = old
        s.matrix = (A * m[0] + C * m[1], Bm * m[0] + D * m[1], A * m[2] + C * m[3], Bm * m[2] + D * m[3], *s.placed(x, y))
        s.vanish = ((vanish[0] - x) / kx, (vanish[1] - y) / ky)
        s.group(
            f'translate({n(x)} {n(y)})'
            + (f'rotate({n(turn)})' if turn else '')
            + (f'scale({n2(kx)} {n2(ky)})' if (kx, ky) != (1, 1) else ''),
            opacity,
        )
        yield
        s.end()
        s.matrix, s.vanish = old, vanish

    def placed(s, x, y):
        a, b, c, d, e, f = s.matrix
        return a * x + c * y + e, b * x + d * y + f

    def P(s, x, y, depth):
        t = depth / -s.vanish[1]
        return x + (s.vanish[0] - x) * t, y + (s.vanish[1] - y) * t

    def back(s, depth, x=0, y=0, k=1, flip=False):
        """Draws what faces the player that much further in."""
        return s.at(*s.P(x, y, depth), k * (1 + depth / s.vanish[1]), flip=flip)

    @contextmanager
    def inside(s, d):
        s.add(f'<g clip-path="{s.clip(tidy(d))}">')
        s.hidden += 1
        yield
        s.hidden -= 1
        s.end()

    def mark(s, d, pad=0, solid=True):
        if s.hidden:
            return
        x0, y0, x1, y1 = bbox(d) if isinstance(d, str) else d
        if solid:
            s.solid[-1] += [
                s.placed(*p)
                for p in trace(d if isinstance(d, str) else tidy(el((x0 + x1) / 2, (y0 + y1) / 2, (x1 - x0) / 2, (y1 - y0) / 2)))
            ]
        s.reach += [s.placed(x, y) for x in (x0 - pad, x1 + pad) for y in (y0 - pad, y1 + pad)]

    def note(s, name, x, y):
        s.points[name] = [round(v) for v in s.placed(x, y)]

    def lamp(s, x, y, r):
        """The game lays a breathing light of this radius here."""
        s.lights.append([round(v) for v in (*s.placed(x, y), r * math.hypot(*s.matrix[:2]))])

    # Paints
    def kept(s, key, text):
        if key not in s.made:
            s.made[key] = s.id('d')
            s.defs.append(text.replace('@', s.made[key], 1))
        return f'url(#{s.made[key]})'

    def pattern(s, kind, colour='#FFFFFF', opacity=0.8, k=1):
        w, h, d, width = TILES[kind]
        paint = f'fill="none" stroke="{colour}" stroke-width="{width}"' if width else f'fill="{colour}"'
        paths = ''.join(
            f'<path d="{tidy(p)}" {paint} opacity="{n2(opacity * (0.6 if "|" in d else 1))}" transform="scale({k})"/>' for p in d.split('|')
        )
        return s.kept(
            (kind, colour, opacity, k),
            f'<pattern id="@" width="{n(w * k)}" height="{n(h * k)}" patternUnits="userSpaceOnUse">{paths}</pattern>',
        )

    def clay(s, size, cast=True):
        """Shades any shape in its own colours, patterns included, and lets it throw a small shadow.

        The matrices add through their alpha column: renderers disagree about the scale of the last one.
        """
        e = next(q for q in (16, 10, 6, 3, 1.5) if q * 5 <= size or q == 1.5)
        shadow = (
            f'<feOffset in="b" dx="{n(e * 0.2)}" dy="{n(e * 0.5)}"/><feColorMatrix values="0 0 0 .5 0 0 0 0 .15 0 0 0 0 .5 0 0 0 0 .3 0" result="c"/><feComposite in="v" in2="c"/>'
            if cast
            else ''
        )
        return s.kept(
            ('clay', e, cast),
            (
                f'<filter id="@" x="-.3" y="-.3" width="1.7" height="1.75" color-interpolation-filters="sRGB"><feGaussianBlur in="SourceAlpha" stdDeviation="{n(e * 0.5)}" result="b"/>'
                f'<feOffset dx="{n(-e * 0.3)}" dy="{n(-e * 0.55)}" result="o"/><feColorMatrix in="SourceGraphic" values=".92 0 0 -.09 0 0 .9 0 -.13 0 0 0 .85 -.03 0 0 0 0 .9 0"/><feComposite in2="o" operator="out" result="d"/>'
                f'<feOffset in="b" dx="{n(e * 0.3)}" dy="{n(e * 0.45)}" result="p"/><feColorMatrix in="SourceGraphic" values=".66 0 0 .42 0 0 .66 0 .4 0 0 0 .66 .36 0 0 0 0 .8 0"/><feComposite in2="p" operator="out"/>'
                f'<feComposite in2="SourceGraphic" operator="atop" result="l"/><feComposite in="d" in2="l" operator="atop" result="v"/>{shadow}</filter>'
            ),
        )

    def face(s, c):
        L, M, D = ramp(c)
        return s.lin([(0, mix(L, M, 0.25)), (0.5, M), (1, mix(M, D, 0.5))], 0.2, 0, 0.7, 1)

    def side(s, c):
        L, M, D = ramp(c)
        return s.lin([(0, M), (0.25, L), (0.6, M), (1, D)], 0, 0, 1, 0)

    def fade(s, colour, top, bottom):
        return s.lin([(0, colour, top), (1, colour, bottom)], 0, 0, 0, 1)

    # Shapes
    def fill(s, d, paint, opacity=1, blur=0, solid=True):
        d = tidy(d)
        s.mark(d, blur * 2.5, solid and not blur)
        s.flat(d, paint, opacity, blur)

    def stroke(s, d, colour, w, opacity=1, dash=''):
        d = tidy(d)
        s.mark(d, w / 2)
        s.line(d, colour, w, opacity)
        if dash:
            s.body[-1] = s.body[-1].replace('/>', f' stroke-dasharray="{dash}"/>')

    @contextmanager
    def moulded(s, size, cast=True):
        s.add(f'<g filter="{s.clay(size, cast)}">')
        yield
        s.end()

    def puffy(s, d, c, pattern=None, paint=None, cast=True, most=999):
        d = tidy(d)
        x0, y0, x1, y1 = bbox(d)
        size = min(x1 - x0, y1 - y0, most)
        s.mark(d, min(26, size * 0.3))
        if size < 11:
            return s.flat(d, paint or s.face(c))
        # Svg.Skia measures some curves too small, and gives filtered shapes of one outline one colour: empty strokes cure both.
        twins = s.outlines[d] = s.outlines.get(d, -1) + 1
        if twins or ('H' not in d and 'C' in d):
            d += f'M{n(x0)} {n(y0)}h.1M{n(x1)} {n(y1)}' + 'h.1' * (twins + 1)
        if not pattern:
            return s.flat(d, paint or s.face(c), extra=f' filter="{s.clay(size, cast)}"')
        with s.moulded(size, cast):
            s.flat(d, paint or s.face(c))
            s.flat(d, pattern)

    def rod(s, d, c, w):
        L, M, D = ramp(c)
        s.stroke(d, mix(M, D, 0.75), w)
        for colour, share, shift in ((M, 0.7, 0.08), (L, 0.26, 0.18)):
            s.add(
                f'<path d="{tidy(d)}" fill="none" stroke="{colour}" stroke-width="{n(w * share)}" stroke-linecap="round" stroke-linejoin="round" transform="translate({n(-w * shift)} {n(-w * shift)})"/>'
            )

    def orb(s, x, y, r, c, ry=None):
        L, M, D = ramp(c)
        s.mark((x - r, y - (ry or r), x + r, y + (ry or r)))
        s.add(
            f'<ellipse cx="{n(x)}" cy="{n(y)}" rx="{n(r)}" ry="{n(ry or r)}" fill="{s.rad([(0, mix(L, "#FFFFFF", 0.7)), (0.2, L), (0.58, M), (1, D)], 0.35, 0.28, 0.78)}"/>'
        )

    def glow(s, x, y, r, colour='#FFE9A0', opacity=0.7, ry=None):
        s.fill(el(x, y, r, ry), s.rad([(0, colour, opacity), (0.45, colour, opacity * 0.4), (1, colour, 0)]), solid=False)

    def shine(s, x, y, rx, ry, turn=-20, opacity=0.7):
        s.add(
            f'<ellipse rx="{n(rx)}" ry="{n(ry)}" transform="translate({n(x)} {n(y)})rotate({turn})" fill="{s.rad([(0, "#fff", opacity), (0.55, "#fff", opacity * 0.7), (1, "#fff", 0)])}"/>'
        )

    def glint(s, d):
        """Two slanted reflections on a pane."""
        x0, y0, x1, y1 = bbox(tidy(d))
        w, h = x1 - x0, y1 - y0
        x = x0 + w * 0.1
        u = min(w, h)
        with s.inside(d):
            s.fill(
                f'M{x} {y1}l{h * 0.55} {-h}h{u * 0.2}l{-h * 0.55} {h}ZM{x + u * 0.27} {y1}l{h * 0.55} {-h}h{u * 0.06}l{-h * 0.55} {h}Z',
                '#FFFFFF',
                0.24,
            )

    def sunk(s, d, c, edge=6):
        s.mark(tidy(d))
        s.hole(tidy(d), ramp(c), edge, 0.4)

    def lying(s, x, y, w, depth, z=0):
        return [s.P(x - w / 2, y, z), s.P(x + w / 2, y, z), s.P(x + w / 2, y, z + depth), s.P(x - w / 2, y, z + depth)]

    def block(s, x, y, w, h, depth, c, z=0, r=9, top=None, pattern=None):
        L, M, D = ramp(c)
        lid = ramp(top or c)
        upper, lower = s.lying(x, y - h, w, depth, z), s.lying(x, y, w, depth, z)
        outline = poly(hull(upper + lower), r * 1.2)
        s.mark(outline, 22)
        (x0, y0), (x1, _), y1 = upper[0], upper[1], lower[0][1]
        with s.moulded(min(w, h + depth, 30 + r * 2.6)):
            s.flat(outline, mix(M, D, 0.7))
            s.flat(
                poly([(x0, y0 + min(r, h * 0.6)), upper[0], upper[3], upper[2], upper[1], (x1, y0 + min(r, h * 0.6))], r * 1.1),
                s.lin([(0, mix(lid[0], lid[1], 0.75)), (0.8, mix(lid[0], lid[1], 0.15))], 0, 0, 0, 1),
            )
            s.flat(rr(x0, y0, x1 - x0, y1 - y0, r), s.lin([(0, L), (min(0.4, (3 + r * 0.5) / h), M), (1, mix(M, D, 0.45))], 0, 0, 0, 1))
            if pattern:
                s.flat(outline, pattern)
        if w > 50:
            s.line(f'M{n(x0 + r + 4)} {n(y0 + 1)}H{n(x1 - r - 4)}', '#fff', 2.5, 0.38)

    def drum(s, x, y, r, h, c, foot=None, top=None, pattern=None):
        s.puffy(can(x, y - h, r, h, r * ROUND, foot), c, pattern, s.side(c), most=40)
        s.fill(el(x, y - h, r, r * ROUND), s.lin([(0, mix(light(top or c), base(top or c), 0.7)), (1, light(top or c))], 0.8, 0, 0.3, 1))
        if r > 24:
            s.stroke(f'M{x - r * 0.93} {y - h + r * 0.11}Q{x - r * 0.6} {y - h + r * 0.34} {x} {y - h + r * 0.335}', '#fff', 2.5, 0.5)

    def ground(s, w, depth=0, x=0, opacity=0.28):
        """The shadow on the floor: a wide soft one and a tight dark one."""
        if depth:
            wide, tight = poly(s.lying(x + 12, 0, w + 30, depth + 14, -16), 20), poly(s.lying(x + 2, 0, w, depth, -4), 12)
        else:
            wide, tight = el(x + 12, 6, w * 0.6, w * 0.19), el(x + 2, 2, w * 0.44, w * 0.135)
        s.fill(wide, '#5A2050', opacity * 0.75, 11)
        s.fill(tight, '#5A2050', opacity * 0.7, 4)

    def stamp(s, key, draw, x, y, k=1, turn=0, flip=False):
        """Something drawn once in a file and used many times."""
        if key not in s.made:
            kept = s.body, s.matrix, s.solid, s.reach, s.hidden
            s.body, s.matrix, s.solid, s.reach, s.hidden = [], (1, 0, 0, 1, 0, 0), [[]], [], 0
            draw()
            s.made[key] = s.id('u'), extent(s.reach), hull(s.solid[0])
            s.defs.append(f'<g id="{s.made[key][0]}">' + ''.join(s.body) + '</g>')
            s.body, s.matrix, s.solid, s.reach, s.hidden = kept
        name, box, outline = s.made[key]
        with s.at(x, y, k, turn, flip):
            s.mark(box, solid=False)
            if not s.hidden:
                s.solid[-1] += [s.placed(*p) for p in outline]
        s.body[-2:] = [s.body[-2].replace('<g', f'<use xlink:href="#{name}"').replace('>', '/>')]

    def borrow(s, drawing, x, y, k=1, flip=False):
        """A drawing of another group, with its own (0, 0) at x, y."""

        def draw():
            text = open(f'{ART}/{drawing}.svg').read()
            left, top, w, h = frame(drawing)
            s.mark((left, top, left + w, top + h))
            s.add(
                re.sub(
                    r'(id="|url\(#|href="#)', rf'\g<1>{s.id("k")}_', text[text.index('>', text.index('<svg')) + 1 : text.rindex('</svg>')]
                )
            )

        s.stamp(drawing, draw, x, y, k, flip=flip)

    def write(s, file, box=None):
        x0, y0, x1, y1 = box or extent(s.reach or [(0, 0)])
        if not box:
            x0, y0, x1, y1 = math.floor(x0) - 2, math.floor(y0) - 2, math.ceil(x1) + 2, math.ceil(y1) + 2
        write(
            file,
            f'<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="{x1 - x0}" height="{y1 - y0}" viewBox="{x0} {y0} {x1 - x0} {y1 - y0}">\n<defs>'
            + '\n'.join(s.defs)
            + '</defs>\n'
            + '\n'.join(s.body)
            + '\n</svg>\n',
        )
        return [x0, y0, x1 - x0, y1 - y0]


def frame(drawing):
    return [float(v) for v in re.search(r'viewBox="([^"]*)"', open(f'{ART}/{drawing}.svg').read())[1].split()]


def extent(points):
    xs, ys = zip(*points)
    return min(xs), min(ys), max(xs), max(ys)
