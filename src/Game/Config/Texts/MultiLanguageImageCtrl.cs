/*
 * Shows the sprite of the current language and moves the object to that language's place, with the
 * number of the LanguageType as index into both arrays. The language is read once, on the first
 * frame; ReSetSprite uses that same index again.
 */
namespace Tobrellan.Game;

/// <summary>A picture with words in it: one sprite and one place for each language.</summary>
public class MultiLanguageImageCtrl : Component
{
    public Sprite[] Sprites = [];
    public Vector2[] OffsetPos = [];

    public int _languageTypeIdx;
    public Image? _image;

    public override void OnFirstFrame()
    {
        _languageTypeIdx = (int)LanguageManager.Instance.CurrentLanguage;
        _image = Object.Get<Image>();
        ChangeSprite();
    }

    public void ChangeSprite()
    {
        if (_image is not null && Sprites.Length > 0)
        {
            // A language past the end gets the first sprite: with two sprites, German (2) shows
            // number 0, that of simplified Chinese.
            _image.Sprite = Sprites[_languageTypeIdx < Sprites.Length ? _languageTypeIdx : 0];
            _image.NativeSize();
        }
        ChangePos();
    }

    public void ChangePos()
    {
        // A language without a place of its own leaves the object where it is.
        if (_languageTypeIdx < OffsetPos.Length)
            Object.LocalPosition = new Vector3(OffsetPos[_languageTypeIdx], 0);
    }

    public void ReSetSprite() => ChangeSprite();
}
