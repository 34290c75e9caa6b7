"""Buttons, panels, icons and the title screen, with ui.json."""

import json

from clay.files import read_rows, write
from ui import backdrop, kit, title

for draw in *kit.GROUPS, title.planet, title.ship, title.waves, title.sky, backdrop.island:
    draw()
table = kit.OUT / 'ui.json'
write(table, json.dumps({**read_rows(table), **kit.INFO}, indent=1))
print(len(kit.INFO), 'drawings')
