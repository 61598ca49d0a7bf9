/*
 * Controls the game's life and its surroundings: start, kill, focus, country, pace, calendars and
 * the services. Enter starts the game and polls IsPastTitle, which taps the popups away. Steps
 * that change the date end in MoveCalendars, which holds the total shift in _game.Shift and passes
 * it to the services, so that both agree on the day. Trials go to the services as JSON.
 */
using Newtonsoft.Json.Linq;

namespace LateInnings.Play;

/// <summary>Steps that start and end the game, and change the world around it.</summary>
internal sealed partial class Walker
{
    [Step("start", "starts the game at its logo; one that runs is killed first")]
    private void Start(RoadStep step) => _game.Start();

    [Step("enter [--start-page|--rehearsed]",
        "starts it, agrees to download and terms, and waits for lobby, tutorial or start page; rehearsed as in a window")]
    private void Enter(RoadStep step)
    {
        _game.Start(step.Words is ["--rehearsed"] ? static () => GameContent.Rehearse(World.Current) : null);
        // Set on each enter, so a start page wanted once isn't wanted the next time.
        tempSelectPage.IsWanted = step.Words is ["--start-page"];
        Await(IsPastTitle, static () => "the game doesn't get past its title", 90);
        Pass(1);
    }

    [Step("kill", "ends the game without warning")]
    private void Kill(RoadStep step) => _game.Kill();

    [Step("minimise [SECONDS [D.HH:MM:SS]]", "hides the window for so long, while the calendars move on as with \"later\"")]
    private void Minimise(RoadStep step)
    {
        World.Current.SetFocus(false);
        Pass(step.NumberOr(0, 1));
        // The calendars move before the focus returns, so the game comes back to a date that has
        // already changed. Without a second word they stay.
        if (step.Words is [_, var span])
        {
            MoveCalendars(TimeSpan.Parse(span));
        }

        World.Current.SetFocus(true);
    }

    [Step("trials JSON", "sets trials of the services and keeps the others: trials {\"Bot\": 2, \"Requests\": null}")]
    private void SetTrials(RoadStep step) => Services.Try(JObject.Parse(step.Rest));

    /// <summary>
    /// Without a number the trophies are 0.
    /// </summary>
    [Step("veteran [TROPHIES]", "new accounts have the first steps behind them, coins, gems and no offers; before \"enter\"")]
    private void Veteran(RoadStep step) => Services.Try(JObject.FromObject(new
    {
        Offer = 0,
        Newcomers = new
        {
            Trophies = (int)step.NumberOr(0, 0),
            Coins = 50000,
            Gems = 5000,
            IsTutorialDone = true,
            Battles = 7,
            Switches = new[] { 1, 2, 3, 4 },
        },
    }));

    [Step("later D.HH:MM:SS", "moves the calendars of game and services on")]
    private void Later(RoadStep step) => MoveCalendars(TimeSpan.Parse(step[0]));

    [Step("weekday NAME", "moves them on to that day's next noon, world time, for roads that mind when seasons turn")]
    private void Weekday(RoadStep step) => MoveTo(Enum.Parse<DayOfWeek>(step[0]));

    /// <summary>
    /// Goes at least to tomorrow and at most a week on. On a Wednesday (3), Friday (5) gives (5 - 3
    /// + 6) % 7 = 1, and one more makes 2 days. Wednesday itself gives 6 and so 7 days. Adding 6
    /// keeps the sum from falling below zero, as for Sunday asked on a Saturday.
    /// </summary>
    private void MoveTo(DayOfWeek day)
    {
        var now = DateTime.UtcNow + _game.Shift;
        var days = (day - now.DayOfWeek + 6) % 7;
        MoveCalendars(now.Date.AddDays(days + 1).AddHours(12) - now);
    }

    /// <summary>
    /// Spans add up, and the services get the total, not the last span. Where _servers is null only
    /// the game's calendar moves.
    /// </summary>
    private void MoveCalendars(TimeSpan span)
    {
        _game.Shift += span;
        _servers?.Try(new JObject { ["ClockShift"] = _game.Shift.ToString() });
    }

    [Step("services off|on", "stops the services, or opens them again")]
    private void SwitchServices(RoadStep step)
    {
        // Any word but "on" stops them.
        if (step[0] == "on")
        {
            Services.Open();
        }
        else
        {
            Services.Dispose();
        }
    }

    [Step("country CODE", "the player lives there from the next start on")]
    private void SetCountry(RoadStep step) => _game.Country = step[0];

    [Step("damage FILE", "cuts a file of the data folder to half its length")]
    private void Damage(RoadStep step)
    {
        // The file must exist, or opening it throws. An odd length is rounded down: 101 bytes
        // become 50.
        using var file = File.Open(Path.Combine(_folder, "player", step[0]), FileMode.Open);
        file.SetLength(file.Length / 2);
    }

    [Step("pace NUMBER", "runs at most so many times faster than the clock; 0 is as fast as it can")]
    private void SetPace(RoadStep step) => _game.Pace = Road.Number(step[0]);

    [Step("allow WORDS", "errors and texts with these words are expected from now on")]
    private void Allow(RoadStep step) => _allowed.Add(step.Rest.Trim('"'));

    [Step("repeat N STEP", "takes a step so many times")]
    private void Repeat(RoadStep step)
    {
        // The count is cut from the front of the rest: "3 tap X" takes "tap X" three times. With 0
        // nothing is taken.
        for (var count = Road.Number(step[0]); count > 0; count--)
        {
            Take(step with { Text = step.Rest[step[0].Length..].Trim() });
        }
    }

    /// <summary>
    /// Await asks this again and again, and it acts as well as looks: until one of the four scenes
    /// is there, each call taps whatever popup is in the way. In such a scene it only waits for the
    /// title to go.
    /// </summary>
    private bool IsPastTitle()
    {
        if (World.Current.Scene.Name is SceneNames.Lobby or SceneNames.Tutorial or SceneNames.Match or SceneNames.StartPage)
        {
            return Screen.Find(nameof(UITitle)).Count == 0;
        }

        // The start button is tried only when the box that agrees to everything could be tapped
        // just before.
        if (TapIfThere("Ui_AgreementPopup/toggleAll"))
        {
            TapIfThere("Ui_AgreementPopup/startButton");
        }

        TapIfThere("Ui_MessagePopup/@ButtonTxt.Ok");
        return false;
    }
}
