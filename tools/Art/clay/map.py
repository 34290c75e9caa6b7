"""Cities and the world: outlines that know their box, and blurs that stay cheap in a large drawing.

    s = Svg(200, 120)
    s.shadow(100, 108, 80, 10)
    s.clay(rect(20, 30, 160, 76, 14), 'tomato', puff=12)
    s.save('box.svg')

Every volume is lit from the top left: a gradient over its ramp, a soft light along the upper left edge
and a deeper one along the lower right edge, both clipped to the shape.
"""

import math

from clay.numbers import tenths as f
from clay.ramps import PALETTE, SHADE
from clay.svg import Drawing
from clay.svg import stops as svg_stops

# light, base, deep
RAMP = {
    **PALETTE,
    'white': ('#FFFFFF', '#F6F3F7', '#D5CDE3'),
    'sand': ('#FFF0C9', '#FBDB9C', '#DDA560'),
    'bark': ('#B98062', '#8A5646', '#5C3341'),
    'lime': ('#CDEE86', '#8ECB4F', '#4B9650'),
    'mint': ('#C4F5DC', '#7CDDB6', '#3C9E8D'),
    'peach': ('#FFDCC0', '#FFB88F', '#E0805F'),
    'sky': ('#DDF4FF', '#A9DDF7', '#6AA9DA'),
    'brick': ('#F0A283', '#D0694F', '#8E3B44'),
    'stone': ('#F4ECE2', '#D9CBBE', '#A08E97'),
    'night': ('#6C63A8', '#443C7D', '#2A2453'),
    'copper': ('#A9EBD3', '#5DBFA6', '#2F7F82'),
    'glass': ('#BDF1FF', '#5CC4F2', '#2F7FD0'),
    'dark': ('#6B4A63', '#46304F', '#2C1C3A'),
    'gold': ('#FFF0A0', '#FFCB3D', '#DE8A16'),
    'pine': ('#6FC78A', '#2F8C68', '#1B5A58'),
    'lit': ('#FFF7C9', '#FFE07A', '#FFB347'),
    'lav': ('#EDE4FF', '#CDBCF2', '#9480CF'),
    'tree': ('#C3F07C', '#66C356', '#2C8759'),
    'olive': ('#C9D48A', '#94A85A', '#5C7A4C'),
    'pink': ('#FFD9E6', '#FFA9C6', '#DB6A9C'),
}
SHADE = SHADE.upper()


class Shape:
    """Path data with its bounding box."""

    def __init__(self, path, points):
        self.d = path
        xs, ys = [p[0] for p in points], [p[1] for p in points]
        self.box = min(xs), min(ys), max(xs), max(ys)

    def __add__(self, other):
        return Shape(self.d + other.d, [self.box[:2], self.box[2:], other.box[:2], other.box[2:]])


def rect(x, y, w, h, r=6):
    """r: one radius, or one for each corner from the top left, clockwise."""
    a, b, c, d = r if isinstance(r, tuple) else (min(r, w / 2, h / 2),) * 4
    k = 0.45
    return Shape(
        f'M{f(x + a)} {f(y)}H{f(x + w - b)}C{f(x + w - b * k)} {f(y)} {f(x + w)} {f(y + b * k)} {f(x + w)} {f(y + b)}'
        f'V{f(y + h - c)}C{f(x + w)} {f(y + h - c * k)} {f(x + w - c * k)} {f(y + h)} {f(x + w - c)} {f(y + h)}'
        f'H{f(x + d)}C{f(x + d * k)} {f(y + h)} {f(x)} {f(y + h - d * k)} {f(x)} {f(y + h - d)}'
        f'V{f(y + a)}C{f(x)} {f(y + a * k)} {f(x + a * k)} {f(y)} {f(x + a)} {f(y)}Z',
        [(x, y), (x + w, y + h)],
    )


