/*
 * Stacks one step per table row from the bottom upwards and notes in a shared track at which
 * height its trophy value lies. SetRewardScroll comes first: it builds the steps on its first call
 * and then refreshes states, bars and marker, while ShowCards fills the stadiums' cards
 * afterwards, spread over frames. Bars, marker and view movements turn trophies into heights
 * through that one track, so they agree with each other. Centre jumps and GlideTo glides, and both
 * end in MoveContent.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>
/// The road itself: its steps from the bottom upwards, the bars along them, and the ways to what is out of sight.
/// </summary>
public class Ui_TrophyRoadRewardScroll : UIItem
{
    private const float GlideTime = 1;
    /// <summary>A view that has no way to go moves by so much, to show that it can.</summary>
    private const float Nudge = 50;

    public ScrollView RewardScroll = null!;
    public Node Steps = null!;
    public Node TrophySliderBG = null!;
    public Node BestTrophyRectTrs = null!;
    public Node CurrentTrophyRectTrs = null!;
    public Node MyTrophyRect = null!;
    public Label MyTrophyValue = null!;
    public Button DirectButton = null!;
    public Node ComingSoonRectTransform = null!;
    /// <summary>The upper one, then the lower one.</summary>
    public List<Ui_TrophyRoadRewardAlarmItem> rewardAlarmItems = [];
    public float bottomPadding;

    /// <summary>
    /// Turns a trophy count into a height on the road. It gets its dots in CreateTrophyRoadItem, so
    /// heights mean something once that has run.
    /// </summary>
    private readonly RoadTrack track = new();
    private readonly List<Ui_TrophyroadStadiumItem> stadiumItemList = [];
    /// <summary>
    /// In road order, lowest first, which the searches for the nearest reward rely on. Stadiums are
    /// kept apart in their own list.
    /// </summary>
    private readonly List<Ui_TrophyRoadRewardItem> rewardItemList = [];
    private bool isBuilt;

    private static MyInfoManager Player => MainManager.MyInfo;

    private Box Content => RewardScroll.Content!.Box;

    public Ui_TrophyroadStadiumItem? FindStadium(int stadium) => stadiumItemList.Find(step => step.StadiumIndex == stadium);

    /// <param name="trophies">What the marker shows.</param>
    public void SetRewardScroll(int trophies)
    {
        // Later calls keep the steps and refresh what they show.
        if (!isBuilt)
            CreateTrophyRoadItem();
        stadiumItemList.ForEach(static step => step.ShowState());
        TrophySliderBG.Box.Height = track.End;
        // Without a user status the best count is taken as 0.
        BestTrophyRectTrs.Box.Height = track.PositionOf(Player.GetUserStatus()?.MaxTrophy ?? 0);
        UpdateSliderDirection(trophies);
        UpdateRewardScrollData();
    }

    /// <summary>The cards of each stadium come in a frame of their own, those in sight first: all at once would be felt.</summary>
    public IEnumerator<Wait> ShowCards()
    {
        // The sort runs once, when the first card frame is asked for, so scrolling in the meantime
        // doesn't change the order.
        foreach (var stadium in stadiumItemList.OrderBy(step => Math.Abs(step.Node.Position.Y - RewardScroll.Node.Position.Y)))
        {
            stadium.ShowCards();
            yield return Wait.Step;
        }
    }

    /// <summary>
    /// Takes the count from the caller and not from the player's record, so it can be called again
    /// and again while a number runs. The bar of the best count is left alone.
    /// </summary>
    public void UpdateSliderDirection(int trophyCount)
    {
        CurrentTrophyRectTrs.Box.Height = track.PositionOf(trophyCount);
        MyTrophyRect.Box.Place = MyTrophyRect.Box.Place with { Y = track.PositionOf(trophyCount) };
        MyTrophyValue.Text = GameConfig.ChangeWealthToKWealth(trophyCount);
    }

    /// <summary>A step that the server's list doesn't reach is unclaimed.</summary>
    public void UpdateRewardScrollData()
    {
        // Position is the row's index in the whole table, stadium rows included, and the server's
        // list is read by that same index.
        foreach (var step in rewardItemList)
            step.ShowState(Player.GetTrophyRoadRewardData().ElementAtOrDefault(step.Position) is { isReward: true });
        // The alarms pick by ReceiveAble, so they are asked again once the steps have their new
        // state.
        OnChangedScollRect();
    }

    /// <summary>Glides from the player's stadium to where he stands.</summary>
    public void ViewCurrentMyPosition()
    {
        var (stadium, own) = (Player.GetPreviousTrophyRoadStadiumTrophy(), Player.GetUserTrophy());
        Centre(stadium);
        // If both counts are equal the glide would end where Centre has just put the view, so 50
        // is added. Near either end of the road PlaceFor may clamp that away.
        GlideTo(track.PositionOf(own) + (stadium == own ? Nudge : 0));
    }

    public void SetDirectButton(bool useable) => DirectButton.Interactable = useable;

    public void Centre(int trophies)
    {
        SetDirectButton(true);
        // A glide still running would write its own place over this one on its next step.
        this.StopTweens();
        MoveContent(PlaceFor(track.PositionOf(trophies)));
    }

    /// <summary>
    /// The first alarm stands for what waits above the view, the second for what waits below. Each
    /// gets null when nothing claimable is out of sight on its side.
    /// </summary>
    public void OnChangedScollRect()
    {
        rewardAlarmItems[0].SetReward(GetNearReceiveAbleItem_Top()?.Reward);
        rewardAlarmItems[1].SetReward(GetNearReceiveAbleItem_Bottom()?.Reward);
    }

    public void OnClickTopAlarmItem() => GlideTo(GetNearReceiveAbleItem_Top());

    public void OnClickBottomAlarmItem() => GlideTo(GetNearReceiveAbleItem_Bottom());

    public override void Update()
    {
        // The finger wins: otherwise the glide and the drag would both move the content.
        if (RewardScroll.IsDragging)
            this.StopTweens();
    }

    /// <summary>
    /// The list runs upwards, so the first match is the nearest. A step that is still partly in
    /// view doesn't count.
    /// </summary>
    private Ui_TrophyRoadRewardItem? GetNearReceiveAbleItem_Top() =>
        rewardItemList.Find(step => step.ReceiveAble && step.Node.minY() > RewardScroll.Node.maxY());

    /// <summary>
    /// Searches from the top down, so the match is the nearest one below the view.
    /// </summary>
    private Ui_TrophyRoadRewardItem? GetNearReceiveAbleItem_Bottom() =>
        rewardItemList.FindLast(step => step.ReceiveAble && step.Node.maxY() < RewardScroll.Node.minY());

    private void CreateTrophyRoadItem()
    {
        isBuilt = true;
        var height = bottomPadding;
        // The index counts from 0 over stadium and reward rows alike, and also over rows whose
        // step can't be made, so later positions don't shift. A missing table gives no steps.
        foreach (var (position, row) in (MainManager.Database.LoadTrophyRoadRewardData() ?? []).Index())
        {
            if (CreateStep(row, position) is not { } step)
                continue;
            // What lies further up the road stands further back.
            step.Node.MoveToBack();
            step.Node.Box.Place = new Vector2(0, height);
            step.TrophyValue.Text = GameConfig.ChangeNumbertoKNumber(row.TrophyValue);
            // The dot's height is the step's bottom plus the dot's place within it: a step at 300
            // with its dot at 40 is noted at 340.
            track.AddDot(row.TrophyValue, height + step.DotRect.LocalPosition.Y);
            height += step.Node.Box.Height;
        }

        // Never lower than the view, or the lower bound in PlaceFor would rise above 0 and
        // Math.Clamp would throw.
        Content.Height = Math.Max(RewardScroll.Node.Box.Height, height + ComingSoonRectTransform.Box.Height);
    }

    private RoadStep? CreateStep(TrophyRoadRewardData row, int position)
    {
        if (row.eRewardType == GameDefine.TrophyRoadItemType.Stadium)
        {
            if (MainManager.UI.NewUIItem<Ui_TrophyroadStadiumItem>(Steps) is not { } stadium)
                return null;
            // In a stadium row Amount holds the stadium's number and RewardValue1 the group of its
            // cards.
            stadium.SetStadiumInfo(row.Amount, row.RewardValue1);
            stadiumItemList.Add(stadium);
            return stadium;
        }

        if (MainManager.UI.NewUIItem<Ui_TrophyRoadRewardItem>(Steps) is not { } reward)
            return null;
        reward.Initialize(row, position);
        rewardItemList.Add(reward);
        return reward;
    }

    /// <summary>
    /// Gives the content's Y that brings a height to the middle of the view, without showing
    /// anything beyond the ends. With a view of 1000 and content of 5000, height 2000 gives -1500,
    /// height 200 gives 300 and is held at 0, and height 4900 gives -4400 and is held at -4000.
    /// </summary>
    private float PlaceFor(float position)
    {
        var view = RewardScroll.Node.Box.Height;
        return Math.Clamp((view / 2) - position, view - Content.Height, 0);
    }

    private void MoveContent(float place)
    {
        // Left-over scrolling speed would carry the content on from the place set here.
        RewardScroll.Velocity = Vector2.Zero;
        Content.Place = Content.Place with { Y = MathF.Round(place) };
    }

    private void GlideTo(Ui_TrophyRoadRewardItem? step)
    {
        if (step != null)
            GlideTo(track.PositionOf(step.GetTrophyValue()));
    }

    private void GlideTo(float position)
    {
        // The start is read once, so the share runs between two fixed places.
        var (from, to) = (Content.Place.Y, PlaceFor(position));
        this.Change("glide", GlideTime, share => MoveContent(float.Lerp(from, to, share))).With(Ease.InOut);
    }
}
