using System.Numerics;

namespace LateInnings;

/// <summary>Fireworks after a home run: about one burst a second, left and right in turn.</summary>
public class fireWork : Component
{
    // From a rocket's start until its last sparks are gone.
    private const float BurnTime = 1.75f;

    private static readonly string[] bursts = ["00", "02", "03", "01", "04", "09"];

    public Node origin = null!;
    public SoundSource source = null!;
    public SoundClip[] sounds = [];
    public int step = -1, sign = 1; // step 0: bursting
    public float curTime;

    private double lastStart;

    public void Init()
    {
        (sign, step, curTime, lastStart) = (1, 0, 0, double.PositiveInfinity);
        origin.LocalPosition = new Vector3(0, -4.5f, 0);
    }

    /// <summary>No rocket starts that couldn't burn out in so many seconds.</summary>
    public void BurnOutIn(float seconds) => lastStart = Clock.Now + seconds - BurnTime;

    public void setBattingview()
    {
        step = 1;
        origin.LocalPosition = Vector3.Zero;
        origin.DestroyChildren();
    }

    protected override void Step()
    {
        if (step != 0 || Clock.Now > lastStart || (curTime += Clock.Step) <= 1)
            return;
        var looks = RandomSource.Looks;
        var place = new Vector3(sign * (2 + (4.5f * looks.Value())), 0, 0);
        Util.Load($"MainGame/prefabs/fireworks/Eff_FireWorks_{bursts[looks.Range(0, bursts.Length)]}_oneShot", origin, place)
            .Destroy(4);
        if (Mode.bSoundOn && sounds.Length > 0)
            source.PlayOnce(sounds[looks.Range(0, sounds.Length)], looks.Range(0.88f, 1.12f));
        (curTime, sign) = (0, -sign);
    }
}
