"""Boosters, signs, the picture of a player without one, and the dishes of the title."""

from clay.files import ART
from icons import dishes, things

FOLDER = ART / 'icons'

for name, draw in things.DRAWINGS.items():
    art = things.Icon()
    draw(art)
    art.save(FOLDER / f'{name}.svg')
for name, draw in dishes.DRAWINGS.items():
    draw().save_cropped(FOLDER / f'{name}.svg')
print(len(things.DRAWINGS) + len(dishes.DRAWINGS), 'drawings')
