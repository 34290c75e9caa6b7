/*
 * Declares empty classes numbered 76 to 87, so that each street has a type of its own while the
 * behaviour comes from GeneralMapSceneManagerBase. A change to the base class reaches them all at
 * once; something special to one street would go into its own class.
 */
namespace Tobrellan.Game;

// One for each street: scenes and saves know them by these names.
public class ActivityMap76SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap77SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap78SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap79SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap80SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap81SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap82SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap83SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap84SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap85SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap86SceneManager : GeneralMapSceneManagerBase;
public class ActivityMap87SceneManager : GeneralMapSceneManagerBase;
