/*
 * Loads the picture for the current language by its path and puts it into the object's Image or,
 * without one, its SceneSprite, then moves the object to the language's place. The language is
 * read on the first frame, and ReSetSprite loads again for that same number.
 */
namespace Tobrellan.Game;

/// <summary>A picture with words in it, found by its name and the language's number.</summary>
public class MultiLanguageImgCtrl : Component
{
    public const string FixPath = "MultiLanguage";

    public string ImgName = "";
    public Vector2[] OffsetPos = [];

    public int languageTypeIdx;
    public Image? m_Img;
    public SceneSprite? m_Spr;

    public override void OnFirstFrame()
    {
        languageTypeIdx = (int)LanguageManager.Instance.CurrentLanguage;
        m_Img = Object.Get<Image>();
        m_Spr = Object.Get<SceneSprite>();
        changeSprte();
    }

    public void changeSprte()
    {
        // Without a name the place is left alone as well, since changePos is not reached.
        if (ImgName.Length == 0)
            return;
        if (languageTypeIdx < 0)
            languageTypeIdx = (int)LanguageType.English;
        // For the name "Logo" in German this is MultiLanguage/Logo/Logo_2.png, so the numbers of
        // LanguageType are part of the file names.
        var sprite = Assets.Load<Sprite>($"{FixPath}/{ImgName}/{ImgName}_{languageTypeIdx}.png");
        if (m_Img is not null)
        {
            m_Img.Sprite = sprite;
            m_Img.NativeSize();
        }
        else if (m_Spr is not null)
        {
            m_Spr.Sprite = sprite;
        }
        changePos();
    }

    public void changePos()
    {
        if (languageTypeIdx < OffsetPos.Length)
            Object.LocalPosition = new Vector3(OffsetPos[languageTypeIdx], 0);
    }

    public void ReSetSprite() => changeSprte();
}
