using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>The picture of a user of the social network: one of content/services/photos, always the same for an id.</summary>
static class PhotoServer
{
    const int Photos = 4;

    public static WebAnswer Answer(WebRequest request)
    {
        if (new Uri(request.Address).AbsolutePath.Split('/') is not ["", var user, "picture"]
            || Assets.Load<Sprite>($"services/photos/{1 + Hash.Below(Photos, Hash.Text(user))}") is not { } photo
            || photo.Page.Image is not { } page)
            return WebAnswer.Of("", 404);
        using var picture = page.Subset(SKRectI.Round(photo.Source));
        using var coded = picture.Encode(SKEncodedImageFormat.Png, 100);
        return new(200, coded.ToArray());
    }
}
