namespace LateInnings;

/// <summary>A fielder in the background of the batting view.</summary>
public class bvFielder : Component;

/// <summary>A runner in the background of the batting view: he only poses.</summary>
public class bvRunner : Component
{
    public Figure anim = null!;

    public void playAnim(string name, bool loop) => anim.State.Play(0, name, loop);

    protected override void Created() => anim = Node.Add<Figure>();
}
