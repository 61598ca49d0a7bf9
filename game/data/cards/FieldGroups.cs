/*
 * Decides where a card may play by reducing each position to a group and comparing that with the
 * groups its default defense type covers. Of does the reduction, and both the position form of
 * CanPlay and CanTrade rest on it. Nothing is stored, so each answer depends on the arguments
 * alone.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>Catcher, infield, outfield and mound, and who may play there.</summary>
public static class FieldGroups
{
    /// <summary>
    /// A position not listed gives MAX, which CanPlay refuses for every card.
    /// </summary>
    public static DefenseTypeDefault Of(ePlayerPosition position) => position switch
    {
        ePlayerPosition.SP => DefenseTypeDefault.P,
        ePlayerPosition.C => DefenseTypeDefault.C,
        ePlayerPosition.B1 or ePlayerPosition.B2 or ePlayerPosition.B3 or ePlayerPosition.Ss => DefenseTypeDefault.IF,
        ePlayerPosition.Lf or ePlayerPosition.Cf or ePlayerPosition.Rf => DefenseTypeDefault.OF,
        _ => DefenseTypeDefault.MAX,
    };

    public static bool CanPlay(DefenseTypeDefault card, ePlayerPosition position) => CanPlay(card, Of(position));

    /// <summary>
    /// ALL leaves out P, so only a card of type P may pitch. Other single types need an exact
    /// match, and the MAX test keeps an unknown card from matching an unknown position.
    /// </summary>
    public static bool CanPlay(DefenseTypeDefault card, DefenseTypeDefault group) => card switch
    {
        DefenseTypeDefault.IF_C => group is DefenseTypeDefault.IF or DefenseTypeDefault.C,
        DefenseTypeDefault.OF_C => group is DefenseTypeDefault.OF or DefenseTypeDefault.C,
        DefenseTypeDefault.IF_OF => group is DefenseTypeDefault.IF or DefenseTypeDefault.OF,
        DefenseTypeDefault.ALL => group is DefenseTypeDefault.IF or DefenseTypeDefault.OF or DefenseTypeDefault.C,
        _ => card == group && card != DefenseTypeDefault.MAX,
    };

    /// <summary>Fielders trade places within the infield or within the outfield.</summary>
    public static bool CanTrade(ePlayerPosition one, ePlayerPosition other) =>
        Of(one) is DefenseTypeDefault.IF or DefenseTypeDefault.OF && Of(one) == Of(other);
}
