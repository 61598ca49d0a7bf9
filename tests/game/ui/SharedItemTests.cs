/*
 * Checks items and popups that many screens share against small tables written for each test.
 * PlayerStand.SetTables puts the rows in place first, because the screens read them when they are
 * created or opened. The tests then call the items directly and compare texts, sizes and slider
 * values. World.Current is stepped only for the mission banner, which takes its messages one after
 * another.
 */
using System.Numerics;

namespace LateInnings.Tests.Ui;

/// <summary>What many screens show alike: abilities, balls, flags, tips and how far missions are.</summary>
public sealed class SharedItemTests : IDisposable
{
    private readonly ScreenStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_value_takes_the_looks_of_its_band_and_keeps_them_beyond_the_last()
    {
        PlayerStand.SetTables(("StatsColorData", """
            {"StatsColorData":[
            {"UiType":2,"StatsMin":0,"StatsMax":49,"ColorCode01":"000000","ColorCode02":"FF0000"},
            {"UiType":2,"StatsMin":50,"StatsMax":150,"ColorCode01":"000000","ColorCode02":"0000FF"}]}
            """));
        var colors = new StatsColors(StatsColors.Types.Batter);
        Assert.Equal(Color.White, colors.GetColor(1));
        // SetColor tells whether the band changed: 49 is in the first band, 50 enters the second,
        // and 200 lies above its maximum of 150 but stays there. Select is lazy, so these calls
        // happen inside the assertion, and the colour checked next depends on them.
        Assert.Equal([false, true, false], new[] { 49, 50, 200 }.Select(colors.SetColor));
        Assert.Equal(new Color(0, 0, 1), colors.Color);
    }

    [Fact]
    public void Later_items_of_a_class_look_as_the_first_does_by_then()
    {
        var list = MainManager.UI.SafeArea!;
        var first = MainManager.UI.CreateUIItem<Ui_BallDeckItem>(list)!;
        first.SetBallDeckItemByDeck(new BallInfo(1) { BallHaveCount = 1234 }, null);

        // CreateUIItem takes the first item of a class as its pattern, in the state it has by now,
        // so the new one already shows 1,234. It has text nodes of its own, though. NewUIItem
        // gives one without these leftovers, so callers of CreateUIItem must set everything they
        // show.
        var next = MainManager.UI.CreateUIItem<Ui_BallDeckItem>(list)!;
        Assert.Equal(("X1,234", true), (next.BallHaveCountText.Text, next.BallButton.Enabled));
        Assert.NotSame(first.BallHaveCountText, next.BallHaveCountText);
        Assert.NotEqual("X1,234", MainManager.UI.NewUIItem<Ui_BallDeckItem>(list)!.BallHaveCountText.Text);
    }

    [Theory]
    [InlineData("pn", true)]
    [InlineData("ab_no_sim_1", true)]
    [InlineData("xx", true)]
    [InlineData("yy", false)]
    public void A_country_without_a_flag_to_show_gets_the_plain_one(string code, bool isPlain)
    {
        PlayerStand.SetTables(("FlagBaseData", """
            {"FlagBaseData":[{"Idx":1,"Code2":"pn"},{"Idx":2,"Code2":"xx","Condition":2,"ConditionValue":"zz"},
                {"Idx":3,"Code2":"yy"}]}
            """));
        GameConfig.UserCountryCode = "zz";
        var image = new Node("flag", MainManager.UI.SafeArea).Add<Image>();
        // The odd shape makes the outcome visible: the plain flag sets the height to 66 for a
        // width of 100, and otherwise it stays 10.
        image.Node.Box.Size = new Vector2(100, 10);
        MainManager.UI.SetNationalFlagTexture(image, code);
        Assert.Equal(isPlain ? 66 : 10, image.Node.Box.Height);
    }

