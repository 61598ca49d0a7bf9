using System.Numerics;

namespace LateInnings;

/// <summary>A stadium of the home page's carousel: afloat when it is open, grey and still behind its lock when not.</summary>
public class Ui_MainlobbyStadiumIcon : UIItem, IDraggable
{
    private const float ArrivalScale = 0.92f, ArrivalTime = 0.3f;

    public Figure StadiumIconSpine = null!;
    public Node Padlock = null!;
    public Color LockedColor = Color.Parse("#6F6F6F");

    public int StadiumIndex { get; private set; }

    private static PageSwiper? Pages => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetWindowPageSwiper();

    private string Motion => $"Ui_Matching_Stadium_{StadiumIndex:D3}";

    public void SetStadiumInfo(int stadium) => StadiumIndex = stadium;

    /// <summary>Only the stadium that is shown and its neighbours are loaded and move.</summary>
    public void SetNear(bool isNear)
    {
        if (isNear == StadiumIconSpine.Node.IsOn)
            return;
        StadiumIconSpine.Node.IsOn = isNear;
        if (isNear)
            StadiumIconSpine.Data ??= MainManager.AssetBundle.LoadSkeletonDataAsset("stadiumicon", Motion + "_SkeletonData");
        UpdateStadiumIcon();
    }

    public void UpdateStadiumIcon()
    {
        var isOpen = StadiumIndex <= Math.Max(1, MainManager.MyInfo.GetMyFinalOpenStadium());
        StadiumIconSpine.Color = isOpen ? Color.White : LockedColor;
        Padlock.IsOn = !isOpen;
        if (StadiumIconSpine is { Data: not null, Node.IsOn: true })
            StadiumIconSpine.State.Play(0, isOpen ? Motion : Motion + "_Off", loops: true);
    }

    /// <summary>It grows to its size as it slides in.</summary>
    public void Arrive()
    {
        StadiumIconSpine.Node.LocalScale = new Vector3(ArrivalScale);
        StadiumIconSpine.Node.ScaleTo(1, ArrivalTime);
    }

    public void OnClickStadiumButton() => MainManager.UI.OpenWindow<Ui_TrophyRoad>();

    // A drag turns the lobby's pages: the carousel has its arrows.
    public void OnBeginDrag(Pointer pointer) => Pages?.OnBeginDrag(pointer);

    public void OnDrag(Pointer pointer) => Pages?.OnDrag(pointer);

    public void OnEndDrag(Pointer pointer) => Pages?.OnEndDrag(pointer);
}
