"""Food that several restaurants share: food [name ...]"""

import sys

from clay.files import ART, write_rows
from clay.food import save_foods
from food import los_angeles, pantry, station
from food.colours import FOOD

DRAWINGS = {**pantry.P, **station.S2, **los_angeles.D, **los_angeles.S}

wanted = {name: DRAWINGS[name] for name in sys.argv[1:] or DRAWINGS}
save_foods(wanted, ART / 'food')
write_rows(ART / 'food/ramps.json', FOOD)
print(len(wanted), 'drawings')
