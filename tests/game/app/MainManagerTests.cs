/*
 * Checks the life of the managers that MainManager creates on first use: where they hang in the
 * world, which ones a restart replaces, and what is left after all are destroyed. Each test starts
 * from a new World, so no manager exists until the test asks for one.
 */
namespace LateInnings.Tests;

public class MainManagerTests
{
    private const GameDefine.eEvent First = GameDefine.eEvent.CurrencyUpdate;

    public MainManagerTests() => _ = new World();

    [Fact]
    public void A_manager_is_made_once_and_lives_under_the_one_root()
    {
        MainManager.SendEvent(First);
        Assert.Empty(World.Current.Persistent.Children);

        var player = MainManager.MyInfo;

        Assert.Same(player, MainManager.MyInfo);
        Assert.Equal("Persistent/MainManager/MyInfoManager", player.Node.Path);
        Assert.Equal("LocaliztionManager", MainManager.Localization.Name);
        Assert.Single(World.Current.Persistent.Children);
    }

    [Fact]
    public void After_a_restart_the_managers_made_anew_come_last_and_the_others_stay()
    {
        var (network, player) = (MainManager.Network, MainManager.MyInfo);
        player.MyToken = "token";

        MainManager.RestartGame();

        // The variable still holds a reference; the overloaded == reports a destroyed object as
        // null, which Assert.Null wouldn't see.
        Assert.True(network == null);
        Assert.Same(player, MainManager.MyInfo);
        // The same manager stays, but its token is emptied.
        Assert.Equal("", player.MyToken);
        Assert.NotSame(network, MainManager.Network);
        Assert.Equal("NetworkManager", MainManager.Instance.Node.Children[^1].Name);
    }

    [Fact]
    public void Everything_ends_together_and_only_once()
    {
        var player = MainManager.MyInfo;

        MainManager.AllDestroyManager();
        MainManager.AllDestroyManager();

        Assert.True(player == null);
        Assert.NotSame(player, MainManager.MyInfo);
    }
}
