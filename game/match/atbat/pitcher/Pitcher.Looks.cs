namespace baseballplay;

// Body, uniform and face.
public partial class Pitcher
{
    public void loadPitcher(CPlayer player) { }

    public bool animProtect(Figure model) => false;
    public void initAnim2() { }
    public void colorSlotInit() { }
    public void setPitcherColor() { }
    public void setPitcherColor(float r1, float g1, float b1, float a1, float r2, float g2, float b2, float a2) { }
    public void thinSlotInit() { }
    public void normalSlotInit_classic() { }
    public void normalSlotInit_twotone() { }
    public void normalSlotInit() { }
    public void _twotone() { }
}
