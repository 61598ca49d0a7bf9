/*
 * Decides the uniforms, colours and logos of both teams. setTeamColorInfo takes them from the two
 * users' data and keeps the player's colours in reservedColor1 and reservedColor2;
 * teamColorBotInfo then draws a new look for a bot and compares it with those, so it has to run
 * second. Both end in Dress, which turns uniform and colour numbers into shades from the database.
 */
using System.Globalization;

namespace baseballplay;

// Uniforms and logos.
public partial class BallPlayManager
{
    private const int TwoTone = 2;
    private const float DashRate = 0.9f;

    public void setTeamColorInfo()
    {
        myUniform = myUserInfo.UniformType;
        oppUniform = oppUserInfo.UniformType;
        reservedColor1 = Math.Clamp(myUserInfo.TeamColorAType, 1, TeamColorData.Colors);
        reservedColor2 = Math.Clamp(myUserInfo.TeamColorBType, 1, TeamColorData.Colors);
        var first = Math.Clamp(oppUserInfo.TeamColorAType, 1, TeamColorData.Colors);
        var second = Math.Clamp(oppUserInfo.TeamColorBType, 1, TeamColorData.Colors);
        // Both teams would look alike, so the opponent's two colours are drawn anew while his
        // uniform stays.
        if ((first, second, oppUniform) == (reservedColor1, reservedColor2, myUniform))
            (first, second) = (DrawColor(), DrawColor());
        (myColor1, myColor1_dash, myColor2, myColor2_dash) = Dress(myUniform, reservedColor1, reservedColor2);
        (oppColor1, oppColor1_dash, oppColor2, oppColor2_dash) = Dress(oppUniform, first, second);
        myLogoIndex = Math.Clamp(myUserInfo.TeamLogoType, 1, UserProfileBaseDto.TeamLogos);
        oppLogoIndex = Math.Clamp(oppUserInfo.TeamLogoType, 1, UserProfileBaseDto.TeamLogos);
    }

    public void teamColorBotInfo()
    {
        // Opponents of a real-time match, and bots without a deck of their own setting, keep what
        // setTeamColorInfo gave them.
        if (!Mode.bSettingBotDeck || Mode.bPvpModeOrvane)
            return;
        oppUniform = Mode.totalBattlecount < 3 ? 1 : RandomSource.Looks.Range(0, TeamColorData.Uniforms);
        var (first, second) = (DrawColor(), DrawColor());
        // Here the uniform gives way instead of the colours; the remainder wraps the last one
        // round to 0.
        if ((first, second, oppUniform) == (reservedColor1, reservedColor2, myUniform))
            oppUniform = (myUniform + 1) % TeamColorData.Uniforms;
        // Has to follow the clash check, which may just have turned the uniform into the two-tone
        // one.
        if (oppUniform == TwoTone)
            (first, second) = Match(first, second);
        (oppColor1, oppColor1_dash, oppColor2, oppColor2_dash) = Dress(oppUniform, first, second);
        oppLogoIndex = RandomSource.Looks.Range(1, UserProfileBaseDto.TeamLogos);
    }

    /// <summary>
    /// The upper end is exclusive, hence the + 1. Looks is used in place of MyMath.Source, whose
    /// draws both players must make in the same order.
    /// </summary>
    private static int DrawColor() => RandomSource.Looks.Range(1, TeamColorData.Colors + 1);

    /// <summary>Two-tone uniforms replace pairs that don't go together.</summary>
    private static (int First, int Second) Match(int first, int second) => (first, second) switch
    {
        (1, 1) => (1, 2),
        (3, 4) => (3, 3),
        (4, 2) => (4, 4),
        (5, 5) => (1, 5),
        _ => (first, second),
    };

    private static (Color First, Color FirstDash, Color Second, Color SecondDash) Dress(int uniform, int first, int second)
    {
        // The row number is built from both values: colour 3 on uniform 2 reads row 303 here and,
        // as a second colour, row 313 below.
        var (one, oneDash) = Shades(MainManager.Database.LoadTeamColor1Data(first + (uniform * 100) + 100));
        var (two, twoDash) = Shades(MainManager.Database.LoadTeamColor2Data(second + (uniform * 100) + 110));
        return (one, oneDash, uniform == TwoTone ? twoDash : two, twoDash);
    }

    /// <summary>
    /// A missing row or a code that isn't hexadecimal gives white.
    /// </summary>
    private static (Color Full, Color Dash) Shades(TeamColorData? row) => Shades(
        int.TryParse(row?.TeamcolorCode, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var packed)
            ? packed : 0xFFFFFF);

    private static (Color Full, Color Dash) Shades(int packed) =>
        (Util.convertColor(packed), Util.convertColor_dash(packed, DashRate));
}
