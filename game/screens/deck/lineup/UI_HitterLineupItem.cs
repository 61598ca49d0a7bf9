/*
 * Shows one turn of the batting order and reports taps on it. SetLineUpItem fills the row and
 * keeps the callback, ComeFrom slides the hitter in after a trade, and SetBorderColor marks the
 * row while a partner is being chosen.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A turn of the batting order: the hitter and his four ratings.</summary>
public class UI_HitterLineupItem : UIItem
{
    private const float ArrivalTime = 0.25f;
    private const float ArrivalWay = 44;

    public Label NoText = null!;
    /// <summary>All but the turn's number.</summary>
    public Group Hitter = null!;
    public Label NameText = null!;
    public UI_DeckItem HitterDeckItem = null!;
    public Label[] StatTexts = [];
    public Image SelectBorderImage = null!;
    public UIGradient FaceGradient = null!;
    public Color NoSelectTextColor;
    public Color NoNormalTextColor;
    public Color FirstSelectOutlineColor;
    public Color SecondSelectOutlineColor;
    public Color FirstSelectFaceColor1, FirstSelectFadeColor2;
    public Color NormalFaceColor1, NormalFaceColor2;

    private Action<UI_HitterLineupItem>? ClickCallBack;

    public void SetLineUpItem(CardInfo cardInfo, Action<UI_HitterLineupItem>? clicked)
    {
        // This restores the resting colours but also switches the border on, so the border has to
        // be switched off after it, not before.
        SetBorderColor(false);
        SelectBorderImage.Node.IsOn = false;
        HitterDeckItem.SetPlayerCard(cardInfo, CallbackClick);
        NoText.Text = DeckTexts.Number(cardInfo.GetBattingOrder(TeamValues.PresetOf(cardInfo)));
        NameText.Text = cardInfo.playerData is { } row ? DeckTexts.Of(row.NameId) : "";
        // Labels and ratings are paired by index, and Zip stops at the shorter of the two. The
        // labels must therefore stand in the order of Ratings, which is also the index that
        // SetStatTextColor takes.
        foreach (var (label, read) in StatTexts.Zip(Ui_HitterAbilityGraph.Ratings))
            label.Text = DeckTexts.Number(read(cardInfo));
        // Passing null keeps the callback from an earlier call.
        ClickCallBack = clicked ?? ClickCallBack;
    }

    /// <summary>The hitter appears from the side of the turn that was his.</summary>
    public void ComeFrom(UI_HitterLineupItem former)
    {
        // A hitter whose former row has the smaller index starts at +44, otherwise at -44. The
        // offset shrinks with the share: at 0.5 it is 22, at 1 it is 0.
        var way = former.Node.Index < Node.Index ? ArrivalWay : -ArrivalWay;
        this.Change("arrival", ArrivalTime, share =>
        {
            Hitter.Alpha = share;
            Hitter.Node.LocalPosition = new Vector3(0, way * (1 - share), 0);
        }).With(Ease.Out);
    }

    public void SetStatTextColor(int index, bool isON) => StatTexts[index].Alpha = isON ? 1 : 1 / 3f;

    public void SetBorderColor(bool isFirst)
    {
        SelectBorderImage.Node.IsOn = true;
        SelectBorderImage.Color = isFirst ? FirstSelectOutlineColor : SecondSelectOutlineColor;
        (FaceGradient.m_color1, FaceGradient.m_color2) =
            isFirst ? (FirstSelectFaceColor1, FirstSelectFadeColor2) : (NormalFaceColor1, NormalFaceColor2);
        NoText.Color = isFirst ? NoSelectTextColor : NoNormalTextColor;
    }

    public void OnClickLineUpitem()
    {
        SelectBorderImage.Node.IsOn = true;
        ClickCallBack?.Invoke(this);
    }

    public UI_DeckItem GetDeckItem() => HitterDeckItem;

    /// <summary>
    /// A tap on the card takes the same path as a tap on the row.
    /// </summary>
    private void CallbackClick(UI_DeckItem deckItem) => OnClickLineUpitem();
}
