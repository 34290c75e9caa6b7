"""Soft-clay food: the kitchen's writer plus what food needs (inflated bodies, slabs with thickness, gloss, texture).

Every drawing lives in the dish's own frame: (0, 0) is the point of the plate, pan or device where the food lies.
"""

import copy
import math
import re

from clay.files import CONTENT, each, read_rows, write_rows
from clay.kitchen import RAMP, Art
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import bbox, blob, el
from clay.ramps import SHADE
from food.colours import FOOD
from kitchen.ramps import R

RAMP.update({k: tuple(v) for k, v in {**R, **FOOD}.items()})


def ramp(r):
    return RAMP[r] if isinstance(r, str) else r


def around(x, y, points, k=0.6, turn=0, s=1):
    """Outline given as seen from above, laid flat on the table: turned, then squashed to k of its height."""
    t = math.radians(turn)
    c, q = math.cos(t), math.sin(t)
    return [(x + s * (p[0] * c - p[1] * q), y + s * k * (p[0] * q + p[1] * c)) for p in points]


def move(points, dx, dy):
    return [(p[0] + dx, p[1] + dy) for p in points]


def lerp(points, cx, cy, k):
    return [(cx + (p[0] - cx) * k, cy + (p[1] - cy) * k) for p in points]


class Food(Art):
    def __init__(self, w=560, h=520):
        super().__init__(w, h, -w // 2, -int(h * 0.65))
        self.foot = (0, 0)

    def text(self):
        return self.inlays.into(super().text()) if hasattr(self, 'inlays') else super().text()

    def crescent(self, path, colour, opacity, dx, dy, b, white=0):
        """Colour that reaches in from the edge: everything around the shape, shifted and blurred."""
        x0, y0, x1, y1 = bbox(path)
        m = max(b * 3, 4) + max(abs(dx), abs(dy))
        k = n(b)
        reg = f'filterUnits="userSpaceOnUse" x="{n(x0 - m)}" y="{n(y0 - m)}" width="{n(x1 - x0 + 2 * m)}" height="{n(y1 - y0 + 2 * m)}"'
        blur = self.gaussian((k, reg), reg, k)
        M = m + b * 3 + 6
        e = f'M{n(x0 - M)} {n(y0 - M)}H{n(x1 + M)}V{n(y1 + M)}H{n(x0 - M)}Z{path}'
        p = lambda f, q: f'<path d="{e}" fill="{f}" fill-rule="evenodd" opacity="{n2(q)}" transform="translate({n(dx)} {n(dy)})"/>'
        self.add(f'<g filter="{blur}">{p(colour, opacity)}{p("#FFFFFF", opacity * white) if white else ""}</g>')

    def clay(
        self, path, r, soft=12, shade=0.8, light=0.55, rim=0.22, mid=0.45, axis=(0.1, 0, 0.75, 1), inside=None, after=None, hole=False
    ):
        """One inflated piece of food. soft: how far light and shade reach in; shade, light: their strength; hole: the path has one;
        rim: plum light at the lower edge; inside: details under the light, after: details above it, both clipped."""
        L, B, D = ramp(r)
        g = self.lin([(0, L), (mid, B), (1, D)], *axis)
        i = self.id('c')
        q = ' clip-rule="evenodd"' if hole else ''
        self.defs.append(f'<clipPath id="{i}"><path d="{path}"{q}/></clipPath>')
        self.add(f'<path d="{path}" fill="{g}"{q.replace("clip", "fill")}/><g clip-path="url(#{i})">')
        if inside:
            inside()
        if shade:
            self.crescent(path, D, min(1, shade), -soft * 0.35, -soft * 0.75, soft * 0.55)
        if rim:
            self.crescent(path, '#5A2F8C', rim, -soft * 0.06, -soft * 0.2, soft * 0.2)
        if light:
            self.crescent(path, L, light, soft * 0.3, soft * 0.42, soft * 0.32, white=0.45)
        if after:
            after()
        self.add('</g>')
        return self

    def gloss(self, x, y, rx, ry, turn=-20, opacity=0.6, blur=None):
        """Soft highlight."""
        d = el(x, y, rx, ry)
        return self.flat(d, '#FFFFFF', opacity, blur or max(0.8, min(rx, ry) * 0.35), f' transform="rotate({n(turn)} {n(x)} {n(y)})"')

    def shine(self, path, w, opacity=0.75, blur=0.8):
        """Wet highlight along a line."""
        return self.line(path, '#FFFFFF', w, opacity, blur)

    def drop(self, x, y, rx, ry, opacity=0.3, blur=None):
        """Contact shadow."""
        d = el(x, y, rx, ry)
        return self.flat(d, SHADE, opacity, blur or max(3, ry * 0.4))

    def slab(
        self,
        points,
        h,
        top,
        side=None,
        soft=10,
        inside=None,
        after=None,
        shadow=0.35,
        around_side=None,
        light=0.5,
        shade=0.6,
        axis=(0.1, 0, 0.75, 1),
    ):
        """Lying piece with thickness h: its side, then its upper face."""
        if shadow:
            self.flat(blob(move(points, 3, h + 6)), SHADE, shadow, 6)
        self.clay(union(points, h), side or top, soft=max(4, h * 0.6), shade=0.75, light=0.3, inside=around_side, axis=(0, 0, 1, 0.6))
        self.clay(blob(points), top, soft=soft, inside=inside, after=after, light=light, shade=shade, rim=0.15, axis=axis)
        return self


def union(points, h):
    """Outline of a slab: the shape together with itself moved down by h."""
    q = dense(points)
    top = hull_sweep(q, h)
    return 'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in top) + 'Z'


def dense(points, step=8):
    out, m = [], len(points)
    for i in range(m):
        p0, p1, p2, p3 = points[i - 1], points[i], points[(i + 1) % m], points[(i + 2) % m]
        c1 = (p1[0] + (p2[0] - p0[0]) / 6, p1[1] + (p2[1] - p0[1]) / 6)
        c2 = (p2[0] - (p3[0] - p1[0]) / 6, p2[1] - (p3[1] - p1[1]) / 6)
        for j in range(step):
            u = j / step
            v = 1 - u
            out.append(
                (
                    v**3 * p1[0] + 3 * v * v * u * c1[0] + 3 * v * u * u * c2[0] + u**3 * p2[0],
                    v**3 * p1[1] + 3 * v * v * u * c1[1] + 3 * v * u * u * c2[1] + u**3 * p2[1],
                )
            )
    return out


def hull_sweep(q, h):
    """Points of the outline swept down by h (exact for shapes that are not too hollow)."""
    area = sum(q[i - 1][0] * q[i][1] - q[i][0] * q[i - 1][1] for i in range(len(q)))
    if area < 0:
        q = q[::-1]
    out = []
    m = len(q)
    for i in range(m):
        a, b, c = q[i - 1], q[i], q[(i + 1) % m]
        # outward normal of a clockwise outline (y down): (dy, -dx)
        ny = -(c[0] - a[0])
        out.append((b[0], b[1] + (h if ny > 0 else 0)))
    return out


def ramps_in(svg):
    """The ramps of a drawing in the order they are painted: by name, or as their three colours."""
    names = {tuple(c.upper() for c in v): k for k, v in RAMP.items()}
    out = []
    for g in re.findall(r'<(?:linear|radial)Gradient.*?</', svg, re.S):
        c = tuple(dict.fromkeys(v.upper() for v in re.findall(r'stop-color="(#\w{6})"/', g)))
        k = names.get(c, ','.join(c))
        if len(c) == 3 and k not in out:
            out.append(k)
    return out


def save_foods(drawings, folder):
    """Writes cropped drawings and adds them to FOLDER.json: size; foot: the drawing's own (0, 0); z: order on the plate;
    rise: how much higher the next layer of a stack lies; ramps: what can be recoloured."""

    def save(name):
        art = copy.copy(drawings[name])  # one drawing may have several names
        art.save_cropped(folder / f'{name}.svg')
        x, y, w, h = art.vb
        stacking = {key: getattr(art, key) for key in ('z', 'rise') if hasattr(art, key)}
        return name, {'size': [w, h], 'foot': [-x, -y], **stacking, 'ramps': ramps_in(art.text())}

    table = folder / f'{folder.name}.json'
    write_rows(table, dict(sorted({**read_rows(table), **dict(each(save, drawings))}.items())))


def save_restaurant(folder, drawings, only=()):
    """Writes a restaurant's own drawings into content/restaurants/FOLDER/art; with `only`, just those. Each stands on its (0, 0)."""
    home = CONTENT / 'restaurants' / folder / 'art'
    each(lambda name: copy.copy(drawings[name]).save_cropped(home / f'{name}.svg'), only or drawings)
    for old in home.glob('*.svg'):
        if old.stem not in drawings:
            old.unlink()
