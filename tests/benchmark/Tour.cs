/*
 * Walks through the lobby by script and measures its frames. The constructor sets up the account,
 * enters and makes Frame the game's Stepper, which times each step with its picture into _frames.
 * The measuring methods clear that shared list, let the walker act and then read it. They run in
 * the order openings, pages, second start: the pages begin at home, where the last opening leads,
 * and the second start sends a kill to the walker's game.
 */
using LateInnings.Play;
using LateInnings.Services;
using Newtonsoft.Json;

namespace LateInnings.Benchmark;

/// <summary>The real lobby, with its services, on the account of somebody who has every card.</summary>
internal sealed class Tour : IDisposable
{
    private const int Players = 108;
    private const string Tab = "tap Ui_BottomMainMenu/tabs/";

    /// <summary>What opens each screen, and what leads on to the next.</summary>
    private static readonly (string Screen, string Opening, string Leaving)[] s_screens =
    [
        ("options", "tap optionButton", "back"),
        ("tips", "tap toolTipPopupButton", "back"),
        ("missions", "tap missionButton", "back"),
        ("season pass", "tap seasonPassButton", "back"),
        ("trophy road", "tap trophyRoadButton", "back"),
        ("free gifts", "tap presentButton", "back"),
        ("ranking", "tap rankingButton", "back"),
        ("profile", "tap Ui_Lobby/userInformation", "back"),
        ("stadium", "tap Ui_MainlobbyStadiumIcon/touch", "back"),
        ("modes", "tap modeObj", ""),
        ("event game", "tap ItemButton#2", "back\nwait 0.5\nback"),
        ("survival", "tap ultimateArenaObj", "back"),
        ("chest popup", "tap Slot1_Bg", "back"),
        ("social", Tab + "social", ""),
        ("clan", Tab + "clan", ""),
        ("shop", Tab + "shop", ""),
        ("card offer", "tap CardProductItems#1", "back"),
        ("deck", Tab + "deck", ""),
        ("team power", "tap TeamPowerObject/Button", "back"),
        ("batting order", "tap DefenseViewButton", "back\ntap UI_DeckItem_58"),
        ("card sheet", "tap InfoBtn_Image", ""),
        ("level-up", "tap UpgradeButton", "until !Ui_CardUpgradeDirection touch 375,800\nback"),
        ("pitchers", "tap PitcherTab", ""),
        ("bats", "tap BatTab", "tap HitterTab\n" + Tab + "home"),
    ];

    private readonly Walker _walker = new(new PlayOptions(), "benchmark");
    private readonly Frames _frames = new();
    private readonly Bench _bench;

    public Tour(Bench bench)
    {
        _bench = bench;
        var cards = Enumerable.Range(1, Players).ToDictionary(static row => row, static _ => 30);
        var newcomers = new HeadStart
        {
            Trophies = 2400,
            Coins = 50000,
            Gems = 5000,
            IsTutorialDone = true,
            Battles = 7,
            Switches = [1, 2, 3, 4],
            Cards = cards,
        };
        // What newcomers get is set before enter, so that this account can begin with it.
        _walker.Do($"trials {JsonConvert.SerializeObject(new { Offer = 0, Newcomers = newcomers })}");
        _walker.Do("enter\nrepeat 3 post /dev/addPvpChest");
        // The entry above is not timed; from here on steps go through Frame.
        _walker.Game.Stepper = Frame;
        _walker.Do("pace 1");
        _walker.Game.Start(static () => GameContent.Rehearse(World.Current));
        _walker.Do("scene LobbyScene\nmaybe Ui_SeasonOpenPopup/ExitButton 2\nwait 3\npace 0");
    }

    /// <summary>The longest frame after each tap, at the first visit since the program started.</summary>
    public void MeasureOpenings()
    {
        var times = new List<(string Screen, double Time)>();
        foreach (var (screen, opening, leaving) in s_screens)
        {
            // Only the tap and the 0.8 seconds after it count: saving the picture and leaving come
            // after Longest has been read.
            _frames.Clear();
            _walker.Do(opening + "\nwait 0.8");
            times.Add((screen, _frames.Longest));
            _bench.Save("opened " + screen);
            // With an empty Leaving the screen stays open, as the deck does for team power, whose
            // button is on it. So the order of s_screens matters.
            _walker.Do(leaving + "\nwait 0.4");
        }

        var slowestFirst = times.OrderByDescending(static one => one.Time).Select(static one => $"{one.Screen} {one.Time:0}");
        Console.WriteLine($"the longest frame of each opening, in ms: {string.Join(", ", slowestFirst)}");
    }

    public void MeasurePages()
    {
        Measure("home page");
        _walker.Do(Tab + "deck");
        Measure("deck page, scrolled", World.Current.Find<Ui_Deck>()!.DeckScroll);
        _walker.Do(Tab + "shop");
        Measure("shop page, scrolled", Ui_Shop.Page!.ShopScroll);
        // The requests go on while the page scrolls, and are stopped before the walk goes on, or
        // they would still run during the chest's frames.
        var filling = Ui_Shop.Page.Run(FillForEver());
        Measure("shop page while it is filled", Ui_Shop.Page.ShopScroll);
        filling.Stop();
        _walker.Do(Tab + "home\ntap Slot1_Bg\ntap openNowDirectButton\nsee @Chest.Tap\nrepeat 2 touch 375,800");
        Measure("a chest's opening");
    }

    /// <summary>The program itself on this account, which has started before.</summary>
    public void MeasureSecondStart()
    {
        // The address is read before the kill. The new process gets it together with the same data
        // folder, and that is what makes it a second start.
        var services = GameConfig.ServiceAddress;
        _walker.Do("kill");
        Starts.MeasureSecond(_walker.Game.Folder, services);
    }

    public void Dispose() => _walker.Dispose();

    private static IEnumerator<Wait> FillForEver()
    {
        while (true)
        {
            MainManager.Network.REQ_ShopUpdate();
            yield return Wait.Seconds(0.25f);
        }
    }

    /// <summary>Lets it come to rest, or scrolls it to its end and back, before the frames count.</summary>
    private void Measure(string name, ScrollView? list = null)
    {
        // While share goes from 0 to 1, Y goes from 1 to 0, and then back. Each way takes 3, so
        // each pass of 6 covers one whole round: the first is thrown away by Clear, the second
        // counts. Without a list nothing scrolls and there is nothing to stop.
        var scrolling = list?.Change("reading", 3, share => list.Place = list.Place with { Y = 1 - share })
            .Repeat(pingPong: true);
        _walker.Pass(6);
        _frames.Clear();
        _walker.Pass(6);
        scrolling?.Stop();
        Console.WriteLine($"{name}: {_frames}");
        _bench.Save(name);
    }

    /// <summary>
    /// Bench.Draw looks up World.Current itself. When that has become another World, the making of
    /// its new GameLoop counts in the frame too.
    /// </summary>
    private void Frame(World world)
    {
        _frames.Begin();
        world.Step();
        _bench.Draw();
        _frames.End();
    }
}
