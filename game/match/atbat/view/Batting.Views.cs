using System.Numerics;

namespace LateInnings;

// Putting up the stadium, a piece a step.
public partial class Batting
{
    private const int FirstStadium = 1, DomeStadium = 4; // a dome has no sky

    public IEnumerator<Wait> loadCenter()
    {
        btmFontData = btmFont?.Get<Label>()?.Font;
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide || Mode.gameMode == Mode.GameMode.EventGame1)
            (Mode.CurrentStadium, Mode.bNightGame) = (FirstStadium, false);
        centerObj = Util.LoadStadium(Mode.CurrentStadium, "prefab_stadium", center, FontOfPieces);
        yield return Run(DressStadium(centerObj, "stand", "crowd_center", ["stand_spr"]));
        centerView = centerObj.Find<CenterView>() ?? centerView;
        centerView.InitInstance(manager);
    }

    public IEnumerator<Wait> loadLeft()
    {
        leftObj = Util.LoadStadium(Mode.CurrentStadium, "prefab_stadium_left", left, FontOfPieces);
        return DressStadium(leftObj, "stand/sky", "crowd_left", ["spr1", "spr2"]);
    }

    public IEnumerator<Wait> loadRight()
    {
        rightObj = Util.LoadStadium(Mode.CurrentStadium, "prefab_stadium_right", right, FontOfPieces);
        return DressStadium(rightObj, "stand/sky", "crowd_right", ["spr1", "spr2"]);
    }

    private Font? FontOfPieces => Mode.CurrentStadium == FirstStadium ? null : btmFontData;

    private static void Tint(Node? part, float light)
    {
        foreach (var sprite in part?.FindAll<SpriteView>() ?? [])
            sprite.Color = new Color(light, light, light);
    }

    /// <summary>Gives a piece of the stadium its light, its sky and its crowd.</summary>
    private static IEnumerator<Wait> DressStadium(Node piece, string sky, string crowd, string[] stands)
    {
        var isFirst = Mode.CurrentStadium == FirstStadium;
        var origin = piece.Child("stand/origin");
        if (Mode.bNightGame)
        {
            foreach (var stand in stands)
                Tint(origin?.Child(stand), 0.7f);
            Tint(origin?.Child("night_obj"), 0.27f);
        }

        if (origin?.Child("light") is { } light && (!isFirst || Mode.bNightGame))
            SetLight(light);
        yield return Wait.Step;

        if (isFirst)
        {
            if (Mode.bNightGame)
                Tint(origin?.Child("crowd"), 0.75f);
            SetSky(piece.Child("stand/sky"));
            yield break;
        }

        if (Mode.CurrentStadium != DomeStadium)
            Util.LoadSky(piece.Child(sky) ?? piece, Vector3.Zero);
        yield return Wait.Step;
        Util.LoadCrowd(Mode.CurrentStadium, crowd, origin ?? piece);
        yield return Wait.Step;
    }

    private static void SetLight(Node light)
    {
        light.IsOn = Mode.bNightGame || Mode.bSunsetGame;
        if (Mode.bNightGame || !Mode.bSunsetGame)
            return;
        foreach (var beam in light.Children)
        {
            if (beam.Get<SpriteView>() is { } sprite)
                sprite.Color = new Color(1, 1, 1, 0.6f);
        }
    }

    /// <summary>The sky that the first stadium brings with it.</summary>
    private static void SetSky(Node? sky)
    {
        var picture = sky?.Child("Sprite");
        if (Mode.bNightGame)
        {
            Tint(picture, 0.05f);
            if (sky?.Child("anim") is { } stars)
                stars.IsOn = true;
        }

        if (Resolution.iPad && picture != null)
            picture.LocalScale = new Vector3(2.3f, 2.3f, 1);
    }
}
