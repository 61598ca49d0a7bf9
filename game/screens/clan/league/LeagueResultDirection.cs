using System.Numerics;

namespace LateInnings;

/// <summary>What a league's card does when a clan arrives on it: light and confetti, smoke, or just a pulse.</summary>
public class LeagueResultDirection : Component
{
    public Node targetObject = null!;
    public Node lightEfect = null!;
    public Node particleEffect = null!;
    public Node smokeEffect = null!;
    /// <summary>A ribbon for each kind.</summary>
    public List<Node> verdict = [];
    /// <summary>What the target has on top of its size.</summary>
    public Curve curve = Curve.Linear;
    public float smokeTime = 0.7f;
    public float duration = 1;

    public enum DirectionTypes { Promotion, Demotion, Keep }

    public void Play(DirectionTypes kind)
    {
        Clear();
        verdict[(int)kind].IsOn = true;
        this.Change("pulse", duration, share => targetObject.LocalScale = new Vector3(1 + curve.At(share)));
        if (kind == DirectionTypes.Promotion)
        {
            lightEfect.IsOn = true;
            After(duration / 2, () => particleEffect.IsOn = true);
        }
        else if (kind == DirectionTypes.Demotion)
        {
            After(smokeTime, () => smokeEffect.IsOn = true);
        }
        MainManager.Sound.PlayOneShotSound(kind switch
        {
            DirectionTypes.Promotion => "promotion",
            DirectionTypes.Demotion => "demotion",
            _ => "UiSound2",
        });
    }

    public void Clear()
    {
        CancelCalls();
        this.StopTweens();
        targetObject.LocalScale = Vector3.One;
        lightEfect.IsOn = particleEffect.IsOn = smokeEffect.IsOn = false;
        verdict.ForEach(static ribbon => ribbon.IsOn = false);
    }
}
