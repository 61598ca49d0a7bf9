using System.Globalization;

namespace LateInnings.Season;

/// <summary>
/// Points that all batters, pitchers or fielders have more or less than their cards say. Shows what abilities are worth.
/// </summary>
internal sealed record Lift(int Batters, int Pitchers, int Fielders)
{
    /// <summary>Reads words like "batters+15" and "fielders-20".</summary>
    public static Lift Read(string[] words)
    {
        return new(Points("batters"), Points("pitchers"), Points("fielders"));

        int Points(string who) => words.Where(word => word.StartsWith(who, StringComparison.Ordinal))
            .Sum(word => int.Parse(word.AsSpan(who.Length), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture));
    }

    public BattleCardItemDto Apply(BattleCardItemDto card)
    {
        (card.abilContact, card.abilPower) = (Raise(card.abilContact, Batters), Raise(card.abilPower, Batters));
        card.abilVision = Raise(card.abilVision, Batters);
        (card.abilFastball, card.abilSlider) = (Raise(card.abilFastball, Pitchers), Raise(card.abilSlider, Pitchers));
        (card.abilCurve, card.abilChangeup) = (Raise(card.abilCurve, Pitchers), Raise(card.abilChangeup, Pitchers));
        (card.abilSinker, card.abilControl) = (Raise(card.abilSinker, Pitchers), Raise(card.abilControl, Pitchers));
        (card.abilFielding, card.abilThrowing) = (Raise(card.abilFielding, Fielders), Raise(card.abilThrowing, Fielders));
        return card;
    }

    /// <summary>A pitch that somebody doesn't throw stays unknown to him.</summary>
    private static int Raise(int ability, int points) => ability == 0 ? 0 : Math.Max(1, ability + points);
}
