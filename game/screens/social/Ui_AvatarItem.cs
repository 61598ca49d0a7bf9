/*
 * Accepts the calls that set a portrait and its frame, and does nothing in answer.
 */
namespace LateInnings;

/// <summary>A portrait to choose.</summary>
public class Ui_AvatarItem : UIItem
{
    public void SetMyPortrait(int index, Action<int>? callback) { }

    public void SetPlayerPortrait(int portraitType, Action<int>? callback) { }

    public void SetSelectFrame(int selected) { }

    public void ViewSelectFrame(bool view) { }
}
