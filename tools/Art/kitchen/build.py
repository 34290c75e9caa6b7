"""Devices, ware and rooms: kitchen [device|plate|kitchen ...]

A drawing is a short function of clay volumes; a module lists its drawings in D.
"""

import importlib
import sys

from clay.files import ART, write_rows
from clay.kitchen import save_things
from kitchen.places import O, P
from kitchen.ramps import R

GROUPS = {
    'device': ['ovens', 'hobs', 'drinks', 'cabinets'],
    'plate': ['tableware'],
    'kitchen': ['walls', 'windows', 'outlooks', 'fittings'],
}
# pieces that are placed by hand although their name starts like another drawing's
FREE = set('bubble-tail bubble-long grill-glow knife plate-small plate-wood bowl-wide'.split())

for group in sys.argv[1:] or GROUPS:
    drawings = {}
    for module in GROUPS[group]:
        drawings.update(importlib.import_module(f'kitchen.{module}').D)
    save_things(drawings, ART / group, P, O, FREE, listed=lambda name: group != 'kitchen' or name.startswith(('clock', 'gauge', 'bubble')))
    if group == 'kitchen':
        write_rows(ART / 'kitchen/ramps.json', R)
    print(group, len(drawings), 'drawings')
