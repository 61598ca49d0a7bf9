namespace LateInnings;

/// <summary>The five goals of an event game: their chests, their scores, and which of them are won.</summary>
public class GoalRow : Component
{
    private const float WonShade = 0.5f;

    public List<Node> BagObjects = [], WonPlate = [], NewPlate = [];
    public List<Image> BagIconObjects = [], BagCheckMark = [];
    public List<Label> GoalScoreTexts = [];

    public int[] Scores { get; private set; } = [];

    /// <summary>Rows of the chests.</summary>
    public int[] Chests { get; private set; } = [];

    public void Show(EventGameStandardData game)
    {
        Scores = [game.Prizegoal1, game.Prizegoal2, game.Prizegoal3, game.Prizegoal4, game.Prizegoal5];
        var prizes = MainManager.Database.LoadEventGameBaseData(game.EventgameIdIdx) ?? new EventGameBaseData();
        Chests =
        [
            prizes.Goal1PrizeBagIdx, prizes.Goal2PrizeBagIdx, prizes.Goal3PrizeBagIdx, prizes.Goal4PrizeBagIdx,
            prizes.Goal5PrizeBagIdx,
        ];
        for (var goal = 0; goal < Scores.Length; goal++)
        {
            GoalScoreTexts[goal].ShowNumber(Scores[goal], "n0");
            if (MainManager.Database.LoadGachaBagBaseData(Chests[goal]) is { } chest)
                BagIconObjects[goal].Sprite = MainManager.UI.GetAtlas("RandomBag", chest.PortraitTag);
        }

        Mark(0);
    }

    /// <summary>The lowest goal above a score that isn't won yet; -1 when there is none.</summary>
    public int FindNext(int score) =>
        Enumerable.Range(0, Scores.Length).FirstOrDefault(goal => Scores[goal] > score && !WonPlate[goal].IsOn, -1);

    /// <param name="wonBits">One bit for each goal, the lowest for the first.</param>
    public void Mark(int wonBits)
    {
        for (var goal = 0; goal < BagObjects.Count; goal++)
        {
            var isWon = (wonBits & (1 << goal)) != 0;
            var shade = isWon ? WonShade : 1;
            BagCheckMark[goal].Node.IsOn = WonPlate[goal].IsOn = isWon;
            BagIconObjects[goal].Color = new Color(shade, shade, shade);
            NewPlate[goal].IsOn = false;
        }
    }

    /// <summary>The goal blinks three times, then its mark is stamped on.</summary>
    public IEnumerator<Wait> Celebrate(int goal)
    {
        NewPlate[goal].IsOn = true;
        for (var blink = 0; blink < 3; blink++)
        {
            BagObjects[goal].IsOn = false;
            yield return Wait.Seconds(0.1f);
            BagObjects[goal].IsOn = true;
            yield return Wait.Seconds(0.2f);
        }

        var (mark, chest) = (BagCheckMark[goal], BagIconObjects[goal].Node);
        (mark.Alpha, mark.Node.IsOn) = (0, true);
        MainManager.Sound.PlayOneShotSound("goal_mark");
        yield return Wait.For(this.Change("stamp", 0.3f, share =>
        {
            mark.Alpha = share;
            mark.Node.LocalScale = new(3 - (2 * share));
            chest.LocalScale = new(1 + (0.5f * MathF.Sin(share * MathF.PI)));
        }));
    }
}
