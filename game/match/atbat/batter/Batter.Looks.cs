namespace baseballplay;

// Body, uniform, face and bat.
public partial class Batter
{
    /// <summary>Gives him the figure of this player. He waits behind it for a moment, so that nobody sees it change.</summary>
    public IEnumerator<Wait> loadBatter(CPlayer player, float loadingDelay)
    {
        bBatterLoadingCompelte = false;
        powerProgress = 0;
        bodyType = player.body;
        bLittle = bodyType == PlayerBody.Small;
        anim.Data = Bundle.Find<FigureData>("batter");
        strID = "";
        waitAnim();
        yield return Wait.Seconds(loadingDelay);
        bBatterLoadingCompelte = true;
    }

    public void LoadBatter()
    {
        releaseLoadingProcess();
        batterLoadProcess = Run(loadBatter(pBatter, 1));
    }

    public IEnumerator<Wait> LoadBatter2(float loadingDelay)
    {
        releaseLoadingProcess();
        yield return batterLoadProcess = Run(loadBatter(pBatter, loadingDelay));
    }

    public void releaseLoadingProcess()
    {
        batterLoadProcess?.Stop();
        batterLoadProcess = null;
    }

    public void LoadBat(int index) { }

    public void materialInit(PlayerBody body) { }
    public Texture loadFaceTacture() => null!;
    public void batterSkiniInit() { }
    public void colorSlotInit() { }
    public void setBatterColor() { }
    public void setBatterColor(float r1, float g1, float b1, float a1, float r2, float g2, float b2, float a2) { }
    public void fatBodySlotColor() { }
    public void fatBodySlotColor_classic() { }
    public void fatBodySlotColor_twotone() { }
    public void thinBodySlotColor() { }
    public void thinBodySlotColor_classic() { }
    public void thinBodySlotColor_twotone() { }
    public void normalBodySlotColor() { }
    public void normalBodySlotColor_classic() { }
    public void normalBodySlotColor_twotone() { }
}
