namespace LateInnings;

/// <summary>A chest that stands, arrives or shows what is in it, with the sounds that its motions name.</summary>
public class ChestFigure : Component
{
    public const string Falls = "bag_appear_anim", PopsUp = "bag_obtain_anim";

    public Figure figure = null!;
    public Figure smoke = null!;

    /// <summary>Whether it can be heard just now.</summary>
    public Func<bool> IsHeard { get; set; } = static () => true;

    public void Stand(string chestTag) => Play(chestTag, "bag_idle_anim", loops: true);

    public void ShowReady(string chestTag) => Play(chestTag, "bag_unlock_complete_anim", loops: true);

    /// <summary>Comes in by one of its two motions, raises dust, and tells when it stands.</summary>
    public void Arrive(string chestTag, string motion, Action arrived)
    {
        if (Play(chestTag, motion, loops: false) is not { } entry)
        {
            arrived();
            return;
        }

        entry.Completed.Add(_ => arrived(), this);
        smoke.Node.IsOn = true;
        smoke.Data = MainManager.AssetBundle.LoadSkeletonDataAsset("bagdirection", "Bag_smoke_SkeletonData");
        smoke.State.Play(0, Falls);
    }

    private FigureEntry? Play(string chestTag, string motion, bool loops)
    {
        smoke.Node.IsOn = false;
        figure.Data = Ui_BagOpenDirection.GetSkeletonDataAsset(chestTag);
        figure.State.Reset();
        figure.State.Events.Add(PlaySound);
        return figure.Data == null ? null : figure.State.Play(0, motion, loops);
    }

    private void PlaySound(FigureEvent cue)
    {
        if (cue.Name != "" && IsHeard())
            MainManager.Sound.PlayOneShotSound(cue.Name);
    }
}
