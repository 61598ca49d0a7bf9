/*
 * Runs a whole career in the game and judges it at the end. Play builds the career and lets Live
 * loop over sittings: ComeBack moves the calendar on, BeginSitting does the daily errands, and
 * PlayOn plays matches until the sitting is over. The helpers share one walker, calendar and
 * diary; the diary's matches decide when the career ends, and its deeds go into the verdict. A
 * failure anywhere surfaces as an exception, which Walker.Attempt turns into false.
 */
using System.Diagnostics;
using static LateInnings.Play.Sight;
using Page = LateInnings.Ui_BottomMainMenu.eBottomMenu;

namespace LateInnings.Play;

/// <summary>
/// A middling player's way from an empty data folder to the last stadium, by touches alone and without paying. He sits down
/// twice a day, and between two matches sees to whatever waits for him.
/// </summary>
internal sealed class Career
{
    public const int LastStadium = 8;

    /// <summary>
    /// The first counts matches, the second days; the third is the stadium from which he looks for
    /// a clan.
    /// </summary>
    private const int MatchesInLastStadium = 10, LongestCareer = 90, ClanStadium = 3;

    /// <summary>What leads from the home page to a window.</summary>
    private static readonly string[] s_doors =
        ["trophyRoadButton", "seasonPassButton", "missionButton", "presentButton", "modeObj", "optionButton"];

    private readonly Walker _walker;
    private readonly Calendar _calendar;
    private readonly Finger _finger;
    private readonly Diary _diary;
    private readonly MemoryGauge _memory;
    private readonly Verdict _verdict;
    private readonly Athlete _athlete;
    private readonly Collector _collector;
    private readonly Coach _coach;
    private readonly Shopper _shopper;

    /// <summary>
    /// The order matters: the finger and the diary take the calendar's field, and the verdict and
    /// the other helpers take the diary's, so each must be set by an earlier statement.
    /// </summary>
    private Career(Walker walker, PlayOptions options)
    {
        (_walker, _calendar, _memory) = (walker, new Calendar(walker), new MemoryGauge(options.Scale));
        (_finger, _diary) = (new Finger(walker, _calendar), new Diary(_calendar));
        _verdict = new Verdict(_diary, _memory, walker.Game.Requests);
        _athlete = new Athlete(walker, _finger, _diary, _memory);
        (_collector, _coach, _shopper) = (new(_finger, _diary), new(_finger, _diary), new(_finger, _diary));
    }

    /// <summary>
    /// Matches in lower stadiums don't count, however many there are.
    /// </summary>
    private bool IsOver => _diary.MatchesIn(LastStadium).Count >= MatchesInLastStadium;

    private string Length => $"{_diary.Matches.Count} matches in {_calendar.Day} days";

    /// <summary>False when the game failed him, or an aim was missed.</summary>
    public static bool Play(PlayOptions options)
    {
        // Reading the texts on screen is slow, so a career does it every 150 steps instead of the
        // usual 20.
        using var walker = new Walker(options, "career") { StepsBetweenReadings = 150 };
        var (career, watch) = (new Career(walker, options), Stopwatch.StartNew());
        // The length is put together when the failure is told, so it shows how far he came.
        if (!walker.Attempt(career.Live, () => $": FAILED after {career.Length}"))
        {
            return false;
        }

        Console.WriteLine($"{career.Length}: "
            + $"{walker.Game.Steps * Clock.StepLength / 3600:0.0} hours of play in {watch.Elapsed.TotalSeconds:0} s");
        return career._verdict.Tell();
    }

    private void Live()
    {
        Console.WriteLine(Verdict.Heading);
        // This must come first: before it Sitting is 0, and KeepUp would look for the hour at
        // index (0 - 1) % 2, which is -1.
        _calendar.BeginSitting();
        _walker.Do("allow VERSION.\nenter --rehearsed\n" + Lessons.Batting);
        _athlete.PlayFirstMatch();
        PlayOn();
        while (!IsOver)
        {
            // Day is still that of the sitting just ended, as ComeBack is what begins the next
            // one.
            if (_calendar.Day > LongestCareer)
            {
                throw new RoadFailure($"he is still in stadium {Stadium}");
            }

            ComeBack();
            BeginSitting();
            PlayOn();
        }

        // PlayOn describes a stadium when he rises above it, which leaves the one where he ends.
        Console.WriteLine(_verdict.Describe(LastStadium));
    }

