/*
 * Signs players in through MainManager.Platform against a local web server and checks which user
 * id comes back after restarts, logouts, ended accounts and damaged files. A test usually calls
 * SignIn, changes something, calls Restart and signs in again, so that comparing the two ids tells
 * whether it is the same player. LinkTo ties an account to the guest by way of the account sheet.
 * Answers arrive while the game runs, so the tests step it with ScriptedServer.RunUntil until the
 * state they need is there. The managers, DataFolder and App.Memories are shared by the whole
 * process, which is why Dispose and some tests put values back.
 */
using LateInnings.Tests.Ui;

namespace LateInnings.Tests.Start;

/// <summary>Who the player is, from the first guest to a club that comes back.</summary>
public sealed class IdentityTests : IDisposable
{
    private readonly ScreenStand stand = new();
    private readonly WebStand web = new();

    public void Dispose()
    {
        App.Memories.SetPrefix("");
        web.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_guest_stays_the_same_until_he_logs_out()
    {
        var first = SignIn();
        Assert.True(MainManager.Platform.isFirstLogin);
        Assert.Empty(MainManager.Platform.GetGameServerAuth().authUserRecord!.providerData!);

        Restart();
        // Asked before SignIn, because afterwards it would hold for a new guest as well.
        Assert.True(MainManager.Platform.SignedInFirebase());
        Assert.Equal(first, SignIn());
        Assert.False(MainManager.Platform.isFirstLogin);

        MainManager.Platform.LogOut();
        Restart();
        Assert.NotEqual(first, SignIn());
    }

    /// <summary>
    /// The minutes are added to the present time: 1 sets an end that is still ahead, so the id
    /// stays, and -1 sets one that has passed, so the next sign-in gives another id.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)]
    public void When_an_account_has_ended_the_next_start_makes_a_new_guest(int minutesLeft, bool isSame)
    {
        var first = SignIn();
        LinkTo(Credential.GameServices);
        ScriptedServer.RunUntil(() => !MainManager.Platform.isGuestLogin());
        App.Memory.Initialize();
        Ui_AccountSecessionPopup.SecessionComplete(Clock.Utc.AddMinutes(minutesLeft));

        Restart();
        App.Memories.SetPrefix("");
        MainManager.Login.ConnectServer();
        Assert.Equal(isSame, SignIn() == first);
        // In the row with -1 this shows that the end was used up with the old player and doesn't
        // hang over the new guest.
        Assert.False(Ui_AccountSecessionPopup.IsExpired());
        if (isSame)
            return;

        // What was linked to it is free for the next club. The last question waits until that is written.
        LinkTo(Credential.GameServices);
        // If the account still belonged to the ended player, linking would bring up a message and
        // leave the guest a guest, and this wait would not be met.
        ScriptedServer.RunUntil(() => !MainManager.Platform.isGuestLogin());
        Assert.False(MainManager.Platform.SignedInFirebase());
    }

    [Fact]
    public void A_club_that_ended_at_a_friends_servers_leaves_the_others_their_player()
    {
        var first = SignIn();
        // Both tokens are noted for the same signed-in player. The loop ends on "friend's", so the
        // end set below falls on that club while "home" still needs the identity.
        foreach (var token in (string[])["home", "friend's"])
        {
            MainManager.MyInfo.SetMyToken(token);
            App.Memory.Initialize();
            MainManager.Platform.NoteClub();
        }
        Ui_AccountSecessionPopup.SecessionComplete(Clock.Utc.AddDays(-1));

        Restart();
        MainManager.Login.ConnectServer();
        Assert.Equal(first, SignIn());
        Assert.False(Ui_AccountSecessionPopup.IsExpired());
    }

    [Fact]
    public void A_damaged_identity_is_kept_beside_the_new_one()
    {
        SignIn();
        // The JSON breaks off inside a string and can't be parsed. The word "half" is the mark by
        // which the file set aside is recognised.
        File.WriteAllText(DataFolder.File("identity.json"), "{\"Current\":\"half");
        Restart();
        SignIn();
        var aside = Assert.Single(Directory.GetFiles(DataFolder.Path, "identity.json.damaged-*"));
        Assert.Contains("half", File.ReadAllText(aside), StringComparison.Ordinal);
    }

    [Fact]
    public void An_identity_that_cant_be_opened_is_neither_replaced_nor_forgotten()
    {
        var first = SignIn();
        var patience = DataFolder.Patience;
        // With no patience the locked file is given up at once. The old value is put back below,
        // since it is static.
        DataFolder.Patience = TimeSpan.Zero;
        LoggedErrors.Expect("identity.json");
        // FileShare.None shuts out other openings until the block ends. The content stays whole,
        // so the first id must return once the file is free.
        using (new FileStream(DataFolder.File("identity.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Restart();
            // Called directly, since SignIn would wait for a token that can't come here.
            MainManager.Platform.FirebaseAuthInit();
            ScriptedServer.RunUntil(() => Message != null);
            Assert.Equal("Sign-in failed", Message!.PopupTitle.Text);
        }
        DataFolder.Patience = patience;
        Restart();
        Assert.Equal(first, SignIn());
    }

    [Fact]
    public void Without_an_answer_the_player_is_told_and_starts_anew()
    {
        // Without this entry WebStand answers 404 for the identity partner.
        web.Remove($"partners/{Partner.Identity}");
        MainManager.Platform.FirebaseAuthInit();
        ScriptedServer.RunUntil(() => Message != null);
        Assert.Equal(("Sign-in failed", true), (Message!.PopupTitle.Text, Message.BackButtonNotUse));

        ScreenStand.Answer(0);
        World.Current.Step();
        Assert.Equal(SceneNames.Unload, World.Current.Scene.Name);
    }

    [Theory]
    [InlineData(Credential.SocialNetwork)]
    [InlineData(Credential.GameServices)]
    public void An_account_that_was_linked_before_brings_its_club_back(string provider)
    {
        var first = SignIn();
        LinkTo(provider);
        ScriptedServer.RunUntil(() => !MainManager.Platform.isGuestLogin());
        Assert.Equal(provider, Assert.Single(MainManager.Platform.GetUserProviderData()!).providerId);

        MainManager.Platform.LogOut();
        Preferences.Save();
        // The slash still names the same folder but assigns Path anew. Saving first puts on disk
        // what was held in memory.
        DataFolder.Path += "/";
        Restart();
        var second = SignIn();
        LinkTo(provider);
        ScriptedServer.RunUntil(() => Message != null);
        // The account belongs to the first player, so nothing is linked yet: the second guest
        // remains until the question is answered.
        Assert.Equal((second, true), (Uid, MainManager.Platform.isGuestLogin()));

        // Held in a variable because the answer replaces the manager, and MainManager.Platform
        // would then give the new one.
        var before = MainManager.Platform;
        // The button that brings the old club back is the second one for game services and the
        // first one for the social network.
        ScreenStand.Answer(provider == Credential.GameServices ? 1 : 0);
        ScriptedServer.RunUntil(() => before.IsDestroyed);
        Assert.Equal(first, SignIn());
        Assert.False(MainManager.Platform.isGuestLogin());
    }

    [Fact]
    public void An_account_that_earlier_versions_linked_twice_leads_to_the_club_that_was_played_last()
    {
        var service = new IdentityService();
        var (first, second) = (Await(service.SignInAnonymously()), Await(service.SignInAnonymously()));
        var shared = new Credential(Credential.SocialNetwork, "", "Robin Vale");
        var own = shared with { ProviderId = Credential.GameServices };
        (first.Providers, second.Providers) = ([shared, own], [shared]);
        // The order matters. Both users have the shared credential, and the second signed in last,
        // so it leads there. The first alone has the other credential, and signing in with it
        // makes him the latest, so the shared one now leads to him.
        foreach (var (credential, user) in ((Credential, IdentityUser)[])[(shared, second), (own, first), (shared, first)])
            Assert.Same(user, Await(service.SignIn(credential)));

        static IdentityUser Await(Task<IdentityUser> answer)
        {
            // Steps the game until the task is done, so that reading Result doesn't block the
            // thread that has to finish it.
            ScriptedServer.RunUntil(() => answer.IsCompleted);
            return answer.Result;
        }
    }

    private static Ui_MessagePopup? Message => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>();

    private static string Uid => MainManager.Platform.GetGameServerAuth().authUserRecord!.uid;

    private static void Restart()
    {
        MainManager.RestartGame();
        World.Current.Run(2);
    }

    private static string SignIn()
    {
        // Uid is read after the token has come, since there may be no user record before that.
        MainManager.Platform.FirebaseAuthInit();
        ScriptedServer.RunUntil(() => MainManager.Platform.FirebaseToken != "");
        return Uid;
    }

    private static void LinkTo(string provider)
    {
        if (provider == Credential.SocialNetwork)
            MainManager.Platform.FacebookLogin();
        else
            MainManager.Platform.LoginGooglePlayGameServices();
        // The sheet opens some steps later, and a closed one may still be found, hence the check
        // for an active node. The click doesn't wait for the outcome: callers wait for the link or
        // for a message.
        ScriptedServer.RunUntil(() => MainManager.Popup.GetPopup<AccountSheet>() is { Node.IsActive: true });
        MainManager.Popup.GetPopup<AccountSheet>()!.Node.Find("account")!.Get<Button>()!.Click();
    }
}
