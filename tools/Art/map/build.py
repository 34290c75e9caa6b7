"""Houses, plants, sights and the globe: map [buttons|houses|landmarks|plants|restaurants|sea|sights|street|world ...]"""

import runpy
import sys
from pathlib import Path

SCRIPTS = 'buttons houses landmarks plants restaurants sea sights street world'.split()

wanted = sys.argv[1:] or SCRIPTS
del sys.argv[1:]
for script in wanted:
    runpy.run_path(str(Path(__file__).with_name(f'{script}.py')), run_name='__main__')
print('drawn:', *wanted)
