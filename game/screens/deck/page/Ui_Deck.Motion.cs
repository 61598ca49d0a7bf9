using System.Numerics;
using static LateInnings.GameDefine;

namespace LateInnings;

// What moves on the page, and where its drags go.
public partial class Ui_Deck
{
    private const float ScrollTime = 0.2f, FadeTime = 0.125f, EquipTime = 0.25f, SwapTime = 0.2f, MaskTime = 1;
    private const float MaskSoftness = 250, MaskGrowth = 166;
    private const float ScrollMargin = 35, TabletOffset = 125;
    private const float BackgroundTime = 1;

    /// <summary>The card from the panel flies into the slot, and the one that leaves it to where the other lay.</summary>
    public void SetChangeDirectionPosition(long ChangeUIDestinationDeckID)
    {
        var slot = Array.Find(Slots, slot => slot.Card?.CardItemID == ChangeUIDestinationDeckID);
        if (changePanel is not { Node.IsOn: true } || slot is null || SelectedCard is not { } card)
        {
            UpdateDeckUI(SelectedTapType);
            return;
        }
        eDeckMode = RestingMode;
        ChangeUI.ChangeUISwapButton.Interactable = false;
        var (coming, leaving) = (ChangeUI.SubstituteDeckItem.Node, slot.Item.Node);
        var (panel, field) = (coming.Position, leaving.Position);
        var shelf = DeckListObject.ItemOf(card)?.Node.Position ?? panel;
        MainManager.Sound.PlayOneShotSound("Card Move Sound");
        flight = this.Change("flight", EquipTime, share =>
        {
            coming.Position = Vector3.Lerp(panel, field, share);
            leaving.Position = Vector3.Lerp(field, shelf, share);
        }).Then(OnClickUseCancel);
    }

    public void PlayForwardBackgroundMaskAnimation() => MoveMask(1);

    public void PlayReverseBackgroundMaskAnimation() => MoveMask(0);

    /// <summary>Brings an item into view; true while the page moves. The guide hears when it has stopped.</summary>
    public bool AutoMoveStartGuide(Node SelectRect)
    {
        var view = DeckScroll.Node;
        var (below, above) = (view.minY() - SelectRect.minY(), SelectRect.maxY() - view.maxY());
        if (below >= 0 || above >= 0)
        {
            var way = (below >= 0 ? below : -above) / view.WorldScale.Y;
            ScrollTo(deckContent.Box.Place.Y + way + float.CopySign(ScrollMargin, way));
        }
        return scrolling is { IsOver: false };
    }

    /// <summary>A drag that goes mainly sideways is the lobby's.</summary>
    public void OnBeginDrag(Pointer eventData)
    {
        isYMove = eventData.IsUpright;
        if (!isYMove)
            Lobby?.GetWindowPageSwiper().OnBeginDrag(eventData);
    }

    public void OnDrag(Pointer eventData)
    {
        if (!isYMove)
            Lobby?.GetWindowPageSwiper().OnDrag(eventData);
    }

    public void OnEndDrag(Pointer eventData)
    {
        OnOvered();
        if (!isYMove)
            Lobby?.GetWindowPageSwiper().OnEndDrag(eventData);
    }

    /// <summary>A tap beside the cards.</summary>
    public void OnOvered() => SelectDeckUI.Hide();

    /// <summary>The card leaves its position for the panel. As soon as that has faded in and covers it, the panel's own flies on.</summary>
    private void FlyToPanel(DeckSlot? slot)
    {
        if (slot == null)
            return;
        var (item, seat) = (slot.Item.Node, ChangeUI.SubstituteDeckItem.Node);
        FirstDeckItem = slot.Item;
        seat.IsOn = false;
        flight = this.Change("flight", SwapTime, share =>
        {
            item.Position = seat.Position = Vector3.Lerp(slot.Node.Position, seat.Parent!.Position, share);
            seat.IsOn = share >= FadeTime / SwapTime;
            item.IsOn = !seat.IsOn;
        });
    }

    private void ChangeUseModeDirection(bool view)
    {
        var list = DeckListObject.Get<Group>()!;
        var from = list.Alpha;
        list.TakesTouches = view;
        list.Change("fade", FadeTime, share => list.Alpha = float.Lerp(from, view ? 1 : 0, share));
    }

    /// <param name="depth">How far the top of the content is to lie above the view.</param>
    private void ScrollTo(float depth)
    {
        var box = deckContent.Box;
        var (from, to) = (box.Place.Y, Math.Clamp(depth, 0, Math.Max(0, box.Height - DeckScroll.Node.Box.Height)));
        DeckScroll.Velocity = Vector2.Zero;
        setChangeUIPosition_Ipad();
        scrolling = this.Change("scroll", ScrollTime, share => box.Place = box.Place with { Y = float.Lerp(from, to, share) })
            .Then(static () => MainManager.UI.SendUIEvent(eUIEvnet.StartGuideClickDeckItem));
    }

    /// <summary>A tablet's page is wider than its content, which stays near the middle.</summary>
    private void setChangeUIPosition_Ipad()
    {
        if (Resolution.iPad && deckContent.Box.LowerLeft.X == 0)
            deckContent.Box.LowerLeft = deckContent.Box.LowerLeft with { X = TabletOffset };
    }

    /// <summary>The ball park fades in and out over the bullpen. Whichever can't be seen is switched off.</summary>
    private void SetDefenseViewBG(bool view)
    {
        var to = view ? 1 : 0;
        var from = Backgrounds.IsActive ? HitterBackground.Alpha : to;
        ShowPark(from);
        this.Change("park", BackgroundTime, share => ShowPark(float.Lerp(from, to, share))).With(Ease.Out);
    }

    private void ShowPark(float alpha) =>
        (HitterBackground.Alpha, HitterBackground.Node.IsOn, PitcherBackground.IsOn) = (alpha, alpha > 0, alpha < 1);

    private void MoveMask(float target)
    {
        var from = maskShare;
        this.Change("mask", MaskTime, share =>
        {
            var before = maskShare;
            maskShare = float.Lerp(from, target, Math.Clamp(share, 0, 1));
            BackgroundMask.Softness = new Vector2(0, MathF.Ceiling(MaskSoftness * maskShare));
            BackgroundMask.Node.Box.Height += MaskGrowth * (maskShare - before);
        }).With(maskAniCurve);
    }

    private void TurnToNewTeam()
    {
        ClosingPicture.Leave(Team);
        UpdateDeckUI(SelectedTapType);
        MainManager.Sound.PlayOneShotSound("Card Rotation Sound");
        for (var i = 0; i < BatterObj.Length; i++)
            BatterObj[i].TurnOver(delay: 0.04f * i);
    }
}
