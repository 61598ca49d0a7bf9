/*
 * Holds one choice in a list of portraits. SetMyPortrait and SetPlayerPortrait both go through
 * Take, which stores the index and the callback and switches on one of the two pictures; a tap
 * then hands that index to the callback. The frame around a chosen portrait is set apart from
 * this, and filling the item leaves it as it was.
 */
namespace LateInnings;

/// <summary>A portrait to choose: the player's own photo, or one that the game brings.</summary>
public class Ui_AvatarItem : UIItem
{
    public TexturePicture MyPortrait = null!;
    public Image PlayerPortrait = null!;
    public Image SelectFrame = null!;
    /// <summary>Taps are ignored until it is filled again.</summary>
    public bool notView;

    private Action<int>? callbackFunc;
    private int Index;

    public void SetMyPortrait(int index, Action<int>? callback)
    {
        Take(index, callback, isPhoto: true);
        // An empty address starts no loading.
        if (MainManager.MyInfo.GetUserPortraitURL() is not "" and var address)
            MainManager.UI.Run(GameConfig.LoadPortraitNormalSize(address, MyPortrait));
    }

    public void SetPlayerPortrait(int index, Action<int>? callback)
    {
        Take(index, callback, isPhoto: false);
        PlayerPortrait.Sprite = MainManager.AssetBundle.LoadBotProfileSprite(index);
        PlayerPortrait.Material = null;
    }

    public void SetSelectFrame(int PortraitIndex) => ViewSelectFrame(PortraitIndex == Index);

    public void ViewSelectFrame(bool view) => SelectFrame.Node.IsOn = view;

    public void ViewSelectItem(bool view) => ViewSelectFrame(view);

    public int GetIndex() => Index;

    public void OnClickPortrait()
    {
        if (!notView)
            callbackFunc?.Invoke(Index);
    }

    private void Take(int index, Action<int>? callback, bool isPhoto)
    {
        // A null callback keeps the one from an earlier filling, so it can't be used to remove it.
        callbackFunc = callback ?? callbackFunc;
        MyPortrait.Node.IsOn = isPhoto;
        PlayerPortrait.Node.IsOn = !isPhoto;
        (notView, Index) = (false, index);
    }
}
