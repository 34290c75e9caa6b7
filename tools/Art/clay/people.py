"""People and pets: parts of puppets, whose view box is their place in the puppet."""

import math
import re

from clay.files import kept_view, paint_box
from clay.numbers import tenths as f
from clay.svg import Drawing
from clay.svg import stops as svg_stops


def blob(points, tension=1.0, closed=True):
    """Smooth path through points (Catmull-Rom). A point may carry a third value: 0 = sharp corner, 0..1 softness."""
    P = [(p[0], p[1], (p[2] if len(p) > 2 else 1.0)) for p in points]
    n = len(P)

    def tan(i):
        if closed:
            a, b = P[(i - 1) % n], P[(i + 1) % n]
        else:
            a, b = P[max(i - 1, 0)], P[min(i + 1, n - 1)]
        return (b[0] - a[0], b[1] - a[1])

    d = f"M{f(P[0][0])} {f(P[0][1])}"
    for i in range(n if closed else n - 1):
        p, q = P[i], P[(i + 1) % n]
        tp, tq = tan(i), tan((i + 1) % n)
        L = math.hypot(q[0] - p[0], q[1] - p[1])

        def lim(v, s):
            m = math.hypot(*v) or 1
            k = (L / 3.0 * tension) / m
            return (v[0] * k * s, v[1] * k * s)

        c1 = lim(tp, p[2])
        c2 = lim(tq, q[2])
        d += f"C{f(p[0] + c1[0])} {f(p[1] + c1[1])} {f(q[0] - c2[0])} {f(q[1] - c2[1])} {f(q[0])} {f(q[1])}"
    return d + ("Z" if closed else "")


def mir(points, cx=0):
    """Closed symmetric outline: pts run from the top middle down the right side to the bottom middle."""
    left = [(2 * cx - p[0],) + tuple(p[1:]) for p in reversed(points) if abs(p[0] - cx) > 0.01]
    return list(points) + left


def ell(cx, cy, rx, ry=None, turn=0):
    ry = rx if ry is None else ry
    if not turn:
        return f"M{f(cx - rx)} {f(cy)}A{f(rx)} {f(ry)} 0 1 1 {f(cx + rx)} {f(cy)}A{f(rx)} {f(ry)} 0 1 1 {f(cx - rx)} {f(cy)}Z"
    a = math.radians(turn)
    dx, dy = rx * math.cos(a), rx * math.sin(a)
    return f"M{f(cx - dx)} {f(cy - dy)}A{f(rx)} {f(ry)} {turn} 1 1 {f(cx + dx)} {f(cy + dy)}A{f(rx)} {f(ry)} {turn} 1 1 {f(cx - dx)} {f(cy - dy)}Z"


def rrect(x, y, w, h, r):
    r = min(r, w / 2, h / 2)
    return f"M{f(x + r)} {f(y)}H{f(x + w - r)}A{f(r)} {f(r)} 0 0 1 {f(x + w)} {f(y + r)}V{f(y + h - r)}A{f(r)} {f(r)} 0 0 1 {f(x + w - r)} {f(y + h)}H{f(x + r)}A{f(r)} {f(r)} 0 0 1 {f(x)} {f(y + h - r)}V{f(y + r)}A{f(r)} {f(r)} 0 0 1 {f(x + r)} {f(y)}Z"


def bbox(path):
    """Rough box of a path of M, C, L, H, V, A (uses all coordinates; good enough for gradients)."""
    xs, ys = [], []
    x = y = 0
    for cmd, args in re.findall(r"([MCLHVAQZ])([^MCLHVAQZ]*)", path):
        a = [float(v) for v in re.findall(r"-?\d+\.?\d*", args)]
        if cmd in "ML":
            for i in range(0, len(a), 2):
                x, y = a[i], a[i + 1]
                xs.append(x)
                ys.append(y)
        elif cmd in "CQ":
            st = 6 if cmd == "C" else 4
            for i in range(0, len(a), st):
                seg = a[i : i + st]
                p0 = (x, y)
                if cmd == "C":
                    for k in range(1, 9):
                        u = k / 8
                        v = 1 - u
                        xs.append(v**3 * p0[0] + 3 * v * v * u * seg[0] + 3 * v * u * u * seg[2] + u**3 * seg[4])
                        ys.append(v**3 * p0[1] + 3 * v * v * u * seg[1] + 3 * v * u * u * seg[3] + u**3 * seg[5])
                else:
                    xs += [seg[0], seg[2]]
                    ys += [seg[1], seg[3]]
                x, y = seg[-2], seg[-1]
        elif cmd == "H":
            x = a[-1]
            xs.append(x)
            ys.append(y)
        elif cmd == "V":
            y = a[-1]
            xs.append(x)
            ys.append(y)
        elif cmd == "A":
            for i in range(0, len(a), 7):
                rx, ry, rot, la, sw, nx, ny = a[i : i + 7]
                mx, my = (x + nx) / 2, (y + ny) / 2
                r = max(rx, ry) if rot else None
                if la:  # ellipse halves
                    xs += [mx - (r or rx), mx + (r or rx)]
                    ys += [my - (r or ry), my + (r or ry)]
                x, y = nx, ny
                xs.append(x)
                ys.append(y)
    return min(xs), min(ys), max(xs), max(ys)