    /// <summary>He closes the game over night, but not while its memory is watched.</summary>
    private void ComeBack()
    {
        // Focus is taken away before the calendar jumps, so the hours between two sittings pass
        // while the game is in the background.
        World.Current.SetFocus(false);
        _calendar.BeginSitting();
        // Asked after the new sitting has begun, so this is about the morning he comes back to,
        // not the sitting he left.
        if (_calendar.IsMorning && _memory.IsDone)
        {
            _walker.Do("enter");
        }
        else
        {
            _walker.Do("minimise");
        }
    }

    /// <summary>The shop and an event game are for the morning, the arena is for the evening.</summary>
    private void BeginSitting()
    {
        // Compared after the mails, the shop and the first look around; if the count hasn't moved
        // by then, the sitting gave him nothing. What the clan, event game or arena bring comes
        // later and doesn't count here.
        var treats = _diary.Treats;
        _collector.ReadMails();
        if (_calendar.IsMorning)
        {
            _shopper.MakeDailyRound();
        }

        LookAround();
        if (_diary.Treats == treats)
        {
            _diary.Note(Deed.EmptySitting);
        }

        // The pattern covers both no clan data and an ID of 0. If no clan takes him, he tries
        // again at the next sitting.
        if (Stadium >= ClanStadium && Own.ClanInfo is not { ClanID: > 0 })
        {
            JoinClan();
        }

        if (_calendar.IsMorning)
        {
            _athlete.PlayEventGame();
        }
        else if (Athlete.IsArenaOpen)
        {
            _athlete.PlayInArena();
        }
    }

    private void PlayOn()
    {
        // He looks around before the first match and after each one, ahead of the checks. A match
        // that has begun is always finished, so a sitting may run over its time.
        for (LookAround(); !_calendar.IsSittingOver && !IsOver; LookAround())
        {
            if (_memory.IsDue(_diary.Matches.Count))
            {
                Weigh();
            }

            if (Coins < Fee)
            {
                RaiseFee();
            }

            // Kept from before the match: when he rises from 3 to 4, it is stadium 3 that is
            // complete and gets described.
            var stadium = Stadium;
            _athlete.PlayMatch();
            if (Stadium > stadium)
            {
                Console.WriteLine(_verdict.Describe(stadium));
            }
        }
    }

    private void LookAround()
    {
        // The calendar catches up with the steps taken before anything is collected, so that
        // whatever goes by the time is met at the right hour. Improving comes last, when the
        // collected rewards are already his.
        _calendar.KeepUp();
        _finger.ReturnTo(null);
        _coach.FinishGuidedChange();
        _collector.Collect();
        _coach.Improve();
    }

    private void RaiseFee()
    {
        _diary.Note(Deed.FeeRaised);
        _shopper.RaiseFee();
        // Checked again because the shopper may not have found enough. That is noted, and PlayOn
        // goes on to the match either way.
        if (Coins < Fee)
        {
            _diary.Note(Deed.FeeMissed);
        }
    }

    /// <summary>The first clan of the list that takes him.</summary>
    private void JoinClan()
    {
        _finger.GoTo(Page.Clan);
        foreach (var clan in All<Ui_ClanButton>(Pages.clanUI).Where(static clan => clan.seats.Fill < 1))
        {
            var profile = _finger.Open(clan.Node.Find<Button>()!.Node, Popup<Ui_ClanProfilePopup>);
            // A clan with free seats may still refuse him, which shows in the button. He then
            // closes the profile and tries the next.
            if (profile.joinButton is { Node.IsOn: true, Interactable: true })
            {
                // His clan's ID, 0 while he has none, is what tells that the tap has worked.
                _finger.Change(profile.joinButton.Node, static () => Own.ClanInfo?.ClanID ?? 0);
                _diary.Note(Deed.Clan);
                return;
            }

            _finger.ReturnTo(null);
        }
    }

    /// <summary>Both weighings follow a visit to every page, and end at home.</summary>
    private void Weigh()
    {
        // Home is the last page because the doors below are looked up on it.
        foreach (var page in (Page[])[Page.Social, Page.Deck, Page.Shop, Page.Clan, Page.Home])
        {
            _finger.GoTo(page);
            _memory.Look();
        }

        foreach (var door in s_doors)
        {
            // Any window that covers the page will do, since the doors lead to different kinds.
            _finger.Open(Named(Home, door), static () => Cover);
            _memory.Look();
            _finger.ReturnTo(null);
        }

        var held = _memory.Weigh(_diary.Matches.Count);
        // Read after the weighing, which may be the one that completes the watch. From then on
        // ComeBack may also close the game over night.
        Bundle.KeepsUnused = _memory.IsDone;
        Console.WriteLine($"         after {held.Matches} matches: {held.Managed:0} MB managed, {held.Native:0} MB native");
    }
}
