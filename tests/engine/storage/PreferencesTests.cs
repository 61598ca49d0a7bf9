/*
 * Stores preferences in a fresh temporary folder and reads them back as a new start would. The
 * data folder's path is static, so the constructor points it at this test's folder, and Reopen
 * switches it away and back to have the file read again. The tests cover kinds of values, a
 * damaged file and a file locked by someone else.
 */
namespace LateInnings.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("preferences").FullName;

    public PreferencesTests() => DataFolder.Path = _folder;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_come_back_as_what_they_were_and_other_kinds_as_the_default()
    {
        Preferences.Set("number", -7);
        Preferences.Set("share", 0.1f);
        Preferences.Set("text", "2026-12-26T10:00:00");
        Preferences.Save();
        Reopen();
        // The text looks like a date and must still come back unchanged as text.
        Assert.Equal(
            (-7, 0.1f, "2026-12-26T10:00:00"),
            (Preferences.GetInt("number"), Preferences.GetFloat("share"), Preferences.GetText("text")));
        // Reading a value as another kind yields the given default, even for a whole number asked
        // for as a float.
        Assert.Equal(
            (5, 1f, "none"),
            (Preferences.GetInt("text", 5), Preferences.GetFloat("number", 1), Preferences.GetText("none", "none")));

        Preferences.Delete("number");
        // Deleting a missing key must do no harm.
        Preferences.Delete("number");
        Assert.False(Preferences.Has("number"));
    }

    [Fact]
    public void A_damaged_file_starts_with_the_defaults()
    {
        File.WriteAllText(DataFolder.File("preferences.json"), "{\"number\": 1");
        var writer = Log.Writer;
        Log.Writer = static _ => { };
        Reopen();
        Assert.Equal(3, Preferences.GetInt("number", 3));
        Log.Writer = writer;
    }

    [Fact]
    public void A_file_that_another_program_holds_is_waited_for_and_never_replaced()
    {
        Preferences.Set("number", 7);
        Preferences.Save();
        var patience = DataFolder.Patience;
        var scanner = Hold();
        // Lets go after about 300 ms, so the reading below succeeds if it waits at least that
        // long.
        _ = Task.Delay(300).ContinueWith(_ => scanner.Dispose());
        Reopen();
        Assert.Equal(7, Preferences.GetInt("number"));

        DataFolder.Patience = TimeSpan.Zero;
        LoggedErrors.Expect("preferences");
        using (Hold())
        {
            Reopen();
            // Asked inside the using block, while the lock still holds; with no patience the
            // reading fails and nothing is known.
            Assert.False(Preferences.Has("number"));
        }

        // There is no Reopen before this, so the values still stem from the failed reading. Saving
        // them must leave the file alone, which is why 7 is found again.
        Preferences.Set("number", 1);
        Preferences.Save();
        Reopen();
        Assert.Equal(7, Preferences.GetInt("number"));
        DataFolder.Patience = patience;

        static FileStream Hold() =>
            new(DataFolder.File("preferences.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
    }

    private void Reopen()
    {
        DataFolder.Path = Path.GetTempPath();
        // A lookup while the path points elsewhere makes the preferences let go of the values from
        // the test folder.
        _ = Preferences.Has("");
        DataFolder.Path = _folder;
    }
}
