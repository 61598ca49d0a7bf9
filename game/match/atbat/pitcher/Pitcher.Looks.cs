namespace baseballplay;

// Body, uniform and face.
public partial class Pitcher
{
    /// <summary>Gives him the figure of this player, with motions that it has.</summary>
    public void loadPitcher(CPlayer player)
    {
        bodyType = bForcedOrvaneMan ? PlayerBody.Normal : player.body;
        uniform = Uniform.Of(manager, isBatting: false);
        Dress(player);
        if (!animProtect(anim))
        {
            (faceNumber, animType, bForcedOrvaneMan) = ("", 1, true);
            Dress(player);
        }

        strID = "";
    }

    public bool animProtect(Figure model) => model.State.Data.Motions.ContainsKey(WindUp);

    public void setPitcherColor() => uniform.Paint(anim);

    private void Dress(CPlayer player) =>
        Dresser.Pitcher(anim, bodyType, animType, Dresser.CardOf(player), player.backnumber, uniform);
}
