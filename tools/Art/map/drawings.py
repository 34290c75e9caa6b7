"""What the generator knows of the kit's drawings."""

import functools
import os
import re

from clay.files import ART
from clay.map import RAMP

MAP = ART / 'map'

# In a drawing's own units. sign: where the dish picture lies (x, y, width); smoke: top of the chimney;
# w: width on the map where it is not 460; name: the text that a sight is called by.
PLACES = {
    'restaurant-bistro': dict(sign=(260, 128, 104), smoke=(394, 50)),
    'restaurant-diner': dict(sign=(270, 122, 110), smoke=(126, 86)),
    'restaurant-tavern': dict(sign=(260, 178, 106), smoke=(129, 54)),
    'shop-awning': dict(sign=(115, 44, 52)),
    'sight-lighthouse': dict(w=290, name=312001),
    'sight-fountain': dict(w=390, name=312002),
    'sight-ferris-wheel': dict(w=500, name=312003),
    'sight-museum': dict(name=312004),
    'sight-bandstand': dict(name=312005),
    'sight-theatre': dict(name=312006),
    'sight-greenhouse': dict(name=312007),
    'sight-market': dict(name=312008),
    'los-angeles': dict(name=312101),
    'london': dict(name=312102),
}
# Ramps that a house or restaurant is drawn in and that may be swapped.
SLOTS = dict(roof='tomato', wall='cream', accent='sea')


def find(name):
    """Path of a drawing, seen from the folder of the map."""
    for folder in ('', '../landmark/'):
        if os.path.exists(os.path.join(MAP, f'{folder}{name}.svg')):
            return f'{folder}{name}.svg'
    raise SystemExit(f'no drawing {name}')


@functools.cache
def size(name):
    """Natural width and height."""
    with open(os.path.join(MAP, find(name))) as file:
        box = re.search(r'viewBox="([^"]+)"', file.read(400))
    return tuple(float(v) for v in box.group(1).split()[2:])


def place(name):
    """PLACES entry of a drawing or of its family (shop-awning-2 is a shop-awning)."""
    return PLACES.get(name) or PLACES.get(name.rsplit('-', 1)[0], {})


def lights(name):
    """Night layer of a drawing, or nothing. The colours of a house share one layer."""
    form = {'shop-awning': 'shop', 'shop-corner': 'kiosk'}.get(name.rsplit('-', 1)[0])
    for layer in (name, form, name.removeprefix('house-').rsplit('-', 1)[0], name.rsplit('-', 1)[0]):
        for folder in ('', '../landmark/'):
            path = f'{folder}lights-{layer}.svg'
            if layer and os.path.exists(os.path.join(MAP, path)):
                return path


def recoloured(name, slots, folder, new_name):
    """Writes a copy of a drawing with other ramps, e.g. roof='plum', and returns its path."""
    with open(os.path.join(MAP, find(name))) as file:
        text = file.read()
    for slot, ramp in slots.items():
        for old, new in zip(RAMP[SLOTS[slot]], RAMP[ramp]):
            text = text.replace(old, '~' + new[1:])  # marked, so that a later slot leaves it alone
    path = os.path.join(folder, new_name + '.svg')
    with open(path, 'w') as out:
        out.write(text.replace('~', '#'))
    return f'built/{new_name}.svg'
