/*
 * Checks helpers that need little or no match: telling a language from text, formatting
 * statistics, finding logos and skill signs, and dressing figures for a preview. The first two are
 * pure calls, while the others need a MatchTable or Mound to be built first.
 */
using static LateInnings.GameDefine;

namespace LateInnings.Tests.Match;

public sealed class UtilTests
{
    /// <summary>
    /// Letters are read from the left and the first Korean syllable, Chinese character or kana
    /// decides, so "x가漢" and "漢가" differ. Accents, digits and the single Korean letter ㄱ do not
    /// count, and null gives English.
    /// </summary>
    [Theory]
    [InlineData(null, eLanguage.English)]
    [InlineData("Zoë 12 ㄱ", eLanguage.English)]
    [InlineData("x가漢", eLanguage.Korea)]
    [InlineData("漢가", eLanguage.Japan)]
    [InlineData("カ", eLanguage.Japan)]
    public void The_first_eastern_letter_tells_the_language(string? text, eLanguage language) =>
        Assert.Equal(language, Util.CheckLanguage(text));

    /// <summary>
    /// Digits are cut, not rounded: 1 run in 7 outs is 27 / 7 = 3.857 and gives 3.85. Slugging
    /// counts 3 hits with a double and a home run as 1 + 2 + 4 = 7 bases in 4 at-bats, 1.750;
    /// adding 3 / 5 on base gives 2.350. No outs show 0.00 without runs but 99.99 with one, and
    /// WHIP shows 99.99 even for nothing at all.
    /// </summary>
    [Fact]
    public void Statistics_are_cut_and_never_divide_by_nothing() => Assert.Equal(
        ["0.312", "0.000", "1.000", "1.750", "2.350", "0.00", "99.99", "3.85", "1.28", "99.99"],
        [
            Util.GetAvgString(16, 5), Util.GetAvgString(0, 0), Util.GetAvgString(3, 3), Util.GetSlugString(4, 3, 1, 0, 1),
            Util.GetOpsString(5, 4, 3, 1, 0, 1, 0, 0), Util.GetErrString(0, 0), Util.GetErrString(0, 1), Util.GetErrString(7, 1),
            Util.GetWHIPString(7, 3), Util.GetWHIPString(0, 0),
        ]);

    [Fact]
    public void Every_team_has_a_logo_and_every_kind_of_skill_a_sign()
    {
        // The slice skips the first name and stops before BUFF_STAT_INCREASE. It uses that value
        // as a position, so the enum has to count up from zero without gaps, or signs would be
        // skipped or asked for in vain.
        string[] signs =
            [.. Enum.GetNames<InGameSkillType>()[1..(int)InGameSkillType.BUFF_STAT_INCREASE], "DEBUFF", "LEGEND_GLOBAL"];
        _ = new MatchTable();

        Assert.All(Enumerable.Range(1, 26), static team => Assert.NotNull(Util.loadBigLogo(team)));
        Assert.All(signs, static sign => Assert.NotNull(Bundle.Find<Sprite>($"MainGame/skillicon/{sign}")));
    }

    [Fact]
    public void A_preview_dresses_without_the_teams()
    {
        var match = new Mound(myTurn: true).Manager;
        var (red, blue, fielder) = (new Color(1, 0, 0), new Color(0, 0, 1), match.field.fielder[4]);

        // With Standard the first colour goes to the cap and the second to the jersey; with
        // TwoTone the second is on the trousers. Both come from the arguments, not from the teams
        // of the match.
        fielder.loadFielderbyTool(7, Uniform.Standard, red, blue);
        match.pitcher.loadPitcherbyTool(34, Uniform.TwoTone, red, blue);

        Assert.Equal((red, blue), (fielder.anim.State.Slot("cap")!.Color, fielder.anim.State.Slot("jersey")!.Color));
        Assert.Equal((2, blue), (match.pitcher.animType, match.pitcher.anim.State.Slot("trousers")!.Color));
    }
}
