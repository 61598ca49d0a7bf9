/*
 * Plays the end of an event game. InitEventGame has to come before SetScore, which checks the goal
 * number against the goals loaded there. SetScore stores the result and runs StartDirection, which
 * counts up the score, celebrates a new goal, drops its chest and ends in SetPrizeState, where the
 * buttons appear. Opening the chest hands its contents to Ui_BagOpenDirection and calls
 * SetPrizeState again, now with the exit button.
 */
namespace LateInnings;

/// <summary>Counts the score of an event game, and drops the chest of a new goal.</summary>
public class UI_EventGameResultPopup : UIPopup
{
    public Label EventGameNameText = null!, ScoreValueText = null!, missing = null!;
    public Node Scoreobject = null!, NoScoreObject = null!, ButtonsObj = null!, AlreadyWonthisPrize = null!, ExitButton = null!,
        OpenButton = null!, celebration = null!, podium = null!, nextGoal = null!;
    public GoalRow goals = null!;
    public Figure bag = null!, dust = null!, nextBag = null!;

    /// <summary>
    /// GoalPrizeNo counts from 1, and 0 means no new goal; the lists in goals count from 0, hence
    /// the "- 1" where it is used.
    /// </summary>
    private int EventGameId, GetScore, GoalPrizeNo, RewardBagIndex;
    private GachaRewardEntry[]? DirectionData;
    /// <summary>No chest waits to be opened.</summary>
    private bool NoReward = true;

    /// <summary>
    /// True only while this popup isn't open.
    /// </summary>
    public static bool IsEscapable() => MainManager.Popup.GetOpenPopup<UI_EventGameResultPopup>() == null;

    /// <summary>The lobby opens the game's window again.</summary>
    public static void ReturnToLobby(int eventGame)
    {
        GameConfig.TitleBGMStart = true;
        // Left for the lobby to find, so it is set before the scene starts to load.
        MainManager.UI.GoToEvnetGameID = eventGame;
        MainManager.UI.ClearUIItem();
        MainManager.UI.Run(LoadingSceneManager.ManualLoadScene(SceneNames.Lobby, null));
        MainManager.Popup.ClearPopup();
        MainManager.UI.ClearUIWindow();
    }

    public override void Initialize()
    {
        base.Initialize();
        bag.Node.IsOn = dust.Node.IsOn = false;
    }

    public override void Open()
    {
        base.Open();
        MainManager.UI.SetUICanvasCamera();
        Scoreobject.IsOn = podium.IsOn = true;
        ButtonsObj.IsOn = NoScoreObject.IsOn = AlreadyWonthisPrize.IsOn = celebration.IsOn = nextGoal.IsOn = false;

        // The park is empty by now.
        MainManager.Sound.PlayBGMSound("TitleBGM");
    }

    /// <summary>
    /// Closing with a chest still waiting opens the chest, so it can't be skipped. Otherwise it
    /// leaves for the lobby, but only if the chest window exists and is off; while that window is
    /// on, nothing happens.
    /// </summary>
    public override void CloseUI()
    {
        if (!NoReward)
            OnClickOpenButton();
        else if (MainManager.UI.GetUIWindow<Ui_BagOpenDirection>() is { Node.IsOn: false })
            OnClickExitButton();
    }

    public void InitEventGame(int baseDataId)
    {
        EventGameId = baseDataId;
        if (MainManager.Database.LoadEventGameStandardData(baseDataId) is not { } game)
            return;
        EventGameNameText.Text = MainManager.Localization.GetUILocalizedValue(game.EventgameNameid);
        goals.Show(game);
    }

