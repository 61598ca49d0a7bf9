namespace baseballplay;

// Body, uniform, face and bat.
public partial class Batter
{
    public IEnumerator<Wait> loadBatter(CPlayer player, float loadingDelay) { yield break; }
    public void LoadBatter() { }
    public IEnumerator<Wait> LoadBatter2(float loadingDelay) { yield break; }
    public void releaseLoadingProcess() { }
    public void LoadBat(int index) { }

    public void materialInit(PlayerBody body) { }
    public Texture loadFaceTacture() => null!;
    public void batterSkiniInit() { }
    public void colorSlotInit() { }
    public void setBatterColor() { }
    public void setBatterColor(float r1, float g1, float b1, float a1, float r2, float g2, float b2, float a2) { }
    public void fatBodySlotColor() { }
    public void thinBodySlotColor() { }
    public void normalBodySlotColor_classic() { }
    public void normalBodySlotColor_twotone() { }
    public void normalBodySlotColor() { }
    public void _twotone() { }
}
