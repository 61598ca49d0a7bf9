/*
 * Puts body, uniform and motions on the pitcher's figure. Players of a match come through
 * loadPitcher and previews through loadPitcherbyTool; both end in Load, which needs the suffix,
 * type and body flag to be set already. The uniform is kept, so that it can be painted again
 * later.
 */
namespace baseballplay;

// Body, uniform and face.
public partial class Pitcher
{
    /// <summary>Gives him the figure of this player, with motions that it has.</summary>
    public void loadPitcher(CPlayer player) => Load(player, Uniform.Of(manager, isBatting: false));

    /// <summary>For a preview: any card in any uniform.</summary>
    public void loadPitcherbyTool(int card, int style, Color first, Color second)
    {
        // FindIndex gives -1 for a card in neither row, so kind is 0 and the plain face is used.
        var kind = Array.FindIndex(faces, cards => cards.Contains(card)) + 1;
        (faceNumber, animType, bForcedOrvaneMan) = kind > 0 ? ($"_{card}", kind, false) : ("", 1, true);
        Load(Dresser.Model(card), new Uniform(style, first, second, 0));
    }

    public void pitcherSkiniInitbyTool(int style)
    {
        uniform = new Uniform(style, uniform.First, uniform.Second, uniform.Logo);
        anim.State.Skin = uniform.Skin;
    }

    public void setPitcherColorbyTool(Color first, Color second) =>
        (uniform = uniform with { First = first, Second = second }).Paint(anim);

    public bool animProtect(Figure model) => model.State.Data.Motions.ContainsKey(WindUp);

    public void setPitcherColor() => uniform.Paint(anim);

    private void Load(CPlayer player, Uniform worn)
    {
        (bodyType, uniform, strID) = (bForcedOrvaneMan ? PlayerBody.Normal : player.body, worn, "");
        Dress(player);
        // A figure lacking the wind-up for its suffix is dressed a second time with the plain
        // face, while bodyType stays as first chosen.
        if (animProtect(anim))
            return;
        (faceNumber, animType, bForcedOrvaneMan) = ("", 1, true);
        Dress(player);
    }

    private void Dress(CPlayer player) =>
        Dresser.Pitcher(anim, bodyType, animType, Dresser.CardOf(player), player.backnumber, uniform);
}
