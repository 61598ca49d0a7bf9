/*
 * Writes match state into labels, sprites and figures as callers push it in through the Set
 * methods; it keeps little besides the current bat and the number of field bonuses. OpenWindow
 * runs InitSpineAnimation, which resets the figures before later calls play motions on them, often
 * by names built from the numbers passed in. Clicks stay local, apart from a chosen emoticon,
 * which is sent through pvpmanager.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>The first window over a match. It shows what it is told, and orders nothing.</summary>
public class Ui_InGameControllWindow : UIWindow
{
    private const int CountDownFrom = 3;

    // Score, inning, count and clock
    public Node ScoreInfoObject = null!, InningInfoObject = null!, BallCountObject = null!, TimerInfoObject = null!;
    public Figure ScoreBoardSpineAni = null!, InningMarkSpineAni = null!, BallCountSpineAni = null!, BasicTimerSpine = null!,
        TimerSpineObject = null!;
    public Label MyNickNameText = null!, OpponentNickNameText = null!, MyScoreText = null!, OpponentScoreText = null!,
        InningText = null!, TimerText = null!;

    // What the player may touch
    public Node StealPickInfoObject = null!, BallSelectObject = null!, BatChangeUIObject = null!, EmoticonSelectLayout = null!;
    public Node[] PickOffObject = [], EmoticonObjects = [];
    public Button[] BaseButtons = [];
    public Label Base1Text = null!, Base2Text = null!, Base3Text = null!, PickOffCountText = null!, BatChangeTimeText = null!;
    /// <summary>
    /// Shares its index with BallAbilityPointText and BallNameText; SetSelectBallItem checks bounds
    /// against this array only, so the other two must be at least as long.
    /// </summary>
    public Figure[] BallSelectSpineAni = [];
    public Label[] BallAbilityPointText = [], BallNameText = [];
    public Figure BatChangeSpineAni = null!;
    public Image CurrentBatImage = null!;

    // What has just happened
    public Node FieldBonusObject = null!, FieldingModeObject = null!, TypeOfPitchInfoObject = null!, EventUIInfoObject = null!,
        RefereeCallInfoObject = null!;
    public Figure FieldBonusSpineAni = null!, WinLoseSpine = null!;
    public Label TypeOfPitchText = null!, BallSpeedText = null!, SwingTimmingText = null!, WinLoseText = null!;

    // The cards
    public Node PitcherAndHitterObj = null!, OnlyHitterObj = null!;
    public Figure PitcherFrameAni = null!, HitterFrameAni = null!, OnlyHitterFrameAni = null!;
    public Ui_PlayerCard PitcherCard = null!, HitterCard = null!, OnlyHitterCard = null!;

    /// <summary>
    /// Null until SetBatinfo first receives a bat, and until then the change button opens nothing.
    /// </summary>
    public BatInfo? CurrentEquipBatInfo;
    public int FieldBonusCompleteCount;

    public Node ScoreInfo => ScoreInfoObject;

    public Node InningInfo => InningInfoObject;

    public Node BallCountInfo => BallCountObject;

    public Node TimerInfo => TimerInfoObject;

    public Node FieldBonusInfo => FieldBonusObject;

    public Node StealpickInfo => StealPickInfoObject;

    public Node BallSelectInfo => BallSelectObject;

    public Node BatChagneUIInfo => BatChangeUIObject;

    public Node FieldingModeInfo => FieldingModeObject;

    public Node TypeOfPitchInfo => TypeOfPitchInfoObject;

    public Node EventUIINfo => EventUIInfoObject;

    public Node RefereeCallInfo => RefereeCallInfoObject;

    /// <summary>
    /// Adds the number of card_rarity to Rarity.Common, so the two enums must run through the
    /// rarities in the same order. A value outside Common to Legendary gives an empty name here,
    /// whereas CardFrames.Motion alone would fall back to the common frame.
    /// </summary>
    public static string GetDefenseViewCardFrameAnimation(GameDefine.eCardRarity card_rarity) =>
        card_rarity is >= GameDefine.eCardRarity.Common and <= GameDefine.eCardRarity.Legendary
            ? CardFrames.Motion(CardFrames.InLineUp, Rarity.Common + (int)card_rarity)
            : "";

    public override void OpenWindow()
    {
        base.OpenWindow();
        InitSpineAnimation();
        // An earlier opening leaves the label at alpha 0, so it has to be made visible before it
        // can fade again.
        TypeOfPitchText.Alpha = 1;
        TypeOfPitchText.FadeTo(0, 2);
    }

    public void InitSpineAnimation()
    {
        // SetBallCount plays on track 0, which may still hold the last count's motion, so it is
        // emptied before a new count arrives.
        BallCountSpineAni.State.Clear(0);
        foreach (var item in BallSelectSpineAni)
        {
            item.State.Clear(0);
            // Balls stay hidden until SetSelectBallItem performs their motion, so unused slots
            // don't show.
            item.Node.IsOn = false;
        }

        ScoreBoardSpineAni.Perform("01_01_Top_ui_In");
        InningMarkSpineAni.Perform("04_Firsttime");
        FieldBonusSpineAni.Perform("05_FieldBonus_01_In");
        BatChangeSpineAni.Perform("01_02_Top_Ui_Bat_In");
    }

    public void SetMyScoreInfo(string MyNickname, int myScore)
    {
        MyNickNameText.Text = MyNickname;
        MyScoreText.ShowNumber(myScore, "n0");
    }

    public void SetOpponentScoreInfo(string OpponentNickName, int opponentScore)
    {
        OpponentNickNameText.Text = OpponentNickName;
        OpponentScoreText.ShowNumber(opponentScore, "n0");
    }

    public void SetInningInfo(int inning, bool isFirst)
    {
        InningText.Text = $"{inning}TH";
        InningMarkSpineAni.State.Play(0, isFirst ? "04_Firsttime" : "04_End_Time");
    }

    /// <summary>
    /// The name carries strikes, balls and outs in that order: two strikes, one ball and no outs
    /// play "03_2_1_0". The numbers aren't checked, so a motion must exist for the combination
    /// passed.
    /// </summary>
    public void SetBallCount(int strikeCount, int ballCount, int outCount) =>
        BallCountSpineAni.State.Play(0, $"03_{strikeCount}_{ballCount}_{outCount}");

    /// <summary>The last three seconds count themselves down.</summary>
    public void SetTimerText(int timerCount)
    {
        // The motion started at 3 runs through the remaining seconds by itself, so 2, 1 and 0 are
        // ignored and don't restart it.
        if (timerCount < CountDownFrom)
            return;
        // At 4 the steady timer still shows "Timer : 4"; at 3 the two figures swap and the text is
        // no longer written.
        var isSteady = timerCount > CountDownFrom;
        (BasicTimerSpine.Node.IsOn, TimerSpineObject.Node.IsOn) = (isSteady, !isSteady);
        if (isSteady)
        {
            BasicTimerSpine.State.Play(0, "01_Timer_On");
            TimerText.Text = $"Timer : {timerCount}";
        }
        else
        {
            TimerSpineObject.State.Play(0, "01_Count_Down");
        }
    }

    public void SetBatinfo(BatInfo? equipBatInfo)
    {
        // Null keeps the previous bat and its picture, so the two stay in step.
        if (equipBatInfo is not null)
            (CurrentEquipBatInfo, CurrentBatImage.Sprite) = (equipBatInfo, equipBatInfo.GetBatSprite());
    }

    public void SetBatChangeTimerText(int remainTime) => BatChangeTimeText.Text = $"{remainTime}S";

    public void SetPickOffCount(int count) => PickOffCountText.Text = $"PICK OFF <color=#FFFF00>({count})</color>";

    public void SetPickoff1BaseText(int value) => SetBaseText(0, Base1Text, value);

    public void SetPickoff2BaseText(int value) => SetBaseText(1, Base2Text, value);

    public void SetPickoff3BaseText(int value) => SetBaseText(2, Base3Text, value);

    public void SetWinLoseText(bool isMyWin)
    {
        (EventUIInfoObject.IsOn, WinLoseText.Text) = (true, isMyWin ? "WIN" : "LOSE");
        WinLoseSpine.Perform(isMyWin ? "12_Result_Win" : "12_Result_Lose");
    }

    /// <summary>
    /// Counts up before naming the motion, so from a count of 0 the first call plays
    /// "05_FieldBonus_01_IN" and the tenth "05_FieldBonus_10_IN". The invariant culture keeps the
    /// number's format independent of the player's settings.
    /// </summary>
    public void PlusFieldBonus() => FieldBonusSpineAni.State.Play(
        0, string.Create(CultureInfo.InvariantCulture, $"05_FieldBonus_{++FieldBonusCompleteCount:D2}_IN"));

    public void SetSelectBallItem(int ArrIndex, string ball_name, int ball_ability_value)
    {
        if (ArrIndex < 0 || ArrIndex >= BallSelectSpineAni.Length)
            return;
        BallSelectSpineAni[ArrIndex].Perform($"02_Ui_Ball_{ArrIndex + 1:D2}_In");
        BallNameText[ArrIndex].Text = ball_name;
        BallAbilityPointText[ArrIndex].ShowNumber(ball_ability_value);
    }

    public void SetTypeOfPitch(string type_of_pitch, string ball_speed, string swing_timming) =>
        (TypeOfPitchText.Text, BallSpeedText.Text, SwingTimmingText.Text) = (type_of_pitch, ball_speed, swing_timming);

    public void SetRefereeCall() => RefereeCallInfoObject.IsOn = true;

    public void ResetStealPeakOff() => Array.ForEach(BaseButtons, static button => button.Interactable = true);

    /// <summary>Both cards, the hitter's alone, or none without a hitter.</summary>
    public void SetPlayerIveInfo(BattleCardItemDto? pitcher, BattleCardItemDto? hitter)
    {
        // Both panels are set before the null check, so a call without a hitter also hides what
        // the last one showed.
        PitcherAndHitterObj.IsOn = hitter is not null && pitcher is not null;
        OnlyHitterObj.IsOn = hitter is not null && pitcher is null;
        if (hitter is null)
            return;
        if (pitcher is null)
        {
            ShowCard(OnlyHitterCard, OnlyHitterFrameAni, hitter, isPitcher: false);
            return;
        }

        ShowCard(HitterCard, HitterFrameAni, hitter, isPitcher: false);
        ShowCard(PitcherCard, PitcherFrameAni, pitcher, isPitcher: true);
    }

    public void OnClick1BStealButton() => SpendBase(0, nameof(OnClick1BStealButton));

    public void OnClick2BStealButton() => SpendBase(1, nameof(OnClick2BStealButton));

    public void OnClick3BStealButton() => SpendBase(2, nameof(OnClick3BStealButton));

    public void onClickInternationalWalkButton() => Log.Info(nameof(onClickInternationalWalkButton));

    public void OnClickPitchOutButton() => Log.Info(nameof(OnClickPitchOutButton));

    public void OnClickChangeBatButton()
    {
        if (CurrentEquipBatInfo is { } bat)
            MainManager.Popup.OpenPopup<Ui_InGameCurrentBatInfoPopup>()?.SetBatInfo(bat, HitterIsMy: true);
    }

    public void OnClickOpenEmoticon() => EmoticonSelectLayout.IsOn = true;

    /// <summary>The other side counts its emoticons from 1.</summary>
    public int GetEmoticonNumber(Node emoticon) => Math.Max(0, Array.IndexOf(EmoticonObjects, emoticon)) + 1;

    public void OnClickEmoticon(Node SelectEmoticonObject)
    {
        // The third node in EmoticonObjects gives 3. A node not in the array has index -1, which
        // is raised to 0 and sent as 1.
        pvpmanager.Instance.SendEmojiInfo(GetEmoticonNumber(SelectEmoticonObject));
        EmoticonSelectLayout.IsOn = false;
    }

    /// <summary>Does nothing: this window only shows the pitches.</summary>
    public void OnClickBallSelect(int SelectBall) { }

    private static void ShowCard(Ui_PlayerCard card, Figure frame, BattleCardItemDto entry, bool isPitcher)
    {
        CardFrames.Fill(card, entry, isPitcher);
        // Fill has to come first, as the frame's motion depends on the rarity read back from the
        // card.
        frame.State.Play(0, GetDefenseViewCardFrameAnimation(card.GetPlayerCardRarity()));
    }

    private void TapEmoticon(Pointer finger) => OnClickEmoticon(finger.Target!);

    /// <summary>
    /// Disables the base's button, so that it can be pressed once until ResetStealPeakOff enables
    /// it again; onBase counts from 0 for first base.
    /// </summary>
    private void SpendBase(int onBase, string handler)
    {
        Log.Info(handler);
        BaseButtons[onBase].Interactable = false;
    }

    /// <summary>
    /// A value below 1 hides the base's PickOffObject and leaves its label as it was; 1 and above
    /// is written in pure red.
    /// </summary>
    private void SetBaseText(int onBase, Label label, int value)
    {
        if (value < 1)
            PickOffObject[onBase].IsOn = false;
        else
            (label.Text, label.Color) = ($"{value}", new Color(1, 0, 0));
    }
}