def tight(path, svg, x, y, w):
    """The view box round the paint of a drawing whose own begins at x, y and is w wide."""
    if kept := kept_view(path, svg):
        return kept
    wide, high, left, top = (v / 2 for v in paint_box(svg, w * 2, 1))
    return math.floor(left + x) - 1, math.floor(top + y) - 1, math.ceil(wide) + 3, math.ceil(high) + 3


class Art(Drawing):
    raw = Drawing.add

    def blur(self, deviation):
        url = self.gaussian(("b", round(deviation, 1)), 'x="-60%" y="-60%" width="220%" height="220%"', f(deviation))
        return f'filter="{url}"'

    def clip(self, path):
        return f'clip-path="{super().clip(path, ("c", path))}"'

    def lin(self, stops, x1, y1, x2, y2):
        return self.define(
            ("l", tuple(stops), x1, y1, x2, y2),
            "g",
            lambda i: (
                f'<linearGradient id="{i}" gradientUnits="userSpaceOnUse" x1="{f(x1)}" y1="{f(y1)}" x2="{f(x2)}" y2="{f(y2)}">{svg_stops(stops)}</linearGradient>'
            ),
        )

    def rad(self, stops, cx, cy, r, fx=None, fy=None, transform=""):
        fo = f' fx="{f(fx)}" fy="{f(fy)}"' if fx is not None else ""
        t = f' gradientTransform="{transform}"' if transform else ""
        return self.define(
            None,
            "g",
            lambda i: (
                f'<radialGradient id="{i}" gradientUnits="userSpaceOnUse" cx="{f(cx)}" cy="{f(cy)}" r="{f(r)}"{fo}{t}>{svg_stops(stops)}</radialGradient>'
            ),
        )

    def path(self, path, fill, **k):
        a = "".join(f' {n.replace("_", "-")}="{v}"' for n, v in k.items())
        self.body.append(f'<path d="{path}" fill="{fill}"{a}/>')
        return self

    def line(self, path, colour, w, opacity=1, extra=""):
        o = f' opacity="{opacity}"' if opacity != 1 else ""
        self.body.append(
            f'<path d="{path}" fill="none" stroke="{colour}" stroke-width="{f(w)}" stroke-linecap="round" stroke-linejoin="round"{o}{extra}/>'
        )
        return self

    def soft(self, path, colour, deviation, opacity=1, clip=None, transform=""):
        """a blurred patch, optionally clipped"""
        t = f' transform="{transform}"' if transform else ""
        x = f'<g {self.blur(deviation)} opacity="{opacity}"><path d="{path}" fill="{colour}"{t}/></g>'
        self.body.append(f'<g {self.clip(clip)}>{x}</g>' if clip else x)
        return self

    def softline(self, path, colour, w, deviation, opacity=1, clip=None):
        x = f'<g {self.blur(deviation)} opacity="{opacity}"><path d="{path}" fill="none" stroke="{colour}" stroke-width="{f(w)}" stroke-linecap="round" stroke-linejoin="round"/></g>'
        self.body.append(f'<g {self.clip(clip)}>{x}</g>' if clip else x)
        return self

    def clay(
        self, path, ramp, size=None, highlight=0.55, shade=0.75, rim=0.5, gloss=None, angle=(0.25, 0.0, 0.75, 1.0), stops=None, inner=None
    ):
        """An inflated volume. ramp = (light, base, deep, rim). size steers how round the edge is."""
        x0, y0, x1, y1 = bbox(path)
        w, h = x1 - x0, y1 - y0
        m = size or min(w, h)
        L, B, D, R = ramp
        a = angle
        g = self.lin(stops or [(0, L), (0.42, B), (1, D)], x0 + w * a[0], y0 + h * a[1], x0 + w * a[2], y0 + h * a[3])
        self.path(path, g)
        e = max(2.0, m * 0.10)
        o = [f'<g {self.clip(path)}>']
        if shade:
            # core shade along the lower right edge
            o.append(
                f'<g {self.blur(e * 0.95)} opacity="{shade}"><path d="{path}" fill="none" stroke="{D}" stroke-width="{f(e * 2.1)}" transform="translate({f(-e * 0.35)} {f(-e * 0.45)})"/></g>'
            )
        if rim:
            o.append(
                f'<g {self.blur(max(0.8, e * 0.30))} opacity="{rim}"><path d="{path}" fill="none" stroke="{R}" stroke-width="{f(max(1.4, e * 0.55))}" transform="translate({f(-e * 0.10)} {f(-e * 0.16)})"/></g>'
            )
        if highlight:
            o.append(
                f'<g {self.blur(e * 0.8)} opacity="{highlight}"><path d="{path}" fill="none" stroke="{L}" stroke-width="{f(e * 1.5)}" transform="translate({f(e * 0.95)} {f(e * 1.15)})"/></g>'
            )
        o.append('</g>')
        self.body.append("".join(o))
        if gloss:
            for gl in gloss:
                cx, cy, rx, ry, rot, op = gl[:6]
                col = gl[6] if len(gl) > 6 else "#FFFFFF"
                self.soft(ell(cx, cy, rx, ry, rot), col, max(1, min(rx, ry) * 0.55), op, clip=path)
        return self

    def group(self, transform=""):
        self.body.append(f'<g transform="{transform}">' if transform else "<g>")
        return self

    def svg(self, x, y, w, h):
        return (
            f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{f(x)} {f(y)} {f(w)} {f(h)}" width="{f(w)}" height="{f(h)}">'
            f'<defs>{"".join(self.defs)}</defs>{"".join(self.body)}</svg>'
        )
