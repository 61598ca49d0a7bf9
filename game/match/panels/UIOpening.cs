/*
 * Shows both team logos with their home and away signs, then fades out and destroys its own node.
 * init fills in the pictures and starts openingProcess, which prepares the field, switches the
 * panel on, has the match remove the loading screen and plays the rest on fixed waits.
 */
namespace baseballplay;

/// <summary>The two teams before the first pitch.</summary>
public class UIOpening : Component
{
    public Node active = null!, cosecutive = null!;
    public Node[] light = new Node[2];
    public SpriteView myLogo = null!, cpuLogo = null!, myHomeAway = null!, cpuHomeAway = null!;
    public Sprite? open_home, open_away;

    private BallPlayManager match = null!;

    public void init(BallPlayManager manager)
    {
        match = manager;
        cosecutive.IsOn = false;
        myLogo.Sprite = BigLogo(1);
        cpuLogo.Sprite = BigLogo(2);
        (myHomeAway.Sprite, cpuHomeAway.Sprite) = manager.bMyHome ? (open_home, open_away) : (open_away, open_home);
        Run(openingProcess());
    }

    public IEnumerator<Wait> openingProcess()
    {
        if (Mode.bPvpModeOrvane)
        {
            match.setFieldBack(FieldBackPosition.Center);
        }
        else
        {
            yield return Run(match.WaitForFielders(0.2f));
        }

        // The panel goes on a step before the loading object is removed, so that it already covers
        // the change.
        active.IsOn = true;
        yield return Wait.EndOfStep;
        match.destroyLoadingObj();
        yield return Wait.EndOfStep;
        if (active.Get<AnimationPlayer>() is { } player)
        {
            player.Rebind();
            player.Play("openning");
        }

        yield return Wait.Seconds(0.5f);
        foreach (var lamp in light)
            lamp.IsOn = true;
        yield return Wait.Seconds(2.5f);
        TweenUtil.setTweenAlpha(Node, 0.5f, 0, 0);
        yield return Wait.Seconds(0.5f);
        Node.Destroy();
    }

    /// <summary>
    /// A logo that isn't found gives null, and the view is left without a sprite.
    /// </summary>
    private static Sprite? BigLogo(int index) =>
        Util.loadBigLogo(index) is { } picture ? new Sprite(picture.Name, picture) : null;
}
