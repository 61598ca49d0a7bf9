/*
 * Declares the calls that give a portrait its picture, tier and flag; their bodies are empty, so
 * they change nothing.
 */
namespace LateInnings;

/// <summary>A portrait with its frame and flag.</summary>
public class Ui_ProfilePortrait : UIItem
{
    public void SetPortraitTexture() { }

    public void SetPortraitTexture(int index) { }

    public void SetPortraitTexture(string url) { }

    public void SetProfileTier(GameDefine.Tier tier) { }

    public void SetNationalFlag(string countryCode) { }

    public void SetNoFlag() { }
}
