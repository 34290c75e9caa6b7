"""The program's icon: Vez before the sun, a closer look at her for small sizes, and a few clear pixels for the smallest."""

import math
import struct
import tempfile
from pathlib import Path

from clay.files import ART, TOP, paint, write
from clay.numbers import tenths as f
from clay.people import Art, ell
from clay.ui import rrect
from heroine.vez import POSE, vez

SIZE = 300
TILE = rrect(4, 4, 292, 292, 66)
POSE['icon'] = {**POSE['idle'], 'head': 3, 'eyes': 'wink', 'brows': 'happy', 'mouth': 'open'}


def rays(a, x, y, count):
    for i in range(count):
        left, right = (math.tau * (i + side) / count for side in (-0.24, 0.24))
        ends = ' '.join(f'L{f(x + 300 * math.sin(turn))} {f(y - 300 * math.cos(turn))}' for turn in (left, right))
        a.path(f'M{x} {y}{ends}Z', '#FFFFFF', opacity=0.2)


def portrait(scale, top):
    a = Art()
    a.clay(
        TILE,
        ('#D8F8FC', '#52BFEA', '#2269A8', '#8FE0F0'),
        130,
        stops=[(0, '#2E9FDB'), (0.55, '#62CBEE'), (1, '#A6ECF4')],
        angle=(0, 0, 0, 1),
    )
    a.raw(f'<g {a.clip(TILE)}>')
    rays(a, 150, 160, 14)
    a.soft(ell(150, 160, 112), '#FFF3BF', 24, 0.9)
    a.group(f'translate(152 {top}) scale({scale})')
    vez(a, 'icon', legs=False)
    a.end()
    a.end()
    a.path(TILE, 'none', stroke='#FFFFFF', stroke_width=5, opacity=0.35)
    return a


def pixels():
    """A unit is a pixel of the smallest icon."""
    a = Art()
    tile = rrect(0, 0, 16, 16, 3.2, soft=False)
    a.raw(f'<g {a.clip(tile)}>')
    a.path(tile, a.lin([(0, '#1E8FD2'), (1, '#7FDDF2')], 0, 0, 0, 16))
    a.path('M2.6 16C1.6 12 2.4 8 4 6H12C13.6 8 14.4 12 13.4 16Z', '#DB4B22')
    a.path('M4 10C6 10 8 9 9.4 7.6C10 9 11 10 12 10V12C12 14.6 10.4 16 8 16S4 14.6 4 12Z', '#FFD3B0')
    for x in 4, 10:
        a.path(f'M{x} 12H{x + 2}V13H{x}Z', '#FFA98F')
    for x in 5, 10:
        a.path(f'M{x} 10H{x + 1}V12H{x}Z', '#2A1A3A')
    a.path('M7 13H9V14H7Z', '#C2303F')
    a.path(ell(4.2, 3.5, 2.6, 2.3), '#ECE5F5')
    a.path(ell(11.8, 3.5, 2.6, 2.3), '#DDD3EB')
    a.path(ell(8, 3.1, 3.6, 2.9), '#FFFFFF')
    a.path('M3 5H13V6H3Z', '#3461C4')
    a.path('M3 6H13V7H3Z', '#1D2A66')
    a.path('M7 5H9V7H7Z', '#FFC933')
    a.end()
    return a


def png(svg, width):
    with tempfile.TemporaryDirectory() as folder:
        picture = Path(folder, 'icon.png')
        paint(svg, picture, width)
        return picture.read_bytes()


def save_for_windows(path, pictures):
    head, at = struct.pack('<3H', 0, 1, len(pictures)), 6 + 16 * len(pictures)
    for width, picture in pictures.items():
        head += struct.pack('<4B2H2I', width % 256, width % 256, 0, 0, 1, 32, len(picture), at)
        at += len(picture)
    path.write_bytes(head + b''.join(pictures.values()))


def save_for_mac(path, pictures):
    body = b''.join(kind.encode() + struct.pack('>I', 8 + len(picture)) + picture for kind, picture in pictures.items())
    path.write_bytes(b'icns' + struct.pack('>I', 8 + len(body)) + body)


large, close, smallest = portrait(0.7, 384), portrait(0.84, 436).svg(0, 0, SIZE, SIZE), pixels().svg(0, 0, 16, 16)
write(ART / 'icons/app.svg', large.svg(0, 0, SIZE, SIZE))

DESKTOP = TOP / 'src/Desktop'
looks = {16: smallest, 20: smallest, 24: close, 32: close, 40: close, 48: close}
looks |= dict.fromkeys((64, 96, 128, 256), large.svg(0, 0, SIZE, SIZE))
save_for_windows(DESKTOP / 'Tobrellan.ico', {width: png(svg, width) for width, svg in looks.items()})

# The dock leaves room around its icons.
framed = large.svg(-31, -31, SIZE + 62, SIZE + 62)
sizes = {'ic11': 32, 'ic12': 64, 'ic07': 128, 'ic08': 256, 'ic09': 512}
save_for_mac(DESKTOP / 'Mac/Tobrellan.icns', {kind: png(framed, width) for kind, width in sizes.items()})