def oval(cx, cy, rx, ry=None):
    ry = rx if ry is None else ry
    kx, ky = rx * 0.5523, ry * 0.5523
    return Shape(
        f'M{f(cx - rx)} {f(cy)}C{f(cx - rx)} {f(cy - ky)} {f(cx - kx)} {f(cy - ry)} {f(cx)} {f(cy - ry)}'
        f'S{f(cx + rx)} {f(cy - ky)} {f(cx + rx)} {f(cy)}S{f(cx + kx)} {f(cy + ry)} {f(cx)} {f(cy + ry)}'
        f'S{f(cx - rx)} {f(cy + ky)} {f(cx - rx)} {f(cy)}Z',
        [(cx - rx, cy - ry), (cx + rx, cy + ry)],
    )


def poly(points, r=6):
    """Polygon with rounded corners; a point may carry its own radius as third value."""
    out = []
    for i, p in enumerate(points):
        a, b = points[i - 1], points[(i + 1) % len(points)]
        la, lb = math.dist(a[:2], p[:2]) or 1, math.dist(b[:2], p[:2]) or 1
        q = min(p[2] if len(p) > 2 else r, la * 0.49, lb * 0.49)
        start = p[0] + (a[0] - p[0]) / la * q, p[1] + (a[1] - p[1]) / la * q
        end = p[0] + (b[0] - p[0]) / lb * q, p[1] + (b[1] - p[1]) / lb * q
        out.append(f'{"L" if i else "M"}{f(start[0])} {f(start[1])}Q{f(p[0])} {f(p[1])} {f(end[0])} {f(end[1])}')
    return Shape(''.join(out) + 'Z', points)


def blob(points, tension=1.0, closed=True):
    """Smooth curve through the points."""
    n, k = len(points), tension / 6
    out = [f'M{f(points[0][0])} {f(points[0][1])}']
    for i in range(n if closed else n - 1):
        if closed:
            a, b, c, d = points[i - 1], points[i], points[(i + 1) % n], points[(i + 2) % n]
        else:
            a, b, c, d = points[max(i - 1, 0)], points[i], points[i + 1], points[min(i + 2, n - 1)]
        out.append(
            f'C{f(b[0] + (c[0] - a[0]) * k)} {f(b[1] + (c[1] - a[1]) * k)} '
            f'{f(c[0] - (d[0] - b[0]) * k)} {f(c[1] - (d[1] - b[1]) * k)} {f(c[0])} {f(c[1])}'
        )
    return Shape(''.join(out) + ('Z' if closed else ''), points)


def raw(path, left, top, right, bottom):
    """Path data written by hand, with its box."""
    return Shape(path, [(left, top), (right, bottom)])


