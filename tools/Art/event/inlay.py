"""Lays finished drawings into another one, in the light and the haze of their new place."""

import json
import os
import re
from typing import NamedTuple

from clay.files import ART

KIT = str(ART)
EVENT = os.path.join(KIT, 'event')
FOLDERS = {'streets': 'street', 'festivals': 'land'}  # beside those of the events
GLASS = ('#BDF1FF', '#5CC4F2', '#2F7FD0')
LIT = ('#FFF9D2', '#FFE486', '#FFB94F')


def channels(colour):
    return [int(colour[i : i + 2], 16) for i in (1, 3, 5)]


def mix(a, b, share):
    return '#' + ''.join(f'{round(x + (y - x) * share):02X}' for x, y in zip(channels(a), channels(b)))


class Light(NamedTuple):
    """tint multiplies, then `far` of the haze is mixed in; with `lamps` glass shines and flames keep their colour."""

    tint: str = '#FFFFFF'
    haze: str = '#FFFFFF'
    far: float = 0
    lamps: bool = False

    def on(self, colour):
        colour = colour.upper()
        if self.lamps and colour in GLASS + LIT:
            return mix(LIT[(GLASS + LIT).index(colour) % 3], self.haze, self.far * 0.4)
        tinted = '#' + ''.join(f'{a * b // 255:02X}' for a, b in zip(channels(colour), channels(self.tint)))
        return mix(tinted, self.haze, self.far)

    def over(self, text):
        text = re.sub(r'"#([0-9a-fA-F])\1\1"', lambda m: f'"#{m[1] * 6}"', text)
        return re.sub(r'(?<=")#[0-9A-Fa-f]{6}(?=")', lambda m: self.on(m[0]), text)


def path_of(name):
    """'map/tree-fir' is of another group of the kit, 'prop-pumpkin' of this one."""
    return os.path.join(KIT if '/' in name else EVENT, name + '.svg')


def read(name):
    with open(path_of(name)) as file:
        text = file.read()
    box = [float(v) for v in re.search(r'viewBox="([^"]+)"', text)[1].split()]
    return box, text[text.index('>', text.index('<svg')) + 1 : text.rindex('</svg>')]


class Inlays:
    """The drawings that one picture uses; each is held once for each light."""

    def __init__(self):
        self.ids, self.defs = {}, []

    def use(self, name, x, y, w, light=Light(), turn=0, flip=False):
        """The drawing with its foot at x, y (y down), w wide."""
        (left, top, width, height), body = read(name)
        if (name, light) not in self.ids:
            own = self.ids[name, light] = f'i{len(self.ids)}'
            body = re.sub(r'(id="|url\(#|href="#)', rf'\1{own}_', light.over(body))
            self.defs += re.findall(r'<defs>(.*?)</defs>', body, re.S)
            self.defs.append(f'<g id="{own}">{re.sub(r"<defs>.*?</defs>", "", body, flags=re.S)}</g>')
        margin = 24 if name.startswith(('landmark/', 'building-')) else 14
        foot = (0, 0) if left < 0 else (width / 2, height - margin)
        k = w / width
        return (
            f'<use xlink:href="#{self.ids[name, light]}" transform="translate({x:.0f} {y:.0f}) rotate({turn:.0f}) '
            f'scale({-k if flip else k:.3f} {k:.3f}) translate({-foot[0]:g} {-foot[1]:g})"/>'
        )

    def into(self, svg):
        svg = svg.replace('<svg ', '<svg xmlns:xlink="http://www.w3.org/1999/xlink" ', 1) if self.defs else svg
        return svg.replace('</defs>', '\n'.join(self.defs) + '</defs>', 1)


def write(name, text):
    group, _, drawing = name.rpartition('/')
    path = os.path.join(KIT, FOLDERS.get(group, 'event'), drawing)
    os.makedirs(os.path.dirname(path), exist_ok=True)
    with open(path, 'w') as out:
        out.write(text)


def table(data, indent=0):
    """JSON with everything short on one line."""
    line, pad = json.dumps(data, ensure_ascii=False), ' ' * (indent + 1)
    if len(line) < 200 or not isinstance(data, (dict, list, tuple)):
        return line
    if isinstance(data, dict):
        rows = [f'{pad}{json.dumps(str(k))}: {table(v, indent + 1)}' for k, v in data.items()]
        return '{\n' + ',\n'.join(rows) + f'\n{pad[1:]}}}'
    if not isinstance(data[0], dict):
        return line
    return '[\n' + ',\n'.join(pad + table(v, indent + 1) for v in data) + f'\n{pad[1:]}]'
