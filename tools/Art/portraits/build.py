"""The guests put together, as pictures: portraits [id ...]"""

import sys

from clay.files import each, paint
from portraits.assemble import KIT, doc, load, puppet

rig, cast = load()


def save(guest):
    paint(doc(puppet(cast[guest], rig), -180, -560, 360, 586), f'{KIT}/portrait/{guest}.webp', 360)


print(len(each(save, sys.argv[1:] or cast)), 'portraits')