    [Fact]
    public void Tips_are_paged_in_their_order_and_round_the_ends()
    {
        // ViewOrder decides the order, not Idx, and a tip with ViewOrder 0 is left out. That
        // leaves row 3 and then row 1, two pages.
        PlayerStand.SetTables(("TooltipBaseData", """
            {"TooltipBaseData":[{"Idx":1,"ViewOrder":2,"TitleTextKey":"b"},{"Idx":2,"ViewOrder":0},
            {"Idx":3,"ViewOrder":1,"TitleTextKey":"a"}]}
            """));
        PlayerStand.OpenBundle("localization.dvrn", ("LocalizationItem", """
            {"LocalizationItem":[{"key":"a","Eng":"first"},{"key":"b","Eng":"last"}]}
            """));
        var tips = MainManager.Popup.OpenPopup<Ui_TooltipPopup>()!;
        Assert.Equal(("first", "1/2"), (tips.TooltipTitleText.Text, tips.PageNo.Text));
        tips.OnClickLeftButton();
        Assert.Equal(("last", "2/2"), (tips.TooltipTitleText.Text, tips.PageNo.Text));
        tips.OnClickRightButton();
        Assert.Equal("1/2", tips.PageNo.Text);

        PlayerStand.SetTables(("TooltipBaseData", """{"TooltipBaseData":[]}"""));
        // The popup keeps the tips it has read, so it must read the empty table again. Turning a
        // page must then neither throw nor count, and the logo fills the place.
        tips.InitTooltip();
        tips.OnClickRightButton();
        Assert.Equal(("", "0/0", true), (tips.TooltipTitleText.Text, tips.PageNo.Text, tips.PNRLogoImage.IsOn));
    }

    [Fact]
    public void Missions_that_go_on_are_announced_also_after_one_that_is_done()
    {
        PlayerStand.SetTables(
            ("MissionBaseData",
                """{"MissionBaseData":[{"Idx":1,"NameId":"a","GoalLv1":3},{"Idx":2,"NameId":"b","GoalLv1":8}]}"""),
            ("MissionLevelData", """{"MissionLevelData":[{"Level":1}]}"""));
        MainManager.MyInfo.SetMyMission(new UserMissionResult { missionItems = [Mission(10, 1, 2), Mission(11, 2, 4)] });

        // This brings the first mission to 3 of 3. A finished mission gets no banner, so the popup
        // isn't even created.
        MainManager.Popup.SendMissionUpdatePopup([Mission(10, 1, 3)]);
        Assert.Null(MainManager.Popup.GetPopup<Ui_TopAlarmPopup>());

        // The finished mission stands first in the list and must not end the search: the banner
        // shows the second, 5 of 8. Both counts are stored either way.
        MainManager.Popup.SendMissionUpdatePopup([Mission(10, 1, 3), Mission(11, 2, 5)]);
        World.Current.Run(20);
        var alarm = MainManager.Popup.GetPopup<Ui_TopAlarmPopup>()!;
        Assert.Equal((5f, 8f), (alarm.ValueSlider.Value, alarm.ValueSlider.Max));
        Assert.Equal([3, 5], MainManager.MyInfo.GetMyMissionItemInfo().Select(static mission => mission.MissionCount));

        // What waited for the banner is done by the time its turn comes.
        MainManager.Popup.SendMissionUpdatePopup([Mission(10, 1, 2)]);
        MainManager.Popup.SendMissionUpdatePopup([Mission(10, 1, 3)]);
        World.Current.Run(120);
        // The entry that was dropped must not hold up the queue, so this one, 6 of 8, gets its
        // banner.
        MainManager.Popup.SendMissionUpdatePopup([Mission(11, 2, 6)]);
        World.Current.Run(20);
        Assert.Equal((6f, 8f), (alarm.ValueSlider.Value, alarm.ValueSlider.Max));
    }

    [Fact]
    public void A_list_of_pages_tells_whether_it_shows_the_last_one_also_when_there_are_fewer()
    {
        var view = new Node("pages", MainManager.UI.SafeArea).Add<ScrollView>();
        (view.Horizontal, view.Vertical, view.Content) = (true, false, new Node("content", view.Node));
        view.Content.Add<Row>();
        var pages = Enumerable.Range(0, 3).Select(number => new Node($"{number}", view.Content)).ToArray();
        var pager = view.Node.Add<ScrollSnapRect>();
        var told = new List<bool>();
        pager.MoveCallbackFunc = told.Add;
        pager.MoveScreen(1);
        // There are three pages, so 5 is held to the last one and the callback gets true.
        pager.MoveScreen(5);
        Assert.Equal([false, true], told);

        pager.StartCenterItem(0);
        (pages[1].IsOn, pages[2].IsOn) = (false, false);
        // With two pages switched off the first is also the last, so the callback must report true
        // for it.
        pager.ResetScrollPage(1, 0);
        Assert.True(told[^1]);
    }

    /// <summary>
    /// The id names the player's own mission, while row points to Idx in MissionBaseData, where
    /// GoalLv1 is the goal for level 1.
    /// </summary>
    private static MissionItemDto Mission(long id, int row, int count) =>
        new() { MissionItemId = id, MissionDataIndex = row, Level = 1, Count = count };
}
