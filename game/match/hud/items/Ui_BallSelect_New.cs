namespace LateInnings;

/// <summary>The choice of a special ball, which lasts for one pitch.</summary>
public class Ui_BallSelect_New : ItemSelector<BallInfo>
{
    public void CheckBallUse(List<BallInfo>? BallInfoList) => TakeList(BallInfoList);

    public BallInfo? GetBall() => Selected;

    public void SetBall(BallInfo? ballItem)
    {
        Selected = ballItem;
        if (ballItem is not null)
            Manager.pitcher.LoadBall(ballItem.GetBallIndex());
    }

    /// <summary>
    /// Never against a person: no message could tell him of the ball. It lies on the batter's side, for the other is that of
    /// the emoticons.
    /// </summary>
    public void InitBallUI()
    {
        if (Manager.bMyTurn || Mode.bFriendMatch || Mode.bPvpModeOrvane || !Mode.CheckNormalMode() || !CanChoose)
            return;
        selector.PutAside(isRight: Manager.batter.bLeft);
        Offer(urgency: 0);
    }

    public void RemoveBallUI() => Withdraw();

    /// <summary>He pitches in another way: other balls help him now.</summary>
    public void OfferAnew()
    {
        RemoveBallUI();
        InitBallUI();
    }

    public void PushBallChageButton() => ToggleList("Tuto_ClickBallList");

    public void ballSelect(int index) => Manager.pitcher.LoadBall(new BallInfo(index).GetBallIndex());

    public void ButtonActive() => BallPlayManager.Hud.Control.pitchingControl.setControlActive(false);

    public void ButtonDeActive() => BallPlayManager.Hud.Control.pitchingControl.setControlActive(true);

    public void SetBallUseTuto(float delay) => Explain("Tutorial_Ball", delay);

    protected override int CountOf(BallInfo item) => item.BallHaveCount;

    protected override bool IsOffered(BallInfo item) => base.IsOffered(item) &&
        (Mode.NoPitchGauge ? item.HelpsWithoutGauge : !UI_PitchGauge.IsSlowest || item.HelpsWithSlowestGauge);

    /// <summary>Once the pitch is chosen its values are settled, and a ball would be spent for nothing.</summary>
    protected override void Step()
    {
        if (!bActive || Manager.eventProcess <= EventProcessType.PitchReady)
            return;
        if (Manager.pitchTypeSelected || Manager.startPitchEvent)
            RemoveBallUI();
    }
}

/// <summary>A ball in that list.</summary>
public class BallSeletButton : ItemButton<BallInfo>
{
    public override void Show(BallInfo item) => Show(item, item.GetBallSprite(), item.BallHaveCount);

    public void SelectBallButton()
    {
        if (Item is not { BallHaveCount: > 0 } ball || !Hud.Control.bScoreBoardActive)
            return;
        MainManager.Network.REQ_BattleBallConsume(ball.GetBallIndex(), Mode.CurrentStadium);
        ball.AddHaveBallCount(-1);
        Manager.pitcherBallSetting(ball);
        Hud.BallUI.SetBall(ball);
        soundmanager.Instance.PlaySound(soundmanager.SoundID.BatMount);
        Manager.ballUseCount++;
        Hud.RemoveBallUI();
        Hud.Control.ChangeBall(ball);
        Manager.collectUserHabbit.collectUse(HabbitPattern.BallUse, Manager.bMyTurn);
    }
}
