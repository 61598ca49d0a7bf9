namespace baseballplay;

// Body, uniform and face.
public partial class Pitcher
{
    /// <summary>Gives him the figure of this player, with motions that it has.</summary>
    public void loadPitcher(CPlayer player)
    {
        bodyType = bForcedOrvaneMan ? PlayerBody.Normal : player.body;
        anim.Data = Bundle.Find<FigureData>("pitcher");
        anim.State.Events.Add(HandleEvent);
        if (!animProtect(anim))
            (faceNumber, animType, bForcedOrvaneMan) = ("", 1, true);
        strID = "";
    }

    public bool animProtect(Figure model) => model.State.Data.Motions.ContainsKey(WindUp);

    public void initAnim2() { }
    public void colorSlotInit() { }
    public void setPitcherColor() { }
    public void setPitcherColor(float r1, float g1, float b1, float a1, float r2, float g2, float b2, float a2) { }
    public void thinSlotInit() { }
    public void thinSlotInit_classic() { }
    public void thinSlotInit_twotone() { }
    public void normalSlotInit() { }
    public void normalSlotInit_classic() { }
    public void normalSlotInit_twotone() { }
}