    public void SetScore(int score, int goalPrizeNo, GachaRewardResult? reward, int rewardBits)
    {
        bag.Node.IsOn = dust.Node.IsOn = false;
        (GetScore, GoalPrizeNo) = (score, goalPrizeNo <= goals.Scores.Length ? goalPrizeNo : 0);
        (RewardBagIndex, DirectionData) = (reward?.BaseDataId ?? 0, reward?.GachaRewardEntries);
        var figure = ChestSkins.Of(MainManager.Database.LoadGachaBagBaseData(RewardBagIndex));
        // A chest without a figure can't be dropped, so it counts as no reward even when a goal
        // was won.
        NoReward = GoalPrizeNo < 1 || figure == null;
        bag.Data = figure ?? bag.Data;
        // The new goal's bit is taken out so that its mark is absent until Celebrate stamps it on.
        // For goal 3, bits 00111 become 00011.
        goals.Mark(GoalPrizeNo < 1 ? rewardBits : rewardBits & ~(1 << (GoalPrizeNo - 1)));
        ScoreValueText.Text = "0";
        Run(StartDirection(score));
    }

    public void OnClickOpenButton()
    {
        // Cleared before SetPrizeState, which then offers the exit, and a later CloseUI won't open
        // the same chest again.
        NoReward = true;
        // The chest is still seen while the opening fades in over it.
        ClosingPicture.Leave(Node);
        Ui_BagOpenDirection.Show(RewardBagIndex, DirectionData);
        bag.Node.IsOn = false;
        SetPrizeState();
    }

    public void OnClickExitButton() => ReturnToLobby(EventGameId);

    public IEnumerator<Wait> StartDirection(int score)
    {
        yield return Wait.Seconds(0.5f);
        if (score > 0)
            MainManager.Sound.PlayOneShotSound("count_up");
        // The count lasts one second plus one for each hundred points: 250 points take 3.5
        // seconds. The cast drops fractions, so the exact score is written once more afterwards.
        yield return Wait.For(this.Change("count", (score / 100f) + 1, share => ScoreValueText.ShowNumber((int)(score * share))));
        ScoreValueText.ShowNumber(score);
        if (GoalPrizeNo > 0)
            yield return Run(goals.Celebrate(GoalPrizeNo - 1));
        if (!NoReward)
            yield return Run(DropBag());
        SetPrizeState();
    }

    public void SetPrizeState()
    {
        ButtonsObj.IsOn = true;
        (OpenButton.IsOn, ExitButton.IsOn) = (!NoReward, NoReward);
        NoScoreObject.IsOn = GoalPrizeNo < 1;
        // The score reached the first goal and yet won nothing new: with a first goal of 100, a
        // score of 150 and no new prize turns this on.
        AlreadyWonthisPrize.IsOn = GoalPrizeNo < 1 && goals.Scores is [var first, ..] && GetScore >= first;
        if (GoalPrizeNo < 1)
            ShowNextGoal();
    }

    private static void PlaySound(FigureEvent cue) => MainManager.Sound.PlayOneShotSound(cue.Name);

    /// <summary>The chest that he could have had stands locked where a won one drops.</summary>
    private void ShowNextGoal()
    {
        // FindNext skips goals whose won plate is on, so it depends on the marks that SetScore has
        // set. It gives -1 when no goal is left, and the podium goes away too.
        var next = goals.FindNext(GetScore);
        nextGoal.IsOn = podium.IsOn = next >= 0;
        if (next < 0)
            return;
        nextBag.Data = ChestSkins.Of(MainManager.Database.LoadGachaBagBaseData(goals.Chests[next])) ?? nextBag.Data;
        nextBag.State.Play(0, "bag_idle_anim", loops: true);
        // The points still lacking: a goal of 300 and a score of 250 give 50.
        missing.Text = MainManager.Localization.GetUILocalizedValue("EventGame.MissedBy").Filled(goals.Scores[next] - GetScore);
    }

    private IEnumerator<Wait> DropBag()
    {
        var hasLanded = false;
        bag.Node.IsOn = dust.Node.IsOn = true;
        // Both listeners are added before the animation plays, so its cues are heard and its end
        // sets hasLanded, which the wait below looks for.
        bag.State.Events.Add(PlaySound);
        bag.State.Completed.Add(_ => hasLanded = true);
        bag.State.Play(0, "bag_appear_anim");
        dust.State.Play(0, "bag_appear_anim");
        yield return Wait.Until(() => hasLanded, 2);
        bag.State.Play(0, "bag_unlock_complete_anim", loops: true);
        celebration.IsOn = true;
    }
}
