/*
 * Slides two team halves in from the sides, holds them and slides them out again, with team powers
 * before a match or with scores during it. showProfile and showScore both go through Begin, which
 * stops a running show and fills in the profiles, and then start ShowHalves. For scores,
 * ShowHalves also runs PopScores while the halves are in place. Over drives each movement by
 * passing a share from 0 to 1, and Slide turns it into position and alpha.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Both teams before a match, and the score after each run.</summary>
public class Ui_ScoreResult : UIWindow
{
    private const float SlideTime = 1, PopTime = 0.3f, PopScale = 4;

    public Curve introCurve = Curve.Linear, scoreCurve = Curve.Linear;
    public Color UpColor = Color.White, DownColor = Color.White;
    public Node versusObject = null!;
    public TeamHalf MyObject = null!, OpponentObject = null!;

    public override void Initialize()
    {
        // Puts the halves beside the screen, so the first show doesn't begin with them in place.
        base.Initialize();
        Slide(0);
    }

    /// <summary>Answers how long the match should leave to it; the halves are still on their way out by then.</summary>
    public float showProfile(BallPlayManager manager)
    {
        Begin(manager, withScores: false);
        SetTeamPower();
        Run(ShowHalves(Wait.Seconds(2)));
        // The whole show takes about 4 seconds: 1 in, 2 at rest, 1 out. The match thus goes on
        // halfway through the way out.
        return 3.5f;
    }

    public void showScore(BallPlayManager manager)
    {
        Begin(manager, withScores: true);
        // The halves slide in with the former score; the new one is turned up later by PopScores.
        MyObject.TakeScore(manager.nGameScore[0]);
        OpponentObject.TakeScore(manager.nGameScore[1]);
        Run(ShowHalves(Wait.Seconds(0.6f), PopScores));
    }

    /// <summary>Makes way at once for the end of the match.</summary>
    public void Leave()
    {
        // Comes first, as a running slide would go on setting the alpha during the fade.
        StopRoutines();
        util_alpha.Leave(Node);
    }

    public void ShowScoreObjets(bool show)
    {
        versusObject.IsOn = !show;
        MyObject.ShowScore(show);
        OpponentObject.ShowScore(show);
    }

    public void ShowTeamPower(bool view) => MyObject.teamPower.IsOn = OpponentObject.teamPower.IsOn = view;

    public void SetMyProfile()
    {
        var player = MainManager.MyInfo;
        // Missing user data gives an empty profile, and a player outside a clan gets no badge.
        var (user, clan) = (player.MyUserInfo ?? new UserInfo(), player.ClanInfo);
        MyObject.information.Initialize(
            Profile(user.NickName, user.GetUserPortraitURL(), user.UserPortraitType, user.UserNationalFlag, (int)player.Tier),
            clan?.IsClanMember() == true ? Badge(clan.ClanName, clan.EmblemIcon?.Idx ?? 0, clan.EmblemColor?.Idx ?? 0) : null);
    }

    public void SetOpponentProfile(
        string url, string nickName, int PortraitType, string national_flag, string clanName, int clanEmblemIcon,
        int clanEmblemColor, int tier) => OpponentObject.information.Initialize(
            Profile(nickName, url, PortraitType, national_flag, tier),
            string.IsNullOrEmpty(clanName) ? null : Badge(clanName, clanEmblemIcon, clanEmblemColor));

    public void SetTeamPower()
    {
        var users = pvpmanager.Instance;
        // Both decks are needed, since the colours come from comparing them. If one is missing,
        // the numbers and colours stay as they were.
        if (users.myUserInfo?.BattleDeckScore is not { } myDeck || users.oppUserInfo?.BattleDeckScore is not { } hisDeck)
            return;
        var (mine, his) = (PowersOf(myDeck), PowersOf(hisDeck));
        // With 70 against 65 in a field, this side gets UpColor and the other DownColor; equal
        // values are white on both.
        MyObject.ShowPowers(mine, i => ColorOf(mine[i], his[i]));
        OpponentObject.ShowPowers(his, i => ColorOf(his[i], mine[i]));
    }

    private static int[] PowersOf(BattleDeckScore deck) =>
    [
        deck.BattingScore, deck.DefenceScore, deck.RunningScore, deck.ControlBallScore, deck.FastBallScore,
        deck.BreakingBallScore,
    ];

    /// <summary>
    /// The tier's end is put one day ahead, so the tier isn't past its end when the profile is
    /// shown.
    /// </summary>
    private static UserProfileBaseDto Profile(string name, string url, int portrait, string flag, int tier) => new()
    {
        Nickname = name,
        PhotoUrl = url,
        PortraitType = portrait,
        NationalFlag = flag,
        tier = tier,
        TierEndAt = DateTime.UtcNow.AddDays(1),
    };

    private static ClanBadgeDto Badge(string name, int icon, int color) =>
        new() { clanName = name, emblemIconType = icon, emblemColorType = color };

    /// <summary>
    /// Steps rarely hit the end exactly: with steps of 0.3 over 1 second it shows 0, 0.3, 0.6 and
    /// 0.9. The last call then makes sure that 1 is reached.
    /// </summary>
    private static IEnumerator<Wait> Over(float seconds, Action<float> show)
    {
        for (var time = 0f; time < seconds; time += Clock.Step)
        {
            show(time / seconds);
            yield return Wait.Step;
        }

        show(1);
    }

    private Color ColorOf(int own, int other) => own > other ? UpColor : own < other ? DownColor : Color.White;

    /// <summary>A new show takes the place of one that still runs.</summary>
    private void Begin(BallPlayManager manager, bool withScores)
    {
        // An older routine left running would move the halves against the new one and switch the
        // window off too early.
        StopRoutines();
        ShowScoreObjets(withScores);
        ShowTeamPower(!withScores);
        SetMyProfile();
        SetOpponentProfile(
            manager.strCPUPhotoURL, manager.strCPUTeam, manager.cpuPortraitType, manager.nationalFlag, manager.clanName,
            manager.clanEmblemIcon, manager.clanEmblemColor, manager.opponentTier);
    }

    private IEnumerator<Wait> ShowHalves(Wait rest, Func<IEnumerator<Wait>>? then = null)
    {
        yield return Run(Over(SlideTime, share => Slide(introCurve.At(share))));
        yield return rest;
        if (then != null)
            yield return Run(then());
        // The same curve taken from 1, so the halves leave the way they came.
        yield return Run(Over(SlideTime, share => Slide(1 - introCurve.At(share))));
        Node.IsOn = false;
    }

    private IEnumerator<Wait> PopScores()
    {
        // Turned before the pop. A side with an unchanged score keeps its old tile, so the scaling
        // of its new text isn't seen.
        MyObject.TurnScore();
        OpponentObject.TurnScore();
        // Shrinks from fourfold to normal size: a curve value of 0.5 gives 2.5. The clamp keeps a
        // curve that overshoots from going beyond either size.
        yield return Run(Over(PopTime, share => MyObject.newText.Node.LocalScale = OpponentObject.newText.Node.LocalScale =
            new Vector3(float.Lerp(PopScale, 1, Math.Clamp(scoreCurve.At(share), 0, 1)))));
        yield return Wait.Seconds(1.1f);
    }

    /// <summary>0 is beside the screen, 1 in place.</summary>
    private void Slide(float share)
    {
        // At a share of 0.25 and a width of 400, the player's half stands at -300 and the
        // opponent's at 300.
        var away = 1 - Math.Clamp(share, 0, 1);
        MyObject.Node.Box.Place = new Vector2(-away * MyObject.Node.Box.Width, 0);
        OpponentObject.Node.Box.Place = new Vector2(away * OpponentObject.Node.Box.Width, 0);
        canvasGroup!.Alpha = share;
    }
}
