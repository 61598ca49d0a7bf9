using System.Globalization;
using System.Numerics;

namespace LateInnings;

/// <summary>Makes a figure look like a player: his body, his face, his team's uniform and emblem, his number.</summary>
public static class Dresser
{
    private const string PlainSkin = "99", MothersDayBat = "carnation";

    private static readonly Color darker = new(0.7f, 0.7f, 0.7f);

    /// <summary>A batter in his stance's place, with the plain bat.</summary>
    public static void Batter(Figure figure, PlayerBody body, int card, int number, Uniform uniform)
    {
        Take(figure, "batter" + Build(body), body switch
        {
            PlayerBody.Fat => Util.FAT_SCALE,
            PlayerBody.Thin => Util.THIN_SCALE,
            PlayerBody.Small => Util.SMALL_SCALE,
            _ => Util.NORMAL_SCALE,
        });
        Portray(figure, card, number, uniform);
        figure.State.Slot("bat")?.Piece = Mode.bMothersDayEvent ? MothersDayBat : null;
    }

    /// <param name="animType">1 for the common wind-ups, 2 for the second set.</param>
    public static void Pitcher(Figure figure, PlayerBody body, int animType, int card, int number, Uniform uniform)
    {
        var isThin = body == PlayerBody.Thin;
        var name = (animType == 1 ? "pitcher" : "pitcher2") + (isThin ? "_thin" : "");
        Take(figure, name, isThin ? Util.THIN_PITCHER_SCALE : Util.NORMAL_PITCHER_SCALE);
        Portray(figure, card, number, uniform);
    }

    /// <summary>A "fielder" or "runner". Answers the tint of his skin.</summary>
    public static Color OnField(Figure figure, string role, PlayerBody body, CPlayer player, Uniform uniform)
    {
        Take(figure, role + Build(body), 100);
        var own = FaceOf(CardOf(player));
        var hasOwn = Mode.CheckNormalMode() && figure.State.Data.Skins.ContainsKey(own);
        if (figure.Data != null)
            figure.State.Skin = hasOwn ? own : PlainSkin;
        Mark(figure, player.backnumber, uniform);
        return !hasOwn && player.race == GameDefine.PlayerRaceType.Black ? darker : Color.White;
    }

    public static void Paint(Figure figure, Uniform uniform, Color skin)
    {
        uniform.Paint(figure);
        figure.State.Slot("face")?.Color = skin;
    }

    /// <summary>How large a body is in the field view.</summary>
    public static float SizeOf(PlayerBody body) => body switch { PlayerBody.Small => 0.3f, PlayerBody.Thin => 0.31f, _ => 0.32f };

    public static int CardOf(CPlayer player) => player.curCard?.cardDataIndex ?? 0;

    /// <summary>The player of a card, for showing him outside a match.</summary>
    public static CPlayer Model(int card)
    {
        var model = new CPlayer { curCard = new BattleCardItemDto { cardDataIndex = card } };
        if (MainManager.Database.LoadPlayerData(card) is { } row)
            (model.body, model.race, model.backnumber) = ((PlayerBody)row.BodyType, row.GetRaceType(), row.Backnumber);
        return model;
    }

    private static string Build(PlayerBody body) => body switch { PlayerBody.Fat => "_fat", PlayerBody.Thin => "_thin", _ => "" };

    private static string FaceOf(int card) => card.ToString("D2", CultureInfo.InvariantCulture);

    /// <summary>Only the figures of the field have a skin for each face. Those of batters and pitchers are uniforms.</summary>
    private static bool HasFace(int card) => Bundle.Find<FigureData>("fielder")?.Skins.ContainsKey(FaceOf(card)) ?? false;

    /// <summary>The family name in Latin capitals, as it is sewn on a back in every language.</summary>
    private static string NameOf(int card)
    {
        if (MainManager.Database.LoadPlayerData(card) is not { } row)
            return "";
        var name = MainManager.Localization.GetEngLocalizedValue(row.GetPlayerNameID());
        return name[(name.LastIndexOf(' ') + 1)..].ToUpperInvariant();
    }

    private static void Take(Figure figure, string name, float scale)
    {
        Daylight.Now = Mode.bNightGame ? Daylight.Night : Mode.bSunsetGame ? Daylight.Sunset : Daylight.Noon;
        figure.Data = Bundle.Find<FigureData>(name);
        figure.State.Facing = figure.State.Data.Facing;
        figure.Node.LocalScale = new Vector3(scale);
    }

    private static void Portray(Figure figure, int card, int number, Uniform uniform)
    {
        if (figure.Data == null)
            return;
        figure.State.Skin = uniform.Skin;
        figure.State.Slot("face")?.Piece = HasFace(card) ? FaceOf(card) : null;
        figure.State.Slot("name")?.Piece = NameOf(card);
        Mark(figure, number, uniform);
    }

    private static void Mark(Figure figure, int number, Uniform uniform)
    {
        figure.State.Slot("number")?.Piece = number is >= 0 and <= 99 ? number.ToString(CultureInfo.InvariantCulture) : "";
        figure.State.Slot("emblem")?.Piece = uniform.Logo.ToString(CultureInfo.InvariantCulture);
        uniform.Paint(figure);
    }
}
