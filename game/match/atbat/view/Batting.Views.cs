/*
 * Loads the stadium's three pieces and dresses each with sky and crowd. The load methods are not
 * iterators: the piece stands as soon as one is called, and only the dressing in DressStadium is
 * spread over steps.
 */
using System.Numerics;

namespace LateInnings;

// Putting up the stadium, a piece a step.
public partial class Batting
{
    private const int FirstStadium = 1, DomeStadium = 4; // a dome has no sky

    public IEnumerator<Wait> loadCenter()
    {
        // Changes the stadium for the whole match, so loadCenter must be called before loadLeft
        // and loadRight for the pieces to agree.
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide || Mode.gameMode == Mode.GameMode.EventGame1)
            (Mode.CurrentStadium, Mode.bNightGame, Mode.bSunsetGame) = (FirstStadium, false, false);
        centerObj = Util.LoadStadium(Mode.CurrentStadium, "prefab_stadium", center);
        centerView = centerObj.GetOrAdd<CenterView>();
        centerView.InitInstance(manager);
        return DressStadium(centerObj, "crowd_center");
    }

    public IEnumerator<Wait> loadLeft() =>
        DressStadium(leftObj = Util.LoadStadium(Mode.CurrentStadium, "prefab_stadium_left", left), "crowd_left");

    public IEnumerator<Wait> loadRight() =>
        DressStadium(rightObj = Util.LoadStadium(Mode.CurrentStadium, "prefab_stadium_right", right), "crowd_right");

    /// <summary>Gives a piece of the stadium its sky and its crowd.</summary>
    private static IEnumerator<Wait> DressStadium(Node piece, string crowd)
    {
        yield return Wait.Step;
        // A piece without the named child gets its sky directly.
        if (Mode.CurrentStadium != DomeStadium)
            Util.LoadSky(piece.Child("stand/sky") ?? piece, Vector3.Zero);
        yield return Wait.Step;
        Util.LoadCrowd(Mode.CurrentStadium, crowd, piece.Child("stand/origin") ?? piece);
        Util.PrepareScenery(piece);
        yield return Wait.Step;
    }
}
