namespace Tobrellan.Game.DremloFile;

/// <summary>Bits of the record's SpecailDoneFlag.</summary>
public enum SthSpecialDoneFlag
{
    SSDF_NoAds,
}
