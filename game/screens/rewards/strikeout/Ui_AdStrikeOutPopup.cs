using static LateInnings.Ui_MessagePopup;

namespace LateInnings;

/// <summary>
/// Strike-out: pick a card in each round, and collect the prizes before the third strike. The server says what the cards hold.
/// </summary>
public partial class Ui_AdStrikeOutPopup : UIPopup
{
    public List<Ui_AdStrikeOutCard> playCards = [];
    public Sprite? normalBack;
    public Sprite? jackpotBack;
    public List<Node> cardPositions = [];
    public List<Node> unselectedPositions = [];
    public List<Node> continuePositions = [];
    public List<Node> continueUnselectedPositions = [];
    public Node selectedPosition = null!;
    public Node beginPosition = null!;
    public Node endPosition = null!;
    public AnimationPlayer table = null!;
    public Image blackEffect = null!;
    public Node winLight = null!;
    public Node pickHint = null!;
    public Node pickLights = null!;

    public StrikeOutRounds rounds = null!;
    public StrikeOutPrizes prizes = null!;
    public StrikeOutSounds sounds = null!;
    public List<Node> strikeOuts = [];
    public Button collectButton = null!;
    public Node leaveButton = null!;
    public Node gameoverObject = null!;
    public Node continueObject = null!;
    public Node continueAdsButton = null!;
    public Node continuePassButton = null!;
    public Label continueGemAmount = null!;
    public Node blockingObject = null!;
    public float MoveDelay = 0.15f;

    private int roundIndex;
    private int strikeCount;
    private Ui_AdStrikeOutCard? selectedCard;
    /// <summary>Struck before a continue, and left out of the second try.</summary>
    private Ui_AdStrikeOutCard? strikeCard;

    private bool IsRetry => strikeCard != null;

    private List<Ui_AdStrikeOutCard> CardsOnTable => playCards.FindAll(card => card != strikeCard);

    /// <summary>A card's light falls on the felt, not on its neighbours.</summary>
    public override void Initialize()
    {
        base.Initialize();
        playCards.ForEach(card => card.hoverGlow.Node.SetParent(pickLights));
    }

    public override void Open()
    {
        base.Open();
        StopRoutines();
        (roundIndex, strikeCount, selectedCard, strikeCard) = (0, 0, null, null);
        prizes.Clear();
        ShowStrikes();
        gameoverObject.IsOn = continueObject.IsOn = winLight.IsOn = false;
        continueGemAmount.Text = $"{GameConfig.StrikeOutContinueGem}";
        MainManager.Sound.PlayBGMSound("TitleBGM");
        sounds.Play(sounds.start);
    }

    /// <summary>Whoever leaves before he has picked a card is still owed a game, and the stall has to know.</summary>
    public override void Close()
    {
        MainManager.Popup.GetPopup<Ui_AdRewardPopup>()?.SetStrikeItem();
        MainManager.Network.RefreshOffers();
        MainManager.Sound.PlayBGMSound("TitleBGM");
        base.Close();
    }

    /// <summary>The back key collects, when that is possible.</summary>
    public override void CloseUI()
    {
        if (collectButton.Interactable && !blockingObject.IsOn)
            OnClickCollectButton();
    }

    public void PlayByAds() => Run(PlayGame(mayCollect: false));

    public void PlayByGem() => PlayByAds();

    public void SendSelectCard(Ui_AdStrikeOutCard card)
    {
        if (blockingObject.IsOn || !card.back.Node.IsOn || CardsOnTable.IndexOf(card) is not (>= 0 and var position))
            return;
        blockingObject.IsOn = true;
        sounds.Play(sounds.select);
        if (IsRetry)
            MainManager.Network.REQ_StrikeOutContinuePick(position);
        else
            MainManager.Network.REQ_StrikeOutPlayPick(position);
    }

    /// <param name="cardList">What all cards on the table hold, in their order.</param>
    public void RES_StrikeOutPlayPick(int cardIndex, bool strike, GachaRewardEntry[] cardList) =>
        Run(SelectCard(cardIndex, strike, cardList));

    /// <summary>The server didn't take the last move. It can be made again; and who can't get through may leave.</summary>
    public void TakeBackMove()
    {
        blockingObject.IsOn = false;
        collectButton.Interactable |= roundIndex == StrikeOutRounds.FinalRound;
        leaveButton.IsOn = !continueObject.IsOn;
    }

    public void ResumeByAds() => Resume("Ads");

    public void RES_StrikeOutContinueByGem() => Resume("Gem");

    public void ResumeBySeasonPass() => Run(TryAgain());

    public void RES_StrikeOutEnd(StrikeOutEndResponse response) => Run(PrizeOut());

    /// <summary>Nothing: the game keeps its own count.</summary>
    public void RES_StrikeOutGet(StrikeOutPickResult response) { }

    public void OnClickCollectButton()
    {
        var texts = MainManager.Localization;
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            texts.GetUILocalizedValue("PopupTitle.Collect"),
            texts.GetUILocalizedValue("PopupBody.Collect"),
            [new("ButtonTxt.No", ButtonSelection.Red, CloseMessage), new("ButtonTxt.Yes", ButtonSelection.Blue, Collect)]);

        void Collect()
        {
            CloseMessage();
            SendEnd();
        }
    }

    public void OnClickGiveUpButton() => ImmediateCloseUI();

    public void OnClickContinueAdsButton() => AdRewards.Watch(GameDefine.eAdsTag.FG_StrikeOut_Continue);

    public void OnClickContinuePassButton() => MainManager.Network.REQ_ContinueBySeasonPass();

    public void OnClickContinueGemButton()
    {
        if (Shortage.HasGems(GameConfig.StrikeOutContinueGem))
            MainManager.Network.REQ_StrikeOutContinueByGem();
    }

    public void ImmediateCloseUI() => base.CloseUI();

    private void SendEnd()
    {
        blockingObject.IsOn = true;
        MainManager.Network.REQ_StrikeOutEnd(roundIndex, strikeCount);
    }

    private void Resume(string paidBy)
    {
        MainManager.Platform.FirebaseLogEvent($"StrikeOutContinue_{paidBy}_({strikeCount})");
        Run(TryAgain());
    }

    private void ShowStrikes()
    {
        for (var i = 0; i < strikeOuts.Count; i++)
            strikeOuts[i].IsOn = i < strikeCount;
    }
}
