/*
 * Exercises the lobby's home page where the screen's shape, the calendar or an early close decides
 * what is shown. The constructor hands the calendar a function that reads the field now, signs a
 * player in and creates the lobby window. A test then changes one of these inputs, runs the world
 * where time matters, and reads the nodes.
 */
using static LateInnings.Ui_RewardSlot;

namespace LateInnings.Tests;

/// <summary>The home page's counting and motion, where time or a covering window cuts in.</summary>
public sealed class HomeTests : IDisposable
{
    private readonly Ui.ScreenStand stand = new();
    private readonly Ui_Lobby home;
    private DateTime now = new(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    public HomeTests()
    {
        GameContent.OpenAll();
        Clock.SetCalendar(() => now);
        MainManager.MyInfo.MyUserInfo = new UserInfo();
        home = MainManager.UI.CreateUI<UI_LobbyWindow>()!.GetLobbyUI()!;
        World.Current.Step();
    }

    public void Dispose() => stand.Dispose();

    [Theory]
    [InlineData(1625, 1f, 1f)]
    [InlineData(1334, 0.9f, 1f)]
    [InlineData(1000, 0.9f, 1.3f)]
    public void Wider_screens_get_a_smaller_stadium_and_tablets_larger_backdrops(int height, float stadium, float backdrop)
    {
        // Phone size and the pad check outlive a test, so the finally block puts them back even
        // after a failed assertion. CheckPad has to follow each Set to take the new size in.
        try
        {
            Phone.Set(750, height);
            Resolution.CheckPad();

            home.OpenWindow();

            Assert.Equal(stadium, home.Center.LocalScale.X);
            Assert.Equal(backdrop, MainManager.UI.CreateUI<Ui_SearchMatching>()!.Ui_Background.LocalScale.X);
            Assert.All(
                MainManager.UI.OpenWindow<Ui_MatchingResult>()!.Ui_Background,
                park => Assert.Equal(backdrop, park.LocalScale.X));
        }
        finally
        {
            Phone.Set();
            Resolution.CheckPad();
        }
    }

    [Fact]
    public void Who_signs_in_again_finds_his_highest_stadium()
    {
        MainManager.MyInfo.MyUserInfo!.Stadium = 4;
        ClientCheckValues.Instance.ForgetPlayer();
        // Removing the window forces CreateUI to build a new one, which must find stadium 4 by
        // itself.
        MainManager.UI.RemoveUIWindow<UI_LobbyWindow>();
        Assert.Equal(4, MainManager.UI.CreateUI<UI_LobbyWindow>()!.GetLobbyUI()!.SelectStadium);
    }

    [Fact]
    public void A_chest_gets_cheaper_and_then_ready_by_the_calendar()
    {
        // The price follows the time left and rounds up: 60 * 3601 / 14400 is just above 15, so
        // 16. One second later 3600 gives exactly 15.
        var chest = new ChestItemDto
        {
            chestItemId = 5,
            chestDataIndex = MainManager.Database.LoadGachaBagPvpDropRate(1)![0].BagIdx,
            Stadium = 1,
            status = "U",
            rewardableTimeLeftSeconds = 3601,
            rewardTtlSecs = 14400,
            SkipCostGem = 60,
        };
        home.SetRewardChest(new ChestSlotDto { slot2ChestItemId = 5, chestItems = [chest] });
        var slot = home.GetPVPRewardSlot(1)!;

        Assert.Equal((RewardBoxState.Opening, "16"), After(0));
        Assert.Equal((RewardBoxState.Opening, "15"), After(1));
        Assert.Equal((RewardBoxState.Complete, "0"), After(9000));

        (RewardBoxState, string) After(int seconds)
        {
            // The seconds add up over the calls, so the last one looks at 9001, well past the 3601
            // that were left.
            now = now.AddSeconds(seconds);
            World.Current.Run(2);
            return (slot.ChestState, slot.DirectOpenCostText.Text);
        }
    }

    [Fact]
    public void A_change_of_tier_that_is_cut_short_leaves_no_blocker()
    {
        home.ChangeTier(GameDefine.Tier.Tier_C1, GameDefine.Tier.Tier_B2);
        // After 45 steps the motion is still under way: the blocker is on and the old tier shown.
        World.Current.Run(45);
        Assert.Equal((true, "C1"), (home.blocking.IsOn, home.tierName.Text));

        // No step follows the close, so closing itself must lift the blocker and show the new
        // tier.
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()!.CloseLobbyUI();
        Assert.Equal((false, "B2"), (home.blocking.IsOn, home.tierName.Text));
    }
}