class Svg(Drawing):
    def __init__(self, w, h):
        super().__init__()
        self.w, self.h = w, h

    def blur(self, s, box=None):
        """Blur filter. With a box it covers only the surroundings of the shape, which is far faster
        in a large drawing; without one (strokes) it covers the whole drawing."""
        s = round(s, 1)
        margin = None
        if box:
            thin = max(1, min(box[2] - box[0], box[3] - box[1]))
            margin = next((m for m in (0.2, 1, 3, 9) if m * thin > s * 3), None)
        if margin is None:
            m = 40 + s * 3
            area = f'filterUnits="userSpaceOnUse" x="{f(-m)}" y="{f(-m)}" width="{f(self.w + 2 * m)}" height="{f(self.h + 2 * m)}"'
        else:
            area = f'x="{-margin}" y="{-margin}" width="{1 + 2 * margin:g}" height="{1 + 2 * margin:g}"'
        return self.gaussian(('blur', s, margin), area, s)

    def ramp(self, name):
        """Three colours from the name of a ramp, from one colour or from three."""
        if not isinstance(name, str):
            return tuple(name)
        return (name,) * 3 if name.startswith('#') else RAMP[name]

    def gradient(self, ramp, axis=(0.12, 0, 0.72, 1), mid=0.45):
        ramp = self.ramp(ramp)
        return self.define(
            (ramp, axis, mid),
            'g',
            lambda i: (
                '<linearGradient id="{}" x1="{}" y1="{}" x2="{}" y2="{}">'.format(i, *axis)
                + svg_stops(zip((0, mid, 1), ramp))
                + '</linearGradient>'
            ),
        )

    def flat(self, shape, fill, opacity=1, blur=0, extra=''):
        """A filled shape without light: details, stains, shadows."""
        if not (isinstance(fill, str) and fill.startswith(('#', 'url'))):
            fill = self.gradient(fill)
        effect = f' filter="{self.blur(blur, shape.box)}"' if blur else ''
        return self.add(f'<path d="{shape.d}" fill="{fill}"{_opacity(opacity)}{effect}{_space(extra)}/>')

    def line(self, shape, colour, width, opacity=1, blur=0, extra='', cap='round'):
        effect = f' filter="{self.blur(blur)}"' if blur else ''
        return self.add(
            f'<path d="{shape.d}" fill="none" stroke="{colour}" stroke-width="{f(width)}" '
            f'stroke-linecap="{cap}" stroke-linejoin="round"{_opacity(opacity)}{effect}{_space(extra)}/>'
        )

    def shadow(self, cx, cy, rx, ry, opacity=0.26):
        """Soft contact shadow on the ground."""
        return self.flat(oval(cx, cy, rx, ry), SHADE, opacity, max(3, ry * 0.45))

    def clay(self, shape, ramp, puff=8, highlight=0.55, lowlight=0.42, axis=(0.12, 0, 0.72, 1), inside=None):
        """One inflated volume. puff: how far light and shade reach in from the edge; hi, lo: their strength;
        inside: draws details that are clipped to the shape and lie under its light."""
        clip = self.id('c')
        self.defs.append(f'<clipPath id="{clip}"><path d="{shape.d}"/></clipPath>')
        self.add(f'<path d="{shape.d}" fill="{self.gradient(ramp, axis)}"/><g clip-path="url(#{clip})">')
        if inside:
            inside()
        # everything around the shape, shifted and blurred, leaves a soft crescent inside it
        x0, y0, x1, y1 = shape.box
        m = puff * 4 + 6
        around = f'M{f(x0 - m)} {f(y0 - m)}H{f(x1 + m)}V{f(y1 + m)}H{f(x0 - m)}Z{shape.d}'
        big = (0, 0, 1e6, 1e6)

        def crescent(colour, opacity, dx, dy, soft):
            self.add(
                f'<path d="{around}" fill-rule="evenodd" fill="{colour}" opacity="{opacity:.2f}" '
                f'transform="translate({f(dx * puff)} {f(dy * puff)})" filter="{self.blur(max(0.8, soft * puff), big)}"/>'
            )

        if lowlight:
            crescent(self.ramp(ramp)[2], min(1, lowlight * 1.9), -0.5, -0.95, 0.6)
            crescent(SHADE, lowlight * 0.75, -0.2, -0.35, 0.35)
        if highlight:
            crescent('#FFFFFF', highlight, 0.4, 0.55, 0.4)
        return self.add('</g>')

    def gloss(self, cx, cy, rx, ry, opacity=0.5, blur=None, turn=-20):
        """A blurred highlight."""
        return self.flat(oval(cx, cy, rx, ry), '#FFFFFF', opacity, blur or max(1, ry * 0.4), f'transform="rotate({turn} {f(cx)} {f(cy)})"')

    def moved(self, dx, dy, draw):
        """Runs `draw` with everything it adds shifted."""
        self.add(f'<g transform="translate({f(dx)} {f(dy)})">')
        draw()
        return self.add('</g>')

    def text(self):
        return (
            f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {f(self.w)} {f(self.h)}" '
            f'width="{f(self.w)}" height="{f(self.h)}">\n<defs>' + '\n'.join(self.defs) + '</defs>\n' + '\n'.join(self.body) + '\n</svg>\n'
        )


def _opacity(v):
    return '' if v == 1 else f' opacity="{v}"'


def _space(v):
    return f' {v}' if v else ''
